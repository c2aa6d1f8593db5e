/*
 * Defines the history of credit reservations: where the rows come from, which filters are offered,
 * and how a row is drawn. Loading and filter state are left to CreditHistory.
 */
import {
  purposeTypesForGroups,
  RESERVATION_DEFAULT_FILTERS,
  RESERVATION_PURPOSE_GROUP_MAP,
  RESERVATION_PURPOSE_GROUPS,
  RESERVATION_STATUSES,
} from '@/constants/ledger';
import type { Reservation } from '@/types/wallet';
import { CreditHistory } from './CreditHistory';
import { createFilterOptions, type FilterSection } from './creditHistoryFilters';
import { ReservationItem } from './ReservationItem';

/**
 * Each key is the name of the filter field that paramsOf reads below, so renaming one means
 * renaming both. The second section offers group slugs rather than single purpose types.
 */
const SECTIONS: readonly FilterSection[] = [
  {
    key: 'statuses',
    title: 'reservation.filterStatus',
    choices: createFilterOptions('reservation.status', RESERVATION_STATUSES),
  },
  {
    key: 'purposeGroups',
    title: 'transaction.purposeLabel',
    choices: createFilterOptions(
      'transaction.purposeGroups',
      RESERVATION_PURPOSE_GROUPS.map(({ slug }) => slug),
    ),
  },
];

/**
 * The chosen groups are translated into their purpose types before the request, so the query
 * carries types and no group slugs.
 */
export const CreditReservationsScreen = () => (
  <CreditHistory
    path="userReservations"
    member="reservations"
    defaultFilters={RESERVATION_DEFAULT_FILTERS}
    sections={SECTIONS}
    paramsOf={({ statuses, purposeGroups }) => ({
      statuses,
      types: purposeTypesForGroups(purposeGroups, RESERVATION_PURPOSE_GROUP_MAP),
    })}
    emptyText="reservation.empty"
    renderRow={(row: Reservation) => <ReservationItem reservation={row} />}
  />
);
