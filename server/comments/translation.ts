import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { UserComment } from '@/types/comment';
import type { Call } from '../kit/area';
import { ApiError } from '../kit/errors';
import { oneOf } from '../kit/shape';
import { languageOf } from '../language/languageOf';
import { withoutHaste } from '../users/haste';

/** What people read the application in. Each translation is made for somebody's money, and kept. */
export const readingLanguage = oneOf(...Object.keys(SUPPORTED_LANGUAGES));

interface Written {
  detectedLang?: string;
  /** Translations that came with it; once somebody has asked for one, it shows to all who read that language. */
  translated?: Record<string, string>;
  translations?: UserComment['translations'];
}

/** What somebody has written, in the language of whoever reads it. Unless it came with a translation, a model makes it. */
export async function translated(
  { teller, user }: Pick<Call, 'teller' | 'user'>,
  text: string,
  { detectedLang = languageOf(text), translated: known = {}, translations = {} }: Written,
  lang: string,
) {
  if (detectedLang === lang) return { sameLanguage: true };
  if (Object.hasOwn(translations, lang)) return { content: translations[lang]!.content };
  if (Object.hasOwn(known, lang)) return { content: known[lang] };
  if (!teller.translate) throw new ApiError(501, 'There is no translation of this yet.');
  withoutHaste(user, 'translation');
  return { content: await teller.translate(text, lang) };
}

/** A reader gets the translation into their own language: those of all others would only weigh. */
export const readIn = (language: string, { translations }: Written): Written['translations'] =>
  translations && Object.hasOwn(translations, language) ? { [language]: translations[language]! } : undefined;
