import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** Whoever rides a motorbike or drives a tractor, for those who love both. */

const BIKES = /\b(?:motor ?bikes?|motor ?cycles?|motorbiking|harley|side ?cars?)\b/i;
/** "Grandma on a motorbike overtakes the police", "a motorbike races through a neon city". */
export const motorride: Reader = reading => {
  if (!reading.says(BIKES)) return undefined;
  const all = heroesOf(reading).filter(({ named }) => !/^(?:drone|biker gang|gang)s?$/.test(named.noun));
  const ids = idsOf(all);
  // Who falls off, repairs or only washes it has another picture.
  if (
    ids.length > 3 ||
    reading.event(/^(?:fall|repair|fix|wash|clean|push|sell|buy|park|jump|crash|break|explode|paint|steal)$/)
  )
    return undefined;
  return {
    pose: 'motorride',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    events: seenIn(
      reading,
      /^(?:ride|drive|race|speed|go|overtake|pass|wave|laugh|chase|follow|pursue|flee|escape|fly|scream|wear|have|hold|be|smile|cheer|zoom|rush|roar|blow|burn|sit|travel|cruise|explode|leave|get)$/,
    ),
    shows: reading.called(
      /^(?:motor ?bike|motor ?cycle|bike|harley|side ?car|sunglasses|sunglass|glass|shade|flame|fire|wind|hair|police|police car|cop|policeman|officer|siren|drone|orange|fruit|stall|market|stand|neon|city|neon city|light|rain|road|street|smoke|dust|night|chase|race|helmet|leather jacket|jacket|desert)s?$/,
    ),
    place: 'road',
    isFixed: reading.isAnywhere,
  };
};
