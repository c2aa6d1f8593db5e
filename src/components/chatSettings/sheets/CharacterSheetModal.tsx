/*
 * Shows a character's sheet in a dialog and lets the user edit and save it. The draft decides the
 * mode: null shows the read-only view, anything else the form. Saving validates the stats, merges
 * the user's change with the server's sheet, writes the result, then updates the Redux store and
 * the local copy before returning to the view. A failure at any of these steps leaves the draft in
 * place and puts a message in the footer.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import {
  type CharacterSheetDraft,
  characterSheetToDraft,
  draftToCharacterSheet,
  emptySheets,
  findInvalidStat,
} from '@/helpers/story/sheetEdit';
import { setCharacterState } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { mergeSheetWithServer } from '@/services/chat/people/chatCharacters';
import { confirmDiscardChanges } from '@/services/dialogs';
import type { CharacterSheet, StatSchema } from '@/types/functions';
import type { CharacterStates } from '@/types/snapshots';
import { CharacterSheetForm } from './CharacterSheetForm';
import { CharacterSheetView } from './CharacterSheetView';

interface Props {
  chatId: string;
  characterId: string;
  name: string;
  /** The sheet when the dialog opened; later changes by the story don't move the content. */
  sheet: CharacterSheet;
  schema: StatSchema;
  onClose: () => void;
}

/**
 * Both fields are optional, and the response body itself may be missing, so the save must also
 * work without a returned state.
 */
interface Saved {
  characterState?: CharacterStates;
  _messageChoiceId?: string;
}

export function CharacterSheetModal({ chatId, characterId, name, schema, onClose, ...props }: Props) {
  const { t } = useTranslation();
  // The prop is only the starting value; afterwards this state changes through a successful save.
  const [sheet, setSheet] = useState(props.sheet);
  // The first draft is kept beside the current one, both to detect changes and to serve as the
  // base of the merge.
  const [draft, setDraft] = useState<{ now: CharacterSheetDraft; first: CharacterSheetDraft } | null>(null);
  const [problem, setProblem] = useState('');
  const [isSaving, setSaving] = useState(false);
  // Compares object identity, not content. Any edit creates a new object, so typing a letter and
  // deleting it again still counts as a change.
  const isChanged = draft !== null && draft.now !== draft.first;
  useConfirmUnsavedLeave(isChanged);

  const edit = () => {
    const first = characterSheetToDraft(sheet, schema);
    // Both sides must be the same object, or the dialog would count as changed before the first
    // edit.
    setDraft({ now: first, first });
  };
  const stop = () => {
    setDraft(null);
    setProblem('');
  };
  const save = async () => {
    if (!draft || isSaving) return;
    const finding = findInvalidStat(draft.now.rows);
    // Also clears the message of an earlier attempt once the stats are valid.
    setProblem(finding ? t(`editCharacter.${finding.text}`, finding.values) : '');
    if (finding) return;
    setSaving(true);
    try {
      // Both drafts go through the same conversion, so differences between the two come from the
      // user's edits and not from the format.
      const change = { before: draftToCharacterSheet(draft.first), now: draftToCharacterSheet(draft.now) };
      // The activeAppearance field is taken out here and so is not part of the request.
      const { activeAppearance: _, ...sheet } = await mergeSheetWithServer(chatId, characterId, change);
      // The empty sheet goes first, so its fields are sent even if the merged sheet lacks them.
      const written = { ...emptySheets(), ...sheet };
      const { data } = await api.put<Saved | undefined>(`chats/${chatId}/characters/${characterId}/sheet`, written);
      // The user may have moved to another chat while the requests ran. The store is read again
      // here, so the state of this chat can't overwrite that of another.
      const state = data?.characterState;
      if (state && store.getState().chat.chatInfo?._id === chatId)
        store.dispatch(setCharacterState({ state, choiceId: data._messageChoiceId }));
      // Later spreads win: the server's state for this character overrides what was written,
      // except for the custom notes, which stay as written. If the state has no entry for the
      // character, the spread adds nothing.
      setSheet({ ...written, ...state?.[characterId], custom: written.custom });
      stop();
    } catch (error) {
      // The draft is not cleared here, so what was typed survives and can be saved again.
      setProblem(userErrorMessage(error));
    } finally {
      setSaving(false);
    }
  };
  const close = async () => {
    // Without changes the dialog closes at once; otherwise the user has to confirm first.
    if (!isChanged || (await confirmDiscardChanges())) onClose();
  };
  // The form's changes are merged through a state updater, so two quick edits build on each other
  // instead of on the same old draft. If the draft is already null, it stays null and the form
  // doesn't reopen.
  return (
    <ReusableModal
      visible
      title={name}
      initialHeightPercent={0.94}
      maxHeightPercent={0.94}
      maxWidth={1024}
      dismissDisabled={isSaving}
      onClose={close}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {draft ? (
          <CharacterSheetForm
            draft={draft.now}
            hasSchema={schema.length > 0}
            disabled={isSaving}
            onChange={change => setDraft(held => held && { ...held, now: { ...held.now, ...change } })}
          />
        ) : (
          <CharacterSheetView sheet={sheet} schema={schema} />
        )}
      </ScrollView>
      <View style={styles.foot}>
        {problem !== '' && (
          <View role="alert" style={styles.problem}>
            <Ionicons aria-hidden name="alert-circle" size={20} color={palette.red[275]} />
            <Text style={styles.problemText}>{problem}</Text>
          </View>
        )}
        {draft ? (
          <View style={styles.buttons}>
            <PillButton quiet label={t('common.cancel')} disabled={isSaving} onPress={stop} style={styles.button} />
            <PillButton label={t('common.save')} busy={isSaving} onPress={save} style={styles.button} />
          </View>
        ) : (
          <PillButton label={t('chatSettings.main.editSheet')} onPress={edit} />
        )}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 22, padding: 16, paddingBottom: 32 },
  foot: { gap: 10, padding: 16, borderTopWidth: 1, borderColor: palette.whiteAlpha[8] },
  problem: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  problemText: { ...TEXT_SIZES[14], flex: 1, color: palette.red[275] },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
