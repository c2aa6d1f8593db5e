// React Native has no `Intl.PluralRules`, which selects plural forms.
import 'intl-pluralrules';
import en from '@/locales/en.json';

export const getEnglishTexts = () => en;
