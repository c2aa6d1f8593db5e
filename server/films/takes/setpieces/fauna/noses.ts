/*
 * Stages two players gliding in from opposite edges until they meet in the middle, over a land
 * picked from the words of the beat. Two progress values run everything: comes closes the gap and
 * with it moves the shadows and strengthens the breath, and touch, which starts just before the
 * approach ends, brings in the glow, the hearts and a slight sway. Both players share one scale
 * and one foot line, so the meeting point can be worked out once and reused by the light and the
 * puffs.
 */
import { stepOf } from '../../deeds/animals/bodies';
import { disc, done, mix, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf, loveHeart } from '../kit';
import { painted } from '../lands';
import { ice } from '../lands/grounds';
import { landIn } from '../lands/setting';
import { named } from '../props';

const TONE = '(black|white|brown|grey|gray|red|golden|silver|orange|ginger|blue)';
/**
 * The two captured tones go to the two players in reading order: "a white cat and a black cat"
 * yields white for the left one and black for the right.
 */
const PAIR = new RegExp(`\\b(?:one|an?) ${TONE}(?: \\w+)? and (?:one|the other|an?)(?: is)? ${TONE}\\b`, 'i');

/** From both sides of the ice they come, slower and slower, until their noses touch. */
export function noses(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const land = landIn(
    scene,
    /\b(?:forest|woods?)\b/.test(told) ? 'forest' : /\b(?:meadow|field|garden|grass)\b/.test(told) ? 'field' : 'lake',
  );
  const { wide, high, isTall } = land;
  const tones = PAIR.exec(told)?.slice(1);
  const pair = [0, 1].map((i): Player => {
    // A lone player is used twice, so there are two to meet even when only one is given.
    const one = by[i] ?? by[0]!;
    const own = tones && !one.isPerson ? named(one.noun, [tones[i]!]) : undefined;
    return own ?? one;
  });
  const size = Math.min(
    ...pair.map(one => Math.min((wide * (isTall ? 0.98 : 0.68)) / one.wide, (high * 0.9) / one.tall)),
  );
  const comes = done(time, 0, 0.48);
  const foot = high * 0.58;
  const touch = done(time, 0.46, 0.56);
  const body = (one: Player, i: number) => {
    const half = (one.wide * size) / 2;
    const side = i ? 1 : -1;
    // The inner edge ends 3 percent of the half width past the centre, so the outlines overlap
    // instead of leaving a slit: with half 100 and wide 500, x runs from 410 to 97.
    const x = side * mix(half + wide * 0.62, half * 0.97, comes);
    const gone = comes * wide * 0.9;
    return one.draw({
      ...(comes < 1 ? stepOf(one, gone / size, false) : { as: { gait: 'walk', phase: 0 } }),
      x,
      y: foot + 3 * Math.sin(clock * 2 + i),
      scale: size,
      flip: i === 1,
      turn: side * 1.5 * touch * Math.sin(clock * 2.2),
    });
  };
  // Taken from the shorter of the two, so glow, breath and hearts don't float above its head.
  const top = foot - Math.min(...pair.map(one => one.tall)) * size * 0.74;
  const breath = times(8, i => {
    const own = (clock * 0.5 + i / 8) % 1;
    return disc((i % 2 ? 1 : -1) * (10 + 40 * own), top - 120 * own, 10 + 26 * own, '#FFFFFF', undefined, {
      opacity: 0.36 * comes * (1 - own),
    });
  });
  const hearts = times(3, i => {
    const own = (clock * 0.45 + i / 3) % 1;
    return touch > 0
      ? loveHeart(own, { x: 50 * Math.sin(i * 2.2 + own * 3), y: top - 70 - 260 * own, scale: 1.6 + own }, touch)
      : '';
  });
  return {
    ...whole(
      painted(land) +
        (land.ground === 'lake' ? ice(land) : '') +
        pair
          .map((_, i) =>
            place(disc(0, 0, pair[i]!.wide * size * 0.4, '#0A1638', 16, { opacity: 0.3 }), {
              x: (i ? 1 : -1) * mix(wide, pair[i]!.wide * size * 0.5, comes),
              y: foot + 6,
            }),
          )
          .join('') +
        pair.map(body).join('') +
        shine(0, top, 210, '#FFF0C8', 0.55 * touch) +
        breath +
        hearts,
      time,
      0.16,
      undefined,
      [0, top],
    ),
    isLit: true,
  };
}
