/*
 * Shows a model's measured health as one wrapping row: a coloured status badge, success and cache
 * percentages, speed and number of calls. Figures that are missing are left out, except the number
 * of calls, which falls back to 0. The speed text comes from a separate pure function, so it can
 * be tested without rendering.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { TEXT_SIZES } from '@/constants/textSizes';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import type { LlmHealth } from '@/types/llm';
import { ModelBadge } from '../ModelBadge';
import { getModelHealthColor } from '../modelAppearance';

/**
 * A status that isn't listed reads as down. ModelGroupCard therefore leaves the row out for
 * "no_data".
 */
const WORDS: Readonly<Record<string, string>> = table({ healthy: 'healthHealthy', degraded: 'healthDegraded' });
const wordOf = (status: string) => `chatSettings.llms.${WORDS[status] ?? 'healthDown'}`;

/**
 * 999 gives "999ms", 1000 gives "1.0s" and 1520 gives "1.5s".
 */
const time = (ms: number) => (ms >= 1000 ? `${(ms / 1000).toFixed(1)}s` : `${ms}ms`);

/** Time until a reply starts, and in brackets until it is complete. */
export function formatModelSpeed({ avgTtftMs = 0, avgLatencyMs = 0 }: LlmHealth) {
  // Zero counts as not measured, like a missing value. The latency then stands alone without
  // brackets, and null tells the row to leave the speed out.
  if (!avgTtftMs) return avgLatencyMs ? time(avgLatencyMs) : null;
  return time(avgTtftMs) + (avgLatencyMs ? ` (${time(avgLatencyMs)})` : '');
}

/**
 * Success is rounded to one decimal, so 99.46 becomes 994.6, then 995, and shows as 99.5%; the
 * cache share is rounded to a whole number.
 */
export function ModelHealthRow({ health }: { health: LlmHealth }) {
  const { t } = useTranslation();
  const { status, successPercent, cachePercent, totalCalls = 0 } = health;
  const speed = formatModelSpeed(health);
  return (
    <View style={styles.row}>
      <ModelBadge color={getModelHealthColor(status)} text={toLocalUpperCase(t(wordOf(status)))} />
      {successPercent !== undefined && <Text style={styles.figure}>{Math.round(successPercent * 10) / 10}%</Text>}
      {cachePercent != null && (
        <View style={styles.pair}>
          <MaterialCommunityIcons name="cached" size={14} color={palette.whiteAlpha[70]} />
          <Text style={styles.figure}>{Math.round(cachePercent)}%</Text>
        </View>
      )}
      {speed && <Text style={styles.figure}>{speed}</Text>}
      <Text style={styles.figure}>{t('chatSettings.llms.healthCalls', { count: totalCalls })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 4,
  },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  figure: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontVariant: ['tabular-nums'] },
});
