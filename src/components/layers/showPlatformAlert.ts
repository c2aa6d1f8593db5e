import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };

/** The system's dialog, with a title, a text and up to three buttons (by default "OK"). */
export const showPlatformAlert: typeof Alert.alert = Alert.alert;
