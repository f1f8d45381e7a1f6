/*
 * Dims the app behind a modal that shows a turning arrow and the word "Descargando", followed by
 * dots that come and go. The modal is open only while `isVisible` is set and the phone is
 * connected. The arrow is moved by an `Animated` loop and the dots by an interval, and each is
 * stopped when its component unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/design-system';
import { flechaCircular } from '@/src/assets/images/descarga';

import { AppModal } from './AppModal';
import { colores } from './colores';
import { SvgImage } from './SvgImage';
import { useIsConnected } from './useIsConnected';
import { useReducedMotion } from './useReducedMotion';

/** Hidden while the phone is offline, so that the offline message shows. */
export function PantallaDescarga({ isVisible }: { isVisible: boolean }) {
  const isConnected = useIsConnected();
  // The backdrop is a single accessible element with its own label, so that screen readers don't
  // read out the changing dots.
  return (
    <AppModal visible={isVisible && isConnected} transparent animationType="none" aria-label="Descargando">
      <View accessible role="progressbar" aria-label="Descargando" style={styles.backdrop}>
        <TurningArrow />
        <View style={styles.line}>
          <Text bold style={styles.text}>
            Descargando
          </Text>
          <Dots />
        </View>
      </View>
    </AppModal>
  );
}

function TurningArrow() {
  const isReduced = useReducedMotion();
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isReduced) return;
    // A full turn takes 9 seconds. The speed is constant and 360 degrees looks the same as 0, so
    // the restart of the loop can't be seen.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 9000,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn, isReduced]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <SvgImage fileSvg={flechaCircular} width={35} height={35} />
    </Animated.View>
  );
}

const DOTS = ['', '.', '..', '...', '..', '.'];
/**
 * Also the left margin of the line. At the normal font size, it balances the box of the dots on
 * the right, which keeps the word centered.
 */
const DOTS_WIDTH = 24;

/** The fixed width keeps the word next to the dots from moving. */
function Dots() {
  // The text grows with the system's font size, so its box has to grow too: at a scale of 1.5, it
  // is 24 * 1.5 = 36 wide.
  const { fontScale } = useWindowDimensions();
  const [step, setStep] = useState(0);

  useEffect(() => {
    // Each of the 6 steps lasts about 167 ms, so a round takes one second. After step 5 comes (5 +
    // 1) % 6 = 0. The updater function receives the current step, so the interval never has to be
    // set again.
    const timer = setInterval(() => setStep((current) => (current + 1) % DOTS.length), 1000 / DOTS.length);
    return () => clearInterval(timer);
  }, []);

  return (
    <Text bold style={[styles.text, { width: DOTS_WIDTH * fontScale }]}>
      {DOTS[step]}
    </Text>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: colores.negro.negro50,
  },
  line: { flexDirection: 'row', marginLeft: DOTS_WIDTH },
  text: { fontSize: 18, lineHeight: 24, textTransform: 'uppercase', color: '#fff' },
});
