import { i18n } from '@/config/i18n';

/** Upper case by the rules of the interface language: in Turkish, "i" becomes "İ". */
export const toLocalUpperCase = (words: string) => words.toLocaleUpperCase(i18n.language);

/** Only English labels become lower case, because German nouns, for example, keep their capital. */
export const formatLabelWithinSentence = (label: string) => (/^en\b/.test(i18n.language) ? label.toLowerCase() : label);
