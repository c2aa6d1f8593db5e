/*
 * Shows the area below the story in one of three forms: a bar during a reply, a note at the
 * story's end, or the quick actions with the text field. The form, called `face`, follows from the
 * store, and each change of it resumes the composer and scrolls the list back to its end. In a
 * browser the panel can stick to the window's bottom, and while the reader is elsewhere in the
 * story it sinks until a slim strip is left. Focus, scroll position and window height decide
 * between these states.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChat, useHasOnlyOpeningMessage } from '@/components/chat/ChatContext';
import { useOpaqueChatColour } from '@/components/chat/colours';
import { useIsReadingOpeningMessage } from '@/components/chat/openingMessageScroll';
import { mainTextFieldAreaProps } from '@/components/kit/keyboard/pageContentFocus';
import { hasOnScreenKeyboard, refocusTextField } from '@/components/kit/keyboard/textFieldKeyboard';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { useReserveBottomHeight } from '@/components/layout/bottomButtonsHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrolledBottom } from '@/components/layout/ScrollProvider';
import { isTutorialOffered } from '@/components/tutorial/tutorialRules';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { endChatTutorial } from '@/services/chat/endChatTutorial';
import { CompactComposerPreview } from './CompactComposerPreview';
import { InputRow } from './InputRow';
import { QuickActions } from './QuickActions';
import { ReplyInProgressPlaceholder } from './ReplyInProgressPlaceholder';
import { StoryEndedBar } from './StoryEndedBar';
import { StreamingReplyBar } from './StreamingReplyBar';
import { useIsStopButtonPressed } from './stopButtonPress';
import { useComposer } from './useComposer';

export function Composer() {
  const { t } = useTranslation();
  const { scrollToBottom, stayAtEnd } = useChat();
  const [solid, ground, clear] = [useOpaqueChatColour(), useOpaqueChatColour(0.95), useOpaqueChatColour(0)];
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardHeight() > 0;
  const { height, onLayout } = useReserveBottomHeight();
  const isStreaming = useAppSelector(({ chat }) => chat.streaming);
  // Keeps the streaming bar in place during a press on the stop button, even if the stream ends
  // meanwhile.
  const isStopHeld = useIsStopButtonPressed();
  const isRevealing = useAppSelector(({ chat }) => chat.localStreaming);
  const composer = useComposer();
  const [isWriting, setWriting] = useState(true);
  const { isShort, shorten, open } = useShortField(composer.text);
  const { ended } = composer.context;
  // The note that the story has ended waits until the last words have appeared, which is after the stream has ended.
  const face = isStreaming || isStopHeld || (ended && isRevealing) ? 'streaming' : ended ? 'ended' : 'writing';
  const isNearEnd = useScrolledBottom();
  const [isInField, setInField] = useState(false);
  // True only while `arrive` sets the focus, so that enterField can tell this from a focus by the
  // user. A ref is enough, because the focus event fires during the call.
  const isArriving = useRef(false);
  const isOpening = useHasOnlyOpeningMessage();
  const enterField = (isEntered: boolean) => {
    // A new reader starts at the top of the story, so the list must not scroll to the field.
    if (isArriving.current && isOpening) return;
    // Skipped for the automatic focus on an opening message, so the field does not count as
    // entered and the composer can stay slim.
    setInField(isEntered);
    if (!isEntered) return;
    open();
    // Below a long opening the field may be partly outside the window, so scroll it into view.
    if (isNearEnd) requestAnimationFrame(scrollToBottom);
  };
  const readsOpening = useIsReadingOpeningMessage(height) && !isInField;
  const isLow = useLayoutContext().windowHeight < LEAST_HEIGHT;
  // In a low window with an on-screen keyboard, the composer is held above the keys while the
  // field has the focus.
  const isAboveKeys = isLow && isInField && hasOnScreenKeyboard();
  // Slim only where there is a field to preview, and never above the keyboard, where the user is
  // writing.
  const isSlim = (readsOpening || !isNearEnd) && face === 'writing' && isWriting && !isAboveKeys;
  // A low window does not hold the composer, since it would take too much of the story's space.
  // The bar of an ended story is held only near the end.
  const isHeld = (!isLow || isAboveKeys) && IS_WEB && (isNearEnd || face !== 'ended');

  const comeBack = useEffectEvent(() => {
    composer.resume();
    // The composer's variants have different heights, so the list has to scroll to its end again.
    requestAnimationFrame(stayAtEnd);
  });
  // The change to a held composer alters the layout, so the scroll waits for the next frame.
  useEffect(() => {
    if (isAboveKeys) requestAnimationFrame(scrollToBottom);
  }, [isAboveKeys, scrollToBottom]);
  // The flag must be set and cleared around the call, within the same tick. Otherwise a later tap
  // by the user would be taken for an automatic focus.
  const arrive = useEffectEvent(() => {
    isArriving.current = true;
    refocusTextField(composer.cursor.field.current);
    isArriving.current = false;
  });
  const shortenField = useEffectEvent(shorten);
  const isFirst = useRef(true);
  // The first run just focuses the field; later ones resume the composer after a change of form.
  // The effect events read the latest values without being dependencies, so typing does not run
  // this again.
  useEffect(() => {
    if (isFirst.current) arrive();
    else comeBack();
    isFirst.current = false;
    if (face === 'streaming') shortenField();
  }, [face]);

  const isAsked = useAppSelector(({ tutorial }) => isTutorialOffered(tutorial));
  useEffect(() => {
    if (!isAsked) arrive();
  }, [isAsked]);
  // A boolean and not the text, so the effect runs when the first character appears and not for
  // each further one.
  const hasAnswered = isAsked && composer.text !== '';
  useEffect(() => {
    if (hasAnswered) endChatTutorial();
  }, [hasAnswered]);

  const switchWriting = (next: boolean) => {
    setWriting(next);
    if (!next) return;
    // Browsers open the on-screen keyboard only if the field is focused in the same event.
    composer.cursor.field.current?.focus();
    // Waits until the input row has had a chance to render, as the end of the list lies lower with
    // it.
    setTimeout(scrollToBottom, 1);
  };
  // A negative offset sinks the slim composer: at a height of 200, `bottom` is 60 - 200 = -140,
  // which leaves 60 visible. While the keyboard is open, the safe area's bottom inset is left out
  // of the padding.
  return (
    <View
      {...mainTextFieldAreaProps}
      onLayout={onLayout}
      style={[
        styles.panel,
        gradientStyle('to bottom', solid, ground),
        { paddingBottom: isTyping ? 8 : 8 + bottom },
        isHeld && heldAt(isSlim ? COMPACT_COMPOSER_HEIGHT_PX - height : 0),
      ]}
    >
      <View style={styles.column}>
        {face !== 'ended' && <Text style={styles.notice}>{t('chatInput.aiDisclaimer')}</Text>}
        {face === 'streaming' && <StreamingReplyBar />}
        {face === 'ended' && <StoryEndedBar />}
        {face === 'writing' && (
          <>
            {isRevealing ? (
              <ReplyInProgressPlaceholder />
            ) : (
              <QuickActions composer={composer} isWriting={isWriting} setWriting={switchWriting} />
            )}
            {isWriting && (
              <InputRow composer={composer} isShort={isShort} isFocused={isInField} setFocused={enterField} />
            )}
          </>
        )}
      </View>
      {isHeld && <View style={[styles.shade, gradientStyle('to top', solid, clear)]} />}
      {isHeld && isSlim && <CompactComposerPreview composer={composer} height={COMPACT_COMPOSER_HEIGHT_PX} />}
    </View>
  );
}

/**
 * On touch devices the field is one line high until it gets the focus or contains text, so that more of the story is
 * visible.
 */
function useShortField(text: string) {
  // The function itself is passed, so React calls it once for the initial value.
  const [isLeft, setLeft] = useState(hasOnScreenKeyboard);
  return {
    isShort: isLeft && text === '',
    // Asks again on each call. Without an on-screen keyboard this sets false, and the field keeps
    // its full height.
    shorten: () => setLeft(hasOnScreenKeyboard()),
    open: () => setLeft(false),
  };
}

/**
 * Windows lower than this hold the composer only while the user writes with an on-screen keyboard.
 */
const LEAST_HEIGHT = 600;
const COMPACT_COMPOSER_HEIGHT_PX = 60;

/** In a browser the composer is sticky: the end of the story scrolls below it. */
const heldAt = (bottom: number) =>
  webStyle({ position: 'sticky', bottom, zIndex: 1, backdropFilter: 'blur(12px)', transition: 'bottom 200ms' });

/**
 * `shade` sits directly above the panel and lets touches through to the story behind it.
 */
const styles = StyleSheet.create({
  panel: { paddingTop: 4 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 14, pointerEvents: 'none' },
  column: { width: '100%', maxWidth: STORY_COLUMN_WIDTH, alignSelf: 'center' },
  notice: { ...TEXT_SIZES[11], paddingHorizontal: 16, color: palette.whiteAlpha[60], textAlign: 'center' },
});
