/**
 * Lists the choices for the referral and redemption screens, together with their default filters
 * and date formats.
 */
export const REFERRAL_BENEFIT_KEYS = ['benefitReferee', 'benefitReferrer50Arcane', 'benefitReferrer'] as const;

export const REFERRAL_COMMUNITIES = [
  'roleplay',
  'RoleplayPartnerSearch',
  'interactivefiction',
  'WritingPrompts',
] as const;

export const REFERRAL_SORT_BY_OPTIONS = ['createdAt', 'earnings'] as const;
export const REFERRAL_ORDER_OPTIONS = ['desc', 'asc'] as const;
export const REFERRAL_STATUS_OPTIONS = ['all', 'active', 'inactive'] as const;

/**
 * The types come from the option arrays, so removing an option that is still a default fails to
 * compile.
 */
type ReferralFilters = {
  status: (typeof REFERRAL_STATUS_OPTIONS)[number];
  sortBy: (typeof REFERRAL_SORT_BY_OPTIONS)[number];
  order: (typeof REFERRAL_ORDER_OPTIONS)[number];
};
export const REFERRAL_DEFAULT_FILTERS: Readonly<ReferralFilters> = {
  status: 'all',
  sortBy: 'createdAt',
  order: 'desc',
};

/**
 * Uses the 12-hour clock, such as 2:07 PM.
 */
export const REDEMPTION_DATE_FORMAT = 'DD-MM-YYYY h:mm A';
export const REDEMPTION_LIST_DATE_FORMAT = 'DD MMM YYYY';
