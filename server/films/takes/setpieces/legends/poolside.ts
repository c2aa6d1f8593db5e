/*
 * Draws somebody on the edge of a pool who reads a board of rules until the last one turns out to
 * be about them. Three spans steer it in turn: reads moves the highlight down the board, sees
 * turns the last rule red and changes the face, and hides shifts the legs and ends the splashing.
 * There has to be a by[0], as nothing stands in for a missing person.
 */
import { disc, fill, line, mix, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { clockOf, isUpright } from '../kit';

/** There are rules for everything, and one of them is about somebody. */

export function poolrules(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const hasFin = /mermaid|merman|siren/.test(one.noun);
  const size = (isUp ? 1.4 : 1.1) * (520 / one.tall);
  const [reads, sees, hides] = [from(0.06, 0.5), from(0.56, 0.64), from(0.76, 0.84)];
  const edge = -10;
  const hip = [isUp ? -150 : -190, edge - 30] as const;
  // The kick dies away with hides. The splash fades by the same factor, so no drops fly once the
  // legs are still.
  const kick = 14 * Math.sin(clock * 2.6) * (1 - hides);
  const seen = one.act({
    x: hip[0],
    y: hip[1],
    scale: size,
    isAloft: true,
    pose: {
      isAloft: true,
      legs: [
        [mix(74, 40, hides), mix(-4, -30, hides) + kick],
        [mix(72, 38, hides), mix(-4, -30, hides) + kick],
      ],
      arms:
        hides > 0.3
          ? [
              [60, 110],
              [-40, 60],
            ]
          : [
              [20, 30],
              [-40, -20],
            ],
      face: hides > 0.4 ? 'guilty' : sees > 0.4 ? 'shocked' : 'thinking',
      gaze: sees > 0.4 ? 0.5 : 0.9,
      nod: sees > 0.4 ? 14 : mix(-14, 4, reads),
      wind: 0.05,
      wave: clock,
    },
  });
  // The number is the row on the board, and the red highlight is tied to row 3, so the personal
  // rule has to keep that number.
  const rules = [
    ['NO RUNNING', 0],
    ['NO BALLS', 1],
    ['NO DOGS', 2],
    [hasFin ? 'NO TAILS' : 'NO NAPS', 3],
  ] as const;
  const [bx, by0, w] = [isUp ? 190 : 330, -830, isUp ? 178 : 200];
  // With 3.99 instead of 4 the index stays on the board: reads 0.5 gives row 1, and reads 1 gives
  // row 3, not a fifth row.
  const mark = Math.floor(reads * 3.99);
  const board =
    rect(bx - 12, by0 + 500, 24, 340, '#8A94A8') +
    rect(bx - w - 12, by0 - 12, w * 2 + 24, 530, '#FFFFFF', 26) +
    rect(bx - w, by0, w * 2, 506, '#2E86C8', 18) +
    signed('POOL RULES', bx, by0 + 54, 36, '#FFFFFF') +
    rules
      .map(([text, i]) => {
        const y = by0 + 140 + i * 92;
        const isIt = sees > 0.2 ? i === 3 : i === mark;
        return (
          rect(bx - w + 18, y - 36, w * 2 - 36, 74, isIt ? '#FFE9A0' : '#E6F4FC', 12) +
          signed(text, bx, y, 27, i === 3 && sees > 0.2 ? '#D8343E' : '#1E3A5E')
        );
      })
      .join('');
  const water =
    rect(-3000, edge + 50, 6000, 900, '#3EB0D8') +
    times(14, i =>
      line(
        `M${-800 + ((i * 210) % 1700) + 16 * Math.sin(clock + i)} ${edge + 90 + (i % 5) * 56}q28 -14 56 0t56 0`,
        '#BFECFA',
        8,
        { opacity: 0.7 },
      ),
    );
  const splash = times(5, i => {
    // A drop rises and falls on half a sine and has faded to nothing when own wraps, so its
    // restart can't be seen.
    const own = (clock * 1.1 + i / 5) % 1;
    return disc(hip[0] + 190 * size + (i - 2) * 26, edge + 60 - 80 * Math.sin(Math.PI * own), 9, '#E6FAFF', undefined, {
      opacity: (1 - own) * (1 - hides),
    });
  });
  // The deck hides the foot of the board's post, and the water comes before the person so that the
  // legs hang in front of it.
  return {
    drawing:
      board +
      rect(-3000, edge, 6000, 60, '#F4F0E6') +
      times(24, i => line(`M${-1400 + i * 120} ${edge}v58`, '#C8C0B0', 5)) +
      water +
      fill(`M${hip[0] - 130} ${edge + 8}h260v20h-260Z`, '#1A3A5E', { opacity: 0.16 }) +
      seen.drawing +
      splash,
    view: {
      x: isUp ? 0 : 40,
      y: isUp ? -330 : -300,
      zoom: (isUp ? 1.28 : 0.94) * (1 + 0.06 * scene.time),
      isExact: true,
    },
    isAlone: true,
    hasGround: true,
  };
}
