/*
 * Draws a still outline of a main screen to show until the real one replaces it. Each screen has
 * tables of box rows, from which the component picks one by layout, shifts it vertically and draws
 * it at absolute positions. Home adds skeletons for its videos, explore adds a grid of card
 * skeletons, and some screens get the real header on top. The numbers are fixed pixel positions,
 * so they have to be adjusted when the layout of a real screen changes.
 */
import { StyleSheet, View } from 'react-native';
import { computeHeroLayout } from '@/components/feed/hero/computeHeroLayout';
import { HeroSkeleton } from '@/components/feed/hero/HeroSkeleton';
import { useContinueStoryHeight } from '@/components/feed/home/continueStoryHeight';
import { SkeletonExploreCard } from '@/components/feed/SkeletonExploreCard';
import { ShelfSkeleton } from '@/components/feed/shelves/ShelfSkeleton';
import { createPlaceholderGradient } from '@/components/kit/look/createPlaceholderGradient';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import { SIDEBAR_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import type { MainTabName } from '@/constants/tabImages';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { MainHeader } from './MainHeader';

/**
 * Pixels from the top of the page, the height, and the number of equal boxes side by side. The
 * width is for the whole row, not for one box: it is a maximum for centred rows and the exact
 * width for rows on the left.
 */
type Row = readonly [top: number, height: number, count: number, width?: number, side?: 'left'];

interface Outline {
  phone: readonly Row[];
  tablet: readonly Row[];
  /** Rows for desktop windows, if they differ from the tablet's. */
  desktop?: readonly Row[];
  /** Distance in pixels by which everything moves up on pages without a header. */
  lift: number;
  /**
   * Top of the card grid in pixels; without it no grid is drawn.
   */
  cards?: number;
}

/**
 * Left rows keep their width even in a narrower window, where the page cuts them off. Eight boxes
 * in 1286 pixels with seven gaps of 12 are about 150 wide, so these covers are almost square.
 */
const SHELVES: readonly Row[] = [
  [70, 24, 1, 90, 'left'],
  [108, 44, 9, 1200, 'left'],
  [160, 44, 9, 1200, 'left'],
  [232, 24, 1, 90, 'left'],
  [270, 150, 8, 1286, 'left'],
  [538, 150, 8, 1286, 'left'],
  [806, 150, 8, 1286, 'left'],
];

/**
 * The top of a row is also its React key, so it must be unique within a list. Later rows are
 * painted over earlier ones: on the phone's home page the box of 120 by 165 covers the middle of
 * the one of 320 by 148 and sticks out above and below.
 */
const OUTLINES: Record<MainTabName | 'music', Outline> = {
  index: {
    phone: [
      [58, 18, 1, 280],
      [86, 10, 1, 190],
      [128, 148, 1, 320],
      [119, 165, 1, 120],
    ],
    tablet: [
      [66, 20, 1, 290],
      [98, 10, 1, 380],
      [147, 132, 1, 394],
      [130, 165, 1, 120],
      [307, 10, 1, 270],
    ],
    desktop: [
      [66, 20, 1, 290],
      [98, 10, 1, 380],
      [155, 118, 1, 1090],
      [130, 165, 1, 120],
      [307, 10, 1, 270],
    ],
    lift: 40,
  },
  explore: {
    phone: [
      [58, 44, 1],
      [110, 34, 1],
    ],
    tablet: [
      [58, 44, 1, 640],
      [110, 34, 1, 400],
    ],
    lift: 35,
    cards: 198,
  },
  creation: {
    phone: [
      [136, 80, 2],
      [230, 89, 4],
      [392, 240, 1],
    ],
    tablet: [
      [106, 80, 2],
      [204, 64, 4],
      [348, 290, 1],
    ],
    lift: 35,
  },
  chats: {
    phone: [
      [95, 80, 4],
      [189, 44, 1],
      [249, 160, 1],
      [425, 160, 1],
    ],
    tablet: [
      [115, 80, 4],
      [209, 44, 1],
      [273, 200, 2],
      [493, 200, 2],
    ],
    lift: 55,
  },
  profile: {
    phone: [
      [168, 96, 1, 96, 'left'],
      [290, 171, 1],
      [477, 275, 1],
    ],
    tablet: [
      [176, 128, 1, 128, 'left'],
      [330, 280, 2],
      [640, 150, 1],
    ],
    lift: 0,
  },
  music: { phone: SHELVES, tablet: SHELVES, lift: 46 },
};

/**
 * Top of the video skeletons on the home page, before the same shift as for the rows is applied.
 */
const HOME_VIDEOS_TOP_PX = { phone: 304, tablet: 348 };

/** Boxes that are lower than this (in pixels) represent lines, fields or buttons, and have round ends. */
const BAR = 50;

/**
 * On these screens, boxes higher than BAR get a placeholder gradient, which varies with the row
 * and the position in it.
 */
const SCREENS_WITH_PICTURES = ['index', 'music'];

/**
 * Maximum width in pixels of a row that doesn't set its own.
 */
const WIDEST = 1090;

/**
 * Elements of the placeholder must not get the keyboard focus, because it would be lost when the real screen replaces
 * them.
 */
const outOfReach = (page: View | null) => {
  // React calls the ref with null on unmounting, and views without an inert property are left as
  // they are.
  if (page && 'inert' in page) page.inert = true;
};

export function MainScreenPlaceholder({ name }: { name: keyof typeof OUTLINES }) {
  const { isWideLayout, isDesktopLayout, layoutMode } = useLayoutContext();
  const width = useWidthWithoutSidebar();
  const { numColumns, cardWidth, side } = useCardGrid(width);
  const underWay = useContinueStoryHeight();
  const { phone, tablet, desktop = tablet, lift, cards } = OUTLINES[name];
  const isHome = name === 'index';
  // A positive value moves everything up, a negative one down. On desktop, explore's first row
  // goes from 58 to 23. Home also makes room for the continue-story section: with a height of 100
  // there, the shift is 40 - 100 = -60, and the row at 66 moves down to 126.
  const up = (isDesktopLayout ? lift : 0) - (isHome ? underWay : 0);
  // Desktop is checked first, so its rows win even if the layout also counts as wide.
  const rows = isDesktopLayout ? desktop : isWideLayout ? tablet : phone;
  // Low boxes get round ends, and a box as high as its row is wide becomes a circle, such as the
  // 96 by 96 one on the profile. The grid gets three full lines of cards whatever the number of
  // columns.
  return (
    <View ref={outOfReach} aria-hidden style={[styles.page, name === 'music' && isDesktopLayout && styles.besideRail]}>
      {rows.map(([top, height, count, width, place], at) => (
        <View key={top} style={[styles.row, { top: top - up, height }, isWideLayout && styles.wide]}>
          <View style={[styles.boxes, { maxWidth: width ?? WIDEST }, place && [styles.left, { width }]]}>
            {Array.from({ length: count }, (_, i) => (
              <View
                key={i}
                style={[
                  styles.box,
                  (height < BAR || height === width) && { borderRadius: height / 2 },
                  SCREENS_WITH_PICTURES.includes(name) && height > BAR && createPlaceholderGradient(at + i),
                ]}
              />
            ))}
          </View>
        </View>
      ))}
      {isHome && (
        <View
          style={[styles.films, { top: (isWideLayout ? HOME_VIDEOS_TOP_PX.tablet : HOME_VIDEOS_TOP_PX.phone) - up }]}
        >
          <HeroSkeleton layout={computeHeroLayout(width, layoutMode)} />
          <ShelfSkeleton />
          <ShelfSkeleton />
        </View>
      )}
      {cards && (
        <View style={[styles.cards, { top: cards - up, paddingHorizontal: side }]}>
          {Array.from({ length: 3 * numColumns }, (_, at) => (
            <SkeletonExploreCard key={at} at={at} width={cardWidth} />
          ))}
        </View>
      )}
      {name !== 'profile' && name !== 'music' && (
        <ScrollProvider>
          <MainHeader />
        </ScrollProvider>
      )}
    </View>
  );
}

/**
 * The border in the page's colour takes up the width of the sidebar, and absolutely positioned
 * rows start inside it, so the music page's rows move to the right.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: palette.navy[750] },
  besideRail: { borderLeftWidth: SIDEBAR_WIDTH, borderColor: palette.navy[750] },
  row: { position: 'absolute', right: 0, left: 0, alignItems: 'center', paddingHorizontal: 12 },
  wide: { paddingHorizontal: 24 },
  boxes: { flex: 1, width: '100%', flexDirection: 'row', gap: 12 },
  left: { alignSelf: 'flex-start' },
  box: {
    flex: 1,
    borderRadius: 16,
    ...gradientStyle('135deg', `${palette.blue[500]}4D`, `${palette.blue[500]}1A`),
  },
  films: { position: 'absolute', right: 0, left: 0 },
  cards: { position: 'absolute', right: 0, left: 0, flexDirection: 'row', flexWrap: 'wrap' },
});
