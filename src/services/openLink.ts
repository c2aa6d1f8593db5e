/*
 * Opens a URL through the platform and shows an error message if that fails.
 */
import { Linking } from 'react-native';
import { i18n } from '@/config/i18n';
import { showMessage } from './dialogs';

export function openLink(url: string) {
  Linking.openURL(url).catch(() => showMessage(i18n.t('common.somethingWentWrong'), 'error'));
}
