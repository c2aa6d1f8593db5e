import { windowStorage } from '@/helpers/device/window/windowStorage';
import { startPolling } from '@/helpers/flow/polling';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { isNoResponseError } from '@/helpers/net/networkError';
import type { MessageChoice, VideoScene } from '@/types/message';
import type { MediaTargetReplyIds } from './runTarget';

export interface PendingVideoRequest extends MediaTargetReplyIds {
  /** Ids of the scenes that the reply had before the request. */
  known: string[];
  /** After this time, a video that is still missing will not be created any more. */
  settledAt: number;
}

const PREFIX = 'chat_film_';
const ASK_EVERY_MS = 2000;
/** After a reload, a slow server may still be processing the old request for this long. */
export const RELOADED_VIDEO_REQUEST_TIMEOUT_MS = 30_000;
/** When the connection breaks, a request that has reached the server creates its scene within this time. */
export const LOST_VIDEO_REQUEST_TIMEOUT_MS = 3000;

export const pendingVideoRequestStorage = {
  keep: (chatId: string, order: PendingVideoRequest) => windowStorage.set(PREFIX + chatId, JSON.stringify(order)),
  forget: (chatId: string) => windowStorage.remove(PREFIX + chatId),
  async find(chatId: string): Promise<PendingVideoRequest | null> {
    const stored = await windowStorage.get(PREFIX + chatId);
    return stored ? (JSON.parse(stored) as PendingVideoRequest) : null;
  },
};

/** Resolves to null when the server will not create the video any more. */
export const pollForRequestedVideo = (
  api: Pick<ApiClient, 'get'>,
  { choiceId, known, settledAt }: PendingVideoRequest,
) =>
  new Promise<VideoScene | null>((resolve, reject) => {
    startPolling(async () => {
      const isLate = Date.now() > settledAt;
      try {
        const { data } = await api.get<MessageChoice>(`message-choices/${choiceId}`);
        const scene = data.videoScenes?.find(({ _id }) => !known.includes(_id));
        if (scene || isLate) resolve(scene ?? null);
        return Boolean(scene) || isLate;
      } catch (reason) {
        const isOver = isLate || !isNoResponseError(reason);
        if (isOver) reject(reason);
        return isOver;
      }
    }, ASK_EVERY_MS);
  });
