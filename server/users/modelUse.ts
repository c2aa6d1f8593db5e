/*
 * Keeps a count of messages for each user and model: written by the id of an llm, read by the key
 * of its model.
 */
import type { Store } from '../collections';

export const countMessagesWithModel = (store: Store, _userId: string, modelKey: string) =>
  store.modelUses.one({ _userId, modelKey })?.counts.messages ?? 0;

export function addToMessageCountOfModel(store: Store, _userId: string, llmId: string | null | undefined, added = 1) {
  const { modelGroup, model } = store.llms.get(llmId) ?? {};
  // Models of one group share a count. An unknown llm has no key and counts nothing.
  const modelKey = modelGroup ?? model;
  if (!modelKey) return;
  const known = store.modelUses.one({ _userId, modelKey });
  if (!known) store.modelUses.add({ _userId, modelType: 'llm', modelKey, counts: { messages: added } });
  else store.modelUses.change(known._id, ({ counts }) => ({ counts: { messages: counts.messages + added } }));
}
