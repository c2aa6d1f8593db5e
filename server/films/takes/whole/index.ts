import type { Beat } from '../../script';
import { isBeast } from '../deeds/animals/bodies';
import { shorn } from '../deeds/people/haircuts';
import { done, place, rect } from '../kit';
import { isPosture } from '../postures';
import type { Scene, Shown, View } from '../stage';
import type { Act } from '../take';
import type { Acting } from './acting';
import { actFor, fallback } from './acts';
import type { Being } from './being';
import { boxOf, type Frame, isFacial, viewOf, viewsBetween, withHeads } from './camera';
import { type Drawn, drawnAll } from './drawing';
import { laidOut } from './layout';
import { looksOn } from './onlooking';
import { isStageable, isUnseen, settle, staged } from './staged';

/**
 * One picture in which everybody and everything that is told has its place, and in which things happen one after the other: the
 * camera only goes to where they do.
 */
export function playedWhole(scene: Scene): Shown {
  const { beings, extra, light } = momentAt(scene, scene.time);
  const { drawing, glow } = drawnAll(scene, beings);
  return { drawing: drawing + extra, glow: glow + light || undefined, view: seenFrom(scene), isAlone: true };
}

/** The same without a camera, for whoever only wants to know what is in it. */
export function drawnWhole(scene: Scene): string {
  const { beings, extra } = momentAt(scene, scene.time);
  const { drawing, glow } = drawnAll(scene, beings);
  return `${drawing}${extra}${glow}`;
}

interface Moment {
  beings: Being[];
  /** Drawn by those who play an act by itself. */
  extra: string;
  light: string;
}

const edgeOf = (beings: readonly Being[]) => Math.max(520, ...beings.map(({ x }) => Math.abs(x) + 260));

/** How everybody is at that time. */
export function momentAt(scene: Scene, time: number): Moment {
  const { acts = [] } = scene;
  const beings = laidOut(scene);
  let extra = '';
  let light = '';
  const edge = edgeOf(beings);
  const lit = acts.find(isLightAlone);
  // It is dark until somebody puts on the light.
  if (lit)
    extra += rect(-4000, -3000, 8000, 6000, '#0A0818', 0, {
      opacity: 0.66 * (1 - done(time, lit.from + 0.02, lit.from + 0.05)),
    });
  for (const act of acts) {
    const part = Math.min(1, (time - act.from) / (act.till - act.from));
    if (part <= 0 || !act.take.beat) continue;
    const { beat } = act.take;
    const of = (all: readonly number[] = []) => all.flatMap(id => beings[act.ids[id] ?? -1] ?? []);
    let drawn: Drawn | undefined;
    const acting: Acting = {
      scene: { ...scene, time, mood: act.take.mood },
      beings,
      beat,
      by: of(beat.by),
      to: of(beat.to),
      what: beat.what === undefined ? undefined : beings[act.ids[beat.what]!],
      ties: act.ties,
      part,
      isFirst: act === acts[0],
      seconds: Math.max(0, (time - act.from) * scene.seconds),
      edge,
      drawn: () => (drawn ??= drawnAll({ ...scene, time }, beings)),
      adds: (drawing, glow = '') => {
        extra += drawing;
        light += glow;
      },
    };
    for (const one of beings) [one.reach, one.tool] = [[undefined, undefined], undefined];
    if (beat.deed === 'snuff' && beat.pose === 'row') {
      extra += darkened(acting);
      continue;
    }
    for (const one of acting.by) if (one.isLate) joins(one, edge);
    // One sees them by that light.
    if (lit && time > lit.from)
      for (const one of acting.by) if (one.isComing && beat.deed === 'stay') one.isThere = true;
    if (UP_THERE.test(beat.deed)) for (const one of acting.by) mounts(acting, one);
    const play = actFor(beat.deed);
    const isPlayed = !play || FINE.test(beat.deed) || isOwnWay(beat);
    if (isPlayed && !acting.by.some(({ one }) => one.mount) && isOwn(act, scene)) {
      const isOn = part >= 1 && lasts(act, acts, time);
      const found = staged(act, isOn ? again(time - act.till, scene.seconds) : part, scene, beings)!;
      settle(found.puts, found.x, beings, found.scale);
      if (beat.pose === 'bounce') for (const one of acting.by) one.y = part < 1 ? -330 : 0;
      if (KEPT.test(beat.deed)) keeps(acting);
      // It is on them, and no thing any more.
      if (beat.deed === 'don' && acting.what) acting.what.isThere = false;
      const cut =
        beat.pose === 'haircut' && part >= 1 ? (acting.to.find(each => each.one.isPerson) ?? acting.by[0]) : undefined;
      if (cut) cut.one = shorn(cut.one, beat.told);
      if (part < 1 || isOn) {
        for (const one of of(act.take.cast.map((_, id) => id))) one.isStaged = true;
        // On a table they do so up there.
        const [lead] = acting.by;
        const y = lead?.on && lead.stance === 'stand' ? acting.drawn().footOf(lead.id)[1] : 0;
        extra += place(found.shown.drawing, { x: found.x, y, scale: found.scale });
      }
    } else (play ?? fallback)(acting);
    looksOn(acting);
  }
  return { beings, extra, light };
}

/** "The light goes on": in all of the room. */
export const isLightAlone = ({ take: { beat } }: Act) =>
  beat?.deed === 'kindle' && !beat.by.length && !beat.to?.length && beat.what === undefined;

const UP_THERE = /^(?:dance|perform|speak|pose|feel|stand|hop)$/;
const BOARDS = /^(?:table|desk|bar|counter|piano|barrel|chest|crate|car|stage|cake)$/;
/** "Dances on the table": they are on it by then. */
function mounts({ ties, beings }: Acting, one: Being) {
  const tie = ties.find(({ one: id, how, spot }) => id === one.id && how === 'on' && !spot);
  const board = tie && beings[tie.at]!;
  if (!board || !one.one.isPerson || one.on || !BOARDS.test(board.one.name)) return;
  [one.on, one.stance] = [{ at: board.id, along: 0 }, 'stand'];
  one.x = board.x;
}

/** Nobody was there: they come in from outside for what they do. */
function joins(one: Being, edge: number) {
  if (one.isThere) return;
  [one.isThere, one.x, one.flip] = [true, (one.x > 0 ? 1 : -1) * (edge + 90), one.x > 0];
}

/** All the lights go out: it is dark in there from then on. */
function darkened({ by, to, part }: Acting): string {
  const out = done(part, 0.2, 0.45);
  for (const one of [...by, ...to]) if (!one.one.isPerson && out > 0.3) one.as = { ...one.as, less: ['flame'] };
  return rect(-4000, -3000, 8000, 6000, '#0A0818', 0, { opacity: 0.66 * out });
}

/** Whoever ties a shoe or snaps their fingers does no more than that, and isn't only there. */
export const isOwnWay = ({ deed, pose = '' }: Pick<Beat, 'deed' | 'pose'>) =>
  deed === 'pose' && pose !== '' && !isPosture(pose) && !/^(?:sit|lie|kneel)$/.test(pose);

/** Whoever plays the piano while something else happens goes on playing. */
const LASTING = /^(?:perform|dance|work|juggle|cradle|write)$/;
const lasts = (act: Act, acts: readonly Act[], time: number) =>
  LASTING.test(act.take.beat!.deed) &&
  !act.take.beat!.pose &&
  !acts.some(
    other => other.from > act.from && time >= other.from && other.ids.some(id => id >= 0 && act.ids.includes(id)),
  );
/** To and fro in the middle of it, where nothing begins or ends. */
const again = (gone: number, seconds: number) => {
  const turn = ((gone * seconds) / 1.5) % 1;
  return 0.9 - 0.5 * (turn < 0.5 ? 2 * turn : 2 - 2 * turn);
};

/** There are many ways to do these, and all of them are known. */
const FINE = /^(?:work|burn|break)$/;
/** After these it is in their hand. */
const KEPT = /^(?:doff|take|catch|wield|perform|kindle|eat|work|write)$/;
function keeps({ by, to, what }: Acting) {
  const thing = what ?? to[0];
  if (!by[0] || !thing || thing.one.isPerson || thing.one.high > 0.55) return;
  [thing.isThere, thing.heldBy, thing.on] = [true, by[0].id, undefined];
}

const stageable = new WeakMap<Act, boolean>();
function isOwn(act: Act, scene: Scene) {
  const { beat, cast } = act.take;
  // Where one wouldn't see who does it, they come and do it here.
  const isLost = () => FINE.test(beat!.deed) && beat!.by.some(id => cast[id]!.look) && isUnseen(act, scene);
  const known = stageable.get(act) ?? (isStageable(act, scene) && !isLost());
  stageable.set(act, known);
  return known;
}

const nearestTo = ({ x }: Being, all: readonly Being[]) =>
  all.toSorted((a, b) => Math.abs(a.x - x) - Math.abs(b.x - x)).slice(0, 1);

const NEAR = /^(?:before|behind|beside|under|on)$/;

/** Whoever comes or goes does so through all of the picture. */
const OUTWARD = /^(?:leave|arrive|exit|enter|soar|go|chase|follow)$/;

/** So large somebody still is among the others, beside how they would be alone. */
const AMONG = 0.5;

/** Where the camera is for each act: it is known before anything moves. */
const paths = new WeakMap<readonly Act[], Map<string, readonly Frame[]>>();
function seenFrom(scene: Scene): View {
  const { acts = [], side, top } = scene;
  const known = paths.get(acts) ?? new Map<string, readonly Frame[]>();
  paths.set(acts, known);
  const key = `${side} ${top}`;
  const path = known.get(key) ?? pathOf(scene);
  known.set(key, path);
  return viewsBetween(path, scene.time, scene.seconds);
}

function pathOf(scene: Scene): Frame[] {
  const { acts = [] } = scene;
  const looked = (time: number) => {
    const { beings } = momentAt(scene, time);
    const drawn = drawnAll({ ...scene, time }, beings);
    return { beings, drawn };
  };
  const first = looked(0);
  const last = looked(1);
  const there = (each: typeof first) => each.beings.filter(one => one.isThere && one.opacity > 0.1);
  const whole = viewOf(scene, [
    ...there(first).map(one => boxOf(one, first.drawn)),
    ...there(last).map(one => boxOf(one, last.drawn)),
  ]);
  const frames: Frame[] = [{ at: 0, view: whole }];
  for (const act of acts) {
    const { beat } = act.take;
    if (!beat) continue;
    if (OUTWARD.test(beat.deed)) {
      frames.push({ at: act.from, view: whole });
      continue;
    }
    const { beings, drawn } = looked(act.from + (act.till - act.from) * 0.8);
    const ids = [...beat.by, ...(beat.to ?? []), ...(beat.what === undefined ? [] : [beat.what])].flatMap(
      id => act.ids[id] ?? [],
    );
    const seen = [...new Set(ids)].flatMap(id => beings[id] ?? []).filter(one => one.isThere);
    if (!seen.length) continue;
    // What happens to a thing is seen with whoever is near it.
    const alive = ({ one }: Being) => one.isPerson || isBeast(one);
    if (!seen.some(alive))
      seen.push(
        ...nearestTo(
          seen[0]!,
          beings.filter(one => one.isThere && alive(one)),
        ),
      );
    // A mouse before a huge cat is nothing without the cat.
    const beside = act.ties.filter(({ one, how }) => NEAR.test(how) && seen.some(({ id }) => id === one));
    seen.push(...beside.flatMap(({ at }) => (seen.includes(beings[at]!) || !beings[at]!.isThere ? [] : beings[at]!)));
    // Whoever is in something is seen with it.
    seen.push(...seen.flatMap(({ on }) => (on?.isIn ? beings[on.at]! : [])));
    // And what is over them in their hand.
    seen.push(
      ...beings.filter(
        ({ one, heldBy, isThere }) => isThere && one.name === 'umbrella' && seen.some(({ id }) => id === heldBy),
      ),
    );
    const people = beings.filter(one => one.isThere && one.one.isPerson && !seen.includes(one));
    const boxes = seen.map(one => boxOf(one, drawn, beat.deed));
    const view = withHeads(
      scene,
      boxes,
      people.map(one => boxOf(one, drawn)),
      whole,
    );
    // Those who look on belong to it, unless whoever is meant would be far too small.
    const isOpen = people.length > 0 && !isFacial(beat.deed) && whole.zoom > view.zoom * AMONG;
    frames.push({ at: act.from, view: isOpen ? whole : view });
  }
  return frames;
}
