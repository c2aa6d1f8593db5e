/*
 * Draws a table of stats with the name and details on the left and the type on the right, one row
 * per entry in the given order. It is generic over the stat: a caller may pass plain DmStat
 * records or ones that carry StatDefinition fields, and optional details are left out where their
 * field is missing. Through renderType the caller can add its own content under the type.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ColouredDot } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { DmStat, StatDefinition } from '@/types/functions';

interface Props<Stat> {
  /**
   * Rows are keyed by index, so two stats may share a name. A row that held state of its own would
   * not follow its stat when the list is reordered.
   */
  stats: readonly Stat[];
  /**
   * Receives the caller's own stat type, so it can read fields this table doesn't know. The result
   * has to fit a column 80 wide.
   */
  renderType?: (stat: Stat) => ReactNode;
  /**
   * Off unless asked for, so a caller has to opt in before instructions are shown.
   */
  showsInstructions?: boolean;
}

export const StatTable = <Stat extends DmStat & Partial<StatDefinition>>({
  stats,
  renderType,
  showsInstructions = false,
}: Props<Stat>) => {
  // Even indexes are shaded, which starts with the first row under the header. The dot needs both
  // bar and barColor. Enum values are listed only for the type 'enum' with a non-empty list, and
  // each value is its own React key, so a list must not repeat one.
  const { t } = useTranslation();
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <Text style={[styles.left, styles.head]}>{t('characters.sheets.stat')}</Text>
        <Text style={[styles.right, styles.head]}>{t('usageInfo.type')}</Text>
      </View>
      {stats.map((stat, i) => (
        <View key={i} style={[styles.row, i % 2 === 0 && styles.shaded]}>
          <View style={styles.left}>
            <View style={styles.nameRow}>
              {stat.bar && stat.barColor && <ColouredDot size={8} color={stat.barColor} />}
              <Text style={styles.name}>{stat.name}</Text>
            </View>
            {Boolean(stat.description) && <Text style={styles.text}>{stat.description}</Text>}
            {showsInstructions && stat.instruction && (
              <Text style={[styles.text, styles.instruction]}>{stat.instruction}</Text>
            )}
            {stat.type === 'enum' && Boolean(stat.enumValues?.length) && (
              <View style={styles.values}>
                {stat.enumValues!.map(value => (
                  <Text key={value} style={styles.value}>
                    {value}
                  </Text>
                ))}
              </View>
            )}
          </View>
          <View style={styles.right}>
            <Text style={styles.type}>{stat.type}</Text>
            {renderType?.(stat)}
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  table: { overflow: 'hidden', borderRadius: 8, borderWidth: 1, borderColor: palette.whiteAlpha[10] },
  row: { flexDirection: 'row', gap: 10, padding: 10 },
  shaded: { backgroundColor: palette.whiteAlpha[4] },
  head: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Bold' },
  left: { flex: 1, gap: 3 },
  right: { width: 80, alignItems: 'center', gap: 2, textAlign: 'center' },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Bold' },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  instruction: { fontStyle: 'italic', color: palette.whiteAlpha[70] },
  type: { ...TEXT_SIZES[13], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 2 },
  value: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[10],
    color: palette.whiteAlpha[90],
  },
});
