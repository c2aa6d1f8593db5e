/*
 * Edits a character sheet made of stats, inventory, skills and free notes inside one collapsible
 * card. The sheet belongs to the parent: every edit builds a complete new sheet and passes it to
 * onChange, and only the open state lives here. Stats are matched with the story's schema for
 * display, and adding one first offers the schema stats that are still unused. That choice is
 * asynchronous, so its answer is applied through a ref to the newest sheet.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { ItemFields } from '@/components/character/sheet/ItemFields';
import { NotesField } from '@/components/character/sheet/NotesField';
import { SheetSection } from '@/components/character/sheet/SheetSection';
import { SkillFields } from '@/components/character/sheet/SkillFields';
import { StatFields } from '@/components/character/sheet/StatFields';
import type { SheetTranslationKeys } from '@/components/character/sheet/sheetFields';
import { Card } from '@/components/kit/form/Card';
import { gradients, palette } from '@/constants/palette';
import { createDefaultStat, emptySheets, sheetStatsToRows } from '@/helpers/story/sheetEdit';
import { askSelection } from '@/services/dialogs';
import type { CharacterSheet, SheetStat, StatSchema } from '@/types/functions';

interface Props {
  statSchema?: StatSchema;
  sheets?: CharacterSheet | null;
  onChange?: (sheets: CharacterSheet) => void;
  /** The assistant has just changed the sheet, so it opens and is highlighted. */
  highlight?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const WORDS: SheetTranslationKeys = {
  addStat: 'customPersona.addStat',
  statName: 'customPersona.statName',
  addSkill: 'customPersona.addSkill',
  skillName: 'customPersona.skillName',
  skillText: 'customPersona.skillDesc',
  addItem: 'customPersona.addItem',
  itemName: 'customPersona.itemName',
  itemText: 'customPersona.itemDesc',
  notes: 'customPersona.customSheet',
  notesText: 'customPersona.customSheetPh',
};
/**
 * Schema choices carry the prefix "schema:", so a stat that is itself named "custom" becomes
 * "schema:custom" and cannot be confused with this key.
 */
const OWN = 'custom';

export function PersonaSheetEditor({
  statSchema = [],
  sheets: given,
  onChange,
  highlight = false,
  disabled,
  style,
}: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Opens the card but does not close it again when the highlight fades, so the user can go on
  // reading what changed.
  useEffect(() => {
    if (highlight) setOpen(true);
  }, [highlight]);

  const { stats = [], inventory = [], skills = [], custom = '' } = given ?? {};
  // The order matters: empty defaults first, then the current sheet, then the edited part. A
  // missing sheet thus still yields a full one, and the other sections are kept.
  const change = (part: CharacterSheet) => onChange?.({ ...emptySheets(), ...given, ...part });
  const rows = sheetStatsToRows(stats, statSchema);
  const shared = { disabled, words: WORDS };

  // Refreshed after every render. If the sheet changes while the dialog is open, the chosen stat
  // is appended to the current list; a function captured at the press would bring back the old
  // one.
  const add = useRef((_: SheetStat) => {});
  useEffect(() => {
    add.current = stat => change({ stats: [...stats, stat] });
  });
  async function addStat() {
    const blank = { name: '', base: '', modifier: '' };
    // Compares definition objects by identity, relying on rows to carry the very objects from
    // statSchema. Definitions without a name are not offered.
    const offered = statSchema.filter(one => one.name && !rows.some(({ definition }) => definition === one));
    if (!offered.length) return add.current(blank);
    const key = await askSelection({
      title: t('customPersona.addStat'),
      options: [
        ...offered.map(({ name }) => ({ key: `schema:${name}`, title: name })),
        { key: OWN, title: t('customPersona.customStat') },
      ],
    });
    // A dismissed dialog gives a key that matches neither case, so nothing is added.
    const chosen = offered.find(({ name }) => key === `schema:${name}`);
    if (chosen) add.current(createDefaultStat(chosen));
    else if (key === OWN) add.current(blank);
  }
  // The summary counts only stats with a non-blank base: values of "7", "" and " " count as one.
  // The stat handler strips each row's definition before saving, because it belongs to the schema
  // and not to the sheet.
  return (
    <Card
      collapsible
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
      icon={<Ionicons aria-hidden name="stats-chart" size={20} color={palette.blue[100]} />}
      title={t('customPersona.sheet')}
      summary={t('customPersona.sheetSummary', {
        stats: rows.filter(({ base }) => base.trim()).length,
        items: inventory.length,
        skills: skills.length,
      })}
      description={t('customPersona.sheetHint')}
      frame={highlight ? gradients.peachToRose : undefined}
      style={style}
    >
      <SheetSection>
        <StatFields
          {...shared}
          rows={rows}
          removesAll
          onChange={changed => change({ stats: changed.map(({ definition, ...stat }) => stat) })}
          onAdd={() => void addStat()}
        />
      </SheetSection>
      <SheetSection title={t('customPersona.inventory')}>
        <ItemFields {...shared} rows={inventory} hasEquipped={false} onChange={inventory => change({ inventory })} />
      </SheetSection>
      <SheetSection title={t('customPersona.skills')}>
        <SkillFields {...shared} rows={skills} onChange={skills => change({ skills })} />
      </SheetSection>
      <SheetSection title={t('customPersona.customSheet')}>
        <NotesField {...shared} value={custom} onChange={custom => change({ custom })} />
      </SheetSection>
    </Card>
  );
}
