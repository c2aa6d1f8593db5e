/*
 * Lays out one choice of a message: its thinking, tool calls, text, media, narration and songs,
 * with notices around them. The text comes from useTypewriter, which can go on revealing words
 * after the stream has ended, so the row counts as busy until both are over; meanwhile a press
 * skips ahead. Choices that buildRoundItems splits into rounds take their own path, in which
 * ReasoningRounds gets the thinking, the tool calls and the text together. Narration flows the
 * other way: ReplyNarration reports a position, which is kept here and handed to the text.
 */
import { memo, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useChatState } from '@/components/chat/ChatContext';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setLocalStreaming, setPicturesWaitingForText } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { isSameId } from '@/services/chat/messages/messages';
import type { NarrationPosition } from '@/services/message/media/narrationTrack';
import { listLightNovelPictures } from '@/services/message/media/replyMedia';
import { GAME_MASTER_TOOL_ID } from '@/services/message/telling/gameMasterProgress';
import { buildRoundItems } from '@/services/message/telling/visibleRounds';
import type { Message, MessageChoice } from '@/types/message';
import { ReplyMedia } from './media/ReplyMedia';
import { ReplyNarration } from './media/ReplyNarration';
import { SplitViewMediaModePicker } from './media/SplitViewMediaModePicker';
import { VisualNovelRow } from './media/VisualNovelRow';
import { ContentFilterNotice, FlaggedMessageNotice, InterruptedReplyNotice } from './notices';
import { isPlayerActionMessage, PlayerActionMessage } from './PlayerActionMessage';
import { ReplyText, StoryText } from './ReplyText';
import { VovoruvAzuvResults } from './results/VovoruvAzuvResults';
import { ReplySongs } from './songs/ReplySongs';
import { ReasoningRounds } from './thinking/ReasoningRounds';
import { ThinkingBlock } from './thinking/ThinkingBlock';
import { useIsModelThinking } from './thinking/useIsModelThinking';
import { VovoruvAzuvLoading } from './thinking/VovoruvAzuvLoading';
import { ToolCallList } from './toolCalls/ToolCallList';
import { useLocalStreamingText } from './useLocalStreamingText';
import { usePollUnfinishedReply } from './usePollUnfinishedReply';

interface Props {
  message: Message;
  choice: MessageChoice | undefined;
  /** This is the selected reply of the newest message. */
  isNewest: boolean;
}

/**
 * memo skips the render while message, choice and isNewest keep their identity, so a changed
 * message has to arrive as a new object. Store values come in through the selectors below.
 */
export const MessageChoiceBody = memo(function MessageChoiceBody({ message, choice: given, isNewest }: Props) {
  const choice = given ?? NO_CHOICE;
  const { t } = useTranslation();
  const [narration, setNarration] = useState<NarrationPosition | null>(null);
  const isStreaming = useAppSelector(({ chat }) => isNewest && chat.streaming);
  // Stricter than isStreaming, which covers the newest row whatever choice it shows. Looking at
  // another choice of the newest message during a stream gives isStreaming true and isTold false.
  const isTold = useAppSelector(({ chat }) => isNewest && isSameId(chat.streamingChoice?._id, choice._id));
  const isThinking = useIsModelThinking(choice, isTold);
  const { displayedText, isLocalStreaming, jumpToNextLine } = useTypewriter(message, choice, { isNewest, isTold });
  // Results are held back only until dmComplete is set, and only for the reply being told or the
  // one with the pending roll.
  const hideSpoilers = useAppSelector(
    ({ chat }) => !chat.dmComplete && (isTold || isSameId(chat.pendingRollChoiceId, choice._id)),
  );
  // Compares by reference and with given, not the fallback, so a copy of the selected choice would
  // not count. An unset choiceIndex is taken as 0.
  const isSelected = useChatState(
    ({ popover }) => isSameId(popover?.message._id, message._id) && message.choices[message.choiceIndex ?? 0] === given,
  );
  const isPersonaShown = useAppSelector(({ chat }) => Boolean(chat.chatInfo?.multiPersona));
  usePollUnfinishedReply(message, choice);

  // Both are needed: when the stream is over but words still appear, isStreaming is false and
  // isLocalStreaming keeps the row busy.
  const isBusy = isStreaming || isLocalStreaming;
  const rounds = buildRoundItems(choice);
  const { toolCalls = [], flagged } = choice;
  const isDrawn = listLightNovelPictures(choice, false).length > 0;
  // Signs of work other than text. With one of them on screen an empty reply stays empty; without
  // any it shows '...', so that the row isn't blank.
  const isSilent = Boolean(rounds) || isThinking || toolCalls.length > 0;
  // Undefined outside the busy phase, because PressableMessageText opens the message menu only
  // when it gets no handler.
  const skip = isBusy ? jumpToNextLine : undefined;
  const text = { message, isSelected, narration, onPress: skip };
  return (
    <View style={styles.body}>
      <SplitViewMediaModePicker message={message} choice={choice} />
      {!rounds && !flagged && <ThinkingBlock choice={choice} isLive={isThinking} />}
      {!rounds && <ToolCallList calls={toolCalls} />}
      {flagged ? (
        <FlaggedMessageNotice />
      ) : (
        <View>
          {message.role === 'user' && isPersonaShown && choice.characterName && (
            <Text style={styles.persona}>{choice.characterName}</Text>
          )}
          {toolCalls.some(({ name }) => name === GAME_MASTER_TOOL_ID) && (
            <VovoruvAzuvLoading toolCalls={toolCalls} isStreaming={isBusy} />
          )}
          <TutorialTarget id="storyText" enabled={isNewest} lockable={false}>
            {rounds ? (
              <ReasoningRounds
                {...text}
                rounds={rounds}
                toolCalls={toolCalls}
                displayedText={displayedText}
                isThinking={isThinking}
                elapsedMs={choice.timing?.reasoningElapsed}
                hideSpoilers={hideSpoilers}
                isDrawn={isDrawn}
              />
            ) : isPlayerActionMessage(message) ? (
              <PlayerActionMessage {...text} choice={choice} />
            ) : (
              <>
                <VovoruvAzuvResults toolCalls={toolCalls} hideSpoilers={hideSpoilers} isDrawn={isDrawn} />
                <ReplyText {...text} text={displayedText || (isSilent ? '' : '...')} />
              </>
            )}
          </TutorialTarget>
          {isBusy && isTold && isSilent && !displayedText && (
            <View aria-hidden style={styles.coming}>
              <StoryText {...text} text="..." />
            </View>
          )}
          <ReplyMedia message={message} choice={choice} />
          {isBusy && !rounds && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('chat.skipToNext')}
              onPress={jumpToNextLine}
              style={styles.skip}
            />
          )}
        </View>
      )}
      <ContentFilterNotice message={message} choice={choice} />
      <InterruptedReplyNotice choice={choice} isNewest={isNewest && !isBusy} />
      <ReplyNarration choice={choice} isTold={isTold} onReport={setNarration} />
      <ReplySongs message={message} choice={choice} />
      <VisualNovelRow message={message} choice={choice} />
    </View>
  );
});

/**
 * One object at module level, so that a row without a choice hands the same reference to its hooks
 * and children on each render.
 */
const NO_CHOICE: MessageChoice = { _id: '' };

/**
 * Feeds the content to useLocalStreamingText and reports the start and end of the reveal through
 * setLocalStreaming. ReplyModelAndCost waits for that end before it shows a cost.
 */
function useTypewriter(message: Message, choice: MessageChoice, place: { isNewest: boolean; isTold: boolean }) {
  const { isNewest, isTold } = place;
  const dispatch = useAppDispatch();
  // Only the newest row depends on the stream, so the other rows don't render when it starts or ends.
  const isStreaming = useAppSelector(({ chat }) => isNewest && chat.streaming);
  const isOff = useAppSelector(({ setting }) => setting.chat.disableLocalStreaming);
  const wordsPerMinute = useAppSelector(({ setting }) => setting.chat.streamingSpeed);
  // The animation starts while the reply is streaming, and continues after the stream has ended.
  const isWritten = isTold && Boolean(choice.streaming);
  // Starts on only if the reply is being written at mount, so a reply that was loaded complete
  // begins with the animation off.
  const [isOn, setOn] = useState(isWritten);
  // Setting state during render makes React render again at once, and the comparison stops the
  // loop. While the reply is written both values are true. When the stream ends isWritten turns
  // false, but the newest row keeps isOn true so that the reveal can finish. Once a newer message
  // arrives isNewest is false, and isOn follows.
  if (isWritten !== isOn && (isWritten || !isNewest)) setOn(isWritten);

  // Serves completion and cancellation alike, since a reveal that stops either way must clear the
  // flag.
  const end = () => dispatch(setLocalStreaming(false));
  const telling = useLocalStreamingText(choice.content, isStreaming, {
    wordsPerMinute,
    enabled: isOn && !isOff,
    messageId: message._id,
    choiceId: choice._id,
    isLastMessage: isNewest,
    onStart: () => dispatch(setLocalStreaming(true)),
    onComplete: end,
    onCancel: end,
  });

  // Applies only to the choice the waiting pictures belong to. Math.max asks for at least one
  // visible character: with at 0 the limit is 1, so an empty text doesn't release the pictures.
  const picturesAt = useAppSelector(({ chat: { picturesAhead } }) =>
    picturesAhead && isSameId(picturesAhead.choiceId, choice._id) ? Math.max(1, picturesAhead.at) : undefined,
  );
  const haveWordsCome = picturesAt !== undefined && telling.displayedText.length >= picturesAt;
  // The boolean dependency makes this run when the limit is crossed, not on each added word. With
  // a limit of 120, nothing is dispatched at 119 characters.
  useEffect(() => {
    if (haveWordsCome) dispatch(setPicturesWaitingForText(null));
  }, [haveWordsCome, dispatch]);
  return telling;
}

/**
 * The coming style is invisible but takes up space, so the line for the first words is already
 * there. The skip style lies over the whole inner reply, so presses on text or media reach
 * jumpToNextLine while it is mounted.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 15 },
  persona: { ...TEXT_SIZES[13], marginBottom: 4, color: palette.white, fontWeight: 'bold' },
  coming: { opacity: 0 },
  skip: { ...StyleSheet.absoluteFill, zIndex: 1, cursor: 'pointer' },
});
