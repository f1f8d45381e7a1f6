/*
 * Decides whether a member may request authorizations and explains a refusal. `findAccessDenial`
 * returns `undefined` if nothing stands in the way, or else a code that the function from
 * `useAccessDenialMessage` turns into a message. It is meant to be called twice: with the contract
 * alone before a person is known, and again with the person, which matters for premium contracts.
 */
import { MessageButton } from '@/app/buttons';
import { BodyLlamadaModal } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ChosenMember, Navigation } from '@/app/routes';
import { type useMessage, useTimers } from '@/app/screen';
import { PREMIUM } from '@/core/constants';
import { parameter } from '@/core/store';
import { isTrue } from '@/services/answer';
import { type EpsState, isEnabled, isInArrears } from '@/services/familyGroup';
import { epsContract, roleInContract } from '@/services/membership';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

import { epsObstacle } from './members';

/**
 * The keys are also the message codes passed to `showMessage`. The values name the parameters that
 * hold the texts.
 */
const bodies = {
  sin_autorización_de_acceso: 'MSG_NO_ACCESS_AUTHORIZATION_BODY',
  acceso_restringido_no_beneficiario: 'MSG_NO_BENEFICIARIO_BODY',
  suspendido_mora_beneficiario: 'MSG_SUSPENDED_MORA_BENEFICIARIO_BODY',
  suspendido_mora_titular: 'MSG_SUSPENDED_MORA_TITULAR_BODY',
  suspendido_not_mora: 'MSG_SUSPENDED_NOT_MORA_BODY',
} as const;

export interface AccessDenial {
  code: keyof typeof bodies;
  text?: string;
}

/** If contributions are unpaid, only the contributors get the message with a link to the unpaid months. */
function suspension(state: Partial<EpsState>, contract?: ContractRecord, inactiveText?: string): AccessDenial {
  // If `inactiveText` is left out, `text` is `undefined` and the message falls back to the
  // parameter for its code.
  if (!isInArrears(state)) return { code: 'suspendido_not_mora', text: inactiveText };
  return { code: roleInContract(contract) === 'holder' ? 'suspendido_mora_titular' : 'suspendido_mora_beneficiario' };
}

const EPS_INACTIVE =
  'En este momento la afiliación a la EPS no se encuentra activa. Si deseas tener mayor información comunícate a:';

/** Authorizations under a premium contract also require an EPS contract in force. */
async function epsRefusal(person: ChosenMember): Promise<AccessDenial | undefined> {
  const obstacle = await epsObstacle({ ...person, tipDoc: person.tipoDocumento });
  if (!obstacle) return undefined;
  // A child may be covered by the other parent's contract, whose unpaid months the member cannot see.
  const own = epsContract(ObserverContracts.contracts, await signedInPerson());
  // Comparing as text lets a number match the same number in a string. For another person's
  // contract `suspension` gets no contract, so the member isn't treated as its holder.
  const isOwn = String(own?.numContrato) === String(obstacle.numContrato);
  return suspension(obstacle, isOwn ? own : undefined, EPS_INACTIVE);
}

/** Without `person`, the check works offline, with data from the sign-in. */
export async function findAccessDenial(
  contract: ContractRecord,
  person?: ChosenMember,
): Promise<AccessDenial | undefined> {
  const isPremium = Number(contract.idProduct) === PREMIUM;
  // Other contracts pass here because the call without `person` has already looked at their state.
  if (person) return isPremium ? epsRefusal(person) : undefined;
  if (isPremium) return isTrue(contract.suspendedForNonPayment) ? { code: 'suspendido_mora_beneficiario' } : undefined;
  const state = contract.informacionestadoprestacionservicios?.[0];
  // A missing state is an error, not a refusal: the screens then show "error_interno" instead of
  // claiming a suspension.
  if (!state) throw new Error('The contract has no state.');
  return isEnabled(state) ? undefined : suspension(state, contract);
}

type Messages = Pick<ReturnType<typeof useMessage>, 'showMessage' | 'showMessageAndLeave' | 'hideMessage'>;

export function useAccessDenialMessage(
  navigation: Navigation,
  { showMessage, showMessageAndLeave, hideMessage }: Messages,
) {
  const { delayOnIos } = useTimers();

  // The message is hidden before the screen is replaced, and on iOS the navigation also waits for
  // a delay.
  const openArrears = () => {
    hideMessage();
    delayOnIos(() => navigation.replace('ConsultaPeriodosMora', { backView: 'InicioAutorizaciones' }));
  };
  const arrearsButtons = (
    <>
      <MessageButton isSecondary label="PERÍODOS EN MORA" onPress={openArrears} />
      <MessageButton label="ACEPTAR" onPress={hideMessage} />
    </>
  );

  return (
    { code, text = parameter(bodies[code]) }: AccessDenial,
    leave?: () => void,
    messageButtonDefault = 'ACEPTAR',
  ) => {
    const details = { messageButtonDefault, children: <BodyLlamadaModal textBody={text} /> };
    // This case comes first, so `leave` is not used for it: the member either opens the unpaid
    // months or closes the message and stays. For other codes, `leave` decides whether closing the
    // message also leaves the screen.
    if (code === 'suspendido_mora_titular') showMessage(code, undefined, { ...details, otherButtons: arrearsButtons });
    else if (leave) showMessageAndLeave(code, leave, details);
    else showMessage(code, undefined, details);
  };
}
