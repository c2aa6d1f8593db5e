/*
 * Draws a house that covers its window eyes with its hands, above a hopscotch court with the last
 * number in red. The house is a group built at load, with a child behind the roof, arms that grow
 * from the walls, and two hands made by one function with different gaps. It is scaled by 0.8
 * about a middle that stays at x 500, so it lines up with the court. The poster paints the ground
 * and the court first and the house over them.
 */
import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { box, circle, stroke, way } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

/**
 * HOUSE is used for the walls, the arms and the outline of the hands, so that hands and arms hang
 * together.
 */
export const [OCHRE, HOUSE, ROOF, BONE, SHADE, LIGHT, RED] = [
  '#D9A420',
  '#1E1424',
  '#3A2440',
  '#F4EBD8',
  '#C8B898',
  '#FFE680',
  '#D4202A',
];

/** A hand before an eye, its wrist at 0, 0; between two of its fingers there is room to look. */
function hand(gap: number): string {
  // Round ends and joints turn a bent line into a finger; without the fill turned off, the area
  // inside each bend would be filled as well.
  const bone = (d: string, wide: number, colour: string) =>
    path(d, { fill: 'none', stroke: colour, strokeWidth: wide, strokeLinecap: 'round', strokeLinejoin: 'round' });
  // Two fingers stay and two move aside with the gap. At the tips the inner pair is 62 apart for a
  // gap of 6 and 134 for 78; with fingers 42 wide that leaves 20 or 92 to look through. The middle
  // joints move by 0.7 of the gap, so the fingers spread like a fan.
  const fingers = [
    'M-58 -110L-84 -214L-92 -290',
    'M-18 -120L-30 -250L-34 -336',
    `M24 -120L${24 + gap * 0.7} -240L${22 + gap} -326`,
    `M62 -100L${74 + gap * 0.7} -196L${80 + gap} -262`,
  ].join('');
  // Kept apart from the fingers because it is 2 thicker; its border is still 9 on each side, as
  // theirs is.
  const thumb = 'M-50 -40L-122 -106L-144 -168';
  const palm = 'M-84 -116C-86 -60 -60 -10 -44 30H46C66 -10 92 -60 86 -116C50 -150 -50 -150 -84 -116Z';
  // All the dark, wider strokes come before the pale ones. Outlining finger by finger would draw
  // dark edges across neighbours. The palm then hides the lower ends of the fingers.
  return (
    bone(fingers, 60, HOUSE) +
    bone(thumb, 62, HOUSE) +
    bone(fingers, 42, BONE) +
    bone(thumb, 44, BONE) +
    path(palm, { fill: BONE }) +
    bone('M-46 -104V-60M-10 -112V-60M28 -108V-60', 8, SHADE)
  );
}

/** Three of them, and one more. */
const hopscotch = ['1', '2', '3', '4'].map((number, i) => {
  // Top, height and width of each field, from the nearest to the farthest; sizes and gaps shrink
  // to give depth. There must be a row for every number: a fifth number without one would fail as
  // soon as the module loads.
  const [y, high, wide] = [
    [1306, 156, 296],
    [1172, 116, 246],
    [1066, 90, 208],
    [980, 72, 176],
  ][i]!;
  // Red goes to index 3, not to whichever comes last, so adding a number means changing this too.
  const { drawing, width } = lettering(number, i === 3 ? RED : BONE, { weight: 7 });
  // Each field is 12 narrower on both sides at the top, which makes it recede. The digit scales
  // with the height, and 0.009 is half of 0.018, which centres it: for the first field the scale
  // is about 2.8 and the digit starts at y 1337.
  return (
    path(
      `M${500 - wide! / 2} ${y! + high!}L${500 - wide! / 2 + 12} ${y}H${500 + wide! / 2 - 12}L${500 + wide! / 2} ${y! + high!}Z`,
      { fill: 'none', stroke: BONE, strokeWidth: 8, strokeLinejoin: 'round' },
    ) + place(drawing, { x: 500 - width * high! * 0.009, y: y! + high! * 0.2, scale: high! * 0.018 })
  );
});

/** Somebody small, who has found a good place. */
const child = group(
  {},
  path('M-30 0V-60H-12V0ZM12 0V-60H30V0Z', { fill: BONE }),
  path('M-56 -50L-26 -170H26L56 -50Z', { fill: RED }),
  path(circle(0, -204, 42), { fill: BONE }),
  path('M-46 -190C-54 -262 54 -262 46 -190C40 -226 10 -232 -8 -230C-30 -226 -40 -214 -46 -190Z', { fill: HOUSE }),
  path(`${circle(-14, -200, 5)}${circle(14, -200, 5)}`, { fill: HOUSE }),
);

/** It covers its eyes, and looks. */
export const house = group(
  {},
  place(child, { x: 742, y: 340, scale: 0.8 }),
  path('M610 240V70h-14V40h124v30h-14V330Z', { fill: HOUSE }),
  path('M180 1140V430H820V1140Z', { fill: HOUSE }),
  path('M120 450L500 110L880 450Z', { fill: ROOF }),
  path(circle(500, 330, 46), { fill: LIGHT }) + path('M500 284V376M454 330H546', { stroke: ROOF, strokeWidth: 9 }),
  [340, 660].map(x => path(`M${x - 118} 800V610a118 118 0 0 1 236 0V800Z`, { fill: LIGHT })).join(''),
  path(circle(636, 582, 38), { fill: HOUSE }) + path(circle(626, 572, 10), { fill: LIGHT }),
  // Its arms come out of the walls.
  path(
    stroke(way('200 1010 120, 84 990 104, 110 890 92, 300 860 84')) +
      stroke(way('800 1010 120, 916 990 104, 890 890 92, 700 860 84')),
    { fill: HOUSE },
  ),
  place(hand(6), { x: 322, y: 850, turn: 6 }),
  place(hand(78), { x: 690, y: 850, turn: -4, flip: true }),
  path(box(430, 930, 140, 220, 70), { fill: LIGHT }),
);

/** It counts who is in it. The last number is high enough to be read above the words of a card. */
export const houseCount = () =>
  svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: OCHRE }),
    path('M0 908H1000V1667H0Z', { fill: '#6B2A3A' }),
    hopscotch.join(''),
    named('house', place(house, { x: 100, y: 6, scale: 0.8 })),
  );
