/*
 * Shows a storyline's token figures in an accordion and draws the table rows itself. `tokenRows`
 * supplies rows that always count, a total for them, and rows that count only sometimes; `Row`
 * translates and formats each one.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CustomAccordion } from '@/components/detail/CustomAccordion';
import { palette } from '@/constants/palette';
import { formatCompactNumber } from '@/helpers/text/format';
import { type TokenRow, tokenRows } from '@/services/storyline/tokenRows';
import type { Storyline } from '@/types/storyline';
import { modeLabel } from './badgeInfo';

/** How much of the storyteller's memory the storyline takes. */
export function TokenInfo({ storyline }: { storyline: Storyline }) {
  const { t } = useTranslation();
  const rows = tokenRows(storyline);
  // No result hides the whole accordion, while an empty list hides only its own part: the total
  // needs at least one constant row, and the dividing line at least one occasional row.
  if (!rows) return null;
  const { always, total, sometimes } = rows;
  // The constant rows are keyed by label, so their labels must differ from one another. The
  // occasional rows are keyed by position, which allows the same label to occur twice with
  // different values.
  return (
    <CustomAccordion title={t('storylines.tokenInfo')}>
      <View style={styles.table}>
        {always.map(row => (
          <Row key={row.label} row={row} />
        ))}
        {always.length > 0 && (
          <View style={[styles.row, styles.total]}>
            <Text style={[styles.label, styles.bold]}>{t('storylines.estimatedTotal')}</Text>
            <Text style={[styles.tokens, styles.bold]}>{formatCompactNumber(total)}</Text>
          </View>
        )}
        {sometimes.length > 0 && <View style={styles.line} />}
        {sometimes.map((row, i) => (
          <Row key={i} row={row} />
        ))}
      </View>
    </CustomAccordion>
  );
}

/**
 * `values` fills the placeholders of the translated label, and a mode, if there is one, follows in
 * brackets. The label takes the spare width, so long text wraps and the numbers stay aligned on
 * the right.
 */
function Row({ row: { label, values, mode, tokens } }: { row: TokenRow }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>
        {t(label, values)}
        {mode ? ` (${t(modeLabel(mode))})` : ''}
      </Text>
      <Text style={styles.tokens}>{formatCompactNumber(tokens)}</Text>
    </View>
  );
}

/**
 * `bold` and `total` are overlays: they must come last in a style array, because later entries
 * win. Placed before `label`, `bold` would lose its colour and font.
 */
const styles = StyleSheet.create({
  table: { gap: 8, paddingHorizontal: 12, paddingBottom: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1, color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular', fontSize: 13.5 },
  tokens: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 13.5 },
  bold: { color: palette.white, fontFamily: 'Roboto-Bold' },
  total: { paddingTop: 8, borderTopWidth: 1, borderTopColor: palette.whiteAlpha[20] },
  line: { height: 1, marginVertical: 4, backgroundColor: palette.whiteAlpha[10] },
});
