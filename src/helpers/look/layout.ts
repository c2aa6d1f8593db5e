/*
 * Turns window sizes into layout decisions and grid measurements. Width and height first become
 * flags, from which the layout info with its single mode is built; the two steps are separate so
 * that a layout can also be made from flags that don't match the window. Card sizes and the
 * padding of the last row are computed independently of that. Apart from the device type and the
 * size at the start, which read the window themselves, results depend only on arguments and
 * constants.
 */
import { Dimensions } from 'react-native';
import {
  CARD_CONSTANTS,
  DESKTOP_BREAKPOINT,
  SIDEBAR_WIDTH,
  SPLIT_VIEW_MIN_WIDTH,
  TABLET_BREAKPOINT,
} from '@/constants/layout';

type LayoutMode = 'desktop' | 'tablet' | 'mobile';

/** Exactly one of mobile, tablet and desktop is true. */
export type LayoutInfo = Readonly<{
  isMobileLayout: boolean;
  isTabletLayout: boolean;
  isDesktopLayout: boolean;
  /** At least as wide as a tablet; the opposite of mobile. */
  isWideLayout: boolean;
  /** Wide enough to show the chat's media beside the messages. */
  isSplitCapable: boolean;
  isInlineSettingsCapable: boolean;
  layoutMode: LayoutMode;
  windowWidth: number;
  windowHeight: number;
}>;

export type LayoutFlags = Readonly<{ desktop: boolean; wide: boolean; split: boolean; inlineSettings: boolean }>;

export function getLayoutFlagsOfWindow(width: number, height: number): LayoutFlags {
  // A height of 0 counts as 1, which avoids a division by zero.
  const ratio = width / Math.max(1, height);
  const wide = width >= TABLET_BREAKPOINT;
  // Desktop needs a window that is wider than high, so 768 by 768 is a tablet. The minimum height
  // keeps a phone in landscape, such as 915 by 412, from becoming a desktop.
  return {
    desktop: wide && width > height && height >= 600,
    wide,
    split: ratio >= 9 / 8 && width >= SPLIT_VIEW_MIN_WIDTH,
    inlineSettings: ratio >= 1.6,
  };
}

/**
 * The flags are taken as they are. `desktop` must come with `wide`, otherwise the mobile and
 * desktop fields would both be true.
 */
export function createLayoutInfo(windowWidth: number, windowHeight: number, flags: LayoutFlags): LayoutInfo {
  const { desktop, wide, split, inlineSettings } = flags;
  return {
    isMobileLayout: !wide,
    isTabletLayout: wide && !desktop,
    isDesktopLayout: desktop,
    isWideLayout: wide,
    isSplitCapable: split,
    // The settings panel needs a minimum height, which phones in landscape don't have.
    isInlineSettingsCapable: inlineSettings && windowHeight >= 560,
    layoutMode: desktop ? 'desktop' : wide ? 'tablet' : 'mobile',
    windowWidth,
    windowHeight,
  };
}

/**
 * Gives the mobile layout at any window size, but still reports the real size.
 */
export const createMobileLayoutInfo = (windowWidth: number, windowHeight: number) =>
  createLayoutInfo(windowWidth, windowHeight, { desktop: false, wide: false, split: false, inlineSettings: false });

/**
 * Reads the current width on each call, unlike `getSize`. Height doesn't count, so a phone turned
 * to landscape can become a 'tablet'.
 */
export const getDeviceType = () => (Dimensions.get('window').width < TABLET_BREAKPOINT ? 'phone' : 'tablet');
export const isPhone = () => getDeviceType() === 'phone';

type SizeBucket = 'sm' | 'md' | 'lg' | 'xl';

/**
 * Upper limits are exclusive: 379 is 'sm' and 380 is 'md'.
 */
export function getWindowSizeBucket(width: number): SizeBucket {
  if (width < 380) return 'sm';
  if (width < TABLET_BREAKPOINT) return 'md';
  return width < DESKTOP_BREAKPOINT ? 'lg' : 'xl';
}

const sizeAtStart = getWindowSizeBucket(Dimensions.get('window').width);
/** Window size when the application started; it doesn't follow later changes. */
export const getSize = () => sizeAtStart;

export type CardLayout = Readonly<{
  numColumns: number;
  cardWidth: number;
  cardHeight: number;
  rowHeight: number;
  screenWidth: number;
}>;

/** Cards never get narrower than their minimum width, even if the row overflows. */
export function createCardLayout(
  windowWidth: number,
  isDesktop: boolean,
  horizontalPadding?: number,
  availableWidth?: number,
): CardLayout {
  const card = CARD_CONSTANTS;
  // A given available width is used as it is, without subtracting the sidebar. 0 counts as not
  // given, here and for the padding below.
  const screenWidth = availableWidth || windowWidth - (isDesktop ? SIDEBAR_WIDTH : 0);
  const [min, max] = isDesktop ? [200, 260] : [card.MIN_CARD_WIDTH, card.MAX_CARD_WIDTH];
  const width = screenWidth - (horizontalPadding || card.DEFAULT_HORIZONTAL_PADDING);

  // A row has one gap fewer than cards, so one gap is added to the width before dividing by card
  // plus gap. If not even one card fits, there is still one column, which also avoids a division
  // by zero below.
  const numColumns = Math.max(1, Math.floor((width + card.SPACE_BETWEEN_CARDS) / (min + card.SPACE_BETWEEN_CARDS)));
  // Rounding down keeps the cards of a row from exceeding the width through fractions. The limits
  // are applied afterwards: a window of 150 still gets a card 150 wide.
  const share = Math.floor(width / numColumns - card.CARD_HORIZONTAL_MARGINS);
  const cardWidth = Math.min(max, Math.max(min, share));
  // Computed from the final card width, so limited cards keep their proportions, apart from
  // rounding.
  const cardHeight = Math.floor(cardWidth * card.CARD_ASPECT_RATIO);
  return { numColumns, cardWidth, cardHeight, rowHeight: cardHeight + card.CARD_VERTICAL_MARGINS, screenWidth };
}

type PaddingItem = Readonly<{ _id: string; isPadding: true }>;

/**
 * Fills the last row with placeholders, which `isPadding` tells apart from real items. Their ids
 * count from 0 in each call, so they are unique only within one list.
 */
export function autoPadData<T>(items: readonly T[] | null | undefined, columns: number): readonly (T | PaddingItem)[] {
  if (!Array.isArray(items)) return [];
  // 7 items in 3 columns leave 1 over, so 3 - 1 = 2 placeholders follow. With 0 columns, `%` would
  // give NaN.
  const over = columns > 0 ? items.length % columns : 0;
  // Full rows return the same array, so comparisons by reference see no change.
  if (over === 0) return items;
  return [
    ...items,
    ...Array.from({ length: columns - over }, (_, i) => ({ _id: `padding-${i}`, isPadding: true as const })),
  ];
}
