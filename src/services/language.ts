/*
 * Changes the interface language and tells the user how it went. One change is pending at a time:
 * a newer call stops the one before it.
 */
import { changeLanguage, i18n } from '@/config/i18n';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { showMessage } from './dialogs';
import { offerReloadForNewVersion } from './updates/newBuild';

let stopAsking = () => {};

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
    // Stopping also resolves the promise, or whoever awaits the replaced change would wait
    // forever. The promise never reports failure; the message does that.
    stopAsking = () => {
      stop();
      resolve();
    };
  });
}
