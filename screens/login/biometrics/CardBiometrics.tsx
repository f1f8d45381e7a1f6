import { use } from 'react';
import { StyleSheet, Switch } from 'react-native';

import { parameter } from '@/core/store';
import { Card, CardContent, Icon, IconTypes, OstrivanContext, Text } from '@/design-system';
import { PressArea } from '@/design-system/PressArea';
import { biometricKind } from '@/services/biometryType';

const finger = { label: 'TYPE_BIOMETRICS_FINGER_PRINT', icon: 'Fingerprint' } as const;
const face = { label: 'TYPE_BIOMETRICS_FACE_ID', icon: 'Faceid' } as const;

interface CardBiometricsProps {
  /** What the phone can read, as the credential store names it. */
  biometryType: string | null;
  checked: boolean;
  onValueChange: (isOn: boolean) => void;
  /** A press beside the switch. */
  onPress: () => void;
}

/** The switch between password and finger or face. It moves only when its owner says so. */
export function CardBiometrics({ biometryType, checked, onValueChange, onPress }: CardBiometricsProps) {
  const { tonalitys, neutralColors } = use(OstrivanContext).theme.colors;
  const kind = biometricKind(biometryType);
  if (!kind) return null;

  const reader = kind === 'FINGERPRINT' ? finger : face;
  const label = parameter(reader.label);
  const main = tonalitys.main[400];
  // The browser has a name of its own for the knob of a switch that is on.
  const knob = { thumbColor: neutralColors[300], activeThumbColor: neutralColors[300] };
  return (
    // Keyboard and screen readers find the switch, which says it all.
    <Card role={undefined} onPress={() => onPress()} style={styles.card}>
      <CardContent row style={styles.row}>
        {/* In a browser, a press on the switch would also be one on the card. */}
        <PressArea>
          <Switch
            accessibilityLabel={label}
            value={checked}
            onValueChange={onValueChange}
            trackColor={{ true: main, false: neutralColors[100] }}
            {...knob}
          />
        </PressArea>
        <Text aria-hidden bold style={[styles.label, { color: main }]}>
          {label}
        </Text>
        <Icon name={reader.icon} type={IconTypes.regular} width={30} height={30} fill={main} style={styles.icon} />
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
