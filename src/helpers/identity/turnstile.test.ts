/*
 * Checks the captcha's script loader and what it reports, with a fake Turnstile object. `page`
 * keeps the options of each render in `shown`, so that tests can fire the callbacks themselves,
 * and collects tokens and error codes in one list to show their order.
 */
import { createTurnstileLoader, openTurnstileCaptcha, type Turnstile } from './turnstile';

/**
 * A timer fires after the pending promise callbacks, so the load has been handled by then.
 */
const settled = () => new Promise(done => setTimeout(done));

function page() {
  const shown: Parameters<Turnstile['render']>[1][] = [];
  // `push` returns the new length, so the first widget is 'check 1'.
  const turnstile = {
    render: jest.fn((_, options) => `check ${shown.push(options)}`),
    reset: jest.fn(),
    remove: jest.fn(),
  };
  const told: unknown[] = [];
  const open = (load: () => Promise<Turnstile>) =>
    openTurnstileCaptcha({
      load,
      siteKey: 'key',
      container: () => ({}) as HTMLElement,
      onToken: token => told.push(token),
      onError: code => told.push(code),
    });
  return { shown, turnstile, told, open };
}

describe('Turnstile captcha', () => {
  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
  afterEach(() => jest.restoreAllMocks());

  it('loads the script once for concurrent captchas, and again after a failure', async () => {
    const { turnstile } = page();
    let present: Turnstile | undefined;
    const addScript = jest.fn().mockRejectedValueOnce(new Error('blocked'));
    addScript.mockImplementation(async () => {
      present = turnstile;
    });
    const load = createTurnstileLoader(() => present, addScript);
    // The first two calls share the failed load and the next two share the second: four calls, two
    // scripts.
    await expect(Promise.all([load(), load()])).rejects.toThrow('blocked');
    expect(await Promise.all([load(), load()])).toEqual([turnstile, turnstile]);
    expect(addScript).toHaveBeenCalledTimes(2);
  });

  it('clears the token when the captcha expires, fails, is reset or is closed', async () => {
    const { shown, turnstile, told, open } = page();
    const check = open(async () => turnstile);
    // Nothing is rendered yet, so this reset must report nothing.
    check.reset();
    await settled();
    shown[0]!.callback('t1');
    shown[0]!['expired-callback']();
    shown[0]!['error-callback']('');
    check.reset();
    shown[0]!.callback('t2');
    check.close();
    // After 't1', expiry gives null, the failure null and its code, and the reset null. Closing
    // withdraws 't2' with the last null.
    expect(told).toEqual(['t1', null, null, 'challenge-error', null, 't2', null]);
    expect(turnstile.remove).toHaveBeenCalledWith('check 1');
  });

  it('does not render in a form that was closed while the script was loading', async () => {
    const { turnstile, told, open } = page();
    open(async () => turnstile).close();
    // A load that fails after closing must stay silent too.
    open(() => Promise.reject(new Error('blocked'))).close();
    await settled();
    expect(turnstile.render).not.toHaveBeenCalled();
    expect(told).toEqual([]);
  });
});
