/*
 * Lists where views came from, with impressions, clicks and click rate for each source.
 * listViewSources supplies the rows already sorted by impressions, and the shared number
 * formatters turn them into text. Roles mark the plain views as a table for assistive technology.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { StorylineInsights } from '@/types/insights';
import { cardStyles } from './cardStyles';
import { formatPercentage, listViewSources } from './insightRules';

/**
 * The order here must match the order of the cells in each row below, because headings and figures
 * are paired by position only.
 */
const COLUMNS = ['source', 'metrics.impressions', 'metrics.feedClicks', 'metrics.ctr'] as const;

export function ViewSourcesTable({ insights }: { insights: StorylineInsights }) {
  const { t } = useTranslation();
  const sources = listViewSources(insights);
  // Without sources the whole card is left out, heading included.
  if (!sources.length) return null;
  // Index 0 is falsy, so only the first heading takes the wide source style. The key serves as the
  // fallback text, so a source without a translation still shows its raw name. The rate has one
  // decimal here: a share of 0.0312 reads 3.1%, while the metric card would show 3.12%.
  return (
    <View style={cardStyles.card}>
      <Text accessibilityRole="header" style={cardStyles.heading}>
        {t('creatorInsight.bySource')}
      </Text>
      <View role="table">
        <View role="row" style={styles.row}>
          {COLUMNS.map((name, i) => (
            <Text
              key={name}
              role="columnheader"
              numberOfLines={2}
              style={[i ? styles.number : styles.source, styles.head]}
            >
              {t(`creatorInsight.${name}`)}
            </Text>
          ))}
        </View>
        {sources.map(({ key, impressions, clicks, ctr }) => (
          <View key={key} role="row" style={styles.row}>
            <Text role="cell" numberOfLines={3} style={styles.source}>
              {t(`creatorInsight.sources.${key}`, key)}
            </Text>
            {[formatNumber(impressions), formatNumber(clicks), formatPercentage(ctr, 1)].map((figure, i) => (
              <Text key={i} role="cell" numberOfLines={1} style={styles.number}>
                {figure}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Headings and cells share the source and number styles, which keeps the columns aligned. By flex,
 * the source takes 1.6 of 4.6 parts, about 35% of the width after gaps. The head style comes last
 * in its list so that its size and colour win.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[12],
  },
  source: { ...TEXT_SIZES[13], flex: 1.6, color: palette.white, fontFamily: 'Roboto-Regular' },
  number: { ...TEXT_SIZES[13], flex: 1, color: palette.white, fontFamily: 'Roboto-Medium', textAlign: 'right' },
  head: { ...TEXT_SIZES[12], color: palette.blueGray[200] },
});
