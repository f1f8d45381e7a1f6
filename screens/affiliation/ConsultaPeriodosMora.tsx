/*
 * Lists the signed-in member's own employers with unpaid contributions for the EPS contract. The
 * loader picks the contract, builds the member card and then asks for the arrears, and its result
 * has three forms: no `employers` when offline, an empty list when there is nothing to show, and a
 * filled list. The rendering and the reload on reconnection both depend on telling these apart.
 */
import { CardGeneral, MemberCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { MessageText } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnMount, useReloadOnReconnect } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { EPS } from '@/core/constants';
import { parameter } from '@/core/store';
import { Text } from '@/design-system';
import { epsContract, ownEntry } from '@/services/membership';
import { signedInMember } from '@/services/signedInMember';
import { signedInPerson } from '@/services/signedInPerson';

import { obtenerPeriodosMora } from './arrears';
import { CardPeriodoMora } from './CardPeriodoMora';

const OTHERS_OWE = 'Los periodos en mora de tu contrato son de otro cotizante.';

export function ConsultaPeriodosMora({ navigation, route }: ScreenProps<'ConsultaPeriodosMora'>) {
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const back = () => navigation.replace(route.params?.backView ?? 'InicioMiAfiliacion');

  useOnMount(() => void ReportEvent.reportarFirebase(39));

  const { data, isLoading, reload } = useLoad(
    async () => {
      // The selected contract is used only if it is an EPS one; otherwise `epsContract` looks for
      // one among all contracts. Finding none, or no person, throws and so ends in the error
      // message that leaves the screen.
      const { selectedContract: selected, contracts } = ObserverContracts;
      const person = await signedInPerson();
      const contract = Number(selected?.idProduct) === EPS ? selected : epsContract(contracts, person);
      if (!contract || !person) throw new Error('The member has no EPS contract.');

      const self = await signedInMember();
      const entry = ownEntry(contract, person);
      // The contract entry is preferred for the name, then the personal data, then an empty
      // string. The document comes from the signed-in member, the same source that the arrears
      // query uses.
      const member = {
        nombre: entry?.nombreBeneficiario ?? person.datosBasicosGenericos.nombreCompleto ?? '',
        parentesco: entry?.parentesco,
        tipoDocumento: self.documentType,
        numDoc: String(self.documentNumber),
      };
      // Leaving `employers` out, rather than returning an empty list, marks the query as not yet
      // made. The member card can be shown meanwhile.
      if (!(await requireNetwork())) return { contract, member };
      // A failed query is caught here so that the member card stays on screen with the message;
      // letting it reject would run the outer handler, which leaves the screen.
      const owed = await obtenerPeriodosMora(contract, self).catch(() => showMessage('error_interno'));
      // After a failed query `owed` is undefined, and undefined === 0 is false, so a failure is
      // never reported as having no arrears.
      if (owed?.employers.length === 0) {
        // Someone else's debt on the same contract is mentioned only here, when the member's own
        // list is empty.
        const children = owed.othersOwe && <MessageText>{OTHERS_OWE}</MessageText>;
        showMessageAndLeave('periodos_mora_no_info', back, {
          withHeader: false,
          messageButtonDefault: 'ACEPTAR',
          children,
        });
      }
      // A failure also gives an empty list, which is truthy, so reconnecting doesn't repeat a
      // query that failed.
      return { contract, member, employers: owed?.employers ?? [] };
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // True only for the offline result, where `data` exists without `employers`.
  useReloadOnReconnect(Boolean(data && !data.employers), reload);

  return (
    <InnerScreen
      title="Consulta periodos en mora"
      onBack={back}
      onClose={() => navigation.replace('InicioMiAfiliacion')}
      {...{ message, isLoading }}
    >
      {data && <MemberCard member={data.member} contract={data.contract} />}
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
