import { Alert } from 'react-native';

type Show = (message: string) => void;

let show: Show = message => Alert.alert('', message);

/** Shows an alert above everything else on the screen. */
export const showSystemAlert: Show = message => show(message);

/** Browsers have no native alert of this kind, so the application's frame registers its own dialog. */
export const setSystemAlertDialog = (dialog: Show) => {
  show = dialog;
};
