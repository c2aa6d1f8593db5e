/*
 * Maps creator tabs to icons and gradients, with the values of `CREATOR_TAB` as keys for direct
 * lookup.
 */
import storyline from '@assets/BookIcon.png';
import character from '@assets/PersonIcon.png';
import { gradients } from './palette';

export const CREATOR_TAB_ICONS = { storyline, character } as const;
export const CREATOR_TAB_GRADIENT_COLORS = {
  storyline: gradients.blueToLavender,
  character: gradients.pinkToLavender,
} as const;
