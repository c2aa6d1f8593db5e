/*
 * Signs in to a test server as the sample creator and checks what such a visitor sees and may do.
 * The first test compares the generated history with the ledger and tries to remove the sample
 * works, the second goes through a payout with its second factor, and the third tries to harm
 * other users or move earnings to another account. Requests go through the HTTP API; the control
 * paths read mail and insert records directly.
 */
import type { CreatorProfileStats, EarningsChart } from '@/types/statistics';
import type { Transaction } from '@/types/wallet';
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * Gets a step-up token as a user would: it asks for a code, reads it from the first mail to the
 * creator, and trades it in. Payout accounts, payouts and account deletion below each get a new
 * one.
 */
async function prove(token: string): Promise<string> {
  const { mfaToken } = (await server.call('auth/mfa/step-up', { token, body: {} })).body.data;
  const [{ content: code }] = (await server.call('/control/mail?to=marrowby@example.com')).body;
  return (await server.call('auth/mfa/verify', { body: { mfaToken, code } })).body.data.stepUpToken;
}

it('shows earnings of the sample creator that match the ledger, and protects the sample stories', async () => {
  // Reads the token at the time of each call, so the same helper acts for whoever signed in last.
  // It must not be called before the first sign-in.
  const request = async (path: string) => (await server.call(path, { token })).body.data;
  let token = await server.withGoogle('marrowby@example.com');
  const { username, storylineCount, audioGalleryCount, earningsBalance } = await request('auth/profile');
  expect([username, storylineCount]).toEqual(['marrowby', 6]);
  expect(audioGalleryCount).toBe((await request('music/tracks/my')).total);
  const { impact }: CreatorProfileStats = await request('creator-stats/profile');
  expect(impact!.chats!.total).toBeGreaterThan(1000);

  const rows: Transaction[] = [];
  // The number of pages is known only after the first answer, so the loop starts with 1 and
  // corrects itself.
  for (let page = 1, pages = 1; page <= pages; page++) {
    const { transactions, totalPages } = await request(
      `userTransactions?balanceTypes=earnings&sort=asc&pageSize=100&page=${page}`,
    );
    rows.push(...transactions);
    pages = totalPages;
  }
  const sum = rows.reduce((total, { amount }) => total + Number(amount.$numberDecimal), 0);
  const { statistics = {} }: EarningsChart = (await request('earnings/user/chart?period=90')).data;
  // The ledger, the chart and the profile must agree on one number. Sums of many fractions differ
  // slightly from the stored balance, hence the tolerance of four decimals.
  expect(sum).toBeCloseTo(earningsBalance, 4);
  expect(statistics.totalRevenue).toBeCloseTo(earningsBalance, 4);
  expect(Number(statistics.availableWithdrawal?.earningsBalance?.$numberDecimal)).toBe(earningsBalance);
  // History is booked with dates in the past, so this checks that the rows still come out oldest
  // first. ISO times sort correctly as text.
  expect(rows.map(({ createdAt }) => createdAt)).toEqual(rows.map(({ createdAt }) => createdAt).sort());

  // Signing in again must not book the history a second time, which would change the balance.
  token = await server.withGoogle('marrowby@example.com');
  expect(await request('auth/profile')).toMatchObject({ username: 'marrowby', earningsBalance });

  // Every visitor can sign in as this creator, so the sample stories can't be deleted.
  const published = async () => (await server.call('search?type=storyline&nsfw=true&pageSize=1')).body.data.total;
  // Counted as a signed-out visitor, to be compared after the attempts to delete.
  const before = await published();
  const { data: own } = await request(`search?_userId=${(await request('auth/profile'))._id}&type=storyline&nsfw=true`);
  expect((await server.call(`storylines/${own[0]._id}`, { token, method: 'DELETE' })).status).toBe(403);
  // Sending the story back with another visibility would hide it as well as deleting would, so
  // that is refused too.
  expect((await server.call('storylines', { token, body: { ...own[0], visibility: 'private' } })).status).toBe(403);
  // A password or a new authenticator would let one visitor lock out the others.
  expect((await server.call('auth/linkEmail', { token, body: { password: 'mine alone' } })).status).toBe(403);
  expect((await server.call('auth/mfa/totp/setup', { token, body: {} })).status).toBe(403);
  const stepUpToken = await prove(token);
  // Deleting the account is allowed, unlike deleting the stories. The published works stay, and
  // the next sign-in finds the creator again with the same balance and stories.
  expect((await server.call('auth/profile', { token, method: 'DELETE', body: { stepUpToken } })).status).toBe(200);
  expect(await published()).toBe(before);
  token = await server.withGoogle('marrowby@example.com');
  expect(await request('auth/profile')).toMatchObject({ username: 'marrowby', earningsBalance, storylineCount });

  // Another address gets an account of its own and not the creator's.
  token = await server.withGoogle('somebody@example.com');
  expect((await request('auth/profile')).storylineCount).toBe(1);
});

// The sign-in gives a usable token at once, although the second factor is enrolled. The proof is
// asked for when money is involved.
it('requires the second factor for payouts of the sample creator, but not for signing in', async () => {
  const token = await server.withGoogle('marrowby@example.com');
  const request = (path: string, body?: object) => server.call(path, { token, body });
  expect((await request('auth/mfa/status')).body.data.enrolled).toBe(true);
  const crypto = { cryptoType: 'XRP', destinationTag: '42', address: 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh' };
  const account = { accountType: 'crypto', accountName: 'Mine', crypto };
  // The same request is sent without and with the proof, so the missing token is what makes the
  // difference.
  expect((await request('payout-account', account)).status).toBe(403);
  const made = await request('payout-account', { ...account, stepUpToken: await prove(token) });
  const payout = { amount: 50, _payoutAccountId: made.body.data._id };
  // The proof given for the payout account doesn't carry over to the payout, which needs its own.
  expect((await request('payout', payout)).status).toBe(403);
  const before = (await request('auth/profile')).body.data.availableEarningsBalance;
  expect((await request('payout', { ...payout, stepUpToken: await prove(token) })).status).toBe(200);
  // The requested amount leaves the available balance as soon as the payout is accepted.
  expect((await request('auth/profile')).body.data.availableEarningsBalance).toBeCloseTo(before - 50, 6);
  // Otherwise a visitor could switch the second factor off and skip the proof.
  expect((await request('auth/mfa/totp/disable', {})).status).toBe(403);
});

it('prevents visitors with the sample creator’s account from harming users or extracting money', async () => {
  const [reader, thief] = [await server.member('reader'), await server.member('thief')];
  // Binds a token, so that each of the three users gets a function for their own requests.
  const as = (token: string) => (path: string, body?: object, method?: 'PUT' | 'PATCH' | 'DELETE') =>
    server.call(path, { token, body, method });
  const [hers, his, borrowed] = [reader.token, thief.token, await server.withGoogle('marrowby@example.com')].map(as);
  const { _id: _userId } = (await borrowed!('auth/profile')).body.data;
  const [{ _id: _storylineId }] = (await hers!(`search?_userId=${_userId}&type=storyline&nsfw=true`)).body.data.data;
  // The reader comments on a story of the creator. As its owner, the creator could normally
  // moderate such a comment, which is what the next requests try.
  const { _id: said } = (await hers!('userComments', { _storylineId, content: 'I love this' })).body.data;
  const [voice] = (await hers!(`tts/voices?_userId=${_userId}`)).body.data.data;
  const [album] = (await hers!(`music/users/${_userId}/playlists`)).body.data.playlists;
  const [track] = (await hers!(`music/users/${_userId}/tracks`)).body.data.tracks;
  // The requests start together and are awaited as a group below. None depends on another, since
  // each must be refused.
  const refused = [
    borrowed!(`userComments/${said}`, undefined, 'DELETE'),
    borrowed!(`userComments/${said}/pin`, { pinned: true }, 'PUT'),
    borrowed!(`userComments/${said}/spoiler`, { spoiler: true }, 'PUT'),
    borrowed!(`storylines/${_storylineId}/comments`, { commentsDisabled: true }, 'PUT'),
    borrowed!(`users/${(await hers!('auth/profile')).body.data._id}/block`, {}),
    borrowed!('auth/profile', { username: 'Jane Doe', bio: 'Reader steals.' }, 'PUT'),
    borrowed!(`tts/voices/id/${voice._id}`, undefined, 'DELETE'),
    borrowed!(`music/playlists/${album._id}`, { visibility: 'private' }, 'PATCH'),
    borrowed!(`music/tracks/${track._id}`, undefined, 'DELETE'),
  ];
  expect((await Promise.all(refused)).map(({ status }) => status)).toEqual(refused.map(() => 403));

  const { _id: thiefId } = (await his!('auth/profile')).body.data;
  const row = { _userId: thiefId, title: 'Mine', visibility: 'public', status: 'approved', monetized: true };
  // Inserts the story directly, already approved and monetized, so that nothing about the story
  // itself stands in the way of earning.
  const { body: story } = await server.call('/control/records', { body: { collection: 'storylines', row } });
  const convert = async (amount: number) => (await borrowed!('earnings/convert-to-paid', { amount })).status;
  // The elements are awaited one after the other, and the order matters: 800 is refused, the first
  // 15 is converted, and the same 15 is refused when repeated.
  expect([await convert(800), await convert(15), await convert(15)]).toEqual([400, 200, 400]);
  const [tip] = (await his!('tips')).body.data.filter(({ price }: { price: number }) => price === 10);
  const gift = { tips: [{ _tipId: tip._id, quantity: 1 }], contextType: 'storyline', anonymous: false };
  // The gift itself succeeds, so the sender notices no difference, but the receiver's earnings
  // stay at 0.
  expect((await borrowed!('tips/batch', { ...gift, _storylineId: story._id })).status).toBe(200);
  expect((await his!('auth/profile')).body.data.earningsBalance).toBe(0);
});
