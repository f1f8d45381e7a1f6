/*
 * The page that shows all sections of the design system. A narrow window gets the sections
 * themselves. A wide one gets two frames, side by side, that load this same page at the width of a
 * phone and of a tablet, so that each applies its own media queries.
 */
import { StyleSheet, View } from 'react-native';

import { Config, OstrivanProvider } from '../provider';
import { Text, useMediaQuery, VariantText } from '../text';
import { theme } from '../theme';
import { sections } from './sections';

/**
 * Each width must stay below MIN_WIDTH_FOR_BOTH, or a frame would contain frames in turn, without
 * end.
 */
const DEVICE_WIDTHS = { Phone: 412, Tablet: 800 };
/**
 * Room for both frames and the gap: 412 + 800 + 16 = 1228.
 */
const MIN_WIDTH_FOR_BOTH = 1240;

export function Gallery() {
  const { width } = useMediaQuery();
  return (
    <OstrivanProvider config={Config} theme={theme}>
      {width < MIN_WIDTH_FOR_BOTH ? <Page /> : <Devices />}
    </OstrivanProvider>
  );
}

function Devices() {
  return (
    <View style={styles.devices}>
      {Object.entries(DEVICE_WIDTHS).map(([name, width]) => (
        <iframe key={name} title={name} src={location.href} width={width} style={{ border: 0, height: '100vh' }} />
      ))}
    </View>
  );
}

/**
 * The function name of a section is its key, so the names must differ.
 */
function Page() {
  return (
    <View role="main" style={styles.page}>
      <View style={styles.title}>
        <Text variant={VariantText.h1} bold role="heading" aria-level={1}>
          Design system
        </Text>
      </View>
      {sections.map((Section) => (
        <Section key={Section.name} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  devices: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: theme.colors.neutralColors[400],
  },
  page: { backgroundColor: theme.colors.backgroundColors.paper },
  title: { padding: 16 },
});
