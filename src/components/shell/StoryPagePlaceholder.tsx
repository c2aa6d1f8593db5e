/*
 * Draws the pressed card's cover where the story's page will have it, so that the picture seems to
 * stay while the rest loads. Narrow layouts use a full-width hero that fades into the background,
 * wide ones a card in a centred column. The sizes come from shared layout constants and have to
 * agree with the real page, or the picture jumps when that page arrives.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_HERO_WIDTH, DETAIL_DESKTOP_MAX_WIDTH, DETAIL_DESKTOP_PADDING_H } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { calculatedHeroImageHeight } from '@/constants/window';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { getPressedCard } from '@/services/detail/pressedCard';

/** While a story's page is loading, shows the picture of the pressed card at its position on that page. */
export function StoryPagePlaceholder({ card }: { card: NonNullable<ReturnType<typeof getPressedCard>> }) {
  const { isWideLayout } = useLayoutContext();
  // `point` is the vertical position of the crop in percent; without one the picture is centred at
  // 50%.
  const { cover } = card;
  return (
    <View style={[styles.page, isWideLayout && styles.wide]}>
      <View style={isWideLayout ? styles.card : styles.hero}>
        <Picture
          source={coverCardUrl(cover)}
          contentFit="cover"
          contentPosition={{ top: `${cover?.point ?? 50}%` }}
          style={StyleSheet.absoluteFill}
        />
        {!isWideLayout && <View style={[StyleSheet.absoluteFill, FADE]} />}
      </View>
    </View>
  );
}

/**
 * The suffix `00` makes the same colour fully transparent, so the picture stays clear down to 40%
 * of its height and then blends into the page's background. This needs `navy[900]` to be a
 * six-digit hex colour.
 */
const FADE = gradientStyle('to bottom', `${palette.navy[900]}00 40%`, palette.navy[900]);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.navy[900] },
  hero: { height: calculatedHeroImageHeight },
  wide: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH,
    alignSelf: 'center',
    paddingTop: 80,
    paddingHorizontal: DETAIL_DESKTOP_PADDING_H,
  },
  card: {
    width: DETAIL_DESKTOP_HERO_WIDTH,
    maxWidth: '45%',
    aspectRatio: 3 / 4,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
