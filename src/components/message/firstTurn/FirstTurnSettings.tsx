/*
 * Puts the visual novel invitation under a message and, as long as the story has not gone beyond
 * its opening, adds the cost, the option switches and the scenario picker. Once there are other
 * messages or a recorded usage, the invitation is all that remains. The picker reports through
 * onSelect, and the message's choiceIndex then feeds both its counter and the cost.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChatState } from '@/components/chat/ChatContext';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { listFirstTurnOptions } from '@/services/message/firstTurnOptions';
import type { Message, MessageChoice } from '@/types/message';
import { VisualNovelInvitation } from '../media/VisualNovelInvitation';
import { PreviousNextButtons } from '../PreviousNextButtons';
import { useCurrentChatInfo } from '../useCurrentChatInfo';
import { FirstReplyCost } from './FirstReplyCost';
import { FirstTurnSettingSwitch } from './FirstTurnSettingSwitch';

interface Props {
  message: Message;
  choice: MessageChoice | undefined;
  /**
   * Not read here; it travels on to the invitation with the rest of the props.
   */
  isRunning: boolean;
  onSelect: (index: number) => void;
}

/**
 * onSelect is taken out first so that the remaining props can be spread onto the invitation
 * without it.
 */
export function FirstTurnSettings({ onSelect, ...props }: Props) {
  const { t } = useTranslation();
  // False while the messages are not loaded, so until then only the invitation is rendered.
  const isAlone = useChatState(state => state.messages?.length === 1);
  // An active tutorial hides the cost and the switches and leaves the picker, which is one of its
  // targets.
  const isTaught = useAppSelector(({ tutorial }) => tutorial.active);
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  const story = useCurrentChatInfo();
  const { message, choice } = props;
  // The index defaults to the first choice and counts from 0; the text adds one, so index 1 of
  // four reads 2/4.
  const { choices, choiceIndex = 0 } = message;
  // Every hook stands above this return. Moving one below it would change the order of hooks when
  // the second message arrives, which React does not allow.
  if (!isAlone || choice?.llmUsages?.[0]) return <VisualNovelInvitation {...props} style={styles.invitation} />;
  return (
    <View style={styles.panels}>
      <VisualNovelInvitation {...props} />
      {story && !isTaught && (
        <>
          {!isGuest && <FirstReplyCost story={story} scenario={choiceIndex} />}
          {listFirstTurnOptions(story, isGuest).map(toggle => (
            <FirstTurnSettingSwitch key={toggle.key} chatId={story._id} toggle={toggle} />
          ))}
        </>
      )}
      {choices.length > 1 && (
        <TutorialTarget id="scenarioPicker" style={styles.picker}>
          <PreviousNextButtons
            index={choiceIndex}
            count={choices.length}
            previousLabel={t('chat.previousScenario')}
            nextLabel={t('chat.nextScenario')}
            onChange={onSelect}
          >
            <View style={styles.scenario}>
              <Ionicons name="book-outline" size={18} color={palette.pink[250]} />
              <Text style={styles.name}>
                {t('chat.startingScenario')} {choiceIndex + 1}/{choices.length}
              </Text>
            </View>
          </PreviousNextButtons>
        </TutorialTarget>
      )}
    </View>
  );
}

/**
 * The invitation needs its own margins only when it stands alone. Inside the panels their padding
 * of 15 already sets it in from the sides, so there it gets no extra style.
 */
const styles = StyleSheet.create({
  panels: { gap: 8, paddingHorizontal: 15, paddingTop: 10 },
  invitation: { marginTop: 14, marginHorizontal: 15 },
  picker: { borderRadius: 12, backgroundColor: palette.blackAlpha[30] },
  scenario: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
});
