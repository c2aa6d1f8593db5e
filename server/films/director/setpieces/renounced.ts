import type { Event } from '../../../../models/language/grammar/told';
import { castOf, idsOf, isIn, type Reader, seenIn } from './reading';

/** Whoever doesn't want to reign any longer. */

const PUTS = /^(?:put|place|set|lay|lie|drop|throw|toss|leave|give|hand|rest|hang|fling)$/;
const WORKS = /^(?:peel|cut|chop|slice|scrub|wash|clean|rinse)$/;
const GOES = /^(?:walk|go|leave|run|step|exit|stride|disappear|ride)$/;
const AROUND =
  /^(?:crown|tiara|throne|chair|seat|armchair|hall|room|table|kitchen table|head|potato|carrot|apple|onion|knife|peel|door|gate|palace|castle|dish|plate|cup|water|candle|candlelight|nobody|person|kitchen|floor|light)s?$/;

/** "The queen takes off her crown, puts it on the throne and walks away", "on the kitchen table and peels potatoes". */
export const renouncing: Reader = reading => {
  const crown = reading.named(/^(?:crown|tiara|diadem|coronet)$/);
  const has = (event: Event) =>
    crown !== undefined && isIn(event, crown.id) && event.by.length > 0 && !event.by.includes(crown.id);
  const works =
    reading.event(WORKS) ??
    (reading.says(/\b(?:do(?:es|ing)?|did) the (?:dishes|washing)\b/i) ? reading.events.at(-1) : undefined);
  // "Takes off her crown and does the dishes": it is beside her then.
  const puts =
    reading.event(PUTS, has) ?? (works && reading.says(/\btak\w+ off\b/i) ? reading.event(/^take$/, has) : undefined);
  if (!crown || !puts) return undefined;
  const [one] = reading.members(puts.by).filter(each => each.isAlive);
  if (!one || one.ids.length > 1 || one.named.kind !== 'person') return undefined;
  const spots = [
    ...puts.where.filter(({ how }) => /^(?:on|onto|upon|in|into|over|at|to)$/.test(how)).map(({ id }) => id),
    ...puts.to,
  ];
  const spot =
    spots.map(id => reading.told.named[id]!).find(each => each.id !== crown.id) ??
    (works && puts.verb === 'take' ? crown : undefined);
  if (!spot) return undefined;
  // "On the maid's head" is on her.
  const receiver = spot.kind === 'part' && spot.of !== undefined ? reading.told.named[spot.of]! : spot;
  const isHerself = one.named.id === receiver.id;
  const goes = reading.event(GOES, event => event.by.includes(one.named.id));
  const [other] = reading.members([receiver.id]);
  // Whoever gets it and is looked at for that has another picture.
  if (isHerself || (other?.isAlive && !goes)) return undefined;
  return {
    pose: works ? 'choring' : 'renouncing',
    by: one.ids,
    to: castOf(reading, [receiver.id]).slice(0, 1),
    what: castOf(reading, [crown.id])[0],
    drawn: idsOf(
      reading.all.filter(
        each =>
          !each.isAlive && AROUND.test(each.named.noun) && each.named.id !== receiver.id && each.named.id !== crown.id,
      ),
    ),
    events: [
      ...seenIn(
        reading,
        works
          ? /^(?:take|remove|pull|lift|put|place|set|lay|drop|leave|rest|peel|cut|chop|slice|scrub|wash|clean|rinse|do|sit|smile)$/
          : /^(?:take|remove|pull|lift|put|place|set|lay|drop|throw|toss|leave|give|hand|rest|hang|fling|walk|go|run|step|exit|stride|disappear|dare|follow|watch|look|turn|cry)$/,
      ),
      // "Nobody dares to follow her."
      ...reading.told.events.filter(({ isNot, by }) => isNot && !by.length),
    ],
    shows: reading.called(AROUND),
    place: works ? 'kitchen' : 'throne room',
    isFixed: works ? reading.isAnywhere : true,
  };
};
