/*
 * Passes on React Native's own alert function together with its types.
 */
import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };

export const showPlatformAlert: typeof Alert.alert = Alert.alert;
