import { startPolling } from '@/helpers/flow/polling';
import { isNoResponseError } from '@/helpers/net/networkError';
import type { MangaScene, MediaSnapshot, MessageChoice, MusicScene, NarrationUsage } from '@/types/message';
import type { ChatSession } from '../chatSession';
import { LOST_VIDEO_REQUEST_TIMEOUT_MS } from './pendingVideoRequest';
import type { MediaTargetReplyIds } from './runTarget';

const MINUTE = 60_000;

interface Kind<Made> {
  isReady: (made: Made) => boolean;
  /** After this time without progress, a result counts as failed. */
  timeoutMs: number;
}
const KINDS = {
  ttsUsages: { isReady: ({ url }: NarrationUsage) => Boolean(url), timeoutMs: MINUTE },
  mediaSnapshots: { isReady: ({ streaming }: MediaSnapshot) => !streaming, timeoutMs: 5 * MINUTE },
  mangaScenes: { isReady: ({ status }: MangaScene) => status !== 'generating', timeoutMs: 5 * MINUTE },
  // Visual novels are not polled here, because their button checks the progress itself.
  visualNovels: { isReady: () => true, timeoutMs: 0 },
  musicScenes: { isReady: ({ status }: MusicScene) => status !== 'generating', timeoutMs: 10 * MINUTE },
};

export type GeneratedMediaKey = keyof typeof KINDS;

const ASK_EVERY_MS = 2000;
const PRICES = ['llmUsages', 'imageGenUsages', 'musicGenUsages'] as const;
const madeIn = (choice: MessageChoice | undefined, key: GeneratedMediaKey): { _id: string }[] => choice?.[key] ?? [];
const isReady = (key: GeneratedMediaKey, made: object) => (KINDS[key] as Kind<object>).isReady(made);

export const listGeneratedMediaIds = (
  { messages }: ChatSession,
  { messageId, choiceId }: MediaTargetReplyIds,
  key: GeneratedMediaKey,
) => {
  const choice = messages.find(messageId)?.choices.find(({ _id }) => _id === choiceId);
  return madeIn(choice, key).map(({ _id }) => _id);
};

/**
 * The stream of an unfinished narration or song is lost after a reload. Pictures are polled by the components that show
 * them.
 */
export function pollUnfinishedMedia(session: ChatSession) {
  const ends = session.messages.get().flatMap(({ _id: messageId, choices }) =>
    choices.flatMap(choice =>
      (['ttsUsages', 'musicScenes'] as const).map(key => {
        const made = madeIn(choice, key);
        const ready = made.filter(one => isReady(key, one));
        if (!choice._id || ready.length === made.length) return () => {};
        const known = ready.map(({ _id }) => _id);
        return pollForGeneratedMedia(session, { messageId, choiceId: choice._id }, key, { known, onEnd() {} });
      }),
    ),
  );
  return () => {
    for (const end of ends) end();
  };
}

interface Waiting {
  /** Ids of the results that the reply had before the request. */
  known: string[];
  /** Called with true if the server has created a result, or is still working on it after a long time. */
  onEnd: (isMade: boolean) => void;
}

/** The returned function stops polling; `onEnd` is not called then. */
export function pollForGeneratedMedia(
  { api, messages }: ChatSession,
  { messageId, choiceId }: MediaTargetReplyIds,
  key: GeneratedMediaKey,
  { known, onEnd }: Waiting,
) {
  let newest = '';
  let until = Date.now() + LOST_VIDEO_REQUEST_TIMEOUT_MS;
  return startPolling(async isWanted => {
    const finish = (isMade: boolean) => {
      if (isWanted()) onEnd(isMade);
      return true;
    };
    try {
      const { data } = await api.get<MessageChoice>(`message-choices/${choiceId}`);
      const made = madeIn(data, key).filter(({ _id }) => !known.includes(_id));
      const news = JSON.stringify(made);
      if (!isWanted()) return true;
      if (made.length && news !== newest) {
        newest = news;
        until = Date.now() + KINDS[key].timeoutMs;
        const prices = PRICES.filter(price => data[price]).map(price => [price, data[price]]);
        messages.updateChoice(messageId, choiceId, { [key]: data[key], ...Object.fromEntries(prices) });
      }
      if (made.length && made.every(one => isReady(key, one))) return finish(true);
    } catch (reason) {
      if (!isNoResponseError(reason)) return finish(false);
    }
    return Date.now() > until && finish(newest !== '');
  }, ASK_EVERY_MS);
}
