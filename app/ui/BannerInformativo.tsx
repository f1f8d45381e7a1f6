/*
 * Draws a horizontal band with an optional icon, title and subtitle. The subtitle is resolved
 * first, because its presence decides the alignment: with one, the content starts at the top,
 * otherwise the band uses the shared centring style.
 */
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';

import { colores } from './colores';
import { estilosGenerales } from './estilosGenerales';

export interface BannerInformativoProps {
  title?: string;
  /**
   * A function is called during each render, so it must not have side effects or use hooks
   * conditionally.
   */
  subtitle?: ReactNode | (() => ReactNode);
  icon?: ReactElement;
  iconContainerStyle?: StyleProp<ViewStyle>;
}

export function BannerInformativo({ title, subtitle, icon, iconContainerStyle }: BannerInformativoProps) {
  // An empty result counts as no subtitle: no text is rendered and the band keeps its centred
  // layout.
  const detail = typeof subtitle === 'function' ? subtitle() : subtitle;
  return (
    <View style={[styles.band, detail ? styles.top : estilosGenerales.centroVertical]}>
      {icon && <View style={iconContainerStyle}>{icon}</View>}
      <View style={styles.texts}>
        {title ? (
          <Text bold style={styles.title}>
            {title}
          </Text>
        ) : null}
        {detail ? <Text style={styles.subtitle}>{detail}</Text> : null}
      </View>
    </View>
  );
}

const text = { fontSize: 14, lineHeight: 19 };

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colores.gris.grisClaro2,
    borderBottomWidth: 1,
    borderBottomColor: colores.gris.grisClaro1,
  },
  top: { alignItems: 'flex-start' },
  texts: { flex: 1, gap: 4 },
  title: { ...text, color: colores.coloresPrimarios.azulArvelia1 },
  subtitle: { ...text, color: colores.gris.grisOscuro2 },
});
