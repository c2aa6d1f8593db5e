import { besides, type Found, idsOf, isAll, isIn, type Reader, type Reading } from './reading';

/** How somebody gets up there. */

/** "Flying over my school", "a girl on a dragon above the city". */
export const aloft: Reader = reading => {
  const flies = reading.event(/^(?:fly|soar|glide|ride|float|sail|swoop|travel|hover|race|swim|drift)$/, one =>
    one.where.some(({ how, id }) => /^(?:over|above|across|high above|high over)$/.test(how) && isLand(reading, id)),
  );
  if (!flies) return reading.events.length ? undefined : hung(reading);
  // Who sails across a pond is on it.
  const isAfloat = /^(?:sail|swim|drift|float)$/.test(flies.verb);
  if (isAfloat && /\b(?:pond|lake|river|sea|ocean|pool|puddle|bay|canal|stream)\b/i.test(flies.told)) return undefined;
  // Below the sea there is no sky.
  if (/\bunder ?(?:water|sea|the sea)\b/i.test(reading.text)) return undefined;
  // Whoever lets go of it looks after it.
  if (reading.events.some(one => (one.verb === 'let' && one.particle === 'go') || /^(?:release|lose)$/.test(one.verb)))
    return undefined;
  // A crow that steals a ring is more than a crow in the air.
  if (reading.event(/^(?:steal|snatch|grab)$/)) return undefined;
  const by = reading.members(flies.by).filter(one => one.isAlive || AIRCRAFT.test(one.name));
  if (!by.length) return undefined;
  const on = flies.where.find(({ how }) => /^(?:on|in|astride|aboard|by)$/.test(how))?.id;
  const [mount] = reading.members([...flies.what, ...(on === undefined ? [] : [on])]).filter(one => !by.includes(one));
  // "Two friends in a balloon fly": without it they would fall.
  const isAboard = by.some(({ named }) =>
    named.bonds.some(
      ({ how, id }) => /^(?:in|on|aboard)$/.test(how) && reading.members([id]).some(one => AIRCRAFT.test(one.name)),
    ),
  );
  if (!mount && isAboard) return undefined;
  return {
    pose: 'aloft',
    by: idsOf(by),
    mount: mount?.ids[0],
    events: besides(reading, [flies], /^(?:wave|laugh|smile|cheer|look|hold|shout|scream|ride|sit)$/),
    shows: reading.called(BELOW),
    hour: 'day',
  };
};
/** "A boy on a flying carpet above the desert": nobody has to say that they fly. */
function hung(reading: Reading): Found | undefined {
  const [one] = reading.alive;
  if (!one || reading.alive.length > 2) return undefined;
  const bonds = [one, ...reading.all].flatMap(({ named }) => named.bonds);
  const mount = reading.all.find(
    other => other !== one && one.named.bonds.some(({ how, id }) => how === 'on' && id === other.named.id),
  );
  const isOver = bonds.some(({ how, id }) => /^(?:over|above)$/.test(how) && isLand(reading, id));
  const flies = AIRCRAFT.test(mount?.name ?? '') || WINGED.test(mount?.name ?? one.name);
  return isOver && flies
    ? { pose: 'aloft', by: idsOf([one]), mount: mount?.ids[0], events: [], shows: reading.called(BELOW), hour: 'day' }
    : undefined;
}
/** What one sees from up there, by `takes/setpieces`. */
const BELOW =
  /^(?:sea|ocean|wave|island|lake|harbou?r|coast|desert|dune|mountain|alp|peak|forest|jungle|wood|tree|city|cities|town|village|street|road|house|home|roof|rooftop|world|land|field|meadow|school|castle|church|lighthouse|palace|hospital|temple|windmill|farm|pyramid|tower|volcano|ship|mansion|stadium|cloud|sky|air|sun|sunset|sunrise|moon|star|wind|everybody|everyone|people)s?$/;
const WINGED = /^(?:dragon|griffin|pegasus|phoenix|eagle|owl|swan|goose|raven|stork)$/;
const AIRCRAFT = /^(?:flyingcarpet|broom|airplane|biplane|airship|airballoon|helicopter|ufo|balloons?|parachute)$/;
const isLand = (reading: Reading, id: number) => {
  const one = reading.told.named[id]!;
  return one.kind === 'place' || LANDS.test(one.noun);
};
const LANDS = /^(?:house|roof|rooftop|tree|cloud|field|river|wave|pyramid|island|people|world|skyscraper)$/;

/** "Jumps over the rainbow", as cows do over the moon. */
export const overbow: Reader = reading => {
  const leap = reading.event(/^(?:jump|hop|leap|fly|gallop|bound|vault|run)$/, one => {
    const over = reading.at(one, /^(?:over|across|above)$/);
    return over !== undefined && /^(?:rainbow|moon)$/.test(over.noun);
  });
  const by = leap ? reading.members(leap.by).filter(one => one.isAlive) : [];
  if (!leap || !by.length) return undefined;
  const to = reading.alive.filter(one => !by.includes(one) && one.named.kind === 'person');
  return {
    pose: 'overbow',
    by: idsOf(by.slice(0, 1)),
    to: idsOf(to),
    events: [leap],
    shows: reading.called(/^(?:rainbow|moon|cloud|sky|star)s?$/),
    hour: 'day',
  };
};

const STAIRS = /^(?:staircase|stairs?|stairway|steps?|ladder)$/;
/** "A staircase into the clouds", and who climbs it. */
export const stairway: Reader = reading => {
  const stairs = reading.named(STAIRS);
  if (
    !stairs ||
    !reading.says(
      /\b(?:in(?:to)?|to|towards?|through|up to|reach\w*|above) (?:the )?(?:clouds?|sky|heavens?|stars|moon)\b/i,
    )
  )
    return undefined;
  const by = reading.alive.filter(one => one.named.kind !== 'part').slice(0, 1);
  const held = reading.all.find(
    one =>
      !one.isAlive &&
      one.named.id !== stairs.id &&
      one.high < 0.6 &&
      !/cloud|stair|p[ya]jama|sky|star|moon/.test(one.named.noun),
  );
  return {
    pose: 'stairway',
    by: idsOf(by),
    what: (by.length ? held : undefined)?.ids[0],
    events: reading.events.filter(
      one => isIn(one, stairs.id) || /^(?:climb|go|walk|run|lead|carry|hold|disappear)$/.test(one.verb),
    ),
    shows: reading.called(
      /^(?:staircase|stair|stairway|step|ladder|cloud|sky|heaven|star|moon|light|pyjama|pajama)s?$/,
    ),
    hour: 'dawn',
  };
};

/** "Walks away into the fog and does not look back": how many a story ends. */
export const away: Reader = reading => {
  const goes = reading.event(
    /^(?:walk|stride|wander|go|march|limp|stroll|disappear|vanish|step)$/,
    one =>
      (one.particle === 'away' ||
        /\b(?:away|off|into the (?:\w+ )?(?:sunset|sunrise|distance|fog|mist|light|horizon|desert|night|storm|snow|darkness|dark|forest|woods))\b/i.test(
          one.told,
        )) &&
      !/\b(?:from (?:him|her|them|it)|with)\b/i.test(one.told),
  );
  const by = goes ? reading.members(goes.by).filter(one => one.isAlive && one.named.kind === 'person') : [];
  // Whatever else happens there would be lost.
  const isSky = ({ by: ids }: (typeof reading.events)[number]) =>
    ids.length > 0 && ids.every(id => /^(?:sun|moon|sky|star|light)$/.test(reading.told.named[id]!.noun));
  const own = reading.events.filter(one => one === goes || isSky(one));
  if (
    reading.isPart ||
    !goes ||
    !by.length ||
    reading.alive.length > by.length ||
    !isAll(reading, own, /^(?:look|turn|smile|fall|hold)$/)
  )
    return undefined;
  // Hand in hand are two.
  const isPair = /\b(?:hand in hand|holding hands)\b/i.test(reading.text);
  return {
    pose: 'away',
    by: idsOf(by).slice(0, isPair ? 2 : undefined),
    events: own,
    shows: reading.called(/^(?:sun|sunset|sunrise|distance|horizon|light|fog|mist|end|story|road|hand)s?$/),
  };
};

/** "A wolf with blue eyes walks through the snow": in the end one sees them. */
export const prowl: Reader = reading => {
  const [one] = reading.alive;
  const goes = reading.event(/^(?:walk|go|run|prowl|creep|stalk|stride|wander|come|trot|gallop|move|pad)$/);
  const hasEyes = reading.told.named.some(
    ({ noun, kind }) => kind === 'part' && /^(?:eye|face|mane|horn|tooth|fang)$/.test(noun),
  );
  if (
    !one ||
    reading.alive.length > 1 ||
    one.ids.length > 1 ||
    one.named.kind !== 'animal' ||
    one.high < 0.4 ||
    !hasEyes
  )
    return undefined;
  if (reading.events.length > (goes ? 1 : 0)) return undefined;
  return { pose: 'prowl', by: idsOf([one]), events: goes ? [goes] : [] };
};
