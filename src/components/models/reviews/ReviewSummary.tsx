import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import type { LlmReview, LlmReviewStats } from '@/types/llm';
import { StarRating } from '../StarRating';

interface Props {
  iconUrl?: string;
  stats: LlmReviewStats | null;
  own: LlmReview | null;
  onWrite: () => void;
  /** Filter by number of stars. */
  star: number | null;
  onStar: (star: number | null) => void;
}

export function ReviewSummary({ iconUrl, stats, own, onWrite, star, onStar }: Props) {
  const { t } = useTranslation();
  const { averageRating = 0, totalRatings = 0, distribution = {} } = stats ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.average}>
        {Boolean(iconUrl) && <Picture source={iconUrl} contentFit="contain" style={styles.icon} />}
        <Text style={styles.number}>{stats ? averageRating.toFixed(1) : '–'}</Text>
        <View style={styles.words}>
          <StarRating rating={averageRating} size={20} />
          {stats && <Text style={styles.quiet}>{t('chatSettings.llms.ratingsCount', { count: totalRatings })}</Text>}
        </View>
      </View>
      <View>
        {[5, 4, 3, 2, 1].map(stars => {
          const count = distribution[stars] ?? 0;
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
          <Text style={styles.quiet}>{t('chatSettings.llms.yourRating')}</Text>
          <StarRating rating={own.rating} size={14} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 18, backgroundColor: palette.navy[650] },
  average: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 44, height: 44 },
  number: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 38, lineHeight: 48 },
  words: { gap: 2 },
  quiet: { color: palette.whiteAlpha[70], fontSize: 13.5 },
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: -8,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  active: { backgroundColor: palette.goldAmberAlpha[20] },
  stars: { width: 10, color: palette.white, fontSize: 14, textAlign: 'right' },
  bar: { flex: 1, height: 8, overflow: 'hidden', borderRadius: 4, backgroundColor: palette.whiteAlpha[10] },
  filled: { height: 8, borderRadius: 4, backgroundColor: palette.gold[550] },
  count: { minWidth: 28, color: palette.whiteAlpha[70], fontSize: 13, textAlign: 'right' },
  own: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
