/*
 * Draws a runner inside a spinning wheel and, at night, a sleepless person in bed beside it with a
 * lit clock above. The wheel's middle and radius are fixed first, and spokes, rungs, stand, clock
 * and runner are placed from them. The runner must be drawn before the sweat, which starts from
 * the head position that comes back with it.
 */
import { disc, fill, line, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, going, isUpright, shown } from '../kit';

/** It runs and gets nowhere; and whoever wanted to sleep doesn't. */
export function wheel(scene: Scene): Shown {
  const { by, to, from, beat, where } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  const isTall = isUpright(scene);
  // Either the scene's hour or the words will do: "at 2 am" is enough to bring in both bed and
  // clock.
  const isNight = where?.hour === 'night' || /\b(?:night|\d ?a\.?m\.?|midnight|sleep\w*|dark)\b/i.test(told);
  const r = isTall ? 226 : 270;
  const [x, y] = [isTall ? -84 : -60, isTall ? -284 : -330];
  const turn = clock * 300;
  const spokes = times(6, i => {
    const a = ((turn + i * 60) * Math.PI) / 180;
    return line(`M${x} ${y}L${x + r * Math.cos(a)} ${y + r * Math.sin(a)}`, '#D88A3A', 9, { opacity: 0.55 });
  });
  // Rungs take the same turn as the spokes, so the two spin as one; each is a short radial stroke
  // from 14 inside the radius to 10 outside it.
  const rungs = times(26, i => {
    const a = ((turn + (i * 360) / 26) * Math.PI) / 180;
    const [cx, cy] = [x + r * Math.cos(a), y + r * Math.sin(a)];
    return line(
      `M${cx - 14 * Math.cos(a)} ${cy - 14 * Math.sin(a)}L${cx + 10 * Math.cos(a)} ${cy + 10 * Math.sin(a)}`,
      '#FFE0B0',
      12,
    );
  });
  const rim = `<circle cx="${x}" cy="${y}" r="${r + 6}" fill="none" stroke="#E89A48" stroke-width="20"/>`;
  const foot = line(`M${x} ${y}L${x - 170} 30M${x} ${y}L${x + 170} 30M${x - 230} 34H${x + 230}`, '#5A6A8A', 20);
  const size = Math.min(210 / one.tall, 300 / one.wide);
  // The feet stand 14 above the lowest point of the circle. The small sine in x makes it slip back
  // and forth without getting anywhere.
  const body = going(
    one,
    { x: x + 8 * Math.sin(clock * 7), y: y + r - 14, scale: size, isAloft: true },
    clock * 900,
    true,
  );
  // 3:00 and on, and a pillow doesn't help.
  const angry = from(0.5, 0.62);
  // Somebody is needed for the bed, so an extra stands in when no person is among those addressed.
  const sleeper = to.find(each => each.isPerson) ?? extra('a tired man in pyjamas');
  const bx = isTall ? 232 : 400;
  const bed = isNight
    ? sleeper.draw({
        x: bx,
        y: -70,
        scale: 0.92,
        flip: true,
        isAloft: true,
        hands: [
          [bx - 62, -470],
          [bx + 62, -470],
        ],
        pose: {
          face: angry > 0.4 ? 'furious' : 'tired',
          gaze: 0.7,
          nod: 5 * Math.sin(clock * 3),
          lean: 4 * Math.sin(clock * 1.3),
        },
      }) +
      fill(`M${bx - 210} -250Q${bx} -320 ${bx + 400} -250V60H${bx - 210}Z`, '#6A86C8') +
      fill(`M${bx - 210} -250Q${bx} -320 ${bx + 400} -250V-200Q${bx} -270 ${bx - 210} -200Z`, '#E8EEFA')
    : '';
  // The hour is taken from the words, or is 3 when they name none; the minute goes up each time
  // the clock gains about 1.67.
  const watch = isNight
    ? rect(x - 300, -760, 190, 92, '#22242E', 14) +
      `<text x="${x - 205}" y="-692" text-anchor="middle" font-family="monospace" font-weight="bold" font-size="66" fill="#FF5A4A">${/\b(\d{1,2}) ?a\.?m/i.exec(told)?.[1] ?? 3}:0${Math.floor(clock * 0.6)}</text>`
    : '';
  // Four drops share one loop, a quarter apart; each flies left from the head in an arc and
  // shrinks from 8 to 4.8 before it starts again.
  const sweat = times(4, i => {
    const own = (clock * 2 + i / 4) % 1;
    return disc(
      body.head[0] - 30 - 90 * own,
      body.head[1] - 40 - 60 * Math.sin(own * 3),
      8 * (1 - own * 0.4),
      '#CFEAFA',
    );
  });
  // The order puts the runner inside: glass and spokes behind it, rim and rungs in front.
  return shown(
    scene,
    bed +
      watch +
      `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFF4E0" fill-opacity="0.16"/>` +
      spokes +
      body.drawing +
      sweat +
      rim +
      rungs +
      foot +
      place(disc(0, 0, 26, '#5A6A8A'), { x, y }),
    { left: x - r - 50, right: isTall ? 330 : 620, top: -790, low: 70 },
  );
}
