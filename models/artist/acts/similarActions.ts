/*
 * Suggests actions that can be drawn in place of one that can't. Each suggestion is a person and a
 * phrase such as "toppling a vase", which has to be read again like a prompt, so the order of the
 * list matters. Actions done to a person are turned around or treated as being held, services such
 * as a haircut get somebody who performs them, and everything else goes through the table of
 * related verbs, first with the verb itself and then with its more general verbs.
 */
import { hypernymsOfVerb } from '../../language/hypernyms';
import { presentParticipleOf } from '../../language/inflect';

export interface UnknownAction {
  /** The person who does the action, or to whom it is done. */
  who: string;
  /** The verb without its ending. */
  verb: string;
  /** Whether the action is done to the person, as in "tied" or "stuck". */
  isDone: boolean;
  /** Preposition before the object, such as "to" or "off". */
  lead: string;
  what: string;
  /** The object as typed, such as "his sister's hair". */
  said: string;
  /**
   * Whether `what` is somebody to whom the action is done, rather than a thing.
   */
  toWhom: boolean;
}

/**
 * The third value marks suggestions that hold only under a condition: "acted" for those made from
 * a passive action, "handled" for a more general verb put straight into the phrase.
 */
export type ActionReplacement = readonly [who: string, does: string, onlyIf?: 'acted' | 'handled'];

/**
 * All conditions that are given must hold, and a missing one accepts everything.
 */
interface Kind {
  /** Verbs for which this action is drawn instead. */
  verbs: string;
  /**
   * Tested against the person who does the action.
   */
  by?: RegExp;
  toWhom?: boolean;
  lead?: RegExp;
  /**
   * Tested against the object as typed, not against the field `what` of the action.
   */
  what?: RegExp;
  /**
   * The object becomes the person who acts, so `as` has to build its phrase around `who`.
   */
  isTurned?: boolean;
  as: (action: UnknownAction) => string;
}

const RELATED_ACTIONS: readonly Kind[] = [
  {
    verbs: 'steer pilot navigate',
    what: /\b(?!space|star|air)\w{0,12}(?:ship|boat|galleon|galley|frigate|vessel|yacht)\b/,
    as: () => 'helming a ship',
  },
  {
    verbs: 'knock push nudge sweep tip bat swipe',
    toWhom: false,
    lead: /^(?:over|down|)$/,
    what: /^over\b|\b(?:off|from)\b/,
    as: ({ what }) => `toppling ${what}`,
  },
  { verbs: 'spill drop', toWhom: false, lead: /^$/, as: ({ what }) => `fumbling ${what}` },
  { verbs: 'smash shatter', toWhom: false, lead: /^$/, as: ({ what }) => `smashing ${what}` },
  { verbs: 'warm', what: /\bhands\b.{1,30}\b(?:cup|mug)\b/, as: () => 'holding a cup' },
  { verbs: 'warm', what: /\bhands\b.{1,30}\bfire\b/, as: () => 'sitting around a campfire' },
  {
    verbs: 'whisper mutter murmur confide',
    what: /\bto\b/,
    // With "a secret to his sister" and no preposition in front, the text after "to " is kept:
    // "talking to his sister".
    as: ({ lead, what }) => `talking to ${lead === 'to' ? what : what.slice(what.search(/\bto\b/) + 3)}`,
  },
  {
    verbs: 'squeeze crawl wriggle climb',
    lead: /^through$/,
    what: /\bwindow\b/,
    as: () => 'climbing through a window',
  },
  { verbs: 'dive lunge', lead: /^(?:for|after|at|to)$/, as: ({ what }) => `lunging for ${what}` },
  { verbs: 'count pace', what: /\b(?:steps|paces)\b/, as: () => 'walking' },
  {
    verbs: 'work',
    what: /\b(?:restaurant|diner|caf[eé]|canteen|mcdonald['’]?s|burger \w{3,5}|kitchen|pizzeria)\b/i,
    as: () => 'serving burgers',
  },
  { verbs: 'work', what: /\b(?:office|desk|computer|laptop)\b/i, as: () => 'typing on a laptop in an office' },
  { verbs: 'work', what: /\b(?:garage|workshop)\b/i, as: () => 'repairing a car in a garage' },
  { verbs: 'work', what: /\b(?:garden|fields?|farm)\b/i, as: () => 'digging in a garden' },
  { verbs: 'cartwheel', as: () => 'doing a cartwheel' },
  {
    verbs: 'listen',
    what: /\b(?:music|songs?|podcasts?|albums?|audiobooks?|playlist)\b/,
    // Drops everything up to the word for the music, so "music on a train" becomes "wearing
    // headphones on a train".
    as: ({ what }) =>
      `wearing headphones ${what.replace(/^.{0,40}?\b(?:music|songs?|podcasts?|albums?|audiobooks?|playlist)\b/, '').trim()}`,
  },
  { verbs: 'surf', toWhom: false, as: () => 'riding a surfboard on the sea' },
  { verbs: 'tie lace', toWhom: true, what: /\b(?:shoe|boot|lace|sneaker)/, as: ({ what }) => `shoetying ${what}` },
  {
    verbs: 'scrub wipe wash pinch pat stroke touch',
    toWhom: true,
    what: /\b(?:face|cheeks?|mouth|nose|chin)\b/,
    as: ({ what }) => `facewiping ${what}`,
  },
  { verbs: 'poke prod nudge tap pinch', toWhom: true, as: ({ what }) => `poking ${what}` },
  { verbs: 'tickle', toWhom: true, as: ({ what }) => `tickling ${what}` },
  {
    verbs: 'pull drag haul tug',
    toWhom: true,
    what: /^(?!.*\b(?:hair|tail|out of|up)\b)/,
    // The pattern excludes hair, tails, "out of" and "up", since pulling somebody's hair isn't
    // dragging the person.
    as: ({ what }) => `dragging ${what}`,
  },
  { verbs: 'rescue save', toWhom: true, as: ({ what }) => `carrying ${what}` },
  { verbs: 'comb brush groom', toWhom: true, as: ({ what }) => `combing ${what}` },
  {
    verbs: 'fasten zip button lace',
    toWhom: true,
    what: /\b(?:dress|gown|corset|necklace|cloak)\b/,
    as: ({ what }) => `dressfastening ${what}`,
  },
  {
    verbs: 'fasten adjust straighten fix tie',
    toWhom: true,
    what: /\b(?:tie|collar|scarf|bow ?tie)\b/,
    as: ({ what }) => `straightening ${what}`,
  },
  {
    verbs: 'wake rouse',
    toWhom: true,
    // "Up the king" becomes "waking the sleeping king". Without an article or "his" or "her", the
    // words stay as they are.
    as: ({ what }) => `waking ${what.replace(/^(?:up )?(an?|the|his|her) /, '$1 sleeping ')}`,
  },
  {
    verbs: 'catch seize capture detain',
    by: /\b(?:police\w{0,5}|sheriff|guards?|detective|cop)\b/,
    toWhom: true,
    as: ({ what }) => `arresting ${what}`,
  },
  { verbs: 'bribe', toWhom: true, as: ({ what }) => `giving a coin to ${what}` },
  { verbs: 'surrender', toWhom: true, isTurned: true, as: ({ who }) => `pointing a gun at ${who}` },
  {
    verbs: 'trade swap exchange barter',
    what: /\bwith\b/,
    // "His hat with a friend" becomes "giving his hat to a friend".
    as: ({ what }) => `giving ${what.replace(/\bwith\b/, 'to')}`,
  },
  { verbs: 'beg plead implore', as: ({ toWhom, what }) => (toWhom ? `kneeling before ${what}` : 'praying') },
  { verbs: 'hail flag', toWhom: false, what: /\b(?:taxi|cab|bus|car)\b/, as: ({ what }) => `waving beside ${what}` },
  { verbs: 'shear clip scrub', toWhom: true, as: ({ what }) => `washing ${what}` },
  { verbs: 'squeeze', toWhom: false, lead: /^$/, as: ({ what }) => `peeling ${what}` },
  { verbs: 'solder weld', what: /\b(?:robot|cyborg|android)\b/, as: ({ what }) => `repairing ${what}` },
  {
    verbs: 'solder weld drill saw bore carve sand',
    toWhom: false,
    what: /^(?!.*\bholes?\b)/,
    as: ({ what }) => `repairing ${what}`,
  },
  { verbs: 'roll knead press flatten', what: /\b(?:dough|pastry|pasta)\b/, as: () => 'baking bread' },
];

/**
 * These are tried in this order for any verb in `HELD`, whichever of them fits the object.
 */
const HOLDS = ['binding', 'imprisoning', 'wedging', 'ensnaring', 'engulfing'];
const HELD =
  /^(?:stick|trap|tie|bind|lock|cage|imprison|catch|tangle|entangle|strap|jam|wedge|bury|sink|rope|fasten|jail|handcuff|cuff)$/;

/**
 * Most services need a second person, who becomes the one who acts. For a bath, the person stays
 * alone in the picture.
 */
const SERVICES: [RegExp, (who: string) => ActionReplacement][] = [
  [/\bhair|\btrim\b|\bperm\b/, who => ['a woman', `giving a haircut to ${who}`]],
  [/\bmassage\b/, who => ['a woman', `massaging ${who}`]],
  [/\btattoo/, who => ['a man', `tattooing ${who}`]],
  [/\bshave\b/, who => ['a man', `shaving ${who}`]],
  [/\b(?:make-?up|face)\b/, who => ['a woman', `putting makeup on ${who}`]],
  [/\bbath\b/, who => [who, 'sitting in a bathtub']],
  [/\b(?:injection|shot|vaccin\w{2,5}|jab)\b/, who => ['a nurse', `injecting ${who}`]],
  [/\b(?:check-?up|examination)\b/, who => ['a doctor', `examining ${who}`]],
  [/\b(?:hug|cuddle)\b/, who => ['a woman', `hugging ${who}`]],
  [/\bkiss\b/, who => ['a woman', `kissing ${who}`]],
];

/**
 * Applied only to the more general verbs that are looked up, because these would fit nearly any
 * action and say nothing about it.
 */
const TOO_GENERAL_VERBS = /^(?:go|move|travel|make|do|have|get|be|act|change|use|put|give|take|interact)$/;

/**
 * Compares whole words, so "tie" doesn't match inside a longer verb.
 */
const isOneOf = (verbs: string, ways: readonly string[]) => verbs.split(' ').some(one => ways.includes(one));

/** The most similar action comes first. */
export function findSimilarActions(action: UnknownAction): ActionReplacement[] {
  const { who, verb, isDone, lead, what, toWhom } = action;
  const object = `${lead ? `${lead} ` : ''}${what}`.trim();
  if (isDone) {
    // "A king being woken by a servant" is solved as the servant waking the king. The inner call
    // has `isDone` false, so it can't repeat, and "acted" replaces any condition it returned.
    if (lead === 'by')
      return findSimilarActions({ who: what, verb, isDone: false, lead: '', what: who, said: who, toWhom: true }).map(
        ([doer, does]) => [doer, does, 'acted'],
      );
    // Being tied "to a chair" gives "binding to a chair", "imprisoning to a chair" and so on.
    // Other passive verbs without "by" give an empty list.
    return HELD.test(verb) ? HOLDS.map(hold => [who, `${hold} ${object.replace(/\brevolving /, '')}`, 'acted']) : [];
  }
  // These verbs end here, even if no service fits and the list is empty.
  if (/^(?:get|have|receive)$/.test(verb))
    return SERVICES.filter(([service]) => service.test(what)).map(([, staged]) => staged(who));
  const ways = hypernymsOfVerb(verb, 1, true).filter(
    way => way !== verb && !way.includes(' ') && !TOO_GENERAL_VERBS.test(way),
  );
  // The result follows the order of the table and not that of `known`, so a narrower entry has to
  // stand above a broader one. "A thief surrendering to a guard" is turned into the guard pointing
  // a gun at the thief.
  const like = (known: readonly string[]) =>
    RELATED_ACTIONS.filter(
      kind =>
        isOneOf(kind.verbs, known) &&
        (kind.toWhom === undefined || kind.toWhom === toWhom) &&
        (!kind.by || kind.by.test(who)) &&
        (!kind.lead || kind.lead.test(lead)) &&
        (!kind.what || kind.what.test(action.said)),
    ).map((kind): ActionReplacement => (kind.isTurned ? [what, kind.as(action)] : [who, kind.as(action)]));
  // The verb itself comes before anything found through more general verbs, since those are
  // further from what was typed. Duplicates aren't removed.
  return [
    ...like([verb]),
    [who, `${presentParticipleOf(verb)} ${object}`],
    ...like(ways),
    ...ways.map((way): ActionReplacement => [who, `${presentParticipleOf(way)} ${object}`, 'handled']),
  ];
}
