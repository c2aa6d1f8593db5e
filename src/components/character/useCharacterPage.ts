/*
 * Connects the character page's controller to React: route and reader go in, its state comes out.
 * One controller lives as long as the component.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { globalApi } from '@/helpers/net/api';
import { store, useAppSelector } from '@/redux/store';
import { type CharacterPageParams, createCharacterPageController } from '@/services/detail/characterPage';
import { reactions } from '@/services/reactions';

export function useCharacterPage() {
  const route = useRouteParams() as CharacterPageParams;
  const { _characterId, _storylineId, snapshotType, preview, draft } = route;
  // Undefined means that sign-in isn't settled yet, null that nobody is signed in.
  const reader = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  const [page] = useState(() =>
    createCharacterPageController({
      globalApi,
      reactions,
      // Read on demand, so changes here don't render the page again.
      openChat: () => store.getState().chat.chatInfo,
      editedStoryline: () => store.getState().edit.storyline,
    }),
  );
  // Lists single fields, because a new route object with equal values mustn't open the page again.
  useEffect(() => {
    void page.open(route, reader);
  }, [page, _characterId, _storylineId, snapshotType, preview, draft, reader]);
  useEffect(() => page.leave, [page]);
  return { route, page, state: useSyncExternalStore(page.subscribe, page.get, page.get) };
}
