/*
 * Looks phrases up by the whole code, then by what precedes its hyphen, then in English.
 */
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { ja } from './ja';
import type { Words } from './words';

const languages: Record<string, Words> = { de, en, es, ja };

export const wordsFor = (code = 'en') => languages[code] ?? languages[code.split('-')[0]!] ?? en;
