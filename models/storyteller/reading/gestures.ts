/*
 * Recognises texts that describe a gesture or expression rather than a deed done to a thing, and
 * keeps the words of such texts from setting off scenes. `findGesture` reduces a text to its bare
 * action and returns the first kind in `patterns` that fits its start. `findSceneTriggerWords`
 * filters words with it, and `isGestureInAnyPhrase` checks prewritten lines against a second
 * table, `signs`. The patterns expect small letters.
 */
import { removeActionSubject } from './mainAction';
import { meaningfulWordsOf } from './words';

/**
 * Gestures and expressions. "I hold his gaze" and "I take a step back" sound like actions with an object, but have
 * none.
 */
export type PlayerGesture =
  | 'gaze'
  | 'away'
  | 'glance'
  | 'face'
  | 'straight'
  | 'throat'
  | 'breath'
  | 'held'
  | 'pause'
  | 'silence'
  | 'still'
  | 'hand'
  | 'hands'
  | 'forward'
  | 'back'
  | 'firm'
  | 'nod'
  | 'no'
  | 'smile'
  | 'shrug'
  | 'sigh'
  | 'bow'
  | 'temper'
  | 'nerves'
  | 'puzzled'
  | 'hush'
  | 'cold'
  | 'yawn'
  | 'stumble'
  | 'wave'
  | 'greeting'
  | 'turn';

/**
 * One or two owners, each with its space, so that a noun can follow directly: "his ", "both her ",
 * "the guard's ". Before a name with its ending, "the" or a title may stand as well.
 */
const whose = String.raw`(?:(?:my|his|her|their|your|its|the|both|(?:the |mr |mrs |miss |dr )?[\p{L}-]{1,20}(?:'s|s')) ){1,2}`;
/**
 * Can match nothing at all. At its longest it takes an article and two more words: "a very small "
 * in "take a very small step back". The words are matched lazily, so the noun that follows is
 * reached as early as possible.
 */
const some = String.raw`(?:(?:an?|the|my|one|another|some) )?(?:[\p{L}-]{1,20} ){0,2}?`;
/**
 * Ends right before the gesture's noun, which each pattern adds itself. In "give the old man a
 * quick nod" the three words "the old man" are the receiver, then come the article and one
 * adjective. A receiver of more than three words doesn't match.
 */
const gestureWithGivingVerb = String.raw`(?:give|shoot|throw|cast|send|flash|offer) (?:[\p{L}'-]{1,20} ){0,3}?(?:an?|my|the) (?:[\p{L}-]{1,20} ){0,2}?`;

/**
 * With a verb of the `turn` pattern these make an idiom, such as "take charge" or "pay attention".
 * `patterns` and `signs` share the list, so a noun added here changes both which messages count as
 * a `turn` and which prewritten lines fit one.
 */
const abstractNouns =
  '(?:attention|heed|notice|charge|control|command|lead|initiative|hint|bait|blame|credit|responsibility|stock|courage|heart|offen[cs]e|pity|pride|sides|advantage|company|watch|guard|pace|track|temper|patience|nerve|mind|hopes?|faith|interest|subject|topic|tune|tone|silence|ice|bluff|wish|excuses|apologies|conversation|small talk|fuss|scene|sense|effort|progress|best|thoughts|options|example|charm|ear|fingers|cool|room|myself|point|secret|promise|word|foot down|voice down|gaze|lot)';

/**
 * The order counts, because the first match wins: "lose my temper" also fits `turn`, whose nouns
 * include "temper", so `temper` has to stand above it. A `$` demands that nothing follows, which
 * keeps "wave the flag" out of `wave`. A lookahead such as `(?!the\b)` tells a person from a
 * thing: "glance at rook" is a gesture, "glance at the clock" is not. An entry with a backslash
 * needs `String.raw`, or the backslash is lost before the expression is built.
 */
const patterns: [PlayerGesture, string][] = [
  [
    'away',
    String.raw`look (?:away|down)$|look down at (?:my|the) (?:feet|shoes|floor)|(?:avoid|drop|lower|avert|break) (?:${whose})?(?:gaze|eyes?|stare|eye contact)\b|(?:cast|turn) my eyes (?:down|away)`,
  ],
  [
    'gaze',
    String.raw`(?:hold|keep|meet|catch|return|match|seek|find|fix) ${whose}(?:gaze|eyes?|stare|glance|look)\b(?! (?:shut|closed|open|peeled|out)\b)|(?:lock|fix|keep|rest) (?:my |both )?(?:eyes|gaze) (?:on|with|fixed|locked)\b|(?:make|keep|hold|maintain) eye contact|stare back|look (?:right |straight )?back at \p{L}+|look (?:[\p{L}'-]{1,20} ){1,2}(?:right |straight |dead )?in the eyes?\b`,
  ],
  [
    'glance',
    String.raw`${gestureWithGivingVerb}(?:look|glance|stare|glare|frown|side-eye)\b|(?:exchange|share|swap|trade|steal) ${some}(?:looks?|glances?)\b|glance at (?!the\b|my\b|an?\b|it\b)\p{L}+|(?:frown|glare|squint)$|(?:frown|glare|squint) at (?!the\b|my\b|an?\b|it\b)\p{L}+|narrow my eyes|look [\p{L}'-]{1,20} up and down`,
  ],
  [
    'face',
    String.raw`(?:raise|lift|cock|arch|quirk) (?:${some})?(?:eyebrows?|brows?)\b|(?:make|pull) ${some}faces?\b|(?:bite|chew|purse|lick) (?:on )?my (?:bottom |lower |upper )?lips?\b|(?:wrinkle|scrunch|scrunch up) my nose|roll my eyes|(?:tilt|cock) my head|(?:blush|wince|grimace|blink|gulp)$|swallow(?: hard)?$|widen my eyes|go (?:bright )?(?:red|pink)$`,
  ],
  [
    'straight',
    String.raw`(?:keep|hold|put on|maintain) ${some}(?:straight|serious|neutral|poker|brave|innocent|blank) face\b|keep my (?:face|expression|voice) (?:steady|level|calm|even|blank|straight|neutral)|keep (?:my )?(?:cool|composure|calm)$|(?:hide|swallow|suppress|bite back) (?:a|my) (?:smile|grin|laugh)|try not to (?:laugh|smile)$`,
  ],
  ['throat', 'clear my throat'],
  ['held', String.raw`hold my breath(?! (?:under|and dive|and jump)\b)|stop breathing$`],
  [
    'breath',
    String.raw`(?:take|have|draw|catch|let out|get) (?:my|an?|one|another|some|two|three|a few|a couple of) (?:[\p{L}-]{1,20},? ){0,2}?breaths?\b|breathe(?: (?:in|out|deeply|slowly))*$`,
  ],
  [
    'pause',
    String.raw`take my (?:sweet )?time\b|(?:take|wait|need|pause for) (?:an?|one|another) (?:[\p{L}-]{1,20} )?(?:moment|second|minute|beat|pause)\b|(?:pause|hesitate)$`,
  ],
  ['silence', '(?:hold|bite) my tongue|(?:keep|hold) my (?:mouth shut|peace)|keep (?:quiet|silent|my lips sealed)'],
  ['still', String.raw`(?:keep|stay|stand|hold|sit|remain) (?:\p{L}{1,12} )?(?:still|motionless)$|freeze$`],
  [
    'hand',
    '(?:hold up|put up|raise|lift) (?:a|my|one) (?:hand|finger)(?: up| for (?:silence|quiet)| to (?:speak|ask))?$',
  ],
  ['hands', '(?:raise|lift|put up|hold up|throw up) (?:both )?(?:my |of my )?(?:hands|arms)(?: up)?$|put my hands up$'],
  [
    'back',
    String.raw`take ${some}(?:steps?|paces?) (?:back|backwards?|away)\b|(?:step|back) (?:back|away|off)$|(?:keep|hold) my distance|flinch$`,
  ],
  [
    'forward',
    String.raw`take ${some}(?:steps?|paces?)(?: (?:forwards?|closer|nearer|towards? (?!the\b|a\b)[\p{L}'-]{1,20}))?$|step (?:forwards?|closer|nearer)$|turn (?:back )?(?:to|towards?) (?!the\b|my\b|it\b|an?\b|page\b|face\b)[\p{L}'-]{1,20}$|lean (?:in|forwards?)?(?: ?(?:closer|nearer))?$`,
  ],
  [
    'firm',
    '(?:hold|stand) my ground|(?:square|straighten) my (?:shoulders|back)|(?:lift|raise|stick out|keep up) my chin|(?:hold|keep) my (?:head (?:up|high)|chin up|nerve)|(?:cross|fold) my arms|put my hands on my hips|(?:clench|grit|set) my (?:jaw|teeth|fists)|stand (?:up )?(?:tall|straight)$',
  ],
  ['no', String.raw`shake my head(?! at the\b)`],
  [
    'nod',
    String.raw`nod(?: my head)?(?: (?:slowly|once|back|politely|to|at) ?(?:[\p{L}'-]{1,20} ?){0,2})?$|${gestureWithGivingVerb}(?:nod|thumbs[- ]up)\b`,
  ],
  [
    'smile',
    String.raw`burst out laughing$|(?:smile|grin|smirk|beam|giggle|chuckle|laugh)(?: (?:back|nervously|politely|sweetly|awkwardly|softly|shyly))?(?: at (?!the\b|my\b|it\b|an?\b)[\p{L}'-]{1,20}(?: [\p{L}'-]{1,20})?)?$|${gestureWithGivingVerb}(?:smile|grin|smirk|wink)\b|(?:force|fake|crack|manage) (?:an?|my) (?:[\p{L}-]{1,20} )?(?:smile|grin)\b|wink(?: at (?!the\b)[\p{L}'-]{1,20})?$`,
  ],
  ['shrug', String.raw`shrug(?: my shoulders)?$|${gestureWithGivingVerb}shrug\b`],
  [
    'sigh',
    String.raw`sigh(?: (?:deeply|loudly|heavily))?$|(?:let out|give|heave) (?:an?|my) (?:[\p{L}-]{1,20} )?sigh\b|groan$`,
  ],
  [
    'bow',
    String.raw`(?:curtsey|curtsy|bow|salute)(?: (?:low|deeply|politely|back|again))?(?: (?:to|at|before) (?!the\b)[\p{L}'-]{1,20}(?: [\p{L}'-]{1,20})?)?$|(?:drop|do|make|give|take) (?:[\p{L}'-]{1,20} )?an? (?:[\p{L}-]{1,20} )?(?:curtsey|curtsy|bow|salute)\b`,
  ],
  [
    'nerves',
    '(?:bite|chew) my (?:finger)?nails|(?:tap|shuffle) my (?:foot|feet)|(?:wring|twist) my hands|(?:drum|tap) my fingers|fidget$|(?:cover|hide) my (?:ears|eyes|face|mouth)',
  ],
  ['puzzled', '(?:scratch|rub|stroke) my (?:head|chin|beard|neck)'],
  [
    'hush',
    '(?:put|lay|hold) (?:a|my) finger (?:to|on|against|over) my (?:lips|mouth)|shush(?: (?:him|her|them|everybody|everyone))?$',
  ],
  ['cold', '(?:shiver|shudder|tremble)$|(?:turn|go) (?:a bit |very |quite )?(?:pale|white|cold)$'],
  [
    'greeting',
    String.raw`(?:offer|hold out|extend|stretch out|put out|stick out) (?:[\p{L}'-]{1,20} )?my hand(?: out)?(?: to (?!the\b)[\p{L}'-]{1,20}(?: [\p{L}'-]{1,20})?)?$`,
  ],
  [
    'wave',
    String.raw`wave(?: back| politely| shyly| awkwardly)?(?: (?:at|to) (?!the\b|my\b|it\b|an?\b)[\p{L}'-]{1,20}(?: [\p{L}'-]{1,20})?)?$|(?:whisper|mouth|mutter|murmur|call out) (?:hi|hello|hey|good (?:morning|evening))$`,
  ],
  [
    'stumble',
    '(?:lose|nearly lose|almost lose) my (?:balance|footing)$|(?:trip|stumble|wobble|sway)(?: over my (?:own )?feet)?$',
  ],
  ['yawn', '(?:yawn|stretch)$'],
  ['temper', 'lose my (?:temper|patience|cool|nerve|head|mind|rag)$'],
  [
    'turn',
    String.raw`(?:take|keep|make|lose|pay|give|lend|change|break|call|play|pull|put|collect|gather|weigh|turn on|do|cross|summon|follow) (?:(?!up\b|out\b|off\b|the \p{L}{1,20} (?:to|in|on)\b)[\p{L}'-]{1,20} ){0,4}?${abstractNouns}(?: together| comfortable| useful| scarce| small| at home| for [\p{L}'-]{1,20})?$|play (?:along|it cool|it safe)$|have a (?:little |quick |good )?think$|take (?:it|everything) (?:all )?in$`,
  ],
];

/**
 * The group around each pattern makes `^` hold for all its alternatives, not only for the first.
 * `u` is needed for `\p{L}`, and without a `g` flag these shared expressions keep no position
 * between calls.
 */
const kinds = patterns.map(([kind, pattern]) => [kind, new RegExp(`^(?:${pattern})`, 'u')] as const);

/**
 * Beginning of a comparison, reason or time, which doesn't change the gesture: "I curtsey, just as you taught me" is a
 * curtsey.
 */
const beside = /,? (?:just |exactly |rather )?(?:as|like|while|because|so that|until|till|for (?:a|as)|without) /;

/**
 * Returns undefined for an ordinary deed. Only the start of the text is matched, so a gesture that
 * comes after another action in the same text isn't found.
 */
export function findGesture(text: string): PlayerGesture | undefined {
  // Curly apostrophes are straightened because the patterns know only straight ones. The
  // comparison is cut off because many patterns end in `$`: "curtsey, just as you taught me" would
  // fail there, while "curtsey" fits `bow`. A text without a comparison comes through whole.
  const actionText = removeActionSubject(text.replaceAll('’', "'")).split(beside)[0]!;
  return kinds.find(([, pattern]) => pattern.test(actionText))?.[0];
}

/** A prewritten line for a gesture must contain one of these words: a line about a hug doesn't fit a gaze. */
const signs: Record<PlayerGesture, RegExp> = {
  gaze: /\b(?:gaze|stare|eyes?|look at)\b/,
  away: /\b(?:away|down|avoid|shoes|floor|feet)\b/,
  glance: /\b(?:look|glance|glare|stare|frown|squint|eyes?)\b/,
  face: /\b(?:face|eyebrows?|lips?|nose|eyes|head|blush|wince|grimace|gulp|swallow|blink|red)\b/,
  straight: /\b(?:face|calm|cool|innocent|smil\p{L}+|smile|laugh)\b/u,
  throat: /\b(?:throat|cough)\b/,
  held: /\b(?:breath|breathing|breathe)\b/,
  breath: /\b(?:breaths?|breathe|breathing)\b/,
  pause: /\b(?:wait|time|pause|moment|slowly|stall)\b/,
  silence: /\b(?:quiet|silent|silence|nothing|tongue|mouth)\b/,
  still: /\b(?:still|freeze|move)\b/,
  hand: /\b(?:hand|finger)s? up\b|\b(?:raise|put up|hold up)\b/,
  hands: /\b(?:hands?|arms|surrender)\b/,
  back: /\b(?:back|away|off)\b/,
  forward: /\b(?:turn|step|closer|nearer|forward|approach|lean)\b/,
  firm: /\b(?:chin|shoulders?|stand|ground|arms|head|hips|fists?)\b/,
  nod: /\bnod\b/,
  no: /\bshake\b.*\bhead\b/,
  smile: /\b(?:smile|grin|smirk|beam|laugh|giggle|chuckle|wink)\b/,
  shrug: /\bshrug\b/,
  sigh: /\b(?:sigh|groan)\b/,
  bow: /\b(?:bow|curtsy|curtsey|salute)\b/,
  nerves: /\b(?:nails|fidget|nervous|fingers)\b/,
  puzzled: /\b(?:scratch|chin|beard)\b/,
  hush: /\b(?:lips|shush|hush|quiet|shh)\b/,
  cold: /\b(?:shiver|shudder|tremble|shivering|cold)\b/,
  greeting: /\b(?:offer|hold out|extend|shake|introduce)\b/,
  wave: /\b(?:wave|hello|hi|hey)\b/,
  stumble: /\b(?:trip|stumble|balance|wobble|fall|sway)\b/,
  yawn: /\b(?:yawn|stretch)\b/,
  temper: /\b(?:temper|patience|nerve|mind|angry|furious)\b/,
  turn: new RegExp(`\\b${abstractNouns}\\b|\\b(?:play|think|take it)\\b`),
};

/**
 * One fitting wording is enough, and an empty list gives false. For a `gaze`, "stare at him" fits,
 * while "hug him" doesn't.
 */
export const isGestureInAnyPhrase = (gesture: PlayerGesture, wordings: readonly string[]) =>
  wordings.some(wording => signs[gesture].test(wording));

/**
 * These three are addressed to somebody, so their words may still set off a scene, unlike those of
 * a nod or a smile. Undefined gives false.
 */
const isCommunicativeGesture = (gesture: PlayerGesture | undefined) =>
  gesture !== undefined && /^(?:wave|greeting|bow)$/.test(gesture);

/** Gestures don't count: "I hold his gaze" isn't about holding. */
export const findSceneTriggerWords = (words: ReadonlySet<string>, texts: readonly string[]): Set<string> => {
  const isMere = (text: string) => findGesture(text) !== undefined && !isCommunicativeGesture(findGesture(text));
  // First come the words of the mere gestures, then those of the other texts, in the order of
  // `[true, false]`. A group without texts is joined to an empty string.
  const [gestureWords, others] = [true, false].map(isBorne =>
    meaningfulWordsOf(texts.filter(text => isMere(text) === isBorne).join(' ')),
  );
  return new Set([...words].filter(word => !gestureWords!.has(word) || others!.has(word)));
};
