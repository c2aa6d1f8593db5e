/*
 * Shows a spaceship falling in a straight line, hitting the ground and burning there. The words
 * choose the colours of the land, and one moment, HIT, divides the take: falls drives everything
 * before it and hit, the time since, everything after. The flying ship and its trail go out at the
 * impact, while blasts, ring, debris, wreck and smoke each begin at their own delay. Both halves
 * share spot, so the fall ends where the wreck lies.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { blast, flare, framedAs, frameOf, haze, sparksUp } from './frame';

/** Out of the sky, much too fast; and then one sees from afar where it lies. */

const LANDS: readonly (readonly [RegExp, readonly [string, string, string], string, string])[] = [
  [/\b(?:snow|ice|arctic|antarctic\w*|frozen)\b/i, ['#2E4A86', '#8AB4D8', '#F0F6FA'], '#E8F0F6', '#9AB4CC'],
  [/\b(?:forest|woods|jungle|field|farm|meadow|garden)\b/i, ['#2E4A7E', '#E8906A', '#FFD89A'], '#7AA05A', '#3A6A4A'],
  [/\b(?:sea|ocean|lake)\b/i, ['#2E4A7E', '#E8906A', '#FFD89A'], '#4A8AA8', '#1E4A6E'],
  [/\b(?:moon)\b/i, ['#05061A', '#141A44', '#2A346A'], '#B0B6CE', '#6A7090'],
];

/** With two wings and a window; 0, 0 is its middle, its nose is at the right, and it is 400 long. */
const ship = (now: number, isBroken: boolean) =>
  fill('M-150 -40L-230 -130L-176 -130L-60 -50ZM-150 40L-230 130L-176 130L-60 50Z', '#C8484A') +
  fill('M-190 -52Q-60 -84 80 -58Q170 -36 210 0Q170 36 80 58Q-60 84 -190 52Z', '#DCE2EE') +
  fill('M-190 0H210Q170 36 80 58Q-60 84 -190 52Z', '#9AA4C0') +
  fill('M74 -44Q140 -34 172 -6H84Q70 -24 74 -44Z', isBroken ? '#3A3A56' : '#8AE4FF') +
  rect(-206, -40, 26, 80, '#3A4260', 6) +
  times(4, i => disc(-120 + i * 44, -10, 12, isBroken || Math.sin(now * 9 + i) < 0 ? '#4A5068' : '#FFE08A')) +
  (isBroken ? line('M-40 -70L-20 -20L-50 10L-20 60M40 -62L50 -30L30 0', '#2A2A3E', 8) : '');

/**
 * The random-looking parts get fixed seeds and the rest follows from time and now, so nothing is
 * carried over from one picture to the next.
 */
export function crashland(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  // The first match wins, so "frozen sea" gets the colours of snow. If none matches, warm sandy
  // ones are used; the pattern in that fallback is never tested and just keeps the shape of a row.
  const [, sky, light, deep] = LANDS.find(([word]) => word.test(told)) ?? [
    /./,
    ['#3A2E6E', '#E8785A', '#FFD08A'] as const,
    '#F0B46A',
    '#A85E3E',
  ];
  const ground = high * (isTall ? 0.3 : 0.26);
  const HIT = 0.36;
  // Starts at 0.16 so that the ship is already on its way in the first picture, and is 1 exactly
  // at HIT. At time 0.18 it is 0.16 + 0.42 = 0.58.
  const falls = Math.min(1, 0.16 + (0.84 * time) / HIT);
  const hit = Math.max(0, time - HIT);
  const size = (isTall ? 0.92 : 0.9) * (wide / (isTall ? 450 : 760));
  const spot = [wide * 0.1, ground + high * 0.24] as const;
  const [x, y] = [mix(-wide * 1.2, spot[0], falls), mix(-high * 1.02, spot[1], falls)];
  // The direction of the line from the starting point above to spot, in degrees. It repeats the
  // 1.2 and 1.02 of that start, so if one changes without the other the nose no longer points
  // along the flight.
  const angle = (Math.atan2(spot[1] + high * 1.02, spot[0] + wide * 1.2) * 180) / Math.PI;
  const settled = from(HIT + 0.16, HIT + 0.3);
  // One curve and seven smooth repeats, each mirroring the last, give crests and hollows in turn.
  // With seed 3 each is 0.45 × wide, so eight reach from -1.3 to 2.3 × wide and pass the right
  // edge.
  const dune = (base: number, up: number, seed: number, tone: string) =>
    fill(
      `M${-wide * 1.3} ${high * 1.3}V${base}${`q${wide * (0.16 + seed * 0.03)} ${-up} ${wide * (0.36 + seed * 0.03)} 0${times(7, () => `t${wide * (0.36 + seed * 0.03)} 0`)}`}V${high * 1.3}Z`,
      tone,
    );
  const trail = times(falls < 1 ? 18 : 0, i => {
    const back = i / 18;
    return disc(
      x - wide * 0.95 * back,
      y - high * 0.95 * back * (Math.tan((angle * Math.PI) / 180) * (wide / high)),
      (24 + 90 * back) * size,
      i < 5 ? '#FFB04A' : i < 9 ? '#E8603A' : '#4A3A48',
      undefined,
      { opacity: 0.8 * (1 - back) },
    );
  });
  // The puffs exist from 0.12 after the hit, but settled holds them back and then fades them in,
  // so the column doesn't appear at once.
  const smoke = times(hit > 0.12 ? 16 : 0, i => {
    const own = (now * 0.34 + i / 16) % 1;
    return disc(
      spot[0] - 40 * size + 190 * own * own + 26 * Math.sin(own * 9 + i),
      spot[1] - 90 * size - own * high * 1.1,
      (34 + 150 * own) * size,
      blend('#2E2432', sky[1], own * 0.6),
      undefined,
      { opacity: 0.75 * (1 - own) * settled },
    );
  });
  // For the first 0.05 after the impact neither ship is drawn, and the change happens behind the
  // growing blast. The last earth shape goes over the hull, so that it looks dug in.
  const wreck =
    hit > 0.05
      ? disc(spot[0], spot[1] + 26, 330 * size, deep, 62 * size) +
        disc(spot[0], spot[1] + 18, 260 * size, blend(deep, '#1A1020', 0.6), 40 * size) +
        place(ship(now, true), { x: spot[0], y: spot[1] - 46 * size, scale: size * 1.06, turn: 26 }) +
        fill(
          `M${spot[0] - 320 * size} ${spot[1] + 60 * size}Q${spot[0] - 100 * size} ${spot[1] - 6 * size} ${spot[0] + 60 * size} ${spot[1] + 26 * size}T${spot[0] + 330 * size} ${spot[1] + 50 * size}Q${spot[0]} ${spot[1] + 130 * size} ${spot[0] - 320 * size} ${spot[1] + 60 * size}Z`,
          light,
        ) +
        times(6, i =>
          place(flame((now * 0.9 + i * 0.23) % 1), {
            x: spot[0] - 190 * size + i * 74 * size,
            y: spot[1] - 20 * size + (i % 2) * 34 * size,
            scale: size * (0.7 + (i % 3) * 0.3),
          }),
        )
      : '';
  // Four blasts, each later and smaller. The last starts at 0.17 and is halfway at hit 0.38, as
  // 0.21 / 0.42 = 0.5. Before its start a blast is given a negative progress.
  const bangs = [0, 0.05, 0.1, 0.17].map((late, i) =>
    blast(
      spot[0] + (i - 1.5) * 130 * size,
      spot[1] - 40 - (i % 2) * 90 * size,
      high * (isTall ? 0.5 : 0.7) * (1 - i * 0.13),
      (hit - late) / 0.42,
      i + 3,
    ),
  );
  // Goes from 0 to 1 and then back to 0, which removes the ring; it has faded by then, as its
  // opacity is 1 - ring.
  const ring = hit > 0 && hit < 0.3 ? hit / 0.3 : 0;
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, ground)) +
    shine(-wide * 0.4, ground - high * 0.3, 460, '#FFF4CC', 0.8) +
    disc(-wide * 0.4, ground - high * 0.3, 74, '#FFFBE8') +
    dune(ground, 70, 3, blend(light, sky[1], 0.35)) +
    dune(ground + high * 0.12, 90, 7, light) +
    (falls < 1 ? '' : smoke) +
    wreck +
    trail +
    (falls < 1 ? place(ship(now, false), { x, y, scale: size * 1.06, turn: angle }) : '') +
    (falls < 1
      ? place(flame((now * 2) % 1), { x: x + 40 * size, y: y + 30 * size, scale: size * 1.4, turn: angle - 90 })
      : '') +
    bangs.join('') +
    (ring > 0
      ? `<ellipse cx="${spot[0].toFixed(0)}" cy="${spot[1].toFixed(0)}" rx="${(wide * 1.8 * ring).toFixed(0)}" ry="${(high * 0.4 * ring).toFixed(0)}" fill="none" stroke="#FFF4D8" stroke-width="${(40 * (1 - ring)).toFixed(0)}" opacity="${(1 - ring).toFixed(2)}"/>`
      : '') +
    sparksUp(now, spot[0], spot[1], hit > 0.1 ? 1 : 0, { count: 30, far: high * 0.9, wide: 240 * size }) +
    many(hit > 0 && hit < 0.5 ? 18 : 0, 9, ({ between }, i) => {
      // Up at a steady pace, down with the square. A piece thrown at 1 is highest, about 0.17 ×
      // high, when own is a third, and passes its starting height again at two thirds.
      const own = hit / 0.5;
      const way = between(-1, 1);
      return place(fill('M-16 -10L12 -16L18 8L-8 14Z', i % 2 ? '#9AA4C0' : deep), {
        x: spot[0] + way * wide * 1.3 * own,
        y: spot[1] - between(0.5, 1.4) * high * own + 1.5 * high * own * own,
        turn: 700 * own * way,
        scale: between(0.8, 2.2) * size,
      });
    }) +
    dune(high * 0.86, 50, 4, deep);
  // The shaking jumps from 3 to nearly 27 at the hit and dies down to 1 within 0.34. The white
  // flash lasts only 0.022, while the fire's light sinks to 0.4 and stays there.
  return framedAs(frame, drawing, {
    push: 0.1,
    at: spot,
    shake: hit > 0 ? 26 * Math.max(0, 1 - hit / 0.34) + 1 : 3,
    glow:
      flare(spot[0], spot[1] - 60, high * 1.5, '#FFB45A', hit > 0 ? Math.max(0.4, 1 - hit * 2.6) : 0) +
      (hit > 0 && hit < 0.022
        ? rect(-2000, -2000, 4000, 4000, beam([stop(0, '#FFFFFF', 0.7), stop(1, '#FFF0C8', 0.7)], 0, 0, 0, 9))
        : '') +
      haze(spot[0], spot[1], wide * 0.8, 130, light, Math.max(0, 0.6 - hit) * (hit > 0 ? 1 : 0)),
  });
}
