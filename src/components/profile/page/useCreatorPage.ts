/*
 * Gathers what a creator's page needs: the profile record, the follow state, two lists of works
 * and the actions on them. The route parameters decide which list and panel are chosen, so the
 * `show...` methods change the route and the new values come back through the next render. Loaded
 * data is merged with the reader's own account and follow state before it is returned. A second
 * list loads when it is chosen or when a wide window has room for it.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useContentList } from '@/components/kit/lists/useContentList';
import { useFollowUser } from '@/components/kit/useReactions';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { auth } from '@/config/firebase';
import { CREATOR_TAB, type CreatorTab, PROFILE_PANEL } from '@/constants/content';
import { PROFILE_CONTENT_SKELETON_ROWS } from '@/constants/lists';
import { api, globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { getProfilePageUrl, shareProfile } from '@/services/detail/sharing';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { reactions } from '@/services/reactions';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import { unblock } from '@/services/unblock';
import type { FeedItem } from '@/types/feed';
import type { ProfileHeaderUser } from '../ProfileHeader';

const WORKS_SHARE_OF_WIDTH = 0.7;

type Params = { _creatorId: string; tab?: string; panel?: string; action?: string; email?: string };

export function useCreatorPage() {
  const { t } = useTranslation();
  const { _creatorId, tab, panel = PROFILE_PANEL.CONTENT, ...params } = useRouteParams<Params>();
  // Any value of `tab` other than the character one, including a missing or misspelled one, falls
  // back to storylines.
  const type: CreatorTab = tab === CREATOR_TAB.CHARACTER ? CREATOR_TAB.CHARACTER : CREATOR_TAB.STORYLINE;
  const own = useAppSelector(state => state.auth.user);
  const isOwnProfile = own?._id === _creatorId;

  const { value, error, reload } = useServerRecord<ProfileHeaderUser>({
    key: `${_creatorId} ${own?._id}`,
    async load(signal) {
      // Taken before the request, so `learn` receives the time of asking, not the later time of
      // the answer.
      const askedAt = reactions.now();
      const { data } = await globalApi.get<ProfileHeaderUser>(`users/${_creatorId}`, { signal });
      reactions.learn({ _userId: data._id, user: data }, askedAt);
      return data;
    },
  });
  const { isFollowing, followerCount, follow } = useFollowUser(value);
  const [followChanges, setFollowChanges] = useState(0);
  // On the reader's own page, name, bio and covers come from the store, so an edit shows without
  // reloading this record. `user` below still stays null until the record itself has loaded.
  const now = isOwnProfile && own ? { ...value, ...ownLooks(own) } : value;
  const user = value && now ? { ...now, _id: value._id, followed: isFollowing, followerCount } : null;

  const { windowWidth, isDesktopLayout, isWideLayout } = useLayoutContext();
  const grid = useCardGrid(windowWidth * (isDesktopLayout ? WORKS_SHARE_OF_WIDTH : 1));
  // Fixed when the page opens, because a change after rotating the device would skip items.
  const [pageSize] = useState(grid.numColumns * PROFILE_CONTENT_SKELETON_ROWS);
  const work = { creatorId: _creatorId, readerId: own?._id, pageSize };
  const [hasRoom, setHasRoom] = useState(false);
  // Both hooks run on every render, as React requires; `isShown` is what holds back the loading of
  // the unchosen list.
  const lists = {
    storyline: useWork('storyline', { ...work, isShown: hasRoom || type === 'storyline' }),
    character: useWork('character', { ...work, isShown: hasRoom || type === 'character' }),
  };
  const other: CreatorTab = type === 'storyline' ? 'character' : 'storyline';
  const { items, loading, hasMore } = lists[type];
  // With only one or two rows of works, half of a wide window would stay empty.
  const leavesRoom = isWideLayout && !loading && !hasMore && items.length > 0 && items.length <= 2 * grid.numColumns;
  // Set during render and never cleared, which ends the repeat after one pass. With 4 columns, a
  // finished list of 8 works leaves room and one of 9 does not. `more` follows the current
  // `leavesRoom`, so the extra works can disappear again while their list stays loaded.
  if (leavesRoom && !hasRoom) setHasRoom(true);

  const person = { _id: _creatorId, username: user?.username ?? '', referral: own?.referral };
  return {
    ...params,
    creatorId: _creatorId,
    user,
    error,
    isOwnProfile,
    type,
    panel,
    list: lists[type],
    more: leavesRoom && lists[other].items.length > 0 ? { type: other, items: lists[other].items } : null,
    grid,
    followChanges,
    reload,
    // Both parts run at the same time, and the result is true only when both report success.
    refresh: async () => (await Promise.all([reload(), lists[type].refresh()])).every(Boolean),
    // The panel is reset together with the tab, otherwise the new list would stay behind an open
    // panel.
    showType: (tab: CreatorTab) => router.setParams({ tab, panel: PROFILE_PANEL.CONTENT }),
    showPanel: (panel: string) => router.setParams({ panel }),
    // Inside this method, `follow` means the function from `useFollowUser`, since a method name
    // creates no variable. The count rises after that call has finished, and not if it throws.
    async follow() {
      await follow();
      setFollowChanges(count => count + 1);
    },
    link: getProfilePageUrl(person),
    share: () => shareProfile(person),
    // Does not ask first; callers use `askToBlock` for that. A falsy result from the loading layer
    // ends the method, so the message and the move to another page follow success alone. `replace`
    // keeps the blocked profile from being the page behind the new one.
    async block() {
      if (!(await runWithLoadingLayer(() => api.post(`users/${_creatorId}/block`)))) return;
      // Blocking has already succeeded, so an error while renewing the token is ignored.
      auth.currentUser?.getIdToken(true).catch(console.warn);
      showMessage(t('profile.block.success'));
      router.replace('/explore');
    },
    askToBlock: () => askConfirmation({ message: t('profile.block.confirm') }),
    async unblock() {
      // Calls the imported `unblock`, not this method. The record and the chosen list are reloaded
      // only if it reports success.
      if (await unblock(_creatorId)) await Promise.all([reload(), lists[type].refresh()]);
    },
  };
}
export type CreatorPage = ReturnType<typeof useCreatorPage>;

const ownLooks = ({ username, bio, cover, backgroundCover }: ProfileHeaderUser) => ({
  username,
  bio,
  cover,
  backgroundCover,
});

interface Work {
  creatorId: string;
  readerId?: string;
  pageSize: number;
  isShown: boolean;
}

function useWork(type: CreatorTab, { creatorId, readerId, pageSize, isShown }: Work) {
  const nsfw = useAppSelector(state => state.setting.nsfw);
  const [wasShown, setShown] = useState(isShown);
  // Once shown, a list stays enabled, so going back to an earlier tab does not switch its loading
  // off.
  if (isShown && !wasShown) setShown(true);
  return useContentList<FeedItem>({
    key: `${creatorId} ${readerId} ${nsfw}`,
    enabled: wasShown,
    // A full page is taken as a sign of more. With a `pageSize` of 12, 12 items lead to page 2 and
    // 7 end the list. If the last page is exactly full, one more request returns nothing and ends
    // it.
    async load(page = 1, signal) {
      const params = { type, _userId: creatorId, page, pageSize, excludeOwner: true, nsfw };
      const { data } = await globalApi.get<{ data?: FeedItem[] }>('search', { params, signal });
      const items = data?.data ?? [];
      return { items, next: items.length === pageSize ? page + 1 : undefined };
    },
  });
}
