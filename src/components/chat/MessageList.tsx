/*
 * Shows the story as a scrolling list, with the composer as its footer, and loads older or newer
 * pages as the reader nears either end. The chat state holds the messages newest first; the list
 * turns them round, so row indexes and message indexes run in opposite directions. After each
 * layout the list measures itself, and the results place the empty space above a short story, the
 * gradient under the art and the top edge of the text background. The parent scrolls it through
 * the list handle and receives that edge through the other ref.
 */
import { FlashList, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { type RefObject, use, useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccessibleRowOrderCell } from '@/components/kit/lists/AccessibleRowOrderCell';
import { useKeepVisibleRowsInPlace } from '@/components/kit/lists/useKeepVisibleRowsInPlace';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrollEmitter } from '@/components/layout/ScrollProvider';
import { MessageCard } from '@/components/message/MessageCard';
import { isTutorialOffered, TUTORIAL_QUESTION_HEIGHT } from '@/components/tutorial/tutorialRules';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { setViewedMessageId } from '@/redux/chatSlice';
import { store, useAppSelector } from '@/redux/store';
import { isUserPlayerOfChat } from '@/services/chat/chat';
import type { Message } from '@/types/message';
import { useAreMessagesHidden, useChat, useChatState } from './ChatContext';
import { useOpaqueChatColour, usePanelColour } from './colours';
import { Composer } from './composer/Composer';
import { EarlierMessagesOpacityContext } from './earlierMessagesOpacity';
import { SpaceBelowOpeningMessageContext } from './openingMessageScroll';
import { RetryBanner } from './RetryBanner';
import type { VisibleStoryTopSetterRef } from './StoryTextBackground';
import { useAreEarlierMessagesFaded } from './useAreEarlierMessagesFaded';
import { useAutoScrollToEnd } from './useAutoScrollToEnd';
import type { MessageListHandle } from './useLoadChatScreen';
import { HEADER_HEIGHT, useReservedArtHeight } from './useReservedArtHeight';

/**
 * Used by both the style and the timer that removes the highlight, so that it is not removed in
 * the middle of its fade.
 */
const FADE_MS = 1000;
/** Estimated heights in pixels: the space above the first row, and the composer with all its buttons. */
const [HEAD, COMPOSER] = [125, 200];
const NEAR = 10;
/**
 * One shared array, because a new one at each render would make the memo of the rows useless while
 * there are no messages.
 */
const NO_MESSAGES: Message[] = [];
const HALF_IN_VIEW = { itemVisiblePercentThreshold: 50 };

export function MessageList({
  list,
  edge,
}: {
  list: RefObject<MessageListHandle | null>;
  edge: VisibleStoryTopSetterRef;
}) {
  const { loadOlderMessages, loadNewerMessages, onDrag } = useChat();
  const messages = useChatState(state => state.messages) ?? NO_MESSAGES;
  const jumpTo = useChatState(state => state.jumpTo);
  const hasNewest = useChatState(state => state.hasNewest);
  const isHidden = useAreMessagesHidden();
  const followsStory = useAppSelector(state => state.setting.chat.autoScrollToBottom ?? true);
  const { isSplitCapable } = useLayoutContext();
  const panelColour = usePanelColour();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const onScroll = useScrollEmitter();
  const inner = useRef<FlashListRef<Message>>(null);
  const above = useReservedArtHeight();
  // Height at the top of the list that something covers: the art's area if there is one, otherwise
  // the header with the safe area above it. Rows must stop below this line to be readable.
  const covered = above || top + HEADER_HEIGHT;
  useKeepVisibleRowsInPlace(inner, covered);
  // A pending jump or a missing newest page turns following off; otherwise the list would leave
  // the place that the reader asked for.
  const followsReply = followsStory && hasNewest && !jumpTo;
  const followedEnd = useAutoScrollToEnd(inner, followsReply);
  useImperativeHandle(list, () => ({
    scrollToEnd: followedEnd.scrollToEnd,
    stayAtEnd: followedEnd.stay,
    scrollToOffset: options => inner.current?.scrollToOffset(options),
    // The distance is relative to the last known offset, and the result is held at 0 or more: from
    // offset 100, a distance of -300 scrolls to 0.
    scrollBy(distance) {
      const offset = (inner.current?.getAbsoluteLastScrollOffset() ?? 0) + distance;
      inner.current?.scrollToOffset({ offset: Math.max(0, offset), animated: true });
    },
  }));

  // The target is copied into local state, so the highlight can finish even if jumpTo is cleared
  // meanwhile. Setting it while rendering makes React repeat the render at once, and the
  // comparison stops it after that.
  const [found, setFound] = useState(jumpTo);
  if (jumpTo && jumpTo !== found) setFound(jumpTo);

  // The list component renders new messages only when it gets a new array.
  const rows = useMemo(() => messages.toReversed(), [messages]);
  // Opacity of the earlier messages: 1 normally; when they are faded, 0.6 below an art area and 0
  // where the art lies behind the text.
  const earlier = useAreEarlierMessagesFaded() ? (above ? 0.6 : 0) : 1;
  const isAlone = earlier === 0;
  // Index of the first row that stays visible when the earlier ones are faded out. If the second
  // newest message is the player's, it stays together with the newest: 10 rows give 8, otherwise
  // 9. The lower limit of 0 covers an empty list.
  const first = isAlone ? Math.max(0, rows.length - (messages[1]?.role === 'user' ? 2 : 1)) : 0;
  const [isBelowArt, setBelowArt] = useState(false);
  /** Empty space above a short story, in pixels, so that it ends at the bottom of the window. */
  const [empty, setEmpty] = useState(0);
  const [roomBelow, setRoomBelow] = useState(0);
  const [stage, setStage] = useState(0);
  // Runs after each layout commit and sets state from it. This settles because the values are
  // rounded and React skips a state that has not changed. For a window of 800, rows of 300 and a
  // head of 125, besideRows is 500 and left is 375.
  function findEdge() {
    const view = inner.current;
    if (!view) return;
    const head = view.getFirstItemOffset();
    const besideRows = view.getWindowSize().height - view.getChildContainerDimensions().height;
    const left = besideRows - head;
    const aboveRows = rows.length > 1 ? Math.max(0, left) : 0;
    setEmpty(above || isSplitCapable ? Math.round(aboveRows) : 0);
    if (rows.length === 1) setRoomBelow(Math.round(left));
    // Moves a lone opening message towards the middle on wide layouts: with 500 beside the rows
    // and no top inset, (500 - 125 - 200) / 2 gives 88. It uses the estimate HEAD and not the
    // measured head, because that already contains the stage and would feed back into it.
    setStage(
      isSplitCapable && rows.length === 1 ? Math.max(0, Math.round((besideRows - HEAD - top - COMPOSER) / 2)) : 0,
    );
    if (isSplitCapable) return;
    // Height above the first visible row that shows the art: the empty space of a short story,
    // plus the faded rows. If the first visible row begins at 600 under a head of 125, the edge is
    // 725. With nothing free, the edge is 0 and the background covers the full height.
    const free = above ? 0 : aboveRows + (first ? (view.getLayout(first)?.y ?? 0) : 0);
    setBelowArt(free > 0);
    edge.current?.(free && head + free);
  }
  // A target outside the loaded rows gives -1, and the list then gets no initial index. The
  // negative view offset below keeps the target row clear of the covered area at the top.
  const start = jumpTo ? rows.findIndex(({ _id }) => _id === jumpTo) : -1;
  // Rows also depend on values that are not in the data, so these are joined into extraData; a
  // value missing there would leave rows already drawn with their old look. The card receives the
  // index in newest-first order: of 10 rows, the last has row index 9 and gets 0.
  return (
    <EarlierMessagesOpacityContext value={earlier}>
      <SpaceBelowOpeningMessageContext value={roomBelow}>
        <FlashList
          ref={inner}
          data={rows}
          keyExtractor={keyOf}
          CellRendererComponent={AccessibleRowOrderCell}
          renderItem={({ item, index }) => (
            <>
              {empty > 0 && index === 0 && (
                <TransitionView
                  style={[styles.room, { height: empty, backgroundColor: panelColour }, isAlone && styles.faded]}
                />
              )}
              {isBelowArt && index === first && <ArtDarkeningGradient isPlayers={item.role === 'user'} />}
              <MessageCard message={item} index={rows.length - 1 - index} />
              {item._id === found && <JumpTargetHighlight key={found} onSeen={() => setFound(null)} />}
            </>
          )}
          extraData={`${found} ${isBelowArt && first} ${empty} ${isAlone}`}
          getItemType={typeOf}
          initialScrollIndex={start >= 0 ? start : undefined}
          initialScrollIndexParams={{ viewOffset: -covered }}
          onStartReached={loadOlderMessages}
          onEndReached={loadNewerMessages}
          ListHeaderComponent={<ListHead stage={stage} />}
          ListFooterComponent={ListFoot}
          ListFooterComponentStyle={styles.foot}
          contentContainerStyle={styles.content}
          maintainVisibleContentPosition={{
            startRenderingFromBottom: rows.length > 1,
            // The list component can scroll to new messages by itself, but it ignores the composer's height and would
            // pull readers back to the end. So this is switched off.
            autoscrollToBottomThreshold: -1,
          }}
          onCommitLayoutEffect={() => {
            followedEnd.onLayout();
            findEdge();
          }}
          drawDistance={height}
          keyboardShouldPersistTaps="handled"
          scrollsToTop={false}
          onScroll={onScroll}
          onScrollBeginDrag={onDrag}
          viewabilityConfig={HALF_IN_VIEW}
          onViewableItemsChanged={isSplitCapable ? rememberLowest : undefined}
          style={isHidden && styles.hidden}
        />
      </SpaceBelowOpeningMessageContext>
    </EarlierMessagesOpacityContext>
  );
}

/**
 * Lies directly above its row without taking any space in the layout, and ends in that row's own
 * panel colour, so the art darkens into the text without a hard edge.
 */
function ArtDarkeningGradient({ isPlayers }: { isPlayers: boolean }) {
  const colour = usePanelColour({ isPlayers });
  return <View style={[styles.dusk, gradientStyle('to bottom', 'rgba(0,0,0,0)', colour)]} />;
}

/**
 * Stays lit for 1500 ms, fades for 1000 ms and then reports at 2500 ms, upon which the list
 * removes it. The list keys it by the target, so another jump starts the timing again.
 */
function JumpTargetHighlight({ onSeen }: { onSeen: () => void }) {
  const [isLit, setLit] = useState(true);
  // The list passes a new function at each render. As an effect event it can be called in its
  // latest form without being a dependency, which would restart the timers each time.
  const seen = useEffectEvent(onSeen);
  useEffect(() => {
    const timers = [setTimeout(() => setLit(false), 1500), setTimeout(() => seen(), 1500 + FADE_MS)];
    return () => timers.forEach(clearTimeout);
  }, []);
  return <TransitionView style={[styles.found, !isLit && styles.faded]} />;
}

const keyOf = ({ _id }: Message) => _id;
/**
 * The list reuses row views within one type, so a player's row is not recycled into a row of
 * another role.
 */
const typeOf = ({ role }: Message) => role;

/**
 * Rows run from old to new, so the last viewable one is the lowest. If none is half in view, the
 * stored id stays as it was.
 */
function rememberLowest({ viewableItems }: { viewableItems: ViewToken<Message>[] }) {
  const lowest = viewableItems.at(-1)?.item;
  if (lowest) store.dispatch(setViewedMessageId(lowest._id));
}

const useIsPlayer = () => useAppSelector(({ chat, auth }) => isUserPlayerOfChat(chat.chatInfo, auth.user?._id));

function ListHead({ stage }: { stage: number }) {
  const { top } = useSafeAreaInsets();
  const isShort = useWindowDimensions().height < 400;
  const above = useReservedArtHeight();
  // Without art, a normal window with a top inset of 40 gives 125 + 40 = 165, plus the stage. With
  // art, the reserved height already stands for the whole top, so no inset is added.
  const height = stage + (above ? above - NEAR : (isShort ? HEADER_HEIGHT + 12 : HEAD) + top);
  const backgroundColor = usePanelColour();
  const isLoading = useChatState(state => state.loadingOlder);
  const isFaded = use(EarlierMessagesOpacityContext) === 0;
  if (!useIsPlayer()) return null;
  return (
    <TransitionView style={[styles.head, { height, backgroundColor }, isFaded && styles.faded]}>
      {isLoading && <Spinner alone size="large" style={styles.loading} />}
    </TransitionView>
  );
}

/** The composer is part of the list, so it scrolls with the story. It stays mounted to keep the typed text. */
function ListFoot() {
  const backgroundColor = usePanelColour();
  const dark = useOpaqueChatColour();
  const hasNewest = useChatState(state => state.hasNewest);
  const isLoading = useChatState(state => state.loadingNewer);
  // While the tutorial is offered, the stretch above the composer keeps room for its question;
  // afterwards it may shrink to nothing.
  const isAsked = useAppSelector(({ tutorial }) => isTutorialOffered(tutorial));
  if (!useIsPlayer()) return null;
  // The banner and the composer need the newest page, because the end of an older page is not the
  // end of the story.
  return (
    <>
      <View
        style={[
          styles.between,
          gradientStyle('to bottom', backgroundColor, dark),
          isAsked ? { minHeight: TUTORIAL_QUESTION_HEIGHT } : styles.narrowing,
        ]}
      />
      {hasNewest && <RetryBanner />}
      {hasNewest && <Composer />}
      {isLoading && (
        <View style={[styles.newer, { backgroundColor }]}>
          <Spinner alone size="large" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
  content: { flexGrow: 1 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', ...webStyle({ display: 'contents' }) },
  between: { flexGrow: 1 },
  narrowing: { minHeight: 0, ...webStyle({ transition: 'min-height 250ms' }) },
  found: {
    ...StyleSheet.absoluteFill,
    borderLeftWidth: 3,
    borderLeftColor: palette.pink[250],
    backgroundColor: palette.pinkAlpha[10],
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: FADE_MS,
  } as ViewStyle,
  dusk: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 170, pointerEvents: 'none' },
  head: { justifyContent: 'flex-end', transitionProperty: 'opacity', transitionDuration: 500 } as ViewStyle,
  room: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    transitionProperty: 'opacity',
    transitionDuration: 500,
  } as ViewStyle,
  faded: { opacity: 0 },
  loading: { marginBottom: 10 },
  newer: { paddingVertical: 20 },
});
