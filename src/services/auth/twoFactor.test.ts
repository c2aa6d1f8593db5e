/*
 * Runs the two-factor settings against a scripted server and checks the view, the requests sent
 * and what the user was told. open() builds the dialog with fake passkeys and a fake sign-in
 * provider, loads the first status and hands back the recordings. Answers are queued by path, so
 * the position of a status answer has to match the reload that a flow makes at that point.
 */
import { createTwoFactorSettings } from './twoFactor';

type Answer = object | (() => object);

/**
 * Builds an answer that fails like a refused request: `data` holds the code that the dialog
 * branches on, and `message` is what ends up in `told`. For example, refusal('WRONG_CODE') is
 * recorded as 'said WRONG_CODE'.
 */
const refusal =
  (data: string, more = {}) =>
  () => {
    throw { data, message: `said ${data}`, ...more };
  };
const AUTHENTICATOR = { enrolled: true, remainingRecoveryCodes: 8, passkeys: [] };
/**
 * The only passkey is pending, so it does not count as a second factor and changes start without a
 * step-up request.
 */
const NOTHING = { enrolled: false, passkeys: [{ credentialId: 'p', name: 'Phone', pending: true }] };

async function open(answers: Record<string, Answer[]>, { linked = [] as string[], reauthFails = '' } = {}) {
  const sent: [string, unknown][] = [];
  const told: string[] = [];
  const call = async (path: string, body?: unknown) => {
    const url = path.replace('auth/mfa/', '');
    // Status reads are left out, so `sent` has only the requests that belong to a change.
    if (url !== 'status') sent.push([url, body]);
    const list = answers[url] ?? [];
    // Answers are used up in order, but the last one stays and repeats: with [NOTHING], each
    // reload gives the same status. A path without answers gets an empty object.
    const answer = (list.length > 1 ? list.shift() : list[0]) ?? {};
    return { data: typeof answer === 'function' ? answer() : answer } as never;
  };
  const provider = { comeBack: () => {}, answer: null as Promise<unknown> | null };
  const dialog = createTwoFactorSettings({
    api: { get: call, post: call, delete: call },
    passkeys: {
      prove: async () => ({ id: 'proof' }),
      create: async () => ({ id: 'new' }),
      defaultName: () => 'Chrome on Linux',
      isCancelled: error => error === 'closed',
    },
    linkedProviderIds: () => linked,
    reauthenticate: async id => {
      told.push(id);
      if (reauthFails) throw reauthFails;
      await provider.answer;
    },
    onReturn(then) {
      provider.comeBack = then;
      return () => {};
    },
    isReauthCancelled: error => error === 'cancelled',
    tell: key => told.push(key),
    tellError: (error, otherwise) => told.push((error as { message?: string }).message || otherwise),
    onChanged: () => told.push('changed'),
  });
  await dialog.open();
  return { dialog, provider, sent, told, view: () => dialog.state.get().view.name };
}

describe('two-factor settings', () => {
  it('asks again after a wrong password, and sends it with each step of the authenticator setup', async () => {
    const { dialog, sent, told, view } = await open({
      status: [NOTHING, NOTHING, AUTHENTICATOR],
      'totp/setup': [
        refusal('REAUTH_REQUIRED', { hasPassword: true }),
        refusal('WRONG_PASSWORD'),
        { secret: 'ABC', otpauthUri: 'otpauth://totp/x' },
      ],
      'totp/activate': [refusal('WRONG_CODE'), { recoveryCodes: ['one', 'two'] }],
    });
    await dialog.setUpTotp();
    await dialog.submitPassword('guess');
    expect(view()).toBe('password');
    await dialog.submitPassword(' right ');
    expect(dialog.state.get().view).toMatchObject({ name: 'totp', secret: 'ABC' });
    await dialog.activateTotp('000000');
    expect(view()).toBe('totp');
    await dialog.activateTotp(' 123456 ');

    const proof = { stepUpToken: null, currentPassword: ' right ' };
    // Skips the setup requests without a password and with 'guess'. The password keeps its spaces,
    // while the code is trimmed.
    expect(sent.slice(2)).toEqual([
      ['totp/setup', proof],
      ['totp/activate', { code: '000000', ...proof }],
      ['totp/activate', { code: '123456', ...proof }],
    ]);
    expect(told).toEqual(['said WRONG_PASSWORD', 'said WRONG_CODE', 'changed', 'twoFactor.turnedOn']);
    expect(dialog.state.get()).toMatchObject({
      view: { name: 'main' },
      status: AUTHENTICATOR,
      recoveryCodes: ['one', 'two'],
      isBusy: false,
    });
  });

  it('tells the user when the authenticator is on but the response with the recovery codes was lost', async () => {
    const { dialog, told, view } = await open({
      status: [NOTHING, NOTHING, AUTHENTICATOR],
      'totp/setup': [{ secret: 'ABC' }],
      'totp/activate': [refusal('WRONG_CODE'), refusal('NO_ANSWER')],
    });
    await dialog.setUpTotp();
    await dialog.activateTotp('000000');
    expect(view()).toBe('totp');
    // This time the reload reports 8 recovery codes where there were none, so the failure is taken
    // for a lost response. After '000000' it still reported none, and the setup went on.
    await dialog.activateTotp('123456');
    expect([view(), told]).toEqual(['main', ['said WRONG_CODE', 'changed', 'twoFactor.codesLost']]);
  });

  it('requires the second factor for every change, and runs the change once with the new token', async () => {
    const { dialog, sent, told, view } = await open({
      status: [AUTHENTICATOR],
      'step-up': [{ mfaToken: 'm', methods: ['totp'] }],
      'passkey/a%2Fb': [refusal('STEP_UP_REQUIRED'), {}],
    });
    await dialog.removePasskey('a/b');
    expect(view()).toBe('verify');
    dialog.back();
    // back() has dropped the waiting change, so a token that arrives now finds no verify view and
    // sends nothing: the step-up request stays the only one.
    await dialog.proven('late');
    expect(sent).toHaveLength(1);
    // 'first' is refused, and the dialog must ask for the factor again instead of reusing that
    // token; 'second' goes through.
    for (const token of ['first', 'second']) {
      await dialog.removePasskey('a/b');
      await dialog.proven(token);
    }
    const headers = { 'x-step-up-token': 'second' };
    expect(sent.at(-1)).toEqual(['passkey/a%2Fb', { data: { stepUpToken: 'second' }, headers }]);
    expect(told).toEqual(['said STEP_UP_REQUIRED', 'changed', 'twoFactor.passkeyRemoved']);
  });

  it('enables a new passkey only after it is confirmed, and lets the user abandon it', async () => {
    const { dialog, sent, told, view } = await open({
      status: [NOTHING],
      'passkey/register/verify': [{ confirmationRequired: true, credentialId: 'c' }],
      'passkey/register/confirm/options': [
        () => {
          // Plays the user closing the passkey prompt, since isCancelled recognises 'closed'. The
          // view must stay, so that the confirmation can be tried again.
          throw 'closed';
        },
        {},
      ],
      'passkey/register/confirm/verify': [{ recoveryCodes: ['one'] }],
    });
    await dialog.addPasskey();
    expect(sent[1]).toMatchObject([
      'passkey/register/verify',
      { name: 'Chrome on Linux', response: { id: 'new' }, confirm: true, stepUpToken: null },
    ]);
    await dialog.confirmPasskey();
    expect(view()).toBe('confirmPasskey');
    await dialog.confirmPasskey();
    expect(dialog.state.get()).toMatchObject({ view: { name: 'main' }, recoveryCodes: ['one'] });
    // There is no 'twoFactor.passkeyAdded' here, because the recovery codes appear instead.
    expect(told).toEqual(['twoFactor.passkeyCancelled', 'changed']);

    await dialog.addPasskey();
    await dialog.abandonPasskey();
    expect(sent.at(-1)).toEqual(['passkey/register/confirm/abandon', { credentialId: 'c' }]);
    expect([view(), told.at(-1)]).toEqual(['main', 'twoFactor.passkeyNotConfirmed']);
  });

  it.each([
    ['the first linked provider in a fixed order is used', ['facebook.com', 'google.com'], '', 'totp', ['google.com']],
    ['the user cancels the sign-in', ['google.com'], 'cancelled', 'main', ['google.com', 'twoFactor.reauthCancelled']],
    ['no provider is linked', [], '', 'main', ['said REAUTH_REQUIRED']],
  ])(
    'requires a new sign-in with a linked provider if the account has no password: %s',
    async (_, linked, reauthFails, view, told) => {
      // Without `hasPassword` the refusal leads to a provider. The second answer is for the
      // repeated setup, which only the first case reaches.
      const setup = [refusal('REAUTH_REQUIRED'), { secret: 'ABC' }];
      const opened = await open({ status: [NOTHING], 'totp/setup': setup }, { linked, reauthFails });
      await opened.dialog.setUpTotp();
      expect([opened.view(), opened.told]).toEqual([view, told]);
    },
  );

  it('stops waiting for a provider’s window when the user returns, and ignores its late result', async () => {
    const setup = [refusal('REAUTH_REQUIRED'), { secret: 'ABC' }];
    const { dialog, provider, sent, view } = await open(
      { status: [NOTHING], 'totp/setup': setup },
      { linked: ['google.com'] },
    );
    let confirm = () => {};
    provider.answer = new Promise<void>(resolve => {
      confirm = resolve;
    });
    const first = dialog.setUpTotp();
    // Lets the pending promises run until the change waits at the provider. Awaiting `first` here
    // would hang, because its answer comes only with confirm().
    for (let i = 0; i < 10; i++) await Promise.resolve();
    expect(dialog.state.get().isBusy).toBe(true);
    provider.comeBack();
    expect(dialog.state.get().isBusy).toBe(false);
    await dialog.setUpTotp();
    confirm();
    await first;
    // One setup request per attempt: a third would mean that the late sign-in had repeated the
    // first change.
    expect([view(), sent.length]).toEqual(['totp', 2]);
  });
});
