/*
 * Keeps the signed-in user's profile fresh: it reloads when the screen gains focus, on request,
 * and when the `profile` refresh counter changes. The focus reload runs in the background, while
 * `refresh` also drives `isRefreshing`.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { auth } from '@/config/firebase';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { globalApi } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { store } from '@/redux/store';
import { reloadProfile } from '@/services/profile/profile';

export function useReloadOwnProfile() {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !auth.currentUser) return;
    reloadProfile(globalApi).catch(error => {
      // For these errors, `AccountErrorNotice` already shows a message.
      if (![401, 403].includes(asApiError(error).status ?? 0)) showSystemAlert(userErrorMessage(error));
    });
  }, [isFocused]);

  const refresh = async () => {
    if (!store.getState().auth.user) return;
    setIsRefreshing(true);
    try {
      // A new token also reloads the profile.
      await auth.currentUser?.getIdToken(true);
    } catch (error) {
      showSystemAlert(userErrorMessage(asApiError(error)));
    }
    // Reached after a failure too, because the error is caught above.
    setIsRefreshing(false);
  };

  const presses = useRefresh().refreshState.profile ?? 0;
  // Starts at the current count, so earlier presses do not cause a refresh on mounting.
  // `useEffectEvent` lets the effect call the latest `refresh` without depending on it.
  const seen = useRef(presses);
  const pressedAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (presses === seen.current) return;
    seen.current = presses;
    void pressedAgain();
  }, [presses]);

  return { isRefreshing, refresh };
}
