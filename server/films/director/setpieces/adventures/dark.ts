/*
 * Reads scenes lit by something small: a smoke under a street lamp, or a match that shows what is
 * in the dark. Both readers start from the event of lighting, ask for a single person behind it
 * and then check what else happens. LAMP keeps them apart: one needs such a lamp and the other
 * refuses it, so no reading can give both.
 */
import { idsOf, isAll, isIn, type Reader, type Reading } from '../reading';
import { people } from './reading';

/** What a match shows. */

const SMOKES = /^(?:cigarette|cigar|cigarillo|pipe|match|matchstick|lighter|smoke)$/;
const LAMP =
  /\bunder (?:an? |the )(?:\w+ )?(?:lantern|lamp)\b|\b(?:street ?(?:lamp|light|lantern)|lamp ?post|lantern post|gas ?(?:lamp|light))s?\b/i;
/**
 * Smoking needs no object, since the verb says enough. The other verbs need something from SMOKES,
 * so "lights a candle" is not found here.
 */
const kindles = (reading: Reading) =>
  reading.event(
    /^(?:light|strike|smoke|ignite|puff|burn|kindle)$/,
    ({ verb, what, by }) =>
      people(reading, by).length === 1 &&
      (verb === 'smoke' || what.some(id => SMOKES.test(reading.told.named[id]!.noun))),
  );

/** "A detective lights a cigarette under a street lamp." */
export const streetlit: Reader = reading => {
  const lights = kindles(reading);
  if (!lights || !reading.says(LAMP)) return undefined;
  // There is exactly one member here, because kindles asks for that. That member may still have
  // several ids, which is refused below.
  const [one] = people(reading, lights.by);
  const others = reading.alive.filter(other => other !== one && other.named.kind !== 'part');
  if (
    one!.ids.length > 1 ||
    others.length > 1 ||
    !isAll(
      reading,
      [lights],
      /^(?:walk|leave|go|look|stand|lean|wait|rain|fall|smoke|pour|light|disappear|vanish|blow)$/,
    )
  )
    return undefined;
  return {
    pose: 'streetlit',
    by: idsOf([one!]),
    to: idsOf(others),
    events: reading.events,
    shows: reading.called(
      /^(?:cigarette|cigar|pipe|match|lighter|smoke|fog|lamp|lantern|streetlamp|lamppost|streetlight|light|window|rain|fog|mist|street|puddle)s?$/,
    ),
    place: 'street',
    hour: 'night',
    isFixed: reading.isAnywhere,
  };
};

/** "He lights a match in the cellar and sees footprints." */
export const matchlit: Reader = reading => {
  const lights = reading.event(/^(?:light|strike|ignite)$/, ({ what }) =>
    what.some(id => /^(?:match|matchstick|lighter|candle)$/.test(reading.told.named[id]!.noun)),
  );
  // The seeing must be another event than the lighting. "Be" and "stand" count too, as in "he
  // lights a match, and a man stands there".
  const sees =
    lights &&
    reading.event(/^(?:see|notice|find|discover|realize|realise|spot|appear|be|stand|look)$/, one => one !== lights);
  // The word "match" is itself in the list, so a match needs no dark place to be told. A candle or
  // a lighter does.
  if (
    !lights ||
    !sees ||
    reading.says(LAMP) ||
    !reading.says(/\b(?:dark\w*|cellar|cave|tomb|crypt|alley|basement|attic|tunnel|night|black|match)\b/i)
  )
    return undefined;
  const [one] = people(reading, lights.by);
  if (
    one?.ids.length !== 1 ||
    !isAll(reading, [lights, sees], /^(?:see|be|appear|stand|look|stare|watch|smile|grin|stop|end)$/)
  )
    return undefined;
  const to = reading.all.filter(
    other =>
      other !== one &&
      !isIn(lights, other.named.id) &&
      other.named.kind !== 'part' &&
      !/^(?:coat|hat|dust|cellar|room)$/.test(other.named.noun),
  );
  // The match shows one thing: the first id of the first candidate. If there is no candidate, to
  // stays empty.
  return {
    pose: 'matchlit',
    by: idsOf([one]),
    to: idsOf(to.slice(0, 1)).slice(0, 1),
    events: reading.events,
    shows: reading.called(
      /^(?:match|matchstick|lighter|candle|flame|light|dust|footprint|footstep|track|body|corpse|shadow|dark|darkness|wall|floor|street|middle|face|man|somebody|someone)s?$/,
    ),
    hour: 'night',
  };
};
