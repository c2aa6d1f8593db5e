/*
 * Builds a school's pictures as strings of SVG, one function to a view, so that nothing is drawn
 * until a view is called. Views with depth first set up a passage or a corner, whose at turns room
 * measures into points on the sheet; flat ones work straight in sheet units, 1000 across and 1778
 * down. The layers then go to plate in painting order, far things first, with shadow and light
 * handed over apart from them. One drawing of a sitter serves both the daytime portraits and the
 * night corridor, so a change to it shows in both.
 */
import { shade } from '../../lib/colour';
import { box, circle } from '../../lib/path';
import { beam, group, place, stop } from '../../lib/svg';
import { GOLD, INK, MOON, onTheMoor } from './hollin-moor-outside';
import type { Places } from './kit';
import { corner } from './kit/corner';
import { stairs } from './kit/furnishing';
import { hill, orb, stars } from './kit/land';
import { passage } from './kit/passage';
import { door, pane } from './kit/rooms';
import { area, down, fill, gloom, line, plate, rect, shaft, shine, thing, times, writing } from './kit/sheet';

/** Those who taught here. By night they have turned round. */
const sitter = (i: number, isNight: boolean) => {
  // The index must be 0 to 5. The exclamation marks here and below only quiet the type checker, so
  // an index of 6 would give undefined and spoil the markup. Both callers keep to the range: one
  // counts to six, the other takes a remainder by 6.
  const hair = ['#2A1840', '#C8705A', '#D8D0DC', '#6A4A3A', '#E8C27A', '#4A3A6A'][i]!;
  // Picked by the same index as the hair, not by chance, which is how a sitter stays the same
  // person by day and by night: number 3 has '#6A4A3A' hair over a '#D8A23A' coat in both.
  const coat = ['#A8485A', '#3E8A8A', '#8A5AA0', '#D8A23A', '#5A6AB8', '#C8607A'][i]!;
  // Each outline is closed and drawn about the middle of the head, so they can be exchanged
  // without moving the face. Number 3 has a second loop in its path, a half circle of radius 24
  // standing on the crown from y -84 up to -108.
  const locks = [
    'M-52 30V-30C-52 -96 52 -96 52 -30V30Z',
    'M-50 -10C-60 -90 60 -90 50 -10L64 60H-64Z',
    'M-46 0C-56 -70 -20 -80 0 -70C30 -84 56 -60 46 0Z',
    'M-50 -10C-56 -80 56 -80 50 -10ZM-24 -84a24 24 0 1 1 48 0Z',
    'M-50 10C-90 0 -80 -60 -50 -60C-40 -100 40 -100 50 -60C80 -60 90 0 50 10Z',
    'M-48 4C-60 -90 60 -90 48 4Z',
  ][i]!;
  // Skin goes first, then fringe, eyes and glasses, each over the last. Odd numbers wear glasses.
  // The mouth bends by the remainder of 3: number 0 has its ends at 28 and its pull at 24, which
  // is higher on the sheet, so the corners turn down; number 1 has 25 and 36, and smiles.
  const face =
    fill(circle(0, 0, 44, 54), '#F0CBB8') +
    fill(`M-48 -16C-52 -84 52 -84 48 -16C20 -40 -20 -40 -48 -16Z`, hair) +
    [-17, 17].map(x => fill(circle(x, 0, 5.5), INK)).join('') +
    (i % 2 ? line('M-34 0a16 16 0 1 0 32 0a16 16 0 1 0 -32 0M2 0a16 16 0 1 0 32 0a16 16 0 1 0 -32 0', INK, 3) : '') +
    line(`M-14 ${28 - (i % 3) * 3}Q0 ${i % 3 ? 36 : 24} 14 ${28 - (i % 3) * 3}`, '#A8485A', 5);
  // What turns a sitter round is the order of painting. By day the hair lies behind the face and
  // shows at its edges. By night the face is left out, a hair-coloured oval of 48 by 56 takes the
  // place of the 44 by 54 head, and the locks go on top of it.
  return (
    fill('M-90 140C-90 70 -40 50 0 50C40 50 90 70 90 140Z', coat) +
    rect(-17, 30, 34, 34, '#D8A898') +
    (isNight ? fill(circle(0, -8, 48, 56), hair) + fill(locks, hair) : fill(locks, shade(hair, 0.2)) + face)
  );
};

/**
 * The frames are set out in sheet units for the wall that gallery paints, and gallery must call
 * this after its stripes and before its panels. The lowest name plates end at 730 + 172 = 902,
 * clear of the rail at 950.
 */
const portraits = () =>
  times(6, i => {
    // Three to a row, two rows. Number 4 is in column 1 and row 1, so it hangs at 186 + 314 = 500
    // and 380 + 350 = 730.
    const [x, y] = [186 + (i % 3) * 314, 380 + Math.floor(i / 3) * 350];
    // The cord is drawn outside place, so it hangs straight while the frame tilts by its own
    // degree or two. Its ends stop at y - 150 and the frame begins at y - 158, so the frame,
    // painted afterwards, hides them.
    return (
      line(`M${x - 60} ${y - 150}L${x} ${y - 214}L${x + 60} ${y - 150}`, GOLD, 4) +
      place(
        rect(-120, -158, 240, 316, '#B8843E', 14) +
          rect(-104, -142, 208, 284, '#8AA8B8') +
          group({ clip: box(-104, -142, 208, 284) }, sitter(i, false)) +
          rect(-40, 150, 80, 22, GOLD, 4),
        { x, y, turn: [2, 0, -2, -1, 2, 0][i] },
      )
    );
  });

/** The wall on which they hang, above its panels. */
const gallery = ([paper, stripe, wood, rail, panel]: readonly [string, string, string, string, string]) => [
  rect(0, 0, 1000, 1200, paper),
  times(9, i => rect(i * 124, 0, 62, 1000, stripe)),
  portraits(),
  rect(0, 960, 1000, 240, wood) + rect(0, 950, 1000, 22, rail),
  times(6, i => rect(30 + i * 166, 1000, 130, 160, panel)),
];

/**
 * The pictures share one manner, and each view is a function that takes nothing and returns a
 * finished plate. The spread of onTheMoor stands last, so a view there with the same key as one
 * here would win.
 */
export const hollinMoor: Places = {
  manner: {
    screen: 'hatch',
    size: 6,
    angle: 42,
    rough: 0.3,
    shadow: '#120634',
    inks: [INK, '#38206E', '#8A66BE', '#D8BCE2', '#FFF4E4'],
    pull: 0.34,
  },
  views: {
    // The bell has rung twelve, and then, with a small cough, once more. The corridor was not as long this morning.
    '': () => {
      // These measures are repeated as plain numbers further down: 860 is twice half, and 2980 is
      // the run from -480 to the far end at 2500. Change half or long and the floor, the carpet,
      // the side walls and the far doorway must change with them.
      const hall = passage({
        y: 440,
        half: 430,
        low: 640,
        high: 620,
        long: 2500,
        wall: '#4A3290',
        right: '#3A267A',
        floor: '#241452',
        roof: '#1E1046',
      });
      // Draws one wall in its own flat measure, with 0 at the floor and upwards negative, for
      // beside to lay along the hall. The number says who comes first: the left wall starts at
      // sitter 0 and the right at 3, so the same person never hangs opposite. The remainder brings
      // 3 + 3 back to 0.
      const side = (from: number) =>
        rect(-500, -330, 3000, 330, '#2E1C62') +
        rect(-500, -346, 3000, 18, '#8A66C8') +
        times(6, i => {
          // The start of a bay, from 40 to 2140. A frame fills u - 30 to u + 270 and the next
          // begins at u + 390, which leaves a gap of 120 with the light at its middle, near u +
          // 330.
          const u = 40 + i * 420;
          // The clip is needed here. At 1.22 times the size and 30 lower, the shoulders reach 140
          // × 1.22 + 30 = 200.8, past the picture's edge at 168, and would run down over the
          // frame.
          return (
            place(
              rect(-150, -190, 300, 380, GOLD, 8) +
                rect(-128, -168, 256, 336, '#6A52B0') +
                group({ clip: box(-128, -168, 256, 336) }, place(sitter((i + from) % 6, true), { y: 30, scale: 1.22 })),
              { x: u + 120, y: -640 },
            ) +
            rect(u + 322, -640, 14, 90, GOLD) +
            fill(
              `M${u + 329} -760C${u + 360} -700 ${u + 350} -650 ${u + 329} -650C${u + 308} -650 ${u + 298} -700 ${u + 329} -760Z`,
              '#FFE9A0',
            )
          );
        });
      // Two opposite corners are enough for the far doorway: this gives its left side and top, the
      // next its right side and foot. Both are taken at 2500, the hall's own length, so the
      // opening lies on the end wall.
      const [left, top] = hall.at(-230, 900, 2500);
      const [right, foot] = hall.at(230, 0, 2500);
      // The end wall comes before the bright doorway, the doorway before the figure in it, and the
      // bell last because it hangs nearest. The light on the carpet starts at the doorway's foot
      // and has faded out by 1500, so the lower edge of its shape, at 1790, does not show.
      return plate(
        [
          hall.shell,
          hall.lying(
            rect(-430, -480, 860, 2980, '#2E1A60') +
              times(14, i => (i % 2 ? rect(-430, -480 + i * 215, 860, 215, '#35206C') : '')) +
              rect(-190, -480, 380, 2980, '#C8385E') +
              rect(-170, -480, 16, 2980, GOLD) +
              rect(154, -480, 16, 2980, GOLD),
          ),
          hall.beside(-1, side(0)) + hall.beside(1, side(3)),
          hall.end('#3A2480'),
          fill(
            `M${left} ${foot}V${top + 30}Q${(left + right) / 2} ${top - 50} ${right} ${top + 30}V${foot}Z`,
            '#FFD98A',
          ),
          // She has the register, and turns back a page.
          place(
            fill('M-34 0L-22 -96Q0 -118 22 -96L34 0Z', '#3A2070') +
              fill(circle(0, -132, 16, 19) + circle(0, -155, 9), '#3A2070') +
              fill('M-6 -84L40 -96L44 -70L0 -58Z', '#FFF8E4'),
            { x: (left + right) / 2, y: foot, scale: 1.12 },
          ),
          fill(
            `M${left} ${foot}H${right}L760 1790H240Z`,
            beam([stop(0, '#FFD98A', 0.75), stop(1, '#FFD98A', 0)], 0, foot, 0, 1500),
          ),
          // It has one more tongue than other bells.
          line('M500 -20V96', INK, 9) +
            place(
              fill('M-110 170C-80 130 -90 0 0 0C90 0 80 130 110 170Z', GOLD) +
                rect(-124, 164, 248, 24, '#E8A24A', 12) +
                fill('M-30 186H30V230C30 270 -30 270 -30 230Z', '#E8607A') +
                line('M0 192V230', '#B83A5E', 6),
              { x: 500, y: 70, scale: 0.7, turn: -9 },
            ),
        ],
        {
          dark: [gloom('foot', 420, 0.45), gloom('left', 120, 0.3), gloom('right', 120, 0.3)],
          light: [shine(500, 440, 420, '#FFD890', 0.6)],
        },
      );
    },
    // What a life costs is written in the left-hand drawer. One is terribly hungry there.
    close: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#6A4250'),
          times(6, i => rect(0, 1190 + i * 110, 1000, 8, '#5A3646')),
          // The drawer, from above, and the ledger in it.
          rect(50, 60, 900, 1030, '#2A1628', 20) +
            rect(80, 90, 840, 960, '#8A5E52', 10) +
            rect(104, 114, 792, 912, '#3A2038', 6),
          rect(400, 1060, 200, 60, GOLD, 26) + rect(430, 1076, 140, 30, '#2A1628', 14),
          place(
            rect(-330, -330, 680, 680, '#54384A', 14) +
              rect(-320, -330, 640, 660, '#F6EAD2', 8) +
              rect(-320, -330, 70, 660, '#8A2E4A', 8) +
              times(9, i => line(`M-220 ${-170 + i * 58}H290`, '#C8B0A8', 4)) +
              line('M170 -300V300', '#E8A0A0', 6) +
              writing('RECEIVED', -30, -250, 54, INK, 6) +
              writing('1 PERSON', -10, -110, 64, '#8A2E4A', 6) +
              writing('IN PAYMENT FOR', -10, 10, 34, INK, 6) +
              writing('1 LIFE', -70, 120, 64, '#8A2E4A', 6) +
              line('M-200 250C-150 200 -130 290 -90 240S-20 210 10 250S90 230 120 240', INK, 7),
            { x: 500, y: 540, turn: -4 },
          ),
          thing('feather', 830, 760, 460, { colour: MOON, turn: 16 }),
          // It had leeks in.
          fill(circle(280, 1460, 190, 176), '#D8D0E2') +
            fill(circle(280, 1460, 156, 144), '#D8923A') +
            times(
              14,
              i => `<g transform="rotate(${i * 25.7} 280 1460)">${fill(circle(280, 1322, 26), '#C87A2E')}</g>`,
            ) +
            fill('M280 1460L420 1396A156 144 0 0 1 420 1524Z', '#D8D0E2') +
            line('M250 1420L230 1390M290 1410V1374M250 1490L226 1516', '#8A4E1E', 11),
          fill(circle(790, 1400, 62), GOLD) +
            fill(circle(790, 1400, 44), MOON) +
            fill('M790 1350C814 1390 806 1420 790 1420C774 1420 766 1390 790 1350Z', '#FF9A4A'),
        ],
        { dark: [gloom('foot', 280, 0.35), gloom('right', 120, 0.2)], light: [shine(790, 1390, 420, GOLD, 0.55)] },
      ),
    // Cocoa at two; and it goes on until it is light.
    dawn: () => {
      // Later steps lean on this corner in two ways: drawing takes the windows in flat wall
      // measure, where up is negative, and block and at place the tables and cups on the floor in
      // depth.
      const refectory = corner({
        x: 240,
        foot: 700,
        high: 760,
        eye: 390,
        turn: 28,
        far: 1300,
        left: '#A8789E',
        right: '#C898AC',
        floor: '#7A5270',
      });
      // The room goes down first, then one whole table with its cups, then the other. The table at
      // 90 is painted second and covers the one at 430 wherever they meet, so the order of that
      // pair matters.
      return plate(
        [
          refectory.drawing(
            times(6, i => {
              // Windows are 130 wide and 190 apart, so 60 of wall stands between them. The last
              // starts at 60 + 5 × 190 = 1010.
              const x = 60 + i * 190;
              // Light first, then the dark rise of land, then the bars over both. The upright is 8
              // wide from x + 61, which centres it on x + 65, under the point of the arch.
              return (
                fill(`M${x} -200V-480Q${x + 10} -580 ${x + 65} -640Q${x + 120} -580 ${x + 130} -480V-200Z`, '#FFD8A8') +
                fill(`M${x} -200V-290Q${x + 60} -330 ${x + 130} -280V-200Z`, '#8A6A9A') +
                rect(x + 61, -640, 8, 440, '#5E3E62') +
                rect(x, -400, 130, 8, '#5E3E62')
              );
            }),
          ),
          [430, 90]
            .map(
              a =>
                refectory.block(a, 60, 130, 1030, 14, '#A86A5A', 110) +
                refectory.block(a, 1040, 120, 14, 110, '#5E343E') +
                times(15, i => {
                  // The cups go zigzag down two lines, 35 and 95 across a top that is 130 wide, so
                  // each line keeps 35 from its edge. The last stands at 90 + 14 × 66 = 1014,
                  // short of the table's end at 1090.
                  const [cupA, cupB] = [a + 35 + (i % 2) * 60, 90 + i * 66];
                  // 124 is the height of the table's upper face: the top is raised 110 and is 14
                  // thick. If either number changes in the block, this must follow, or the cups
                  // will float or sink.
                  const [x, y] = refectory.at(cupA, cupB, 124);
                  // A cup's size is measured, not chosen. The same spot is asked for again 44
                  // higher, and the distance between the two on the sheet, times 1.2, is the
                  // height, so cups shrink with distance as the table does.
                  return thing('cup', x, y, (y - refectory.at(cupA, cupB, 168)[1]) * 1.2, {
                    colour: ['#F6EAD8', '#C8A8D8', '#E8B45A'][i % 3]!,
                  });
                }),
            )
            .join(''),
        ],
        {
          dark: [gloom('foot', 700, 0.5), gloom('left', 200, 0.35), gloom('top', 160, 0.25)],
          light: [shaft('560 60,1000 0,640 1250,0 1050', '#FFE2B0', 0.5, 0.04)],
        },
      );
    },
    // She is waiting on the stairs, with ink on her cuffs.
    dusk: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#4E3468'),
          times(9, i => rect(i * 128 - 20, 0, 40, 1100, '#452E5E')),
          pane(520, 60, 400, 560, down(['#4A2A7A', '#D8688A', '#FFC08A'], 50, 560), {
            shape: 'arch',
            bars: [3, 4],
            frame: '#2E1C48',
            // Out on the jetty somebody is whistling.
            view:
              hill(430, 40, '#5A3070') +
              rect(400, 470, 700, 200, '#E88A8A') +
              orb(640, 400, 46, '#FFF0C8') +
              rect(760, 516, 300, 14, INK) +
              times(3, k => rect(780 + k * 50, 516, 9, 60, INK)) +
              fill(`${circle(772, 462, 12)}M758 516V486q14 -16 28 0V516Z`, INK),
          }),
          stairs(820, 1070, -700, 560, 9, '#8A5A78', '#2A1840'),
          rect(-20, 510, 150, 570, '#8A5A78'),
          rect(800, 1060, 240, 740, '#6A4468'),
          stairs(60, 1640, 740, 580, 9, '#B07A8E', '#2A1840'),
          rect(-20, 1640, 1040, 160, '#3A2450'),
          thing('candle', 60, 510, 120),
          thing('cat', 905, 1060, 130, { colour: INK }),
        ],
        {
          dark: [gloom('foot', 460, 0.45), gloom('left', 200, 0.3)],
          light: [shaft('540 620,900 620,760 1500,140 1500', '#FFB08A', 0.35, 0), shine(60, 400, 260, GOLD, 0.7)],
        },
      ),
    // The first lesson is Doors: thirty of them, and no walls. Yours has somebody's height on its frame.
    lamplight: () => {
      const colours = ['#A8485A', '#3E8A8A', '#D8A23A', '#5A6AB8', '#D87A4A', '#8A4A9A', '#C8C0D8'];
      return plate(
        [
          rect(0, 0, 1000, 1778, down([INK, '#2A1A54', '#4A347A'], 0, 1500)),
          stars(70, 900, MOON, 3),
          times(4, r =>
            times(7 - r, i => {
              // The scale of a row, from 0.42 at the back to 0.84 in front. Rows lose a door as
              // they grow, 7, 6, 5 and then 4, so the wider doors still fit across the sheet.
              const u = 0.42 + r * 0.14;
              // A door is placed by its left edge, so half its width, 100 × u, comes off the
              // middle of its share of the row. In the back row the first share is 142.9 wide, and
              // its door starts at 71.4 - 42 = 29.4. Odd doors stand 26 lower, to break the line.
              const [x, foot] = [(i + 0.5) * (1000 / (7 - r)) - 100 * u, 330 + r * 170 + (i % 2) * 26];
              // Steps of 3 through seven colours touch each one once before any returns, so no row
              // repeats a colour. The back row runs 0, 3, 6, 2, 5, 1, 4. With a list of another
              // length the 7 must change too.
              const colour = colours[(i * 3 + r) % 7]!;
              // The shadow is painted before its door. Arch and kind turn on i + r with remainders
              // of 2 and 3, so neighbours differ in both. The const list keeps the three kinds as
              // exact words for the type checker.
              return (
                fill(circle(x + 100 * u, foot, 130 * u, 15 * u), INK) +
                door(x, foot, 200 * u, 420 * u, colour, {
                  arch: (i + r) % 2 === 0,
                  kind: (['panels', 'planks', 'glass'] as const)[(i + r) % 3]!,
                  frame: shade(colour, 0.4),
                })
              );
            }),
          ),
          // Two and a bit, and a small drawing of a fish.
          rect(300, 640, 400, 870, '#2E5A40') + rect(336, 676, 328, 834, '#FFE2A0'),
          rect(336, 1300, 328, 210, '#E8B878') +
            rect(430, 1180, 140, 14, '#8A5A4A') +
            [444, 546].map(x => rect(x, 1194, 10, 110, '#8A5A4A')).join(''),
          times(4, i => fill(circle(446 + i * 36, 1174, 15, 5), '#FFFFFF')),
          area('336 676,336 1510,180 1620,180 600', '#4E9A5E') +
            area('318 720,318 1000,200 1020,200 690', '#3E8450') +
            area('318 1060,318 1420,200 1500,200 1080', '#3E8450') +
            fill(circle(206, 1070, 13), GOLD),
          times(6, i => line(`M676 ${1420 - i * 104}H${694}`, MOON, 6)) +
            times(6, i => writing(`${i + 2}`, 726, 1420 - i * 104, 26, MOON, 6)),
          thing('fish', 770, 1424, 26, { colour: GOLD }),
          fill(circle(500, 1540, 330, 26), INK, { opacity: 0.5 }),
        ],
        {
          dark: [gloom('foot', 280, 0.35)],
          light: [shaft('336 1510,664 1510,820 1778,240 1778', '#FFE2A0', 0.6, 0.1), shine(500, 1000, 330, GOLD, 0.3)],
        },
      );
    },
    // The same wall by day: everybody looks as if nothing had been, and it smells of polish.
    noon: () =>
      plate(
        [
          ...gallery(['#EADCE4', '#E2D0DC', '#A87A86', '#8A5E6E', '#B88A94']),
          rect(0, 1200, 1000, 580, '#D8AE8A'),
          times(7, i => line(`M${i * 166} 1200L${(i - 3) * 300 + 500} 1778`, '#C0946E', 6)),
          fill('M120 1560C200 1500 420 1510 470 1560C520 1620 300 1660 200 1640C120 1630 80 1600 120 1560Z', '#F4E2CC'),
          thing('bucket', 790, 1500, 240, { colour: '#5A8AB8' }),
          line('M420 1600L690 760', '#8A5A3A', 20) +
            fill('M360 1640C370 1580 400 1570 440 1580C490 1600 500 1640 480 1660Z', '#FFFFFF'),
        ],
        { dark: [gloom('foot', 360, 0.25)], light: [shaft('0 60,260 0,1000 1000,760 1300', '#FFF6D8', 0.5, 0.1)] },
      ),
    // The dormitory. You go up, and look. You are in the bed.
    storm: () => {
      const quilts = ['#A8485A', '#3E8A8A', '#D8A23A', '#5A6AB8', '#8A4A9A', '#D87A4A'];
      // The bright shape is the last layer and lies across beds and boards alike at 0.75, so they
      // still show through it. Moved earlier, it would be hidden by the beds.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#3A2A66'),
          times(19, i => rect(0, i * 96, 1000, 5, '#30225A')),
          times(15, i => {
            // Three beds to a row, five rows. Number 4 lies at 176 + 324 = 500 and 60 + 360 = 420.
            const [x, y] = [176 + (i % 3) * 324, 60 + Math.floor(i / 3) * 360];
            // This changes the hair and the quilt and nothing else. Beds 2, 7 and 12 have no head
            // on the pillow, so if the number were moved to one of them the quilt alone would
            // tell.
            const isYours = i === 4;
            // Hair goes by i % 3, which is also the column, so sleepers one above another match,
            // and yours breaks the middle column. The quilt's upper edge dips to y + 112 at its
            // centre, just under the chin at y + 108, so the face stays uncovered.
            return (
              rect(x - 120, y, 240, 320, '#1E1244', 16) +
              rect(x - 106, y + 12, 212, 296, '#C8B8E0', 12) +
              rect(x - 76, y + 26, 152, 66, MOON, 22) +
              (i % 5 === 2
                ? fill(circle(x, y + 58, 46, 22), '#D2C6E4')
                : fill(circle(x, y + 70, 34, 38), '#F0CBB8') +
                  fill(
                    `M${x - 38} ${y + 66}C${x - 42} ${y + 12} ${x + 42} ${y + 12} ${x + 38} ${y + 66}Q${x} ${y + 34} ${x - 38} ${y + 66}Z`,
                    isYours ? '#C8502E' : ['#2A1840', '#8A5A3A', '#E8C27A'][i % 3]!,
                  ) +
                  [-13, 13].map(dx => line(`M${x + dx - 7} ${y + 76}q7 6 14 0`, INK, 4)).join('')) +
              fill(
                `M${x - 110} ${y + 128}Q${x} ${y + 96} ${x + 110} ${y + 128}V${y + 312}H${x - 110}Z`,
                isYours ? GOLD : shade(quilts[i % 6]!, 0.12),
              ) +
              times(2, k => rect(x - 110, y + 180 + k * 62, 220, 10, MOON, 0, { opacity: 0.35 }))
            );
          }),
          // The window, for as long as it is bright.
          fill(
            'M1020 -20H840L470 570L640 610L260 1120L410 1160L20 1660L570 1070L420 1030L800 500L640 460Z',
            '#FFFBE0',
            { opacity: 0.75 },
          ),
        ],
        { dark: [gloom('foot', 360, 0.45), gloom('left', 120, 0.25), gloom('right', 120, 0.25)] },
      );
    },
    ...onTheMoor,
  },
};
