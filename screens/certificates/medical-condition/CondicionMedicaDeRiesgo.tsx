/*
 * Lets a member with a recorded medical condition download a certificate of it. Opening the screen
 * first confirms that somebody is signed in, then asks the service for a code, and only the code 0
 * reveals the card and the button. The button requests the certificate with the same document data
 * and hands it to `download`. Other outcomes show a message that leads back to the certificate
 * menu, or replace the screen with the login.
 */
import { ButtonPersonalized } from '@/app/buttons';
import { CardBeneficiario } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { Navigation } from '@/app/routes';
import { useDownload, useLoad, useMessage, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { TITULO_CONDICION_MEDICA_DE_RIESGO } from '@/core/constants';
import { modificarNombre } from '@/core/requests';
import { Text } from '@/design-system';
import { dataOrThrow, listOf } from '@/services/answer';
import type { FamilyMemberRecord } from '@/services/familyGroup';
import { documentTypeLetters } from '@/services/labels';
import { consultarCondicionMedica, descargarCertificadoCondicionMedica } from '@/services/medicalCondition';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

/** The services for medical conditions return JSON as a string in `body_response`. */
const readAnswer = async (call: Parameters<typeof dataOrThrow>[0]) =>
  JSON.parse((await dataOrThrow(call)).body_response);

interface CondicionMedicaDeRiesgoProps {
  navigation: Navigation;
  route: {
    params: {
      titularActual: FamilyMemberRecord;
      contratoActual: ContractRecord;
    };
  };
}

/** No route opens this screen yet. */
export function CondicionMedicaDeRiesgo({ navigation, route }: CondicionMedicaDeRiesgoProps) {
  const { titularActual: person, contratoActual: contract } = route.params;
  const parameter = useParameters();
  const messages = useMessage();
  const { message, showMessageAndLeave } = messages;
  const { isDownloading, download } = useDownload(messages);
  const close = () => navigation.replace('InicioCertificados');
  // Closing this message leaves the screen, both after a failed check and after a failed download.
  const fail = () => showMessageAndLeave('error_interno', close);

  // Shared by the check and the download, so both concern the same person.
  const request = { tipoDocumento: person.tipDoc, numDocumento: person.numDoc };
  const { data: hasCondition, isLoading } = useLoad(async () => {
    if (!(await signedInPerson())) {
      navigation.replace('Login');
      return false;
    }
    const { codigo } = await readAnswer((callback) => consultarCondicionMedica(request, callback));
    // `Number` would turn null or "" into 0, the code for members with a condition.
    if (codigo === undefined || codigo === null || codigo === '') throw new Error('The answer has no code.');
    // The code may arrive as text or as a number: "0" and 0 both count as having the condition.
    if (Number(codigo) === 0) return true;
    // The message takes the place of the content, because the false returned below keeps the card
    // and button hidden.
    showMessageAndLeave('no_medical_condition_no_title', close, { withHeader: false });
    return false;
  }, fail);

  const nombre = modificarNombre(person.nombre);
  // Stays undefined if the contract does not list this person. The card is then left out, but the
  // certificate can still be generated.
  const entry = listOf(contract.informacionBeneficiarios).find(
    ({ numidentificacionbeneficiario }) => numidentificacionbeneficiario === person.numDoc,
  );
  const generate = () =>
    download({
      name: `Certificado_${documentTypeLetters(person.tipDoc)}${person.numDoc}`,
      // A rejected call, invalid JSON and a missing `mensaje` all take the same path: the `catch`
      // supplies an empty text, which the check below turns into `fail`.
      fetch: async () => {
        const { mensaje } = await readAnswer((callback) =>
          descargarCertificadoCondicionMedica({ ...request, nombreUsuario: nombre }, callback),
        ).catch(() => ({ mensaje: '' }));
        // Returns the function itself without calling it, so `download` receives it in place of a
        // document.
        if (!mensaje) return fail;
        // Reached only when there is a certificate. `void` marks that the download does not wait
        // for the report.
        void ReportEvent.reportarFirebase(51);
        return mensaje;
      },
    });

  return (
    <InnerScreen title={TITULO_CONDICION_MEDICA_DE_RIESGO} onBack={close} {...{ message, isLoading, isDownloading }}>
      {hasCondition && (
        <>
          <Text>{parameter('TEXTO_TOP_CONDICION_MEDICA_DE_RIESGO')}</Text>
          {entry && (
            <CardBeneficiario
              beneficiario={{
                nombre,
                tipoDocumento: documentTypeLetters(person.tipDoc),
                numDoc: person.numDoc,
                parentesco: entry.tipoUsuario || person.parentesco,
              }}
            />
          )}
          <ButtonPersonalized title="GENERAR" onPress={generate} />
        </>
      )}
    </InnerScreen>
  );
}
