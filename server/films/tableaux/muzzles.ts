/*
 * Draws an animal's face, seen from the front, as one string of SVG. `MUZZLES` holds the colours
 * and features, and `muzzle` turns one entry, with how open the eyes are, where they look and
 * whether the animal is glad, into shapes joined from back to front, so that later ones cover
 * earlier ones. `ear` draws the right ear, which `muzzle` places twice, once mirrored. Nothing is
 * kept between calls: movement comes from calling `muzzle` again with other lids or gaze.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { disc, fill, line, times } from './kit';

/** Faces of animals who look at us: 0, 0 is between their eyes, and they are about 260 wide. */

type Ears = 'pointed' | 'round' | 'long' | 'big' | 'floppy' | 'none';
export interface Muzzle {
  /**
   * Paints the face, and is a key too: `muzzle` compares it with three exact colours to pick
   * markings.
   */
  tone: string;
  deep: string;
  pale: string;
  /**
   * A mane hides the ears whatever is set here, and 'big' also turns a small, wide or long nose
   * pink.
   */
  ears: Ears;
  /** What is in the middle of their face. */
  nose: 'small' | 'snout' | 'beak' | 'wide' | 'big' | 'long';
  /** What only they have. */
  has?: 'mask' | 'spines' | 'patches' | 'eyesAbove' | 'wool' | 'mane' | 'hood' | 'stripes' | 'cheeks' | 'horns';
}

/**
 * Three tones here are tested letter for letter in `muzzle`: the badger's '#F0F0EE' gives long
 * stripes where the tiger gets short strokes, the cow's '#F8F4EE' a dark patch around one eye, and
 * the rabbit's '#D8C4AC' a pink nose. Changing one here and not there loses the marking.
 */
export const MUZZLES = table<Readonly<Record<string, Muzzle>>>({
  fox: { tone: '#E8782E', deep: '#B8541C', pale: '#FFF4E4', ears: 'pointed', nose: 'long', has: 'cheeks' },
  wolf: { tone: '#8A93A4', deep: '#626C80', pale: '#E4E8EE', ears: 'pointed', nose: 'long', has: 'cheeks' },
  bear: { tone: '#9A6238', deep: '#6E4224', pale: '#DCB088', ears: 'round', nose: 'wide' },
  panda: { tone: '#F8F6F2', deep: '#2A2832', pale: '#FFFFFF', ears: 'round', nose: 'wide', has: 'patches' },
  koala: { tone: '#A4AAB8', deep: '#7E8698', pale: '#E4E6EC', ears: 'big', nose: 'big' },
  rabbit: { tone: '#D8C4AC', deep: '#B09878', pale: '#FFF8F0', ears: 'long', nose: 'small' },
  mouse: { tone: '#B0A8B0', deep: '#8A808C', pale: '#F0E8EC', ears: 'big', nose: 'small' },
  hamster: { tone: '#E8AE6A', deep: '#C08442', pale: '#FFF6E8', ears: 'round', nose: 'small', has: 'cheeks' },
  squirrel: { tone: '#C8682E', deep: '#944A1E', pale: '#FBE8D4', ears: 'pointed', nose: 'small' },
  frog: { tone: '#6EB84E', deep: '#4A8E36', pale: '#D8EEA8', ears: 'none', nose: 'small', has: 'eyesAbove' },
  toad: { tone: '#A09050', deep: '#7A6C38', pale: '#E0D6A8', ears: 'none', nose: 'small', has: 'eyesAbove' },
  hedgehog: { tone: '#E8C8A0', deep: '#6E4E38', pale: '#FBEAD2', ears: 'round', nose: 'long', has: 'spines' },
  raccoon: { tone: '#9A9EAA', deep: '#3A3C48', pale: '#F0F0F2', ears: 'pointed', nose: 'long', has: 'mask' },
  badger: { tone: '#F0F0EE', deep: '#2E2E38', pale: '#FFFFFF', ears: 'round', nose: 'long', has: 'stripes' },
  pig: { tone: '#F4B0B4', deep: '#D88890', pale: '#FBD0D0', ears: 'floppy', nose: 'snout' },
  sheep: { tone: '#E8D4BC', deep: '#C4AC90', pale: '#FFFAF2', ears: 'floppy', nose: 'wide', has: 'wool' },
  goat: { tone: '#E8E0D4', deep: '#B8AA98', pale: '#FFFFFF', ears: 'floppy', nose: 'wide', has: 'horns' },
  cow: { tone: '#F8F4EE', deep: '#4A3A34', pale: '#F4C0B4', ears: 'floppy', nose: 'snout', has: 'horns' },
  lion: { tone: '#E8B050', deep: '#A8622A', pale: '#FBE4B8', ears: 'round', nose: 'wide', has: 'mane' },
  tiger: { tone: '#F0922E', deep: '#3A2A24', pale: '#FFF4E4', ears: 'round', nose: 'wide', has: 'stripes' },
  otter: { tone: '#8A6048', deep: '#644230', pale: '#E4CCB0', ears: 'round', nose: 'wide', has: 'cheeks' },
  penguin: { tone: '#2E3446', deep: '#1E2230', pale: '#FFFFFF', ears: 'none', nose: 'beak', has: 'hood' },
  owl: { tone: '#9A7048', deep: '#6E4C2E', pale: '#F4DEB4', ears: 'pointed', nose: 'beak', has: 'hood' },
  duck: { tone: '#F8D04A', deep: '#D8A82E', pale: '#F2902E', ears: 'none', nose: 'beak' },
  cat: { tone: '#E8923E', deep: '#C46C24', pale: '#FBE6CC', ears: 'pointed', nose: 'small' },
  dog: { tone: '#C08A56', deep: '#7E5230', pale: '#F0DCC0', ears: 'floppy', nose: 'wide' },
});

/**
 * Coordinates are those of the face, right side alone. Roots reach inside the face's outline, as
 * the floppy ear's does at 76 -92, and are covered because the face is drawn later. 'none' gives
 * an empty string.
 */
const ear = (kind: Ears, { tone, deep, pale }: Muzzle) =>
  kind === 'pointed'
    ? fill('M30 -84L122 -176Q140 -90 116 -26Z', tone) + fill('M62 -92L110 -144Q120 -90 104 -48Z', deep)
    : kind === 'round'
      ? disc(92, -96, 46, tone) + disc(92, -94, 26, pale)
      : kind === 'big'
        ? disc(126, -88, 80, tone) + disc(126, -84, 54, '#F0B4B8')
        : kind === 'long'
          ? fill('M26 -86Q14 -300 62 -312Q112 -300 96 -80Z', tone) +
            fill('M46 -96Q40 -262 64 -276Q88 -262 80 -94Z', '#F0B4B8')
          : kind === 'floppy'
            ? fill('M76 -92Q156 -126 182 -40Q190 20 146 36Q110 0 100 -40Z', deep)
            : '';

/** `lids` from 0, shut, to 1. */
export function muzzle(
  look: Muzzle,
  {
    lids = 1,
    gaze = [0, 0],
    isGlad = false,
  }: { lids?: number; gaze?: readonly [number, number]; isGlad?: boolean } = {},
) {
  const { tone, deep, pale, nose, has } = look;
  // Half the distance between the eyes, then their height. With 'eyesAbove' they sit on bumps of
  // radius 48 that stand out over the head.
  const [ex, ey] = has === 'eyesAbove' ? [72, -92] : nose === 'beak' ? [50, -10] : [54, -6];
  // `side` is -1 or 1 and mirrors the place and the tilt of a patch, but not the gaze, so both
  // eyes look the same way. Below 0.25 the eye is one curve, arched when glad and sagging
  // otherwise, and white so that it shows on a dark patch. From there `lids` scales the height: at
  // 0.5 a pupil of radius 18 across has 11 upwards. A gaze of 1, 0 moves pupil and highlight 7 to
  // the right while the white stays.
  const eye = (side: number) =>
    (has === 'eyesAbove' ? disc(side * ex, ey, 48, tone) : '') +
    (has === 'patches' || has === 'mask'
      ? place(disc(0, 0, 46, deep, 36), { x: side * (ex + 4), y: ey + 2, turn: side * 30 })
      : '') +
    (lids < 0.25
      ? line(
          `M${side * ex - 22} ${ey}Q${side * ex} ${ey + (isGlad ? -18 : 16)} ${side * ex + 22} ${ey}`,
          has === 'patches' || has === 'mask' ? '#FFFFFF' : '#241C26',
          7,
        )
      : (has === 'eyesAbove' || has === 'hood' || has === 'mask' ? disc(side * ex, ey, 31, '#FFFFFF', 31 * lids) : '') +
        disc(side * ex + 7 * gaze[0], ey + 6 * gaze[1], 18, '#241C26', 22 * lids) +
        disc(side * ex + 7 * gaze[0] + 6, ey + 6 * gaze[1] - 8 * lids, 6, '#FFFFFF'));
  // Symmetrical about 0, so mirrored ears, horns and eyes fit. The shading, the pale cheeks and
  // the cow's patch copy stretches of this curve and have to follow if it changes.
  const face = 'M-126 14Q-134 -110 0 -112Q134 -110 126 14Q120 98 54 112Q0 122 -54 112Q-120 98 -126 14Z';
  // Starts at 66, just under noses that end between 56 and 62. Beaks, snouts and faces with their
  // eyes above draw their own mouth instead.
  const mouth = isGlad ? 'M0 66Q-18 94 -42 74M0 66Q18 94 42 74' : 'M0 66Q-12 84 -28 74M0 66Q12 84 28 74';
  // The order is the layering: mane, spines, ears and horns come first so that the face hides
  // their roots, and eyes come after the markings so that none covers them. The mane's 15 discs
  // are 0.42 radians apart, 5.88 in all, which nearly closes the circle. The spines fan from -124
  // to about 125 degrees and leave the chin free.
  return (
    (has === 'mane' ? times(15, i => disc(150 * Math.cos(i * 0.42), 150 * Math.sin(i * 0.42), 58, deep)) : '') +
    (has === 'spines'
      ? times(23, i => place(fill('M-22 -96L0 -206L22 -96Z', i % 2 ? deep : '#8A6448'), { turn: -124 + i * 11.3 }))
      : '') +
    (look.ears === 'none' || has === 'mane'
      ? ''
      : place(ear(look.ears, look), {}) + place(ear(look.ears, look), { flip: true })) +
    (has === 'horns'
      ? [1, -1]
          .map(side => place(fill('M36 -96Q30 -180 86 -196Q74 -150 72 -92Z', '#D8CCB4'), { flip: side < 0 }))
          .join('')
      : '') +
    fill(face, tone) +
    fill('M58 -106Q134 -92 126 14Q120 98 54 112Q30 118 10 118Q108 40 58 -106Z', '#000000', { opacity: 0.1 }) +
    (has === 'hood' ? disc(-50, 6, 62, pale, 70) + disc(50, 6, 62, pale, 70) + disc(0, 56, 66, pale, 50) : '') +
    (has === 'cheeks' || nose === 'long'
      ? fill('M-124 22Q-70 6 -34 34L0 20L34 34Q70 6 124 22Q116 98 54 112Q0 122 -54 112Q-116 98 -124 22Z', pale)
      : '') +
    (has === 'wool' ? times(9, i => disc(-96 + i * 24, -96 - 20 * Math.sin((i / 8) * Math.PI), 36, '#FFFAF2')) : '') +
    (has === 'stripes'
      ? tone === '#F0F0EE'
        ? fill('M-70 -104Q-80 0 -52 70L-24 60Q-40 -20 -34 -110ZM70 -104Q80 0 52 70L24 60Q40 -20 34 -110Z', deep)
        : line(
            'M0 -108V-66M-36 -102L-28 -66M36 -102L28 -66M-122 10L-86 18M-118 46L-84 46M122 10L86 18M118 46L84 46',
            deep,
            13,
          )
      : '') +
    (tone === '#F8F4EE' ? fill('M-126 14Q-134 -100 -40 -112Q-20 -40 -70 30Q-110 50 -126 14Z', deep) : '') +
    (nose === 'small' || nose === 'wide' || nose === 'big'
      ? has === 'eyesAbove'
        ? ''
        : disc(-26, 62, 38, pale, 30) + disc(26, 62, 38, pale, 30)
      : '') +
    eye(-1) +
    eye(1) +
    (nose === 'beak'
      ? fill('M-36 26Q0 4 36 26Q28 66 0 76Q-28 66 -36 26Z', '#F2A03A') + line('M-32 40Q0 54 32 40', '#B8701E', 5)
      : nose === 'snout'
        ? disc(0, 54, 56, pale, 40) +
          disc(-19, 52, 9, deep, 14) +
          disc(19, 52, 9, deep, 14) +
          line(isGlad ? 'M-30 98Q0 116 30 98' : 'M-20 100H20', '#6A3A3A', 6)
        : has === 'eyesAbove'
          ? line(isGlad ? 'M-84 34Q0 104 84 34' : 'M-76 46Q0 70 76 46', deep, 9) +
            disc(-14, 2, 4, deep) +
            disc(14, 2, 4, deep) +
            disc(-84, 50, 17, '#F0908A', 11, { opacity: 0.5 }) +
            disc(84, 50, 17, '#F0908A', 11, { opacity: 0.5 })
          : (nose === 'big'
              ? fill('M-30 4Q0 -14 30 4Q34 56 0 62Q-34 56 -30 4Z', '#2E2A36')
              : fill(
                  nose === 'wide'
                    ? 'M-27 30Q0 20 27 30Q22 56 0 58Q-22 56 -27 30Z'
                    : 'M-16 38H16Q10 56 0 56Q-10 56 -16 38Z',
                  tone === '#D8C4AC' || look.ears === 'big' ? '#E88A94' : '#2A2028',
                )) + line(mouth, '#4A2A30', 6))
  );
}
