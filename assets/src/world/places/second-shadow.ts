/*
 * Draws three interiors that share a palette and a lily emblem: a bedroom with a canopied bed, a
 * council hall and a window sill. The first two ask room for a shell and lay its drawing down
 * before anything else, while the third builds its wall from plain rectangles. Furniture, curtains
 * and small objects follow from back to front, and plate receives the gloom and light separately.
 * Positions are written out by hand, so moving one piece means moving whatever rests on it.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape } from './kit/furnishing';
import { hill, sky } from './kit/land';
import { pane, room } from './kit/rooms';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near, skyline } from './kit/town';

const [INK, GREEN, GOLD, CREAM, RED] = ['#0A1E18', '#1E5040', '#E2B04A', '#FFF2CC', '#C8323A'];

/**
 * The point x, y is not the middle of the flower: the tip is 40u above it and the foot 18u below.
 * At u = 2.4 and y = 700 the petal runs from 604 to about 743, inside the headboard that spans 560
 * to 860. The side curls are strokes, so their width must scale with u too.
 */
const lily = (x: number, y: number, u: number, colour = GOLD) =>
  fill(
    `M${x} ${y - 40 * u}C${x + 22 * u} ${y - 16 * u} ${x + 10 * u} ${y + 6 * u} ${x + 6 * u} ${y + 18 * u}H${x - 6 * u}C${x - 10 * u} ${y + 6 * u} ${x - 22 * u} ${y - 16 * u} ${x} ${y - 40 * u}Z`,
    colour,
  ) +
  line(
    `M${x - 6 * u} ${y + 8 * u}C${x - 30 * u} ${y + 6 * u} ${x - 34 * u} ${y - 24 * u} ${x - 16 * u} ${y - 20 * u}M${x + 6 * u} ${y + 8 * u}C${x + 30 * u} ${y + 6 * u} ${x + 34 * u} ${y - 24 * u} ${x + 16 * u} ${y - 20 * u}`,
    colour,
    7 * u,
  );

/**
 * The scenery outside the sill window is one string joined in order, sky first and the nearest
 * hill last, so the skyline stands between the two hills. In a pair of curtains the last argument
 * of drape is -1 on the left and 1 on the right.
 */
export const secondShadow: Places = {
  manner: {
    screen: 'lines',
    size: 6,
    angle: 135,
    rough: 0.34,
    shadow: '#06140F',
    inks: [INK, '#22584A', '#8A9A54', '#E8C46A', '#FFFBE4'],
    pull: 0.22,
  },
  views: {
    // The cup has rolled under the bed. There are three knocks.
    '': () => {
      const chamber = room({ wall: GREEN, floor: '#6A4A32', back: [60, 50, 900, 960], skirting: GOLD });
      // The wallpaper sets 7 lilies to a row and shifts odd rows by 60, about half the step of
      // 124; 40 lilies fill five rows and leave five in the sixth. The crown is listed before the
      // bedside table's top, whose edge at 1080 covers the crown's base at 1090.
      return plate(
        [
          chamber.drawing,
          times(40, i =>
            lily(120 + (i % 7) * 124 + (Math.floor(i / 7) % 2) * 60, 130 + Math.floor(i / 7) * 140, 0.7, '#2E6A54'),
          ),
          pane(90, 210, 170, 430, '#C8DCC0', { shape: 'arch', frame: GOLD, bars: [2, 4] }),
          drape(40, 150, 110, 800, RED, -1),
          rect(300, 130, 640, 60, '#5E3A24'),
          fill(
            'M300 190H940V250Q900 290 860 250Q820 290 780 250Q740 290 700 250Q660 290 620 250Q580 290 540 250Q500 290 460 250Q420 290 380 250Q340 290 300 250Z',
            RED,
          ),
          [320, 900].map(x => rect(x - 20, 180, 34, 1040, '#7A4E30') + fill(circle(x - 3, 120, 26), GOLD)).join(''),
          drape(330, 240, 120, 880, '#A8242E', -1),
          drape(790, 240, 110, 880, '#A8242E', 1),
          rect(430, 560, 380, 300, '#7A4E30', 60),
          lily(620, 700, 2.4),
          rect(360, 860, 530, 130, CREAM, 40),
          rect(330, 950, 590, 230, '#3E7A5E', 20),
          fill('M330 960Q620 1040 920 960V1010Q620 1090 330 1010Z', GOLD),
          thing('newspaper', 600, 970, 70, { turn: 80 }),
          thing('cup', 450, 1330, 74, { colour: GOLD, turn: 96 }),
          thing('rug', 640, 1560, 150, { colour: RED }),
          thing('crown', 160, 1090, 84),
          rect(80, 1090, 160, 300, '#5E3A24'),
          rect(66, 1080, 190, 22, '#8A5E3A'),
        ],
        {
          dark: [gloom('top', 240, 0.45), gloom('foot', 440, 0.5), gloom('right', 240, 0.35)],
          light: [shaft('90 220,260 220,560 1400,160 1500', '#F2FBD8', 0.5, 0.03)],
        },
      );
    },
    // Seven chairs, seven councillors. Each has come with a face prepared.
    council: () => {
      const hall = room({
        wall: '#3E6A4E',
        floor: '#8A6A42',
        back: [170, 90, 830, 820],
        laid: 'tiles',
        joint: '#C8A86A',
        skirting: '#5E3A24',
        beams: '#3A2418',
      });
      // Chairs come before the table and the papers after it, so the table hides a chair where the
      // two overlap and the papers lie on top. The middle banner swaps red and gold between cloth
      // and lily.
      return plate(
        [
          hall.drawing,
          [230, 430, 630]
            .map(
              (x, i) =>
                rect(x, 170, 140, 380, i === 1 ? GOLD : RED) +
                fill(`M${x} 550h140l-70 60Z`, i === 1 ? GOLD : RED) +
                lily(x + 70, 350, 1.5, i === 1 ? RED : GOLD),
            )
            .join(''),
          times(7, i => {
            // Dividing by 6, one less than the number of chairs, makes t run from 0 to 1 with both
            // ends included.
            const t = i / 6;
            // One sine drives both height and size, so chairs further round the table stand higher
            // and smaller. The end chairs get y = 1000 and u = 1; the middle one, at t = 0.5, gets
            // x = 500, y = 810 and u = 0.66.
            const [x, y, u] = [140 + 720 * t, 1000 - Math.sin(t * Math.PI) * 190, 1 - Math.sin(t * Math.PI) * 0.34];
            return (
              rect(x - 56 * u, y - 330 * u, 112 * u, 380 * u, '#6A4228', 30) +
              rect(x - 40 * u, y - 300 * u, 80 * u, 220 * u, i === 3 ? RED : GREEN, 16) +
              fill(circle(x, y - 340 * u, 17 * u), GOLD)
            );
          }),
          fill('M150 1030C300 880 700 880 850 1030L1060 1500H-60Z', '#8A5A34'),
          fill('M150 1030C300 880 700 880 850 1030L870 1070C700 920 300 920 130 1070Z', '#A8744A'),
          times(7, i => {
            const t = i / 6;
            // The papers use the same t as the chairs but a shallower arc, rising 70 where the
            // chairs rise 190, because the table edge is flatter than the ring of seats. The
            // middle sheet lies at 990 and the outer two at 1060.
            return rect(150 + 660 * t, 1060 - Math.sin(t * Math.PI) * 70, 66, 44, CREAM, 3);
          }),
          thing('candle', 330, 1270, 190),
          thing('inkpot', 690, 1310, 110),
          thing('feather', 740, 1270, 150, { turn: 20 }),
          near.bank(1620, '#3A2418', 4),
        ],
        {
          dark: [gloom('top', 240, 0.45), gloom('foot', 360, 0.5), gloom('left', 200, 0.4), gloom('right', 200, 0.4)],
          light: [shine(330, 1110, 560, '#FFD88A', 0.7)],
        },
      );
    },
    // She has taken off the ring, and put it on the sill between you.
    sill: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#2E5A4A'),
          times(8, i => rect(i * 130 - 10, 0, 40, 1778, '#285044')),
          pane(150, 100, 700, 860, '#C8D8B0', {
            shape: 'arch',
            frame: GOLD,
            bars: [3, 4],
            view:
              sky(['#5E8A8A', '#D8C88A', '#F8E8B8'], 800) +
              hill(760, 90, '#4E7A5A', { seed: 3 }) +
              skyline(800, 150, '#3A5E50', { spires: true, count: 20, seed: 8 }) +
              hill(900, 60, '#2A5040', { seed: 6 }),
          }),
          drape(0, 40, 210, 1280, RED, -1),
          drape(800, 40, 210, 1280, RED, 1),
          rect(-10, 0, 1020, 66, '#5E3A24'),
          near.sill(1130, '#A8844E'),
          thing('ring', 330, 1146, 130),
          thing('wine', 690, 1146, 210),
          thing('chessking', 820, 1150, 150, { colour: CREAM }),
          lily(500, 1420, 2, '#8A6A3A'),
        ],
        {
          dark: [gloom('foot', 460, 0.45), gloom('top', 200, 0.3), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [
            shaft('300 200,700 200,760 1160,240 1160', '#FFF6D0', 0.4, 0.15),
            shine(330, 1070, 150, '#FFE28A', 0.5),
          ],
        },
      ),
  },
};
