/*
 * Offers the sorting, order and status choices of the friend list inside a generic filter sheet.
 * The sheet supplies the working copy and its setter to the render function, while this component
 * adds the options, their titles and the defaults to return to.
 */
import { useTranslation } from 'react-i18next';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { FilterSheet } from '@/components/kit/form/FilterSheet';
import {
  REFERRAL_DEFAULT_FILTERS,
  REFERRAL_ORDER_OPTIONS,
  REFERRAL_SORT_BY_OPTIONS,
  REFERRAL_STATUS_OPTIONS,
} from '@/constants/referral';

/**
 * Derived from the defaults, which keeps the sheet's cleared state and the applied filters in one
 * shape.
 */
export type ReferralFilters = typeof REFERRAL_DEFAULT_FILTERS;

interface Props {
  filters: ReferralFilters;
  onApply: (filters: ReferralFilters) => void;
  onClose: () => void;
}

/**
 * Has to cover each sort option, since titles are looked up here by option key. Order titles need
 * no table: their translation key is built from the option itself.
 */
const SORTS = { createdAt: 'referral.dateJoined', earnings: 'referral.totalEarnings' } as const;
const STATUSES = { all: 'referral.statusAll', active: 'referral.active', inactive: 'referral.inactive' } as const;

export function ReferralFilterSheet({ filters, onApply, onClose }: Props) {
  const { t } = useTranslation();
  // Each change passes a complete copy with one field replaced; dropping the spread would lose the
  // other choices.
  return (
    <FilterSheet
      title={t('referral.sortAndFilter')}
      filters={filters}
      cleared={REFERRAL_DEFAULT_FILTERS}
      onApply={onApply}
      onClose={onClose}
    >
      {(wanted, setWanted) => (
        <>
          <SingleChoiceButtons
            inLine
            title={t('sortModal.sortBy')}
            options={REFERRAL_SORT_BY_OPTIONS.map(key => ({ key, title: t(SORTS[key]) }))}
            value={wanted.sortBy}
            onChange={sortBy => setWanted({ ...wanted, sortBy })}
          />
          <SingleChoiceButtons
            inLine
            title={t('sortModal.sortOrder')}
            options={REFERRAL_ORDER_OPTIONS.map(key => ({ key, title: t(`sortModal.sortOptions.${key}`) }))}
            value={wanted.order}
            onChange={order => setWanted({ ...wanted, order })}
          />
          <SingleChoiceButtons
            inLine
            title={t('referral.status')}
            options={REFERRAL_STATUS_OPTIONS.map(key => ({ key, title: t(STATUSES[key]) }))}
            value={wanted.status}
            onChange={status => setWanted({ ...wanted, status })}
          />
        </>
      )}
    </FilterSheet>
  );
}
