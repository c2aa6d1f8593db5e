/*
 * Shows a character sheet read-only: a table of stats, lists of skills and items, the custom notes
 * and a button that copies the sheet as text. Sections without content are left out together with
 * their titles. Stat units are not part of the stats but are looked up by name in the story's
 * schema. The view changes no data, so the same sheet can be shown again after an edit simply by
 * passing in the new one.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SheetSection } from '@/components/character/sheet/SheetSection';
import { PillButton } from '@/components/kit/PillButton';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { StyledText } from '@/components/kit/StyledText';
import { useCopyToClipboard } from '@/components/kit/useCopyToClipboard';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatStatWithModifier } from '@/helpers/story/sheetEdit';
import { formatSheetForClipboard } from '@/helpers/story/statClipboard';
import { STAT_GAIN_COLOR, STAT_LOSS_COLOR } from '@/services/message/results/statChanges';
import type { CharacterSheet, StatSchema } from '@/types/functions';

export function CharacterSheetView({ sheet, schema }: { sheet: CharacterSheet; schema: StatSchema }) {
  const { t } = useTranslation();
  // A field that is undefined becomes an empty list or text, so the checks below need no further
  // guards.
  const { stats = [], skills = [], inventory = [], custom = '' } = sheet;
  // Letter case is ignored, so a schema entry "Strength" also serves a stat called "strength". The
  // first match wins, and a stat outside the schema gets no unit.
  const unitOf = (name: string) => schema.find(one => one.name?.toLowerCase() === name.toLowerCase())?.unit;
  // The position is part of the row and entry keys because two stats, skills or items may share a
  // name, and React needs distinct keys among siblings. Notes made up of nothing but spaces or
  // line breaks count as empty. An item without a quantity is shown as x1.
  return (
    <>
      {stats.length > 0 && (
        <SheetSection title={t('chatSettings.sheet.stats')}>
          <View role="table" style={styles.table}>
            <View role="row" style={styles.row}>
              {(['stat', 'base', 'mod', 'eff'] as const).map((column, i) => (
                <StyledText key={column} role="columnheader" size="small" style={i === 0 ? styles.wide : styles.cell}>
                  {t(`chatSettings.sheet.${column}`)}
                </StyledText>
              ))}
            </View>
            {stats.map((stat, i) => {
              // The change serves as an index after adding 1: -1 picks the loss colour, 0 the
              // muted one and 1 the gain colour. Values outside -1 to 1 would fall off the list.
              const { base, modifier, change, effective } = formatStatWithModifier(stat);
              const unit = unitOf(stat.name);
              // Shading starts with the first stat, at index 0, and then falls on every second
              // row. The unit goes in brackets after the name, so the number columns hold figures
              // alone.
              return (
                <View key={`${stat.name} ${i}`} role="row" style={[styles.row, i % 2 === 0 && styles.shaded]}>
                  <Text role="cell" style={[styles.value, styles.wide]}>
                    {stat.name}
                    {unit ? ` (${unit})` : ''}
                  </Text>
                  <Text role="cell" style={[styles.value, styles.cell]}>
                    {base}
                  </Text>
                  <Text role="cell" style={[styles.value, styles.cell, { color: COLOURS[change + 1] }]}>
                    {modifier}
                  </Text>
                  <Text role="cell" style={[styles.value, styles.cell, styles.strong]}>
                    {effective}
                  </Text>
                </View>
              );
            })}
          </View>
        </SheetSection>
      )}
      {skills.length > 0 && (
        <SheetSection title={t('chatSettings.sheet.skills')}>
          {skills.map(({ name, description }, i) => (
            <Entry key={`${name} ${i}`} name={name} description={description} />
          ))}
        </SheetSection>
      )}
      {inventory.length > 0 && (
        <SheetSection title={t('chatSettings.sheet.inventory')}>
          {inventory.map(({ name, description, quantity, equipped }, i) => (
            <Entry key={`${name} ${i}`} name={name} description={description}>
              <Text style={styles.count}>x{quantity || 1}</Text>
              {equipped && (
                <Ionicons
                  name="shield"
                  size={16}
                  color={STAT_GAIN_COLOR}
                  accessibilityLabel={t('chatSettings.sheet.equipped')}
                />
              )}
            </Entry>
          ))}
        </SheetSection>
      )}
      {custom.trim() !== '' && (
        <SheetSection title={t('chatSettings.sheet.custom')}>
          <CustomMarkdown fontSize={14}>{custom}</CustomMarkdown>
        </SheetSection>
      )}
      <CopyButton sheet={sheet} />
    </>
  );
}

function CopyButton({ sheet }: { sheet: CharacterSheet }) {
  const { t } = useTranslation();
  const { isCopied, copy } = useCopyToClipboard();
  // Formatted during rendering and not on press, because the result also decides whether there is
  // a button at all.
  const text = formatSheetForClipboard(sheet);
  // Returns after the hooks have run, since React needs the same hooks in the same order on each
  // render.
  if (!text) return null;
  // The icon turns into a tick while isCopied is true, which is the only feedback given here.
  return (
    <PillButton
      quiet
      label={t('chatSettings.main.copySheetStats')}
      icon={<Ionicons aria-hidden name={isCopied ? 'checkmark' : 'copy-outline'} size={16} color={palette.white} />}
      onPress={() => copy(text)}
    />
  );
}

/**
 * Shared by skills and items. The children sit to the right of the text, which takes up the
 * remaining width; items use them for quantity and shield, skills pass none.
 */
const Entry = ({ name, description, children }: { name: string; description?: string; children?: ReactNode }) => (
  <View style={styles.entry}>
    <View style={styles.words}>
      <Text style={[styles.value, styles.strong]}>{name}</Text>
      {Boolean(description) && <Text style={styles.description}>{description}</Text>}
    </View>
    {children}
  </View>
);

/**
 * The order matters: loss, no change, gain. The stat rows pick from it by position.
 */
const COLOURS = [STAT_LOSS_COLOR, palette.whiteAlpha[60], STAT_GAIN_COLOR];

/**
 * The name column has flex 2 and the three number columns 1 each, so after the gaps the name gets
 * two fifths of the row. Header and stat rows share these styles, which keeps the columns in line,
 * and digits of equal width do the same for the figures.
 */
const styles = StyleSheet.create({
  table: { overflow: 'hidden', borderRadius: 12, borderWidth: 1, borderColor: palette.whiteAlpha[8] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 9 },
  shaded: { backgroundColor: palette.whiteAlpha[4] },
  wide: { flex: 2 },
  cell: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  value: { ...TEXT_SIZES[15], color: palette.white },
  strong: { fontFamily: 'Roboto-Medium' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[4],
  },
  words: { flex: 1, gap: 2 },
  description: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
  count: { ...TEXT_STYLES.text, fontVariant: ['tabular-nums'] },
});
