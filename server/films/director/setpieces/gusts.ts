/*
 * Recognises two small scenes in a reading, a sneeze that sends things flying and somebody
 * counting money, and describes each as a pose with its doers, targets and props. Both readers
 * work alike: they look for the key event, return undefined as soon as a condition fails, and
 * build the result only after that.
 */
import { castOf, idsOf, isAlive, type Reader } from './reading';

/** A sneeze that everything flies from, and who counts his gold. */

export const sneezed: Reader = reading => {
  const sneezes = reading.event(/^sneeze$/, one => one.by.length > 0);
  if (!sneezes) return undefined;
  const [one] = reading.members(sneezes.by).filter(each => each.isAlive);
  const flies = reading.event(
    /^(?:fly|blow|fall|go|tumble|lose|collapse|scatter|explode|land|jump|vanish|disappear|wake)$/,
  );
  if (!one || one.ids.length > 1 || one.name === 'dragon' || !flies) return undefined;
  // Living ones and things may fly, but neither the sneezer nor a shelf or table. The last filter
  // compares cast ids, so it also drops anything that shares an id with the sneezer.
  const gone = castOf(
    reading,
    reading.told.named
      .filter(
        each =>
          !sneezes.by.includes(each.id) &&
          (isAlive(each) || each.kind === 'thing') &&
          !/shelf|table|shelves/.test(each.noun),
      )
      .map(({ id }) => id),
  ).filter(id => !one.ids.includes(id));
  // At most six go flying. A seventh isn't kept out of drawn, which leaves out just the sneezer
  // and those six.
  return {
    pose: 'sneezed',
    by: idsOf([one]),
    to: gone.slice(0, 6),
    drawn: castOf(
      reading,
      reading.told.named.map(({ id }) => id),
    ).filter(id => !one.ids.includes(id) && !gone.slice(0, 6).includes(id)),
    events: reading.events,
    shows: reading.called(/^(?:village|town|house|city|shelf|shelves|table|everything|nose|hay|pepper|flower)s?$/),
  };
};

/** "A goblin king counts his gold." */
export const counting: Reader = reading => {
  const counts = reading.event(/^(?:count|hoard|admire|polish)$/);
  if (!counts || !reading.says(/\b(?:gold|coins?|money|treasure|silver)\b/i)) return undefined;
  const [one] = reading.members(counts.by).filter(each => each.isAlive);
  // Anybody else alive in the wish refuses the scene, so a king counting beside his queen isn't
  // taken.
  if (!one || one.ids.length > 1 || one.name === 'dragon' || reading.alive.length > 1) return undefined;
  return {
    pose: 'counting',
    by: idsOf([one]),
    drawn: idsOf(reading.all.filter(each => each !== one)),
    events: reading.events,
    shows: reading.called(/^(?:gold|coin|money|treasure|silver|table|pile|heap|night)s?$/),
    place: 'castle hall',
  };
};
