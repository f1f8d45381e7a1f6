/*
 * Draws one single-character box per digit of a numeric code, with an error message underneath.
 * The hook keeps the characters and the box references, and each box reports its typing and key
 * presses to it by index. The parent does not control the code: it hears of changes through
 * callbacks and can only clear the boxes, through a handle it receives after mounting.
 */
import { useEffect, useEffectEvent } from 'react';
import { TextInput, View } from 'react-native';

import { Text } from '../text';
import { useVerificationCode } from './useVerificationCode';

export interface VerificationCodeProps {
  digits?: number;
  errorText?: string;
  onRef?: (handle: { clear: () => void }) => void;
  /** Called when the last box is filled. Skipped boxes are "". */
  onComplete?: (code: string[]) => void;
  onSubmitEditing?: () => void;
  onChange?: (text: string, index: number) => void;
}

export function VerificationCode({
  digits = 6,
  errorText,
  onRef,
  onComplete,
  onSubmitEditing,
  onChange,
}: VerificationCodeProps) {
  const { stylesTheme, code, inputRefs, handleCodeChange, handleKeyPress, resetInputValidate } = useVerificationCode(
    digits,
    onComplete,
    onChange,
  );
  // As an effect event, this can read `onRef` without being a dependency, so a parent that passes
  // a new function on each render does not get the handle again.
  const passHandle = useEffectEvent(() => {
    onRef?.({ clear: resetInputValidate });
  });
  useEffect(() => passHandle(), []);

  return (
    <View>
      <View style={stylesTheme.row}>
        {code.map((character, index) => (
          <TextInput
            key={index}
            ref={(box) => {
              // React passes null here when a box unmounts, so the hook's optional calls to
              // `focus` then do nothing.
              inputRefs.current[index] = box;
            }}
            value={character}
            maxLength={1}
            inputMode="numeric"
            aria-label={`Dígito ${index + 1} de ${code.length}`}
            hitSlop={2}
            style={stylesTheme.box}
            onChangeText={(text) => handleCodeChange(text, index)}
            onKeyPress={(event) => handleKeyPress(event, index)}
            onSubmitEditing={() => {
              // With six boxes only index 5 passes, because 5 + 1 === 6; submitting from an
              // earlier box is ignored.
              if (index + 1 === code.length) onSubmitEditing?.();
            }}
          />
        ))}
      </View>
      {/* Without `collapsable={false}`, Android would remove an empty view and not announce the error. */}
      <View aria-live="polite" collapsable={false}>
        {errorText ? <Text style={stylesTheme.errorText}>{errorText}</Text> : null}
      </View>
    </View>
  );
}
