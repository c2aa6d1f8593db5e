/*
 * Serves the routes for gift codes: the current event, the preview of a code, its redemption and
 * the list of redeemed cards. Preview and redemption share one limiter, so tries on either route
 * use up the same allowance.
 */
import type { RedemptionAnswers } from '@/types/answers/earn';
import { createCompleteResponseBody, defineApiArea } from '../../kit/area';
import { ApiError } from '../../kit/errors';
import { getPageOfList } from '../../kit/lists';
import { RateLimiter } from '../../kit/rateLimiter';
import { clientId } from '../../kit/requestContext';
import { number, optional, shortText } from '../../kit/shape';
import { giftEvent } from '../../world/giftEvent';
import type { User } from '../users/types';
import { findRedeemedGiftCards, getGiftCardPreview, redeem } from './giftCards';

const MINUTE = 60_000;

export const redemption = defineApiArea<RedemptionAnswers>(({ get, post }) => {
  const tries = new RateLimiter(20, 10 * MINUTE);
  /** Correct codes count too, otherwise guessing could continue after the limit is reached. */
  const countTry = ({ user, deviceId }: { user: User | null; deviceId: string | null }) => {
    // Counts by user id if there is a user, then by device id, and by client id only if both are
    // missing. Changing the device therefore doesn't give a user new tries.
    if (!tries.take(user?._id ?? deviceId ?? clientId()))
      throw new ApiError(429, 'You have entered too many codes. Please try again in a few minutes.');
  };

  get('gifts/active-event', () => ({ data: giftEvent() }));

  get('gifts/preview', { access: 'anyone', query: { code: shortText } }, ({ query, ...call }) => {
    countTry(call);
    return getGiftCardPreview(call.store, query.code);
  });

  post('gifts/pick', { body: { redeemCode: shortText } }, ({ body, ...call }) => {
    // Must come before redeem, otherwise a wrong code that makes it throw would not be counted.
    countTry(call);
    return createCompleteResponseBody({
      status: 'success',
      data: { allocation: redeem(call.store, call.user, body.redeemCode) },
    });
  });

  get('auth/gifts', { query: { page: optional(number), pageSize: optional(number) } }, ({ query, user, store }) => {
    const { data, totalPages } = getPageOfList(findRedeemedGiftCards(store, user), {
      page: query.page,
      limit: query.pageSize,
    });
    return { data, totalPages };
  });
});
