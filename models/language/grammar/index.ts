import type { ParsedText } from './parsedText';
import { resolveEntitiesAndEvents } from './resolveEvents';
import { expandShorthand } from './shorthand';
import { tokenizeSentences } from './words';

export type * from './parsedText';

/** Maximum number of characters that are parsed. */
const MAX_LENGTH = 3000;

/**
 * Parses an English text, which may contain incomplete sentences. The result says who and what is mentioned, and which
 * events happen in which order. Words in `names` are always read as names.
 */
export const parseEnglishText = (text: string, names: readonly string[] = []): ParsedText => {
  const read = expandShorthand(text.slice(0, MAX_LENGTH));
  return resolveEntitiesAndEvents(
    read,
    tokenizeSentences(read, new Set(names.flatMap(name => name.toLowerCase().split(' ')))),
  );
};
