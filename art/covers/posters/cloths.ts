/*
 * The garments a bust can wear, each a function from measurements to SVG. Most start with a torso
 * of cloth and lay collars, panels, trim and buttons over it, so the order of the joined strings
 * is the layering. Necklines follow the edges of the neck, while lower details often have fixed
 * places around x = 500. Shapes that need a common clip are drawn without clips of their own.
 */
import { clipToPath, drawDot, strokedPath } from '../../heads/visage/lines';
import { deepenColour } from '../../lib/colour';
import {
  type BustMeasurements,
  drawCloth,
  drawClothOnBothSides,
  drawClothOnTorso,
  drawLitShape,
  drawShadowShape,
  mirrorPath,
  outlineBustTorso,
  outlineShadowOnTorso,
  PORTRAIT_HEM_Y,
  type PortraitGarment,
  WHITE_CLOTH_COLOUR,
} from './clothDrawing';
import { outerGarmentDrawings } from './wraps';

/**
 * The outer garments are spread first, so an entry below with the same name would replace one of
 * them.
 */
const cloths = {
  ...outerGarmentDrawings,
  plain: {
    // The trim follows the neckline, starting and ending near the edges of the neck.
    before: worn =>
      drawClothOnTorso(worn) +
      strokedPath(`M${worn.left - 28} 868C${worn.left} 946 ${worn.right} 946 ${worn.right + 28} 868`, worn.trim, 30),
  },
  roll: {
    before: worn => {
      const { left: l, right: r, colour } = worn;
      const d = `M${l - 30} 800C${l - 66} 830 ${l - 66} 920 ${l - 40} 950C${l + 40} 1000 ${r - 40} 1000 ${r + 40} 950C${r + 66} 920 ${r + 66} 830 ${r + 30} 800C${r - 40} 850 ${l + 40} 850 ${l - 30} 800Z`;
      // The collar is a separate cloth over the torso, with a shadow on its left part only.
      return (
        drawClothOnTorso(worn) + drawCloth(d, colour, `M0 700H${l + 60}C${l + 90} 900 ${l + 60} 960 ${l + 90} 1100H0Z`)
      );
    },
  },
  suit: { before: suit },
  uniform: {
    before: worn => {
      const { colour, trim, left: l, right: r, half, drop } = worn;
      const y = 1010 + drop;
      // The left epaulette, from near the neck to just past the shoulder. It depends on `half` and
      // `drop`, so it moves with the build; the right one is its mirror image.
      const pad = `M${500 - half * 0.62} ${y - 56}L${500 - half - 60} ${y + 10}C${500 - half - 110} ${y + 50} ${500 - half - 90} ${y + 110} ${500 - half - 50} ${y + 110}L${500 - half * 0.56} ${y + 20}Z`;
      // The collar comes after the epaulettes and covers their inner ends. The buttons are 160
      // apart and stand at x = 560, beside the front seam at 500.
      return (
        drawClothOnTorso(worn) +
        drawClothOnBothSides(pad, trim) +
        drawCloth(
          `M${l - 30} 820C${l - 50} 880 ${l - 44} 930 ${l - 24} 960C${l + 40} 1010 ${r - 40} 1010 ${r + 24} 960C${r + 44} 930 ${r + 50} 880 ${r + 30} 820C${r - 40} 890 ${l + 40} 890 ${l - 30} 820Z`,
          colour,
          `M0 700H${l + 70}C${l + 90} 900 ${l + 80} 960 ${l + 110} 1100H0Z`,
        ) +
        strokedPath(`M${l - 26} 958C${l + 40} 1008 ${r - 40} 1008 ${r + 26} 958M500 1000V${PORTRAIT_HEM_Y}`, trim, 13) +
        [1110, 1270, 1430, 1590].map(at => drawDot(560, at, 25, trim)).join('')
      );
    },
  },
  crossed: {
    before: worn => {
      const { trim, left: l, right: r } = worn;
      // A white undergarment with a lower neckline shows between the two panels. The right panel
      // and its band come first, so the left one crosses over them. The panels run far past the
      // body and rely on the clip; one shadow falls on both, but the left band is drawn after it
      // and stays bright.
      return (
        drawClothOnTorso(worn, WHITE_CLOTH_COLOUR, 1000) +
        clipToPath(
          outlineBustTorso(worn),
          drawLitShape(`M${r + 10} 820L420 1340L700 ${PORTRAIT_HEM_Y}H2000V700Z`, worn.colour) +
            strokedPath(`M${r + 16} 820L400 1360`, trim, 74) +
            drawLitShape(`M${l - 10} 820L640 1420V${PORTRAIT_HEM_Y}H-1000V700Z`, worn.colour) +
            drawShadowShape(outlineShadowOnTorso(worn)) +
            strokedPath(`M${l - 16} 820L660 1440`, trim, 74),
        )
      );
    },
  },
  scoop: {
    before: worn => {
      const { skin, trim, left: l, right: r } = worn;
      const d = `M${l - 26} 860C${l - 80} 930 ${l - 90} 1090 500 1110C${r + 90} 1090 ${r + 80} 930 ${r + 26} 860C${r} 930 ${l} 930 ${l - 26} 860Z`;
      // The neckline is a patch of skin laid over the whole torso, with its own shadow under the
      // chin. The trim then hides the edge between skin and cloth.
      return (
        drawClothOnTorso(worn) +
        drawCloth(d, skin, 'M250 800H700C690 960 560 1010 430 1000C330 990 260 930 250 800Z') +
        strokedPath(
          `M${l - 40} 880C${l - 90} 990 ${l - 60} 1096 500 1110C${r + 60} 1096 ${r + 90} 990 ${r + 40} 880`,
          trim,
          34,
        )
      );
    },
  },
  gown: {
    before: worn => {
      const { colour, trim, skin, half } = worn;
      // The upper edge of the gown. It runs well beyond both shoulders, so the torso clip decides
      // where it ends at the sides.
      const d = `M-600 1250C0 1150 300 1180 500 1270C700 1180 1000 1150 1600 1250V${PORTRAIT_HEM_Y}H-600Z`;
      // Bare shoulders are drawn narrower and lower than the clothed torso: a `half` of 400
      // becomes 344, and the drop grows by 24. Collarbones follow on the skin, then the gown, and
      // the necklace last.
      return (
        drawCloth(
          outlineBustTorso({ ...worn, half: half * 0.86, drop: worn.drop + 24 }),
          skin,
          outlineShadowOnTorso(worn),
        ) +
        strokedPath(
          'M330 1060C420 1100 440 1090 480 1070M670 1060C590 1100 560 1090 530 1070',
          deepenColour(skin, 0.2),
          12,
        ) +
        clipToPath(outlineBustTorso(worn), drawLitShape(d, colour) + drawShadowShape(outlineShadowOnTorso(worn))) +
        strokedPath('M372 930C410 1040 590 1040 622 930', trim, 18) +
        drawDot(498, 1040, 36, trim)
      );
    },
  },
  hoodie: {
    // The back of the hood needs its own layer behind the head. Its shadow path covers the whole
    // piece, so it is dark throughout.
    behind: ({ colour }) =>
      drawCloth(
        'M210 960C170 860 220 770 330 760H670C780 770 830 860 790 960Z',
        deepenColour(colour, 0.34),
        'M0 0H1000V2000H0Z',
      ),
    before: worn => {
      const { colour, trim } = worn;
      // The front of the hood lies over the torso on both sides of the neck, and the cords hang
      // over it with unequal lengths.
      return (
        drawClothOnTorso(worn, colour, 960) +
        drawClothOnBothSides(
          'M286 780C200 830 170 940 230 1000C330 1080 440 1110 500 1110L490 1010C400 980 320 900 286 780Z',
          colour,
          'M0 700H280C290 880 360 990 520 1040V1200H0Z',
        ) +
        strokedPath('M430 1070C420 1150 436 1220 430 1290M570 1070C584 1150 566 1230 574 1330', trim, 20)
      );
    },
  },
  apron: {
    before: worn => {
      const { left: l, right: r } = worn;
      // The straps come before the bib of the apron, which covers their lower ends.
      return (
        drawClothOnTorso(worn) +
        strokedPath(`M${l - 50} 880L320 1200M${r + 50} 880L680 1200`, WHITE_CLOTH_COLOUR, 54) +
        drawCloth(
          `M300 1170H700L760 ${PORTRAIT_HEM_Y}H240Z`,
          WHITE_CLOTH_COLOUR,
          `M200 1100H400L420 ${PORTRAIT_HEM_Y}H200Z`,
        )
      );
    },
  },
  bib: {
    before: worn => {
      const { colour, trim, left: l, right: r } = worn;
      // Here the torso takes the trim colour as a shirt, and the dungarees take the main colour.
      // The buttons come last, where straps and bib meet.
      return (
        drawClothOnTorso(worn, trim) +
        strokedPath(`M${l - 60} 900L330 1200M${r + 60} 900L670 1200`, colour, 66) +
        drawCloth(`M280 1160H720L790 ${PORTRAIT_HEM_Y}H210Z`, colour, `M200 1100H390L420 ${PORTRAIT_HEM_Y}H200Z`) +
        drawDot(330, 1210, 34, '#F2C23A') +
        drawDot(670, 1210, 34, '#F2C23A')
      );
    },
  },
  waistcoat: {
    before: worn => {
      const { colour, trim, left: l, right: r } = worn;
      // The left front only. It ends at the middle, x = 500, where its mirror image meets it.
      const side = `M${l - 60} 860L${l - 190} 980C130 1150 120 1500 130 ${PORTRAIT_HEM_Y}H500V1400Z`;
      // The shirt takes the trim colour, and the skin at the open neck goes over it. The two
      // fronts are clipped together and share one shadow, which avoids a clip inside another.
      return (
        drawClothOnTorso(worn, trim) +
        drawCloth(`M${l + 6} 890L500 1090L${r - 6} 890Z`, worn.skin, 'M300 800H700C690 960 560 1010 430 1000Z') +
        clipToPath(
          outlineBustTorso(worn),
          drawLitShape(side, colour) +
            drawLitShape(mirrorPath(side), colour) +
            drawShadowShape(outlineShadowOnTorso(worn)),
        ) +
        drawClothOnBothSides(`M${l - 26} 840L${l - 56} 960L${l + 40} 1060L500 1090L${l + 10} 900Z`, trim)
      );
    },
  },
  peter: {
    before: worn => {
      const { left: l } = worn;
      // Only the left half of the collar is described. Its inner end is at x = 500, so the
      // mirrored half touches it there.
      return (
        drawClothOnTorso(worn) +
        drawClothOnBothSides(
          `M${l - 24} 850C${l - 110} 900 ${l - 120} 1010 ${l - 10} 1040C${l + 50} 1050 490 1010 500 960C${l + 40} 940 ${l} 910 ${l - 24} 850Z`,
          worn.trim,
        )
      );
    },
  },
  lifejacket: {
    // Worn over a complete suit, whose collar and tie stay visible between the orange halves. The
    // white bands come last, to run across them.
    before: worn =>
      suit(worn) +
      drawClothOnBothSides(
        `M300 960C140 990 20 1060 0 1180V${PORTRAIT_HEM_Y}H440V1420C330 1280 300 1100 300 960Z`,
        '#FF7A2A',
        `M-100 900H130C170 1300 180 1700 190 ${PORTRAIT_HEM_Y}H-100Z`,
      ) +
      strokedPath('M20 1430H440M560 1430H980', WHITE_CLOTH_COLOUR, 50),
  },
} satisfies Record<string, PortraitGarment>;

/**
 * Derived from the table, so a new garment becomes a valid name by being added there.
 */
export type PortraitGarmentName = keyof typeof cloths;
export const findPortraitGarment = (name: PortraitGarmentName): PortraitGarment => cloths[name];

function suit(worn: BustMeasurements) {
  const { colour, trim, left: l, right: r } = worn;
  // The left lapel, with its notch between the neck and the chest. It ends at (500, 1520), where
  // the mirrored one meets it, just below the tip of the tie at 1480.
  const lapel = `M${l - 44} 874L${l - 150} 1010L${l - 70} 1060L${l - 120} 1110L500 1520L${l + 16} 1010Z`;
  // Shirt, tie, lapels and collar follow each other from the inside out. The collar comes last
  // because it must cover the top of the tie and the lapels. Its left half is slightly darker than
  // the right, in keeping with the shadow on the left of the body.
  return (
    drawClothOnTorso(worn) +
    drawCloth(
      `M${l - 20} 850L${l + 10} 1000L500 1420L${r - 10} 1000L${r + 20} 850C${r - 30} 930 ${l + 30} 930 ${l - 20} 850Z`,
      '#E4DEE8',
      'M250 800H640C640 940 560 990 430 980L300 960Z',
    ) +
    drawCloth('M458 940H542L524 1006L566 1400L500 1480L440 1400L476 1006Z', trim, 'M440 930H500V1480H440Z') +
    drawClothOnBothSides(lapel, deepenColour(colour, 0.12)) +
    drawLitShape(
      `M${l - 18} 826L${l - 52} 900L${l + 2} 1030L494 942C${l + 50} 920 ${l + 6} 880 ${l - 18} 826Z`,
      '#E4DEE8',
    ) +
    drawLitShape(
      `M${r + 18} 826L${r + 52} 900L${r - 2} 1030L500 942C${r - 50} 920 ${r - 6} 880 ${r + 18} 826Z`,
      WHITE_CLOTH_COLOUR,
    )
  );
}
