/*
 * Recognises deeds such as planting a flag, giving a keepsake or playing chess, and also a dragon
 * that is alone with its roaring. Where there is a deed, it is sought by its verb, the doers and
 * receivers are drawn from that event, and related events are told with it. A part that is missing
 * or does not fit ends the search with undefined.
 */
import type { Event } from '../../../language/grammar/told';
import type { Reader } from '../marvels';
import { type Find, isIn } from './find';

/** What somebody does that others tell of. */

/** "An astronaut plants a flag on the moon." */
export const flag: Find = tale => {
  const plants = tale.event(/^(?:plant|put|place|raise|stick|set|hoist|ram)$/, one => isWhat(tale, one, /flag$/));
  const by = plants
    ? tale
        .members(plants.by)
        .filter(one => one.isAlive)
        .slice(0, 1)
    : [];
  if (!plants || !by.length) return undefined;
  const greets = tale.events.filter(one => one !== plants && /^(?:wave|salute|cheer|smile|greet)$/.test(one.verb));
  const what = tale.members(plants.what)[0];
  return {
    as: 'flag',
    by,
    what,
    tells: [plants, ...greets],
    draws: /^(?:flag|earth|moon|pole|star)s?$/,
    place: 'mountains',
  };
};
/**
 * Reads the nouns straight from the list of named things, with the id as index, so it does not
 * depend on the thing being a member of the tale.
 */
const isWhat = (tale: Reader, event: Event, noun: RegExp) =>
  event.what.some(id => noun.test(tale.tale.told.named[id]!.noun));

/** What is given once in a life; bread and letters change hands every day. */
const GIFTS =
  /^(?:crown|diadem|tiara|ring|necklace|locket|amulet|pendant|rose|sword|heart|key|medal|orb|scepter|sceptre)$/;

/** "Takes off his crown and gives it to her." */
export const gift: Find = tale => {
  const gives = tale.event(
    /^(?:give|hand|offer|pass|present)$/,
    one => tale.members(one.to).some(({ isAlive }) => isAlive) || one.where.some(({ how }) => how === 'to'),
  );
  if (!gives) return undefined;
  const by = tale
    .members(gives.by)
    .filter(one => one.named.kind === 'person')
    .slice(0, 1);
  // The receiver comes either from to, as in "gives her the crown", or from a phrase with to, as
  // in "gives the crown to her". Both are gathered, and the chosen giver is left out.
  const to = tale
    .members([...gives.to, ...gives.where.filter(({ how }) => how === 'to').map(({ id }) => id)])
    .filter(one => one.named.kind === 'person' && !by.includes(one))
    .slice(0, 1);
  // The name must match the list of keepsakes exactly, so a loaf of bread ends the search two
  // lines on.
  const what = tale.members(gives.what).find(one => !one.isAlive && GIFTS.test(one.name));
  if (!by.length || !to.length || !what || by[0]!.ids.length + to[0]!.ids.length > 2) return undefined;
  // Taking off the crown is told as well, but only when it is the very thing that is given.
  const own = tale.events.filter(
    one => one === gives || (/^(?:take|remove|lift|pull)$/.test(one.verb) && one.what.includes(what.named.id)),
  );
  return {
    as: 'gift',
    by,
    to,
    what,
    tells: own,
    place: /dungeon/.test(tale.tale.where.place ?? '') ? 'forest' : undefined,
    hour: 'dusk',
  };
};

/** "Runs across the field to a wounded man." */
export const succour: Find = tale => {
  const hurt = tale.alive.find(
    one =>
      one.named.kind === 'person' &&
      one.named.qualities.some(word => /^(?:wounded|injured|dying|fallen|hurt|bleeding|unconscious)$/.test(word)),
  );
  // The wounded one must have a part in the event without acting: a man who crawls away himself is
  // nobody coming to his aid.
  const comes =
    hurt &&
    tale.event(
      /^(?:run|rush|crawl|hurry|walk|come|go|kneel|help|find|reach|carry|save)$/,
      one => isIn(one, hurt.named.id) && !one.by.includes(hurt.named.id),
    );
  const by = comes
    ? tale
        .members(comes.by)
        .filter(one => one.named.kind === 'person')
        .slice(0, 1)
    : [];
  if (!hurt || !comes || !by.length) return undefined;
  // Silence is told whoever it concerns, for the words alone decide; deeds of care count only if
  // the helper does them.
  const own = tale.events.filter(
    one =>
      one === comes ||
      /\b(?:quiet|silent|silence|still)\b/.test(one.told) ||
      (one.by.some(id => by[0]!.named.id === id) && /^(?:kneel|hold|bandage|help|look)$/.test(one.verb)),
  );
  // The place is a battlefield in any case, but isThere is true only if the text speaks of war, by
  // a word such as gun or trench or a year like 1916 or 1944.
  return {
    as: 'succour',
    by,
    to: [hurt],
    tells: own,
    draws: /^(?:gun|cannon|shell|bomb|mud|field|trench|bandage|battlefield|explosion)s?$/,
    place: 'battlefield',
    isThere: tale.says(/\b(?:war|guns?|battle\w*|trench\w*|191\d|194\d|shells?|bomb\w*)\b/i),
  };
};

/** "Two robots playing chess, one of them cheats." */
export const chess: Find = tale => {
  // The word chess anywhere in the event is enough, even if the game is not among its objects;
  // checkers and draughts have to be what is played.
  const plays = tale.event(
    /^(?:play|win|lose)$/,
    one => isWhat(tale, one, /^(?:chess|checkers|draughts|chess game|game of chess)$/) || /\bchess\b/.test(one.told),
  );
  const by = plays ? tale.members(plays.by).filter(one => one.isAlive) : [];
  const all = by.flatMap(one => one.ids);
  if (!plays || all.length !== 2) return undefined;
  return {
    as: 'chess',
    by,
    tells: [plays, ...tale.events.filter(one => /^(?:cheat|steal|trick|move|think)$/.test(one.verb))],
    draws: /^(?:chess|chessboard|board|piece|table|queen|pawn|checkers|one|robot)s?$/,
  };
};

/** "Dragon", and nothing else: it does what dragons do. */
export const roar: Find = tale => {
  const [one] = tale.alive;
  const isRoaring = tale.events.every(
    ({ verb, what }) =>
      /^(?:roar|breathe|rage|rise|wake|be|appear|spit|attack)$/.test(verb) &&
      !what.some(id => !/^(?:fire|flame)$/.test(tale.tale.told.named[id]!.noun)),
  );
  // One dragon, large and alone: a second living member, a group under one name or a height below
  // 1 ends it.
  if (
    !one ||
    tale.alive.length > 1 ||
    one.ids.length > 1 ||
    !/^(?:dragon|hydra)$/.test(one.name) ||
    one.high < 1 ||
    !isRoaring
  )
    return undefined;
  if (tale.says(/\b(?:sleep\w*|baby|tiny|egg|friendly|cute|sad)\b/i)) return undefined;
  return {
    as: 'roar',
    by: [one],
    tells: tale.events,
    draws: /^(?:fire|flame|smoke|breath|sky)s?$/,
    place: 'mountains',
  };
};
