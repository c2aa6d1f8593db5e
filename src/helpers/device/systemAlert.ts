import { Alert } from 'react-native';

type Show = (message: string) => void;

let show: Show = message => Alert.alert('', message);

/** Says what has to be said whatever the application shows. */
export const systemAlert: Show = message => show(message);

/** The browser has no such dialog: there the frame hands down its own. */
export const setSystemAlert = (dialog: Show) => {
  show = dialog;
};
