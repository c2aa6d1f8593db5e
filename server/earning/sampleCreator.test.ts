import type { CreatorProfileStats, EarningsChart } from '@/types/statistics';
import type { Transaction } from '@/types/wallet';
import { openTestServer } from '../testing';

const server = openTestServer();

it('lets a sample account be a creator, whose ledger adds up to what the pages say', async () => {
  const ask = async (path: string) => (await server.call(path, { token })).body.data;
  let token = await server.withGoogle('marrowby@example.com');
  const { username, storylineCount, earningsBalance } = await ask('auth/profile');
  expect([username, storylineCount]).toEqual(['marrowby', 6]);
  const { impact }: CreatorProfileStats = await ask('creator-stats/profile');
  expect(impact!.chats!.total).toBeGreaterThan(1000);

  const rows: Transaction[] = [];
  for (let page = 1, pages = 1; page <= pages; page++) {
    const { transactions, totalPages } = await ask(
      `userTransactions?balanceTypes=earnings&sort=asc&pageSize=100&page=${page}`,
    );
    rows.push(...transactions);
    pages = totalPages;
  }
  const sum = rows.reduce((total, { amount }) => total + Number(amount.$numberDecimal), 0);
  const { statistics = {} }: EarningsChart = (await ask('earnings/user/chart?period=90')).data;
  expect(sum).toBeCloseTo(earningsBalance, 4);
  expect(statistics.totalRevenue).toBeCloseTo(earningsBalance, 4);
  expect(Number(statistics.availableWithdrawal?.earningsBalance?.$numberDecimal)).toBe(earningsBalance);
  expect(rows.map(({ createdAt }) => createdAt)).toEqual(rows.map(({ createdAt }) => createdAt).sort());

  // The same account is the same creator, and nobody else is.
  token = await server.withGoogle('marrowby@example.com');
  expect(await ask('auth/profile')).toMatchObject({ username: 'marrowby', earningsBalance });

  // Anybody can be this creator, and none of them takes away what everybody reads.
  const published = async () => (await server.call('search?type=storyline&nsfw=true&pageSize=1')).body.data.total;
  const before = await published();
  const { data: own } = await ask(`search?_userId=${(await ask('auth/profile'))._id}&type=storyline&nsfw=true`);
  expect((await server.call(`storylines/${own[0]._id}`, { token, method: 'DELETE' })).status).toBe(403);
  expect((await server.call('storylines', { token, body: { ...own[0], visibility: 'private' } })).status).toBe(403);
  expect((await server.call('auth/linkEmail', { token, body: { password: 'mine alone' } })).status).toBe(403);
  expect((await server.call('auth/mfa/totp/setup', { token, body: {} })).status).toBe(403);
  expect((await server.call('auth/profile', { token, method: 'DELETE', body: {} })).status).toBe(200);
  expect(await published()).toBe(before);
  token = await server.withGoogle('marrowby@example.com');
  expect(await ask('auth/profile')).toMatchObject({ username: 'marrowby', earningsBalance, storylineCount });

  token = await server.withGoogle('somebody@example.com');
  expect((await ask('auth/profile')).storylineCount).toBe(1);
});
