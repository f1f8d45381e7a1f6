import { useState } from 'react';

/** Shows the cleaned text on blur. Earlier changes would make phones double dictated words and move the cursor. */
export function useCleanedText(initialText: string, clean?: (typed: string) => string) {
  const [cleaned, setCleaned] = useState(initialText);
  const [typed, setTyped] = useState<string>();
  const [hasFocus, setFocus] = useState(false);

  return {
    text: typed ?? cleaned,
    hasFocus,
    change(next: string): string {
      const value = clean?.(next) ?? next;
      setCleaned(value);
      // Autofill also changes fields without the focus. They show the cleaned text immediately.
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
