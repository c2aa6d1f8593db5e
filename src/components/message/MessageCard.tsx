/*
 * Draws one message of the chat, with separate rows for the newest message and for earlier ones.
 * The newest row replaces its message with the streaming copy from the store and offers the choice
 * between replies; an earlier row shows just its selected reply. Both send a changed selection to
 * the server through useSavedChoice, and both use RowFrame for background, fading and markers. A
 * selection first changes the message in the chat, and an effect saves it after that render.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo, use, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { EarlierMessagesOpacityContext } from '@/components/chat/earlierMessagesOpacity';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { CHAT_BACKGROUND_DEFAULT, chatBackgroundRgb } from '@/constants/chatText';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { store, useAppSelector } from '@/redux/store';
import { isMessageSaved, selectedChoice } from '@/services/chat/messages/messages';
import { saveSelectedChoice } from '@/services/message/choiceSaver';
import type { Message } from '@/types/message';
import { AlternativeReplyPager } from './AlternativeReplyPager';
import { ChoiceSwitcher } from './ChoiceSwitcher';
import { FirstTurnSettings } from './firstTurn/FirstTurnSettings';
import { MessageChoiceBody } from './MessageChoiceBody';
import { AdDuringGeneration, EarlierReplyBannerAd } from './ReplyAds';
import { ReplyFooter } from './ReplyFooter';
import { ReplyInProgressElsewhereNotice } from './ReplyInProgressElsewhereNotice';

interface MessageCardProps {
  message: Message;
  /** Counted from the newest message, which is 0. */
  index: number;
}

/** The list reuses rows for other messages, so the state of a row is bound to its message. */
export const MessageCard = memo(function MessageCard({ message, index }: MessageCardProps) {
  // A message that moves from index 0 to 1 changes its component type, so React mounts it anew and
  // its local state in the old row is lost.
  const Row = index === 0 ? NewestRow : PlainRow;
  return <Row key={message._id} message={message} index={index} />;
});

function PlainRow({ message, index }: MessageCardProps) {
  const choice = selectedChoice(message);
  // Needed here too, since the selected reply can change from outside this row, which has no
  // switching buttons itself.
  useSavedChoice(message);
  return (
    <RowFrame message={message} index={index}>
      <MessageChoiceBody message={message} choice={choice} isNewest={false} />
      <ReplyInProgressElsewhereNotice message={message} choice={choice} />
      <EarlierReplyBannerAd index={index} choice={choice} />
    </RowFrame>
  );
}

function NewestRow({ message: held, index }: MessageCardProps) {
  const { updateMessage, closePopover } = useChat();
  // Returns null for any other message, so this row isn't rendered again for each piece of text
  // that streams into a different one.
  const live = useAppSelector(({ chat }) =>
    chat.streaming && chat.streamingMessage?._id === held._id ? chat.streamingMessage : null,
  );
  // Covers local streaming as well, in which case the live copy above can still be null.
  const isRunning = useAppSelector(({ chat }) => chat.streaming || chat.localStreaming);
  const message = live ?? held;
  const { choices, choiceIndex = 0 } = message;
  const choice = choices[choiceIndex];
  useSavedChoice(message, true);

  // Serves swipes, the switching buttons and the first turn settings alike. It only changes the
  // message; saving follows from the new choiceIndex.
  const select = (to: number) => {
    updateMessage(message._id, { choiceIndex: to });
    closePopover();
  };
  return (
    <TutorialTarget id="latestMessage" lockable={false}>
      <RowFrame message={message} index={index}>
        <AdDuringGeneration isRunning={isRunning} />
        {choices.length > 1 ? (
          <AlternativeReplyPager choices={choices} selected={choiceIndex} canSwipe={!isRunning} onSelect={select}>
            {(one, i) => <MessageChoiceBody message={message} choice={one} isNewest={i === choiceIndex} />}
          </AlternativeReplyPager>
        ) : (
          <MessageChoiceBody message={message} choice={choice} isNewest />
        )}
        {choices.length > 1 && <ChoiceSwitcher message={message} isRunning={isRunning} onSelect={select} />}
        <ReplyFooter message={message} choice={choice} isRunning={isRunning} />
        <ReplyInProgressElsewhereNotice message={message} choice={choice} />
        <FirstTurnSettings message={message} choice={choice} isRunning={isRunning} onSelect={select} />
      </RowFrame>
    </TutorialTarget>
  );
}

/** During streaming, the server selects the reply itself. */
function useSavedChoice({ _id, choiceIndex = 0 }: Message, isLast = false) {
  const { chatId, jumpToNewestPage } = useChat();
  // Starts with the current index, so mounting a row sends nothing; only a later change does.
  const saved = useRef(choiceIndex);
  useEffect(() => {
    // Read directly from the store when the effect runs. A subscription would render the row again
    // at each start and end of streaming, without any use for the value in the output.
    const isStreaming = store.getState().chat.streaming;
    if (!isStreaming && saved.current !== choiceIndex)
      void saveSelectedChoice(chatId, _id, choiceIndex, { isLast }).then(async isTaken => {
        // When the service answers that the selection wasn't taken, the chat goes to its newest
        // page.
        if (!isTaken) await jumpToNewestPage();
      });
    // Also updated during streaming. If a new reply moves the index from 0 to 1 then, 1 counts as
    // saved and isn't sent after the stream ends.
    saved.current = choiceIndex;
  }, [chatId, _id, choiceIndex]);
}

const FADE_OUT_MS = 500;
const FADE_IN_MS = 300;
/**
 * Each direction has its own duration: any value below 1 takes 500 ms, and the return to 1 takes
 * 300 ms.
 */
const fadedTo = (opacity: number) =>
  ({
    opacity,
    transitionProperty: 'opacity',
    transitionDuration: opacity < 1 ? FADE_OUT_MS : FADE_IN_MS,
  }) as ViewStyle;

function RowFrame({ message, index, children }: MessageCardProps & { children: React.ReactNode }) {
  const { t } = useTranslation();
  const { isSplitCapable } = useLayoutContext();
  const opacity = useOpacity(message, index);
  // The selector gives a boolean, so when the viewed message changes, only the rows that gain or
  // lose the marker are rendered for it.
  const isViewed = useAppSelector(({ chat }) => isSplitCapable && chat.viewedMessageId === message._id);
  const isSaved = useAppSelector(({ chat }) => isMessageSaved(message, chat.chatInfo?.savedMessageTimestamps));
  const colour = useAppSelector(({ setting }) => setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT);
  const ground = (isLifted = false) => `rgba(${chatBackgroundRgb(colour, isLifted)},0.8)`;
  // For a message that isn't the user's, this equals the ground colour and the gradient looks
  // even. A user message is lifted between 20% and 80% of the width and fades into the ground at
  // both sides.
  const light = ground(message.role === 'user');
  // The opacity is divided between two layers. At 0.3, the outer layer stays at 1 and only the
  // content fades to 0.3. At 0, the outer layer goes to 0 with the background, while the content
  // stays at 1, so the row vanishes as a whole and isn't faded twice.
  return (
    <TransitionView
      style={[
        styles.row,
        message.role === 'user' && styles.turn,
        gradientStyle('to right', ground(), `${light} 20%`, `${light} 80%`, ground()),
        fadedTo(opacity ? 1 : 0),
      ]}
    >
      {/* Faded messages keep their background, or the streaming message would look like a separate box. */}
      <TransitionView
        style={[
          fadedTo(opacity || 1),
          styles.column,
          message.role === 'user' ? styles.turnColumn : index === 0 && styles.last,
        ]}
      >
        {isSaved && (
          <View style={styles.saved}>
            <Ionicons name="bookmark" size={13} color={palette.pink[250]} />
            <Text style={styles.savedText}>{t('chat.saved')}</Text>
          </View>
        )}
        {children}
        {isViewed && <View style={styles.viewed} />}
        <View style={styles.rule} />
      </TransitionView>
    </TransitionView>
  );
}

/** The streaming reply and the message before it are always fully visible. */
function useOpacity({ _id, role }: Message, index: number) {
  const earlier = use(EarlierMessagesOpacityContext);
  const isTold = useAppSelector(({ chat }) => chat.streamingMessage?._id === _id);
  // Matched by id alone, so a message that is streaming keeps full opacity at whatever index it
  // stands.
  const isAnswered = index === 1 && role === 'user';
  // A user message at index 1 is the one being answered and stays visible; a reply at index 1
  // fades with the earlier messages.
  return index === 0 || isTold || isAnswered ? 1 : earlier;
}

/**
 * The column paddings include a hairline for the rule drawn at the bottom edge. In the style
 * array, turnColumn and last come after column, so their paddingBottom replaces its value; putting
 * them before it would undo the tighter spacing.
 */
const styles = StyleSheet.create({
  row: { paddingTop: 14 },
  turn: { paddingTop: 4 },
  turnColumn: { paddingBottom: 4 + StyleSheet.hairlineWidth, ...webStyle({ textWrap: 'pretty' }) },
  column: {
    width: '100%',
    maxWidth: STORY_COLUMN_WIDTH,
    alignSelf: 'center',
    paddingBottom: 14 + StyleSheet.hairlineWidth,
  },
  last: { paddingBottom: 10 },
  rule: {
    position: 'absolute',
    left: 15,
    right: 15,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    pointerEvents: 'none',
    ...gradientStyle('to right', palette.whiteAlpha[0], palette.whiteAlpha[50], palette.whiteAlpha[0]),
  },
  saved: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 15, paddingBottom: 6 },
  savedText: { ...TEXT_SIZES[12], color: palette.pink[250] },
  viewed: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 14,
    width: 3,
    backgroundColor: '#F6B0E8',
    pointerEvents: 'none',
  },
});
