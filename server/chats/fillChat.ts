/*
 * Replaces all messages of a chat's current branch with the requested number of made-up ones,
 * alternating between assistant and user.
 */
import type { Message } from '@/types/message';
import { newId } from '../../kit/collection';
import type { Store } from '../collections';
import { addToMessageCountOfModel } from '../users/modelUse';
import { addMessages, removeMessages } from './records';

const LINES = [
  'The lamps go out one after another, as if somebody were walking along the street and *thinking* of each.',
  '“You came back,” she says. She has kept your chair, and nobody has dared to sit in it.\n\nYou had forgotten the chair.',
  'Rain. Then the kind of silence that rain leaves behind, in which you can hear the house make up its mind.',
  'He laughs, and stops, and looks at the letter again. “It is dated tomorrow,” he says.',
];

export function addTestMessages(store: Store, chatId: string, count: number) {
  const branch = store.branches.need(store.chats.need(chatId)._chatHistoryId);
  // Messages lie one minute apart and end a minute before now: a count of 3 gives 3, 2 and 1
  // minutes ago.
  const start = Date.now() - count * 60_000;
  const line = (i: number): Message => {
    const role = i % 2 ? 'user' : 'assistant';
    const createdAt = new Date(start + i * 60_000).toISOString();
    // Only even numbers reach `LINES`, so the index is whole: 10 / 2 = 5, and 5 % 4 picks index 1.
    const content = i % 2 ? `I wait for night ${i + 1}.` : `Night ${i}. ${LINES[(i / 2) % LINES.length]}`;
    return {
      _id: newId(start + i * 60_000),
      _chatId: chatId,
      role,
      type: 'normal',
      choiceIndex: 0,
      createdAt,
      choices: [{ _id: newId(), content, finishReason: 'stop', createdAt }],
    };
  };
  const messages = Array.from({ length: count }, (_, i) => line(i));
  store.together(() => {
    removeMessages(store, branch);
    addMessages(store, branch, messages);
    // Rounding down gives the number of user messages: 5 messages add 2.
    addToMessageCountOfModel(store, branch._userId, branch.play._llmId, Math.floor(count / 2));
  });
  return { messages: messages.length };
}
