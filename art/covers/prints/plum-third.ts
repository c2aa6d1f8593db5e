/*
 * Draws a gold-seamed teacup scene as one SVG string, with a small shop and two strolling figures
 * on the cup's face. The caller passes movement progress, mostly from 0 to 1 plus running seconds,
 * and with none given the scene is at rest. The drawing keeps no state between calls: each call
 * derives the whole picture from its arguments and the module's fixed shapes. Parts attached to
 * the cup share one lifted and tilted transform, and shards take their place while the cup is
 * broken. The named parts also carry word stems for the movements they answer to.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  drawHearts,
  drawShards,
  pointOnPath,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import {
  type BrushPath,
  box,
  brushStrokePath,
  circle,
  type Point,
  parseBrushPath,
  parsePathPoints,
  smooth,
} from '../../lib/path';
import { gradientFillBetween, group, path, place, wrapInSvg } from '../../lib/svg';
import { drawHand } from './grip';

const [PLUM, DARK, CHINA, SHADE, GOLD, DEEP] = ['#7B2450', '#4A1032', '#F7F1E4', '#D9CFC4', '#F2B632', '#B87A14'];

/**
 * Serves both as the painted body and as the clip for the shading, seams and spilt tea, so
 * reshaping it also changes where those are cut off.
 */
const CUP = smooth(
  parsePathPoints(
    '110 330 .2, 300 352, 500 358, 700 352, 890 330 .2, 880 520, 820 740, 700 900, 610 958 .4, 390 958 .4, 300 900, 180 740, 120 520',
  ),
);

/**
 * Each point is x, y and brush width. The first four seams leave the shared point 520 640, and the
 * other four start on a point of an earlier seam, so moving a junction means editing both seams or
 * the branch comes loose.
 */
const SEAMS: BrushPath[] = [
  parseBrushPath('520 640 30, 430 610 26, 350 560 24, 250 560 22, 170 520 20, 96 540 18'),
  parseBrushPath('520 640 30, 560 560 26, 540 480 24, 590 410 22, 580 330 20'),
  parseBrushPath('520 640 30, 610 660 26, 690 640 24, 780 680 22, 900 660 18'),
  parseBrushPath('520 640 30, 500 720 26, 530 800 24, 500 880 22, 520 970 20'),
  parseBrushPath('350 560 18, 330 470 16, 360 400 15, 340 320 14'),
  parseBrushPath('690 640 18, 720 560 16, 800 500 15, 900 480 14'),
  parseBrushPath('500 720 18, 400 770 16, 330 760 15, 220 830 14'),
  parseBrushPath('530 800 16, 620 820 15, 700 910 13'),
];

const shop = group(
  {},
  path('M-84 0V-190H84V0Z', { fill: '#2E7A78' }),
  path('M-100 -186L-70 -262H70L100 -186Z', { fill: DARK }),
  path('M36 -262v-56h30v56Z', { fill: '#B8432E' }),
  path('M-68 -118H18V-26H-68Z', { fill: '#FFE79A' }),
  path('M34 -118H70V0H34Z', { fill: '#FFD25A' }),
  path('M-25 -118V-26M-68 -72H18', { stroke: '#2E7A78', strokeWidth: 7 }),
  Array.from({ length: 6 }, (_, i) =>
    path(`M${-96 + i * 32} -150h32v30a16 16 0 0 1 -32 0Z`, { fill: i % 2 ? '#FFFFFF' : '#E0402E' }),
  ).join(''),
  path('M-98 -166H98V-146H-98Z', { fill: '#B8281C' }),
);

const sign = (text: string, turn: number) => {
  // The board is sized from the scaled lettering: text starts 14 units inside the left edge, and
  // the extra 28 leaves the same 14 on the right, so a longer word gets a longer board.
  const { drawing, width } = drawLettering(text, '#FFFFFF', { weight: 7 });
  return place(
    path(box(-10, -12, width * 0.8 + 28, 52, 6), { fill: '#1F4A9A' }) + place(drawing, { x: 4, scale: 0.8 }),
    { turn },
  );
};

const walker = (colour: string) =>
  path('M-11 0L-4 -40H6L14 0H5L1 -24L-3 0ZM-13 -34C-14 -66 -8 -76 1 -76C11 -76 15 -64 14 -34Z', { fill: colour }) +
  path(circle(1, -89, 12), { fill: colour });

/**
 * Runs once at load, since the cloth does not move. The colour index keeps neighbouring patches
 * different: row 0 uses dyes 0, 3, 4, 1, 2 and row 1 uses 5, 2, 3, 0, 1. Stitches run along the
 * patch edges, for example at x 180, where column 1 begins.
 */
const cloth = (() => {
  const dyes = ['#2E6A70', '#A85A3A', '#943058', '#C8963A', DARK, '#444A80'];
  let patches = '';
  for (let row = 0; row < 4; row++)
    for (let column = 0; column < 5; column++)
      patches += path(`M${column * 210 - 30} ${1070 + row * 160}h210v160h-210Z`, {
        fill: dyes[(column * 2 + row * 5 + (column % 2)) % 6]!,
      });
  const seams = Array.from({ length: 4 }, (_, i) => `M0 ${1070 + i * 160}H1000M${180 + i * 210} 1070V1667`).join('');
  return patches + path(seams, { stroke: CHINA, strokeWidth: 8, strokeDasharray: '22 14' });
})();

/**
 * The two ways end 48 units apart at the same height, so the figures meet without overlapping
 * completely. The order matters: index 0 comes from the right and index 1 from the left, and the
 * lean in strollers depends on it.
 */
const WAYS: [colour: string, way: BrushPath][] = [
  ['#B8281C', parseBrushPath('776 672 1, 690 646 1, 610 658 1, 550 640 1, 504 626 1')],
  [DARK, parseBrushPath('270 556 1, 350 562 1, 396 590 1, 430 616 1, 456 626 1')],
];

function strollers({ go = 0, enter = 0, kiss = 0, hop = 0, seconds = 0 }: MovementProgress): string {
  // Walking, entering and kissing all need the figures to meet first, so the furthest of the three
  // sets their place. Taking the maximum lets movements overlap without adding up past the end of
  // the way.
  const far = Math.max(go, progressOfMovementStage(enter, 0, 0.75), progressOfMovementStage(kiss, 0, 0.6));
  // The small margins at both ends stop the stepping motion when a figure stands at its start or
  // goal.
  const isWalking = far > 0.01 && far < 0.99;
  return (
    WAYS.map(([colour, along], i) => {
      const [x, y] = pointOnPath(along, far);
      // While walking, the figures sway and bob out of step because i shifts the phase. Once
      // arrived, a kiss leans them by -8 and 8, towards each other. On entering they fade one
      // after the other, the second a tenth later. Negative y is up, so the absolute sines lift
      // them and never push them below the path.
      return transformAroundPoint(place(walker(colour), { x, y }), [x, y], {
        turn: isWalking ? 9 * Math.sin(seconds * 11 + i) : (i ? 8 : -8) * progressOfMovementStage(kiss, 0.6, 0.75),
        y: (isWalking ? -7 * Math.abs(Math.cos(seconds * 11 + i)) : 0) - 34 * hop * Math.abs(Math.sin(seconds * 7 + i)),
        opacity: 1 - progressOfMovementStage(enter, 0.76 + i * 0.1, 0.86 + i * 0.1),
      });
    }).join('') + drawHearts(480, 520, progressOfMovementStage(kiss, 0.65, 1))
  );
}

function vapour({ steam = 0, seconds = 0 }: MovementProgress): string {
  const usual = ['M420 250C360 190 480 150 420 60', 'M560 250C500 170 640 130 570 20'];
  const look = { fill: 'none', stroke: '#A8507C', strokeWidth: 26, strokeLinecap: 'round' };
  // The still wisps cross-fade into the moving ones during the first quarter of steam: at 0.1 the
  // new ones have strength 0.4 and the old ones 0.6, and from 0.25 the old ones are dropped.
  const fresh = Math.min(1, 4 * steam);
  const old = fresh < 1 ? usual.map(d => path(d, { ...look, opacity: 1 - fresh })).join('') : '';
  if (!steam) return old;
  return (
    old +
    [400, 490, 590]
      .map((x, k) => {
        // Nine points climb from y 280 to -72, with the sideways swing growing from 12 to 60.
        // Subtracting the seconds makes the wave travel upwards, and k keeps the three wisps from
        // curling alike.
        const curl = Array.from(
          { length: 9 },
          (_, i): Point => [x + (12 + i * 6) * Math.sin(i * 0.8 - seconds * 3 + k * 2), 280 - i * 44],
        );
        return path(smooth(curl, { closed: false }), { ...look, opacity: fresh * (k === 1 ? 0.6 : 1) });
      })
      .join('')
  );
}

/**
 * These are the outer ends of the eight seams, listed in order around the cup for drawShards. Move
 * a seam's end and its point here must follow, or the break no longer matches the gold lines.
 */
const EDGES = parsePathPoints('900 660, 700 910, 520 970, 220 830, 96 540, 340 320, 580 330, 900 480');

export const drawPlumThirdCover = (_ = 0, now: MovementProgress = {}) => {
  const {
    spill = 0,
    stir = 0,
    drink = 0,
    shatter = 0,
    mend = 0,
    pour = 0,
    rattle = 0,
    glow = 0,
    swing = 0,
    lit = 0,
    seconds = 0,
  } = now;
  // Mending undoes shattering: a full shatter with mend at 0.25 leaves 0.75, and mend at 1 gives
  // 0, which brings the whole cup back.
  const broken = shatter * (1 - mend);
  // The stages interlock: the cup is up by 0.4 of drink, the tea sinks from 0.4 to 0.68 while it
  // is held there, and it starts down at 0.7.
  const [level, raised] = [
    1 - progressOfMovementStage(drink, 0.4, 0.68),
    progressOfMovementStage(drink, 0.16, 0.4) * (1 - progressOfMovementStage(drink, 0.7, 0.95)),
  ];
  // Lift, shift and tilt scale with raised, so they return to zero together. The rattle is added
  // separately and also shakes a cup that stands on its saucer.
  const held = {
    y: -150 * raised,
    x: -40 * raised,
    turn: -42 * raised + 3 * raised * Math.sin(seconds * 6) + 2.5 * rattle * Math.sin(seconds * 30),
  };
  // Layer order makes the relief: each seam's dark copy, shifted by 3 and 7, lies under the gold,
  // and the wider glow goes on top. The tea ellipse shrinks and sinks with level, and the inner
  // wall is painted beneath it as soon as level drops under 1.
  const china =
    path('M390 940H610L590 1020H410Z', { fill: SHADE }) +
    path(CUP, { fill: CHINA }) +
    group(
      { clip: CUP },
      path('M700 300C760 560 720 800 560 980H1000V300Z', { fill: SHADE, opacity: 0.75 }),
      SEAMS.map(seam => path(brushStrokePath(seam.map(([x, y, w]) => [x + 3, y + 7, w])), { fill: DEEP })).join(''),
      SEAMS.map(seam => path(brushStrokePath(seam), { fill: GOLD })).join(''),
      glow > 0 &&
        SEAMS.map((seam, i) =>
          path(brushStrokePath(seam.map(([x, y, w]) => [x, y, w * 1.3])), {
            fill: '#FFD23A',
            opacity: glow * (0.6 + 0.4 * Math.sin(seconds * 4 - i)),
            halo: '#FF9A2E',
            haloSize: 18,
          }),
        ).join(''),
    ) +
    path(circle(500, 334, 392, 46), { fill: SHADE }) +
    (level < 1 ? path(circle(500, 338, 366, 34), { fill: '#C9BDB0' }) : '') +
    (level > 0.02
      ? path(circle(500, 338 + 12 * (1 - level), 366 * level, 34 * level), {
          fill: gradientFillBetween(['#8A4A1E', '#C8782E'], 140, 0, 860, 0),
        })
      : '');
  const spilt = [150, 262, 398, 610, 742, 858]
    .map((x, i) => {
      // Each run of tea starts 0.07 after its left neighbour, the last ending at 0.95 of spill.
      // Runs of 4 units or less are skipped, so no rounded drops sit on the rim beforehand.
      const long = progressOfMovementStage(spill, i * 0.07, 0.6 + i * 0.07) * [420, 560, 640, 610, 520, 380][i]!;
      return long > 4 ? `M${x - 20} 350V${356 + long}a20 26 0 0 0 40 0V350Z` : '';
    })
    .join('');
  // An angle in radians: a full stir makes about 1.4 rounds, on an ellipse flattened to suit the
  // view of the rim.
  const round = stir * 9;
  const spoon =
    stir > 0
      ? path(`M${500 + 190 * Math.cos(round)} ${336 + 16 * Math.sin(round)}L${640 + 130 * Math.cos(round)} 40`, {
          stroke: '#DCE4EC',
          strokeWidth: 22,
          strokeLinecap: 'round',
          opacity: progressOfMovementStage(stir, 0, 0.06) * (1 - progressOfMovementStage(stir, 0.94, 1)),
        })
      : '';
  // The lit panes are in cup coordinates, not the shop's own. The window's left edge, -68, lands
  // at 432 - 68 * 0.84, about 375, just inside the box starting at 368. Moving or rescaling the
  // shop means recalculating both boxes.
  const corner =
    place(shop, { x: 432, y: 622, scale: 0.84 }) +
    (lit > 0
      ? path(box(368, 518, 82, 88, 4) + box(458, 518, 36, 104, 4), {
          fill: '#FFF8C0',
          opacity: lit,
          halo: '#FFE08A',
          haloSize: 24,
        })
      : '');
  const signs =
    path('M556 640V440', { stroke: DARK, strokeWidth: 9 }) +
    place(sign('PLUM', -4 + 12 * swing * Math.sin(seconds * 6)), { x: 560, y: 450 }) +
    place(sign('THIRD', 4 - 14 * swing * Math.sin(seconds * 6 + 1)), { x: 560, y: 510 });
  const crowd = strollers(now);
  // All layers fixed to the cup go through here with one pivot, so they cannot drift apart. It
  // returns an empty string when broken, which is what triggers the fallback mark for the walkers
  // below.
  const whole = (drawing: string) => (broken > 0 ? '' : transformAroundPoint(drawing, [500, 700], held));
  // Later arguments cover earlier ones: steam starts behind the cup, and the hand comes over it.
  // The poured stream stays outside the cup's transform. The marks with empty drawings at the end
  // attach words to movements whose shapes are painted elsewhere.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: PLUM }),
    cloth,
    markMovablePart(
      'steam smoke vapour vapor',
      transformAroundPoint(vapour(now), [500, 250], {
        opacity: (1 - broken) * (1 - progressOfMovementStage(drink, 0, 0.2)),
      }),
      {
        does: { steam: 'ris mov com curl danc float drift swirl go wav' },
      },
    ),
    path(circle(520, 1080, 430, 54), { fill: '#2E0820' }),
    path(circle(500, 1046, 380, 62), { fill: SHADE }) + path(circle(500, 1030, 380, 58), { fill: CHINA }),
    path(circle(500, 1022, 250, 30), { fill: SHADE }),
    whole(china + corner),
    whole(
      markMovablePart('walker person people guy man woman figure friend couple', crowd, {
        does: {
          enter: 'enter insid into disappear',
          kiss: 'kiss hug lov embrac',
          go: 'walk climb go run mov meet com hurr stroll wander follow arriv',
        },
        keeps: { hop: 'jump danc wav hop talk' },
      }),
    ) || markMovablePart('walker person people guy man woman figure friend couple', ''),
    whole(
      signs +
        (spilt ? group({ clip: CUP }, path(spilt, { fill: '#A8602A' })) : '') +
        spoon +
        drawHand(progressOfMovementStage(drink, 0, 0.15) * (1 - progressOfMovementStage(drink, 0.94, 1))),
    ),
    broken > 0 && drawShards(china + corner + crowd + signs, { heart: [520, 640], edges: EDGES, fall: 570 }, broken),
    pour > 0 &&
      path(
        brushStrokePath([
          [520, -40, 34],
          [512, 150, 30],
          [500, 338, 26 + 6 * Math.sin(seconds * 20)],
        ]),
        {
          fill: '#A8602A',
          opacity: progressOfMovementStage(pour, 0, 0.1) * (1 - progressOfMovementStage(pour, 0.9, 1)),
        },
      ) +
        [0, 1]
          .map(i => {
            // Two ripples run half a cycle apart. At 0 seconds the second has r 0.5, so it
            // measures 150 by 14 at half opacity. Fading to nothing at full size hides the jump
            // back to the centre.
            const r = (seconds * 0.9 + i / 2) % 1;
            return path(circle(500, 338, 300 * r, 28 * r), {
              fill: 'none',
              stroke: '#F0B070',
              strokeWidth: 6,
              opacity: 1 - r,
            });
          })
          .join(''),
    markMovablePart('cup tea mug teacup china coffee pottery hero drink porcelain', '', {
      does: {
        drink: 'drink drunk sip tast lift pick tak empt',
        spill: 'spill overflow run',
        stir: 'stir mix',
        steam: 'steam',
        pour: 'pour fill',
        mend: 'mend repair heal fix glu back together',
        shatter: 'break broke shatter crack split fall fell drop smash explod burst apart',
        glow: 'glow shin light',
      },
      keeps: { rattle: 'shak trembl rattl wobbl danc mov vibrat' },
    }),
    markMovablePart('crack line gold seam vein kintsugi', '', {
      does: {
        shatter: 'open break split widen',
        glow: 'glow shin light sparkl puls glitter flow mov run spread gleam',
      },
    }),
    markMovablePart('shop store house window door cafe café', '', { does: { lit: 'open light lit on glow shin' } }),
    markMovablePart('spoon', '', { does: { stir: 'stir mix turn mov spin' } }),
    markMovablePart('sign', '', { keeps: { swing: 'swing turn spin wobbl mov fall sway shak' } }),
  );
};
