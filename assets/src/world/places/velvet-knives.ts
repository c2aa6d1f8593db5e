/*
 * Draws four night scenes as SVG strings: a card table seen from above through a skylight, an
 * alley with a hound in a coat, a rooftop with a rope let down through a lit window, and a vault
 * with its glass case. Each view is a function that gives plate a list of pieces from back to
 * front, followed by shade and light. Many pieces are lined up with one another by typed
 * coordinates and not by shared variables, so moving one usually means moving its partner as well.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { ground, orb, rain, sky, stars } from './kit/land';
import { area, fill, gloom, line, many, plate, rect, shaft, shine, thing, times, under, writing } from './kit/sheet';
import { masonry, skyline } from './kit/town';

/**
 * BLACK and WHITE are tinted and not pure: the first leans to red and the second is slightly warm.
 * A plain #000000 or #FFFFFF would stand out against the rest.
 */
const [BLACK, WINE, RED, BLUSH, WHITE] = ['#0E0408', '#5A0A1C', '#D81E3A', '#F28A8A', '#FFF4F0'];

/**
 * In the alley, the coat has the same anchor as the hound, 430 by 1590, so both must move
 * together, and its 2.47 scale has to follow the hound's size. On the roof, the seams are 360
 * apart at the bottom and 70 at the top, which makes the surface recede; the rope turns from white
 * to red at 470, 706, where it crosses the edge of the glass. In the vault, 0.3927 is a sixteenth
 * of a full turn in radians, so sixteen bolts close the circle, and radius 284 sits midway between
 * the 268 and 300 discs.
 */
export const velvetKnives: Places = {
  manner: {
    screen: 'grain',
    rough: 0.3,
    shadow: '#0A0206',
    inks: [BLACK, '#5E0C20', '#D8283E', '#F8A8A0', '#FFF8F4'],
    pull: 0.62,
  },
  views: {
    // Rain on the skylight, red light in the glass. Somebody here will sell the others.
    '': () => {
      // Turns a drawing clockwise about 500, 480, the centre of the table. Each seat can then be
      // drawn once, as if at the top, and swung into place: 45 degrees goes to the upper right and
      // 135 to the lower right. The centre is written into the string, so moving the table means
      // changing it here as well as in the three table circles.
      const round = (drawing: string, turn: number) => `<g transform="rotate(${turn} 500 480)">${drawing}</g>`;
      // Chairs come before the table, whose top edge in the unturned drawing is y = 480 - 330 =
      // 150. An ordinary chair reaches down to 60 + 160 = 220, so 70 of it is hidden under the
      // rim, while chair 1 ends at exactly 150 and stands clear. The cards use the same list of
      // angles, and index 1 there gets the red heart, so both lists must keep the same order for
      // the heart to stay with the empty-looking place. The window bars follow the table to put
      // the viewer outside, and the hands follow the bars.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#2E0812'),
          times(14, i => rect(i * 80 - 6, 0, 6, 1778, BLACK)),
          // One of the four has already pushed the chair back.
          [45, 135, 225, 315]
            .map((turn, i) =>
              round(
                rect(410, i === 1 ? -10 : 60, 180, 160, '#5A0A1C', 40) +
                  rect(400, i === 1 ? -30 : 40, 200, 46, '#8A1228', 20),
                turn,
              ),
            )
            .join(''),
          fill(circle(500, 480, 330), BLACK),
          fill(circle(500, 480, 306), RED),
          fill(circle(500, 480, 270), '#B8142E'),
          [45, 135, 225, 315]
            .map((turn, i) =>
              round(
                rect(452, 250, 96, 140, WHITE, 10) +
                  (i === 1
                    ? fill('M500 280C548 240 560 320 500 366C440 320 452 240 500 280Z', RED)
                    : fill('M500 276L532 320L500 364L468 320Z', BLACK)) +
                  fill(circle(600, 270, 34), '#F8C8C0') +
                  fill(circle(600, 270, 25), i % 2 ? WINE : '#7A0A1E'),
                turn,
              ),
            )
            .join(''),
          round(rect(488, 440, 24, 190, '#E8DCDC', 12) + rect(484, 590, 32, 90, BLACK, 10), 64),
          rect(0, 0, 60, 1778, BLACK) + rect(940, 0, 60, 1778, BLACK),
          rect(0, 0, 1000, 44, BLACK) + rect(0, 900, 1000, 60, BLACK) + rect(286, 0, 30, 1778, BLACK),
          // There is a fifth, who has no chair.
          [-1, 1]
            .map(side =>
              place(
                rect(-80, 150, 160, 420, '#4A0A1C', 30) +
                  rect(-92, 130, 184, 60, '#E8485A', 20) +
                  rect(-86, -60, 172, 200, '#B8203A', 50) +
                  times(4, i =>
                    rect(-88 + i * 45, -150 + [16, 0, 2, 24][i]!, 40, 150, i % 2 ? '#C8284A' : '#B8203A', 20),
                  ) +
                  place(rect(-22, -70, 44, 130, '#C8284A', 22), { x: 86, y: 30, turn: 34 }),
                { x: 500 + side * 270, y: 1300, flip: side > 0, turn: side * -6 },
              ),
            )
            .join(''),
          many(60, 9, ({ between }) => {
            // The x range of 60 to 940 matches the inner edges of the black side bars, so the
            // centres of the drops stay on the glass. Array elements are evaluated from left to
            // right, so x, y and r take their values from between in that order.
            const [x, y, r] = [between(60, 940), between(40, 1760), between(4, 15)];
            // The fourth argument makes the drop taller than it is wide: r = 10 gives 10 across
            // and 13 down, measured from the centre. Drops come last in the list and are half
            // transparent, so the bars and hands show through them.
            return fill(circle(x, y, r, r * 1.3), BLUSH, { opacity: 0.5 });
          }),
        ],
        {
          dark: [gloom('foot', 320, 0.5), gloom('left', 140, 0.4), gloom('right', 140, 0.4)],
          light: [shine(500, 470, 480, '#FFB8B0', 0.7)],
        },
      );
    },
    // Behind the butcher's there is a man with a dog. The dog has a coat as well.
    alley: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#3A0A18'),
          masonry(0, 0, 1000, 1130, '#4A0E1E', { high: 58, wide: 132, seam: '#2A0610' }),
          // Sirloin, chops, best end: everything has its price.
          [200, 800].map(x => rect(x - 6, -10, 12, 190, BLACK)).join(''),
          fill(
            'M130 420C120 250 300 190 480 200C660 180 760 210 800 250C830 200 880 190 900 210L890 290C950 300 960 330 960 370L960 430L890 440C860 500 810 540 760 560L750 680H680L660 580H370L350 680H280L270 570C180 550 136 490 130 420Z',
            RED,
          ) +
            line('M130 400C80 390 60 340 90 320C120 310 120 350 90 356', RED, 15) +
            fill(circle(866, 320, 13), WHITE) +
            rect(934, 366, 30, 56, BLUSH, 10),
          [
            'M300 206C270 330 290 460 280 560',
            'M460 202C440 330 460 460 450 580',
            'M640 196C620 330 640 460 640 580',
            'M292 390H640',
            'M766 230C730 330 740 460 764 556',
          ]
            .map(d => line(d, WHITE, 9, { strokeDasharray: '30 22' }))
            .join(''),
          ['A', 'K', 'Q', 'J']
            .map((letter, i) => writing(letter, [210, 376, 546, 700][i]!, [400, 300, 480, 360][i]!, 66, WHITE, 6))
            .join(''),
          rect(80, 760, 250, 370, BLACK) + rect(100, 780, 210, 350, '#5A0A1C') + fill(circle(286, 960, 10), BLUSH),
          rect(0, 1110, 1000, 670, '#22060E'),
          area('0 1110,1000 1110,1000 1140,0 1140', '#6A1226'),
          // Its lead goes up to somebody.
          fill('M1020 620H860C820 620 800 650 806 690L820 740C826 770 880 776 896 750L1020 740Z', WHITE) +
            rect(910, 590, 110, 180, BLACK),
          fill(circle(470, 1600, 420, 80), '#7A1226') + fill(circle(560, 1590, 250, 34), RED),
          line('M840 750C900 980 760 1090 640 1240', BLUSH, 12),
          thing('hound', 430, 1590, 470, { colour: BLUSH }),
          // It has come in its coat, and brought the bill.
          place(
            fill('M-64 -136C-30 -156 30 -156 66 -134L60 -70C30 -58 -30 -58 -60 -72Z', RED) +
              line('M-30 -148V-66M30 -148V-66', WHITE, 5),
            { x: 430, y: 1590, scale: 2.47 },
          ),
          place(rect(-80, -48, 160, 96, WHITE, 4) + line('M-74 -42L0 10L74 -42', '#C8A8A8', 6), {
            x: 790,
            y: 1480,
            turn: -14,
          }),
          rain(110, BLUSH, { opacity: 0.35 }),
        ],
        { dark: [gloom('foot', 300, 0.4), gloom('top', 120, 0.3)], light: [shine(540, 400, 480, '#FF6A6A', 0.45)] },
      ),
    // Friday. Forty storeys up, in evening dress.
    roof: () =>
      plate(
        [
          sky([BLACK, '#4A0A2A', '#D81E3A'], 760),
          stars(50, 400, BLUSH),
          orb(800, 250, 120, WHITE),
          skyline(640, 330, '#5A0A1C', { count: 13, seed: 6, lit: BLUSH }),
          rect(-10, 600, 1020, 1190, '#2A0612'),
          rect(-10, 590, 1020, 40, '#A81A34'),
          times(7, i => line(`M${-600 + i * 360} 1790L${290 + i * 70} 630`, '#3E0A1A', 7)),
          // Below it they are dancing.
          area('400 690,840 690,1000 1010,300 1010', BLACK),
          area('420 706,824 706,966 990,336 990', '#FFE8B0'),
          line('M622 706L650 990M378 850H890', BLACK, 17),
          area('420 706,622 706,634 850,378 850', '#FFFBEA'),
          // It is tied to the chimney, with a bow.
          masonry(110, 320, 210, 480, '#B8203A', { high: 40, wide: 80, seam: '#7A0A1E' }) +
            rect(250, 320, 70, 480, BLACK, 0, { opacity: 0.4 }) +
            rect(90, 290, 250, 46, '#E8485A', 6) +
            [140, 220].map(x => rect(x, 220, 60, 74, '#7A0A1E', 8)).join(''),
          times(3, i => line(`M106 ${520 + i * 26}Q215 ${550 + i * 26} 324 ${520 + i * 26}`, WHITE, 17)),
          line('M324 560C400 610 430 650 470 706', WHITE, 17) + line('M470 706C500 750 506 790 506 842', RED, 17),
          line('M215 560C120 610 130 680 200 650M215 560C290 620 300 690 230 650', WHITE, 15),
          under(560, 1214, 130, 0.6) + thing('highheels', 560, 1226, 170, { colour: RED }),
          under(240, 1330, 170, 0.6) + thing('suitcase', 240, 1340, 260, { colour: '#8A1228' }),
          fill(circle(806, 1440, 70, 15), '#5A0A1C') + thing('wine', 800, 1440, 210, { colour: RED }),
        ],
        {
          dark: [gloom('foot', 420, 0.45), gloom('top', 160, 0.35)],
          light: [shaft('420 706,824 706,980 120,300 120', WHITE, 0, 0.5), shine(640, 850, 430, '#FFE8B0', 0.4)],
        },
      ),
    // The vault. The little cushion. And a card, which is a queen.
    vault: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#4A0A1A'),
          times(
            60,
            i =>
              rect(20 + (i % 8) * 122, 40 + Math.floor(i / 8) * 150, 110, 138, (i * 7) % 5 ? '#6A1226' : '#7E1A2E', 6) +
              fill(circle(75 + (i % 8) * 122, 120 + Math.floor(i / 8) * 150, 11), BLUSH),
          ),
          fill(circle(240, 520, 300), BLACK),
          fill(circle(240, 520, 268), '#8A3A48'),
          fill(circle(240, 520, 200), '#5A1424'),
          times(
            5,
            i =>
              `<g transform="rotate(${i * 72} 240 520)">${rect(226, 340, 28, 180, BLUSH, 12)}${fill(circle(240, 340, 24), BLUSH)}</g>`,
          ),
          fill(circle(240, 520, 50), WHITE),
          times(16, i => fill(circle(240 + Math.cos(i * 0.3927) * 284, 520 + Math.sin(i * 0.3927) * 284, 13), BLUSH)),
          ground(1220, ['#3A0814', BLACK]),
          rect(590, 870, 270, 400, '#1E060C'),
          rect(560, 840, 330, 44, '#A82A3E', 6),
          fill('M590 840C570 760 640 750 725 760C810 750 880 760 860 840Z', RED),
          place(rect(-50, -74, 100, 148, WHITE, 8) + fill('M0 -44C40 -70 50 -10 0 34C-50 -10 -40 -70 0 -44Z', RED), {
            x: 726,
            y: 720,
            turn: 10,
          }),
          area('550 830,900 830,870 480,580 480', WHITE, { opacity: 0.12 }),
          line('M550 830L580 480H870L900 830', BLUSH, 5),
          [1400, 1480, 1560].map((y, i) => line(`M-20 ${y}L1020 ${y - 120 + i * 70}`, '#FF2E4A', 5)).join(''),
          // They are quite small, and go out. One lace has been trailing.
          times(6, i => {
            // Each print moves 112 left and 50 down, and odd ones drop a further 74 to separate
            // the two feet. Print 0 is at 640, 1330 with scale 0.9; print 1 is at 528, 1454 with
            // 1.02; print 5 is at 80, 1654 with 1.5. The growing scale brings the trail towards
            // the viewer, away from the case.
            const [x, y, u] = [640 - i * 112, 1330 + i * 50 + (i % 2) * 74, 0.9 + i * 0.12];
            // The sole and the heel are two circle paths joined into one path string, so a single
            // fill colours both. They are drawn upright around the origin with the sole at the
            // top, and the turn of -118 points that end left and slightly down, close to the
            // direction of the steps. Reversing the trail would need a new angle too, or the
            // prints would walk backwards.
            return place(fill(`${circle(0, -14, 17, 26)}${circle(2, 28, 13, 13)}`, BLUSH), {
              x,
              y,
              scale: u,
              turn: -118,
            });
          }),
          line('M690 1350C600 1340 560 1430 470 1420S330 1530 240 1510S110 1610 10 1600', WHITE, 6),
        ],
        {
          dark: [gloom('foot', 360, 0.45), gloom('top', 240, 0.5), gloom('right', 160, 0.35)],
          light: [shaft('660 0,800 0,900 860,560 860', WHITE, 0.5, 0.25)],
        },
      ),
  },
};
