/*
 * Draws a nose seen from the front in one of several styles, around an origin that the caller
 * places. The line style uses a drawn path for each nose shape, while the others compute theirs
 * from three measurements or fewer. Colours all derive from the skin, so a nose fits any
 * complexion.
 */
import type { NoseShapeName } from '../../../heads/visage/faceProportions';
import { dimSkinColour, drawDot, fill, strokedPath } from '../../../heads/visage/lines';
import { mix, parseHexColour } from '../../../lib/colour';

/**
 * A second value of true marks a closed outline, which the line style fills with a slightly
 * reddened skin tone instead of stroking.
 */
const LINES: Record<NoseShapeName, readonly [d: string, isShape?: boolean]> = {
  straight: ['M2 -84L22 -12Q24 4 -10 4'],
  fine: ['M8 -30Q24 2 -8 2'],
  button: ['M-20 -8Q0 14 20 -8'],
  snub: ['M-20 -4Q8 16 24 -12Q24 -24 14 -30'],
  broad: ['M-42 -16Q-44 8 -18 2Q0 14 18 2Q44 8 42 -16'],
  flat: ['M-32 -4Q0 16 32 -4'],
  hooked: ['M-8 -100C22 -78 46 -34 32 -8Q18 8 -10 2'],
  roman: ['M-2 -104C16 -84 28 -40 26 -14Q24 4 -12 4'],
  long: ['M-2 -118L20 -2Q20 16 -16 14'],
  pointed: ['M-4 -88L46 -8L2 4'],
  bulb: ['M-40 -22C-40 -66 46 -66 46 -20C46 22 -40 22 -40 -22Z', true],
  potato: ['M-58 -28C-58 -86 64 -86 64 -26C64 30 -58 30 -58 -28Z', true],
  beak: ['M0 -98C44 -92 84 -30 62 8C48 -4 26 -4 6 6'],
};

/**
 * Long reaches upwards from the origin and wide to each side of it. Hump pushes the bridge
 * outwards, and a negative value hollows it.
 */
const FORMS: Record<NoseShapeName, readonly [long: number, wide: number, hump: number]> = {
  straight: [110, 30, 0],
  fine: [100, 24, -2],
  button: [60, 26, -4],
  snub: [74, 28, -8],
  broad: [100, 44, 0],
  flat: [84, 40, -2],
  hooked: [124, 30, 16],
  roman: [122, 32, 10],
  long: [134, 28, 2],
  pointed: [112, 26, 0],
  bulb: [90, 44, 0],
  potato: [80, 54, 0],
  beak: [130, 34, 18],
};

/**
 * The brightest colour channel decides: skin that peaks at 140 gets a warm orange highlight, while
 * 150 or more gets a cream one, since cream would look chalky on dark skin.
 */
const shone = (skin: string) =>
  Math.max(...parseHexColour(skin)) < 150 ? mix(skin, '#E8945A', 0.4) : mix(skin, '#FFF4DC', 0.42);

export const noseStyles = {
  line: (name, skin) => {
    const [d, isShape] = LINES[name];
    return isShape
      ? fill(d, dimSkinColour(mix(skin, '#E8604A', 0.16), 0.1))
      : strokedPath(d, dimSkinColour(skin, 0.42), 12);
  },
  // Hump is added to both control points of the bridge, so 16 for the hooked nose moves them from
  // 4 and 12 to 20 and 28. Tip and base stay where they are.
  plane: (name, skin) => {
    const [long, wide, hump] = FORMS[name];
    return (
      fill(
        `M-6 ${-long}C${4 + hump} ${-long * 0.7} ${12 + hump} ${-long * 0.4} 16 -14Q14 6 -6 8Q${-wide} 12 ${-wide - 4} -10C${-wide} -26 -18 -34 -14 ${-long * 0.5}Z`,
        dimSkinColour(skin, 0.24),
      ) + strokedPath(`M${-wide * 0.5} 6Q2 12 14 0`, dimSkinColour(skin, 0.5), 8)
    );
  },
  // Shows just the shadow below the nose, so length and hump have no effect here.
  under: (name, skin) => {
    const [, wide] = FORMS[name];
    return fill(
      `M${-wide} -8C${-wide * 0.4} 4 ${wide * 0.4} 4 ${wide} -8C${wide * 0.7} 20 ${-wide * 0.9} 26 ${-wide} -8Z`,
      dimSkinColour(skin, 0.34),
    );
  },
  lit: (name, skin) => {
    const [long, wide, hump] = FORMS[name];
    return (
      fill(
        `M2 ${-long}C${10 + hump} ${-long * 0.6} ${18 + hump} -40 22 -18Q12 -4 2 -14C-4 -40 -2 ${-long * 0.6} 2 ${-long}Z`,
        shone(skin),
      ) + strokedPath(`M${-wide * 0.8} -4Q0 16 ${wide * 0.9} -6`, dimSkinColour(skin, 0.44), 9)
    );
  },
  // Nostril distance follows the width: 44 puts the dots at about 20 on either side, and 24 at
  // about 11.
  dots: (name, skin) => {
    const [, wide] = FORMS[name];
    return (
      drawDot(-wide * 0.46, 0, 6.5, dimSkinColour(skin, 0.56)) + drawDot(wide * 0.46, 0, 6.5, dimSkinColour(skin, 0.56))
    );
  },
} satisfies Record<string, (name: NoseShapeName, skin: string) => string>;
export type NoseStyleName = keyof typeof noseStyles;
