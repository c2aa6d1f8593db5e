/*
 * Draws three pictures of a canal journey: a chase past a house, an aqueduct seen from the air,
 * and the inside of a tunnel. Each view is a function that joins shapes into strings, lists them
 * from the farthest to the nearest, and passes them to plate with shadows and lights. The stern of
 * the boat has a function of its own, which the first view calls once the water is down. Colours
 * and manner are shared.
 */
import { mix } from '../../lib/colour';
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { bough, clouds, hill, orb, sea, sky, wood } from './kit/land';
import { area, fill, gloom, line, plate, rect, shine, thing, times } from './kit/sheet';
import { house, near } from './kit/town';

/**
 * The views and the deck all paint from these, matched to their names by position. DEEP and WHITE
 * are in the ink list as well, so changing either alters the manner of all three pictures.
 */
const [SUN, RED, DEEP, WATER, WHITE, FIELD] = ['#FFC21A', '#E4281C', '#0E2A3A', '#1B8A94', '#FFF8E6', '#8AB04A'];

/** The boat as one sees it from its own stern. */
const deck = () =>
  fill('M330 1060H670L1010 1778H-10Z', '#7A3A26') +
  fill('M360 1000H640V1100H360Z', RED) +
  rect(340, 980, 320, 30, DEEP) +
  rect(450, 1016, 100, 84, DEEP) +
  area('0 1778,0 1620,320 1070,350 1070,130 1778', DEEP) +
  area('1000 1778,1000 1620,680 1070,650 1070,870 1778', DEEP) +
  times(4, i => rect(300 - i * 74, 1180 + i * i * 34, 400 + i * 148, 9 + i * 3, '#5E2A1C'));

/**
 * Two fits here are easily broken. The round sign is drawn large about 500, 466, then scaled by
 * 0.3 and moved, which puts its centre at 790, 700, on top of the post that runs from 782 to 798.
 * On the aqueduct the boat is turned by -13 because the water climbs 234 over the page's 1000, a
 * slope of about 13 degrees.
 */
export const fourMiles: Places = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 20,
    rough: 0.36,
    shadow: '#123A4A',
    inks: [DEEP, '#1B6A78', '#F2A41A', '#FFE08A', WHITE],
    pull: 0.16,
  },
  views: {
    // A fast chase, for a canal.
    '': () =>
      plate(
        [
          sky([SUN, '#FFD65A', '#FFEBA0'], 860),
          orb(500, 560, 80, WHITE),
          hill(820, 110, FIELD, { seed: 3 }),
          wood('round', 850, 150, '#4E8A3E', { from: 420, to: 1040, count: 6, seed: 3 }),
          house(90, 850, 150, 130, WHITE, { roof: RED, rows: [2, 1], door: DEEP }),
          rect(0, 850, 1000, 42, WHITE),
          rect(0, 880, 1000, 26, '#D8C89A'),
          thing('bicycle', 230, 870, 110, { colour: DEEP }),
          rect(782, 700, 16, 180, DEEP),
          place(
            fill(circle(500, 466, 270), RED) +
              fill(circle(500, 466, 205), WHITE) +
              fill('M520 300H584V512H628V572H584V640H512V572H372V512ZM512 404L440 512H512Z', DEEP),
            { x: 640, y: 560, scale: 0.3 },
          ),
          sea(900, [WATER, '#0D4858'], '#BFECDC', { count: 24 }),
          thing('mallard', 190, 1060, 92),
          deck(),
          thing('flag', 730, 1130, 150, { colour: RED }),
          thing('teapot', 540, 984, 90, { colour: WHITE }),
        ],
        { lift: 330, dark: [gloom('foot', 520, 0.45)], light: [shine(500, 560, 300, WHITE, 0.5)] },
      ),
    // A hundred feet up in the air, and on the water all the same.
    aqueduct: () =>
      plate(
        [
          sky(['#2E9AB4', '#9AD8D0', '#FFF0B8'], 1000),
          clouds(5, 380, 600, WHITE, { size: 150 }),
          hill(1100, 150, FIELD, { seed: 7, to: '#3E7A3A' }),
          fill(
            'M420 1080C520 1180 380 1260 520 1400C620 1500 480 1640 560 1778H760C700 1620 800 1480 680 1380C560 1280 640 1180 500 1080Z',
            WATER,
          ),
          times(6, i => thing('sheep', 120 + i * 150, 1300 + (i % 3) * 90, 40)),
          area('1000 640,0 880,0 960,1000 760', '#C8583A'),
          times(6, i => {
            // The arches go from right to left, each 178 along, 40 lower and 8 wider. The outline
            // goes up, over and down the opening, then back round the outside, so the hill shows
            // through the hole. It reaches 14 beyond the opening on the left and 36 on the right;
            // the first begins at 851 and the second ends at 857, and the overlap grows from
            // there, so no gap opens between piers.
            const [x, y, w] = [930 - i * 178, 790 + i * 40, 130 + i * 8];
            return fill(
              `M${x - w / 2} ${y + 900}V${y + 90}C${x - w / 2} ${y - 10} ${x + w / 2} ${y - 24} ${x + w / 2} ${y + 70}V${y + 900}H${x + w / 2 + 36}V${y - 60}H${x - w / 2 - 14}V${y + 900}Z`,
              i % 2 ? '#D8684A' : '#C8583A',
            );
          }),
          area('1000 616,0 850,0 884,1000 646', WATER),
          area('1000 640,0 878,0 896,1000 660', WHITE),
          area('1000 600,0 828,0 842,1000 612', DEEP),
          place(
            fill('M-130 -30C-90 -24 90 -24 134 -44L120 0H-110Z', DEEP) +
              rect(-70, -72, 150, 46, RED) +
              times(4, i => fill(circle(-48 + i * 36, -48, 10), SUN)),
            { x: 560, y: 726, turn: -13 },
          ),
          bough(960, 330, 420, '#3E7A3A', { flip: true, leaf: 1.3 }),
          near.bank(1660, '#2E5A34', 70),
          thing('daisy', 130, 1720, 190),
          thing('daisy', 240, 1740, 140),
        ],
        { lift: 240, dark: [gloom('foot', 400, 0.35)], light: [shine(240, 260, 360, WHITE, 0.4)] },
      ),
    // There is no towpath in Sallow Tunnel. One lies on the roof, and walks along the ceiling.
    tunnel: () => {
      // A leg seen from the hip: x is its middle at the foot of the page, where it is 148 wide,
      // and tip its middle at the ankle, where it is 88. A bare foot gets five toes, shrinking
      // from 15 to 11, and takes its skin from the shoe colour; otherwise a dark sole is added.
      // Either foot is painted over the end of the stocking.
      const leg = (x: number, tip: number, stocking: string, shoe: string, bare = false) =>
        fill(
          `M${x - 74} 1800C${x - 70} 1300 ${tip - 50} 900 ${tip - 44} 560H${tip + 44}C${tip + 50} 900 ${x + 74} 1300 ${x + 74} 1800Z`,
          stocking,
        ) +
        (bare
          ? fill(
              `M${tip - 48} 600C${tip - 64} 520 ${tip - 62} 440 ${tip - 54} 400H${tip + 54}C${tip + 62} 440 ${tip + 64} 520 ${tip + 48} 600Z`,
              shoe,
            ) + times(5, i => fill(circle(tip - 46 + i * 23, 396 + [0, -8, -6, 0, 8][i]!, 15 - i), shoe))
          : fill(
              `M${tip - 54} 610C${tip - 68} 520 ${tip - 66} 430 ${tip - 58} 392H${tip + 58}C${tip + 66} 430 ${tip + 68} 520 ${tip + 54} 610Z`,
              shoe,
            ) + rect(tip - 62, 366, 124, 34, DEEP, 10));
      // The red roof comes after the legs to hide where they run off the page. The worn patches at
      // 270 and 740 lie midway between each pair of ankles, 190 and 350, then 660 and 820, so they
      // must follow if the legs are moved.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#16222E'),
          // Bricks, ring after ring, down to the light.
          times(9, k => {
            // Each ring is 0.7 of the one before, starting at 1150, which is more than the 1065 or
            // so from the centre to the farthest corner. They are whole discs, so the largest must
            // come first. The last inner edge is about 46, and the pale disc of 52 covers it.
            const [r, next] = [1150 * 0.7 ** k, 1150 * 0.7 ** (k + 1)];
            // The brick cools with distance but stops at eight ninths of the way, so even the
            // smallest ring keeps a little red.
            const ring = mix('#A8604A', '#2A2A3E', k / 9);
            return (
              fill(circle(500, 940, r), ring) +
              times(26, i => {
                // Twenty-six joints stand about 0.24 apart, and each odd ring is turned by 0.12,
                // half a brick, so the joints do not line up from one ring to the next.
                const turn = (i / 26) * Math.PI * 2 + (k % 2) * 0.12;
                // One angle serves both ends, so the joint points straight at the centre. Its
                // thickness shrinks by 0.8 a ring while the rings shrink by 0.7, so the farthest
                // is still a little over 1 thick.
                return line(
                  `M${500 + Math.cos(turn) * r} ${940 + Math.sin(turn) * r}L${500 + Math.cos(turn) * next} ${940 + Math.sin(turn) * next}`,
                  mix(ring, '#16222E', 0.4),
                  7 * 0.8 ** k,
                );
              }) +
              line(circle(500, 940, next), mix(ring, '#16222E', 0.5), 9 * 0.8 ** k)
            );
          }),
          fill(circle(500, 940, 52), '#FFF2C0'),
          leg(130, 190, '#7A4A8A', '#3A2E3E'),
          leg(300, 350, '#7A4A8A', '#3A2E3E'),
          times(7, i =>
            line(
              `M${76 + i * 8} ${1700 - i * 150}h${130 - i * 7}M${236 + i * 10} ${1700 - i * 150}h${130 - i * 7}`,
              '#9A6AAA',
              11,
            ),
          ),
          leg(720, 660, '#3E5A7A', '#F2C8A4', true),
          leg(890, 820, '#3E5A7A', '#F2C8A4', true),
          // Two hundred years of feet.
          [270, 740].map(x => fill(circle(x, 356, 170, 26), '#5E2E2A', { opacity: 0.5 })).join(''),
          rect(-10, 1660, 1020, 130, RED) + rect(-10, 1650, 1020, 24, DEEP),
          thing('paperlantern', 500, 1660, 200, { colour: SUN }),
        ],
        {
          dark: [gloom('foot', 200, 0.3)],
          light: [shine(500, 1560, 480, SUN, 0.5), shine(500, 940, 240, '#FFE9A0', 0.6)],
        },
      );
    },
  },
};
