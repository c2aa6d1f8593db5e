/*
 * Connects the music of a story to the shared player: a soundtrack is preloaded without playing,
 * and the commands that come with replies then start or stop it. The player's context tells whose
 * music is loaded; type `story` with the chat's id means that it belongs to this chat. Two module
 * variables remember the last command carried out and the chat being preloaded, and
 * `resetMusicControl` forgets both. Music with another type of context is not replaced by a
 * command, and a preload asks first if it is playing.
 */
import { i18n } from '@/config/i18n';
import api from '@/helpers/net/api';
import { selectCurrentTrack, selectPlayer } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { MusicSnapshot } from '@/types/snapshots';
import { MusicPlayerService } from '../music/musicPlayer';
import type { CollectionTracksResponse } from '../music/queueContinuation';
import { listPlayableTracks } from '../music/tracks';

/**
 * The last music command that was carried out. Every update of a reply repeats its command, but it must run only once.
 */
let lastSnapshot: string | null = null;
/**
 * Also serves to cancel: after each wait the preload compares this with its own chat and gives up
 * if it has changed.
 */
let preloadedChat: string | null = null;

const player = () => selectPlayer(store.getState());
const holdsStory = (chatId: string) => player().context?.type === 'story' && player().context?.id === chatId;
const repeatOf = ({ loop }: MusicSnapshot) => (loop === true ? 'one' : 'off');

/**
 * Settings are known only for the chat that is in the store; for any other chat story music counts
 * as enabled.
 */
function isStoryMusicDisabled(chatId: string) {
  const { chatInfo } = store.getState().chat;
  const settings = chatInfo?._id === chatId ? chatInfo.settings : undefined;
  return Boolean(settings?.disableStoryMusic || settings?.disableMediaPicker);
}

/** Music that the user has chosen is not interrupted. */
export function handleMusicSnapshot(
  snapshot: MusicSnapshot,
  chatId: string,
  storyTitle: string | null = null,
  playlistId: string | null = null,
) {
  const { action, _musicId, url, title, imageUrl, duration, loop } = snapshot;
  if (!action || !chatId) return;
  if (isStoryMusicDisabled(chatId)) {
    console.log('[chatMusicControl] skip: story music disabled for chat', chatId);
    return;
  }
  // For example, chat `chat` with a looped play of `b` gives `chat:play:b:1`. The url and title
  // are not part of the key, so a change in them alone doesn't start the track again.
  const key = [chatId, action, _musicId ?? '', loop === true ? 1 : 0].join(':');
  if (key === lastSnapshot) return;

  if (action === 'play' && _musicId && url) {
    const { context, isPlaying } = player();
    // Returns without recording the key, so a repeat of this command can still run once the user's
    // music is gone.
    if (context && context.type !== 'story') {
      console.log('[chatMusicControl] skip play: user context active', context.type);
      return;
    }
    lastSnapshot = key;
    MusicPlayerService.setRepeat(repeatOf(snapshot));
    // A preloaded track only needs to be resumed, which keeps the rest of the soundtrack in the
    // queue.
    if (holdsStory(chatId) && selectCurrentTrack(store.getState())?._id === _musicId) {
      if (isPlaying) return;
      console.log('[chatMusicControl] play (resume preloaded)', title);
      void MusicPlayerService.resume();
      return;
    }
    console.log('[chatMusicControl] play', title, 'loop:', loop);
    void MusicPlayerService.playTrack(
      { _id: _musicId, title: title ?? '', url, imageUrl, duration },
      { type: 'story', id: chatId, playlistId: playlistId ?? undefined, title: storyTitle ?? title },
    );
  } else if (action === 'stop' && holdsStory(chatId)) {
    lastSnapshot = key;
    console.log('[chatMusicControl] stop');
    MusicPlayerService.stop();
  }
}

export async function preloadStorylineSoundtrack(
  chatId: string,
  playlistId: string,
  title: string | null = null,
  snapshot: MusicSnapshot | null = null,
  defaultMusicId: string | null = null,
) {
  if (!chatId || !playlistId || chatId === preloadedChat || isStoryMusicDisabled(chatId)) return;
  // Set before the first await, so a second call for the same chat returns while the first is
  // still asking or loading.
  preloadedChat = chatId;
  if (holdsStory(chatId)) return;
  const { context, queue, isPlaying } = player();
  // Asks only if other music is really playing. Paused music and the soundtrack of another chat
  // are replaced without a question.
  if ((queue.length > 0 || context) && context?.type !== 'story' && isPlaying) {
    const isWanted = await askConfirmation({ message: i18n.t('chat.loadSoundtrackConfirm') });
    // The chat was closed while the question was open.
    if (preloadedChat !== chatId) return;
    // `preloadedChat` stays set after a refusal, so the question isn't repeated until it is reset.
    if (!isWanted) return disableStoryMusicForChat(chatId);
  }
  await loadSoundtrack(chatId, playlistId, title, snapshot, defaultMusicId);
}

async function loadSoundtrack(
  chatId: string,
  playlistId: string,
  title: string | null,
  snapshot: MusicSnapshot | null,
  defaultMusicId: string | null,
) {
  try {
    const { data } = await api.get<CollectionTracksResponse>(`music/playlists/${playlistId}`, {
      params: { pageSize: 500 },
    });
    const tracks = listPlayableTracks(data?.tracks);
    // The chat may have been closed, or a reply may have started music meanwhile.
    if (!tracks.length || preloadedChat !== chatId || holdsStory(chatId)) return;
    // A stop command gives false, which equals no track id, so the queue then starts at its first
    // track.
    const wanted = snapshot ? snapshot.action === 'play' && snapshot._musicId : defaultMusicId;
    // With a, b, c and `b` wanted this is 1; if nothing matches it is -1, which is raised to 0
    // below.
    const found = tracks.findIndex(({ _id }) => _id === wanted);
    // The repeat mode belongs to the wanted track, so it is left alone when that track isn't in
    // the playlist.
    if (snapshot && found >= 0) MusicPlayerService.setRepeat(repeatOf(snapshot));
    await MusicPlayerService.playQueue(
      tracks,
      Math.max(0, found),
      {
        type: 'story',
        id: chatId,
        playlistId,
        title: title ?? data?.playlist?.title,
        imageUrl: data?.playlist?.imageUrl ?? null,
      },
      { autoPlay: false },
    );
  } catch {
    // After a failure the chat may be preloaded again, but a newer chat's mark must not be erased.
    if (preloadedChat === chatId) preloadedChat = null;
  }
}

async function disableStoryMusicForChat(chatId: string) {
  // The user may have moved to another chat by now; then neither the message nor the change
  // applies.
  if (store.getState().chat.chatInfo?._id !== chatId) return;
  showMessage(i18n.t('chat.storyMusicDisabledSnackbar'));
  await changeChatSettings(chatId, { disableStoryMusic: true }, { immediate: true });
}

/** If the user is in the chat whose soundtrack is playing, the music of this chat is turned off as well. */
export function unloadStoryMusicAwareStop(path: string | null = null) {
  // Read before `stop`, because the chat's id is needed to decide whether its setting changes.
  const { context } = player();
  if (context?.type === 'story' && context.id && path === `/chats/${context.id}`) {
    void disableStoryMusicForChat(context.id);
  }
  MusicPlayerService.stop();
}

/**
 * A preload that is still waiting is dropped too, and the last command may run again.
 */
export function resetMusicControl() {
  lastSnapshot = null;
  preloadedChat = null;
}

/** The soundtrack is loaded again when story music is turned back on. */
export function clearStoryMusicPreload() {
  // `lastSnapshot` is kept, so a command that was already carried out still doesn't run twice.
  preloadedChat = null;
}
