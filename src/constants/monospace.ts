/*
 * Names a fixed-width font that exists on each platform; browsers fall back from `ui-monospace` to
 * `monospace`.
 */
import { Platform } from 'react-native';

export const MONOSPACE_FONT = Platform.select({
  ios: 'Menlo',
  android: 'monospace',
  default: 'ui-monospace, monospace',
});
