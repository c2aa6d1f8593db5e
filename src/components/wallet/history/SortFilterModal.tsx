import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ManyChoices } from '@/components/kit/form/Choices';
import { Press } from '@/components/kit/Press';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { DateRangeFields } from './DateRangeFields';
import { chosenOf, type FilterSection, type HistoryFilters, toggled } from './filters';

interface Props<Filters> {
  filters: Filters;
  defaultFilters: Filters;
  sections: readonly FilterSection[];
  onApply: (filters: Filters) => void;
  onClose: () => void;
}

/** What a history is narrowed to. Nothing changes before it is applied. */
export function SortFilterModal<Filters extends HistoryFilters>({
  filters,
  defaultFilters,
  sections,
  onApply,
  onClose,
}: Props<Filters>) {
  const { t } = useTranslation();
  const [wanted, setWanted] = useState(filters);
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('transaction.filter.title')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t('common.apply')}
      onConfirm={() => {
        onApply(wanted);
        onClose();
      }}
      maxWidth={560}
    >
      <View style={styles.body}>
        <Press onPress={() => setWanted(defaultFilters)} style={styles.clear}>
          <Ionicons aria-hidden name="refresh" size={16} color={palette.blue[100]} />
          <Text style={styles.clearText}>{t('referral.clearAllFilter')}</Text>
        </Press>
        <DateRangeFields value={wanted.dateRange} onChange={dateRange => setWanted({ ...wanted, dateRange })} />
        {sections.map(section => (
          <ManyChoices
            key={section.key}
            title={t(section.title)}
            options={section.choices.map(({ key, title }) => ({ key, title: t(title) }))}
            values={chosenOf(wanted, section)}
            onToggle={choice => setWanted(toggled(wanted, section, choice))}
          />
        ))}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20, paddingHorizontal: 20, paddingBottom: 20 },
  clear: {
    minHeight: 44,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: -16,
  },
  clearText: { color: palette.blue[100], fontSize: 14, textDecorationLine: 'underline' },
});
