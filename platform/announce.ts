import { AccessibilityInfo } from 'react-native';

/** Makes the screen reader read a text aloud, after what it is reading now. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
