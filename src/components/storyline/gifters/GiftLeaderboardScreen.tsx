/*
 * Shows who has sent gifts to one storyline: the first three on a podium, the others as numbered
 * rows below it. Both parts are slices of the same paged list, and that list is refreshed by a
 * pull or by a newly sent gift. A separate request for the storyline affects only the empty state,
 * where it picks the text and decides whether a tip button appears. Pressing a gifter goes through
 * describeGifter, which withholds the id of an anonymous sender, so no profile opens for one.
 */
import generous from '@assets/vesk/renvi/renvi_curiosity.webp';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TopThreePodium } from '@/components/boards/TopThreePodium';
import { useOnGiftSent } from '@/components/detail/gifts/useOnGiftSent';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { Spinner } from '@/components/kit/Spinner';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TipButton } from '@/components/profile/TipButton';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { MAX_WIDTH } from '@/constants/window';
import { globalApi } from '@/helpers/net/api';
import type { Storyline } from '@/types/storyline';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { describeGifter } from './describeGifter';
import { GifterRow } from './GifterRow';
import { PodiumGifter } from './PodiumGifter';

/**
 * The podium takes three entries of the first page, so a full page of 20 leaves 17 rows under it.
 */
const PAGE_SIZE = 20;
const WIDEST_PODIUM = 700;

/**
 * The body and each of its parts may be absent; load then falls back to no entries and a single
 * page.
 */
type Board = { leaderboard?: GiftLeaderboardEntry[]; pagination?: { totalPages?: number } } | undefined;

export function GiftLeaderboardScreen() {
  const { t } = useTranslation();
  const { _storylineId: id } = useRouteParams<{ _storylineId: string }>();
  const { isWideLayout } = useLayoutContext();
  const list = usePagedList<GiftLeaderboardEntry>({
    key: id,
    // New gifts shift the pages, so duplicates are removed by id; anonymous senders have none.
    idOf: entry => (entry.anonymous ? entry : (entry.sender?._id ?? entry)),
    // Pages count from 1, and an undefined next ends the paging. With totalPages 3, page 2 gives
    // next 3 and page 3 gives undefined. Without pagination data the total defaults to 1, so the
    // first page is also the last.
    load: async (page = 1, signal) => {
      const params = { page, limit: PAGE_SIZE };
      const { data } = await globalApi.get<Board>(`storylines/${id}/tips/leaderboard`, { params, signal });
      const { totalPages = 1 } = data?.pagination ?? {};
      return { items: data?.leaderboard ?? [], next: page < totalPages ? page + 1 : undefined };
    },
  });
  const { isRefreshing, pull } = usePullToRefresh(list.refresh);
  // Gifts are possible only for public stories that earn credits, and if the creator accepts them.
  const { value: takesGifts } = useServerRecord({
    key: id,
    load: async signal => {
      const { data } = await globalApi.get<Storyline>(`storylines/${id}`, { signal });
      const { monetized, visibility, status, user } = data;
      // A missing monetized flag counts as no, but a missing receiveGifts counts as yes. The empty
      // state tells three results apart: false picks the other text, true adds the tip button, and
      // undefined does neither.
      return monetized === true && visibility === 'public' && status === 'approved' && user?.receiveGifts !== false;
    },
  });
  useOnGiftSent(id, () => void list.refresh());
  // Rows may use this whole width, while the podium is held to 700 on a wide layout.
  const width = Math.min(useWindowDimensions().width, isWideLayout ? DETAIL_DESKTOP_MAX_WIDTH : MAX_WIDTH);
  // Rank 0 is enough because the rank affects only the portrait colour, which is not read here.
  // The inner id belongs to the gifter and hides the storyline id of the outer scope.
  const open = (entry: GiftLeaderboardEntry) => {
    const { id } = describeGifter(entry, 0);
    if (id) router.push(`/creator/${id}` as Href);
  };

  // Rows begin at slice(3), so index 0 gets rank 4. The condition looks at the whole list, not the
  // slice: with one to three gifters there are no rows, but the podium still shows as the list
  // header. Without entries, loading is tested before error and error before the empty text, so
  // the screen does not claim there are no gifts while the request is still running.
  return (
    <BodyContainer>
      {list.items.length > 0 ? (
        <FlatList
          data={list.items.slice(3)}
          keyExtractor={({ sender }, i) => sender?._id ?? `gift-giver-${i}`}
          renderItem={({ item, index }) => <GifterRow entry={item} rank={index + 4} onPress={open} />}
          ListHeaderComponent={
            <TopThreePodium
              hasGaps
              entries={list.items.slice(0, 3)}
              width={isWideLayout ? Math.min(width, WIDEST_PODIUM) : width}
            >
              {(entry, cardWidth, rank) => (
                <PodiumGifter entry={entry} rank={rank} t={t} onPress={open} cardWidth={cardWidth} />
              )}
            </TopThreePodium>
          }
          ListFooterComponent={<ListFooter list={list} />}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.1}
          refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
          showsVerticalScrollIndicator={isWideLayout}
          contentContainerStyle={[styles.list, { maxWidth: width }]}
        />
      ) : (
        <View style={styles.empty}>
          {list.loading ? (
            <Spinner alone size="large" />
          ) : list.error ? (
            <LoadErrorMessage error={list.error} retry={list.retry} />
          ) : (
            <EmptyListMessage
              picture={generous}
              text={t(takesGifts === false ? 'redemption.noGiftsYet' : 'tips.noGiftGivers')}
            >
              {takesGifts && <TipButton type="storyline" id={id} data={{}} />}
            </EmptyListMessage>
          )}
        </View>
      )}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', alignSelf: 'center', paddingTop: 16, paddingBottom: 100 },
  empty: { flex: 1, justifyContent: 'center' },
});
