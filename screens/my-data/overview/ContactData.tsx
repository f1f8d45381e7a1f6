/*
 * Shows a person's phones, e-mail address and residence in a card with a button for the contact
 * editor. contactOf flattens the person into one record of texts, and the rows only adjust the
 * case of some of them.
 */
import { CardRow, DataCard } from '@/app/cards';
import type { Navigation } from '@/app/routes';
import { useParameters } from '@/app/screen';
import { GlobalData } from '@/core/store';
import { Capitalize } from '@/design-system/text/letterCase';
import type { Persona } from '@/services/types';

import { contactOf } from '../contact/contact';

interface CardProps {
  navigation: Navigation;
  person: Persona;
}

/**
 * The edit button uses replace, which drops the overview, so MisDatos loads the person anew when
 * the editor returns to it through backScreen.
 */
export function ContactData({ navigation, person }: CardProps) {
  const parameter = useParameters(GlobalData.StringConstants);
  // correo_cont must be a text even if the person has no address, because toLowerCase is called on
  // it without a check.
  const contact = contactOf(person);
  return (
    <DataCard
      title={parameter('TXT_INFO_CONTACTO')}
      hint={parameter('TXT_INFO_CONTACTO_ACTUALIZAR')}
      actions={[{ label: 'EDITAR', onPress: () => navigation.replace('EditarContacto', { backScreen: 'MisDatos' }) }]}
    >
      <CardRow icon="Mobile" label="Celular" text={contact.celular_cont} />
      <CardRow icon="Phone" label="Teléfono fijo" text={contact.telefono_cont} />
      <CardRow icon="Envelope" label="Correo electrónico" text={contact.correo_cont.toLowerCase()} />
      <CardRow icon="Locationdot" label="Dirección de residencia" text={contact.direccion_cont} />
      <CardRow icon="Locationdot" label="Departamento de residencia" text={Capitalize(contact.departamento_cont)} />
      <CardRow icon="Locationdot" label="Municipio de residencia" text={Capitalize(contact.municipio_cont)} />
    </DataCard>
  );
}
