import { isBeast } from '../deeds/animals/bodies';
import type { Scene, Shown, View } from '../stage';
import type { Act } from '../take';
import type { Being } from './being';
import { boxOf, type Frame, isFacial, viewOf, viewsBetween, withHeads } from './camera';
import { drawnAll } from './drawing';
import { momentAt } from './moment';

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
