import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { toPromise } from '@/services/answer';
import { loadTowns } from '@/services/towns';

import { type AdviserRequest, generarCorreo } from '../servicioFacturaPremium';
import { useSignedInPerson } from '../useSignedInPerson';
import { AdviserForm } from './AdviserForm';

export function ContactarAsesorPremium({ navigation, route }: ScreenProps<'ContactarAsesorPremium'>) {
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const { person } = useSignedInPerson(navigation);
  // While the towns are loaded again, only their field shows a loading indicator.
  const townsRetry = useBusy();
  const { data, isLoading, reload } = useLoad(
    () => loadTowns(() => showMessage('no_resultados_centros_medicos')),
    () => showMessage('error_interno'),
  );
  const close = () => navigation.replace('PlanPremium');

  const send = (request: AdviserRequest) =>
    run(async () => {
      const { celular, correoElectronico, deptoContract, cityContract } = request;
      void ReportEvent.reportarFirebase(11, { celular, correoElectronico, deptoContract, cityContract });
      if (!(await requireNetwork())) return;
      const [answer, isError] = await toPromise((callback) => generarCorreo(request, callback));
      if (isError || Number(answer.idProceso) === -1) return showMessage('error_interno');
      showMessageAndLeave('confirmar_premiun_solicitud', close, { withHeader: false, messageButtonDefault: 'ACEPTAR' });
    });

  return (
    <InnerScreen
      title="Contactar asesor"
      onBack={() => navigation.replace('ConocePlanPremium', route.params)}
      onClose={close}
      message={message}
      isLoading={isLoading && !townsRetry.isBusy}
      isSending={isBusy}
    >
      {person && (
        <AdviserForm
          person={person}
          towns={isLoading ? undefined : (data ?? [])}
          loadTowns={() => townsRetry.run(reload)}
          onSend={send}
        />
      )}
    </InnerScreen>
  );
}
