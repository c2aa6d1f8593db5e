import { store } from '@/redux/store';
import type { Summary, SummaryKind } from './summaryKinds';

/** The store holds the memory of one branch. A run goes on behind other chats, and must not write into theirs. */
export function followBranch(chatId: string) {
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

/** Puts an entry among those of its chat, in place of the one that it renews. */
export function add(kind: SummaryKind, entry: Summary) {
  const number = kind.numberOf(entry);
  const others = kind
    .held(store.getState().chat)
    .filter(other => other._id !== entry._id && kind.numberOf(other) !== number);
  kind.keep([...others, entry].sort((a, b) => kind.numberOf(a) - kind.numberOf(b)));
}
