/*
 * Builds the pictures for one story's places as SVG strings, from plain shapes, kit scenery and
 * two faces that can move. Drawing pieces are joined in painting order, so a later string covers
 * an earlier one. The garden and forest views receive the current movement amounts and hand them
 * to bushFace and oakFace, which turn amounts and elapsed seconds into shape positions. No state
 * is kept between calls: the same amounts and seconds give the same face, and missing amounts
 * count as 0, the resting pose. The movement names listed with a marked part match the fields its
 * drawing reads.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawBough, drawClouds, drawGrassBlades, drawHill, drawSky, drawSunOrMoonDisc, drawTreeRow } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';

/**
 * The names are bound by position, so a colour inserted in the middle of the list shifts the names
 * after it. INK and PAPER also serve as two of the inks in the manner below.
 */
const [INK, FERN, LEAF, PAPER, BARK] = ['#26301E', '#4E6E3A', '#8AA858', '#F4E8C8', '#8A5E3A'];

/**
 * x is the middle of the chair and foot the y of the floor under it, so seat(430, 1100) has legs
 * from y 1030 to 1100. Offsets are left edges, which is why the pairs look uneven: legs 40 wide at
 * -210 and 170 reach 210 on both sides, and arms 100 wide at -270 and 170 reach 270. The arms come
 * last so that they overlap the cushion.
 */
const seat = (x: number, foot: number) =>
  [-210, 170].map(dx => rect(x + dx, foot - 70, 40, 70, '#4E2E20')).join('') +
  rect(x - 200, foot - 640, 400, 520, '#9A4436', 90) +
  rect(x - 160, foot - 600, 320, 400, '#B85A44', 70) +
  rect(x - 230, foot - 260, 460, 200, '#8A3A2E', 30) +
  rect(x - 180, foot - 300, 360, 110, '#C86A4E', 40) +
  [-270, 170].map(dx => rect(x + dx, foot - 380, 100, 320, '#A84A3A', 46)).join('');

/**
 * With no amounts given, the eyes are open and the mouth is a slight smile. Talking replaces the
 * mouth line with an open mouth, so smile and sad have no visible effect while talk is above 0.05.
 */
function bushFace({ blink = 0, talk = 0, smile = 0, sad = 0, look = 0, seconds = 0 }: MovementProgress): string {
  // One number bends the mouth both ways. At smile 1 the middle control point drops to 740 and the
  // ends rise to 662 and 660. At sad 1 glad is -1.7, so the control point climbs to 659, above the
  // ends at about 684 and 682, which makes a frown. The resting curve already smiles, so sadness
  // needs the larger factor to turn it over.
  const glad = smile - 1.7 * sad;
  const eyes = [430, 540].map(x => fill(circle(x, 590, 19, 25), INK) + fill(circle(x + 6, 582, 6), PAPER)).join('');
  // The floor of 0.08 leaves a thin line for a closed eye instead of letting it vanish. The
  // talking mouth's height runs from 8 to 34 at talk 1; Math.abs keeps the negative half of the
  // sine from shrinking it below 8.
  return (
    transformAroundPoint(eyes, [486, 590], { x: 26 * look, wide: 1, tall: Math.max(0.08, 1 - blink) }) +
    (talk > 0.05
      ? fill(circle(486, 682, 34, 8 + 26 * talk * Math.abs(Math.sin(seconds * 8))), INK)
      : drawLine(
          `M${440 - 14 * smile} ${670 - 8 * glad}Q486 ${710 + 30 * glad} ${530 + 14 * smile} ${668 - 8 * glad}`,
          INK,
          11,
        ))
  );
}

/**
 * Draws one large eye with its lid and brow, then a mouth and, when crying, a tear. The amount
 * wide acts twice: its early part closes the eye and its later part, from 0.4, stretches the eye
 * and lifts the lid, so the eye shuts before it opens wide.
 */
function oakFace({
  blink = 0,
  talk = 0,
  shut = 0,
  wide = 0,
  cry = 0,
  look = 0,
  seconds = 0,
}: MovementProgress): string {
  // The strongest closing amount wins rather than their sum, so a blink of 0.5 during a shut of
  // 0.8 leaves 0.2 open and overlapping movements do not push the value below 0.
  const open = 1 - Math.max(blink, shut, 0.95 * arc(progressOfMovementStage(wide, 0, 0.3)));
  // The dark centre grows from 46 to 58 as wide goes to 1, within the 92 of the green ring. The
  // point 630, 464 is repeated as the anchor when the pupil is shifted, so move both together.
  const pupil =
    fill(circle(630, 464, 92), '#5E8A3E') +
    fill(circle(630, 464, 46 + 12 * wide), INK) +
    fill(circle(662, 430, 19), PAPER);
  // This outline is both the eyeball's fill and the clip for a shifted pupil. At look 1 the pupil
  // moves 96 left, putting its edge at 630 - 92 - 96 = 442, past the eyeball's corner at 446, so
  // it must be cut there. At look 0 it fits and the clip is skipped.
  const ball = 'M446 470C510 340 760 340 844 464C770 590 540 600 446 470Z';
  // Position of the tear within its fall, repeating about every 1.4 seconds. At 2 seconds 1.4
  // leaves 0.4, which puts the tip at 580 + 168 = 748; at the end of the fall it jumps back to
  // 580.
  const part = (seconds * 0.7) % 1;
  // The socket is painted first, then the eyeball, the lid over it and the brow line. As the
  // eyeball flattens towards 0.03 of its height, the lid stretches to as much as 1.9 times its
  // own, so the two must keep using the same open value.
  return (
    fill('M410 470C470 300 780 290 880 460C800 640 520 650 410 470Z', '#5E3A22') +
    transformAroundPoint(
      fill(ball, '#F2DFAE') +
        (look
          ? group({ clip: ball }, transformAroundPoint(pupil, [630, 464], { x: -96 * look, y: 30 * look }))
          : pupil),
      [640, 468],
      { wide: 1, tall: Math.max(0.03, open) * (1 + 0.16 * progressOfMovementStage(wide, 0.4, 1)) },
    ) +
    transformAroundPoint(fill('M420 440C500 290 780 280 876 440C780 350 520 350 420 440Z', '#7A4E30'), [640, 360], {
      wide: 1,
      tall: 1 + 0.9 * (1 - open),
      y: -14 * progressOfMovementStage(wide, 0.4, 1),
    }) +
    drawLine('M400 370C500 220 800 220 900 360', '#5E3A22', 26) +
    (talk > 0.05
      ? fill(circle(640, 680, 120, 14 + 60 * talk * Math.abs(Math.sin(seconds * 6))), '#3A2416')
      : drawLine('M480 620Q640 690 800 610', '#6E4628', 12)) +
    (cry
      ? fill(`M560 ${580 + 420 * part}q-34 60 0 76q34 -16 0 -76Z`, '#9AD0F0', {
          opacity: progressOfMovementStage(cry, 0, 0.2),
        })
      : '')
  );
}

/**
 * One manner is shared by the three views. The first view takes no movement amounts and is a still
 * picture; the other two default to an empty object, so they can be drawn without movement as
 * well.
 */
export const thornAmbassadorPlaces: StoryPlaces = {
  manner: {
    screen: 'hatch',
    size: 7,
    angle: 38,
    rough: 0.45,
    shadow: '#2E3A2A',
    inks: [INK, '#6A7A4A', '#C8B47A', PAPER],
    pull: 0.3,
    pen: '#2E2A1C',
    stray: 1.4,
    paper: 0.06,
  },
  views: {
    '': () =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1000, '#D2CB98'),
          drawRepeatedly(9, i => rect(i * 124, 0, 62, 860, '#C8C08A')),
          rect(0, 800, 1000, 160, '#8A7A4E') + rect(0, 796, 1000, 16, BARK),
          rect(0, 950, 1000, 830, '#A8744A') + drawFloorboards(950, '#7A5030', { spread: 340 }),
          rect(760, 260, 230, 700, BARK) +
            rect(784, 284, 182, 676, '#F4EFC8') +
            fill('M784 700Q880 640 966 690V960H784Z', LEAF) +
            drawTreeRow('poplar', 720, 240, FERN, { from: 790, to: 960, count: 2 }),
          drawLine(
            'M430 560C440 420 400 340 330 240M440 480C480 360 540 300 560 180M420 400C360 360 280 370 220 330M480 370C540 360 600 340 660 350',
            BARK,
            34,
          ),
          drawBough(380, 220, 330, LEAF, { flip: true, seed: 4, leaf: 1.7 }),
          drawBough(420, 130, 330, FERN, { seed: 9, leaf: 1.7 }),
          drawBough(330, 330, 260, FERN, { flip: true, seed: 2, leaf: 1.4 }),
          drawBough(500, 300, 230, LEAF, { seed: 6, leaf: 1.4 }),
          drawBough(480, 90, 330, LEAF, { flip: true, seed: 12, leaf: 1.6 }),
          seat(430, 1100),
          drawLine(
            'M270 1090C230 1180 160 1170 90 1250M580 1090C620 1160 590 1220 640 1290M420 1090C410 1180 450 1220 420 1310',
            BARK,
            24,
          ),
          fill('M-20 1330H330V1800H-20Z', '#6E4628') + rect(-20, 1310, 380, 44, '#8A5E3A'),
          fill(
            'M60 1290H290L330 1330C360 1560 480 1600 560 1500C660 1370 700 1160 800 1040L870 930H950L900 1060C800 1200 770 1440 660 1600C520 1780 300 1720 280 1340L60 1344Z',
            PAPER,
          ),
          drawRepeatedly(5, i => drawLine(`M${90} ${1302 + i * 9}H${240 - (i % 2) * 40}`, BARK, 3)),
          drawRepeatedly(9, i => drawLine(`M${600 + i * 24} ${1520 - i * 56}l52 24`, '#B8A47A', 6)),
          drawPlacedThing('acorn', 170, 1296, 90),
        ],
        {
          dark: [drawEdgeShadow('foot', 320, 0.35)],
          light: [drawLightShaft('784 284,966 284,700 1200,300 1200', '#FFFBDC', 0.4, 0.03)],
        },
      ),
    // wave is listed with the bush's movements but is not read by bushFace. The raised branch,
    // painted before the face, reads it directly and swings up to 20 either way about 560, 450,
    // where it leaves the bush.
    garden: (now: MovementProgress = {}) => {
      // x is the middle and foot the base line. The rim starts above the body and overlaps its top
      // by 26, hiding the join. Pots are painted after their trunks to cover the trunk ends, and
      // share their centres: the first trunk is 26 wide from 140, giving 153.
      const pot = (x: number, foot: number) =>
        fill(`M${x - 84} ${foot - 130}H${x + 84}L${x + 60} ${foot}H${x - 60}Z`, '#B8603E') +
        rect(x - 96, foot - 156, 192, 40, '#C8744E', 8);
      // The shape is drawn around 0, 0, near the screw, and then moved and turned as a whole. The
      // second blade is the first with its x values negated.
      const shears = (x: number, y: number, turn: number) =>
        place(
          fill('M-8 -240L20 -260L26 10H-6Z', '#D8DCD0') +
            fill('M8 -240L-20 -260L-26 10H6Z', '#B8C0B8') +
            drawLine('M-16 10C-60 60 -70 110 -50 170M16 10C60 60 70 110 50 170', BARK, 24) +
            fill(circle(0, 4, 14), INK),
          { x, y, turn },
        );
      return createPlaceDrawing(
        [
          drawSky(['#A8C8B8', '#E2E8C8', PAPER], 800),
          drawClouds(3, 90, 240, '#FFFFFF', { size: 110 }),
          rect(0, 640, 1000, 320, '#5E7E3E') + rect(0, 630, 1000, 26, '#7A9E4E'),
          drawRepeatedly(24, i => fill(circle(20 + i * 42, 700 + (i % 4) * 60, 12, 7), '#4E6E34')),
          rect(0, 960, 1000, 820, '#E2CFA0'),
          rect(140, 760, 26, 300, BARK) + rect(24, 410, 260, 380, FERN, 12) + rect(24, 410, 90, 380, '#6A8E46', 12),
          pot(153, 1130),
          rect(842, 760, 26, 300, BARK) +
            fill('M855 300L990 800H720Z', FERN) +
            fill('M855 300L850 800H720Z', '#6A8E46'),
          pot(855, 1130),
          rect(486, 700, 28, 400, BARK) + fill(circle(500, 600, 184), FERN) + fill(circle(446, 560, 112), '#6A8E46'),
          transformAroundPoint(
            drawLine(
              'M560 450C600 360 560 290 620 190M590 350C650 330 660 290 700 280M584 290C540 260 530 220 500 210',
              BARK,
              15,
            ) +
              drawBough(600, 240, 150, LEAF, { seed: 4, leaf: 1.1 }) +
              drawBough(590, 330, 130, LEAF, { seed: 8, leaf: 1 }) +
              drawBough(600, 200, 140, LEAF, { flip: true, seed: 6, leaf: 1.1 }) +
              drawStandingThing('rose', 622, 220, 110),
            [560, 450],
            { turn: 20 * (now.wave ?? 0) * Math.sin((now.seconds ?? 0) * 7) },
          ),
          markMovablePart('bush tree topiary hero face ball hedge plant shrub', bushFace(now), {
            keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh', wave: 'wav shak danc greet' },
            does: { smile: 'smil grin happ', sad: 'sad cry cri frown weep', look: 'look glanc watch turn' },
          }),
          pot(500, 1200),
          shears(210, 1500, -66),
          drawManyRandomly(
            26,
            5,
            ({ between }) =>
              `<g transform="translate(${between(280, 900)} ${between(1240, 1600)}) rotate(${between(0, 360)})">${fill('M-22 0C-9 -14 9 -14 22 0C9 14 -9 14 -22 0Z', between(0, 1) < 0.5 ? FERN : LEAF)}</g>`,
          ),
          drawPlacedThing('bee', 760, 330, 44),
        ],
        { lift: 120, dark: [drawEdgeShadow('foot', 320, 0.3)] },
      );
    },
    // Movement enters this view through oakFace alone. The face follows the trunk and bark lines
    // so they do not cross it, and the boughs come after it to hang in front. The four axes step
    // right, down and larger, from size 250 to 316, while their turn goes from -12 to 3.
    forest: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#E8A878', '#F4D8A0', '#FFF4D0'], 900),
          drawSunOrMoonDisc(130, 560, 74, '#FFF8E0'),
          drawTreeRow('bare', 900, 560, '#B8A070', { count: 4, seed: 3, to: 420 }),
          drawHill(900, 50, '#8A9A5A', { seed: 5 }),
          fill(
            'M330 -20C400 300 340 700 300 900C270 1080 130 1240 -40 1330L60 1400C200 1330 320 1300 400 1330C440 1380 430 1500 480 1560C560 1420 640 1360 760 1380C880 1400 940 1440 1040 1460V-20Z',
            BARK,
          ),
          drawRepeatedly(8, i =>
            drawLine(
              `M${430 + i * 74} -20C${470 + i * 66} 260 ${380 + i * 90} 380 ${400 + i * 84} 620S${380 + i * 80} 1020 ${350 + i * 96} ${1250 + (i % 3) * 40}`,
              '#6E4628',
              11,
            ),
          ),
          markMovablePart('tree oak eye hero trunk face', oakFace(now), {
            keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh yawn groan whisper' },
            does: {
              shut: 'clos shut sleep',
              wide: 'open wak widen star',
              cry: 'cry cri weep',
              look: 'look glanc watch turn',
            },
          }),
          drawBough(640, 40, 520, LEAF, { flip: true, seed: 4, leaf: 1.7 }),
          drawBough(700, 20, 360, FERN, { seed: 7, leaf: 1.6 }),
          drawGrassBlades(1330, 70, '#6A8A44', { count: 50, to: 420 }),
          drawRepeatedly(4, i =>
            drawPlacedThing('axe', 110 + i * 100, 1290 + i * 46, 250 + i * 22, {
              turn: -12 + i * 5,
              colour: '#C84A3A',
            }),
          ),
          drawGrassBlades(1790, 330, '#3E5A2A', { count: 60 }),
          drawPlacedThing('acorn', 730, 1610, 110),
        ],
        {
          dark: [drawEdgeShadow('foot', 300, 0.35), drawEdgeShadow('right', 160, 0.3)],
          light: [drawShine(130, 560, 460, '#FFF2C0', 0.5)],
        },
      ),
  },
};
