/*
 * Lists the ways to get in touch: a chat, a short code for mobile phones and two telephone lines.
 * Headings and numbers come from the parameters, and each `ContactChannel` disappears if its
 * number is empty. The chat opens a web link, the short code a dial link built here, and the lines
 * go through `llamar`.
 */
import { Platform } from 'react-native';

import { llamar, numberToDial } from '@/app/buttons';
import { openURLButton } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useOnMount, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { settings } from '@/core/environment';
import { Text, VariantText } from '@/design-system';

import { ContactChannel } from './ContactChannel';
import { whatsappLogo } from './whatsappLogo';

/** On iOS, "telprompt" asks for confirmation before it dials. */
const dialShortCode = (code: string) => openURLButton(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:%23${code}`);

export function Contactanos({ navigation }: ScreenProps<'Contactanos'>) {
  const parameter = useParameters();
  useOnMount(() => void ReportEvent.reportarFirebase(32));

  // The link uses this number whole, while the label replaces its first two characters with "(+57)
  // ". So 573001234567 is shown as (+57) 3001234567.
  const chat = parameter('TXT_CONTACTANOS_WHATSAPP');
  // Goes into the link after `%23`, the encoded `#`, because a bare `#` would start a URL
  // fragment. The code 555 gives `tel:%23555` on Android.
  const shortCode = parameter('TXT_CONTACTANOS_CELULAR');
  const lines = [
    ['MSG_LINEA_INFORMACION_GENERAL', numberToDial(parameter('TXT_CONTACTANOS_TELEFONO_1'))],
    ['MSG_LINEA_RESTO_PAIS', parameter('TXT_CONTACTANOS_TELEFONO_2')],
  ] as const;

  return (
    <InnerScreen title="Contáctanos" onBack={() => navigation.replace('Ayuda')}>
      <Text variant={VariantText.h4}>{parameter('TXT_CONTACTANOS_TEXTO')}</Text>
      <ContactChannel
        heading={parameter('MSG_ASISTENTE_CHAT_BOT')}
        number={chat}
        text={`(+57) ${chat.slice(2)}`}
        open={() => openURLButton(`${settings.WHATSAPP_URL}/${chat}?text=hola`)}
        logo={whatsappLogo}
      />
      <ContactChannel
        heading={parameter('MSG_LLAMADA_CELULAR') || 'Llamada desde celular'}
        number={shortCode}
        text={`#${shortCode}`}
        open={() => dialShortCode(shortCode)}
      />
      {lines.map(([heading, number]) => (
        <ContactChannel
          key={heading}
          heading={parameter(heading)}
          number={number}
          text={number}
          open={() => llamar(number)}
        />
      ))}
    </InnerScreen>
  );
}
