/*
 * Draws three scenes as lists of shapes, painted in order, so a later entry covers an earlier one.
 * Each scene is a function from progress values to a finished drawing: a value such as `talk` or
 * `ring` scales a movement, and `seconds` feeds the sines that make it shake or flow. Moving parts
 * are wrapped together with the words that set them going, and the keys of those word lists repeat
 * the names of the progress values the scene reads. No state is kept between calls, so the same
 * values give the same picture.
 */
import { mix } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';

const [BLACK, GREY, PALE, PAPER, RED] = ['#1A1A1C', '#5A5C60', '#B4B4AE', '#F0ECE0', '#E0301F'];

/**
 * Progress values default to 0 and the argument itself to an empty object, so a view called with
 * nothing gives its resting picture. When adding a movement, use one name both in the destructured
 * argument and as the key under `does` or `keeps`, because that shared name is the link between
 * the words and the motion.
 */
export const interpreterPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 11,
    angle: 45,
    rough: 0.5,
    shadow: '#161618',
    inks: [BLACK, '#56565A', '#B8B6AE', '#F4F0E4'],
    pull: 0.12,
    stray: 0,
  },
  views: {
    '': ({ talk = 0, spin = 0, roll = 0, storm = 0, seconds = 0 } = {}) => {
      // Spreads `count` things evenly round an ellipse centred on 500, 620, the centre of the
      // table. The callback receives the position, the angle in radians and the index, so that it
      // can turn its thing to face the table or leave one out.
      const around = (
        count: number,
        draw: (x: number, y: number, turn: number, i: number) => string,
        rx: number,
        ry: number,
        from = 0,
      ) =>
        drawRepeatedly(count, i => {
          // Dividing by `count`, not `count - 1`, keeps the last item from landing on the first.
          // Ten items starting at `Math.PI / 10` stand at 18, 54, 90 degrees and so on up to 342,
          // which leaves both the very top and the very bottom free.
          const turn = from + (i / count) * Math.PI * 2;
          // Angle 0 is the top and angles grow clockwise, hence sine for x and minus cosine for y.
          // The chairs start at `Math.PI`, so chair 0 would stand at 500, 1160; it is left out
          // there to make room for the red chair drawn last.
          return draw(500 + Math.sin(turn) * rx, 620 - Math.cos(turn) * ry, turn, i);
        });
      // Positions are computed with radians, but `place` is given degrees. An unturned thing suits
      // the top of the table, so its angle round the table is also the turn that keeps its outer
      // side outwards.
      const deg = (turn: number) => (turn * 180) / Math.PI;
      // The table is a black ellipse with a smaller clipped one on top, 24 units in from the edge,
      // split into black and red at x 500. The mouth stretches and narrows in opposite phase: with
      // `talk` at 1 and the sine at its peak it is 1.44 times as tall and 0.94 times as wide, and
      // at the trough 0.76 and 1.06. A `spin` of 1 carries the chairs, and the gap between them,
      // one full round back to where they began.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#C8C6BC'),
          drawRepeatedly(18, r =>
            drawRepeatedly(10, i => ((i + r) % 2 ? '' : rect(i * 100, r * 100, 100, 100, '#BEBCB2'))),
          ),
          markMovablePart(
            'chair seat',
            around(
              11,
              (x, y, turn, i) =>
                i
                  ? place(rect(-66, -56, 132, 112, BLACK, 34) + rect(-66, -66, 132, 34, GREY, 16), {
                      x,
                      y,
                      turn: deg(turn),
                    })
                  : '',
              452,
              540,
              Math.PI + spin * Math.PI * 2,
            ),
            { does: { spin: 'spin turn rotat danc mov walk run roll circl go' } },
          ),
          fill(circle(500, 620, 400, 486), BLACK),
          group({ clip: circle(500, 620, 376, 462) }, rect(0, 0, 500, 1200, BLACK) + rect(500, 0, 500, 1200, RED)),
          markMovablePart(
            'mouth lip tooth speaker interpreter hero',
            shiftAroundPoint(
              500,
              620,
              {
                tall: 1 + 0.34 * talk * Math.sin(seconds * 10) + 0.1 * talk,
                narrow: 1 - 0.06 * talk * Math.sin(seconds * 10),
              },
              fill(
                'M270 620C350 500 430 470 500 530C570 470 650 500 730 620C660 760 570 800 500 800C430 800 340 760 270 620Z',
                PAPER,
              ),
              fill(
                'M330 624C420 590 460 610 500 622C540 610 580 590 670 624C600 690 550 706 500 706C450 706 400 690 330 624Z',
                BLACK,
              ) + fill('M372 622Q440 606 500 632Q560 606 628 622L620 640Q500 660 380 640Z', '#FFFFFF'),
            ),
            { does: { talk: 'talk speak open mov say sing translat laugh shout scream whisper smil chew' } },
          ),
          markMovablePart(
            'paper page document everybody everyone people delegate microphone',
            around(
              10,
              (x, y, turn, i) => {
                // The vector from the seat towards a point just below the middle of the table.
                // Seats lie hundreds of units away from it, so its length is never 0 and the
                // division below is sound.
                const [dx, dy] = [500 - x, 630 - y];
                const long = Math.hypot(dx, dy);
                // Dividing by the length gives a step of exactly 92 units towards the middle,
                // whatever the seat. For seat 0 at about 595, 247 the microphone tip comes to
                // about 573, 337.
                const [tipX, tipY] = [x + (dx / long) * 92, y + (dy / long) * 92];
                // The paper lies 62 units clockwise along the edge, since cosine and sine of
                // `turn` give the direction of travel round the ellipse. With `storm` at 0 the
                // other terms vanish and it stays there. As `storm` grows, the sheets swing
                // sideways by up to 330 and rise by up to 420; `Math.abs` keeps them from sinking
                // below their places, and adding `i` to the phase stops them from moving in step.
                // Head and microphone come later in the string, so they cover the paper.
                return (
                  place(rect(-50, -34, 100, 68, '#FFFFFF') + rect(-36, -16, 60, 6, PALE) + rect(-36, 0, 44, 6, PALE), {
                    x: x + Math.cos(turn) * (62 + 330 * storm * Math.sin(seconds * 2 + i)),
                    y: y + Math.sin(turn) * 62 - 420 * storm * Math.abs(Math.sin(seconds * 1.7 + i * 1.3)),
                    turn: deg(turn) + 300 * storm * Math.sin(seconds + i),
                  }) +
                  fill(circle(x, y, 21), GREY) +
                  drawLine(`M${x} ${y}L${tipX} ${tipY}`, GREY, 11) +
                  fill(circle(tipX, tipY, 19), i % 2 ? '#FFFFFF' : PALE)
                );
              },
              306,
              392,
              Math.PI / 10,
            ),
            { does: { storm: 'fly flies throw shout argu fight mov blow whirl scream danc jump talk' } },
          ),
          markMovablePart(
            'orange peel fruit',
            shiftAroundPoint(
              540,
              200,
              { turn: roll * 360, x: roll * 90 },
              drawLine(
                'M500 190C560 190 570 250 520 262C450 270 430 200 470 160C530 110 620 150 620 220C620 250 604 270 590 290',
                '#F28A2A',
                24,
              ),
            ),
            { does: { roll: 'roll spin turn mov unroll' } },
          ),
          markMovablePart(
            'glass water cup',
            rect(436, 930, 128, 128, PAPER, 8) +
              drawLine('M460 1036H540', RED, 8) +
              fill(circle(500, 982, 40), '#A8C4CC') +
              fill(circle(500, 982, 29), '#E2F2F6'),
          ),
          place(rect(-76, -66, 152, 132, RED, 38) + rect(-76, 40, 152, 36, '#A81E12', 16), { x: 500, y: 1230 }),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.35)] },
      );
    },
    washroom: ({ blood = 0, run: flow = 0, full = 0, write = 0, seconds = 0 } = {}) => {
      // Blood needs running water to be seen, so it opens the taps at least as far as its own
      // progress. The 'blood' part further down draws nothing itself: its words raise `blood`,
      // which shows through this value and the colour below.
      const run = Math.max(flow, blood);
      // The colour change is complete when `blood` is 0.5, because the ratio is doubled and then
      // capped at 1. At 0.25 the water is half way between blue and red.
      const water = mix('#8AC2DC', '#B8141A', Math.min(1, blood * 2));
      // `side` is -1 for the left tap and 1 for the right, putting them at x 260 and 740. The
      // right one is mirrored so that both spouts point inwards. Its round plate and word are
      // drawn outside `place`, as the lettering would otherwise be mirrored too; the longer word
      // gets the smaller size.
      const tap = (side: number, colour: string, word: string) =>
        place(
          fill('M-36 60H36C36 110 170 90 170 200V250H100V200C100 160 -36 180 -36 120Z', colour) +
            rect(-36, 20, 72, 240, colour, 20) +
            rect(-130, -60, 260, 56, colour, 28) +
            rect(-22, -20, 44, 60, colour),
          { x: 500 + side * 240, y: 460, flip: side > 0 },
        ) +
        fill(circle(500 + side * 240, 350, 108), colour) +
        fill(circle(500 + side * 240, 350, 88), PAPER) +
        writing(word, 500 + side * 240, 350, side < 0 ? 32 : 24, colour, 6.4);
      // The basin's water rises and widens together: with `full` at 1 its ellipse is centred at y
      // 792 and measures 380 by 78, as wide as the bowl's inner ellipse. Above 0.7 three streams
      // spill over the front. Each tap stream grows by 14 units on both sides, so it stays centred
      // under its spout, at 398 and 602. The white streaks wrap every 90 units, which keeps them
      // between y 705 and 829, inside the stream that ends at 830.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#E2E0D4'),
          drawRepeatedly(22, r => rect(0, r * 84, 1000, 5, PALE)) +
            drawRepeatedly(13, i => rect(i * 84, 0, 5, 1778, PALE)),
          rect(130, -20, 740, 270, BLACK, 14) +
            rect(148, -20, 704, 252, '#A8ACAE', 6) +
            fillArea('260 232,420 -20,500 -20,340 232', '#F6F6F2') +
            markMovablePart(
              'mirror steam message word somebody someone',
              write > 0 ? group({ opacity: write }, writing('HELP', 620, 130, 110, '#2A2A2E', 9)) : '',
              { does: { write: 'writ appear fog com say show' } },
            ),
          rect(420, 1000, 160, 780, '#D2D0C6') + rect(530, 1000, 50, 780, PALE),
          fill('M70 790H930C910 1030 760 1100 500 1100C240 1100 90 1030 70 790Z', '#FFFFFF') +
            fill('M500 1100C760 1100 910 1030 930 790H820C800 960 700 1060 500 1100Z', '#D2D0C6'),
          fill(circle(500, 790, 430, 104), '#FFFFFF') +
            fill(circle(500, 800, 380, 78), PALE) +
            markMovablePart(
              'basin sink washbasin',
              fill(circle(500, 826 - 34 * full, 250 + 130 * full, 44 + 34 * full), water) +
                (full > 0.7
                  ? drawRepeatedly(3, i =>
                      rect(180 + i * 280, 862, 60, 240 * span(full, 0.7, 1) + 500 * span(full, 0.8, 1), water, 20),
                    )
                  : ''),
              { does: { full: 'overflow fill flood spill' } },
            ),
          markMovablePart('tap faucet guest hostage', tap(-1, BLACK, 'GUEST') + tap(1, RED, 'HOSTAGE')),
          markMovablePart(
            'water drip drop',
            [387, 591]
              .map(
                x =>
                  rect(x - 14 * run, 700, 22 + 28 * run, 130, water, 8) +
                  drawRepeatedly(run > 0 ? 3 : 0, i =>
                    rect(x + 2 + i * 5, 705 + ((i * 47 + seconds * 330) % 90), 5, 34, '#FFFFFF', 3),
                  ),
              )
              .join(''),
            { does: { run: 'run flow pour com splash gush turn start drip' } },
          ) + fill(circle(500, 836, 26, 8), BLACK),
          markMovablePart('blood', '', { does: { blood: 'com run flow drip pour' } }),
          drawPlacedThing('soap', 870, 800, 60, { colour: RED }),
          rect(0, 1400, 1000, 380, '#3A3A3E'),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.4)] },
      );
    },
    // The man is painted before the desk and the telephone, so he passes behind both when `leave`
    // carries him 620 units to the left; his eyes appear once `turn` is past 0.5. The handset is
    // shifted inside the shifted telephone, so it shakes with the body and adds its own movement:
    // `pick` at 1 lifts it 250 units and tilts it by -16 degrees. The two cradle posts follow it
    // in the list and therefore stand in front of it.
    hotel: ({ ring = 0, pick = 0, leave = 0, turn = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#232326'),
          rect(0, 0, 1000, 1130, '#2E2E32') + drawRepeatedly(9, i => rect(i * 124, 0, 62, 1130, '#323236')),
          fillArea('210 40,830 40,900 850,140 850', '#D8D6CA') +
            fillArea('500 40,530 40,534 850,490 850', '#2E2E32') +
            fillArea('180 420,864 420,868 448,176 448', '#2E2E32'),
          markMovablePart(
            'man figure person shadow somebody someone stranger silhouette hat hero',
            shiftAroundPoint(
              740,
              850,
              {
                x: -620 * leave,
                narrow: 1 - 0.5 * arc(turn),
                turn: 3 * Math.sin(seconds * 6) * arc(leave),
                y: -8 * Math.abs(Math.sin(seconds * 6)) * arc(leave),
              },
              fill(
                'M640 850L650 560C650 490 690 470 720 464C690 440 690 380 740 376C790 380 790 440 762 464C800 470 836 490 836 560L850 850Z',
                '#3A3A3E',
              ) +
                fill('M676 386H806L790 372C784 320 700 320 694 372Z', '#3A3A3E') +
                (turn > 0.5 ? fill(circle(722, 416, 7) + circle(760, 416, 7), '#F4F0E4') : ''),
            ),
            { does: { leave: 'leav walk go disappear run mov vanish com step', turn: 'turn look wav star watch' } },
          ),
          rect(-20, 850, 1040, 70, '#6A6A6E') + rect(-20, 850, 1040, 12, PALE) + rect(-20, 920, 1040, 860, '#1E1E20'),
          fill(circle(390, 856, 300, 26), BLACK, { opacity: 0.6 }),
          markMovablePart(
            'phone telephone receiver',
            shiftAroundPoint(
              390,
              850,
              { turn: 1.8 * ring * Math.sin(seconds * 42) },
              [
                fill('M160 850C176 680 250 610 390 610C530 610 604 680 620 850Z', RED) +
                  fill('M440 614C550 620 604 690 620 850H500C510 740 500 660 440 614Z', '#A81E12'),
                fill(circle(390, 736, 88), '#F4F0E4') +
                  drawRepeatedly(10, i =>
                    fill(
                      circle(390 + Math.cos(i * 0.55 - 0.9) * 60, 736 + Math.sin(i * 0.55 - 0.9) * 60, 13),
                      '#A81E12',
                    ),
                  ) +
                  fill(circle(390, 736, 26), RED),
                shiftAroundPoint(
                  390,
                  560,
                  { y: -250 * pick - 26 * ring, turn: -16 * pick + 4 * ring * Math.sin(seconds * 42) },
                  fill(
                    'M90 580C80 440 230 440 390 440C550 440 700 440 690 580C690 630 560 630 556 580V546Q390 520 224 546V580C220 630 90 630 90 580Z',
                    RED,
                  ) + drawLine('M130 500C200 470 300 468 390 468', '#FF7A66', 13),
                ),
                rect(270, 546, 36, 80, '#A81E12') + rect(474, 546, 36, 80, '#A81E12'),
              ].join(''),
            ),
            { does: { pick: 'pick lift answer tak rais float' }, keeps: { ring: 'ring shak vibrat call buzz' } },
          ),
          drawLine('M610 830C760 800 700 960 800 980S900 1080 860 1180S960 1300 1020 1290', RED, 17),
          markMovablePart(
            'book dictionary page paper',
            place(
              fill(
                'M-300 -170C-200 -210 -80 -200 0 -160C80 -200 200 -210 300 -170V170C200 130 80 140 0 180C-80 140 -200 130 -300 170Z',
                PAPER,
              ) +
                drawLine('M0 -160V180', PALE, 8) +
                drawRepeatedly(7, i =>
                  drawLine(
                    `M-250 ${-120 + i * 34}Q-150 ${-140 + i * 34} -50 ${-112 + i * 34}`,
                    i === 2 ? RED : PALE,
                    i === 2 ? 13 : 7,
                  ),
                ) +
                fill('M60 -140Q160 -170 260 -146V120Q160 96 60 130Z', '#3A3A3E'),
              { x: 410, y: 1330, turn: -5 },
            ),
          ),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.6),
            drawEdgeShadow('left', 160, 0.5),
            drawEdgeShadow('right', 160, 0.5),
            drawEdgeShadow('top', 160, 0.4),
          ],
          light: [],
        },
      ),
  },
};
