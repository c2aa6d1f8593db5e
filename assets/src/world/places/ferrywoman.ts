/*
 * Draws three pictures of a river crossing on a page 1000 wide and 1778 deep, each built as a
 * string of shapes by its own function. Nothing is drawn until a view is called; it then gathers
 * its pieces from the back of the scene to the front and hands them to plate with lists of shadows
 * and lights. That order is what hides things, so fog, water and boat must keep their places in
 * the list. The views share the colours and the manner, and otherwise stand apart.
 */
import { circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { bands, orb, sea, sky } from './kit/land';
import { down, fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry, skyline } from './kit/town';

/**
 * Names and colours pair by position, so a colour slipped into the middle shifts the rest. INK,
 * TEAL and MIST also go into the ink list below, so changing one alters the manner as well as the
 * shapes. LAMP stays out of that list and is kept for things that shine.
 */
const [INK, DEEP, TEAL, MIST, LAMP] = ['#061A1E', '#0C3138', '#2A7A78', '#A8D8CC', '#FFD27A'];

/**
 * Each shine repeats by hand the centre of something drawn: 820, 760 is the middle of the first
 * lantern's glass, 500, 400 the lamp in the boat, 500, 800 the sun under the bridge, and 911, 1070
 * the lantern there. Move one and its light must be moved too. The bridge also passes plate four
 * inks of its own, for the sunset.
 */
export const ferrywoman: Places = {
  manner: { screen: 'grain', shadow: '#04141C', inks: [INK, '#0E4248', TEAL, MIST, '#FFF2CC'], pull: 0.35 },
  views: {
    // One by one they come down out of the fog. Do not help them in.
    '': () => {
      // Gives the corner from which a stair is measured: 150 across and 92 down each time, so
      // stair 2 is at 260, 684. The const keeps it a pair of numbers, which can be taken apart
      // without the marks that the boat's planks need on theirs.
      const step = (i: number) => [-40 + i * 150, 500 + i * 92] as const;
      // Here foot is the line the sole rests on, and all else is measured up from it. With foot at
      // 592 the cloth runs from 32 to 572 and the shoe from 558 to 592, so the shoe, painted
      // second, covers the hem. The toe reaches 48 past the cloth on the right, the way the stairs
      // go down.
      const leg = (x: number, foot: number, wide: number, cloth: string, shoe: string) =>
        rect(x, foot - 560, wide, 540, cloth) +
        fill(
          `M${x - 4} ${foot - 34}H${x + wide}Q${x + wide + 44} ${foot - 26} ${x + wide + 48} ${foot}H${x - 4}Z`,
          shoe,
        );
      // The soles stand at 592, 684, 776 and 868, which are stairs 1 to 4 written out by hand;
      // change the stairs and each passenger must be moved to match. Nobody has a head. The legs
      // simply stop, the first pair at 32, and the mist comes later in the list to cover that,
      // down to 470. The boat and lantern follow the mist so that they stay in front of it.
      return plate(
        [
          rect(0, 0, 1000, 1778, down(['#2A6A6A', '#1E5A60', DEEP], 0, 1300)),
          skyline(760, 200, '#1E565C', { seed: 8, spires: true, lit: '#E8C87A' }),
          sea(780, ['#3E8480', '#0E3A42', INK], MIST, { x: 800, spread: 300, count: 30 }),
          times(7, i => {
            // Every stair is a slab 1300 deep whose right end is at x + 160: 120 for the first,
            // 270 for the next, and 1020 for the last, just off the page. The next slab covers all
            // but the top 92 of the one before, so they must be painted from the top stair down.
            // The pale lip of 18 marks the edge.
            const [x, y] = step(i);
            return rect(x - 900, y, 1060, 1300, i % 2 ? '#2E6A5E' : '#347468') + rect(x - 900, y, 1060, 18, '#6AAE8E');
          }),
          times(16, i => rect((i * 137) % 620, 760 + ((i * 89) % 900), 90, 34, '#28604F', 8)),
          // In pyjamas, in white shoes, on four feet; the last has been dripping since 1988.
          leg(30, 592, 40, '#8AA8D8', '#B8484A') + leg(84, 592, 40, '#7A98C8', '#B8484A'),
          times(6, i => rect(30, 70 + i * 80, 94, 14, '#F2F6FF', 0, { opacity: 0.7 })),
          leg(196, 684, 28, '#F2E2D2', '#FFFFFF') +
            leg(236, 684, 28, '#E2D2C2', '#FFFFFF') +
            rect(184, 60, 96, 330, '#FFFFFF'),
          [324, 352, 424, 452].map(x => rect(x, 660, 18, 116, '#A8683E', 8)).join('') +
            rect(312, 560, 172, 116, '#A8683E', 50) +
            line('M320 590Q270 560 276 500', '#A8683E', 17),
          leg(498, 868, 32, '#F2C8A4', INK) +
            leg(546, 868, 32, '#E2B490', INK) +
            rect(498, 640, 32, 190, '#C8302E') +
            rect(546, 640, 32, 190, '#B8282A') +
            rect(484, 290, 108, 240, '#12282C'),
          [540, 610, 700].map((y, i) => fill(`M${600 + i * 8} ${y}q12 22 0 30q-12 -8 0 -30Z`, '#A8E0E8')).join(''),
          bands(-60, 420, 18, MIST, { opacity: 0.75, seed: 5 }),
          shaft('-20 -20,1020 -20,1020 470,-20 470', MIST, 1, 0),
          // The bow, and the lantern that weighs nothing until one thinks about it.
          fill('M620 1778C650 1420 760 1240 1040 1200V1800Z', '#0A2226') +
            fill('M690 1778C720 1480 820 1310 1040 1270V1800Z', '#6E5238'),
          line('M880 1240V700Q880 640 820 650', '#0A2226', 17),
          rect(790, 660, 60, 14, INK) +
            fill('M770 690H870L884 830H756Z', '#FFF2C0') +
            fill('M756 690Q820 630 884 690Z', INK) +
            rect(750, 826, 140, 20, INK),
        ],
        { dark: [gloom('foot', 360, 0.45)], light: [shine(820, 760, 400, LAMP, 0.75)] },
      );
    },
    // In the middle of the river. One comes as one was: in slippers, in a party hat, with a ball.
    boat: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, down([TEAL, '#0E3F46', INK])),
          // The far bank: lights, low down, like people on their knees with candles.
          times(
            9,
            i =>
              fill(circle(60 + i * 112, 70 + (i % 3) * 26, 13), LAMP) +
              rect(56 + i * 112, 100 + (i % 3) * 26, 8, 90, LAMP, 4, { opacity: 0.4 }),
          ),
          bands(100, 330, 6, MIST, { opacity: 0.35 }),
          many(44, 6, ({ between }) => {
            // A ripple goes out along one shallow curve and comes back along another, and so
            // closes as a thin sliver. The curves pull 9 each way but reach half that, so one 100
            // long is about 9 thick at its middle. Starting anywhere from -60 to 960 lets some run
            // off either side, so the water does not stop short of the page's edge.
            const [x, y, long] = [between(-60, 960), between(200, 1750), between(50, 200)];
            return fill(`M${x} ${y}q${long / 2} -9 ${long} 0q${-long / 2} 9 ${-long} 0Z`, MIST, { opacity: 0.25 });
          }),
          [1, 2, 3]
            .map(k =>
              line(
                `M${500 - k * 150} ${360 + k * 250}Q${360 - k * 90} ${760 + k * 250} ${330 - k * 100} ${1200 + k * 200}M${500 + k * 150} ${360 + k * 250}Q${640 + k * 90} ${760 + k * 250} ${670 + k * 100} ${1200 + k * 200}`,
                MIST,
                6,
                { opacity: 0.35 },
              ),
            )
            .join(''),
          line('M60 930L430 800M940 930L570 800', '#A8824E', 20) +
            fill('M-10 900L110 890L120 950L0 990ZM1010 900L890 890L880 950L1000 990Z', '#A8824E'),
          fill(
            'M500 220C660 400 730 640 720 900C712 1130 660 1260 620 1320H380C340 1260 288 1130 280 900C270 640 340 400 500 220Z',
            '#0A2226',
          ),
          fill(
            'M500 280C630 440 684 650 676 900C668 1100 630 1210 596 1270H404C370 1210 332 1100 324 900C316 650 370 440 500 280Z',
            '#6E5238',
          ),
          times(7, i => line(`M${380 + i * 40} ${560 - Math.abs(i - 3) * -40}V1262`, '#5A4230', 5)),
          [
            [560, 356],
            [770, 352],
            [1000, 340],
          ]
            .map(
              ([y, w]) => rect(500 - w! / 2, y!, w!, 76, '#A8824E', 6) + rect(500 - w! / 2, y! + 62, w!, 14, '#7A5C3A'),
            )
            .join(''),
          fill(circle(500, 400, 62), '#12282C') +
            fill(circle(500, 400, 44), '#FFF2C0') +
            line('M500 338V300', '#12282C', 16),
          // Slippers, a party hat, two nurses' caps, a flat football.
          [420, 472]
            .map(
              x =>
                fill(
                  `M${x - 20} 690C${x - 24} 640 ${x + 24} 640 ${x + 20} 690V730Q${x} 746 ${x - 20} 730Z`,
                  '#B8484A',
                ) + fill(circle(x, 716, 12, 14), '#F2D8C0'),
            )
            .join(''),
          fill('M560 640L620 520L660 650Q610 676 560 640Z', '#E8A23A') +
            line('M584 596L642 606', '#C8405E', 12) +
            fill(circle(620, 520, 15), '#FFFFFF'),
          [400, 500]
            .map(
              x =>
                fill(`M${x - 36} 836L${x - 46} 776Q${x} 752 ${x + 46} 776L${x + 36} 836Z`, '#FFFFFF') +
                rect(x - 5, 778, 10, 36, '#D8404A') +
                rect(x - 18, 791, 36, 10, '#D8404A'),
            )
            .join(''),
          fill(circle(590, 1130, 56, 50), '#F2EEDC') +
            fill('M590 1106L614 1124L604 1152H576L566 1124Z', INK) +
            line('M590 1106V1082M614 1124L642 1114M604 1152L620 1174M576 1152L560 1174M566 1124L538 1114', INK, 6),
          rect(384, 1090, 90, 70, '#C8A24E', 8) + rect(384, 1090, 90, 18, '#E8C87A', 6),
        ],
        {
          dark: [gloom('foot', 360, 0.5), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [shine(500, 400, 460, LAMP, 0.65)],
        },
      ),
    // From down here it is a roof. Up there people lean on it with sandwiches.
    bridge: () => {
      // The opening under the bridge, 70 to 930 across, with its crown at 400. It clips the
      // sunset, which can then be drawn larger than the hole and after the masonry without
      // spilling on the stones. The stone ring below has the same curve written out backwards as
      // its inner edge, so the two must change together or a gap will show.
      const arch = 'M70 1010V640C90 320 910 320 930 640V1010Z';
      return plate(
        [
          sky(['#4A2E5A', '#C85A4A', '#FFC070'], 500),
          masonry(-10, 250, 1020, 900, '#6A3A4A', { high: 62, wide: 150 }),
          fill('M30 1010V640C50 270 950 270 970 640V1010H930V640C910 320 90 320 70 640V1010Z', '#8A5258'),
          times(15, i => {
            // Fifteen joints divided by 14 put one at each end of the half turn and one at the
            // crown. The first runs from 60 to 22 across at height 650; the eighth goes from 388
            // up to 348 at the middle. They begin a little outside the opening, so none hangs into
            // the sunset.
            const turn = Math.PI * (i / 14);
            return line(
              `M${500 - Math.cos(turn) * 440} ${650 - Math.sin(turn) * 262}L${500 - Math.cos(turn) * 478} ${650 - Math.sin(turn) * 302}`,
              '#5A2E3E',
              6,
            );
          }),
          group(
            { clip: arch },
            rect(0, 300, 1000, 760, down(['#F2784A', '#FFC070', '#FFE8A8'], 380, 880)),
            orb(500, 800, 150, '#FFF8D8'),
            skyline(880, 200, '#A8484A', { seed: 15, spires: true, count: 16 }),
          ),
          rect(-10, 236, 1020, 34, '#A86A62'),
          times(17, i => rect(i * 62 - 6, 156, 22, 84, '#5A2E3E')),
          rect(-10, 130, 1020, 34, '#7A4450'),
          // Cheese and pickle.
          place(
            fill('M-70 0L10 -76L84 0Z', '#FFF4DC') +
              fill('M-62 -8L10 -62L72 -8Z', '#E8A23A') +
              rect(-70, -8, 154, 14, '#FFF4DC', 5),
            { x: 650, y: 128 },
          ),
          thing('streetlamp', 190, 150, 150, { colour: '#3A1E30' }),
          rect(0, 880, 1000, 900, down(['#FFB060', '#D85A44', '#5A2440', '#2A1426'], 880, 1700)),
          many(50, 5, ({ between }, i) => {
            // The power crowds the glints towards the far water, where they should look closest
            // together. Halfway through the count t is about 0.41, not 0.5, which puts that glint
            // at about 1209 instead of 1280.
            const t = (i / 50) ** 1.3;
            // The path of light widens as it nears. At t = 0 the glints keep within 150 of the
            // sun's middle line and are 30 to 78 to each side of their own centre; by t = 0.5 they
            // may stray 360 and are 55 to 143. Here x is the centre, which is why the shape starts
            // at x - long.
            const [x, long] = [500 + between(-1, 1) * (150 + 420 * t), between(50, 130) * (0.6 + t)];
            return fill(
              `M${x - long} ${900 + t * 760}q${long} ${-5 - t * 12} ${long * 2} 0q${-long} ${5 + t * 12} ${-long * 2} 0Z`,
              '#FFE2A0',
              { opacity: 0.8 - t * 0.3 },
            );
          }),
          // The bow, the lantern, and somebody's ball.
          fill('M620 1778C660 1560 760 1400 930 1330L1040 1350V1800Z', '#2A1420') +
            fill('M700 1778C740 1620 810 1480 930 1400L1040 1420V1800Z', '#7A4A3A'),
          rect(902, 1130, 18, 240, '#2A1420') +
            fill('M868 1010H954L966 1130H856Z', '#FFF2C0') +
            rect(850, 1128, 122, 18, '#2A1420') +
            fill('M856 1010Q911 950 966 1010Z', '#2A1420'),
        ],
        {
          dark: [gloom('foot', 300, 0.4), gloom('top', 120, 0.2)],
          light: [shine(500, 800, 420, '#FFE8A8', 0.5), shine(911, 1070, 200, LAMP, 0.6)],
          inks: ['#2A1426', '#8A3A44', '#F28A4A', '#FFE2A0'],
        },
      );
    },
  },
};
