/*
 * Collects an instruction for editing a picture and sends it through `onSubmit`. The text is held
 * by usePersistedText under a key built from `mediaId`, so drafts of different pictures stay
 * apart. While the answer is awaited, the input and the cancel button are disabled; true then
 * leads to `close`, and false gives the form back with its text.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';

interface Props {
  mediaId: string | undefined;
  onSubmit: (prompt: string) => Promise<boolean>;
  onClose: () => void;
}

/**
 * Limits the text as typed, outer spaces included, since trimming happens on submit.
 */
const MAX_LENGTH = 2000;

export function PictureEditPromptForm({ mediaId, onSubmit, onClose }: Props) {
  const { t } = useTranslation();
  const keyboard = useKeyboardHeight();
  const { text, setText, forget } = usePersistedText(`edit_picture_${mediaId}`);
  const [isSending, setSending] = useState(false);
  // Shared by cancel and a successful submit, so both discard the draft. Removing the form in
  // another way does not call `forget`.
  const close = () => {
    forget();
    onClose();
  };
  // The submit button is disabled while the trimmed text is empty, so a text of spaces alone is
  // not sent from it.
  const submit = async () => {
    setSending(true);
    if (await onSubmit(text.trim())) close();
    else setSending(false);
  };
  // The bottom margin follows the keyboard's height, which lifts the panel above it.
  return (
    <View style={[styles.panel, { marginBottom: keyboard }]}>
      <EditInput
        title={t('storyMediaGrid.editImagePrompt')}
        tooltip={t('storyMediaGrid.cost2Mana')}
        value={text}
        onChangeText={setText}
        inputProps={{
          multiline: true,
          autoFocus: true,
          editable: !isSending,
          maxLength: MAX_LENGTH,
          placeholder: t('chatSettings.gallery.enterEditPrompt'),
        }}
      />
      <View style={styles.buttons}>
        <PillButton quiet label={t('common.cancel')} disabled={isSending} onPress={close} style={styles.button} />
        <PillButton
          label={t('storyMediaGrid.submit')}
          disabled={!text.trim()}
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
