/*
 * Draws a window pane freezing over, with the landscape behind it, the window bars over the ice
 * and, where there is a person, their back in front. Crystals are scattered in an ellipse around
 * the middle and grow outwards from there, each by a progress of its own. The same overall
 * progress drives the breath mark and the glow.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** One crystal with its branches, as far as it has grown. */
const fern = (size: number, part: number) =>
  times(6, i =>
    place(
      line(`M0 0V${-size * part}`, '#F4FCFF', size * 0.035) +
        times(5, k => {
          const at = (k + 1) / 6;
          // A branch waits until the stem has passed its root and then takes a third of the growth
          // to finish. At part 0.5 the first pair is full, the second half grown and the third not
          // yet begun.
          const own = Math.max(0, Math.min(1, (part - at) * 3));
          const long = size * 0.36 * (1 - at * 0.6) * own;
          return own <= 0
            ? ''
            : line(
                `M0 ${-size * at}L${long * 0.8} ${-size * at - long * 0.7}M0 ${-size * at}L${-long * 0.8} ${-size * at - long * 0.7}`,
                '#E4F6FF',
                size * 0.024,
              );
        }),
      { turn: i * 60 },
    ),
  );

/** Over a whole pane, from where somebody has breathed on it. */
export function frosted(scene: Scene): Shown {
  const { time, seconds, from, isNight, by, others } = scene;
  const now = time * seconds;
  const who = [...by, ...others].find(one => one.isPerson);
  const part = from(0.05, 1);
  const ferns = many(26, 12, ({ between }) => {
    const [a, far, size, turn] = [between(0, 6.28), between(0, 1), between(90, 210), between(0, 60)];
    const [x, y] = [Math.cos(a) * far * 620, Math.sin(a) * far * 360];
    // Distance delays the start, yet the factors 1.9 and 0.9 let the farthest crystal finish too.
    // At far 0 growth is complete by part 0.53; at far 1 it begins at 0.47 and ends at 1.
    const own = Math.min(1, Math.max(0, part * 1.9 - far * 0.9));
    return own <= 0
      ? ''
      : place(disc(0, 0, size * 0.7 * own, '#D4ECF8', undefined, { opacity: 0.22 }) + fern(size, own), { x, y, turn });
  });
  const [high, low] = isNight ? ['#14264E', '#2E4A7E'] : ['#7EA8C8', '#D8E8F0'];
  return {
    drawing:
      rect(-1400, -900, 2800, 1800, high!) +
      fill('M-1400 200Q-700 60 0 190T1400 120V900H-1400Z', low!) +
      many(12, 4, ({ between }) => {
        const [x, size] = [between(-700, 700), between(60, 130)];
        return fill(
          `M${x - size * 0.5} 260L${x} ${260 - size * 2}L${x + size * 0.5} 260Z`,
          isNight ? '#1C3260' : '#9CBACE',
        );
      }) +
      disc(0, 0, 560 * Math.min(1, part * 2), '#E8F4FA', 380 * Math.min(1, part * 2), { opacity: 0.2 }) +
      ferns +
      line('M-690 -480V480M690 -480V480M0 -480V480M-900 -30H900', '#5A4638', 34) +
      rect(-1400, 440, 2800, 500, '#6E5644') +
      (who ? who.draw({ x: -540, y: 900, scale: 1180 / who.tall, isAloft: true, pose: { isBehind: true } }) : ''),
    glow: shine(0, 0, 700 * part, '#BFE4FF', 0.22 + 0.03 * Math.sin(now * 2)),
    view: { x: 0, y: 0, zoom: mix(0.94, 1.08, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}
export const isFrost = ({ beat }: Scene) => /\bfrost|ice flowers\b/.test(beat.told ?? '');
