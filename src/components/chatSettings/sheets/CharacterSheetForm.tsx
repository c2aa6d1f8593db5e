/*
 * Lays out the editable sections of a character sheet: stats, skills, inventory and notes. It
 * keeps no state: values come from the draft, and edits go up through onChange for the parent to
 * merge and pass back down.
 */
import { useTranslation } from 'react-i18next';
import { ItemFields } from '@/components/character/sheet/ItemFields';
import { NotesField } from '@/components/character/sheet/NotesField';
import { SheetSection } from '@/components/character/sheet/SheetSection';
import { SkillFields } from '@/components/character/sheet/SkillFields';
import { StatFields } from '@/components/character/sheet/StatFields';
import type { CharacterSheetDraft } from '@/helpers/story/sheetEdit';

interface Props {
  draft: CharacterSheetDraft;
  /** The story defines its stats, so none can be added. */
  hasSchema: boolean;
  disabled: boolean;
  /**
   * Receives only the field that changed, so the parent must merge it into the draft and not
   * replace the draft with it.
   */
  onChange: (change: Partial<CharacterSheetDraft>) => void;
}

export function CharacterSheetForm({ draft, hasSchema, disabled, onChange }: Props) {
  const { t } = useTranslation();
  const { rows, skills, inventory, custom } = draft;
  // Builds a new array and leaves the old draft untouched, since the parent may still compare
  // against it. The new row starts with empty text in its fields.
  const addStat = () => onChange({ rows: [...rows, { name: '', base: '', modifier: '' }] });
  return (
    <>
      <SheetSection title={t('chatSettings.sheet.stats')}>
        <StatFields
          rows={rows}
          disabled={disabled}
          onChange={rows => onChange({ rows })}
          onAdd={hasSchema ? undefined : addStat}
        />
      </SheetSection>
      <SheetSection title={t('chatSettings.sheet.skills')}>
        <SkillFields rows={skills} disabled={disabled} onChange={skills => onChange({ skills })} />
      </SheetSection>
      <SheetSection title={t('chatSettings.sheet.inventory')}>
        <ItemFields rows={inventory} disabled={disabled} onChange={inventory => onChange({ inventory })} />
      </SheetSection>
      <SheetSection title={t('chatSettings.sheet.custom')}>
        <NotesField value={custom} disabled={disabled} onChange={custom => onChange({ custom })} />
      </SheetSection>
    </>
  );
}
