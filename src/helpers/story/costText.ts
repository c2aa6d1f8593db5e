import { SITE } from '@/config/platform';

/** "~2.4 Dova/Diriv": either credit pays for it. */
export const costText = (...credits: (number | string)[]) =>
  `~${credits.join('–')} ${SITE.currency.free}/${SITE.currency.paid}`;
