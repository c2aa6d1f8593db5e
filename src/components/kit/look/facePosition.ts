import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/**
 * Where somebody's face is in a picture of them, be it a portrait, a half-length figure or a still of a film: below the hat, and
 * above the middle. Given as `contentPosition`, it keeps eyes and mouth in a place that is too low for the whole picture.
 */
export const FACE_POSITION = { top: '35%' } as const;

/** Of a small card with a name at its foot, the part for the picture: the name would lie over the mouth. */
export const ABOVE_CARD_NAME = { position: 'absolute', top: 0, left: 0, right: 0, height: '82%' } as const;

/** The ground of that name, in the dark colour that is known of the picture: it comes up to below the mouth. */
export const nameGround = (tone: string = palette.navy[900]) =>
  gradientStyle('to bottom', `${tone}00 66%`, `${tone} 81%`);
