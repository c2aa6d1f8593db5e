/*
 * Drops a playlist page from the navigation history once it is out of focus and the player has
 * moved on to a different collection.
 */
import { useIsFocused, useNavigation, useRoute } from 'expo-router';
import { CommonActions } from 'expo-router/react-navigation';
import { useEffect } from 'react';
import { useAppSelector } from '@/redux/store';

/**
 * Contexts of any other type leave the page in place.
 */
const MOVES_ON: readonly string[] = ['album', 'playlist', 'radio'];

/** Removes this page from the history when another collection is playing and its page is open. */
export function useRemoveStalePlaylistPage(playlistId: string) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const hasMovedOn = useAppSelector(
    ({ player: { context } }) => context !== null && MOVES_ON.includes(context.type) && context.id !== playlistId,
  );
  const isStale = !isFocused && hasMovedOn;
  useEffect(() => {
    if (!isStale) return;
    navigation.dispatch(state => {
      // The index must point at an existing route: with three routes and index 2, removing one
      // gives index 1.
      const routes = state.routes.filter(route => route.key !== key);
      return CommonActions.reset({ ...state, routes, index: Math.min(state.index, routes.length - 1) });
    });
  }, [isStale, navigation, key]);
}
