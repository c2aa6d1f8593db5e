/*
 * Translates a stored text on request and keeps the result on its record, so that later requests
 * for the same language don't reach the model. `translateUserText` works for any collection whose
 * rows have the fields of `Said`, with `textOf` picking the text. `selectTranslationForReader`
 * then hands a reader the kept translation in their own language.
 */
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import { ApiError } from '../../kit/errors';
import type { Row } from '../../kit/row';
import { oneOf } from '../../kit/shape';
import { detectMessageLanguage } from '../../models/language/detectMessageLanguage';
import { requireRateLimit } from '../users/userRateLimits';

/** Translations are limited to the languages of the application, because each one costs money. */
export const translationLanguageShape = oneOf(...Object.keys(SUPPORTED_LANGUAGES));

interface Said extends Row {
  detectedLang?: string;
  /** Translations shipped with the sample data. */
  translated?: Record<string, string>;
  /** Translations requested by users. */
  translations?: Record<string, { content: string }>;
}

export async function translateUserText<T extends Said>(
  { teller, user }: Pick<Call, 'teller' | 'user'>,
  records: Collection<T>,
  id: string,
  textOf: (said: T) => string | undefined,
  lang: string,
) {
  const said = records.need(id);
  const text = textOf(said) ?? '';
  const { detectedLang = detectMessageLanguage(text), translated: known = {}, translations: kept = {} } = said;
  // Nothing is stored in this case; the caller only learns that no translation is needed.
  if (detectedLang === lang) return { sameLanguage: true };
  if (Object.hasOwn(kept, lang)) return { content: kept[lang]!.content };

  const translate = () => {
    if (!teller.translate) throw new ApiError(501, 'There is no translation yet.');
    requireRateLimit(user, 'translation');
    return teller.translate(text, lang);
  };
  // A translation from the sample data is used first. It needs no model and doesn't touch the rate
  // limit, which is checked only inside `translate`.
  const content = Object.hasOwn(known, lang) ? known[lang]! : await translate();
  const now = records.get(id);
  // The text may have been changed or deleted during the translation.
  if (now && (textOf(now) ?? '') === text)
    records.change(id, { translations: { ...now.translations, [lang]: { content } } } as Partial<T>);
  return { content };
}

/**
 * Passes on one language at most, so responses don't grow with each translation that was
 * requested.
 */
export const selectTranslationForReader = (
  language: string,
  { translations }: Pick<Said, 'translations'>,
): Said['translations'] =>
  translations && Object.hasOwn(translations, language) ? { [language]: translations[language]! } : undefined;
