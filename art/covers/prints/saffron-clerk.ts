/*
 * Weaves a carpet as a grid of colours and turns it into SVG. `pattern` fills 84 rows of 50 knots
 * with border and ground, then writes camels and a snake into them from text figures, moved by
 * whole knots according to `now`. The cover function joins equal neighbouring knots into strips,
 * shifts rows to make waves, and then rolls, tilts or lifts the finished carpet as one drawing.
 * Since the animals exist only as knots, their movable parts are empty and serve to carry the
 * words.
 */
import { mix } from '../../lib/colour';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { circle, type Point, parsePathPoints } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, wrapInSvg } from '../../lib/svg';

const [SAFFRON, INDIGO, MADDER, CREAM, TEAL] = ['#F0A01C', '#2A2358', '#B3261E', '#F8E8C4', '#1E7A78'];
/**
 * 50 columns of 20 units fill the width of 1000. Rows begin 10 units above the page, so the 84
 * rows run from −10 to 1670 and cover its height of 1667.
 */
const KNOT = 20;
const [COLUMNS, ROWS] = [50, 84];
const BLOOD = '#D4141A';

/**
 * Figures are 17 signs wide and 12 rows high. `weave` looks each sign up in a colour table and
 * leaves the ground showing where there is no entry, as for the dots. Lines must start with a
 * sign, not a space, because `trim` is used to strip the leading line break.
 */
const CAMEL = `
......#.......##.
.....###......###
....#####.....##.
....#ooo#.....#..
..###ooo###...#..
.####ooo####.##..
#.#############..
#.############...
..#..#...#..#....
..#..#...#..#....
..#..#...#..#....
..##.##..##.##...`;
const LIAR = `
.............####
............#o###
.....###....#####
....#####....##.+
...##ooo##...##..
...##.+.##..###..
..###...###.##...
..##.....##o##...
.###.....####....
.##.......##.....
###..............
##...............`;

const [PLACE, ROUND] = [21, 63];
/**
 * Wraps a camel's left column into −17 to 45, and at both ends the figure lies under the border
 * and is not woven. With homes 6, 27 and 48, the third starts at (65 % 63) − 17 = −15, out of
 * sight. After a walk of 21 it stands at 6, the first at 27 and the second at −15, so the places
 * are filled again.
 */
const walked = (home: number, on: number) => ((home + on + 17) % ROUND) - 17;

/**
 * Replaces just the four leg rows, 8 to 11, with two alternating lines; the body stays the same,
 * so switching figures moves nothing but the legs.
 */
const STEPPING = CAMEL.trim()
  .split('\n')
  .map((line, y) => (y > 7 ? ['...#.#.....#.#...', '....##.....##....'][y % 2]! : line));
const mirrored = (figure: string) =>
  figure
    .trim()
    .split('\n')
    .map(line => [...line.padEnd(17, '.')].reverse().join(''))
    .join('\n');

/**
 * Waypoints in knots, as column and row. The first five follow the resting snake from tail to
 * head: it is woven from column 27 and row 25, so its tail lies at 27, 36 and its head at 43, 27.
 * The crawling snake can therefore take over in almost the same pose.
 */
const HUNT = parsePathPoints(
  '27 36, 31 31, 35 35, 39 29, 43 27, 44 22, 25 22, 24 31, 14 31, 7 31, 7 16, 14 16, 35 16, 42 16, 42 46, 35 46, 14 46, 7 46, 7 61, 14 61, 35 61, 42 61, 42 76, 35 76, 14 76, 8 76',
);
/**
 * Distance along the route at each waypoint, starting with 0. The slice begins at the second
 * point, so index k names the point before it.
 */
const REACHES = HUNT.map((_, i) =>
  HUNT.slice(1, i + 1).reduce((sum, [x, y], k) => sum + Math.hypot(x - HUNT[k]![0], y - HUNT[k]![1]), 0),
);
/**
 * Distance to the fifth waypoint, about 23.7. It is both the head's starting place and the snake's
 * length before it has eaten.
 */
const LAIR = REACHES[4]!;

/**
 * Finds the segment that contains a distance and interpolates on it. For 10, the first reach not
 * below it is 12.06, so the segment starts at 6.40; the part is 3.60 / 5.66 = 0.64 and the point
 * is about 33.5, 33.5. A distance of 0 gives the first waypoint.
 */
function onHunt(far: number): readonly [number, number] {
  const i = Math.max(0, REACHES.findIndex(reach => reach >= far) - 1);
  const part = Math.min(1, Math.max(0, (far - REACHES[i]!) / (REACHES[i + 1]! - REACHES[i]!)));
  const [[x, y], [toX, toY]] = [HUNT[i]!, HUNT[i + 1]!];
  return [x + (toX - x) * part, y + (toY - y) * part];
}

/**
 * Distance at which the route passes the middle of a camel's place: columns 14 and 35 are the
 * homes 6 and 27 plus 8. These coordinates must match waypoints exactly, so moving a camel means
 * editing the route as well.
 */
const preyAt = (i: number) => {
  const [x, y] = [i % 2 ? 35 : 14, 16 + Math.floor(i / 2) * 15];
  return REACHES[HUNT.findIndex((one: Point) => one[0] === x && one[1] === y)]!;
};

function pattern(now: MovementProgress): string[][] {
  const { walk = 0, leave = 0, hop = 0, bolt = 0, eat = 0, crawl = 0, turn = 0, down = 0, time = 0, seconds = 0 } = now;
  const rug = Array.from({ length: ROWS }, (_, row) =>
    Array.from({ length: COLUMNS }, (_, column) => {
      const edge = Math.min(column, COLUMNS - 1 - column);
      if (edge === 0) return INDIGO;
      if (edge < 4) {
        // Makes wedges that narrow inwards: 7 rows deep at edge 1, 5 at edge 2 and 3 at edge 3.
        // Their colour changes at the middle row; in the one around row 8, rows 5 to 7 are cream
        // and 8 to 11 teal.
        const step = (row + 300) % 8;
        return Math.abs(step - 4) <= 4 - edge ? (row % 16 < 8 ? CREAM : TEAL) : MADDER;
      }
      return edge === 4 ? INDIGO : SAFFRON;
    }),
  );
  // Writes a figure into the rug in place. Rows outside the grid are skipped, and so are columns 0
  // to 4 and 45 to 49, which lets figures slide in and out behind the border without damaging it.
  const weave = (figure: string, left: number, top: number, colours: Record<string, string>) => {
    for (const [y, line] of figure.trim().split('\n').entries())
      for (const [x, sign] of [...line].entries()) {
        const [row, column] = [rug[top + y], left + x];
        if (row && colours[sign] && column > 4 && column < COLUMNS - 5) row[column] = colours[sign];
      }
  };
  const step = Math.floor(seconds * 6) % 2;
  const hunt = Math.max(eat, crawl * 0.5);
  const head = LAIR + hunt * (REACHES.at(-1)! - LAIR);
  const isHunting = hunt > 0.005;
  let eaten = 0;
  for (let i = 0; i < 15; i++) {
    const [row, column] = [Math.floor(i / 3), i % 3];
    const [home, top] = [6 + column * PLACE, 10 + row * 15];
    // Broken ground line under the two visible places. In the last row this is 70 + 13 = 83, the
    // final index of the grid, so figures cannot be set lower without adding rows.
    for (let x = 0; x < 17 && column < 2; x += 2) rug[top + 13]![home + x] = x % 4 ? TEAL : MADDER;
    // The second row belongs to the snake, which takes the middle place and leaves the third
    // empty. Once it hunts, the resting figure is left out and the route drawing further down
    // replaces it.
    if (row === 1 && column) {
      const isOff = bolt > 0.02;
      const rears = isOff && bolt < 0.98 ? step * 2 : 0;
      if (column === 1 && !isHunting)
        weave(isOff ? mirrored(LIAR) : LIAR, home - Math.round(bolt * 46), top - rears, {
          '#': BLOOD,
          o: CREAM,
          '+': BLOOD,
        });
      continue;
    }
    const place = row === 1 ? home : walked(home, Math.round(walk * PLACE));
    const left = place + Math.round(progressOfMovementStage(leave, row * 0.08, 0.6 + row * 0.08) * 50);
    // A camel disappears when the head is within 3 units of its middle. The test on `left` picks
    // the two visible places, and `eaten` later lengthens the snake.
    if (eat > 0 && Math.abs(left - 16) < 14 && head > preyAt(row * 2 + (left > 16 ? 1 : 0)) - 3) {
      eaten++;
      continue;
    }
    const isWalking = (walk > 0.01 && walk < 0.99) || (leave > 0.01 && leave < 0.99);
    const standing = isWalking && step ? STEPPING.join('\n') : CAMEL;
    // Rows change one after another: the first turns over at 0.1, the fifth at 0.74. The same
    // thresholds apply to turning round below.
    const figure = down > 0.1 + row * 0.16 ? standing.trim().split('\n').reverse().join('\n') : standing;
    const lively = time ? 2 * Math.max(0, Math.sin(time * 6 * Math.PI - i * 0.8)) ** 2 : 0;
    // Rounded because `weave` uses the row as an array index; a fraction would find no row and the
    // camel would vanish.
    const up = Math.round(3 * hop * Math.abs(Math.sin(seconds * 6 + i * 2)) + lively);
    weave(turn > 0.1 + row * 0.16 ? mirrored(figure) : figure, left, top - up, {
      '#': INDIGO,
      o: [CREAM, TEAL, MADDER][(row * 2 + column) % 3]!,
    });
  }
  if (isHunting) {
    const knot = (x: number, y: number, colour: string) => {
      const row = rug[Math.round(y)];
      if (row && x > 4.5 && x < COLUMNS - 5.5) row[Math.round(x)] = colour;
    };
    // The tail follows the head at the starting length plus 4 for each camel eaten. Half-unit
    // steps leave no holes, and the last 3 units are painted 5 knots wide, not 3, to form the
    // head.
    for (let far = Math.max(0, head - LAIR - eaten * 4); far <= head; far += 0.5) {
      const [x, y] = onHunt(far);
      const wide = far > head - 3 ? 2 : 1;
      for (let dx = -wide; dx <= wide; dx++)
        for (let dy = -wide; dy <= wide; dy++)
          knot(x + dx, y + dy, Math.floor(far / 3) % 4 || wide > 1 ? BLOOD : '#7A0A12');
    }
    const [[x, y], [nextX, nextY]] = [onHunt(head), onHunt(head + 1)];
    knot(x, y - 1, CREAM);
    if (step) for (const far of [3, 4]) knot(x + (nextX - x) * far, y + (nextY - y) * far, CREAM);
  }
  // Painted last so it stays whole: a camel in the top row can hop 5 knots, from row 10 to row 5,
  // and would otherwise cover part of the band.
  for (let x = 6; x < 44; x++) for (const y of [4, 6]) rug[y]![x] = (x + y) % 4 < 2 ? INDIGO : CREAM;
  return rug;
}

const sky = (seconds: number) =>
  path('M0 0H1000V1667H0Z', { fill: '#2A2358' }) +
  path(
    Array.from({ length: 30 }, (_, i) => circle((i * 617.7) % 1000, (i * i * 37.3) % 1180, 3 + (i % 3) * 2)).join(''),
    {
      fill: CREAM,
    },
  ) +
  path(circle(800, 230, 90), { fill: CREAM }) +
  [0, 1, 2, 3]
    .map(i => {
      // Clouds run from x 1200 down to −300. Their shapes reach from 170 left to 190 right of x,
      // so the jump back happens off the page at both ends.
      const x = 1200 - ((seconds * (180 + i * 60) + i * 400) % 1500);
      return path(`${circle(x, 1300 + i * 90, 170, 50)}${circle(x + 90, 1260 + i * 90, 100, 54)}`, {
        fill: '#6A5A9E',
        opacity: 0.7,
      });
    })
    .join('');

/**
 * Clips the carpet at the roll's middle and draws the roll over the cut. The root makes it thicken
 * quickly at first: at a quarter done, the edge is at 1290 and the roll is 40 + 60 = 100 thick.
 */
const rolled = (rug: string, done: number) => {
  const [edge, thick] = [1690 - 1600 * done, 40 + 120 * Math.sqrt(done)];
  return (
    group({ clip: `M0 -20H1000V${edge}H0Z` }, rug) +
    path(`M-20 ${edge - thick / 2}H1020V${edge + thick / 2}H-20Z`, { fill: '#C07A12' }) +
    path([0.15, 0.4, 0.7].map(part => `M-20 ${edge + thick * (part - 0.5)}H1020`).join(''), {
      stroke: INDIGO,
      strokeWidth: 7,
      strokeDasharray: '40 20',
    })
  );
};

export const drawSaffronClerkCover = (time = 0, now: MovementProgress = {}) => {
  const { fly = 0, billow = 0, roll = 0, seconds = 0 } = now;
  const random = createDrawingRandom(7);
  let [rows, tone] = ['', 0];
  const wave = (row: number) => 26 * Math.max(fly, billow) * Math.sin(row * 0.14 - seconds * 5);
  for (const [row, line] of pattern({ ...now, time }).entries()) {
    // Shade changes once per five rows, giving uneven bands of dye. The fixed seed and the fixed
    // number of draws keep the bands in place while the figures move.
    if (row % 5 === 0) tone = random.between(0, 0.14);
    // Joins a run of equal knots into one strip, which keeps the SVG small. The inner loop always
    // advances at least once, since a knot equals itself. Strips are half a unit taller than a row
    // so that no hairline shows between them.
    for (let from = 0, to = 0; from < COLUMNS; from = to) {
      while (to < COLUMNS && line[to] === line[from]) to++;
      const colour = mix(line[from]!, '#3A1408', tone);
      const left = Math.round(from * KNOT + wave(row));
      rows += path(`M${left} ${row * KNOT - 10}h${(to - from) * KNOT}v${KNOT + 0.5}h${(from - to) * KNOT}Z`, {
        fill: colour,
      });
    }
  }
  let weft = '';
  for (let row = 0; row < ROWS; row++) weft += `M${Math.round(wave(row))} ${row * KNOT - 10}h1000`;
  const rug = rows + path(weft, { fill: 'none', stroke: '#3A1408', strokeWidth: 3, opacity: 0.2 });
  const up = progressOfMovementStage(fly, 0, 0.6);
  // The sky and the brown floor are drawn only when a movement could bare what lies behind the
  // carpet. Rolling happens inside the flying transform, so a rolled carpet still tilts and lifts
  // as one piece.
  return wrapInSvg(
    1000,
    1667,
    fly > 0 && sky(seconds),
    roll + billow > 0 && path('M0 0H1000V1667H0Z', { fill: '#5A2A16' }),
    transformAroundPoint(roll > 0 ? rolled(rug, roll) : rug, [500, 830], {
      wide: 1 - 0.42 * up,
      tall: 1 - 0.66 * up,
      turn: -14 * up + 5 * up * Math.sin(seconds * 2),
      y: -120 * arc(progressOfMovementStage(fly, 0.3, 1)) + 40 * up * Math.sin(seconds * 2.6),
    }),
    markMovablePart('camel dromedary caravan animal hero', '', {
      does: {
        down: 'fall fell faint die lie sleep tumbl',
        turn: 'turn back round around',
        leave: 'leav away off escap flee disappear',
        walk: 'walk aliv wak go run mov march trot travel cross gallop parad step rid',
      },
      keeps: { hop: 'jump hop danc bounc kick nod stand spit' },
    }),
    markMovablePart('snake red serpent liar dragon worm', '', {
      does: {
        eat: 'eat swallow devour bit hunt attack gobbl gulp kill',
        crawl: 'slither sneak crawl slid wind com aliv wiggl wriggl danc swim',
        bolt: 'run break broke other out escap bolt mov turn go walk leav flee jump rebel',
      },
    }),
    markMovablePart('carpet rug tapestry pattern', '', {
      does: {
        roll: 'roll unravel fold curl',
        fly: 'fly fli flew lift ris tak float soar hover',
        billow: 'shak wav flutter mov rippl blow danc',
      },
    }),
  );
};
