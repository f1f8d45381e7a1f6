import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconTypes, Text } from '@/design-system';

import { colores } from '../ui';

const WAIT_SECONDS = 60;

/** Timers stop while the app is in the background, so the remaining time comes from the clock. */
const secondsUntil = (time: number) => Math.max(0, Math.round((time - Date.now()) / 1000));

interface CounterProps {
  /** Called once, when the member can request a new code. */
  disablePresentCode: () => void;
  startedAt?: number;
}

export function Counter({ disablePresentCode, startedAt }: CounterProps) {
  const [endsAt] = useState(() => (startedAt ?? Date.now()) + WAIT_SECONDS * 1000);
  const [count, setCount] = useState(() => secondsUntil(endsAt));
  const end = useEffectEvent(disablePresentCode);

  useEffect(() => {
    const timer = setInterval(() => {
      const left = secondsUntil(endsAt);
      setCount(left);
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, 1000);
    return () => clearInterval(timer);
  }, [endsAt]);

  return (
    // With this role, screen readers don't read out every change.
    <View accessible role="timer" style={[styles.row, count === 0 && styles.over]}>
      <Icon name="Clock" type={IconTypes.regular} width={18} height={18} fill={colores.gris.grisOscuro2} />
      <Text style={styles.text}>{`Solicítalo nuevamente en ${count} segundos`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  over: { opacity: 0.5 },
  text: { flexShrink: 1, color: colores.gris.grisOscuro2 },
});
