/*
 * Shows the state of a running turn in a bar, with a way to end it. `StreamingReplyBar` chooses
 * between two views: `PendingTurnStatus` while the turn is unanswered, and `Telling` otherwise.
 * Both use the same row of fixed height, so switching between them doesn't move the layout. The
 * shared press state of the stop button has a say in the choice as well as in what `Telling`
 * shows.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { LottieView } from '@/components/kit/lottie/LottieView';
import { StyledText } from '@/components/kit/StyledText';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { autoGenModeLabel } from '@/services/chat/adaptation/autoGen';
import { AutoGenToggles } from './AutoGenToggles';
import { Button } from './Button';
import { StopReplyButton } from './StopReplyButton';
import { useIsStopButtonPressed } from './stopButtonPress';
import { WritingAnimation } from './WritingAnimation';

const WALK = require('@assets/lotties/pobbin-walk-right.json');
const RUN = require('@assets/lotties/pobbin-run-right.json');

export function StreamingReplyBar() {
  const isUnanswered = useChatState(state => state.isUnanswered);
  const isHeld = useIsStopButtonPressed();
  // The turn may wait until the player has chosen a branch for it.
  const isAsked = useAppSelector(({ app }) => app.selection !== null);
  // A held stop button forces `Telling`, since the other view would unmount the button in the
  // middle of the press. An open branch selection does the same, because the turn is then waiting
  // for the player and not for an answer.
  return isUnanswered && !isHeld && !isAsked ? <PendingTurnStatus /> : <Telling />;
}

/**
 * Taking the turn back calls `stopStream` without the discard option and without the charge
 * warning that `StopReplyButton` may show.
 */
function PendingTurnStatus() {
  const { t } = useTranslation();
  const { stopStream } = useChat();
  return (
    <View style={styles.row}>
      <LottieView source={WALK} autoPlay loop style={styles.mascot} />
      <View style={styles.silence}>
        <StyledText role="status">{t('chat.unanswered')}</StyledText>
        <Button onPress={() => stopStream()}>{t('chat.takeBack')}</Button>
      </View>
    </View>
  );
}

/**
 * The stop button stays while it is pressed, even if `streaming` has already turned false. The
 * automatic generation toggles are left out for guests and for free models, and free models get a
 * note about the queue instead. The modes are joined into one line, as in 'A + B'; without
 * settings the line is empty, but its minimum height keeps its space.
 */
function Telling() {
  const { t } = useTranslation();
  const isStoppable = useAppSelector(({ chat }) => chat.streaming);
  const isHeld = useIsStopButtonPressed();
  const isTelling = useAppSelector(({ chat }) => chat.streamingRunning);
  const modes = useAppSelector(({ chat }) => chat.chatInfo?.settings?.autoGenModes);
  const isFree = useAppSelector(({ chat }) => Boolean(chat.chatInfo?.llm?.free));
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  return (
    <View style={styles.row}>
      <LottieView key={String(isTelling)} source={isTelling ? RUN : WALK} autoPlay loop style={styles.mascot} />
      <View style={styles.middle}>
        <Text numberOfLines={1} style={styles.modes}>
          {modes?.map(autoGenModeLabel).join(' + ')}
        </Text>
        {!isGuest && !isFree && <AutoGenToggles />}
        <WritingAnimation />
        {isFree && <Text style={styles.note}>{t('chatInput.freeQueue')}</Text>}
      </View>
      {(isStoppable || isHeld) && (
        <TutorialTarget id="stop" lockable={false} borderRadius={28}>
          <StopReplyButton />
        </TutorialTarget>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 118, paddingLeft: 8 },
  mascot: { width: 64, height: 64 },
  middle: { flex: 1, alignItems: 'center', gap: 2 },
  modes: { ...TEXT_SIZES[12], minHeight: 16, color: palette.blue[75] },
  silence: { flex: 1, alignItems: 'flex-start', gap: 10, paddingLeft: 4, paddingRight: 16 },
  note: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], textAlign: 'center' },
});
