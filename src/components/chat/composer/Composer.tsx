import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChat, useIsOpening } from '@/components/chat/ChatContext';
import { useSolidColour } from '@/components/chat/colours';
import { useReadsOpening } from '@/components/chat/readingOpening';
import { onward } from '@/components/kit/keyboard/enterContent';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { resumeWriting, writesOnGlass } from '@/components/kit/keyboard/writingHands';
import { useFoot } from '@/components/layout/foot';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrolledBottom } from '@/components/layout/ScrollProvider';
import { isOffered } from '@/components/tutorial/tutorialRules';
import { READING_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { leaveTutorial } from '@/services/chat/leaveTutorial';
import { InputRow } from './InputRow';
import { QuickActions } from './QuickActions';
import { SlimLine } from './SlimLine';
import { StillTelling } from './StillTelling';
import { StoryEndedBar } from './StoryEndedBar';
import { StreamingBar } from './StreamingBar';
import { useStopHeld } from './stopHold';
import { useComposer } from './useComposer';

/** Where the player answers the story, stops it, or learns that it is over. */
export function Composer() {
  const { t } = useTranslation();
  const { scrollToBottom, stayAtEnd } = useChat();
  const [solid, ground, clear] = [useSolidColour(), useSolidColour(0.95), useSolidColour(0)];
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardHeight() > 0;
  const { height, onLayout } = useFoot();
  const isStreaming = useAppSelector(({ chat }) => chat.streaming);
  const isStopHeld = useStopHeld();
  const isRevealing = useAppSelector(({ chat }) => chat.localStreaming);
  const composer = useComposer();
  const [isWriting, setWriting] = useState(true);
  const { isShort, shorten, open } = useShortField(composer.text);
  const { ended } = composer.context;
  // The reader learns of the end from the story itself: its last words appear after the stream is over.
  const face = isStreaming || isStopHeld || (ended && isRevealing) ? 'streaming' : ended ? 'ended' : 'writing';
  const isNearEnd = useScrolledBottom();
  const [isInField, setInField] = useState(false);
  /** Nobody has gone into the field yet that only waits for what they type. */
  const isArriving = useRef(false);
  const isOpening = useIsOpening();
  const enterField = (isEntered: boolean) => {
    // Whoever has just come in reads first, from the top.
    if (isArriving.current && isOpening) return;
    setInField(isEntered);
    if (!isEntered) return;
    open();
    // Under a long opening the field may stand half outside. Whoever writes sees all of it.
    if (isNearEnd) requestAnimationFrame(scrollToBottom);
  };
  const readsOpening = useReadsOpening(height) && !isInField;
  const isLow = useLayoutContext().windowHeight < LEAST_HEIGHT;
  // Whoever types sees what, however little of the window their keyboard leaves.
  const isAboveKeys = isLow && isInField && writesOnGlass();
  const isSlim = (readsOpening || !isNearEnd) && face === 'writing' && isWriting && !isAboveKeys;
  const isHeld = (!isLow || isAboveKeys) && IS_WEB && (isNearEnd || face !== 'ended');

  const comeBack = useEffectEvent(() => {
    composer.resume();
    // The faces differ in height.
    requestAnimationFrame(stayAtEnd);
  });
  // What was at the foot of the window is below it now.
  useEffect(() => {
    if (isAboveKeys) requestAnimationFrame(scrollToBottom);
  }, [isAboveKeys, scrollToBottom]);
  const arrive = useEffectEvent(() => {
    isArriving.current = true;
    resumeWriting(composer.cursor.field.current);
    isArriving.current = false;
  });
  const shortenField = useEffectEvent(shorten);
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) arrive();
    else comeBack();
    isFirst.current = false;
    if (face === 'streaming') shortenField();
  }, [face]);

  const isAsked = useAppSelector(({ tutorial }) => isOffered(tutorial));
  useEffect(() => {
    // After a no to the guide, the field is next.
    if (!isAsked) arrive();
  }, [isAsked]);
  // Whoever begins to write has answered her, too.
  const hasAnswered = isAsked && composer.text !== '';
  useEffect(() => {
    if (hasAnswered) leaveTutorial();
  }, [hasAnswered]);

  const switchWriting = (next: boolean) => {
    setWriting(next);
    if (!next) return;
    // A keyboard on the screen only comes up for a field that is entered at once.
    composer.cursor.field.current?.focus();
    setTimeout(scrollToBottom, 1);
  };
  return (
    <View
      {...onward}
      onLayout={onLayout}
      style={[
        styles.panel,
        gradientStyle('to bottom', solid, ground),
        { paddingBottom: isTyping ? 8 : 8 + bottom },
        isHeld && heldAt(isSlim ? SLIM - height : 0),
      ]}
    >
      <View style={styles.column}>
        {face !== 'ended' && <Text style={styles.notice}>{t('chatInput.aiDisclaimer')}</Text>}
        {face === 'streaming' && <StreamingBar />}
        {face === 'ended' && <StoryEndedBar />}
        {face === 'writing' && (
          <>
            {isRevealing ? (
              <StillTelling />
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
      {isHeld && isSlim && <SlimLine composer={composer} height={SLIM} />}
    </View>
  );
}

/**
 * Where a keyboard would come up, whoever comes in or has taken a turn reads: the field is one line high until it is entered or
 * words come back into it.
 */
function useShortField(text: string) {
  const [isLeft, setLeft] = useState(writesOnGlass);
  return {
    isShort: isLeft && text === '',
    shorten: () => setLeft(writesOnGlass()),
    open: () => setLeft(false),
  };
}

/** Of a lower window the story needs every line. */
const LEAST_HEIGHT = 600;
/** So much of it stays for whoever reads further up. */
const SLIM = 60;

/** In a browser it stays in the window, whole or in part, and the end of the story passes under it. */
const heldAt = (bottom: number) =>
  webStyle({ position: 'sticky', bottom, zIndex: 1, backdropFilter: 'blur(12px)', transition: 'bottom 200ms' });

const styles = StyleSheet.create({
  panel: { paddingTop: 4 },
  // The line that passes under it isn't cut.
  shade: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 14, pointerEvents: 'none' },
  column: { width: '100%', maxWidth: READING_WIDTH, alignSelf: 'center' },
  notice: { paddingHorizontal: 16, color: palette.whiteAlpha[60], fontSize: 11, lineHeight: 14, textAlign: 'center' },
});
