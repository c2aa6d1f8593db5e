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
import { useScrolledBottom } from '@/components/layout/ScrollProvider';
import { READING_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { InputRow } from './InputRow';
import { QuickActions } from './QuickActions';
import { StoryEndedBar } from './StoryEndedBar';
import { StreamingBar } from './StreamingBar';
import { useStopHeld } from './stopHold';
import { useComposer } from './useComposer';

/** Where the player answers the story, stops it, or learns that it is over. */
export function Composer() {
  const { t } = useTranslation();
  const { scrollToBottom } = useChat();
  const backgroundColor = usePanelColour();
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardHeight() > 0;
  const keepFree = useFoot();
  const isStreaming = useAppSelector(({ chat }) => chat.streaming);
  const isStopHeld = useStopHeld();
  const isRevealing = useAppSelector(({ chat }) => chat.localStreaming);
  const composer = useComposer();
  const [isWriting, setWriting] = useState(true);
  const { ended } = composer.context;
  // The reader learns of the end from the story itself: its last words appear after the stream is over.
  const face = isStreaming || isStopHeld || (ended && isRevealing) ? 'streaming' : ended ? 'ended' : 'writing';
  const isNearEnd = useScrolledBottom();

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

  const switchWriting = (next: boolean) => {
    setWriting(next);
    if (next) setTimeout(scrollToBottom, 1);
  };
  return (
    <View
      {...onward}
      onLayout={keepFree}
      style={[styles.panel, { backgroundColor, paddingBottom: isTyping ? 10 : 10 + bottom }]}
    >
      <View style={styles.column}>
        {face !== 'ended' && <Text style={styles.notice}>{t('chatInput.aiDisclaimer')}</Text>}
        {face === 'streaming' && <StreamingBar />}
        {face === 'ended' && <StoryEndedBar />}
        {face === 'writing' && (
          <>
            <QuickActions composer={composer} isWriting={isWriting} setWriting={switchWriting} />
            {isWriting && <InputRow composer={composer} />}
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingTop: 6 },
  column: { gap: 2, width: '100%', maxWidth: READING_WIDTH, alignSelf: 'center' },
  notice: { paddingHorizontal: 16, color: palette.whiteAlpha[60], fontSize: 11, textAlign: 'center' },
});
