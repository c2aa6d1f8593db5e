/*
 * Drives the credential functions with fake provider SDKs to check retries, the choice of account
 * and which errors count as cancelled. The Google fake takes its answers from a queue, one per
 * sign-in, while the Facebook fake repeats a fixed one. The translation function returns its key,
 * so error messages are bare keys.
 */
import { createProviderCredentials, type SignInProviderSdks } from './providerCredentials';
import { isProviderDialogCancelled } from './providerErrors';

const google = (answers: Awaited<ReturnType<SignInProviderSdks['google']['signIn']>>[], accessToken?: string) => ({
  hasPlayServices: jest.fn(async () => true),
  signIn: jest.fn(async () => answers.shift()!),
  getTokens: async () => {
    // Rejects by default, so an ID token alone has to be enough.
    if (!accessToken) throw new Error('no tokens');
    return { accessToken };
  },
  signOut: jest.fn(async () => null),
});

const facebook = (answer: { cancelled?: boolean; token?: string; email?: string }) => ({
  logOut: async () => {
    // Fails on purpose: a Facebook sign-in must go on when logging out does not work.
    throw new Error('nobody is logged in');
  },
  logIn: async () => ({ isCancelled: answer.cancelled }),
  getAccessToken: async () => answer.token,
  getEmail: async () => answer.email,
});

const credentials = (services: Partial<SignInProviderSdks>) =>
  createProviderCredentials({ google: google([]), ...services }, key => key);

describe('sign-in provider credentials on phones', () => {
  it('retries a Google sign-in without a token once, then rejects', async () => {
    // The first answer has no token in either place, so a second sign-in runs and its nested token
    // is used.
    const second = google([{ type: 'success' }, { type: 'success', data: { idToken: 'id' } }]);
    expect(await credentials({ google: second }).google('link')).toMatchObject({ idToken: 'id' });
    // The third answer holds a token but must never be asked for.
    const never = google([{ type: 'success' }, { type: 'success' }, { type: 'success', idToken: 'late' }]);
    await expect(credentials({ google: never }).google('link')).rejects.toMatchObject({
      code: 'auth/missing-id-token',
    });
    expect(never.signIn).toHaveBeenCalledTimes(2);
  });

  it('signs out the previous Google account before a sign-in, but not before linking an account', async () => {
    const service = google([{ idToken: 'a' }, { idToken: 'b' }], 'access');
    await credentials({ google: service }).google('link');
    expect(service.signOut).not.toHaveBeenCalled();
    expect(await credentials({ google: service }).google('signIn')).toMatchObject({
      idToken: 'b',
      accessToken: 'access',
    });
    // Still one, because both sign-ins brought a token and no retry signed out again.
    expect(service.signOut).toHaveBeenCalledTimes(1);
  });

  it('distinguishes a cancelled provider dialog from a failed sign-in', async () => {
    // Google reports this in `type`, Facebook in `isCancelled`; both must end as the same kind of
    // error.
    const dismissals = [
      credentials({ google: google([{ type: 'cancelled' }]) }).google('signIn'),
      credentials({ facebook: facebook({ cancelled: true }) }).facebook('signIn'),
    ];
    for (const way of dismissals) expect(isProviderDialogCancelled(await way.catch(error => error))).toBe(true);
    // In turn: no access token, no email address while linking, and no Apple SDK.
    const failures = [
      credentials({ facebook: facebook({ email: 'ada@example.com' }) }).facebook('signIn'),
      credentials({ facebook: facebook({ token: 'token' }) }).facebook('link'),
      credentials({}).apple('signIn'),
    ];
    for (const way of failures) {
      // Turns the rejection into a value; an unexpected success gives null and fails the next
      // check.
      const error = await way.then(
        () => null,
        failure => failure,
      );
      expect(error).toBeInstanceOf(Error);
      expect(isProviderDialogCancelled(error)).toBe(false);
    }
  });

  it('accepts a Facebook sign-in that returns both a token and an email address', async () => {
    const way = credentials({ facebook: facebook({ token: 'token', email: 'ada@example.com' }) }).facebook('signIn');
    expect(await way).toMatchObject({ accessToken: 'token' });
  });
});
