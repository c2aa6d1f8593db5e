/*
 * Puts one or two people at the window of a bus or train when the text has them sit, look or dream
 * there. Words come first, then the verbs, then who is really on board; what fails on the way
 * gives undefined. Whoever is missed is kept out of the seats but still shown.
 */
import { everybody, isPerson, type Reader, seenIn } from '../reading';
import { drawnIn } from './reading';

/** On their way home, with their head in their hand. */

const RIDE = /\b(?:bus|train|tram|metro|subway|coach|underground)\b/i;
const SITS =
  /^(?:look|stare|lean|sit|rest|watch|gaze|listen|wait|think|dream|be|have|rain|wear|miss|ride|travel|drive|pass|smile|stay|draw|sleep|doze|cry|fall|remember|hear|write|read|snow|sing|hum)$/;
/** "A girl with headphones looks out of the window of the bus, it rains." */
const windowseat: Reader = reading => {
  if (
    !reading.says(RIDE) ||
    !reading.says(/\b(?:windows?|glass|headphones?|earphones?|earbuds?|asleep|sleeps?|sleepy|diary|writes?|reads?)\b/i)
  )
    return undefined;
  if (reading.says(/\b(?:platform|station|outside|waves?|driver|drives?|robber\w*|roof|late|jumps?)\b/i))
    return undefined;
  if (reading.events.some(one => !SITS.test(one.verb))) return undefined;
  // Whom somebody misses isn't there.
  const away = reading.events.filter(({ verb }) => verb === 'miss').flatMap(({ what }) => what);
  // `away` holds what the text names, `gone` the cast behind it. The seats are compared with
  // `gone`, while `shows` below takes `away`.
  const gone = reading.members(away).flatMap(({ ids }) => ids);
  const by = everybody(reading).filter(id => !gone.includes(id));
  if (
    !by.length ||
    by.length > 2 ||
    !by.every(isPerson(reading)) ||
    by.some(id => reading.company.cast[id]!.look?.described?.beast)
  )
    return undefined;
  const found = drawnIn(
    reading,
    /headphone|earphone|window$|bus$|train$|^(?:tram|metro|subway|coach|glass|rain|raindrop|drop|light|city light|city|heart|someone|person|music|song|night|seat|street|town|landscape|stop|bus stop|diary|book|notebook|letter|snow|outside)$/,
    by,
  );
  // `shows` has to follow the spread of `found`, or those who are missed would be overwritten. A
  // train gets the place `bus` as well.
  return {
    pose: 'windowseat',
    by: by.slice(0, 1),
    to: by.slice(1),
    ...found,
    shows: [...found.shows, ...away],
    events: seenIn(reading, SITS),
    hour: reading.says(/\b(?:lofi|night|rain\w*|lights?)\b/i) ? 'night' : undefined,
    place: 'bus',
    isFixed: true,
    isAlone: true,
    isWhole: true,
  };
};

export const rides: readonly Reader[] = [windowseat];
