import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import { ApiError } from '../../kit/errors';
import type { Row } from '../../kit/row';
import { oneOf } from '../../kit/shape';
import { languageOf } from '../../models/language/languageOf';
import { requireRateLimit } from '../users/userRateLimits';

/** Those that the application is read in: a translation into any other is for nobody, and costs as much. */
export const readersLanguage = oneOf(...Object.keys(SUPPORTED_LANGUAGES));

interface Said extends Row {
  detectedLang?: string;
  /** The same in other languages, as far as it came with them. */
  translated?: Record<string, string>;
  /** Those that somebody has asked for. */
  translations?: Record<string, { content: string }>;
}

/**
 * What somebody has written, in the language of whoever reads it. Unless it came with a translation, a model makes it; it
 * is kept for the next reader.
 */
export async function translated<T extends Said>(
  { teller, user }: Pick<Call, 'teller' | 'user'>,
  records: Collection<T>,
  id: string,
  textOf: (said: T) => string | undefined,
  lang: string,
) {
  const said = records.need(id);
  const text = textOf(said) ?? '';
  const { detectedLang = languageOf(text), translated: known = {}, translations: kept = {} } = said;
  if (detectedLang === lang) return { sameLanguage: true };
  if (Object.hasOwn(kept, lang)) return { content: kept[lang]!.content };

  const translate = () => {
    if (!teller.translate) throw new ApiError(501, 'There is no translation of this yet.');
    requireRateLimit(user, 'translation');
    return teller.translate(text, lang);
  };
  const content = Object.hasOwn(known, lang) ? known[lang]! : await translate();
  const now = records.get(id);
  // It may have been changed or deleted while it was translated.
  if (now && (textOf(now) ?? '') === text)
    records.change(id, { translations: { ...now.translations, [lang]: { content } } } as Partial<T>);
  return { content };
}

/** A reader gets the translation into their own language: those of all others would only weigh. */
export const readIn = (language: string, { translations }: Pick<Said, 'translations'>): Said['translations'] =>
  translations && Object.hasOwn(translations, language) ? { [language]: translations[language]! } : undefined;
