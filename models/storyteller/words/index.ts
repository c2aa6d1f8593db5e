import { table } from '../../../kit/table';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { ja } from './ja';
import type { Words } from './words';

const languages: Record<string, Words> = table({ de, en, es, ja });

/** Whether the storyteller has phrases in this language. */
export const speaks = (code: string) => code in languages;

export const wordsFor = (code = 'en') => languages[code] ?? languages[code.split('-')[0]!] ?? en;
