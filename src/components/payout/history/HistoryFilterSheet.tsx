/*
 * Lets the user choose which earnings entries the history shows, in which order and from which
 * period. FilterSheet hands the render function a set of filters and a setter, and each control
 * passes back a complete new set instead of changing the old one. Two controls depend on others:
 * the status appears only with the type "status", and the date fields only with the period
 * "custom".
 */
import { useTranslation } from 'react-i18next';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { Field } from '@/components/kit/form/Field';
import { FilterSheet } from '@/components/kit/form/FilterSheet';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { DateRangeFields } from '@/components/wallet/history/DateRangeFields';
import { SORT_MODAL_PERIOD_OPTIONS } from '@/constants/statistics';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import {
  changeEarningsEntryType,
  changeEarningsPeriod,
  EARNINGS_ENTRY_TYPES,
  type EarningsHistoryFilters,
  PAYOUT_STATUSES,
} from './earningsHistoryFilters';

interface Props {
  filters: EarningsHistoryFilters;
  /**
   * Receives the complete set of filters, not only the changed fields.
   */
  onApply: (filters: EarningsHistoryFilters) => void;
  onClose: () => void;
}

/**
 * Built once when the module loads, which works because it holds translation keys and not
 * translated texts. The period "month" gets the key sortModal.contentFromOptions.month.
 */
const PERIODS = SORT_MODAL_PERIOD_OPTIONS.map(value => ({
  value,
  translationKey: `sortModal.contentFromOptions.${value}`,
}));

export function HistoryFilterSheet({ filters, onApply, onClose }: Props) {
  const { t } = useTranslation();
  // The type, status and period titles serve twice: in capitals above the field and unchanged as
  // the label of its dropdown. They are read during rendering so that they follow the current
  // language.
  const titles = {
    type: t('sortModal.type'),
    status: t('sortModal.status'),
    order: t('sortModal.sortOrder'),
    period: t('sortModal.contentFrom'),
  };
  // Type and period go through the change functions, which also clear the status or the dates that
  // the new choice does not use. Without them a hidden control could keep an old value. The
  // status, the order and the dates have no dependent fields, so a plain copy is enough.
  return (
    <FilterSheet
      title={t('sortModal.title')}
      filters={filters}
      confirmText={t('sortModal.applyFilters')}
      onApply={onApply}
      onClose={onClose}
    >
      {(wanted, setWanted) => (
        <>
          <Field title={toLocalUpperCase(titles.type)}>
            <DropdownButton
              label={titles.type}
              options={EARNINGS_ENTRY_TYPES}
              value={wanted.type}
              onSelect={type => setWanted(changeEarningsEntryType(wanted, type))}
            />
          </Field>
          {wanted.type === 'status' && (
            <Field title={toLocalUpperCase(titles.status)}>
              <DropdownButton
                label={titles.status}
                options={PAYOUT_STATUSES}
                value={wanted.status}
                onSelect={status => setWanted({ ...wanted, status })}
              />
            </Field>
          )}
          <SingleChoiceButtons
            inLine
            title={toLocalUpperCase(titles.order)}
            value={wanted.sortOrder}
            options={[
              { key: 'desc', title: t('sortModal.sortOptions.desc') },
              { key: 'asc', title: t('sortModal.sortOptions.asc') },
            ]}
            onChange={sortOrder => setWanted({ ...wanted, sortOrder })}
          />
          <Field title={toLocalUpperCase(titles.period)}>
            <DropdownButton
              label={titles.period}
              options={PERIODS}
              value={wanted.period}
              onSelect={period => setWanted(changeEarningsPeriod(wanted, period))}
            />
          </Field>
          {wanted.period === 'custom' && (
            <DateRangeFields value={wanted.dateRange} onChange={dateRange => setWanted({ ...wanted, dateRange })} />
          )}
        </>
      )}
    </FilterSheet>
  );
}
