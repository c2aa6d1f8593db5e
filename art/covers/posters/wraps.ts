/*
 * Draws the outer layers a portrait figure can wear, as SVG text built from fixed and measured
 * paths. Every entry has a `before` painter and some add a `behind` one; each takes what is worn
 * and returns finished markup without keeping state. Within a painter the pieces are joined in
 * paint order, so later strings cover earlier ones, and the torso comes first wherever one is
 * drawn. Cloth that runs down to the hem ends at the shared PORTRAIT_HEM_Y.
 */
import { clipToPath, drawDot, strokedPath } from '../../heads/visage/lines';
import { deepenColour, mix } from '../../lib/colour';
import { type Point, smooth } from '../../lib/path';
import {
  drawCloth,
  drawClothOnBothSides,
  drawClothOnTorso,
  PORTRAIT_HEM_Y,
  type PortraitGarment,
  WHITE_CLOTH_COLOUR,
} from './clothDrawing';

/**
 * `satisfies` checks each entry against PortraitGarment but keeps the exact key names in the type.
 * An annotation with the same Record would widen the keys to plain strings.
 */
export const outerGarmentDrawings = {
  muffler: {
    // The hanging end goes first, then the lower wrap, then the upper one, so each wrap hides the
    // top of what lies below it.
    before: ({ trim }) =>
      drawCloth('M560 930L760 900L850 1500L640 1540Z', trim, 'M560 930L650 900L720 1600H560Z') +
      drawCloth(
        'M236 800C190 860 190 960 270 1010C420 1090 620 1080 760 1000C820 950 820 850 770 790C660 880 350 880 236 800Z',
        trim,
        'M0 700H330C350 860 330 960 420 1100H0ZM330 980C480 1010 640 990 790 880L800 1010L640 1100H400Z',
      ) +
      drawCloth(
        'M250 776C220 830 240 890 300 920C440 970 600 960 730 900C780 870 790 810 756 764C640 850 370 850 250 776Z',
        trim,
        'M0 700H300C310 800 300 880 380 1000H0Z',
      ),
  },
  fur: {
    behind: ({ trim }) =>
      drawCloth(
        smooth([
          [120, 1000],
          [70, 800],
          [170, 690, 0],
          [240, 640],
          [330, 700, 0],
          [500, 640],
          [670, 700, 0],
          [760, 640],
          [830, 690, 0],
          [930, 800],
          [880, 1000],
        ]),
        trim,
        'M0 0H1000V2000H0Z',
      ),
    before: worn => {
      // Puts eight tufts on an ellipse around (500, 900). The valleys are pulled in by 0.13, so
      // the bottom middle point, a valley, lies at 900 + 250 * 0.87 = 1117.5.
      const d = tufts(560, 250, 900, 8, 0.13);
      return drawClothOnTorso(worn) + drawCloth(d, worn.trim, `M-300 700H210C260 900 330 1010 520 1090L500 1300H-300Z`);
    },
  },
  ruff: {
    before: worn => {
      // 44 steps go once round the ellipse and the 45th point repeats the first. The step count
      // must stay even, because the radius alternates between 0.88 and 1 and both ends need the
      // same one to meet.
      const ring = Array.from({ length: 45 }, (_, i) => {
        const turn = (i / 44) * Math.PI * 2;
        const far = i % 2 ? 1 : 0.88;
        return `${(500 + Math.cos(turn) * 430 * far).toFixed()} ${(900 + Math.sin(turn) * 132 * far).toFixed()}`;
      });
      const d = `M${ring.join('L')}Z`;
      // The half-step offset centres the folds on the lower half of the ellipse, since SVG y
      // points down. The middle one, i = 10, runs straight down from (500, 930) to (500, 1018).
      const folds = Array.from({ length: 21 }, (_, i) => {
        const turn = ((i + 0.5) / 21) * Math.PI;
        return `M${500 + Math.cos(turn) * 150} ${890 + Math.sin(turn) * 40}L${500 + Math.cos(turn) * 390} ${900 + Math.sin(turn) * 118}`;
      }).join('');
      // Folds reach up to 390 sideways while the ring's valleys stop at 430 * 0.88 = 378, so the
      // strokes are clipped to the ring.
      return (
        drawClothOnTorso(worn) +
        drawCloth(d, WHITE_CLOTH_COLOUR, 'M0 760H260C270 860 360 960 540 990V1200H0Z') +
        clipToPath(d, strokedPath(folds, '#C9C2D2', 9))
      );
    },
  },
  upturned: {
    behind: worn =>
      drawCloth(
        'M210 1000C160 880 190 740 250 690C400 640 600 640 750 690C810 740 840 880 790 1000Z',
        deepenColour(worn.colour, 0.3),
        'M0 0H1000V2000H0Z',
      ),
    before: worn => {
      const { colour, trim } = worn;
      // The two coat pieces share the corners (120, 1010), (300, 1130) and (500, 1420). Move a
      // corner in both paths, or a gap opens between them.
      return (
        drawClothOnTorso(worn, trim, 960) +
        drawClothOnBothSides(
          'M232 700C170 780 130 900 120 1010L300 1130L500 1420L470 1120C380 1020 300 880 232 700Z',
          colour,
          'M0 600H230C250 860 330 1020 420 1200L500 1500H0Z',
        ) +
        drawClothOnBothSides(
          `M120 1010C-40 1040 -200 1080 -260 1300V${PORTRAIT_HEM_Y}H480L500 1420L300 1130Z`,
          colour,
          `M-900 900H60C160 1100 190 1400 240 ${PORTRAIT_HEM_Y}H-900Z`,
        )
      );
    },
  },
  cloak: {
    before: worn => {
      const { colour, trim } = worn;
      // The dot must come last: it covers the point (500, 1010) where the two front halves meet.
      return (
        drawClothOnTorso(worn, deepenColour(colour, 0.3)) +
        drawClothOnBothSides(
          `M330 810C250 860 60 950 -60 1080C-220 1260 -240 1700 -260 ${PORTRAIT_HEM_Y}H360C340 1700 400 1240 500 1010C430 980 360 910 330 810Z`,
          colour,
          `M-900 900H60C130 1200 150 1700 170 ${PORTRAIT_HEM_Y}H-900ZM330 810L470 1000L390 1300L300 1100Z`,
        ) +
        drawDot(500, 1016, 46, trim)
      );
    },
  },
  standing: {
    // The larger shape goes down first and the inset one on top, which leaves a rim of `colour`
    // around the `trim`.
    behind: ({ colour, trim }) =>
      drawCloth(
        'M320 980C160 860 -20 620 -70 330C60 420 190 520 300 640L700 640C810 520 940 420 1070 330C1020 620 840 860 680 980Z',
        colour,
        'M-200 0H500V2000H-200Z',
      ) +
      drawCloth(
        'M340 980C220 860 60 680 0 450C110 530 220 610 320 720L680 720C780 610 890 530 1000 450C940 680 780 860 660 980Z',
        trim,
        'M-200 0H420V2000H-200Z',
      ),
    before: worn =>
      drawClothOnTorso(worn) +
      drawClothOnBothSides('M330 840C300 900 240 960 130 1000L500 1360L440 1010C400 960 350 900 330 840Z', worn.trim),
  },
  plates: {
    before: worn => {
      const { colour, trim, left: l, right: r, half, drop } = worn;
      // `x` lies `half` to the left of the centre line at 500. With half 300 and drop 0 the pad
      // starts at (370, 930).
      const x = 500 - half;
      const pad = `M${x + 170} ${930 + drop}C${x + 20} ${850 + drop} ${x - 190} ${900 + drop} ${x - 240} ${1130 + drop}L${x - 220} ${1330 + drop}C${x - 60} ${1240 + drop} ${x + 90} ${1200 + drop} ${x + 210} ${1190 + drop}Z`;
      // The second band repeats the control points of the pad's lower curve, so it follows that
      // edge at any `half` or `drop`. The collar piece is placed from `left` and `right` instead.
      return (
        drawClothOnTorso(worn) +
        drawClothOnBothSides(pad, trim, `M-900 800H${x}C${x + 60} 1000 ${x + 20} 1200 ${x + 90} 1500H-900Z`) +
        drawClothOnBothSides(
          `M${x - 230} ${1250 + drop}C${x - 60} ${1180 + drop} ${x + 90} ${1130 + drop} ${x + 216} ${1120 + drop}L${x + 210} ${1190 + drop}C${x + 90} ${1200 + drop} ${x - 60} ${1240 + drop} ${x - 222} ${1330 + drop}Z`,
          mix(trim, colour, 0.5),
        ) +
        drawCloth(
          `M${l - 50} 800L${l - 70} 930C${l + 20} 1040 ${r - 20} 1040 ${r + 70} 930L${r + 50} 800C${r - 20} 890 ${l + 20} 890 ${l - 50} 800Z`,
          trim,
          `M0 700H${l + 60}C${l + 80} 900 ${l + 80} 960 ${l + 120} 1100H0Z`,
        )
      );
    },
  },
  leaves: {
    before: worn => {
      // Drawn from the stem at the origin along positive x, 340 long. SVG applies the transforms
      // from right to left, so the leaf is scaled, turned about its stem, then moved. Size 1.7 and
      // turn 150 from (390, 1010) put the tip near (-111, 1299).
      const leaf = (x: number, y: number, turn: number, size: number, colour: string) =>
        `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawCloth('M0 0C60 -110 210 -130 340 0C210 130 60 110 0 0Z', colour, 'M0 0H340C210 130 60 110 0 0Z')}${strokedPath('M20 0H300', deepenColour(colour, 0.3), 9)}</g>`;
      const { colour, trim } = worn;
      const tone = mix(colour, trim, 0.4);
      // The upper row is painted over the lower one and swaps the two tones, so leaves at the same
      // index differ in colour.
      return (
        drawClothOnTorso(worn) +
        [150, 110, 70, 30]
          .map((turn, i) => leaf(500 + (i < 2 ? -110 : 110), 1010, turn, 1.7, i % 2 ? tone : trim))
          .join('') +
        [168, 128, 52, 12]
          .map((turn, i) => leaf(500 + (i < 2 ? -90 : 90), 930, turn, 1.5, i % 2 ? trim : tone))
          .join('')
      );
    },
  },
  blanket: {
    behind: ({ colour }) =>
      drawCloth(
        'M200 1000C150 820 260 700 500 690C740 700 850 820 800 1000Z',
        deepenColour(colour, 0.3),
        'M0 0H1000V2000H0Z',
      ),
    before: worn => {
      const { colour, trim } = worn;
      return (
        drawClothOnTorso(worn, trim) +
        drawClothOnBothSides(
          `M240 790C100 860 -90 960 -160 1150V${PORTRAIT_HEM_Y}H480L520 1300C380 1180 270 1000 240 790Z`,
          colour,
          `M-900 800H80C140 1200 190 1700 240 ${PORTRAIT_HEM_Y}H-900ZM240 790C280 1000 400 1180 520 1300L480 1500L260 1100Z`,
        ) +
        strokedPath('M250 800C290 1000 390 1170 520 1290', mix(colour, WHITE_CLOTH_COLOUR, 0.5), 22)
      );
    },
  },
  back: {
    before: worn => {
      const { half, drop } = worn;
      // Takes the place of the shared torso, so it has to follow `half` and `drop` itself. With
      // half 300 the hem runs from x 80 to 940.
      const d = `M330 850C250 930 ${500 - half * 0.7} ${900 + drop} ${500 - half} ${1010 + drop}C${420 - half} ${1100 + drop} ${400 - half} 1400 ${380 - half} ${PORTRAIT_HEM_Y}H${640 + half}C${600 + half} 1300 ${560 + half} 1050 ${480 + half} ${960 + drop}C${500 + half * 0.6} ${820 + drop} 700 850 650 780C560 860 430 880 330 850Z`;
      return (
        drawCloth(d, worn.colour, `M-900 700H330C420 1000 380 1500 430 ${PORTRAIT_HEM_Y}H-900Z`) +
        strokedPath('M336 862C430 890 560 872 652 794', worn.trim, 34)
      );
    },
  },
} satisfies Record<string, PortraitGarment>;

/**
 * Walks the lower arc from left to right, from 1.16 pi to -0.16 pi, so both ends rise a little
 * above `y`. Odd points are tips at full radius, even ones are valleys, which gives `count` tips
 * with a valley at each end.
 */
function tufts(wide: number, high: number, y: number, count: number, deep: number) {
  const ends = Array.from({ length: count * 2 + 1 }, (_, i): Point => {
    const turn = Math.PI * (1.16 - (1.32 * i) / (count * 2));
    const far = i % 2 ? 1 : 1 - deep;
    return [500 + Math.cos(turn) * wide * far, y + Math.sin(turn) * high * far, i % 2 ? 0.5 : 0];
  });
  // The neckline points run from right to left, carrying on from where the arc ended; in the
  // opposite order the outline would cross itself.
  return smooth([...ends, [700, y - high * 0.5], [500, y + 30], [300, y - high * 0.5]]);
}
