/*
 * Draws a masked singer before a green wall with lines of music. The singer is a group of its own,
 * without background, so that it can be set into another picture; upperMarl adds the wall, the
 * staves and the notes. One outline serves as both the skin and the clip for whatever lies on it,
 * and the clothes are painted afterwards, over the chin.
 */
import { named } from '../../lib/named';
import { circle, smooth } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, place, svg } from '../../lib/svg';

export const [GREEN, SKIN, SHADE, WHITE, INK, RED] = ['#0F6B5C', '#E0B06A', '#C08C48', '#FFF9EC', '#17131A', '#C8372E'];
export const fill = (d: string, colour: string) => path(d, { fill: colour });
export const line = (d: string, width: number, colour: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

const POTATO = smooth([
  [496, 150],
  [690, 196],
  [790, 380],
  [764, 600],
  [786, 800],
  [700, 1000],
  [500, 1060],
  [306, 1004],
  [214, 810],
  [240, 590],
  [206, 390],
  [306, 204],
]);

/** A ruff, as it is worn in choirs. */
const ruff = (y: number, half: number, deep: number, colour: string) => {
  const folds = 13;
  // The lower edge runs from left to right in 13 equal scallops. With half at 400 each is about
  // 61.5 wide, and together they span 800, from 100 to 900; the upper edge is 0.8 of that. A curve
  // sinks to half its control point, so a deep of 76 hangs down 38.
  let d = `M${500 - half} ${y}`;
  for (let i = 0; i < folds; i++) d += `q${half / folds} ${deep} ${(2 * half) / folds} 0`;
  return `${fill(`${d}L${500 + half * 0.8} ${y - 90}H${500 - half * 0.8}Z`, colour)}`;
};

/** A witness, in hiding, singing. */
export const witness = () => {
  const random = chance(19);
  const eyes = Array.from({ length: 15 }, () => {
    // These may land outside the potato, whose sides curve in; the clip below cuts off whatever
    // does.
    const [x, y] = [random.between(270, 730), random.between(220, 1000)];
    // A shallow dip, 32 wide with x in its middle, and between 5 and 9 deep.
    return `M${x - 16} ${y}q16 ${random.between(10, 18)} 32 0`;
  });
  return group(
    {},
    fill(POTATO, SKIN),
    group(
      { clip: POTATO },
      path('M620 120C760 300 700 560 720 760C730 900 640 1000 480 1090L900 1100V100Z', { fill: SHADE, opacity: 0.55 }),
      line(eyes.join(''), 10, '#A87436'),
    ),
    // The mouth, on a long note.
    fill(circle(500, 778, 104, 132), INK),
    group(
      { clip: circle(500, 778, 104, 132) },
      fill(circle(500, 896, 84, 64), RED),
      fill('M420 640H580V682H420Z', WHITE),
    ),
    // Nobody is to know them.
    place(fill('M-330 -66H330V66H-330Z', INK), { x: 500, y: 472, turn: -3 }),
    ruff(1120, 420, 76, '#D9D2C2'),
    ruff(1070, 400, 76, WHITE),
    fill('M150 1150C300 1076 700 1076 850 1150C930 1280 980 1460 1010 1667H-10C20 1460 70 1280 150 1150Z', RED),
    line('M330 1220C300 1380 290 1520 290 1667M670 1220C700 1380 710 1520 710 1667', 12, '#A42A24'),
    fill('M500 1130L440 1200L500 1270L560 1200Z', WHITE),
  );
};

/** One of a choir that nobody is to know. */
export const upperMarl = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', GREEN),
    // What is sung.
    [250, 310, 370, 430, 490].map(y => line(`M-20 ${y}C260 ${y - 60} 700 ${y + 70} 1020 ${y}`, 6, '#2C8A78')).join(''),
    ...[
      [96, 330],
      [874, 452],
      [940, 300],
    ].map(([x, y]) =>
      group({}, fill(circle(x!, y!, 27, 20), WHITE), line(`M${x! + 24} ${y! - 4}V${y! - 130}`, 9, WHITE)),
    ),
    named('potato singer witness', witness()),
  );
