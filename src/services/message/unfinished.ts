import { startPolling } from '@/helpers/flow/polling';
import { api } from '@/helpers/net/api';
import { type ApiError, asApiError } from '@/helpers/net/apiTypes';
import { isConnectionLost } from '@/helpers/net/streamError';
import type { MediaRecord } from '@/types/media';
import type { MediaSnapshot, MessageChoice } from '@/types/message';

const REPLY_POLL_MS = 1500;
const REPLY_POLLS = 600;
/** The server has long given up a reply of this age: one look tells how it ended. */
const REPLY_AGE_MS = 15 * 60_000;

interface Unfinished {
  choiceId: string;
  createdAt?: string;
  onChange: (change: Partial<MessageChoice>) => void;
}

/** Brings in a reply that went on being written while this device was not listening. */
export function pollIncompleteMessage({ choiceId, createdAt, onChange }: Unfinished) {
  const isOld = Date.now() - Date.parse(createdAt ?? '') > REPLY_AGE_MS;
  let left = isOld ? 1 : REPLY_POLLS;
  return startPolling(async isWanted => {
    left--;
    try {
      const { data } = await api.get<MessageChoice | undefined>(`message-choices/${choiceId}`);
      if (!isWanted() || !data) return left <= 0;
      onChange(data.streaming ? withoutEmptyUsages(data) : data);
      return !data.streaming || left <= 0;
    } catch (reason) {
      const error = asApiError(reason);
      if (isWanted() && isGone(error)) {
        onChange({ streaming: false });
        return true;
      }
      console.error('Failed to poll incomplete message:', reason);
      return left <= 0;
    }
  }, REPLY_POLL_MS);
}

const isGone = ({ code, status, message = '' }: ApiError) =>
  code === 400 || status === 404 || /not (be )?found/i.test(message);

/** Until the reply is paid for, the server has no usage of it; this device may have been told of some. */
function withoutEmptyUsages(choice: MessageChoice): Partial<MessageChoice> {
  const known: Partial<MessageChoice> = { ...choice };
  for (const key of ['llmUsages', 'ttsUsages', 'imageGenUsages'] as const) if (!known[key]?.length) delete known[key];
  return known;
}

const PICTURE_POLL_MS = 1000;
const PICTURE_LIMIT_MS = 180_000;

type MediaAnswer = { media?: MediaRecord } | MediaRecord | undefined;

/** Waits for a picture that is being drawn; null when it will not come. */
export function awaitPicture(mediaId: string, onEnd: (picture: MediaSnapshot | null) => void) {
  const start = Date.now();
  return startPolling(async isWanted => {
    let picture: MediaSnapshot | null = null;
    if (Date.now() - start <= PICTURE_LIMIT_MS) {
      try {
        picture = pictureOf(await api.get<MediaAnswer>(`media/${mediaId}`));
        if (picture.streaming || !picture.url) return false;
      } catch (reason) {
        // No answer is not a refusal: the picture may be on its way all the same.
        if (isConnectionLost(asApiError(reason))) return false;
      }
    }
    if (isWanted()) onEnd(picture);
    return true;
  }, PICTURE_POLL_MS);
}

const pictureOf = (answer: { data?: MediaAnswer; media?: MediaRecord }) =>
  ((answer.data && 'media' in answer.data && answer.data.media) ||
    answer.media ||
    answer.data ||
    answer) as MediaSnapshot;
