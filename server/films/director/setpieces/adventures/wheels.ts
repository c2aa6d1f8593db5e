import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** Whoever rides a motorbike or drives a tractor, for those who love both. */

const BIKES = /\b(?:motor ?bikes?|motor ?cycles?|motorbiking|harley|side ?cars?|motorcyclists?|bikers?|vespa)\b/i;
/** "Grandma on a motorbike overtakes the police", "a motorbike races through a neon city". */
export const motorride: Reader = reading => {
  if (!reading.says(BIKES)) return undefined;
  const all = heroesOf(reading).filter(({ named }) => !/^(?:drone|biker gang|gang)s?$/.test(named.noun));
  // "A dog in a sidecar, and grandpa drives": people do that.
  const ids = idsOf([...all].sort((a, b) => Number(b.named.kind === 'person') - Number(a.named.kind === 'person')));
  const passes = reading.event(/^(?:overtake|pass|outrun|chase|race|beat)$/);
  const rival = reading
    .members(passes?.what ?? [])
    .find(({ named, ids: own }) => named.kind === 'thing' && own.length > 0 && !/police|bike|cycle/.test(named.name));
  // Whoever rides away is seen from behind.
  if (reading.event(/^(?:ride|drive)$/, ({ told }) => /\b(?:away|off)\b/i.test(told))) return undefined;
  // Who falls off, repairs or only washes it has another picture.
  if (
    (ids.length > 3 && !reading.says(/\bgangs?\b/i)) ||
    reading.event(/^(?:fall|repair|fix|wash|clean|push|sell|buy|park|jump|crash|break|explode|paint|steal)$/)
  )
    return undefined;
  return {
    pose: 'motorride',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    // "Overtaking a ferrari": that falls back.
    what: rival?.ids[0],
    events: seenIn(
      reading,
      /^(?:ride|drive|race|speed|go|overtake|pass|wave|laugh|chase|follow|pursue|flee|escape|fly|scream|wear|have|hold|be|smile|cheer|zoom|rush|roar|blow|burn|sit|travel|cruise|explode|leave|get|knock|tip|hit|smash|scatter|drift)$/,
    ),
    shows: [
      ...(rival ? [rival.named.id] : []),
      ...reading.called(
        /^(?:motor ?bike|motor ?cycle|bike|harley|side ?car|sunglasses|sunglass|glass|shade|flame|fire|wind|hair|police|police car|cop|policeman|officer|siren|drone|orange|fruit|stall|market|stand|neon|city|neon city|light|rain|road|street|smoke|dust|night|chase|race|helmet|leather jacket|jacket|desert|goggle|fruit stand|gang|biker gang)s?$/,
      ),
    ],
    place: 'road',
    isFixed: reading.isAnywhere,
  };
};

/** "Big tractor! A red one going through mud", "ploughing, with seagulls behind it". */
export const tractoring: Reader = reading => {
  // "… and it finally starts": it was mended, and goes nowhere.
  if (!reading.says(/\btractors?\b/i) || (reading.isPart && reading.event(/^start$/))) return undefined;
  const isTractor = ({ noun, name }: { noun: string; name: string }) => /tractor/.test(noun) || /tractor/.test(name);
  const all = heroesOf(reading).filter(({ named }) => !isTractor(named));
  const people = all.filter(
    ({ named }) =>
      named.kind === 'person' && !/^(?:son|husband|boy|dad|father|grandson|nephew|kid|child)$/.test(named.noun),
  );
  const beasts = all.filter(({ named }) => named.kind === 'animal');
  const drivers = reading.alive.filter(({ named, ids }) => /^(?:farmer|driver)$/.test(named.noun) && ids.length > 0);
  const driver = drivers[0] ?? people[0];
  if (people.length > 2 || reading.event(/^(?:repair|fix|race|sell|buy|burn|explode|fall|steal|crash|break|paint)$/))
    return undefined;
  return {
    pose: 'tractoring',
    by: driver ? idsOf([driver]).slice(0, 1) : [],
    to: idsOf(beasts).slice(0, 2),
    events: seenIn(
      reading,
      /^(?:go|drive|plough|plow|come|pull|run|follow|fly|ride|roll|splash|get|be|love|want|cross|work|chase|wave|bark|bounce|move|harvest|pass|circle|carry|tow)$/,
    ),
    shows: reading.called(
      /^(?:.*tractor|one|mud|puddle|dirt|field|seagull|gull|bird|flock|crow|lane|farm|sunset|sun|plough|plow|furrow|earth|smoke|wheel|road|hill|meadow|farmer|son|husband|boy|trailer|hay|cart|straw)s?$/,
    ),
    place: 'field',
    isFixed: reading.isAnywhere,
  };
};

/** "A big yellow digger fills a truck." */
export const digging: Reader = reading => {
  if (!reading.says(/\b(?:diggers?|excavators?|backhoes?)\b/i)) return undefined;
  const all = heroesOf(reading).filter(
    ({ named }) => !/digger|excavator|backhoe|^(?:son|boy|kid|child|grandson|nephew|daughter)$/.test(`${named.noun}`),
  );
  const works = reading.event(/^(?:fall|break|steal|dance|sink|race|crash|explode)$/);
  if (works || all.flatMap(({ ids }) => ids).length > 1) return undefined;
  return {
    pose: 'digging',
    by: idsOf(all),
    events: seenIn(
      reading,
      /^(?:dig|scoop|fill|tip|load|lift|dump|drop|pour|work|put|move|love|want|be|shovel|pick|carry|like|empty|throw|drive|see)$/,
    ),
    shows: reading.called(
      /^(?:.*digger|excavator|backhoe|truck|lorry|dump truck|dumper|dirt|earth|sand|soil|mud|hole|stone|rock|shovel|bucket|construction site|building site|son|boy|grandson|nephew)s?$/,
    ),
    place: 'construction site',
    isFixed: reading.isAnywhere,
    hour: 'day',
  };
};
