/*
 * Gathers the views of one story place into a single record, along with the settings for its
 * drawing manner. Some views are built here, a corridor, a refectory and a picture gallery, and
 * others come from the sibling files. The corridor and the gallery share one routine that paints
 * six sitters, so a change to a sitter shows in both. Views receive progress values and hand back
 * a drawing without storing anything, and motion comes from `seconds` scaled by an action's
 * progress, so an idle action leaves its part still.
 */
import { shade } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { gradientFillBetween, group, place, stop } from '../lib/svg';
import { drawDormitory } from './hollin-moor-beds';
import { drawRowsOfDoors } from './hollin-moor-doors';
import { drawOpenDrawer } from './hollin-moor-drawer';
import { GOLD, INK, moorPlaces } from './hollin-moor-outside';
import { drawOnTheStairs } from './hollin-moor-stairs';
import type { StoryPlaces } from './kit';
import { createRoomCorner } from './kit/corner';
import { drawCorridor } from './kit/corridor';
import { shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
} from './kit/placeDrawing';

/**
 * Paints one bust around its own origin for the caller to place and clip. `i` must be a whole
 * number from 0 to 5, since it indexes six-entry lists whose `!` silences the compiler without
 * checking anything.
 */
const sitter = (i: number, isNight: boolean, { talk = 0, shut = 0, look = 0, seconds = 0 }: MovementProgress = {}) => {
  // The slow sine, cut off below 0, gives a sitter about 1.4 seconds of speech and then as long a
  // silence; the fast one works the mouth within it. The i terms keep the sitters from talking in
  // unison.
  const says = talk * Math.max(0, Math.sin(seconds * 2.2 + i * 2.1)) * Math.abs(Math.sin(seconds * 11 + i));
  // Sideways glance in drawing units: `look` alone gives 9, and talking adds a drift of up to 9
  // either way.
  const aside = (talk * Math.sin(seconds * 1.1 + i * 1.9) + look) * 9;
  const hair = ['#2A1840', '#C8705A', '#D8D0DC', '#6A4A3A', '#E8C27A', '#4A3A6A'][i]!;
  const coat = ['#A8485A', '#3E8A8A', '#8A5AA0', '#D8A23A', '#5A6AB8', '#C8607A'][i]!;
  const locks = [
    'M-52 30V-30C-52 -96 52 -96 52 -30V30Z',
    'M-50 -10C-60 -90 60 -90 50 -10L64 60H-64Z',
    'M-46 0C-56 -70 -20 -80 0 -70C30 -84 56 -60 46 0Z',
    'M-50 -10C-56 -80 56 -80 50 -10ZM-24 -84a24 24 0 1 1 48 0Z',
    'M-50 10C-90 0 -80 -60 -50 -60C-40 -100 40 -100 50 -60C80 -60 90 0 50 10Z',
    'M-48 4C-60 -90 60 -90 48 4Z',
  ][i]!;
  // Odd sitters wear round glasses. The mouth is open above 0.05 and reaches a half-height of 15;
  // otherwise it is a line whose bend depends on i % 3, turning down slightly for 0 and up for 1
  // and 2. Closed eyes keep a tenth of their height, so they stay visible as slits.
  const face =
    fill(circle(0, 0, 44, 54), '#F0CBB8') +
    fill(`M-48 -16C-52 -84 52 -84 48 -16C20 -40 -20 -40 -48 -16Z`, hair) +
    [-17, 17].map(x => fill(circle(x + aside, 0, 5.5, 5.5 * (1 - 0.9 * shut)), INK)).join('') +
    (i % 2
      ? drawLine('M-34 0a16 16 0 1 0 32 0a16 16 0 1 0 -32 0M2 0a16 16 0 1 0 32 0a16 16 0 1 0 -32 0', INK, 3)
      : '') +
    (says > 0.05
      ? fill(circle(aside * 0.5, 29, 13, 2 + 13 * says), '#8A2E44')
      : drawLine(`M-14 ${28 - (i % 3) * 3}Q0 ${i % 3 ? 36 : 24} 14 ${28 - (i % 3) * 3}`, '#A8485A', 5));
  // With `isNight` true the head is filled in hair colour and the face is left out, so the sitter
  // appears from behind. Otherwise the hair goes down first and the face over it.
  return (
    fill('M-90 140C-90 70 -40 50 0 50C40 50 90 70 90 140Z', coat) +
    rect(-17, 30, 34, 34, '#D8A898') +
    (isNight ? fill(circle(0, -8, 48, 56), hair) + fill(locks, hair) : fill(locks, shade(hair, 0.2)) + face)
  );
};

const portraits = (now: MovementProgress) =>
  markMovablePart(
    'lady painting portrait picture woman people person teacher face frame they hero',
    drawRepeatedly(6, i => {
      // Two rows of three, centred on x 186, 500 and 814 and y 380 and 730.
      const [x, y] = [186 + (i % 3) * 314, 380 + Math.floor(i / 3) * 350];
      // The cord is drawn outside the placed group, so it stays upright while the frame tilts. The
      // clip keeps a sitter, who rocks by up to 6 degrees when talking, inside the picture
      // opening.
      return (
        drawLine(`M${x - 60} ${y - 150}L${x} ${y - 214}L${x + 60} ${y - 150}`, GOLD, 4) +
        place(
          rect(-120, -158, 240, 316, '#B8843E', 14) +
            rect(-104, -142, 208, 284, '#8AA8B8') +
            group(
              { clip: box(-104, -142, 208, 284) },
              shiftAroundPoint(
                0,
                100,
                { turn: (now.talk ?? 0) * 6 * Math.sin((now.seconds ?? 0) * 1.7 + i) },
                sitter(i, false, now),
              ),
            ) +
            rect(-40, 150, 80, 22, GOLD, 4),
          { x, y, turn: [2, 0, -2, -1, 2, 0][i] },
        )
      );
    }),
    {
      does: {
        talk: 'talk speak chat whisper sing laugh argu gossip mov wak com discuss say danc',
        look: 'look turn watch follow star',
      },
      keeps: { shut: 'blink wink clos' },
    },
  );

/**
 * Returns a list of layers, not one string, so the caller must spread it. The five colours go by
 * position and are all strings, so the compiler would not notice two being swapped.
 */
const gallery = (
  [paper, stripe, wood, rail, panel]: readonly [string, string, string, string, string],
  now: MovementProgress,
) => [
  rect(0, 0, 1000, 1200, paper),
  drawRepeatedly(9, i => rect(i * 124, 0, 62, 1000, stripe)),
  portraits(now),
  rect(0, 960, 1000, 240, wood) + rect(0, 950, 1000, 22, rail),
  drawRepeatedly(6, i => rect(30 + i * 166, 1000, 130, 160, panel)),
];

/**
 * The spread at the end of `views` adds mist, night and snow. Coming last, it would replace an
 * earlier view of the same name; at present no names clash.
 */
export const hollinMoorPlaces: StoryPlaces = {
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
    '': ({ ring = 0, come = 0, ...now } = {}) => {
      // The lengths below rely on these numbers: the carpet is 860 wide to match twice `half`, and
      // the floor and wall strips end at 2500 to match `long`.
      const hall = drawCorridor({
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
      // Builds one wall as a flat strip, which `hall.beside` then fits to a side. Sitters turn
      // round as `face` passes 0.3 + ((i * 0.37) % 0.6): frame 0 at 0.3, frame 5 at 0.35, frame 1
      // at 0.67 and frame 3 last at 0.81. Starting the right wall from 3 puts different sitters
      // opposite each other, though both walls turn in the same order.
      const side = (from: number) =>
        rect(-500, -330, 3000, 330, '#2E1C62') +
        rect(-500, -346, 3000, 18, '#8A66C8') +
        drawRepeatedly(6, i => {
          // Frames stand 420 apart; the last lamp lies at 2140 + 329 = 2469, just inside the 2500
          // length.
          const u = 40 + i * 420;
          return (
            place(
              rect(-150, -190, 300, 380, GOLD, 8) +
                rect(-128, -168, 256, 336, '#6A52B0') +
                group(
                  { clip: box(-128, -168, 256, 336) },
                  place(sitter((i + from) % 6, (now.face ?? 0) < 0.3 + ((i * 0.37) % 0.6), now), {
                    y: 30,
                    scale: 1.22,
                  }),
                ),
              { x: u + 120, y: -640 },
            ) +
            rect(u + 322, -640, 14, 90, GOLD) +
            fill(
              `M${u + 329} -760C${u + 360} -700 ${u + 350} -650 ${u + 329} -650C${u + 308} -650 ${u + 298} -700 ${u + 329} -760Z`,
              '#FFE9A0',
            )
          );
        });
      // Two opposite corners of the far doorway, projected at full depth. The opening, the figure
      // and the light on the floor are all placed from them, so they stay joined if the corridor's
      // shape changes.
      const [left, top] = hall.at(-230, 900, 2500);
      const [right, foot] = hall.at(230, 0, 2500);
      // The figure grows about its feet to 5.6 times its size while sliding 620 down, which reads
      // as walking closer. Its sway depends on `come` and not on the clock, so it stops when the
      // approach stops. The floor light is painted after the figure and so tints it. The bell
      // swings by up to 24 degrees about a point above the picture's top edge.
      return createPlaceDrawing(
        [
          hall.shell,
          hall.lying(
            rect(-430, -480, 860, 2980, '#2E1A60') +
              drawRepeatedly(14, i => (i % 2 ? rect(-430, -480 + i * 215, 860, 215, '#35206C') : '')) +
              rect(-190, -480, 380, 2980, '#C8385E') +
              rect(-170, -480, 16, 2980, GOLD) +
              rect(154, -480, 16, 2980, GOLD),
          ),
          markMovablePart(
            'painting portrait picture people face lady teacher frame',
            hall.beside(-1, side(0)) + hall.beside(1, side(3)),
            {
              does: { face: 'turn look wak star follow watch mov', talk: 'talk speak whisper laugh sing' },
            },
          ),
          hall.end('#3A2480'),
          fill(
            `M${left} ${foot}V${top + 30}Q${(left + right) / 2} ${top - 50} ${right} ${top + 30}V${foot}Z`,
            '#FFD98A',
          ),
          markMovablePart(
            'woman lady teacher figure person ghost hero',
            shiftAroundPoint(
              (left + right) / 2,
              foot,
              { size: 1 + come * 4.6, y: come * 620, x: 14 * come * Math.sin(come * 34) },
              place(
                fill('M-34 0L-22 -96Q0 -118 22 -96L34 0Z', come > 0 ? '#1A0C38' : '#3A2070') +
                  fill(circle(0, -132, 16, 19) + circle(0, -155, 9), come > 0 ? '#1A0C38' : '#3A2070') +
                  fill('M-6 -84L40 -96L44 -70L0 -58Z', '#FFF8E4'),
                { x: (left + right) / 2, y: foot, scale: 1.12 },
              ),
            ),
            { does: { come: 'com walk approach run float mov step glid' } },
          ),
          fill(
            `M${left} ${foot}H${right}L760 1790H240Z`,
            gradientFillBetween([stop(0, '#FFD98A', 0.75), stop(1, '#FFD98A', 0)], 0, foot, 0, 1500),
          ),
          markMovablePart(
            'bell',
            shiftAroundPoint(
              500,
              -20,
              { turn: 24 * ring * Math.sin((now.seconds ?? 0) * 6) },
              drawLine('M500 -20V96', INK, 9) +
                place(
                  fill('M-110 170C-80 130 -90 0 0 0C90 0 80 130 110 170Z', GOLD) +
                    rect(-124, 164, 248, 24, '#E8A24A', 12) +
                    fill('M-30 186H30V230C30 270 -30 270 -30 230Z', '#E8607A') +
                    drawLine('M0 192V230', '#B83A5E', 6),
                  { x: 500, y: 70, scale: 0.7, turn: -9 },
                ),
            ),
            { does: { ring: 'ring swing toll chim mov strik' } },
          ),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.45),
            drawEdgeShadow('left', 120, 0.3),
            drawEdgeShadow('right', 120, 0.3),
          ],
          light: [drawShine(500, 440, 420, '#FFD890', 0.6)],
        },
      );
    },
    close: drawOpenDrawer,
    dawn: ({ dance = 0, seconds = 0 } = {}) => {
      const refectory = createRoomCorner({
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
      // The table at 430 is built before the one at 90, so the second, with its cups, is painted
      // over the first where they meet.
      return createPlaceDrawing(
        [
          refectory.drawing(
            drawRepeatedly(6, i => {
              // Windows are 130 wide and 190 apart, leaving 60 of wall between them.
              const x = 60 + i * 190;
              return (
                fill(`M${x} -200V-480Q${x + 10} -580 ${x + 65} -640Q${x + 120} -580 ${x + 130} -480V-200Z`, '#FFD8A8') +
                fill(`M${x} -200V-290Q${x + 60} -330 ${x + 130} -280V-200Z`, '#8A6A9A') +
                rect(x + 61, -640, 8, 440, '#5E3E62') +
                rect(x, -400, 130, 8, '#5E3E62')
              );
            }),
          ),
          markMovablePart(
            'cup mug cocoa coffee tea table',
            [430, 90]
              .map(
                a =>
                  refectory.block(a, 60, 130, 1030, 14, '#A86A5A', 110) +
                  refectory.block(a, 1040, 120, 14, 110, '#5E343E') +
                  drawRepeatedly(15, i => {
                    // Cups alternate between two lines, 35 and 95 across a table 130 wide, and run
                    // from 90 to 1014 along it.
                    const [cupA, cupB] = [a + 35 + (i % 2) * 60, 90 + i * 66];
                    // 124 is the table's upper surface: the top is raised by 110 and is 14 thick.
                    // Changing either number means changing this one.
                    const [x, y] = refectory.at(cupA, cupB, 124);
                    // Cup size is the projected height of 168 - 124 = 44 units at that spot, times
                    // 1.2, so it follows the perspective. It uses `y` before the hop is
                    // subtracted, so a jumping cup keeps its size.
                    return drawStandingThing(
                      'cup',
                      x,
                      y - dance * 40 * Math.abs(Math.sin(seconds * 4 + i)),
                      (y - refectory.at(cupA, cupB, 168)[1]) * 1.2,
                      {
                        colour: ['#F6EAD8', '#C8A8D8', '#E8B45A'][i % 3]!,
                      },
                    );
                  }),
              )
              .join(''),
            { does: { dance: 'danc jump hop fly float mov shak rattl ris' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 700, 0.5), drawEdgeShadow('left', 200, 0.35), drawEdgeShadow('top', 160, 0.25)],
          light: [drawLightShaft('560 60,1000 0,640 1250,0 1050', '#FFE2B0', 0.5, 0.04)],
        },
      );
    },
    dusk: drawOnTheStairs,
    lamplight: drawRowsOfDoors,
    noon: ({ mop = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          ...gallery(['#EADCE4', '#E2D0DC', '#A87A86', '#8A5E6E', '#B88A94'], now),
          rect(0, 1200, 1000, 580, '#D8AE8A'),
          drawRepeatedly(7, i => drawLine(`M${i * 166} 1200L${(i - 3) * 300 + 500} 1778`, '#C0946E', 6)),
          fill('M120 1560C200 1500 420 1510 470 1560C520 1620 300 1660 200 1640C120 1630 80 1600 120 1560Z', '#F4E2CC'),
          drawPlacedThing('bucket', 790, 1500, 240, { colour: '#5A8AB8' }),
          markMovablePart(
            'mop broom',
            shiftAroundPoint(
              420,
              1640,
              { x: 120 * mop * Math.sin((now.seconds ?? 0) * 4), turn: 8 * mop * Math.cos((now.seconds ?? 0) * 4) },
              drawLine('M420 1600L690 760', '#8A5A3A', 20) +
                fill('M360 1640C370 1580 400 1570 440 1580C490 1600 500 1640 480 1660Z', '#FFFFFF'),
            ),
            { does: { mop: 'mop sweep clean wip mov danc scrub wash swing' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 360, 0.25)],
          light: [drawLightShaft('0 60,260 0,1000 1000,760 1300', '#FFF6D8', 0.5, 0.1)],
        },
      ),
    storm: drawDormitory,
    ...moorPlaces,
  },
};
