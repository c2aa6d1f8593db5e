/*
 * Lets users enter the referral code of another user, shows their referral status and the friends
 * they have brought, and records where a visitor came from. A code links two users through
 * _refereeId, which the status, the count of friends and the first-day rule all read. The reward
 * and the notification follow only after that link has been saved.
 */
import type { ReferralAnswers } from '@/types/answers/referral';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList } from '../../kit/lists';
import { number, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { payInvitedUserBonus } from '../earning/commissions';
import { listInvitedUsers } from '../earning/friends';
import { notifyOfUserAction } from '../notifications/notify';
import { createBlockedUserFilter } from '../users/blocks';
import type { User } from '../users/types';

const DAY_MS = 24 * 3600_000;

/** Reads a tracking id from a URL, up to 500 characters: longer than any id that advertisers add. */
const mark = textUpTo(500);
const clickIds = {
  gclid: optional(mark),
  fbclid: optional(mark),
  rdt_cid: optional(mark),
  twclid: optional(mark),
  ttclid: optional(mark),
};

/**
 * A user can add a code only once and within 24 hours of creating the account. A missing or
 * unreadable createdAt gives NaN, which makes the comparison false, so the code is refused.
 */
const canAddReferral = ({ _refereeId, createdAt }: User) =>
  !_refereeId && Date.now() - Date.parse(createdAt!) <= DAY_MS;

export const referral = defineApiArea<ReferralAnswers>(({ get, post }) => {
  get('users/referral/status', ({ user, store }) => {
    const referee = store.users.get(user._refereeId);
    // The filter for blocked users hides only the details of the referee. hasReferee stays true,
    // in keeping with canAddReferral, which is false as soon as a referee is set.
    const isShown = referee && createBlockedUserFilter({ store, user })({ _userId: referee._id });
    return {
      referralCode: user.referral?.referralCode,
      hasReferee: Boolean(referee),
      referee: isShown ? { username: referee.username, refereeCode: referee.referral?.referralCode } : undefined,
      canAddReferral: canAddReferral(user),
      totalReferred: store.users.count({ _refereeId: user._id }),
    };
  });

  post('users/referral', { body: { referralCode: shortText } }, ({ body, user, ...call }) => {
    const { store } = call;
    // Codes are compared in upper case, so " ab12 " finds "AB12". This needs the stored codes to
    // be in upper case.
    const code = body.referralCode.trim().toUpperCase();
    const referee = store.users.one({ 'referral.referralCode': code });
    if (!referee) throw badRequest('This referral code does not exist.');
    if (referee._id === user._id) throw badRequest('You can’t use your own referral code.');
    if (!canAddReferral(user)) throw badRequest('You can only add a referral code on your first day.');
    // Saved before the bonus is paid, because that function gets just the user's id and can learn
    // of the referee only from the store.
    store.users.change(user._id, { _refereeId: referee._id });
    // Guests get the reward when they register.
    if (!user.isAnonymous) payInvitedUserBonus(store, user._id);
    notifyOfUserAction(call, user, referee._id, { category: 'referral', link: '/referral/list' });
  });

  get(
    'users/referral/list',
    {
      query: {
        page: optional(number),
        limit: optional(number),
        sortBy: optional(oneOf('createdAt', 'earnings')),
        order: optional(oneOf('desc', 'asc')),
        status: optional(oneOf('all', 'active', 'inactive')),
      },
    },
    async ({ query: { page, limit, sortBy, order, status = 'all' }, user, store }) => {
      // A missing order means descending, so the newest friends or the highest earnings come
      // first.
      const sign = order === 'asc' ? 1 : -1;
      // When sorting by earnings, equal amounts give 0 and the date of joining decides. For other
      // requests the first term is 0 at once. Filtering and sorting come before paging, so that
      // totalPages counts only the friends that match.
      const friends = (await listInvitedUsers(store, user))
        .filter(({ isActive }) => status === 'all' || isActive === (status === 'active'))
        .sort(
          (a, b) =>
            sign * (sortBy === 'earnings' ? a.monthlyEarnings - b.monthlyEarnings : 0) ||
            sign * a.joinedAt.localeCompare(b.joinedAt),
        );
      const { data, totalPages } = getPageOfList(friends, { page, limit });
      return { referrals: data, pagination: { totalPages } };
    },
  );

  post(
    'users/utm',
    {
      body: {
        utm_source: optional(mark),
        utm_medium: optional(mark),
        utm_campaign: optional(mark),
        utm_term: optional(mark),
        utm_content: optional(mark),
        ...clickIds,
      },
    },
    ({ body, user, store }) => {
      // Only the first report is kept. Even one without parameters is stored as an object, which
      // is truthy and so blocks later reports.
      if (user.utm) return { success: true, alreadyExists: true };
      // Shortens "utm_source" to "source", while click ids such as "gclid" keep their names.
      const utm = Object.fromEntries(Object.entries(body).map(([name, value]) => [name.replace(/^utm_/, ''), value]));
      store.users.change(user._id, { utm });
      return { success: true, alreadyExists: false };
    },
  );

  /** The application reports visits here and needs a response, but they are not evaluated. */
  post('auth/track-referral', { access: 'public', body: { referralCode: shortText } }, () => null);
  post('auth/track-utm', { access: 'public' }, () => null);
});
