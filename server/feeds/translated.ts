import type { Localised } from '@/types/common';

const wordsOf = (language: string) => language.split('-')[0];

/** A record's texts for a reader of another language: in theirs, or else in English, which more people read than its own. */
export function copyFor({ languageCode, searchFields }: Localised, language: string) {
  if (language === languageCode) return undefined;
  const copy = searchFields?.[language];
  if (copy || !languageCode || wordsOf(language) === wordsOf(languageCode)) return copy;
  return languageCode === 'en' ? undefined : searchFields?.en;
}
