/*
 * Checks the life of a user and their credit against an in-memory store: charges and reservations,
 * notification counters, removal of an account, and the choice of names. The credit tests start
 * from the same user with 1.3 in two balances and compare what is available, what is left and how
 * many ledger entries exist. Reserving lowers the available credit at once, while balances and
 * ledger change when the work is booked.
 */
import { openStore } from '../collections';
import type { StoredComment } from '../comments/types';
import { createLiveDocumentStore } from '../documents/documents';
import { notify } from '../notifications/notify';
import { available, chargeUser, releaseInterruptedReservations, reserveCredit } from './balance';
import { credit } from './ledger';
import { createUserNameFields, requireAvailableUserName } from './names';
import { addUser } from './newUser';
import { runPaidOperation } from './paidWork';
import { removeUser } from './removeUser';

const user = { uid: 'u', ...createUserNameFields('ada'), freeBalance: 0.3, paidBalance: 1 };

describe('credit', () => {
  it.each([
    ['the free credit first', { amount: 0.1 }, ['free'], [0.2, 1]],
    ['the paid credit for what the free credit doesn’t cover', { amount: 0.4 }, ['free', 'paid'], [0, 0.9]],
    ['only the paid credit if requested', { amount: 0.1, from: 'paid' as const }, ['paid'], [0.3, 0.9]],
    ['nothing for an amount of 0', { amount: 0 }, [], [0.3, 1]],
  ])('charges %s', (_what, cost, balances, left) => {
    const store = openStore(null);
    const { _id } = store.users.add(user);
    expect(chargeUser(store, _id, { ...cost, purposeType: 'chat-llm' })).toEqual(balances);
    const { freeBalance, paidBalance } = store.users.need(_id);
    expect([freeBalance, paidBalance]).toEqual(left);
    // Each balance that was charged gets its own ledger entry, so a charge of 0 leaves none.
    expect(store.transactions.size).toBe(balances.length);
  });

  it('rejects a charge above the available credit, and takes nothing', () => {
    const store = openStore(null);
    const { _id } = store.users.add(user);
    credit(store, _id, 'free', 0.1, 'reward');
    // The free balance is 0.4 after the reward. The paid 1 would cover the rest, but `from` rules
    // it out.
    const refused = () => chargeUser(store, _id, { amount: 0.5, from: 'free', purposeType: 'chat-llm' });
    expect(refused).toThrow(
      expect.objectContaining({
        status: 402,
        body: expect.objectContaining({
          data: { insufficientBalance: true, balanceType: 'free', estimated: 0.5, available: 0.4 },
        }),
      }),
    );
    expect(store.users.need(_id).freeBalance).toBe(0.4);
  });
});

describe('a paid operation', () => {
  const price = { amount: 0.4, purposeType: 'generate-manga' };
  const begin = () => {
    const store = openStore(null);
    const maker = store.users.add(user);
    // Returns the available credit, the sum of both balances and the number of ledger entries, in
    // this order.
    const left = () => {
      const { freeBalance, paidBalance } = store.users.need(maker._id);
      return [available(store, maker._id), Number(freeBalance) + Number(paidBalance), store.transactions.size];
    };
    return {
      store,
      left,
      make: (work: Parameters<typeof runPaidOperation>[2]) => runPaidOperation({ store, user: maker }, price, work),
    };
  };

  it('reserves its price, and charges it when the result is saved', async () => {
    const { store, left, make } = begin();
    await make(async ({ usage, book }) => {
      expect(usage).toMatchObject({ totalCost: 0.4, balanceTypes: ['free', 'paid'] });
      // The reserved 0.4 is no longer available, but the balances still hold 1.3 and nothing is in
      // the ledger.
      expect(left()).toEqual([0.9, 1.3, 0]);
      await null;
      // If saving fails inside `book`, nothing is charged and the reservation stays, so the same
      // work can book again.
      const broken = () =>
        book(() => {
          throw new Error('gone');
        });
      expect(broken).toThrow('gone');
      expect(left()).toEqual([0.9, 1.3, 0]);
      book(() => {});
    });
    // The price touches both balances, hence two entries. The reservation itself is gone once it
    // is booked.
    expect([left(), store.reservations.size]).toEqual([[0.9, 0.9, 2], 0]);
  });

  it('charges the final cost, up to the available credit', async () => {
    const { left, make } = begin();
    // The final cost of 7 is far above the reserved 0.4 and the 1.3 there is, so both balances end
    // at 0 without an error.
    await make(async ({ book }) => book(() => {}, 7));
    expect(left()).toEqual([0, 0, 2]);
  });

  it('raises a reservation when the cost grows, or keeps it unchanged if the credit is too low', () => {
    const store = openStore(null);
    const { _id } = store.users.add(user);
    const held = reserveCredit(store, _id, { amount: 0.2, purposeType: 'chat-llm' });
    // `raise` takes the new total and not an addition. 0.1 is below the 0.2 already held, so 1.1
    // stays available.
    held.raise(0.1);
    expect(available(store, _id)).toBe(1.1);
    held.raise(0.7);
    expect(available(store, _id)).toBe(0.6);
    // 1.4 is more than the whole 1.3. The error leaves the earlier 0.7 reserved, and `book` then
    // charges just that.
    expect(() => held.raise(1.4)).toThrow(expect.objectContaining({ status: 402 }));
    expect(available(store, _id)).toBe(0.6);
    held.book(() => {});
    expect(available(store, _id)).toBe(0.6);
  });

  it('releases the reserved credit if the operation fails or the server stops', async () => {
    const { store, left, make } = begin();
    await expect(make(() => Promise.reject(new Error('no ink')))).rejects.toThrow('no ink');
    expect(left()).toEqual([1.3, 1.3, 0]);
    // This promise doesn't settle, like work that is under way when the server stops. It isn't
    // awaited, since the test would hang.
    void make(() => new Promise(() => {}));
    expect(left()).toEqual([0.9, 1.3, 0]);
    releaseInterruptedReservations(store);
    // Both the failed and the interrupted reservation remain as cancelled rows, unlike a booked
    // one, which is removed.
    expect([left(), store.reservations.count({ status: 'cancelled' })]).toEqual([[1.3, 1.3, 0], 2]);
  });
});

it('updates the live notification counters with each notification', () => {
  const store = openStore(null);
  const services = { store, documents: createLiveDocumentStore(store) };
  const reader = store.users.add(user);
  notify(services, reader, { type: 'social', category: 'like' });
  const shown = notify(services, reader, { type: 'finance', category: 'credit', isImportant: true });
  // The document is found by the user's `uid`, not by `_id`. Both notifications are counted, and
  // the data is that of the latest.
  expect(services.documents.get('notifications/u')?.data).toMatchObject({
    unreadCount: 2,
    importantCount: 1,
    socialCount: 1,
    financeCount: 1,
    commentCount: 0,
    notificationData: shown,
  });
});

it('removes an account with all its data, and keeps the data of other users', async () => {
  const store = openStore(null);
  const add = (name: string) => {
    const account = store.accounts.add({ providers: [], lastSignInAt: '' });
    const person = addUser(store, account, name);
    store.signIns.add({ uid: account._id, signedInAt: '', method: 'anonymous', secondFactorProven: false });
    store.media.add({ _userId: person._id });
    credit(store, person._id, 'free', 1, 'register');
    return person;
  };
  const [leaving, staying] = [add('ada'), add('bo')];
  const services = { store, documents: createLiveDocumentStore(store) };
  const { _id: _storylineId } = store.storylines.add({ visibility: 'unlisted' });
  const said = { _userId: leaving._id, _storylineId, content: 'My number is 0171' } as StoredComment;
  const { _id: _commentId } = store.comments.add(said);
  notify(services, staying, { type: 'comment', says: 'reply', _commentId, by: leaving._id });
  const banner = () => JSON.stringify(services.documents.get(`notifications/${staying.uid}`)?.data);
  // Bo's notification repeats the words of ada's comment, so removing ada has to change a document
  // that belongs to somebody else.
  expect(banner()).toMatch(/guest.*0171/);
  await removeUser(services, leaving);
  expect(banner()).not.toMatch(/guest|0171/);
  const { accounts, users, signIns, media, transactions } = store;
  expect([accounts, users, signIns, media, transactions].map(({ size }) => size)).toEqual([1, 1, 1, 1, 2]);
  expect(store.users.need(staying._id).username).toBe('bo');
  // Media that was still being generated can't be saved after the account was deleted.
  expect(() => store.media.add({ _userId: leaving._id })).toThrow('This account could not be found.');
  // Documents name their owner by `uid` instead of `_userId`, and a late write must be refused
  // that way too.
  expect(() => store.documents.add({ _id: 'x', uid: leaving.uid, data: {} })).toThrow('This account');
});

it('finds a free name for each new user, and treats names that look alike as equal', () => {
  const store = openStore(null);
  const add = (name: string) => addUser(store, store.accounts.add({ providers: [], lastSignInAt: '' }), name).username;
  // Pretends that "x" with up to five digits after it is taken, so that a free name needs at least
  // six digits.
  const taken = jest
    .spyOn(store.users, 'whereAny')
    .mockImplementation((_path, names) =>
      names.some(name => /^x\d{0,5}$/.test(name)) ? store.users.all().slice(0, 1) : [],
    );
  // The mock returns the first stored user as the holder of a taken name. Without this user its
  // result would be empty, and "X" would count as free.
  store.users.add(user);
  expect(add('X')).toMatch(/^X\d{6,}$/);
  taken.mockRestore();

  add('A Winter');
  add('Вера');
  add('marrowmoon');
  // These differ from the names above by letters of another alphabet, case or an accent, or by
  // "rn" for "m" and "vv" for "w".
  for (const name of ['А Winter', 'a wіnter', 'Α WINTER', 'вера', 'á Winter', 'rnarrovvrnoon'])
    expect(() => requireAvailableUserName(store, name)).toThrow(/taken/);
  // A shared beginning or a part of a taken name isn't enough to be refused.
  for (const name of ['Вика', 'Winter']) expect(() => requireAvailableUserName(store, name)).not.toThrow();
});
