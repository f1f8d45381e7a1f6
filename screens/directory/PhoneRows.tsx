/*
 * Shows a row with a call button for each phone number of a provider or specialty.
 */
import { CallButton } from '@/app/buttons';
import { CardRow } from '@/app/cards';
import { configurarTelefonos } from '@/services/directory';

const LABEL = 'Teléfono fijo:';

export function PhoneRows({ telefono, labelContext }: { telefono?: string; labelContext: string }) {
  const phones = configurarTelefonos(telefono).filter(({ valor }) => valor);
  // Without a number the label stays, in a row that has no call button.
  if (phones.length === 0) return <CardRow icon="Phone" label={LABEL} />;
  // Only the first row has the label.
  return phones.map(({ valor }, index) => (
    <CardRow key={index} icon="Phone" label={index === 0 ? LABEL : undefined} text={valor}>
      <CallButton phone={valor} labelContext={labelContext} />
    </CardRow>
  ));
}
