import { isEnglish } from '../../../models/artist/abroad';
import { isFirstName } from '../../../models/language/firstNames';
import { isEnglishWord } from '../../../models/language/wordClasses';
import { spelled } from '../spelled';
import { languageIn, SPOKEN } from '.';

/** Words that hardly any English sentence does without. */
const SMALL = /(?<!\p{L})(?:the|an|of|and|is|are|his|her|with|he|she|it|they|at|from|into)(?!\p{L})/iu;
const SLIPS = /^\s*a |\b(?:teh|hte|adn|nad|wiht|whit)\b/i;
/** So many words of a wish are unknown at least, in a language that nobody here reads. */
const MOST = 0.4;

const isKnown = (word: string) => isEnglish(word) || isEnglishWord(word) || isFirstName(word);

/** Whether a wish is in a language that nobody here reads: no help with its spelling makes it English. */
export function isUnread(wish: string): boolean {
  const outside = wish.replace(SPOKEN, ' ');
  // Slips have no letters that English doesn't have: "a gril wlaks dwon teh strret".
  const isForeign = /[^\p{ASCII}\p{P}\p{S}\s]/u.test(outside);
  if (SMALL.test(outside) || (!isForeign && SLIPS.test(outside)) || languageIn(wish)) return false;
  const told = isForeign ? outside : spelled(outside);
  // Names are the same everywhere.
  const words = (told.match(/\p{L}{2,}/gu) ?? []).filter((word, i) => i === 0 || !/^\p{Lu}\p{Ll}/u.test(word));
  return words.length > 2 && words.filter(word => !isKnown(word.toLowerCase())).length > words.length * MOST;
}
