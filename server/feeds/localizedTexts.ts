import type { Localised } from '@/types/common';

const wordsOf = (language: string) => language.split('-')[0];

/** The texts of a record in the reader's language, or else in English; undefined if the original is used. */
export function getLocalizedTexts({ languageCode, searchFields }: Localised, language: string) {
  if (language === languageCode) return undefined;
  const copy = searchFields?.[language];
  if (copy || !languageCode || wordsOf(language) === wordsOf(languageCode)) return copy;
  return languageCode === 'en' ? undefined : searchFields?.en;
}
