/*
 * Arranges the ready-made pieces of a detail page in one scrolling column with a fixed bar at the
 * bottom. The caller passes data and render functions in layout and finished elements in pieces;
 * the code here decides order, overlap and spacing. The refs and handlers in pieces.scroll connect
 * the scroll view and the comments to whoever moves the page. The bar is taken away while the
 * keyboard is open, which leaves its height to the content.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { gradients, palette } from '@/constants/palette';
import { calculatedHeroImageHeight, EXPANDED_HERO_IMAGE_HEIGHT } from '@/constants/window';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { DetailLayoutProps, DetailScreenElements } from './DetailScreenLayout.types';
import { EmittingScrollView } from './EmittingScrollView';
import { useIsKeyboardOpen } from './useIsKeyboardOpen';

export function NarrowDetailLayout({ layout, pieces }: { layout: DetailLayoutProps; pieces: DetailScreenElements }) {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardOpen();
  // An open panel changes three things together: the hero takes its expanded height, the gradient
  // goes, and the content starts 10 below the hero instead of 120 up over it. Changing one alone
  // would lay the content over the expanded media or leave a fade with nothing on it.
  const { isPanelOpen, scroll } = pieces;
  return (
    // Reversed order: screen readers and the keyboard reach the main button first, although it is shown at the bottom.
    <View style={styles.upwards}>
      {!isKeyboardShown && (
        <View style={[styles.bottomBar, { paddingBottom: Math.max(bottom, 10) }]}>
          <View style={styles.end} />
          {pieces.bottomBar}
        </View>
      )}
      <EmittingScrollView
        ref={scroll.page}
        {...scroll.handlers}
        scrollEventThrottle={32}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        refreshControl={<PullRefresh refreshing={layout.loading} onRefresh={layout.onRefresh} />}
        style={styles.page}
      >
        <View style={{ height: isPanelOpen ? EXPANDED_HERO_IMAGE_HEIGHT : calculatedHeroImageHeight }}>
          {pieces.media}
          {!isPanelOpen && <HeroBottomGradient />}
          {pieces.topBar}
        </View>
        <View style={isPanelOpen ? styles.below : styles.over}>
          <View style={styles.inset}>
            <View style={styles.buttons}>
              <View style={styles.badges}>{layout.renderBadges?.()}</View>
              {pieces.toggles}
            </View>
            {pieces.panel}
            {layout.renderBeforeDescription?.()}
            {pieces.description}
          </View>
          {layout.renderOpening?.()}
          {layout.renderAfterDescription?.()}
          {pieces.tags}
          {pieces.stats}
          {layout.renderAccordions?.()}
          {pieces.related}
          <View ref={scroll.comments}>{pieces.comments}</View>
        </View>
      </EmittingScrollView>
    </View>
  );
}

/**
 * Fills its nearest parent, so it belongs inside a box with a height. It ignores touches, which
 * therefore still reach the media beneath.
 */
export const HeroBottomGradient = () => <View style={styles.fade} />;

/**
 * DetailSkeleton repeats this distance as a plain -120; change both together or the content jumps
 * once the page has loaded.
 */
const OVERLAP = 120;
const SPACE_FOR_MUSIC_BUTTON_PX = 50;

/**
 * The two lists are paired by index, so each colour needs a stop at the same place; a missing one
 * would produce "NaN%". Stops are fractions: 0.5 becomes "50%".
 */
const [fadeColours, fadeStops] = [gradients.fadeToNavy900, gradients.fadeToNavy900Locations];

/**
 * The strip called end sits on top of the bar's upper edge through bottom '100%'. The scroll view
 * comes later in the tree and would paint over it, hence the zIndex on bottomBar. Appending 00 to
 * the colour gives it zero opacity, which requires a six-digit hex value in the palette.
 */
const styles = StyleSheet.create({
  upwards: { flex: 1, flexDirection: 'column-reverse' },
  page: { backgroundColor: palette.navy[900] },
  fade: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    ...gradientStyle('to bottom', ...fadeColours.map((colour, i) => `${colour} ${fadeStops[i]! * 100}%`)),
  },
  over: { marginTop: -OVERLAP, paddingBottom: SPACE_FOR_MUSIC_BUTTON_PX },
  below: { paddingTop: 10, paddingBottom: SPACE_FOR_MUSIC_BUTTON_PX },
  inset: { paddingHorizontal: 12 },
  buttons: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, marginBottom: 10 },
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  end: {
    position: 'absolute',
    right: 0,
    bottom: '100%',
    left: 0,
    height: 32,
    marginBottom: 2,
    pointerEvents: 'none',
    ...gradientStyle('to bottom', `${palette.navy[900]}00`, palette.navy[900]),
  },
  bottomBar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 8,
    borderTopWidth: 2,
    borderTopColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[900],
  },
});
