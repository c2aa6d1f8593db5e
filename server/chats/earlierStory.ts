/*
 * Collects earlier texts of a story that may name the place of a scene: assistant replies before
 * the given message, the opening message, the plot summary and the start of the plot.
 */
import type { Call } from '../../kit/area';
import { getMessagesOfBranch, readMessagesBefore, selectedChoice } from './records';
import type { Branch } from './types';

const MESSAGES_SEARCHED_FOR_PLACE = 16;
/** The first characters of a plot usually name the place; later ones tell what will happen. */
const BEGINNING = 600;

export async function listEarlierStoryTexts(
  store: Call['store'],
  branch: Branch,
  messageId: string,
): Promise<string[]> {
  const last = await readMessagesBefore(store, branch, messageId, MESSAGES_SEARCHED_FOR_PLACE);
  const { plotSummary = '', plot = '' } = branch.play.storylineSnapshot ?? {};
  const told = [...last, ...getMessagesOfBranch(store, branch, { limit: 1 })].flatMap(message =>
    message._id !== messageId && message.role === 'assistant' ? (selectedChoice(message)?.content ?? []) : [],
  );
  // In a short chat the opening may be read twice; the `Set` keeps its first position.
  return [...new Set([...told, plotSummary, plot.slice(0, BEGINNING)])].filter(Boolean);
}
