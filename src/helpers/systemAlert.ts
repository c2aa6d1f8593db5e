import { Alert } from 'react-native';

/** A plain message of the platform, for what has to be said whatever the application shows. */
export const systemAlert = (message: string) => Alert.alert('', message);
