/*
 * Draws one moment of a climb up a tower as a string of SVG. The time gives each climber a place
 * on a spiral, the view moves with the first of them, and sky, shaft, room, stairs, floor and
 * figures are then laid over one another from far to near. Stairs, climbers and floor share one
 * set of angles and heights, measured from the floor at the top, so that feet meet treads. What is
 * told decides whether the top is a lantern room or a stone chamber.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { arrived, carriedIn, perched, treading, waiting, wayOf } from './climbers';
import { flare, framedAs, frameOf } from './frame';

/** Inside a tower: around and around on winding stairs, and out into the room at its top, whose floor is at 0. */

const [RISE, STEPS, OUTER, SQUASH] = [1500, 20, 372, 0.28];
const TURN = Math.PI * 2;
/**
 * The angle, in radians, at which the stairs meet the floor. Stairs, climbers and the opening in
 * the floor are all counted from it, so they turn together when it changes.
 */
const TOP = 0.86;
const [STEP, HIGH] = [TURN / STEPS, RISE / STEPS];
/**
 * Angle 0 faces the viewer: y grows downward, so near points lie lower in the picture. The circle
 * is flattened to 0.28 of its depth, and `up` lifts a point by taking it off y.
 */
const at = (a: number, r: number, up = 0) => [r * Math.sin(a), r * Math.cos(a) * SQUASH - up] as const;
const path = (points: readonly (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;

/** The one that is `n` below the floor. */
function stair(n: number, isDark: boolean) {
  const a = TOP - n * STEP;
  const up = -n * HIGH;
  // Each stair reaches 4% into the next, which leaves no hairline between neighbours.
  const [from, till] = [a, a + STEP * 1.04];
  const sides = isDark ? ['#8A86A8', '#5A5680', '#45416A'] : ['#D8CDBE', '#A89A92', '#8C7E7E'];
  const under = HIGH * 0.86;
  return (
    fill(
      path([at(from, OUTER, up), at(till, OUTER, up), at(till, OUTER, up - under), at(from, OUTER, up - under)]),
      sides[2]!,
    ) +
    fill(
      path([at(from, 34, up), at(from, OUTER, up), at(from, OUTER, up - under), at(from, 34, up - under)]),
      sides[1]!,
    ) +
    fill(path([at(from, 34, up), at(from, OUTER, up), at(till, OUTER, up), at(till, 34, up)]), sides[0]!)
  );
}

/** The light of a lighthouse: dark until somebody has climbed to it. */
function lamp(lit: number, now: number) {
  const glass = lit > 0.05 ? ['#FFFDF0', '#FFD968'] : ['#7C8CB8', '#46527E'];
  return (
    rect(-84, -92, 168, 96, '#8A5A34', 8) +
    rect(-104, -108, 208, 24, '#B8803E', 6) +
    fill('M-92 -108Q-124 -240 -66 -372H66Q124 -240 92 -108Z', beam(glass, 0, -372, 0, -108)) +
    times(6, i =>
      line(
        `M${-98 + 6 * Math.abs(i - 2.5)} ${-142 - i * 40}H${98 - 6 * Math.abs(i - 2.5)}`,
        lit > 0.05 ? '#F0B84A' : '#34406A',
        6,
      ),
    ) +
    disc(0, -232, 30 + 6 * lit * Math.sin(now * 9), lit > 0.05 ? '#FFFFFF' : '#5A688E', 46) +
    fill('M-78 -372H78L40 -420H-40Z', '#B8803E')
  );
}

export function winding(scene: Scene): Shown {
  const frame = frameOf(scene);
  const { high, wide, isTall, now, told, time } = frame;
  const { by, from, isNight } = scene;
  const { isLight } = carriedIn(scene);
  const isHouse = /\blight ?house|beacon|\bkeeper\b/i.test(told);
  // A lighthouse or a carried light makes it dark even by day, so the palettes below must ask this
  // and not `isNight`.
  const isDark = isNight || isLight || isHouse;
  const u = (high * (isTall ? 0.98 : 1.2)) / 520;
  const lit = isHouse ? from(0.74, 0.82) : 0;

  const climbers = by
    .filter(one => one.isPerson)
    .slice(0, 2)
    .map((one, i) => {
      const { climbs, rises } = wayOf(time, i);
      // Counted in stairs: -9.6 is where the climb begins and 0 is the floor.
      const gone = mix(-9.6, 0, climbs);
      const n = Math.floor(gone);
      const own = gone - n;
      const a = TOP + gone * STEP;
      // The height changes during the first two thirds of a stair and rests for the last third. At
      // `gone` -3.5, `n` is -4 and `own` 0.5, so it is (-4 + 0.75) * 75 = -243.75, between stair 4
      // at -300 and stair 3 at -225.
      const [x, y] = at(a, 250, (n + Math.min(1, own * 1.5)) * HIGH);
      const [tx, ty] = [232 - i * 90, 40 - i * 26];
      const isUp = climbs >= 1;
      // `rises` carries a climber from the last stair to a place on the floor, and the count of
      // stairs runs on by two meanwhile so that the walk doesn't freeze. Both must be complete
      // before the standing figure takes over.
      const seen =
        isUp && rises >= 1
          ? arrived(scene, one, tx, ty, from(0.7, 0.8), true)
          : treading(scene, one, gone + rises * 2, mix(x, tx, rises), mix(y, ty, rises), Math.cos(a) < -0.2);
      return { seen, y: mix(y, ty, rises) };
    });
  // The view hangs on this one, so `by` must hold at least one person.
  const first = climbers[0]!;
  const cy = mix(first.y - 270, -250, from(0.5, 0.7));
  const wall = isDark ? ['#2C2A4E', '#3A3764', '#232142'] : ['#B9A79A', '#C9B8AA', '#9A887E'];
  const night = isDark ? ['#0E1540', '#2C3C80', '#6A7AB8'] : ['#6AB4EC', '#BFE4F6', '#F4F8EC'];
  const window = (x: number, y: number) =>
    place(
      fill('M-62 90V-50Q-62 -116 0 -124Q62 -116 62 -50V90Z', wall[2]!) +
        fill('M-44 78V-46Q-44 -98 0 -104Q44 -98 44 -46V78Z', beam(night, 0, -110, 0, 80)) +
        (isDark ? disc(12, -40, 15, '#FFF4CF') : '') +
        line('M0 -104V78M-44 -12H44', wall[2]!, 8),
      { x, y },
    );
  const edge = 430;
  const outside =
    rect(-2400, -3200, 4800, 6000, beam(night, 0, -900, 0, 900)) +
    (isDark ? place(starlight(120, 900, { time, top: -1300, wide: 1300 }), {}) : '');
  const stones = many(90, 5, ({ between }, i) =>
    rect(between(-edge, edge - 120), -10 + Math.floor(i / 4) * 66, between(90, 140), 56, wall[1]!, 9, {
      opacity: 0.55,
    }),
  );
  const shaft =
    rect(-edge - 60, -20, edge * 2 + 120, 2600, wall[2]!) +
    rect(-edge, -20, edge * 2, 2600, beam([wall[2]!, wall[0]!, wall[2]!], -edge, 0, edge, 0)) +
    stones +
    window(-250, 330) +
    window(230, 700) +
    window(-180, 1180);
  // The two wedges of the beam start at (0, -232), where the lamp has its disc and the glow its
  // flare; the three have to move together.
  const room = isHouse
    ? rect(-edge, -760, edge * 2, 760, beam(['#141C4C', '#33448C', '#7A8AC4'], 0, -760, 0, -130)) +
      starlight(60, -190, { time, top: -740, wide: edge }) +
      rect(-edge, -170, edge * 2, 180, '#1E2C5E') +
      (lit > 0 ? fill('M0 -232L-1500 -560V60ZM0 -232L1500 -560V60Z', '#FFF0B0', { opacity: 0.55 * lit }) : '') +
      rect(-edge - 40, -78, edge * 2 + 80, 80, '#A83844') +
      times(5, i => rect(-edge - 12 + i * ((edge * 2) / 4), -760, 22, 700, '#2A2848')) +
      rect(-edge, -430, edge * 2, 14, '#2A2848') +
      fill(`M${-edge - 70} -750H${edge + 70}L240 -1010H-240Z`, '#A83844')
    : rect(-edge - 60, -1100, edge * 2 + 120, 1110, wall[2]!) +
      rect(-edge, -1100, edge * 2, 1110, beam([wall[2]!, wall[1]!, wall[2]!], -edge, 0, edge, 0)) +
      many(46, 8, ({ between }, i) =>
        rect(between(-edge, edge - 120), -60 - Math.floor(i / 3) * 66, between(90, 140), 56, wall[0]!, 9, {
          opacity: 0.6,
        }),
      ) +
      place(window(0, 0), { x: 40, y: -470, scale: 1.9 });
  const floor = (() => {
    // The rim covers 4.6 of 6.28 radians. The open 1.68 at the front lets a little over five
    // stairs be seen before the spiral passes under the boards.
    const rim = Array.from({ length: 28 }, (_, i) => at(TOP + (i / 27) * 4.6, OUTER + 40));
    const boards = isDark ? ['#8A6A5A', '#5E4444'] : ['#C8966A', '#95684C'];
    return (
      fill(path([at(0, 0), ...rim]), boards[1]!, { transform: 'translate(0 34)' }) +
      fill(path([at(0, 0), ...rim]), boards[0]!)
    );
  })();
  const order = Array.from({ length: 34 }, (_, n) => n + 1);
  const depth = (n: number) => Math.cos(TOP - (n - 0.5) * STEP);
  // The far half goes behind the central column and the near half before it, each sorted from far
  // to near. Stair 3 has a depth of about 0.997 and is in front; stair 13, half a turn lower, has
  // -0.997 and is behind.
  const steps = (isFront: boolean) =>
    order
      .filter(n => depth(n) > 0 === isFront)
      .sort((a, b) => depth(a) - depth(b) || b - a)
      .map(n => stair(n, isDark))
      .join('');
  const light = first.seen.near;
  const world =
    outside +
    shaft +
    room +
    (isLight ? shine(light[0], light[1], 620, '#E88A3A', 0.55) : '') +
    steps(false) +
    rect(-36, 0, 72, 2600, beam(isDark ? ['#6A668E', '#3A3760'] : ['#E4D8CA', '#A8988E'], -36, 0, 36, 0)) +
    steps(true) +
    floor +
    (isHouse ? lamp(lit, now) : '') +
    waiting(scene, -160, 40, false) +
    [...climbers]
      .reverse()
      .map(
        ({ seen }) =>
          seen.drawing +
          perched(
            by.find(one => !one.isPerson),
            seen.head,
          ),
      )
      .join('');
  // Whatever lies at height `cy` lands at 0. The glow goes through here as well, or its flares
  // would slip off the lamp.
  const put = (drawing: string) => place(drawing, { x: 0, y: -cy * u, scale: u });
  return framedAs(frame, put(world), {
    push: 0.06,
    at: [-wide * 0.1, 0],
    glow: put(
      (isLight ? flare(light[0], light[1] + 40, 250, '#FFB85A', 0.6 + 0.06 * Math.sin(now * 13)) : '') +
        (lit > 0 ? flare(0, -232, 400, '#FFE9A0', 0.5 * lit) : ''),
    ),
  });
}
