/*
 * Composes a song for a reply and shows it in the chat from the first moment. `generateMusic` adds
 * an unfinished scene to the choice, then hands each named stream event to that scene's `take`,
 * which fills in texts, previews, costs and tracks. One song runs at a time per generator. A
 * failed song stays in the list with its error.
 */
import { i18n } from '@/config/i18n';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import type { StreamEventName, StreamHandle } from '@/helpers/net/apiTypes';
import { setToast } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { Message, MessageChoice, MusicScene, UsageRecord } from '@/types/message';
import type { AdaptationOptions, SongRequest } from '../chat';
import type { ChatSession } from '../chatSession';
import { handleTurnError } from '../turn/turnErrors';
import { findMediaTargetReplyIds, streamReplyMedia } from './mediaRun';
import { idOfLastChatWithFinishedMedia } from './replyMediaChanges';
import type { MediaTargetReplyIds } from './runTarget';

/**
 * One shape for all the events; each handler reads just the fields it needs.
 */
interface SongEvent extends Partial<MusicScene> {
  message?: string;
  musicSceneId?: string;
  streamUrl?: string;
  trackIndex?: number;
  musicGenUsage?: UsageRecord;
  llmUsage?: UsageRecord;
  musicId?: string;
  url?: string;
  durationSeconds?: number;
  additional?: boolean;
}

export function createReplySongGenerator(session: ChatSession) {
  let current: Pick<StreamHandle, 'stop'> | null = null;

  function generateMusic(message: Message, request?: SongRequest, onOver?: AdaptationOptions['onOver']) {
    const target = findMediaTargetReplyIds(session, message);
    if (!target) return showSystemAlert(i18n.t('chat.messageNotFound'));
    // Unlike a new narration, a second song request doesn't stop the first: it is turned down with
    // a toast.
    if (current) {
      store.dispatch(setToast({ message: i18n.t('chatMusic.alreadyGenerating') }));
      return undefined;
    }
    const scene = addUnfinishedSong(session, target);
    const failed = i18n.t('chatMusic.failed');
    current = streamReplyMedia(session, target, {
      route: 'stream/music',
      makes: 'musicScenes',
      body: request,
      onOver,
      onEvent: (name, data) => scene.take(name, data),
      onEnd(end) {
        current = null;
        idOfLastChatWithFinishedMedia.set(session.chatId);
        // `current` is already free here, whatever the outcome; only a failure changes the scene.
        if (end.how !== 'failed') return;
        scene.change({ status: 'failed', errorMessage: end.error.message ?? null, progressMessage: null });
        handleTurnError(session, end.error, { otherwise: failed });
      },
    });
    return current;
  }

  return { generateMusic };
}

/** The song first has a local id, and later the server's id. */
function addUnfinishedSong({ messages }: ChatSession, { messageId, choiceId }: MediaTargetReplyIds) {
  // `change` finds the scene by this id, so it must be the same as the `_id` in the list at any
  // time.
  let id = `temp-music-${Date.now()}`;
  const tracks: NonNullable<MusicScene['tracks']> = [];

  const changeChoice = (make: (choice: MessageChoice) => Partial<MessageChoice>) =>
    messages.updateChoice(messageId, choiceId, make);
  const change = (fields: Partial<MusicScene>) =>
    changeChoice(({ musicScenes = [] }) => ({
      musicScenes: musicScenes.map(scene => (scene._id === id ? { ...scene, ...fields } : scene)),
    }));

  changeChoice(({ musicScenes = [] }) => ({
    musicScenes: [
      ...musicScenes,
      {
        _id: id,
        status: 'generating',
        progressMessage: i18n.t('chatMusic.composing'),
        createdAt: new Date().toISOString(),
      },
    ],
  }));

  // Renames the scene from its local id to the server's. `change` has to run while `id` still
  // holds the old value, since it searches by it; only then does `id` follow. Without
  // `musicSceneId` both stay.
  const brief = ({ musicSceneId, isInstrumental, ...told }: SongEvent) => {
    // Empty fields are left out, so they don't overwrite anything.
    const words = given(told, 'songTitle', 'musicPrompt', 'lyrics', 'genres', 'coverUrl');
    change({ ...words, isInstrumental: isInstrumental === true, ...(musicSceneId && { _id: musicSceneId }) });
    id = musicSceneId ?? id;
  };
  const progress = ({ message }: SongEvent) => message && change({ progressMessage: message });
  // Track 0, or no index, fills `previewUrl`; track 1 fills `previewUrlAlt`.
  const preview = ({ streamUrl, trackIndex = 0 }: SongEvent) =>
    streamUrl && change({ [trackIndex > 0 ? 'previewUrlAlt' : 'previewUrl']: streamUrl });
  // The records are collected on the choice, while the scene keeps only their ids.
  const usage = ({ musicGenUsage, llmUsage }: SongEvent) => {
    changeChoice(({ musicGenUsages = [], llmUsages = [] }) => ({
      ...(musicGenUsage && { musicGenUsages: [...musicGenUsages, musicGenUsage] }),
      ...(llmUsage && { llmUsages: [...llmUsages, llmUsage] }),
    }));
    change({
      ...(musicGenUsage && { _musicGenUsageId: musicGenUsage._id }),
      ...(llmUsage && { _llmUsageId: llmUsage._id }),
    });
  };
  // Can come once per track. The first event gives one track and the message that the song is
  // ready; a second with `additional` only makes the list two tracks long, and title and message
  // stay.
  const complete = ({ musicId = '', url = '', songTitle, durationSeconds, additional }: SongEvent) => {
    tracks.push({ _musicId: musicId, audioUrl: url, songTitle, durationSeconds: durationSeconds ?? null });
    // A copy, because `tracks` goes on growing and must not change a list that is already in the
    // chat.
    change({ status: 'complete', tracks: [...tracks] });
    if (additional) return;
    change({ progressMessage: null, ...(songTitle && { songTitle }) });
    showMessage(i18n.t('chatMusic.songReady', { title: songTitle ?? '' }));
  };
  const events: Partial<Record<StreamEventName, (event: SongEvent) => unknown>> = {
    brief,
    start: progress,
    progress,
    preview,
    usage,
    complete,
  };
  // Events without a handler are ignored.
  return { change, take: (name: StreamEventName, data: SongEvent) => events[name]?.(data) };
}

/**
 * Picks the named fields that are truthy: a title "Dawn" with empty lyrics gives an object with
 * the title alone.
 */
const given = <T extends object, Key extends keyof T>(record: T, ...keys: Key[]) =>
  Object.fromEntries(keys.filter(key => record[key]).map(key => [key, record[key]])) as Partial<Pick<T, Key>>;
