/*
 * Turns an English verb, together with the words that come after it, into a deed to act out and
 * the words that take the verb's place in the picture. The rows of WAYS are spread out at load
 * into a map from each single verb to its possible meanings, and the same map supplies the verbs
 * for the exported forms. wayOf then tries the meanings of one verb in order and hands back the
 * first whose pattern fits, along with the match itself, so the caller learns which words were
 * used up and which phrases were captured. After loading, wayOf only reads these tables.
 */
import type { PoseName } from '../../assets/src/world/body';
import type { Feeling } from '../../assets/src/world/feelings';
import { feelings, moodWords } from '../drawing/words';
import { formsOf } from './clauses';
import type { Deed } from './deeds';

/** What verbs have people, animals and things do in a film, and what of it a picture shows. */

export interface Way {
  /** None for whoever only stands or sits there. */
  deed?: Deed;
  /** What has to follow; all that it takes is part of the verb: "out the candles on". */
  after?: RegExp;
  /** Stands in the place of the verb in what is drawn; nothing, or "and" where a thing follows. */
  seen?: string;
  /** How they look then, how they stand, and what they have in their hand for it. */
  feel?: Feeling;
  /**
   * Goes with the deed "gesture": each way in the table with that deed names a pose, and no other
   * deed does. The deed alone would not say what to show, since waving, pointing, kneeling, lying
   * down and crouching all share it. A new "gesture" way therefore needs a pose as well.
   */
  pose?: PoseName;
  /**
   * The name of a thing held for the job, such as "broom" or "pen". The table gives it with the
   * deed "work", and once with "stroke", for cutting somebody's hair with scissors. Things that
   * are drawn beside the figure belong in `seen` instead: forging has the hammer here, but the
   * anvil in "and an anvil and".
   */
  tool?: string;
}

/**
 * The little words that announce a thing, used by TO with a space on both sides, so " the dog"
 * counts and " then" does not. TO also accepts a bare plural of four letters or more, such as "
 * apples"; the adverbs it excludes would otherwise pass for plurals because they end in s, as "
 * upwards" does. TO is all lookahead: it matches without taking a single letter, so the thing
 * itself stays among the words that are left over.
 */
const ONE = '(?:an?|the|his|her|its|their|my|some|two|three|four|one|another|each)';
/** Something follows that it is done with. */
const TO = new RegExp(`^(?= ${ONE} | (?!(?:across|towards|upwards|downwards|always|perhaps) )[\\p{L}-]{3,}s\\b)`, 'iu');
/**
 * Builds a pattern that must fit right at the start of the words after the verb, with one space
 * allowed before it. The group around the words keeps each alternative tied to that start, and
 * because it does not capture, an entry's own brackets count from 1. "knock" before " the vase off
 * the table" gives $1 "the vase" and $2 "the table" for its `seen`. Nothing is demanded after the
 * last letter, so an entry that needs a whole word adds its own \b or lookahead. Without a g flag
 * the patterns keep no position and can be shared between verbs.
 */
const of = (words: string) => new RegExp(`^ ?(?:${words})`, 'iu');
/**
 * A bare list of alternatives, so whoever puts it into a pattern has to wrap it in a group, as OWN
 * does; otherwise the first | would split the whole pattern in two. Words with an s? cover one and
 * many, while "feet", "hair", "back", "nose" and "lips" stand in one form only.
 */
const BODY =
  'heads?|eyes?|hands?|arms?|tails?|wings?|feet|hair|ears?|mouths?|faces?|back|legs?|paws?|trunks?|necks?|nose|lips|horns?';
/** "its tail", "his beautiful big wings" */
/** Every word for how somebody feels. */
export const moods = new Map<string, Feeling>([
  ...moodWords,
  ...feelings,
  ...Object.entries({
    joy: 'laugh',
    happiness: 'laugh',
    fear: 'fear',
    panic: 'fear',
    horror: 'fear',
    anger: 'anger',
    rage: 'anger',
    sadness: 'sorrow',
    grief: 'crying',
    surprise: 'surprise',
    shock: 'surprise',
    confusion: 'thinking',
  } as const),
]);
/**
 * Built from the keys of moods at load, so that map has to be complete before this line, and a
 * word added to it later would not be recognised. The keys go into the pattern as they are, which
 * means a character with a meaning in regular expressions would be read as syntax. The only group
 * holds the mood word: " from fear to joy" gives "joy", which moods maps to "laugh". Ways that use
 * this pattern set no `feel`, so the feeling has to be read from that group, which keeps the upper
 * or lower case of the text. At most one of the leading phrases is skipped, so "very" fits but "so
 * very" does not.
 */
const MOOD = of(`(?:from [\\w-]+ (?:in)?to |very |so |really |suddenly )?(${[...moods.keys()].join('|')})(?:ly)?\\b`);
/** Whoever comes out of these was below. */
const EARTH = of(
  '(?:up )?(?:out of|from) (?=(?:an?|the|his|her|its) (?:[\\w-]+ )?(?:graves?|ground|earth|tomb|hole|well|water|sea|ocean|lake|river|swamp|sand|snow|mud))',
);
/**
 * Takes the owner, up to two words between, and the part of the body, all as belonging to the
 * verb. In "his beautiful big wings" the two words in the middle use up that allowance; a third
 * would make the pattern fail. The ways that use it have an empty `seen`, so that a tail or a head
 * is not drawn as a separate thing beside its owner. The \b at the end keeps "arm" from fitting
 * the beginning of "armour".
 */
const OWN = of(`(?:his|her|its|their|both|the) (?:[\\w-]+ ){0,2}?(?:${BODY})\\b`);

/**
 * The order inside a row decides the meaning. A pattern for a special case has to stand before TO
 * when both would fit: "raise" before " his arms" is a gesture with the pose "up" and an empty
 * `seen`, but with TO first it would become the deed "raise" and "and", as if the arms were some
 * object. A way without `after` fits everything, so it belongs at the end of its row. A row may do
 * without one, and then the verb means nothing here unless a pattern fits. Verbs of several words
 * are joined by a hyphen, as in "run-in", because the row is split at spaces.
 */
const WAYS: readonly (readonly [string, ...Way[]])[] = [
  // On the way
  [
    'walk stroll wander march waddle hike crawl creep sneak tiptoe trudge pace stride limp shuffle roam tread stalk prowl wade step',
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'walk', after: TO, seen: 'walking with' },
    { deed: 'walk', seen: 'walking' },
  ],
  [
    'run jog sprint flee rush dash gallop trot charge hurry bolt race scurry',
    { deed: 'away', after: of('off|away'), seen: 'running' },
    { deed: 'go', after: of('after|behind'), seen: 'running and' },
    { deed: 'go', seen: 'running' },
  ],
  [
    'chase pursue hunt follow',
    { deed: 'spin', after: of('(?:its|his|her) (?:own )?tail'), seen: '' },
    { deed: 'chase', after: TO, seen: 'running and' },
  ],
  [
    'fly soar glide flutter hover swoop flit',
    { deed: 'away', after: of('off|away'), seen: 'flying' },
    { deed: 'go', seen: 'flying' },
  ],
  [
    'drive ride cycle steer',
    { deed: 'away', after: of('off|away'), seen: 'driving' },
    { deed: 'go', after: TO, seen: 'riding' },
    { deed: 'go' },
  ],
  [
    'speed zoom cruise roll travel commute sail row paddle drift pass rumble',
    { deed: 'away', after: of('off|away') },
    { deed: 'push', after: TO },
    { deed: 'go' },
  ],
  ['move', { deed: 'go', seen: '' }],
  ['slither wriggle swerve slide-by parade ramble kayak canoe', { deed: 'go', seen: '' }],
  ['parachute skydive', { deed: 'land', seen: 'with a parachute' }],
  ['ski skate surf snowboard skateboard sled', { deed: 'go', seen: 'surfing' }],
  ['swim dive snorkel', { deed: 'dive', after: of('into|off|from'), seen: 'in' }, { deed: 'swim', seen: 'swimming' }],
  ['cross', { deed: 'go', after: of('each other'), seen: '' }, { deed: 'go', seen: 'on' }],
  [
    'climb scale',
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'onto', after: of('onto|on to|on top of|up on'), seen: 'and' },
    { deed: 'scale', after: TO },
    { deed: 'scale', after: of('up|down|out of|out|over|into') },
  ],
  ['arrive enter', { deed: 'come', seen: 'in' }],
  [
    'come',
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'climb', after: of('up') },
    { deed: 'land', after: of('down') },
    { deed: 'turn', after: of('back') },
    { deed: 'come', after: of('out of|out|in|into|by|home|along|to'), seen: 'in' },
    { deed: 'come' },
  ],
  ['leave depart exit', { deed: 'away', after: TO, seen: 'in' }, { deed: 'away' }],
  [
    'go',
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'vanish', after: of('out') },
    { deed: 'away', after: of('away|off') },
    { deed: 'go' },
  ],
  [
    'approach',
    { deed: 'approach', after: of('us|the camera|the viewer'), seen: '' },
    { deed: 'go', after: TO, seen: 'walking and' },
  ],
  ['escape', { deed: 'away' }],
  ['stop halt pause', { deed: 'stop' }],
  [
    'turn',
    { deed: 'look', after: OWN, seen: '' },
    { deed: 'light', after: of('on (?=an?|the|his|her)'), seen: 'and' },
    { deed: 'become', after: of('into'), seen: 'and' },
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'glow', after: of('on') },
    { deed: 'turn', after: of('back|a?round|towards? (?:us|me|the camera)|to (?:us|the camera)'), seen: '' },
    { deed: 'turn' },
  ],
  [
    'spin twirl pirouette whirl rotate',
    { deed: 'build', after: of('(?:an?|its|the|her) (?:\\w+ )?web'), seen: 'with a spiderweb' },
    { deed: 'spin', after: of('a?round'), seen: '' },
    { deed: 'spin', seen: '' },
  ],
  [
    'jump leap hop bound spring pounce vault',
    { deed: 'over', after: of('(?:up )?(?:and )?over'), seen: 'and' },
    { deed: 'dive', after: of('into (?=(?:the|a) (?:[\\w-]+ )?(?:water|sea|lake|river|pool|ocean|pond))'), seen: 'in' },
    {
      deed: 'onto',
      after: of(
        '(?:down |up |off )?(?:from ((?:an?|the|his|her|its) [^,.;]{2,30}?))? ?(?:onto|on to|on top of|up on|into)',
      ),
      seen: 'and $1 and',
    },
    { deed: 'breach', after: of('out of'), seen: 'in' },
    { deed: 'off', after: of('(?:down )?(?:off|from)(?= )'), seen: 'and' },
    { deed: 'jump', seen: '' },
  ],
  ['bounce skip', { deed: 'jump', seen: '' }],
  ['breach', { deed: 'breach', seen: '' }],
  [
    'fall drop tumble slip trip stumble topple collapse faint plunge crumble',
    { deed: 'sleep', after: of('asleep'), seen: '', feel: 'asleep' },
    { deed: 'release', after: TO, seen: 'and' },
    { deed: 'fall', after: of('over|down|off|onto|into|on'), seen: 'on' },
    { deed: 'fall' },
  ],
  [
    'slide skid',
    { deed: 'slide', after: of('into|down|across|over|along|off|away|past|towards?'), seen: 'on' },
    { deed: 'slide' },
  ],
  [
    'land touch',
    { deed: 'land', after: of('on|in|at|near|before|beside|next|softly|gently|down(?: on)?'), seen: 'on' },
    { deed: 'work', after: TO },
    { deed: 'land' },
  ],
  [
    'rise ascend',
    { deed: 'rise', after: of('into (?:the )?(?:space|sky|air)'), seen: '' },
    { deed: 'rise', after: of('into'), seen: 'in' },
    { deed: 'climb' },
  ],
  ['launch', { deed: 'rise', after: of('into (?:the )?(?:space|sky|air)'), seen: '' }, { deed: 'rise', seen: '' }],
  [
    'float levitate',
    { deed: 'climb', after: of('(?:slowly |gently )?(?:up|above|high|higher|from|into)'), seen: '' },
    { deed: 'go', after: of('(?=down|along|across|past)'), seen: '' },
    { deed: 'hover', seen: 'floating' },
  ],
  ['sink drown descend', { deed: 'sink', seen: '' }],
  ['swing sway rock', { deed: 'wield', after: of('(?=an? |the |his |her )'), seen: 'and' }, { deed: 'sway', seen: '' }],

  // With things
  [
    'open unlock unwrap uncover lift-open',
    { deed: 'howl', after: of('(?:his|her|its|their) (?:[\\w-]+ )?(?:mouths?|jaws?|beaks?)(?: wide)?'), seen: '' },
    { deed: 'wake', after: of('(?:his|her|its|their) eyes'), seen: '' },
    { deed: 'open', after: TO },
    { deed: 'open', seen: '' },
  ],
  [
    'close shut lock slam',
    { deed: 'sleep', after: of('(?:his|her|its|their) eyes'), seen: '', feel: 'asleep' },
    { deed: 'close', after: TO },
    { deed: 'close', seen: '' },
  ],
  [
    'push shove nudge',
    { deed: 'tip', after: of('over'), seen: 'and' },
    {
      deed: 'knock',
      after: of('([^,.;]{2,60}?) (?:off|down from) ((?:the|an?|his|her) [\\p{L} ]{2,30}?)(?=[,.;]| and |$)'),
      seen: 'on $2 beside $1 on $2',
    },
    { deed: 'push', seen: 'and' },
  ],
  [
    'knock kick sweep',
    { deed: 'tip', after: of('over(?= an?| the| his| her)'), seen: 'and' },
    {
      deed: 'knock',
      after: of('([^,.;]{2,60}?) (?:off|down from) ((?:the|an?|his|her) [\\p{L} ]{2,30}?)(?=[,.;]| and |$)'),
      seen: 'on $2 beside $1 on $2',
    },
    { deed: 'tip', after: of('((?:an?|the|his|her|its) [^,.;]{2,30}?) over(?! an? | the )'), seen: 'and $1' },
    { deed: 'rap', after: of('on|at'), seen: 'and' },
    { deed: 'kick', after: TO, seen: 'and' },
    { deed: 'kick' },
  ],
  ['tip spill upset', { deed: 'tip', after: of('over'), seen: 'and' }, { deed: 'tip', seen: 'and' }],
  ['drag tow haul', { deed: 'drag', seen: 'and' }],
  [
    'pull',
    {
      deed: 'pull',
      after: of(
        '(?:out )?((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out|from|from inside)(?= an?| the| his| her| its)',
      ),
      seen: 'and $1 beside',
    },
    { deed: 'come', after: of('up|in|over') },
    { deed: 'drag', seen: 'and' },
  ],
  [
    'fish reel',
    {
      deed: 'pull',
      after: of('(?:out |up |in )?((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out|from)(?= an?| the)'),
      seen: 'and $1 beside',
    },
    { deed: 'raise', after: TO, seen: 'and' },
    { seen: 'fishing' },
  ],
  [
    'carry bring deliver fetch',
    { deed: 'away', after: of('(?:it |him |her |them )?away') },
    { deed: 'carry', seen: 'and' },
  ],
  ['catch', { deed: 'burn', after: of('fire') }, { deed: 'catch', seen: 'and' }],
  [
    'throw toss hurl fling cast',
    { deed: 'conjure', after: of('(?:an? |the |his |her )?(?:[\\w-]+ )?(?:spells?|magic|curse)'), seen: '' },
    { deed: 'throw', seen: 'and' },
  ],
  ['let', { deed: 'release', after: of('go of'), seen: 'and' }, { seen: 'and' }],
  ['release free', { deed: 'release', after: TO, seen: 'and' }],
  [
    'take',
    { deed: 'stroke', after: of('care of'), seen: 'and' },
    {
      deed: 'bare',
      after: of('off (?:his|her|their|the) (?:[\\w-]+ )?(helmet|hat|mask|hood|crown|cap)'),
      seen: '',
    },
    { deed: 'walk', after: of('(?:his|her|its|their|a few) (?:very )?(?:first )?steps'), seen: 'walking' },
    { deed: 'rise', after: of('off') },
    {
      deed: 'feel',
      after: of('(?:an? )?(?:[\\w-]+ )?(?:photos?|pictures?|selfies?)(?: of)?'),
      seen: 'with a camera and',
    },
    { deed: 'eat', after: of('a (?:[\\w-]+ )?(?:sip|bite) (?:of|from)'), seen: 'and' },
    {
      deed: 'pull',
      after: of(
        '(?:out )?((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out|from)(?= an?| the| his| her| its)',
      ),
      seen: 'and $1 beside',
    },
    { deed: 'take', after: TO, seen: 'and' },
  ],
  [
    'remove',
    {
      deed: 'bare',
      after: of('(?:his|her|their|the) (?:[\\w-]+ )?(helmet|hat|mask|hood|crown|cap)'),
      seen: '',
    },
    { deed: 'raise', seen: 'and' },
  ],
  ['steal grab snatch', { deed: 'take', seen: 'and' }],
  ['pick', { deed: 'raise', after: of('up'), seen: 'and' }, { deed: 'raise', seen: 'and' }],
  [
    'raise hold lift show present',
    {
      deed: 'gesture',
      pose: 'up',
      after: of('(?:both )?(?:his|her|their) (?:hands?|arms?|fists?)(?: up| in the air)?'),
      seen: '',
    },
    { deed: 'look', after: OWN, seen: '' },
    { deed: 'raise', after: of('up'), seen: 'and' },
    { deed: 'raise', after: TO, seen: 'and' },
  ],
  [
    'draw unsheathe brandish',
    {
      deed: 'raise',
      after: of('(?=(?:an?|the|his|her|their) (?:[\\w-]+ ){0,3}?(?:swords?|blades?|katanas?|gun|knife|dagger|wand))'),
      seen: 'and',
    },
    { deed: 'close', after: of('the curtains?') },
    { deed: 'work', tool: 'pencil', after: TO, seen: 'and' },
    { deed: 'work', tool: 'pencil', seen: '' },
  ],
  ['give hand offer pass', { deed: 'give', after: TO, seen: 'and' }, { deed: 'go' }],
  [
    'put place lay set',
    {
      deed: 'dress',
      after: of('on (?:an?|his|her|their|the) (?:[\\w-]+ )?(helmet|hat|mask|hood|crown|cap)'),
      seen: '',
    },
    { deed: 'work', after: of('on(?= )'), seen: 'and' },
    { deed: 'place', seen: 'and' },
  ],
  [
    'pour',
    {
      deed: 'pour',
      after: of('(?:(?:some|the|hot|cold|steamed|warm|a) )*(milk|cream|wine|champagne|juice) (?:in|into|onto|over|on)'),
      seen: 'and a $1 and',
    },
    {
      deed: 'pour',
      after: of('(?:[\\w-]+ ){1,4}?(?:in|into|onto|over|on)(?= an?| the| his| her)'),
      seen: 'and a teapot and',
    },
    { deed: 'pour', seen: 'and a teapot and' },
  ],
  ['water', { deed: 'pour', seen: 'and a wateringcan and' }],
  [
    'blow puff',
    { deed: 'snuff', after: of('out (?:(?:[\\w-]+ ){0,3}candles? (?:on|of) )?'), seen: 'and ' },
    { deed: 'away', after: of('(?:it |him |her |them )?away') },
    { deed: 'burst', after: of('up') },
    { deed: 'blow', after: of('(?:[\\w-]+ ){0,3}bubbles'), seen: '' },
    { deed: 'feel', after: of('(?:an? |his |her )?kiss(?:es)?'), seen: '' },
    { deed: 'blow', after: of('on|at|into'), seen: 'and' },
    { deed: 'blow', after: TO, seen: 'and' },
    { deed: 'sway' },
  ],
  ['light ignite', { deed: 'glow', after: of('up') }, { deed: 'light', after: TO, seen: 'and' }],
  [
    'eat drink lick sip nibble munch bite chew taste devour slurp',
    { deed: 'eat', after: of('(?:from|on|at|into)'), seen: 'and' },
    { deed: 'eat', after: TO, seen: 'and' },
    { deed: 'eat', after: of('(?=\\p{L}+)'), seen: 'and' },
    { deed: 'look', seen: '' },
  ],
  ['build', { deed: 'build', seen: 'with' }],
  [
    'make',
    { deed: 'form', after: of('(?=an? (?:[\\w-]+ )?(?:heart|star|flower|leaf|swan|smiley)\\b)'), seen: 'and' },
    { deed: 'work', after: TO, seen: 'and' },
  ],
  ['hammer forge', { deed: 'work', tool: 'hammer', seen: 'and an anvil and' }],
  [
    'chop cut slice saw split',
    {
      deed: 'stroke',
      tool: 'scissors',
      after: of("((?:an?|his|her|the) (?:[\\w-]+ )?[\\w-]+)['’]s hair"),
      seen: 'and $1',
    },
    { deed: 'work', tool: 'axe', after: of('(?:some |the |an? )?(?:fire)?(?:wood|logs?|trees?)'), seen: 'and a stump' },
    { deed: 'work', tool: 'sword', seen: 'and' },
  ],
  ['dig', { deed: 'work', tool: 'shovel', after: of('(?:a |an? [\\w-]+ )?(?:holes?|grave|for)?'), seen: '' }],
  ['sweep mop rake', { deed: 'work', tool: 'broom', after: TO, seen: 'in' }, { deed: 'work', tool: 'broom', seen: '' }],
  [
    'paint',
    { deed: 'work', tool: 'paintbrush', after: TO, seen: 'and' },
    { deed: 'work', tool: 'paintbrush', seen: '' },
  ],
  [
    'write sign',
    { deed: 'work', tool: 'pen', after: TO, seen: 'and' },
    { deed: 'work', tool: 'pen', seen: 'and a letter' },
  ],
  [
    'stir mix brew cook whisk fry',
    { deed: 'work', tool: 'spoon', after: TO, seen: 'and' },
    { deed: 'work', tool: 'spoon', after: of('(?=\\p{L})'), seen: 'and' },
    { deed: 'work', tool: 'spoon', seen: 'and a bowl' },
  ],
  ['flip', { deed: 'flip', seen: 'and' }],
  ['plant', { deed: 'place', seen: 'and' }],
  [
    'fix repair clean wash polish examine decorate knit sew type wrap peel fold inspect check pack carve sculpt wipe scrub iron feel press assemble mend',
    { deed: 'work', after: TO, seen: 'and' },
    { deed: 'work' },
  ],
  ['read', { seen: 'sitting with', after: TO }, { seen: 'sitting with a book' }],
  [
    'play',
    {
      seen: 'playing',
      after: of(
        '(?=(?:the |an? |his |her )?(?:[\\w-]+ )?(?:guitar|piano|violin|drums?|flute|cello|saxophone|trumpet|accordion|harp))',
      ),
      deed: 'perform',
    },
    { deed: 'kick', after: of('football|soccer'), seen: 'and a football' },
    { deed: 'catch', after: of('(?:tennis|basketball|ball|catch)'), seen: 'and a ball' },
    { deed: 'go', after: of('with'), seen: 'and' },
    { deed: 'jump', seen: '' },
  ],
  [
    'shoot fire',
    {
      deed: 'shoot',
      after: of('(?:an? |the |his |her )?(?:[\\w-]+ )?(?:arrows?|bow)(?: at| into)?'),
      seen: 'and a bowandarrow',
    },
    { deed: 'shoot', seen: '' },
  ],
  [
    'hit strike slap punch',
    { deed: 'kick', after: of('(?:an?|the|his|her) (?:[\\w-]+ )?(?:ball|golf ball)'), seen: 'and a ball' },
    { deed: 'fight', after: TO, seen: 'fighting' },
    { deed: 'burst' },
  ],
  [
    'hide duck crouch cower',
    { deed: 'gesture', pose: 'rest', feel: 'fear', after: of('under|behind|in|from'), seen: 'and' },
    { deed: 'gesture', pose: 'rest', feel: 'fear', seen: '' },
  ],
  ['juggle', { deed: 'throw', seen: 'and' }],
  ['dunk bowl serve pass-over', { deed: 'throw', after: TO, seen: 'and' }, { deed: 'jump' }],
  ['exercise train workout squat', { deed: 'jump', seen: '' }],
  ['marry', { deed: 'hug', seen: 'and' }],
  [
    'photograph record scroll text phone aim',
    { deed: 'work', after: TO, seen: 'with a phone and' },
    { deed: 'raise', seen: 'and a phone' },
  ],
  ['bake grill roast', { deed: 'work', after: TO, seen: 'and' }, { deed: 'work', tool: 'spoon', seen: 'and a bowl' }],
  ['toast clink', { deed: 'raise', seen: 'and a wineglass' }],
  [
    'conjure',
    {
      deed: 'conjure',
      after: of(
        '(?:an? |the )?(?:ball of (?:fire|light)|fireballs?|flames?|fire|light|lightning|magic)(?: in (?:his|her|their) hands?)?',
      ),
      seen: '',
    },
    { deed: 'conjure', after: TO, seen: 'and' },
  ],
  [
    'start begin run-in',
    {
      deed: 'go',
      after: of('(?:an?|the|their|his|her) (?:[\\w-]+ )?(?:marathon|race|run|journey|adventure)'),
      seen: 'running',
    },
  ],
  ['teach help', { seen: 'and' }],
  ['summon', { deed: 'conjure', after: TO, seen: 'and' }],
  ['crown', { deed: 'dress', after: of('(?:the |a |an )'), seen: 'and the ' }],
  ['stab slash', { deed: 'fight', after: TO, seen: 'and' }],
  ['purr', { seen: '' }],
  ['sniff lick scratch peck graze', { deed: 'eat', after: TO, seen: 'and' }, { deed: 'look', seen: '' }],
  ['wear', { seen: 'wearing' }],
  ['use', { seen: 'with' }],

  // With each other
  ['hug embrace kiss cuddle', { deed: 'hug', seen: 'and' }],
  ['meet', { deed: 'hug', seen: 'and' }],
  [
    'face confront',
    { deed: 'feel', feel: 'anger', after: of('each other|off'), seen: '' },
    { deed: 'fight', seen: 'and' },
  ],
  ['fight duel spar box battle wrestle attack', { deed: 'fight', seen: 'and' }],
  ['dance waltz tango', { deed: 'dance', seen: 'dancing' }],
  ['pet stroke brush comb groom', { deed: 'stroke', seen: 'and' }],
  [
    'feed',
    {
      deed: 'feed',
      after: of('([^,.;]{2,40}?) on ((?:the|an?|his|her) [\\p{L} ]{2,30}?)(?=[,.;]| in | at |$)'),
      seen: 'on $2 and $1',
    },
    { deed: 'feed', seen: 'and' },
  ],
  [
    'splash spray squirt',
    { deed: 'splash', after: of('(?:some )?water(?: at| on| over)?'), seen: '' },
    { deed: 'splash', after: TO, seen: 'and' },
    { deed: 'splash' },
  ],

  // By themselves
  [
    'look stare gaze glance peek peer',
    { deed: 'feel', after: MOOD, seen: '' },
    {
      deed: 'look',
      after: of('(?:right |straight |directly |back )*(?:at|into) (?:us|you|me|the (?:camera|lens|viewer))'),
      seen: '',
    },
    { deed: 'turn', after: of('back|over (?:his|her|its) shoulder'), seen: '' },
    { deed: 'scan', after: of('a?round'), seen: '' },
    { deed: 'look', after: of('up(?! at)|down'), seen: '' },
    { deed: 'look', after: of('(?:up )?(?:at|into|over|out over)'), seen: 'and' },
    { seen: '' },
  ],
  ['find discover', { deed: 'raise', feel: 'surprise', after: TO, seen: 'and' }, { deed: 'look', seen: 'and' }],
  ['watch see notice spot admire', { deed: 'look', seen: 'and' }],
  ['howl', { deed: 'howl', after: of('at|to'), seen: 'and' }, { deed: 'howl', seen: '' }],
  [
    'roar bark meow growl hiss bleat neigh moo crow chirp tweet squawk croak hoot',
    { deed: 'howl', after: of('at'), seen: 'and' },
    { deed: 'howl', seen: '' },
  ],
  ['cheer clap applaud celebrate rejoice', { deed: 'cheer', seen: '' }],
  [
    'wave greet salute',
    {
      deed: 'gesture',
      pose: 'wave',
      after: of('(?:goodbye|hello)?(?: ?(?:at|to))?(?= an?| the| his| her| their)'),
      seen: 'and',
    },
    { deed: 'wield', after: TO, seen: 'and' },
    { deed: 'gesture', pose: 'wave', after: of('goodbye|hello|at us|at the camera|to the camera'), seen: '' },
    { deed: 'gesture', pose: 'wave', seen: '' },
  ],
  [
    'point',
    { deed: 'gesture', pose: 'point', after: of('at|to|towards'), seen: 'and' },
    { deed: 'gesture', pose: 'point', seen: '' },
  ],
  ['bow', { deed: 'gesture', pose: 'work', seen: '' }],
  [
    'kneel propose pray',
    { deed: 'gesture', pose: 'kneel', after: of('down|before|to|in front of'), seen: 'and' },
    { deed: 'gesture', pose: 'kneel', seen: '' },
  ],
  ['meditate', { deed: 'hover', seen: 'meditating' }],
  ['sit', { deed: 'gesture', pose: 'rest', after: of('down'), seen: '' }, { seen: 'sitting' }],
  ['stand wait', { deed: 'rouse', after: of('up'), seen: '' }, { seen: 'standing' }],
  [
    'lie sleep nap rest snore doze',
    { deed: 'gesture', pose: 'lie', after: of('down'), seen: '' },
    { seen: 'sleeping' },
  ],
  ['lean', { seen: 'leaning' }],
  ['wake awake awaken', { deed: 'rouse', after: of('up'), seen: '' }, { deed: 'rouse', seen: '' }],
  ['smile grin beam', { deed: 'feel', feel: 'grin', seen: '' }],
  ['laugh giggle chuckle', { deed: 'feel', feel: 'laugh', seen: '' }],
  ['cry weep sob', { deed: 'feel', feel: 'crying', seen: '' }],
  [
    'scream yell shout',
    { deed: 'feel', feel: 'shout', after: of('at|in|with'), seen: 'and' },
    { deed: 'feel', feel: 'shout', seen: '' },
  ],
  ['frown scowl', { deed: 'feel', feel: 'anger', seen: '' }],
  ['gasp panic', { deed: 'feel', feel: 'surprise', seen: '' }],
  [
    'sing hum',
    { deed: 'feel', feel: 'sing', after: of('(?:an? |the |his |her )?(?:[\\w-]+ )?songs?'), seen: '' },
    { deed: 'feel', feel: 'sing', seen: '' },
  ],
  [
    'blink wink',
    { deed: 'feel', feel: 'wink', after: of('at (?:us|the camera|you)'), seen: '' },
    { deed: 'feel', feel: 'wink', seen: '' },
  ],
  ['think wonder ponder', { deed: 'feel', feel: 'thinking', seen: '' }],
  [
    'speak talk whisper chat say tell ask answer call argue',
    { deed: 'talk', after: of('to|with|into|about'), seen: 'and' },
    { deed: 'talk', seen: '' },
  ],
  ['yawn sneeze cough', { deed: 'stretch', feel: 'tired', seen: '' }],
  ['stretch spread flap unfold', { deed: 'flap', after: OWN, seen: '' }, { deed: 'stretch', seen: '' }],
  [
    'wag shake',
    { deed: 'shed', after: of('off(?: the)?(?: water| rain| snow)?|dry|the water off'), seen: '' },
    { deed: 'wag', after: OWN, seen: '' },
    { deed: 'hug', after: of('hands(?: with)?'), seen: 'and' },
    { deed: 'shake', seen: '' },
  ],
  [
    'nod breathe',
    { seen: '', after: of('(?=$|[.,;]|(?:fast|hard|heavily|slowly|calmly|deeply|softly|in|while|on)\\b)') },
    { deed: 'fire', after: of('(?:out )?(?:fire|flames)(?: at| onto| over)?'), seen: '' },
    { deed: 'look', seen: '' },
  ],
  ['spit spew', { deed: 'fire', after: of('(?:out )?(?:fire|flames)'), seen: '' }, { deed: 'burst', seen: '' }],
  ['tremble shiver shudder vibrate quake', { deed: 'shake', seen: '' }],
  [
    'vanish disappear fade dissolve evaporate',
    { deed: 'vanish', after: of('away|into'), seen: 'in' },
    { deed: 'vanish', seen: '' },
  ],
  [
    'appear emerge materialise materialize hatch',
    { deed: 'appear', after: of('(?:out )?(?:of|from)'), seen: 'and' },
    { deed: 'appear', seen: '' },
  ],

  // Things and the land
  [
    'grow bloom blossom sprout expand',
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'become', after: of('(?:up )?(?:in)?to'), seen: 'and' },
    { deed: 'grow', after: of('bigger|larger|huge|taller|up'), seen: '' },
    { deed: 'grow', seen: '' },
  ],
  [
    'transform change morph',
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'become', after: of('(?:in)?to'), seen: 'and' },
    { deed: 'glow' },
  ],
  ['become', { deed: 'feel', after: MOOD, seen: '' }, { deed: 'become', after: TO, seen: 'and' }, {}],
  [
    'burn blaze smoulder',
    { deed: 'fire', after: of('(?:down )?(?=(?:an?|the|his|her) )'), seen: 'in' },
    { deed: 'burn', after: of('down'), seen: '' },
    { deed: 'burn', seen: '' },
  ],
  [
    'explode erupt burst detonate',
    { deed: 'burst', after: of('(?:in)?to flames'), seen: '' },
    { deed: 'burst', seen: '' },
  ],
  [
    'break shatter crack destroy demolish wreck smash crush ruin',
    { deed: 'break', after: TO, seen: 'and' },
    { deed: 'break', seen: '' },
  ],
  ['get feel seem', { deed: 'feel', after: MOOD, seen: '' }, { seen: 'and' }],
  ['melt', { deed: 'melt', after: of('away'), seen: '' }, { deed: 'melt', seen: '' }],
  [
    'glow shine flicker twinkle flash sparkle glitter blink',
    { deed: 'glow', after: of('up'), seen: '' },
    { deed: 'glow', seen: '' },
  ],
  ['crash', { deed: 'surge', after: of('against|onto?|over|into'), seen: 'and' }, { deed: 'surge', seen: '' }],
  ['shatter', { deed: 'break', seen: '' }],
  ['flow ripple trickle', { seen: '' }],
  ['steam boil bubble simmer', { deed: 'steam', seen: '' }],
  ['tick ring beat', { deed: 'shake', seen: '' }],
];

/**
 * Holds the ways for each single verb, in the order in which they are to be tried. Verbs from the
 * same row point to the same Way objects, so changing one of these in place would change it for
 * all verbs of that row; wayOf hands out copies for that reason among others, since it also adds
 * the match.
 */
const table = new Map<string, Way[]>();
// A verb that stands in more than one row collects the ways of all of them, earlier rows first,
// instead of the last row replacing the others. This makes the order of rows matter too: once an
// earlier row has supplied a way without `after`, nothing from a later row is reached for that
// verb. Between verbs there must be exactly one space, because split(' ') would turn a doubled one
// into an empty verb. Each verb gets a new array, so that adding to one leaves its neighbours in
// the row alone.
for (const [verbs, ...ways] of WAYS)
  for (const verb of verbs.split(' ')) table.set(verb, [...(table.get(verb) ?? []), ...ways]);

/**
 * Has to come after the loop above, since the map is still empty before it. The keys are the verbs
 * exactly as the rows spell them, hyphens included, in the order of their first appearance, and a
 * verb that stands in two rows is passed on once. They come as an iterator, which can be walked
 * through a single time.
 */
export const forms = formsOf(table.keys());

/** What a verb means before these words, and how many letters of them belong to it. */
export function wayOf(verb: string, rest: string): (Way & { taken: RegExpExecArray | null }) | undefined {
  // The verb is looked up letter for letter, so it has to arrive in the form and case that the
  // rows use: "walk" is found, "walks" and "Walk" are not. A verb that is not in the table gives
  // an empty list and falls through to undefined. The words in `rest` should begin with the space
  // that follows the verb, because TO insists on it.
  for (const way of table.get(verb) ?? []) {
    // The length of taken[0] says how much of `rest` belongs to the verb. "jump" before " over the
    // fence" takes " over", five letters with the space, and leaves " the fence". What a pattern
    // only looks ahead to is not counted: "climb" before " out of the water" takes the eight
    // letters of " out of " and leaves "the water" to be found as a thing.
    const taken = way.after ? way.after.exec(rest) : null;
    // Tests the match itself and not its text, because a match may be empty and still count: TO
    // always yields an empty string when it fits, and "dig" with nothing after it does so too. A
    // null in `taken` therefore means that the way asked for nothing, never that its pattern
    // failed. The spread makes a shallow copy, so adding `taken` leaves the shared table as it
    // was.
    if (taken || !way.after) return { ...way, taken };
  }
  // Reached by an unknown verb, and by a known one whose ways all ask for something that did not
  // follow. "chase" with nothing behind it ends here, as both of its ways need an object. "become"
  // does not: its last way is an empty object, so the caller gets a result that has neither a deed
  // nor a `seen`. Callers have to tell these two outcomes apart.
  return undefined;
}
