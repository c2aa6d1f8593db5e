/*
 * Shows a modal with one text field for changing a name and hands the trimmed result to the
 * caller's onSave. The typed text is held only here, and a busy flag locks the field, the confirm
 * button and dismissal while the save runs. The returned boolean then decides between closing and
 * unlocking for another try.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  name: string;
  /** Returns whether saving succeeded; otherwise the dialog stays open with its text. */
  onSave: (name: string) => Promise<boolean>;
  onClose: () => void;
}

const MAX_LETTERS = 100;

export function RenameCharacterDialog({ name, onSave, onClose }: Props) {
  const { t } = useTranslation();
  // Read on mount only: a later change of `name` reaches the placeholder and the warning, but not
  // the typed text.
  const [typed, setTyped] = useState(name);
  const [isBusy, setBusy] = useState(false);
  async function save() {
    setBusy(true);
    if (await onSave(typed.trim())) onClose();
    else setBusy(false);
  }
  // `visible` is constant, so the parent has to stop rendering the dialog in onClose to make it
  // disappear.
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('editCharacter.editName')}
      onClose={onClose}
      dismissDisabled={isBusy}
      showConfirmButton
      confirmButtonText={t('editCharacter.save')}
      isConfirmDisabled={isBusy || !typed.trim()}
      onConfirm={save}
      maxWidth={480}
    >
      <View style={styles.form}>
        <EditInput
          value={typed}
          onChangeText={setTyped}
          inputProps={{
            autoFocus: true,
            editable: !isBusy,
            maxLength: MAX_LETTERS,
            placeholder: name,
            accessibilityLabel: t('editCharacter.editName'),
          }}
        />
        <Text style={styles.warning}>{t('editCharacter.nameEditWarning', { name })}</Text>
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14, padding: 16 },
  warning: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
});
