/*
 * Shows the user's chats as a searchable list of one or two columns, with pull to refresh and more
 * loaded near the end. One hook supplies the chats, the search text and the loading state, and the
 * header, empty message, footer and branch picker all work from it. Pressing a card opens its
 * chat, while pressing its history stores the chat as picked, which opens the modal. When the
 * complete list is short, the free space goes to story suggestions.
 */
import { router } from 'expo-router';
import { Suspense, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROW_PADDING } from '@/components/feed/shelves/CardRow.types';
import { ShelfSkeleton } from '@/components/feed/shelves/ShelfSkeleton';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ScrollProvider, useScrollEmitter } from '@/components/layout/ScrollProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import { MainHeader } from '@/components/shell/MainHeader';
import { DESKTOP_CONTENT_MAX_WIDTH, HEADER_CONTENT_HEIGHT } from '@/constants/layout';
import { SKELETON_DATA } from '@/constants/lists';
import { table } from '@/constants/table';
import { showMessage } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';
import { ActivityCard } from './ActivityCard';
import { ChatHistoryPickerModal } from './ChatHistoryPickerModal';
import { ChatsHeader } from './ChatsHeader';
import { EmptyChatListMessage } from './EmptyChatListMessage';
import { NewStoriesLinkCard } from './NewStoriesLinkCard';
import { SkeletonActivityCard } from './SkeletonActivityCard';
import { useChatList } from './useChatList';
import { useReloadChatList } from './useReloadChatList';

/**
 * The provider has to sit above Chats, because Chats itself calls the hook that emits scroll
 * events.
 */
export const ChatsScreen = () => (
  <ScrollProvider>
    <Chats />
  </ScrollProvider>
);

/** Loaded after the list of chats, which is more important. */
const MoreStories = lazyComponent(async () => (await import('./SuggestedStories')).SuggestedStories);

/**
 * Lists just the statuses during which a chat can't be opened. Any other status finds no message,
 * and the chat opens.
 */
const ARCHIVING_MESSAGES: Partial<Record<string, string>> = table({
  archiving: 'chat.chatArchivingWait',
  restoring: 'chat.chatRestoringWait',
});

function Chats() {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const emitScroll = useScrollEmitter();
  // The cards' isDesktop comes from isWideLayout, as do the columns; isDesktopLayout only affects
  // the space at the top.
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const end = usePageBottomPadding();
  const width = useWidthWithoutSidebar();
  const chats = useChatList();
  // One value both opens the modal and tells it which chat to show, so the two can't disagree.
  // Closing sets it back to null.
  const [picked, setPicked] = useState<ChatInfo | null>(null);
  const list = useRef<FlatList<ChatInfo>>(null);
  // The hook gets a way to scroll to the top instead of the list itself. The ref is empty while no
  // list is mounted, and the call then does nothing.
  const { isRefreshing, refresh } = useReloadChatList(chats, isAnimated =>
    list.current?.scrollToOffset({ offset: 0, animated: isAnimated }),
  );

  // While the branch is being archived or restored, a press explains the wait instead of
  // navigating.
  const open = ({ _id, history }: ChatInfo) => {
    const busy = ARCHIVING_MESSAGES[history?.archiveStatus ?? ''];
    if (busy) showMessage(t(busy), 'info');
    else router.navigate(`/chats/${_id}`);
  };

  const top = isDesktopLayout ? 15 : isWideLayout ? 70 : HEADER_CONTENT_HEIGHT + insets.top;
  // Centres the content once the width exceeds the maximum, but keeps at least 24. With 200 to
  // spare each side gets 100; with 20 to spare half would be 10, so 24 applies.
  const side = isWideLayout ? Math.max(24, (width - DESKTOP_CONTENT_MAX_WIDTH) / 2) : 12;
  const cell = [styles.cell, isWideLayout && styles.wideCell];
  // True when the list is known to be complete: loaded without error, no more to fetch and no
  // search. Without this, the suggestions could appear under a list that is still growing or
  // merely filtered.
  const isAll = !chats.isWaiting && !chats.error && !chats.hasMore && !chats.text.trim();
  // The limit is two rows in either layout: four chats in two columns or two in one. No chats at
  // all count too, so the suggestions also follow the empty message.
  const leavesRoom = isAll && chats.items.length <= (isWideLayout ? 4 : 2);
  // An odd number leaves a hole in the last row, which the link card fills. With 3 chats it is
  // drawn together with the one at index 2. It waits for the complete list, since the next chats
  // would fill the hole themselves.
  const isOdd = isWideLayout && isAll && chats.items.length % 2 === 1;
  // Wide cells have half the column gap as padding on both sides, so the list gives up that much.
  // A side of 24 becomes an inset of 16, and the cell's 8 brings the cards back to 24. The footer
  // is not a cell, so its left margin adds the difference again, less ROW_PADDING, and its
  // negative right margin lets the shelf run to the edge.
  const inset = isWideLayout ? side - COLUMN_GAP / 2 : side;
  return (
    <BodyContainer avoidKeyboard={false}>
      <MainHeader />
      <FlatList
        ref={list}
        // The number of columns can't change while the list is mounted, so a new key mounts it again.
        key={String(isWideLayout)}
        numColumns={isWideLayout ? 2 : 1}
        data={chats.items as ChatInfo[]}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <>
            <View style={cell}>
              <ActivityCard
                item={item}
                category="Storyline"
                isDesktop={isWideLayout}
                onPress={open}
                onHistoryPress={setPicked}
              />
            </View>
            {isOdd && index === chats.items.length - 1 && (
              <View style={cell}>
                <NewStoriesLinkCard />
              </View>
            )}
          </>
        )}
        ListHeaderComponent={
          <View style={isWideLayout && styles.wideHeader}>
            <ChatsHeader isWide={isWideLayout} searched={chats.text} onSearch={chats.setText} />
          </View>
        }
        ListEmptyComponent={
          chats.isWaiting ? (
            <View style={styles.placeholders}>
              {SKELETON_DATA.map(({ _id }, at) => (
                <View key={_id} style={cell}>
                  <SkeletonActivityCard at={at} isDesktop={isWideLayout} />
                </View>
              ))}
            </View>
          ) : (
            <EmptyChatListMessage isSearch={chats.text.trim() !== ''} error={chats.error} retry={chats.retry} />
          )
        }
        ListFooterComponent={
          leavesRoom ? (
            <View style={{ marginLeft: side - inset - ROW_PADDING, marginRight: -inset }}>
              <Suspense fallback={<ShelfSkeleton />}>
                <MoreStories />
              </Suspense>
            </View>
          ) : (
            <ListFooter list={chats} />
          )
        }
        contentContainerStyle={{
          paddingTop: top,
          paddingBottom: end,
          paddingHorizontal: inset,
        }}
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={refresh} top={100} />}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        windowSize={4}
        removeClippedSubviews
        onEndReached={chats.loadMore}
        onEndReachedThreshold={0.2}
        onScroll={emitScroll}
        scrollEventThrottle={32}
        showsVerticalScrollIndicator={isWideLayout}
        keyboardShouldPersistTaps="handled"
      />
      <ChatHistoryPickerModal
        visible={picked !== null}
        chat={picked}
        onClose={() => setPicked(null)}
        onMoved={chats.noteMove}
      />
    </BodyContainer>
  );
}

/**
 * Split in halves between neighbouring cells, so 8 + 8 makes the gap of 16. The inset and the
 * header padding use the same half and must stay in step with it.
 */
const COLUMN_GAP = 16;

/**
 * The placeholders wrap in a single view because an empty list has no rows to arrange them, so the
 * half-width cells form the two columns there.
 */
const styles = StyleSheet.create({
  cell: { width: '100%', paddingBottom: 16 },
  wideCell: { width: '50%', paddingHorizontal: COLUMN_GAP / 2, paddingBottom: 20 },
  wideHeader: { paddingHorizontal: COLUMN_GAP / 2 },
  placeholders: { flexDirection: 'row', flexWrap: 'wrap' },
});
