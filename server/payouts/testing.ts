/*
 * Helpers that bring test users into the state that payouts need: with credit, with earnings and
 * with a second factor. They go through the API of the test server, as a client would, except for
 * the story, which is written directly as a record. `earnTestCreditByGifts` builds on
 * `buyTestCredit`.
 */
import { gifts } from '../../world/gifts';
import { computeTotpCode, getTotpTimeStep } from '../identity/totp';
import type { TestServer, TestUser } from '../testing';

type Server = Pick<TestServer, 'call' | 'member'>;

/**
 * At a price of one dollar, the quantity of gifts equals the dollars spent.
 */
const ONE_DOLLAR_GIFT = gifts.find(({ price }) => price === 1)!;
/**
 * Part of the username, so that several readers of the same author get different names.
 */
let readers = 0;

/** One dollar buys 100 credits. */
export async function buyTestCredit(
  { call }: Pick<Server, 'call'>,
  { token }: Pick<TestUser, 'token'>,
  amountUsd: number,
) {
  const body = { amountUsd, returnUrl: 'http://localhost/store' };
  const { checkoutUrl } = (await call('purchases/paypal/checkout', { token, body })).body.data;
  // The redirect isn't followed, as only the payment itself matters here.
  await fetch(`${checkoutUrl}/pay`, { method: 'POST', redirect: 'manual' });
}

/** Creates a reader who buys credit and gives all of it to an author, who earns 70 percent. Returns the reader. */
export async function earnTestCreditByGifts(
  { call, member }: Server,
  { token }: Pick<TestUser, 'token'>,
  dollars: number,
) {
  const request = async (path: string, token: string, body?: object) => (await call(path, { token, body })).body.data;
  const { _id: _userId, username } = await request('auth/profile', token);
  const row = { _userId, title: 'The Mill', visibility: 'public', status: 'approved', monetized: true };
  // The record is the body itself here, not wrapped in `data` as in the answers that `request`
  // unpacks.
  const { body: story } = await call('/control/records', { body: { collection: 'storylines', row } });
  const reader = await member(`${username}Reader${readers++}`);
  await buyTestCredit({ call }, reader, dollars);
  // With 10 dollars the reader sends ten gifts, of which the author earns 7 dollars.
  await request('tips/batch', reader.token, {
    tips: [{ _tipId: ONE_DOLLAR_GIFT._id, quantity: dollars }],
    contextType: 'storyline',
    _storylineId: story._id,
    anonymous: false,
  });
  return reader;
}

/** The returned function confirms an operation with the second factor; it works up to ten times. */
export async function enableSecondFactor({ call }: Server, { token, password }: Pick<TestUser, 'token' | 'password'>) {
  const post = async (path: string, body: object) => (await call(path, { token, body })).body.data;
  const proof = { currentPassword: password };
  const { secret } = await post('auth/mfa/totp/setup', proof);
  const { recoveryCodes } = await post('auth/mfa/totp/activate', {
    ...proof,
    code: computeTotpCode(secret, getTotpTimeStep()),
  });
  return async (): Promise<string> => {
    const { mfaToken } = await post('auth/mfa/step-up', {});
    // Each call removes one recovery code from the list, so the returned function can't go on
    // forever.
    return (await post('auth/mfa/verify', { mfaToken, code: recoveryCodes.pop() })).stepUpToken;
  };
}
