import { badRequest } from '../kit/errors';
import { languageOf } from '../language/languageOf';

/** The singers know English only: of anything else, nobody would understand a word. */
export function requireSingable(lyrics: string) {
  const letters = lyrics.match(/\p{L}/gu) ?? [];
  const known = letters.filter(letter => /\p{Script=Latin}/u.test(letter)).length;
  if ((languageOf(lyrics) ?? 'en') === 'en' && known * 2 >= letters.length) return;
  throw badRequest('The singers here know English only. The song can be made without words. Nothing was taken for it.');
}
