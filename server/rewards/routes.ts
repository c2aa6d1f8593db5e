/*
 * Defines the API routes through which users earn credits with partner offers, surveys, rewarded
 * ads and the weekly assistant claim. The handlers stay thin: they take the store and user from
 * the call, let the neighbouring modules find or change the data, and add links where the user has
 * to go on to a partner page. Those links share a base address that is created per request from
 * the whole call, not only from the user.
 */
import type { EarnAnswers } from '@/types/answers/earn';
import { defineApiArea } from '../../kit/area';
import { flag, optional } from '../../kit/shape';
import { requireAccount } from '../users/requireAccount';
import { getAdWatchStatus, rewardWatchedAd, startRewardedAd } from './ads';
import { ASSISTANT_REWARD_CREDITS, getWeekKey } from './assistant';
import { listAvailableOffers, listAvailableSurveys, listOfferProgress } from './offers';
import { createPartnerPageUrl } from './passes';
import { findRewardTask } from './tasks';

export const rewards = defineApiArea<EarnAnswers>(({ get, post }) => {
  get('torox/offers', { query: { countOnly: optional(flag) } }, ({ query, ...call }) => {
    const { user, store } = call;
    // The count is answered before the account check, so callers who would fail `requireAccount`
    // can still learn how many offers there are.
    const offers = listAvailableOffers(store, user);
    if (query.countOnly) return { count: offers.length };
    requireAccount(user);
    const pages = createPartnerPageUrl(call);
    return { offers: offers.map(offer => ({ ...offer, link: `${pages}/offers/${offer.offerID}` })) };
  });

  get('torox/progress', call => {
    requireAccount(call.user);
    const pages = createPartnerPageUrl(call);
    return {
      progress: listOfferProgress(call.store, call.user).map(one => ({
        ...one,
        link: `${pages}/offers/${one.offerID}`,
      })),
    };
  });

  get('torox/support', call => {
    requireAccount(call.user);
    return { url: `${createPartnerPageUrl(call)}/activity` };
  });

  get('cpx/surveys', call => {
    const { user, store } = call;
    const surveys = listAvailableSurveys(store, user);
    const available = surveys.length;
    // Anonymous users get an empty list but the real number in `available`, and no partner page
    // address is created for them.
    if (user.isAnonymous) return { surveys: [], available };
    const pages = createPartnerPageUrl(call);
    return { surveys: surveys.map(one => ({ ...one, href: `${pages}/surveys/${one.id}` })), available };
  });

  get('admob/status', ({ store, user }) => getAdWatchStatus(store, user));
  post('admob/ads', ({ store, user }) => startRewardedAd(store, user));
  post('admob/ads/:adId/seen', ({ params, user, ...services }) => rewardWatchedAd(services, user, params.adId));

  // A task record of any state counts as claimed, even one that is still pending. The record is
  // looked up by the current week key, so a new key makes the reward claimable again.
  get('renvi/claim-status', ({ store, user }) => ({
    claimed: Boolean(findRewardTask(store, { _userId: user._id, kind: 'assistant', about: getWeekKey() })),
    rewardMana: ASSISTANT_REWARD_CREDITS,
  }));
  post('ai-framework-handoff', call => ({ redirectUrl: `${createPartnerPageUrl(call)}/assistant` }));
});
