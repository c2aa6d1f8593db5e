/*
 * Draws a playing card that lies on a pillow, its upper king awake and its lower one asleep.
 * king() makes both from the same outlines; a Dye gives the colours and a flag picks the eyes and
 * the mouth. The card is put together around 0 0, so that a half turn carries the second king and
 * the second corner to the opposite end, and only then is it moved and tilted onto the bed.
 */
import { named } from '../../lib/named';
import { box, circle, points, smooth, spark } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

/**
 * The colours that king() needs for one of its two states. The line colour is the same in both.
 */
interface Dye {
  skin: string;
  hair: string;
  gold: string;
  robe: string;
  lining: string;
  line: string;
}
const AWAKE: Dye = {
  skin: '#FBE3C4',
  hair: '#F2B52C',
  gold: '#F7C52E',
  robe: '#C8202A',
  lining: '#1F5FA8',
  line: '#17130F',
};
const ASLEEP: Dye = {
  skin: '#C9D6D2',
  hair: '#8FA3A0',
  gold: '#A9B8B0',
  robe: '#2C4A4E',
  lining: '#5A7A7A',
  line: '#17130F',
};

/** A king to the waist, who rises from 0, some 330 high. */
function king({ skin, hair, gold, robe, lining, line }: Dye, isAwake: boolean): string {
  const shape = (d: string, fill: string, width = 6) =>
    path(d, { fill, stroke: line, strokeWidth: width, strokeLinejoin: 'round' });
  // For open strokes: without fill 'none', SVG would fill the curve as if it were closed.
  const mark = (d: string, width = 6) =>
    path(d, { fill: 'none', stroke: line, strokeWidth: width, strokeLinecap: 'round' });
  // Open eyes are two closed shapes, each with its pupil 5 to the right of the middle, so both
  // look the same way. Shut eyes are one path with three lashes each.
  const lids = isAwake
    ? [-30, 30]
        .map(
          x =>
            shape(`M${x - 19} -206Q${x} -224 ${x + 19} -206Q${x} -192 ${x - 19} -206Z`, '#FFFFFF', 5) +
            path(circle(x + 5, -206, 7.5), { fill: line }),
        )
        .join('')
    : mark(
        'M-50 -208Q-31 -192 -12 -208M12 -208Q31 -192 50 -208M-42 -198l-4 9M-30 -196v9M-18 -198l4 9M42 -198l4 9M30 -196v9M18 -198l-4 9',
        5,
      );
  // Painted from back to front: the hair goes before the face that covers its inner edge, and the
  // crown comes late to cover the top of both. The balls sit 6 above the crown's points, which is
  // why the outer two (index 0 and 3) are at -356 and the inner two at -378.
  return group(
    {},
    shape('M-230 0V-58C-200 -110 -120 -122 -70 -128H70C120 -122 200 -110 230 -58V0Z', robe),
    [-190, -145, 145, 190].map(x => shape(`M${x} -66L${x + 20} -36L${x} -6L${x - 20} -36Z`, gold, 5)).join(''),
    shape('M-92 -132L0 0H-92L-128 -118ZM92 -132L0 0H92L128 -118Z', lining),
    shape('M-56 -128L0 -24L56 -128Z', '#FFFFFF'),
    [-24, 24, 0].map((x, i) => path(circle(x, i === 2 ? -58 : -104, 5), { fill: line })).join(''),
    shape(
      'M-92 -232C-112 -170 -108 -130 -84 -112C-66 -104 -52 -120 -56 -140L-60 -236ZM92 -232C112 -170 108 -130 84 -112C66 -104 52 -120 56 -140L60 -236Z',
      hair,
    ),
    shape('M-66 -252H66C70 -190 62 -128 0 -112C-62 -128 -70 -190 -66 -252Z', skin),
    mark('M-48 -230Q-30 -242 -14 -230M14 -230Q30 -242 48 -230', 7),
    lids,
    mark('M4 -212L12 -172H-6', 5),
    isAwake ? mark('M-20 -146Q2 -138 22 -148', 6) : mark('M-18 -144H18', 6),
    shape('M-86 -246L-104 -350L-52 -300L-28 -372L0 -306L28 -372L52 -300L104 -350L86 -246Z', gold),
    shape('M-88 -262H88V-238H-88Z', lining, 5),
    [-104, -28, 28, 104].map((x, i) => shape(circle(x, i % 3 ? -378 : -356, 11), robe, 5)).join(''),
  );
}

const heart = 'M0 26C-40 -4 -34 -36 -12 -34C-4 -34 0 -26 0 -20C0 -26 4 -34 12 -34C34 -36 40 -4 0 26Z';
const letter = 'M-22 -34H-8V-6L14 -34H30L8 -6L32 34H15L-2 4L-8 12V34H-22Z';

/**
 * The corners reach further out than the sides, 60 against 84, so the edges bow inwards. The gold
 * seam is this same outline scaled by 0.92 and then moved by 40, which keeps its middle at 500:
 * 500 × 0.92 + 40.
 */
const PILLOW = smooth(
  points(
    '60 190 .3, 300 216, 700 216, 940 190 .3, 916 400, 916 720, 940 960 .3, 700 934, 300 934, 60 960 .3, 84 720, 84 400',
  ),
);

/** The king of hearts as he lies in bed: the one wakes, the other does not. */
export const secondShadow = () => {
  // Sits in the margin between the card's edge at -310 and the frame at -226. The colours passed
  // in repeat the robes of AWAKE and ASLEEP by hand, so they have to be changed together.
  const corner = (colour: string) =>
    place(path(letter, { fill: colour }), { x: -262, y: -352, scale: 0.95 }) +
    place(path(heart, { fill: colour }), { x: -262, y: -276, scale: 0.92 });
  // The clips belong to the outer groups, which are not turned, so they count in the card's own
  // coordinates: the sleeper is turned first and then cut to the lower half. They also trim the
  // robe, 230 wide to each side, to the frame at 226. The dark bar goes on after both kings and
  // covers the seam.
  const card = group(
    {},
    path(box(-310, -408, 620, 816, 38), { fill: '#FFFAEC', stroke: '#D8C8A4', strokeWidth: 4 }),
    path(box(-226, -392, 452, 784, 8), { fill: 'none', stroke: '#1F5FA8', strokeWidth: 5 }),
    group({ clip: box(-226, -392, 452, 392) }, place(king(AWAKE, true), {})),
    group(
      { clip: box(-226, 0, 452, 392) },
      path(box(-226, 0, 452, 392), { fill: '#DDE3DA' }),
      place(king(ASLEEP, false), { turn: 180 }),
    ),
    path('M-226 -4H226V4H-226Z', { fill: '#17130F' }),
    corner('#C8202A'),
    place(corner('#2C4A4E'), { turn: 180 }),
  );
  const damask = Array.from({ length: 66 }, (_, i) => {
    // Six to a row, eleven rows, every other row shifted by half a step. Number 7 is in row 1,
    // column 1: x 300, y 160.
    const [x, y] = [(i % 6) * 200 + (Math.floor(i / 6) % 2) * 100, Math.floor(i / 6) * 160];
    return path(spark(x, y, 74, 0.3, 0.7), { fill: '#0F4434' }) + path(circle(x, y, 12), { fill: '#0A2E24' });
  }).join('');
  const crowns = Array.from({ length: 15 }, (_, i) => {
    // The same stagger in three rows of five, from the blanket down. Number 6 lands at x 340, y
    // 1390.
    const [x, y] = [(i % 5) * 220 + (Math.floor(i / 5) % 2) * 110 + 10, 1230 + Math.floor(i / 5) * 160];
    // Each crown starts with its own M and closes itself, so all of them can be joined into one
    // path.
    return `M${x - 40} ${y}L${x - 50} ${y - 52}L${x - 22} ${y - 28}L${x} ${y - 62}L${x + 22} ${y - 28}L${x + 50} ${y - 52}L${x + 40} ${y}Z`;
  });
  // The blurred box is the card's shadow: the card's outline, moved by 24 and 44 and tilted by the
  // same 7 degrees. It is written out in numbers, so it has to follow by hand if the card is
  // moved.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: '#0F5A44' }),
    damask,
    // He has not got up.
    path('M0 760H1000V1200H0Z', { fill: '#DCE6EE' }),
    path(PILLOW, { fill: '#0A2E24', opacity: 0.5, transform: 'translate(0 26)' }),
    path(PILLOW, { fill: '#8FB4D8' }),
    path(PILLOW, { fill: 'none', stroke: '#F7C52E', strokeWidth: 10, transform: 'translate(40 43) scale(0.92)' }),
    path('M0 1020C240 990 760 1050 1000 1010V1667H0Z', { fill: '#A81A2C' }),
    path('M0 1000C240 970 760 1030 1000 990V1096C760 1136 240 1076 0 1106Z', { fill: '#F4F7FA' }),
    path(crowns.join(''), { fill: '#D9A42A' }),
    path(box(214, 226, 620, 816, 38), { fill: '#06201A', blur: 16, opacity: 0.45, transform: 'rotate(-7 520 630)' }),
    named('card king', place(card, { x: 500, y: 590, turn: -7 })),
  );
};
