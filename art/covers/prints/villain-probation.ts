/*
 * Draws a clawed iron hand holding a cupcake before a sunburst, as one SVG string worked out
 * afresh from named progress numbers. Small helpers make plates, claws, bun, cuff and pincer
 * around their own origins, and the hand function places them, bends them and stacks them so that
 * the cake sits between back and front fingers. The cover function hands its whole progress record
 * on to the hand, then adds rays, shaking and falling sprinkles. Several named parts have an empty
 * drawing and serve to tie more words to the same movement keys.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { type BrushPath, box, brushStrokePath, circle, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, place, wrapInSvg } from '../../lib/svg';

export const [PINK, IRON, STEEL, SHINE, BUN, ICING] = [
  '#FF8FB4',
  '#17131F',
  '#332C44',
  '#8A7FB0',
  '#E09A4A',
  '#FFF7F2',
];

/**
 * The plate's base sits at the origin and its tip points up about long + 10, so x and y place the
 * joint and turn swings the tip around it. Outline, inner face and shine are all fractions of long
 * and wide, which keeps them aligned at any size.
 */
const plate = (x: number, y: number, turn: number, long: number, wide: number) =>
  place(
    group(
      {},
      path(
        `M${-wide / 2} 8C${-wide / 2 - 8} ${-long * 0.5} ${-wide * 0.4} ${-long} 0 ${-long - 10}C${wide * 0.4} ${-long} ${wide / 2 + 8} ${-long * 0.5} ${wide / 2} 8Q0 26 ${-wide / 2} 8Z`,
        { fill: IRON },
      ),
      path(
        `M${-wide * 0.3} 0C${-wide * 0.36} ${-long * 0.5} ${-wide * 0.2} ${-long * 0.86} 0 ${-long * 0.92}C${-wide * 0.06} ${-long * 0.6} ${-wide * 0.1} ${-long * 0.3} ${-wide * 0.04} 4Z`,
        { fill: STEEL },
      ),
      path(
        `M${-wide * 0.24} ${-long * 0.1}C${-wide * 0.28} ${-long * 0.5} ${-wide * 0.16} ${-long * 0.76} ${-wide * 0.04} ${-long * 0.84}`,
        { fill: 'none', stroke: SHINE, strokeWidth: 6, strokeLinecap: 'round' },
      ),
    ),
    { x, y, turn },
  );
/**
 * The tip leans to the right at x 18, so claws for the opposite side are built at 0, 0 and
 * mirrored by an outer place with flip, rather than given a negative turn alone.
 */
const claw = (x: number, y: number, turn: number, size = 1) =>
  place(
    path('M-25 10C-30 -34 -16 -80 18 -118C24 -70 30 -30 25 10Q0 22 -25 10Z', { fill: IRON }) +
      path('M-12 0C-14 -36 -4 -66 10 -88', { fill: 'none', stroke: SHINE, strokeWidth: 6, strokeLinecap: 'round' }),
    { x, y, turn, scale: size },
  );

const bun = () => {
  // The fixed seed gives the same sprinkles on each redraw; otherwise they would jump about while
  // the cover moves. Adding or removing a random call shifts the results of those after it.
  const random = createDrawingRandom(5);
  const sprinkles = Array.from({ length: 26 }, () => {
    const [x, y] = [random.between(-118, 118), random.between(-104, -22)];
    // Points outside an ellipse on the icing are dropped, so 26 is an upper limit, not the number
    // drawn. A corner such as 118, -104 gives about 1.19 and is skipped.
    if (Math.hypot(x / 130, (y + 30) / 96) > 0.9) return '';
    return place(path(box(-11, -4, 22, 8, 4), { fill: random.pick(['#E8304A', '#3AA8E0', '#F2C21A', '#4AB86A']) }), {
      x,
      y,
      turn: random.between(0, 180),
    });
  });
  return group(
    {},
    path('M-132 -10H132L104 104C60 116 -60 116 -104 104Z', { fill: BUN }),
    [-78, -40, 0, 40, 78]
      .map(x => path(`M${x * 1.16} -6L${x * 0.94} 106`, { stroke: '#B06A24', strokeWidth: 9 }))
      .join(''),
    path(
      'M-150 0C-170 -40 -140 -70 -120 -72C-116 -120 -50 -146 0 -140C50 -146 116 -120 120 -72C140 -70 170 -40 150 0C130 26 110 8 96 14C80 34 56 30 44 12C26 34 -10 34 -24 12C-44 32 -70 30 -86 12C-110 20 -136 20 -150 0Z',
      { fill: ICING },
    ),
    path(
      'M-150 0C-110 -6 90 -10 152 -12C148 26 110 8 96 14C80 34 56 30 44 12C26 34 -10 34 -24 12C-44 32 -70 30 -86 12C-110 20 -136 20 -150 0Z',
      { fill: '#FFD3DF' },
    ),
    sprinkles.join(''),
  );
};

/**
 * Drawn around the bun's origin, already at its resting height of -160, so at rest it needs no
 * offset.
 */
const CHERRY = group(
  {},
  path(circle(0, -160, 34), { fill: '#E0182E' }) + path(circle(-11, -172, 9, 7), { fill: '#FFFFFF' }),
  path('M4 -190C10 -226 30 -240 52 -244', {
    fill: 'none',
    stroke: '#5A2A1A',
    strokeWidth: 8,
    strokeLinecap: 'round',
  }),
);

const cuff = () => {
  const spike = (x: number, y: number, turn: number, long: number) =>
    place(path(`M-34 12L0 ${-long}L34 12Z`, { fill: IRON }) + path(`M-16 6L-2 ${-long * 0.8}L-2 6Z`, { fill: STEEL }), {
      x,
      y,
      turn,
    });
  // The half width passed in grows by 33 per band, from 190 to 289, to follow the cuff as it
  // flares toward the bottom of the page.
  const band = (y: number, half: number): BrushPath => [
    [500 - half, y, 20],
    [500, y + 42, 24],
    [500 + half, y, 20],
  ];
  return (
    [0, 1, 2]
      .map(i => spike(300 - i * 30, 1130 + i * 170, -64, 130) + spike(700 + i * 30, 1130 + i * 170, 64, 130))
      .join('') +
    path('M330 980C300 1200 240 1450 200 1700H800C760 1450 700 1200 670 980Z', { fill: IRON }) +
    path('M370 1010C350 1220 300 1460 270 1700H380C390 1460 420 1220 424 1010Z', { fill: STEEL }) +
    [1060, 1230, 1410, 1590].map((y, i) => path(brushStrokePath(band(y, 190 + i * 33)), { fill: '#4A4060' })).join('')
  );
};

/**
 * The origin lies near the claw tips, so moving the pincer means moving its grip. The arm runs up
 * to y -1300 so that its far end stays out of the picture.
 */
const pincer = group(
  {},
  path('M-20 -330L180 -1300H620L330 -300Z', { fill: IRON }) + path('M60 -360L250 -1300H330L150 -350Z', { fill: STEEL }),
  [0, 1, 2]
    .map(i => place(path('M-34 12L0 -130L34 12Z', { fill: IRON }), { x: 300 + i * 70, y: -420 - i * 190, turn: 74 }))
    .join(''),
  place(plate(0, 0, 0, 190, 112), { x: 160, y: -360, turn: 196 }),
  place(plate(0, 0, 0, 170, 104), { x: 60, y: -330, turn: 170 }),
  place(claw(0, 0, 0, 1.25), { x: 74, y: -140, turn: 204 }),
  place(claw(0, 0, 0, 1.25), { x: -4, y: -150, turn: 176, flip: true }),
  path(circle(130, -330, 13) + circle(190, -350, 13), { fill: SHINE }),
);

export const drawGrippingVillainHand = ({
  crush = 0,
  open = 0,
  cherry = 0,
  bite = 0,
  drop = 0,
  roll = 0,
  seconds = 0,
}: MovementProgress = {}) => {
  // The subtracted part acts only while crush is below 0.17 and makes the hand loosen slightly
  // before it clenches.
  const squeeze = progressOfMovementStage(crush, 0.15, 0.55) - 0.25 * arc(crush * 6) * (crush < 0.17 ? 1 : 0);
  // Dropping has to open the hand as well, and taking the larger value keeps open and drop from
  // adding up beyond a fully open hand.
  const wide = Math.max(open, drop);
  // The side is 1 for the left finger and -1 for the right, so one formula closes both inward. A
  // full squeeze turns a finger 17 degrees in and shifts it 26; a full opening turns it 24 degrees
  // out.
  const finger = (drawing: string, x: number, side: number) =>
    transformAroundPoint(drawing, [x, 860], { turn: side * (17 * squeeze - 24 * wide), x: side * 26 * squeeze });
  // The front fingers face the viewer, so they bend by changing height instead of turning: opening
  // halves them and lowers them by 60.
  const front = (drawing: string, x: number) =>
    transformAroundPoint(drawing, [x, 940], {
      y: -20 * squeeze + 60 * wide,
      tall: 1 + 0.14 * squeeze - 0.5 * wide,
      wide: 1,
    });
  // These stages must stay inside the pincer's visit: it arrives by 0.2, lifts from 0.22, has set
  // the cherry down by 0.9 and leaves from 0.92.
  const [lifted, back] = [progressOfMovementStage(cherry, 0.22, 0.45), progressOfMovementStage(cherry, 0.65, 0.9)];
  // Measured in bun units. The pincer is placed in cover units, so it multiplies this by the
  // cake's scale of 1.34; a lift of 130 moves it 174.2, level with the cherry.
  const high = 130 * (lifted - back);
  const shiver = (lifted - back) * 7 * Math.sin(seconds * 41);
  // Crushing and rolling share one fall, and the larger value wins, so running both does not throw
  // the cherry twice as far.
  const fallen = Math.max(progressOfMovementStage(crush, 0.3, 0.9), progressOfMovementStage(roll, 0.1, 1));
  // The cubed term keeps gravity small at first: halfway through the fall it adds 112.5 of its
  // final 900, letting the hop show before the drop.
  const cake =
    transformAroundPoint(bun(), [0, 104], { wide: 1 - 0.46 * squeeze, tall: 1 - 0.24 * squeeze, turn: 4 * squeeze }) +
    transformAroundPoint(CHERRY, [0, -160], {
      x: shiver + 260 * fallen,
      y: -high + 60 * squeeze - 260 * arc(fallen * 0.9) + 900 * fallen ** 3,
      turn: 300 * fallen,
    });
  // Bites appear one at a time past 0.2, 0.45 and 0.7, so at 0.5 there are two. Each has a larger
  // radius: 92, 138, then 184.
  const bitten = [0, 1, 2].filter(i => bite > 0.2 + i * 0.25);
  const bites = bitten.map(i => circle([-120, 110, 0][i]!, [-110, -96, -60][i]!, 92 + 46 * i)).join('');
  // White keeps and black cuts away. The cherry is part of the masked cake, so bites go through it
  // too.
  const eaten = bitten.length
    ? group({ mask: path('M-900 -900H900V900H-900Z', { fill: '#FFFFFF' }) + path(bites, { fill: '#000000' }) }, cake)
    : cake;
  // Order makes the grip: cuff, side fingers and palm lie behind the cake, the three front fingers
  // over it, and the pincer on top. The cake starts to fall at drop 0.2, when the fingers have
  // already begun to open. Crumbs from eating use bite * 3 modulo 1, which restarts the burst
  // three times and ends at 0.
  return group(
    {},
    cuff(),
    finger(plate(362, 800, -22, 150, 104) + plate(300, 668, -8, 120, 92) + claw(282, 560, 22, 1.05), 362, 1),
    finger(
      plate(636, 800, 22, 150, 104) +
        plate(700, 668, 8, 120, 92) +
        place(claw(0, 0, 22, 1.05), { x: 718, y: 560, flip: true }),
      636,
      -1,
    ),
    path(
      smooth([
        [330, 820],
        [400, 770],
        [600, 770],
        [670, 820],
        [690, 930],
        [650, 1040],
        [350, 1040],
        [310, 930],
      ]),
      { fill: IRON },
    ),
    transformAroundPoint(place(eaten, { x: 500, y: 640, scale: 1.34 }), [500, 700], {
      x: -520 * progressOfMovementStage(drop, 0.2, 1),
      y: 1300 * progressOfMovementStage(drop, 0.2, 1) ** 2 - 90 * arc(drop),
      turn: -150 * progressOfMovementStage(drop, 0.2, 1),
    }),
    front(plate(420, 900, -10, 120, 96) + claw(408, 800, 14, 0.86), 420),
    front(plate(500, 916, 0, 126, 100) + claw(500, 808, 0, 0.86), 500),
    front(plate(580, 900, 10, 120, 96) + place(claw(0, 0, 14, 0.86), { x: 592, y: 800, flip: true }), 580),
    [430, 500, 570].map(x => path(circle(x, 960, 13), { fill: SHINE })).join(''),
    drawFlungPieces([500, 620], progressOfMovementStage(crush, 0.35, 1), {
      colours: [BUN, ICING, '#FFD3DF', '#E8304A', '#3AA8E0'],
      far: 620,
      count: 40,
      size: 20,
    }),
    drawFlungPieces([500, 560], (bite * 3) % 1, { colours: [BUN, ICING], far: 260, up: 160, count: 10 }),
    cherry > 0 &&
      place(pincer, {
        x:
          500 +
          shiver +
          300 * (1 - progressOfMovementStage(cherry, 0, 0.2)) +
          300 * progressOfMovementStage(cherry, 0.92, 1),
        y:
          446 -
          high * 1.34 -
          900 * (1 - progressOfMovementStage(cherry, 0, 0.2)) -
          900 * progressOfMovementStage(cherry, 0.92, 1),
      }),
  );
};

/**
 * Each of the 24 wedges fills half of a 15 degree step. The length of 1500 exceeds the roughly
 * 1215 from 500, 560 to the farthest page corner, so turning the rays uncovers no edge. The
 * cover's half turn is 12 whole steps and ends on the same pattern.
 */
export const drawRays = (x: number, y: number) => {
  const at = (part: number) =>
    `${x + Math.cos((part * Math.PI) / 12) * 1500} ${y + Math.sin((part * Math.PI) / 12) * 1500}`;
  return path(Array.from({ length: 24 }, (_, i) => `M${x} ${y}L${at(i)}L${at(i + 0.5)}Z`).join(''), {
    fill: '#FFA6C4',
  });
};

export const drawVillainProbationCover = (_ = 0, now: MovementProgress = {}) => {
  const { tremble = 0, rain = 0, wave = 0, spin = 0, grow = 0, seconds = 0 } = now;
  const falling = Array.from({ length: 90 }, (_, i) => {
    // The remainder loops each sprinkle from y -80 to 1720. Both ends lie off the page, which
    // hides the jump back to the top. Speed depends on i % 5, as does colour, so sprinkles of one
    // colour fall equally fast.
    const part = (seconds * (0.5 + (i % 5) * 0.06) + i * 0.377 + (i % 7) * 0.31) % 1;
    return path(box(-26, -9, 52, 18, 9), {
      fill: ['#E8304A', '#3AA8E0', '#F2C21A', '#4AB86A', '#FFFFFF'][i % 5]!,
      transform: `translate(${((i * 0.618) % 1) * 1000} ${-80 + 1800 * part}) rotate(${i * 41 + 260 * part})`,
      opacity: progressOfMovementStage(rain, 0, 0.15),
    });
  });
  // The hand pivots at the bottom middle of the page, so waving and shaking leave the wrist in
  // place and move the fingers most.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: PINK }),
    transformAroundPoint(drawRays(500, 560), [500, 560], { turn: 180 * spin }),
    markMovablePart(
      'hand claw gauntlet fist hero arm lord villain glove',
      transformAroundPoint(drawGrippingVillainHand(now), [500, 1667], {
        x: 6 * tremble * Math.sin(seconds * 43),
        turn: 0.7 * tremble * Math.sin(seconds * 31) + 9 * wave * Math.sin(seconds * 5),
        wide: 1 + 0.16 * easeWithOvershoot(grow) * grow,
      }),
      {
        keeps: { tremble: 'trembl shak shiver quiver', wave: 'wav swing danc' },
        does: {
          cherry: 'put plac set decorat add balanc',
          crush: 'crush squeez squash smash squish clos crumbl destroy break',
          bite: 'eat bite munch nibbl tast',
          drop: 'drop throw toss let los',
          open: 'open releas relax',
          grow: 'lift rais rise hold offer',
        },
      },
    ),
    markMovablePart('cupcake cake muffin bun icing', '', {
      does: {
        crush: 'explod burst crush squash smash break splat',
        bite: 'eaten bite bitten disappear vanish eat',
        drop: 'fall drop fl slip com',
        grow: 'grow bigger rise',
      },
      keeps: { tremble: 'trembl shak wobbl mov jiggl danc' },
    }),
    markMovablePart('someone somebody mouth', '', {
      does: { bite: 'eat bite munch nibbl tast tak', cherry: 'put plac add' },
    }),
    markMovablePart('cherry', '', {
      does: {
        roll: 'roll fall drop slip bounc jump off fl',
        cherry: 'put plac set com land mov fall tak jump fl lift roll go',
      },
    }),
    rain > 0 && falling.join(''),
    markMovablePart('sprinkle confetti sugar', '', { does: { rain: 'rain fall com drop sprinkl pour fl' } }),
    markMovablePart('ray background sunburst light', '', { does: { spin: 'spin turn rotat mov' } }),
  );
};
