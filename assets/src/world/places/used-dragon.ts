/*
 * Draws three scenes as SVG strings: a dragon for sale behind a white fence, geese filing down a
 * lane past a church with a dragon on it, and a pub with a fire lit. Each view is a function that
 * passes plate its pieces from back to front, and depth comes from that order together with size.
 * Small drawings such as the price tag and the geese are made around a local origin and then moved
 * into position by place.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { blades, clouds, ground, hill, sky } from './kit/land';
import { boards, door } from './kit/rooms';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { bunting, near } from './kit/town';

/**
 * The pictures also use one-off hex values, so changing a colour here alters the shapes that name
 * it and leaves close matches elsewhere as they were.
 */
const [INK, GRASS, SKY, BRICK, CREAM, GOLD] = ['#2A3A34', '#7AB04A', '#8AD0E8', '#D8684A', '#FFF8E2', '#F8C84A'];

/**
 * Joins the backdrop into one string that can stand as a single item in a plate list. The hill at
 * 880 follows the one at 800, so the nearer slope covers the foot of the farther one. The view
 * called lane does not use this helper: it builds its own sky and hill, and the caller is the ''
 * view.
 */
const lane = (hour: string[]) =>
  sky(hour, 800) +
  clouds(4, 170, 460, '#FFFFFF', { size: 150, opacity: 0.9 }) +
  hill(800, 130, '#9AC86A', { seed: 3 }) +
  hill(880, 80, GRASS, { seed: 8 });
/**
 * In the '' view the donkey comes before the posts and rails, which is what puts it behind the
 * fence. The tag's three bars shrink by 36 each time, to 140, 104 and 68, like lines of writing.
 * In the pub, the discs along the beam are rings because the inner circle repeats the beam's own
 * brown, so those two colours must change together.
 */
export const usedDragon: Places = {
  manner: {
    screen: 'brush',
    rough: 0.3,
    shadow: '#2E4A5A',
    inks: [INK, '#5E8A5A', '#E8B05A', '#FFE8A8', '#FFFFFF'],
    pull: 0.08,
    stray: 1.6,
  },
  views: {
    // One careful owner. Low mileage. You only came in for a pony.
    '': () =>
      plate(
        [
          lane([SKY, '#C8ECF0', CREAM]),
          rect(20, 560, 260, 260, BRICK),
          fill('M-10 570L150 430L310 570Z', '#A8483A'),
          door(110, 820, 90, 150, '#7A4A34', { kind: 'planks' }),
          bunting(-20, 190, 520, 150, [BRICK, GOLD, '#3E8AB0', CREAM], 44),
          bunting(500, 150, 1020, 210, [GOLD, '#3E8AB0', CREAM, BRICK], 44),
          ground(815, ['#E2C890', '#A88A5A']),
          thing('dragon', 480, 1000, 640, { colour: GRASS }),
          line('M800 560Q770 600 700 590Q660 610 640 640', INK, 7),
          place(
            fill('M-96 -40L-60 -90H110V90H-96Z', GOLD) +
              fill(circle(-58, -48, 11), INK) +
              times(3, i => rect(-60, -16 + i * 32, 140 - i * 36, 14, INK, 6)),
            { x: 620, y: 720, turn: 10 },
          ),
          thing('donkey', 180, 1180, 190),
          times(11, i => rect(-20 + i * 100, 1120, 26, 220, CREAM)),
          rect(-10, 1160, 1020, 24, CREAM) + rect(-10, 1250, 1020, 24, CREAM),
          blades(1790, 330, '#5E8A3E', { count: 80 }),
        ],
        { dark: [gloom('foot', 560, 0.45)], light: [shaft('0 0,300 0,760 1400,200 1500', '#FFFBE2', 0.3, 0)] },
      ),
    // The geese come down the lane in a line, like the law. Somebody has just remembered that he likes heights.
    lane: () => {
      // Draws one goose facing right, with its legs first so that the body hides their tops. The
      // soles are at local y = 60, so they land at foot + 60 * u and not at foot itself: a goose
      // with foot 1560 and u 1.35 stands at 1641. The parameter i affects nothing but plumage,
      // off-white when odd and pure white when even.
      const goose = (x: number, foot: number, u: number, i: number) =>
        place(
          line('M-30 -20V60M26 -20V60', '#F08A2A', 15) +
            fill('M-66 60H-10L-30 44ZM-10 60H46L26 44Z', '#F08A2A') +
            fill(
              'M-170 -150C-110 -60 -60 -190 60 -170C150 -150 140 -10 10 -10C-90 -10 -150 -60 -170 -150Z',
              i % 2 ? '#F2ECDC' : '#FFFFFF',
            ) +
            fill('M-130 -110C-70 -150 20 -150 50 -110C30 -50 -70 -40 -130 -110Z', '#D8D2C0') +
            fill(
              'M40 -130C70 -240 50 -310 70 -360C90 -410 160 -400 160 -350C160 -310 120 -310 120 -270C124 -210 130 -120 90 -80Z',
              i % 2 ? '#F2ECDC' : '#FFFFFF',
            ) +
            fill('M150 -376L226 -346L154 -326Z', '#F08A2A') +
            fill(circle(122, -362, 9), INK) +
            line('M98 -388L140 -378', INK, 9),
          { x, y: foot, scale: u },
        );
      // The church walls and door run down to 890 and the grass starts at 880, so the later grass
      // rect hides their bottom edges. The five distant geese go from x = 110 to 814 while their
      // scale rises from 0.42 to 0.54, which brings the line closer as it moves right. The two
      // large geese come after them, given i = 1 and i = 0 by hand so that their colours differ.
      return plate(
        [
          sky([SKY, '#C8ECE8', CREAM], 900),
          clouds(3, 120, 300, '#FFFFFF', { size: 110 }),
          hill(820, 90, '#A8CC6A', { seed: 6 }),
          // The church, and who is on it.
          rect(600, 560, 340, 330, '#D8CDB0') + fill('M570 564L770 430L970 564Z', BRICK),
          rect(610, 500, 130, 390, '#E8DEC2') + fill('M590 506L675 340L760 506Z', BRICK),
          fill(circle(675, 570, 34), INK) + rect(640, 690, 70, 200, '#6A4A3A', 34),
          [800, 880].map(x => rect(x - 20, 640, 40, 110, '#5A7A9A', 20)).join(''),
          thing('dragon', 690, 500, 330, { colour: '#5AAE4A' }),
          rect(0, 880, 1000, 900, GRASS),
          fill('M-20 1010C300 960 700 980 1020 1040V1800H-20Z', '#E2C890'),
          times(5, i => goose(110 + i * 176, 1010 + i * 10, 0.42 + i * 0.03, i)),
          goose(250, 1560, 1.35, 1),
          goose(790, 1600, 1.42, 0),
          blades(1790, 150, '#5E8E3A', { count: 40 }),
          thing('hedgehog', 520, 1500, 70),
        ],
        { dark: [gloom('foot', 260, 0.25)] },
      );
    },
    // On Thursday night a small old lady puts her carpet bag down in the pub.
    pub: () =>
      plate(
        [
          rect(0, 0, 1000, 900, '#D8A468'),
          rect(0, 0, 1000, 120, '#5E3A26'),
          times(4, i => rect(60 + i * 270, 0, 70, 170, '#4A2C1E')),
          rect(150, 280, 110, 560, '#A8583E') + rect(740, 280, 110, 560, '#A8583E'),
          rect(260, 300, 480, 540, '#3A1E1A'),
          rect(110, 230, 780, 84, '#6A4028'),
          times(5, i => fill(circle(220 + i * 140, 300, 26), GOLD) + fill(circle(220 + i * 140, 300, 12), '#6A4028')),
          fill(
            'M300 800C250 640 370 590 380 440C450 500 450 560 490 420C550 500 560 560 610 480C620 580 740 640 690 800Z',
            '#F2803A',
          ),
          fill('M380 800C350 700 430 670 450 560C500 620 500 650 530 570C570 630 640 700 610 800Z', '#FFE08A'),
          ground(820, ['#9A6844', INK]),
          boards(820, '#7A4E34', { spread: 360 }),
          rect(-20, 520, 130, 420, '#4A2C1E', 20) +
            rect(-20, 740, 260, 60, '#6A4028', 10) +
            rect(190, 790, 34, 160, '#4A2C1E'),
          thing('handbag', 660, 950, 300, { colour: '#B8383E' }),
          near.table(1180, '#5E3A28'),
          [820, 920]
            .map(x => rect(x - 24, 700, 48, 500, '#2E1C16', 20) + rect(x - 32, 560, 64, 190, CREAM, 28))
            .join(''),
          thing('beer', 190, 1270, 330),
        ],
        {
          dark: [gloom('foot', 640, 0.55), gloom('left', 260, 0.4), gloom('right', 260, 0.4), gloom('top', 180, 0.4)],
          light: [shine(500, 620, 620, '#FFB85A', 0.7)],
        },
      ),
  },
};
