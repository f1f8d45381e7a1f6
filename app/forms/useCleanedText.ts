import { useState } from 'react';

/**
 * The state of a text field whose form receives a cleaned value. The field itself shows what is typed until it loses the
 * focus: phones double dictated words and move the cursor if the text is replaced meanwhile.
 */
export function useCleanedText(initialText: string, clean?: (typed: string) => string) {
  const [cleaned, setCleaned] = useState(initialText);
  const [typed, setTyped] = useState<string>();
  const [hasFocus, setFocus] = useState(false);

  return {
    text: typed ?? cleaned,
    hasFocus,
    /** Returns the value for the form. */
    change(next: string): string {
      const value = clean?.(next) ?? next;
      setCleaned(value);
      // Autofill also changes fields that don't have the focus.
      setTyped(hasFocus ? next : undefined);
      return value;
    },
    focusHandlers: {
      onFocus: () => setFocus(true),
      onBlur: () => {
        setFocus(false);
        setTyped(undefined);
      },
    },
  };
}
