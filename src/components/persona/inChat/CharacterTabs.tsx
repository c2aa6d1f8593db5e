/*
 * Lets the user read a chat character's texts, sheet and voice in tabs, and edit one part at a
 * time. The draft itself lives in the editing object passed in by the parent, while the open tab,
 * the running save and the last problem are local state. Start opens a draft for the current tab,
 * change updates it, and save or stop ends the round. Switching tabs goes through the same stop as
 * the cancel button, after a confirmation if something was changed. The voice tab stands apart: it
 * gets no draft and shows no edit button.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { asStreamError } from '@/helpers/net/streamError';
import { type EditableCharacterPart, isCharacterSheetPart } from '@/helpers/story/characterEdit';
import { findInvalidStat } from '@/helpers/story/sheetEdit';
import { confirmDiscardChanges, showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import type { ChatCharacter } from '@/types/chat';
import { CharacterSheetTab } from './CharacterSheetTab';
import { DescriptionTab, ExampleDialogueTab } from './CharacterTextTabs';
import type { CharacterDrafts, ChatCharacterState } from './useChatCharacter';
import { VoiceTab } from './VoiceTab';

/**
 * Tabs in the order shown; the first one is open at the start. The titles are translation keys and
 * are translated at render, so they follow the current language.
 */
const TABS: { key: EditableCharacterPart | 'voice'; icon: ComponentProps<typeof Ionicons>['name']; title: string }[] = [
  { key: 'description', icon: 'document-text-outline', title: 'editCharacter.descriptionTab' },
  { key: 'dialogue', icon: 'chatbubbles-outline', title: 'editCharacter.exampleDialogueTab' },
  { key: 'voice', icon: 'mic-outline', title: 'editCharacter.voiceTab' },
  { key: 'stats', icon: 'stats-chart-outline', title: 'editCharacter.statsTab' },
  { key: 'skills', icon: 'flash-outline', title: 'chatSettings.sheet.skills' },
  { key: 'inventory', icon: 'bag-outline', title: 'chatSettings.sheet.inventory' },
  { key: 'custom', icon: 'reader-outline', title: 'editCharacter.customTab' },
];

const TAB_WIDTH = 136;

interface Props {
  who: ChatCharacterState;
  character: ChatCharacter;
  editing: CharacterDrafts;
}

export function CharacterTabs({ who, character, editing }: Props) {
  const { t } = useTranslation();
  const [tab, setTab] = useState(TABS[0]!.key);
  const [isSaving, setSaving] = useState(false);
  const [problem, setProblem] = useState('');
  const { edit, change } = editing;

  // Ignores a press on the open tab, and any press during a save, so the draft being saved is not
  // dropped halfway.
  async function open(next: typeof tab) {
    if (next === tab || isSaving) return;
    // Asks only if the draft was changed; an untouched draft closes without a question. Refusing
    // keeps both the tab and the draft.
    if (editing.isTouched && !(await confirmDiscardChanges())) return;
    // The draft has to go before the tab changes, because the tabs receive whatever draft is open
    // without comparing its part with their own. Otherwise the next tab would open in edit mode
    // with a draft started for another part.
    stop();
    setTab(next);
  }
  function stop() {
    editing.stop();
    setProblem('');
  }
  async function save() {
    if (!edit || isSaving) return;
    // Stats are checked before anything is sent; the other parts have no check here. The finding
    // carries a translation key and the values to fill into it.
    const finding = edit.part === 'stats' ? findInvalidStat(edit.now.rows) : null;
    // Also clears the message of an earlier attempt when the check now passes.
    setProblem(finding ? t(`editCharacter.${finding.text}`, finding.values) : '');
    if (finding) return;
    setSaving(true);
    try {
      await editing.save();
      showMessage(t('editCharacter.saved'));
    } catch (error) {
      // The failure stays visible above the buttons as well as being reported by showRequestError.
      // An error without a message leaves the inline alert hidden.
      setProblem(asStreamError(error).message ?? '');
      showRequestError(error);
    } finally {
      // Runs after success and failure alike, so the inputs and buttons cannot stay locked.
      setSaving(false);
    }
  }

  // Props shared by the text and sheet tabs. An undefined draft puts them in reading mode, and a
  // running save disables their inputs.
  const written = { character, draft: edit?.now, disabled: isSaving, onChange: change };
  return (
    <View>
      <TabTitles
        tabs={TABS.map(one => ({ ...one, title: t(one.title) }))}
        value={tab}
        onChange={open}
        width={TAB_WIDTH}
      />
      <View role="tabpanel" style={styles.page}>
        {tab === 'description' && <DescriptionTab {...written} />}
        {tab === 'dialogue' && <ExampleDialogueTab {...written} />}
        {tab === 'voice' && <VoiceTab who={who} character={character} />}
        {tab !== 'voice' && isCharacterSheetPart(tab) && (
          <CharacterSheetTab {...written} part={tab} sheet={who.sheet} schema={who.schema} />
        )}
        {problem !== '' && (
          <View role="alert" style={styles.problem}>
            <Ionicons aria-hidden name="alert-circle" size={20} color={palette.red[275]} />
            <Text style={styles.problemText}>{problem}</Text>
          </View>
        )}
        {tab !== 'voice' && !edit && (
          <PillButton
            quiet
            label={t('editCharacter.edit')}
            icon={<Ionicons aria-hidden name="pencil" size={17} color={palette.white} />}
            onPress={() => editing.start(tab)}
          />
        )}
        {edit && (
          <>
            <Text style={styles.note}>{t('editCharacter.snapshotNote')}</Text>
            <View style={styles.buttons}>
              <PillButton
                quiet
                label={t('editCharacter.cancel')}
                disabled={isSaving}
                onPress={stop}
                style={styles.button}
              />
              <PillButton label={t('editCharacter.save')} busy={isSaving} onPress={save} style={styles.button} />
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 18, padding: 16 },
  note: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70], textAlign: 'center' },
  problem: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  problemText: { ...TEXT_SIZES[14], flex: 1, color: palette.red[275] },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
