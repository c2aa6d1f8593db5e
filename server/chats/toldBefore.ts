import type { Call } from '../../kit/area';
import { messagesBefore, messagesOf, selectedChoice } from './records';
import type { Branch } from './types';

/** Behind so many messages nobody remembers a place that has not been named since. */
const LOOKED_BACK = 16;
/** As much of a plot as says where it plays; what comes of it stands farther down. */
const BEGINNING = 600;

/**
 * What a story has told before a reply, for all that the reply takes as known: where everybody is, and at what hour. The
 * newest comes first, and how the story began and what it is about last.
 */
export async function toldBefore(store: Call['store'], branch: Branch, messageId: string): Promise<string[]> {
  const last = await messagesBefore(store, branch, messageId, LOOKED_BACK);
  const { plotSummary = '', plot = '' } = branch.play.storylineSnapshot ?? {};
  const told = [...last, ...messagesOf(store, branch, { limit: 1 })].flatMap(message =>
    message._id !== messageId && message.role === 'assistant' ? (selectedChoice(message)?.content ?? []) : [],
  );
  return [...new Set([...told, plotSummary, plot.slice(0, BEGINNING)])].filter(Boolean);
}
