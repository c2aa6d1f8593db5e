/*
 * Keeps a late summary out of a chat or branch that is no longer open, and merges a new one into
 * the stored list.
 */
import { store } from '@/redux/store';
import type { ChatSummary, SummaryKind } from './summaryKinds';

/** A summary may be finished after another chat was opened, and must not be added there. */
export function createBranchStillOpenCheck(chatId: string) {
  const openBranch = () => {
    const { chatInfo } = store.getState().chat;
    return chatInfo?._id === chatId ? chatInfo._chatHistoryId : null;
  };
  const branch = openBranch();
  return () => {
    const now = openBranch();
    // If the chat wasn't open at the start, any of its branches is accepted later.
    return now !== null && (branch === null || now === branch);
  };
}

export function addSummaryToStore(kind: SummaryKind, entry: ChatSummary) {
  const number = kind.numberOf(entry);
  // Drops an entry with the same id or number, so the new one replaces it.
  const others = kind
    .held(store.getState().chat)
    .filter(other => other._id !== entry._id && kind.numberOf(other) !== number);
  kind.keep([...others, entry].sort((a, b) => kind.numberOf(a) - kind.numberOf(b)));
}
