/*
 * Carries out what the owner of an album or playlist can do on its page, from publishing and
 * sharing to reordering, removing and deleting. The collection itself stays with the caller and is
 * reached through `read` and `change`, while the publishing state and the moderation flag are kept
 * here for subscribers. A pending track order is flushed before publishing and before a reload, so
 * that neither overtakes it. Failures of publishing, removing and deleting end as a message or a
 * flag, not as a rejection.
 */
import { i18n } from '@/config/i18n';
import { SITE } from '@/config/platform';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { moveItem } from '@/helpers/flow/moveItem';
import { createObservable } from '@/helpers/flow/observable';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists, retryIfNoResponse } from '@/helpers/net/retries';
import type { askConfirmation, showMessage } from '@/services/dialogs';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import { type ModerationFlag, moderationFlagFromError } from './moderationFlag';
import { createTrackOrderWriter } from './trackOrder';

interface Collection {
  playlist: MusicPlaylist;
  tracks: readonly MusicTrack[];
}

interface Tools {
  api: Pick<ApiClient, 'patch' | 'delete'>;
  ask: typeof askConfirmation;
  say: typeof showMessage;
  share: (playlist: MusicPlaylist) => Promise<unknown>;
  read: () => Collection;
  /** Updates the page after the server has saved a change. */
  change: (make: (shown: Collection) => Partial<Collection>) => void;
  reload: () => Promise<unknown>;
  onDeleted: () => void;
  goBack: () => void;
}

interface State {
  isPublishing: boolean;
  flag: ModerationFlag | null;
}

export const listTrackIds = (tracks: readonly MusicTrack[]) => tracks.map(({ _id }) => _id);

export function createPlaylistOwnerActions({ api, ask, say, share, read, change, reload, onDeleted, goBack }: Tools) {
  // The id is read once, so these actions belong to one collection. Everything else is read again
  // when needed, because the page can change while a request is running.
  const { _id: id } = read().playlist;
  const path = `music/playlists/${id}`;
  const state = createObservable<State>({ isPublishing: false, flag: null });
  const isPublic = () => read().playlist.visibility === 'public';

  const order = createTrackOrderWriter({
    playlistId: id,
    read: () => listTrackIds(read().tracks),
    show(ids) {
      if (isEquivalent(listTrackIds(read().tracks), ids)) return;
      change(({ tracks }) => {
        const known = new Map(tracks.map(track => [track._id, track]));
        // Ids without a track on the page are skipped, and tracks missing from `ids` go to the end
        // instead of disappearing. With tracks a, b, c and the ids c, x, a, the result is c, a, b.
        const named = ids.flatMap(id => known.get(id) ?? []);
        return { tracks: [...named, ...tracks.filter(({ _id }) => !ids.includes(_id))] };
      });
    },
    onRefused: () => void reload(),
  });

  /** Reloads the album or playlist. If its owner has changed the order of the tracks, that is saved first. */
  async function renew() {
    await order.flush();
    await reload();
  }

  // Returns the updated playlist, or null if the change failed or another one is still running.
  // Callers continue only with a playlist.
  async function publish(visibility: 'public' | 'private') {
    if (state.get().isPublishing) return null;
    // Set before the first `await`, so that a second press finds it. This also clears the flag of
    // an earlier attempt.
    state.set({ isPublishing: true, flag: null });
    let flag: ModerationFlag | null = null;
    try {
      await order.flush();
      const { data } = await retryIfNoResponse(() => api.patch<MusicPlaylist>(path, { visibility }));
      // The answer is laid over the playlist as it is now, not as it was before the request, so
      // fields that the server leaves out keep their current values.
      const published = { ...read().playlist, ...data };
      change(() => ({ playlist: published }));
      return published;
    } catch (error) {
      flag = moderationFlagFromError(error);
      // A moderation flag is shown through the state, so a message appears only for other errors.
      if (!flag) say(userErrorMessage(error), 'error');
      return null;
    } finally {
      state.set({ isPublishing: false, flag });
    }
  }

  let isGoing = false;
  return {
    subscribe: state.subscribe,
    get: state.get,
    dismissFlag: () => state.set({ ...state.get(), flag: null }),
    renew,
    /** Call when the page opens. A changed order of the tracks is then saved even if the window is closed. */
    enter: order.enter,
    leave: order.leave,
    moveTrack: (from: number, to: number) => order.put(moveItem(listTrackIds(read().tracks), from, to)),

    async togglePublic() {
      // Must be read before publishing, which changes the visibility on the page. Read afterwards,
      // it would select the opposite message.
      const wasPublic = isPublic();
      if (await publish(wasPublic ? 'private' : 'public')) {
        say(i18n.t(`music.playlist.${wasPublic ? 'unpublished' : 'published'}`));
      }
    },

    /** If the collection is private, the owner is asked to publish it first, because others can't open it. */
    async share() {
      if (isPublic()) return share(read().playlist);
      if (!SITE.musicPublishing) return say(i18n.t('music.playlist.publishingUnavailable'), 'info');
      const question = {
        message: i18n.t('music.playlist.sharePrivateConfirm'),
        confirmText: i18n.t('music.playlist.publish'),
        cancelText: i18n.t('common.cancel'),
      };
      if (!(await ask(question))) return;
      const published = await publish('public');
      if (published) await share(published);
    },

    async removeTrack({ _id, songTitle }: MusicTrack) {
      const { type } = read().playlist;
      const message = i18n.t('music.playlist.removeTrackMessage', {
        title: songTitle || i18n.t('music.untitled'),
        type: i18n.t(`music.playlist.${type === 'album' ? 'album' : 'playlist'}`),
      });
      if (!(await ask({ message, confirmText: i18n.t('common.remove') }))) return;
      try {
        await deleteRecordIfExists(`${path}/tracks/${_id}`, api);
        // Filters the tracks shown at this moment, so other changes made during the request are
        // kept.
        change(({ tracks }) => ({ tracks: tracks.filter(track => track._id !== _id) }));
        await renew();
      } catch (error) {
        say(userErrorMessage(error), 'error');
      }
    },

    async removeAll() {
      // The album is already being deleted; a second call would navigate back twice.
      if (isGoing) return;
      const question = { message: i18n.t('music.playlist.deleteMessage'), confirmText: i18n.t('common.delete') };
      // `isGoing` is checked again because two calls can wait for their confirmation at the same
      // time. The first to continue sets it, and the other stops here.
      if (!(await ask(question)) || isGoing) return;
      isGoing = true;
      try {
        await deleteRecordIfExists(path, api);
        onDeleted();
        goBack();
      } catch (error) {
        // Reset only after an error, to allow another attempt. After a success it stays true, so
        // the page is left once.
        isGoing = false;
        say(userErrorMessage(error), 'error');
      }
    },
  };
}
