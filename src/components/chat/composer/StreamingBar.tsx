import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { LottieView } from '@/components/kit/lottie/LottieView';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { labelOfMode } from '@/services/chat/adaptation/autoGen';
import { AutoGenToggles } from './AutoGenToggles';
import { Button } from './Button';
import { Ink } from './Ink';
import { StopControl } from './StopControl';
import { useStopHeld } from './stopHold';

const WALK = require('@assets/lotties/pobbin-walk-right.json');
const RUN = require('@assets/lotties/pobbin-run-right.json');

/** In the composer's place while a turn is on its way and its reply is told. */
export function StreamingBar() {
  const isUnanswered = useChatState(state => state.isUnanswered);
  const isHeld = useStopHeld();
  // The turn may wait for the player's own answer, to which branch it belongs.
  const isAsked = useAppSelector(({ app }) => app.selection !== null);
  return isUnanswered && !isHeld && !isAsked ? <Unanswered /> : <Telling />;
}

/** Says where the turn is, and gives it back to whoever would rather not wait. */
function Unanswered() {
  const { t } = useTranslation();
  const { stopStream } = useChat();
  return (
    <View style={styles.row}>
      <LottieView source={WALK} autoPlay loop style={styles.mascot} />
      <View style={styles.silence}>
        <Text role="status" style={styles.silenceText}>
          {t('chat.unanswered')}
        </Text>
        <Button onPress={() => stopStream()}>{t('chat.takeBack')}</Button>
      </View>
    </View>
  );
}

function Telling() {
  const { t } = useTranslation();
  const isStoppable = useAppSelector(({ chat }) => chat.streaming);
  const isHeld = useStopHeld();
  const isTelling = useAppSelector(({ chat }) => chat.streamingRunning);
  const modes = useAppSelector(({ chat }) => chat.chatInfo?.settings?.autoGenModes);
  const isFree = useAppSelector(({ chat }) => Boolean(chat.chatInfo?.llm?.free));
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  return (
    <View style={styles.row}>
      <LottieView key={String(isTelling)} source={isTelling ? RUN : WALK} autoPlay loop style={styles.mascot} />
      <View style={styles.middle}>
        <Text numberOfLines={1} style={styles.modes}>
          {modes?.map(labelOfMode).join(' + ')}
        </Text>
        {!isGuest && !isFree && <AutoGenToggles />}
        <Ink />
        {isFree && <Text style={styles.note}>{t('chatInput.freeQueue')}</Text>}
      </View>
      {(isStoppable || isHeld) && (
        <TutorialTarget id="stop" lockable={false} borderRadius={28}>
          <StopControl />
        </TutorialTarget>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the commands and the field that come back when the reply is told: the words above stay where they are.
  row: { flexDirection: 'row', alignItems: 'center', height: 118, paddingLeft: 8 },
  mascot: { width: 64, height: 64 },
  middle: { flex: 1, alignItems: 'center', gap: 2 },
  modes: { minHeight: 17, color: palette.blue[75], fontSize: 12, lineHeight: 17 },
  silence: { flex: 1, alignItems: 'flex-start', gap: 10, paddingLeft: 4, paddingRight: 16 },
  silenceText: { color: palette.whiteAlpha[80], fontSize: 14, lineHeight: 20 },
  note: { color: palette.whiteAlpha[70], fontSize: 12, textAlign: 'center' },
});
