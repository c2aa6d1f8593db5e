import { changeLanguage, i18n } from '@/config/i18n';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { showMessage } from './ask';
import { offerNewBuild } from './updates/newBuild';

let stopAsking = () => {};

/**
 * Shows the interface in another language, and says in it that this worked. Without a connection it says so, and the
 * language changes as soon as there is one. Resolves when people know which of the two it is.
 */
export function chooseLanguage(code: string) {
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
        void offerNewBuild();
      },
    });
    stopAsking = () => {
      stop();
      resolve();
    };
  });
}
