import { Alert } from 'react-native';

type Show = (message: string) => void;

let show: Show = message => Alert.alert('', message);

export const showSystemAlert: Show = message => show(message);

/** Browsers have no native alert, so the application registers its own dialog here. */
export const setSystemAlertDialog = (dialog: Show) => {
  show = dialog;
};
