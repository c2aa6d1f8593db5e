/*
 * Draws the detail page as grey placeholders, in a wide two-column or a narrow stacked
 * arrangement. The id from the route looks up a card, and whatever cover and description that card
 * gives is shown at once in place of the grey. Hero and description are built first as elements
 * and then placed by one of two returns, so both arrangements share the same pieces and differ in
 * order and spacing. Several sizes repeat those of NarrowDetailLayout and WideDetailLayout, which
 * keeps content from jumping when one of them takes over.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { Picture } from '@/components/kit/Picture';
import { Skeleton } from '@/components/kit/Skeleton';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DesktopHeaderBar } from '@/components/shell/desktop/DesktopHeaderBar';
import {
  DETAIL_DESKTOP_COLUMN_GAP,
  DETAIL_DESKTOP_HERO_WIDTH,
  DETAIL_DESKTOP_MAX_WIDTH,
  DETAIL_DESKTOP_PADDING_H,
} from '@/constants/layout';
import { palette } from '@/constants/palette';
import { calculatedHeroImageHeight } from '@/constants/window';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { getPressedCard } from '@/services/detail/pressedCard';
import type { DetailRecord } from '@/types/detailPage';
import { CustomAccordion } from '../CustomAccordion';
import { DescriptionBox } from '../text/DescriptionBox';
import { DetailTopBar } from './DetailTopBar';
import { HeroBottomGradient } from './NarrowDetailLayout';

interface Props {
  onBackPress: () => void;
  preview?: boolean;
  /**
   * Stands above the description in the wide arrangement and below it in the narrow one.
   */
  cast?: ReactNode;
}

/**
 * Badges, Rest, Description and styles are constants declared further down. That works because
 * they are read while rendering, after the module has run to its end; reading them at the top
 * level up here would throw.
 */
export function DetailSkeleton({ onBackPress, preview = false, cast }: Props) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const { _characterId, _storylineId } = useRouteParams<{ _characterId?: string; _storylineId?: string }>();
  // The character id wins when both are present, and the same test picks the description's kind
  // below. With neither id the lookup receives undefined, and a missing card leads to the grey
  // lines.
  const card = getPressedCard(_characterId ?? _storylineId);
  const cover = coverCardUrl(card?.cover);
  // The cast silences the compiler, so a field that DescriptionBox reads in its card mode has to
  // exist on the card as well. In the narrow arrangement narrowKnown comes later in the style
  // array, so its top margin of 18 replaces the 5 of known.
  const description = card ? (
    <View style={[styles.known, !isWideLayout && styles.narrowKnown]}>
      <DescriptionBox
        isCard
        data={card as DetailRecord}
        kind={_characterId ? 'character' : 'storyline'}
        isWide={isWideLayout}
      />
    </View>
  ) : (
    <Description />
  );
  // Painted from back to front: grey fill, cover, gradient, buttons. The grey remains when there
  // is no cover. A fragment has no box of its own and these layers are positioned absolutely, so
  // whoever places the hero must give its wrapper a height. The cover's point sets the vertical
  // crop: 20 becomes "20%", a missing one "50%", and 0 stays 0 because ?? replaces just null and
  // undefined.
  const hero = (
    <>
      <View style={styles.hero} />
      {cover && (
        <Picture
          source={cover}
          contentFit="cover"
          contentPosition={{ top: `${card?.cover?.point ?? 50}%` }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {cover && !isWideLayout && <HeroBottomGradient />}
      <DetailTopBar
        compact={isWideLayout}
        label={preview ? t('common.previewMode') : undefined}
        onBackPress={onBackPress}
      />
    </>
  );
  // The wrapper takes its height from its width at 3:4, so 300 wide gives 400 high. The frame's
  // top padding of 80 equals HEADER + GAP (60 + 20) in WideDetailLayout, which leaves room for the
  // header bar drawn over the scroll view.
  if (isWideLayout) {
    return (
      <BodyContainer>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={styles.frame}>
          <View style={styles.left}>
            <View style={styles.card}>
              <View style={styles.wideHero}>{hero}</View>
              <Badges />
            </View>
          </View>
          <View style={styles.right}>
            {cast}
            {description}
            <Rest />
          </View>
        </ScrollView>
        <DesktopHeaderBar />
      </BodyContainer>
    );
  }
  // The content is pulled 120 up over the hero, the same distance as OVERLAP in
  // NarrowDetailLayout. The bar at the bottom keeps at least 10 of padding: an inset of 34 gives
  // 34, an inset of 0 gives 10.
  return (
    <BodyContainer>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
        <View style={{ height: calculatedHeroImageHeight }}>{hero}</View>
        <View style={styles.over}>
          <Badges />
          {description}
          {cast}
          <Rest />
        </View>
      </ScrollView>
      <View style={[styles.bottomBar, { paddingBottom: Math.max(bottom, 10) }]}>
        <Skeleton width={48} height={48} borderRadius={12} />
        <Skeleton width={48} height={48} borderRadius={12} />
        <Skeleton height={48} borderRadius={99} style={styles.grow} />
      </View>
    </BodyContainer>
  );
}

const Badges = () => (
  <View style={[styles.row, styles.inset]}>
    <Skeleton width={72} height={26} borderRadius={99} />
    <Skeleton width={34} height={26} borderRadius={99} />
  </View>
);

const Description = () => (
  <View style={styles.description}>
    <Skeleton width="70%" height={26} />
    <Skeleton width="100%" height={15} />
    <Skeleton width="95%" height={15} />
    <Skeleton width="60%" height={15} />
    <Skeleton width="45%" height={12} />
  </View>
);

/**
 * The widths of the first row serve as React keys too, so they must differ from each other. They
 * add up to 388; with four gaps of 6 and 24 of padding the row needs 436, and what does not fit is
 * cut off by the clipped style instead of wrapping.
 */
const Rest = () => (
  <>
    <View style={[styles.row, styles.inset, styles.clipped]}>
      {[92, 70, 84, 64, 78].map(width => (
        <Skeleton key={width} width={width} height={28} borderRadius={99} />
      ))}
    </View>
    <View style={styles.stats}>
      {[0, 1, 2, 3].map(i => (
        <View key={i} style={styles.row}>
          <Skeleton variant="circle" width={19} />
          <Skeleton width={26} height={13} />
        </View>
      ))}
    </View>
    <View style={[styles.row, styles.creator]}>
      <Skeleton variant="circle" width={44} />
      <View style={styles.lines}>
        <Skeleton width={120} height={14} />
        <Skeleton width={170} height={12} />
      </View>
      <Skeleton width={84} height={36} borderRadius={99} />
    </View>
    <CustomAccordion loading title="" />
    <CustomAccordion loading title="" />
  </>
);

/**
 * The hero wrapper has square corners of its own; overflow 'hidden' on card is what rounds them.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: palette.navy[900] },
  hero: { ...StyleSheet.absoluteFill, backgroundColor: palette.coolGrayAlpha[15] },
  frame: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: DETAIL_DESKTOP_COLUMN_GAP,
    paddingHorizontal: DETAIL_DESKTOP_PADDING_H,
    paddingTop: 80,
  },
  left: { flexBasis: DETAIL_DESKTOP_HERO_WIDTH, flexShrink: 1, minWidth: 260 },
  right: { flexBasis: 400, flexGrow: 1, flexShrink: 1, minWidth: 400 },
  card: {
    overflow: 'hidden',
    paddingBottom: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
  },
  wideHero: { aspectRatio: 3 / 4, marginBottom: 12 },
  over: { marginTop: -120, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  inset: { paddingHorizontal: 12 },
  clipped: { height: 28, marginBottom: 14, overflow: 'hidden' },
  description: {
    gap: 10,
    marginHorizontal: 12,
    marginVertical: 12,
    padding: 17,
    borderRadius: 12,
    borderWidth: 3,
    borderColor: palette.coolGrayAlpha[12],
    backgroundColor: palette.blueGray[875],
  },
  known: { marginTop: 5, marginHorizontal: 12 },
  narrowKnown: { marginTop: 18 },
  stats: {
    minHeight: 52,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginBottom: 12,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: palette.whiteAlpha[8],
  },
  creator: { gap: 12, marginHorizontal: 12, marginBottom: 16 },
  lines: { flex: 1, gap: 8 },
  bottomBar: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 8,
    borderTopWidth: 2,
    borderTopColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[900],
  },
  grow: { flex: 1 },
});
