/*
 * Connects the two-factor settings service to React. The service is created once with its
 * dependencies (API, passkeys, reauthentication, messages) and keeps its own state, to which the
 * component subscribes. Callers get the service's actions together with the current state as plain
 * data.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { onReturnFromSignInWindow } from '@/helpers/device/window/signInWindowReturn';
import {
  defaultPasskeyName,
  isPasskeyCancelled,
  startPasskeyAuthentication,
  startPasskeyRegistration,
} from '@/helpers/identity/passkey';
import { isReauthCancelled, reauthenticateWithProvider } from '@/helpers/identity/reauth';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { store } from '@/redux/store';
import {
  createTwoFactorSettings,
  type TwoFactorSettings,
  type TwoFactorSettingsState,
} from '@/services/auth/twoFactor';
import { showMessage } from '@/services/dialogs';

export type TwoFactorSetupControls = Omit<TwoFactorSettings, 'state'> & { state: TwoFactorSettingsState };

export function useTwoFactorSetup(onChanged?: () => void): TwoFactorSetupControls {
  const { t } = useTranslation();
  // The service outlives single renders, so its callbacks read `t` and `onChanged` through this
  // ref; captured directly, they would stay those of the first render.
  const newest = useRef({ onChanged, t });
  useEffect(() => {
    newest.current = { onChanged, t };
  });
  // The lazy initialiser runs on mount, so later renders keep the same service, its state and its
  // action functions.
  const [{ state, ...actions }] = useState(() =>
    createTwoFactorSettings({
      api,
      passkeys: {
        prove: startPasskeyAuthentication,
        create: startPasskeyRegistration,
        defaultName: defaultPasskeyName,
        isCancelled: isPasskeyCancelled,
      },
      // Read from the store at call time, so providers linked later are included; no user gives an
      // empty list.
      linkedProviderIds: () => (store.getState().auth.user?.providers ?? []).map(({ providerId }) => providerId),
      reauthenticate: reauthenticateWithProvider,
      isReauthCancelled,
      onReturn: onReturnFromSignInWindow,
      tell: (key, severity) => showMessage(newest.current.t(key), severity),
      // An empty or absent API message falls back to the translated `otherwise` key.
      tellError: (error, otherwise) => showMessage(asApiError(error).message || newest.current.t(otherwise), 'error'),
      onChanged: () => newest.current.onChanged?.(),
    }),
  );
  return { ...actions, state: useSyncExternalStore(state.subscribe, state.get) };
}
