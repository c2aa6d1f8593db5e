import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/**
 * `contentPosition` for pictures of people: faces are above the middle, so this keeps them visible when the picture is
 * cropped.
 */
export const CROP_POSITION_FOR_FACES = { top: '35%' } as const;

/** The picture ends above the card's name, which would otherwise cover the face. */
export const PICTURE_ABOVE_CARD_NAME_STYLE = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  height: '82%',
} as const;

export const createCardNameGradient = (tone: string = palette.navy[900]) =>
  gradientStyle('to bottom', `${tone}00 66%`, `${tone} 81%`);
