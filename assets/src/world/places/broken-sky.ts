/*
 * Paints three scenes as SVG strings in the manner of a brush drawing: a hall with a stone, a
 * frozen lake by night, and a torn sky with a root climbing to it. Each scene lists its layers
 * from far to near and passes them to plate together with its shading. They share one palette and
 * the same mountains, whose feet fade into a haze colour so that they need no ground beneath them.
 * The lake brings inks of its own in place of those set for the whole place.
 */
import { shade } from '../../lib/colour';
import { named } from '../../lib/named';
import { circle, stroke, way } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { pillar } from './kit/furnishing';
import { bands, ground, leaves, sky, stars } from './kit/land';
import { down, fill, gloom, line, many, plate, rect, shine, thing, times, under } from './kit/sheet';

/**
 * Matched by position, so keep both lists in step. PAPER does more than colour paper: it is the
 * haze that peak falls back on, and the mist bands laid over the mountains use it too, which is
 * why the two melt together. On the lake the peaks are given #4A7A92 instead, the last colour of
 * that night sky, since pale feet would glow in the dark.
 */
const [INK, WASH, PAPER, ROOT, LEAF, RED] = ['#23282E', '#8A9A9E', '#F0E8D2', '#A8487E', '#5A8A5A', '#C83A2E'];

/** Mountains as a brush leaves them: only their tops are there. */
const peak = (x: number, y: number, w: number, h: number, colour: string, haze = PAPER) =>
  fill(
    `M${x - w} ${y}C${x - w * 0.5} ${y - h * 0.3} ${x - w * 0.36} ${y - h} ${x} ${y - h}C${x + w * 0.22} ${y - h} ${x + w * 0.3} ${y - h * 0.5} ${x + w * 0.5} ${y - h * 0.42}C${x + w * 0.7} ${y - h * 0.36} ${x + w * 0.8} ${y - h * 0.1} ${x + w} ${y}Z`,
    down([colour, shade(colour, 0.1), haze], y - h, y),
  );
/**
 * The foot of the trunk is at x, y and the rest scales with size. A row in the table is the shift
 * sideways, the height and the radius of a clump, which is then flattened to 0.32 of its width.
 * For 880, 1640, 420 the first clump sits at 775, 1409 and is about 109 by 35 in radius. The top
 * clump reaches about 1.1 times size, so leave a little room above. The trunk goes first so that
 * the needles cover it.
 */
const pine = (x: number, y: number, size: number) =>
  line(
    `M${x} ${y}C${x - size * 0.1} ${y - size * 0.4} ${x + size * 0.16} ${y - size * 0.6} ${x + size * 0.05} ${y - size}`,
    INK,
    size * 0.045,
  ) +
  [
    [-0.25, 0.55, 0.26],
    [0.34, 0.7, 0.28],
    [-0.16, 0.84, 0.24],
    [0.1, 1.02, 0.26],
  ]
    .map(([dx, up, r]) => fill(circle(x + size * dx!, y - size * up!, size * r!, size * r! * 0.32), '#3E5A50'))
    .join('');

/**
 * In the hall view, step i starts at 1230 + 70i and is 380 + 120i wide, so the first spans 310 to
 * 690 and the last, from -110 to 1110, runs out of both sides; that widening brings the stair
 * towards us. In the root view, one outline is used for the dark hole and again as the clip for
 * its stars, and the two must stay equal or stars would show on the whole sky. The last number of
 * each triple along the root falls from 190 to 16 as it climbs.
 */
export const brokenSky: Places = {
  manner: {
    screen: 'brush',
    rough: 0.4,
    shadow: '#4A4A4E',
    inks: [INK, '#6A7478', '#C2C6BA', PAPER, '#FFFAEC'],
    pull: 0.42,
    stray: 2.2,
    paper: 0.06,
  },
  views: {
    // The hall of Azure Peak, and the stone that knows what everybody is worth.
    '': () =>
      plate(
        [
          sky(['#C8D2C8', PAPER, '#F6E6C8'], 900),
          fill(circle(500, 400, 262), RED),
          peak(120, 900, 300, 620, '#6A7C84') + peak(900, 900, 330, 700, '#7E8E92'),
          bands(560, 900, 9, PAPER, { opacity: 0.9 }),
          pine(120, 860, 260) + pine(900, 820, 220),
          // All who want to learn here lay a hand on it. It has never been polite.
          fill('M270 1130C230 900 250 560 380 330C440 220 540 210 600 320C720 540 780 880 740 1130Z', '#2E363E') +
            fill(
              'M380 330C440 220 540 210 600 320C580 300 500 330 470 440C420 640 400 900 410 1130H270C230 900 250 560 380 330Z',
              '#59656C',
            ),
          line('M560 300L530 420L590 520L540 640', INK, 9),
          fill(circle(500, 560, 116, 132), '#F2F8DC') + thing('leaf', 500, 640, 170, { colour: LEAF }),
          ground(1100, ['#D8CDB2', '#8A7C66']),
          fill('M160 1130C260 1080 740 1080 850 1130C880 1180 760 1200 500 1200S130 1180 160 1130Z', '#A89A80') +
            under(500, 1136, 300, 0.5),
          times(8, i =>
            fill(
              `M${500 - 190 - i * 60} ${1230 + i * 70}H${500 + 190 + i * 60}V${1252 + i * 72}H${500 - 190 - i * 60}Z`,
              '#B8AA8C',
            ),
          ),
          [40, 960].map(x => pillar(x, 1400, -40, 110, '#A8302A')).join(''),
          fill('M-20 -20H1020V90H-20Z', INK) + rect(-20, 84, 1040, 26, '#D8A83A'),
          [190, 810]
            .map(x => line(`M${x} 110V170`, INK, 6) + thing('paperlantern', x, 330, 170, { colour: '#F2B23A' }))
            .join(''),
          leaves(26, [RED, '#D8683A'], { size: 1.9, from: 300, to: 1700 }),
        ],
        {
          dark: [gloom('foot', 420, 0.4), gloom('top', 140, 0.3)],
          light: [shine(500, 560, 260, '#F6FFD8', 0.7)],
        },
      ),
    // At midnight she practises on the frozen lake. Every cut leaves a white flower.
    lake: () => {
      // Eight petals, 45 degrees apart, are drawn about 0, 0 and moved afterwards, so that the
      // rotation happens round the heart of the flower. An even number matters: white and pale
      // blue alternate, and with nine petals two whites would meet where the ring closes. A petal
      // begins 0.14 of r from the centre and the red dot has a radius of 0.13, so at r = 150 the
      // dot, 19.5 wide from its middle, just fits inside the 21 left free.
      const flower = (x: number, y: number, r: number, turn: number) =>
        place(
          times(
            8,
            i =>
              `<g transform="rotate(${i * 45 + turn})">${fill(`M0 ${-r * 0.14}C${-r * 0.34} ${-r * 0.5} ${-r * 0.16} ${-r * 0.9} 0 ${-r}C${r * 0.16} ${-r * 0.9} ${r * 0.34} ${-r * 0.5} 0 ${-r * 0.14}Z`, i % 2 ? '#FFFFFF' : '#CFE2E6')}</g>`,
          ) + fill(circle(0, 0, r * 0.13), RED),
          { x, y },
        );
      /** As it lies on the ice. */
      const cut = (x: number, y: number, r: number, turn: number) =>
        `<g transform="translate(${x} ${y}) scale(1 0.42)">${flower(0, 0, r, turn)}</g>`;
      // The ice starts at 630 and covers the lowest 20 of the moon, which ends at 650; the
      // reflection keeps the same x, 560, so move them together. The cuts are flattened to 0.42
      // after their petals have been turned, which keeps the whole flower level on the ice, and
      // they grow from 90 to 200 as they come nearer. The sword's point, 150 below its origin at
      // scale 0.88, lands near 742, where its shadow waits at 738.
      return plate(
        [
          sky(['#10182E', '#1E3A5A', '#4A7A92'], 640),
          stars(60, 420, PAPER),
          fill(circle(560, 400, 250), '#FFF6DC') + fill(circle(470, 330, 44) + circle(640, 500, 30), '#F0E2C0'),
          peak(130, 640, 330, 260, '#23425E', '#4A7A92') + peak(930, 640, 300, 200, '#23425E', '#4A7A92'),
          rect(0, 630, 1000, 1150, '#2E6078') + rect(0, 630, 1000, 12, '#9AC8D2'),
          // The moon, in the ice.
          fill(circle(560, 850, 270, 150), '#D8E2D2', { opacity: 0.55 }),
          many(13, 9, ({ between }) => {
            // The start of a crack stays at 690 or lower although the ice begins at 630. Its two
            // legs can climb 16 and 20, so the highest end is 654, still under the bright rim that
            // stops at 642. A smaller first number would let cracks run up into the mountains.
            const [x, y] = [between(0, 1000), between(690, 1700)];
            // The small l makes both legs relative to the point before; with a capital L the
            // cracks would all be pulled to the upper left corner. Both go to the right, 70 to 210
            // in total, so one that starts close to 1000 simply leaves the picture.
            return line(
              `M${x} ${y}l${between(40, 120)} ${between(-16, 16)}l${between(30, 90)} ${between(-20, 20)}`,
              '#7AAEBC',
              5,
            );
          }),
          cut(250, 760, 90, 10) + cut(830, 800, 110, 20) + cut(200, 1010, 150, 0) + cut(760, 1110, 200, 14),
          under(560, 738, 90, 0.5),
          named(
            'sword',
            [
              place(
                fill('M-26 -330V90L0 150L26 90V-330Z', '#F4FAFA') +
                  fill('M0 -330H26V90L0 150Z', '#8AA8B4') +
                  rect(-96, -352, 192, 34, '#F2A83A', 14) +
                  rect(-18, -480, 36, 134, INK, 14) +
                  line('M0 -476C70 -470 90 -420 150 -440S230 -400 290 -430', RED, 17),
                { x: 560, y: 610, turn: 5, scale: 0.88 },
              ),
            ].join(''),
          ),
          // Does it get cold? Your vegetable has been lent a scarf.
          under(330, 1516, 170, 0.45),
          named(
            'turnip vegetable root',
            [
              place(
                fill('M0 -210C-150 -200 -150 -30 -40 20Q-10 50 0 90Q10 50 40 20C150 -30 150 -200 0 -210Z', '#FFF6F8') +
                  fill(
                    'M0 -210C-120 -206 -138 -150 -130 -110C-70 -150 70 -150 130 -110C138 -150 120 -206 0 -210Z',
                    ROOT,
                  ) +
                  line('M0 -200C-20 -270 -60 -290 -90 -330M0 -200V-350M0 -200C20 -270 60 -290 90 -324', LEAF, 22) +
                  fill(circle(-96, -340, 40, 54) + circle(0, -370, 40, 54) + circle(96, -334, 40, 54), LEAF) +
                  fill('M-124 -70Q0 -10 124 -72L128 -20Q0 40 -120 -18Z', RED) +
                  fill('M50 -10L140 130L84 150L10 10Z', RED),
                { x: 330, y: 1440 },
              ),
            ].join(''),
          ),
        ],
        {
          inks: ['#10182E', '#28587A', '#8ABCC8', PAPER, '#FFFAEC'],
          dark: [gloom('foot', 300, 0.35)],
          light: [shine(560, 400, 420, '#FFF6DC', 0.3)],
        },
      );
    },
    // A corner of the sky has come off. One climbs on what one grows.
    root: () =>
      plate(
        [
          sky(['#C8D0C8', '#EADFC4', PAPER], 1100),
          fill('M420 0C470 130 560 190 640 260C730 340 880 330 1000 420V0Z', '#1C1A3A'),
          group({ clip: 'M420 0C470 130 560 190 640 260C730 340 880 330 1000 420V0Z' }, stars(60, 430, '#FFF6DC')),
          fill(
            'M420 0C470 130 560 190 640 260C730 340 880 330 1000 420C880 420 760 420 650 350C540 290 440 170 420 0Z',
            '#FFFDF2',
          ),
          peak(180, 1200, 280, 420, WASH),
          peak(830, 1300, 300, 380, '#A8B2AE'),
          bands(1020, 1400, 8, PAPER, { opacity: 0.9 }),
          fill(
            stroke(way('280 1800 190, 330 1500 150, 250 1250 120, 380 1000 92, 340 780 66, 520 560 44, 610 360 16')),
            ROOT,
          ),
          fill(stroke(way('240 1800 50, 290 1500 40, 215 1250 34, 345 1000 26, 310 780 18, 500 560 10')), '#D888B0'),
          [
            [250, 1240, 200, -30],
            [400, 1000, 180, 40],
            [330, 790, 150, -40],
            [520, 560, 130, 50],
          ]
            .map(([x, y, size, turn]) => thing('leaf', x!, y!, size!, { colour: LEAF, turn: turn! }))
            .join(''),
          pine(880, 1640, 420),
        ],
        { dark: [gloom('foot', 500, 0.35)], light: [shine(760, 260, 380, '#D8C8FF', 0.4)] },
      ),
  },
};
