/*
 * Renders a character's stats, skills and inventory as three read-only tables under a hint line. A
 * table without entries is left out together with its heading. The exported check uses the same
 * three lists, and CharacterDetails calls it first so that a sheet with nothing in it gets no tab.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { CharacterSheet } from '@/types/functions';

/**
 * True as soon as one list has an entry: three empty lists give false, a single skill gives true.
 * The default lets the whole sheet be undefined, but not null, which would throw on destructuring.
 */
export const hasCharacterSheetEntries = ({ stats, skills, inventory }: CharacterSheet = {}) =>
  Boolean(stats?.length || skills?.length || inventory?.length);

/**
 * Base and modifier treat zero differently. A base of 0 is printed, and just null or undefined
 * becomes a dash, while a modifier shows a dash whenever it converts to 0 or to no number. A
 * modifier of "+2" is converted for the test and the colour but printed as written. In the
 * inventory, an item without a quantity reads x1. Shading starts with the first row and falls on
 * every second one.
 */
export function CharacterSheetsTab({
  sheets: { stats = [], skills = [], inventory = [] },
}: {
  /**
   * Lists that are undefined become empty arrays, so the length checks below need no further
   * guards.
   */
  sheets: CharacterSheet;
}) {
  const { t } = useTranslation();
  return (
    <View style={styles.pane}>
      <View style={styles.hint}>
        <GlyphIcon glyph={['community', 'wizard-hat']} size={18} color={palette.blue[100]} />
        <Text style={[styles.text, styles.grow]}>{t('characters.dmOnlyHint')}</Text>
      </View>
      {stats.length > 0 && (
        <Section title={t('characters.sheets.stats')}>
          <View style={styles.row}>
            {(['stat', 'base', 'mod'] as const).map((column, i) => (
              <Text key={column} style={[i ? styles.number : styles.grow, styles.head]}>
                {t(`characters.sheets.${column}`)}
              </Text>
            ))}
          </View>
          {stats.map(({ name, base, modifier }, i) => (
            <View key={i} style={[styles.row, i % 2 === 0 && styles.shaded]}>
              <Text style={[styles.name, styles.grow]}>{name}</Text>
              <Text style={[styles.name, styles.number]}>{base ?? '—'}</Text>
              <Text style={[styles.name, styles.number, { color: colourOf(Number(modifier)) }]}>
                {Number(modifier) ? modifier : '—'}
              </Text>
            </View>
          ))}
        </Section>
      )}
      {skills.length > 0 && (
        <Section title={t('characters.sheets.skills')}>
          {skills.map(({ name, description }, i) => (
            <View key={i} style={[styles.entry, i % 2 === 0 && styles.shaded]}>
              <Text style={styles.name}>{name}</Text>
              {Boolean(description) && <Text style={styles.text}>{description}</Text>}
            </View>
          ))}
        </Section>
      )}
      {inventory.length > 0 && (
        <Section title={t('characters.sheets.inventory')}>
          {inventory.map(({ name, description, quantity, equipped }, i) => (
            <View key={i} style={[styles.row, i % 2 === 0 && styles.shaded]}>
              <View style={styles.grow}>
                <Text style={styles.name}>{name}</Text>
                {Boolean(description) && <Text style={styles.text}>{description}</Text>}
              </View>
              {equipped && <GlyphIcon glyph={['ion', 'shield-checkmark']} size={15} color={palette.green[300]} />}
              <Text style={styles.text}>{`x${quantity || 1}`}</Text>
            </View>
          ))}
        </Section>
      )}
    </View>
  );
}

/**
 * Negative is red and positive green. Zero and NaN fail both comparisons and get the muted colour,
 * which matches the dash printed for them.
 */
const colourOf = (modifier: number) =>
  modifier < 0 ? palette.red[275] : modifier > 0 ? palette.green[300] : palette.whiteAlpha[60];

/**
 * Puts a heading above a bordered box. The box clips its children, so the shaded rows follow its
 * rounded corners. The role and level expose the title as a heading to assistive technology.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.table}>{children}</View>
  </View>
);

/**
 * The header cells and the stat rows share grow and number: the name column takes the free width
 * and the other two stay 52 wide. Changing one of these for the header alone would put the columns
 * out of line.
 */
const styles = StyleSheet.create({
  pane: { gap: 16, padding: 12 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  section: { gap: 8 },
  title: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Medium' },
  table: { overflow: 'hidden', borderRadius: 8, borderWidth: 1, borderColor: palette.whiteAlpha[10] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 9, paddingHorizontal: 12 },
  entry: { gap: 2, paddingVertical: 9, paddingHorizontal: 12 },
  shaded: { backgroundColor: palette.whiteAlpha[4] },
  head: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Bold' },
  number: { width: 52, textAlign: 'center' },
  name: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  text: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
});
