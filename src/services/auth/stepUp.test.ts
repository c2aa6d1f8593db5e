/*
 * Drives createStepUpAuthentication with scripted operations and fake dialogs. An operation hands
 * out its queued answers and records the arguments of each run, while setUp records what the user
 * was asked. Comparing both lists shows which proof was requested and what the repeated run
 * received.
 */
import { createStepUpAuthentication, StepUpCancelled } from './stepUp';

/**
 * The message repeats the code, which is why 'WRONG_PASSWORD' later appears as the problem passed
 * to askPassword.
 */
const refusal = (data: string, more = {}) => ({ data, message: data, ...more });

/** Objects are thrown as errors. */
function operation(...answers: (string | object)[]) {
  const runs: unknown[][] = [];
  return {
    runs,
    action: async (...args: unknown[]) => {
      runs.push(args);
      const answer = answers.shift();
      if (typeof answer === 'string') return answer;
      // A run beyond the queued answers throws undefined, so it can't pass as a success.
      throw answer;
    },
  };
}

function setUp({ linked = [] as string[], passwords = [] as (string | null)[], reauthFails = null as unknown } = {}) {
  const asked: unknown[] = [];
  const withStepUp = createStepUpAuthentication({
    askSecondFactor: async () => 'token',
    async askPassword(problem) {
      asked.push(problem);
      const password = passwords.shift();
      // An empty queue stands for a user who closes the dialog.
      if (password == null) throw new StepUpCancelled();
      return password;
    },
    closePassword: () => asked.push('closed'),
    linkedProviderIds: () => linked,
    async reauthenticate(id) {
      asked.push(id);
      if (reauthFails) throw reauthFails;
    },
    isReauthCancelled: error => error === 'cancelled',
  });
  return { withStepUp, asked };
}

describe('step-up authentication', () => {
  it('asks for the second factor only once, and rejects if the operation is refused again', async () => {
    // The extra field tells the second refusal from the first, proving that the later one reaches
    // the caller.
    const { runs, action } = operation(refusal('STEP_UP_REQUIRED'), refusal('STEP_UP_REQUIRED', { again: true }));
    await expect(setUp().withStepUp(action)).rejects.toMatchObject({ again: true });
    expect(runs).toEqual([
      [null, {}],
      ['token', {}],
    ]);
  });

  it('asks for the password until it is right, and sends it as typed', async () => {
    const { runs, action } = operation(
      refusal('REAUTH_REQUIRED', { hasPassword: true }),
      refusal('WRONG_PASSWORD'),
      'done',
    );
    const { withStepUp, asked } = setUp({ passwords: ['wrong', ' right '] });
    expect(await withStepUp(action)).toBe('done');
    expect(runs.at(-1)).toEqual([null, { currentPassword: ' right ' }]);
    // The first request has no problem to show. 'closed' appears once, at the end, because the
    // dialog stays open between attempts.
    expect(asked).toEqual([null, 'WRONG_PASSWORD', 'closed']);
  });

  it('requires a new sign-in with a linked provider if the account has no password', async () => {
    const linked = ['facebook.com', 'apple.com'];
    // Builds a new operation each time, since a run uses up its answers.
    const again = () => operation(refusal('REAUTH_REQUIRED'), 'done').action;
    const { withStepUp, asked } = setUp({ linked });
    expect(await withStepUp(again())).toBe('done');
    // Apple is chosen although it is linked second: the search follows the order of
    // SOCIAL_PROVIDERS, not that of the linked ids.
    expect(asked).toEqual(['apple.com']);
    await expect(setUp({ linked, reauthFails: 'cancelled' }).withStepUp(again())).rejects.toBeInstanceOf(
      StepUpCancelled,
    );
    await expect(setUp({ linked, reauthFails: 'broken' }).withStepUp(again())).rejects.toBe('broken');
    // With no linked provider there is nothing to ask for, so the server's own refusal is passed
    // on.
    await expect(setUp().withStepUp(again())).rejects.toMatchObject({ data: 'REAUTH_REQUIRED' });
  });
});
