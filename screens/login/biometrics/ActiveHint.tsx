/*
 * Shows an icon above a centred text from the app's parameters, with one text for fingerprints and
 * another for every other kind of sensor.
 */
import { StyleSheet, View } from 'react-native';

import { parameter } from '@/core/store';
import { Icon, IconTypes, Text } from '@/design-system';

/** Replaces the password field, and explains how to get it back. */
export function ActiveHint({ isFingerprint }: { isFingerprint: boolean }) {
  // The flag changes the text only. The icon stays the same for both.
  return (
    <View style={styles.hint}>
      <Icon name="Circleexclamation" type={IconTypes.regular} width={30} height={30} fill="#fff" />
      <Text align="center" style={styles.text}>
        {parameter(isFingerprint ? 'MSG_ALERT_ACTIVE_BIOMETRIC' : 'MSG_ALERT_ACTIVE_BIOMETRIC_FACE_ID')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { alignItems: 'center', gap: 8 },
  text: { fontSize: 16, lineHeight: 22, color: '#fff' },
});
