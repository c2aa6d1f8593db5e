/*
 * Runs charges and daily earnings against a store opened with null, then compares what the ledger,
 * the statistics and the leaderboards make of them. The tests start from the same small cast: an
 * author, a player, and the friend who invited the player. A charge on the player flows through
 * the commissions into the balances of the other two and into the day rows that leaderboards sum
 * up. Expected amounts follow from a 25% share for authors and 5% for inviters, taken from bought
 * credit.
 */
import { openStore } from '../collections';
import { getLedgerRowDetails } from '../payouts/ledgerDetails';
import { groupCountsByDay, sumCountsOfPeriod } from '../statistics/dailyStatistics';
import { chargeUser } from '../users/balance';
import { credit } from '../users/ledger';
import type { User } from '../users/types';
import { addBoughtCredit } from './boughtCredit';
import { payInviterBonus } from './commissions';
import { addToEarningsOfDay, getEarningDayKey } from './days';
import { listInvitedUsers } from './friends';
import { loadLeaderboard } from './leaderboards';

/**
 * Each call opens its own store, so balances and day rows of one test can't leak into another, and
 * a test may call it twice to compare two setups.
 */
function begin(monetized = true) {
  const store = openStore(null);
  const person = (username: string, more: Partial<User> = {}) =>
    store.users.add({ uid: username, username, freeBalance: 0, paidBalance: 0, earningsBalance: 0, ...more } as User);
  const author = person('Ada');
  const friend = person('Bo');
  const player = person('Cleo', { _refereeId: friend._id });
  const story = { _userId: author._id, title: 'Tides', visibility: 'public', status: 'approved', monetized } as const;
  const { _id: _storylineId } = store.storylines.add(story as never);
  const { _id: _chatId } = store.chats.add({ _userId: player._id, _storylineId } as never);
  // The player has no stored boughtBalance, so the bought part is computed from this row: the
  // smaller of the paid balance and the sum of purchases, here 10. With another purpose than
  // 'purchase' it would be 0 and nobody would earn.
  credit(store, player._id, 'paid', 10, 'purchase');
  credit(store, player._id, 'free', 1, 'register');
  // The chat reference leads from the charge to the story and its author. Without it, the inviter
  // would still get a share, but the author wouldn't.
  const spend = (amount: number) =>
    chargeUser(store, player._id, { amount, purposeType: 'chat-llm', references: { _chatId } });
  const earned = ({ _id }: User) => store.users.need(_id).earningsBalance;
  // The null user stands for a signed-out reader of the leaderboards.
  return { store, author, friend, player, spend, earned, user: null };
}

// Of the 5 credits spent, 1 is free and 4 are bought, so the author gets 0.25 × 4 = 1 and the
// friend 0.05 × 4 = 0.2.
test('an author earns a share of paid credit that players spend, and so does the user who referred them', async () => {
  const { store, author, friend, spend, earned, user } = begin();
  spend(3);
  spend(2);
  // A part of the spent credit was free, and authors earn only from bought credit.
  expect([earned(author), earned(friend)]).toEqual([1, 0.2]);
  // Two charges leave one ledger row, because the commission ID is a hash of day, kind and user:
  // the second charge adds to the row of the first.
  const [row, ...others] = store.transactions.where({ _userId: author._id });
  expect([row, others]).toMatchObject([
    { purposeType: 'storyline-commission', amount: 1, earningsBalanceAfter: 1 },
    [],
  ]);

  // Statistics of a person are stored under the user ID in place of a work ID. Authors'
  // commissions count as earnings there, inviters' commissions as referrals.
  const counted = ({ _id }: User) => sumCountsOfPeriod(groupCountsByDay(store.tallies.where({ _workId: _id })));
  expect([counted(author).earnings, counted(friend).referrals]).toEqual([1, 0.2]);

  // An empty date falls back to the current day.
  const board = (segment: 'total' | 'storyline' | 'referral', date = '') =>
    loadLeaderboard({ store, user }, { segment, period: 'daily', date });
  expect(await board('total')).toMatchObject([
    { rank: 1, user: { username: 'Ada' }, amount: 1 },
    { rank: 2, user: { username: 'Bo' }, amount: 0.2 },
  ]);
  expect(await board('storyline')).toMatchObject([{ storyline: { title: 'Tides' }, amount: 1, nsfw: false }]);
  // Time 0 gives the key 1970-01-01, a day without any rows.
  expect(await board('total', getEarningDayKey(0))).toEqual([]);
});

test('messages of guests count for the leaderboard only after sign-up, up to a daily limit', async () => {
  const { store, user, author } = begin();
  const { _id: _userId } = store.users.add({ ...author, _id: 'guest', uid: 'g', username: 'Gus', isAnonymous: true });
  const write = () => addToEarningsOfDay(store, { _userId, kind: 'messages' }, { amount: 1 });
  const board = () => loadLeaderboard({ store, user }, { segment: 'messages', period: 'monthly' });
  write();
  // Watches the database reads, since an empty board alone wouldn't show whether the guest's rows
  // were loaded and then dropped, or never read.
  const read = jest.spyOn(store.database, 'all');
  expect(await board()).toEqual([]);
  // The guest's row is stored with an empty month, so the search by month doesn't even fetch it.
  expect(read.mock.results.flatMap(({ value }) => value)).toEqual([]);
  read.mockRestore();
  // Signing up doesn't touch the day row itself. The next message writes the month into it, and
  // the message sent as a guest then counts too: 1 + 1 = 2.
  store.users.change(_userId, { isAnonymous: false });
  write();
  expect(await board()).toMatchObject([{ user: { username: 'Gus' }, messageCount: 2 }]);
  // 2 + 1000 messages would make 1002, but the sum is cut to the daily maximum at each write.
  for (let n = 0; n < 1000; n++) write();
  expect(await board()).toMatchObject([{ messageCount: 200 }]);
});

test('authors earn nothing from stories that aren’t monetized or from playing their own', () => {
  const free = begin(false);
  free.spend(5);
  expect(free.earned(free.author)).toBe(0);
  const own = begin();
  // Makes the player the owner of the story, so payer and author are the same user and the
  // author's share is skipped.
  own.store.storylines.change(own.store.storylines.all()[0]!._id, { _userId: own.player._id });
  own.spend(5);
  expect(own.earned(own.player)).toBe(0);
});

test('creators don’t earn from credit that was given away', () => {
  const { store, author, friend, player, spend, earned } = begin();
  // A stored 0 is taken as it is, so the purchase from the setup no longer counts as bought,
  // although the paid balance stays at 10.
  store.users.change(player._id, { boughtBalance: 0 });
  spend(3);
  expect([earned(author), earned(friend)]).toEqual([0, 0]);
  addBoughtCredit(store, player._id, 4, 'purchase');
  credit(store, player._id, 'paid', 4, 'purchase-bonus');
  // Spends 9 of the paid credit, of which 4 are bought. These are used up first and bring 0.25 × 4
  // = 1 and 0.05 × 4 = 0.2; the other 5 bring nothing.
  for (const amount of [3, 3, 3]) spend(amount);
  expect([earned(author), earned(friend)]).toEqual([1, 0.2]);
  expect(store.users.need(player._id).boughtBalance).toBe(0);
});

test('gifts of free credit don’t count for leaderboards', async () => {
  const { store, user, author, friend } = begin();
  // Ada gets more gifts than Bo, but their amount is 0, so her entry is skipped.
  addToEarningsOfDay(store, { _userId: author._id, kind: 'donation' }, { amount: 0, gifts: { tea: 5 } });
  addToEarningsOfDay(store, { _userId: friend._id, kind: 'donation' }, { amount: 0.7, gifts: { tea: 1 } });
  const board = await loadLeaderboard({ store, user }, { segment: 'donation', period: 'daily' });
  expect(board.map(({ user }) => user?.username)).toEqual(['Bo']);
});

test('the user who invited a friend gets a bonus in paid credit for the friend’s first purchase', async () => {
  const { store, friend, player, user } = begin();
  payInviterBonus(store, player._id);
  expect(store.users.need(friend._id).paidBalance).toBe(0.5);
  // The day row has a bonus and an amount of 0. It still gets a place, because an entry is dropped
  // only if both are 0.
  expect(await loadLeaderboard({ store, user }, { segment: 'referral', period: 'monthly' })).toMatchObject([
    { firstPurchaseBonus: 0.5 },
  ]);
});

test('the user who referred a creator earns from anonymous gifts, too, without learning who sent them', async () => {
  const { store, friend, player, earned } = begin();
  const give = (anonymous: boolean) => {
    const gift = store.gifts.add({ _userId: player._id, _tipId: 'tea', quantity: 1, anonymous });
    // Charging paid credit alone leaves the free credit out, so all 2 are bought and each gift
    // brings the friend 0.05 × 2 = 0.1.
    chargeUser(store, player._id, {
      amount: 2,
      from: 'paid',
      purposeType: 'tip-send',
      references: { _giftIds: gift._id },
    });
  };
  give(true);
  // The anonymous gift is booked without a friend ID. The friend's balance grows, but the amount
  // isn't listed under the player, whose monthly earnings stay 0.
  expect([earned(friend), (await listInvitedUsers(store, friend))[0]?.monthlyEarnings]).toEqual([0.1, 0]);
  give(false);
  // Both gifts share one ledger row for the day, while the breakdown keeps them apart, since the
  // day rows with and without a friend ID have different IDs.
  const [row] = store.transactions.where({ _userId: friend._id });
  const { earning } = getLedgerRowDetails({ store, user: friend }, row!);
  expect(earning?.downlineBreakdown?.map(({ user, amount }) => [user?.username, amount])).toEqual([
    [undefined, 0.1],
    ['Cleo', 0.1],
  ]);
});
