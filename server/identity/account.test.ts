/*
 * Checks that a link record alone doesn't open an account: the sample identity finds nothing while
 * it points at an account with another address, and finds the account without a password once link
 * has copied the identity's address there.
 */
import { openStore } from '../collections';
import { findAccountByProvider, link, linkProviderToAccount } from './account';
import type { Account } from './types';

it('doesn’t open a user’s account through a sample identity that was once linked to it', () => {
  const store = openStore(null);
  const ada = { providerId: 'google.com', rawId: 'ada.winter@example.com', email: 'ada.winter@example.com' };
  const add = (account: Partial<Account>) => store.accounts.add({ providers: [], lastSignInAt: '', ...account })._id;
  linkProviderToAccount(store, add({ email: 'vera@example.com', providers: [ada] }), ada);
  expect(findAccountByProvider(store, ada)).toBeUndefined();
  const everybodys = add({});
  link(store, everybodys, ada);
  expect(findAccountByProvider(store, ada)?._id).toBe(everybodys);
});
