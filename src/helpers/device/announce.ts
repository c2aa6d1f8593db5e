import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say something that came by itself, once it has ended what it is saying. */
export const announce = (text: string, _language?: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
