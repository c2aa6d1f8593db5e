import { i18n } from '@/config/i18n';

/** Words of the interface in capitals, by the rules of its language: a Turkish "i" becomes an "İ". */
export const inCapitals = (words: string) => words.toLocaleUpperCase(i18n.language);

/** A label within a sentence. Other languages keep the letters of their label: a German noun has its capital everywhere. */
export const withinSentence = (label: string) => (/^en\b/.test(i18n.language) ? label.toLowerCase() : label);
