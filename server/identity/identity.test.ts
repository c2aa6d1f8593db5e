/*
 * Checks that `callerOf` stores the language that a request names, and that a request naming none
 * leaves the stored one alone.
 */
import type { FastifyRequest } from 'fastify';
import type { MailService } from '../../kit/mail';
import { openStore } from '../collections';
import { createIdentityService } from './identity';
import { createTokenService } from './tokens';

test('remembers the language of the last request that names one', async () => {
  const store = openStore(null);
  // The mail service is an empty object, so nothing in this test may send a letter.
  const identity = createIdentityService({ store, tokens: createTokenService(null), mail: {} as MailService });
  const account = store.accounts.add({ providers: [], lastSignInAt: '' });
  const { idToken: authorization } = await identity.tokensFor(identity.signIn(account, 'anonymous'));
  const ask = (headers: object) => identity.callerOf({ headers: { authorization, ...headers } } as FastifyRequest);
  await ask({ 'x-language-code': 'de' });
  // Has no language header, so 'de' must survive it.
  await ask({});
  expect(store.accounts.get(account._id)?.language).toBe('de');
  await ask({ 'x-language-code': 'en' });
  expect(store.accounts.get(account._id)?.language).toBe('en');
});
