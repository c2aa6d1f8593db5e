/*
 * Lets the user edit a draft of the branch query in a modal and hands it over as a whole on
 * confirmation. Each choice is merged into the draft, so nothing reaches the list until `onApply`,
 * and closing the sheet drops the changes. A custom period also shows two day buttons that share a
 * single day picker.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { DayPicker } from '@/components/kit/form/DayPicker';
import { Field } from '@/components/kit/form/Field';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { i18n } from '@/config/i18n';
import { setStartOrEndOfDateRange } from '@/helpers/text/dates';
import { BRANCH_DATE_PERIODS, BRANCH_SORT_DIRECTIONS, BRANCH_SORT_FIELDS, type BranchQuery } from './branchQuery';

interface Props {
  query: BranchQuery;
  onApply: (query: BranchQuery) => void;
  onClose: () => void;
}

/**
 * Last part of the translation key for each value a query can take. `optionsOf` accepts only keys
 * found here, so a new sort field, direction or period needs a text before it compiles.
 */
const TEXTS = {
  createdAt: 'createdAt',
  name: 'name',
  asc: 'ascending',
  desc: 'descending',
  all: 'allTime',
  today: 'today',
  week: 'thisWeek',
  month: 'thisMonth',
  year: 'thisYear',
  custom: 'custom',
} as const;

export function BranchSortSheet({ query, onApply, onClose }: Props) {
  const { t } = useTranslation();
  // The prop gives the initial value alone: a later change of `query` would not reach a sheet that
  // is already open.
  const [wanted, setWanted] = useState(query);
  // Which end of the range the day picker is open for, or null while it is closed.
  const [picking, setPicking] = useState<'startDate' | 'endDate' | null>(null);
  const text = (key: string) => t(`chatSettings.history.${key}`);
  // Keeps the literal type of the keys, so that `onChange` hands back a value the query accepts.
  // For example ["asc", "desc"] becomes two options titled with the texts `ascending` and
  // `descending`.
  const optionsOf = <Key extends keyof typeof TEXTS>(keys: readonly Key[]) =>
    keys.map(key => ({ key, title: text(TEXTS[key]) }));
  const change = (changes: Partial<BranchQuery>) => setWanted(now => ({ ...now, ...changes }));

  // Pressing the button of the open end closes the picker; pressing the other one switches to it.
  // The picker is keyed by the end, so a switch mounts a new one rather than carrying state over
  // from the first.
  const day = (end: 'startDate' | 'endDate', name: string) => (
    <PillButton
      quiet
      height={44}
      label={`${text(name)} ${wanted[end].toLocaleDateString(i18n.language, { dateStyle: 'medium' })}`}
      onPress={() => setPicking(picking === end ? null : end)}
      style={styles.day}
    />
  );
  return (
    <ReusableModal
      visible
      autoHeight
      title={text('sortAndFilter')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={text('applyFilters')}
      onConfirm={() => onApply(wanted)}
    >
      <View style={styles.body}>
        <SingleChoiceButtons
          inLine
          title={text('sortBy')}
          options={optionsOf(BRANCH_SORT_FIELDS)}
          value={wanted.sortBy}
          onChange={sortBy => change({ sortBy })}
        />
        <SingleChoiceButtons
          inLine
          title={text('sortOrder')}
          options={optionsOf(BRANCH_SORT_DIRECTIONS)}
          value={wanted.sortOrder}
          onChange={sortOrder => change({ sortOrder })}
        />
        <SingleChoiceButtons
          title={text('timePeriod')}
          options={optionsOf(BRANCH_DATE_PERIODS)}
          value={wanted.period}
          onChange={period => change({ period })}
        />
        {wanted.period === 'custom' && (
          <Field title={text('dateRange')}>
            <View style={styles.days}>
              {day('startDate', 'fromDate')}
              {day('endDate', 'toDate')}
            </View>
            {picking && (
              <DayPicker
                key={picking}
                label={text(picking === 'startDate' ? 'fromDate' : 'toDate')}
                value={wanted[picking]}
                max={new Date()}
                onChange={date => {
                  // Works from the latest draft, so sort choices made before are kept along with
                  // the new day.
                  setWanted(now => setStartOrEndOfDateRange(now, picking, date));
                  // One choice is enough: the picker closes and the button shows the new date.
                  setPicking(null);
                }}
              />
            )}
          </Field>
        )}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20, padding: 20 },
  days: { flexDirection: 'row', gap: 10 },
  day: { flex: 1 },
});
