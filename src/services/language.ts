import { changeLanguage, i18n } from '@/config/i18n';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { untilHere } from '@/helpers/flow/untilHere';
import { say } from './ask';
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
    const stop = untilHere(() => changeLanguage(code), {
      onHere() {
        say(i18n.t('profile.languageSuccess', { languageCode: name }));
        resolve();
      },
      onFailure() {
        say(i18n.t('profile.languageError', { error: name }), 'error');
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
