import { use } from 'react';
import { StyleSheet, Switch } from 'react-native';

import { parameter } from '@/core/store';
import { Card, CardContent, Icon, IconTypes, OstrivanContext, Text } from '@/design-system';
import { PressArea } from '@/design-system/PressArea';
import { biometricKind } from '@/services/biometryType';

const finger = { label: 'TYPE_BIOMETRICS_FINGER_PRINT', icon: 'Fingerprint' } as const;
const face = { label: 'TYPE_BIOMETRICS_FACE_ID', icon: 'Faceid' } as const;

interface CardBiometricsProps {
  biometryType: string | null;
  checked: boolean;
  onValueChange: (isOn: boolean) => void;
  onPress: () => void;
}

export function CardBiometrics({ biometryType, checked, onValueChange, onPress }: CardBiometricsProps) {
  const { tonalitys, neutralColors } = use(OstrivanContext).theme.colors;
  const kind = biometricKind(biometryType);
  if (!kind) return null;

  const sensor = kind === 'FINGERPRINT' ? finger : face;
  const label = parameter(sensor.label);
  const main = tonalitys.main[400];
  // React Native Web has a separate prop for the thumb of a switch that is on.
  const thumbColors = { thumbColor: neutralColors[300], activeThumbColor: neutralColors[300] };
  return (
    // Without a role, because keyboards and screen readers use the switch inside.
    <Card role={undefined} onPress={() => onPress()} style={styles.card}>
      <CardContent row style={styles.row}>
        {/* Without `PressArea`, a press on the switch would also press the card in a browser. */}
        <PressArea>
          <Switch
            accessibilityLabel={label}
            value={checked}
            onValueChange={onValueChange}
            trackColor={{ true: main, false: neutralColors[100] }}
            {...thumbColors}
          />
        </PressArea>
        <Text aria-hidden bold style={[styles.label, { color: main }]}>
          {label}
        </Text>
        <Icon name={sensor.icon} type={IconTypes.regular} width={30} height={30} fill={main} style={styles.icon} />
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', minWidth: '65%', borderWidth: 0 },
  row: { gap: 12, paddingVertical: 10 },
  label: { flexShrink: 1, fontSize: 16, lineHeight: 22 },
  icon: { flexShrink: 0 },
});
