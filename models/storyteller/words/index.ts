/*
 * Maps language codes to phrase sets and picks the set for a story, with English as the last
 * resort.
 */
import { table } from '../../../kit/table';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { ja } from './ja';
import type { StorytellerPhrases } from './storytellerPhrases';

const languages: Record<string, StorytellerPhrases> = table({ de, en, es, ja });

/**
 * Tests the code exactly as given, without shortening it: "de" is found, but "de-AT" is not a key,
 * although getStorytellerPhrases would return German for it.
 */
export const hasPhrasesInLanguage = (code: string) => code in languages;

/**
 * Tries the full code, then the part before the first hyphen, then English: "es-MX" gives Spanish,
 * "fr" gives English, and so does a missing code. The assertion holds because split returns at
 * least one element.
 */
export const getStorytellerPhrases = (code = 'en') => languages[code] ?? languages[code.split('-')[0]!] ?? en;
