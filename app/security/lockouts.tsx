/*
 * Shows the dialogs for locked biometrics, either for some seconds or until the phone is unlocked
 * in another way. In the first dialog, `useCountdown` drives both the label and the state of the
 * retry button, while the password button works at any time. In both dialogs, going back does the
 * same as the password button.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberParameter, parameter } from '@/core/store';
import { Button, ButtonVariants, CaseTypes } from '@/design-system';

import { SecurityModal } from './SecurityModal';

/**
 * `props` comes last, so a caller can replace the upper case and the style.
 */
const WideButton = (props: ComponentProps<typeof Button>) => (
  <Button caseType={CaseTypes.UpperCase} style={styles.button} {...props} />
);

interface TooManyAttemptsTryAgainModalProps {
  visible: boolean;
  onTryAgainIn30Seconds?: () => void;
  onEnterWithPassword?: () => void;
}

/** Returns undefined during the first second. */
function useCountdown(seconds: number) {
  const [left, setLeft] = useState<number>();
  useEffect(() => {
    // Counted in a local variable, because the interval's callback would keep seeing the `left` of
    // the render that created it.
    let current = seconds;
    const timer = setInterval(() => {
      current -= 1;
      setLeft(current);
      // `<=` also ends a countdown with a negative start: from -3, the first tick gives -4 and
      // stops the timer.
      if (current <= 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds]);
  return left;
}

function retryLabel(left?: number): string {
  // This text is a parameter of its own, so a number in it doesn't follow the configured seconds.
  if (left === undefined) return parameter('MSG_FAILED_PUT_BIOMETRICS_SECONDS');
  const label = parameter('MSG_RETRY_SECONDS_DEFAULT');
  // With 2 seconds left the label ends in "en 2 seg". From 0 down it has no number.
  return left > 0 ? `${label} en ${left} seg` : label;
}

export function TooManyAttemptsTryAgainModal({
  visible,
  onTryAgainIn30Seconds,
  onEnterWithPassword,
}: TooManyAttemptsTryAgainModalProps) {
  // With `||`, a configured 0 also becomes 30. A negative number is kept and ends after the first
  // tick.
  const left = useCountdown(numberParameter('SECONDS_COUNTER_FAILED_BIOMETRICS') || 30);
  return (
    <SecurityModal
      visible={visible}
      code="too_many_attempts_try_again"
      icon="Fingerprint"
      isFailure
      onBack={onEnterWithPassword}
      otherButtons={
        <View style={styles.buttons}>
          <WideButton
            text={retryLabel(left)}
            variant={ButtonVariants.outlined}
            disabled={left === undefined || left > 0}
            onPress={onTryAgainIn30Seconds}
          />
          <WideButton text={parameter('MSG_BUTTON_TOO_MANY_ATTEMPTS_BIOMETRICS')} onPress={onEnterWithPassword} />
        </View>
      }
    />
  );
}

/** Shown when the phone has disabled biometrics until it is unlocked in another way, such as with its PIN. */
export function LockOutPermanentModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <SecurityModal
      visible={visible}
      code="lockout_permanent"
      icon="Fingerprint"
      isFailure
      onBack={onClose}
      otherButtons={
        <View style={styles.buttons}>
          <WideButton text={parameter('MSG_BUTTON_ENTER_WITH_PASSWORD_MODAL_BIOMETRICS')} onPress={onClose} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flex: 1, gap: 12, padding: 12 },
  button: { width: '100%', paddingHorizontal: 8 },
});
