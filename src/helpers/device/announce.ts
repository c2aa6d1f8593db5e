/*
 * Queues the text behind current speech instead of interrupting it.
 */
import { AccessibilityInfo } from 'react-native';

export const announceToScreenReader = (text: string, _language?: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
