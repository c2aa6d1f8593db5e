/*
 * Draws the cover of a chat card inside a frame whose gradient depends on the category. The
 * picture comes from the story snapshot, or else from its first character, and a labelled
 * placeholder icon stands in when neither gives a URL. An adult mark is laid over the corner in
 * both cases.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { ACTIVITY_CARD_CONSTANTS as SIZE } from '@/constants/layout';
import { CATEGORY_STYLES } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { ChatInfo } from '@/types/chat';

interface Props {
  item: ChatInfo;
  title: string;
  category: string;
  isDesktop: boolean;
}

export function ChatCardCover({ item, title, category, isDesktop }: Props) {
  const { t } = useTranslation();
  // The empty object lets a chat without a snapshot pass through: all three fields are then
  // undefined, which leads to the placeholder and no adult mark.
  const { cover, characterSnapshots, nsfw } = item.storylineSnapshot ?? {};
  // The character's cover is tried when the first call gives null or undefined. The optional steps
  // cover a missing list as well as an empty one.
  const url = coverCardUrl(cover) ?? coverCardUrl(characterSnapshots?.[0]?.cover);
  // Keys are looked up in lower case, so "Storyline" finds "storyline". A category without a style
  // of its own takes the default colours.
  const { borderGradientColors } = CATEGORY_STYLES[category.toLowerCase()] ?? CATEGORY_STYLES.default;
  // The first two colours are used, held flat over the top and bottom tenth of the frame and
  // blended between.
  const [from, to] = borderGradientColors;
  return (
    <View
      style={[
        styles.frame,
        gradientStyle('to bottom', `${from} 10%`, `${to} 90%`),
        { width: isDesktop ? SIZE.THUMB_WIDTH_DESKTOP : SIZE.THUMB_WIDTH },
      ]}
    >
      {url ? (
        <Picture
          source={url}
          alt={t('common.coverOf', { name: title })}
          recyclingKey={item._id}
          contentFit="cover"
          cachePolicy="memory-disk"
          transition={150}
          style={styles.cover}
        />
      ) : (
        <View accessible accessibilityLabel={t('a11y.noImageAvailable')} style={[styles.cover, styles.empty]}>
          <Ionicons name="image-outline" size={40} color={palette.whiteAlpha[40]} />
        </View>
      )}
      {nsfw && <Text style={styles.adult}>18+</Text>}
    </View>
  );
}

/**
 * The border is really the frame's gradient showing through its padding of 2. The inner radius is
 * 16 - 2 = 14 so that the corners run parallel; a new padding needs the same change there.
 */
const styles = StyleSheet.create({
  frame: { height: '100%', padding: 2, borderRadius: 16 },
  cover: { flex: 1, borderRadius: 16 - 2, backgroundColor: palette.navy[425] },
  empty: { alignItems: 'center', justifyContent: 'center' },
  adult: {
    ...TEXT_SIZES[11],
    position: 'absolute',
    top: 6,
    left: 6,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: palette.pink[625],
    color: palette.white,
    fontFamily: 'Roboto-Bold',
  },
});
