/*
 * Presents the rating statistics of a model: the average, a bar for each star level and a button
 * for the reader's own review. The bars double as a filter, but the selected level belongs to the
 * parent, which gets each change through onStar and passes the result back as star.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { LlmReview, LlmReviewStats } from '@/types/llm';
import { StarRating } from '../StarRating';

interface Props {
  iconUrl?: string;
  /**
   * Null means not known yet, which is shown differently from a model with zero ratings.
   */
  stats: LlmReviewStats | null;
  /**
   * A review here turns the button from writing into updating and adds a line with the reader's
   * stars below it.
   */
  own: LlmReview | null;
  onWrite: () => void;
  /** Number of stars by which the reviews are filtered; null shows all. */
  star: number | null;
  onStar: (star: number | null) => void;
}

export function ReviewSummary({ iconUrl, stats, own, onWrite, star, onStar }: Props) {
  const { t } = useTranslation();
  // The defaults let everything be drawn without statistics. The average then appears as a dash
  // instead of 0.0, and the counts stay blank, so the zeros aren't mistaken for real figures.
  const { averageRating = 0, totalRatings = 0, distribution = {} } = stats ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.average}>
        {Boolean(iconUrl) && <Picture source={iconUrl} contentFit="contain" style={styles.icon} />}
        <Text style={styles.number}>{stats ? averageRating.toFixed(1) : '–'}</Text>
        <View style={styles.words}>
          <StarRating rating={averageRating} size={20} />
          {stats && <StyledText size="note">{t('chatSettings.llms.ratingsCount', { count: totalRatings })}</StyledText>}
        </View>
      </View>
      <View>
        {[5, 4, 3, 2, 1].map(stars => {
          // A level missing from the distribution counts as 0. The bar width is the rounded share
          // of all ratings: 3 of 8 is 37.5, so 38%. With no ratings the width is set to 0%
          // directly, since 0 / 0 would give NaN.
          const count = distribution[stars] ?? 0;
          // Pressing the active row clears the filter: with 4 selected, another press on 4 sends
          // null, while a press on 2 sends 2.
          const isActive = star === stars;
          return (
            <PressableElement
              key={stars}
              accessibilityState={{ selected: isActive }}
              onPress={() => onStar(isActive ? null : stars)}
              style={[styles.row, isActive && styles.active]}
            >
              <Text style={styles.stars}>{stars}</Text>
              <View role="img" aria-label={t('chatSettings.llms.starUnit')}>
                <MaterialCommunityIcons name="star" size={14} color={palette.gold[550]} />
              </View>
              <View style={styles.bar}>
                <View
                  {...highContrastFillProps}
                  style={[styles.filled, { width: `${totalRatings ? Math.round((count / totalRatings) * 100) : 0}%` }]}
                />
              </View>
              <Text style={styles.count}>{stats && formatNumber(count)}</Text>
            </PressableElement>
          );
        })}
      </View>
      <PillButton
        label={t(`chatSettings.llms.${own ? 'updateRating' : 'writeReview'}`)}
        icon={<MaterialCommunityIcons name={own ? 'pencil' : 'star-plus-outline'} size={19} color={palette.white} />}
        onPress={onWrite}
      />
      {own && (
        <View style={styles.own}>
          <StyledText size="note">{t('chatSettings.llms.yourRating')}</StyledText>
          <StarRating rating={own.rating} size={14} />
        </View>
      )}
    </View>
  );
}

/**
 * In row, the margin of -8 and the padding of 8 cancel out, so the highlight reaches past the
 * content while the text stays aligned with the card. The minimum width of count keeps the bars
 * equally long for short numbers.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: palette.navy[650] },
  average: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 44, height: 44 },
  number: { ...TEXT_SIZES[36], color: palette.white, fontFamily: 'Poppins-Medium' },
  words: { gap: 2 },
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: -8,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  active: { backgroundColor: palette.goldAmberAlpha[20] },
  stars: { ...TEXT_SIZES[14], width: 10, color: palette.white, textAlign: 'right' },
  bar: { flex: 1, height: 8, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[10] },
  filled: { height: 8, borderRadius: 99, backgroundColor: palette.gold[550] },
  count: { ...TEXT_STYLES.note, minWidth: 28, textAlign: 'right' },
  own: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
