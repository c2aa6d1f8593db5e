/*
 * Puts a user and the device's own terms flag into the real Redux store, then asks the notice
 * selectors what is due. The rows share that store, but each one overwrites both values first, so
 * none depends on the row before it. The 'welcome' row also needs SITE.importFromSister to be on
 * in the test configuration.
 */
import { TERMS_VERSION } from '@/constants/account';
import { setCurrentUser } from '@/redux/authSlice';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { areTermsPending, isImportNoticePending, isSisterAccountQuestionDue } from './oneTimeNotices';

/**
 * The server's record alone is not enough: while the device flag is false, areTermsPending stays
 * true.
 */
const agreed = { termsAcceptance: { version: TERMS_VERSION } };
const claimed = { claimedFrom: 'partner' };

test.each<[string, Partial<UserProfile> | null, boolean, string]>([
  ['a signed-out visitor', null, false, ''],
  ['a guest with an imported profile', { isAnonymous: true, ...claimed }, false, 'claim'],
  ['a user who accepted the terms only on another device', agreed, false, 'terms'],
  ['a user who accepted only outdated terms', { termsAcceptance: { version: '2020-01-01' } }, true, 'terms'],
  ['a user whose acceptance of the terms isn’t on the server yet', { sisterWelcomeSeenAt: '2026' }, true, ''],
  ['a user whose profile was imported', { ...agreed, ...claimed }, true, 'claim'],
  [
    'a user who has already seen the import notice',
    { ...agreed, ...claimed, claimNoticeSeenAt: '2026' },
    true,
    'welcome',
  ],
  ['a user who was already asked about a sister account', { ...agreed, sisterWelcomeSeenAt: '2026' }, true, ''],
])('shows at most one notice at a time to %s', (_, user, hasAgreed, due) => {
  store.dispatch(setCurrentUser(user && ({ _id: 'a', uid: 'a', username: 'a', ...user } as UserProfile)));
  store.dispatch(setAgreedTerms(hasAgreed));
  const state = store.getState();
  // isImportNoticePending knows nothing of the terms, so their precedence is applied here. The
  // sister question checks both earlier notices itself.
  const shown = [
    areTermsPending(state) && 'terms',
    !areTermsPending(state) && isImportNoticePending(state) && 'claim',
    isSisterAccountQuestionDue(state) && 'welcome',
  ];
  // Two notices due at once would join to 'terms,claim' and match no row.
  expect(shown.filter(Boolean).join()).toBe(due);
});
