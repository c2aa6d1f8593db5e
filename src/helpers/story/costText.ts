import { SITE } from '@/config/platform';

/** For example "~2.4 Dova/Diriv": the user can pay with either currency. */
export const formatCreditCost = (...credits: (number | string)[]) =>
  `~${credits.join('–')} ${SITE.currency.free}/${SITE.currency.paid}`;
