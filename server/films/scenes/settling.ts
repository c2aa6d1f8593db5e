import { places } from '../../drawing/words';
import { isAlive } from '../doers';
import type { Cast } from './cast';
import { consequent } from './consequences';
import { STANDING } from './deeds/grasp';
import { furnished, HOLLOW, resized, seatIn, tableIn, tidied } from './furnishing';
import { areLeftAtHome, areOutside } from './grounds';
import { CARRIER, SEATS } from './relating';
import { isOfLand } from './upheavals';
import { type Doing, VEHICLE } from './verbs/told';
import { isSmallBeast } from './world';

/** What goes without saying: whoever throws something has it, and whoever plays sitting sits on something. */

const ARMCHAIR = { told: 'an armchair', noun: 'armchair' };

export type Done = Doing & { by: readonly number[]; isMeanwhile?: boolean };

const GIVING = /^(?:throw|drop|give|place|perform|wield|eat|don|pour|cradle|tear)$/;
const HANDS = /^(?:perform|work|eat|feel)$/;
const MOVING = /^(?:go|approach|arrive|hop|climb|enter|exit|chase|leave|pose|wake|dance)$/;
const isOff = ({ deed, way }: Doing) => (deed === 'fall' || deed === 'hop') && way === 'off';
const STAYING = /^(?:pose|hide|perform|work|feel|look|speak|fight|strike|hug|eat|howl)$/;
const HITTING = /^(?:tip|fight|strike|break|hug)$/;

/** One climbs on these themselves. */
const STEEP =
  /(?:steep \w+|hill|hillside|slope|dune|mountain|mountainside|ramp|volcano|stairs|cliff|rocks?|roof|rooftop|clifftop)s?$/;

/** Whoever trips and drops something has it in their hands until then, and lies there after that. */
const untangled = (told: readonly Done[]) =>
  told.reduce<Done[]>((list, doing) => {
    const before = list.at(-1);
    const isSlip =
      before?.deed === 'fall' &&
      before.way === 'down' &&
      /^(?:drop|throw|tip|pour)$/.test(doing.deed) &&
      before.by[0] === doing.by[0];
    if (isSlip) {
      before.pose = 'spill';
      list.splice(-1, 0, { ...doing });
    } else list.push({ ...doing });
    return list;
  }, []);

/** Both are one: what somebody loses by falling flies out of their hands. */
const asOneFall = (doings: readonly Done[]) =>
  doings.flatMap((doing, i): Done | Done[] => {
    const [before, next] = [doings[i - 1], doings[i + 1]];
    const isLost = ({ deed, what }: Done) => /^(?:drop|pour)$/.test(deed) && what !== undefined;
    if (next?.pose === 'spill' && isLost(doing)) return [];
    if (doing.pose !== 'spill') return doing;
    return before && isLost(before)
      ? { ...doing, what: before.what, to: before.to, told: `${doing.told} ${before.told}` }
      : { ...doing, pose: undefined };
  });

/** "Opens a drawer and takes out a gun": that was in there. */
function foundIn(doing: Done, before: readonly Done[], { roles }: Cast, touched: ReadonlySet<number>) {
  const { deed, by, what, to = [] } = doing;
  // "Digs and finds a bone": in the ground.
  const isDug = before.at(-1)?.tool === 'shovel' && before.at(-1)!.by[0] === by[0];
  if (isDug && what !== undefined && !touched.has(what) && /^(?:take|wield)$/.test(deed) && !to.length) {
    Object.assign(roles[what]!, { isBuried: true, heldBy: undefined });
    Object.assign(doing, { deed: 'hoist', way: 'ground' });
    return;
  }
  const box = before.findLast(one => one.deed === 'open' && one.by[0] === by[0])?.to?.[0];
  if (box === undefined || !HOLLOW.test(roles[box]!.name) || what === undefined || touched.has(what)) return;
  const role = roles[what]!;
  const isElsewhere = [role.heldBy, role.wornBy, role.on, role.inside].some(one => one !== undefined) || to.length > 0;
  if (!/^(?:take|wield|perform|eat)$/.test(deed) || isElsewhere || role.isBuried || role.high > 0.75) return;
  role.inside = box;
  if (deed === 'wield') doing.deed = 'take';
  if (doing.deed === 'take') doing.to = [box];
}

/** Where somebody can lie. */
const bedIn = (roles: Cast['roles']) => {
  const found = roles.findIndex(({ name }) => /^(?:bed|sofa|coffin|hammock)$/.test(name));
  return found < 0 ? undefined : found;
};

export function settledIn(told: readonly Done[], cast: Cast, isInside: boolean): Done[] {
  const { roles, add, lands } = cast;
  const doings = consequent(untangled(told), cast);
  const touched = new Set<number>();
  for (const [i, doing] of doings.entries()) {
    const { deed, by, what } = doing;
    const [doer] = by;
    const [earlier, last, later] = [doings.slice(0, i), doings[i - 1], doings.slice(i + 1)];
    foundIn(doing, earlier, cast, touched);
    // "Jumps onto the table and knocks over a vase": that one stands there.
    const perch = earlier.findLast(one => one.deed === 'hop' && one.way === 'onto' && one.by[0] === doer)?.to?.[0];
    const [tipped] = deed === 'tip' ? (doing.to ?? []) : [];
    if (perch !== undefined && tipped !== undefined && tipped !== perch && !touched.has(tipped))
      roles[tipped]!.on = perch;
    if (
      what !== undefined &&
      doer !== undefined &&
      roles[what]!.inside === undefined &&
      GIVING.test(deed) &&
      !touched.has(what) &&
      roles[what]!.on === undefined
    )
      if (
        roles[what]!.name !== 'person' &&
        roles[what]!.high < 0.76 &&
        roles[what]!.wornBy === undefined &&
        !STANDING.test(roles[what]!.name)
      )
        roles[what]!.heldBy ??= doer;
    // A cat eats from the floor.
    if (deed === 'eat' && what !== undefined && doer !== undefined && roles[doer]!.name !== 'person')
      roles[what]!.heldBy = undefined;
    if (deed === 'juggle' && doer !== undefined)
      for (const id of doing.to ?? []) {
        roles[id]!.heldBy ??= doer;
        touched.add(id);
      }
    // A rock that somebody throws was never as large as others.
    if (
      what !== undefined &&
      roles[what]!.name === 'rock' &&
      /^(?:take|throw|wield)$/.test(deed) &&
      !roles[what]!.scale
    )
      resized(roles[what]!, Math.min(1, 0.36 / roles[what]!.high));
    // Nobody has what they take first.
    if (deed === 'take' && what !== undefined && !touched.has(what) && roles[what]!.heldBy === doer)
      roles[what]!.heldBy = undefined;
    if (what !== undefined) touched.add(what);
    furnished(doing, cast, isInside);
    if (deed === 'work' && doing.tool === 'hammer')
      for (const id of doing.to ?? [])
        if (roles[id]!.high < 0.6 && roles[id]!.name !== 'anvil')
          roles[id]!.on ??= add({ told: 'an anvil', noun: 'anvil' }, 1).roles[0];
    // As high as a leap gets.
    const arch = deed === 'hop' && doing.way === 'over' ? roles[doing.to?.[0] ?? -1] : undefined;
    if (arch?.name === 'rainbow' && !arch.scale) resized(arch, 2.2);
    // "The cat runs, grandma throws a slipper": at the cat.
    const runner = last?.by[0];
    if (
      deed === 'throw' &&
      !doing.to?.length &&
      !doing.way &&
      what !== undefined &&
      !/ball$|^(?:frisbee|stick|paperplane|bouquet|dice)$/.test(roles[what]!.name) &&
      runner !== undefined &&
      runner !== doer &&
      /^(?:go|leave|take|howl|chase)$/.test(last!.deed) &&
      isAlive(roles[runner]!.name)
    )
      Object.assign(doing, { to: [runner], isAimed: true });
    // Whoever kneels or bows does so before somebody who is there.
    if (deed === 'pose' && /^(?:kneel|bow)$/.test(doing.pose ?? '') && !doing.to?.length) {
      const others = roles.flatMap(({ name, isHidden, isCrowd }, id) =>
        name === 'person' && !isHidden && !isCrowd && !by.includes(id) ? id : [],
      );
      if (others.length === 1) doing.to = others;
    }
    // Nobody jumps out of the way of a car that has passed.
    const isEvading =
      deed === 'hop' && /\b(?:away|aside|out of the way|out of (?:his|her|its|their) way)\b/.test(doing.told ?? '');
    if (isEvading && last && /^(?:go|chase|leave|arrive)$/.test(last.deed) && last.by[0] !== doer)
      Object.assign(doing, { isMeanwhile: true, feel: 'fear' });
    // Nobody waves goodbye to whoever is gone.
    if (deed === 'pose' && doing.pose === 'wave' && last?.deed === 'leave' && last.by[0] !== doer)
      doing.isMeanwhile = true;
    // Out of the room in which they were.
    const isThere = earlier.some(one => one.by.includes(doer ?? -1));
    // Whoever was on the way only stands still then.
    if (deed === 'arrive' && doing.pose === 'stop' && isThere)
      Object.assign(doing, { deed: 'pose', pose: undefined, told: undefined });
    const way = earlier.findLast(one => one.deed === 'open' && one.by[0] === doer)?.to?.[0];
    if (deed === 'arrive' && way !== undefined && /^(?:door|gate)$/.test(roles[way]!.name))
      Object.assign(doing, { deed: 'enter', to: [way], way: undefined });
    if (deed === 'arrive' && doing.way === 'back' && isThere) Object.assign(doing, { deed: 'leave', way: undefined });
    if (deed === 'give' && !doing.to?.length) {
      const others = roles.flatMap(({ name, isHidden }, id) =>
        name === 'person' && !isHidden && id !== doer ? id : [],
      );
      const owner =
        earlier.find(one => one.what === what && one.by[0] !== doer)?.by[0] ??
        (/\breturn/.test(doing.told ?? '') ? others[0] : undefined);
      Object.assign(doing, owner === undefined ? { deed: 'take' } : { to: [owner] });
    }
    // With other hair, and still the same.
    if (deed === 'become' && doing.pose && doer !== undefined) {
      const own = roles[doer]!;
      doing.to = add({ told: `${own.told} ${doing.pose}`, noun: own.noun, before: doer }, 1).roles;
    }
    // A werewolf was a man before.
    if (deed === 'become' && !doing.to?.length && doer !== undefined) {
      const { she } = roles[doer]!;
      const before = add({ told: she ? 'a woman' : 'a man', noun: 'person' }, 1).roles;
      Object.assign(doing, { by: before, to: [doer] });
    }
    // A tree that was bare is in flower then.
    if (deed === 'grow' && doing.pose === 'bloom')
      Object.assign(doing, { deed: 'become', to: add({ told: 'a cherry tree', noun: 'tree' }, 1).roles });
    if (deed === 'stand' && last?.deed === 'exit' && last.by[0] === doer) doing.deed = 'stay';
    // "Wins and raises his arms": that is how one wins.
    if (deed === 'pose' && last?.deed === 'pose' && last.pose === doing.pose && last.by[0] === doer)
      doing.deed = 'stay';
    // Whoever was awake until then opens their eyes, and nothing else.
    if (deed === 'wake' && doer !== undefined && !roles[doer]!.isAsleep && earlier.some(one => one.to?.includes(doer)))
      Object.assign(doing, { deed: 'glow', pose: 'eyes' });
    // "The earth opens and a monster climbs out": out of that.
    if (last?.deed === 'split' && /^(?:arrive|exit|emerge|leave|climb|appear)$/.test(deed) && doer !== undefined)
      if (!earlier.some(one => one.by.includes(doer)) && !/\b(?:away|down|in|off)\b/.test(doing.told ?? ''))
        Object.assign(doing, { deed: 'emerge', way: 'ground', to: undefined });
    // Nobody comes down twice.
    if (deed === 'land' && last?.deed === 'land' && last.by[0] === doer) {
      if (!last.to?.length) last.to = doing.to;
      doing.deed = 'stay';
    }
    // What is as large falls to pieces.
    if (
      deed === 'tip' &&
      tipped !== undefined &&
      roles[tipped]!.high > 0.6 &&
      /tower|castle$/.test(roles[tipped]!.name)
    )
      doing.deed = 'break';
    // No motorcycle rides by itself.
    for (const id of /^(?:go|chase|leave|arrive|approach|crash|hop)$/.test(deed) ? by : [])
      if (
        /^(?:motorcycle|bicycle|scooter|surfboard|skateboard|sled)$/.test(roles[id]!.name) &&
        !roles.some(({ on }) => on === id)
      )
        Object.assign(roles[id]!, { name: 'person', mount: roles[id]!.told, told: 'a man', wide: 1, high: 1 });
    // Up whatever is high there.
    if (deed === 'climb' && !doing.to?.length && !lands.includes('stairs') && !doings.some(isOfLand)) {
      const tall = roles.findLastIndex(({ name, high }, id) => name !== 'person' && high > 1.4 && !by.includes(id));
      if (tall >= 0) doing.to = [tall];
      else if (!lands.some(one => STEEP.test(one))) doing.to = add({ told: 'a ladder', noun: 'ladder' }, 1).roles;
    }
    // "Walks down an alley, stops under a lamp": that is as far as they go.
    if (deed === 'approach' && last?.deed === 'go' && last.way === undefined && last.by[0] === doer) last.deed = 'stay';
    // Whoever is startled out of a chair stands beside it then.
    if (deed === 'hop' && !doing.to?.length && !doing.way && doer !== undefined && roles[doer]!.isSitting)
      Object.assign(doing, { deed: 'stand', feel: 'surprise' });
    // Whoever shoots at nobody shoots at whoever is there.
    if (deed === 'shoot' && !doing.to?.length) {
      // At a beast rather than at whoever it is after.
      const others = roles.flatMap(({ name, isHidden }, id) =>
        isAlive(name) && !isHidden && !by.includes(id) ? id : [],
      );
      const other = others.find(id => roles[id]!.name !== 'person') ?? others[0];
      if (other !== undefined) doing.to = [other];
    }
    // "It breaks and falls into the sea": it does so already.
    if (deed === 'shed' && earlier.some(one => one.deed === 'shed' && one.to?.[0] === doing.to?.[0]))
      doing.deed = 'stay';
    // Whatever is on a tray falls with it.
    if (deed === 'drop' && what !== undefined && !doing.to?.length)
      doing.to = roles.flatMap(({ on }, id) => (on === what ? id : []));
    // Whoever gets off a horse is on it before, and the horse is one with them.
    const [beast] = doing.to ?? [];
    if (deed === 'alight' && beast !== undefined && doer !== undefined) {
      roles[doer]!.mount ??= roles[beast]!.told;
      roles[beast]!.inside = doer;
      // No tiny wizard has the broom of a large one.
      if (roles[doer]!.high < 0.5 && !isAlive(roles[beast]!.name)) resized(roles[beast]!, roles[doer]!.high);
    }
    // Whoever rides into a town and does something there is still to be seen.
    const isBusy = later.some(one => one.by.includes(doer ?? -1));
    if (deed === 'enter' && !doing.to?.length && isBusy) Object.assign(doing, { deed: 'arrive', way: undefined });
    // "Runs away from the altar and jumps on a motorcycle": not out of the picture.
    const step = later.find(one => one.by.includes(doer ?? -1));
    if (
      deed === 'leave' &&
      step &&
      !/^(?:arrive|appear|exit|emerge|leave|go|enter)$/.test(step.deed) &&
      by.length === 1
    )
      Object.assign(doing, { deed: 'go', to: undefined, way: undefined });
    // Whoever has become a bat flies as one.
    const turned = earlier.findLast(one => one.deed === 'become' && one.by[0] === doer && one.to?.length);
    if (turned && deed !== 'become') doing.by = turned.to!;
    // "Gets out and slams the door": and stays outside.
    const isDriven = later.some(one => /^(?:go|leave)$/.test(one.deed) && one.by[0] === doer);
    if (deed === 'board' && doing.pose === 'door' && !isDriven) doing.deed = 'close';
    // "The door opens and a clown stands inside"
    const opened = last?.deed === 'open' ? (last.to ?? []) : [];
    const [shut] = opened;
    if (deed === 'appear' && shut !== undefined && doer !== undefined && roles[shut]!.high > 0.9)
      roles[doer]!.inside ??= shut;
    // "Rubs a lamp and a genie appears": out of that.
    const rubbed = last?.deed === 'work' ? last.to?.[0] : undefined;
    if (
      deed === 'appear' &&
      rubbed !== undefined &&
      /^(?:lamp|lantern|bottle|crystalball|potion|cauldron)$/.test(roles[rubbed]!.name)
    )
      Object.assign(doing, { deed: 'exit', way: 'up', to: [rubbed] });
    // A book is shut before somebody opens it.
    const book = roles[doing.to?.[0] ?? -1];
    if (deed === 'open' && book?.name === 'logbook' && book.heldBy === undefined)
      Object.assign(book, { name: 'closedbook', told: 'a closed book', wide: 0.42, high: 0.16, scale: undefined });
    // Light comes out of a book when that is open.
    if (deed === 'glow' && by.some(id => opened.includes(id))) doing.isMeanwhile = false;
    // Up from where they hang, and from nowhere else.
    if (deed === 'rescue' && !earlier.some(one => one.deed === 'dangle')) doing.deed = 'push';
    // Whoever has got into a car drives off with it.
    const boarded = earlier.findLast(one => one.deed === 'board' && one.by[0] === doer && one.to?.length);
    if (boarded && /^(?:go|leave|soar|enter|chase)$/.test(deed)) doing.by = boarded.to!;
    // "Their dog jumps after them": to where they are.
    const leapt = earlier.findLast(one => one.deed === 'hop' && one.way === 'onto');
    if (deed === 'hop' && !doing.to?.length && !doing.way && leapt && !leapt.by.includes(doer ?? -1))
      Object.assign(doing, { to: leapt.to, way: leapt.way });
    // A wheelchair is pushed, and not whoever sits in it.
    const pushed = deed === 'push' ? roles[doing.to?.[0] ?? -1]?.on : undefined;
    if (pushed !== undefined) doing.to = [pushed];
    // Eyes are seen where somebody looks.
    const looked = earlier.findLast(one => /^(?:look|open)$/.test(one.deed) && one.to?.length);
    if (deed === 'lurk' && looked) doing.to = looked.to;
    // Whoever came out of the water or jumps lands on something from there, and not out of the sky.
    const isUp = earlier.some(one => /^(?:emerge|leap|hop|climb|dive)$/.test(one.deed) && one.by[0] === doer);
    const goal = roles[doing.to?.[0] ?? -1];
    if (isUp && deed === 'land' && !goal) doing.deed = 'stay';
    if (
      isUp &&
      goal &&
      !isAlive(goal.name) &&
      !goal.isFar &&
      (deed === 'land' || (deed === 'approach' && doing.pose === 'leap' && goal.high > 1))
    )
      Object.assign(doing, { deed: 'hop', way: 'onto' });
    // "Falls off her throne": she sits on it until then.
    const [seat] = doing.to ?? [];
    const isNap = ({ deed, feel }: Done) => deed === 'pose' && feel === 'asleep';
    const isMoved = earlier.some(one => MOVING.test(one.deed) && !isNap(one) && one.by.includes(doer ?? -1));
    if (seat !== undefined && doer !== undefined && isOff(doing) && SEATS.test(roles[seat]!.name) && !isMoved) {
      Object.assign(roles[doer]!, { on: seat, isSitting: true });
      // Whoever falls asleep there does so sitting.
      for (const one of earlier)
        if (isNap(one) && one.by[0] === doer) Object.assign(one, { deed: 'feel', pose: undefined, to: undefined });
    }
    // Down from the top of a building, and not from beside it.
    const isHigh = seat !== undefined && roles[seat]!.high > 1.2 && !isAlive(roles[seat]!.name);
    if (isHigh && doer !== undefined && isOff(doing) && !isMoved) roles[doer]!.on ??= seat;
    const isAtDesk = deed === 'work' && doing.pose === 'play';
    const seated = isAtDesk
      ? undefined
      : by.find(
          id =>
            roles[id]!.isSitting && !roles[id]!.mount && roles[id]!.on === undefined && roles[id]!.name === 'person',
        );
    if (seated !== undefined && HANDS.test(deed))
      roles[seated]!.on =
        seatIn(roles) ??
        add(lands.length || doing.tool === 'fishingrod' ? { told: 'a stump', noun: 'stump' } : ARMCHAIR, 1).roles[0];
    // "Shoots an arrow and hits an apple": that is where it flies.
    const next = doings[i + 1];
    const isHit =
      next &&
      /^(?:shoot|throw|kick)$/.test(deed) &&
      HITTING.test(next.deed) &&
      (next.deed !== 'hug' || /\bcatch/.test(next.told ?? '')) &&
      // "Throws a star and it hits a poster"
      (next.by[0] === doer || next.by[0] === what) &&
      next.to?.length;
    if (isHit && (!doing.to?.length || deed === 'shoot')) {
      Object.assign(doing, { to: next.to, ...(deed === 'throw' && { isAimed: true }) });
      const isFelled = /^(?:fight|strike)$/.test(next.deed);
      next.by = isFelled ? (next.to ?? []) : [];
      if (isFelled) Object.assign(next, { deed: 'fall', way: 'down', to: undefined });
    }
    // Whoever only walks past others crosses the picture, and leaves them in it.
    const others = doings.some(
      one => one !== doing && STAYING.test(one.deed) && one.by.some(id => !by.includes(id) && isAlive(roles[id]!.name)),
    );
    const isWatched = roles.some(
      ({ name, isAsleep, isSitting, isHidden }, id) =>
        isAlive(name) &&
        !isHidden &&
        !by.includes(id) &&
        (isAsleep || isSitting || !doings.some(one => one.by.includes(id) || one.to?.includes(id))),
    );
    // The last one hits whoever falls.
    if (deed === 'pelt' && next?.deed === 'fall' && next.by[0] === doer) doing.by = [...by].reverse();
    // Light that falls on somebody comes out of what they have opened.
    const source = deed === 'glow' && !doing.pose ? earlier.findLast(one => one.deed === 'open') : undefined;
    if (source?.to?.length && source.by[0] === doer)
      Object.assign(doing, { by: source.to, to: by, isMeanwhile: false });
    // Whoever runs away runs on when they are chased.
    if (last && deed === 'chase' && /^(?:go|leave)$/.test(last.deed) && last.by[0] === doing.to?.[0])
      last.deed = 'stay';
    // "Opens a music box and a tiny ballerina dances": she does so on it.
    const box = last?.deed === 'open' ? last.to?.[0] : undefined;
    const isOut = box !== undefined && roles[box]!.high < 0.76 && /^(?:dance|turn|appear|emerge|soar|hop)$/.test(deed);
    if (isOut && doer !== undefined && doings.findIndex(one => one.by.includes(doer)) === i) {
      const own = roles[doer]!;
      const size = roles[box]!.name === 'musicbox' ? 0.36 : 0.6;
      Object.assign(own, {
        on: box,
        inside: box,
        ...(own.name === 'person' && { scale: size, high: own.high * size }),
      });
      if (deed === 'emerge') doing.deed = 'appear';
      // Nobody dances on a hand.
      if (roles[box]!.heldBy !== undefined)
        Object.assign(roles[box]!, { heldBy: undefined, on: roles[box]!.on ?? tableIn(cast) });
    }
    const isAlone = doings.filter(one => one.by.some(id => by.includes(id))).length === 1;
    const isLeft = doings.some(one => one.by.some(id => !by.includes(id) && roles[id]!.name === 'person'));
    if (((deed === 'go' && (others || isWatched)) || (deed === 'soar' && (others || isLeft))) && isAlone)
      doing.way = 'past';
    if (deed === 'crash' && !doing.to?.length && last?.deed === 'fall' && last.by[0] === doer) {
      if (doing.way === 'water') last.pose = 'splash';
      doing.deed = 'stay';
    }
    // "Lets go of a balloon and it flies away": it does so already.
    const soaring = earlier.findLast(one => one.deed === 'soar');
    if (soaring && soaring.by[0] === doer && /^(?:go|soar|leave|hover)$/.test(deed)) doing.deed = 'stay';
    // "Runs along pushing a wheelchair": both at once.
    if (deed === 'push' && last?.deed === 'go' && last.by[0] === doer) {
      doing.isFast = true;
      last.deed = 'stay';
    }
    // "Jumps off a roof and lands on a car": that is below.
    if (deed === 'land' && last?.deed === 'fall' && last.way === 'off' && last.by[0] === doer && doing.to?.length) {
      Object.assign(last, { to: doing.to, pose: 'onto' });
      doing.deed = 'stay';
    }
    // "Drives off a cliff and explodes": on the way down.
    if (deed === 'burst' && last?.deed === 'fall' && last.way !== 'down' && last.by[0] === doer) {
      last.pose = 'blast';
      doing.deed = 'stay';
    }
    // "Walks away from a burning car": both are seen.
    const [left] = deed === 'leave' ? (doing.to ?? []) : [];
    if (left !== undefined && !isAlive(roles[left]!.name) && !roles[left]!.isHidden && i === doings.length - 1)
      doing.pose = 'slow';
    // Whoever walks away from it does so while it happens.
    if (deed === 'burst' && last && /^(?:go|leave)$/.test(last.deed) && !last.by.includes(doer ?? -1))
      doing.isMeanwhile = true;
    // A fairy that sits on somebody is no larger than a bird.
    if (deed === 'land' && doer !== undefined && /^(?:fairy|pixie)$/.test(roles[doer]!.noun) && doing.to?.length) {
      const own = roles[doer]!;
      if (!own.scale && roles[doing.to[0]!]!.name === 'person')
        Object.assign(own, { scale: 0.4, wide: own.wide * 0.4, high: own.high * 0.4 });
    }
    // What is stolen where treasures lie is one of them.
    const hoard = roles.findIndex(({ name }) => name === 'goldpile');
    if (deed === 'take' && what !== undefined && hoard >= 0 && what !== hoard && !doing.to?.length)
      if (roles[what]!.heldBy === undefined && roles[what]!.inside === undefined && !isAlive(roles[what]!.name))
        roles[what]!.on ??= hoard;
    // A spell goes to whoever it changes.
    if (
      last?.deed === 'cast' &&
      !last.to?.length &&
      /^(?:become|vanish|grow|hover|fall|burn|wake)$/.test(deed) &&
      !by.includes(last.by[0] ?? -1)
    )
      last.to = by;
    // What somebody throws and another catches flies to them.
    const isCaught = last?.deed === 'throw' && deed === 'take' && last.what === what && last.by[0] !== doer;
    if (isCaught && !last.to?.length) {
      last.to = by;
      doing.deed = 'stay';
    }
    // "Opens a cage and the dragon escapes": out of that.
    const isFreed = last?.deed === 'open' && /^(?:go|leave|soar)$/.test(deed) && !last.by.includes(doer ?? -1);
    if (isFreed && last.to?.length) {
      Object.assign(doing, { deed: 'exit', to: last.to });
      // A dragon needs a large one.
      const cage = roles[last.to[0]!]!;
      const scale = Math.min(4, (1.1 * roles[doer ?? last.to[0]!]!.high) / cage.high);
      if (cage.name === 'cage' && scale > 1)
        Object.assign(cage, { scale, wide: cage.wide * scale, high: cage.high * scale });
    }
    // The crowd looks on all the time.
    if (i && deed === 'look' && doer !== undefined && roles[doer]!.isCrowd) doing.isMeanwhile = true;
    // Whoever watches the rain looks out of the window.
    if (deed === 'look' && !doing.to?.length) {
      const pane = roles.findIndex(({ name }) => name === 'window');
      // A room has one of its own.
      if (pane >= 0 && !isInside) doing.to = [pane];
      else if (pane >= 0 && !doings.some(one => one.to?.includes(pane))) roles[pane]!.isHidden = true;
    }
    // Whoever looks on looks at that.
    if (deed === 'look' && !doing.to?.length && soaring) Object.assign(doing, { to: soaring.by, way: 'up' });
    if (deed === 'soar' && doer !== undefined && roles[doer]!.high < 0.5 && doing.way === 'past') {
      const hand = roles.findIndex(({ name }) => name === 'person');
      if (hand >= 0) roles[doer]!.heldBy ??= hand;
    }
    // "A car drives up and a woman gets out": it stops there.
    const isExited = later.some(
      one =>
        one.deed === 'exit' &&
        (one.to?.length ? one.to.some(id => by.includes(id)) : VEHICLE.test(roles[doer ?? -1]?.name ?? '')),
    );
    if (deed === 'go' && isExited) Object.assign(doing, { deed: 'arrive', way: undefined });
    // Whoever is in a room leaves by its window.
    const pane = deed === 'exit' ? roles[doing.to?.[0] ?? -1] : undefined;
    if (pane && /^(?:window|door|portal|mirror|curtain)$/.test(pane.name) && (isThere || turned)) doing.deed = 'enter';
    // "Opens a book and a dragon flies out": out of that.
    if (doing.deed === 'exit' && !doing.to?.length) {
      // Whoever opened that door stays before it.
      const entered = earlier.findLast(one => one.deed === 'exit' && roles[one.to?.[0] ?? -1]?.name === 'door');
      if (entered && !entered.by.includes(doer ?? -1)) entered.deed = 'open';
      const opened =
        earlier.findLast(
          one =>
            one.deed === 'open' ||
            (one.deed === 'break' && one.to?.some(id => /^(?:mirror|egg|wall|door|statue)$/.test(roles[id]!.name))),
        )?.to ?? earlier.findLast(one => one.deed === 'emerge' && one.by.some(id => HOLLOW.test(roles[id]!.name)))?.by;
      const house = roles.findIndex(({ isBackdrop }) => isBackdrop);
      // "A taxi pulls up and a woman gets out"
      const driven = earlier.findLast(
        one => /^(?:arrive|land|approach)$/.test(one.deed) && VEHICLE.test(roles[one.by[0] ?? -1]?.name ?? ''),
      );
      doing.to =
        opened ??
        driven?.by.slice(0, 1) ??
        (house >= 0 ? [house] : undefined) ??
        earlier
          .flatMap(one => one.by)
          .filter(id => VEHICLE.test(roles[id]!.name))
          .slice(-1);
      // Whoever has been there until then leaves, and so does whoever sneaks out on somebody.
      const isStealthy = earlier.length > 0 && /\b(?:sneak|tiptoe|creep|slip|storm)\w* out\b/.test(doing.told ?? '');
      if (!doing.to?.length) Object.assign(doing, { deed: isThere || isStealthy ? 'leave' : 'arrive', to: undefined });
    }
    // Whoever comes out of a coffin opens it by that.
    const inside = deed === 'exit' && earlier.findLast(one => one.deed === 'open' && one.by[0] === doer);
    if (inside && inside.to?.[0] !== undefined && inside.to[0] === doing.to?.[0]) inside.deed = 'stay';
  }
  // "Jumps from the table and knocks over a glass": while it is still up there.
  for (const [i, one] of doings.entries()) {
    const next = doings[i + 1];
    const base = one.deed === 'hop' && one.way === 'off' ? one.to?.[0] : undefined;
    if (
      base !== undefined &&
      next?.deed === 'tip' &&
      next.by[0] === one.by[0] &&
      roles[next.to?.[0] ?? -1]?.on === base
    )
      [doings[i], doings[i + 1]] = [next, one];
  }
  // Whoever leaps onto a table isn't on it before.
  for (const [id, role] of roles.entries()) {
    const first = doings.find(({ by, deed }) => by.includes(id) && deed !== 'stay');
    if (first?.deed === 'hop' && first.way === 'onto' && role.on !== undefined && first.to?.[0] === role.on)
      role.on = undefined;
  }
  // What nobody takes out of a chest that is full of it is seen on it; what is in a bag isn't.
  for (const [id, role] of roles.entries()) {
    const box = role.inside;
    const isTouched = doings.some(
      ({ deed, by, to = [], what }) =>
        what === id ||
        by.includes(id) ||
        (deed === 'alight' && to.includes(id)) ||
        (box !== undefined && deed === 'open' && to.includes(box)),
    );
    if (box === undefined || isTouched || isAlive(role.name)) continue;
    if (roles[box]!.heldBy !== undefined || roles[box]!.isTool || roles[box]!.high < 0.4) role.isHidden = true;
    else Object.assign(role, { inside: undefined, on: box });
  }
  // What something is done to has to be seen, also from where all of somebody is.
  for (const { to = [] } of doings)
    for (const id of to) {
      const role = roles[id]!;
      const isLoose = [role.heldBy, role.wornBy, role.inside].every(one => one === undefined);
      const isCarried = doings.some(({ what }) => what === id);
      if (
        role.high < 0.3 &&
        role.name !== 'hole' &&
        !role.scale &&
        !isAlive(role.name) &&
        isLoose &&
        !isCarried &&
        !role.isHidden
      )
        resized(role, 1.5);
    }
  // In each of these somebody has slept until then, and nobody in the last.
  const pods = doings.find(({ deed, to = [] }) => deed === 'open' && roles[to[0] ?? -1]?.name === 'cryopod');
  for (const [i, pod] of (pods?.to ?? []).slice(0, -1).entries())
    doings.push({
      deed: 'appear',
      by: add(
        {
          told: i % 2 ? 'a man in a white suit' : 'a woman in a white suit',
          noun: i % 2 ? 'man' : 'woman',
          inside: pod,
        },
        1,
      ).roles,
      pose: `${i / pods!.to!.length}`,
      isMeanwhile: true,
    });
  // Passengers are on board.
  const aboard = roles.findIndex(({ name, isHidden }) => CARRIER.test(name) && !isHidden);
  if (aboard >= 0) for (const role of roles) if (/^(?:passenger|crewman)$/.test(role.noun)) role.on ??= aboard;
  // Nobody has a lap who stands.
  for (const { on, spot } of [...roles])
    if (on !== undefined && /^(?:lap|knee)/.test(spot ?? '') && roles[on]!.on === undefined) {
      const seat = seatIn(roles) ?? add(isInside ? ARMCHAIR : { told: 'a stump', noun: 'stump' }, 1).roles[0];
      Object.assign(roles[on]!, { on: seat, isSitting: true });
    }
  // Nobody sits on the floor of a room, but children.
  for (const role of isInside ? [...roles] : [])
    if (
      role.isSitting &&
      role.name === 'person' &&
      role.on === undefined &&
      !role.isCrowd &&
      !role.mount &&
      role.high > 0.75
    )
      role.on = seatIn(roles) ?? add({ told: 'a chair', noun: 'chair' }, 1).roles[0];
  // Whoever sleeps in a room does so in a bed.
  const isAtHome =
    isInside || (!areOutside(roles) && !lands.some(one => one.split(' ').some(word => places.has(word))));
  for (const role of [...roles]) {
    const desk = role.isAsleep && role.on === undefined && role.name === 'person' ? role.beside : undefined;
    // With their head on it.
    if (desk !== undefined && /^(?:desk|table)$/.test(roles[desk]!.name))
      Object.assign(role, {
        on: add({ told: 'a chair', noun: 'chair', beside: desk }, 1).roles[0],
        isSitting: true,
        beside: undefined,
      });
  }
  if (isAtHome)
    for (const role of [...roles])
      if (
        role.isAsleep &&
        role.name === 'person' &&
        // Whoever was murdered lies where that was.
        (!/\b(?:dead|murdered)\b/.test(role.told) || roles.some(({ name }) => name === 'bed')) &&
        // No bed is long enough for a giant.
        role.high < 1.3 &&
        role.on === undefined &&
        role.inside === undefined &&
        !role.isCrowd
      )
        role.on = bedIn(roles) ?? add({ told: 'a bed', noun: 'bed' }, 1).roles[0];
  // Whoever becomes a potato is one where they stood.
  const changed = doings.flatMap(({ deed, to = [] }) => (deed === 'become' ? to : []));
  // A mouse gets no cheese that lies on a table.
  const fed = doings.flatMap(({ deed, by, what }) =>
    deed === 'eat' && what !== undefined && by.every(id => isSmallBeast(roles[id]!)) ? what : [],
  );
  if (isInside || areLeftAtHome(cast)) tidied(cast, [...changed, ...fed]);
  // Whoever sits up is awake already.
  return asOneFall(doings).filter(
    (one, i, all) =>
      one.deed !== 'stay' && !(one.deed === 'wake' && all[i - 1]?.deed === 'wake' && all[i - 1]!.by[0] === one.by[0]),
  );
}
