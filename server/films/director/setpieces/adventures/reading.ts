import type { Reading } from '../reading';

/** Whoever does it, and nobody in a crowd. */
export const people = (reading: Reading, ids: readonly number[]) =>
  reading.members(ids).filter(one => one.isAlive && one.named.kind !== 'part');

const CROWD =
  /^(?:everybody|everyone|nobody|no one|crowd|people|audience|spectator|public|fan|police|cop|policeman|officer|passer-?by|onlooker|neighbou?r|farmer|trailer|teaser)s?$/;
/** Whom it is about: one of them at least, and nobody who only looks on. */
export const heroesOf = (reading: Reading) =>
  reading.alive.filter(
    ({ named, ids }) =>
      ids.length > 0 &&
      named.kind !== 'part' &&
      !CROWD.test(named.noun) &&
      // "People scream"
      !(named.noun === 'person' && ids.length > 2) &&
      !isGiven(reading, named.id),
  );
/** "For his girlfriend": it is for her, and she isn't there. */
const isGiven = ({ events }: Reading, id: number) => {
  const told = events.filter(
    ({ by, what, to, where }) => [...by, ...what, ...to].includes(id) || where.some(one => one.id === id),
  );
  return (
    told.length > 0 &&
    told.every(
      ({ by, what, to, where }) =>
        ![...by, ...what, ...to].includes(id) && where.every(one => one.id !== id || one.how === 'for'),
    )
  );
};
