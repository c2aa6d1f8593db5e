/*
 * Reloads the chat list when the user pulls it, comes back to the screen or presses its tab again.
 * The three ways share the list's `refresh`, and signed-out users trigger no reload.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { refreshProfile } from '@/services/profile/profile';
import type { useChatList } from './useChatList';

/** The list may scroll only after the screen's opening animation. */
const REST_MS = 100;

export function useReloadChatList(
  { refresh: reload, loading }: Pick<ReturnType<typeof useChatList>, 'refresh' | 'loading'>,
  scrollToTop: (isAnimated: boolean) => void,
) {
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const { isRefreshing, pull } = usePullToRefresh(reload);
  const refresh = () => void (isSignedIn && pull());

  const isFocused = useIsFocused();
  // The list itself loads its first page, so the first visit must not reload it.
  const isReturn = useRef(false);
  // Returns the timer for the effect to clear, or undefined when there is nothing to reload. The
  // profile is refreshed on the first visit too.
  const arrive = useEffectEvent(() => {
    if (isSignedIn) void refreshProfile(globalApi);
    if (!isReturn.current || !isSignedIn) return;
    return setTimeout(() => {
      scrollToTop(false);
      void reload();
    }, REST_MS);
  });
  useEffect(() => {
    if (!isFocused) return;
    const timer = arrive();
    // Must come after `arrive`, which would otherwise take the first visit for a return.
    isReturn.current = true;
    return () => clearTimeout(timer);
  }, [isFocused]);

  const presses = useRefresh().refreshState.chats ?? 0;
  const pressedAgain = useEffectEvent(() => {
    // A press during a load is dropped, so that reloads don't pile up.
    if (loading || isRefreshing) return;
    scrollToTop(true);
    refresh();
  });
  useEffect(() => {
    // A count of 0 means that no press has happened yet, so mounting alone doesn't reload.
    if (presses > 0) pressedAgain();
  }, [presses]);

  return { isRefreshing, refresh };
}
