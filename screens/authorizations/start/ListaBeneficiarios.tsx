/*
 * Lets the member choose for whom to carry out the action that `InicioAutorizaciones` passed on.
 * The people come from storage, which that screen fills before it opens this one, so nothing is
 * fetched to show the list. A choice leads to the screen of the action, or for a new request to
 * `TipoSolicitud` after a check of the person.
 */
import { MemberCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { ChosenMember, ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useParameters } from '@/app/screen';
import { roleInContract } from '@/services/membership';

import { findAccessDenial, useAccessDenialMessage } from './accessDenial';
import { storedMembers } from './members';

const titles = {
  SolicitudAutorizacion: 'Solicitar Autorización',
  ConsultaRenovarAutorizaciones: 'Renovar Autorización',
  ConsultaAutorizaciones: 'Consultar Autorización',
};

export function ListaBeneficiarios({ navigation, route }: ScreenProps<'ListaBeneficiarios'>) {
  const { action } = route.params;
  const contract = ObserverContracts.selectedContract;
  const as = roleInContract(contract) ?? 'holder';
  const parameter = useParameters();
  const { message, requireNetwork, ...messages } = useMessage();
  const refuse = useAccessDenialMessage(navigation, messages);
  const { isBusy, run } = useBusy();
  const back = () => navigation.replace('InicioAutorizaciones');
  // Serves both a failed load and a failed choice. The member returns to the start, where touching
  // an entry stores the people afresh.
  const fail = () => messages.showMessageAndLeave('error_interno', back);

  const { data: members = [], isLoading } = useLoad(() => storedMembers(as), fail);

  async function choose(userSel: ChosenMember) {
    if (!(await requireNetwork())) return;
    const backView = 'ListaBeneficiarios';
    // Renewing and consulting need no check of the person. Here the route name is the action
    // itself, while a new request first goes through `TipoSolicitud`.
    if (action !== 'SolicitudAutorizacion') return navigation.replace(action, { userSel, backView, action });
    const refusal = contract && (await findAccessDenial(contract, userSel));
    if (refusal) refuse(refusal, back, 'CERRAR');
    else navigation.replace('TipoSolicitud', { userSel, backView });
  }

  // The notice ends with the first word of the title in lower case, "solicitar" for "Solicitar
  // Autorización", so each title must begin with its verb.
  const title = titles[action];
  return (
    <InnerScreen
      title={title}
      onBack={back}
      message={message}
      isLoading={isLoading || isBusy}
      notice={{
        title: 'Ten en cuenta',
        subtitle: `${parameter('MSG_TEXTO_GUIA_LISTA_AUTORIZACIONES')} ${title.split(' ')[0]!.toLowerCase()}.`,
      }}
    >
      {members.map((member) => (
        <MemberCard
          key={`${member.tipoDocumento} ${member.numDoc}`}
          member={member}
          onPress={(userSel) => run(() => choose(userSel).catch(fail))}
        />
      ))}
    </InnerScreen>
  );
}
