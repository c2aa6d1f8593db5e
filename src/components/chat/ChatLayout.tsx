/*
 * Lays out an open chat: the art, the story column with its header and messages, the docked
 * settings, and over them the menus, cards, dialogs, visual novel, dice and tutorial. In a
 * split-capable window the art is a 9:16 panel beside the column; otherwise it fills the area
 * behind the column. The measured column width, the keyboard height and the safe-area insets
 * become the offsets that the children receive. The `list` handle comes from the caller and is
 * used here to scroll to the end.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CHAT_DIALOG_OVERLAYS } from '@/components/chatDialogs/chatDialogOverlays';
import { VovoruvAzuvOverlay } from '@/components/dice/VovoruvAzuvOverlay';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useCountAsOpenOverlay } from '@/components/layout/openOverlays';
import { GlobalOverlays } from '@/components/shell/GlobalOverlays';
import { SplitPanel } from '@/components/storyMedia/SplitPanel';
import { ChatTutorialOverlay } from '@/components/tutorial/ChatTutorialOverlay';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { ChatBackgroundImage } from './ChatBackgroundImage';
import { useChat, useChatState } from './ChatContext';
import { ChatHeader } from './ChatHeader';
import { ChatSuggestionCards } from './ChatSuggestionCards';
import { ChatVisualNovel } from './ChatVisualNovel';
import { ArtBottomGradient, ChatArtBottomProvider, StoryVisibleOnlyBelowArt } from './chatArtArea';
import {
  CHAT_BACKGROUND_COLOUR,
  MESSAGE_COLUMN_BACKGROUND_COLOUR,
  useColourBehindPanels,
  usePanelColour,
} from './colours';
import { notifyGlobalTouchRelease } from './composer/stopButtonPress';
import { DockedChatSettings } from './DockedChatSettings';
import { FloatingScrollNavigator } from './FloatingScrollNavigator';
import { MessageList } from './MessageList';
import { MessageMenu } from './MessageMenu';
import type { VisibleStoryTopSetterRef } from './StoryTextBackground';
import { SummarizationProgressPill } from './SummarizationProgressPill';
import type { MessageListHandle } from './useLoadChatScreen';
import { HEADER_HEIGHT } from './useReservedArtHeight';

/**
 * Added to the top safe-area inset for both the summarization pill and the tutorial hole, so the
 * two keep the same distance below the header.
 */
const BELOW_HEADER = HEADER_HEIGHT + 3;

/**
 * Must be rendered inside the chat's provider. `list.current` can be null while the loader is
 * shown, hence the optional calls. The root view reports releases that bubble up to it, and one
 * gesture may report more than once, as a touch end and as a pointer release. The tutorial's
 * `dialogRight` is the width left over beside the column: a 1440 by 900 window with a 600 wide
 * column gives 1440 - 506.25 - 600 + 12 = 345.75.
 */
export function ChatLayout({ list }: { list: RefObject<MessageListHandle | null> }) {
  const { isSplitCapable, windowHeight, windowWidth } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const { chatId, closePopover, openSettings } = useChat();
  // Null means not loaded yet. An empty array counts as loaded, so a chat without messages shows
  // the list and not the loader.
  const isLoaded = useChatState(state => state.messages !== null);
  const isPeeking = useChatState(state => state.temporaryHide);
  const hasPopover = useChatState(state => state.popover !== null);
  const keyboardInset = useKeyboardHeight();
  // Starts as null and is handed to both the background image and the message list. In the split
  // layout only the list receives it. Changing a ref does not render this layout again.
  const edge: VisibleStoryTopSetterRef = useRef(null);
  // The panel takes the full window height, so a height of 900 gives a width of 506.25. Without a
  // split it is 0, which lets the offsets below use the same sums in both layouts.
  const artWidth = isSplitCapable ? (windowHeight * 9) / 16 : 0;
  // The initial value is only an estimate for the first render and leaves no room for docked
  // settings. After that `onLayout` supplies the real width, also when the window is resized.
  const [columnWidth, setColumnWidth] = useState(windowWidth - artWidth);
  // Free space on either side of a centred story column. A column 200 wider than
  // `STORY_COLUMN_WIDTH` gives 100, and a narrower one gives 0 instead of a negative offset.
  const beside = Math.max(0, columnWidth - STORY_COLUMN_WIDTH) / 2;
  useEffect(() => {
    // A height of 0 means that no keyboard takes up room, so closing it does not scroll the list.
    if (!keyboardInset) return;
    // Wait until the layout has changed for the keyboard.
    const frame = requestAnimationFrame(() => list.current?.scrollToEnd({ animated: false }));
    // If the height changes again before the frame runs, the older scroll is dropped and only the
    // latest one happens. This also covers unmounting.
    return () => cancelAnimationFrame(frame);
  }, [keyboardInset, list]);

  return (
    <View
      style={styles.screen}
      onTouchEnd={notifyGlobalTouchRelease}
      onTouchCancel={notifyGlobalTouchRelease}
      onPointerUp={notifyGlobalTouchRelease}
    >
      <ChatArtBottomProvider>
        <View style={[styles.main, isSplitCapable && styles.split]}>
          <View style={isSplitCapable ? [styles.art, { width: artWidth }] : StyleSheet.absoluteFill}>
            {isSplitCapable ? <SplitPanel /> : <ChatBackgroundImage edge={edge} />}
          </View>
          <View
            onLayout={({ nativeEvent }) => setColumnWidth(nativeEvent.layout.width)}
            style={[styles.column, isSplitCapable && styles.columnBeside, { paddingBottom: keyboardInset }]}
          >
            {isSplitCapable && <StoryDark />}
            <ChatHeader />
            <FloatingScrollNavigator list={list} />
            <SummarizationProgressPill
              chatId={chatId}
              topOffset={top + BELOW_HEADER}
              hidden={isPeeking}
              onPress={() => openSettings({ tab: 'main', section: 'memory' })}
            />
            <View style={styles.messages}>
              <StoryVisibleOnlyBelowArt>
                <Dusk />
                {isLoaded ? (
                  <MessageList list={list} edge={edge} />
                ) : (
                  <View style={styles.loading}>
                    <PobbinLoader />
                  </View>
                )}
              </StoryVisibleOnlyBelowArt>
              <ArtBottomGradient />
            </View>
          </View>
          <DockedChatSettings chatId={chatId} />
        </View>
      </ChatArtBottomProvider>
      {bottom > 0 && <View style={[styles.inset, { height: bottom }]} />}
      <MessageMenu />
      <ChatSuggestionCards />
      <Dialogs />
      <ChatVisualNovel besideWidth={artWidth} />
      <View style={[StyleSheet.absoluteFill, styles.dice, isSplitCapable && { right: undefined, width: artWidth }]}>
        <VovoruvAzuvOverlay />
      </View>
      <ChatTutorialOverlay
        screen="chat"
        popoverOpen={hasPopover}
        onClosePopover={closePopover}
        holeTopInset={top + BELOW_HEADER}
        onNeedsRoom={() => list.current?.scrollToEnd({ animated: true })}
        dialogLeft={artWidth + beside + 12}
        dialogRight={Math.max(0, windowWidth - artWidth - columnWidth) + 12}
      />
    </View>
  );
}

/**
 * A component of its own, so that the colour hook runs only in the split layout. It is the first
 * child of the column and is therefore painted behind the header and messages.
 */
const StoryDark = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: useColourBehindPanels() }]} />;

/** Dark background until the first messages have loaded, because the bright art alone would flash. */
function Dusk() {
  const backgroundColor = usePanelColour();
  // True for null as well as for an empty array, so the dark layer also stays over a loaded chat
  // that has no messages.
  const isEmpty = useChatState(({ messages }) => !messages?.length);
  // The layer stays mounted after fading: `lifted` waits 300 ms and then fades for 600 ms, so the
  // art is fully clear after 900 ms. Its `pointerEvents: 'none'` keeps it from catching presses.
  return <TransitionView style={[styles.dusk, { backgroundColor }, !isEmpty && styles.lifted]} />;
}

/** These dialogs belong to the page, so that global dialogs appear above them. */
function Dialogs() {
  // `when` is optional, and a layer without it does not count as open here. The selector yields a
  // plain boolean, so other store changes do not render this component again.
  const isOpen = useAppSelector(state => CHAT_DIALOG_OVERLAYS.some(({ when }) => when?.(state)));
  useCountAsOpenOverlay(isOpen);
  return <GlobalOverlays layers={CHAT_DIALOG_OVERLAYS} />;
}

/**
 * `pointerEvents` matters for the layers that cover content: `none` lets presses through `dusk`
 * and `inset`, while `box-none` on `dice` lets them through the layer but not through its
 * children. In the split layout `right: undefined` clears the right edge of the dice layer, so
 * that its left edge and width alone place it over the art.
 */
const styles = StyleSheet.create({
  // With `overflow: hidden` a browser could still scroll the content when it moves the focus; `clip` prevents that.
  screen: { flex: 1, overflow: 'hidden', ...webStyle({ overflow: 'clip' }), backgroundColor: CHAT_BACKGROUND_COLOUR },
  main: { flex: 1, backgroundColor: palette.black },
  split: { flexDirection: 'row' },
  art: { height: '100%', overflow: 'hidden', backgroundColor: palette.black },
  column: { flex: 1, zIndex: 5 },
  columnBeside: {
    backgroundColor: MESSAGE_COLUMN_BACKGROUND_COLOUR,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: palette.whiteAlpha[8],
  },
  messages: { flex: 1 },
  dice: { zIndex: LAYER_Z_INDEXES.sheet, pointerEvents: 'box-none' },
  dusk: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  lifted: { opacity: 0, transitionProperty: 'opacity', transitionDelay: '300ms', transitionDuration: 600 } as ViewStyle,
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  inset: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 3,
    backgroundColor: CHAT_BACKGROUND_COLOUR,
    pointerEvents: 'none',
  },
});
