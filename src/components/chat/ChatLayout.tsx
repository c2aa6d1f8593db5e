import { type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CHAT_LAYERS } from '@/components/chatDialogs/chatLayers';
import { VovoruvAzuvOverlay } from '@/components/dice/VovoruvAzuvOverlay';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useStage } from '@/components/layout/stage';
import { GlobalLayers } from '@/components/shell/GlobalLayers';
import { SplitPanel } from '@/components/storyMedia/SplitPanel';
import { ChatTutorialOverlay } from '@/components/tutorial/ChatTutorialOverlay';
import { LAYERS } from '@/constants/layers';
import { READING_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { ArtAbove, ArtShade, BelowArt } from './ArtAbove';
import type { TextEdge } from './ArtBehindText';
import { HEADER_HEIGHT } from './artPlace';
import { ChatBackgroundImage } from './ChatBackgroundImage';
import { useChat, useChatState } from './ChatContext';
import { ChatHeader } from './ChatHeader';
import { ChatPrompts } from './ChatPrompts';
import { ChatVisualNovel } from './ChatVisualNovel';
import { CHAT_GROUND, COLUMN_GROUND, useColourBehindPanels, usePanelColour } from './colours';
import { notifyGlobalTouchRelease } from './composer/stopHold';
import { DockedSettings } from './DockedSettings';
import { FloatingScrollNavigator } from './FloatingScrollNavigator';
import { MessageList } from './MessageList';
import { MessageMenu } from './MessageMenu';
import { SummarizationProgressPill } from './SummarizationProgressPill';
import type { ListHandle } from './useOpenChat';

const BELOW_HEADER = HEADER_HEIGHT + 3;

/** Arranges the chat: the art, the messages over or beside it, and the layers above them. */
export function ChatLayout({ list }: { list: RefObject<ListHandle | null> }) {
  const { isSplitCapable, windowHeight, windowWidth } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const { chatId, closePopover, openSettings } = useChat();
  const isLoaded = useChatState(state => state.messages !== null);
  const isPeeking = useChatState(state => state.temporaryHide);
  const hasPopover = useChatState(state => state.popover !== null);
  const keyboardInset = useKeyboardHeight();
  const edge: TextEdge = useRef(null);
  const artWidth = isSplitCapable ? (windowHeight * 9) / 16 : 0;
  const [columnWidth, setColumnWidth] = useState(windowWidth - artWidth);
  const beside = Math.max(0, columnWidth - READING_WIDTH) / 2;
  useEffect(() => {
    if (!keyboardInset) return;
    // Wait until the layout has changed for the keyboard.
    const frame = requestAnimationFrame(() => list.current?.scrollToEnd({ animated: false }));
    return () => cancelAnimationFrame(frame);
  }, [keyboardInset, list]);

  return (
    <View
      style={styles.screen}
      onTouchEnd={notifyGlobalTouchRelease}
      onTouchCancel={notifyGlobalTouchRelease}
      onPointerUp={notifyGlobalTouchRelease}
    >
      <ArtAbove>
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
              <BelowArt>
                <Dusk />
                {isLoaded ? (
                  <MessageList list={list} edge={edge} />
                ) : (
                  <View style={styles.loading}>
                    <PobbinLoader />
                  </View>
                )}
              </BelowArt>
              <ArtShade />
            </View>
          </View>
          <DockedSettings chatId={chatId} />
        </View>
      </ArtAbove>
      {bottom > 0 && <View style={[styles.inset, { height: bottom }]} />}
      <MessageMenu />
      <ChatPrompts />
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

const StoryDark = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: useColourBehindPanels() }]} />;

/** Dark background until the first messages have loaded, because the bright art alone would flash. */
function Dusk() {
  const backgroundColor = usePanelColour();
  const isEmpty = useChatState(({ messages }) => !messages?.length);
  return <TransitionView style={[styles.dusk, { backgroundColor }, !isEmpty && styles.lifted]} />;
}

/** These dialogs belong to the page, so that global dialogs appear above them. */
function Dialogs() {
  const isOpen = useAppSelector(state => CHAT_LAYERS.some(({ when }) => when?.(state)));
  useStage(isOpen);
  return <GlobalLayers layers={CHAT_LAYERS} />;
}

const styles = StyleSheet.create({
  // With `overflow: hidden` a browser could still scroll the content when it moves the focus; `clip` prevents that.
  screen: { flex: 1, overflow: 'hidden', ...webStyle({ overflow: 'clip' }), backgroundColor: CHAT_GROUND },
  main: { flex: 1, backgroundColor: palette.black },
  split: { flexDirection: 'row' },
  art: { height: '100%', overflow: 'hidden', backgroundColor: palette.black },
  column: { flex: 1, zIndex: 5 },
  columnBeside: {
    backgroundColor: COLUMN_GROUND,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: palette.whiteAlpha[8],
  },
  messages: { flex: 1 },
  dice: { zIndex: LAYERS.sheet, pointerEvents: 'box-none' },
  dusk: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  lifted: { opacity: 0, transitionProperty: 'opacity', transitionDelay: '300ms', transitionDuration: 600 } as ViewStyle,
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  inset: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 3,
    backgroundColor: CHAT_GROUND,
    pointerEvents: 'none',
  },
});
