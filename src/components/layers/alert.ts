import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };

/** The system's own dialog: a title, a text and up to three buttons ("OK" when none are given). */
export const alert: typeof Alert.alert = Alert.alert;
