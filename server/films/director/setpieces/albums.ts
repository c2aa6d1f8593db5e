/*
 * Finds family occasions in a wish: first steps, a wedding, a group photo, a thief in the kitchen,
 * a shower, a baby in somebody's arms. A reader looks for telling words or a fitting event,
 * settles who takes part, and gives undefined when something speaks against it. cradling,
 * photographed, caught and showering pass their events through besides and give up if isAll says
 * no; wedding and toddling take told.events as they are. `shows` keeps told ids, while the people
 * and `drawn` are places in the cast.
 */
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  doersOf,
  everybody,
  idOf,
  isAlive,
  isAll,
  isPerson,
  membersOf,
  notIn,
  type Reader,
} from './reading';

/** Days that families remember: who married, who was born, who was caught, and the photo of all of them. */

const BABY = /\b(?:baby|newborn|infant)\b/i;
/**
 * Somebody holds a baby. The baby becomes `what`, the thing held, and is kept out of `by`, `to`
 * and `drawn`, so it isn't there twice.
 */
const cradling: Reader = reading => {
  const { told, text } = reading;
  const baby = told.named.find(one => one.kind === 'person' && BABY.test(`${one.noun} ${one.told}`));
  const event = reading.event(
    /^(?:sing|rock|hold|cradle|hug|calm|kiss|lift|carry|soothe|hum|comfort|show|get|meet|see|feed)$/,
    one => doersOf(reading, one).length > 0,
  );
  if (
    !baby ||
    !event ||
    /\b(?:sofa|couch|doorstep|basket|bath|lemon|steps|monitor|crib|shark|dragon|wolf|elephant|stairs)\b/i.test(text)
  )
    return undefined;
  const child = castOf(reading, [baby.id]);
  const all = everybody(reading).filter(notIn(child));
  // The child is taken out of the doers. If the baby alone does the hugging, `by` is empty and
  // there is no cradling.
  const by = doersOf(reading, event).filter(notIn(child)).slice(0, 1);
  // One who holds and one beside them at most, and both have to be people. A baby without a place
  // in the cast also ends it.
  if (!by.length || all.length > 2 || !child.length || !all.every(isPerson(reading))) return undefined;
  const events = besides(
    reading,
    [event],
    /^(?:cry|sing|rock|hold|hum|smile|sleep|fall|calm|stop|be|look|slide|sink|faint|laugh|scream|kiss|whisper|dance|walk|weep|stand)$/,
  );
  if (!isAll(reading, events)) return undefined;
  const shows = told.named.filter(one => one.kind !== 'person' && one.kind !== 'place').map(idOf);
  return {
    pose: 'cradling',
    by,
    to: all.filter(notIn(by)),
    what: child[0],
    drawn: castOf(reading, shows).filter(notIn([...all, ...child])),
    shows,
    events,
    place: /\b(?:midwife|hospital|nurse|born)\b/i.test(text) ? 'hospital' : 'nursery',
  };
};

/** "Royal wedding, white doves, bells": whoever marries is there, named or not. */
const wedding: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\bweddings?\b|\b(?:get|gets|getting|got|just) married\b|\bbride and (?:the |her )?groom\b|\bnewly-?weds?\b|\bmarry each other\b/i.test(
      text,
    )
  )
    return undefined;
  // A ring, a cake, a dance or a dog makes another story of it, so one such word refuses even a
  // plain wedding.
  if (
    /\b(?:rings?|dress|gown|cake|photos?|photographs?|ghost|runs?|running|flees?|brooch|alone|guests? (?:fall|fight)|dance|dances|dancing|zombie|objects?|late|left at|cries|crying|toast|speech|mirror|dog|cat)\b/i.test(
      text,
    )
  )
    return undefined;
  const pair = told.named
    .filter(
      one =>
        one.kind === 'person' &&
        /^(?:bride|groom|bridegroom|couple|newlyweds?|wife|husband|princess|prince)$/.test(one.noun),
    )
    .map(idOf);
  const couple = castOf(reading, pair).slice(0, 2);
  // "We get married, she has pink hair": then it is those two.
  const others = castOf(
    reading,
    told.named.filter(({ kind, count }) => kind === 'person' && count !== 'many').map(idOf),
  ).filter(id => !couple.includes(id));
  // Others step in only if that makes exactly two. "We get married" has no bride or groom, so 0 +
  // 2 takes both; a bride and one man are 1 + 1. Bride, groom and a priest are 2 + 1, and the
  // priest stays out of `by`.
  const by = couple.length + others.length === 2 ? [...couple, ...others] : couple;
  const rest = told.named.filter(one => !pair.includes(one.id)).map(idOf);
  // There is no check for an empty `by` here, so "royal wedding" with nobody named still gets its
  // picture. Whoever stepped in above is still in `rest`, hence the filter on `drawn`.
  return {
    pose: 'wedding',
    by,
    to: [],
    isAlone: true,
    drawn: castOf(reading, rest).filter(notIn(by)),
    shows: rest,
    events: told.events,
    place: /\b(?:beach|forest|garden|castle)\b/i.test(text) ? undefined : 'garden',
    hour: 'day',
  };
};

const photographed: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\b(?:family|group|class|team|wedding|silly) (?:photos?|pictures?|portrait|selfie)\b|\bselfies?\b|\bpos(?:es?|ing) for (?:a|the) (?:photo|picture|camera)\b|\btak(?:es?|ing) an? (?:photo|picture) (?:together|of (?:the|my|his|her) (?:whole )?(?:family|friends|class))/i.test(
      text,
    )
  )
    return undefined;
  const all = everybody(reading);
  // Animals may be in the photo, but not alone: at least one person is needed. An old photo that
  // somebody finds is a thing and not a moment, so those words refuse it.
  if (
    !all.length ||
    !all.some(isPerson(reading)) ||
    /\b(?:scratched|old wedding photo|attic|wall|torn|ghost|finds?|frame falls)\b/i.test(text)
  )
    return undefined;
  const rest = told.named.filter(one => !isAlive(one)).map(idOf);
  const events = besides(
    reading,
    [],
    /^(?:make|take|pose|smile|laugh|pull|stick|have|be|stand|look|blink|jump|photograph|do|photobomb|want|try|hold|grin)$/,
  );
  if (!isAll(reading, events)) return undefined;
  // Room for six: one in `by` and up to five in `to`.
  return {
    pose: 'photographed',
    by: all.slice(0, 1),
    to: all.slice(1, 6),
    drawn: castOf(reading, rest).filter(notIn(all)),
    shows: rest,
    events,
    place: 'garden',
  };
};

const caught: Reader = reading => {
  const { told, text } = reading;
  // Exactly one thief. With two doers the event isn't found at all.
  const event = reading.event(
    /^(?:sneak|steal|creep|tiptoe|raid|snatch|take|grab)$/,
    one => doersOf(reading, one).length === 1,
  );
  // "take" and "grab" are innocent on their own, so the text has to speak of sneaking as well. A
  // boy who takes a cookie in the kitchen isn't caught.
  if (
    !event ||
    !/\b(?:kitchen|fridge|refrigerator|cookie jar|pantry)\b/i.test(text) ||
    !/\b(?:sneaks?|sneaking|steals?|stealing|creeps?|tiptoes?|raids?|caught|midnight snack)\b/i.test(text)
  )
    return undefined;
  const by = doersOf(reading, event);
  // Without somebody else there, nobody is caught. Two may be there, but only the first gets into
  // `to`.
  const guard = everybody(reading).filter(notIn(by));
  if (
    !guard.length ||
    guard.length > 2 ||
    /\b(?:dragon|monster|ninja|table|window ?sill|runs? away|chases?)\b/i.test(text)
  )
    return undefined;
  const food = membersOf(reading, told.named.filter(one => one.kind === 'thing').map(idOf)).filter(
    one => one.ids.length > 0 && SORTS.food(one),
  );
  const rest = told.named.filter(one => !isAlive(one) && one.kind !== 'place').map(idOf);
  const events = besides(
    reading,
    [event],
    /^(?:sneak|steal|creep|tiptoe|take|be|stand|catch|wait|sit|turn|switch|go|eat|look|find|raid|grab|laugh|see|come|have|light|flip|cross|open)$/,
  );
  if (!isAll(reading, events)) return undefined;
  // The first food that has a place in the cast is the loot. Without any this is undefined, and
  // the filter below then drops nothing for it.
  const keep = food[0]?.ids[0];
  return {
    pose: 'caught',
    by,
    to: guard.slice(0, 1),
    what: keep,
    drawn: castOf(reading, rest).filter(id => id !== keep && !by.includes(id) && !guard.includes(id)),
    shows: rest,
    events,
    place: 'kitchen',
    isFixed: true,
    hour: 'night',
  };
};

const showering: Reader = reading => {
  const { told, text } = reading;
  // One word may stand before the shower, in any alphabet thanks to the u flag: "takes a hot
  // shower" matches.
  if (!/\b(?:in|under) the shower\b|\b(?:takes?|taking|has|having) an? (?:\p{L}+ )?shower\b/iu.test(text))
    return undefined;
  const all = everybody(reading);
  // Strictly one person. "Takes a cold shower" gets past the phrase above and is refused here for
  // its "cold".
  if (
    all.length !== 1 ||
    !isPerson(reading)(all[0]!) ||
    /\b(?:cold|turns? (?:cold|green|blue|pink)|hair turns|spider|shark|curtain|psycho|knife)\b/i.test(text)
  )
    return undefined;
  const rest = told.named.filter(one => !isAlive(one)).map(idOf);
  const events = besides(
    reading,
    [],
    /^(?:sing|shower|take|have|stand|dance|wash|hold|use|be|hum|whistle|scream|rap|belt|perform)$/,
  );
  if (!isAll(reading, events)) return undefined;
  return {
    pose: 'showering',
    by: all,
    drawn: castOf(reading, rest).filter(notIn(all)),
    shows: rest,
    events,
    place: 'bathroom',
    isFixed: true,
  };
};

/** "A baby taking her very first steps towards her mum." */
const toddling: Reader = reading => {
  const { told, text } = reading;
  if (!/\bfirst steps?\b|\blearn\w* to walk\b/i.test(text)) return undefined;
  // Foals and puppies learn to walk as well, so this asks for somebody alive and not for a person.
  const baby = told.named.find(
    one =>
      isAlive(one) &&
      /\b(?:baby|toddler|infant|son|daughter|child|boy|girl|foal|puppy|kitten|lamb|calf)\b/i.test(
        `${one.noun} ${one.told}`,
      ),
  );
  const by = baby ? castOf(reading, [baby.id]).slice(0, 1) : [];
  // Whoever is walked to must be a person, even if a foal does the walking. With nobody to walk
  // to, the picture is refused.
  const to = everybody(reading).filter(notIn(by)).filter(isPerson(reading)).slice(0, 1);
  if (!by.length || !to.length || /\b(?:moon|mars|robot|astronaut)\b/i.test(text)) return undefined;
  const rest = told.named.filter(one => !isAlive(one) && one.kind !== 'place').map(idOf);
  return {
    pose: 'toddling',
    by,
    to,
    drawn: castOf(reading, rest).filter(notIn([...by, ...to])),
    shows: rest,
    events: told.events,
    place: 'living room',
  };
};

export const albums: readonly Reader[] = [
  toddling,

  wedding,
  photographed,
  caught,
  showering,
  cradling,
];
