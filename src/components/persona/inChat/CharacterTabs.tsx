import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { asStreamError } from '@/helpers/net/streamError';
import { type EditedPart, isSheetPart } from '@/helpers/story/characterEdit';
import { findingIn } from '@/helpers/story/sheetEdit';
import { askToLeave, say } from '@/services/ask';
import { tellRefusal } from '@/services/refusals';
import type { ChatCharacter } from '@/types/chat';
import { SheetPartTab } from './SheetPartTab';
import type { Editing, Who } from './useChatCharacter';
import { VoiceTab } from './VoiceTab';
import { DescriptionTab, DialogueTab } from './WordTabs';

const TABS: { key: EditedPart | 'voice'; icon: ComponentProps<typeof Ionicons>['name']; title: string }[] = [
  { key: 'description', icon: 'document-text-outline', title: 'editCharacter.descriptionTab' },
  { key: 'dialogue', icon: 'chatbubbles-outline', title: 'editCharacter.exampleDialogueTab' },
  { key: 'voice', icon: 'mic-outline', title: 'editCharacter.voiceTab' },
  { key: 'stats', icon: 'stats-chart-outline', title: 'editCharacter.statsTab' },
  { key: 'skills', icon: 'flash-outline', title: 'chatSettings.sheet.skills' },
  { key: 'inventory', icon: 'bag-outline', title: 'chatSettings.sheet.inventory' },
  { key: 'custom', icon: 'reader-outline', title: 'editCharacter.customTab' },
];

interface Props {
  who: Who;
  character: ChatCharacter;
  editing: Editing;
}

/** What there is to say of somebody, a page each. One page at a time is written in. */
export function CharacterTabs({ who, character, editing }: Props) {
  const { t } = useTranslation();
  const [tab, setTab] = useState(TABS[0]!.key);
  const [isSaving, setSaving] = useState(false);
  const [problem, setProblem] = useState('');
  const { edit, change } = editing;

  async function open(next: typeof tab) {
    if (next === tab || isSaving) return;
    if (editing.isTouched && !(await askToLeave())) return;
    stop();
    setTab(next);
  }
  function stop() {
    editing.stop();
    setProblem('');
  }
  async function save() {
    if (!edit || isSaving) return;
    const finding = edit.part === 'stats' ? findingIn(edit.now.rows) : null;
    setProblem(finding ? t(`editCharacter.${finding.text}`, finding.values) : '');
    if (finding) return;
    setSaving(true);
    try {
      await editing.save();
      say(t('editCharacter.saved'));
    } catch (error) {
      setProblem(asStreamError(error).message ?? '');
      tellRefusal(error);
    } finally {
      setSaving(false);
    }
  }

  const written = { character, draft: edit?.now, disabled: isSaving, onChange: change };
  return (
    <View>
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} style={styles.bar}>
        {TABS.map(({ key, icon, title }) => (
          <Press
            key={key}
            label={t(title)}
            accessibilityRole="tab"
            accessibilityState={{ selected: key === tab }}
            onPress={() => open(key)}
            style={[styles.tab, key === tab && styles.chosen]}
          >
            <Ionicons aria-hidden name={icon} size={18} color={key === tab ? palette.white : palette.blueGray[200]} />
            <Text style={[styles.title, key === tab && styles.chosenTitle]}>{t(title)}</Text>
          </Press>
        ))}
      </ScrollView>
      <View role="tabpanel" style={styles.page}>
        {tab === 'description' && <DescriptionTab {...written} />}
        {tab === 'dialogue' && <DialogueTab {...written} />}
        {tab === 'voice' && <VoiceTab who={who} character={character} />}
        {tab !== 'voice' && isSheetPart(tab) && (
          <SheetPartTab {...written} part={tab} sheet={who.sheet} schema={who.schema} />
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
  bar: { borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  tab: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 14,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  chosen: { borderBottomColor: palette.pink[250] },
  title: { color: palette.blueGray[200], fontFamily: 'Roboto-Medium', fontSize: 14.5 },
  chosenTitle: { color: palette.white },
  page: { gap: 18, padding: 16 },
  note: { color: palette.whiteAlpha[70], fontSize: 13.5, textAlign: 'center' },
  problem: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  problemText: { flex: 1, color: palette.red[275], fontSize: 14, lineHeight: 20 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
