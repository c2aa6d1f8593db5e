/*
 * Draws a dragon that holds a pony head on a stick in front of its muzzle and has a price tag
 * hanging from one horn. The movement amounts are first combined into shared states such as how
 * far the mask is lowered, gloom and cheer. Eyes, brows, muzzle and mask are then drawn from
 * these, so the face stays consistent when several movements overlap. The parts are joined into
 * one dragon that can take off as a whole, and the visiting friend, hearts, flames and snores go
 * on top. Other marked parts have empty drawings and just link words to the same amounts.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  busy,
  drawFlames,
  drawHearts,
  drawSnores,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, circle, mirrorPoints, type Point, smooth } from '../../lib/path';
import { fill, group, path, place, wrapInSvg } from '../../lib/svg';

const [SKY, HIDE, DARK, BELLY, HORN, GOLD, INK] = [
  '#FF9A3D',
  '#3F9E5A',
  '#2B7A48',
  '#F6E3A8',
  '#FFF4DC',
  '#FFD23F',
  '#2A1E22',
];
const [COAT, MANE, PAPER] = ['#9A5A34', '#4A2A20', '#FFFDF6'];
const line = (d: string, width: number, colour = INK) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * Takes points for one side and adds their mirror image across `middle`, so the head below lists
 * only its right side, from crown to chin.
 */
const half = (points: Point[], middle: number) => smooth([...points, ...mirrorPoints(points, middle)]);

const HEAD = half(
  [
    [500, 216],
    [620, 232],
    [716, 300],
    [752, 420],
    [736, 560],
    [778, 700],
    [730, 850],
    [600, 930],
    [500, 944],
  ],
  500,
);

/**
 * The head is drawn around 0, 0 with the stick first, so the face covers its upper end.
 */
const pony = group(
  {},
  line('M0 150V560', 30, '#C8934E'),
  fill('M-118 -146L-150 -262L-54 -196ZM118 -146L150 -262L54 -196Z', COAT),
  fill('M-114 -162L-132 -226L-78 -190ZM114 -162L132 -226L78 -190Z', '#F2B8A0'),
  fill(
    'M-128 -170C-60 -226 60 -226 128 -170C142 -60 112 40 96 120C92 210 -92 210 -96 120C-112 40 -142 -60 -128 -170Z',
    COAT,
  ),
  fill('M-30 -196C-14 -60 -30 20 -34 70H34C30 20 14 -60 30 -196Z', PAPER),
  fill('M-92 116C-96 60 96 60 92 116C92 214 -92 214 -92 116Z', '#F2B8A0'),
  fill(circle(-38, 118, 12, 16) + circle(38, 118, 12, 16), MANE),
  line('M-40 166Q0 190 40 166', 9, MANE),
  fill(circle(-76, -54, 25, 31) + circle(76, -54, 25, 31), PAPER),
  fill(circle(-72, -48, 13, 17) + circle(72, -48, 13, 17), INK),
  fill(
    'M-66 -214C-40 -286 40 -290 70 -214C54 -150 40 -120 44 -84C14 -106 10 -140 4 -160C-6 -130 -20 -104 -44 -92C-30 -130 -50 -160 -66 -214Z',
    MANE,
  ),
);

const claw = group(
  {},
  fill('M-150 60C-160 -40 -90 -86 0 -86C90 -86 160 -40 150 60C140 150 -140 150 -150 60Z', HIDE),
  fill('M-112 -40C-118 -100 -60 -104 -56 -44ZM-42 -58C-46 -122 24 -122 20 -58ZM38 -50C40 -108 100 -100 98 -38Z', HORN),
  line('M-50 0V-40M28 -6V-50', 11, DARK),
);

/**
 * Up to 0.05 the mouth is a closed line, beyond that an open shape. A negative `glad` bends the
 * line the other way: at 1 the ends sit at 754 and the middle pulls to 860, at -1 they are 806 and
 * 700, a frown.
 */
const snout = (open: number, glad: number) =>
  fill('M330 640C340 560 660 560 670 640C720 760 690 890 500 900C310 890 280 760 330 640Z', '#58B873') +
  fill(circle(440, 640, 20, 14) + circle(560, 640, 20, 14), DARK) +
  (open > 0.05
    ? fill(circle(500, 792, 120 - 20 * open, 84 * open), '#5A1420') +
      fill(`M420 ${796 - 70 * open}l22 52l22 -56ZM580 ${796 - 70 * open}l-22 52l-22 -56Z`, HORN)
    : line(`M380 ${780 - 26 * glad}Q500 ${780 + 80 * glad} 620 ${780 - 26 * glad}`, 15, DARK) +
      fill(`M420 ${784 + 10 * glad}l16 44l18 -38ZM580 ${784 + 10 * glad}l-16 44l-18 -38Z`, HORN));

/**
 * The arm reaches left to about x -384, so the cover can bring the friend in from the right and
 * have the hand land on the dragon.
 */
const friend =
  fill('M40 1700C20 1300 60 1090 220 1050C380 1080 440 1300 440 1700Z', '#F2C230') +
  path('M44 1300H430M34 1400H440M34 1500H440', { stroke: '#E2584A', strokeWidth: 34 }) +
  fill(circle(170, 900, 138, 150), '#C98A5E') +
  fill('M60 800C90 690 330 700 350 880C360 990 330 1050 290 1060C300 960 250 880 190 850C150 850 90 850 60 800Z', INK) +
  line('M66 920Q92 900 116 920', 11) +
  line('M70 990Q96 1012 124 992', 11) +
  fill(circle(118, 966, 28, 18), '#E88A7A') +
  line('M190 1170C60 1160 -120 1120 -300 1150', 92, '#F2C230') +
  fill(circle(-330, 1152, 54, 46), '#C98A5E');

const price = place(
  group(
    {},
    fill('M0 -96L74 -40V130H-74V-40Z', PAPER),
    fill(circle(0, -46, 14), SKY),
    line('M-22 -6L-46 56H-6M-16 22V90', 13, '#D8352C'),
    line(box(12, -2, 38, 90, 19), 13, '#D8352C'),
  ),
  { x: 148, y: 396, turn: 8, scale: 1.12 },
);

/**
 * The wing joins the body at 0, 0 and spreads to the left. The right wing is the same shape
 * flipped.
 */
const WING =
  'M0 0C-150 -260 -420 -470 -780 -430C-670 -330 -690 -250 -640 -130C-530 -190 -440 -160 -400 -30C-310 -90 -190 -60 -130 70Z';

export const drawUsedDragonCover = (_ = 0, now: MovementProgress = {}) => {
  const { blink = 0, shut = 0, look = 0, sad = 0, glad = 0, hug = 0, fire = 0, eat = 0, fly = 0, seconds = 0 } = now;
  const { talk = 0, dance = 0, swing = 0, drop = 0, trot = 0 } = now;
  // The mask has to come down for anything that shows the muzzle. Fire, joy, speech and a hug
  // lower it during their first quarter, and the largest value wins, so overlapping movements
  // don't add up.
  const off = Math.max(now.off ?? 0, ...[fire, glad, talk, hug].map(one => progressOfMovementStage(one, 0, 0.25)));
  // A window: the flames come up between 0.35 and 0.45, once the mask is down, and die away
  // between 0.97 and 1.
  const blowing = progressOfMovementStage(fire, 0.35, 0.45) * (1 - progressOfMovementStage(fire, 0.97, 1));
  // A hug or gladness cancels sadness, so the droop, the tear and the low mask fade as the dragon
  // is comforted.
  const gloom = sad * (1 - progressOfMovementStage(hug, 0.4, 0.8)) * (1 - glad);
  // Runs from -1 to 1. Plain sadness gives 0 - 1 = -1, which `snout` draws as a frown.
  const cheer = Math.max(glad, progressOfMovementStage(hug, 0.5, 0.9)) - gloom;
  const flap = busy(fly) * Math.sin(seconds * 9);
  const dancing = busy(dance);
  // 1 is fully open, and the strongest closing cause decides. Full gloom leaves 0.65, while a hug
  // leaves 0.04, below the 0.12 where the head switches to closed eyelid lines.
  const lids = 1 - Math.max(blink, shut, 0.35 * gloom, 0.96 * progressOfMovementStage(hug, 0.5, 0.8));
  const gaze = { x: -30 * look, y: -8 * look + 16 * gloom };
  // The whites stay still and the gold and black move over them. Sideways travel is halved here to
  // keep the iris inside the white.
  const eyes =
    fill(circle(366, 470, 62) + circle(634, 470, 62), PAPER) +
    transformAroundPoint(
      fill(circle(366, 470, 46) + circle(634, 470, 46), GOLD) +
        fill(circle(376, 476, 15, 36) + circle(644, 476, 15, 36), INK),
      [500, 470],
      { x: gaze.x * 0.5, y: gaze.y },
    );
  // `side` makes the two brows tilt in opposite directions when gloomy. Negative cheer is ignored,
  // so sadness does not also push them down.
  const brow = (x: number, side: number) => ({
    at: [x, 380] as const,
    to: { turn: side * 17 * gloom, y: -16 * cheer * (cheer > 0 ? 1 : 0) },
  });
  const [left, right] = [brow(352, -1), brow(648, 1)];
  // The mouth makes one wide opening while the pony goes in, then chews with small movements of up
  // to 0.25 after 0.55.
  const chews = eat > 0.55 ? 0.25 * Math.abs(Math.sin(seconds * 9)) : arc(progressOfMovementStage(eat, 0.2, 0.6));
  // Painted back to front, from horns and ears to the muzzle. The muzzle is added only when the
  // mask is lowered, eaten or running away, since the pony hides that area otherwise. The mouth
  // opens to the largest of fire, chewing and speech. Above 0.3 gloom a tear slides down every
  // 1.67 seconds.
  const head =
    fill(
      'M330 300C210 250 160 130 196 20C250 110 330 160 420 216ZM670 300C790 250 840 130 804 20C750 110 670 160 580 216Z',
      HORN,
    ) +
    line(
      'M232 126Q262 140 290 116M270 196Q304 200 330 172M768 126Q738 140 710 116M730 196Q696 200 670 172',
      10,
      '#D9C08A',
    ) +
    transformAroundPoint(fill('M262 470L96 380L240 590Z', DARK), [262, 500], { turn: -34 * gloom }) +
    transformAroundPoint(fill('M738 470L904 380L760 590Z', DARK), [738, 500], { turn: 34 * gloom }) +
    fill('M452 222L500 112L548 222ZM392 240L420 146L474 224ZM608 240L580 146L526 224Z', DARK) +
    fill(HEAD, HIDE) +
    fill(
      circle(560, 300, 22, 15) + circle(430, 318, 17, 12) + circle(640, 372, 16, 11) + circle(342, 380, 19, 13),
      DARK,
    ) +
    (lids > 0.12
      ? transformAroundPoint(eyes, [500, 470], { wide: 1, tall: lids })
      : line('M306 470Q366 510 426 470M574 470Q634 510 694 470', 15, DARK)) +
    transformAroundPoint(line('M286 392Q340 352 418 372', 17, DARK), left.at, left.to) +
    transformAroundPoint(line('M714 392Q660 352 582 372', 17, DARK), right.at, right.to) +
    (off || eat || now.flee ? snout(Math.max(blowing, chews, talk * Math.abs(Math.sin(seconds * 8))), cheer) : '') +
    (gloom > 0.3
      ? path(`M330 ${540 + 260 * ((seconds * 0.6) % 1)}q-32 54 0 70q32 -16 0 -70Z`, { fill: '#7AD0FF' })
      : '');
  // Applied to pony and claw together, so the hand keeps its grip while the mask tips aside.
  const held = { turn: 66 * off, x: 70 * off, y: 90 * off + 60 * gloom };
  const swallowed = progressOfMovementStage(eat, 0.3, 0.6);
  const rocks = -9 * trot * Math.sin(seconds * 9);
  // Swallowing shrinks the pony to a tenth of its width and then hides it at exactly 1. Fleeing
  // carries it 1100 to the right, past the page edge. Both act on the pony alone, and the claw
  // stays behind.
  const toy = transformAroundPoint(place(pony, { x: 500, y: 714, turn: 3, scale: 0.98 }), [500, 714], {
    x: -40 * swallowed + 1100 * progressOfMovementStage(now.flee ?? 0, 0.1, 1) ** 1.5,
    y:
      90 * swallowed -
      60 * busy(now.flee ?? 0) * Math.abs(Math.sin(seconds * 9)) -
      40 * trot * Math.abs(Math.sin(seconds * 9)),
    turn: rocks,
    wide: 1 - 0.9 * swallowed,
    opacity: swallowed < 1 ? 1 : 0,
  });
  // The wings unfold in the first 0.3 of the flight. This also narrows the dragon to 0.44, which
  // makes room for them.
  const spread = progressOfMovementStage(fly, 0, 0.3);
  // Lower body, tail and feet lie mostly below the page bottom at 1667, so they are added just for
  // flying, when the dragon rises and they come into view.
  const aloft =
    fill(circle(500, 1680, 540, 330), HIDE) +
    fill('M860 1800C1100 1900 1300 1760 1360 1540L1420 1640L1480 1500L1380 1440C1340 1600 1100 1760 800 1560Z', HIDE) +
    fill(circle(300, 1960, 130, 90) + circle(700, 1960, 130, 90), DARK) +
    fill(circle(500, 1680, 214, 250), BELLY);
  // Scaling happens around the wing's root before it is placed, so a wing grows out of the
  // shoulder. At `spread` 0 it has no size.
  const wing = (at: readonly [number, number], side: number) =>
    place(
      transformAroundPoint(fill(WING, DARK), [0, 0], {
        wide: spread,
        tall: spread * (1 + 0.3 * flap),
        turn: 18 * flap,
      }),
      {
        x: at[0],
        y: at[1],
        flip: side < 0,
      },
    );
  // Wings and lower body come first so the chest covers their joins, and the shoulder spikes go
  // once the wings are fully spread. The mask follows the head to cover the muzzle. The tag swings
  // from the horn tip at 226, 96 but sits outside the head's transform, so it does not turn with
  // the head.
  const dragon =
    (fly ? wing([260, 1030], 1) + wing([740, 1030], -1) + aloft : '') +
    fill('M-40 1667C-30 1180 130 980 330 900H670C870 980 1030 1180 1040 1667Z', HIDE) +
    fill('M300 1667C290 1300 380 1030 500 1010C620 1030 710 1300 700 1667Z', BELLY) +
    line('M352 1240Q500 1296 648 1240M330 1370Q500 1430 670 1370M316 1506Q500 1566 684 1506', 12, '#DDBF72') +
    (spread === 1 ? '' : fill('M60 1130L-60 860L210 960ZM940 1130L1060 860L790 960Z', DARK)) +
    transformAroundPoint(head, [500, 930], {
      turn:
        -7 * look +
        6 * dancing * Math.sin(seconds * 5) -
        4 * progressOfMovementStage(hug, 0.4, 0.8) +
        3 * blowing * Math.sin(seconds * 20),
      y: 34 * gloom - 40 * arc(progressOfMovementStage(fire, 0.2, 0.45)),
    }) +
    line('M170 1250C190 1130 290 1070 400 1096M830 1250C810 1130 700 1070 590 1096', 15, DARK) +
    transformAroundPoint(toy + place(claw, { x: 486, y: 1110, scale: 0.94 }), [486, 1130], held) +
    transformAroundPoint(line('M226 96C180 190 150 250 150 306', 8) + price, [226, 96], {
      turn: 12 * swing * Math.sin(seconds * 5) + 40 * drop + 5 * dancing * Math.sin(seconds * 5),
      y: 1500 * drop ** 2,
    });
  // Take-off starts at 0.4, after the wings have finished opening at 0.3. Squaring it makes the
  // climb start slowly, and its 1800 carries the dragon off the top.
  const up = progressOfMovementStage(fly, 0.4, 1) ** 2;
  // The friend is drawn after the dragon so that the arm lies over it, and slides from x 1260 to
  // 560 in the first half of the hug. Hearts follow from 0.6, when the dragon's mood has begun to
  // lift, and snores wait until `shut` passes 0.7.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', SKY),
    fill(circle(500, 560, 460), '#FFB25C'),
    markMovablePart(
      'dragon hero brisket head face eye mouth monster lizard',
      transformAroundPoint(dragon, [500, 1300], {
        y: -1800 * up - 100 * spread - 50 * spread * flap - 50 * dancing * Math.abs(Math.sin(seconds * 5)),
        turn: 3 * dancing * Math.sin(seconds * 5) + 8 * up,
        wide: 1 - 0.56 * spread,
      }),
      {
        keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh' },
        does: {
          off: 'tak remov lower reveal pull show unmask',
          fire: 'fire breath spit blow roar burn flam',
          eat: 'eat bite chew swallow gobbl devour',
          hug: 'hug embrac cuddl comfort kiss pet',
          glad: 'smil grin happ cheer',
          sad: 'sad cry cri weep disappoint unhapp upset',
          shut: 'sleep asleep clos shut snor',
          fly: 'fl soar leav wing',
          dance: 'danc jump hop',
          look: 'look glanc see notic read stare turn check',
        },
      },
    ),
    markMovablePart('mask pony horse stick puppet', '', {
      keeps: { trot: 'trot gallop neigh whinny nod mov talk jump run danc' },
      does: { flee: 'away leav escap', off: 'fall drop com slip off down tak', eat: 'disappear vanish' },
    }),
    markMovablePart('tag price label', '', {
      keeps: { swing: 'swing sway dangl flutter mov wav' },
      does: { drop: 'fall drop com off rip tear fl' },
    }),
    markMovablePart('someone somebody friend person girl boy child woman man customer', '', {
      does: { hug: 'com hug embrac cuddl walk appear approach comfort pet kiss buy' },
    }),
    markMovablePart('wing', '', { does: { fly: 'flap spread beat open unfold mov' } }),
    hug > 0 &&
      transformAroundPoint(friend, [600, 1300], {
        x: 560 + 700 * (1 - progressOfMovementStage(hug, 0, 0.5)),
        y: 20 * Math.sin(seconds * 3),
        turn: -5 * progressOfMovementStage(hug, 0.4, 0.7),
      }),
    drawHearts(500, 250, progressOfMovementStage(hug, 0.6, 1)),
    blowing > 0 && place(drawFlames(seconds, 6.4 * blowing), { x: 440, y: 800, turn: 172 }),
    drawSnores(650, 300, seconds, PAPER, progressOfMovementStage(shut, 0.7, 1)),
  );
};
