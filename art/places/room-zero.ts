/*
 * Draws a room whose wall picture contains the same room again, a hotel-like corridor of numbered
 * doors, and a staircase with a clock and a cupboard. Each view turns amounts such as open, come
 * or walk, with a running clock in seconds, into positions and sizes, then passes an ordered layer
 * list to createPlaceDrawing. Later layers cover earlier ones. Parts that can act are wrapped with
 * verb stems under keys that match the view's parameters, and some stay in the list with empty
 * content so that their verbs remain attached.
 */
import { markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { gradientFillBetween, group, place, stop } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCorridor } from './kit/corridor';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawStairs } from './kit/furnishing';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, CLOCK_MOVEMENT_VERBS, shiftAroundPoint, span, swingDoor } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  fillPolygon,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * Shared by the views below; INK also leads the ink list in the drawing manner.
 */
const [INK, GREY, PALE, WHITE, YELLOW, RED] = ['#22262C', '#8A9298', '#D2D8DA', '#F8F8F4', '#FFD24A', '#C83A34'];

export const roomZeroPlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 9,
    angle: 90,
    rough: 0.32,
    shadow: '#5E6A74',
    inks: [INK, '#8A949A', '#DCE0E0', '#FFFFFF'],
    pull: 0.35,
    stray: 0.2,
    paper: 0.02,
  },
  views: {
    '': ({ kiss = 0, talk = 0, drop = 0, into = 0, seconds = 0 } = {}) => {
      // One face in profile, looking towards x 0 with its nose about 26 units away from it. The
      // second head is the same path mirrored, and the kiss shift of -25 is applied inside the
      // mirroring, so one number brings both noses almost to the middle.
      const half =
        'M250 -290C160 -330 96 -300 88 -220C84 -180 92 -160 84 -130L26 -44C24 -30 44 -26 60 -24C44 -8 40 2 56 16C40 26 44 42 62 54C50 92 70 122 130 122C150 190 120 240 90 290H330C300 230 380 180 350 100C420 60 400 -60 350 -90C400 -170 340 -270 250 -290Z';
      // Draws a room and, while depth is above 0, calls itself for the picture on the wall; depth
      // 0 puts a plain yellow panel there. It must get a whole number of 0 or more, or the
      // recursion never ends. A scale of 0.576 makes the 1000-wide room fill the 576-wide opening,
      // and alternating colours separate neighbouring depths. The clip shows inner y from about 73
      // to 865, so only the wall and its picture repeat. The falling drop fades after 0.85.
      const look = (depth: number): string =>
        rect(0, 0, 1000, 900, depth % 2 ? '#E4E8E6' : WHITE) +
        fillArea('0 900,1000 900,1000 1778,0 1778', depth % 2 ? '#C2CACC' : PALE) +
        rect(0, 872, 1000, 28, INK) +
        rect(190, 150, 620, 500, INK) +
        (depth
          ? group({ clip: box(212, 172, 576, 456) }, place(look(depth - 1), { x: 212, y: 130, scale: 0.576 }))
          : rect(212, 172, 576, 456, YELLOW)) +
        markMovablePart(
          'head face people shadow silhouette man woman profile couple they hero',
          place(
            `<g transform="scale(1 .7)">${[0, 1]
              .map(side => {
                const turn = 5 * talk * Math.sin(seconds * 5 + side * 2.4);
                return place(
                  shiftAroundPoint(
                    220,
                    290,
                    { x: -25 * kiss, turn, tall: 1 + 0.02 * talk * Math.sin(seconds * 11 + side) },
                    fill(half, INK),
                  ),
                  { flip: side > 0 },
                );
              })
              .join('')}</g>`,
            { x: 500, y: 1500, scale: 1.1 },
          ),
          {
            does: {
              kiss: 'kiss com meet touch hug lean join',
              talk: 'talk speak argu whisper nod look mov sing laugh breath turn say chat',
            },
          },
        ) +
        markMovablePart(
          'drop blood water tear',
          shiftAroundPoint(
            500,
            1280,
            {
              y: 420 * span(drop, 0.2, 0.8) ** 2,
              tall: 1 + 0.3 * arc(drop),
              opacity: drop > 0.85 ? Math.max(0.02, (1 - drop) / 0.15) : 1,
            },
            fill('M500 1230C520 1280 530 1300 530 1320A30 30 0 0 1 470 1320C470 1300 480 1280 500 1230Z', RED),
          ),
          { does: { drop: 'fall drop drip splash run' } },
        ) +
        [-1, 1]
          .map(side =>
            place(
              fill('M-200 -560C-150 -580 -130 -560 -130 -520V-170H40V0H10V-120H-160V0H-200Z', INK) +
                fill('M-186 -540H-160V-200H-186Z', GREY),
              { x: 500 - side * 250, y: 1290, scale: 0.9, flip: side < 0 },
            ),
          )
          .join('') +
        fill('M360 1030H640L690 1080H310Z', WHITE) +
        rect(310, 1080, 380, 22, GREY) +
        [340, 640].map(x => rect(x, 1100, 16, 170, GREY)).join('') +
        [400, 600].map(x => rect(x - 18, 980, 36, 72, '#9AC8D8') + rect(x - 18, 980, 36, 22, WHITE)).join('');
      // Each nested picture is 0.576 of its parent, so the exponent counts levels travelled: into
      // 0.5 enlarges by 1.74, one level, and into 1 by about 3.01, two levels. The power keeps the
      // apparent speed even.
      const zoom = 0.576 ** (-2 * into);
      // Zooms around the one point that nesting leaves in place: 212 / (1 - 0.576) = 500 and 130 /
      // (1 - 0.576) = 306.6. Around any other centre the inner pictures would slide away as they
      // grow. Changing the offsets or scale in look means working these out again.
      const room =
        into > 0 ? `<g transform="translate(500 306.6) scale(${zoom}) translate(-500 -306.6)">${look(7)}</g>` : look(7);
      // The marked frame part is empty on purpose of its role here: it only carries the verbs for
      // into, while the movement itself is already in the room string.
      return createPlaceDrawing(
        [
          room,
          markMovablePart('we window picture room frame', '', {
            does: { into: 'fall zoom go div enter fly flies travel jump mov into' },
          }),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 300, 0.3),
            drawEdgeShadow('left', 160, 0.2),
            drawEdgeShadow('right', 120, 0.15),
          ],
        },
      );
    },
    corridor: ({ open = 0, come = 0, out = 0, walk = 0, seconds = 0 } = {}) => {
      // Later numbers depend on these. The 2300 returns as the depth of the end opening and the
      // length of the dark skirting, and the ceiling lights hang at 1100, which is low plus high.
      const hall = drawCorridor({
        y: 430,
        half: 420,
        low: 620,
        high: 480,
        long: 2300,
        wall: '#E2E6E6',
        right: '#C2CACE',
        floor: '#9AA4AA',
        roof: '#F8F8F4',
      });
      // Builds one wall's doors along its length, numbered downwards in twos: from 40 gives 40 to
      // 26 on one side, and from 39 gives 39 to 25 on the other.
      const doors = (from: number, flip = false) =>
        drawRepeatedly(8, i => {
          // The fourth door, index 3, is picked out below with a white panel and a red number: 34
          // on one side, 33 on the other.
          const [u, number] = [40 + i * 300, from - i * 2];
          // Each door lights at its own threshold. Multiplying by 3 modulo 8 visits every
          // remainder once, so the first wall lights in the order 0, 3, 6, 1, 4, 7, 2, 5, and the
          // other wall is shifted by 4. Thresholds run from 0.04 to about 0.82, so none is lit at
          // open 0 and all are at 1.
          return (
            rect(u, -700, 190, 700, INK) +
            rect(
              u + 12,
              -688,
              166,
              688,
              open > 0.04 + ((i * 3 + (flip ? 4 : 0)) % 8) / 9 ? '#FFE27A' : i === 3 ? '#FFFFFF' : '#AEB8BE',
            ) +
            rect(u + 150, -350, 16, 34, INK) +
            place(writing(`${number}`, 0, 0, 84, i === 3 ? RED : INK, 7), { x: u + 95, y: -560, flip })
          );
        });
      // Upper left corner of the bright opening at the far end, projected to picture coordinates.
      const [left, top] = hall.at(-190, 820, 2300);
      // Lower right corner. foot is where the floor meets the far end, and the light on the floor,
      // the car and the walker all start from it.
      const [right, foot] = hall.at(190, 0, 2300);
      // The car's drop down the picture and its growth use the same power of come, so it seems to
      // approach along the floor, from size 62 to 744. Its sideways shake depends on come, not on
      // the clock, so a halted car stays still. The walker follows the same scheme with power 1.6
      // and is left out entirely at walk 0.
      return createPlaceDrawing(
        [
          hall.shell,
          hall.lying(drawRepeatedly(9, i => rect(-420, i * 300 - 200, 840, 10, '#8A949A'))),
          markMovablePart(
            'door room number',
            hall.beside(-1, doors(40) + rect(0, -40, 2300, 40, INK, 0, { opacity: 0.3 })) +
              hall.beside(1, doors(39, true) + rect(0, -40, 2300, 40, INK, 0, { opacity: 0.3 })),
            { does: { open: 'open creak swing light unlock' } },
          ),
          hall.end('#D2D8DA'),
          rect(left, top, right - left, foot - top, YELLOW),
          fill(
            `M${left} ${foot}H${right}L760 1790H240Z`,
            gradientFillBetween([stop(0, YELLOW, 0.9), stop(1, YELLOW, 0.1)], 0, foot, 0, 1790),
          ),
          drawRepeatedly(6, i => {
            // The last light starts at 2010 and ends at 2180, short of the corridor's end.
            const deep = 60 + i * 390;
            // Corners go round the panel, near left, near right, far right, far left; another
            // order would make the outline cross itself.
            return fillPolygon(
              [
                hall.at(-90, 1100, deep),
                hall.at(90, 1100, deep),
                hall.at(90, 1100, deep + 170),
                hall.at(-90, 1100, deep + 170),
              ],
              '#FFF2B0',
            );
          }),
          markMovablePart(
            'car taxi hero',
            drawStandingThing(
              'car',
              500 + 14 * Math.sin(come * 20),
              foot + 1000 * come ** 2.2,
              62 * (1 + 11 * come ** 2.2),
              {
                colour: RED,
              },
            ),
            { does: { come: 'com driv approach go rac mov speed rush start' } },
          ),
          markMovablePart(
            PERSON_WORDS,
            walk > 0
              ? drawSilhouette(470, foot + 900 * walk ** 1.6, 90 + 1000 * walk ** 1.6, { seconds, isStill: walk >= 1 })
              : '',
            { does: { walk: ARRIVAL_VERBS } },
          ),
          markMovablePart('light lamp', darkenPicture(out), { does: { out: `${EXTINGUISH_VERBS} flicker` } }),
        ],
        { dark: [drawEdgeShadow('foot', 500, 0.35)], light: [drawShine(500, 430, 260, YELLOW, 0.7 * (1 - out))] },
      );
    },
    // Someone coming needs the door open, so it takes the larger of open and five times come,
    // capped at 1: it is fully open by come 0.2.
    stairs: ({ spin = 0, come = 0, open = 0, sway = 0, seconds = 0 } = {}) => {
      // The flight ends at x 730 and y 590, which is 90 + 640 and 1290 - 700. The landing block
      // and the walker's path use those numbers directly, so moving the stairs means moving them
      // too.
      const [x, foot, w, h, count] = [90, 1290, 640, 700, 11] as const;
      // The wallpaper outline appears twice, as fill and as clip for its spots, and both copies
      // must match. Spots fill 11 rows of 9, with odd rows moved by half a step. The clock hands
      // turn 180 and 2160 degrees, a ratio of 12, as six hours would. The walker goes from 830,
      // 590 to 130, 1280 and is painted after the stairs but before the cupboard, which therefore
      // covers it.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, WHITE),
          fill(
            'M1020 -20V1290H60C20 1220 110 1180 90 1120C70 1040 170 1040 190 960C200 880 290 900 300 820C310 740 400 760 420 660C440 560 380 520 440 430C500 340 420 260 520 180C600 120 560 40 640 -20Z',
            '#D8A85E',
          ),
          group(
            {
              clip: 'M1020 -20V1290H60C20 1220 110 1180 90 1120C70 1040 170 1040 190 960C200 880 290 900 300 820C310 740 400 760 420 660C440 560 380 520 440 430C500 340 420 260 520 180C600 120 560 40 640 -20Z',
            },
            drawRepeatedly(99, i =>
              fill(
                circle((i % 9) * 116 + (Math.floor(i / 9) % 2) * 58, Math.floor(i / 9) * 120 + 30, 13, 22),
                '#B87E3E',
              ),
            ),
          ),
          markMovablePart(
            'clock time hand',
            fill(circle(220, 420, 120), INK) +
              fill(circle(220, 420, 104), WHITE) +
              shiftAroundPoint(220, 420, { turn: 180 * spin }, drawLine('M220 420L168 390', INK, 11)) +
              shiftAroundPoint(220, 420, { turn: 2160 * spin }, drawLine('M220 420L150 440', INK, 11)),
            { does: { spin: CLOCK_MOVEMENT_VERBS } },
          ),
          rect(0, 1290, 1000, 490, PALE),
          rect(0, 1270, 1000, 24, INK),
          rect(746, 214, 188, 376, '#5A3A2A'),
          rect(760, 228, 160, 362, YELLOW),
          markMovablePart(
            'door',
            swingDoor(
              766,
              407,
              Math.max(open, Math.min(1, come * 5)),
              rect(766, 234, 142, 346, '#8A5A3A') +
                rect(790, 262, 94, 110, '#6A4230') +
                rect(790, 410, 94, 130, '#6A4230') +
                fill(circle(884, 410, 9), YELLOW),
            ),
            { does: { open: 'open creak swing' } },
          ),
          rect(730, 590, 300, 700, '#6A4230'),
          drawStairs(x, foot, w, h, count, '#7A4E36', '#3E2A22'),
          markMovablePart(
            PERSON_WORDS,
            come > 0
              ? drawSilhouette(830 - 700 * come, 590 + 690 * come, 330, { seconds, flip: true, isStill: come >= 1 })
              : '',
            { does: { come: ARRIVAL_VERBS } },
          ),
          fill('M470 1290V1010L700 770V1290Z', '#17120F'),
          drawLine('M590 900H690', GREY, 9),
          markMovablePart(
            'coat jacket',
            shiftAroundPoint(
              626,
              920,
              { turn: 15 * sway * Math.sin(seconds * 3) },
              drawStandingThing('coat', 626, 1150, 230, { colour: RED }),
            ),
            { does: { sway: 'mov swing sway wav danc wak com' } },
          ),
          fill('M540 1262q0 -34 30 -30l40 18q14 6 12 22h-82ZM620 1262q0 -34 30 -30l40 18q10 6 8 22h-78Z', '#E8D8C0'),
          fill('M470 1290V1010L386 1080V1360Z', '#8A5A3A') + fill(circle(404, 1210, 9), YELLOW),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.35)],
          light: [drawShine(840, 590, 260, YELLOW, 0.8)],
        },
      );
    },
  },
};
