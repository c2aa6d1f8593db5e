/*
 * Draws a ward of sleepers, a wood under a glazed arch and an airlock with a suit in it, each as
 * SVG markup handed to `plate` in a list that runs back to front. The ward takes its perspective
 * from `passage`: flat drawings go through `lying` and `beside`, while loose points go through
 * `ward.at`. The wood and the airlock are laid out straight in page coordinates and share the
 * starry sky from `space`. Views take no arguments and keep no state between them, so they can be
 * asked for in any order.
 */
import { circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { blades, ground, orb, sky, stars } from './kit/land';
import { passage } from './kit/passage';
import { area, fill, gloom, line, many, plate, quad, rect, shine, thing, times, under } from './kit/sheet';

/**
 * Names and colours pair up by position, so a colour added in the middle shifts those after it.
 * Destructuring a literal gives plain strings, which is why these need no `!` while the mapped
 * rows of numbers in the wood do.
 */
const [INK, MIST, GREEN, WHITE] = ['#0A0820', '#B8A8E8', '#5AC88A', '#F4F0FF'];

/**
 * Both callers cut this with a clip path, so `y` has only to reach the bottom of their opening:
 * 960 where the arch ends, and 900 for a round window whose glass stops at 440 + 216 = 656. Sky
 * and stars get the same depth and move together.
 */
const space = (y = 1778) => sky([INK, '#1A1450', '#4A2A8A'], y) + stars(150, y, WHITE, 11);

/**
 * In `wood` the outer arch spans 40 to 960 and the clipped pane 64 to 936, which leaves a frame 24
 * wide. The curved ribs stand at 500 ± 440t, so t = 0.3 gives 368 and 632. Trunk, crowns and fruit
 * go in that order, or the branches would lie over the leaves. The roots start from 500 1000, the
 * very point where the trunk begins, and come after the soil that would otherwise cover them.
 */
export const quietBetween: Places = {
  manner: { screen: 'grain', shadow: '#08061C', inks: [INK, '#382A86', '#8A6AD0', '#D8C8F4', '#FFFFFF'], pull: 0.2 },
  views: {
    // Cold air. A white ceiling. Nine thousand are asleep, and one is not.
    '': () => {
      // The heights 620 and 560 add up to the 1180 used for ceiling points below, and `half` and
      // `long` return there as ±400 and 3000. A change of size here has to be carried into those
      // calls by hand.
      const ward = passage({
        y: 430,
        half: 400,
        low: 620,
        high: 560,
        long: 3000,
        wall: '#9C8ED6',
        right: '#7E70C2',
        floor: '#4A3E94',
        roof: '#D8D0F4',
      });
      // Fills one wall with two rows of twelve. `empty` is the index of the pod drawn lit and
      // vacant; -1 matches no index, so that wall is all asleep.
      const pods = (empty: number) =>
        times(24, i => {
          // Pods are counted in pairs down the length of the wall: i = 7 gives column 3, row 1,
          // which is the upper of the two rows.
          const [column, row] = [Math.floor(i / 2), i % 2];
          // Columns start every 280 and pods are 236 wide, leaving 44 between them. The last
          // column starts at 2750 and ends at 2986, just inside the 3000 of the passage. Upper
          // pods end at -650 and lower ones begin at -600.
          const [u, y] = [-330 + column * 280, row ? -1130 : -600];
          // Settles two things at once, the colour of the glass and whether a sleeper or a second
          // warm panel goes inside it.
          const isEmpty = i === empty;
          // The shell is 236 wide, so 118 is its middle: the head is centred there and the
          // shoulders run from 40 to 196, the same distance from either side. Glass sits 22 in all
          // round, and the figure must follow it in the string or be painted over.
          return (
            rect(u, y, 236, 480, '#F4F0FF', 100) +
            rect(u + 22, y + 22, 192, 436, isEmpty ? '#FFA84A' : '#6AD8EA', 84) +
            (isEmpty
              ? rect(u + 40, y + 44, 156, 390, '#FFE0A0', 70)
              : fill(circle(u + 118, y + 170, 42, 52), '#3A5AA8') +
                fill(
                  `M${u + 40} ${y + 430}C${u + 40} ${y + 230} ${u + 196} ${y + 230} ${u + 196} ${y + 430}Z`,
                  '#3A5AA8',
                ))
          );
        });
      // Opposite corners of the far wall are projected first, so that the round window can be
      // centred on wherever the perspective puts that wall.
      const [left, top] = ward.at(-400, 1180, 3000);
      const [right, foot] = ward.at(400, 0, 3000);
      // The centre is the midpoint of those two corners and follows the passage if it changes. The
      // radius is a fixed 74 on the page and does not shrink with distance.
      const [x, y, r] = [(left + right) / 2, (top + foot) / 2, 74];
      // The window has to come after `ward.end`, which would otherwise cover it. Its white disc is
      // ten wider than the clip, and that difference is the rim. On the floor, the strips at -166
      // and 152 are both 14 wide, so they mirror each other about the centre line.
      return plate(
        [
          ward.shell,
          ward.lying(
            times(9, i => rect(-400, -480 + i * 400, 800, 16, '#3A2E7E')) +
              rect(-150, -480, 300, 3480, '#5E50AE') +
              rect(-166, -480, 14, 3480, '#B8F2F4') +
              rect(152, -480, 14, 3480, '#B8F2F4'),
          ),
          ward.beside(-1, pods(7)) + ward.beside(1, pods(-1)),
          times(8, i => {
            // Eight ceiling panels, each 220 long with 200 of dark between. The last runs from
            // 2640 to 2860 and so stops short of the end wall.
            const deep = -300 + i * 420;
            // Corners go round the edge: near left, near right, far right, far left. Swapping the
            // last two would cross the shape into a bow tie. Each is projected by itself, which is
            // what narrows the panel with depth.
            return quad(
              [
                ward.at(-90, 1180, deep),
                ward.at(90, 1180, deep),
                ward.at(90, 1180, deep + 220),
                ward.at(-90, 1180, deep + 220),
              ],
              '#FFFFFF',
            );
          }),
          ward.end('#6A5EB4'),
          // Outside there is still nothing, and has been for ninety years.
          fill(circle(x, y, r + 10), WHITE) +
            group(
              { clip: circle(x, y, r) },
              rect(x - r, y - r, r * 2, r * 2, INK),
              fill(circle(x + 26, y + 34, 46), '#FF8A6A'),
              many(18, 4, ({ between }) =>
                fill(circle(between(x - r, x + r), between(y - r, y + 10), between(1.4, 3.4)), WHITE),
              ),
            ),
        ],
        {
          dark: [gloom('foot', 420, 0.45)],
          light: [shine(500, 430, 360, '#E8E0FF', 0.5)],
        },
      );
    },
    // There is a wood on deck six. There are bees; nobody will go into how.
    wood: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#4A3E96'),
          fill('M40 960V500C40 60 960 60 960 500V960Z', '#2A1E6A'),
          group(
            { clip: 'M64 960V500C64 90 936 90 936 500V960Z' },
            space(960),
            orb(800, 300, 60, '#FFB88A'),
            fill(circle(800, 300, 104, 20), 'none', { stroke: '#FFE2C0', strokeWidth: 7 }),
          ),
          [0.3, 0.62]
            .map(t =>
              line(
                `M${500 - 440 * t} 960V${470}C${500 - 440 * t} ${170} ${500 + 440 * t} ${170} ${500 + 440 * t} 470V960`,
                '#8A7ACC',
                7,
              ),
            )
            .join('') + line('M500 170V960M64 560H936', '#8A7ACC', 7),
          // Apple (sharp). That was eight years.
          line(
            'M500 1000C490 860 520 740 500 620M500 760C430 700 400 640 390 580M506 720C580 680 610 630 620 570',
            '#8A5A4A',
            40,
          ),
          [
            [500, 460, 170],
            [350, 530, 130],
            [650, 520, 136],
            [430, 380, 110],
            [590, 390, 116],
          ]
            .map(([x, y, r], i) => fill(circle(x!, y!, r!), i % 2 ? '#4AB07A' : GREEN))
            .join(''),
          [
            [420, 430],
            [560, 360],
            [640, 560],
            [350, 590],
            [510, 520],
          ]
            .map(([x, y]) => fill(circle(x!, y!, 21), '#F2503A'))
            .join(''),
          thing('bee', 250, 420, 40) + thing('bee', 760, 640, 34, { flip: true }),
          rect(0, 960, 1000, 50, '#3E8A5E') + blades(966, 60, '#5AC88A', { count: 70 }),
          thing('bench', 200, 980, 150, { colour: '#C8A27A' }),
          // What it stands on.
          rect(0, 1006, 1000, 772, '#3A2E80'),
          times(5, i => rect(0, 1050 + i * 150, 1000, 34, '#5A4CAA') + rect(0, 1050 + i * 150, 1000, 8, '#8A7ACC')),
          times(8, i => rect(50 + i * 128, 1006, 16, 772, '#2E2470')),
          times(9, i => fill(circle(100 + i * 105, 1134 + (i % 3) * 150, 13), ['#FF8A6A', GREEN, '#8AE0EA'][i % 3]!)),
          line(
            'M500 1000C480 1100 380 1120 330 1230S240 1400 130 1440M500 1000C520 1120 610 1160 640 1270S780 1420 880 1430M500 1000C490 1180 540 1280 500 1420S560 1600 520 1700M430 1110C400 1220 430 1290 400 1390M600 1190C680 1210 740 1190 810 1240',
            '#A8745A',
            22,
          ),
          // It leaks. She made it wrong on purpose.
          fill('M690 892H780L766 962H704Z', '#C8784E') +
            line('M780 906C816 904 814 944 774 944', '#C8784E', 10) +
            fill('M716 976q10 18 0 26q-10 -8 0 -26Z', '#8AE0EA'),
        ],
        { dark: [gloom('foot', 360, 0.45)], light: [shine(500, 420, 420, '#F4F0FF', 0.25)] },
      ),
    // There is one suit, and one pair of metal hands.
    airlock: () => {
      // Drawn about its own origin, then placed and mirrored when `x` is past 740, so 640 and 840
      // make a pair. Four fingers at steps of 28, each 25 wide, span exactly the 109 of the palm.
      // Their lower ends reach between -34 and -12, below the palm's top at -62, and the palm
      // painted after them hides the joins. The longest finger tops out at 960 - 130 = 830, the
      // underside of the rail.
      const glove = (x: number) =>
        place(
          times(4, i => rect(-54 + i * 28, -130 + [22, 4, 0, 14][i]!, 25, 96, '#D8D0F0', 12)) +
            rect(-54, -62, 109, 96, MIST, 22) +
            place(rect(-13, -70, 27, 84, '#D8D0F0', 13), { x: -56, y: 4, turn: -38 }) +
            rect(-40, 26, 82, 44, '#FF8A6A', 8) +
            rect(-30, 66, 62, 90, '#4A4086'),
          { x, y: 960, flip: x > 740 },
        );
      // The origin is between the feet and everything rises into negative y, so placing it at 1560
      // sets the boots on the floor and the hanging bar at 260. Limbs are made once for each
      // `side`. A rectangle needs its left edge, so the centre is mirrored first and half the
      // width taken off after: 92 and 68 give 24 to 160 on one side, -160 to -24 on the other. The
      // torso comes later and covers the inner ends of the limbs. The visor and its clip share one
      // ellipse and must change together.
      const suit =
        rect(-210, -1300, 420, 26, INK, 12) +
        line('M-90 -1290V-1160M90 -1290V-1160', INK, 15) +
        // Boots, legs, arms, and what somebody breathes.
        [-1, 1]
          .map(
            side =>
              fill(
                `M${side * 14} -560C${side * 20} -400 ${side * 26} -260 ${side * 34} -90H${side * 150}C${side * 170} -260 ${side * 176} -420 ${side * 168} -600Z`,
                side < 0 ? WHITE : '#D8D0F0',
              ) +
              rect(side * 92 - 68, -330, 136, 26, '#FF8A6A') +
              rect(side * 96 - 76, -116, 152, 124, '#9A8AD8', 26) +
              rect(side * 96 - 90, -18, 180, 30, INK, 12) +
              fill(
                `M${side * 150} -1010C${side * 250} -990 ${side * 276} -860 ${side * 262} -560H${side * 164}C${side * 170} -700 ${side * 160} -800 ${side * 130} -860Z`,
                side < 0 ? WHITE : '#D8D0F0',
              ) +
              rect(side * 212 - 56, -600, 112, 40, '#FF8A6A', 8),
          )
          .join('') +
        fill(
          'M-172 -1010C-120 -1060 120 -1060 172 -1010C192 -860 186 -700 174 -540H-174C-186 -700 -192 -860 -172 -1010Z',
          WHITE,
        ) +
        fill(
          'M60 -1040C120 -1040 150 -1030 172 -1010C192 -860 186 -700 174 -540H90C110 -700 110 -900 60 -1040Z',
          '#D8D0F0',
        ) +
        rect(-96, -850, 192, 150, MIST, 18) +
        ['#FF6A5A', '#FFC85A', GREEN].map((colour, i) => fill(circle(-54 + i * 54, -806, 15), colour)).join('') +
        rect(-66, -762, 132, 34, '#4A4086', 8) +
        line('M96 -780C190 -760 190 -640 110 -620', '#FF8A6A', 17) +
        fill(circle(0, -1130, 170, 164), WHITE) +
        fill(circle(8, -1126, 132, 120), '#4A2A5E') +
        // What is outside, in the glass.
        group(
          { clip: circle(8, -1126, 132, 120) },
          fill(circle(70, -1060, 110), '#FFB87A') + fill(circle(100, -1030, 110), '#C8607A'),
        ) +
        line('M-86 -1170Q-66 -1216 -20 -1226', '#FFFFFF', 13);
      // Ten bolts sit at radius 244, halfway between the rim's 262 and 226, and 0.628 is a tenth
      // of a full turn in radians. Floor lines fall at 1390, 1500 and 1690, the gaps widening as
      // they come nearer, while the long lines fan out from i = 4, which stays upright at 500.
      // Each `under` shares its x and y with the thing standing on it and comes first, so the
      // shadow lies beneath.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#7A70B4'),
          times(4, i => rect(i * 330 - 4, 0, 9, 1240, '#5E5498')),
          fill(circle(740, 440, 262), '#4A4086') + fill(circle(740, 440, 226), INK),
          group(
            { clip: circle(740, 440, 216) },
            space(900),
            fill(circle(800, 560, 170), '#E8A87A') + fill(circle(846, 606, 170), '#C8607A'),
            line('M560 640Q800 640 1000 430', '#FFE2B8', 13),
          ),
          times(10, i => fill(circle(740 + Math.cos(i * 0.628) * 244, 440 + Math.sin(i * 0.628) * 244, 13), MIST)),
          // They hang from two hooks, as other people's coats do.
          rect(530, 800, 420, 30, INK, 12) + glove(640) + glove(840),
          ground(1240, ['#6A60A8', '#2A2260']),
          times(9, i =>
            area(
              `${i * 130 - 60} 1240,${i * 130 + 10} 1240,${i * 130 - 30} 1300,${i * 130 - 100} 1300`,
              i % 2 ? '#FFC85A' : INK,
            ),
          ),
          times(9, i => line(`M${500 + (i - 4) * 150} 1300L${500 + (i - 4) * 330} 1778`, '#4A4086', 7)),
          times(3, i => line(`M0 ${1390 + i * i * 40 + i * 70}H1000`, '#4A4086', 7)),
          under(280, 1560, 250, 0.5),
          place(suit, { x: 280, y: 1560 }),
          // Whoever goes out has their tea when they come back.
          under(760, 1500, 80) + thing('cup', 760, 1500, 120, { colour: '#FF8A6A' }),
        ],
        {
          dark: [gloom('foot', 360, 0.4), gloom('top', 160, 0.3)],
          light: [shine(760, 470, 380, '#FFD8B8', 0.4), shine(250, 440, 260, '#FFFFFF', 0.25)],
        },
      );
    },
  },
};
