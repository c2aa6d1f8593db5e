import type { ParsedText } from './parsedText';
import { resolveEntitiesAndEvents } from './resolveEvents';
import { expandShorthand } from './shorthand';
import { tokenizeSentences } from './words';

export type * from './parsedText';

const MAX_PARSED_CHARACTERS = 3000;

/** Words in `names` are always read as names. */
export const parseEnglishText = (text: string, names: readonly string[] = []): ParsedText => {
  const read = expandShorthand(text.slice(0, MAX_PARSED_CHARACTERS));
  return resolveEntitiesAndEvents(
    read,
    tokenizeSentences(read, new Set(names.flatMap(name => name.toLowerCase().split(' ')))),
  );
};
