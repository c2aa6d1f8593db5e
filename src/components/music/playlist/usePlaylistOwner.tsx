/*
 * Gives a collection's page its owner controls as ready elements and handlers: buttons, tools, row
 * tools and sheets. The local mode decides which of them appear, and a public album closes that
 * mode. Changes reach the page through `change`, while `renew` waits for the song order to be
 * flushed and then reloads from the server. Publishing flushes the order first too. For visitors
 * the elements are false, and `share` shares the collection directly.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { useReturn } from '@/components/kit/useReturn';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { moved } from '@/helpers/flow/moved';
import { isSame } from '@/helpers/flow/same';
import { api } from '@/helpers/net/api';
import { deleteForGood } from '@/helpers/net/twice';
import { whatFailed } from '@/helpers/net/whatFailed';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, say } from '@/services/ask';
import { goBack } from '@/services/goBack';
import { type ModerationFlag, moderationFlagFromError } from '@/services/music/moderationFlag';
import { shareCollection } from '@/services/music/sharing';
import { createTrackOrder } from '@/services/music/trackOrder';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import { ModerationFlagModal } from '../ModerationFlagModal';
import { AddTracksToPlaylistSheet } from './AddTracksToPlaylistSheet';
import { AlbumFormModal } from './AlbumFormModal';
import type { PlaylistPage } from './usePlaylistPage';

interface Options {
  page: PlaylistPage;
  /**
   * `make` gets the page and returns just the fields that differ; the others are kept.
   */
  change: (make: (page: PlaylistPage) => Partial<PlaylistPage>) => void;
  reload: () => Promise<boolean>;
}

/** A finger carries songs along; in a browser, arrows move them. */
const HAS_ARROWS = IS_WEB;

/**
 * The order of songs is handled as a list of ids, so moving a song needs none of its other data.
 */
const idsOf = (tracks: readonly MusicTrack[]) => tracks.map(({ _id }) => _id);

/** What the owner of a collection can do on its page: change it, publish it, and take it away. Nothing for others. */
export function usePlaylistOwner({ page, change, reload }: Options) {
  const { t } = useTranslation();
  const { edit } = useLocalSearchParams<{ edit?: string }>();
  const { playlist, tracks } = page;
  const { _id: id, type, visibility } = playlist;
  const path = `music/playlists/${id}`;
  const isOwner = useAppSelector(({ auth }) => Boolean(auth.user) && auth.user?._id === playlist._userId);
  const isAlbum = type === 'album';
  const isPublic = visibility === 'public';
  // Publishing locks an album completely. A public playlist keeps its song tools, but its details
  // can't be changed until it is private.
  const isLocked = isAlbum && isPublic;

  // A link with `edit=1` opens the page in edit mode.
  const [mode, setMode] = useState<'edit' | 'order' | null>(edit === '1' ? 'edit' : null);
  // What is published stays closed when it is private again, until somebody opens it.
  if (isLocked && mode) setMode(null);
  // Derived at each render, so `edit=1` in a visitor's address changes nothing for them.
  const isEditing = isOwner && !isLocked && mode !== null;
  const isOrdering = isEditing && mode === 'order';
  const [isPublishing, setPublishing] = useState(false);
  const [flag, setFlag] = useState<ModerationFlag | null>(null);
  const [sheet, setSheet] = useState<'tracks' | 'details' | null>(null);

  // This is created before `renew` and `publish`, which both flush it.
  const order = useTrackOrder({ page, change, reload });
  // The flush comes before the reload, because a reload that overtook it could bring back the
  // songs in their old order.
  const renew = async () => {
    await order.flush();
    await reload();
  };
  /** Somebody is making a new song for this album, and comes back to add it. */
  const wantsMore = useRef(false);
  useReturn(() => {
    if (!wantsMore.current) return;
    // Cleared at once, so that the next return to this page doesn't open the sheet again.
    wantsMore.current = false;
    void renew();
    setSheet('tracks');
  });

  // Returns the collection as published, or null if it failed or another call is still running.
  // Callers use null to stay silent, since a failure has already been shown here.
  async function publish(wanted: 'public' | 'private') {
    if (isPublishing) return null;
    setPublishing(true);
    try {
      // Waits for the pending order before the visibility changes, because a public album is
      // locked against edits on this page.
      await order.flush();
      const { data } = await api.patch<MusicPlaylist>(path, { visibility: wanted });
      // Merges the answer into the page's current playlist, so fields that the server leaves out
      // keep their values.
      change(({ playlist }) => ({ playlist: { ...playlist, ...data } }));
      // The `playlist` of this render still has the old visibility, so the caller gets the merged
      // one.
      return { ...playlist, ...data };
    } catch (error) {
      // A moderation refusal opens its own window. For other errors `refusal` is empty, which also
      // clears an earlier flag, and the message is shown instead.
      const refusal = moderationFlagFromError(error);
      setFlag(refusal);
      if (!refusal) say(whatFailed(error), 'error');
      return null;
    } finally {
      setPublishing(false);
    }
  }
  // `isPublic` keeps the value from the render in which the button was pressed. For a private
  // collection it is still false after publishing, so the message is "published".
  async function togglePublic() {
    if (await publish(isPublic ? 'private' : 'public'))
      say(t(`music.playlist.${isPublic ? 'unpublished' : 'published'}`));
  }
  // A visitor, or the owner of a public collection, shares at once. A private one has to be
  // published first, which needs both the site's support and the owner's consent.
  async function share() {
    if (!isOwner || isPublic) return shareCollection(playlist);
    if (!SITE.musicPublishing) return say(t('music.playlist.publishingUnavailable'), 'info');
    const question = {
      message: t('music.playlist.sharePrivateConfirm'),
      confirmText: t('music.playlist.publish'),
      cancelText: t('common.cancel'),
    };
    if (!(await askConfirmation(question))) return;
    // Shares the returned collection instead of `playlist`, which is still the private one in this
    // closure.
    const published = await publish('public');
    if (published) await shareCollection(published);
  }

  async function removeTrack({ _id, songTitle }: MusicTrack) {
    const message = t('music.playlist.removeTrackMessage', {
      title: songTitle || t('music.untitled'),
      type: t(`music.playlist.${isAlbum ? 'album' : 'playlist'}`),
    });
    if (!(await askConfirmation({ message, confirmText: t('common.remove') }))) return;
    try {
      // The server comes first: if the deletion fails, the song stays in the list and the error is
      // shown.
      await deleteForGood(`${path}/tracks/${_id}`);
      // Takes the song out at once, without waiting for the reload. The filter runs on the page's
      // newest tracks, not on those of this render.
      change(({ tracks }) => ({ tracks: tracks.filter(track => track._id !== _id) }));
      await renew();
    } catch (error) {
      say(whatFailed(error), 'error');
    }
  }
  async function removeAll() {
    const question = { message: t('music.playlist.deleteMessage'), confirmText: t('common.delete') };
    if (!(await askConfirmation(question))) return;
    try {
      // The page is left only after the deletion succeeded; after an error the owner stays here
      // and can try again.
      await deleteForGood(path);
      goBack('/music');
    } catch (error) {
      say(whatFailed(error), 'error');
    }
  }

  // Albums get their songs through a sheet, and only in edit mode. This is false otherwise, which
  // React draws as nothing.
  const addButton = isEditing && isAlbum && (
    <PillButton label={t('music.playlist.addTracks')} onPress={() => setSheet('tracks')} height={44} />
  );
  // Playlists are filled from the player, with whatever somebody comes across.
  const findButton = isOwner && !isAlbum && (
    <PillButton label={t('music.hub.search')} onPress={() => router.push('/music?section=search')} height={44} />
  );
  // Turns two positions into a complete new list of ids. The up arrow on the third song calls it
  // with 2 and 1.
  const moveTrack = (from: number, to: number) => order.put(moved(idsOf(tracks), from, to));
  // Returns a press handler that explains why a control is closed. Such controls look dim but stay
  // pressable, so that the reason can be read.
  const locked = (text: string) => () => say(t(text), 'info');
  return {
    isEditing,
    isOrdering,
    /** Where songs are dragged, the list of them is another one. */
    isDragging: isOrdering && !HAS_ARROWS,
    moveTrack,
    share,
    /** Where there is no song yet. */
    firstButton: addButton || findButton,
    /** Beside the others above the collection. */
    buttons: isOwner && (
      <>
        {SITE.musicPublishing && (
          <IconButton
            icon={isPublic ? 'globe' : 'globe-outline'}
            label={t(`music.playlist.${isPublic ? 'unpublish' : 'publish'}`)}
            color={isPublic ? palette.green[475] : palette.white}
            isBusy={isPublishing}
            onPress={togglePublic}
          />
        )}
        <IconButton
          icon={isEditing ? 'checkmark' : 'pencil'}
          label={t(isEditing ? 'common.done' : 'common.edit')}
          isOn={isEditing}
          color={isLocked ? palette.whiteAlpha[60] : palette.white}
          onPress={isLocked ? locked('music.playlist.publishedLocked') : () => setMode(isEditing ? null : 'edit')}
        />
      </>
    ),
    /** Below what the collection is. */
    tools: isEditing && (
      <View style={styles.tools}>
        <View style={styles.row}>
          {tracks.length > 0 && addButton}
          <View style={styles.gap} />
          <IconButton
            icon="create-outline"
            label={t(`music.albumForm.${isAlbum ? 'editTitle' : 'editPlaylistTitle'}`)}
            color={isPublic ? palette.whiteAlpha[60] : palette.white}
            onPress={isPublic ? locked('music.playlist.publishedMetaLocked') : () => setSheet('details')}
          />
          <IconButton
            icon="swap-vertical"
            label={t('gallery.reorder')}
            isOn={isOrdering}
            onPress={() => setMode(isOrdering ? 'edit' : 'order')}
          />
          <IconButton icon="trash-outline" label={t('common.delete')} color={palette.red[300]} onPress={removeAll} />
        </View>
        {isOrdering && (
          <Text style={styles.hint}>{t(`music.playlist.${HAS_ARROWS ? 'reorderHintWeb' : 'reorderHint'}`)}</Text>
        )}
      </View>
    ),
    /** At the end of a song's row, while the collection is edited. */
    rowTools(track: MusicTrack, index: number) {
      // The name is part of each label, so that a screen reader can tell equal buttons in
      // different rows apart.
      const name = track.songTitle || t('music.untitled');
      // Edit mode offers removal and order mode offers arrows, never both in one row.
      if (!isOrdering) {
        const label = `${t('common.remove')}: ${name}`;
        return (
          <IconButton
            icon="remove-circle-outline"
            label={label}
            onPress={() => removeTrack(track)}
            color={palette.red[300]}
          />
        );
      }
      // The arrows stop at the ends: with 3 songs, index 0 can't go up and index 2 can't go down.
      // A single song has both arrows disabled.
      return (
        <>
          <IconButton
            icon="chevron-up"
            label={`${t('music.playlist.moveUp')}: ${name}`}
            disabled={index === 0}
            onPress={() => moveTrack(index, index - 1)}
          />
          <IconButton
            icon="chevron-down"
            label={`${t('music.playlist.moveDown')}: ${name}`}
            disabled={index === tracks.length - 1}
            onPress={() => moveTrack(index, index + 1)}
          />
        </>
      );
    },
    sheets: isOwner && (
      <>
        <AddTracksToPlaylistSheet
          visible={sheet === 'tracks'}
          playlistId={id}
          existingTrackIds={idsOf(tracks)}
          onClose={() => {
            // Reloads at each closing, because songs may have been added while the sheet was open.
            setSheet(null);
            void renew();
          }}
          onFlowNavigate={() => {
            // Remembers that the user left through the sheet, so `useReturn` above reloads the
            // page and opens the sheet again.
            wantsMore.current = true;
          }}
        />
        <AlbumFormModal
          visible={sheet === 'details'}
          album={playlist}
          onClose={() => setSheet(null)}
          onSaved={() => void renew()}
        />
        <ModerationFlagModal flag={flag} onClose={() => setFlag(null)} />
      </>
    ),
  };
}

/** Shows a new order at once, and has it saved. */
function useTrackOrder({ page, change, reload }: Options) {
  // The order object outlives many renders, so its callbacks read the page and its functions from
  // this ref. Used directly, they would stay those of the first render.
  const now = useRef({ page, change, reload });
  now.current = { page, change, reload };
  // The state initializer runs once for each mounted component, and `playlistId` is fixed then.
  // Another collection therefore needs a new mount.
  const [order] = useState(() =>
    createTrackOrder({
      playlistId: page.playlist._id,
      read: () => idsOf(now.current.page.tracks),
      show(ids) {
        const { page, change } = now.current;
        // An order that is already on the page causes no change and no new render.
        if (isSame(idsOf(page.tracks), ids)) return;
        // Reorders the page's own tracks by id. Ids that the page doesn't have are skipped, and
        // tracks that `ids` doesn't name go to the end: A, B, C shown as [C, X, A] becomes C, A,
        // B.
        change(({ tracks }) => {
          const known = new Map(tracks.map(track => [track._id, track]));
          const named = ids.flatMap(id => known.get(id) ?? []);
          return { tracks: [...named, ...tracks.filter(({ _id }) => !ids.includes(_id))] };
        });
      },
      onRefused: () => void now.current.reload(),
    }),
  );
  // `leave` runs when the page closes. Strict mode in development can call `enter` again on the
  // same object after it.
  useEffect(() => {
    order.enter();
    return () => void order.leave();
  }, [order]);
  return order;
}

const styles = StyleSheet.create({
  tools: { gap: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  gap: { flex: 1 },
  hint: { color: palette.blueGray[200], fontFamily: 'Roboto-Regular', fontSize: 13.5, lineHeight: 19 },
});
