import { windowStorage } from '@/helpers/device/window/windowStorage';
import { startPolling } from '@/helpers/flow/polling';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { isNoResponse } from '@/helpers/net/networkError';
import type { MessageChoice, VideoScene } from '@/types/message';
import type { RunTarget } from './runTarget';

/** A film that the server was asked for and has not answered about. */
export interface VideoOrder extends RunTarget {
  /** The scenes that the reply had before. */
  known: string[];
  /** From this moment on, a server without the film will not make it any more. */
  settledAt: number;
}

const PREFIX = 'chat_film_';
const ASK_EVERY_MS = 2000;
/** A slow server may still be at a request that nobody listens to any more. */
export const RELOAD_MS = 30_000;
/** What reached the server before the connection broke has begun by then. */
export const SETTLE_MS = 3000;

/** The order of a chat, for when its page is loaded anew meanwhile. */
export const videoOrders = {
  keep: (chatId: string, order: VideoOrder) => windowStorage.set(PREFIX + chatId, JSON.stringify(order)),
  forget: (chatId: string) => windowStorage.remove(PREFIX + chatId),
  async find(chatId: string): Promise<VideoOrder | null> {
    const kept = await windowStorage.get(PREFIX + chatId);
    return kept ? (JSON.parse(kept) as VideoOrder) : null;
  },
};

/** Looks for the film in its reply; answers none when the server can be trusted to be without it. */
export const findVideo = (api: Pick<ApiClient, 'get'>, { choiceId, known, settledAt }: VideoOrder) =>
  new Promise<VideoScene | null>((resolve, reject) => {
    startPolling(async () => {
      const isLate = Date.now() > settledAt;
      try {
        const { data } = await api.get<MessageChoice>(`message-choices/${choiceId}`);
        const scene = data.videoScenes?.find(({ _id }) => !known.includes(_id));
        if (scene || isLate) resolve(scene ?? null);
        return Boolean(scene) || isLate;
      } catch (reason) {
        const isOver = isLate || !isNoResponse(reason);
        if (isOver) reject(reason);
        return isOver;
      }
    }, ASK_EVERY_MS);
  });
