/*
 * Draws somebody falling asleep or dying. The exported function settles whether they lie down, nap
 * at a table or nod off where they are, and hands the whole scene to that choice. Gradual changes
 * follow the share of the scene that has passed, while breathing and snores follow time times
 * seconds, so their pace does not depend on how long the scene lasts.
 */
import { bedOf, lying, snores } from '../abed';
import { present, seatOf } from '../idle';
import { insert, tabletop } from '../insert';
import { mix } from '../kit';
import { seated } from '../portrait';
import type { Player, Scene, Shown } from '../stage';

/** Whoever falls asleep, in bed or where they are; and whoever never wakes again. */

/** Whoever nods off where they sit. */
function dozing(scene: Scene, one: Player): Shown {
  const { time, seconds, from } = scene;
  const part = from(0.12, 0.5);
  const seen = present(scene, one, {
    pose: { nod: 26 * part + 3 * Math.sin(time * seconds * 1.6), face: part > 0.6 ? 'shut' : 'tired', lean: 5 * part },
  });
  const [x, y] = seen.head;
  return {
    drawing: seen.drawing + (part > 0.8 ? snores(time * seconds, x + 60, y - 60) : ''),
    view: { x: x * 0.8, y: y + 70, zoom: mix(1.4, 1.6, time) },
    isAlone: true,
  };
}

/** Whoever sleeps or dies does so where they lie. */
export function sleeping(scene: Scene): Shown {
  const { by, time, beat } = scene;
  const [one] = by as [Player];
  const isDying = /\b(?:dies|dying|dead|death|passes away)\b/.test(beat.told ?? '');
  const bed = bedOf(scene, one);
  const at = 0.4;
  // The eyes shut at 0.4, after lids that are half closed from 0.26 on. Sleep as such begins
  // later, past 0.5, and never for the dying.
  const face = time < at ? (isDying ? 'pain' : 'tired') : 'shut';
  // A bed outranks the setting, so whoever has one in a library still lies down. The dying need
  // none and end up on the ground.
  if (bed || isDying)
    return lying(
      scene,
      one,
      bed ?? 'ground',
      {
        face,
        miming: time < at && time > at - 0.14 ? { lids: 'half' } : undefined,
        tilt: 9 * scene.from(at, at + 0.2),
      },
      { isAsleep: !isDying && time > at + 0.1 },
    );
  return AT_DESKS.test(scene.setting) && !seatOf(scene, one) ? nappingAt(scene, one) : dozing(scene, one);
}
/**
 * Read only when a scene is drawn, so it may be declared below the function that uses it.
 */
const AT_DESKS = /\b(?:class\w*|school|office|library|cafe|study|laboratory|restaurant|kitchen|university)\b/;

/** Their head comes down on the table before them. */
function nappingAt(scene: Scene, one: Player): Shown {
  const { time, seconds, from } = scene;
  const part = from(0.2, 0.5);
  // Scaled by part further down: no heaving while they still sit upright, and up to 5 either way
  // once the head is down.
  const breath = 5 * Math.sin(time * seconds * 1.8);
  const drawing = seated(scene, {
    one,
    face: part > 0.7 ? 'shut' : 'tired',
    miming: part > 0.2 && part <= 0.7 ? { lids: 'half' } : undefined,
    tilt: 34 * part,
    low: 190 * part - breath * part,
    size: 0.95,
    pose: 'folded',
  });
  return insert(scene, drawing + tabletop(scene, 190) + (part > 0.9 ? snores(time * seconds, 150, -40) : ''));
}
