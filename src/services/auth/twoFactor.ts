/*
 * Holds the state of the two-factor settings dialog and carries out its changes on the server.
 * Apart from open(), actions that send requests go through run(), which lets one work at a time. A
 * change first passes withSecondFactorProof(), which may park it in the verify view until proven()
 * continues it with a token. Where withReauth() wraps it, a refusal can also lead to the password
 * view or a provider's sign-in, after which the change is repeated. Finished changes reload the
 * status and call onChanged.
 */
import { SOCIAL_PROVIDERS } from '@/constants/account';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import type { Severity } from '@/types/requests';
import type { MfaChallenge } from '@/types/signIn';
import type { TotpSetup, TwoFactorStatus } from '@/types/twoFactor';
import type { IdentityProofFields } from './stepUp';

/** `stepUpToken` proves the user's identity; null if no proof was required. */
type Change = (stepUpToken: string | null) => Promise<void>;

/**
 * A waiting change lives in the view itself, so leaving the view, as back() does, also drops the
 * change.
 */
type TwoFactorView =
  | { name: 'main' }
  | { name: 'verify'; challenge: MfaChallenge; change: Change }
  | { name: 'password'; change: Change }
  | ({ name: 'totp' } & TotpSetup)
  | { name: 'confirmPasskey'; credentialId: string };

export interface TwoFactorSettingsState {
  isLoading: boolean;
  isBusy: boolean;
  status: TwoFactorStatus;
  view: TwoFactorView;
  /** Recovery codes are shown once, above every view, until the user confirms that they have saved them. */
  recoveryCodes: string[] | null;
}

interface Options {
  api: Pick<ApiClient, 'get' | 'post' | 'delete'>;
  passkeys: {
    prove: (options: object) => Promise<object>;
    create: (options: object) => Promise<object>;
    defaultName: () => string;
    isCancelled: (error: unknown) => boolean;
  };
  linkedProviderIds: () => string[];
  reauthenticate: (providerId: string) => Promise<unknown>;
  /** Calls `then` when the user returns from the provider's window without a result. */
  onReturn: (then: () => void) => () => void;
  isReauthCancelled: (error: unknown) => boolean;
  /** `key` is a translation key. */
  tell: (key: string, severity?: Severity) => void;
  /** `otherwise` is the translation key of the text for errors without a message of their own. */
  tellError: (error: unknown, otherwise: string) => void;
  onChanged: () => void;
}

const MAIN: TwoFactorView = { name: 'main' };
const NONE: TwoFactorStatus = { enrolled: false, passkeys: [] };

const REAUTH_FAILURES = ['REAUTH_REQUIRED', 'TOO_MANY_ATTEMPTS'];
const isReauthFailure = (error: unknown) => REAUTH_FAILURES.includes(String(asApiError(error).data));

/** Accounts with a second factor must prove it before every change, and the server may also require a new sign-in. */
export function createTwoFactorSettings(options: Options) {
  const { api, passkeys, tell, tellError, onChanged } = options;
  const state = createObservable<TwoFactorSettingsState>({
    isLoading: true,
    isBusy: false,
    status: NONE,
    view: MAIN,
    recoveryCodes: null,
  });
  const set = (changes: Partial<TwoFactorSettingsState>) => state.set({ ...state.get(), ...changes });
  const show = (view: TwoFactorView) => set({ view });

  // The token and the password outlive a single request because the authenticator is set up in
  // two: activateTotp() sends the proof again after beginTotp(). forgetProof() clears both once a
  // change is done, and when the dialog opens.
  let proof: string | null = null;
  let credentials: IdentityProofFields = {};
  const forgetProof = () => {
    proof = null;
    credentials = {};
  };

  // A failed load is told and keeps the previous status, so callers go on as usual; hasChanged()
  // still reports the change.
  const load = async () => {
    try {
      set({ status: (await api.get<TwoFactorStatus>('auth/mfa/status')).data });
    } catch (error) {
      tellError(error, 'common.somethingWentWrong');
    }
    set({ isLoading: false });
  };

  const hasChanged = async () => {
    await load();
    onChanged();
  };

  /** The recovery codes were in the lost response, and can't be shown again. */
  const isEnabledDespiteLostResponse = async () => {
    // Read before load() replaces the status. Only a step from none to some counts: 0 to 8 means
    // that the lost request went through, while 8 to 8 proves nothing and the caller tells its
    // error.
    const { remainingRecoveryCodes: before = 0 } = state.get().status;
    await load();
    if (before || !state.get().status.remainingRecoveryCodes) return false;
    forgetProof();
    show(MAIN);
    onChanged();
    tell('twoFactor.codesLost', 'warning');
    return true;
  };

  /** Cancelling increases the number, so that a late result is ignored. */
  let currentChangeNumber = 0;
  // A call while another is busy is dropped, not queued. A newer number does not stop the work
  // itself, so code that resumes after a long wait compares the number on its own, as
  // repeatAfterProviderSignIn() does.
  const run = async (
    work: () => Promise<void>,
    explain: (error: unknown) => unknown = error => tellError(error, 'common.somethingWentWrong'),
  ) => {
    if (state.get().isBusy) return;
    const mine = ++currentChangeNumber;
    set({ isBusy: true });
    try {
      await work();
    } catch (error) {
      if (mine === currentChangeNumber) await explain(error);
    }
    // An outdated run must leave the flag alone, since it may belong to a newer one.
    if (mine === currentChangeNumber) set({ isBusy: false });
  };

  const explainPasskey = (error: unknown) => {
    if (passkeys.isCancelled(error)) tell('twoFactor.passkeyCancelled', 'info');
    else tellError(error, 'common.somethingWentWrong');
  };

  const withSecondFactorProof = (change: Change) =>
    run(async () => {
      const { enrolled, passkeys } = state.get().status;
      // Pending passkeys don't count as a second factor. With no passkeys at all, every() is true
      // as well, so a plain account goes straight to the change.
      if (!enrolled && passkeys.every(({ pending }) => pending)) return change(null);
      const { data } = await api.post<MfaChallenge>('auth/mfa/step-up', {});
      if (data.enrollmentRequired) return change(null);
      show({ name: 'verify', challenge: data, change });
    });

  const repeatAfterProviderSignIn = async (change: Change, stepUpToken: string | null, refusal: unknown) => {
    const linked = options.linkedProviderIds();
    const provider = Object.values(SOCIAL_PROVIDERS).find(({ id }) => linked.includes(id));
    if (!provider) return tellError(refusal, 'common.somethingWentWrong');
    const mine = currentChangeNumber;
    // Returning only frees the dialog. The number stays the same, so a sign-in that still succeeds
    // is used, and sets the flag again, unless another run or open() came in between.
    const stopWaiting = options.onReturn(() => mine === currentChangeNumber && set({ isBusy: false }));
    try {
      await options.reauthenticate(provider.id).finally(stopWaiting);
      if (mine !== currentChangeNumber) return;
      set({ isBusy: true });
      await change(stepUpToken);
    } catch (error) {
      if (mine !== currentChangeNumber) return;
      if (options.isReauthCancelled(error)) tell('twoFactor.reauthCancelled', 'info');
      else explainPasskey(error);
    }
  };

  // Errors end here instead of reaching run(). The password view and the provider path get the
  // bare `change`, so a second REAUTH_REQUIRED is told to the user and doesn't start another
  // round.
  const withReauth =
    (change: Change): Change =>
    async stepUpToken => {
      try {
        await change(stepUpToken);
      } catch (refusal) {
        const { data, hasPassword } = asApiError(refusal);
        if (data !== 'REAUTH_REQUIRED') explainPasskey(refusal);
        else if (hasPassword) show({ name: 'password', change });
        else await repeatAfterProviderSignIn(change, stepUpToken, refusal);
      }
    };

  const beginTotp: Change = async stepUpToken => {
    const { data: setup } = await api.post<TotpSetup>('auth/mfa/totp/setup', { stepUpToken, ...credentials });
    show({ name: 'totp', ...setup });
  };

  const disableTotp: Change = async stepUpToken => {
    try {
      const { data } = await api.post<Recovery>('auth/mfa/totp/disable', { stepUpToken });
      forgetProof();
      await hasChanged();
      tell('twoFactor.turnedOff', 'warning');
      showCodes(data);
    } catch (error) {
      tellError(error, 'twoFactor.invalidCode');
    }
  };

  const addPasskey: Change = async stepUpToken => {
    // Taken once, so that both requests carry the same proof even though the passkey prompt lies
    // between them.
    const fields = { stepUpToken, ...credentials };
    const { data: request } = await api.post<object>('auth/mfa/passkey/register/options', fields);
    const response = await passkeys.create(request);
    const { data } = await api.post<Recovery & { confirmationRequired?: boolean; credentialId: string }>(
      'auth/mfa/passkey/register/verify',
      { response, name: passkeys.defaultName(), confirm: true, ...fields },
    );
    forgetProof();
    // A passkey that needs confirmation isn't enabled yet, so the reload and onChanged wait for
    // confirmPasskey().
    if (data.confirmationRequired) show({ name: 'confirmPasskey', credentialId: data.credentialId });
    else await passkeyAdded(data);
  };

  const passkeyAdded = async (answer: Recovery) => {
    await hasChanged();
    if (!showCodes(answer)) tell('twoFactor.passkeyAdded');
  };

  const showCodes = (answer: Recovery) => {
    // A null answer, a missing list and an empty one all mean no new codes; codes already on
    // display then stay.
    const recoveryCodes = answer?.recoveryCodes?.length ? answer.recoveryCodes : null;
    if (recoveryCodes) set({ recoveryCodes });
    return recoveryCodes !== null;
  };

  return {
    state,

    open() {
      forgetProof();
      // Outdates any run left from before. Such a run no longer clears isBusy, so the flag is
      // reset here.
      currentChangeNumber++;
      set({ isLoading: true, isBusy: false, view: MAIN, recoveryCodes: null });
      return load();
    },

    setUpTotp: () => withSecondFactorProof(withReauth(beginTotp)),
    turnOffTotp: () => withSecondFactorProof(disableTotp),
    addPasskey: () => withSecondFactorProof(withReauth(addPasskey)),

    removePasskey: (credentialId: string) =>
      withSecondFactorProof(async stepUpToken => {
        // An id with a slash must stay one path segment: 'a/b' becomes 'a%2Fb'.
        await api.delete(`auth/mfa/passkey/${encodeURIComponent(credentialId)}`, {
          data: { stepUpToken },
          headers: stepUpToken ? { 'x-step-up-token': stepUpToken } : {},
        });
        forgetProof();
        await hasChanged();
        tell('twoFactor.passkeyRemoved');
      }),

    /** Continues the change that was waiting for the second factor. */
    proven: (stepUpToken: string) =>
      run(async () => {
        const { view } = state.get();
        if (view.name !== 'verify') return;
        // Must come before the change, which may open a view of its own, such as the password or
        // the setup; afterwards it would close that view.
        show(MAIN);
        proof = stepUpToken;
        await view.change(stepUpToken);
      }),

    activateTotp: (code: string) =>
      run(
        async () => {
          const fields = { code: code.trim(), stepUpToken: proof, ...credentials };
          const { data } = await api.post<Recovery>('auth/mfa/totp/activate', fields);
          forgetProof();
          showCodes(data);
          show(MAIN);
          await hasChanged();
          tell('twoFactor.turnedOn');
        },
        async error => {
          if (!(await isEnabledDespiteLostResponse())) tellError(error, 'twoFactor.invalidCode');
        },
      ),

    confirmPasskey: () =>
      run(async () => {
        const { view } = state.get();
        if (view.name !== 'confirmPasskey') return;
        const { credentialId } = view;
        const url = 'auth/mfa/passkey/register/confirm';
        try {
          const { data: request } = await api.post<object>(`${url}/options`, { credentialId });
          const response = await passkeys.prove(request);
          const { data } = await api.post<Recovery>(`${url}/verify`, { credentialId, response });
          show(MAIN);
          await passkeyAdded(data);
        } catch (error) {
          // Cancelling keeps the view, so the user can try again or abandon the passkey. Other
          // errors lead back to the main view.
          if (passkeys.isCancelled(error)) return explainPasskey(error);
          show(MAIN);
          if (!(await isEnabledDespiteLostResponse())) tellError(error, 'twoFactor.passkeyNotConfirmed');
        }
      }),

    abandonPasskey: () =>
      run(async () => {
        const { view } = state.get();
        if (view.name !== 'confirmPasskey') return;
        const { credentialId } = view;
        show(MAIN);
        // A failure is ignored: the user has given up on the passkey, and the reload shows what
        // the server has kept.
        await api.post('auth/mfa/passkey/register/confirm/abandon', { credentialId }).catch(() => {});
        await load();
        tell('twoFactor.passkeyNotConfirmed', 'info');
      }),

    submitPassword: (currentPassword: string) =>
      run(async () => {
        const { view } = state.get();
        if (view.name !== 'password') return;
        credentials = { currentPassword };
        try {
          await view.change(null);
          // The change may have opened the next view by now, as beginTotp() does; comparing the
          // objects keeps it. Only an untouched password view is closed.
          if (state.get().view === view) show(MAIN);
        } catch (error) {
          if (asApiError(error).data === 'WRONG_PASSWORD') return tellError(error, 'user.wrongPassword');
          // After other errors, such as a cancelled passkey prompt, the password is kept, and a
          // new attempt sends it along without asking again.
          if (isReauthFailure(error)) credentials = {};
          show(MAIN);
          explainPasskey(error);
        }
      }),

    // A request in progress goes on and isBusy stays as it is; only the view and its change are
    // dropped.
    back: () => show(MAIN),
    codesSaved: () => set({ recoveryCodes: null }),
  };
}

type Recovery = { recoveryCodes?: string[] } | null;

export type TwoFactorSettings = ReturnType<typeof createTwoFactorSettings>;
