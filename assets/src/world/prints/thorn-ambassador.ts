/*
 * Builds a picture 1000 by 1667 as one string of SVG. Leaf, thorn, rose and hammer are drawn about
 * their own 0, 0 and moved by place, while stem and roots already use the coordinates of the
 * picture. What comes later is painted over what came before, so the order runs from paper and
 * roots through stem, thorns and leaves to the hammer, and the rose comes last. Washes are laid
 * slightly aside from the outlines drawn over them.
 */
import { named } from '../../lib/named';
import { circle, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, lamp, path, place, svg } from '../../lib/svg';

const INK = '#1E1A16';
/**
 * The third number of each point is the width there, so a pen line can swell and taper, where draw
 * keeps one width from end to end.
 */
const pen = (...spine: Spine) => path(stroke(spine), { fill: INK });
const draw = (d: string, width = 6) =>
  path(d, { fill: 'none', stroke: INK, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });
/** A wash that has not kept to the lines; it is darkest where it dried last. */
const wash = (d: string, colour: string, opacity = 0.8) =>
  place(path(d, { fill: colour, opacity }) + path(d, { fill: 'none', stroke: colour, strokeWidth: 5, opacity: 0.5 }), {
    x: -7,
    y: 6,
  });

/**
 * The stalk is at 0, 0 and the tip at 0, -222, so a leaf is placed by the point it grows from and
 * turns about it.
 */
const LEAF = 'M0 0C-50 -30 -66 -96 -40 -150C-28 -178 -8 -204 0 -222C10 -200 30 -176 42 -148C66 -96 48 -30 0 0Z';
const leaf = (tone: string) =>
  group(
    {},
    wash(LEAF, tone),
    draw(LEAF, 6),
    pen([0, 6, 9], [2, -100, 6], [0, -210, 1]),
    draw('M0 -40L-34 -74M0 -40L36 -72M1 -84L-40 -122M1 -84L42 -120M1 -128L-28 -160M1 -128L30 -158', 3.5),
  );
/**
 * The base lies along x = 0 and the point is at 58, -40; flip is for a thorn on the other side of
 * the stem.
 */
const thorn = (flip = false) =>
  place(
    path('M0 -16C20 -12 40 -22 58 -40C46 -10 26 14 0 18Z', {
      fill: '#A8442E',
      stroke: INK,
      strokeWidth: 5,
      strokeLinejoin: 'round',
    }),
    { flip },
  );

/** A briar rose from the front, 150 across from its middle. */
function rose(): string {
  const petal = 'M0 0C-60 -30 -92 -96 -58 -138C-36 -160 -12 -150 0 -134C12 -150 40 -160 60 -136C90 -96 60 -30 0 0Z';
  // Five petals, 72 degrees apart, start from 10: they stand at 10, 82, 154, 226 and 298. Each
  // begins at 0, 0, so turning is enough to spread them.
  const petals = [0, 1, 2, 3, 4].map(i =>
    place(
      group({}, wash(petal, '#E2365A', 0.85), draw(petal, 6), draw('M0 -30L-22 -100M0 -30L0 -110M0 -30L24 -98', 3)),
      { turn: i * 72 + 10 },
    ),
  );
  const stamens = Array.from({ length: 18 }, (_, i) => {
    // 0.349 radians is almost 20 degrees, so 18 steps come to 6.282 and close the circle without a
    // visible gap.
    const [dx, dy] = [Math.cos(i * 0.349), Math.sin(i * 0.349)];
    return (
      draw(`M${dx * 16} ${dy * 16}L${dx * 40} ${dy * 40}`, 3.5) +
      path(circle(dx * 44, dy * 44, 6), { fill: '#F2B41E', stroke: INK, strokeWidth: 3 })
    );
  });
  // The middle has a radius of 18 and goes on last, to cover the inner ends of the stamens, which
  // begin at 16.
  return petals.join('') + stamens.join('') + path(circle(0, 0, 18), { fill: '#8AA83A', stroke: INK, strokeWidth: 5 });
}

/** The hammer of a judge, 420 long, lying across 0, 0. */
function hammer(): string {
  const drum = 'M-190 -92C-206 -40 -206 40 -190 92H190C206 40 206 -40 190 -92Z';
  // Both long edges bow to the left, whichever end the band is on. It reaches 104 up and down
  // where the drum has 92, so it stands 12 proud of the wood.
  const band = (x: number) =>
    `M${x - 20} -104C${x - 34} -40 ${x - 34} 40 ${x - 20} 104H${x + 20}C${x + 8} 40 ${x + 8} -40 ${x + 20} -104Z`;
  const random = chance(9);
  const grain = Array.from({ length: 11 }, (_, i) => {
    const y = -74 + i * 14.5;
    // Width 0 at both ends makes the grain taper out. It starts between -120 and -70 and ends
    // between 70 and 120, so its middle, from -30 to 40, never doubles back.
    return pen(
      [-120 + random.between(0, 50), y, 0],
      [random.between(-30, 40), y + random.between(-6, 6), 4.5],
      [120 - random.between(0, 50), y, 0],
    );
  });
  return (
    wash(drum, '#A8622C', 0.9) +
    wash('M-190 20C-200 50 -198 70 -190 92H190C198 70 200 50 196 20Z', '#5E2E12', 0.6) +
    draw(drum, 8) +
    grain.join('') +
    [-140, 140].map(x => wash(band(x), '#E0A83A', 0.95) + draw(band(x), 7)).join('')
  );
}

/**
 * From top to bottom, as x, y and width. The top is hidden by the hammer, which is painted later.
 * The same spine serves three times: 14 wider for the ink rim, as it is for the wood, and at 0.4
 * of its width, moved right, for the shade.
 */
const STEM: Spine = [
  [512, 620, 50],
  [524, 760, 44],
  [500, 900, 38],
  [516, 1040, 42],
  [494, 1180, 46],
];
function roots(): string {
  // Four roots start at y 1170, just above the end of the stem at 1180, which is painted over the
  // joint. The last two are side roots and must start on a point of the first and the fourth, 430,
  // 1270 and 580, 1270, or they come loose.
  const ways: Spine[] = [
    [
      [494, 1170, 40],
      [430, 1270, 24],
      [330, 1330, 13],
      [240, 1420, 2],
    ],
    [
      [494, 1170, 40],
      [470, 1300, 24],
      [440, 1420, 13],
      [380, 1560, 2],
    ],
    [
      [498, 1170, 40],
      [520, 1310, 26],
      [510, 1450, 14],
      [560, 1610, 2],
    ],
    [
      [500, 1170, 40],
      [580, 1270, 24],
      [680, 1320, 13],
      [770, 1440, 2],
    ],
    [
      [430, 1270, 12],
      [360, 1280, 7],
      [290, 1260, 1],
    ],
    [
      [580, 1270, 12],
      [640, 1390, 7],
      [640, 1500, 1],
    ],
  ];
  // All the ink goes down before any of the wood. Root by root, the rim of one would cut across
  // the wood of another where they fork.
  return (
    ways.map(way => path(stroke(way.map(([x, y, w]) => [x, y, w + 10])), { fill: INK })).join('') +
    ways.map(way => path(stroke(way), { fill: '#B98A52' })).join('')
  );
}

/** A plate from a herbal: the hammer of a court, which remembers that it was a briar. */
export const thornAmbassador = () =>
  svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp(['#F8F0DA', '#F0E4C4', '#D9C698'], 500, 560, 1150) }),
    path(
      smooth([
        [160, 330],
        [420, 190],
        [760, 220],
        [890, 480],
        [800, 800],
        [520, 900],
        [230, 820],
        [110, 560],
      ]),
      { fill: '#A9C77A', opacity: 0.28, blur: 26 },
    ),
    roots(),
    path(stroke(STEM.map(([x, y, w]) => [x, y, w + 14])), { fill: INK }),
    path(stroke(STEM), { fill: '#B98A52' }),
    path(stroke(STEM.map(([x, y, w]) => [x + w * 0.24, y, w * 0.4])), { fill: '#7A4A22', opacity: 0.7 }),
    place(thorn(), { x: 540, y: 800 }),
    place(thorn(true), { x: 490, y: 900 }),
    place(thorn(), { x: 530, y: 1060 }),
    place(leaf('#5E9A3A'), { x: 500, y: 860, turn: -74, scale: 1.25 }),
    place(leaf('#7AB04A'), { x: 534, y: 780, turn: 66, scale: 1.3 }),
    place(leaf('#4E8A3E'), { x: 520, y: 1030, turn: 84, scale: 1.1 }),
    place(leaf('#5E9A3A'), { x: 210, y: 470, turn: -52, scale: 1.05 }),
    place(leaf('#7AB04A'), { x: 330, y: 470, turn: -20, scale: 1.1 }),
    place(leaf('#5E9A3A'), { x: 752, y: 500, turn: 74, scale: 1.05 }),
    named('hammer gavel', place(hammer(), { x: 500, y: 540, turn: -12, scale: 1.38 })),
    pen([690, 400, 16], [700, 350, 13], [690, 310, 12]),
    place(leaf('#4E8A3E'), { x: 640, y: 400, turn: -34, scale: 0.74 }),
    named('rose flower blossom', place(rose(), { x: 690, y: 322, scale: 1.05 })),
  );
