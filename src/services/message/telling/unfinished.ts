import { startPolling } from '@/helpers/flow/polling';
import { api } from '@/helpers/net/api';
import { type ApiError, asApiError } from '@/helpers/net/apiTypes';
import type { MessageChoice } from '@/types/message';

const REPLY_POLL_MS = 1500;
const REPLY_POLLS = 600;
/** The server no longer writes replies that are older than this, so a single request gets their final state. */
const REPLY_AGE_MS = 15 * 60_000;

interface Unfinished {
  choiceId: string;
  createdAt?: string;
  onChange: (change: Partial<MessageChoice>) => void;
}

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

/**
 * Removes empty usage data from the server's version of a reply, because they would overwrite the data from the stream.
 * The server adds the usage data when the reply is paid.
 */
function withoutEmptyUsages(choice: MessageChoice): Partial<MessageChoice> {
  const known: Partial<MessageChoice> = { ...choice };
  for (const key of ['llmUsages', 'ttsUsages', 'imageGenUsages'] as const) if (!known[key]?.length) delete known[key];
  return known;
}
