/*
 * Draws the indoor views of a house story: a leaning cake under a lamp, a table with an envelope,
 * and a hallway with a wall of letterboxes. A view reads its movement amounts from now, with 0 for
 * what is missing, and passes an ordered list of shapes to createPlaceDrawing, later ones in
 * front. Marked parts name the words and the movement keys; the shapes that react to a key may be
 * separate entries in the same list.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * Unpacked by position, so a colour inserted in the middle shifts every name after it.
 */
export const [INK, NAVY, SLATE, LAMP, CREAM, CORAL] = [
  '#141C3A',
  '#24386A',
  '#5A74A4',
  '#FFC870',
  '#FFF2D4',
  '#E8685A',
];

/**
 * The sheet is built around its own centre, so x, y is the middle and turn spins it in place.
 * Sizes are fractions of w: at w 100 it is 100 by 130, with text lines of 70 and 50 in turn. The
 * strip at the top sticks out past the paper edge.
 */
export const letter = (x: number, y: number, w: number, turn = 0) =>
  place(
    rect(-w / 2, -w * 0.65, w, w * 1.3, CREAM) +
      drawRepeatedly(5, i => rect(-w * 0.36, -w * 0.44 + i * w * 0.2, w * (i % 2 ? 0.5 : 0.7), w * 0.06, SLATE)) +
      rect(-w * 0.2, -w * 0.74, w * 0.4, w * 0.14, '#F2D890'),
    { x, y, turn },
  );

/**
 * The parameter defaults let the cake be drawn from an empty object.
 */
function leaningCake({
  out = 0,
  flicker = 0,
  topple = 0,
  gone = 0,
  grow = 0,
  wobble = 0,
  seconds = 0,
}: MovementProgress): string {
  // The candles follow the sloping top, each 86 further right and 17 higher, with the last set 6
  // lower. They go out one after another from the left, at out values above 0.05, 0.23, 0.41, 0.59
  // and 0.77, so at 0.5 three are out and two still burn. A flame pivots just above its wick end,
  // and i shifts the phase so that neighbours do not flicker together.
  const cake =
    fill('M240 880V640C240 600 760 510 760 560V880Z', '#E8A868') +
    fill('M240 760L760 730V774L240 802Z', CORAL) +
    fill(
      'M240 690C220 560 320 600 420 570C560 530 700 480 770 520C800 600 750 640 740 610C720 580 700 640 670 640C630 640 640 590 600 600C560 610 570 680 530 680C490 680 500 620 450 630C410 640 420 710 380 710C340 710 350 650 310 660C280 670 270 730 240 690Z',
      '#FFD8E2',
    ) +
    drawRepeatedly(
      5,
      i =>
        rect(330 + i * 86, 452 - i * 17 + (i === 4 ? 6 : 0), 15, 110, [CREAM, CORAL][i % 2]!) +
        (out > i * 0.18 + 0.05
          ? ''
          : transformAroundPoint(
              fill(`M${337 + i * 86} ${396 - i * 17}q22 34 0 52q-22 -18 0 -52Z`, LAMP),
              [337 + i * 86, 448 - i * 17],
              {
                turn: 14 * flicker * Math.sin(seconds * 11 + i),
                tall: 1 + 0.3 * flicker * Math.sin(seconds * 17 + i * 2),
                wide: 1,
              },
            )),
    );
  // The pivot is the lower right corner of the cake at table height, so it tips over that edge.
  // Squaring topple makes the fall start slowly: 0.5 gives 17.5 degrees, 1 gives 70. The drop of
  // 500 begins only after topple passes 0.6, once the cake has visibly tipped. Candles and flames
  // are inside the cake, so they go with it.
  return transformAroundPoint(cake, [760, 880], {
    turn: 2 * wobble * Math.sin(seconds * 8) + 70 * topple ** 2,
    y: 500 * progressOfMovementStage(topple, 0.6, 1),
    wide: 1 + 0.25 * grow,
    opacity: 1 - gone,
  });
}

/**
 * Each view defaults now to an empty object and then shows its resting state.
 */
export const houseInteriorPlaces: StoryPlaces['views'] = {
  // The cake and its flames react to two marked parts: topple, gone, grow and wobble belong to the
  // cake, out and flicker to the candles.
  lamplight: (now: MovementProgress = {}) => {
    // Draws a dimension line with end ticks and a label. Equal x values mean a vertical line,
    // which gets flat ticks; otherwise the line is taken as level and both ticks use y1. The plate
    // behind the words is 30 per character plus 20, so five characters give 170, and it must
    // precede the writing.
    const measure = (x1: number, y1: number, x2: number, y2: number, words: string) =>
      drawLine(`M${x1} ${y1}L${x2} ${y2}`, CREAM, 6) +
      (x1 === x2
        ? [y1, y2].map(y => drawLine(`M${x1 - 20} ${y}h40`, CREAM, 6))
        : [x1, x2].map(x => drawLine(`M${x} ${y1 - 20}v40`, CREAM, 6))
      ).join('') +
      rect((x1 + x2) / 2 - words.length * 15 - 10, (y1 + y2) / 2 - 28, words.length * 30 + 20, 56, NAVY) +
      writing(words, (x1 + x2) / 2, (y1 + y2) / 2, 34, CREAM, 6);
    // The lower measure runs from 240 to 760, the width of the cake at rest, so the two belong
    // together. The props on the right and the plumb line are separate entries and stay put when
    // the cake falls.
    return createPlaceDrawing(
      [
        rect(0, 0, 1000, 1778, NAVY),
        drawRepeatedly(13, i => rect(i * 84, 0, 3, 960, SLATE, 0, { opacity: 0.5 })) +
          drawRepeatedly(12, i => rect(0, i * 84, 1000, 3, SLATE, 0, { opacity: 0.5 })),
        rect(494, -10, 12, 90, INK) +
          fill('M430 76H570L650 170H350Z', CORAL) +
          fill(circle(500, 172, 60, 22), '#FFF6D8'),
        rect(0, 880, 1000, 60, '#D8925A') + rect(0, 940, 1000, 840, '#7A4A3A'),
        fill(circle(500, 886, 330, 30), '#FFFFFF'),
        markMovablePart('cake hero tart birthday', leaningCake(now), {
          does: {
            topple: 'fall topple collaps tip slid lean drop',
            gone: 'eaten disappear vanish',
            grow: 'grow ris bigger',
          },
          keeps: { wobble: 'wobbl shak trembl jiggl mov danc' },
        }),
        markMovablePart('candle flame fire light', '', {
          keeps: { flicker: 'flicker burn danc mov' },
          does: { out: 'out blow extinguish die off' },
        }),
        drawLine('M800 880L770 560M800 880L860 880M860 880L770 640', '#C8A27A', 17),
        drawLine('M190 880V380', CORAL, 6) + fill('M172 840H208L190 886Z', CORAL),
        measure(240, 980, 760, 980, '11.40'),
        measure(910, 520, 910, 870, '7 CM'),
        [-1, 1]
          .map(side =>
            place(fill('M-110 0H110C100 60 60 70 0 70C-60 70 -100 60 -110 0Z', INK) + rect(100, 4, 170, 26, INK, 13), {
              x: 500 + side * 250,
              y: 1180 + side * 40,
              flip: side < 0,
            }),
          )
          .join(''),
        fill(circle(520, 1440, 210, 40), '#F2E8DC') +
          drawManyRandomly(30, 4, ({ between }) =>
            fill(circle(between(280, 780), between(1380, 1520), between(4, 11)), '#F2E8DC'),
          ),
        drawLine(
          'M480 1440a34 34 0 1 0 68 0a34 34 0 1 0 -68 0M560 1440a34 34 0 1 0 68 0a34 34 0 1 0 -68 0M548 1436Q554 1428 560 1436',
          INK,
          8,
        ),
      ],
      { dark: [drawEdgeShadow('foot', 320, 0.4)], light: [drawShine(500, 320, 460, LAMP, 0.45)] },
    );
  },
  // Opening has two stages. Up to 0.35 the flap line is scaled from 1 through 0 to -0.8 about its
  // top edge, which folds it upwards; after that the card slides up by 300. The card comes before
  // the envelope front in the list, so it rises from behind it, and it is fully transparent until
  // open is above 0. Both are inside the tilted group and so move along the envelope's own axis.
  // The holes of the button are 1.257 radians apart, a fifth of a circle.
  night: (now: MovementProgress = {}) =>
    createPlaceDrawing(
      [
        rect(0, 0, 1000, 1778, '#8A5A44'),
        drawRepeatedly(7, i => rect(0, 130 + i * 250, 1000, 7, '#6E4434')),
        fill(circle(500, 620, 520, 620), '#B8784E') + fill(circle(500, 620, 496, 596), '#C8885A'),
        place(
          rect(-316, -196, 640, 410, '#5A3A34', 8, { opacity: 0.5 }) +
            transformAroundPoint(
              rect(-290, -180, 560, 340, '#FFFFFF', 6) +
                fill('M-10 60C-120 -30 -90 -110 -10 -60C70 -110 100 -30 -10 60Z', CORAL),
              [-10, 0],
              {
                y: -300 * progressOfMovementStage(now.open ?? 0, 0.35, 1),
                opacity: now.open ? 1 : 0,
              },
            ) +
            rect(-330, -214, 640, 410, CREAM, 8) +
            transformAroundPoint(drawLine('M-326 -208L-10 40L306 -208', '#D8C4A0', 9), [-10, -208], {
              wide: 1,
              tall: 1 - 1.8 * progressOfMovementStage(now.open ?? 0, 0, 0.35),
            }) +
            rect(150, -180, 130, 150, '#FFFFFF') +
            rect(164, -166, 102, 122, CORAL) +
            fill('M180 -70V-120L215 -150L250 -120V-70Z', CREAM) +
            drawLine('M40 -160a60 60 0 1 0 120 0a60 60 0 1 0 -120 0M20 -130H190M20 -104H190', NAVY, 6, {
              opacity: 0.6,
            }) +
            writing('PORTO', -170, 60, 64, NAVY, 6) +
            drawLine('M-290 120H-40M-290 158H-110', SLATE, 9),
          { x: 520, y: 520, turn: -7 },
        ),
        markMovablePart('letter envelope post mail heart', '', { does: { open: 'open com out read unfold' } }),
        fill(circle(130, 470, 62), '#C2CEE2') +
          fill(circle(130, 470, 46), '#FFFFFF') +
          [0, 1, 2, 3, 4]
            .map(i => fill(circle(130 + Math.cos(i * 1.257) * 21, 470 + Math.sin(i * 1.257) * 21, 6), INK))
            .join('') +
          fill(circle(130, 470, 6), INK),
        place(rect(-26, -150, 52, 250, INK, 18) + rect(-26, -150, 52, 90, CORAL, 18) + rect(-8, 96, 16, 40, INK, 6), {
          x: 900,
          y: 620,
          turn: 16,
        }),
        [
          [360, 210, -1],
          [640, 960, 1],
        ]
          .map(
            ([x, y, way]) =>
              fill(circle(x!, y!, 96), '#FFFFFF') +
              drawLine(`M${x! + way! * 66} ${y}h${way! * 50}`, way! < 0 ? NAVY : CORAL, 22) +
              fill(circle(x!, y!, 70), way! < 0 ? NAVY : CORAL) +
              fill(circle(x!, y!, 56), '#7A4A34'),
          )
          .join(''),
        [0, 1, 2].map(i => fill(circle(250 + i * 60, 900 + (i % 2) * 40, 24), '#FFFFFF')).join(''),
        [
          [330, CORAL],
          [680, SLATE],
        ]
          .map(([x, colour], i) =>
            place(
              fill('M-50 110C-64 30 -56 -90 0 -96C56 -90 64 30 50 110Q0 136 -50 110Z', colour as string) +
                fill('M-38 100C-46 50 -38 20 0 20C38 20 46 50 38 100Q0 118 -38 100Z', CREAM),
              { x: x as number, y: 1480, turn: i ? 12 : -10 },
            ),
          )
          .join(''),
      ],
      {
        dark: [drawEdgeShadow('foot', 320, 0.4), drawEdgeShadow('top', 100, 0.2)],
        light: [drawShine(500, 520, 560, LAMP, 0.35)],
      },
    ),
  // drop has to be 0 or more, since it is raised to a fractional power.
  noon: (now: MovementProgress = {}) => {
    // Position in this list decides the place on the wall: three to a row, from the top left.
    const names = ['1A', '1B', '1C', '2A', '2B', '2C', '3A', '3B', '3C', '4A', '4B', '4C'];
    // The letter sways while it falls: its height follows drop ** 1.6, so at 0.5 it has gone about
    // 383 of the 1160, and it turns from -12 to 158 degrees. The floor tiles alternate by the
    // parity of i + r.
    return createPlaceDrawing(
      [
        rect(0, 0, 1000, 1778, '#E8C88A'),
        drawRepeatedly(9, i => rect(i * 124, 0, 62, 1778, '#E2BE7C')),
        rect(80, 90, 840, 860, '#8A5A3A', 14),
        names
          .map((name, i) => {
            // Column from the remainder, row from the quotient. 2C has index 5, so column 2 and
            // row 1, which puts it at 640, 326.
            const [x, y] = [112 + (i % 3) * 264, 122 + Math.floor(i / 3) * 204];
            // These two boxes are the ones covered by the large round shapes placed afterwards
            // near their centres, at 236, 640 and 770, 420. Choosing other names means moving
            // those shapes.
            const isFull = name === '3A' || name === '2C';
            // Boxes are 248 by 184 on a pitch of 264 by 204, leaving gaps of 16 and 20. A full one
            // is plain ink, without slot, name plate or knob.
            return (
              rect(x, y, 248, 184, isFull ? INK : ['#C8783E', '#B86A36', '#D88A4A'][i % 3]!, 8) +
              (isFull
                ? ''
                : rect(x + 34, y + 34, 180, 26, INK, 8) +
                  rect(x + 78, y + 94, 92, 50, CREAM, 4) +
                  writing(name, x + 124, y + 119, 28, INK, 6) +
                  fill(circle(x + 218, y + 150, 9), LAMP))
            );
          })
          .join(''),
        place(
          fill(circle(0, 0, 130), '#2A3450') + fill(circle(0, 0, 106), '#3E4E74') + rect(-26, 110, 52, 220, INK, 24),
          { x: 236, y: 640, turn: 14 },
        ),
        place(
          fill(circle(0, 0, 130), '#9AAACA') +
            fill(circle(0, 0, 104), '#C2CEE2') +
            fill(circle(0, 0, 30), CORAL) +
            fill(circle(-8, -8, 10), CREAM),
          { x: 770, y: 420, turn: 0 },
        ),
        place(
          rect(-64, -42, 128, 84, '#FFFFFF', 4) +
            drawLine('M-60 -38L0 8L60 -38', SLATE, 5) +
            fill('M0 34C-30 10 -20 -12 0 4C20 -12 30 10 0 34Z', CORAL),
          {
            x: 512 + 60 * Math.sin((now.drop ?? 0) * 9),
            y: 196 + 1160 * (now.drop ?? 0) ** 1.6,
            turn: -12 + 170 * (now.drop ?? 0),
          },
        ),
        rect(0, 1060, 1000, 720, SLATE),
        drawRepeatedly(8, r =>
          drawRepeatedly(9, i => ((i + r) % 2 ? rect(i * 124 - 40, 1060 + r * 90, 124, 90, '#6A86B4') : '')),
        ),
        markMovablePart('letter envelope post mail heart hero', '', { does: { drop: 'fall drop com fl slip out' } }),
        rect(250, 1290, 500, 230, '#A8784A', 10) + writing('PROBABLY', 500, 1405, 56, INK, 6),
      ],
      {
        dark: [drawEdgeShadow('foot', 300, 0.35)],
        light: [drawLightShaft('0 0,220 0,900 1100,420 1200', '#FFF6D0', 0.35, 0.03)],
      },
    );
  },
};
