/*
 * Draws three bare interiors, a conference room, a washroom and a hotel room, in greys with one
 * red. The first two ask room for a shell in perspective and fit their furniture to the back wall
 * given to it; the hotel is laid out flat in sheet units. Each hands plate its layers from the
 * wall forward, so a later shape covers an earlier one.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape } from './kit/furnishing';
import { pane, room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near, skyline } from './kit/town';

/**
 * RED is the one strong colour and is not among the inks below, while BLACK is both a shape colour
 * and the first ink. The views take their red from this one value.
 */
const [BLACK, GREY, PALE, PAPER, RED] = ['#1A1A1C', '#5A5C60', '#B4B4AE', '#F0ECE0', '#E0301F'];

/**
 * In the hotel view the curtains follow the window so that they overlap its sides, and the pillows
 * follow the sheet so that they lie on it. The moon is part of the window's own view, painted
 * after the skyline.
 */
export const interpreter: Places = {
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
    // Room 12. No clock. The water has been tested.
    '': () => {
      // The back wall is given by its corners, left, top, right and bottom, not by a width and
      // height: 190 and 810 stand equally far from the two edges of the sheet. The blind, from 210
      // to 790, keeps 20 inside it.
      const twelve = room({
        wall: PALE,
        floor: '#7A7C7E',
        back: [190, 120, 810, 860],
        laid: 'plain',
        roof: '#8A8A88',
        skirting: BLACK,
      });
      // The chairs reach 990 and the table begins at 980, so the table has to come after them to
      // hide their lower edge. The flags share one drawing, turned by the index so that both hang
      // inward from their poles. Each microphone is built from a point and a scale: at 250, 1050
      // and 0.6, its head comes to 250 + 64 × 0.6 = 288.4.
      return plate(
        [
          twelve.drawing,
          times(11, i => rect(210, 200 + i * 38, 580, 20, PAPER) + rect(210, 220 + i * 38, 580, 8, GREY)),
          [110, 890]
            .map(
              (x, i) =>
                rect(x - 5, 210, 10, 850, BLACK) +
                fill(
                  `M${x + (i ? -5 : 5)} 220${i ? 'c-60 40 -150 -10 -170 50V500c40 -40 110 0 170 -40Z' : 'c60 40 150 -10 170 50V500c-40 -40 -110 0 -170 -40Z'}`,
                  i ? RED : BLACK,
                ),
            )
            .join(''),
          times(4, i => rect(230 + i * 145, 800, 106, 190, BLACK, 14)),
          fill('M160 980H840L1180 1778H-180Z', '#E2DED0'),
          fill('M480 980H520L640 1778H360Z', RED),
          [
            [250, 1050, 0.6],
            [750, 1050, 0.6],
            [160, 1300, 1],
            [850, 1300, 1],
          ]
            .map(
              ([x, y, u]) =>
                rect(x! - 50 * u!, y! - 16 * u!, 100 * u!, 18 * u!, BLACK, 5) +
                line(
                  `M${x} ${y! - 14 * u!}Q${x! + 12 * u!} ${y! - 130 * u!} ${x! + 60 * u!} ${y! - 160 * u!}`,
                  BLACK,
                  9 * u!,
                ) +
                fill(circle(x! + 64 * u!, y! - 166 * u!, 19 * u!), BLACK) +
                thing('glass', x! - 100 * u!, y! + 10, 100 * u!),
            )
            .join(''),
        ],
        { dark: [gloom('foot', 480, 0.5), gloom('top', 330, 0.5)], light: [shine(500, 700, 480, '#FFFFFF', 0.4)] },
      );
    },
    // Men's room, third floor. He goes on washing his hands.
    washroom: () => {
      // Here the wall stops at 780, which leaves a broad strip on the right for the side wall and
      // its red doors. The tile lines, the red band and the basins are set by hand to these
      // corners, and 960 is the foot of the doors as well.
      const own = room({
        wall: PAPER,
        floor: '#E2DED2',
        back: [60, 60, 780, 960],
        laid: 'tiles',
        joint: BLACK,
        roof: GREY,
      });
      // Tile lines go down first, so mirrors and basins cover them. The basins stand 220 apart,
      // with tap and pipe on the middle at x + 85. The small black piece on the right wall, 1.3 to
      // 1.34, lies within the first door's 1.25 to 1.9 and would vanish if it were drawn before
      // that door.
      return plate(
        [
          own.drawing,
          times(12, i => rect(60, 60 + i * 74, 720, 4, PALE)),
          times(11, i => rect(60 + i * 72, 60, 4, 900, PALE)),
          rect(60, 560, 720, 16, RED),
          [120, 340, 560]
            .map(
              x =>
                rect(x, 200, 170, 270, BLACK, 8) +
                rect(x + 10, 210, 150, 250, '#C8CCCC', 4) +
                area(`${x + 30} 440,${x + 90} 220,${x + 120} 220,${x + 60} 440`, '#F6F6F2') +
                fill(
                  `M${x - 10} 690H${x + 180}C${x + 170} 780 ${x + 130} 800 ${x + 85} 800C${x + 40} 800 ${x} 780 ${x - 10} 690Z`,
                  '#FFFFFF',
                ) +
                rect(x - 16, 670, 202, 28, '#D2D0C8', 10) +
                line(`M${x + 85} 670V620Q${x + 85} 600 ${x + 110} 604V624`, GREY, 14) +
                line(`M${x + 85} 800V960`, PALE, 18),
            )
            .join(''),
          own.right(1.25, 1.9, 280, 960, RED),
          own.right(2.1, 3.3, 280, 960, RED),
          own.right(1.3, 1.34, 600, 650, BLACK),
          thing('trashcan', 150, 1240, 230, { colour: GREY }),
          fill(circle(420, 1180, 130, 24), '#BFC8CA'),
        ],
        {
          dark: [gloom('top', 260, 0.45), gloom('foot', 480, 0.45), gloom('right', 300, 0.35)],
          light: [shine(420, 120, 480, '#FFFFFF', 0.5)],
        },
      );
    },
    // Two in the morning. A knock: not the door, the wall.
    hotel: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, GREY),
          times(14, i => rect(i * 74, 0, 30, 1180, '#66686C')),
          pane(90, 190, 340, 520, BLACK, {
            frame: PALE,
            bars: [1, 2],
            view: skyline(700, 330, '#3A3A3E', { lit: PAPER, count: 12 }) + fill(circle(180, 300, 34), PAPER),
          }),
          drape(30, 130, 120, 900, RED, -1),
          drape(380, 130, 120, 900, RED, 1),
          rect(0, 1180, 1000, 598, '#2E2E32'),
          rect(560, 720, 420, 300, BLACK, 18),
          fill('M520 960H1010V1240H520Z', PAPER),
          fill('M520 1040C660 1010 840 1080 1010 1040V1260H520Z', PALE),
          rect(580, 890, 170, 100, '#FFFFFF', 30),
          rect(800, 890, 170, 100, '#FFFFFF', 30),
          rect(300, 1060, 190, 190, '#3A3236'),
          rect(290, 1040, 210, 26, PALE),
          rect(340, 990, 100, 50, RED, 12),
          fill('M326 984C330 950 450 950 454 984L440 1000C420 976 360 976 340 1000Z', RED),
          near.bank(1620, '#1A1A1C', 12),
          thing('suitcase', 180, 1560, 250, { colour: '#7A7672' }),
        ],
        {
          dark: [gloom('top', 280, 0.45), gloom('foot', 500, 0.5)],
          light: [
            shaft('100 200,430 200,900 1300,500 1400', '#FFFFFF', 0.35, 0.03),
            shine(780, 640, 300, '#FFF6D8', 0.5),
          ],
        },
      ),
  },
};
