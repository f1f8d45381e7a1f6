/*
 * Shows the three entries for authorizations and decides where each leads. The role in the
 * selected contract is checked when the screen opens and whenever another contract is selected.
 * Touching an entry checks access, loads the people the contract serves and stores them. The
 * member then goes on directly or through `ListaBeneficiarios`, which reads the same stored
 * people, so storing must come before navigation.
 */
import { useState } from 'react';

import { SectionHomeScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { AuthorizationAction, ScreenProps } from '@/app/routes';
import { useBusy, useIsMounted, useMessage, useOnMount, useSubscription } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { isPayerOnly, roleInContract } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

import { findAccessDenial, useAccessDenialMessage } from './accessDenial';
import { icons } from './icons';
import { type ContractRole, enabledMembers, storedMembers, storeMembers } from './members';

export function InicioAutorizaciones({ navigation }: ScreenProps<'InicioAutorizaciones'>) {
  const [contract, setContract] = useState(ObserverContracts.selectedContract);
  const { message, requireNetwork, ...messages } = useMessage();
  const refuse = useAccessDenialMessage(navigation, messages);
  const { isBusy, run } = useBusy();
  const isMounted = useIsMounted();
  const goHome = () => navigation.replace('Home');

  // Having no selected contract is refused like having no role in it. Either way, closing the
  // message leads to the home screen.
  function checkRole(selected?: ContractRecord) {
    if (roleInContract(selected)) return;
    const code =
      selected && isPayerOnly(selected) ? 'acceso_restringido_no_beneficiario' : 'sin_autorización_de_acceso';
    refuse({ code }, goHome);
  }

  useOnMount(() => checkRole(contract));
  useSubscription(
    (listener) => ObserverContracts.subscribe(listener, 'InicioAutorizaciones'),
    (selected: ContractRecord) => {
      setContract(selected);
      checkRole(selected);
    },
  );

  async function open(action: AuthorizationAction, selected: ContractRecord, as: ContractRole) {
    const isRequest = action === 'SolicitudAutorizacion';
    // Only new requests are checked for suspension; renewing and consulting stay open. This check
    // uses data from the sign-in, so it can refuse before the network is needed.
    const refusal = isRequest && (await findAccessDenial(selected));
    if (refusal) return refuse(refusal);
    if (!(await requireNetwork())) return;

    const found = await enabledMembers(selected, as, action);
    // The member may have reopened the screen with another contract. Don't overwrite the people stored for it.
    if (!isMounted()) return;
    await storeMembers(found);
    const [userSel, ...others] = await storedMembers(as);
    if (!userSel) throw new Error('The contract serves nobody.');
    // Called just before moving on, so a refused request isn't reported.
    const reportRequest = () => isRequest && void ReportEvent.reportarFirebase(8);
    // Holders have to choose even if a child is the only option, because they may have come for themselves.
    if (others.length > 0 || (as === 'holder' && userSel.isBeneficiario)) {
      reportRequest();
      return navigation.replace('ListaBeneficiarios', { action });
    }

    const backView = 'InicioAutorizaciones';
    if (!isRequest) return navigation.replace(action, { userSel, backView });
    // The first check knew only the contract. Now that the person is known, the EPS contract
    // needed beside a premium one can be checked, as `ListaBeneficiarios` does after a choice.
    const obstacle = await findAccessDenial(selected, userSel);
    if (obstacle) return refuse(obstacle, goHome);
    reportRequest();
    navigation.replace('TipoSolicitud', { userSel, backView });
  }

  const entry = (label: string, icon: string, action: AuthorizationAction) => ({
    label,
    icon,
    visible: true,
    action: () => {
      // The role is worked out at the touch, from the contract selected by then. Without a
      // contract or role the touch does nothing. Any error in `open` ends in a message, and the
      // member stays here.
      const as = roleInContract(contract);
      if (contract && as) void run(() => open(action, contract, as).catch(() => messages.showMessage('error_interno')));
    },
  });

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="InicioAutorizaciones"
      title="Autorizaciones"
      isLoading={isBusy}
      message={message}
      entries={[
        entry('Solicitar Autorización', icons.write, 'SolicitudAutorizacion'),
        entry('Renovar Autorización', icons.find, 'ConsultaRenovarAutorizaciones'),
        entry('Consultar Autorización', icons.find, 'ConsultaAutorizaciones'),
      ]}
    />
  );
}
