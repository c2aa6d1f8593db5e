import { store } from '@/redux/store';
import type { ChatSummary, SummaryKind } from './summaryKinds';

/**
 * Creates a check whether the store still contains the summaries of this branch. A summary may be finished after
 * another chat was opened, and must not be added there.
 */
export function createOpenBranchCheck(chatId: string) {
  const openBranch = () => {
    const { chatInfo } = store.getState().chat;
    return chatInfo?._id === chatId ? chatInfo._chatHistoryId : null;
  };
  const branch = openBranch();
  return () => {
    const now = openBranch();
    return now !== null && (branch === null || now === branch);
  };
}

/** Adds a summary to its chat, or replaces the old version. */
export function addSummaryToStore(kind: SummaryKind, entry: ChatSummary) {
  const number = kind.numberOf(entry);
  const others = kind
    .held(store.getState().chat)
    .filter(other => other._id !== entry._id && kind.numberOf(other) !== number);
  kind.keep([...others, entry].sort((a, b) => kind.numberOf(a) - kind.numberOf(b)));
}
