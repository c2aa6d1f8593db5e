/*
 * Draws a calendar-like page with large figures, an apple hanging from a rope, and two rows of
 * moons. Small helpers each turn the movement amounts into one piece of markup or a set of
 * offsets, and the cover function nests them. Rope, apple and knot share one swing, while the
 * apple, the knot and the torn lower rope also share one fall, so they stay together after the
 * break. The paper wear comes from a seeded random source and is the same on each redraw.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { type BrushPath, brushStrokePath, circle, parseBrushPath, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const [INK, RED] = ['#1E1A18', '#B8281C'];

/**
 * The figures stand on y 0, rise to about 304 and centre near x 0, so one can replace another
 * without a jump.
 */
const one = 'M-70 0V-18L-34 -26V-240L-76 -222V-242L20 -304H34V-26L70 -18V0Z';
const two =
  'M-96 0V-40C-40 -110 34 -150 34 -222C34 -262 18 -284 -8 -284C-30 -284 -42 -272 -44 -258C-20 -258 -10 -242 -12 -226C-14 -206 -32 -196 -52 -198C-78 -200 -90 -220 -86 -246C-80 -284 -44 -304 4 -304C66 -304 104 -272 104 -220C104 -156 44 -122 -20 -72H60C80 -72 84 -86 88 -106H106L98 0Z';
/**
 * The second outline is the hole in the figure, which turning cuts out with the evenodd rule.
 */
const four = 'M-4 0V-18L24 -26V-74H-110V-96L50 -304H88V-96H120V-74H88V-26L116 -18V0ZM24 -96V-226L-76 -96Z';
/**
 * Built from overlapping strokes and balls. The evenodd rule would punch holes where they overlap,
 * so this figure and five keep the default rule.
 */
const three =
  brushStrokePath(parseBrushPath('-58 -236 28, -34 -284 16, 8 -294 18, 50 -230 62, 22 -174 18, -18 -158 12')) +
  brushStrokePath(parseBrushPath('-18 -160 12, 40 -146 20, 66 -82 68, 16 -10 18, -40 -12 16, -72 -58 30')) +
  circle(-56, -230, 27) +
  circle(-62, -64, 30);
const five =
  'M-66 -304H82L72 -252H-52Z' +
  brushStrokePath(parseBrushPath('-60 -290 14, -64 -220 13, -66 -150 14')) +
  brushStrokePath(
    parseBrushPath('-66 -150 14, -16 -184 20, 40 -170 30, 68 -92 70, 18 -10 18, -40 -12 16, -70 -58 30'),
  ) +
  circle(-60, -62, 30);
const FIGURES = { 1: one, 2: two, 3: three, 4: four, 5: five };
type Figure = keyof typeof FIGURES;

/**
 * Flips through the list like a split-flap display; done must stay between 0 and 1 or the lookup
 * runs off the list.
 */
function turning(all: readonly Figure[], done: number): string {
  // Whole numbers show a figure at full height and halves are the thin moments at which it is
  // swapped. With four figures, done 0.5 gives 1.5: the height is at its floor of 0.03 and
  // rounding has just moved on to the third figure.
  const at = done * (all.length - 1);
  const figure = all[Math.round(at)]!;
  return transformAroundPoint(
    path(FIGURES[figure], { fill: INK, fillRule: figure === 4 ? 'evenodd' : undefined }),
    [0, -150],
    {
      tall: Math.max(0.03, Math.abs(Math.cos(Math.PI * at))),
      wide: 1,
    },
  );
}
/**
 * If several amounts are set, count wins over next, and next over back. With none set the second
 * figure is a 4.
 */
const dateAt = ({ back = 0, next = 0, count = 0 }: MovementProgress) =>
  place(path(one, { fill: INK }), { x: -96 }) +
  place(count ? turning([4, 3, 2, 1], count) : next ? turning([4, 5], next) : turning([4, 3], back), { x: 70 });

const ROPE = 716;

/**
 * Lays slanted strokes every 17 units along each piece of the spine, set across it by its normal.
 * A vertical piece 220 long gets 13, each dropping 14 from left to right. Two equal points would
 * divide by zero, but the inner loop then doesn't run, so nothing of it reaches the path.
 */
function rope(spine: BrushPath): string {
  let strands = '';
  for (let i = 0; i < spine.length - 1; i++) {
    const [[x1, y1, w], [x2, y2]] = [spine[i]!, spine[i + 1]!];
    const far = Math.hypot(x2 - x1, y2 - y1);
    const [ux, uy] = [(x2 - x1) / far, (y2 - y1) / far];
    for (let at = 0; at < far; at += 17) {
      const [x, y] = [x1 + ux * at, y1 + uy * at];
      strands += `M${x - uy * w * 0.46 - ux * 7} ${y + ux * w * 0.46 - uy * 7}L${x + uy * w * 0.46 + ux * 7} ${y - ux * w * 0.46 + uy * 7}`;
    }
  }
  return (
    path(brushStrokePath(spine), { fill: RED }) + path(strands, { fill: 'none', stroke: '#F2E4C8', strokeWidth: 4.5 })
  );
}

function hanging({ swing = 0, snap: torn = 0, away = 0, seconds = 0 }: MovementProgress, time: number) {
  // Rolling away includes the fall: its first half plays the snap, unless a snap of its own is
  // already further on.
  const snap = Math.max(torn, progressOfMovementStage(away, 0, 0.5));
  // Squared so that the fall gathers speed.
  const fall = progressOfMovementStage(snap, 0.3, 0.62) ** 2;
  const hop = 46 * arc(progressOfMovementStage(snap, 0.62, 0.8));
  // The swing fades out with the fall, otherwise the apple would keep swaying after landing. The
  // drop of 118 takes its underside from about 876 to 994, just above the printed rule at 1010.
  // The small idle sway runs on time and not on seconds.
  return {
    rope: { turn: (16 * swing * Math.sin(seconds * 2.5) + 3 * Math.sin(time * 4 * Math.PI)) * (1 - fall) },
    apple: {
      x: -900 * progressOfMovementStage(away, 0.45, 1),
      y: 118 * fall - hop,
      turn: 16 * progressOfMovementStage(snap, 0.62, 1),
    },
  };
}

/**
 * Centre and radius of each bite in the apple's own units, taken in list order.
 */
const BITES = [
  [-172, -26, 78],
  [-156, 76, 74],
  [-110, -96, 54],
  [-84, 150, 60],
  [116, 128, 72],
  [98, -96, 56],
  [-108, 20, 52],
  [118, 20, 44],
] as const;

function eaten({ bite = 0, eat = 0, rot = 0, heal = 0, burst = 0 }: MovementProgress) {
  // Counts bites with fractions: bite goes up to 2, eat through the whole list, and the larger one
  // applies.
  const bites = Math.max(
    progressOfMovementStage(bite, 0.2, 0.9) * 2,
    progressOfMovementStage(eat, 0.05, 0.95) * BITES.length,
  );
  const last = bites % 1;
  // Healing lays a mirrored body over the right side, where the drawn notch is, using the unbroken
  // left edge to fill it. Rot shrinks the apple towards the top of its stalk, so it still hangs
  // from the same point.
  const apple = transformAroundPoint(
    RIPE +
      (heal > 0
        ? group(
            { clip: 'M60 -108H220V100H60Z' },
            transformAroundPoint(path(BODY, { fill: RED }), [0, 0], {
              wide: -1,
              tall: 1,
              opacity: progressOfMovementStage(heal, 0.1, 0.8),
            }),
          )
        : '') +
      (rot > 0 ? path(BODY, { fill: '#4A2A12', opacity: 0.75 * rot }) : ''),
    [0, -190],
    { wide: 1 - 0.2 * rot, tall: 1 - 0.12 * rot },
  );
  // Bursting returns early and so overrides bites. The apple swells until 0.4 and disappears at
  // 0.42, just after the pieces start, which hides the switch.
  if (burst > 0)
    return (
      transformAroundPoint(apple, [0, 40], {
        wide: 1 + 0.25 * progressOfMovementStage(burst, 0, 0.4),
        opacity: burst < 0.42 ? 1 : 0,
      }) +
      drawFlungPieces([0, 40], progressOfMovementStage(burst, 0.4, 1), {
        count: 34,
        colours: [RED, '#F2E4C8', RED],
        size: 26,
        far: 620,
        up: 480,
      })
    );
  if (!bites) return apple;
  const gone = BITES.slice(0, Math.ceil(bites)).flatMap(([x, y, r], i) => {
    // A bite opens fully within the first fifth of its turn: at 2.1 bites the third one has half
    // its size, at 2.2 all of it.
    const size = Math.min(1, (bites - i) * 5);
    return [0, 1, 2].map(k => circle(x, y + (k - 1) * r * 0.8, r * size, r * 0.62 * size));
  });
  // White keeps and black removes, so overlapping bites simply merge.
  const mask = path('M-400 -400H400V400H-400Z', { fill: '#FFFFFF' }) + path(gone.join(''), { fill: '#000000' });
  // At 8 bites the floor would point past the end of the list, so it is capped at the last one.
  const [x, y] = BITES[Math.min(BITES.length - 1, Math.floor(bites))]!;
  return (
    transformAroundPoint(group({ mask }, apple), [0, 0], { x: 12 * arc(last * 4), turn: 5 * arc(last * 4) }) +
    drawFlungPieces([x, y], last * 1.4, { count: 6, far: 130, up: 60, colours: [RED, '#F2E4C8'], size: 9 })
  );
}

function worm({ worm: out = 0, seconds = 0 }: MovementProgress): string {
  if (out <= 0) return '';
  const [long, nod] = [190 * progressOfMovementStage(out, 0, 0.7), 16 * Math.sin(seconds * 5)];
  // The nod enters the second point and the tip with opposite signs, so the body bends rather than
  // shifting as a whole. Fully out, the tip is at x -260; head and eyes are placed from that last
  // point.
  const spine = parseBrushPath(
    `-70 20 34, ${-70 - long * 0.5} ${10 - nod} 36, ${-70 - long * 0.8} ${-20 - long * 0.2} 36, ${-70 - long} ${-30 - long * 0.4 + nod} 34`,
  );
  const [x, y] = spine.at(-1)!;
  return (
    path(circle(-70, 20, 30, 26), { fill: INK }) +
    path(brushStrokePath(spine), { fill: '#6E8A3A' }) +
    path(circle(x, y, 27), { fill: '#6E8A3A' }) +
    path(circle(x - 8, y - 6, 6) + circle(x + 12, y - 6, 6), { fill: INK })
  );
}

/**
 * RIPE reads this while the module loads, so it must be declared first. The functions above may
 * use both, because they run only when a cover is drawn.
 */
const BODY =
  'M0 -96C-60 -140 -176 -110 -180 10C-182 110 -110 196 -56 196C-30 196 -20 184 0 184C20 184 30 196 56 196C100 196 150 140 170 70C140 84 112 70 110 44C84 40 76 10 92 -10C78 -32 96 -62 122 -58C124 -74 130 -86 138 -94C100 -126 40 -122 0 -96Z';
const RIPE = group(
  {},
  path(BODY, { fill: RED }),
  path('M170 70C140 84 112 70 110 44C84 40 76 10 92 -10C78 -32 96 -62 122 -58C124 -74 130 -86 138 -94', {
    fill: 'none',
    stroke: '#F2E4C8',
    strokeWidth: 17,
    strokeLinejoin: 'round',
  }),
  path('M-140 -20C-140 -60 -116 -84 -90 -90M-144 20V36', {
    fill: 'none',
    stroke: '#F2E4C8',
    strokeWidth: 13,
    strokeLinecap: 'round',
  }),
  path('M0 -92C-8 -130 -4 -160 0 -190', { fill: 'none', stroke: INK, strokeWidth: 15, strokeLinecap: 'round' }),
  path('M6 -130C30 -190 90 -196 130 -176C110 -130 60 -112 6 -130Z', { fill: INK }),
);

function night(i: number, { wane = 0, cycle = 0, full = 0, roll = 0 }: MovementProgress): string {
  // Six moons in the upper row and five below, shifted 70 to the right. The offset runs from -85
  // to 85, and moon 5 gets 0, which is a full disc.
  const [x, y, turn] = [(i < 6 ? 150 : 220) + (i % 6) * 140, i < 6 ? 1200 : 1380, (i - 5) * 17];
  const own = progressOfMovementStage(Math.max(wane, cycle), i * 0.065, i * 0.065 + 0.33);
  // The light disc slides behind a round window of radius 44, so its offset sets the phase. Waning
  // first brings it to the centre and then moves it out by 93, more than the 88 needed to clear
  // the window: moon 0 goes from -85 through 0 to 93. Full stops at the centre.
  const aside =
    turn *
      (1 - Math.max(progressOfMovementStage(full, i * 0.06, i * 0.06 + 0.35), progressOfMovementStage(own, 0, 0.4))) +
    93 * progressOfMovementStage(own, 0.4, 1);
  return transformAroundPoint(
    path(circle(x, y, 48), { fill: INK }) +
      group({ clip: circle(x, y, 44) }, path(circle(x + aside, y, 44), { fill: '#EBD9B2' })),
    [x, y],
    { turn: 360 * roll, y: -40 * arc(progressOfMovementStage(roll, i * 0.05, i * 0.05 + 0.45)) },
  );
}

export const drawNoSuchMondayCover = (time = 0, now: MovementProgress = {}) => {
  const random = createDrawingRandom(23);
  let worn = '';
  // The fourth power keeps most specks tiny: a draw of 0.5 gives a radius of about 1, and only
  // draws near 1 approach 5.7.
  for (let i = 0; i < 900; i++)
    worn += circle(random.between(0, 1000), random.between(0, 1667), random.next() ** 4 * 5 + 0.7);
  const rule = (y: number, wide: number) => path(`M60 ${y}H940V${y + wide}H60Z`, { fill: INK });
  const at = hanging(now, time);
  // Must match the same calculation in hanging, or the rope would part at a different moment from
  // the apple's fall.
  const snap = Math.max(now.snap ?? 0, progressOfMovementStage(now.away ?? 0, 0, 0.5));
  // The rope parts between 0.24 and 0.28, just before the fall begins at 0.3. Any value above 0
  // switches to the two-piece rope.
  const torn = progressOfMovementStage(snap, 0.24, 0.28);
  const knot = Array.from({ length: 4 }, (_, i) => {
    const y = 392 + i * 22;
    return path(
      smooth([
        [ROPE - 36, y - 8],
        [ROPE, y + 4],
        [ROPE + 36, y - 8],
        [ROPE + 38, y + 9],
        [ROPE, y + 23],
        [ROPE - 38, y + 9],
      ]),
      { fill: RED, stroke: '#F2E4C8', strokeWidth: 4 },
    );
  }).join('');
  // The pivot lies above the page, so the rope seems to hang from beyond its edge.
  const hung = (drawing: string) => transformAroundPoint(drawing, [ROPE, -20], at.rope);
  const rolled = { turn: -560 * progressOfMovementStage(now.away ?? 0, 0.45, 1) };
  // The spin comes first, around the apple's own centre, and the fall and roll are applied outside
  // it. In the reverse order the apple would circle a point it had already left.
  const fallen = (drawing: string) =>
    transformAroundPoint(transformAroundPoint(drawing, [ROPE, 660], rolled), [ROPE, 860], at.apple);
  // The upper rope end only swings, while the lower one is also wrapped in the fall and leaves
  // with the apple. The knot is painted after the apple so that it lies over the stalk. The specks
  // come last, in a paper tone, and wear away the print beneath them.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: radialGradientFill(['#F6EAD0', '#EEDDB8', '#CDB482'], 500, 560, 1200) }),
    rule(60, 16) + rule(86, 5),
    markMovablePart(
      'clock number date time hour digit day calendar fourteen figure minute',
      place(path(two, { fill: INK }), { x: 250, y: 548, scale: 1.12 }) +
        place(dateAt(now), { x: 284, y: 930, scale: 1.12 }),
      {
        does: {
          back: 'back revers rewind',
          count: 'count down run spin',
          next: 'chang go next forward turn tick flip switch mov pass',
        },
      },
    ),
    hung(
      rope(
        torn
          ? [
              [ROPE, -20, 32],
              [ROPE + 26 * arc(snap * 3), 110, 32],
              [ROPE - 30 * arc(snap * 3), 220 - 40 * torn, 34],
            ]
          : [
              [ROPE, -20, 32],
              [ROPE, 200, 32],
              [ROPE, 400, 32],
            ],
      ),
    ),
    torn
      ? hung(
          fallen(
            transformAroundPoint(
              rope([
                [ROPE, 250, 34],
                [ROPE, 330, 32],
                [ROPE, 400, 32],
              ]),
              [ROPE, 420],
              { turn: 100 * progressOfMovementStage(snap, 0.5, 0.8) },
            ),
          ),
        )
      : '',
    hung(
      fallen(
        markMovablePart('apple fruit', place(eaten(now) + worm(now), { x: ROPE, y: 660, scale: 1.1 }), {
          does: {
            burst: 'explod burst smash pop squash',
            heal: 'back heal whole restor regrow',
            rot: 'rot wither shriv mould mold brown die',
            eat: 'eat eaten devour core consum finish',
            bite: 'bit chew munch nibbl tak gnaw',
            away: 'roll',
            snap: 'fall fell drop land',
            swing: 'swing sway pendul dangl mov rock hang wobbl danc spin',
          },
        }),
      ),
    ),
    hung(fallen(knot)),
    markMovablePart('rope string cord noose', '', {
      does: {
        snap: 'snap break broke cut tear tore torn rip burn fray giv',
        swing: 'swing sway mov dangl wobbl',
      },
    }),
    markMovablePart('worm caterpillar maggot', '', {
      does: { worm: 'com look crawl peek eat appear pok pop stick wav say emerg live' },
    }),
    rule(1010, 5) + rule(1026, 16),
    markMovablePart('moon phase circle', Array.from({ length: 11 }, (_, i) => night(i, now)).join(''), {
      does: {
        wane: 'dark wan new disappear vanish eclips',
        full: 'full fill light glow wax bright shin',
        cycle: 'go chang phase mov cycl turn',
        roll: 'roll spin jump danc bounc rotat',
      },
    }),
    rule(1540, 16) + rule(1566, 5),
    path(worn, { fill: '#F0E2C2', opacity: 0.75 }),
  );
};
