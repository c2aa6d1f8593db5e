/*
 * Tests payouts from the outside, through requests to a running server: earning, proving the
 * second factor, paying out, the decision and the resulting ledger rows. `begin` prepares a
 * creator with earnings and a payout account, and the other helpers read balance and rows back.
 * Most tests share one server, so each creator gets a new name, and a test that holds back the
 * decisions must not leave them held. The restart test uses servers and a data folder of its own.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { PayoutAccount } from '@/types/payout';
import type { Transaction } from '@/types/wallet';
import { openTestServer, startTestServer, type TestServer, type TestUser } from '../testing';
import { earnTestCreditByGifts, enableSecondFactor } from './testing';
import { isXrpAddress } from './xrpAddresses';

const WALLET = 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh';
/**
 * A well-formed address that the server accepts for an account, but payouts to it are rejected.
 * This gives the tests a rejection without using the control route.
 */
const NOBODYS = 'rrrrrrrrrrrrrrrrrrrrrhoLvTp';
const crypto = { cryptoType: 'XRP', address: WALLET, destinationTag: '42' };
/**
 * The spaces around the name are intended: later checks expect 'My wallet'.
 */
const account = { accountType: 'crypto', accountName: ' My wallet ', crypto };

const server = openTestServer();
let creators = 0;

async function begin(dollars: number, address = WALLET, on: TestServer = server) {
  const creator = await on.member(`creator${creators++}`);
  const request = asker(creator, on);
  // Creators receive 70% of a gift's value, so 70 dollars of earnings need gifts worth 100.
  if (dollars) await earnTestCreditByGifts(on, creator, dollars / 0.7);
  const prove = await enableSecondFactor(on, creator);
  // Adding the account uses up a proof, so tests call `prove` again for the payout itself.
  const made = await request('payout-account', {
    ...account,
    crypto: { ...crypto, address },
    stepUpToken: await prove(),
  });
  const { _id: _payoutAccountId } = made.data as PayoutAccount;
  const payOut = (amount: number, stepUpToken?: string | null) =>
    request('payout', { amount, _payoutAccountId, stepUpToken });
  return { creator, request, prove, payOut, _payoutAccountId };
}

const asker =
  ({ token }: Pick<TestUser, 'token'>, on: TestServer = server) =>
  async (path: string, body?: object, method?: 'PUT' | 'DELETE') =>
    (await on.call(path, { token, body, method })).body;
type Ask = ReturnType<typeof asker>;

const earningsOf = async (request: Ask) => (await request('auth/profile')).data.availableEarningsBalance;
const rowsOf = async (request: Ask, query = ''): Promise<Transaction[]> =>
  (await request(`userTransactions?balanceTypes=earnings&sort=asc${query}`)).data.transactions;
/**
 * Amounts arrive as decimal text in `$numberDecimal` and are converted so that they can be
 * compared with plain numbers.
 */
const amountsOf = async (request: Ask, query?: string) =>
  (await rowsOf(request, query)).map(({ purposeType, amount }) => [purposeType, Number(amount.$numberDecimal)]);

const pause = (held: boolean) => server.call('/control/speed', { body: { full: true, held } });
// Runs even after a failed test, so held decisions can't spill over into the next one.
afterEach(() => pause(false));

test('a payout is deducted from the earnings immediately, and stays deducted after its approval', async () => {
  const { creator, request, prove, payOut, _payoutAccountId } = await begin(70);
  // Without this the payout could be decided before the test sees it pending.
  await pause(true);
  expect((await request('payout/recent')).data).toEqual({});
  await payOut(60.5, await prove());
  // 70 - 60.5 leaves 9.5 while the payout is still undecided.
  expect(await earningsOf(request)).toBe(9.5);
  const waiting = await rowsOf(request, '&payoutStatus=pending');
  expect(waiting).toMatchObject([
    {
      purposeType: 'payout',
      payout: { status: 'pending', payoutAccountSnapshot: { accountName: 'My wallet', crypto } },
    },
  ]);
  const decided = { username: creator.username, isPaid: true };
  expect((await server.call('/control/payouts', { body: decided })).body).toEqual({ decided: 1 });
  // A decided payout can't be decided again, so the opposite decision finds nothing to change.
  expect((await server.call('/control/payouts', { body: { ...decided, isPaid: false } })).body).toEqual({ decided: 0 });
  await pause(false);
  // Approval adds no row and moves no money: the deduction made at the request remains the only
  // one.
  expect([await earningsOf(request), await amountsOf(request)]).toEqual([
    9.5,
    [
      ['tip-receive', 70],
      ['payout', -60.5],
    ],
  ]);
  expect((await rowsOf(request, '&payoutStatus=approved'))[0]).toMatchObject({
    metadata: { payoutStatus: 'approved' },
  });
  expect((await request('payout/recent')).data).toEqual({ _payoutAccountId });
});

test('a rejected payout returns to the earnings, and the user is told the reason', async () => {
  const { request, prove, payOut } = await begin(70, NOBODYS);
  await payOut(50, await prove());
  // Decisions aren't held here, so letting the event loop turn once is enough for the rejection to
  // happen.
  await new Promise(setImmediate);
  expect(await earningsOf(request)).toBe(70);
  // The original deduction stays in the ledger and a second row returns the money. Both rows match
  // the filter because both show the status of the same payout.
  expect(await amountsOf(request, '&payoutStatus=rejected')).toEqual([
    ['payout', -50],
    ['payout-refund', 50],
  ]);
  expect((await rowsOf(request, '&payoutStatus=rejected'))[0]!.payout?.notes).toContain('would be lost');
  expect(JSON.stringify(await request('notifications?page=1'))).toContain('$50.00 could not be paid out');
});

test('a payout requires a valid second-factor proof, which can be used only once', async () => {
  // 210 dollars would cover several payouts of 50, so refusals below come from the proof and not
  // from the balance.
  const { request, prove, payOut } = await begin(210);
  const refusal = { data: 'STEP_UP_REQUIRED' };
  for (const none of [undefined, null, 'made up', '']) expect(await payOut(50, none)).toMatchObject(refusal);
  const other = await begin(0);
  // A proof that is valid for another user must not work here.
  expect(await payOut(50, await other.prove())).toMatchObject(refusal);

  const proof = await prove();
  // A request that fails because of its amount doesn't use up the proof: the same one is sent
  // again below.
  expect((await payOut(211, proof)).message).toContain('$210.00 available');
  // Sent at the same time to show that checking and using up the proof can't be interleaved.
  // Exactly one of the three may succeed.
  const answers = await Promise.all([payOut(50, proof), payOut(50, proof), payOut(50, proof)]);
  expect(answers.filter(({ data }) => data === 'STEP_UP_REQUIRED')).toHaveLength(2);
  // The last character of a token has unused bits, so a different character can stand for the same token.
  const twin = proof.slice(0, -1) + String.fromCharCode(proof.charCodeAt(proof.length - 1) + 1);
  expect(await payOut(50, twin)).toMatchObject(refusal);
  // One payout of 50 went through, so 160 of the 210 dollars remain.
  expect(await earningsOf(request)).toBe(160);

  const simple = await server.member('simple');
  await earnTestCreditByGifts(server, simple, 100);
  // This member has enough earnings but no second factor. The answer is the same refusal although
  // the account id is made up, so the proof is asked for before the account matters.
  expect(await asker(simple)('payout', { amount: 50, _payoutAccountId: 'x' })).toMatchObject(refusal);
});

// The values sit just beyond each limit: one cent below the minimum, a fraction of a cent above
// it, a negative amount, and one cent more than the balance.
test.each([
  [49.99, 'minimum'],
  [50.001, 'two decimal places'],
  [-50, 'minimum'],
  [70.01, '$70.00 available'],
])('refuses a payout of %d', async (amount, why) => {
  const { request, prove, payOut } = await begin(70);
  expect((await payOut(amount, await prove())).message).toContain(why);
  // The single row is the gift, so a refused payout leaves no trace in the ledger.
  expect([await earningsOf(request), (await rowsOf(request)).length]).toEqual([70, 1]);
});

test('refuses payouts to another user’s account and to account types that are not available', async () => {
  const { request, prove } = await begin(70);
  const other = await begin(0);
  // Each attempt gets a new proof, so a used one can't be the reason for the refusal.
  const pay = async (_payoutAccountId: string) =>
    (await request('payout', { amount: 50, _payoutAccountId, stepUpToken: await prove() })).message;
  expect(await pay(other._payoutAccountId)).toContain('permission');
  const wise = { accountType: 'wise', accountName: 'Bank', wise: { email: 'a@example.com' } };
  // A Wise account can be saved, but paying out to it is refused.
  expect(await pay((await request('payout-account', { ...wise, stepUpToken: await prove() })).data._id)).toContain(
    'Wise',
  );
  expect(await earningsOf(request)).toBe(70);
});

test('changing payout accounts requires the password, and new ones need a valid wallet address', async () => {
  const bo = await server.member('bo');
  const request = asker(bo);
  // `changes` comes last, so a test can replace any field or remove the password by setting it to
  // undefined.
  const add = (changes: object) => request('payout-account', { ...account, currentPassword: bo.password, ...changes });
  expect(await add({ currentPassword: undefined })).toMatchObject({ data: 'REAUTH_REQUIRED', hasPassword: true });
  const withAddress = (address: string, destinationTag = '') => add({ crypto: { address, destinationTag } });
  // Just the case of the last character differs. The address still has the right beginning and
  // length, so it takes the checksum to reject it.
  expect((await withAddress(`${WALLET.slice(0, -1)}H`)).message).toContain('not a valid XRP address');
  // Destination tags are 32-bit numbers, and this is the first value that no longer fits.
  expect((await withAddress(WALLET, '4294967296')).message).toContain('tag');
  expect((await add({ accountName: '  ' })).message).toContain('name');
  // Spaces around the address are removed, and a blank tag disappears from the saved account
  // instead of being stored as empty text.
  const { data } = await withAddress(` ${WALLET} `, ' ');
  expect(data).toEqual({
    _id: expect.any(String),
    accountType: 'crypto',
    accountName: 'My wallet',
    crypto: { cryptoType: 'XRP', address: WALLET },
  });

  const changed = { ...data, accountName: 'Savings' };
  expect(await request('payout-account', changed, 'PUT')).toMatchObject({ data: 'REAUTH_REQUIRED' });
  await request('payout-account', { ...changed, currentPassword: bo.password }, 'PUT');
  // The list has one entry with the new name, so the change replaced the account and the refused
  // attempt before it had no effect.
  expect((await request('payout-account')).data).toEqual({ data: [changed] });
  expect(await request(`payout-account/${data._id}`, {}, 'DELETE')).toMatchObject({ data: 'REAUTH_REQUIRED' });
  await request(`payout-account/${data._id}`, { currentPassword: bo.password }, 'DELETE');
  expect((await request('payout-account')).data).toEqual({ data: [] });
});

test('earnings can be converted to paid credit', async () => {
  const { request } = await begin(7);
  const before = (await request('auth/profile')).data;
  // One cent more than the 7 dollars earned; the next amount is refused for being too small.
  expect((await request('earnings/convert-to-paid', { amount: 7.01 })).message).toContain('$7.00 available');
  expect((await request('earnings/convert-to-paid', { amount: 0.001 })).message).toContain('minimum');
  await request('earnings/convert-to-paid', { amount: 2.5 });
  const after = (await request('auth/profile')).data;
  // 7 - 2.5 leaves 4.5, and the same 2.5 arrives as paid credit. Differences are compared because
  // a new member may already have credit.
  expect([after.availableEarningsBalance, after.paidBalance - before.paidBalance]).toEqual([4.5, 2.5]);
  expect(after.boughtBalance - before.boughtBalance).toBe(2.5);
  // Converted earnings have the same name in the ledger as transfers from the sister edition, but don't reduce the
  // limit for these.
  expect((await request('sister-transfer')).data.sisterAvailable).toBe(250);
});

test('a payout that was pending when the server stopped is decided after the restart', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'veskara-payouts-'));
  const first = await startTestServer({ dataDir });
  const { creator, prove, payOut } = await begin(70, NOBODYS, first);
  // Keeps the payout undecided until the server has closed, so the decision has to come from the
  // next one.
  await first.call('/control/speed', { body: { full: true, held: true } });
  await payOut(50, await prove());
  await first.close();
  const next = await startTestServer({ dataDir });
  const request = asker(creator, next);
  // The three rows are the gift, the payout and its refund, so the balance is back at 70. The
  // token from the first server is still accepted after the restart.
  expect([await earningsOf(request), (await amountsOf(request)).length]).toEqual([70, 3]);
  await next.close();
  rmSync(dataDir, { recursive: true });
});

// Besides the two valid addresses: an extra character in front, a change of case, which matters in
// this encoding, an address in hexadecimal form and empty text.
test.each([
  [WALLET, true],
  [NOBODYS, true],
  [`r${WALLET}`, false],
  [WALLET.toLowerCase(), false],
  ['0x52908400098527886E0F7030069857D2E4169EE7', false],
  ['', false],
])('whether %s is an XRP address: %s', (address, is) => {
  expect(isXrpAddress(address)).toBe(is);
});
