import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { isHonorMode } from '@/helpers/story/honorMode';
import { useAppSelector } from '@/redux/store';
import type { Message } from '@/types/message';
import { Stepper } from './Stepper';

/** Goes through the alternative replies. The opening scenes have a picker of their own. */
export function ChoiceSwitcher({ message, onSelect }: { message: Message; onSelect: (index: number) => void }) {
  const { t } = useTranslation();
  const isBusy = useAppSelector(({ chat }) => chat.streaming);
  const honorMode = useAppSelector(({ chat }) => isHonorMode(chat.chatInfo));
  const { choices, choiceIndex = 0 } = message;
  const choice = choices[choiceIndex];
  const isOpening = choices.length > 1 && !choice?.llmUsages?.[0];
  if (isOpening || choice?.flagged || honorMode) return null;
  return (
    <Stepper
      index={choiceIndex}
      count={choices.length}
      disabled={isBusy}
      previousLabel={t('chat.previousChoice')}
      nextLabel={t('chat.nextChoice')}
      onChange={onSelect}
    >
      <Text accessibilityLabel={`${t('chat.choice')} ${choiceIndex + 1}/${choices.length}`} style={styles.counter}>
        {choiceIndex + 1}/{choices.length}
      </Text>
    </Stepper>
  );
}

const styles = StyleSheet.create({
  counter: { minWidth: 36, textAlign: 'center', color: palette.whiteAlpha[80], fontSize: 14 },
});
