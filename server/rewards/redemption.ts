import type { RedemptionAnswers } from '@/types/answers/earn';
import { createAllowance } from '../../kit/allowance';
import { answer, area } from '../../kit/area';
import { lineOfAsker } from '../../kit/asker';
import { ApiError } from '../../kit/errors';
import { pageOf } from '../../kit/lists';
import { createNarrows } from '../../kit/narrows';
import { line, maybe, number } from '../../kit/shape';
import { giftEvent } from '../../world/giftEvent';
import type { User } from '../users/types';
import { giftsOf, previewOf, redeem } from './giftCards';

const MINUTE = 60_000;

/** Gift codes, and the event whose guests receive them. */
export const redemption = area<RedemptionAnswers>(({ get, post }) => {
  // Right codes count too: otherwise whoever has used up their tries could go on until one is right.
  const mayTry = createAllowance(20, 10 * MINUTE);
  const isBeginning = createAllowance(3, 10 * MINUTE);
  const mayTryAtOnce = createAllowance(20, 10 * MINUTE);
  const narrows = createNarrows({ every: 3000, longest: 30_000 });
  /**
   * Anybody can be a thousand guests: where many codes were tried, the next ones are tried one after the other, but for
   * somebody's first.
   */
  const slowly = async (user: User | null) => {
    const mayAsk = !user || mayTry(user._id);
    const isFree = () => (user && isBeginning(user._id)) || mayTryAtOnce(lineOfAsker());
    if (mayAsk && (isFree() || (await narrows(lineOfAsker())))) return;
    throw new ApiError(429, 'These were many codes. Please try again in a few minutes.');
  };

  get('gifts/active-event', () => ({ data: giftEvent() }));

  get('gifts/preview', { access: 'anyone', query: { code: line } }, async ({ query, user, store }) => {
    await slowly(user);
    return previewOf(store, query.code);
  });

  post('gifts/pick', { body: { redeemCode: line } }, async ({ body, user, store }) => {
    await slowly(user);
    const allocation = store.together(() => redeem(store, user, body.redeemCode));
    return answer({ status: 'success', data: { allocation } });
  });

  get('auth/gifts', { query: { page: maybe(number), pageSize: maybe(number) } }, ({ query, user, store }) => {
    const { data, totalPages } = pageOf(giftsOf(store, user), { page: query.page, limit: query.pageSize });
    return { data, totalPages };
  });
});
