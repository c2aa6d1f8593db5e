/*
 * Supplies the SVG drawings of doors, furniture and other large things beside, under or behind a
 * person, with numbers for placing them. Most layers are built at full size and then scaled by k
 * around the origin on the ground, so things keep standing on the floor. `high` gives the top of
 * the drawing in thousands of units, usually rounded up a little, and has to change when the top
 * does.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import type { ActionProp } from './tools';

/**
 * An `undefined` in `hands` keeps the position of the other hand in the pair: in `doorshut` only
 * the second entry has a point.
 */
export const doorAndFurnitureProps = {
  doorshut: {
    hands: [undefined, [322, -760]],
    // The leaf lies 38 units inside the frame on three sides. The ring is drawn as two circles of
    // the same radius, 24 wide in ink and 12 wide in gold, which leaves an outline of 6 inside and
    // outside.
    behind: k =>
      transformDrawing(
        inkedBox(296, -1250, 520, 1256, '#5A3A22') +
          inkedBox(334, -1212, 444, 1216, '#9A6238') +
          inkLine('M440 -1206V0M550 -1206V0M664 -1206V0', '#6A4428', 8) +
          inkedBox(334, -1030, 400, 46, '#3A4256') +
          inkedBox(334, -290, 400, 46, '#3A4256') +
          `<circle cx="382" cy="-560" r="34" fill="none" stroke="${INK_COLOUR}" stroke-width="24"/><circle cx="382" cy="-560" r="34" fill="none" stroke="#D9B45A" stroke-width="12"/>`,
        0,
        0,
        k,
      ),
    reach: 820,
    // The frame is 1250 units high, so 1.26 just clears it.
    high: k => 1.26 * k,
  },
  doorajar: {
    hands: [undefined, [350, -566]],
    // The light comes first and the open leaf over it. The hinge side at x 794 matches the
    // opening, from -1214 to 4, while the free side at 340 is taller, from -1290 to 76, so the
    // door seems to swing towards the viewer. The seams between the boards lengthen in the same
    // way, and the knob is level with the hand point.
    behind: k =>
      transformDrawing(
        inkedBox(330, -1250, 500, 1256, '#5A3A22') +
          flatShape('M366 -1214H794V4H366Z', '#FFE0A0') +
          flatShape('M366 4H794L900 60H300Z', '#FFE8B8') +
          inkedShape('M794 -1214L340 -1290V76L794 4Z', '#9A6238') +
          inkLine('M450 -1266V56M566 -1248V40M680 -1230V22', '#6A4428', 8) +
          inkedCircle(372, -566, 21, '#D9B45A'),
        0,
        0,
        k,
      ),
    reach: 840,
    // Follows the free side of the leaf at 1290, which is higher than the frame.
    high: k => 1.3 * k,
  },
  keyhole: {
    hands: [
      [300, -470],
      [330, -452],
    ],
    // The keyhole is a circle and a wedge that overlap from -474 to -463, so they read as one dark
    // shape.
    behind: k =>
      transformDrawing(
        inkedBox(296, -1250, 520, 1256, '#5A3A22') +
          inkedBox(334, -1212, 444, 1216, '#7A5234') +
          inkLine('M440 -1206V0M550 -1206V0M664 -1206V0', '#4A2E1C', 8) +
          inkedBox(334, -1030, 400, 46, '#3A4256') +
          inkedBox(334, -250, 400, 46, '#3A4256') +
          inkedBox(344, -540, 84, 150, '#D9B45A') +
          inkedCircle(386, -478, 15, INK_COLOUR, false) +
          flatShape('M378 -474H394L402 -426H370Z', INK_COLOUR),
        0,
        0,
        k,
      ),
    // The key runs from near the second hand point to 384 -474, inside the keyhole. It must move
    // with the plate, although it is in the other layer.
    before: k =>
      transformDrawing(
        inkLine('M330 -456L384 -474', INK_COLOUR, 13) + inkLine('M330 -456L384 -474', '#D8DEE8', 6),
        0,
        0,
        k,
      ),
    reach: 820,
    // The same frame height as in `doorshut`, 1250 units.
    high: k => 1.26 * k,
  },
  lookingglass: {
    // The frame is a full ellipse with the glass painted over it, which leaves a rim of 36 at the
    // sides and 38 at the top. It also hides the upper ends of the legs at -260.
    behind: k =>
      transformDrawing(
        inkedTube('M330 0L430 -260M690 0L590 -260', '#A8703E', 22) +
          `<ellipse cx="510" cy="-680" rx="236" ry="500" fill="#D9B45A" stroke="${INK_COLOUR}" stroke-width="8"/>` +
          `<ellipse cx="510" cy="-680" rx="200" ry="462" fill="#CFE2F0"/>`,
        0,
        0,
        k < 1 ? 0.78 : 1,
      ),
    reach: 760,
    // The top is at 680 + 500 = 1180 units, and 0.78 times that is 920.
    high: k => (k < 1 ? 0.92 : 1.19),
  },
  bedabove: {
    // Ignores k, so the bed has one size. The blanket hangs over the frame down to about -320, and
    // the pillow is painted last to lie on top.
    before: () =>
      inkedShape('M-760 0V-620C-760 -660 -700 -660 -700 -620V0Z', '#8A5A34') +
      inkedShape('M640 0V-500C640 -530 700 -530 700 -500V0Z', '#8A5A34') +
      inkedBox(-716, -420, 1380, 60, '#A8703E') +
      inkedShape('M-700 -420V-500C-500 -540 400 -540 646 -480V-420Z', '#F4F0E8') +
      inkedShape(
        'M-360 -410V-520C-200 -560 420 -560 650 -490V-330C560 -300 480 -350 380 -320C240 -290 100 -350 -40 -320C-160 -300 -280 -340 -360 -310Z',
        '#5A7AC8',
      ) +
      inkedShape('M-690 -500C-690 -580 -430 -590 -410 -510C-420 -480 -680 -470 -690 -500Z', '#FFFFFF'),
    reach: 720,
    // The taller bedpost ends at about 650 units.
    high: () => 0.68,
  },
  mapboard: {
    hands: [undefined, [356, -740]],
    // The paper is inset by 24 on every side: 600 - 48 gives its width of 552. The dashed route
    // ends at 690 -660, in the middle of the cross, so both move together.
    behind: k =>
      transformDrawing(
        inkedTube('M400 0L470 -1060M880 0L810 -1060', '#9A6238', 14) +
          inkedBox(340, -1020, 600, 560, '#8A5A34') +
          inkedBox(364, -996, 552, 512, '#F0DCAC') +
          flatShape(
            'M390 -700C420 -840 520 -900 600 -860C700 -900 760 -840 740 -740C800 -700 780 -600 700 -590C640 -520 520 -540 480 -590C420 -600 380 -640 390 -700Z',
            '#A8C88A',
          ) +
          flatShape('M800 -930C850 -950 890 -910 880 -870C850 -850 800 -870 800 -930Z', '#A8C88A') +
          `<path d="M430 -760C500 -700 520 -800 600 -740C640 -700 640 -640 690 -660" fill="none" stroke="#C8342E" stroke-width="11" stroke-dasharray="24 18"/>` +
          inkLine('M670 -690L720 -630M720 -690L670 -630', '#C8342E', 15) +
          inkLine('M420 -540H560M420 -516H520', '#8A6A44', 7),
        0,
        0,
        k,
      ),
    reach: 960,
    // The legs reach 1060 units, higher than the board.
    high: k => 1.08 * k,
  },
  washline: {
    // The pairs mix text and numbers, so TypeScript gives both members the type `string | number`,
    // and `Number` and `String` narrow them again. Every garment is drawn around its x: at 300 the
    // shoulders go from 240 to 360 and the sleeves from 210 to 390.
    behind: k =>
      transformDrawing(
        inkedTube('M-420 0V-1090M800 0V-1090', '#8A5A34', 16) +
          inkLine('M-420 -1070C0 -1000 400 -1000 800 -1070', '#F4F0FA', 8) +
          [
            ['#E0503A', 300],
            ['#F4F0FA', 470],
            ['#4A8AC8', 640],
            ['#F2C23A', -300],
          ]
            .map(([c, x]) =>
              inkedShape(
                `M${Number(x) - 60} -1030L${Number(x) + 60} -1030L${Number(x) + 90} -960L${Number(x) + 52} -950V-790H${Number(x) - 52}V-950L${Number(x) - 90} -960Z`,
                String(c),
              ),
            )
            .join(''),
        0,
        0,
        k,
      ),
    held: inkedShape('M-70 -6L70 -14L60 150H-54Z', '#9AD8B0'),
    reach: 820,
    // The posts are 1090 units high.
    high: k => 1.1 * k,
  },
  mat: { behind: () => inkedShape('M-560 -20L-500 -60H640L700 -20L640 12H-520Z', '#4A8AC8'), reach: 640 },
} satisfies Record<string, ActionProp>;
