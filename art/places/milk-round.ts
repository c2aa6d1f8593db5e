/*
 * Draws a night street whose houses sing and a cellar doorway seen from inside, and adds the
 * giant's view as a third place. Helpers for music notes and falling calendar leaves contribute
 * nothing while their amount is 0. In the street, one pulse made from sing, seconds and the
 * house's index feeds walls, mouths and speech bubbles, which keeps a house and its bubble in
 * step. In the doorway, separate amounts close the door, move the boot, shed the leaves and bring
 * in a figure, and the order of the layers decides what hides what.
 */
import { markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawPintGlass } from './kit/furnishing';
import { drawCrescentMoon, drawSky, drawStars } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
  verticalGradient,
  writing,
} from './kit/placeDrawing';
import { drawGiantUnderHouses } from './milk-round-under';

const [INK, NIGHT, MILK, LAMP] = ['#180C22', '#3A1A4A', '#FFF8EC', '#FFD68A'];

const notes = (sing: number, seconds: number) =>
  sing > 0
    ? drawRepeatedly(9, i => {
        // Progress from 0 to 1 that wraps round in about 3.6 seconds, with the nine notes spread
        // evenly over it. After one second note 3 stands at 0.333 + 0.28 = 0.613, so its y is
        // about 297.
        const far = (i / 9 + seconds * 0.28) % 1;
        // Multiplying by 337 and wrapping at 860 scatters the columns without random numbers, so a
        // note keeps its column from frame to frame.
        const [x, y] = [90 + ((i * 337) % 860) + 20 * Math.sin(far * 8), 640 - far * 560];
        // The half sine brings the opacity down to the floor of 0.02 at both ends of the climb,
        // which hides the jump from the top back to the bottom.
        return shiftAroundPoint(
          x,
          y,
          { opacity: Math.max(0.02, Math.sin(far * Math.PI) * sing) },
          fill(circle(x, y, 21, 16), '#FFD68A') + drawLine(`M${x + 18} ${y}V${y - 66}q26 10 26 36`, '#FFD68A', 8),
        );
      })
    : '';

/**
 * Drops seven leaves one after another. A leaf uses 0.28 of flip and starts 0.12 after the one
 * before, so flights overlap: at flip 0.2 leaves 0 and 1 are in the air, and the last one flies
 * from 0.72 to 1.
 */
const leavesOff = (flip: number) =>
  drawRepeatedly(7, i => {
    const far = span(flip, i * 0.12, i * 0.12 + 0.28);
    // A leaf is drawn only in mid-flight, so none is left over the calendar before or after. The
    // power of 1.7 makes the fall start slowly: halfway through, the leaf has dropped about 277 of
    // its 900 units.
    return far > 0 && far < 1
      ? shiftAroundPoint(
          240,
          300,
          {
            x: 160 * Math.sin(far * 5 + i),
            y: 900 * far ** 1.7,
            turn: 200 * far * (i % 2 ? 1 : -1),
            narrow: Math.cos(far * 9),
          },
          rect(90, 300, 300, 290, MILK, 6),
        )
      : '';
  });

export const milkRoundPlaces: StoryPlaces = {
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
    '': ({ sing = 0, out = 0, clink = 0, ...now } = {}) => {
      const seconds = now.seconds ?? 0;
      // A swing of at most 0.07, with 1.6 in the phase so neighbours breathe at different moments.
      // At the peak with sing 1, tall is 1.07 and narrow is 1 - 0.049 = 0.951, so the two pull in
      // opposite directions.
      const chest = (i: number) => 0.07 * sing * Math.sin(seconds * 5 + i * 1.6);
      // Draws one house with its doorstep at the origin. The index picks from lists of four, so i
      // must stay between 0 and 3. The wall goes on 176 units below the doorstep, where the hills
      // painted later can cover its foot.
      const front = (i: number) => {
        const wall = ['#8A3A5E', '#6A3470', '#A04E62', '#5E3A78'][i]!;
        const curtain = ['#E8A24A', '#4A9A8A', '#F2D8C0', '#D8485A'][i]!;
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
          drawPintGlass(66, 0, 66) +
          (i % 2 ? drawPintGlass(92, 0, 66) : '')
        );
      };
      // The mouths sit 370 above the feet of their houses, 1090 - 370 = 720 for the first, so the
      // two lists of heights belong together. The hopping glasses are painted before the crate,
      // which hides what lies behind it. The darkening comes last to lie over the other layers,
      // and the lamp's shine fades by the same amount.
      return createPlaceDrawing(
        [
          drawSky([INK, NIGHT, '#8A3A6A', '#E88A7A'], 860),
          drawStars(50, 460, MILK),
          drawCrescentMoon(120, 190, 60, MILK),
          markMovablePart(
            'house home building street window hero',
            drawRepeatedly(4, i =>
              shiftAroundPoint(
                120 + i * 254,
                1100,
                { tall: 1 + chest(i), narrow: 1 - chest(i) * 0.7, turn: 5 * sing * Math.sin(seconds * 2.5 + i) },
                place(front(i), { x: 120 + i * 254, y: [1090, 1030, 1024, 1076][i], turn: [-5, -2, 2, 5][i] }) +
                  (sing > 0
                    ? fill(
                        circle(
                          120 + i * 254,
                          [720, 660, 654, 706][i]!,
                          36,
                          6 + 30 * sing * Math.abs(Math.sin(seconds * 5 + i * 1.6)),
                        ),
                        '#FF8A9A',
                      )
                    : ''),
              ),
            ) + notes(sing, seconds),
            { does: { sing: 'sing talk speak danc snor breath say laugh shout mov wak yawn sway chat' } },
          ),
          fill('M-40 1130C240 1010 760 1010 1040 1130V1800H-40Z', '#6A3A70'),
          fill('M-40 1210C240 1100 760 1100 1040 1210V1800H-40Z', '#3E2050'),
          markMovablePart(
            'bubble word speech text',
            ['THE', 'MILK', 'IS', 'LATE']
              .map((word, i) => {
                const [x, y, size] = [
                  [150, 420, 1],
                  [392, 330, 1],
                  [612, 400, 0.94],
                  [856, 326, 0.8],
                ][i] as [number, number, number];
                // Uses the same phase as chest, so a bubble bobs and swells in time with the house
                // of the same index.
                return place(
                  fill(`${circle(0, 0, 118, 74)}M-30 56L40 50L-6 150Z`, MILK) + writing(word, 0, 0, 54, NIGHT),
                  { x, y: y + 26 * sing * Math.sin(seconds * 5 + i * 1.6), scale: size * (1 + chest(i)) },
                );
              })
              .join(''),
          ),
          markMovablePart(
            'streetlamp lamp light lantern',
            drawStandingThing('streetlamp', 930, 1330, 620, { colour: INK }),
            {
              does: { out: EXTINGUISH_VERBS },
            },
          ),
          drawCreature('tomcat', 800, 1300, 110, now, { names: 'cat kitten', colour: INK }),
          markMovablePart(
            'bottle milk crate',
            drawRepeatedly(3, i =>
              drawPintGlass(112 + i * 74, 1500 - 46 * clink * Math.abs(Math.sin(seconds * 8 + i * 1.3)), 190),
            ),
            {
              keeps: { clink: 'rattl clink danc jump hop mov shak sing wobbl' },
            },
          ),
          rect(70, 1470, 230, 130, '#8A4A3A', 8),
          drawRepeatedly(3, i => rect(88 + i * 78, 1470, 12, 130, '#5E2E2A')),
          darkenPicture(out),
        ],
        {
          dark: [drawEdgeShadow('foot', 440, 0.4), drawEdgeShadow('top', 160, 0.2)],
          light: [drawShine(890, 750, 260, LAMP, 0.7 * (1 - out))],
        },
      );
    },
    // At shut 0 the moving door's corners equal those of the open door drawn as a path, so the
    // switch at 0.02 barely shifts its outline; at 1 they meet the opening, 520 to 840 across and
    // 170 to 930 down. The square makes the left edge start slowly: at 0.5 it has moved 80 of 320
    // units. The boot makes about five hops, since walk * 16 passes five half turns, while it
    // travels 330 to the right.
    twelve: ({ shut = 0, walk = 0, flip = 0, come = 0, seconds = 0 } = {}) => {
      // Used twice, as the glowing background and as the clip for the stairs and rail, which are
      // drawn from 500 to 860 and would otherwise run over the frame.
      const opening = box(520, 170, 320, 760);
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 930, '#4A1E56'),
          drawRepeatedly(8, i => rect(i * 130, 0, 62, 930, '#522462')),
          rect(0, 690, 1000, 240, '#38164A') + rect(0, 682, 1000, 16, '#6A3474'),
          rect(104, 196, 300, 410, '#240C32', 6) +
            rect(90, 180, 300, 410, MILK, 6) +
            rect(90, 180, 300, 120, '#D83A52', 6) +
            writing('1994', 240, 242, 74, MILK, 7),
          markMovablePart('calendar page date', flip > 0 ? leavesOff(flip) : '', {
            does: { flip: 'turn flip fall fly flies mov flutter chang tear leaf' },
          }),
          drawRepeatedly(28, i => {
            const [x, y] = [122 + (i % 7) * 40, 340 + Math.floor(i / 7) * 62];
            // Index 11 is the twelfth cell, column 4 and row 1, so x is 282 and y 402. The number
            // 12 is written later at that same point and has to move with it.
            return i === 11 ? fill(circle(x, y, 23), '#D83A52') : rect(x - 11, y - 10, 22, 20, '#D8B8CC', 3);
          }),
          writing('12', 282, 402, 24, MILK, 6),
          rect(494, 144, 372, 790, '#1A0A24') +
            fill(opening, verticalGradient(['#FF9A6A', '#FFC88A', '#F2607A'], 170, 930)),
          group(
            { clip: opening },
            fill(`M500 640${drawRepeatedly(6, () => 'h60v52')}V960H500Z`, '#5A1A46'),
            drawLine(`M500 640${drawRepeatedly(6, () => 'h60v52')}`, '#FFD0A0', 8),
            drawLine('M500 470L860 782', '#5A1A46', 17) +
              drawRepeatedly(6, i => rect(520 + i * 60, 490 + i * 52, 8, 170, '#5A1A46')),
            drawRepeatedly(3, i =>
              drawLine(
                `M${600 + i * 80} 540C${550 + i * 80} 450 ${650 + i * 80} 400 ${600 + i * 80} 300S${640 + i * 80} 190 ${620 + i * 80} 130`,
                '#FFF2D0',
                19,
                { opacity: 0.55, blur: 4 },
              ),
            ),
          ),
          markMovablePart(
            PERSON_WORDS,
            come > 0
              ? drawSilhouette(820 - 140 * come, 1100 - 140 * come, 330 + 300 * come, {
                  seconds,
                  colour: '#3A1030',
                  flip: true,
                })
              : '',
            { does: { come: ARRIVAL_VERBS } },
          ),
          markMovablePart(
            'door cellar hero',
            shut > 0.02
              ? fillArea(
                  `${840 - 320 * shut * shut} 170,${990 - 150 * shut} ${90 + 80 * shut},${990 - 150 * shut} ${1060 - 130 * shut},${840 - 320 * shut * shut} 930`,
                  '#7A3268',
                )
              : fill('M840 170L990 90V1060L840 930Z', '#7A3268') +
                  fill('M866 210L966 160V960L866 890Z', '#682858') +
                  fill(circle(950, 600, 14), LAMP),
            { does: { shut: 'clos shut slam' } },
          ),
          rect(0, 930, 1000, 850, '#2A1038'),
          drawRepeatedly(8, r => drawLine(`M-20 ${930 + r * r * 14 + r * 20}H1020`, '#381A48', 5)),
          drawRepeatedly(9, i => drawLine(`M${i * 125} 930L${500 + (i - 4) * 420} 1790`, '#381A48', 5)),
          fillArea('520 930,840 930,900 1790,-40 1790', '#FF8A6A', { opacity: 0.62 }),
          fillArea('500 1240,610 1240,330 1790,20 1790', '#2A1038', { opacity: 0.8, blur: 5 }),
          markMovablePart(
            'boot shoe',
            shiftAroundPoint(
              540,
              1230,
              { x: 330 * walk, y: -80 * Math.abs(Math.sin(walk * 16)) },
              place(
                fill('M-60 -190H30V-76C34 -38 120 -44 128 20H-60Z', INK) +
                  rect(-66, 14, 200, 22, '#2A1030', 8) +
                  drawLine('M-36 -160L10 -150M-36 -126L10 -116M-30 -92L14 -84', MILK, 6) +
                  drawLine('M30 -190V-76C34 -38 120 -44 128 20', '#FFC89A', 9),
                { x: 540, y: 1230, scale: 1.25 },
              ),
            ),
            { does: { walk: 'walk hop jump danc mov go run step tap march' } },
          ),
          markMovablePart('milk bottle', drawPintGlass(170, 1080, 210) + drawPintGlass(262, 1100, 210)),
        ],
        {
          dark: [drawEdgeShadow('foot', 320, 0.4), drawEdgeShadow('left', 140, 0.3)],
          light: [drawShine(680, 420, 560, '#FF9A7A', 0.6 * (1 - shut))],
        },
      );
    },
    under: drawGiantUnderHouses,
  },
};
