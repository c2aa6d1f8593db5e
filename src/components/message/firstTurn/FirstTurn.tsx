/*
 * Offers the choices that belong before the first reply: its cost, the switches for the chat and
 * the picker of the opening scenario. FirstTurn only decides whether they are due, and Panels
 * reads the rest of the state and draws them. A chosen scenario leaves through onSelect and comes
 * back as the message's choiceIndex, which also drives the cost card.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChatState } from '@/components/chat/ChatContext';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { firstTurnSwitches } from '@/services/message/firstTurn';
import type { Message, MessageChoice } from '@/types/message';
import { Stepper } from '../Stepper';
import { useOpenStory } from '../useOpenStory';
import { FirstMessageCostCard } from './FirstMessageCostCard';
import { FirstTurnToggle } from './FirstTurnToggle';

interface Props {
  message: Message;
  choice: MessageChoice | undefined;
  /**
   * Takes a zero-based index into the message's choices, as the stepper counts them.
   */
  onSelect: (index: number) => void;
}

/** What is decided once, under the opening message: the scene to begin with and the rules to play by. */
export function FirstTurn(props: Props) {
  // While the messages are not loaded the length is undefined, which does not equal 1, so nothing
  // shows yet.
  const isAlone = useChatState(state => state.messages?.length === 1);
  // A recorded usage on the choice hides the panels even while the message is alone. As Panels is
  // a component of its own, its hooks run only when it is shown.
  return isAlone && !props.choice?.llmUsages?.[0] && <Panels {...props} />;
}

/**
 * A message without a choiceIndex stands at its first choice. The index counts from 0 and the text
 * from 1, so index 0 of three choices reads 1/3.
 */
function Panels({ message: { choices, choiceIndex = 0 }, onSelect }: Props) {
  const { t } = useTranslation();
  const story = useOpenStory();
  // A missing user does not count as a guest. Guests get no cost card, and the list of switches is
  // told about them too.
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  // During the tutorial the cost and the switches are hidden, but the scenario picker stays,
  // because it is itself a tutorial target.
  const isTaught = useAppSelector(({ tutorial }) => tutorial.active);
  return (
    <View style={styles.panels}>
      {story && !isTaught && (
        <>
          {!isGuest && <FirstMessageCostCard story={story} scenario={choiceIndex} />}
          {firstTurnSwitches(story, isGuest).map(toggle => (
            <FirstTurnToggle key={toggle.key} chatId={story._id} toggle={toggle} />
          ))}
        </>
      )}
      {choices.length > 1 && (
        <TutorialTarget id="scenarioPicker" style={styles.picker}>
          <Stepper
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
          </Stepper>
        </TutorialTarget>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panels: { gap: 10, paddingHorizontal: 15, paddingTop: 14 },
  picker: {
    borderRadius: 14,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.blackAlpha[40],
  },
  scenario: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: { color: palette.white, fontSize: 15, fontWeight: '600' },
});
