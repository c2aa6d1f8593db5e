import sharp from 'sharp';
import { movers } from '../drawing/habits';
import type { Ready, Staged } from './cutouts';
import { type Act, type Deed, isHandling } from './deeds';
import { isAlive } from './doers';
import { within } from './grips';
import { PASSING } from './moment';
import type { Play } from './play';
import { partOf } from './roles';

/** Who is in a play, and who of them does what. */

const FATAL = new Set<Deed>(['break', 'burn', 'burst', 'melt', 'sink', 'vanish', 'struck']);
/** Nobody does anything with these but to pass them. */
const BUILT = new Set(['span', 'cave', 'slope', 'ledge', 'keep']);
/** Whoever comes out of these waits for them to be opened. */
const OPENED = /^(?:door|coffin|egg|box|treasure)$/;
/** These are over soon, and nobody does them all the time. */
const SUDDEN = new Set<Deed>(
  'appear vanish fall break burst erupt burn melt feel cheer rouse alight away turn struck collapse glow wake'.split(
    ' ',
  ) as Deed[],
);
const FACING = new Set<Deed>('fight talk feed stroke give hug look howl raise shoot'.split(' ') as Deed[]);

/** Everybody in the size in which they are seen, and looking where they have to. */
export function readied(play: Play, actors: readonly Staged[], width: number, height: number): Promise<Ready[]> {
  const { acts } = play;
  return Promise.all(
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
        acts.some(({ deed, by }) => (deed === 'fight' || deed === 'crash') && by === actor.name) &&
        actors.some(one => one.name === actor.name && one.left < actor.left);
      // A dog barks at whoever is there.
      const isBarking =
        actor.name !== 'person' &&
        acts.some(({ deed, by }) => deed === 'howl' && by === actor.name) &&
        actors.some(one => one.name === 'person' && one.left < actor.left);
      const isTurned = isFaced || isAgainst || isBarking;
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
}

export function castOf({ acts }: Play, ready: readonly Ready[]) {
  const able = ready.filter(({ pictures }) => pictures.length > 1);
  const tallest = Math.max(...able.map(one => one.height));
  const still = ready.filter(({ pictures }) => pictures.length === 1);
  const has = (deed: Deed) => acts.some(act => act.deed === deed);
  /** The thing that something is done with: the smallest, or what is built, the largest. */
  const bySize = still
    .filter(({ name }) => !BUILT.has(name))
    .toSorted((a, b) => a.height * a.width - b.height * b.width);
  const made = acts.find(({ deed }) => deed === 'build')?.thing;
  const raised = has('build') ? (still.find(({ name }) => name === made) ?? bySize.at(-1)) : undefined;
  /** Whoever the words name, all of them; where nobody is named who is there, whoever comes first. */
  const doersOf = ({ by, isOne, deed, nth }: Act) => {
    const isAnybody = !by || isAlive(by) || movers.has(by);
    const own = ready.find(one => nth !== undefined && one.name === by && one.nth === nth);
    if (own) return [own];
    const named = ready.filter(({ name }) => name === by).slice(0, isOne ? 1 : undefined);
    // Nobody falls or burns in the place of a thing that is not there.
    return named.length ? named : able.slice(0, FATAL.has(deed) || !isAnybody ? 0 : 1);
  };
  const doings = new Map(ready.map(one => [one, acts.filter(act => doersOf(act).includes(one))]));
  const ownActs = new Map([...doings].map(([one, own]) => [one, own.map(({ deed }) => deed)]));
  /** What comes of something comes after it: "a wizard raises his wand and a dragon appears". */
  const begins = new Map(
    ready.map(one => {
      const first = doings.get(one)![0];
      const at = first ? acts.indexOf(first) : 0;
      const isLater =
        at > 0 &&
        !first!.isMeanwhile &&
        (SUDDEN.has(first!.deed) || acts[at - 1]!.deed === 'board') &&
        acts[at - 1]!.by !== undefined;
      return [one, isLater ? (0.8 * at) / acts.length : 0];
    }),
  );
  /** How much of their time has passed. */
  const partFor = (one: Ready, part: number) => {
    const own = doings.get(one) ?? [];
    // Whoever kneels has done so before she says yes.
    const isSoon =
      own.length === 1 && own[0]!.deed === 'gesture' && own[0] === acts[0] && acts[1]?.isMeanwhile === undefined;
    return within(part, begins.get(one) ?? 0, isSoon && acts.length > 1 ? 0.5 : 1);
  };
  /** Whoever comes out of a house need not wait for it to come. */
  const isAtOnce = (one: Ready) =>
    Boolean(
      doings.get(one)?.some(({ deed, thing }) => deed === 'alight' && thing !== undefined && !OPENED.test(thing)),
    );
  /** What somebody is about just now, and how far they are with it. */
  const nowOf = (one: Ready, whole: number) => {
    const part = partFor(one, whole);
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
  const becoming = acts.flatMap(({ deed, by, thing, nth, toNth }) => {
    const from = ready.find(one => one.name === by && (nth === undefined || one.nth === nth));
    const to = ready.find(one => one.name === thing && (toNth === undefined || one.nth === toNth));
    return deed === 'become' && from && to && from !== to ? [{ from, to }] : [];
  });
  /** Nobody is left behind: where several carry a thing, the ground passes under them all. */
  const isParty = acts.some(act => isHandling(act.deed) && PASSING[act.deed] && doersOf(act).length > 1);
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
    // Whoever comes out of a door comes before it.
    if (
      acts.some(
        ({ deed, by }) =>
          (deed === 'alight' || deed === 'crash' || (deed === 'fall' && by !== 'person')) && by === one.name,
      )
    )
      return 2;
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
  return {
    able,
    tallest,
    still,
    has,
    bySize,
    raised,
    ownActs,
    nowOf,
    partFor,
    isAtOnce,
    grasped,
    becoming,
    isParty,
    handlings,
    opening,
    inHands,
    inOrder,
    /** What steams, if anything does. */
    hot: [...inHands][0] ?? bySize[0] ?? able[0],
  };
}
