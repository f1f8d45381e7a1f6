/*
 * Passes a text to the screen reader, queued behind current speech where supported.
 */
import { AccessibilityInfo } from 'react-native';

export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
