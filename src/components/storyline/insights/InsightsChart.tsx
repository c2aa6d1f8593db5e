/*
 * Draws one insight metric over time, with a dropdown to choose which one. The chosen metric
 * selects both the value taken from each point and the format of the figures, so the two cannot
 * drift apart.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { DailyValueChart } from '@/components/kit/charts/DailyValueChart';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { INSIGHT_METRICS } from '@/constants/insights';
import type { InsightMetric, StorylineInsights } from '@/types/insights';
import { cardStyles } from './cardStyles';
import { formatMetricValue } from './insightRules';

/**
 * Built once when the module loads, because the metrics are constant. Metrics not marked chartable
 * are left out here, though the insights screen still shows their totals.
 */
const OPTIONS = INSIGHT_METRICS.filter(({ chartable }) => chartable).map(({ key, icon }) => ({
  value: key,
  translationKey: `creatorInsight.metrics.${key}`,
  icon,
}));

export function InsightsChart({ series = [] }: Pick<StorylineInsights, 'series'>) {
  const { t } = useTranslation();
  const [metric, setMetric] = useState<InsightMetric>('impressions');
  // A point that lacks the metric gives NaN, which becomes 0, so a gap in the data is drawn as a
  // zero and not skipped. A missing series becomes an empty list.
  return (
    <View style={cardStyles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={[cardStyles.heading, styles.heading]}>
          {t('creatorInsight.overTime')}
        </Text>
        <DropdownButton label={t('creatorInsight.overTime')} options={OPTIONS} value={metric} onSelect={setMetric} />
      </View>
      <DailyValueChart
        points={series.map(point => ({ value: Number(point[metric]) || 0, label: point.label }))}
        format={value => formatMetricValue(metric, value)}
        empty={t('creatorInsight.noData')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  heading: { flexShrink: 0 },
});
