import { idsOf, type Reader } from '../reading';
import { isAll, people } from './reading';

/** What is found on the moon, out of a window and under a ship. */

/** "An astronaut finds a door on the moon, and opens it." */
export const moonfind: Reader = reading => {
  const finds = reading.event(/^(?:find|discover|open|see|notice|spot)$/, one => people(reading, one.by).length === 1);
  if (!finds || !reading.says(/\bon (?:the |a |an )?(?:\w+ )?moon\b/i)) return undefined;
  const [one] = people(reading, finds.by);
  const thing = reading
    // "A phone ringing on the moon": that rings, and is found.
    .members([...finds.what, ...reading.events.flatMap(({ by }) => by)])
    .find(
      other =>
        other.named.kind === 'thing' && other.ids.length === 1 && !/^(?:moon|earth|helmet)$/.test(other.named.noun),
    );
  if (
    one?.ids.length !== 1 ||
    !thing ||
    reading.alive.some(other => other !== one && other !== thing && other.named.kind !== 'part') ||
    !isAll(
      reading,
      [finds],
      /^(?:open|stand|find|walk|go|be|look|knock|step|see|approach|touch|glow|discover|lie|ring|shine|wave|bark|sing|pick)$/,
    )
  )
    return undefined;
  return {
    pose: 'moonfind',
    by: idsOf([one]),
    what: thing.ids[0],
    events: reading.events,
    shows: reading.called(/^(?:moon|earth|light|star|space)s?$/),
    place: 'moon',
    isFixed: true,
  };
};

/** "Train going through snow, view from the window, cosy." */
export const compartment: Reader = reading => {
  const train = reading.named(/^(?:(?:night |steam |old )?train|compartment|sleeper)$/);
  if (
    !train ||
    !reading.says(/\bwindows?\b/i) ||
    reading.says(/\b(?:platform|hand against|sea|whales?|station|dragon|subway|space)\b/i)
  )
    return undefined;
  const all = reading.alive.filter(({ named }) => named.kind !== 'part');
  if (all.length > 1 || all.some(({ ids, named }) => ids.length !== 1 || named.kind !== 'person')) return undefined;
  if (
    !isAll(
      reading,
      [],
      /^(?:go|look|sit|read|pass|travel|drive|ride|sleep|watch|rain|snow|fall|be|fly|drink|run|lean|gaze|stare|see|move|rush|smile|dream|steam)$/,
    )
  )
    return undefined;
  return {
    pose: 'compartment',
    by: idsOf(all),
    events: reading.events,
    shows: reading.told.named.filter(({ kind }) => kind !== 'person').map(({ id }) => id),
    place: 'train',
    isFixed: true,
  };
};

/** "A kraken pulls down a ship." */
export const kraken: Reader = reading => {
  const beast = reading.named(/^(?:kraken|(?:giant |huge )?(?:octopus|squid)|tentacle)$/);
  const ship = reading.named(/^(?:(?:pirate |sailing |old )?ship|galleon|frigate|boat)$/);
  if (!beast || !ship || (beast.noun !== 'kraken' && !reading.says(/\b(?:giant|huge|enormous|kraken|gigantic)\b/i)))
    return undefined;
  if (
    reading.alive.some(({ named }) => named.kind === 'person') ||
    !isAll(
      reading,
      [],
      /^(?:pull|drag|attack|sink|rise|wrap|crush|come|grab|take|swallow|eat|destroy|be|hold|go|fight|emerge|seize|break)$/,
    )
  )
    return undefined;
  return {
    pose: 'kraken',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'sea',
    isFixed: true,
    hour: 'night',
  };
};

/** "The ship hits the iceberg." */
export const iceberg: Reader = reading => {
  const ship =
    reading.named(/^(?:(?:cruise |big |huge |steam ?|ocean )?(?:ship|liner|steamer)|titanic|boat)$/) ??
    reading.named(/titanic/i);
  if (
    !ship ||
    !reading.says(/\bicebergs?\b/i) ||
    reading.alive.some(({ named }) => named.kind !== 'part' && named.id !== ship.id)
  )
    return undefined;
  if (
    !reading.event(/^(?:hit|strike|crash|ram|run|sink|collide|smash|scrape|meet)$/) ||
    !isAll(reading, [], /^(?:hit|strike|crash|ram|run|sink|collide|smash|scrape|meet|be|sail|break|go|see|tilt)$/)
  )
    return undefined;
  return {
    pose: 'iceberg',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'sea',
    isFixed: true,
    hour: 'night',
  };
};
