/** What is said of a picture only by what of it moves ("only the candle flame and her hair"): the rest of a wish describes it. */

const A_LITTLE = '(?: (?:a (?:little|bit|tiny bit)|slightly|slowly|softly|(?:very )?gently|please|pls))?';
const MOVES = `(?:should |must |can |may |to |is |are )?(?:moves?|moving|be moving|animated|be animated)${A_LITTLE}`;
const LEAD = '(?:(?:and|but|with|where|so) )?(?:i (?:just |only )?(?:want|would like) )?';
const STIRRED = [
  // "Which moves a little, only the flame and her hair."
  `(?<=\\b(?:moves?|moving|animated)${A_LITTLE})[,:;] ?(?:but |and )?(?:only|just) (${thingsUpTo(60)})(?: ${MOVES})?(?=$|[.;!])`,
  // "Only the flame and her hair move."
  `(?:^|[.,;!?:]{1,3} ?| )${LEAD}(?:only|just|nothing but) (${thingsUpTo(60)}) ${MOVES}(?=$|[.,;!]| (?:and|but) )`,
].map(said => new RegExp(said, 'iu'));
/** "Everything else is still" */
const STILL =
  /(?:^|[.,;!]{1,3} ?)?(?:(?:and|but|while) )?(?:(?:nothing|nobody) (?:else|more)(?: (?:moves?|is moving|should move))?|(?:(?:everything|everyone|all) else|the rest(?: of (?:it|the picture))?)(?: (?:is|are|stays?|remains?|stands?|should(?: be| stay)?|has to be))? (?:completely |perfectly |totally )?(?:still|frozen|motionless|not moving|the same))(?=$|[.,;!])/giu;
const INTRO =
  /^[^.,:;!]{0,60}?\b(?:cover|loop|picture|wallpaper|illustration)\b(?: (?:that|which) moves?[^.,:;!]{0,20})?/iu;

/** These burn, and others are moved by the wind, fall, or rise. */
const LIGHT = /\b(candle|lantern|lamp|torch|fireplace|campfire|fire)s?\b/iu;
const FLAME = /\bflames?\b/iu;
const BLOWN =
  /\b(?:hair|dress|skirt|cape|cloak|coat|scarf|veil|curtains?|leaves|grass|trees?|branches|flags?|sails?|mane|feathers|ribbons?)$/iu;
const WEATHER = /\b(rain|snow|mist|fog)(?:flakes|drops)?$/iu;
const VAPOUR = /^(?:the |some |an? )?(?:steam|smoke)\b/iu;
/** They are never still. */
const RESTLESS = /\b(?:breath|water|sea|waves?|ocean|river|lake|clouds?|stars)$/iu;
const STAND = /\b(piano|table|desk|windowsill|altar)\b/iu;

const named = (pattern: RegExp, text: string) => pattern.exec(text)?.[1]?.toLowerCase();

/** What a thing does of which it is only said that it moves, where the rest of the picture is told. */
function stirring(thing: string, rest: string) {
  const weather = named(WEATHER, thing);
  if (weather) return rest.toLowerCase().includes(weather) ? '' : ` in the ${weather}`;
  if (BLOWN.test(thing)) return ' in the gentle wind';
  if (RESTLESS.test(thing)) return '';
  if (VAPOUR.test(thing)) return `, ${thing.replace(/^(\S+ )?(\S+)/u, '$2 rises')}`;
  const light = named(LIGHT, thing) ?? (FLAME.test(thing) ? (named(LIGHT, rest) ?? 'candle') : undefined);
  if (!light) return `, ${thing} ${/\beyes$/iu.test(thing) ? 'blink' : /[^s]s$/iu.test(thing) ? 'move' : 'moves'}`;
  const stand = named(STAND, rest);
  return rest.toLowerCase().includes(light)
    ? `, the ${light} flickers`
    : `, a ${light} flickers${stand ? ` on the ${stand}` : ''}`;
}

/** Of such a picture nothing else changes: it goes round. */
export const isStirred = (wish: string) => withStirred(wish).trim() !== wish.trim();

/** A candle that is to flicker stands in what the rest describes. */
function withStirred(wish: string) {
  const told = wish.replace(STILL, '').trim();
  const said = STIRRED.map(pattern => pattern.exec(told)).find(Boolean);
  if (!said) return told;
  const rest = told
    .replace(said[0], '')
    .replace(/[.,!;\s]{1,4}$/, '')
    .trim();
  // Nothing else is described.
  if ((rest.replace(INTRO, '').match(/\p{L}{2,}/gu) ?? []).length < 2) return wish;
  const things = said[1]!.split(/,? and |, ?/iu).filter(Boolean);
  return rest + [...new Set(things.map(thing => stirring(thing.trim(), rest)))].join('');
}

function thingsUpTo(most: number) {
  return `(?!(?:he|she|it|they|an?|one|two)\\b)(?:(?!\\b(?:but|i|want|is|are|who|that|while|where)\\b)[^.;:!?]){3,${most}}?`;
}
