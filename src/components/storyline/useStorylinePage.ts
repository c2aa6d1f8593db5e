import { router } from 'expo-router';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { api, globalApi } from '@/helpers/net/api';
import { store, useAppSelector } from '@/redux/store';
import { signInAsGuest } from '@/services/auth/guest';
import { reactions } from '@/services/reactions';
import { createStartFlow } from '@/services/storyline/startFlow';
import { createStorylinePage, type StorylineRoute } from '@/services/storyline/storylinePage';

/** The storyline that the address names, and the way into it. */
export function useStorylinePage() {
  const route = useRouteParams() as StorylineRoute;
  const { _storylineId, snapshotType, preview, draft } = route;
  const reader = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  const [page] = useState(() =>
    createStorylinePage({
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

  const subject = { storylineId: _storylineId, isDraft: draft === 'true' };
  const newest = useRef(subject);
  useEffect(() => {
    newest.current = subject;
  });
  const [flow] = useState(() =>
    createStartFlow({ api, signInAsGuest, subject: () => newest.current, replace: href => router.replace(href) }),
  );
  useEffect(flow.enter, [flow]);

  return {
    route,
    page,
    state: useSyncExternalStore(page.subscribe, page.get, page.get),
    flow,
    start: useSyncExternalStore(flow.subscribe, flow.get, flow.get),
  };
}
