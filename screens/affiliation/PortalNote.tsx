/*
 * Shows a configurable note with a link to the EPS portal in the middle. The link text is only the
 * host, but pressing it opens the whole configured address once the network check passes.
 */
import { StyleSheet } from 'react-native';

import { openURLButton } from '@/app/cards';
import { colores } from '@/app/ui';
import { parameter } from '@/core/store';
import { Text } from '@/design-system';
import { pressOnEnter } from '@/design-system/pressOnKey';

export function PortalNote({ requireNetwork }: { requireNetwork: () => Promise<boolean> }) {
  // The insurer may leave out "https://", and `new URL` would throw without it.
  const [, scheme = 'https://', place, host] = /^(https?:\/\/)?(([^/:?#]*).*)/i.exec(parameter('URL_PORTAL_EPS'))!;
  // The link takes the place of "{1}". Without that mark `after` is undefined, and the link simply
  // follows the text.
  const [before, after] = parameter('MSG_NOVEDADES_AFILIACION').split('{1}');
  const open = async () => {
    if (await requireNetwork()) await openURLButton(scheme + place);
  };
  return (
    <Text align="center" style={styles.note}>
      {before}
      <Text role="link" bold style={styles.link} onPress={open} {...pressOnEnter(open)}>
        {host}
      </Text>
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 16 },
  link: { color: colores.coloresPrimarios.azulArvelia3 },
});
