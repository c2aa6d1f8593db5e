// Window size when the application started. These values don't change when the window is resized; use the layout
// context for that.
import { Dimensions } from 'react-native';
import { DESKTOP_BREAKPOINT, HERO_IMAGE_ASPECT_RATIO, MAX_SCREEN_WIDTH_FOR_HERO } from './layout';

const { width, height } = Dimensions.get('window');

export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;

/** Maximum content width of pages that have no wide layout. */
export const MAX_WIDTH = width > DESKTOP_BREAKPOINT ? 600 : 1024;

export const effectiveScreenWidthForHero = Math.min(SCREEN_WIDTH, MAX_SCREEN_WIDTH_FOR_HERO);
export const calculatedHeroImageHeight = effectiveScreenWidthForHero / HERO_IMAGE_ASPECT_RATIO;
export const effectiveWidthForExpanded = Math.min(SCREEN_WIDTH, MAX_WIDTH);
export const EXPANDED_HERO_IMAGE_HEIGHT = (effectiveWidthForExpanded * 4) / 3;
