/*
 * Draws three pictures of a house with one flat too many: a desk, a landing seen from the lift,
 * and a sitting room. Each view is a function that stacks strings of shapes from back to front and
 * gives them to plate with its shadows and lights. The desk and the sitting room are laid out flat
 * in page numbers, while the landing first builds a passage and asks it where a point in depth
 * falls on the page. The colours and the manner are shared by all three.
 */
import { mix } from '../../lib/colour';
import { named } from '../../lib/named';
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { sea } from './kit/land';
import { passage } from './kit/passage';
import { fill, gloom, line, plate, rect, shine, thing, times, writing } from './kit/sheet';

/**
 * DARK and GREEN serve the ink list alone, while BLACK is both an ink and a paint. BRASS is paint
 * only, shared by the panel, the key, the bell, the carpet's edging and the gate, so changing it
 * touches every view.
 */
const [BLACK, DARK, GREEN, BRASS] = ['#0A120C', '#1E3224', '#4E7A4A', '#C8A24E'];

/**
 * Some numbers here are tied in pairs. The desk's light at 654, 512 is the centre of the ninth
 * lamp, and the small light on the landing at 668, 72 is that of the fourth figure over the gate,
 * 332 + 3 × 112. The woman's fingers and nails read the same list of offsets, each nail's centre
 * 24 below its fingertip, so a change to one list must be made in both.
 */
export const flatNine: Places = {
  manner: {
    screen: 'lines',
    size: 5,
    angle: 0,
    shadow: '#040A06',
    inks: [BLACK, DARK, GREEN, '#A8C878', '#F6FAD8'],
    pull: 0.42,
  },
  views: {
    // The porter's desk at ten past two: eight lights that are out, and a ninth, in a house with eight floors.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1000, '#16281C') + times(9, i => rect(i * 124, 0, 62, 1000, '#1A3022')),
          rect(232, 90, 536, 536, BRASS, 30) + rect(254, 112, 492, 492, '#0C1610', 18),
          times(9, i => {
            // The remainder gives the column and the whole part the row, 154 apart. The fifth
            // lamp, i = 4, falls at 500, 358, and the ninth, i = 8, at 654, 512. A lit lamp with
            // its rim is 134 across, so it still clears its neighbours.
            const [x, y] = [346 + (i % 3) * 154, 204 + Math.floor(i / 3) * 154];
            return i === 8
              ? fill(circle(x, y, 60), '#F6FFC0') +
                  line(circle(x, y, 62), '#D8FF6A', 10) +
                  writing('9', x, y, 58, '#2A4010', 9)
              : fill(circle(x, y, 56), '#1C3024') +
                  line(circle(x, y, 58), '#4A6248', 8) +
                  writing(`${i + 1}`, x, y, 46, '#5E7E56', 7);
          }),
          // There's water coming through.
          fill('M-20 -20H220C230 60 190 80 170 60C150 120 110 110 100 70C80 170 30 160 20 100L-20 120Z', '#0A1610') +
            line('M98 130V190M98 330V420M98 600V700', '#A8E0B8', 10),
          // She has found the key for you. She is behind the desk, and has been for a very long time.
          named(
            'hand finger woman key',
            [
              fill('M430 930C410 820 420 790 440 760H570C590 790 600 820 580 930Z', '#A8D08A') +
                times(4, i => rect(438 + i * 34, 610 + [30, 6, 0, 22][i]!, 31, 190, '#B8E09A', 15)) +
                times(4, i => fill(circle(453 + i * 34, 634 + [30, 6, 0, 22][i]!, 12, 20), '#E0342E')) +
                place(rect(-16, -90, 32, 130, '#A8D08A', 16), { x: 596, y: 800, turn: 44 }) +
                line('M478 760Q470 830 476 850', BRASS, 9) +
                rect(424, 850, 106, 120, BRASS, 14) +
                writing('9', 477, 912, 70, BLACK, 9),
            ].join(''),
          ),
          rect(0, 960, 1000, 60, '#B87A4A') + rect(0, 960, 1000, 14, '#E8B07A') + rect(0, 1020, 1000, 760, '#4A2A1C'),
          times(3, i => rect(30 + i * 320, 1080, 290, 460, '#3A2016') + rect(50 + i * 320, 1100, 250, 420, '#442618')),
          fill(circle(190, 966, 170, 16), BLACK, { opacity: 0.5 }),
          named(
            'phone telephone',
            [
              fill('M40 966C50 860 110 820 190 820C270 820 330 860 340 966Z', '#D8342E') +
                fill(circle(190, 896, 50), '#F6F0D0') +
                times(9, i =>
                  fill(circle(190 + Math.cos(i * 0.698) * 34, 896 + Math.sin(i * 0.698) * 34, 8), '#7A1A18'),
                ) +
                rect(120, 786, 26, 60, '#A82A24') +
                rect(234, 786, 26, 60, '#A82A24') +
                fill(
                  'M10 822C0 742 90 742 190 742C290 742 380 742 370 822C368 852 290 852 286 818Q190 802 94 818C90 852 12 852 10 822Z',
                  '#F2483E',
                ),
            ].join(''),
          ),
          line('M336 950C420 980 360 1080 430 1130S360 1300 470 1360S420 1500 520 1540', '#D8342E', 14),
          thing('bell', 830, 964, 130, { colour: BRASS }),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('top', 130, 0.35), gloom('left', 130, 0.3), gloom('right', 130, 0.3)],
          light: [shine(654, 512, 470, '#CFFF5A', 0.75)],
        },
      ),
    // Six. Seven. Eight. The lift goes on. Where it opens there is carpet, which pretends to be asleep.
    landing: () => {
      // This one passage sets the perspective for the walls, the carpet and the far door, so
      // changing y or half moves them together. The length does not travel so well: 1700 is
      // written again in the rails along the walls and wherever the far door is measured, and must
      // be changed there too.
      const hall = passage({
        y: 400,
        half: 520,
        low: 900,
        high: 620,
        long: 1700,
        wall: '#3E6248',
        floor: '#1E3024',
        roof: '#16241A',
      });
      // Drawn flat, as if facing the wall: x is the distance along the hall and 0 is the floor,
      // with height going negative. The doors begin at 260, 730 and 1200, so the last ends at
      // 1460, short of the hall's 1700. One string serves both walls, and the passage tilts it to
      // each side.
      const doors = times(
        3,
        i => rect(260 + i * 470, -760, 260, 760, '#1A2C20') + rect(284 + i * 470, -736, 212, 736, '#2E4A36'),
      );
      /** It breathes in, and out. */
      const swell = (deep: number) => Math.sin(Math.max(0, Math.min(1, (deep + 420) / 1500)) * Math.PI) ** 2 * 420;
      // One strip of carpet across the hall. Each i is drawn at three half widths, 360, 334 and
      // 300, widest first, which leaves a red border of 26 and a brass one of 34 showing. The
      // strips go from far to near so that the hump hides what lies behind it. The inner red
      // darkens from i = 16 on, as it nears the lift.
      const rib = (half: number, i: number, colour: string) => {
        // Three page points across the carpet at one depth, left, middle and right, already turned
        // into text for the path. The middle one is a pull on the curve, which the carpet itself
        // does not reach.
        const arc = (deep: number) => {
          // The swell is nothing beyond depth 1080, so the first eight strips lie flat, and it is
          // highest, 420, at depth 330. There the edges rise 210 and the pull is set at 630; a
          // curve takes half from its middle point and a quarter from each end, so its crown comes
          // to 420 exactly.
          const up = swell(deep);
          return [hall.at(-half, up * 0.5, deep), hall.at(0, up * 1.5, deep), hall.at(half, up * 0.5, deep)].map(spot =>
            spot.join(' '),
          );
        };
        // Each strip is 64 deep, and its near edge is the far edge of the next, so no floor shows
        // between them. The first runs from 1640 to 1576 and the last from -344 to -408. The path
        // crosses the far edge rightwards and returns along the near one, or it would twist.
        const [far, near] = [arc(1640 - i * 64), arc(1640 - (i + 1) * 64)];
        return fill(`M${far[0]}Q${far[1]} ${far[2]}L${near[2]}Q${near[1]} ${near[0]}Z`, colour);
      };
      // The scale of things at the far end, used for the door knob. The glowing border and the
      // figure on the door are in plain page units, so they keep their size if the hall is made
      // longer.
      const size = hall.size(1700);
      // The left foot of the door, at floor height on the end wall. Height in the hall counts
      // upwards but the page counts downwards, so foot is the larger number and foot - top is the
      // door's height.
      const [left, foot] = hall.at(-250, 0, 1700);
      // The opposite corner, making a door 500 wide and 1180 high in the hall's own measure. The
      // bright shape behind it is 12 larger at the sides and top, and the door stops 6 short of
      // the floor, so light leaks out all the way round, thinnest underneath.
      const [right, top] = hall.at(250, 1180, 1700);
      return plate(
        [
          hall.shell,
          hall.beside(-1, doors + rect(0, -1000, 1700, 24, '#1E3024')),
          hall.beside(1, doors + rect(0, -1000, 1700, 24, '#1E3024')),
          hall.end('#5A8A58'),
          rect(left - 12, top - 12, right - left + 24, foot - top + 12, '#F2FFA0'),
          rect(left, top, right - left, foot - top - 6, '#1A3022'),
          writing('9', 500, top + 62, 84, '#E8FF8A', 8) +
            fill(circle(right - 14, (foot + top) / 2 + 20, 16 * size), BRASS),
          times(
            32,
            i =>
              rib(360, i, '#5A1018') +
              rib(334, i, BRASS) +
              rib(300, i, mix(i % 2 ? '#C8322E' : '#A8242A', '#3A0A14', Math.max(0, (i - 15) / 26))),
          ),
          // The gate of the lift, not yet shut.
          rect(0, 0, 66, 1778, BLACK) + rect(934, 0, 66, 1778, BLACK) + rect(0, 0, 1000, 130, BLACK),
          ['6', '7', '8', '9']
            .map((n, i) => writing(n, 332 + i * 112, 72, 52, i === 3 ? '#E2FF7A' : '#4E6A3E', 6))
            .join(''),
          times(8, i =>
            line(
              `M66 ${130 + i * 210}L176 ${235 + i * 210}L66 ${340 + i * 210}M176 ${130 + i * 210}L66 ${235 + i * 210}L176 ${340 + i * 210}`,
              BRASS,
              11,
            ),
          ),
          line('M176 130V1778', BRASS, 15),
        ],
        {
          dark: [gloom('foot', 320, 0.45)],
          light: [shine(500, 400, 420, '#D8FF8A', 0.6), shine(668, 72, 100, '#D8FF8A', 0.5)],
        },
      );
    },
    // Her sitting room is very tidy. There have always been eight, and one can see where.
    nine: () => {
      // Drawn about the middle of his collar, which lands at height 520, with the head above it
      // and the coat hanging 620 below. At scale 0.92 the coat is about 191 wide, yet the men
      // stand 140 apart, so each overlaps the last by about 51. The neck comes before the head,
      // and the head before the cap, so that each covers the join.
      const porter = (x: number, u: number) =>
        place(
          fill('M-104 620V120C-104 40 -60 16 0 16C60 16 104 40 104 120V620Z', '#16261C') +
            line('M0 60V600', '#0A120C', 7) +
            rect(-26, -30, 52, 60, '#8A9A7A') +
            fill(circle(0, -66, 56, 62), '#9AAA86') +
            fill('M-58 -50C-66 -120 66 -120 58 -50L50 -18H-50Z', '#2A3A2A') +
            fill('M-66 -84C-80 -170 80 -170 66 -84Z', '#22402E') +
            rect(-66, -92, 132, 22, BLACK, 8),
          { x, y: 520, scale: u },
        );
      // Between the coats at 430 and 810 about 188 is left open, the width of one more man, and
      // the two empty hands reach into it. The water comes after the porters because their coats
      // go down to 1090 and it begins at 930; put earlier, it would leave them standing on top.
      // The bright crack is laid over a wider black one with the same points, so both must be
      // changed alike.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#6A7A54'),
          times(63, i => fill(circle(40 + (i % 9) * 116, 60 + Math.floor(i / 9) * 140, 15, 28), '#7E8E66')),
          fill('M180 -20C60 300 100 700 260 1000H760C900 700 940 300 830 -20Z', '#7A8A60', { opacity: 0.8 }),
          // It is not water. Water does not know one's name.
          line('M700 -20L640 120L720 230L620 330L690 470L610 560L660 760', BLACK, 50) +
            line('M700 -20L640 120L720 230L620 330L690 470L610 560L660 760', '#C8FF7A', 14),
          line('M640 120L520 90L450 150M720 230L850 260L900 200M620 330L500 350M690 470L800 500', BLACK, 16),
          rect(70, 200, 150, 190, BRASS) +
            rect(88, 218, 114, 154, '#DCE2B8') +
            fill(
              'M145 250C175 250 175 300 145 300C115 300 115 250 145 250ZM100 372C104 320 186 320 190 372Z',
              '#5E6E4A',
            ),
          [-10, 130, 270, 410].map(x => porter(x + 20, 0.92)).join(''),
          [830, 970].map(x => porter(x - 20, 0.92)).join(''),
          porter(-140, 0.92),
          line('M-20 640Q210 700 440 650M790 650Q900 700 1020 650', '#16261C', 54),
          line('M440 650L540 690', '#16261C', 50) +
            fill(circle(556, 696, 28), '#9AAA86') +
            line('M800 650L710 690', '#16261C', 50) +
            fill(circle(696, 696, 28), '#9AAA86'),
          sea(930, ['#22382A', '#08100C'], '#8ABA7A', { x: 640, count: 30 }),
          // She would like you to sit down.
          thing('armchair', 270, 1560, 520, { colour: '#A8B45A' }),
          thing('cup', 760, 1440, 210, { colour: '#F2F6D8' }),
          fill('M-20 1440Q80 1400 180 1440T380 1440T580 1440T780 1440T1020 1430V1800H-20Z', '#10241A'),
          times(5, i => line(`M${90 + i * 190} ${1530 + (i % 2) * 90}h${90 + (i % 3) * 40}`, '#5E8A5A', 9)),
          // His spoon, and his cap.
          place(
            fill('M-64 0C-80 -70 80 -70 64 0Z', '#22402E') +
              rect(-64, -12, 128, 22, BLACK, 8) +
              fill('M-60 6H60Q0 50 -60 6Z', BLACK),
            { x: 640, y: 1170, turn: -12 },
          ),
          place(rect(-6, -10, 12, 120, '#C8D2C0', 6) + fill(circle(0, -32, 21, 30), '#C8D2C0'), {
            x: 560,
            y: 1330,
            turn: 68,
          }),
        ],
        {
          dark: [gloom('foot', 240, 0.3), gloom('top', 120, 0.3), gloom('left', 120, 0.3)],
          light: [shine(650, 360, 400, '#B8FF6A', 0.5)],
        },
      );
    },
  },
};
