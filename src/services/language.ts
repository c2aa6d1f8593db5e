import { changeLanguage, i18n } from '@/config/i18n';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { say } from './ask';

/** Shows the interface in another language, and says in it whether that worked. */
export async function chooseLanguage(code: string) {
  await changeLanguage(code);
  if (i18n.language !== code) return say(i18n.t('profile.languageError', { error: code }), 'error');
  return say(i18n.t('profile.languageSuccess', { languageCode: SUPPORTED_LANGUAGES[code] ?? code }));
}
