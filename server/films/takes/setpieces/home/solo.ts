import { dancing } from '../../deeds/dances';
import { place } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { notes, radio } from './furnishings';
import { headphones } from './grief';

/** Nobody sees them: they dance as they like, with the radio, or with what only they hear. */
export function solo(scene: Scene): Shown {
  const { by, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const side = isUpright(scene) ? 210 : 340;
  const hears = /\b(?:headphones?|earphones?|earbuds?)\b/i.test(told);
  const plays = !hears && (scene.isIndoors || /\b(?:radio|music)\b/i.test(told));
  const own = dancing(one, clock, { x: plays ? 50 : 0, y: 30 });
  // Where their head is, whatever they do just then.
  const at = one.act({
    x: (plays ? 50 : 0) + 16 * Math.sin(clock * 2 * Math.PI * 0.5),
    y: 30 - 20 * Math.abs(Math.sin(clock * 2 * Math.PI)) * one.high,
  });
  const flips = Math.floor((clock * 2) / 8) % 2 === 1;
  return shown(
    scene,
    (plays ? place(radio(clock), { x: -side + 10, y: -30 }) : '') +
      notes(clock, [plays ? -side + 40 : 120, -440], 4) +
      notes(clock + 1.3, [plays ? 140 : -160, -480], 3, '#FFFFFF') +
      own +
      (hears && one.isPerson ? headphones(at, flips, one.high) : ''),
    { left: -side - 60, right: side + 60, top: -640, low: 60 },
  );
}
