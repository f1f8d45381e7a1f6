import { CardGeneral, MemberCard } from '@/app/cards';
import { InnerScreen } from '@/app/frame';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useNetworkReturn, useOnOpen } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { parameter } from '@/core/store';
import { Text } from '@/design-system';
import { documentTypeLetters } from '@/services/labels';
import { ownEntry } from '@/services/membership';
import { signedInPerson } from '@/services/signedInPerson';

import { obtenerPeriodosMora } from './arrears';
import { CardPeriodoMora } from './CardPeriodoMora';

/** The employers that have not paid the member's contributions, and for which months. */
export function ConsultaPeriodosMora({ navigation, route }: ScreenProps<'ConsultaPeriodosMora'>) {
  const { message, showMessage, leaveAfter, hasNetwork } = useMessage();
  const back = () => navigation.replace(route.params?.backView ?? 'InicioMiAfiliacion');

  useOnOpen(() => void ReportEvent.reportarFirebase(39));

  const { data, isLoading, reload } = useLoad(
    async () => {
      const contract = ObserverContracts.selectedContract;
      const person = await signedInPerson();
      const entry = ownEntry(contract, person);
      if (!contract || !person || !entry) throw new Error('The contract does not list the member.');

      if (!(await hasNetwork())) return { entry };
      const employers = await obtenerPeriodosMora(contract, person).catch(() => showMessage('error_interno'));
      if (employers?.length === 0) {
        leaveAfter('periodos_mora_no_info', back, { withHeader: false, messageButtonDefault: 'ACEPTAR' });
      }
      return { entry, employers: employers ?? [] };
    },
    () => leaveAfter('error_interno', back),
  );
  useNetworkReturn(Boolean(data && !data.employers), reload);

  return (
    <InnerScreen
      title="Consulta periodos en mora"
      onBack={back}
      onClose={() => navigation.replace('InicioMiAfiliacion')}
      {...{ message, isLoading }}
    >
      {data && (
        <MemberCard
          member={{
            nombre: data.entry.nombreBeneficiario,
            parentesco: data.entry.parentesco,
            tipoDocumento: documentTypeLetters(data.entry.tipoidentificacionbeneficiario),
            numDoc: data.entry.numidentificacionbeneficiario,
          }}
        />
      )}
      {data?.employers && data.employers.length > 0 && (
        <>
          <Text>
            {parameter('MSG_CONSULTA_PERIODO_MORA_INFO_1')}{' '}
            <Text bold>{parameter('MSG_CONSULTA_PERIODO_MORA_INFO_2')}</Text>{' '}
            {parameter('MSG_CONSULTA_PERIODO_MORA_INFO_3')}
          </Text>
          <CardGeneral title="Detalle periodos en mora">
            {data.employers.map((employer, index) => (
              <CardPeriodoMora key={index} empleador={employer} />
            ))}
          </CardGeneral>
        </>
      )}
    </InnerScreen>
  );
}
