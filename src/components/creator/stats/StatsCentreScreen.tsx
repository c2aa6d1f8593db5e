/*
 * Shows a creator's statistics, as two tabs on narrow layouts and as one scrolling page with two
 * columns on wide ones. One request for the signed-in user's profile stats feeds the update time,
 * impact and creation blocks, which all receive the same `value`. The content part takes no data
 * from this screen, so a failed profile request leaves it usable. Signed-out visitors get a
 * sign-in prompt instead.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { TabPages } from '@/components/kit/tabs/TabPages';
import type { Tab } from '@/components/kit/tabs/TabPages.types';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { EngagementCard } from './EngagementCard';
import { CreationStats, ImpactStats, StatsUpdateTime } from './ProfileStats';
import { StatsSection } from './StatsSection';
import { TopPerformingCard } from './TopPerformingCard';

/**
 * Keys of the narrow layout's tabs; the wide layout shows both parts together and ignores them.
 */
type Page = 'profile' | 'content';

export function StatsCentreScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // True only after sign-in has settled without a user. Until then the screen renders its normal
  // layout, so a user whose session is still being restored doesn't see the prompt flash up.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  // Held here and not inside the narrow branch, so the chosen tab survives a switch to the wide
  // layout and back.
  const [page, setPage] = useState<Page>('profile');
  // The user id is the record's key, so another user's stats count as a different record. Loading
  // is disabled until an id exists.
  const { value, error, reload } = useServerRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    // An empty answer becomes an empty object, which the stats blocks can tell from the undefined
    // of a value that hasn't loaded. The signal lets the request be cancelled.
    load: async signal => (await globalApi.get('creator-stats/profile', { signal })).data ?? {},
  });
  // Must stay above the sign-in return: React needs the same hooks in the same order on every
  // render.
  useOnReturnToScreen(reload);
  if (isSignedOut) return <SignInPrompt text={t('creation.loginToView')} />;

  const tabs: Tab<Page>[] = [
    { key: 'profile', title: t('stats.tabs.profile'), icon: 'person' },
    { key: 'content', title: t('stats.tabs.content'), icon: 'bar-chart' },
  ];
  // Null without an error, so `failed ?? (...)` below reads as "the error message if there is one,
  // else the stats". Its retry runs the same reload as a return to the screen.
  const failed = error ? <LoadErrorMessage error={error} retry={reload} /> : null;
  // Narrow layout: each tab gets its own scroll view. The error replaces only the profile tab,
  // because the content branch is chosen before `failed` is looked at.
  if (!isWideLayout) {
    return (
      <BodyContainer avoidKeyboard={false}>
        <TabPages
          tabs={tabs}
          value={page}
          onChange={setPage}
          render={key => (
            <ScrollView tabIndex={0} contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
              {key === 'content' ? (
                <Content />
              ) : (
                (failed ?? (
                  <>
                    <StatsUpdateTime stats={value} />
                    <ImpactStats stats={value} />
                    <CreationStats stats={value} />
                  </>
                ))
              )}
            </ScrollView>
          )}
        />
      </BodyContainer>
    );
  }
  // Wide layout: the error takes the place of the update time and impact blocks at the top. The
  // creation stats are then left out, so the message appears once, but their column stays in place
  // and keeps the content from moving to the left half.
  return (
    <BodyContainer avoidKeyboard={false}>
      <ScrollView contentContainerStyle={[styles.page, styles.wide]}>
        {failed ?? (
          <>
            <StatsUpdateTime stats={value} />
            <ImpactStats stats={value} />
          </>
        )}
        <View style={styles.columns}>
          <View style={styles.column}>{!failed && <CreationStats stats={value} />}</View>
          <View style={styles.column}>
            <Content />
          </View>
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * The engagement and top-performing sections, shared by both layouts. It takes no props, and
 * `TopPerformingCard` loads its own data, so it can be mounted anywhere on the screen.
 */
function Content() {
  const { t } = useTranslation();
  return (
    <>
      <StatsSection
        icon="trending-up-outline"
        title={t('stats.engagement.title')}
        subtitle={t('stats.engagement.subtitle')}
      >
        <EngagementCard />
      </StatsSection>
      <StatsSection
        icon="trophy-outline"
        title={t('stats.topPerforming.title')}
        subtitle={t('stats.topPerforming.subtitle')}
        action={
          <IconButton
            icon="caret-forward"
            label={t('stats.content.allContentStats')}
            onPress={() => router.push('/creation/all-content-stats')}
          />
        }
      >
        <TopPerformingCard />
      </StatsSection>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 32, padding: 16, paddingBottom: 40 },
  wide: { width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center', paddingHorizontal: 24 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  column: { flex: 1, gap: 32 },
});
