/*
 * Draws a slope and sends three or four sliders down it, each starting a little after the one
 * before. One curve gives the edge of the hill, the places of the sliders and the lines of speed,
 * so they keep together when its shape changes. The last slider tumbles, bounces and stops halfway
 * with stars around the head. Mud, snow or grass is chosen once from the words and colours both
 * the ground and the spray.
 */
import { disc, fill, line, many, mix, type Point, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, puffs, seenAs, shown, stars } from '../kit';
import { sat } from './sitter';

/** Down a slope with both arms up, one after the other; and the last does it in another way. */
export function sliding(scene: Scene): Shown {
  const { by, from, time, where, beat } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = `${beat.told ?? ''} ${where?.place ?? ''} ${where?.weather ?? ''}`;
  const isMud = /\b(?:mud\w*|bank)\b/i.test(told);
  // Mud wins over snow, and grass is what remains. A penguin without any word of weather gets
  // snow, but on a muddy bank it gets mud.
  const isSnow = !isMud && (/\b(?:snow\w*|ice|icy|winter)\b/i.test(told) || /penguin|seal|polar/.test(by[0]!.noun));
  const isGrass = !isMud && !isSnow;
  const [light, dark] = isMud ? ['#A87850', '#7A5236'] : isGrass ? ['#8CC860', '#5E9A44'] : ['#FFFFFF', '#B8D4EE'];
  const half = isTall ? 330 : 520;
  const high = isTall ? 560 : 480;
  /** From the top at the left to the ground at the right. */
  const at = (part: number): Point => {
    // Only the height is held within 0 and 1: a fourth slider waits at -0.02, and a negative
    // number to the power of 0.9 would be NaN. The x runs on, so they can stand behind the top or
    // glide out on the level.
    const p = Math.min(1, Math.max(0, part));
    return [mix(-half - 80, half - 90, part), mix(-high, -10, p ** 0.9 * (1 - 0.16 * Math.sin(p * Math.PI)))];
  };
  const d = Array.from({ length: 21 }, (_, i) =>
    at(i / 20)
      .map(n => n.toFixed(0))
      .join(' '),
  ).join('L');
  // The darker layer is the same line moved down by 60. The pattern finds only the y of each pair,
  // because a space stands before y and an M or L before x; keep that spacing in d.
  const slope =
    fill(`M-2400 ${-high}L${d}L2400 0V900H-2400Z`, light) +
    fill(
      `M-2400 ${-high + 60}L${d.replace(/ (-?\d+)/g, (_, y: string) => ` ${Number(y) + 60}`)}L2400 70V900H-2400Z`,
      dark,
      { opacity: 0.5 },
    ) +
    many(20, 5, ({ between }) => {
      const part = between(0.05, 0.95);
      const [x, y] = at(part);
      return line(`M${x - 20} ${y + between(50, 260)}l${between(40, 90)} ${between(10, 40)}`, dark, 8, {
        opacity: 0.45,
      });
    });
  // One slider goes three times, two go as first, second, first, and beyond four the rest stay
  // out. There must be at least one in by.
  const all: readonly Player[] =
    by.length > 2 ? by.slice(0, 4) : Array.from({ length: 3 }, (_, i) => by[i % by.length]!);
  const size = isTall ? 310 : 270;
  const last = all.length - 1;
  const drawn = all
    .map((one, i) => {
      // Starts are 0.16 apart and a slide takes 0.4, so a fourth one is down at 0.9.
      const start = 0.02 + i * 0.16;
      const part = from(start, start + 0.4);
      const isLast = i === last;
      const spin = isLast ? from(start + 0.13, start + 0.36) : 0;
      // Of three, the first ends at 1.02, the second at 0.77 and the last at 0.5, so they don't
      // stop on one heap.
      const [x, y] = at(mix(0.04 - i * 0.02, isLast ? 0.5 : 1.02 - i * 0.25, part));
      const steep = part > 0.02 && part < 0.97 ? 28 : 0;
      const landed = isLast ? from(start + 0.38, start + 0.44) : 0;
      const bounce = isLast && spin > 0 && spin < 1 ? -130 * Math.abs(Math.sin(spin * Math.PI * 2)) : 0;
      const up = part > 0.02 && part < 0.99;
      const own = isLast ? 0.86 : 1;
      const put = { x, y: y + 14 + bounce, high: size * own };
      // It starts at the tilt of the slope, and 28 + 512 = 540 degrees is a turn and a half: the
      // last one ends on its head.
      const turn = isLast && spin > 0 ? 28 + 512 * spin + (landed > 0.5 ? 4 * Math.sin(clock * 14) : 0) : steep;
      const body =
        sat(one, {
          x: 0,
          y: size * own * 0.5,
          high: size * own,
          clock: clock + i,
          face: landed > 0.5 ? 'shocked' : isLast && spin > 0 ? 'scream' : up ? 'cheer' : time > 0.8 ? 'laugh' : 'glad',
          eyes: time > 0.84 && !isLast ? [-0.9, 0] : undefined,
          paws:
            up || landed > 0.5
              ? [
                  [-94, -size * 0.42],
                  [94, -size * 0.42],
                ]
              : undefined,
        }) ?? one.draw({ y: size * 0.5, scale: seenAs(one, size * 0.9, size * 1.2), isAloft: true });
      // The body was drawn around its middle, so this turns it there and not about the feet. The
      // list is reversed afterwards, which puts the first slider in front.
      return (
        `<g transform="translate(${put.x.toFixed(1)} ${(put.y - size * own * 0.5).toFixed(1)}) rotate(${turn.toFixed(1)})">${body}</g>` +
        (up
          ? puffs(clock + i, x - 50, y + 8, 1, {
              far: 150,
              colour: isMud ? '#A87850' : isGrass ? '#C8E8A0' : '#FFFFFF',
              size: 26,
            })
          : '') +
        (landed > 0.4 ? stars(clock, x, y - size * 1.05) + (isSnow ? disc(x, y + 10, 120, '#FFFFFF', 34) : '') : '')
      );
    })
    .reverse()
    .join('');
  const lines = times(4, i => {
    const own = (clock * 1.3 + i / 4) % 1;
    const [x, y] = at(own);
    return time < 0.75
      ? line(`M${x} ${y - 260 - i * 30}l-90 -52`, '#FFFFFF', 7, { opacity: 0.5 * Math.sin(own * Math.PI) })
      : '';
  });
  return shown(
    scene,
    slope + lines + drawn,
    { left: -half, right: half, top: -high - 300, low: 100 },
    { hasGround: true },
  );
}
