/*
 * Walks up to five people towards the viewer while explosions go off behind them. Each stage is a
 * window of scene time measured by `part`, so blasts, glow and sparks can overlap. Drawing order
 * gives the depth: target, blasts, walkers, then sparks in front.
 */
import { stride, swung } from '../../../people/actor';
import { standing } from '../../idle';
import { disc, many, mix, shine } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { explosion } from '../../ways';
import type { Deeds } from '..';

/** Behind them all of it blows up, and they don't look back. */

const BLAST = /\b(?:explo\w+|bl[eo]w\w* up|blast\w*|bursts? into flames)\b/;

function walkingAway(scene: Scene): Shown {
  const { by, to, others, time, seconds } = scene;
  const some = by.slice(0, 5);
  const now = time * seconds;
  const near = mix(0.74, 1.16, time);
  const spread = 210 * near;
  const walk = some.map((one, i) => {
    // With three or more people, those at odd places are 8 percent smaller and stand 18 higher,
    // which reads as a second row.
    const own = near * (some.length > 2 && i % 2 ? 0.92 : 1);
    const step = now * 0.82 + i * 0.13;
    return standing(scene, one, {
      x: (i - (some.length - 1) / 2) * spread,
      y: mix(-30, 40, time) - (i % 2 ? 18 : 0),
      scale: own,
      pose: {
        legs: stride(step, 20),
        arms: swung(step, 18),
        gaze: 0.1,
        face: scene.mood ?? 'stern',
        wind: time > 0.34 ? 0.9 : 0.2,
        wave: now,
      },
    }).drawing;
  });
  const target = [...to, ...others].find(one => !one.isPerson && one.thing);
  // It is held at 0 below but has no upper limit, so `fire` needs its own `Math.min`. The glow is
  // full at 0.38 and sinks from 0.4 to 0.55 of its strength at the end.
  const part = (start: number, long = 0.5) => Math.max(0, (time - start) / long);
  const fire = Math.min(1, part(0.3, 0.08)) * (1 - 0.45 * part(0.4, 0.6));
  return {
    drawing:
      (target && time < 0.42 ? target.draw({ x: 60, y: -26, scale: Math.min(1, 900 / target.tall) }) : '') +
      explosion(60, -210, 430, part(0.3, 0.7), { seed: 4 }) +
      explosion(-380, -130, 270, part(0.42, 0.5), { seed: 7 }) +
      explosion(470, -150, 300, part(0.54, 0.46), { seed: 9 }) +
      walk.join('') +
      many(18, 6, ({ between }) => {
        // Sparks rise first and the squared term then pulls them down: with `up` 1 they are at y
        // -330 halfway and at -40 at the end.
        const own = part(0.34, 0.66);
        const [way, up] = [between(-1, 1), between(0.5, 1)];
        return disc(way * 900 * own, -240 - up * 560 * own + 760 * own ** 2, between(6, 16), '#FFB04A', undefined, {
          opacity: own > 0 ? Math.max(0, 1 - own) : 0,
        });
      }),
    glow: shine(60, -260, 1100, '#FF9A3A', 0.5 * fire),
    view: { x: 0, y: -270, zoom: some.length > 3 ? 1 : 1.25, isExact: true },
    isAlone: true,
  };
}

const any = [
  {
    // Riders are left out because the walk sets the legs itself. The setting counts as well as the
    // beat, so the blast may be mentioned in either.
    when: ({ by, beat, setting }: Scene) =>
      by.length > 0 && by.every(one => one.isPerson && !one.mount) && BLAST.test(`${beat.told ?? ''} ${setting}`),
    play: walkingAway,
  },
];
export const unmoved: Deeds = { go: any, leave: any, approach: any };
