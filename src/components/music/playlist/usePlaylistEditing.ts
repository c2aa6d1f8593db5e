/*
 * Gathers the state and the actions with which an owner edits a collection on its page. The
 * actions object is created once and reads the page through `now`, so it works with the latest
 * data in later renders. What it publishes to subscribers is merged with the local mode and the
 * open sheet into one result for the page.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useLatestValue } from '@/components/kit/useLatestValue';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { createPlaylistOwnerActions } from '@/services/music/playlistOwnerActions';
import { shareCollection } from '@/services/music/sharing';
import type { PlaylistPageData, usePlaylistPage } from './usePlaylistPage';

interface Options extends Pick<ReturnType<typeof usePlaylistPage>, 'change' | 'reload'> {
  page: PlaylistPageData;
}

export function usePlaylistEditing({ page, change, reload }: Options) {
  const { edit } = useRouteParams<{ edit?: string }>();
  const { playlist, tracks } = page;
  const isOwner = useAppSelector(({ auth }) => Boolean(auth.user) && auth.user?._id === playlist._userId);
  const isAlbum = playlist.type === 'album';
  const isPublic = playlist.visibility === 'public';
  // Only a public album is locked; a public playlist can still be edited.
  const isLocked = isAlbum && isPublic;

  const now = useLatestValue({ page, change, reload });
  const [actions] = useState(() =>
    createPlaylistOwnerActions({
      api,
      ask: askConfirmation,
      say: showMessage,
      share: shareCollection,
      read: () => now().page,
      change: make => now().change(make),
      reload: () => now().reload(),
      onDeleted: () => MusicPlayerService.dropCollection(now().page.playlist._id),
      goBack: () => goBack('/music'),
    }),
  );
  // `enter` and `leave` must work as a repeatable pair, since React's strict mode runs effects
  // twice on the same object in development.
  useEffect(() => {
    actions.enter();
    return () => void actions.leave();
  }, [actions]);

  const [mode, setMode] = useState<'edit' | 'order' | null>(edit === '1' ? 'edit' : null);
  // The edit mode doesn't return by itself when the album becomes private again.
  if (isLocked && mode) setMode(null);
  // The `edit=1` parameter sets the mode for anyone, so ownership is checked here as well.
  const isEditing = isOwner && !isLocked && mode !== null;
  const [sheet, setSheet] = useState<'tracks' | 'details' | null>(null);
  /** The user has left to create a new song for this album, and will return to add it. */
  const wantsMore = useRef(false);
  // The flag is cleared first, so that an ordinary return to the screen later doesn't open the
  // sheet again.
  useOnReturnToScreen(() => {
    if (!wantsMore.current) return;
    wantsMore.current = false;
    void actions.renew();
    setSheet('tracks');
  });

  // The order matters: `share` at the end replaces the one spread from `actions`, so visitors
  // share directly and just the owner goes through `actions.share`.
  return {
    ...actions,
    ...useSyncExternalStore(actions.subscribe, actions.get, actions.get),
    playlist,
    tracks,
    isOwner,
    isAlbum,
    isPublic,
    isLocked,
    isEditing,
    isOrdering: isEditing && mode === 'order',
    setMode,
    sheet,
    setSheet,
    comeBackForMore() {
      wantsMore.current = true;
    },
    share: () => (isOwner ? actions.share() : shareCollection(playlist)),
  };
}

export type PlaylistEditing = ReturnType<typeof usePlaylistEditing>;
