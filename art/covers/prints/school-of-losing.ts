/*
 * Draws a flower stem that is also a sword, standing in a vase. `bladeAt` bends one list of brush
 * points according to `now`, and the result feeds the shadow, the steel, its shaded side and the
 * blossom, so these stay together. Stem, leaves and hand share one further transform for being
 * pulled out or tipping over with the broken vase. A watering can, a falling petal and a shift of
 * the whole scene are timed by the same progress values.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawShards,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { type BrushPath, box, brushStrokePath, circle, parseBrushPath, parsePathPoints } from '../../lib/path';
import { fill, gradientFillBetween, path, place, wrapInSvg } from '../../lib/svg';
import { drawHand } from './grip';

const [RED, WINE, GOLD, STEEL, LEAF, WHITE] = ['#D6223E', '#6E0A22', '#F2B83A', '#E2EAF4', '#2E8A62', '#FFFFFF'];

/**
 * Points from hilt to tip, as x, y and width. `bladeAt` pairs them by index with the wilted list,
 * so both need the same 11 entries, and the first point is the same in both to hold the base
 * still.
 */
const BLADE: BrushPath = [
  [400, 760, 124],
  [394, 640, 124],
  [390, 500, 122],
  [402, 370, 119],
  [456, 256, 116],
  [566, 200, 113],
  [682, 238, 110],
  [752, 344, 107],
  [778, 460, 102],
  [784, 560, 94],
  [782, 710, 1],
];

/**
 * Drawn with the base of the leaf at the origin, so `turn` and `scale` leave the point where it
 * joins the stem in place.
 */
const leaf = (x: number, y: number, turn: number, scale: number) =>
  place(
    fill('M0 0C40 -90 150 -120 270 -60C220 30 100 60 0 0Z', LEAF) +
      path('M8 -4C90 -40 170 -58 250 -58', { fill: 'none', stroke: '#1A6046', strokeWidth: 9, strokeLinecap: 'round' }),
    { x, y, turn, scale },
  );

const WILTED: BrushPath = parseBrushPath(
  '400 760 124, 392 650 124, 396 540 122, 430 446 119, 506 396 116, 596 420 113, 656 510 110, 692 640 107, 716 790 102, 736 950 94, 748 1120 1',
);

/**
 * Blends each point from the resting curve towards the wilted one, then towards a straight line,
 * and adds the swing last. As straightening starts from the already wilted position, a full
 * `stand` overrides `wilt`.
 */
function bladeAt({ stand = 0, water = 0, wilt = 0, sway = 0, cut = 0, seconds = 0 }: MovementProgress): BrushPath {
  return BLADE.map(([x, y, wide], i) => {
    // Straightening travels from base to tip: point 0 is done at 0.55, while point 10 runs from
    // 0.35 to 1. Water acts only in its second half, after the can has begun to pour. The `|| 0`
    // turns NaN into 0 so that it cannot reach the coordinates.
    const up =
      easeWithOvershoot(
        progressOfMovementStage(Math.max(stand, progressOfMovementStage(water, 0.5, 1)), i * 0.035, 0.55 + i * 0.045),
      ) || 0;
    // Wilting runs the other way: the tip sinks over 0.12 to 0.8, the base over 0.32 to 1. The 10
    // is the last index of the blade.
    const down = progressOfMovementStage(wilt, 0.12 + (10 - i) * 0.02, 0.8 + (10 - i) * 0.02);
    const [lowX, lowY] = WILTED[i]!;
    const [overX, overY] = [x + (lowX - x) * down, y + (lowY - y) * down];
    // Grows with the distance from the hilt, where it is 0. At the tip 10 ** 1.5 is about 31.6, so
    // full sway moves it 158 units each way.
    const swing = i ** 1.5 * (5 * sway * Math.sin(seconds * 3.2 - i * 0.2) + 9 * cut * Math.sin(seconds * 9));
    // The straight pose is the line x = 400 with points 74 apart, which puts the tip at 760 − 740
    // = 20. The last term in y lifts the stem briefly at the start of wilting, before it sinks.
    return [
      overX + (400 - overX) * up + swing,
      overY + (760 - 74 * i - overY) * up - 14 * i * arc(progressOfMovementStage(wilt, 0, 0.2)),
      wide,
    ];
  });
}

/**
 * Gives a vector at right angles to the blade and a quarter long, taken from the points on either
 * side; at the ends the point itself stands in for the missing neighbour. At the hilt it is about
 * 0.25, −0.01, so with a width of 124 the shaded strip moves 31 to the right. Being half as wide
 * as the blade, the strip darkens one side of it.
 */
const ridge = (blade: BrushPath, i: number) => {
  const [[x0, y0], [x1, y1]] = [blade[Math.max(0, i - 1)]!, blade[Math.min(blade.length - 1, i + 1)]!];
  const far = Math.hypot(x1 - x0, y1 - y0) * 4;
  return [(y0 - y1) / far, (x1 - x0) / far] as const;
};

/**
 * Petals open one after another, the first over 0.1 to 0.6 and the eighth over 0.45 to 0.95. The
 * gold centre grows sooner and is added last, so it covers the points where they meet.
 */
const blossom = ([x, y]: readonly number[], done: number, seconds: number) =>
  done <= 0
    ? ''
    : place(
        Array.from({ length: 8 }, (_, i) =>
          place(fill('M0 0C60 -40 60 -130 0 -170C-60 -130 -60 -40 0 0Z', i % 2 ? '#9FB0CC' : STEEL), {
            turn: i * 45,
            scale: easeWithOvershoot(progressOfMovementStage(done, 0.1 + i * 0.05, 0.6 + i * 0.05)),
          }),
        ).join('') + fill(circle(0, 0, 40 * progressOfMovementStage(done, 0, 0.3)), GOLD),
        { x, y, turn: 6 * Math.sin(seconds * 2) },
      );

/**
 * Slides the can in, tilts it, and takes it out again. Pouring lies between 0.2 and 0.8, inside
 * the span from 0.18 to 0.85 when the can is fully in place, so no water falls from a moving can.
 */
const can = (done: number, seconds: number) => {
  const here = progressOfMovementStage(done, 0, 0.18) * (1 - progressOfMovementStage(done, 0.85, 1));
  const pours = progressOfMovementStage(done, 0.2, 0.28) * (1 - progressOfMovementStage(done, 0.7, 0.8));
  // The drops are spread evenly over one repeating fall, so the stream has no visible start. They
  // go from y 640 to 960, the height of the vase's mouth, and the power 1.5 makes them speed up.
  const drops = Array.from({ length: 14 }, (_, i) => {
    const part = (seconds * 1.4 + i / 14) % 1;
    return circle(262 + 66 * part + (i % 3) * 9, 640 + 320 * part ** 1.5, 8, 15);
  });
  // At `here` = 0 the can is shifted 360 to the left, which puts its spout at 290 − 360 = −70,
  // outside the page, so adding or removing it causes no jump.
  return here > 0
    ? (pours > 0 ? path(drops.join(''), { fill: '#BFE6F6', opacity: pours }) : '') +
        transformAroundPoint(
          path('M-10 520C-60 400 120 380 130 500', { fill: 'none', stroke: '#1F6B78', strokeWidth: 20 }) +
            fill('M-40 500H150L166 700H-56ZM140 650L246 560L236 540L262 520L290 566L262 586L156 690Z', '#2E8A9A') +
            fill(box(-50, 490, 212, 24, 12), '#1F6B78'),
          [60, 600],
          { x: -360 * (1 - here), turn: 20 * pours },
        )
    : '';
};

const VASE =
  'M296 960H504C500 1020 490 1050 520 1090C640 1150 650 1310 540 1424H260C150 1310 160 1150 280 1090C310 1050 300 1020 296 960Z';
/**
 * Points around the rim of the vase, passed to `drawShards` with a centre inside it; they follow
 * the shape of `VASE` and need changing along with it.
 */
const CRACKS = parsePathPoints('520 960, 640 1180, 560 1430, 330 1440, 170 1300, 200 1060, 300 930');

export const drawSchoolOfLosingCover = (_ = 0, now: MovementProgress = {}) => {
  const {
    pull = 0,
    perk = 0,
    stand = 0,
    water = 0,
    wilt = 0,
    bloom = 0,
    drop = 0,
    shatter = 0,
    rattle = 0,
    seconds = 0,
  } = now;
  // Computed once and shared, because the shadow, steel, shading and blossom must use the same
  // bend.
  const blade = bladeAt(now);
  // Wilting weighs more than freshness: alone at 1 it gives −1.6, which turns the leaves about 42
  // degrees the opposite way from perking up.
  const fresh = Math.max(perk, stand, progressOfMovementStage(water, 0.5, 1)) - 1.6 * wilt;
  // Shared by everything in `standing`. Pulling first sinks the stem slightly, then lifts it by
  // 1700; the grip ends at y 1000 and so finishes at −700, above the page. Tipping waits until
  // `shatter` passes 0.3, when the vase is already breaking.
  const tipped = {
    x: 0,
    turn: 64 * progressOfMovementStage(shatter, 0.3, 0.85) ** 2,
    y:
      500 * progressOfMovementStage(shatter, 0.3, 0.85) ** 2 -
      1700 * progressOfMovementStage(pull, 0.15, 1) ** 1.6 +
      24 * arc(progressOfMovementStage(pull, 0, 0.3)),
  };
  // The pivot 400, 960 is the middle of the vase's mouth, so the stem tips over the rim and not
  // around its own hilt.
  const standing = (drawing: string) => transformAroundPoint(drawing, [400, 960], tipped);
  // Placed after the stem in the scene, so it hides the part of the grip below the mouth. The rim
  // box is added last to cover the upper edges of the body and its shading.
  const vase =
    fill(VASE, WHITE) +
    path(
      'M440 960H504C500 1020 490 1050 520 1090C640 1150 650 1310 540 1424H420C520 1310 520 1170 440 1100C416 1050 440 1020 440 960Z',
      { fill: gradientFillBetween(['#D8D2EA', '#B8AED2'], 0, 960, 0, 1424) },
    ) +
    fill(box(276, 940, 248, 34, 17), WHITE);
  // Drives the petal's path. The side swing is multiplied by 1 − sail and dies out before landing,
  // at y 850 + 652 = 1502 on the dark floor that begins at 1400.
  const sail = progressOfMovementStage(drop, 0.02, 0.9);
  const petal = place(fill('M0 -60C44 -20 40 40 0 60C-40 40 -44 -20 0 -60Z', STEEL), { x: 806, y: 850, turn: 34 });
  // The red ground stays outside the moving group, while the scene rises by up to 240 to follow a
  // falling petal or a breaking vase. That is why the floor is painted down to 2000: at 1667 a
  // strip would open at the bottom. Taking the larger of the two progresses keeps the shift within
  // 240 when both happen.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', RED),
    transformAroundPoint(
      [
        fill('M0 1400H1000V2000H0Z', WINE),
        path('M300 1410H760L1000 1560V2000H805Z', { fill: '#4A0416', opacity: 0.6 }),
        standing(path(brushStrokePath(blade.map(([x, y, wide]) => [x + 34, y + 30, wide])), { fill: '#A8122E' })),
        standing(
          markMovablePart(
            'leaf',
            transformAroundPoint(leaf(384, 610, 156, 0.84), [384, 610], { turn: 26 * fresh }) +
              transformAroundPoint(leaf(424, 520, 22, 0.8), [424, 520], { turn: -26 * fresh }),
            { does: { perk: 'stand ris grow up lift perk' } },
          ),
        ),
        standing(
          markMovablePart(
            'sword blade flower hero knife weapon plant stem',
            fill(brushStrokePath(blade), STEEL) +
              fill(
                brushStrokePath(
                  blade.map(([x, y, wide], i) => [
                    x + ridge(blade, i)[0] * wide,
                    y + ridge(blade, i)[1] * wide,
                    wide / 2,
                  ]),
                ),
                '#9FB0CC',
              ) +
              fill(box(362, 740, 76, 260, 10), WINE) +
              [800, 846, 892, 938]
                .map(y => path(`M362 ${y}L438 ${y + 22}`, { stroke: GOLD, strokeWidth: 12 }))
                .join('') +
              fill(
                'M170 766C160 690 250 690 300 730H500C550 690 640 690 630 766C624 822 544 816 516 786L490 800H310L284 786C256 816 176 822 170 766Z',
                GOLD,
              ) +
              fill(circle(400, 764, 27), RED) +
              blossom(blade[9]!, bloom, seconds) +
              place(drawHand(progressOfMovementStage(pull, 0, 0.16)), { x: -124, y: 506, scale: 0.62 }),
            {
              does: {
                water: 'water pour drink',
                wilt: 'wilt droop wither bend sag hang die melt sad limp bow',
                bloom: 'bloom blossom petal flower',
                stand:
                  'stand stood straight upright ris ros up grow heal awak wak alive recover stiff strong lift sharp hard firm stretch',
                drop: 'cry cri weep',
                pull: 'pull tak grab remov out',
                cut: 'cut slash fight strik stab attack',
              },
              keeps: { sway: 'sway mov wav swing danc wobbl trembl shak nod breath' },
            },
          ),
        ),
        markMovablePart(
          'vase pot jar jug',
          shatter > 0
            ? drawShards(vase, { heart: [400, 1190], edges: CRACKS, fall: 190 }, shatter)
            : transformAroundPoint(vase, [400, 1424], { turn: 5 * rattle * Math.sin(seconds * 12) }),
          {
            does: { shatter: 'break broke shatter crack smash explod burst fall fell tip', water: 'fill water' },
            keeps: { rattle: 'shak wobbl rattl trembl mov danc rock' },
          },
        ),
        can(water, seconds),
        markMovablePart(
          'drop tear petal',
          transformAroundPoint(petal, [806, 850], {
            x: 70 * Math.sin(sail * 9) * (1 - sail) - 30 * sail,
            y: 652 * sail,
            turn: 60 * Math.sin(sail * 10) * (1 - sail) + 52 * sail,
            tall: 1 - 0.5 * progressOfMovementStage(drop, 0.84, 0.96),
            wide: 1,
          }),
          { does: { drop: 'fall fell drop land sail float drip com detach loos' } },
        ),
      ].join(''),
      [500, 0],
      { y: -240 * Math.max(progressOfMovementStage(drop, 0.2, 0.8), progressOfMovementStage(shatter, 0.2, 0.7)) },
    ),
  );
};
