/*
 * Edits the stats, items, skills and notes a character starts with. The sheet itself belongs to
 * the parent: each edit is turned into a function from the old sheet to the new one and passed to
 * onChange. A sheet can also be pasted from the clipboard, which is merged with the present one
 * and then takes the same path.
 */
import { getStringAsync } from 'expo-clipboard';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import type { StatRow } from '@/helpers/story/sheetEdit';
import { emptySheets, sheetStatsToRows } from '@/helpers/story/sheetEdit';
import { showMessage } from '@/services/dialogs';
import { pasteIntoCharacterSheet } from '@/services/storyline/pastedSheet';
import type { CharacterSheet, SheetStat } from '@/types/functions';
import { ItemFields } from '../sheet/ItemFields';
import { NotesField } from '../sheet/NotesField';
import { SheetSection } from '../sheet/SheetSection';
import { SkillFields } from '../sheet/SkillFields';
import { StatFields } from '../sheet/StatFields';

interface Props {
  sheet?: CharacterSheet;
  onChange: (change: (sheet: CharacterSheet) => CharacterSheet) => void;
}

/** Empty rows are kept while editing. */
export function StartingCharacterSheet({ sheet = {}, onChange }: Props) {
  const { t } = useTranslation();
  const { stats = [], inventory = [], skills = [], custom = '' } = sheet;
  // Later spreads win: defaults first, then the present sheet, then the edited part. Changing just
  // the notes therefore keeps the stats, and a sheet that was missing parts gets the defaults for
  // them.
  const change = (part: CharacterSheet) => onChange(sheet => ({ ...emptySheets(), ...sheet, ...part }));

  async function paste() {
    // A failed clipboard read is caught, so it cannot break off the function with an error.
    const pasted = pasteIntoCharacterSheet(sheet, await getStringAsync().catch(() => ''));
    if (!pasted) return showMessage(t('characterEdit.sheet.noCopy'), 'warning');
    // Parts without additions drop out of the message: counts of 2 stats, 0 items and 1 skill give
    // two entries.
    const counts = (['stats', 'items', 'skills'] as const).flatMap(key =>
      pasted[key] ? t(`characterEdit.sheet.${key}`, { count: pasted[key] }) : [],
    );
    const parts = [...counts, ...(pasted.notes ? [t('characterEdit.sheet.notes')] : [])];
    // The text was usable but brought nothing new, so the draft isn't touched.
    if (!parts.length) return showMessage(t('characterEdit.sheet.allThere'), 'info');
    change(pasted.sheet);
    showMessage(t('characterEdit.sheet.added', { parts: parts.join(', ') }));
  }
  return (
    <>
      <View style={styles.head}>
        <StyledText size="title" accessibilityRole="header">
          {t('characterEdit.sheet.title')}
        </StyledText>
        <StyledText size="note">{t('characterEdit.sheet.hint')}</StyledText>
      </View>
      <SheetSection title={t('characterEdit.sheet.startingStats')}>
        <PillButton quiet height={44} label={t('characterEdit.sheet.paste')} onPress={() => void paste()} />
        <StatFields
          isOrdered
          removesAll
          rows={sheetStatsToRows(stats, [])}
          onChange={rows => change({ stats: rows.map(statOf) })}
          onAdd={() => change({ stats: [...stats, { name: '', base: '' }] })}
        />
      </SheetSection>
      <SheetSection title={t('characterEdit.sheet.startingInventory')}>
        <ItemFields isOrdered rows={inventory} onChange={inventory => change({ inventory })} />
      </SheetSection>
      <SheetSection title={t('characterEdit.sheet.startingSkills')}>
        <SkillFields isOrdered rows={skills} onChange={skills => change({ skills })} />
      </SheetSection>
      <SheetSection title={t('chatSettings.sheet.custom')}>
        <StyledText size="note">{t('characterEdit.sheet.customHint')}</StyledText>
        <NotesField value={custom} onChange={custom => change({ custom })} />
      </SheetSection>
    </>
  );
}

/** Numeric stats are saved as numbers, because the storyteller calculates with them. */
function statOf({ definition: _definition, modifier, ...stat }: StatRow): SheetStat {
  // parseInt reads the leading whole number, so '+2' becomes 2 and '-1' becomes -1. The row's
  // definition is dropped here and isn't stored with the stat.
  const number = Number.parseInt(modifier, 10);
  // A lone '-' is kept, as otherwise the sign would vanish before a digit could follow it. Other
  // text without a number, such as 'abc', leaves the stat with no modifier.
  if (Number.isNaN(number)) return modifier.trim() === '-' ? { ...stat, modifier: '-' } : stat;
  return { ...stat, modifier: number };
}

const styles = StyleSheet.create({ head: { gap: 6 } });
