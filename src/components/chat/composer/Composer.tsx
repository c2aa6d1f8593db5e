import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChat } from '@/components/chat/ChatContext';
import { usePanelColour } from '@/components/chat/colours';
import { onward } from '@/components/kit/keyboard/enterContent';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { resumeWriting } from '@/components/kit/keyboard/writingHands';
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
  const { scrollToBottom } = useChat();
  const backgroundColor = usePanelColour({ alpha: 0.95 });
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardHeight() > 0;
  const { height, onLayout } = useFoot();
  const isStreaming = useAppSelector(({ chat }) => chat.streaming);
  const isStopHeld = useStopHeld();
  const isRevealing = useAppSelector(({ chat }) => chat.localStreaming);
  const composer = useComposer();
  const [isWriting, setWriting] = useState(true);
  const { ended } = composer.context;
  // The reader learns of the end from the story itself: its last words appear after the stream is over.
  const face = isStreaming || isStopHeld || (ended && isRevealing) ? 'streaming' : ended ? 'ended' : 'writing';
  const isNearEnd = useScrolledBottom();
  const isSlim = !isNearEnd && face === 'writing' && isWriting;
  const isHeld = useLayoutContext().windowHeight >= LEAST_HEIGHT && IS_WEB && (isNearEnd || face !== 'ended');

  const comeBack = useEffectEvent(() => {
    composer.resume();
    // The faces differ in height, and whoever reads the end wants to keep it.
    if (isNearEnd) requestAnimationFrame(scrollToBottom);
  });
  const arrive = useEffectEvent(() => {
    resumeWriting(composer.cursor.field.current);
  });
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) arrive();
    else comeBack();
    isFirst.current = false;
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
    if (next) setTimeout(scrollToBottom, 1);
  };
  return (
    <View
      {...onward}
      onLayout={onLayout}
      style={[
        styles.panel,
        { backgroundColor, paddingBottom: isTyping ? 8 : 8 + bottom },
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
            {isWriting && <InputRow composer={composer} />}
          </>
        )}
      </View>
      {isHeld && <View style={[styles.shade, gradientStyle('to top', backgroundColor, 'rgba(0,0,0,0)')]} />}
      {isHeld && isSlim && <SlimLine composer={composer} height={SLIM} />}
    </View>
  );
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
  shade: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 26, pointerEvents: 'none' },
  column: { width: '100%', maxWidth: READING_WIDTH, alignSelf: 'center' },
  notice: { paddingHorizontal: 16, color: palette.whiteAlpha[60], fontSize: 11, lineHeight: 14, textAlign: 'center' },
});
