/*
 * Shows a creator's engagement over a chosen period, as a total, a breakdown by kind and a daily
 * chart. The period and kind picked by the user form the record's key and the request parameters,
 * so changing either calls for other data. The response is summarized once, and both the total and
 * the chart read that summary, while the breakdown reads the response itself. The picker stays in
 * place during loading and after an error, so another choice remains possible.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DailyValueChart } from '@/components/kit/charts/DailyValueChart';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { ENGAGEMENT_BREAKDOWN_ITEMS, ENGAGEMENT_TYPE_OPTIONS, PERIOD_OPTIONS } from '@/constants/statistics';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { EngagementKind } from '@/types/statistics';
import { CreatorStatTile } from '../CreatorStatTile';
import { GradientPanel } from '../GradientPanel';
import { type StatsPeriod, StatsPeriodPicker } from '../StatsPeriodPicker';
import { formatEngagementAmount, formatFourDecimals, summarizeEngagement } from './engagement';

export function EngagementCard() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [period, setPeriod] = useState<StatsPeriod>(7);
  // Null stands for all kinds together, and it is the one value for which the breakdown grid
  // appears.
  const [kind, setKind] = useState<EngagementKind | null>(null);
  // `value` is undefined until data has arrived, which the parts below use to choose between
  // figures and skeletons.
  const { value, error, reload } = useServerRecord({
    key: `${userId} ${period} ${kind}`,
    enabled: userId !== undefined,
    load: async signal => {
      // Null is turned into undefined here, so the request names no kind when all are wanted.
      const params = { period, groupBy: 'day', type: kind ?? undefined };
      // A response without a body becomes an empty object. That still counts as loaded, so the
      // skeletons don't stay for good.
      return (await api.get('creator-stats/engagement-trends', { params, signal })).data ?? {};
    },
  });
  // Fetches again when the user comes back to this screen, since the figures may have moved on in
  // the meantime.
  useOnReturnToScreen(reload);

  // Stays undefined while `value` is, and the tile, its line for today and the chart all wait on
  // that.
  const engagement = value && summarizeEngagement(value, kind);
  // The `!` relies on `PERIOD_OPTIONS` holding an entry for each period the picker can set,
  // including the initial 7. A period without one would throw here, before anything is drawn.
  const { translationKey } = PERIOD_OPTIONS.find(option => option.value === period)!;
  return (
    <GradientPanel>
      <StatsPeriodPicker
        kinds={ENGAGEMENT_TYPE_OPTIONS}
        kind={kind}
        onKind={setKind}
        period={period}
        onPeriod={setPeriod}
      />
      {error ? (
        <ListLoadError error={error} retry={reload} />
      ) : (
        <>
          <View style={styles.figure}>
            <CreatorStatTile
              value={engagement && formatFourDecimals(engagement.total)}
              today={engagement && `${t('engagement.card.todayPrefix')}${formatFourDecimals(engagement.last)}`}
              caption={t(translationKey)}
            />
          </View>
          {kind === null && (
            <View style={styles.grid}>
              {ENGAGEMENT_BREAKDOWN_ITEMS.map(({ icon, labelKey, dataKey, decimal }) => {
                // Kept in a variable because the text is needed twice: to choose a font size that
                // fits one line, and to be shown.
                const label = t(`engagement.breakdown.${labelKey}`);
                return (
                  <View key={dataKey} style={styles.item}>
                    <Ionicons aria-hidden name={icon} size={16} color={palette.blue[100]} />
                    <StyledText
                      size="note"
                      numberOfLines={1}
                      style={[styles.name, { fontSize: fontSizeToFitLine(label, 11, 13) }]}
                    >
                      {label}
                    </StyledText>
                    {value ? (
                      <StyledText size="label">{formatEngagementAmount(value.breakdown, dataKey, decimal)}</StyledText>
                    ) : (
                      <Skeleton width={36} height={14} />
                    )}
                  </View>
                );
              })}
            </View>
          )}
          <StyledText size="label">{t('engagement.card.chartTitle')}</StyledText>
          {engagement ? (
            <DailyValueChart
              points={engagement.points}
              format={formatFourDecimals}
              empty={t('engagement.card.noData')}
            />
          ) : (
            <Skeleton width="100%" height={200} borderRadius={12} />
          )}
        </>
      )}
    </GradientPanel>
  );
}

/**
 * A basis of 42% puts two items on a line: two take 84% and leave room for the gap, while a third
 * would exceed the width. `flexGrow` then shares out the rest.
 */
const styles = StyleSheet.create({
  figure: { flexDirection: 'row' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 10 },
  item: { flexGrow: 1, flexBasis: '42%', minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
});
