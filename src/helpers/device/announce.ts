import { AccessibilityInfo } from 'react-native';

/** Makes a screen reader speak a message that appeared without a user action, after its current sentence. */
export const announceToScreenReader = (text: string, _language?: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
