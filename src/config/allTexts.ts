// React Native has no `Intl.PluralRules`, which selects plural forms.
import 'intl-pluralrules';
import en from '@/locales/en.json';

/** English texts that the first screen doesn't need. On phones, they are part of the application. */
export const getEnglishTexts = () => en;
