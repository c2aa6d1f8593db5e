/*
 * Tests purchases, gifts, check-ins, transfers and the transaction list through requests to one
 * test server that the whole file shares. Fresh members keep balances, streaks and one-time offers
 * from carrying over between tests. Payments go through the simulated payment page as a buyer's
 * browser would, and balances are compared before and after. The /control routes arrange what
 * would otherwise take too long or too many steps: held delays, passing days and ready-made
 * records.
 */
import type { CheckInStatus, Product, Reservation, Transaction } from '@/types/wallet';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();

const returnUrl = 'http://localhost/store';
let people = 0;
/**
 * The counter keeps the names in this file unique: wallet0, wallet1 and so on.
 */
const somebody = () => server.member(`wallet${people++}`);
/**
 * Binds a user's token, so that later calls need only a path and, where required, a body.
 */
const asker =
  ({ token }: Pick<TestUser, 'token'>) =>
  async (path: string, body?: object, method?: 'PUT') =>
    (await server.call(path, { token, body, method })).body;

const paidOf = async (request: ReturnType<typeof asker>) => (await request('auth/profile')).data.paidBalance;
/**
 * The large page keeps a test's whole history in one answer, which the sums over the rows need.
 */
const rowsOf = async (request: ReturnType<typeof asker>, query = ''): Promise<Transaction[]> =>
  (await request(`userTransactions?pageSize=200${query}`)).data.transactions;

/**
 * With manual redirects the Location header stays readable, and its query carries the status that
 * the payment page reports.
 */
const pay = async (checkoutUrl: string, way: string) => {
  const answer = await fetch(`${checkoutUrl}/${way}`, { method: 'POST', redirect: 'manual' });
  return new URL(answer.headers.get('location')!).searchParams;
};

describe('payments', () => {
  // Each row holds the button, the status in the redirect, the final status and the credit. For
  // slow the two statuses differ, because the buyer returns before the confirmation.
  it.each([
    ['pay', 'SUCCESS', 'success', 26.26],
    ['slow', 'PENDING', 'success', 26.26],
    ['fail', 'FAILED', 'failed', 0],
    ['cancel', 'CANCELLED', 'cancelled', 0],
    ['part', 'PARTIAL', 'partial', 0],
  ])(
    'credits the quoted amount once, or nothing if the payment was not completed: %s',
    async (way, text, status, credited) => {
      const request = asker(await somebody());
      const before = await paidOf(request);
      const order = (await request('purchases/revenue-monster/checkout', { amountUsd: 25, returnUrl, method: 'card' }))
        .data;
      expect((await pay(order.checkoutUrl, way)).get('status')).toBe(text);
      // A second payment must change nothing: the order is already finished or settling, so the
      // page just redirects.
      await pay(order.checkoutUrl, 'pay');
      // Lets the delayed confirmation of slow finish before the status is read.
      await new Promise(setImmediate);
      const now = (await request(`purchases/revenue-monster/orders/${order.orderId}`)).data;
      expect([now.status, now.creditedAmount ?? 0]).toEqual([status, credited]);
      expect((await paidOf(request)) - before).toBeCloseTo(credited, 6);
    },
  );

  it('sells a one-time pack only once, even if it is open in two windows', async () => {
    const request = asker(await somebody());
    const packs: Product[] = (await request('products?type=default')).data;
    const productId = packs.find(({ oneTimeOffer }) => oneTimeOffer)!._id;
    const begin = async () => (await request('purchases/paypal/checkout', { productId, returnUrl })).data.checkoutUrl;
    // Both checkouts are accepted because nothing has been paid yet. Paying the first then cancels
    // the second.
    const [one, other] = [await begin(), await begin()];
    expect([(await pay(one, 'pay')).get('status'), (await pay(other, 'pay')).get('status')]).toEqual([
      'SUCCESS',
      'CANCELLED',
    ]);
    expect((await request('products')).data).toHaveLength(packs.length - 1);
  });

  it('gives the bonus of a one-time pack only for the first of several pending payments', async () => {
    const request = asker(await somebody());
    const before = await paidOf(request);
    const productId = (await request('products')).data.find(({ oneTimeOffer }: Product) => oneTimeOffer)._id;
    const begin = async () => (await request('purchases/paypal/checkout', { productId, returnUrl })).data;
    // Holding the simulated delays keeps slow payments pending until the later call releases them.
    await server.call('/control/speed', { body: { full: true, held: true } });
    const [one, other] = [await begin(), await begin()];
    const told = [await pay(one.checkoutUrl, 'slow'), await pay(other.checkoutUrl, 'slow')];
    // The first order is settling but not yet successful, so the pack is still on sale. Paying
    // this one doesn't cancel the first either, because settling orders are skipped.
    const late = await begin();
    told.push(await pay(late.checkoutUrl, 'slow'));
    expect(told.map(answer => answer.get('status'))).toEqual(['PENDING', 'CANCELLED', 'PENDING']);
    await server.call('/control/speed', { body: { full: true } });
    // Asks again for as long as the order is pending, so the confirmations may arrive at any
    // moment.
    const credited = async ({ orderId }: { orderId: string }): Promise<number> => {
      const { status, creditedAmount } = (await request(`purchases/paypal/orders/${orderId}`)).data;
      return status === 'pending' ? credited({ orderId }) : creditedAmount;
    };
    // The pack holds 2 with a bonus of 100 percent: the first payment gives 2 + 2 = 4 and the
    // second only 2, together 6.
    expect([await credited(one), await credited(late)]).toEqual([4, 2]);
    expect((await paidOf(request)) - before).toBeCloseTo(6, 6);
  });

  it.each([
    [{ amountUsd: 1.99 }, 'US$2 and US$500'],
    [{ amountUsd: 5.005 }, 'US$2 and US$500'],
    [{ amountUsd: 5, returnUrl: 'https://elsewhere.example/store' }, 'this server'],
  ])('rejects the order %j', async (body, why) => {
    // The row is spread last, so its returnUrl replaces the local one. Of the amounts, 1.99 is
    // below the minimum and 5.005 contains a fraction of a cent.
    const { message } = await asker(await somebody())('purchases/paypal/checkout', { returnUrl, ...body });
    expect(message).toContain(why);
  });
});

it('records a gift for both users, and hides the name of an anonymous giver', async () => {
  const [giver, writer] = [await somebody(), await somebody()];
  const [request, asWriter] = [asker(giver), asker(writer)];
  const order = (await request('purchases/paypal/checkout', { amountUsd: 2, returnUrl })).data;
  await pay(order.checkoutUrl, 'pay');
  const before = await paidOf(request);
  const { _id: _userId } = (await asWriter('auth/profile')).data;
  const open = { title: 'The Mill', visibility: 'public', status: 'approved', monetized: true };
  // Puts an approved story of the writer straight into the store, without the usual steps of
  // publishing.
  const { body: story } = await server.call('/control/records', {
    body: { collection: 'storylines', row: { _userId, ...open } },
  });
  // Takes the first and the fourth tip, so the sums below depend on the order of this list.
  const [tea, , , quill] = (await request('tips')).data;
  const gift = {
    tips: [
      { _tipId: tea._id, quantity: 3 },
      { _tipId: quill._id, quantity: 1 },
    ],
    contextType: 'storyline',
    _storylineId: story._id,
    anonymous: true,
    message: ' For the mill. ',
  };
  // Three of the first tip and one of the fourth cost 1.3 together. The writer earns 70 percent of
  // that, which is 0.91.
  expect((await request('tips/batch', gift)).data.newBalance.paid).toBeCloseTo(before - 1.3, 6);
  expect((await asWriter('auth/profile')).data).toMatchObject({ earningsBalance: 0.91 });
  const [row] = await rowsOf(request, '&purposeTypes=tip-send');
  expect(row).toMatchObject({ amount: { $numberDecimal: '-1.3' }, tip: { tips: [{ quantity: 3 }, { quantity: 1 }] } });
  // Searching the whole answer as text finds the giver's name in any field, however deeply nested.
  const talk = JSON.stringify(
    await asWriter(`userComments/table?_storylineId=${story._id}&page=0&pageSize=10&sort=new`),
  );
  const notices = JSON.stringify(await asWriter('notifications?page=1'));
  for (const text of [talk, notices]) expect(text).toContain('For the mill.');
  expect(talk + notices).not.toContain(giver.username);

  await request('tips/batch', { ...gift, tips: [{ _tipId: quill._id, quantity: 2 }] });
  expect((await asWriter('auth/profile')).data.earningsBalance).toBeCloseTo(0.7 * 2.01, 6);
  expect((await request('tips/batch', { ...gift, tips: [{ _tipId: quill._id, quantity: 4 }] })).data).toMatchObject({
    insufficientBalance: true,
  });
  expect((await asWriter('tips/batch', gift)).message).toContain('to yourself');

  // Anonymous users can't be blocked, but deleting their comment stops further anonymous messages.
  const [said] = (await asWriter(`userComments/table?_storylineId=${story._id}`)).data.data;
  await server.call(`userComments/${said._id}`, { token: writer.token, method: 'DELETE' });
  const cup = { ...gift, tips: [{ _tipId: tea._id, quantity: 1 }] };
  expect((await request('tips/batch', cup)).message).toContain('anonymous messages');
  expect((await request('tips/batch', { ...cup, message: undefined })).data).toBeDefined();
  expect((await request('tips/batch', { ...cup, anonymous: false })).data).toBeDefined();
  expect((await asWriter('auth/block')).data.total).toBe(0);

  // After the story was made private, other users must not see its title any more.
  const titles = async (who: typeof request, kind: string) =>
    (await rowsOf(who, `&purposeTypes=${kind}`)).map(({ storyline }: Transaction) => storyline?.title);
  // The Set reduces the rows to their distinct titles, so a single row with another title fails
  // the comparison.
  expect(new Set(await titles(request, 'tip-send'))).toEqual(new Set(['The Mill']));
  await asWriter('storylines', { _id: story._id, title: 'My diary', visibility: 'private' });
  expect(new Set(await titles(request, 'tip-send'))).toEqual(new Set([undefined]));
  expect(new Set(await titles(asWriter, 'tip-receive'))).toEqual(new Set(['My diary']));
  // Opens the story to others again, so that the refusal below comes from the block and not from a
  // private story.
  await asWriter('storylines', { _id: story._id, title: 'The Mill', visibility: 'unlisted' });

  const { _id, paidBalance } = (await request('auth/profile')).data;
  await asWriter(`users/${_id}/block`, {});
  expect((await request('tips/batch', gift)).message).toContain('contact this user');
  expect((await request('auth/profile')).data.paidBalance).toBe(paidBalance);
});

it('continues a check-in streak after the end of the week, and resets it after a missed day', async () => {
  const request = asker(await somebody());
  const free = async () => (await request('auth/profile')).data.freeBalance;
  const before = await free();
  const streaks: number[] = [];
  // Eight single days carry the streak past a week. The final step of two days skips one after the
  // ninth check-in, so the current streak reads 0 and the next check-in counts as day 1.
  for (const days of [1, 1, 1, 1, 1, 1, 1, 1, 2]) {
    streaks.push((await request('dailyCheckin', { acceptNoReward: false }, 'PUT')).data.checkIn.streak);
    expect((await request('dailyCheckin', { acceptNoReward: false }, 'PUT')).message).toContain('already');
    await server.call('/control/days', { body: { days } });
  }
  const status: CheckInStatus = (await request('dailyCheckin')).data;
  expect([streaks, status.currentStreak, status.actualNextDay]).toEqual([[1, 2, 3, 4, 5, 6, 7, 8, 9], 0, 1]);
  expect((await free()) - before).toBeCloseTo(0.14, 6);
});

it('transfers no more credit from the sister edition than is available there', async () => {
  const request = asker(await somebody());
  expect((await request('sister-transfer/in', { amount: 100 })).data).toEqual({ units: 100 });
  // After 100 units 150 remain, so 151 is one too many. The refused transfer must leave both
  // balances as they were.
  expect((await request('sister-transfer/in', { amount: 151 })).message).toContain('150');
  expect([(await request('sister-transfer')).data.sisterAvailable, await paidOf(request)]).toEqual([150, 6]);
});

it('lists transactions that add up to the balance, and filters them by type and date', async () => {
  const request = asker(await somebody());
  const chat = (await request('chats', { _storylineId: (await request('search?type=storyline')).data.data[0]._id }))
    .data;
  await request(`chats/${chat._id}/start`, { personaName: 'Ada' });
  const rows = await rowsOf(request);
  // Spending is stored as negative amounts, so the sum for each balance type must equal the
  // balance in the profile.
  const sum = (balance: string) =>
    rows.reduce((all, row) => all + (row.balanceType === balance ? Number(row.amount.$numberDecimal) : 0), 0);
  const { freeBalance, paidBalance } = (await request('auth/profile')).data;
  expect([sum('free'), sum('paid')]).toEqual([freeBalance, paidBalance]);
  expect((await rowsOf(request, '&types[]=credit&balanceTypes[]=paid')).map(({ purposeType }) => purposeType)).toEqual([
    'register',
  ]);
  // An end date at the start of 1970 excludes every row.
  expect(await rowsOf(request, `&endDate=${new Date(0).toISOString()}`)).toEqual([]);
  const holds: Reservation[] = (await request('userReservations?statuses=pending')).data.reservations;
  expect(holds).toEqual([]);
});
