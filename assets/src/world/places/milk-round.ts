/*
 * Draws three still night scenes: a row of leaning houses, a kitchen with a glowing stairway
 * behind an open door, and a huge sleeper beneath the street. Each view first builds the piece it
 * reuses or turns, a house front, a door opening or a face, and then lists everything from back to
 * front for `plate`. The house and the face are drawn around their own origin, and `place` moves
 * and tilts them into the scene.
 */
import { box, circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { pint } from './kit/furnishing';
import { crescent, sky, stars } from './kit/land';
import { area, down, fill, gloom, line, plate, rect, shaft, shine, thing, times, writing } from './kit/sheet';
import { masonry } from './kit/town';

/**
 * MILK colours more than the bottles: the moon, the speech bubbles, the calendar page and the
 * sleeper's moustache follow it too.
 */
const [INK, NIGHT, HIDE, MILK, LAMP] = ['#180C22', '#3A1A4A', '#A87AA4', '#FFF8EC', '#FFD68A'];

export const milkRound: Places = {
  manner: {
    screen: 'dots',
    size: 7,
    angle: 60,
    rough: 0.36,
    shadow: '#140620',
    inks: [INK, '#4A1E56', '#A8486E', '#F2B08A', '#FFF8EC'],
    pull: 0.32,
  },
  views: {
    // Every window in Tansy Row is open, and people do talk in their sleep: one word from every house.
    '': () => {
      // The origin is the middle of the doorstep, with the house rising into negative y. The wall
      // goes on 176 below the step so that the street, painted later, can cover its foot even when
      // the house is tilted. Fronts are 256 wide and placed 254 apart, which leaves no gap between
      // level walls.
      const front = (i: number) => {
        // `i` must be 0 to 3. The `!` only quiets the compiler, so a fifth house needs a new entry
        // here, in the curtain and door colours, and in the lists of heights and turns.
        const wall = ['#8A3A5E', '#6A3470', '#A04E62', '#5E3A78'][i]!;
        const curtain = ['#E8A24A', '#4A9A8A', '#F2D8C0', '#D8485A'][i]!;
        // The wall starts 4 above the eaves to close the joint with the roof. The curtains come
        // after the dark window and blow beyond it, to -104 where the window ends at -62. Odd
        // houses get a second bottle.
        return (
          rect(62, -690, 44, 130, INK) +
          fill('M-142 -520L0 -660L142 -520Z', '#2A1038') +
          rect(-128, -524, 256, 700, wall) +
          rect(-128, -30, 256, 12, '#2A1038', 0, { opacity: 0.4 }) +
          rect(-62, -450, 124, 170, '#1E0C2A') +
          fill('M-62 -452C-30 -400 -74 -330 -104 -262L-62 -270Z', curtain) +
          fill('M62 -452C20 -400 70 -330 22 -250L92 -262L74 -452Z', curtain) +
          rect(-78, -282, 156, 18, MILK) +
          rect(-48, -190, 96, 190, ['#3A8A7A', '#D8A24A', '#3A5AA0', '#C8484A'][i]!) +
          rect(-30, -172, 60, 46, LAMP) +
          rect(-80, 0, 160, 26, '#D8B8CC') +
          pint(66, 0, 66) +
          (i % 2 ? pint(92, 0, 66) : '')
        );
      };
      // The middle houses stand higher and the outer ones lean away by 5 degrees, following the
      // hump of the street. The bottles in front come before their crate, which hides their lower
      // part, and the slats go on last.
      return plate(
        [
          sky([INK, NIGHT, '#8A3A6A', '#E88A7A'], 860),
          stars(50, 460, MILK),
          crescent(120, 190, 60, MILK),
          // The street lies on somebody who breathes.
          times(4, i => place(front(i), { x: 120 + i * 254, y: [1090, 1030, 1024, 1076][i], turn: [-5, -2, 2, 5][i] })),
          fill('M-40 1130C240 1010 760 1010 1040 1130V1800H-40Z', '#6A3A70'),
          fill('M-40 1210C240 1100 760 1100 1040 1210V1800H-40Z', '#3E2050'),
          ['THE', 'MILK', 'IS', 'LATE']
            .map((word, i) => {
              // One row for each word, in the same order: position, then scale. The cast is needed
              // because a lookup by index loses the fixed length of three.
              const [x, y, size] = [
                [150, 420, 1],
                [392, 330, 1],
                [612, 400, 0.94],
                [856, 326, 0.8],
              ][i] as [number, number, number];
              // The tail starts inside the oval, so no gap shows at the joint. Bubble, tail and
              // word scale together.
              return place(
                fill(`${circle(0, 0, 118, 74)}M-30 56L40 50L-6 150Z`, MILK) + writing(word, 0, 0, 54, NIGHT),
                { x, y, scale: size },
              );
            })
            .join(''),
          thing('streetlamp', 930, 1330, 620, { colour: INK }),
          thing('tomcat', 800, 1300, 110, { colour: INK }),
          times(3, i => pint(112 + i * 74, 1500, 190)),
          rect(70, 1470, 230, 130, '#8A4A3A', 8),
          times(3, i => rect(88 + i * 78, 1470, 12, 130, '#5E2E2A')),
        ],
        { dark: [gloom('foot', 440, 0.4), gloom('top', 160, 0.2)], light: [shine(890, 750, 260, LAMP, 0.7)] },
      );
    },
    // Nobody has moved the calendar in number twelve since 1994. The way down is behind the cellar door.
    twelve: () => {
      // This one shape is both the glowing fill and the clip for the stairs, rail and steam. Six
      // steps of 60 from x = 500 reach 860, past the opening's edge at 840, so they need the clip.
      // The dark frame is the same box with 26 added round the sides and top; move both together.
      const opening = box(520, 170, 320, 760);
      // The floor is painted after the doorway and covers the frame below 930, and the light on
      // the boards then starts at the opening's width, 520 to 840. Floor lines follow r * r * 14 +
      // r * 20, so the gaps grow towards the viewer: 34, 62, 90.
      return plate(
        [
          rect(0, 0, 1000, 930, '#4A1E56'),
          times(8, i => rect(i * 130, 0, 62, 930, '#522462')),
          rect(0, 690, 1000, 240, '#38164A') + rect(0, 682, 1000, 16, '#6A3474'),
          // All the Thursdays of that year.
          rect(104, 196, 300, 410, '#240C32', 6) +
            rect(90, 180, 300, 410, MILK, 6) +
            rect(90, 180, 300, 120, '#D83A52', 6) +
            writing('1994', 240, 242, 74, MILK, 7),
          times(28, i => {
            // Four rows of seven: the first centre is (122, 340) and the last (362, 526), all
            // below the red heading, which ends at 300.
            const [x, y] = [122 + (i % 7) * 40, 340 + Math.floor(i / 7) * 62];
            // Counting from 0, 11 is the twelfth day, in column 4 of row 1, at (282, 402). The
            // "12" is written at those same figures, so a change of day or spacing must move it
            // too.
            return i === 11 ? fill(circle(x, y, 23), '#D83A52') : rect(x - 11, y - 10, 22, 20, '#D8B8CC', 3);
          }),
          writing('12', 282, 402, 24, MILK, 6),
          // What breathes down there is warm.
          rect(494, 144, 372, 790, '#1A0A24') + fill(opening, down(['#FF9A6A', '#FFC88A', '#F2607A'], 170, 930)),
          group(
            { clip: opening },
            fill(`M500 640${times(6, () => 'h60v52')}V960H500Z`, '#5A1A46'),
            line(`M500 640${times(6, () => 'h60v52')}`, '#FFD0A0', 8),
            line('M500 470L860 782', '#5A1A46', 17) +
              times(6, i => rect(520 + i * 60, 490 + i * 52, 8, 170, '#5A1A46')),
            times(3, i =>
              line(
                `M${600 + i * 80} 540C${550 + i * 80} 450 ${650 + i * 80} 400 ${600 + i * 80} 300S${640 + i * 80} 190 ${620 + i * 80} 130`,
                '#FFF2D0',
                19,
                { opacity: 0.55, blur: 4 },
              ),
            ),
          ),
          fill('M840 170L990 90V1060L840 930Z', '#7A3268') + fill('M866 210L966 160V960L866 890Z', '#682858'),
          fill(circle(950, 600, 14), LAMP),
          rect(0, 930, 1000, 850, '#2A1038'),
          times(8, r => line(`M-20 ${930 + r * r * 14 + r * 20}H1020`, '#381A48', 5)),
          times(9, i => line(`M${i * 125} 930L${500 + (i - 4) * 420} 1790`, '#381A48', 5)),
          area('520 930,840 930,900 1790,-40 1790', '#FF8A6A', { opacity: 0.62 }),
          // She has polished it every week.
          area('500 1240,610 1240,330 1790,20 1790', '#2A1038', { opacity: 0.8, blur: 5 }),
          place(
            fill('M-60 -190H30V-76C34 -38 120 -44 128 20H-60Z', INK) +
              rect(-66, 14, 200, 22, '#2A1030', 8) +
              line('M-36 -160L10 -150M-36 -126L10 -116M-30 -92L14 -84', MILK, 6) +
              line('M30 -190V-76C34 -38 120 -44 128 20', '#FFC89A', 9),
            { x: 540, y: 1230, scale: 1.25 },
          ),
          pint(170, 1080, 210) + pint(262, 1100, 210),
        ],
        { dark: [gloom('foot', 320, 0.4), gloom('left', 140, 0.3)], light: [shine(680, 420, 560, '#FF9A7A', 0.6)] },
      );
    },
    // It lies under the whole street, with its hands beneath its cheek, and a white moustache from the drains.
    under: () => {
      // Drawn upright round its own centre, then turned 76 degrees as a whole to lie on its side,
      // so edit it as a face looking straight out. The eyes are one drawing repeated at -130 and
      // 130. The inner two of the four lashes start 14 lower, following the sag of the closed lid,
      // and lean by -13.5, -4.5, 4.5 and 13.5 so that they fan out.
      const face =
        fill(circle(0, -20, 330, 420), HIDE) +
        fill('M-316 -140C-420 -200 -440 0 -324 40ZM316 -140C420 -200 440 0 324 40Z', HIDE) +
        fill('M-330 -40C-300 -330 -120 -440 0 -440C150 -440 300 -330 330 -40C240 -250 -240 -250 -330 -40Z', '#7A4A78') +
        [-130, 130]
          .map(
            x =>
              fill(circle(x, -40, 92, 66), '#C8A0BE') +
              line(`M${x - 92} -30Q${x} 60 ${x + 92} -30`, INK, 17) +
              times(4, i => line(`M${x - 60 + i * 40} ${8 + (i % 3 ? 14 : 0)}l${(i - 1.5) * 9} 36`, INK, 10)) +
              line(`M${x - 70} -150Q${x} -196 ${x + 70} -150`, '#5E2E5E', 20),
          )
          .join('') +
        fill('M-46 40C-90 150 90 150 46 40Z', '#C88AA8') +
        fill(
          'M-170 210C-120 130 -40 150 0 180C40 150 120 130 170 210C110 190 60 226 0 214C-60 226 -110 190 -170 210Z',
          MILK,
        ) +
        fill(circle(0, 264, 54, 34), '#4A1436');
      // The hand comes after the face so that it lies over it, and the floor then covers the lower
      // edge of both body and hand. Drain pipes alternate between 110 and 180 long, and each
      // collar shares the same `i % 2` shift to stay on its pipe's end. The shaft of light starts
      // at the bright opening, 830 to 980.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#2E1238'),
          masonry(0, 0, 1000, 190, '#5E2650', { high: 54 }),
          // The bedrooms of the Row drip down to it.
          times(
            4,
            i =>
              rect(70 + i * 170, 150, 30, 110 + (i % 2) * 70, '#B85A62') +
              rect(60 + i * 170, 250 + (i % 2) * 70, 50, 22, '#E88A7A'),
          ),
          rect(830, 0, 150, 190, LAMP),
          fill('M-60 1100C-20 640 200 420 470 480C700 380 960 560 1060 900V1500H-60Z', '#6A3A6A'),
          place(face, { x: 450, y: 740, turn: -76 }),
          fill(
            'M180 1150C260 1040 620 1060 880 1100C980 1120 980 1240 880 1250H300C190 1250 130 1210 180 1150Z',
            '#B08AB0',
          ),
          times(3, i => line(`M${700 + i * 16} ${1130 + i * 34}H880`, '#7A4A78', 9)),
          fill('M-20 1240H1020V1800H-20Z', '#1E0C28'),
          line('M872 0V1240M940 0V1240', '#E8A24A', 13) +
            times(15, i => line(`M872 ${40 + i * 82}H940`, '#E8A24A', 10)),
          rect(640, 1430, 270, 150, '#8A4A3A', 8),
          times(4, i => pint(676 + i * 66, 1440, 150)),
          rect(640, 1430, 270, 150, '#A85E42', 8) + rect(640, 1490, 270, 12, '#5E2E2A'),
          thing('flashlight', 260, 1580, 110, { turn: 150 }),
        ],
        {
          dark: [gloom('foot', 380, 0.4), gloom('left', 200, 0.3)],
          light: [shaft('830 190,980 190,1040 1240,640 1240', LAMP, 0.5, 0.05), shine(480, 800, 420, '#FFD8C0', 0.3)],
        },
      );
    },
  },
};
