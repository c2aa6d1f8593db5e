import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TEXT_STYLES } from '@/constants/textSizes';
import { isHonorMode } from '@/helpers/story/honorMode';
import { useAppSelector } from '@/redux/store';
import type { Message } from '@/types/message';
import { PreviousNextButtons } from './PreviousNextButtons';

interface Props {
  message: Message;
  /** The reply is streaming: the buttons are hidden but keep their space, so that the text doesn't move at the end. */
  isRunning: boolean;
  onSelect: (index: number) => void;
}

/** Opening scenes have their own selection, so these buttons are hidden for them. */
export function ChoiceSwitcher({ message, isRunning, onSelect }: Props) {
  const { t } = useTranslation();
  const honorMode = useAppSelector(({ chat }) => isHonorMode(chat.chatInfo));
  const { choices, choiceIndex = 0 } = message;
  const choice = choices[choiceIndex];
  const isOpening = choices.length > 1 && !isRunning && !choice?.llmUsages?.[0];
  if (isOpening || choice?.flagged || honorMode) return null;
  if (isRunning) return <View style={styles.place} />;
  return (
    <PreviousNextButtons
      index={choiceIndex}
      count={choices.length}
      previousLabel={t('chat.previousChoice')}
      nextLabel={t('chat.nextChoice')}
      onChange={onSelect}
    >
      <Text accessibilityLabel={`${t('chat.choice')} ${choiceIndex + 1}/${choices.length}`} style={styles.counter}>
        {choiceIndex + 1}/{choices.length}
      </Text>
    </PreviousNextButtons>
  );
}

const styles = StyleSheet.create({
  place: { height: 44 },
  counter: { ...TEXT_STYLES.text, minWidth: 36, textAlign: 'center' },
});
