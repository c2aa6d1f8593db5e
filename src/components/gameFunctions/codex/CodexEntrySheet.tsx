/*
 * Shows one codex entry in a modal and lets the user rewrite its text if the entry is writable.
 * The entry prop controls visibility: undefined keeps the modal closed. Below the description and
 * characters, exactly one of four views appears: a notice, a spoiler warning, the editor or the
 * formatted text. Saving sends the draft to saveCodexEntry and passes the result to the parent,
 * which has to update the entry for the new text to show here.
 */
import unknownFace from '@assets/mystery-character-square.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { saveCodexEntry } from '@/services/storyline/chatCodex';
import type { ChatCodexEntry } from '@/types/functions';

/**
 * Counted in characters and enforced by the input field; save does not check the length again.
 */
const MAX_LENGTH = 20_000;

interface Props {
  chatId: string;
  entry: ChatCodexEntry | undefined;
  onClose: () => void;
  /**
   * The slug tells the parent which entry to update, and the change holds the fields returned by
   * the save.
   */
  onSaved: (slug: string, change: Partial<ChatCodexEntry>) => void;
}

/** An entry of the codex (the story's encyclopedia) that the storyteller has read or changed during the story. */
export function CodexEntrySheet({ chatId, entry, onClose, onSaved }: Props) {
  const { t } = useTranslation();
  // Set by pressing the spoiler warning. It lives only in this mounted sheet, so a fresh mount
  // shows the warning again.
  const [isPassed, setPassed] = useState(false);
  // Null means reading, and a string is the draft being edited. An empty string still counts as
  // editing, so clearing the field does not close the editor.
  const [text, setText] = useState<string | null>(null);
  const [isSaving, setSaving] = useState(false);

  // Sends the trimmed draft, so '  Hello ' is saved as 'Hello' and a draft of spaces is not sent.
  // The isSaving check ignores a second press while a save is running.
  async function save() {
    const content = text?.trim();
    if (!entry || !content || isSaving) return;
    setSaving(true);
    try {
      // The parent hears of the change only after the save has succeeded. On failure both this
      // call and the reset of the draft are skipped, so the editor stays open with the text
      // intact.
      onSaved(entry.slug, await saveCodexEntry(chatId, entry, content));
      setText(null);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Reached after success and failure alike, because the catch handles the error without
    // throwing again. Otherwise the save button would stay busy.
    setSaving(false);
  }
  // The defaults let the sheet render while no entry is given: characters can still be measured
  // and mapped, and the undefined unlocked selects the notice.
  const { title = '', description, characters = [], content, spoiler, writable, unlocked } = entry ?? {};
  // Closes the sheet before navigating, so that it does not stay open over the character's page.
  const visit = (id: string) => {
    onClose();
    router.push(`/characters/${id}`);
  };
  // The order of the conditions matters. An entry that is locked or has no content shows the
  // notice first, so the spoiler warning appears only when there is a text behind it. The warning
  // in turn comes before the editor and the text, which both reveal the content. The edit button
  // fills the draft from the present content, and cancelling sets it back to null, which drops the
  // changes.
  return (
    <ReusableModal autoHeight visible={entry !== undefined} onClose={onClose} title={title}>
      <View style={styles.body}>
        {description && <StyledText style={styles.description}>{description}</StyledText>}
        {characters.length > 0 && (
          <View style={styles.people}>
            {characters.map(({ _id, name, image }) => (
              <PressableElement key={_id} onPress={() => visit(_id)} style={styles.person}>
                <Picture source={image ?? unknownFace} style={styles.face} />
                <StyledText size="note">{name}</StyledText>
              </PressableElement>
            ))}
          </View>
        )}
        {!unlocked || !content ? (
          <View style={styles.notice}>
            <Ionicons aria-hidden name="eye-off-outline" size={20} color={palette.whiteAlpha[70]} />
            <StyledText style={styles.grow}>{t('chatSettings.functions.codexNotReadDetail')}</StyledText>
          </View>
        ) : spoiler && !isPassed ? (
          <PressableElement onPress={() => setPassed(true)} style={[styles.notice, styles.warning]}>
            <Ionicons aria-hidden name="warning-outline" size={20} color={palette.gold[600]} />
            <StyledText style={styles.grow}>{t('chatSettings.functions.codexSpoilerWarning')}</StyledText>
          </PressableElement>
        ) : text !== null ? (
          <>
            <EditInput
              value={text}
              onChangeText={setText}
              minHeight={240}
              inputProps={{ multiline: true, autoFocus: true, maxLength: MAX_LENGTH, accessibilityLabel: title }}
            />
            <View style={styles.buttons}>
              <PillButton
                quiet
                disabled={isSaving}
                label={t('common.cancel')}
                onPress={() => setText(null)}
                style={styles.grow}
              />
              <PillButton
                busy={isSaving}
                disabled={!text.trim()}
                label={t('common.save')}
                onPress={() => void save()}
                style={styles.grow}
              />
            </View>
          </>
        ) : (
          <>
            <CustomMarkdown fontSize={14}>{content}</CustomMarkdown>
            {writable && (
              <PillButton
                quiet
                label={t('codex.editEntry')}
                icon={<Ionicons name="pencil" size={16} color={palette.white} />}
                onPress={() => setText(content)}
              />
            )}
          </>
        )}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: 16 },
  description: { fontStyle: 'italic' },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  person: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 6,
    paddingRight: 12,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  face: { width: 28, height: 28, borderRadius: 99 },
  notice: { flexDirection: 'row', gap: 12, padding: 14, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  warning: { backgroundColor: palette.amberAlpha[10] },
  grow: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 12 },
});
