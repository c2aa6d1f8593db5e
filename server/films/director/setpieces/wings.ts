/*
 * Stages a winged creature that settles on a building, and a dragon that fears something small.
 * Both readers first look for a single such creature among the living, then test the wording, and
 * return undefined as soon as one condition fails. The first needs an event in which the creature
 * itself lands; the second goes by the words for fear alone.
 */
import { castOf, idsOf, type Reader, seenIn } from './reading';

/** Dragons among us: on a roof, and before a butterfly. */

const BUILT =
  /^(?:school|house|church|tower|castle|supermarket|hospital|office|library|bank|hotel|museum|home|building|roof|rooftop|town hall|cottage|kindergarten|university)$/;
/** "A dragon lands on the roof of my school, and everybody runs out." */
export const perching: Reader = reading => {
  const dragon = reading.alive.find(
    ({ name, ids }) => /^(?:dragon|griffin|pterodactyl|eagle)$/.test(name) && ids.length === 1,
  );
  // The creature must be the doer, so that somebody else who sits or falls does not pass for its
  // landing.
  const lands =
    dragon &&
    reading.event(/^(?:land|sit|perch|stand|crash|come|fall|settle)$/, one => one.by.includes(dragon.named.id));
  // Up to two words fit in between, as in "on the big old roof".
  if (
    !lands ||
    !reading.says(
      /\b(?:on|onto) (?:the|an?|my|our|his|her|their) (?:\w+ ){0,2}(?:roof|rooftop|school|house|church|hospital|office|library|castle|supermarket|building)\b/i,
    )
  )
    return undefined;
  const others = reading.alive.filter(each => each !== dragon && each.named.kind === 'person');
  return {
    pose: 'perching',
    by: dragon.ids,
    to: idsOf(others).slice(0, 6),
    drawn: castOf(
      reading,
      reading.told.named
        .filter(({ id }) => id !== dragon.named.id && !others.some(one => one.named.id === id))
        .map(({ id }) => id),
    ),
    events: [lands, ...seenIn(reading, /^(?:run|flee|escape|leave|come|scream|roar|panic|go|cheer|look|wave)$/)],
    shows: [
      ...reading.called(BUILT),
      ...reading.called(/^(?:everybody|everyone|people|kid|child|student|pupil|teacher)s?$/),
    ],
    place: 'meadow',
    isFixed: true,
  };
};

/** "A dragon that is afraid of a butterfly." */
export const timid: Reader = reading => {
  const dragon = reading.alive.find(({ name, ids }) => name === 'dragon' && ids.length === 1);
  if (
    !dragon ||
    !reading.says(/\b(?:scared|afraid|terrified|frightened|petrified|fears?|runs? away from|hid(?:es|ing) from)\b/i)
  )
    return undefined;
  // Things count here as well as the living: exactly one other may be there, single and no higher
  // than 0.5, or the contrast of big and small is lost.
  const others = reading.all.filter(each => each !== dragon);
  const [small] = others;
  if (!small || others.length > 1 || small.high > 0.5 || small.ids.length > 1) return undefined;
  return {
    pose: 'timid',
    by: dragon.ids,
    to: small.ids,
    events: seenIn(
      reading,
      /^(?:be|fear|scare|frighten|run|hide|flee|tremble|shake|scream|fly|look|see|land|sit|come|get)$/,
    ),
    shows: reading.called(/^(?:fear|lol|tree|rock)$/),
    place: 'mountains',
  };
};
