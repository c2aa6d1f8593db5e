/*
 * Shows the custom prompts and lets the player edit them in place. While typed is null the card
 * displays the stored settings; edit copies them into typed, the fields write there, and
 * cancelling or a successful save sets it back to null. A save goes to the chat's settings
 * service, or through onSettingsUpdate when there is no chat. If it fails after the player has
 * moved to another branch, the edited texts are kept as a draft, which the next edit puts back
 * into the form.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { EditInput } from '@/components/kit/form/EditInput';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { countTokens } from '@/helpers/text/tokens';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { changeChatSettings } from '@/services/settings/chatSettings';
import { createUnsentTextStorage } from '@/services/unsentText';
import type { SettingsTabProps } from '@/types/settingsTabs';

const GUIDANCE_PROMPT_MAX_TOKENS = 10_000;
/**
 * Counted in characters, because it is passed on as maxLength, while the guidance prompt's limit
 * is in tokens.
 */
const INPUT_PROMPT_MAX = 500;

export function CustomPromptsCard({ chatInfo, settings, onSettingsUpdate, defaultsMode }: SettingsTabProps) {
  const { t } = useTranslation();
  // Missing settings become empty prompts and version 1. The field for userInputPrompt is shown
  // only for version 2.
  const { userPrompt = '', userInputPrompt = '', promptVersion = 1 } = settings as Record<string, never>;
  const stored = { userPrompt: String(userPrompt), userInputPrompt: String(userInputPrompt) };
  const [typed, setTyped] = useState<typeof stored | null>(null);
  // The stored texts as they were when editing began. save compares with these and not with
  // stored, which can change while the form is open.
  const [first, setFirst] = useState(stored);
  const [isSaving, setSaving] = useState(false);
  const kept = createUnsentTextStorage(`prompts ${chatInfo?._id}`);
  const shown = typed ?? stored;
  const isEditing = typed !== null;
  // Typing a text back to its stored value counts as unchanged again.
  const isChanged =
    isEditing && (typed.userPrompt !== stored.userPrompt || typed.userInputPrompt !== stored.userInputPrompt);
  useTokenizerReady();
  useConfirmUnsavedLeave(isChanged || isSaving);

  const save = async () => {
    // Exactly 10,000 tokens still pass. A longer text returns before isSaving is set, so the form
    // stays open and editable.
    if (countTokens(shown.userPrompt) > GUIDANCE_PROMPT_MAX_TOKENS) {
      return showMessage(t('chatSettings.main.guidancePromptTooLong'), 'error');
    }
    // Locks the fields and the cancel button until the answer arrives, so the texts can't change
    // while they are being saved.
    setSaving(true);
    // Saves only edited prompts, because the others may have changed in another tab.
    const touched = Object.fromEntries(
      Object.entries(shown).filter(([name, text]) => text !== first[name as keyof typeof first]),
    );
    // If saving fails, the texts stay in the form, and the user is asked before they are discarded.
    const isSaved = await (chatInfo
      ? changeChatSettings(chatInfo._id, touched, { immediate: true, undo: true })
      : onSettingsUpdate(touched, true));
    setSaving(false);
    // The player has switched to another branch meanwhile, so unsaved texts are kept as a draft.
    const isGone = chatInfo && store.getState().chat.chatInfo?._chatHistoryId !== chatInfo._chatHistoryId;
    if (!isSaved) return void (isGone && kept.keep(JSON.stringify(touched)));
    stop();
    if (!defaultsMode) showMessage(t('chatSettings.main.userPromptSaved'));
  };

  const edit = async () => {
    setFirst(stored);
    setTyped(stored);
    const words = await kept.get();
    // The draft holds only the prompts that were edited, so it is laid over the stored ones. If
    // the player cancelled while it was loading, now is null and the form stays closed.
    if (words) setTyped(now => now && { ...now, ...JSON.parse(words) });
  };
  // Serves both cancelling and a successful save, and drops the draft in either case so that it
  // can't return at the next edit.
  const stop = () => {
    setTyped(null);
    kept.forget();
  };
  const field = (name: keyof typeof stored) => ({
    value: shown[name],
    // Ignores text that arrives when the form isn't being edited, and replaces one prompt while
    // keeping the other.
    onChangeText: (text: string) => setTyped(now => now && { ...now, [name]: text }),
  });
  return (
    <Card
      collapsible
      title={t('chatSettings.main.customPrompts')}
      summary={stored.userPrompt || stored.userInputPrompt ? t('chatSettings.main.customPromptsEdited') : undefined}
    >
      <EditInput
        {...field('userPrompt')}
        title={t('chatSettings.main.guidancePrompt')}
        tooltip={t('chatSettings.main.guidancePromptDescription')}
        inputProps={{
          multiline: true,
          editable: isEditing && !isSaving,
          placeholder: t('chatSettings.main.guidancePromptPlaceholder'),
        }}
        userTagHelper={isEditing}
        showTokenCount
        maxTokens={GUIDANCE_PROMPT_MAX_TOKENS}
      />
      {Number(promptVersion) === 2 && (
        <>
          <EditInput
            {...field('userInputPrompt')}
            title={t('chatSettings.main.userInputPrompt')}
            tooltip={t('chatSettings.main.userInputPromptDescription')}
            inputProps={{
              multiline: true,
              editable: isEditing && !isSaving,
              maxLength: INPUT_PROMPT_MAX,
              placeholder: t('chatSettings.main.userInputPromptPlaceholder'),
            }}
          />
          <StyledText size="small">
            {'Supports: {{user}} {{datetime}} {{messageCount}} {{chapterCount}} {{arcCount}} {{random:min:max}}'}
          </StyledText>
        </>
      )}
      <Text style={styles.note}>{t('chatSettings.main.userIsProtagonist', { user: '{{user}}' })}</Text>
      {isEditing ? (
        <View style={styles.buttons}>
          <PillButton
            quiet
            label={t('chatSettings.main.cancel')}
            disabled={isSaving}
            onPress={stop}
            style={styles.button}
          />
          <PillButton label={t('chatSettings.main.save')} busy={isSaving} onPress={save} style={styles.button} />
        </View>
      ) : (
        <PillButton quiet label={t('chatSettings.main.edit')} onPress={edit} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  note: { ...TEXT_SIZES[13], color: palette.orange[375] },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
