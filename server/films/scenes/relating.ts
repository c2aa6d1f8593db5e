import { skullOf } from '../../drawing/dressing';
import { handheld } from '../../drawing/habits';
import { people } from '../../drawing/words';
import { table } from '../../kit/table';
import { isAlive, isCreature } from '../doers';
import { isBuilding } from './buildings';
import { type Cast, type Referent, SERVING } from './cast';
import { HOLLOW, resized } from './furnishing';
import { isFeature, isLooks, isWorn } from './looks';
import { isPlural } from './nouns';
import type { Phrase } from './phrases';
import { sillOf } from './premises';
import { propFor } from './props';
import type { Role } from './script';
import { MOUNT, type Told, VEHICLE } from './verbs/told';

/** What somebody has with them, and where they are to others. */

/** Where something small sits on somebody: across and up from the middle of their feet; on a lap, they sit. */
const SPOTS = table<Readonly<Record<string, readonly [number, number]>>>({
  lap: [0.24, 0.28],
  knee: [0.24, 0.28],
  shoulder: [-0.1, 0.68],
  back: [-0.16, 0.6],
});
export const spotOf = (part = '') => SPOTS[part.replace(/s$/, '')];
/** Whoever is said to be in or on these sits there. */
export const SEATS = /^(?:wheelchair|throne|chair|armchair|sofa|bench|stool|rockingchair|hammock|stump)$/;
/** Somebody may be up there all the time. */
const STOOD_ON = /^(?:wall|palacebalcony|castletower|lighthouse|rock|stump|table|truck)$/;
const LARGE = /^(?:ship|longship|steamship|narrowboat)$/;
/** There is room for more than one. */
export const CARRIER = /^(?:ship|longship|sailboat|rowboat|narrowboat|steamship|canoe|truck|airballoon|carriage)$/;
const RIDING =
  /^(?:ride|row|sail|drive|paddle|steer|cycle|fly|gallop|race|speed|cross|escape|flee|cruise|sit|travel|go|come|arrive|float|drift|run|wheelie)$/;
const isRidden = ({ name }: Role) => MOUNT.test(name) || VEHICLE.test(name);
/** As small as that is whatever stands some steps behind. */
const FAR = 0.66;
/** Animals are up there, too. */
const BOARD = /^(?:skateboard|surfboard|snowboard|sled|scooter|bicycle|motorcycle)$/;
/** Cats and birds are found up there. */
const PERCH =
  /^(?:table|desk|bed|sofa|armchair|chair|bench|wall|rock|stump|tombstone|bookshelf|piano|fence|barrel|counter|car|stove|box|treasure|well|fountain)$/;
/** Whatever is in these looks out of them. */
const IN_IT =
  /^(?:carton|box|basket|bucket|barrel|crib|cauldron|pot|cup|mug|glass|jar|bowl|teapot|bathtub|tophat|shoe|boot|vase|sink)$/;
/** What is said of somebody's looks belongs to them. */
export const dressed = (phrases: readonly Phrase[]) => {
  let last: Phrase | undefined;
  return phrases.reduce<Phrase[]>((list, phrase) => {
    // "Out of the church in her white dress": no church wears that.
    const wearer = /^(?:his|her)$/.test(phrase.article)
      ? list.findLast(({ words }) => people.has(words.at(-1) ?? ''))
      : undefined;
    const before = wearer ?? list.at(-1);
    const isMore = last !== undefined && last === before && isFeature(phrase);
    if (before?.words.length && !SERVING.test(before.words.at(-1)!) && (isMore || isLooks(phrase))) {
      const told = [isMore ? 'and' : phrase.lead, phrase.article, ...phrase.words].filter(Boolean).join(' ');
      before.worn = `${before.worn ?? ''} ${told}`;
      last = before;
    } else {
      list.push(phrase);
      last = undefined;
    }
    return list;
  }, []);
};

/** Where somebody is, and what they have with them: "with a lantern", "on a horse", "behind him". */
export function related(
  { roles }: Cast,
  { lead, article, words }: Phrase,
  { roles: ids, part }: Referent,
  before: readonly number[],
  by: readonly number[],
  /** It is said of whoever was named just before that, and not of what is done. */
  isOf = false,
  /** They only get there by what is done. */
  isReached = false,
) {
  const [id] = ids;
  const [thing] = before;
  if (
    id !== undefined &&
    part === 'head' &&
    /^(?:on|off|from)$/.test(lead) &&
    !isWorn(roles[thing ?? id]!.noun) &&
    thing !== undefined &&
    thing !== id &&
    roles[thing]!.high < 0.5
  )
    roles[thing]!.on ??= id;
  // "With a mouse in its mouth"
  const isBitten = /^(?:mouth|beak|teeth|jaws)$/.test(part ?? '') && /^(?:in|between)$/.test(lead);
  const biter = isBitten ? by.find(one => one !== thing) : undefined;
  if (biter !== undefined && thing !== undefined && roles[thing]!.high < 0.45) roles[thing]!.heldBy = biter;
  if (id !== undefined && spotOf(part) && /^(?:on|onto|in)$/.test(lead) && thing !== undefined && thing !== id)
    if (roles[thing]!.high < (part === 'lap' ? 0.76 : 0.6) && roles[id]!.name === 'person')
      Object.assign(roles[thing]!, {
        on: id,
        spot: part,
        heldBy: undefined,
        // Whatever purrs on somebody's lap leaves room for their hands.
        ...(part === 'lap' && isAlive(roles[thing]!.name) && { isAsleep: true }),
      });
  // "In the window" of a house that is seen from outside.
  if (
    id !== undefined &&
    part === 'window' &&
    /^(?:in|at|on|from|out of|by|behind)$/.test(lead) &&
    sillOf(roles[id]!.name)
  )
    for (const one of before) {
      if (roles[one]!.high > 2 || one === id) continue;
      Object.assign(roles[one]!, { on: id, spot: 'window' });
      // Nobody would find a cat in a whole house.
      if (roles[one]!.high < 0.5 && !roles[one]!.scale) resized(roles[one]!, 1.7);
    }
  if (id === undefined || part) return;
  const role = roles[id]!;
  // It is the wall behind everybody.
  if (role.isBackdrop && role.isScenery) return;
  const [other] = before.filter(one => !ids.includes(one));
  // "A monkey steals his hat": that of whoever was there before.
  const isBeasts = other !== undefined && /^(?:his|her)$/.test(article) && skullOf(roles[other]!.name) !== undefined;
  const whose = isBeasts ? roles.findLastIndex(({ name }, at) => name === 'person' && at < id) : other;
  const owner = whose === undefined || whose < 0 ? undefined : roles[whose];
  if (
    isWorn(words.at(-1) ?? '') &&
    (/^(?:his|her|their|its)$/.test(article) || lead === 'off') &&
    owner?.name === 'person' &&
    role.wornBy === undefined
  )
    role.wornBy = whose;
  const isSmall = role.high < 0.76 && role.name !== 'person' && !skullOf(role.name);
  const [doer] = by.filter(one => roles[one]!.name === 'person');
  const hand = owner?.name === 'person' ? whose : role.high < 0.45 ? doer : undefined;
  if (hand !== undefined && isSmall && role.wornBy === undefined) {
    // "With a lantern", "his staff"
    const isOwn =
      /^(?:his|her|their)$/.test(article) &&
      (role.high < 0.3 || handheld.has(role.name as never)) &&
      !/^(?:on|in|at|onto|into|beside)$/.test(lead);
    const isAbove = /^(?:under|beneath)$/.test(lead) && role.name === 'umbrella';
    if (/^(?:with|holding|carrying)$/.test(lead) || isOwn || isAbove) role.heldBy ??= hand;
  }
  // Animals have it in their mouth.
  const isBeast = owner !== undefined && owner.name !== 'person' && skullOf(owner.name) !== undefined;
  const isBite = role.high < 0.45 && !isWorn(words.at(-1) ?? '') && role.name !== 'spectacles';
  if (isBeast && isBite && lead === 'with' && isOf && !isAlive(role.name)) role.heldBy ??= whose;
  // A crown is stolen from a head.
  if (lead === 'from' && role.name === 'person') {
    const worn = roles.findLast(
      (one, at) => at < id && /^(?:tiara|helmet|mask|tophat|necklace)$/.test(one.name) && one.heldBy === undefined,
    );
    if (worn) worn.wornBy ??= id;
    // Bread that is stolen from a baker is in their hands.
    const had = roles[other ?? -1];
    const isLoose = had && [had.heldBy, had.wornBy, had.on, had.inside].every(one => one === undefined);
    if (isLoose && had.high < 0.5 && !isAlive(had.name)) had.heldBy = id;
  }
  if (!owner) return;
  // "Somebody behind him in the mirror": nobody is there who turns around.
  if (/^(?:in|inside)$/.test(lead) && /^(?:mirror|nightwindow)$/.test(role.name)) {
    const behind = roles.flatMap((one, at) => (one.behind !== undefined && before.includes(one.behind) ? at : []));
    const seen = behind.length ? behind : before.filter(one => !by.includes(one));
    for (const one of seen)
      if (roles[one]!.name === 'person') Object.assign(roles[one]!, { inGlass: id, behind: undefined });
    return;
  }
  // "An astronaut plants her flag": she is a woman.
  if (
    /^(?:his|her)$/.test(article) &&
    owner.name === 'person' &&
    people.get(owner.noun)?.she === undefined &&
    !owner.isCrowd
  ) {
    const she = article === 'her';
    const isNeutral = !/\b(?:(?:fe)?male|(?:wo)?man)\b/.test(owner.told) && owner.noun !== 'couple';
    if (isNeutral && !roles.some(one => one !== owner && one.name === 'person' && one.she === she))
      Object.assign(owner, { she, told: owner.told.replace(/^an? /, she ? 'a female ' : 'a male ') });
  }
  // "A cat in the window": on its sill.
  if (lead === 'in' && role.name === 'window' && owner.name !== 'person' && owner.high < 0.76) {
    for (const one of before) roles[one]!.on ??= id;
    return;
  }
  // "A chest with gold": nobody sees that before it is opened.
  if (lead === 'with' && HOLLOW.test(owner.name) && !isAlive(role.name) && role.name !== 'handle') {
    for (const one of ids) Object.assign(roles[one]!, { inside: whose, isTool: undefined });
    return;
  }
  // "A boat with a man in it"
  if (lead === 'with' && isOf && VEHICLE.test(owner.name) && role.name === 'person') {
    for (const one of ids)
      Object.assign(roles[one]!, { on: whose, ...(/boat|canoe/.test(owner.name) && { isSitting: true }) });
    return;
  }
  // "In sunglasses"
  if (/^(?:in|with)$/.test(lead) && role.name === 'spectacles' && owner.name === 'person') {
    role.wornBy = whose;
    return;
  }
  // "A bench with an umbrella": that lies on it.
  if (
    /^(?:with|of)$/.test(lead) &&
    (SERVING.test(owner.name) || (lead === 'with' && /^(?:bench|sofa|armchair|chair|bed)$/.test(owner.name))) &&
    !isAlive(role.name) &&
    role.high < 0.7
  ) {
    for (const one of ids) Object.assign(roles[one]!, { on: whose, heldBy: undefined });
    return;
  }
  // "In a bath with oranges": they are in there, too.
  const vessel = owner.isIn ? owner.on : roles.some(one => one.isIn && one.on === whose) ? whose : undefined;
  if (lead === 'with' && vessel !== undefined && !isAlive(role.name) && role.high < 0.4) {
    for (const one of ids) Object.assign(roles[one]!, { on: vessel, isIn: true, isTool: undefined, heldBy: undefined });
    return;
  }
  // Nobody rides on a ship: they stand on its deck.
  if (/^(?:on|in|aboard)$/.test(lead) && LARGE.test(role.name) && owner.name === 'person' && !isReached) {
    for (const one of before) roles[one]!.on ??= id;
    return;
  }
  if (
    /^(?:on|in)$/.test(lead) &&
    article !== 'the' &&
    !isReached &&
    isRidden(role) &&
    owner.name === 'person' &&
    !owner.mount
  ) {
    mount(roles, before, ids);
    for (const one of ids) roles[one]!.isHidden = true;
  }
  // "In a tower": at its window.
  if (/^(?:in|on|atop)$/.test(lead) && /^(?:castletower|lighthouse)$/.test(role.name) && owner.name === 'person')
    for (const one of before) roles[one]!.on ??= id;
  // "A man in a wheelchair"
  if (isOf && /^(?:in|on)$/.test(lead) && SEATS.test(role.name) && owner.name === 'person') {
    for (const one of before) Object.assign(roles[one]!, { on: id, isSitting: true });
    return;
  }
  if (/^(?:from|out of|in|on|aboard|inside|at)$/.test(lead) && role.name === 'train' && owner.name === 'person') {
    for (const one of before) if (roles[one]!.name === 'person') roles[one]!.aboard ??= id;
    return;
  }
  if (/^(?:from|out of|off)$/.test(lead) && CARRIER.test(role.name) && owner.name === 'person')
    for (const one of before) roles[one]!.on ??= id;
  const isOnIt =
    /^(?:on|atop)$/.test(lead) ||
    (/^(?:from|off|down from|off from)$/.test(lead) &&
      /^(?:table|desk|bookshelf|bed|chair|fence|wall|counter|stump|barrel|rock|sofa|bench|piano)$/.test(role.name));
  if (
    isOnIt &&
    role.name !== 'person' &&
    owner.name !== 'person' &&
    owner.high < 0.76 &&
    (!skullOf(owner.name) || BOARD.test(role.name) || PERCH.test(role.name))
  )
    for (const one of before) if (!ids.includes(one)) roles[one]!.on ??= id;
  if (/^(?:on|atop)$/.test(lead) && STOOD_ON.test(role.name) && owner.name === 'person') owner.on ??= id;
  // "A desk next to an open book": that lies on it.
  if (/^(?:beside|by)$/.test(lead) && role.high < 0.4 && /^(?:desk|table)$/.test(owner.name)) {
    role.on ??= other;
    return;
  }
  // Whoever is before a house is seen before all of it.
  if (/^(?:before|outside)$/.test(lead) && isBuilding(role.name) && !role.isBackdrop) {
    setBack(role);
    return;
  }
  // "A burning castle behind him"
  if (lead === 'behind' && role.name === 'person' && isBuilding(owner.name) && !owner.isBackdrop) {
    setBack(owner);
    return;
  }
  // "A whale in a bathtub" is no larger than that.
  const isWedged = owner.name !== 'person' && /^(?:bathtub|sink|bowl|fishbowl)$/.test(role.name);
  if (/^(?:in|inside)$/.test(lead) && isWedged && owner.wide > role.wide)
    for (const one of before) resized(roles[one]!, (0.9 * role.wide) / owner.wide);
  if (/^(?:in|inside)$/.test(lead) && IN_IT.test(role.name) && owner.high < 0.7 && !isReached)
    for (const one of before) {
      Object.assign(roles[one]!, { on: id, isIn: true });
      // There has to be room.
      const scale = Math.max(1, Math.min(3, (1.1 * roles[one]!.high) / role.high));
      Object.assign(role, { scale, wide: role.wide * scale, high: role.high * scale });
      // Whoever is in a cup sits or is curled up in there, and isn't behind it.
      const beast = roles[one]!;
      if (!isAlive(beast.name) || beast.name === 'person' || !/^(?:cup|mug|glass|bowl|teapot)$/.test(role.name))
        continue;
      if (!beast.isAsleep) beast.isSitting = true;
      if (beast.wide > 0.5 * role.wide) resized(beast, (0.5 * role.wide) / beast.wide);
    }
  if (
    /(?:^| )(?:under|beneath|below)$/.test(lead) &&
    /^(?:goldpile|haystack|blanket|leafpile|snowpile)$/.test(role.name)
  ) {
    role.covers = other;
    return;
  }
  // All of them are there, and not only the first.
  if (/^(?:behind|after)$/.test(lead))
    for (const one of before) if (one === other || isAlive(roles[one]!.name)) roles[one]!.behind ??= id;
  if (/^(?:beside|near|by|at|before|around|between|under|against)$/.test(lead)) owner.beside ??= id;
}

/** Some steps behind everybody, and no larger than leaves room for them. */
function setBack(role: Role) {
  const scale = Math.min(FAR, 1.7 / role.high);
  Object.assign(role, { isBackdrop: true, scale, wide: role.wide * scale, high: role.high * scale });
}

/** Nobody sees who drives a car with a roof. */
const openCar = (told: string) =>
  told.replace(/\b(?:taxi|cab)$/, 'yellow convertible').replace(/\b(?:car|automobile|sportscar|van)$/, 'convertible');

const enlarged = (role: Role, by: number) =>
  Object.assign(role, { scale: (role.scale ?? 1) * by, wide: role.wide * by, high: role.high * by });

const FLAT = table<Readonly<Record<string, string>>>({ surfboard: 'wave board', snowboard: 'slope board' });

/** An animal has room on what it rides, and is no smaller than that lets it be. */
function aboard(beast: Role, id: number, all: readonly Role[]) {
  const { name } = all[id]!;
  // It stands upright where somebody only has it.
  if (FLAT[name]) Object.assign(all[id]!, { told: `a ${FLAT[name]}`, ...propFor(FLAT[name]) });
  const { wide } = all[id]!;
  const fits = BOARD.test(name) ? 0.7 * Math.max(wide, 0.9) : Math.min(0.6, 0.5 * wide);
  const most = Math.max(beast.wide, beast.high);
  if (most < 0.7 * fits || most > 1.4 * fits) enlarged(beast, fits / most);
  Object.assign(beast, { on: id, heldBy: undefined });
}

/** Two on one horse sit behind each other. */
function mount(roles: Cast['roles'], riders: readonly number[], mounts: readonly number[]) {
  const [first] = riders;
  for (const id of riders)
    if (id !== first && riders.length === 2 && mounts.length === 1) roles[id]!.pillion = first;
    else roles[id]!.mount = openCar(roles[mounts[0]!]!.told);
}

/** What people do these on, where nothing else is named. */
const USUAL: Record<string, string> = table({
  ride: 'a horse',
  gallop: 'a horse',
  surf: 'a surfboard',
  skateboard: 'a skateboard',
  snowboard: 'a snowboard',
  ski: 'a snowboard',
  cycle: 'a bicycle',
  wheelie: 'a motorcycle',
  row: 'a rowboat',
  paddle: 'a canoe',
  drive: 'a convertible',
});

/** Whoever rides or rows is one with what they do it on; several stand on it, and it is answered. */
export function mounted(
  { verb, by, named, roles }: Told,
  { roles: all, add }: Cast,
  isLater: boolean,
): readonly number[] | undefined {
  const [rider] = by;
  // Whoever rides away in the end was on foot before.
  if (rider === undefined || isLater) return undefined;
  const own = roles[rider]!;
  const isOnFoot = !named.some(({ meant }) => meant.roles.some(id => isRidden(roles[id]!)));
  // A witch has her broom.
  if (/^(?:fly|soar|swoop|glide)$/.test(verb) && own.noun === 'witch' && !own.mount && isOnFoot) own.mount = 'a broom';
  if (USUAL[verb] && own.name === 'person' && !own.mount && isOnFoot)
    for (const one of by)
      if (one !== rider && by.length === 2 && /^(?:row|paddle|drive)$/.test(verb)) roles[one]!.pillion = rider;
      else roles[one]!.mount = USUAL[verb];
  // Animals stand on it as they are.
  const board = USUAL[verb]?.replace(/^an? /, '');
  if (board && BOARD.test(board) && isOnFoot && isCreature(own.name) && own.name !== 'person' && own.on === undefined) {
    const boards = add({ told: `a ${board}`, noun: board }, by.length).roles;
    for (const [i, one] of by.entries()) aboard(roles[one]!, boards[i]!, all);
    return boards;
  }
  for (const { lead, meant, article, words } of named) {
    const [id] = meant.roles;
    const role = id === undefined ? undefined : all[id];
    if (!role || id === rider || role.isHidden) continue;
    const own =
      (/^(?:(?:away |off )?(?:on|in)|aboard|)$/.test(lead) &&
        RIDING.test(verb) &&
        isRidden(role) &&
        (lead || /^(?:ride|row|sail|drive|paddle|steer|cycle|fly|race)$/.test(verb))) ||
      // "Rows on, a lantern at the front of the boat"
      (/^(?:row|paddle)$/.test(verb) && /^(?:rowboat|canoe)$/.test(role.name));
    if (own && by.length > 1 && roles[rider]!.name === 'person' && CARRIER.test(role.name)) {
      for (const one of by) roles[one]!.on = id;
      return [id!];
    }
    // "A goldfish driving a car": it sits in that, and has to be seen there.
    if (own && roles[rider]!.name !== 'person' && role.name !== 'person' && role.high < 3) {
      const isOpen = /^(?:car|sportscar|taxi|van)$/.test(role.name);
      if (isOpen) Object.assign(role, { told: openCar(role.told), name: 'convertible' });
      for (const one of by) aboard(roles[one]!, id!, all);
      return [id!];
    }
    if (own && roles[rider]!.name === 'person') {
      // "Their sleds": each has one.
      if (article === 'their' && isPlural(words.at(-1) ?? ''))
        for (const one of by) all[one]!.mount = openCar(role.told);
      else mount(all, by, meant.roles);
      // Nobody has another broom in their hand.
      Object.assign(role, { isHidden: true, heldBy: undefined });
    }
  }
  return undefined;
}

/** Whoever sits or lies has something to do it on, or the ground. */
export function seated({ verb, by, named, roles }: Told) {
  for (const id of by) {
    const role = roles[id]!;
    const isRiding = role.mount !== undefined || role.pillion !== undefined;
    if (/^(?:sit|rest)$/.test(verb) && !isRiding) role.isSitting = true;
    if (/^(?:sleep|nap|snore|doze|lie)$/.test(verb)) role.isAsleep = true;
    const prop = named.find(({ lead, meant }) => lead === 'against' && meant.roles.length)?.meant.roles[0];
    if (verb === 'lean' && prop !== undefined && role.name === 'person' && !isAlive(roles[prop]!.name))
      Object.assign(role, { beside: prop, isLeaning: true });
    const base = named.find(({ lead, meant }) => /^(?:on|in|atop)$/.test(lead) && meant.roles.length);
    // Nobody sits on a church who sits in it.
    const isIn = base && base.lead === 'in' && isBuilding(roles[base.meant.roles[0]!]!.name);
    const own = base?.meant.roles.includes(id) ? spotOf(base.meant.part) : undefined;
    // "Sleeps on her shoulder": nobody sleeps on their own.
    const friend = own ? roles.findLastIndex((one, at) => one.name === 'person' && !by.includes(at)) : -1;
    if (own && friend >= 0) {
      Object.assign(role, { on: friend, spot: base!.meant.part });
      if (role.high > 0.4) resized(role, 0.36 / role.high);
      continue;
    }
    const [seat] = base?.meant.roles ?? [];
    // "Leans on his sword": he has it in his hand.
    if (seat !== undefined && verb === 'lean' && roles[seat]!.high < 0.5) roles[seat]!.heldBy ??= id;
    // Whoever sits in a car is drawn with it.
    else if (base && !isIn && !isRiding) role.on = seat;
  }
}
