import { TERMS_VERSION } from '@/constants/account';
import { setCurrentUser } from '@/redux/authSlice';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { areTermsPending, isImportNoticePending, isSisterAccountQuestionDue } from './oneTimeNotices';

const agreed = { termsAcceptance: { version: TERMS_VERSION } };
const claimed = { claimedFrom: 'partner' };

test.each<[string, Partial<UserProfile> | null, boolean, string]>([
  ['a visitor', null, false, ''],
  ['a guest', { isAnonymous: true, ...claimed }, false, 'claim'],
  ['somebody who has not agreed here', agreed, false, 'terms'],
  ['somebody who agreed to older terms', { termsAcceptance: { version: '2020-01-01' } }, true, 'terms'],
  ['somebody whose agreement the server has yet to hear of', { sisterWelcomeSeenAt: '2026' }, true, ''],
  ['somebody whose profile was claimed', { ...agreed, ...claimed }, true, 'claim'],
  ['the same, once they know', { ...agreed, ...claimed, claimNoticeSeenAt: '2026' }, true, 'welcome'],
  ['somebody who was welcomed', { ...agreed, sisterWelcomeSeenAt: '2026' }, true, ''],
])('%s is shown one notice at a time', (_, user, hasAgreed, due) => {
  store.dispatch(setCurrentUser(user && ({ _id: 'a', uid: 'a', username: 'a', ...user } as UserProfile)));
  store.dispatch(setAgreedTerms(hasAgreed));
  const state = store.getState();
  const shown = [
    areTermsPending(state) && 'terms',
    !areTermsPending(state) && isImportNoticePending(state) && 'claim',
    isSisterAccountQuestionDue(state) && 'welcome',
  ];
  expect(shown.filter(Boolean).join()).toBe(due);
});
