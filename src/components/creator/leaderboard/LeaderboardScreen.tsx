/*
 * Shows one leaderboard for a chosen tab, period and date, with the first three entries on a
 * podium and the others in a list below. The selection starts from the route parameters, is kept
 * in state and is written back to the route, and it also forms the key and the request of the
 * loaded record. Tabs, period pills, date arrows and the filter dialog go through one change
 * function, so a new selection leads to a new key. Each entry is turned into display props once,
 * by a helper that the podium and the list share.
 */
import filterIcon from '@assets/filterIcon.png';
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { type Href, router, Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PodiumCard } from '@/components/boards/PodiumCard';
import { TopThreePodium } from '@/components/boards/TopThreePodium';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SITE, siteLink } from '@/config/platform';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { shareText } from '@/helpers/device/share/share';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import { globalApi } from '@/helpers/net/api';
import { getOrdinalSuffix } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { Leaderboard, LeaderboardEntry } from '@/types/leaderboard';
import { AchievementModal } from './AchievementModal';
import { FilterModal } from './FilterModal';
import { LeaderboardEntryGiftsOrBonus } from './LeaderboardEntryGiftsOrBonus';
import { ListEntry } from './ListEntry';
import {
  describeLeaderboardEntry,
  findLatestLeaderboardDate,
  formatLeaderboardDate,
  formatLeaderboardMessageCount,
  formatUpdateTime,
  getLeaderboardApiName,
  hasNextLeaderboardPeriod,
  isStoryLeaderboard,
  type LeaderboardSelection,
  listLeaderboardTabs,
  parseLeaderboardSelection,
  shiftLeaderboardDate,
} from './leaderboardRules';

/**
 * Limits the podium on wide layouts only; elsewhere it gets the full width of the column.
 */
const WIDEST_PODIUM = 700;
const EARNINGS = 'books/your-guide-to-velmora-nuvo/page/creator-earnings-system';

export function LeaderboardScreen() {
  const { t } = useTranslation();
  const isMature = useAppSelector(({ setting }) => setting.nsfw);
  const user = useAppSelector(({ auth }) => auth.user);
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  const isWide = isDesktopLayout || isWideLayout;
  const widest = isWide ? DETAIL_DESKTOP_MAX_WIDTH : MAX_WIDTH;
  // Capped like the column itself, so that sizes worked out from it fit the column and not the
  // whole window.
  const width = Math.min(useWindowDimensions().width, widest);

  const said = useRouteParams<Partial<Record<keyof LeaderboardSelection, string>>>();
  // The route is read for the first state only. Later changes of its parameters don't alter the
  // selection.
  const [wanted, setWanted] = useState<LeaderboardSelection>(() => parseLeaderboardSelection(said, isMature));
  const [isFiltering, setFiltering] = useState(false);
  const [achievement, setAchievement] = useState<LeaderboardEntry | null>(null);
  const tabs = listLeaderboardTabs(isMature);
  // The mature tab can vanish while it is chosen, when the setting is turned off. The total tab
  // then stands in for it during rendering, with period and date kept, and the stored selection
  // stays as it was until the next change.
  const choice = tabs.includes(wanted.tab) ? wanted : { ...wanted, tab: 'total' as const };
  const { tab, type, date } = choice;
  // Builds on the corrected choice, not on the stored one, so a tab that is no longer listed
  // doesn't come back with a change of date.
  const change = (changes: Partial<LeaderboardSelection>) => setWanted({ ...choice, ...changes });
  useEffect(() => {
    // Writes only when something differs, which spares a needless route update after opening a
    // complete link. Opening without parameters does write, as an undefined tab differs from
    // "total".
    if (said.tab !== tab || said.type !== type || said.date !== date) router.setParams({ tab, type, date });
  }, [tab, type, date]);

  // Both story tabs ask for the same API name, so the key is built from the tab itself; otherwise
  // their differing replies would share one key.
  const { value, error, reload } = useServerRecord({
    key: `${tab}/${type}/${date}`,
    // A reply without a body becomes an empty object. The page takes a missing value for "still
    // loading or failed", so without this an empty reply would leave the spinner up instead of the
    // message that there is no data.
    load: async signal => {
      // Spreading false adds nothing, so the parameter is sent for the mature tab alone.
      const params = { date, ...(tab === 'storyline-nsfw' && { includeNsfw: '1' }) };
      return (
        (
          await globalApi.get<Leaderboard | undefined>(`leaderboard/${getLeaderboardApiName(tab)}/${type}`, {
            params,
            signal,
          })
        ).data ?? {}
      );
    },
  });
  const { isRefreshing, pull } = usePullToRefresh(reload);
  // Story tabs are split here as well as in the request: the mature tab keeps entries flagged
  // true, the plain one keeps the rest, including those without a flag. Other tabs keep every
  // entry.
  const entries = (value?.rankings ?? []).filter(
    ({ nsfw }) => !isStoryLeaderboard(tab) || (nsfw === true) === (tab === 'storyline-nsfw'),
  );

  async function share() {
    // Works for signed-out users too. The code is spread in below only if there is one, since
    // URLSearchParams would write a missing value as the text "undefined".
    const { referralCode } = user?.referral ?? {};
    const query = new URLSearchParams({
      tab,
      type,
      date,
      utm_campaign: 'share',
      utm_medium: 'leaderboard',
      ...(referralCode && { referralCode }),
    });
    try {
      // The message appears for a copied link only; other outcomes pass without one.
      const outcome = await shareText(siteLink(`creation/leaderboard?${query}`));
      if (outcome === 'copied') showMessage(t('common.linkCopied'));
    } catch (error) {
      // The share button doesn't wait for the promise, so a failure has to end here or it would
      // become an unhandled rejection.
      console.error('Share error:', error);
    }
  }
  const unknown = { story: t('leaderboard.unknownStoryline'), creator: t('leaderboard.unknownCreator') };
  // Gathers what the podium card and the list row have in common, so that both show the same name,
  // figure, label and press action.
  function shownOf(entry: LeaderboardEntry) {
    const { rank, storyline } = entry;
    // The value is undefined on the messages tab, where the message count takes its place below.
    const { value, maker, ...place } = describeLeaderboardEntry(entry, tab, unknown);
    const isOwn = user !== null && user !== undefined && entry.user?._id === user._id;
    const by = maker && `${t('leaderboard.by')} ${maker.name}`;
    const figure = value ?? formatLeaderboardMessageCount(entry, t);
    // A story entry leads to its story, or to its creator if the story has no id. With neither id
    // there is no page, and a press does nothing.
    const page =
      isStoryLeaderboard(tab) && storyline?._id
        ? `/storylines/${storyline._id}`
        : entry.user?._id && `/creator/${entry.user._id}`;
    // Parts of the spoken label, in reading order. The author is undefined outside the story tabs,
    // and the filter below drops such gaps so that no stray commas remain.
    const parts = [t('common.place', { rank: `${rank}${getOrdinalSuffix(rank)}` }), place.name, by, figure];
    return {
      ...place,
      maker,
      by,
      value: figure,
      isOwn,
      label: [...parts, isOwn && t('leaderboard.you')].filter(Boolean).join(', '),
      hint: t(isOwn ? 'leaderboard.tapToViewAchievement' : 'leaderboard.tapToViewProfile'),
      // The user's own entry opens the achievement dialog instead of a page, on story tabs too.
      onPress: () => (isOwn ? setAchievement(entry) : page && router.push(page as Href)),
    };
  }
  // Only the forward arrow can be disabled, once the next period lies beyond the latest selectable
  // one. Going back has no limit here.
  const step = (by: 1 | -1) => {
    const isOff = by > 0 && !hasNextLeaderboardPeriod(choice);
    return (
      <IconButton
        icon={by > 0 ? 'chevron-forward' : 'chevron-back'}
        label={t(by > 0 ? 'common.next' : 'common.previous')}
        hint={t(by > 0 ? 'leaderboard.goToNextPeriod' : 'leaderboard.goToPreviousPeriod')}
        color={isOff ? palette.whiteAlpha[30] : palette.white}
        disabled={isOff}
        onPress={() => change({ date: shiftLeaderboardDate(type, date, by) })}
      />
    );
  };
  const titles = {
    tabs: tabs.map(key => ({ key, title: t(`leaderboard.tabs.${key}`) })),
    value: tab,
    // The parameter hides the outer tab. Period and date carry over to the new tab.
    onChange: (tab: LeaderboardSelection['tab']) => change({ tab }),
  };
  // Shares the width among the tabs but gives each at least 110. With a width of 376, three tabs
  // get 120 each, while four would get 90 and are raised to 110.
  const titleWidth = Math.max(110, (width - 16) / tabs.length);
  // Spinner, error and empty message exclude one another: the first two need a missing value, the
  // last a loaded one without entries. Changing the period also resets the date to the latest of
  // that kind, because a day such as 2025-03-05 is no valid month; pressing the chosen pill again
  // leaves the date alone.
  const board = (
    <ScrollView
      refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
      contentContainerStyle={[styles.column, styles.page, { maxWidth: widest }]}
    >
      <View style={styles.line}>
        <View role="radiogroup" style={styles.pills}>
          {(['daily', 'monthly'] as const).map(key => (
            <PillButton
              key={key}
              isChosen={type === key}
              height={38}
              label={t(`leaderboard.period.${key}`)}
              onPress={() => type !== key && change({ type: key, date: findLatestLeaderboardDate(key) })}
              style={styles.pill}
            />
          ))}
        </View>
        <View style={styles.updated}>
          <StyledText size="small">{t('leaderboard.lastUpdated')}</StyledText>
          <StyledText size="small">
            {formatUpdateTime(value?.lastUpdatedAt) ?? t('leaderboard.notAvailable')}
          </StyledText>
        </View>
        <IconButton icon="share-social-outline" label={t('common.share')} onPress={() => void share()} />
      </View>
      <View style={styles.dates}>
        {step(-1)}
        <StyledText size="label" aria-live="polite" style={styles.date}>
          {formatLeaderboardDate(date)}
        </StyledText>
        {step(1)}
      </View>
      {!value && (error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />)}
      {value && !entries.length && <EmptyListMessage picture={curious} text={t('leaderboard.noData')} />}
      {entries.length > 0 && (
        <TopThreePodium entries={entries.slice(0, 3)} width={isWide ? Math.min(width, WIDEST_PODIUM) : width}>
          {(entry, cardWidth) => {
            // The author line is taken out of the spread because the card gets it as part of its
            // "about" content.
            const { by, ...shown } = shownOf(entry);
            return (
              <PodiumCard
                {...shown}
                rank={entry.rank}
                width={cardWidth}
                about={
                  <>
                    {by && (
                      <StyledText size="small" numberOfLines={1} style={styles.by}>
                        {by}
                      </StyledText>
                    )}
                    {shown.isOwn && <StyledText size="small">{t('leaderboard.you')}</StyledText>}
                  </>
                }
              >
                <LeaderboardEntryGiftsOrBonus entry={entry} tab={tab} size={14} />
              </PodiumCard>
            );
          }}
        </TopThreePodium>
      )}
      <View style={isWide ? styles.grid : styles.list}>
        {entries.slice(3).map(entry => {
          // The row expects the translated word for "you" or undefined, not a flag, so isOwn is
          // taken out and converted.
          const { isOwn, ...shown } = shownOf(entry);
          return (
            <View key={entry.storyline?._id ?? entry.user?._id ?? entry.rank} style={isWide && styles.half}>
              <ListEntry {...shown} entry={entry} tab={tab} own={isOwn ? t('leaderboard.you') : undefined} />
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
  // Without the desktop layout the tabs are pages. The board holds the data of the current tab
  // alone, so the other pages are left blank rather than showing it under a wrong title.
  return (
    <BodyContainer>
      <Stack.Screen
        options={{
          headerRight: () => (
            <View style={styles.buttons}>
              <IconButton
                icon="help-circle-outline"
                label={t('common.help')}
                hint={t('leaderboard.openHelpDocs')}
                onPress={() => void openExternalPage(SITE.docsUrl + EARNINGS)}
              />
              <IconButton
                icon={<Picture source={filterIcon} style={styles.icon} />}
                label={t('common.filter')}
                hint={t('leaderboard.openFilterOptions')}
                onPress={() => setFiltering(true)}
              />
            </View>
          ),
        }}
      />
      {isDesktopLayout ? (
        <>
          <View style={[styles.column, { maxWidth: widest }]}>
            <TabTitles {...titles} width={titleWidth} />
          </View>
          {board}
        </>
      ) : (
        <TabPages {...titles} titleWidth={titleWidth} render={key => key === tab && board} />
      )}
      {isFiltering && (
        <FilterModal
          type={type}
          date={date}
          onClose={() => setFiltering(false)}
          onApply={span => {
            // The dialog supplies the period and date; the tab stays.
            setFiltering(false);
            change(span);
          }}
        />
      )}
      {achievement && (
        <AchievementModal entry={achievement} tab={tab} type={type} onClose={() => setAchievement(null)} />
      )}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, height: 24 },
  column: { width: '100%', alignSelf: 'center' },
  page: { flexGrow: 1, padding: 16, paddingBottom: 100 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  pills: { flexDirection: 'row', gap: 8 },
  pill: { minWidth: 84 },
  updated: { flexGrow: 1, alignItems: 'flex-end' },
  dates: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, marginVertical: 12 },
  date: { minWidth: 110, textAlign: 'center' },
  by: { maxWidth: '100%', textAlign: 'center' },
  list: { gap: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  half: { width: '49%' },
});
