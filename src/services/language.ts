import { changeLanguage, i18n } from '@/config/i18n';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { showMessage } from './dialogs';
import { offerReloadForNewVersion } from './updates/newBuild';

let stopAsking = () => {};

/**
 * Changes the language of the interface and confirms it in the new language. Offline, the language changes when the
 * connection is back, and the user is told so. Resolves after the message.
 */
export function changeInterfaceLanguage(code: string) {
  stopAsking();
  const name = SUPPORTED_LANGUAGES[code] ?? code;
  return new Promise<void>(resolve => {
    const stop = loadUntilSuccess(() => changeLanguage(code), {
      onHere() {
        showMessage(i18n.t('profile.languageSuccess', { languageCode: name }));
        resolve();
      },
      onFailure() {
        showMessage(i18n.t('profile.languageError', { error: name }), 'error');
        resolve();
      },
      onReplaced() {
        resolve();
        void offerReloadForNewVersion();
      },
    });
    stopAsking = () => {
      stop();
      resolve();
    };
  });
}
