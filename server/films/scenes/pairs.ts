/** What two people do with each other, in one word for each way in which it is seen: `verbs/pairs.ts` has these. */

const WHOM = '(him|her|them|(?:(?:the|an?|his|her) )(?:[\\w-]{2,12} )?[\\w-]{2,14})';
const HE = 'he|man|guy|boy|father|dad|daddy|grandpa|brother|husband|boyfriend|prince|king|player';
const SHE = 'she|woman|lady|girl|mother|mom|mum|grandma|sister|wife|girlfriend|princess|queen';
/** They do so anyway. */
const UP = '(?:,? and (?:then )?(?:looks|smiles) up(?: at (?:her|him))?)?';
const rule = (pattern: string, words: string) => [new RegExp(pattern, 'gi'), words] as const;

export const PAIRED: readonly (readonly [RegExp, string])[] = [
  // "Lifts her up and spins her around", "spins her around in his arms"
  rule(
    `\\b(?:lifts?|picks?|scoops?|sweeps?)(?: up)? ${WHOM}(?: up| off (?:her|his) feet)?(?: (?:in|into) (?:his|her) arms)?(?:,| and|, and) (?:then )?(?:spins?|twirls?|swings?|whirls?|turns?) (?:him|her|them) (?:a?round|in (?:a )?circles?)(?: and a?round)?`,
    'spinlifts $1',
  ),
  rule(
    `\\b(?:spins?|twirls?|swings?|whirls?) ${WHOM} (?:a?round )?(?:in (?:his|her) arms|through the air|in the air)`,
    'spinlifts $1',
  ),
  rule(
    '\\b(?:(?:are|is) )?(?:almost|nearly|about to|so close to|just about to) kiss(?:es|ing)?(?: (?:each other|him|her)\\b)?',
    'nearkiss',
  ),
  rule('\\btheir (?:lips|mouths|noses|faces) (?:almost|nearly|are about to) (?:touch|meet)\\b', 'they nearkiss'),
  rule(
    `\\b(?:pins?|pushes|presses|backs|traps|corners) (?!(?:his|her|the|an?) (?:hands?|palms?|ears?|face|forehead|nose|back|fist|head) )${WHOM} (?:up )?against (?:the|a) (?:[\\w-]{2,12} )?(?:walls?|doors?|lockers?)\\b`,
    'wallpins $1 in a corridor',
  ),
  rule(
    '\\b(?:wipes?|brush(?:es)?|dries|dry|kiss(?:es)?) (?:away )?(?:an?|the|his|her) (?:single )?tears? (?:away |off |from |of )+(his|her) (?:cheeks?|face|eyes?)\\b',
    'teardries $1 cheek',
  ),
  rule('\\b(?:wipes?|dries|dry) (?:away )?(his|her) tears(?: away)?\\b', 'teardries $1 cheek'),
  rule(
    '\\b(?:touch(?:es)?|strokes?|caress(?:es)?|cups?|cradles?) (his|her) (?:cheeks?|face|jaw)\\b',
    'cheektouches $1 cheek',
  ),
  rule(
    `\\b(${HE}) tucks (?:an?|the) (?:[\\w-]{2,12} )?(?:strand|lock|piece) (?:of (?:her )?hair )?behind her ears?\\b`,
    '$1 cheektouches her cheek',
  ),
  rule(`\\b(${HE}) ties her (?:shoe ?laces?|shoes?|laces?|boots?|sneakers?|skates?)\\b${UP}`, '$1 footlaces her'),
  rule(`\\b(${SHE}) ties his (?:shoe ?laces?|shoes?|laces?|boots?|sneakers?|skates?)\\b${UP}`, '$1 footlaces him'),
  rule(
    "\\bti(?:es|ing) ((?:his|her|the) [\\w-]{3,14}?)(?:['’]s|s['’]?) (?:shoe ?laces?|shoes?|laces?|boots?|skates?)\\b",
    'footlaces $1',
  ),
  // They sit in it, and don't drive it.
  rule(
    '(?=\\b(?:on|in) (?:the|a) (?:[\\w-]{2,12} )?bus\\b)(?<=\\b(?:earphones?|headphones|ear ?buds?|air ?pods?|together|sleeping|asleep|sitting|sit|talking|seats?) )(?:on|in) (?:the|a) (?:[\\w-]{2,12} )?bus\\b',
    'on a bench in the buscabin',
  ),
  // "Share earphones on a bench": they sit somewhere.
  rule(
    '\\bshar(e|es|ing) (?:their |the |some |one |an? )?(?:pair of |set of )?(?:earphones?|headphones|ear ?buds?|air ?pods?|ear ?pods?)\\b(?! (?:on|in|at) )',
    'earshar$1 on a bench',
  ),
  rule(
    '\\bshar(e|es|ing) (?:their |the |some |one |an? )?(?:pair of |set of )?(?:earphones?|headphones|ear ?buds?|air ?pods?|ear ?pods?)\\b',
    'earshar$1',
  ),
  rule(
    "\\b(?:falls?|falling|dozes?) (?:asleep|off) (?:on|against) (?:his|her|the others?['’]?s?|each other['’]?s|(?:his|her|the) [\\w-]{3,12}['’]s) shoulders?\\b",
    'shoulderdozes',
  ),
  rule(
    "\\b(?:puts?|lays?|leans?|rests?|drops?) (?:his|her|their) heads? (?:down )?(?:on|onto|against) (?:his|her|the others?['’]?s?|each other['’]?s|(?:his|her|the) [\\w-]{3,12}['’]s) shoulders?\\b",
    'shoulderleans',
  ),
  // Its ropes are the film's own.
  rule(
    `\\bpush(?:es|ing)? ${WHOM} on (?:the|an?|his|her|their) (?:[\\w-]{2,12} )?swings?\\b(?! (?:in|at|on|behind) )`,
    'swingpushes $1 beside a swingframe in the park',
  ),
  rule(
    `\\bpush(?:es|ing)? ${WHOM} on (?:the|an?|his|her|their) (?:[\\w-]{2,12} )?swings?\\b`,
    'swingpushes $1 beside a swingframe',
  ),
];

/** Of lovers, or of a girl whom a king wants to dance with. */
const LOVING =
  /\b(?:(?:near|hand)?kiss(?:es|ing)?|wallpins?|cheektouch(?:es)?|handoffers?|uncrowns?|lovers?|in love|romance|romantic|crush|boyfriend|girlfriend|propos(?:es|al)|first date)\b/i;
const COURTING = /\b(?:winter king|ice king|king|prince|vampire|hockey player|knight)\b/i;
const DANCING = /\bdanc(?:es?|ing)\b/i;
/** These are children, whatever else is told. */
const YOUNG =
  /\b(?:little|small|tiny|baby|father|dad|daddy|mother|mom|mum|mommy|mummy|grand\w{2,6}|daughters?|sons?|parents?|kids?|child(?:ren)?|toddler|\d{1,2}[- ]?years?)\b/i;

/** Whoever people call a girl in such a story is a young woman. */
export const asGrownUp = (told: string) =>
  (LOVING.test(told) || (COURTING.test(told) && DANCING.test(told))) && !YOUNG.test(told)
    ? told.replace(/\bgirls?(?=['’]s\b|\b)/gi, 'young woman').replace(/\bboys?(?=['’]s\b|\b)/gi, 'young man')
    : told;
