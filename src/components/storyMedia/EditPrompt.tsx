/*
 * Asks in a small panel for the words that describe an edit to a picture, and hands them to the
 * caller. While the caller's promise is running, the input and the cancel button are locked. The
 * panel doesn't close itself or clear its text; both are up to the parent.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';

interface Props {
  onCancel: () => void;
  /**
   * Has to resolve after a refusal too, since the input is unlocked only once the promise has
   * resolved.
   */
  onSubmit: (prompt: string) => Promise<void>;
}

/**
 * Counted by the input before trimming, so the prompt sent can be shorter.
 */
const LONGEST = 2000;

/** What is to become of a picture, in words. They stay when the edit is refused. */
export function EditPrompt({ onCancel, onSubmit }: Props) {
  const { t } = useTranslation();
  const keyboard = useKeyboardHeight();
  const [prompt, setPrompt] = useState('');
  const [isSending, setSending] = useState(false);
  // The text is left in place afterwards, so a refused prompt can be corrected and sent again.
  const submit = async () => {
    setSending(true);
    await onSubmit(prompt.trim());
    setSending(false);
  };
  // The bottom margin equals the keyboard height, which lifts the panel above the keyboard.
  return (
    <View style={[styles.panel, { marginBottom: keyboard }]}>
      <EditInput
        title={t('storyMediaGrid.editImagePrompt')}
        tooltip={t('storyMediaGrid.cost2Mana')}
        value={prompt}
        onChangeText={setPrompt}
        inputProps={{
          multiline: true,
          autoFocus: true,
          editable: !isSending,
          maxLength: LONGEST,
          placeholder: t('chatSettings.gallery.enterEditPrompt'),
        }}
      />
      <View style={styles.buttons}>
        <PillButton quiet label={t('common.cancel')} disabled={isSending} onPress={onCancel} style={styles.button} />
        <PillButton
          label={t('storyMediaGrid.submit')}
          disabled={!prompt.trim()}
          busy={isSending}
          onPress={submit}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, borderRadius: 20, backgroundColor: palette.navy[650] },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
