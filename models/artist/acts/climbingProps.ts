/*
 * Supplies the SVG drawings of things people climb, hang from or stand on, with numbers for
 * placing them. The layers treat the scale k in different ways: some ignore it, some multiply by
 * it, and some only ask whether it is below 1 and then use one fixed smaller size. Where `high`
 * depends on k, it has to follow the rule of its own drawing. Units are those of the other props:
 * y 0 is the ground, negative y goes up, and 1000 units correspond to 1 in `high`.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import type { ActionProp } from './tools';

/**
 * Checked with `satisfies`, so each entry keeps its own precise type: `mast.behind` takes no
 * argument, while `trunk.before` needs k.
 */
export const climbingProps = {
  mast: {
    // The cross ropes get 76 units shorter at both ends for each 260 they go up, the same slope as
    // the left shroud, which moves 437 sideways in 1500. So the lowest runs from -270 to 484 and
    // the highest from 34 to 180. New ends for the shrouds need new steps here.
    behind: () =>
      inkedBox(70, -1560, 74, 1570, '#9A6238') +
      inkLine('M107 -1500L-330 0M107 -1500L560 0', '#D8C8A8', 10) +
      repeatDrawing(5, i => inkLine(`M${-270 + i * 76} ${-200 - i * 260}H${484 - i * 76}`, '#D8C8A8', 8)) +
      inkedShape('M-220 -1440H440V-1400H-220Z', '#8A5A34'),
    reach: 480,
    // The mast ends at 1560 units for every k, since the drawing isn't scaled.
    high: () => 1.56,
  },
  ladder: {
    hands: [
      [-70, -1000],
      [76, -880],
    ],
    // The rungs are 130 apart from -110 to -1410. The hand points at -1000 and -880 lie just below
    // the rungs at -1020 and -890, so other spacing needs other hands.
    behind: () =>
      inkedTube('M-72 20L-70 -1520M78 20L76 -1520', '#B87A42', 17) +
      repeatDrawing(11, i => inkedTube(`M-70 ${-110 - i * 130}H76`, '#B87A42', 13)),
    reach: 200,
    // The rails end at 1520 units, whatever k is.
    high: () => 1.52,
  },
  overhang: {
    // Scaling the whole rock would also move its foot. Instead the upper points are counted from
    // `top`, and the foot stays at y 60 in both sizes.
    behind: k => {
      // Only two heights exist, -860 for any k below 1 and -1310 otherwise.
      const top = k < 1 ? -300 - 560 : -300 - 1010;
      return (
        inkedShape(
          `M-1300 ${top - 130}L-420 ${top - 60}L-200 ${top - 30}H260L300 ${top + 20}L190 ${top + 74}L-230 ${top + 60}L-330 ${top + 300}L-420 ${top + 620}L-520 60H-1300Z`,
          '#8A8FA4',
        ) +
        flatShape(
          `M300 ${top + 20}L190 ${top + 74}L-230 ${top + 60}L-330 ${top + 300}L-420 ${top + 620}L-520 60H-700L-560 ${top + 500}L-430 ${top + 160}L-280 ${top + 20}Z`,
          '#6A7088',
        ) +
        inkLine(`M-900 ${top + 60}L-760 ${top + 260}M-700 ${top - 40}L-640 ${top + 90}`, '#5A6078', 9)
      );
    },
    reach: 340,
    // Uses the same test as `top`, so the two must change together.
    high: k => (k < 1 ? 0.94 : 1.4),
  },
  trunk: {
    hands: [undefined, [-26, -640]],
    // The crown of leaves comes last to hide the flat upper end of the trunk at -1180. The scale
    // is 0.68 for every k below 1, not k, and the hand point lies just right of the bark.
    before: k =>
      transformDrawing(
        inkedShape(
          'M-360 30C-300 -60 -312 -500 -330 -1180H-30C-50 -600 -40 -60 30 30C-60 6 -110 8 -150 34C-210 8 -290 6 -360 30Z',
          '#7A4E2E',
        ) +
          flatShape(
            'M-330 -1180H-250C-236 -700 -230 -300 -262 14C-300 10 -330 16 -360 30C-300 -60 -312 -500 -330 -1180Z',
            '#5A3620',
          ) +
          inkLine(
            'M-180 -1100C-160 -800 -190 -600 -160 -330M-100 -900C-90 -700 -110 -500 -90 -200M-210 -500V-180',
            '#5A3620',
            9,
          ) +
          inkedShape(
            'M-560 -1180C-620 -1330 -460 -1480 -330 -1430C-270 -1560 -40 -1560 20 -1440C160 -1470 250 -1320 170 -1200C80 -1090 -60 -1140 -110 -1110C-200 -1060 -280 -1090 -330 -1120C-420 -1080 -520 -1100 -560 -1180Z',
            '#5AA84A',
          ),
        0,
        0,
        k < 1 ? 0.68 : 1,
      ),
    reach: 200,
    // 1.04 is 1.53 times the 0.68 of the drawing. A new scale there needs a new number here.
    high: k => (k < 1 ? 1.04 : 1.53),
  },
  jetty: {
    // The posts reach up to -170, inside the deck that spans -198 to -152, so the deck has to be
    // painted after them.
    behind: k =>
      transformDrawing(
        inkedTube('M-520 40V-170M-210 44V-170M40 40V-170', '#6A4428', 30) +
          inkedBox(-760, -198, 876, 46, '#A8703E') +
          inkLine(
            'M-640 -196V-156M-500 -196V-156M-360 -196V-156M-220 -196V-156M-80 -196V-156M50 -196V-156',
            '#6A4428',
            6,
          ),
        0,
        0,
        k,
      ),
    // Every length is multiplied by k by hand, the line width included, which gives the same
    // result as scaling the group: at k 0.5 the widest ring has a radius of 84 and a line of 3.5.
    before: k =>
      repeatDrawing(
        3,
        i =>
          `<ellipse cx="${200 * k}" cy="${(4 + i * 5) * k}" rx="${(60 + i * 54) * k}" ry="${(9 + i * 8) * k}" fill="none" stroke="#FFFFFF" stroke-opacity="${0.9 - i * 0.25}" stroke-width="${7 * k}"/>`,
      ),
    reach: 320,
  },
  brink: {
    // Only the edge on the right follows k, while the rock goes on to x -900 in any size and its
    // foot stays at y 40.
    behind: k => {
      // The surface sinks more slowly than k: it is at -528 for k 1 and at -429 for k 0.5.
      const top = -330 - 198 * k;
      return (
        inkedShape(
          `M-900 40L-880 ${top + 30}L-420 ${top}H${96 * k}L${128 * k} ${top + 36}L${70 * k} ${top + 190}L${120 * k} ${top + 330}L${60 * k} 40Z`,
          '#8A8FA4',
        ) +
        flatShape(
          `M${96 * k} ${top}L${128 * k} ${top + 36}L${70 * k} ${top + 190}L${120 * k} ${top + 330}L${60 * k} 40H${-60 * k}L${-10 * k} ${top + 240}L${-70 * k} ${top + 110}L${-30 * k} ${top}Z`,
          '#6A7088',
        ) +
        inkLine(
          `M-700 ${top + 60}L-560 ${top + 120}L-600 ${top + 260}M-380 ${top + 90}L-300 ${top + 220}`,
          '#5A6078',
          9,
        )
      );
    },
    reach: 300,
  },
  graffiti: {
    // `evenodd` turns the inner outlines of the second and third letter into holes, through which
    // the cloud of paint behind them shows. The drips, dots and star follow so that they lie over
    // the paint.
    behind: k =>
      transformDrawing(
        flatShape(
          'M-560 -300C-600 -760 -380 -1060 -60 -1020C260 -1100 640 -900 600 -520C640 -240 380 -190 60 -230C-240 -170 -540 -160 -560 -300Z',
          '#2AB8C8',
        ) +
          [
            'M-500 -420C-520 -780 -300 -860 -200 -700L-290 -640C-350 -720 -410 -660 -400 -520C-390 -420 -320 -420 -300 -500H-350V-580H-200V-380C-300 -300 -470 -320 -500 -420Z',
            'M-150 -360L-60 -860H60L150 -360H50L30 -470H-30L-50 -360ZM-14 -560H14L0 -680Z',
            'M200 -360V-860H420C560 -840 560 -640 440 -600L540 -360H420L340 -570H300V-360ZM300 -770V-660H390C440 -670 440 -760 390 -770Z',
          ]
            .map(
              d =>
                `<path d="${d}" fill="#F2C23A" fill-rule="evenodd" stroke="#8A1F6A" stroke-width="26" stroke-linejoin="round"/>`,
            )
            .join('') +
          inkLine('M-470 -300L-460 -170M-90 -330L-84 -150M330 -330L336 -190', '#8A1F6A', 14) +
          inkedCircle(-560, -900, 46, '#E0408A', false) +
          inkedCircle(590, -820, 34, '#E0408A', false) +
          flatShape(
            'M520 -1060L548 -990L620 -984L566 -936L584 -864L520 -902L456 -864L474 -936L420 -984L492 -990Z',
            '#F4F0FA',
          ),
        0,
        0,
        k < 1 ? 0.8 : 1,
      ),
    reach: 420,
  },
  sill: {
    // The wall runs from -2400 to 900, so it continues above and below the person. The bricks
    // stand in eight rows of four, and the window is painted over them.
    behind: k =>
      transformDrawing(
        inkedBox(-440, -2400, 880, 3300, '#B8B0A8', 4) +
          repeatDrawing(32, i =>
            inkedBox(-424 + (i % 4) * 216, -2380 + Math.floor(i / 4) * 380, 190, 70, '#A8A098', 8),
          ) +
          inkedShape('M-250 -560V-1140C-250 -1420 250 -1420 250 -1140V-560Z', '#2A2438'),
        0,
        0,
        k,
      ),
    // Repeats the lower wall with the same left edge and width, so it joins the layer behind
    // without a seam and hides whatever is below the window. The sill comes last and covers the
    // joint at -560. Bricks after the first row shift 20 to the right.
    before: k =>
      transformDrawing(
        inkedBox(-440, -560, 880, 1460, '#B8B0A8', 4) +
          repeatDrawing(20, i =>
            inkedBox(-424 + (i % 4) * 216 + (i > 3 ? 20 : 0), -470 + Math.floor(i / 4) * 230, 180, 70, '#A8A098', 8),
          ) +
          inkedBox(-300, -600, 600, 52, '#E8E2D8'),
        0,
        0,
        k,
      ),
    reach: 440,
    // Much less than the 2400 units of the wall, so the wall isn't what sets this height.
    high: () => 1.5,
  },
  bough: {
    // Odd clumps of leaves sit 30 higher and are darker. Any k below 1 gives the scale 0.56.
    behind: k =>
      transformDrawing(
        inkedTube('M-420 -1150C-200 -1180 100 -1130 560 -1190', '#8A5A34', 34) +
          [-330, -190, 330, 480]
            .map((x, i) => inkedCircle(x, -1230 - (i % 2) * 30, 84, i % 2 ? '#5AA84A' : '#6ABF5A'))
            .join(''),
        0,
        0,
        k < 1 ? 0.56 : 1,
      ),
    reach: 520,
    // The highest leaves reach 1260 + 84 = 1344 units, and 0.56 times that is about 0.75.
    high: k => (k < 1 ? 0.75 : 1.34),
  },
  cord: {
    hands: [
      [26, -1010],
      [30, -860],
    ],
    // The rope passes within a few units of both hand points and isn't scaled, so the hands fit it
    // only while its path stays near x 26.
    behind: () =>
      inkLine('M26 -2400C20 -1600 34 -900 24 60', INK_COLOUR, 30) +
      inkLine('M26 -2400C20 -1600 34 -900 24 60', '#D8B48A', 17),
    reach: 260,
    // Independent of the rope, which goes up to 2400 units.
    high: () => 1.36,
  },
} satisfies Record<string, ActionProp>;
