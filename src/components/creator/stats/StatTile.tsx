/*
 * Renders one statistic as a tile: icon, title, value, monthly difference and a trend chip. The
 * state of `metric` drives the display: undefined draws skeletons and hides the chip, while null
 * is drawn as a finished metric full of zeros. The trend passes through `getTrendAppearance`,
 * which picks the text, icon and colour together, and the total goes through the caller's
 * formatter.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { CreatorMetric } from '@/types/statistics';
import { EMPTY_METRIC, formatSignedDifference, getTrendAppearance } from './metricFormat';

interface Props {
  icon: keyof typeof Ionicons.glyphMap;
  title: string;
  about?: string;
  /** Null if the server has no value; undefined while loading. */
  metric: CreatorMetric | null | undefined;
  /**
   * Turns the total into the text shown and defaults to `formatNumber`. It isn't called while the
   * metric is loading.
   */
  format?: (total: number) => string;
}

export function StatTile({ icon, title, about, metric, format = formatNumber }: Props) {
  const { t } = useTranslation();
  // The fallback covers both null and undefined, so the destructuring can't fail. Loading
  // therefore can't be told from these zeros and is tested on `metric` itself below.
  const { total, trend, difference } = metric ?? EMPTY_METRIC;
  // A metric without a trend counts as 0, which gives "0.0%" with the neutral icon.
  const look = getTrendAppearance(trend ?? 0);
  // Compare with undefined strictly: a loose check would also match null and leave a tile without
  // a server value on its skeletons for good.
  const isWaiting = metric === undefined;
  return (
    <View role="group" aria-label={title} style={styles.tile}>
      <View style={styles.head}>
        <Ionicons aria-hidden name={icon} size={22} color={palette.blue[100]} />
        {!isWaiting && (
          <View style={styles.trend}>
            <Ionicons aria-hidden name={look.icon} size={12} color={look.color} />
            <Text style={[styles.percent, { color: look.color }]}>{look.text}</Text>
          </View>
        )}
      </View>
      <StyledText size="label">{title}</StyledText>
      {isWaiting ? (
        <>
          <Skeleton width={70} height={32} borderRadius={8} />
          <Skeleton width={100} height={12} />
        </>
      ) : (
        <>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {format(total)}
          </Text>
          <StyledText size="note">{`${formatSignedDifference(difference)} ${t('stats.ai.thisMonth')}`}</StyledText>
        </>
      )}
      {about && <StyledText size="small">{about}</StyledText>}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    flexBasis: 150,
    gap: 6,
    padding: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  head: { minHeight: 26, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  trend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: palette.blackAlpha[40],
  },
  percent: { ...TEXT_SIZES[11], fontFamily: 'Roboto-Medium' },
  value: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold' },
});
