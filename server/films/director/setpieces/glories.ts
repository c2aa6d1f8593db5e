/*
 * Stages deeds worth telling: planting a flag, giving a precious thing, helping the wounded, a
 * game of chess and a dragon's roar. A reader usually finds its central event first, takes the
 * actors from that event's doers and receivers, then gathers the events that belong to it. Where
 * an actor or the central event is missing, it returns undefined. Members carry several cast ids
 * when a word means more than one, which is why some readers count ids and not members.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { idsOf, isIn, type Reader, type Reading } from './reading';

/** What somebody does that others tell of. */

/** "An astronaut plants a flag on the moon." */
export const flag: Reader = reading => {
  // The flag has to be the object of the event; one that merely flies nearby doesn't count.
  const plants = reading.event(/^(?:plant|put|place|raise|stick|set|hoist|ram)$/, one => isWhat(reading, one, /flag$/));
  const by = plants
    ? reading
        .members(plants.by)
        .filter(one => one.isAlive)
        .slice(0, 1)
    : [];
  if (!plants || !by.length) return undefined;
  const greets = reading.events.filter(one => one !== plants && /^(?:wave|salute|cheer|smile|greet)$/.test(one.verb));
  const what = reading.members(plants.what)[0];
  // "But the flag is a sock."
  const isOther = reading.says(/\bflags?\b(?: \w+)? (?:is|are|turns out)\b|\binstead of\b/i);
  // The first thing that isn't flag, pole or sky stands in for the flag, so a sock ends up in
  // `to`. In the ordinary case `to` is empty.
  const other = isOther
    ? reading.all.find(
        ({ named }) => named.kind === 'thing' && !/^(?:flag|moon|earth|pole|star|mars)$/.test(named.noun),
      )
    : undefined;
  return {
    pose: 'flag',
    by: idsOf(by),
    to: other ? idsOf([other]).slice(0, 1) : [],
    what: what?.ids[0],
    events: [plants, ...greets],
    shows: reading.called(/^(?:flag|earth|moon|pole|star)s?$/),
    place: 'mountains',
    isFixed: reading.isAnywhere,
  };
};
/**
 * Looks at direct objects only. Shared by flag and chess.
 */
const isWhat = (reading: Reading, event: Event, noun: RegExp) =>
  event.what.some(id => noun.test(reading.told.named[id]!.noun));

/** What is given once in a life; bread and letters change hands every day. */
const GIFTS =
  /^(?:crown|diadem|tiara|ring|necklace|locket|amulet|pendant|rose|sword|heart|key|medal|orb|scepter|sceptre|pearl|gem|diamond|magicwand|feather|potion|flower|shell|dragonegg|goblet|shield)$/;

/** "Takes off his crown and gives it to her." */
export const gift: Reader = reading => {
  // Either a living receiver or a "to" will do for now. Whether a person is behind that "to" is
  // settled below.
  const gives = reading.event(
    /^(?:give|hand|offer|pass|present)$/,
    one => reading.members(one.to).some(({ isAlive }) => isAlive) || one.where.some(({ how }) => how === 'to'),
  );
  if (!gives) return undefined;
  const by = reading
    .members(gives.by)
    .filter(one => one.named.kind === 'person')
    .slice(0, 1);
  // Receivers come from both forms, "gives her the crown" and "gives the crown to her". The giver
  // is excluded, so nobody gives a present to themselves.
  const to = reading
    .members([...gives.to, ...gives.where.filter(({ how }) => how === 'to').map(({ id }) => id)])
    .filter(one => one.named.kind === 'person' && !by.includes(one))
    .slice(0, 1);
  const what = reading.members(gives.what).find(one => !one.isAlive && GIFTS.test(one.name));
  // Counts heads, not members: a king and twins make 1 + 2 = 3, which is more than the pose holds.
  if (!by.length || !to.length || !what || by[0]!.ids.length + to[0]!.ids.length > 2) return undefined;
  // Taking the crown off belongs to the gift if it is the same thing. Kneeling belongs to it only
  // when the giver kneels.
  const own = reading.events.filter(
    one =>
      one === gives ||
      /^(?:smile|blush|thank|accept|beam)$/.test(one.verb) ||
      (one.verb === 'kneel' && one.by.includes(by[0]!.named.id)) ||
      (/^(?:take|remove|lift|pull)$/.test(one.verb) && one.what.includes(what.named.id)),
  );
  // A place is suggested only for a story set in a dungeon, which moves to the forest; otherwise
  // it is left undefined.
  return {
    pose: 'gift',
    by: idsOf(by),
    to: idsOf(to),
    what: what?.ids[0],
    events: own,
    place: /dungeon/.test(reading.where.place ?? '') ? 'forest' : undefined,
    isFixed: reading.isAnywhere,
    hour: 'dusk',
  };
};

/** "Runs across the field to a wounded man." */
export const succour: Reader = reading => {
  // The wound is told as a quality of a person, as in "a wounded man". A story that only says he
  // falls isn't caught.
  const hurt = reading.alive.find(
    one =>
      one.named.kind === 'person' &&
      one.named.qualities.some(word => /^(?:wounded|injured|dying|fallen|hurt|bleeding|unconscious)$/.test(word)),
  );
  // The hurt one has to be in the event without being its doer. "The wounded man crawls home"
  // brings no helper and leads to undefined.
  const comes =
    hurt &&
    reading.event(
      /^(?:run|rush|crawl|hurry|walk|come|go|kneel|help|find|reach|carry|save)$/,
      one => isIn(one, hurt.named.id) && !one.by.includes(hurt.named.id),
    );
  const by = comes
    ? reading
        .members(comes.by)
        .filter(one => one.named.kind === 'person')
        .slice(0, 1)
    : [];
  if (!hurt || !comes || !by.length) return undefined;
  // An event told with quiet or silence belongs here whoever does it; kneeling, holding and
  // bandaging count only from the helper.
  const own = reading.events.filter(
    one =>
      one === comes ||
      /\b(?:quiet|silent|silence|still)\b/.test(one.told) ||
      (one.by.some(id => by[0]!.named.id === id) && /^(?:kneel|hold|bandage|help|look)$/.test(one.verb)),
  );
  // The battlefield is fixed if the story leaves the place open or speaks of war. A year such as
  // 1917 is enough, since it matches `191\d`.
  return {
    pose: 'succour',
    by: idsOf(by),
    to: idsOf([hurt]),
    events: own,
    shows: reading.called(/^(?:gun|cannon|shell|bomb|mud|field|trench|bandage|battlefield|explosion)s?$/),
    place: 'battlefield',
    isFixed: reading.isAnywhere || reading.says(/\b(?:war|guns?|battle\w*|trench\w*|191\d|194\d|shells?|bomb\w*)\b/i),
  };
};

/** "Two robots playing chess, one of them cheats." */
export const chess: Reader = reading => {
  // The game may be the object, or "chess" may stand anywhere in the event's own words.
  const plays = reading.event(
    /^(?:play|win|lose|cheat)$/,
    one => isWhat(reading, one, /^(?:chess|checkers|draughts|chess game|game of chess)$/) || /\bchess\b/.test(one.told),
  );
  // "Two chess players in a café: one moves the queen"
  const called = reading.alive.filter(({ named }) => /^chess ?player$/.test(named.name));
  const moves = called.length ? reading.event(/^(?:move|lean|sweat|play|think|sit)$/) : undefined;
  // Called players serve only when no game event was found. Otherwise the doers sit down together
  // with whoever follows "against" or "with".
  const players =
    !plays && moves
      ? called.slice(0, 1)
      : plays
        ? reading
            .members([
              ...plays.by,
              ...plays.where.filter(({ how }) => /^(?:against|with)$/.test(how)).map(({ id }) => id),
            ])
            .filter(one => one.isAlive)
        : [];
  // "Plays alone, and a kid sits down and makes a move"
  const sits = reading.event(
    /^(?:sit|join|make|move|play|come)$/,
    one => one !== plays && !one.by.some(id => plays?.by.includes(id)),
  );
  // A second player is sought only when there is a single one so far. The event must have no doer
  // in common with the game, or the player would join himself.
  const guests = players.length === 1 && sits ? reading.members(sits.by).filter(one => one.isAlive) : [];
  // "My grandpa cheats, and grandma sees it": she sits there, too.
  const isLone = players.length === 1 && players[0]!.ids.length === 1 && !guests.length;
  const others = isLone ? reading.alive.filter(one => !players.includes(one)) : [];
  const by = [...players, ...guests, ...others];
  const all = [...new Set(by.flatMap(one => one.ids))];
  const first = plays ?? moves;
  // The board has two seats. One player is accepted unless the text says "alone"; three or more
  // are refused.
  if (!first || !all.length || all.length > 2 || (all.length < 2 && /\balone\b/i.test(reading.text))) return undefined;
  // Whoever wins, or cheats, sits at the right.
  const wins = reading.event(/^(?:win|cheat|steal|push|knock|sweep|beat)$/);
  const winner = wins && reading.members(wins.by)[0]?.ids[0];
  // Order is seating here. With [3, 7] and 3 winning, the list is turned to [7, 3]; if 7 wins, it
  // stays as it is.
  return {
    pose: 'chess',
    by: winner !== undefined && all[0] === winner && all.length > 1 ? [...all].reverse() : all,
    events: [
      first,
      ...reading.events.filter(
        one =>
          one !== first &&
          /^(?:cheat|steal|trick|move|think|win|lose|laugh|smile|sit|join|make|come|sneeze|look|see|watch|let|push|knock|sweep|lean|sweat|beat)$/.test(
            one.verb,
          ),
      ),
    ],
    shows: reading.called(
      /^(?:chess|chessboard|board|piece|table|queen|pawn|checkers|one|move|autumn|man|bird|chess player|player|thing|everything)s?$/,
    ),
  };
};

/** "Dragon", and nothing else: it does what dragons do. */
export const roar: Reader = reading => {
  const [one] = reading.alive;
  // With no events `every` is true, so the bare word "Dragon" passes. An object other than fire
  // ends it: "attacks a knight" is not this scene.
  const isRoaring = reading.events.every(
    ({ verb, what }) =>
      /^(?:roar|breathe|rage|rise|wake|be|appear|spit|attack)$/.test(verb) &&
      !what.some(id => !/^(?:fire|flame)$/.test(reading.told.named[id]!.noun)),
  );
  // Exactly one living member with one id, and at least 1 high, so small dragons are left out.
  if (
    !one ||
    reading.alive.length > 1 ||
    one.ids.length > 1 ||
    !/^(?:dragon|hydra)$/.test(one.name) ||
    one.high < 1 ||
    !isRoaring
  )
    return undefined;
  // A sleeping, tiny or friendly dragon doesn't roar, however well the rest fits.
  if (reading.says(/\b(?:sleep\w*|baby|tiny|egg|friendly|cute|sad)\b/i)) return undefined;
  return {
    pose: 'roar',
    by: idsOf([one]),
    events: reading.events,
    shows: reading.called(/^(?:fire|flame|smoke|breath|sky)s?$/),
    place: 'mountains',
    isFixed: reading.isAnywhere,
  };
};
