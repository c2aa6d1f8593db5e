/*
 * Shows a signed-in user the figures of one storyline for a chosen period. A change of period
 * starts a new request, while the previous figures stay visible under a small spinner until the
 * new ones arrive. The figures are stored with the user and storyline they belong to, so those of
 * another pair are never shown. Figures then spreads the result over the metric cards, the chart
 * and the table of view sources.
 */
import embarrassed from '@assets/vesk/renvi/renvi_embarrassment.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { PillButton } from '@/components/kit/PillButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { INSIGHT_METRICS, INSIGHT_PERIOD_OPTIONS, type InsightPeriod } from '@/constants/insights';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { StorylineInsights } from '@/types/insights';
import { InsightsChart } from './InsightsChart';
import { formatMetricValue } from './insightRules';
import { ViewSourcesTable } from './ViewSourcesTable';

export function InsightsScreen() {
  const { t } = useTranslation();
  const { _storylineId } = useRouteParams<{ _storylineId: string }>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Waits for signInSettled, so the sign-in prompt does not flash up while the session is still
  // being restored.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const { isWideLayout } = useLayoutContext();
  const [period, setPeriod] = useState<InsightPeriod>(7);
  // Keeps the old figures until those of the new period have loaded.
  const [shown, setShown] = useState<{ of: string; insights: StorylineInsights }>();
  // The period is left out on purpose: it belongs to the request key below, but if it were part of
  // this tag, the old figures would vanish as soon as another period was picked.
  const about = `${userId} ${_storylineId}`;
  const { isLoading, error, reload } = useServerRecord({
    key: `${about} ${period}`,
    enabled: userId !== undefined,
    // The figures are stored only after success, so a failed request does not overwrite them. The
    // error is thrown again after the message because useServerRecord would otherwise take the
    // load as successful and the retry view would not appear.
    load: async signal => {
      try {
        const params = { _storylineId, period };
        const { data } = await api.get('creator-stats/storyline-insights', { params, signal });
        // An empty body becomes an empty object, which still counts as loaded: the cards then show
        // zeros and dashes instead of endless placeholders.
        setShown({ of: about, insights: data ?? {} });
      } catch (error) {
        // A request that was cancelled, for instance because the key changed, is no failure to the
        // user and stays silent.
        if (!signal.aborted) showMessage(userErrorMessage(error), 'error');
        throw error;
      }
    },
  });
  // Figures may have grown old while another screen was open, so they are requested again on
  // return.
  useOnReturnToScreen(reload);

  // This early return must stay below the hooks, since React needs the same hooks in the same
  // order on each render.
  if (isSignedOut) return <SignInPrompt text={t('creation.loginToView')} />;
  const insights = shown?.of === about ? shown.insights : undefined;
  // An error takes precedence over figures that are already loaded, then come the figures, then
  // the placeholders. The floating spinner appears only over existing figures, and it ignores
  // touches so that the content beneath can still be scrolled.
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerTitleAlign: isWideLayout ? 'center' : 'left',
          // The dropdown sits in the navigation header but uses this component's state, so the
          // options are set anew on each render to keep its value current.
          headerRight: () => (
            <View style={styles.period}>
              <DropdownButton
                label={t('earnings.period.label')}
                options={INSIGHT_PERIOD_OPTIONS}
                value={period}
                onSelect={setPeriod}
              />
            </View>
          ),
        }}
      />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={isWideLayout}>
        {error ? (
          <EmptyListMessage picture={embarrassed} text={t('creatorInsight.notAvailable')}>
            <PillButton label={t('common.retry')} onPress={reload} style={styles.retry} />
          </EmptyListMessage>
        ) : insights ? (
          <Figures insights={insights} />
        ) : (
          <>
            <Skeleton width="100%" height={120} borderRadius={16} />
            <Skeleton width="100%" height={220} borderRadius={16} />
          </>
        )}
      </ScrollView>
      {isLoading && insights && !error && (
        <View pointerEvents="none" style={styles.loading}>
          <Spinner alone />
        </View>
      )}
    </BodyContainer>
  );
}

/**
 * There is a card for every metric, including those that cannot be charted. A missing total is
 * passed on as undefined, and formatMetricValue chooses between a zero and a dash.
 */
function Figures({ insights }: { insights: StorylineInsights }) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.note}>
        <Ionicons name="information-circle-outline" size={18} color={palette.blueGray[200]} />
        <Text style={styles.noteText}>{t('creatorInsight.freshnessNote')}</Text>
      </View>
      <View style={styles.cards}>
        {INSIGHT_METRICS.map(({ key, icon }) => (
          <View key={key} style={styles.card}>
            <View style={styles.head}>
              <Ionicons name={icon as 'eye'} size={16} color={palette.blue[100]} />
              <Text style={styles.label}>{t(`creatorInsight.metrics.${key}`)}</Text>
            </View>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
              {formatMetricValue(key, insights.totals?.[key])}
            </Text>
          </View>
        ))}
      </View>
      <InsightsChart series={insights.series} />
      <ViewSourcesTable insights={insights} />
    </>
  );
}

/**
 * The cards wrap two to a row: with 328 units of inner width, 47% is about 154, so two cards and
 * the gap of 10 take about 318. They then grow to fill the rest, and a last odd card takes the
 * full row. Below 290 units, the minimum width of 140 forces a single column.
 */
const styles = StyleSheet.create({
  period: { marginRight: 8 },
  content: {
    width: '100%',
    maxWidth: MAX_WIDTH,
    alignSelf: 'center',
    gap: 14,
    paddingTop: 16,
    paddingBottom: 60,
    paddingHorizontal: 16,
  },
  retry: { minWidth: 220 },
  loading: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  noteText: { ...TEXT_SIZES[13], flex: 1, color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  card: {
    flexBasis: '47%',
    flexGrow: 1,
    minWidth: 140,
    gap: 6,
    padding: 14,
    borderRadius: 16,
    backgroundColor: palette.whiteAlpha[8],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
  value: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
});
