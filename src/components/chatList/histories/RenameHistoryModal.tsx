/*
 * Edits the name of one branch in a modal and waits for the outcome: success closes it, a refusal
 * unlocks it for another try. While saving, the field, the confirm button and dismissal are all
 * locked.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { ReusableModal } from '@/components/kit/ReusableModal';
import type { ChatHistory } from '@/types/chat';

interface Props {
  history: ChatHistory;
  onClose: () => void;
  /** Resolves with whether the branch was renamed; if not, the typed name stays in the field. */
  onSave: (name: string) => Promise<boolean>;
}

export function RenameHistoryModal({ history, onClose, onSave }: Props) {
  const { t } = useTranslation();
  const [name, setName] = useState(history.name ?? '');
  const [isSaving, setSaving] = useState(false);
  // The check repeats that of the confirm button, because submitting from the keyboard also ends
  // up here. Spaces at the ends are cut, so "  Dawn " is saved as "Dawn" and a name of spaces
  // alone is not sent. After success the lock stays on, as the modal is closing.
  const save = async () => {
    if (!name.trim() || isSaving) return;
    setSaving(true);
    if (await onSave(name.trim())) onClose();
    else setSaving(false);
  };
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('chatSettings.history.editStoryName')}
      onClose={onClose}
      dismissDisabled={isSaving}
      showConfirmButton
      confirmButtonText={t(isSaving ? 'chatSettings.saving' : 'common.save')}
      isConfirmDisabled={!name.trim() || isSaving}
      onConfirm={save}
    >
      <View style={styles.body}>
        <EditInput
          value={name}
          onChangeText={setName}
          inputProps={{
            autoFocus: true,
            maxLength: 100,
            editable: !isSaving,
            accessibilityLabel: t('chatSettings.history.enterStoryName'),
            placeholder: t('chatSettings.history.enterStoryName'),
            onSubmitEditing: save,
          }}
        />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ body: { padding: 20 } });
