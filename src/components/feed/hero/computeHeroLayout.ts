/*
 * Computes the sizes of the promoted cards, their videos and their titles from plain numbers.
 * `computeHeroLayout` comes first, and its card width and height are the input for the video size.
 */
import { DESKTOP_BREAKPOINT } from '@/constants/layout';
import type { LayoutInfo } from '@/helpers/look/layout';

export const HERO_ARROW_WIDTH = 64;
const MARGIN = 15;
/**
 * Height below the picture in the narrow layout, where the text isn't beside it.
 */
const INFORMATION = 165;

export function computeHeroLayout(bodyWidth: number, mode: LayoutInfo['layoutMode']) {
  const width = bodyWidth - (mode === 'desktop' ? 2 * MARGIN : 0);
  const isWide = width >= 720;
  const isWidest = width >= DESKTOP_BREAKPOINT;
  const pageWidth = isWide ? width - 2 * HERO_ARROW_WIDTH : width;
  // A narrow page of 390 gives 360 * 9 / 16, rounded to 203, plus 165, which is 368. A wide page
  // of 1042 gives a video width of 573, a height of 322 and with 16 added 338, which is raised to
  // the minimum of 380.
  const height = isWide
    ? clamp(Math.round((Math.floor(pageWidth * 0.55) * 9) / 16) + 16, isWidest ? 380 : 340, 460)
    : Math.round(((pageWidth - 2 * MARGIN) * 9) / 16) + INFORMATION;
  return {
    width,
    isWide,
    isWidest,
    pageWidth,
    cardWidth: isWide ? pageWidth : pageWidth - 2 * MARGIN,
    height,
  };
}

/**
 * The video takes 55% of the card width unless its 16:9 height would then exceed the card height
 * minus 16. A card of 1042 by 380 allows 573 by width and 647 by height, so the video is 573 by
 * 322.
 */
export function computeWideHeroVideoSize(cardWidth: number, cardHeight: number) {
  const width = Math.min(Math.floor(cardWidth * 0.55), Math.round(((cardHeight - 16) * 16) / 9));
  return { width, height: Math.round((width * 9) / 16) };
}

/**
 * Divides the available room by the estimated length. Twenty Latin letters count as 11.6, so a
 * room of 300 gives size 25. An empty title divides by 0 and ends at `largest`.
 */
export function computeHeroTitleFontSize(title: string, room: number, largest: number) {
  // Length of the title in average Latin characters. East Asian characters count as more than one, because they are
  // wider.
  const length = [...title].reduce((sum, letter) => sum + (letter > '\u2e7f' ? 1 : 0.58), 0);
  return clamp(Math.floor(room / length), 15, largest);
}

export type HeroLayout = ReturnType<typeof computeHeroLayout>;

const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));
