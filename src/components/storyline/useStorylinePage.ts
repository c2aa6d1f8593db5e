/*
 * Ties one long-lived page controller to the route, the signed-in reader and React rendering. The
 * controller opens the page again when a listed route parameter or the reader changes, and leaves
 * it on unmount. Its state is returned together with the story start flow.
 */
import { router } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { globalApi } from '@/helpers/net/api';
import { store, useAppSelector } from '@/redux/store';
import { reactions } from '@/services/reactions';
import { createStorylinePageController, type StorylinePageParams } from '@/services/storyline/storylinePage';
import { useStoryStartFlow } from './useStoryStartFlow';

export function useStorylinePage() {
  const route = useRouteParams() as StorylinePageParams;
  const { _storylineId, snapshotType, preview, draft } = route;
  // Undefined means that sign-in has not settled yet and null that it settled without a user, so
  // the controller can tell the two apart.
  const reader = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  const [page] = useState(() =>
    createStorylinePageController({
      globalApi,
      reactions,
      openChatStoryline: () => store.getState().chat.chatInfo?.storylineSnapshot,
      canGoBack: () => router.canGoBack(),
    }),
  );
  useEffect(() => {
    void page.open(route, reader);
  }, [page, _storylineId, snapshotType, preview, draft, reader]);
  useEffect(() => page.leave, [page]);

  const way = useStoryStartFlow({ storylineId: _storylineId, isDraft: draft === 'true' });
  return {
    route,
    page,
    state: useSyncExternalStore(page.subscribe, page.get, page.get),
    ...way,
  };
}
