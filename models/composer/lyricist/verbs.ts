/*
 * Tells which form a verb has and changes verbs so that they suit the singer or the person sung
 * to. findVerbForm tries the fixed word lists first, then strips endings and asks isKnown whether
 * the rest is a verb. conjugateForSpeaker shares the irregular table and findBaseForm with it, but
 * doesn't check that the word is known. pastTenseOfIngVerb works separately, from its own table of
 * short actions. The tables are constants declared between the functions, so nothing may call
 * these functions before the module has loaded completely.
 */
import { table } from '../../../kit/table';
import { isVerb } from '../../storyteller/reading/verbs';

/**
 * Holds base forms only, because endings are stripped before the lookup. Repeated words do no harm
 * in a set. The text must not begin or end with a space or line break, or the split would add an
 * empty string and make it count as a verb.
 */
const ADDITIONAL_VERBS = new Set(
  `cancel delay ignore toast bury adore reverse overcharge evict park order hoover iron polish recite yawn headbutt lick wag sniff howl giggle cackle snort whisper nod volunteer retire commute queue subscribe swipe scroll stream text tweet post ghost unfriend proofread crave bet juggle mumble brag gossip nag flirt insist claim demand deny hog hoard nap sneeze burp drool sulk pout
  tickle wobble decorate renovate stitch weave harvest kidnap rescue befriend marry swap misplace commandeer quote
  outlive outgrow outrun act adopt adore annoy argue arrest arrive ask babysit bake bark become beep begin believe belong betray binge
  bite bloom boil borrow bother brake break brew bring build burn buy buzz call camp carry catch celebrate change
  charge chase cheat chew chop clean close coach collapse collect come commentate commute complain connect conquer
  cook crack crash crochet cry cure curse cut cycle dance date delay deliver derail deserve die dig disconnect
  divorce donate draw dream drink drive drop drum dump eat echo emigrate end escape exist explode fade fail fall
  fear feel fight find fix flood fly fool forget freeze fry gamble garden ghost give glow google graduate grill
  grow growl guard hate haunt hear help hide hike hit hold honk hope host howl hug hum hunt inherit interrupt
  invest invite iron jam jog join keep kick kiss knit knock know lack last laugh leak learn leave lick lie lift
  like listen live lock lose love manage marry matter mean meet melt meow microwave miss mix move need nurse open
  order overcook oversleep overtake owe own paint park pay perform photograph play poison pour practice practise
  prank pretend procrastinate propose pull punch purr push quit rain raise rap rattle read rearrange receive
  recycle refuse remain remember repair retire return ride rise roar roast rob row rule run sail save say schedule
  score scratch see seek sell send serve share shed shine shop shrink sing skateboard sketch ski sleep slip smell
  smile snore snow solve sparkle speak spend spill squeak start stay steal steam stop storm stream study surf
  survive swear sweep swim take talk taste teach tell text thank thaw think throw tie touch train travel trick
  trip trust try turn update use vacuum visit volunteer vow wait wake walk wander want wash watch wear whistle win
  wish work write yodel`.split(/\s+/),
);
/**
 * Takes a single parameter on purpose of its use as a callback: some() also passes an index and
 * the array, which must not reach isVerb.
 */
const isKnown = (base: string) => ADDITIONAL_VERBS.has(base) || isVerb(base);

/**
 * Irregular past forms, matched as whole lowercase words. Forms that equal their base, such as
 * "cut", "hit" and "read", count as past because this set is consulted before the base forms. The
 * split is on one space, so a line break inside the string would glue two words together.
 */
const PAST = new Set(
  'ate began bit blew broke brought built bought came caught chose cut drove drank fell felt fought found flew forgot gave got grew had held hid hit hurt kept knew left let lost made meant met paid put ran read rode said sang sank sat saw shook shot slept sold spent spoke stood stole stuck swam swore taught thought threw told took tore went wept woke won wore wrote understood drew dreamt fed hung heard led lent lit set shone shut sent did'.split(
    ' ',
  ),
);
/**
 * Helping verbs that don't take the "s" of the third person. Their counterparts "is", "was", "has"
 * and "does" are in IRREGULAR_VERB_FORMS, while "had" and "did" are in PAST.
 */
const HELPING =
  /^(?:are|were|am|have|can|can't|cannot|could|couldn't|will|won't|would|wouldn't|should|shouldn't|must|may|might|do|don't|didn't|aren't|weren't|haven't)$/;
/**
 * The letter before the final "s" may be neither "s" nor an apostrophe, so "kiss" and "it's" don't
 * look like verbs with an ending.
 */
const ENDS_IN_S = /[^s']s$/;
/**
 * Keeps words such as "bus" and "this" from losing their last letter, which would give "bu" and
 * "thi".
 */
const NO_VERB = /(?:us|is)$/;

/**
 * Expects a verb that ends in "s", since the last case cuts off one letter without looking. The
 * order matters: one letter before "ies" keeps the "e" ("lies" gives "lie"), and only then does
 * "carries" give "carry". After a hiss or an "o" the whole "es" goes, as in "watches" and "goes".
 * The lookbehind exempts "aches", which gives "ache".
 */
const findBaseForm = (verb: string) =>
  /^\p{L}ies$/u.test(verb)
    ? verb.slice(0, -1)
    : /ies$/.test(verb)
      ? `${verb.slice(0, -3)}y`
      : /(?:ss|x|zz|(?<!^a)ch|sh|o)es$/.test(verb)
        ? verb.slice(0, -2)
        : verb.slice(0, -1);

/**
 * 'one' goes with he, she or it. 'many' is the form without an ending, and also covers helping
 * verbs, even "am".
 */
type Form = 'one' | 'many' | 'past';

/** Returns undefined if the word can't be a verb. */
export function findVerbForm(word: string): Form | undefined {
  // The lists and patterns below are all in lowercase, so a capital at the start of a line would
  // otherwise hide the verb.
  const verb = word.toLowerCase();
  // Must come before the rule for "s": there, "is" would be rejected by NO_VERB and "has" would be
  // cut to "ha".
  if (IRREGULAR_VERB_FORMS[verb]) return 'one';
  // Comes before the rule for "ed", which would look for "f" or "fe" as the base of "fed".
  if (PAST.has(verb)) return 'past';
  if (HELPING.test(verb)) return 'many';
  // The answer for words with this ending is final. "sings" gives 'one' because "sing" is known,
  // while a plural whose singular isn't a known verb gives undefined. "miss" doesn't match and
  // goes on to the last line.
  if (ENDS_IN_S.test(verb)) return !NO_VERB.test(verb) && isKnown(findBaseForm(verb)) ? 'one' : undefined;
  // Spelling doesn't show which ending was added, so each possible base is tried and one known
  // base is enough: "carried" gives "carry", "walked" gives "walk", "baked" gives "bake", and
  // "hugged" gives "hug" once the double letter is reduced.
  if (/ed$/.test(verb))
    return [
      verb.replace(/ied$/, 'y'),
      verb.slice(0, -2),
      verb.slice(0, -1),
      verb.slice(0, -2).replace(/(.)\1$/, '$1'),
    ].some(isKnown)
      ? 'past'
      : undefined;
  // Words without a recognised ending must be base forms themselves: "walk" gives 'many'.
  return isKnown(verb) ? 'many' : undefined;
}

/**
 * Keys are lowercase third-person forms. The table has two uses: findVerbForm reports each key as
 * 'one', and conjugateForSpeaker picks from the pair by position, so the order "I" before "you"
 * must stay.
 */
const IRREGULAR_VERB_FORMS: Readonly<Record<string, readonly [I: string, you: string]>> = table({
  is: ['am', 'are'],
  was: ['was', 'were'],
  has: ['have', 'have'],
  does: ['do', 'do'],
  "isn't": ["ain't", "aren't"],
  "wasn't": ["wasn't", "weren't"],
  "hasn't": ["haven't", "haven't"],
  "doesn't": ["don't", "don't"],
});

/**
 * Turns "sings" into "sing" for both speakers; isMine matters only for the irregular verbs, where
 * "is" becomes "am" or "are". Words without the ending, such as "sang" or "kiss", come back
 * unchanged. Pass a lowercase verb: "Has" would miss the table and become "Ha", and a plural noun
 * would lose its "s".
 */
export function conjugateForSpeaker(verb: string, isMine = false) {
  if (IRREGULAR_VERB_FORMS[verb]) return IRREGULAR_VERB_FORMS[verb]![isMine ? 0 : 1];
  return ENDS_IN_S.test(verb) && !NO_VERB.test(verb) ? findBaseForm(verb) : verb;
}

/** Past tense of actions that don't last long: "losing my keys" is sung as "I lost my keys". */
const AFTERWARDS: Readonly<Record<string, string>> = table({
  losing: 'lost',
  finding: 'found',
  falling: 'fell',
  growing: 'grew',
  meeting: 'met',
  breaking: 'broke',
  winning: 'won',
  forgetting: 'forgot',
  crashing: 'crashed',
  burning: 'burned',
  spilling: 'spilled',
  failing: 'failed',
  quitting: 'quit',
  dropping: 'dropped',
  arriving: 'arrived',
  graduating: 'graduated',
  surviving: 'survived',
  adopting: 'adopted',
  dying: 'died',
  discovering: 'discovered',
  realising: 'realised',
  realizing: 'realized',
  giving: 'gave',
  leaving: 'left',
  kissing: 'kissed',
  locking: 'locked',
  dumping: 'dumped',
});
/** Matches events such as "missing the bus", which don't last, as opposed to "missing you". */
const MISSED = /^missing (?:my|the|our) (?:\S+ )?(?:bus|train|flight|ferry|plane|boat|exit|stop|deadline|alarm)\b/i;

/** Returns undefined for actions that continue. */
export function pastTenseOfIngVerb(doing: string): string | undefined {
  // Only the first word selects the past tense, so "falling in love" gives "fell". The caller gets
  // the verb alone, without the words after it.
  const [word = ''] = doing.toLowerCase().split(' ');
  // Needs the whole phrase, because the object decides: "missing the last train" gives "missed",
  // but "missing you" continues and ends up undefined.
  if (MISSED.test(doing)) return 'missed';
  return AFTERWARDS[word] ? AFTERWARDS[word] : undefined;
}
