/*
 * Shows a dialog with a text field for a new title, passes the trimmed text to `onSave`, and
 * closes once that has succeeded.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EditInput } from '@/components/kit/form/EditInput';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { MAX_AUDIO_TITLE_CHARACTERS } from '@/helpers/media/audioGenerationRules';

interface Props {
  title?: string;
  onSave: (title: string) => Promise<void>;
  onClose: () => void;
}

export function RenameAudioGeneration({ title = '', onSave, onClose }: Props) {
  const { t } = useTranslation();
  // The given title only fills the field at first; a later change of the prop doesn't overwrite
  // what was typed.
  const [typed, setTyped] = useState(title);
  const { isSending, send } = useFormSubmission(undefined, t('audioGen.error.rename'));
  const wanted = typed.trim();
  // Blank input such as three spaces trims to an empty string and ends here, even if the form is
  // submitted without the button.
  const save = () =>
    wanted &&
    void send(async () => {
      // Closing comes after the await, so a failed save keeps the dialog and the typed text.
      await onSave(wanted);
      onClose();
    });
  return (
    <FormDialog visible title={t('audioGen.renameTitle')} onClose={onClose}>
      <DialogForm onSubmit={save}>
        <EditInput
          value={typed}
          onChangeText={setTyped}
          inputProps={{
            autoFocus: true,
            accessibilityLabel: t('audioGen.titleLabel'),
            placeholder: t('audioGen.renamePlaceholder'),
            maxLength: MAX_AUDIO_TITLE_CHARACTERS,
          }}
        />
        <SubmitButton label={t('common.save')} busy={isSending} disabled={!wanted} />
      </DialogForm>
    </FormDialog>
  );
}
