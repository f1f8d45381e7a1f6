/*
 * Shows a person's document, birth date and gender in a card, with buttons for the history and, if
 * a parameter allows it, for the editor. Titles and the permission to edit come from the string
 * parameters, the rest from the person.
 */
import { CardRow, DataCard } from '@/app/cards';
import type { Navigation } from '@/app/routes';
import { useParameters } from '@/app/screen';
import { GlobalData } from '@/core/store';
import { Capitalize } from '@/design-system/text/letterCase';
import { genderName } from '@/services/labels';
import type { Persona } from '@/services/types';

import { birthDay, inSpanish } from '../dates';

/**
 * CC gives "Cédula de Ciudadanía número"; a code that is not listed gives "Documento número".
 */
const documentTypes: Record<string, string> = {
  CC: 'Cédula de Ciudadanía',
  TI: 'Tarjeta de Identidad',
  CE: 'Cédula de Extranjería',
  RC: 'Registro Civil',
  CD: 'Carné Diplomático',
  PA: 'Pasaporte',
  PE: 'Permiso Especial de Permanencia',
  PT: 'Permiso por Protección Temporal',
  NI: 'NIT',
  PD: 'Pasaporte de la ONU',
};

interface CardProps {
  navigation: Navigation;
  person: Persona;
}

export function BasicData({ navigation, person: { datosBasicosGenericos: self, personaNatural } }: CardProps) {
  const parameter = useParameters(GlobalData.StringConstants);
  // Returns a handler and doesn't navigate by itself, so it can be called while rendering.
  // backScreen makes the opened screen return here.
  const open = (route: 'HistoricoDatos' | 'EditarBasicos') => () =>
    navigation.replace(route, { backScreen: 'MisDatos' });
  // Without personaNatural both values are undefined, and the card still renders.
  const { fechaNacimiento, genero } = personaNatural?.datosBasicos ?? {};
  const birth = birthDay(fechaNacimiento);
  const gender = genderName(genero);
  // The parameter is a text, so it is compared with 'true'; with any other value the edit button
  // is left out.
  const canEdit = parameter('MOSTRAR_OPCION_MIS_DATOS_EDITAR') === 'true';
  // The two optional values differ: the birth date keeps its row even without a text, while the
  // gender row disappears if there is no name for it.
  return (
    <DataCard
      title={parameter('TXT_INFO_BASICA')}
      actions={[
        { label: 'VER HISTÓRICO', isSecondary: true, onPress: open('HistoricoDatos') },
        ...(canEdit ? [{ label: 'EDITAR', onPress: open('EditarBasicos') }] : []),
      ]}
    >
      <CardRow
        icon="AddressCard"
        label={`${documentTypes[self.tipoIdentificacion] ?? 'Documento'} número`}
        text={Capitalize(String(self.numIdentificacion))}
      />
      <CardRow icon="Calendar" label="Fecha de Nacimiento" text={birth && inSpanish(birth, 'DD MMMM YYYY')} />
      {gender && <CardRow icon="User" label="Género" text={gender} />}
    </DataCard>
  );
}
