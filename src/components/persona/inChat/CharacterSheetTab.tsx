/*
 * Shows one part of a chat character's sheet, either as saved or as input fields. The presence of
 * a draft decides the mode: with one, the outer component passes it to an inner component that
 * picks the editor for the part; without one, it shows the saved values, or an icon and a text
 * when there are none. No state is kept here, so typed values travel up through onChange and come
 * back down in the next draft.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ItemFields } from '@/components/character/sheet/ItemFields';
import { NotesField } from '@/components/character/sheet/NotesField';
import { SkillFields } from '@/components/character/sheet/SkillFields';
import { StatFields } from '@/components/character/sheet/StatFields';
import { CharacterSheetView } from '@/components/chatSettings/sheets/CharacterSheetView';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';
import type { CharacterSheetPart } from '@/helpers/story/sheetEdit';
import type { StatSchema } from '@/types/functions';
import type { LiveSheet } from '@/types/snapshots';
import type { CharacterTextTabProps } from './CharacterTextTabs';

interface Props extends CharacterTextTabProps {
  part: CharacterSheetPart;
  sheet: LiveSheet;
  schema: StatSchema;
}

/**
 * Icon and translation key for a part with nothing saved. The component indexes this object with
 * the part, so its keys must cover the values of CharacterSheetPart, and "as const" keeps the icon
 * names as literals that Ionicons accepts.
 */
const NOTHING = {
  stats: { icon: 'stats-chart-outline', text: 'editCharacter.noStats' },
  skills: { icon: 'flash-outline', text: 'editCharacter.noSkills' },
  inventory: { icon: 'bag-outline', text: 'editCharacter.noItems' },
  custom: { icon: 'reader-outline', text: 'editCharacter.noCustom' },
} as const;

export function CharacterSheetTab({ part, sheet, schema, draft, ...props }: Props) {
  const { t } = useTranslation();
  const { icon, text } = NOTHING[part];
  // Custom is free text, so a value of spaces counts as empty. The other parts are lists, where a
  // missing list and one of length 0 both do. An open draft takes precedence over this result, so
  // an empty part can still be filled in.
  const isEmpty = part === 'custom' ? !sheet.custom?.trim() : !sheet[part]?.length;
  return (
    <>
      <View style={styles.line}>
        <Ionicons aria-hidden name="information-circle-outline" size={17} color={palette.whiteAlpha[70]} />
        <Text style={styles.hint}>{t('editCharacter.sheetsHint')}</Text>
      </View>
      {draft ? (
        <Fields part={part} draft={draft} hasSchema={schema.length > 0} {...props} />
      ) : isEmpty ? (
        <View style={styles.nothing}>
          <Ionicons aria-hidden name={icon} size={30} color={palette.whiteAlpha[40]} />
          <Text style={styles.hint}>{t(text)}</Text>
        </View>
      ) : (
        <CharacterSheetView sheet={{ [part]: sheet[part] }} schema={schema} />
      )}
    </>
  );
}

interface FieldsProps extends Pick<CharacterTextTabProps, 'disabled' | 'onChange'> {
  part: CharacterSheetPart;
  /**
   * Narrowed to a draft that exists, so the editors need no check for undefined.
   */
  draft: NonNullable<CharacterTextTabProps['draft']>;
  hasSchema: boolean;
}

function Fields({ part, draft, hasSchema, disabled, onChange }: FieldsProps) {
  const { rows, skills, inventory, custom } = draft;
  // Sends a new array with a blank row at the end, so 3 rows become 4, and leaves the draft's own
  // array unchanged. StatFields gets this callback when the schema is empty; otherwise its onAdd
  // is undefined.
  const addStat = () => onChange({ rows: [...rows, { name: '', base: '', modifier: '' }] });
  // Each editor reports its own field as a partial change; merging it into the draft is left to
  // whoever supplies onChange.
  switch (part) {
    case 'stats':
      return (
        <View style={styles.fields}>
          <StatFields
            rows={rows}
            disabled={disabled}
            onChange={rows => onChange({ rows })}
            onAdd={hasSchema ? undefined : addStat}
          />
        </View>
      );
    case 'skills':
      return (
        <View style={styles.fields}>
          <SkillFields rows={skills} disabled={disabled} onChange={skills => onChange({ skills })} />
        </View>
      );
    case 'inventory':
      return (
        <View style={styles.fields}>
          <ItemFields rows={inventory} disabled={disabled} onChange={inventory => onChange({ inventory })} />
        </View>
      );
    case 'custom':
      return (
        <View style={styles.fields}>
          <NotesField value={custom} disabled={disabled} onChange={custom => onChange({ custom })} />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  hint: { ...TEXT_STYLES.note, flexShrink: 1 },
  nothing: { alignItems: 'center', gap: 10, paddingVertical: 28 },
  fields: { gap: 10 },
  count: { ...TEXT_STYLES.small, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
