import { useState } from 'react';

import { StartScreen } from '@/app/frame';
import { ObserverContracts } from '@/app/observers';
import type { AuthorizationAction, ScreenProps } from '@/app/routes';
import { useBusy, useIsThere, useMessage, useOnOpen, useSubscription } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { actsAs, isPayerOnly } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

import { icons } from './icons';
import { type Acting, enabledMembers, storedMembers, storeMembers } from './members';
import { refusalFor, useRefusal } from './refusals';

/** Where members ask for medical services and medicines, see what became of it, and renew what they have. */
export function InicioAutorizaciones({ navigation }: ScreenProps<'InicioAutorizaciones'>) {
  const [contract, setContract] = useState(ObserverContracts.selectedContract);
  const { message, hasNetwork, ...messages } = useMessage();
  const refuse = useRefusal(navigation, messages);
  const { isBusy, run } = useBusy();
  const isThere = useIsThere();
  const goHome = () => navigation.replace('Home');

  function checkRole(selected?: ContractRecord) {
    if (actsAs(selected)) return;
    const code =
      selected && isPayerOnly(selected) ? 'acceso_restringido_no_beneficiario' : 'sin_autorización_de_acceso';
    refuse({ code }, goHome);
  }

  useOnOpen(() => checkRole(contract));
  useSubscription(
    (listener) => ObserverContracts.subscribe(listener, 'InicioAutorizaciones'),
    (selected: ContractRecord) => {
      setContract(selected);
      checkRole(selected);
    },
  );

  async function open(action: AuthorizationAction, selected: ContractRecord, as: Acting) {
    const isRequest = action === 'SolicitudAutorizacion';
    const refusal = isRequest && (await refusalFor(selected));
    if (refusal) return refuse(refusal);
    if (!(await hasNetwork())) return;

    const found = await enabledMembers(selected, as, action);
    // Who has left may have asked for another contract since.
    if (!isThere()) return;
    await storeMembers(found);
    const [userSel, ...others] = await storedMembers(as);
    if (!userSel) throw new Error('The contract serves nobody.');
    const reportRequest = () => isRequest && void ReportEvent.reportarFirebase(8);
    // Also a child who is alone in the list has to be chosen: the holder may have come for herself.
    if (others.length > 0 || (as === 'holder' && userSel.isBeneficiario)) {
      reportRequest();
      return navigation.replace('ListaBeneficiarios', { action });
    }

    const backView = 'InicioAutorizaciones';
    if (!isRequest) return navigation.replace(action, { userSel, backView });
    const obstacle = await refusalFor(selected, userSel);
    if (obstacle) return refuse(obstacle, goHome);
    reportRequest();
    navigation.replace('TipoSolicitud', { userSel, backView });
  }

  const entry = (label: string, icon: string, action: AuthorizationAction) => ({
    label,
    icon,
    visible: true,
    action: () => {
      const as = actsAs(contract);
      if (contract && as) void run(() => open(action, contract, as).catch(() => messages.showMessage('error_interno')));
    },
  });

  return (
    <StartScreen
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
