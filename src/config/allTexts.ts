// Phones don't know which endings a number takes in a language.
import 'intl-pluralrules';
import en from '@/locales/en.json';

/** The English texts that the first screen does without. A phone has them at hand. */
export const allTexts = () => en;
