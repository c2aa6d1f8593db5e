import { drawnAs } from '../../drawing/reading';
import { hasWindows } from './buildings';

/** Somebody lights a lamp behind a window: that is seen of the house. */

const SOON = '(?:(?:slowly|suddenly|finally|then|mysteriously|just|is|are|gets?|has) ){0,3}';
const LIT = `(?:lights? up|lit(?: up)?|lighting up|glow(?:s|ing)?|shin(?:es|ing)|brighten(?:s|ing)|illuminated|(?:turn|com|go|switch|flicker|blink)(?:s|es|e|ing)? on)(?: (?:alone|by itself|from (?:inside|within)))?`;
const ONE = `(?:only |just )?(?:one|an?|the|its|another|some|a single|(?:one|some) of (?:the|its|their))`;
const WINDOW = '(?:[\\p{L}-]{2,12} ){0,3}windows?';
const OF = '(?: (?:of|in|on) (?:it|(?:the|an?|that) (?:[\\p{L}-]{2,12} ){0,2}[\\p{L}-]{3,12}))?';
const SAID = [
  // "One of the little windows lights up"
  new RegExp(`(?<!\\p{L})${ONE} ${WINDOW}${OF} ${SOON}${LIT}(?!\\p{L})`, 'iu'),
  // "A light goes on in the attic window"
  new RegExp(
    `(?<!\\p{L})(?:an?|one|the) (?:[\\p{L}-]{2,12} )?(?:light|lamp|candle) ${SOON}(?:${LIT}|appear(?:s|ing)?|is lit) (?:in|behind|at|inside) ${ONE} ${WINDOW}${OF}`,
    'iu',
  ),
];

/** "An old house", "the dollhouse" */
const NAMED = /(?<!\p{L})(?:(?:an?|the|that|this) )?((?:[\p{L}-]{2,12} ){0,2}?)([\p{L}-]{3,16})(?!\p{L})/giu;

/** "An old dollhouse, and one of its windows lights up": it glimmers. */
export function withLamplight(told: string): string {
  const said = SAID.map(words => words.exec(told)).find(Boolean);
  if (!said) return told;
  const house = [...told.matchAll(NAMED)].find(([, , noun = '']) => hasWindows(drawnAs(noun.toLowerCase()) ?? ''));
  if (!house) return told;
  const [whole, looks = '', noun = ''] = house;
  const isNamedBefore = house.index + whole.length <= said.index;
  const rest = told.slice(said.index + said[0].length);
  return `${told.slice(0, said.index)}${isNamedBefore ? 'the ' : `an ${looks}`}${noun} glimmers${rest}`;
}
