import sharp from 'sharp';
import type { Stage } from '../drawing/stage';
import type { Aerial } from './aerial';
import { settled } from './blocking';
import { lay, type Ready } from './cutouts';
import { type Act, type Deed, isHandling } from './deeds';
import { blaze, pourOut, splash, steam, surge } from './effects';
import { fromAbove } from './flyover';
import { type Body, eased, type Handled, headOf, REST, within } from './grips';
import { handle } from './handling';
import { glare, happen, partsOf } from './happening';
import type { Layer } from './lens';
import {
  actedBy,
  added,
  FIRES,
  fallOf,
  flaring,
  GLOWING,
  IDLE,
  type Moment,
  type Move,
  PACE,
  PASSING,
  SLOW,
  SPINS,
  sparksOf,
  whole,
} from './motions';
import { openUp } from './opening';
import { overhead } from './overhead';
import { type Pane, paneOf } from './pane';
import { swingAt } from './passages';
import { FAR, leftBelow, manyOf, mirrored, passed, shine, snuffed, widthsAt } from './passing';
import { beatAt, nameOf, partOf } from './roles';
import { groundwork, puddle, ropes, splashes } from './scenery';
import { ARCH, type Built } from './sets';
import type { Spot } from './spot';
import { isTurning } from './stances';

/** Pictures taken apart, and what their people do in so many seconds. */
export interface Play extends Stage {
  acts: readonly Act[];
  /** Whether the camera goes along with them, or around them: then the ground passes. */
  going?: 'along' | 'around';
  /** The window through which all of it is seen. */
  pane?: Pane;
  /** Something is hot. */
  isSteaming?: boolean;
  /** All of it goes to the left. */
  isLeftward?: boolean;
  /** What is driven was drawn looking to the left. */
  isBackward?: boolean;
  /** Many more of the same thing are in the sky. */
  hasOthers?: boolean;
  isSlow?: boolean;
  /** The camera stands behind them, or looks down on them. */
  isBehind?: boolean;
  isAbove?: boolean;
  /** A land from straight above, and what drives there. */
  aerial?: Aerial;
  /** All that is seen is a cup from above, and what is poured into it. */
  isOverhead?: boolean;
  /** It leaves the ground. */
  isRising?: boolean;
  /** They are drawn from near by already. */
  isNear?: boolean;
  /** They were drawn with their legs in motion. */
  isGoing?: boolean;
  /** What the film builds by itself. */
  built?: Built;
}

const FATAL = new Set<Deed>(['break', 'burn', 'burst', 'melt', 'sink', 'vanish', 'struck']);
const LYING = 0.3;
/** Nobody does anything with these but to pass them. */
const BUILT = new Set(['span', 'cave']);
/** How high above somebody's feet they sit, for how tall they are. */
const SEAT = 0.2;
/** Whoever goes on has it still in their hand. */
const KEPT = new Set<Deed>(['light', 'raise', 'open', 'catch', 'carry']);
const FACING = new Set<Deed>('fight talk feed stroke give hug look howl raise shoot'.split(' ') as Deed[]);

/** Gets a play ready: what it answers draws everybody into a copy of their ground, as they are at a moment. */
export async function rehearsed(play: Play, width: number, height: number) {
  const { acts, going, built: { hasSwing, ...built } = {} } = play;
  if (play.isOverhead) return overhead(acts, width, height);
  if (play.aerial) return fromAbove(play.aerial, width, height);
  const actors = await settled(play, width / height);
  const ready: Ready[] = await Promise.all(
    actors.map(async ({ moments, ...actor }) => {
      const pixels = {
        width: Math.max(2, Math.round(actor.width * width)),
        height: Math.max(2, Math.round(actor.height * height)),
      };
      const isDriven = actor.name === 'person' && pixels.width > pixels.height * 1.2;
      // What is large stands behind the others, and looks at them.
      const isBehind =
        moments.length > 1 &&
        actor.name !== 'person' &&
        actors.some(({ foot, name }) => foot > actor.foot + 0.02 && !BUILT.has(name));
      // Whoever is fought or fed looks at those who do it.
      const isFaced =
        moments.length > 1 &&
        actor.name !== 'person' &&
        acts.some(({ deed, by, thing }) => FACING.has(deed) && by !== thing && thing === actor.name);
      // Of two that fight each other the second looks back.
      const isAgainst =
        actor.name !== 'person' &&
        acts.some(({ deed, by }) => deed === 'fight' && by === actor.name) &&
        actors.some(one => one.name === actor.name && one.left < actor.left);
      const isTurned = isFaced || isAgainst;
      // What is large was drawn looking to the left.
      const isBackward = Boolean(play.isBackward && (isDriven || actor.name === 'car')) !== (isBehind !== isTurned);
      const cut = (all: readonly Uint8Array[]) =>
        Promise.all(
          all.map(moment =>
            sharp(moment)
              .resize({ ...pixels, fit: 'fill' })
              .flop(isBackward)
              .ensureAlpha()
              .raw()
              .toBuffer(),
          ),
        );
      const sides = await Promise.all(
        Object.entries(actor.views ?? {}).map(async ([name, all = []]) => [name, await cut(all)] as const),
      );
      return { ...actor, pictures: await cut(moments), sides: Object.fromEntries(sides), pixels, isTurned };
    }),
  );
  const able = ready.filter(({ pictures }) => pictures.length > 1);
  const tallest = Math.max(...able.map(one => one.height));
  const still = ready.filter(({ pictures }) => pictures.length === 1);
  const has = (deed: Deed) => acts.some(act => act.deed === deed);
  /** The thing that something is done with: the smallest, or what is built, the largest. */
  const bySize = still
    .filter(({ name }) => !BUILT.has(name))
    .toSorted((a, b) => a.height * a.width - b.height * b.width);
  const raised = has('build') ? bySize.at(-1) : undefined;
  /** Whoever the words name, all of them; where nobody is named who is there, whoever comes first. */
  const doersOf = ({ by, isOne, deed }: Act) => {
    const named = ready.filter(({ name }) => name === by).slice(0, isOne ? 1 : undefined);
    // Nobody breaks or burns in the place of a thing that is not there.
    return named.length ? named : able.slice(0, FATAL.has(deed) ? 0 : 1);
  };
  const doings = new Map(ready.map(one => [one, acts.filter(act => doersOf(act).includes(one))]));
  const ownActs = new Map([...doings].map(([one, own]) => [one, own.map(({ deed }) => deed)]));
  /** What somebody is about just now, and how far they are with it. */
  const nowOf = (one: Ready, part: number) => {
    const own = doings.get(one) ?? [];
    const at = Math.min(own.length - 1, Math.floor(part * own.length));
    return { act: own[at], part: Math.min(1, part * own.length - at) };
  };
  /** What is drawn in somebody's hand is no thing of its own. */
  const grasped = acts.flatMap(act => {
    const held = partOf(act)?.flatMap(({ view }) => view.holds ?? []) ?? [];
    return [act.thing, act.other].filter(name => name && held.includes(name as never));
  });
  /** What one thing turns into, and where that has been. */
  const becoming = acts.flatMap(({ deed, by, thing }) => {
    const [from, to] = [ready.find(({ name }) => name === by), ready.find(({ name }) => name === thing)];
    return deed === 'become' && from && to && from !== to ? [{ from, to }] : [];
  });
  /** Which part of the time the ground passes in: before, and after, they stand. */
  const passing = acts.map(({ deed }) => deed in PASSING || deed === 'away');
  const from = Math.max(0, passing.indexOf(true)) / Math.max(1, acts.length);
  const till = passing.includes(true) ? (passing.lastIndexOf(true) + 1) / acts.length : 1;
  const pace = acts.map(({ deed }) => (deed === 'away' ? PASSING.go : PASSING[deed])).find(Boolean);
  const middle = ({ left, width: wide }: Ready) => left + wide / 2;
  /** Nobody is left behind: where several carry a thing, the ground passes under them all. */
  const isParty = acts.some(act => isHandling(act.deed) && PASSING[act.deed] && doersOf(act).length > 1);
  const edge = width / height;
  const bodyOf = ({ name, left, top, width: wide, height: high, surface = 0, foot, stature }: Ready): Body => ({
    name,
    ...(stature && { stature: { x: stature.x * edge, y: foot, tall: stature.tall * edge, build: stature.build } }),
    surface: top + surface * high,
    left: left * edge,
    top,
    wide: wide * edge,
    high,
  });
  /** What is done with things, by whom and with which. */
  const handlings = acts.flatMap((act, i) => {
    const { deed } = act;
    const doer = doersOf(act)[0];
    if (!doer || !isHandling(deed) || (deed === 'open' && act.by === act.thing)) return [];
    const named = (name?: string) => ready.find(one => one !== doer && one.name === name);
    const isOfMouth = deed === 'blow' && (!act.thing || act.thing === 'bubbles');
    const thing = isOfMouth
      ? doer
      : (named(act.thing) ??
        bySize.find(one => acts.every(({ thing, other }) => one.name !== thing && one.name !== other)));
    // Whoever steals something hides behind what stands there, if anything does.
    const hiding =
      thing && still.findLast(one => one !== thing && one.left > thing.left && one.height > doer.height * 0.6);
    const other = deed === 'take' ? hiding : named(act.other);
    const own = acts.filter(one => doersOf(one).includes(doer));
    return thing ? [{ deed, doer, thing, other, from: own.indexOf(acts[i]!), count: own.length }] : [];
  });
  /** What opens by itself. */
  const opening = ready.find(({ name }) =>
    acts.some(({ deed, by, thing }) => deed === 'open' && thing === name && by === name),
  );
  const inHands = new Set(
    handlings.flatMap(({ deed, thing, doer }) => (deed === 'over' || thing === doer ? [] : thing)),
  );
  /** What somebody reaches into or leaps over stands behind them, what they hide in before them. */
  const layerOf = (one: Ready) => {
    if (BUILT.has(one.name)) return -1;
    if (acts.some(({ deed, thing }) => (deed === 'rouse' || deed === 'sleep') && thing === one.name))
      return /^(?:desk|table)$/.test(one.name) ? 2 : 0;
    const asOther = handlings.find(({ other }) => other === one);
    if (asOther) return asOther.deed === 'take' ? 3 : 0;
    const asThing = handlings.find(({ thing, doer }) => thing === one && doer !== one);
    return !asThing
      ? 1
      : ['over', 'open', 'light', 'onto', 'off', 'scale', 'work', 'close', 'rap'].includes(asThing.deed)
        ? 0
        : 2;
  };
  // A child is hugged before whoever is larger.
  const inOrder = ready.toSorted((a, b) => layerOf(a) - layerOf(b) || (has('hug') ? b.height - a.height : 0));
  const hot = [...inHands][0] ?? bySize[0];
  /** What the waves break on. */
  const broken = has('surge') ? (bySize.at(-1) ?? able[0]) : undefined;
  const released = handlings.find(({ deed }) => deed === 'release')?.thing;
  const others = play.hasOthers && (released ?? bySize[0]) ? manyOf(released ?? bySize[0]!, edge) : undefined;
  const glaze = play.pane && (await paneOf(play.pane, width, height));
  const worked = groundwork(built, width, height);

  /** In slow motion a leap lasts, and whatever comes after it is soon done. */
  const lingering = (part: number) => {
    if (acts.length < 2 || acts[0]!.deed !== 'onto') return part;
    const [leaps, share] = [1 / acts.length, 0.68];
    return part < share ? (part / share) * leaps : leaps + ((part - share) / (1 - share)) * (1 - leaps);
  };
  /** The camera is with them already: neither do they leave it, nor does the ground pass to the side. */
  const isWithThem = going === 'around' || Boolean(play.isBehind && pace);
  /** Which way somebody looks, in turns: at 0.5 their back is seen. */
  const facing = (one: Ready, { part, time }: Moment) => {
    const own = ownActs.get(one) ?? [];
    const turned = part * own.length - own.indexOf('turn') > 0.245 && own.includes('turn');
    return (
      ((play.isBehind || (isTurning(acts) && own[0] === 'turn')) && !turned ? 0.5 : 0) +
      (going === 'around' ? part * 0.9 : 0) +
      (own.includes('spin') ? time * SPINS : 0)
    );
  };

  return (given: Moment, ground: Layer): Seen => {
    // Slow motion is what goes round and round slowly; everything still happens within the film.
    const moment = play.isSlow
      ? { ...given, time: given.time * SLOW, part: lingering(given.part), isSlow: true }
      : given;
    const { time, part, isLoop } = moment;
    // In a loop whoever walks stays in the picture.
    const speed = isWithThem ? undefined : going || isLoop || isParty ? pace : undefined;
    const stays = isWithThem || Boolean(speed);
    const walked = { ...moment, time: part ? (time / part) * (Math.min(part, till) - Math.min(part, from)) : 0 };
    const way = speed ? widthsAt(speed, walked) : 0;
    const layer = {
      ...ground,
      data: way
        ? passed(ground, width, height, way * width, play.isOpen ? (play.isRising ? 0 : FAR) : undefined)
        : Buffer.from(ground.data),
    };
    glaze?.(layer, moment);
    worked(layer, moment);
    const swing = hasSwing ? swingAt(time, moment.total, isLoop) : undefined;
    for (const one of others ?? []) {
      const [picture, actor, move] = one(moment);
      if (GLOWING.has(actor.name)) shine(layer, actor, move, height);
      lay(layer, picture, actor, move, width, height);
    }
    const water = broken && Buffer.from(layer.data);
    let spot: Spot | undefined;
    let aim: Spot | undefined;
    let face: Seen['face'];
    const handled = new Map<Ready, Handled>();
    const held = new Map<Ready, Handled>();
    for (const { deed, doer, thing, other, from, count } of handlings) {
      const own = part * count - from;
      if (own < 0 && from > 0 && deed !== 'form' && (handled.has(doer) || held.has(thing))) continue;
      // What is done next begins where the last thing has ended.
      const [last, gone] = [handled.get(doer)?.doer ?? swing?.move ?? REST, held.get(thing)?.thing ?? REST];
      const scene = {
        doer: moved(bodyOf(doer), last),
        thing: moved(bodyOf(thing), gone),
        other: other && bodyOf(other),
        edge,
        stays,
      };
      if (thing === doer) scene.thing = scene.doer;
      const done = handle(deed, scene, Math.min(1, Math.max(0, own)), moment);
      const phase = done.phase ?? handled.get(doer)?.phase;
      const whole = { ...done, phase, doer: added(last, done.doer), thing: added(gone, done.thing) };
      handled.set(doer, whole);
      if (thing !== doer) held.set(thing, { open: held.get(thing)?.open, ...whole });
      if (other && done.other) held.set(other, { doer: REST, thing: done.other });
    }
    // What was lit before goes with whoever goes on.
    for (const { deed, doer, thing } of handlings) {
      const [own, inHand] = [ownActs.get(doer)!, held.get(thing)];
      if (!inHand || thing === doer || !KEPT.has(deed) || !own.some(next => PACE[next] && !isHandling(next))) continue;
      const role = { actor: doer, index: able.indexOf(doer), stays, towards: 0, edge };
      const walker = moved(bodyOf(doer), handled.get(doer)?.doer ?? REST);
      held.set(thing, taken(inHand, bodyOf(thing), walker, actedBy(own, role, moment).move));
    }
    for (const one of inOrder) {
      if (grasped.includes(one.name)) continue;
      const index = able.indexOf(one);
      let move = REST;
      let deed: Deed | undefined;
      if (index >= 0) {
        const other = able.find(role => role !== one && role.name === one.name) ?? able.find(role => role !== one);
        const own = ownActs.get(one)!;
        // Whoever gets off comes out of what has opened or arrived.
        const goal = (own.includes('alight') && opening) || other;
        const towards = goal ? (middle(goal) - middle(one)) * edge : 0;
        const isMeeting = own.length > 1 && own.includes('hug');
        const doer = { actor: one, index, stays, towards, isMeeting, edge };
        if (!held.has(one)) ({ move, deed } = actedBy(own, doer, moment));
        const handed = held.get(one)?.thing ?? handled.get(one)?.doer;
        if (handed) move = added(move, handed);
        else if (swing && one.name === 'person') move = added(move, swing.move);
      } else {
        // Whatever stands on the ground passes with it.
        const gone = way % 2;
        move = { ...REST, x: ((gone > one.left + one.width ? 2 - gone : -gone) * width) / height };
        if (one.name === 'span') move = { ...REST, x: -(way % ARCH) * edge };
        if (one === raised) move = { ...move, high: 0.06 + 0.94 * eased(within(part, 0.08, 0.85)) };
        else if (one === bySize[0] && has('knock')) move = fallOf(one, moment);
        const own = held.get(one);
        if (own) move = own.thing;
        else if (ownActs.get(one)!.length) {
          // A balloon rises by itself.
          const doer = { actor: one, index: 0, stays: false, towards: 0, edge };
          const own = actedBy(ownActs.get(one)!, doer, moment).move;
          // A plant that grows was small, and becomes larger than it is drawn.
          const size = ownActs.get(one)!.includes('grow') ? 1.8 : 1;
          move = added(move, { ...own, wide: own.wide * size, high: own.high * size });
        } else if (FIRES.has(one.name)) move = flaring(move, moment);
      }
      // Whoever has stopped stands on both feet.
      const isHalted = play.isGoing && index >= 0 && !handled.has(one) && !(deed && PACE[deed]);
      const beat = isHalted ? 0 : whole((deed && PACE[deed]) ?? IDLE, moment);
      const count = one.pictures.length;
      const phase = handled.get(one)?.phase;
      const turn = phase ?? (isHalted ? 1.25 : time * beat + Math.max(0, index) / 3 + 1);
      const isAway = Math.cos(facing(one, moment) * 2 * Math.PI) < 0;
      const stood = isHalted ? (isAway ? one.sides.stoodBehind : one.sides.stood)?.[0] : undefined;
      const shown = (isAway && one.sides.behind) || one.pictures;
      const doing = nowOf(one, part);
      const beats = doing.act && partOf(doing.act);
      const now = beats && beatAt(beats, doing.part);
      const posed = now && one.sides[nameOf(now.view)];
      const picture =
        posed?.[Math.floor(time * (now?.pace ?? 0) * posed.length + 0.001) % posed.length] ||
        (swing && one.sides.swung?.[0]) ||
        (held.get(one)?.isOut && snuffed(one)) ||
        stood ||
        shown[Math.round(turn * count * 1000) / 1000 < 0 ? 0 : Math.floor(turn * count + 0.001) % count]!;
      if (going === 'around' && one.sides.behind)
        move = { ...move, wide: move.wide * Math.max(0.7, Math.abs(Math.cos(part * 0.9 * 2 * Math.PI))) };
      if (play.isRising) move = added(move, leftBelow(one, part, edge));
      if (play.isBehind && play.isGoing && one.name === 'person') move = added(move, { ...REST, wide: 0.8, high: 0.8 });
      if (play.isAbove && !one.isLoose) move = { ...move, high: move.high * 0.66 };
      if (one.name === 'campfire') {
        const fire = { ...sparksOf(bodyOf(one), REST), kind: 'warmth' as const, power: move.high };
        pourOut(layer, fire, height, moment);
      }
      // Whoever goes up to a gate leaves no shadow where they were.
      const isPassing = Boolean(deed && /^(?:enter|exit|alight)$/.test(deed));
      // What is held throws no shadow of its own.
      const isLifted = held.has(one) && move.y < -0.03;
      if (GLOWING.has(one.name) && isLifted) shine(layer, one, move, height);
      for (const { from, to } of becoming) {
        const turned = eased(within(part, 0.4, 0.62));
        if (one === from) move = { ...move, seen: 1 - turned };
        // What somebody was waiting for is large enough to be seen.
        const size = (0.3 + 0.7 * turned) * Math.min(3, Math.max(1, 0.46 / to.height));
        // There has to be room for it, and for whatever it does next.
        const there = has('fire') ? 0.3 : Math.min(0.66, Math.max(able.length > 2 ? 0.66 : 0.38, middle(from)));
        if (one === from) move = { ...move, x: (there - middle(from)) * edge };
        if (one === to) move = { ...move, x: (there - middle(to)) * edge, seen: turned, wide: size, high: size };
      }
      // On the ground, and not on a bed.
      if (posed && now?.view.pose === 'lie') move = { ...move, y: move.y + LYING * (one.stature?.tall ?? 0) * edge };
      if (swing && one.name === 'person') {
        const tall = (one.stature?.tall ?? one.height) * width * (one.stature?.build === 'child' ? 0.6 : 1);
        const seat = {
          x:
            layer.left +
            (one.left + one.width / 2) * width +
            move.x * height +
            SEAT * tall * Math.sin(swing.angle) * -1,
          y: layer.top + (one.top + one.height) * height + move.y * height - SEAT * tall,
        };
        ropes(layer, seat, height, swing.angle);
      }
      const sole = { x: layer.left + (one.left + one.width / 2) * width, y: layer.top + one.foot * height };
      const isStomping = ownActs.get(one)!.includes('stomp');
      if (isStomping) puddle(layer, sole.x, sole.y, height, moment);
      const apart = doing.act?.deed === 'break' ? eased(within(doing.part, 0.4, 0.7)) : 0;
      if (apart)
        for (const [i, half] of partsOf(one).entries()) {
          const side = i ? 1 : -1;
          lay(
            layer,
            half,
            one,
            added(move, { ...REST, x: 0.06 * side * apart, turn: 34 * side * apart }),
            width,
            height,
          );
        }
      else lay(layer, picture, isLifted || isPassing ? { ...one, isFree: true } : one, move, width, height);
      const { wide, high } = { wide: Math.abs(move.wide), high: move.high };
      const place = {
        x: layer.left + one.left * width + move.x * height + (one.pixels.width * (1 - wide)) / 2,
        y: layer.top + one.top * height + move.y * height + one.pixels.height * (1 - high),
        width: one.pixels.width * wide,
        height: one.pixels.height * high,
      };
      const open = one === opening ? eased(within(part, 0.1, 0.6)) : held.get(one)?.open;
      if (open !== undefined) openUp(layer, one.name, { ...place, picture }, open);
      const stream = (held.get(one) ?? (inHands.size ? undefined : handled.get(one)))?.stream;
      if (stream) pourOut(layer, stream, height, moment);
      if (one.name === 'campfire')
        pourOut(layer, { kind: 'sparks', ...sparksOf(bodyOf(one), move), power: 1 }, height, moment);
      if (play.isSteaming && one === hot) steam(layer, place, height, moment, move.seen);
      if (index >= 0 || !able.length) {
        const head = headOf(moved(bodyOf(one), move), one.height < tallest * 0.8);
        face ??= { x: head.x / edge, y: head.y, size: head.size };
      }
      // The camera looks at the face of whoever it is about.
      if (index >= 0)
        spot ??= {
          x: one.left + one.width / 2 + (move.x * height) / width,
          y: one.top + move.y + one.height * (Math.abs(move.turn) > 45 ? 0.8 : 0.2),
        };
      if (held.has(one))
        aim ??= {
          x: one.left + one.width / 2 + (move.x * height) / width,
          y: one.top + one.height * (1 - move.high / 2) + move.y,
        };
      if (doing.act?.deed === 'glare' && one.stature) glare(layer, moved(bodyOf(one), move), height, doing.part);
      else if (doing.act && !(becoming.length && doing.act.deed === 'fire'))
        happen(layer, doing.act, place, height, doing.part, moment);
      if (isStomping)
        splashes(layer, sole.x, sole.y, height, { ...moment, part: doing.act?.deed === 'stomp' ? doing.part : 1 });
      if (one === broken) surge(layer, water!, place, moment);
      if (index === 0 && has('fire'))
        blaze(layer, place, becoming.length ? { ...moment, part: within(part, 0.55, 1) } : moment);
      if (index === 0 && has('splash')) splash(layer, place, moment);
    }
    // Hands are seen with whoever they belong to.
    if (aim && spot) aim = { x: (aim.x + spot.x) / 2, y: (aim.y + spot.y) / 2 };
    const [largest] = still.toSorted((a, b) => b.height * b.width - a.height * a.width);
    const thing = largest && { x: largest.left + largest.width / 2, y: largest.top + largest.height / 2 };
    const looked = spot ?? aim ?? thing ?? { x: 0.5, y: 0.5 };
    if (!play.isLeftward) return { layer, spot: looked, work: aim, face };
    const turned = <At extends Spot>(at: At): At => ({ ...at, x: 1 - at.x });
    return { layer: mirrored(layer), spot: turned(looked), work: aim && turned(aim), face: face && turned(face) };
  };
}

/** What a moment looks like, where the face is that it is about, and where hands are at work. */
export interface Seen {
  layer: Layer;
  spot: Spot;
  work?: Spot;
  /** The same face, and how high it is. */
  face?: Spot & { size: number };
}

/** A thing in the hand of whoever goes somewhere: it stays where it was beside them, and becomes as small. */
function taken(own: Handled, thing: Body, doer: Body, { x, y, high, seen }: Move): Handled {
  const feet = { x: doer.left + doer.wide / 2, y: doer.top + doer.high };
  const beside = (at: Spot): Spot => ({
    x: feet.x + x + (at.x - feet.x) * high,
    y: feet.y + y + (at.y - feet.y) * high,
  });
  const [middle, foot] = [thing.left + thing.wide / 2, thing.top + thing.high];
  const there = beside({ x: middle + own.thing.x, y: foot + own.thing.y });
  const { stream } = own;
  return {
    ...own,
    thing: {
      ...own.thing,
      x: there.x - middle,
      y: there.y - foot,
      wide: own.thing.wide * high,
      high: own.thing.high * high,
      seen: own.thing.seen * seen,
    },
    ...(stream && { stream: { ...stream, ...beside(stream), power: stream.power * seen } }),
  };
}

const moved = ({ name, left, top, wide, high, surface, stature }: Body, move: Move): Body => ({
  name,
  ...(stature && {
    stature: { ...stature, x: stature.x + move.x, y: stature.y + move.y, tall: stature.tall * move.high },
  }),
  surface: surface + move.y,
  left: left + move.x + (wide * (1 - Math.abs(move.wide))) / 2,
  top: top + move.y + high * (1 - move.high),
  wide: wide * Math.abs(move.wide),
  high: high * move.high,
});
