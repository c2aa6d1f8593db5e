/*
 * Shows the filters in force as rows of chips above a list, one row for the date range and one for
 * each section with a selection. Pressing a chip hands the parent a new filter object without that
 * filter. Nothing is stored here, so the bar changes when the parent passes the new filters back.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FilterChip } from '@/components/kit/FilterChip';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { dateRangeLabel, hasDateRange } from '@/helpers/text/dates';
import {
  type FilterSection,
  type HistoryFilters,
  selectedFilterOptions,
  toggleFilterOption,
} from './creditHistoryFilters';

interface Props<Filters> {
  filters: Filters;
  /**
   * Their order sets the order of the rows, below the date range.
   */
  sections: readonly FilterSection[];
  onChange: (filters: Filters) => void;
}

export function ActiveFilterBar<Filters extends HistoryFilters>({ filters, sections, onChange }: Props<Filters>) {
  const { t } = useTranslation();
  // The text is also the React key, so labels within one row have to differ.
  const chip = (text: string, onPress: () => void) => <FilterChip key={text} text={text} onPress={onPress} />;
  // Clears both ends of the range at once and keeps the other filters, as the range has a single
  // chip.
  const withoutDays = { ...filters, dateRange: { startDate: null, endDate: null } };
  const days = hasDateRange(filters.dateRange) && [
    chip(dateRangeLabel(filters.dateRange, t), () => onChange(withoutDays)),
  ];
  // Chips follow the order of the section's choices, not the order of selection. A chip exists
  // only for a selected option, so toggling it takes the option off. With no dates, two statuses
  // and no purpose, one row with two chips is left.
  const rows = [
    { title: 'transaction.dateRange', chips: days || [] },
    ...sections.map(section => ({
      title: section.title,
      chips: section.choices
        .filter(({ key }) => selectedFilterOptions(filters, section).includes(key))
        .map(({ key, title }) => chip(t(title), () => onChange(toggleFilterOption(filters, section, key)))),
    })),
  ].filter(({ chips }) => chips.length);
  // Without this the padding of the bar would leave an empty strip above the list.
  if (!rows.length) return null;
  return (
    <View style={styles.bar}>
      {rows.map(({ title, chips }) => (
        <View key={title} style={styles.row}>
          <Text style={styles.title}>{t(title)}:</Text>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
            {chips}
          </ScrollView>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
  chips: { alignItems: 'center', gap: 8 },
});
