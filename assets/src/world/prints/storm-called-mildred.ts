/*
 * Draws a schoolgirl from behind whose head is a cyclone on a weather map. band() is the base of
 * it all: it gives the spiral spines for the plaits, their white strands and the swirls on the
 * head. Girl and storm are drawn in one set of coordinates around X, Y and scaled down together at
 * the end, while the isobars are laid directly on the map.
 */
import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { circle, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, place, svg } from '../../lib/svg';

const [MAP, SEA, BLUE, DARK, WHITE, RED] = ['#FFD24A', '#F7B52E', '#5F7FB4', '#1F2C4C', '#FFFDF4', '#E0402E'];
/**
 * The middle and the radius of the head, before the final scale. Placed at 80 60 with a scale of
 * 0.84, the middle comes to 500, 480.
 */
const [X, Y, R] = [500, 500, 268];
const line = (d: string, width: number, colour: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/** A band of cloud that winds out of the eye, from one distance to another. */
const band = (turn: number, near: number, far: number, sweep: number, width: (part: number) => number): Spine =>
  Array.from({ length: 13 }, (_, i) => {
    const part = i / 12;
    // The distance grows by the same factor at each step, not by the same amount, which makes an
    // even spiral. From 66 to 300 it is about 141 halfway, not 183. `near` must be above 0. The
    // falling angle winds it anticlockwise on the screen, as y grows downwards.
    const [angle, reach] = [turn - sweep * part, near * (far / near) ** part];
    return [X + Math.cos(angle) * reach, Y + Math.sin(angle) * reach, width(part)];
  });

/** Her hair from behind. It has always been west-north-west. */
function cyclone(): string {
  // Starts at 0.56 of the radius, so that its blunt end is hidden below the head, and thins from
  // 168 to 8. The second plait is the same one half a turn on.
  const plait = (turn: number) =>
    stroke(band(turn + 0.5, R * 0.56, R * 1.74, 2.4, part => 160 * (1 - part) ** 0.66 + 8));
  // Twelve swirls, 30 degrees apart, 8 wide at both ends and 74 in the middle. Three colours go
  // evenly into twelve, so neighbours differ all the way round. They run on to 1.12 of the radius
  // and are cut off by the clip.
  const bands = Array.from({ length: 12 }, (_, i) =>
    path(stroke(band((i * Math.PI) / 6, 66, R * 1.12, 2.3, part => 8 + 66 * Math.sin(part * Math.PI) ** 0.8)), {
      fill: [WHITE, '#9DB6DC', '#3E5A90'][i % 3]!,
    }),
  );
  // The head has to come after the plaits, to cover their roots, and the eye after the swirls, to
  // cover where they begin.
  return group(
    {},
    path(plait(2.75) + plait(2.75 + Math.PI), { fill: BLUE }),
    [2.75, 2.75 + Math.PI]
      .map(turn =>
        path(stroke(band(turn - 0.12, R * 0.96, R * 1.66, 1.62, part => 20 * (1 - part) + 5)), { fill: WHITE }),
      )
      .join(''),
    path(circle(X, Y, R), { fill: BLUE }),
    group({ clip: circle(X, Y, R) }, bands.join('')),
    path(circle(X, Y, 60), { fill: DARK }),
    path(circle(X + 6, Y + 8, 40), { fill: SEA }),
  );
}

/**
 * The knot is at 0 0 and is painted last, over the ends of loops and tails. The two bows stand at
 * 262 716 and 738 284, opposite each other about the middle of the head.
 */
const bow = group(
  {},
  path('M0 0C-40 -70 -120 -76 -122 -8C-120 56 -40 50 0 0ZM0 0C40 -70 120 -76 122 -8C120 56 40 50 0 0Z', { fill: RED }),
  path('M-14 10L-56 112L-16 92L0 124L8 14ZM10 10L60 96L26 92L18 122L-2 14Z', { fill: '#B8281C' }),
  path(circle(0, 0, 26), { fill: '#FF6A50' }),
);

/** The blazer, and the satchel with everything that she has looked into. */
const back = group(
  {},
  path('M424 660H576L590 850H410Z', { fill: '#A9BEDF' }),
  path('M424 700C460 740 540 740 576 700V740C540 776 460 776 424 740Z', { fill: '#7C98C4' }),
  path(
    'M120 2000C110 1260 130 1010 226 930C310 868 400 850 420 800H580C600 850 690 868 774 930C870 1010 890 1260 880 2000Z',
    {
      fill: DARK,
    },
  ),
  path('M404 786C460 826 540 826 596 786L628 866C550 906 450 906 372 866Z', { fill: WHITE }),
  line('M300 906L330 1300M700 906L670 1300', 44, '#8A4A1E'),
  path(
    'M262 970H738C758 970 770 982 770 1002V1480C770 1520 750 1540 710 1540H290C250 1540 230 1520 230 1480V1002C230 982 242 970 262 970Z',
    { fill: '#B8652A' },
  ),
  path('M236 986H764V1180C764 1230 730 1250 690 1250H310C270 1250 236 1230 236 1180Z', { fill: '#D9843A' }),
  [370, 630]
    .map(
      x => path(`M${x - 22} 1150h44v150h-44Z`, { fill: '#7A3A14' }) + line(`M${x - 32} 1218h64v52h-64Z`, 11, '#FFE08A'),
    )
    .join(''),
);

/** A storm on her way to school, as the weather map has her. */
export const stormCalledMildred = () => {
  const random = chance(5);
  const isobars = Array.from({ length: 9 }, (_, i) => {
    const reach = 420 + i * 118;
    return line(
      smooth(
        Array.from({ length: 14 }, (_, k) => {
          // Fourteen points share the full turn; the first is not repeated at the end.
          const angle = (k / 14) * Math.PI * 2;
          // Three gentle bulges of 7 percent, plus a jitter of at most 1.2. The phase moves on
          // with i, so the bulges turn from line to line. The innermost, at 420, stays between
          // about 386 and 454 before the stretch in y.
          const far = reach * (1 + 0.07 * Math.sin(angle * 3 + i * 0.5) + random.between(-0.012, 0.012));
          return [X + Math.cos(angle) * far, Y + Math.sin(angle) * far * 1.08];
        }),
      ),
      7,
      WHITE,
    );
  });
  // The blazer is drawn down to y 2000, which the scale brings to 1740, so its hem lies below the
  // sheet. Only the head and the bows are inside named(), not the back.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: MAP }),
    isobars.join(''),
    place(lettering('LOW', DARK, { weight: 7 }).drawing, { x: 842, y: 640, scale: 1.16 }),
    place(
      back +
        named(
          'storm hurricane cyclone wind girl head mildred',
          cyclone() + place(bow, { x: 262, y: 716, turn: 38 }) + place(bow, { x: 738, y: 284, turn: 38 }),
        ),
      { x: 80, y: 60, scale: 0.84 },
    ),
  );
};
