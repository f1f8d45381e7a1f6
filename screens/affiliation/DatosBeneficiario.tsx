/*
 * Shows a person's basic and contact data and leads to the screens for history and editing. The
 * route parameters identify the person and fill the member card and basic rows, while the loader
 * fetches the contact details and the title of the document row. Nothing but the frame is rendered
 * until both are there. Opening an editor replaces this screen and hands over what is needed to
 * come back to it.
 */
import { CardRow, DataCard, MemberCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useLoad, useMessage, useOnMount } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { loadDocumentTypes } from '@/services/documentTypes';
import { genderName } from '@/services/labels';
import { informacionUsuario, landlineText, residenceOf } from '@/services/personalData';
import type { Persona } from '@/services/types';

/**
 * Finds the label whose code equals the person's document type. With no list or no matching code
 * the row gets the general title instead, but a rejected request still fails the whole load. The
 * comparison is strict, so a code of another type, such as 1 against "1", also gives the general
 * title.
 */
async function obtenerTituloTipoDocumento({ datosBasicosGenericos: { tipoIdentificacion } }: Persona) {
  const types = await loadDocumentTypes();
  return types?.find(({ Code }) => Code === tipoIdentificacion)?.Label ?? 'Número Documento';
}

/**
 * The mobile number and email come from the person's basic data; the landline and address come
 * from one contact record. That record is the residence if there is one, otherwise the first
 * contact listed. Taking them all from the same record keeps the address, department and city
 * consistent, and with no record at all the address fields are undefined.
 */
function contactOf(person: Persona) {
  const { datosBasicosGenericos, personaNatural } = person;
  const contact = residenceOf(person) ?? personaNatural?.datosContacto?.[0];
  return {
    celular: personaNatural?.datosBasicos?.celular,
    telefonoFijo: landlineText(contact),
    correo: datosBasicosGenericos.mail,
    direccion: contact?.direccionCompleta,
    departamento: contact?.descDeptoDir,
    ciudad: contact?.descCiudadDir,
  };
}

export function DatosBeneficiario({ navigation, route }: ScreenProps<'DatosBeneficiario'>) {
  const { beneficiario, isBeneficiario } = route.params;
  const { message, showMessageAndLeave } = useMessage();
  // The parameters go along because ConsultaMiAfiliacion can't render without them if it has to be
  // opened afresh.
  const back = () => goBackOr(navigation, 'ConsultaMiAfiliacion', route.params);
  const gender = genderName(beneficiario.sexo);

  useOnMount(() => void ReportEvent.reportarFirebase(35));

  const { data, isLoading } = useLoad(
    async () => {
      // The query uses the document from the route, so it fetches the person shown and not the
      // signed-in member.
      const person = await informacionUsuario({
        tipoidentificacion: beneficiario.tipoDocumento,
        numidentificacion: beneficiario.numDoc,
      });
      // The title needs the document type of the fetched person, so this request can't run in
      // parallel with the first one.
      return { ...contactOf(person), tituloTipoDoc: await obtenerTituloTipoDocumento(person) };
    },
    () => showMessageAndLeave('error_interno', back),
  );

  // The fields after the spread win over any of the same name in the route parameters, so
  // `backScreen` names this screen even if it was itself opened with another. As the editor
  // replaces this screen, returning mounts it again and loads the data anew, including what was
  // just edited.
  const openEditor = (name: 'HistoricoDatos' | 'EditarBasicos' | 'EditarContacto') =>
    navigation.replace(name, {
      ...route.params,
      backScreen: 'DatosBeneficiario',
      dataBackView: { id: beneficiario.numDoc, tipoId: beneficiario.tipoDocumento, foto: beneficiario.urlPhoto },
    });

  return (
    <InnerScreen
      title="Datos de beneficiario"
      onBack={back}
      onClose={() => navigation.replace('InicioMiAfiliacion')}
      {...{ message, isLoading }}
    >
      {data && (
        <>
          <MemberCard member={{ ...beneficiario, isBeneficiario }} />
          <DataCard
            title="Información básica"
            actions={[
              { label: 'VER HISTÓRICO', isSecondary: true, onPress: () => openEditor('HistoricoDatos') },
              { label: 'EDITAR', onPress: () => openEditor('EditarBasicos') },
            ]}
          >
            <CardRow icon="AddressCard" label={`${data.tituloTipoDoc}:`} text={beneficiario.numDoc} />
            <CardRow icon="Calendar" label="Fecha de Nacimiento:" text={beneficiario.fecNacim} />
            {gender && <CardRow icon="User" label="Género:" text={gender} />}
          </DataCard>
          <DataCard
            title="Información de contacto"
            actions={[{ label: 'EDITAR', onPress: () => openEditor('EditarContacto') }]}
          >
            <CardRow icon="Mobile" label="Celular:" text={data.celular} />
            <CardRow icon="Phone" label="Teléfono fijo:" text={data.telefonoFijo} />
            <CardRow icon="Envelope" label="Correo electrónico:" text={data.correo} />
            <CardRow icon="Locationdot" label="Dirección de residencia:" text={data.direccion} />
            <CardRow icon="Locationdot" label="Departamento de residencia:" text={data.departamento} />
            <CardRow icon="Locationdot" label="Ciudad de residencia:" text={data.ciudad} />
          </DataCard>
        </>
      )}
    </InnerScreen>
  );
}
