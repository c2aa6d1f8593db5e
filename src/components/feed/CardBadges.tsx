/*
 * Draws the small marks on a feed card: a row of square badges, a pill naming the content type and
 * an age rating chip. What appears depends only on the item and the props, as no state is kept.
 * The row and the pill both ask hasGameMaster, so they agree on which items carry that sign.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type AudienceGender, type ContentCategoryStyle, GENDER_CHIP_CONFIG } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import type { FeedItem } from '@/types/feed';
import { getCategoryTheme } from './categoryTheme';

/**
 * Has to fit the 18 by 18 square with room around it; the "new" icon is drawn one larger.
 */
const SIZE = 11;

interface Props {
  item: FeedItem;
  isNew: boolean;
  /**
   * Does two jobs: its presence shows the trending badge and its value colours it.
   */
  engagementColor?: string;
  showCategory: boolean;
}

/**
 * The badges keep a fixed order, and each one that doesn't apply is left out, so the rest close
 * up. The row wraps when they don't fit the width.
 */
export function StorylineBadges({ item, isNew, engagementColor, showCategory }: Props) {
  // Used only where item.category is set, so the result for an item without a category is never
  // drawn.
  const theme = getCategoryTheme(item.category);
  // The cast only satisfies the type checker. A gender without an entry in the config gives
  // undefined, which leaves the badge out.
  const audience = GENDER_CHIP_CONFIG[item.targetAudience?.gender as AudienceGender];
  return (
    <View style={styles.row}>
      {showCategory && item.category && (
        <Square color={theme.color}>
          <MaterialCommunityIcons name={theme.icon} size={SIZE} color={palette.white} />
        </Square>
      )}
      {engagementColor && (
        <Square color={engagementColor}>
          <Ionicons name="trending-up" size={SIZE} color={palette.white} />
        </Square>
      )}
      {item.featured && <CardBadgeIcon kind="featured" />}
      {isNew && (
        <Square color={palette.brightRedAlpha[90]}>
          <MaterialCommunityIcons name="new-box" size={SIZE + 1} color={palette.white} />
        </Square>
      )}
      {hasGameMaster(item) && <CardBadgeIcon kind="gameMaster" />}
      {item.visualNovelReady && <CardBadgeIcon kind="visualNovel" />}
      {audience && (
        <Square color={audience.fill}>
          <Ionicons name={audience.icon} size={SIZE} color={palette.white} />
        </Square>
      )}
    </View>
  );
}

/**
 * The keys are the kinds CardBadgeIcon accepts, so a new kind needs just an entry here. `as const`
 * keeps the icon names literal, as the typed `name` prop requires.
 */
const SIGNS = {
  featured: { color: palette.goldenrod, icon: 'star' },
  gameMaster: { color: palette.indigo[325], icon: 'wizard-hat' },
  visualNovel: { color: palette.purple[750], icon: 'book-open-page-variant' },
} as const;

export function CardBadgeIcon({ kind }: { kind: keyof typeof SIGNS }) {
  const { color, icon } = SIGNS[kind];
  return (
    <Square color={color}>
      <MaterialCommunityIcons name={icon} size={SIZE} color={palette.white} />
    </Square>
  );
}

/**
 * Gives the badges a common size and outline. It is a const below the components that use it,
 * which works because they read it only while rendering.
 */
const Square = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={[styles.square, { backgroundColor: color }]}>{children}</View>
);

/**
 * Either the id or the flag is enough. Boolean keeps the id itself from being passed on as the
 * result.
 */
const hasGameMaster = ({ _dmConfigId, dmV2Ready }: FeedItem) => Boolean(_dmConfigId || dmV2Ready);

/**
 * The colours and the label come from `look`; the item only decides which signs precede the label.
 * The wrapper of the signs is left out when there are none, since even an empty one would add the
 * pill's gap of 4 before the text.
 */
export function ContentTypeBadge({ item, look }: { item: FeedItem; look: ContentCategoryStyle }) {
  const { t } = useTranslation();
  // The dark edge is added only when the text colour equals palette.white exactly; the same white
  // written differently would go without it.
  return (
    <View style={[styles.type, { backgroundColor: look.badgeBg, borderColor: look.badgeBorderColor }]}>
      {(hasGameMaster(item) || item.visualNovelReady) && (
        <View style={styles.signs}>
          {hasGameMaster(item) && <MaterialCommunityIcons name="wizard-hat" size={11} color={look.badgeTextColor} />}
          {item.visualNovelReady && <MaterialCommunityIcons name="movie-open" size={11} color={look.badgeTextColor} />}
        </View>
      )}
      <Text
        numberOfLines={1}
        style={[styles.typeText, look.badgeTextColor === palette.white && styles.edged, { color: look.badgeTextColor }]}
      >
        {toLocalUpperCase(t(look.text))}
      </Text>
    </View>
  );
}

/**
 * "M" is amber and "18+" pink. The automatic left margin pushes the chip to the far end when its
 * parent is a row.
 */
export function AgeRatingChip({ rating }: { rating: 'M' | '18+' }) {
  return (
    <View style={[styles.rating, { backgroundColor: rating === 'M' ? AMBER : palette.hotPinkAlpha[80] }]}>
      <Text style={styles.ratingText}>{rating}</Text>
    </View>
  );
}

const AMBER = '#B45309';

/**
 * The square's outline is a shadow with a spread of 1, which lies outside the box and takes no
 * room from the icon as a border would. `signs` wraps inside a fixed height of 11 with hidden
 * overflow, so an icon that no longer fits the width drops to a second line and disappears whole
 * instead of being cut in half. The pill's gradient has two equal stops, which makes it an even
 * tint.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 3, flexShrink: 1 },
  square: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    boxShadow: `0 0 0 1px ${palette.blackAlpha[30]}`,
  },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    height: 18,
    paddingHorizontal: 7,
    borderRadius: 99,
    borderWidth: 1,
    ...gradientStyle('to bottom', palette.blackAlpha[40], palette.blackAlpha[40]),
  },
  signs: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, height: 11, overflow: 'hidden' },
  typeText: { ...TEXT_SIZES[11], fontFamily: 'Roboto-Bold', letterSpacing: 0.3 },
  edged: webStyle({ textShadow: `0 0 1px ${palette.black}, 0 0 2px ${palette.black}, 0 1px 3px ${palette.black}` }),
  rating: { height: 18, justifyContent: 'center', marginLeft: 'auto', paddingHorizontal: 6, borderRadius: 99 },
  ratingText: { ...TEXT_SIZES[11], color: palette.white, fontFamily: 'Roboto-Bold' },
});
