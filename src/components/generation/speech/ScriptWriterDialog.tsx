/*
 * Asks what a script should be about and passes the trimmed instruction to `onWrite`. The request,
 * its errors and the new script are handled by the caller; the dialog only waits for the answer
 * and closes if it is true. The price label is exported as well, so that the button that opens the
 * dialog can show the same amount.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { FormDialog } from '@/components/kit/modal/FormDialog';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { MAX_SCRIPT_PROMPT_CHARACTERS, SCRIPT_GENERATION_PRICE } from '@/helpers/media/audioGenerationRules';
import { baseUnitsToCredits } from '@/helpers/text/decimal';

interface Props {
  /**
   * How many voices are chosen. 0 selects the hint that doesn't mention a count.
   */
  voices: number;
  isWriting: boolean;
  /** Returns whether a script was written. */
  onWrite: (instruction: string) => Promise<boolean>;
  onClose: () => void;
}

export function ScriptWriterDialog({ voices, isWriting, onWrite, onClose }: Props) {
  const { t } = useTranslation();
  // The key is the same for all scripts and voices, and writing doesn't clear the text, so an
  // instruction can be adjusted and used again.
  const wish = usePersistedText('script_wish');
  async function write() {
    // False means that no script was taken over. The dialog then stays open with the instruction,
    // ready for another try.
    if (await onWrite(wish.text.trim())) onClose();
  }
  return (
    <FormDialog visible title={t('audioGen.aiScriptWriter')} onClose={onClose}>
      <StyledText size="note">
        {voices ? t('audioGen.scriptWriterHintVoices', { count: voices }) : t('audioGen.scriptWriterHint')}
      </StyledText>
      <EditInput
        value={wish.text}
        onChangeText={wish.setText}
        minHeight={110}
        inputProps={{
          multiline: true,
          autoFocus: true,
          editable: !isWriting,
          accessibilityLabel: t('audioGen.scriptWish'),
          placeholder: t('audioGen.scriptWriterPlaceholder'),
          maxLength: MAX_SCRIPT_PROMPT_CHARACTERS,
        }}
      />
      <PillButton
        label={t('audioGen.writeScript')}
        end={!isWriting && <ScriptWritingPrice />}
        busy={isWriting}
        disabled={!wish.text.trim()}
        onPress={write}
      />
    </FormDialog>
  );
}

/**
 * The price is a constant in base units, so it is converted to credits before it is shown.
 */
export const ScriptWritingPrice = () => (
  <View style={styles.price}>
    <CreditCoins coins={['free', 'paid']} />
    <StyledText size="label">{baseUnitsToCredits(SCRIPT_GENERATION_PRICE)}</StyledText>
  </View>
);

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 16 },
});
