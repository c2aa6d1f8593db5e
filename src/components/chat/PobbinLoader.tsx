/*
 * Shows the platform's large activity indicator in white.
 */
import { ActivityIndicator } from 'react-native';
import { palette } from '@/constants/palette';

/** The mascot at work. */
export function PobbinLoader() {
  return <ActivityIndicator size="large" color={palette.white} />;
}
