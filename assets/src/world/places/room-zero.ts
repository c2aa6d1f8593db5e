/*
 * Draws a room that contains itself, a ring of numbered bays seen from above, and a staircase with
 * an open cupboard beneath. The first view is one recursive string, `look`, given to `plate` as a
 * single layer. The second works around one centre point, using `at` for corners and SVG rotation
 * for whatever has to turn. The third hangs its landing and door on the measurements passed to
 * `stairs`.
 */
import { box, circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { stairs } from './kit/furnishing';
import { area, fill, gloom, line, plate, rect, shine, thing, times, writing } from './kit/sheet';

/**
 * Order is what ties each name to its colour here.
 */
const [INK, GREY, PALE, WHITE, YELLOW, RED] = ['#22262C', '#8A9298', '#D2D8DA', '#F8F8F4', '#FFD24A', '#C83A34'];

/**
 * Each view is a function, so loading the module draws nothing, and the helpers inside a view
 * exist only for that call.
 */
export const roomZero: Places = {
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
    // Two chairs, a table, a window with a view of a room. Their shadows have run together, and look back.
    '': () => {
      // One face in profile, looking towards x = 0 and lying wholly to the right of it. The nose
      // comes to about 26, so the face and its mirror image leave a gap of some 52 between them
      // before scaling.
      const half =
        'M250 -290C160 -330 96 -300 88 -220C84 -180 92 -160 84 -130L26 -44C24 -30 44 -26 60 -24C44 -8 40 2 56 16C40 26 44 42 62 54C50 92 70 122 130 122C150 190 120 240 90 290H330C300 230 380 180 350 100C420 60 400 -60 350 -90C400 -170 340 -270 250 -290Z';
      // Paints a room, and in its window the same room one depth less, until depth 0 fills the
      // pane with yellow. The scale 0.576 fits a width of 1000 into a window of 576. Setting the
      // copy at y = 130 lifts it 42 above the pane, and the clip trims it. Odd depths are greyer,
      // which keeps neighbours apart. `depth` must be a whole number from 0 up, or the recursion
      // never meets its end. The return type is written out because TypeScript cannot infer it
      // through the self-call.
      const look = (depth: number): string =>
        rect(0, 0, 1000, 900, depth % 2 ? '#E4E8E6' : WHITE) +
        area('0 900,1000 900,1000 1778,0 1778', depth % 2 ? '#C2CACC' : PALE) +
        rect(0, 872, 1000, 28, INK) +
        rect(190, 150, 620, 500, INK) +
        (depth
          ? group({ clip: box(212, 172, 576, 456) }, place(look(depth - 1), { x: 212, y: 130, scale: 0.576 }))
          : rect(212, 172, 576, 456, YELLOW)) +
        place(`<g transform="scale(1 .7)">${fill(half, INK)}${place(fill(half, INK), { flip: true })}</g>`, {
          x: 500,
          y: 1500,
          scale: 1.1,
        }) +
        fill('M500 1230C520 1280 530 1300 530 1320A30 30 0 0 1 470 1320C470 1300 480 1280 500 1230Z', RED) +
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
      // Seven gives eight rooms, the innermost about 21 wide on the page (1000 × 0.576 to the
      // seventh). The gloom is laid once over the whole and not repeated inside each window.
      return plate([look(7)], {
        dark: [gloom('foot', 300, 0.3), gloom('left', 160, 0.2), gloom('right', 120, 0.15)],
      });
    },
    // Forty, thirty-nine, thirty-eight. You open the door to the car park. “Hello again,” says Anselm.
    corridor: () => {
      // The middle of the ring and of everything that turns about it. The car and the lines on the
      // ground have coordinates of their own and would not follow.
      const [x, y] = [500, 620];
      // Measures `turn` in radians clockwise from the top; the cosine is subtracted because y
      // grows downwards. A turn of 0 at radius 452 gives "500 168", and a quarter turn gives "952
      // 620". The text form fits both point lists and path data.
      const at = (turn: number, r: number) => `${x + Math.sin(turn) * r} ${y - Math.cos(turn) * r}`;
      // Large discs come first and smaller ones on top, so what stays visible of each is a ring.
      // The yellow door covers radius 230 to 256 and so spans the inner wall, which lies between
      // 236 and 250.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#E4E8E6'),
          fill(circle(x, y, 470), INK) + fill(circle(x, y, 456), PALE),
          times(40, i => {
            // Each bay owns 9 degrees and fills nine tenths of it, leaving 0.9 of a degree as the
            // gap before the next.
            const [turn, next] = [(i / 40) * Math.PI * 2, ((i + 0.9) / 40) * Math.PI * 2];
            // The number is written at the top of the ring and then rotated into place. 0.45 is
            // half of the bay's 0.9, so the first is turned 4.05 degrees, the middle of a bay that
            // runs from 0 to 8.1. Rotation here is in degrees, unlike `at`.
            return (
              area(`${at(turn, 452)},${at(next, 452)},${at(next, 380)},${at(turn, 380)}`, WHITE) +
              line(`M${at(turn, 380)}L${at(next, 380)}`, GREY, 9) +
              `<g transform="rotate(${(i + 0.45) * 9} ${x} ${y})">${writing(`${i + 1}`, x, y - 418, 24, INK, 6)}</g>`
            );
          }),
          fill(circle(x, y, 250), INK) + fill(circle(x, y, 236), WHITE),
          // Whichever way one runs.
          times(5, i => {
            // Five arrows 72 degrees apart make a full circle: 20, 92, 164, 236 and 308.
            const turn = i * 72 + 20;
            // Drawn at the top pointing right, so after turning they all lead clockwise. The arrow
            // lies 282 to 346 above the centre, clear of the inner wall at 250 and the bays at
            // 380.
            return `<g transform="rotate(${turn} ${x} ${y})">${fill(`M${x - 52} ${y - 330}H${x + 22}V${y - 346}L${x + 62} ${y - 314}L${x + 22} ${y - 282}V${y - 298}H${x - 52}Z`, RED)}</g>`;
          }),
          `<g transform="rotate(160 ${x} ${y})">${rect(x - 60, y - 256, 120, 26, YELLOW)}</g>`,
          // He has poured you some water.
          rect(x - 62, y - 62, 124, 124, '#FFFFFF') + line(`M${x - 62} ${y - 62}h124v124h-124Z`, GREY, 7),
          fill(circle(x - 22, y + 14, 21), '#8AC2DC') + fill(circle(x + 26, y - 18, 21), '#8AC2DC'),
          [0, 180]
            .map(
              turn =>
                `<g transform="rotate(${turn + 62} ${x} ${y})">${rect(x - 44, y - 176, 88, 76, INK, 12)}${rect(x - 44, y - 186, 88, 20, GREY, 8)}</g>`,
            )
            .join(''),
          times(4, i => line(`M${60 + i * 300} 1778L${170 + i * 300} 1220`, '#FFFFFF', 15)),
          // The car, as far as one has ever seen it.
          place(
            rect(-130, -250, 260, 500, RED, 80) +
              rect(-104, -130, 208, 100, INK, 26) +
              rect(-104, 120, 208, 70, INK, 22) +
              rect(-100, -20, 200, 130, '#D8544C', 16) +
              [-86, 40].map(dx => rect(dx, -244, 46, 24, WHITE, 10)).join(''),
            { x: 760, y: 1450, turn: -24 },
          ),
        ],
        { dark: [gloom('foot', 260, 0.3)], light: [shine(x, y, 240, YELLOW, 0.25)] },
      );
    },
    // A brown carpet, with a burn shaped like Africa. The fourth step creaks.
    stairs: () => {
      // The flight ends where other things begin: 90 + 640 = 730 is the left side of the landing,
      // and 1290 - 700 = 590 is its top and the bottom of the door above. Changing one of these
      // leaves the landing behind.
      const [x, foot, w, h, count] = [90, 1290, 640, 700, 11] as const;
      // The wallpaper outline appears twice, as the fill and as the clip for its pattern, and both
      // copies must stay alike. Its 99 spots make eleven rows of nine, with every other row
      // shifted by 58, half the spacing. The cupboard is cut after the stairs, then come the coat
      // and shoes, and last the open door, hinged on the opening's left edge at 470.
      return plate(
        [
          rect(0, 0, 1000, 1778, WHITE),
          // Wallpaper has come through the white, as far as one remembers it.
          fill(
            'M1020 -20V1290H60C20 1220 110 1180 90 1120C70 1040 170 1040 190 960C200 880 290 900 300 820C310 740 400 760 420 660C440 560 380 520 440 430C500 340 420 260 520 180C600 120 560 40 640 -20Z',
            '#D8A85E',
          ),
          group(
            {
              clip: 'M1020 -20V1290H60C20 1220 110 1180 90 1120C70 1040 170 1040 190 960C200 880 290 900 300 820C310 740 400 760 420 660C440 560 380 520 440 430C500 340 420 260 520 180C600 120 560 40 640 -20Z',
            },
            times(99, i =>
              fill(
                circle((i % 9) * 116 + (Math.floor(i / 9) % 2) * 58, Math.floor(i / 9) * 120 + 30, 13, 22),
                '#B87E3E',
              ),
            ),
          ),
          fill(circle(220, 420, 120), INK) +
            fill(circle(220, 420, 104), WHITE) +
            line('M220 420L168 390M220 420L150 440', INK, 11),
          rect(0, 1290, 1000, 490, PALE),
          rect(0, 1270, 1000, 24, INK),
          rect(746, 214, 188, 376, '#5A3A2A'),
          rect(760, 228, 160, 362, YELLOW),
          rect(766, 234, 142, 346, '#8A5A3A'),
          rect(790, 262, 94, 110, '#6A4230') + rect(790, 410, 94, 130, '#6A4230') + fill(circle(884, 410, 9), YELLOW),
          rect(730, 590, 300, 700, '#6A4230'),
          stairs(x, foot, w, h, count, '#7A4E36', '#3E2A22'),
          fill('M470 1290V1010L700 770V1290Z', '#17120F'),
          // A red coat, a pair of small shoes: somebody has been under here for thirty-one years.
          line('M590 900H690', GREY, 9),
          thing('coat', 626, 1150, 230, { colour: RED }),
          fill('M540 1262q0 -34 30 -30l40 18q14 6 12 22h-82ZM620 1262q0 -34 30 -30l40 18q10 6 8 22h-78Z', '#E8D8C0'),
          fill('M470 1290V1010L386 1080V1360Z', '#8A5A3A') + fill(circle(404, 1210, 9), YELLOW),
        ],
        {
          dark: [gloom('foot', 420, 0.35)],
          light: [shine(840, 590, 260, YELLOW, 0.8)],
        },
      );
    },
  },
};
