import { store } from '@/redux/store';
import type { ChatSummary, SummaryKind } from './summaryKinds';

/**
 * The store holds the summaries of one branch only. A run continues when another chat is opened, and must not write
 * into that chat's list.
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
