/*
 * Checks the credit that a new user ends up with, first through a running test server for guests
 * who then sign in with Google, then directly on a store for a user record that still carries a
 * pending welcome.
 */
import { openStore } from '../collections';
import { openTestServer } from '../testing';
import { findOrCreateUser } from './newUser';

const server = openTestServer();
const creditOf = async (token: string) => {
  const { freeBalance, paidBalance } = (await server.call('auth/profile', { token })).body.data;
  return freeBalance + paidBalance;
};

it('gives each new user at the same network address the full welcome credit, and guests less', async () => {
  const credits = [];
  for (let n = 0; n < 12; n++) {
    const guest = await server.guest();
    credits.push([await creditOf(guest), await creditOf(await server.withGoogle(`class${n}@example.com`, guest))]);
  }
  // A guest holds 1 free unit. Signing in with the guest's token adds 9 free and 5 paid, so the
  // sum is 15 for all twelve.
  expect(credits).toEqual(Array(12).fill([1, 15]));
});

it('pays the welcome credit once to users who were still waiting for it in an earlier version', () => {
  const store = openStore(null);
  const account = store.accounts.add({ passwordHash: 'set', providers: [], lastSignInAt: '' });
  const balance = () => {
    const { _id } = findOrCreateUser(store, store.accounts.need(account._id), text => text);
    return store.users.need(_id).paidBalance;
  };
  const first = balance();
  store.users.change(store.accounts.need(account._id)._userId!, { welcomeIn: { moves: 3, withFirst: true } });
  // Creation pays 5, the pending mark set above pays 5 more, and the third call leaves the balance
  // at 10.
  expect([first, balance(), balance()]).toEqual([5, 10, 10]);
});
