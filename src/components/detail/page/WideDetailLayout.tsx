/*
 * Arranges the pieces of a detail page in two columns: media, panel and comments on the left,
 * description and the remaining sections on the right. Two measurements steer it: the height of
 * the left column decides where that column sticks, and the width of the right one is reported
 * through pieces so that the bottom bar can match it. The header and the bar lie outside the
 * scroll view, so its padding has to keep room for them. Everything shown comes from layout and
 * pieces; the one state held here is the left column's height.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { BlurredPictureBackground } from '@/components/kit/look/BlurredPictureBackground';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DesktopHeaderBar } from '@/components/shell/desktop/DesktopHeaderBar';
import {
  DETAIL_DESKTOP_COLUMN_GAP,
  DETAIL_DESKTOP_HERO_WIDTH,
  DETAIL_DESKTOP_MAX_WIDTH,
  DETAIL_DESKTOP_PADDING_H,
} from '@/constants/layout';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { Breadcrumb } from './Breadcrumb';
import type { DetailLayoutProps, DetailScreenElements } from './DetailScreenLayout.types';
import { RoundButton } from './DetailTopBar';
import { EmittingScrollView } from './EmittingScrollView';
import { useIsKeyboardOpen } from './useIsKeyboardOpen';

/**
 * The order differs from NarrowDetailLayout: renderAfterDescription is placed above the
 * description here, and the comments stand under the card in the left column. Breadcrumbs and
 * renderAboveComments are used in this layout and not in the narrow one.
 */
export function WideDetailLayout({ layout, pieces }: { layout: DetailLayoutProps; pieces: DetailScreenElements }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardOpen();
  const { scroll, steps, hasFilms: hasVideos, columnWidth } = pieces;
  // With videos the step buttons sit 56 above the lower edge of the hero instead of 12.
  const stepPlace = [styles.step, hasVideos && styles.raised];
  const { windowHeight } = useLayoutContext();
  // Stays 0 until the first layout; the column then sticks at 80 in a window at least 100 high.
  const [leftHeight, setLeftHeight] = useState(0);
  // A column that fits sticks below the header; a taller one first scrolls until its end is
  // visible. In a window of 800, a height of 600 gives min(80, 180) = 80. A height of 1200 gives
  // min(80, -420) = -420, so the column stops with its lower edge at 780, which is 20 above the
  // window's end.
  const staying = webStyle({ position: 'sticky', top: Math.min(HEADER + GAP, windowHeight - leftHeight - GAP) });
  // The bar takes the full width while columnWidth is still 0, and a measured width of 0 is not
  // reported. The breadcrumb check is wrapped in Boolean because a bare length of 0 would be
  // rendered as a number, which React Native does not allow outside Text.
  return (
    <>
      <DesktopHeaderBar />
      {!isKeyboardShown && (
        <View style={styles.bottomArea}>
          <View style={styles.bottomRow}>
            <View style={[styles.fade, { width: columnWidth }]} />
            <View style={[styles.bottomBar, { width: columnWidth || '100%', paddingBottom: Math.max(bottom, 10) }]}>
              {pieces.bottomBar}
            </View>
          </View>
        </View>
      )}
      <EmittingScrollView
        ref={scroll.page}
        {...scroll.handlers}
        scrollEventThrottle={64}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        refreshControl={<PullRefresh refreshing={layout.loading} onRefresh={layout.onRefresh} top={HEADER} />}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <BlurredPictureBackground source={pieces.ambience} />
        <View style={styles.frame}>
          {Boolean(layout.breadcrumb?.length) && <Breadcrumb crumbs={layout.breadcrumb!} />}
          <View style={styles.columns}>
            <View
              onLayout={({ nativeEvent }) => setLeftHeight(nativeEvent.layout.height)}
              style={[styles.left, staying]}
            >
              <View style={styles.card}>
                <View style={styles.hero}>
                  {pieces.media}
                  {pieces.topBar}
                  {steps.previous && (
                    <View style={[stepPlace, styles.previous]}>
                      <RoundButton label={t('common.previousImage')} onPress={steps.previous}>
                        <Ionicons name="chevron-back" size={22} color={palette.white} style={TEXT_ON_PICTURE_STYLE} />
                      </RoundButton>
                    </View>
                  )}
                  {steps.next && (
                    <View style={[stepPlace, styles.next]}>
                      <RoundButton label={t('common.nextImage')} onPress={steps.next}>
                        <Ionicons
                          name="chevron-forward"
                          size={22}
                          color={palette.white}
                          style={TEXT_ON_PICTURE_STYLE}
                        />
                      </RoundButton>
                    </View>
                  )}
                </View>
                <View style={styles.belowHero}>
                  <View style={styles.buttons}>
                    <View style={styles.badges}>{layout.renderBadges?.()}</View>
                    {pieces.toggles}
                  </View>
                  {pieces.panel}
                </View>
              </View>
              <View style={styles.belowCard}>
                {layout.renderAboveComments?.()}
                <View ref={scroll.comments}>{pieces.comments}</View>
              </View>
            </View>
            <View
              onLayout={({ nativeEvent }) => nativeEvent.layout.width && pieces.onColumnWidth(nativeEvent.layout.width)}
              style={styles.right}
            >
              {layout.renderBeforeDescription?.()}
              {layout.renderAfterDescription?.()}
              <View style={styles.inset}>{pieces.description}</View>
              {layout.renderOpening?.()}
              {pieces.tags}
              <View style={styles.inset}>{pieces.stats}</View>
              {layout.renderAccordions?.()}
              {pieces.related}
            </View>
          </View>
        </View>
      </EmittingScrollView>
    </>
  );
}

/**
 * Used for the content's top padding, the sticky position, the pull-to-refresh offset and the
 * browser's scroll padding, so that none of them ends up under the header bar.
 */
const HEADER = 60;
const GAP = 20;

/**
 * The columns need alignItems 'flex-start': a stretched left column would be as tall as the row,
 * leaving it no room to stick and spoiling its measured height. The bottom row subtracts the side
 * padding twice from the maximum width, because the frame has that padding inside its own maximum;
 * this lines up both right edges. The fade is 36 high and reaches 16 behind the bar, as far as the
 * bar's rounded corners go, so 20 of it shows above. It turns solid at 60%, about 22 down, just
 * past the bar's upper edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: palette.navy[900], ...webStyle({ scrollPaddingTop: HEADER, scrollPaddingBottom: 90 }) },
  content: { paddingTop: HEADER, paddingBottom: 120 },
  frame: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: DETAIL_DESKTOP_PADDING_H,
    paddingTop: GAP,
  },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: DETAIL_DESKTOP_COLUMN_GAP },
  left: { flexBasis: DETAIL_DESKTOP_HERO_WIDTH, flexShrink: 1, minWidth: 260, gap: 16 },
  right: { flexBasis: 400, flexGrow: 1, flexShrink: 1, minWidth: 400 },
  inset: { marginHorizontal: 12 },
  card: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[875],
    boxShadow: `0 24px 64px ${palette.blackAlpha[60]}`,
  },
  belowCard: { gap: 16, marginHorizontal: -12 },
  hero: { aspectRatio: 3 / 4, overflow: 'hidden' },
  step: { position: 'absolute', bottom: 12, zIndex: 2 },
  raised: { bottom: 56 },
  previous: { left: 12 },
  next: { right: 12 },
  belowHero: { gap: 8, padding: 12 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  bottomArea: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 50,
    paddingHorizontal: DETAIL_DESKTOP_PADDING_H,
    pointerEvents: 'box-none',
  },
  bottomRow: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH - 2 * DETAIL_DESKTOP_PADDING_H,
    alignItems: 'flex-end',
    alignSelf: 'center',
    pointerEvents: 'box-none',
  },
  fade: {
    height: 36,
    marginBottom: -16,
    pointerEvents: 'none',
    ...gradientStyle('to bottom', `${palette.navy[900]}00`, `${palette.navy[900]} 60%`),
  },
  bottomBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 10,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[900],
  },
});
