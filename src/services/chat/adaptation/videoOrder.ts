import { windowStorage } from '@/helpers/device/window/windowStorage';
import { startPolling } from '@/helpers/flow/polling';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { isNoResponse } from '@/helpers/net/networkError';
import type { MessageChoice, VideoScene } from '@/types/message';
import type { RunTarget } from './runTarget';

/** A video request that the server has not answered yet. */
export interface VideoOrder extends RunTarget {
  /** Ids of the scenes that the reply had before. */
  known: string[];
  /** After this time, a video that is still missing will not be created any more. */
  settledAt: number;
}

const PREFIX = 'chat_film_';
const ASK_EVERY_MS = 2000;
/** After a reload, a slow server may still be processing the old request for this long. */
export const RELOAD_MS = 30_000;
/** When the connection breaks, a request that has reached the server creates its scene within this time. */
export const SETTLE_MS = 3000;

/** Stores the request of each chat, so that it is found again after a reload. */
export const videoOrders = {
  keep: (chatId: string, order: VideoOrder) => windowStorage.set(PREFIX + chatId, JSON.stringify(order)),
  forget: (chatId: string) => windowStorage.remove(PREFIX + chatId),
  async find(chatId: string): Promise<VideoOrder | null> {
    const kept = await windowStorage.get(PREFIX + chatId);
    return kept ? (JSON.parse(kept) as VideoOrder) : null;
  },
};

/** Polls the reply for the video; resolves to null when the server will not create it any more. */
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
