/*
 * Draws up to three swimmers who stay near the middle while water, waves and shore slide to the
 * left, which makes them seem to move ahead. Words in the beat and the place choose a pool wall,
 * open sea or two ridges behind them, and whether steam rises. One running distance, passed,
 * drives all that slides, at a different rate for each depth. A swimmer's own phase drives hands,
 * bobbing, face and splashes together, so these keep in step.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';
import { heaven, skyFor } from '../sky/heaven';

/** Whoever swims: head and arms over the water, and the land goes by. */
export function swimming(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = `${beat.told} ${scene.place}`;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const { tone, glow } = skyFor(scene);
  const horizon = -high * (isTall ? 0.06 : 0.04);
  const isPool = /\bpool\b/.test(told);
  const isSea = /\b(?:sea|ocean|beach|coast|island|shark)\b/.test(told);
  const isCold = /\b(?:cold|icy|steam\w*|mist\w*|fog\w*|winter|freezing|sunrise|dawn|morning)\b/.test(told);
  const all = [...by, ...to].slice(0, 3);
  const passed = now * 130;
  // Odd points are peaks and even ones valleys, 400 apart, so the shift wraps after 800, one peak
  // and one valley. The smaller far is, the slower a ridge goes: at 0.12 it makes 15.6 units a
  // second.
  const ridge = (seed: number, up: number, colour: string, far: number) =>
    fill(
      `M-2400 ${horizon + 20}${Array.from({ length: 13 }, (_, i) => `L${-2400 + i * 400 - ((passed * far) % 800)} ${(horizon - up * (i % 2 ? 1 : 0.34) * (0.7 + 0.3 * Math.sin(i * 3 + seed))).toFixed(0)}`).join('')}L2600 ${horizon + 20}Z`,
      colour,
    );
  const land = isPool
    ? rect(-2400, horizon - 60, 4800, 90, tone('#E8DCC8')) +
      times(14, i => rect(-1900 + i * 290, horizon - 60, 150, 44, tone('#5AA8C8')))
    : isSea
      ? ''
      : ridge(1, high * 0.5, tone('#7A86B0', 0.5), 0.05) + ridge(4, high * 0.26, tone('#4E7A78', 0.3), 0.12);
  const [sx] = [skyFor(scene).side === 'left' ? -420 : 420];
  const water =
    rect(
      -2400,
      horizon,
      4800,
      2600,
      beam([tone('#7AC4D8', 0.2), tone('#2E7AA0'), tone('#154468')], 0, horizon, 0, high),
    ) +
    times(11, i =>
      rect(
        sx - 90 + i * 5 + 22 * Math.sin(now * 2 + i),
        horizon + 8 + i * i * 3.4,
        180 - i * 10,
        6 + i * 0.5,
        glow,
        4,
        { opacity: 0.62 - i * 0.04 },
      ),
    ) +
    times(26, i => {
      // The remainder keeps the sign of a negative number, so own may fall below zero and is
      // lifted by one span in the next line. With wide 1000, i = 1 and passed 300 it is 337 - 450
      // = -113, which becomes 2687 and then x = 1287.
      const own = (i * 337 - passed * (1 + (i % 5) * 0.5)) % (wide * 2.8);
      const x = (own < 0 ? own + wide * 2.8 : own) - wide * 1.4;
      return line(
        `M${x.toFixed(0)} ${(horizon + 24 + (i % 9) ** 1.6 * high * 0.028).toFixed(0)}q26 -12 52 0t52 0`,
        '#FFFFFF',
        5,
        { opacity: 0.42 },
      );
    });
  const level = high * (isTall ? 0.36 : 0.44);
  const size = Math.min((high * 1.36) / 520, (wide * 1.7) / 520) * (all.length > 1 ? 0.8 : 1.2);
  const swimmers = all.map((one, i) => {
    const x = (i - (all.length - 1) / 2) * 400 * size + mix(-60, 60, time);
    const y = level + (i % 2) * 60;
    const own = now * 0.8 + i * 0.4;
    const bob = 9 * Math.sin(own * Math.PI * 2);
    const tall = one.tall * size;
    const stroke = (ahead: number) => {
      // A hand runs round an ellipse ahead of the body. As y grows downwards, it goes forward over
      // the water and back under it; the other hand is half a turn away, which makes a crawl.
      const a = (own + ahead) * Math.PI * 2;
      return [
        x + Math.cos(a) * 120 * size * one.high + 66 * size,
        y + tall * 0.02 + Math.sin(a) * 92 * size * one.high,
      ] as const;
    };
    const drawn = one.isPerson
      ? one.draw({
          x: x - 40 * size,
          y: y + tall * 0.62 + bob,
          scale: size,
          isAloft: true,
          hands: [stroke(0), stroke(0.5)],
          pose: {
            lean: 15,
            nod: -6,
            gaze: 0.8,
            face: Math.sin(own * Math.PI * 2) > 0.4 ? 'squeeze' : isCold ? 'glad' : 'laugh',
            miming: Math.sin(own * Math.PI * 2) > 0.4 ? { lips: 'round' } : undefined,
          },
        })
      : one.draw({
          x,
          y: y + tall * 0.5 + bob,
          scale: size * Math.min(1.4, 300 / one.tall),
          isAloft: true,
          as: { gait: 'walk', phase: ((own % 1) + 1) % 1 },
        });
    const wake = times(3, n =>
      line(
        `M${x + 130 * size - n * 60} ${y + 8 + n * 14}Q${x - 120 * size} ${y - 14 + n * 20} ${x - 330 * size - n * 60} ${y + 34 + n * 26}`,
        '#FFFFFF',
        8 - n * 2,
        { opacity: 0.7 - n * 0.16 },
      ),
    );
    const splash = times(5, n => {
      // The phase runs twice as fast as the stroke, so drops fly for both arms. They rise highest
      // at part 0.5 and shrink from 14 to 4.
      const part = (own * 2 + n / 5) % 1;
      return disc(
        x + 120 * size + 70 * part + n * 9,
        y - 80 * part * (1 - part) * 4 * size,
        10 * (1 - part) + 4,
        '#E8F8FF',
      );
    });
    // The clip ends at the waterline, which leaves out bob: the body moves up and down through a
    // level that stays. Foam comes after it and covers the cut.
    return (
      `<g clip-path="${clipTo(`M-3000 -3000H3000V${Math.round(y + 12)}H-3000Z`)}">${drawn}</g>` +
      disc(x - 10, y + 14, 200 * size, '#FFFFFF', 15, { opacity: 0.4 }) +
      wake +
      splash
    );
  });
  // A puff's opacity is zero at both ends of its rise, so its jump back down isn't seen.
  const steam =
    isCold && !isPool
      ? times(9, i => {
          const part = (now * 0.12 + i / 9) % 1;
          return place(puff(0, 0, 120 + 90 * part, '#FFFFFF', 0.26 * Math.sin(part * Math.PI)), {
            x: -wide + i * wide * 0.26 - passed * 0.2 + 30 * Math.sin(now + i),
            y: horizon + 110 + (i % 3) * 70 - 190 * part,
          });
        })
      : '';
  return whole(heaven(scene, horizon) + land + water + steam + swimmers.join(''), time, 0.05);
}
