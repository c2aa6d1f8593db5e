/*
 * Builds a cover as one SVG string: four masked knives in front of a height chart, with a diamond
 * lying before them. Progress numbers keyed by movement name come in, and the cover function turns
 * them into positions on each call, keeping nothing between calls. It works out where the thieves
 * stand first, then draws figures, shadows and diamond from that one result, so a stolen stone
 * stays with its thief. Darkness and the glowing eyes come late in the list because they must
 * cover what was painted before.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, busy, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { circle, sparkPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';

export const [WALL, RULE, STEEL, GLINT, INK, WHITE, RED] = [
  '#E9DCC6',
  '#B8A68C',
  '#AEBBC6',
  '#E6EEF2',
  '#1C1420',
  '#FFFDF4',
  '#8E1230',
];
/**
 * The knife drawings have their feet at y 0 and grow upward into negative y, so placing one at
 * FLOOR stands it on this line. The chart counts from here too: rule 1 lies at 1080 - 130 = 950
 * and rule 8 at 40.
 */
const FLOOR = 1080;

export type EyesInMask = [aside: number, down?: number, size?: number, shut?: number, raised?: number];

/**
 * Here wide is half the mask's width. The whites keep a tenth of their height when fully shut,
 * leaving a slit. Pupils go once shut passes 0.6, where the white's half height falls below 0.08
 * of wide while a pupil's radius is 0.11, so it would stick out.
 */
const mask = (wide: number, [at, down = 0, scale = 1, shut = 0, raised = 0]: EyesInMask) =>
  place(
    path(
      `M${-wide} -20C${-wide * 0.5} -34 ${wide * 0.5} -34 ${wide} -20C${wide} 14 ${wide * 0.4} 30 0 10C${-wide * 0.4} 30 ${-wide} 14 ${-wide} -20Z`,
      { fill: INK },
    ) +
      [-1, 1]
        .map(
          side =>
            path(circle(side * wide * 0.48, -6, wide * 0.27, wide * 0.2 * Math.max(0.1, 1 - shut)), { fill: WHITE }) +
            (shut > 0.6 ? '' : path(circle(side * wide * 0.48 + at, -6 + down, wide * 0.11), { fill: INK })),
        )
        .join(''),
    { scale, y: -34 * raised },
  );

const blade = (d: string, glint: string) => path(d, { fill: STEEL }) + path(glint, { fill: GLINT });

export const drawSabineKnife = (gaze: EyesInMask = [10]) =>
  group(
    {},
    blade('M-44 -300V-780C-44 -860 -10 -900 44 -930V-300Z', 'M20 -300V-880L44 -930V-300Z'),
    place(mask(46, gaze), { y: -640 }),
    path(
      'M-46 -420C-70 -330 -52 -260 -58 -210C-80 -120 -110 -60 -120 0H120C110 -60 80 -120 58 -210C52 -260 70 -330 46 -420Q0 -360 -46 -420Z',
      { fill: RED },
    ),
    path('M-20 -372C-30 -240 -50 -110 -60 0H-20C-12 -120 -4 -250 -20 -372Z', { fill: '#C2284A' }),
    path([-34, -18, 0, 18, 34].map(x => circle(x, -446 + (34 - Math.abs(x)) * 0.7, 9)).join(''), { fill: WHITE }),
  );
/**
 * The hole in the blade is a disc in the wall colour, so it only looks pierced while the wall is
 * behind it.
 */
export const drawCleaver = (gaze: EyesInMask = [15]) =>
  group(
    {},
    blade('M-92 -290V-740H92V-290Z', 'M64 -290V-740H92V-290Z'),
    path(circle(-58, -700, 15), { fill: WALL }),
    place(mask(70, gaze), { y: -590 }),
    path('M-100 -420C-120 -300 -110 -120 -104 -40H104C110 -120 120 -300 100 -420L0 -330Z', { fill: '#1E5A48' }),
    path('M-34 -392L0 -330L34 -392L20 -230H-20Z', { fill: WHITE }),
    path('M-38 -352L0 -330L-38 -308ZM38 -352L0 -330L38 -308Z', { fill: INK }),
    path('M-64 -40H-18V0H-70ZM18 -40H64L70 0H18Z', { fill: INK }),
  );
export const drawDagger = (gaze: EyesInMask = [-11]) =>
  group(
    {},
    blade('M-46 -300V-700L0 -850L46 -700V-300Z', 'M0 -300V-850L46 -700V-300Z'),
    place(mask(46, gaze), { y: -610 }),
    path(
      'M-46 -470L-104 -520L-96 -400C-110 -260 -120 -120 -112 0H112C120 -120 110 -260 96 -400L104 -520L46 -470L0 -380Z',
      { fill: '#4A2A80' },
    ),
    path('M0 -380L-22 0H22Z', { fill: '#2E1656' }),
    path(circle(0, -378, 15), { fill: '#F2B632' }),
  );
export const drawSmallKnife = (gaze: EyesInMask = [9]) =>
  group(
    {},
    blade('M-36 -200V-470C-36 -540 0 -570 36 -580V-200Z', 'M14 -200V-560L36 -580V-200Z'),
    place(mask(40, gaze), { y: -410 }),
    path('M-60 -290C-76 -210 -70 -110 -66 -50H66C70 -110 76 -210 60 -290C30 -260 -30 -260 -60 -290Z', {
      fill: '#1F4A9A',
    }),
    path('M-36 -50H-8V0H-40ZM8 -50H36L40 0H8Z', { fill: INK }),
    path('M-46 -556C-30 -610 40 -630 52 -574L78 -562V-550H-46Z', { fill: '#1F4A9A' }),
  );

export const diamondDrawing = group(
  {},
  path('M-70 -40L-40 -76H40L70 -40L0 40Z', { fill: '#BFF2FF' }),
  path('M-70 -40H70L0 40Z', { fill: '#7AD8F2' }),
  path('M-26 -40L0 -76L26 -40L0 40Z', { fill: WHITE }),
);

/**
 * The position in this list is the thief's identity: it picks the steal0 to steal3 and run0 to
 * run3 keys and the matching eye height in the dark. It is also the paint order, later entries
 * lying on top. Reordering means changing those together.
 */
const SUSPECTS = [
  { names: 'dagger man purple cape cloak', draw: drawDagger, x: 640, gaze: -11 },
  { names: 'cleaver man green butcher fat', draw: drawCleaver, x: 396, gaze: 15 },
  { names: 'woman tall red sabine lady left', draw: drawSabineKnife, x: 150, gaze: 10 },
  { names: 'child small short little blue kid boy right', draw: drawSmallKnife, x: 858, gaze: 9 },
] as const;
const ALL = 'knife blade suspect thief everybody everyone four other hero mask eye';

/**
 * Returns offsets from the thief's resting place, not page positions, plus has, the share of the
 * diamond's trip into the thief's hand.
 */
function thiefAt(i: number, now: MovementProgress) {
  const { seconds = 0 } = now;
  const [steal, run] = [now[`steal${i}`] ?? 0, now[`run${i}`] ?? 0];
  const { x } = SUSPECTS[i]!;
  // The power of 1.5 makes the escape start slowly and gather speed.
  const [there, gone] = [progressOfMovementStage(steal, 0.05, 0.55), progressOfMovementStage(run, 0.1, 1) ** 1.5];
  const isMoving = (there > 0 && there < 1) || (gone > 0 && gone < 1);
  const step = isMoving ? Math.sin(seconds * 13) : 0;
  const side = x < 500 ? -1 : 1;
  // Thieves left of 500 stop at 380 and the others at 620, so the cleaver moves 380 - 396 = -16
  // and the small knife 620 - 858 = -238. Running then adds 1000 outward, past the page edge. The
  // term limited to run below 0.17 is a short lean the other way before the dash.
  return {
    x: (500 + side * 120 - x) * there + side * 1000 * gone,
    y: 190 * there - 34 * Math.abs(step),
    turn: 7 * step + 8 * side * arc(gone) - 10 * side * arc(run * 6) * (run < 0.17 ? 1 : 0),
    has: progressOfMovementStage(steal, 0.5, 0.8),
  };
}

export const drawVelvetKnivesCover = (_ = 0, now: MovementProgress = {}) => {
  const { blink = 0, look = 0, up = 0, dance = 0, dark = 0, gone = 0, sparkle = 0, seconds = 0 } = now;
  const rules = Array.from({ length: 8 }, (_, i) => {
    const y = FLOOR - 130 * (i + 1);
    const { drawing } = drawLettering(`${i + 1}`, RULE, { weight: 6 });
    return (
      path(`M0 ${y}H1000`, { stroke: RULE, strokeWidth: i % 2 ? 5 : 11 }) +
      place(drawing, { x: 24, y: y + 18, scale: 1.1 })
    );
  });
  // Darkness starts lifting only when gone reaches 0.35, while the diamond is dropped past 0.25,
  // so in the dark its disappearance goes unseen.
  const night = progressOfMovementStage(dark, 0.1, 0.16) * (1 - progressOfMovementStage(gone, 0.35, 0.42));
  const dancing = busy(dance);
  const thieves = SUSPECTS.map((_, i) => thiefAt(i, now));
  const figures = SUSPECTS.map(({ names, draw, x, gaze }, i) => {
    // The has share is taken out because the rest is spread into the transform, which needs just
    // x, y and turn.
    const { has: _has, ...way } = thieves[i]!;
    const beat = Math.sin(seconds * 5 + i * 1.6) * dancing;
    // The cosine carries the gaze from its resting side through the middle to the opposite side:
    // 15 becomes 0 at look 0.5 and -15 at look 1. Looking up fades the sideways part out while
    // raising pupils and mask.
    const drawing = draw([gaze * (1 - up) * Math.cos(look * Math.PI), -9 * up, 1, blink, up]);
    return markMovablePart(
      `${names} ${ALL}`,
      transformAroundPoint(place(drawing, { x, y: FLOOR }), [x, FLOOR], {
        ...way,
        y: way.y - 60 * Math.abs(beat),
        turn: way.turn + 8 * beat + (i % 2 ? 2 : -2) * up,
      }),
      {
        keeps: { blink: 'blink wink' },
        does: {
          up: 'ceiling up whistl innocent',
          [`steal${i}`]: 'steal tak grab snatch rob pick lift nick get',
          [`run${i}`]: 'run flee escap leav away hurr sneak walk go',
          dance: 'danc jump party fight shak',
          look: 'look glanc stare turn watch',
        },
      },
    );
  });
  // With several steals under way, the first in list order gets the diamond. With none, the index
  // is -1 and the fallbacks below leave the stone where it lies.
  const holder = thieves.findIndex(({ has }) => has > 0);
  const { has = 0, ...held } = thieves[holder] ?? { x: 0, y: 0, turn: 0 };
  // The hand includes the running offset, so the diamond leaves with its thief. For the cleaver at
  // the end of a steal it is 396 - 16 = 380, moving the stone 120 to the left.
  const hand = holder < 0 ? 500 : SUSPECTS[holder]!.x + held.x;
  // Negative sine values are cut to 0, so a glint is absent for half its cycle, and the 1.6 phase
  // step keeps the four from flashing together.
  const glints = [0, 1, 2, 3].map(i =>
    path(
      sparkPath(
        [430, 570, 500, 540][i]!,
        [1150, 1180, 1110, 1250][i]!,
        60 * Math.max(0, Math.sin(seconds * 5 + i * 1.6)),
        0.14,
      ),
      {
        fill: WHITE,
      },
    ),
  );
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: WALL }),
    rules.join(''),
    path(`M0 ${FLOOR - 40}H1000V1667H0Z`, { fill: '#5E1430' }),
    path(circle(500, 1250, 250, 62), { fill: '#A8304E' }),
    path(circle(500, 1262, 70, 12), { fill: '#5E1430' }),
    path(
      SUSPECTS.map(({ x }, i) => circle(x + thieves[i]!.x, FLOOR + 4 + Math.max(0, thieves[i]!.y), 122, 20)).join(''),
      {
        fill: '#35081A',
      },
    ),
    figures.join(''),
    markMovablePart(
      'diamond jewel gem stone',
      gone > 0.25
        ? ''
        : transformAroundPoint(place(diamondDrawing, { x: 500, y: 1216, scale: 1.16 }), [500, 1216], {
            x: (hand - 500) * has,
            y: (held.y - 360) * has - 120 * arc(has),
          }) + (sparkle > 0 ? glints.join('') : ''),
      {
        keeps: { sparkle: 'sparkl glitter shin glow glint twinkl gleam' },
        does: { gone: 'gone disappear vanish missing stolen' },
      },
    ),
    night > 0 && path('M0 0H1000V1667H0Z', { fill: '#08050E', opacity: 0.985 * night }),
    night > 0.9 &&
      SUSPECTS.map(({ x }, i) => {
        // These heights repeat each drawing's mask position less 6 for the eye centre, in list
        // order: the cleaver's mask at -590 gives -596. Moving a mask means changing its number
        // here.
        const y = FLOOR + [-616, -596, -646, -416][i]!;
        // The eyes vanish for the first 0.16 of each 1.3 seconds, which reads as a blink.
        return seconds % 1.3 > 0.16 ? path(circle(x - 22, y, 11, 8) + circle(x + 22, y, 11, 8), { fill: WHITE }) : '';
      }).join(''),
    markMovablePart('light lamp electricity', '', { does: { dark: 'out off dark go flicker' } }),
  );
};
