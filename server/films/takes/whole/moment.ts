import type { Beat } from '../../script';
import { shorn } from '../deeds/people/haircuts';
import { done, place, rect } from '../kit';
import { isPosture } from '../postures';
import type { Scene } from '../stage';
import type { Act } from '../take';
import type { Acting } from './acting';
import { actFor, fallback } from './acts';
import type { Being } from './being';
import { type Drawn, drawnAll } from './drawing';
import { laidOut } from './layout';
import { looksOn } from './onlooking';
import { isStageable, isUnseen, settle, staged } from './staged';

/** How everybody is at some time: after all that was done before, and in the middle of what they do. */

interface Moment {
  beings: Being[];
  /** What is nobody's: smoke and sparks, and those who play an act by itself. */
  extra: string;
  light: string;
}

const edgeOf = (beings: readonly Being[]) => Math.max(520, ...beings.map(({ x }) => Math.abs(x) + 260));

export function momentAt(scene: Scene, time: number): Moment {
  const { acts = [] } = scene;
  const beings = laidOut(scene);
  const edge = edgeOf(beings);
  const moment: Moment = { beings, extra: '', light: '' };
  const adds = (drawing: string, glow = '') => {
    moment.extra += drawing;
    moment.light += glow;
  };
  const lit = acts.find(isLightAlone);
  // It is dark until somebody puts on the light.
  if (lit) adds(darkness(1 - done(time, lit.from + 0.02, lit.from + 0.05)));
  for (const act of acts) {
    const { beat, mood } = act.take;
    const part = Math.min(1, (time - act.from) / (act.till - act.from));
    if (part <= 0 || !beat) continue;
    const of = (all: readonly number[] = []) => all.flatMap(id => beings[act.ids[id] ?? -1] ?? []);
    let drawn: Drawn | undefined;
    const acting: Acting = {
      scene: { ...scene, time, mood },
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
      adds,
    };
    for (const one of beings) [one.reach, one.tool] = [[undefined, undefined], undefined];
    if (beat.deed === 'snuff' && beat.pose === 'row') {
      darkens(acting);
      continue;
    }
    for (const one of acting.by) {
      if (one.isLate) joins(one, edge);
      // One sees them by that light.
      if (one.isComing && beat.deed === 'stay' && lit && time > lit.from) one.isThere = true;
      if (UP_THERE.test(beat.deed)) mounts(acting, one);
    }
    if (isByItself(act, acting, scene)) playsItself(act, acting, scene, time);
    else (actFor(beat.deed) ?? fallback)(acting);
    looksOn(acting);
  }
  return moment;
}

/** Whether it is only known as a picture of its own, and can be played among the others. */
function isByItself(act: Act, { beat, by }: Acting, scene: Scene) {
  const isPlayed = !actFor(beat.deed) || FINE.test(beat.deed) || isOwnWay(beat);
  return isPlayed && !by.some(({ one }) => one.mount) && isOwn(act, scene);
}

/** As it is drawn by itself, where they are; and they are left as it ends. */
function playsItself(act: Act, acting: Acting, scene: Scene, time: number) {
  const { beat, beings, by, to, what, part } = acting;
  const isOn = part >= 1 && lasts(act, scene.acts!, time);
  const found = staged(act, isOn ? again(time - act.till, scene.seconds) : part, scene, beings)!;
  settle(found.puts, found.x, beings, found.scale);
  if (beat.pose === 'bounce') for (const one of by) one.y = part < 1 ? -330 : 0;
  if (KEPT.test(beat.deed)) keeps(acting);
  // It is on them, and no thing any more.
  if (beat.deed === 'don' && what) what.isThere = false;
  const cut = beat.pose === 'haircut' && part >= 1 ? (to.find(({ one }) => one.isPerson) ?? by[0]) : undefined;
  if (cut) cut.one = shorn(cut.one, beat.told);
  if (part >= 1 && !isOn) return;
  for (const id of act.ids) if (beings[id]) beings[id].isStaged = true;
  // On a table they do so up there.
  const [lead] = by;
  const y = lead?.on && lead.stance === 'stand' ? acting.drawn().footOf(lead.id)[1] : 0;
  acting.adds(place(found.shown.drawing, { x: found.x, y, scale: found.scale }));
}

/** "The light goes on": in all of the room. */
const isLightAlone = ({ take: { beat } }: Act) =>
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

const darkness = (much: number) => rect(-4000, -3000, 8000, 6000, '#0A0818', 0, { opacity: 0.66 * much });
/** All the lights go out: it is dark in there from then on. */
function darkens({ by, to, part, adds }: Acting) {
  const out = done(part, 0.2, 0.45);
  for (const one of [...by, ...to]) if (!one.one.isPerson && out > 0.3) one.as = { ...one.as, less: ['flame'] };
  adds(darkness(out));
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
