import { gifts } from '../../world/gifts';
import { totpCode, totpStep } from '../identity/totp';
import type { TestMember, TestServer } from '../testing';

type Server = Pick<TestServer, 'call' | 'member'>;

/** A gift that costs one dollar. */
const QUILL = gifts.find(({ price }) => price === 1)!;
let readers = 0;

/** Buys credit; one dollar buys 100 displayed credits. */
export async function buyCredit(
  { call }: Pick<Server, 'call'>,
  { token }: Pick<TestMember, 'token'>,
  amountUsd: number,
) {
  const body = { amountUsd, returnUrl: 'http://localhost/store' };
  const { checkoutUrl } = (await call('purchases/paypal/checkout', { token, body })).body.data;
  await fetch(`${checkoutUrl}/pay`, { method: 'POST', redirect: 'manual' });
}

/** Creates a reader who buys credit and gives all of it to an author, who earns 70 percent. Returns the reader. */
export async function earnByGifts({ call, member }: Server, { token }: Pick<TestMember, 'token'>, dollars: number) {
  const ask = async (path: string, token: string, body?: object) => (await call(path, { token, body })).body.data;
  const { _id: _userId, username } = await ask('auth/profile', token);
  const row = { _userId, title: 'The Mill', visibility: 'public', status: 'approved', monetized: true };
  const { body: story } = await call('/control/records', { body: { collection: 'storylines', row } });
  const reader = await member(`${username}Reader${readers++}`);
  await buyCredit({ call }, reader, dollars);
  await ask('tips/batch', reader.token, {
    tips: [{ _tipId: QUILL._id, quantity: dollars }],
    contextType: 'storyline',
    _storylineId: story._id,
    anonymous: false,
  });
  return reader;
}

/** Switches on the second factor. Returns a function that confirms an operation with it; it works up to ten times. */
export async function enableSecondFactor(
  { call }: Server,
  { token, password }: Pick<TestMember, 'token' | 'password'>,
) {
  const post = async (path: string, body: object) => (await call(path, { token, body })).body.data;
  const proof = { currentPassword: password };
  const { secret } = await post('auth/mfa/totp/setup', proof);
  const { recoveryCodes } = await post('auth/mfa/totp/activate', { ...proof, code: totpCode(secret, totpStep()) });
  return async (): Promise<string> => {
    const { mfaToken } = await post('auth/mfa/step-up', {});
    return (await post('auth/mfa/verify', { mfaToken, code: recoveryCodes.pop() })).stepUpToken;
  };
}
