import type { Store } from '../collections';
import { badRequest } from '../kit/errors';
import { type Branch, removeMessages, type StoredChat } from './records';

/** What players delete can be taken back for a while. */

const KEPT_MS = 30 * 24 * 3600_000;
/** A chat goes with its last branch: those that were deleted so shortly before went with it. */
const TOGETHER_MS = 3600_000;

interface Deletable {
  deletedAt?: string;
}

/** When something deleted goes for good. */
export const expiryOf = ({ deletedAt }: Deletable) =>
  deletedAt && new Date(Date.parse(deletedAt) + KEPT_MS).toISOString();

const isExpired = (row: Deletable) => Date.parse(expiryOf(row) ?? '') < Date.now();
const lastDeletedFirst = (a: Deletable, b: Deletable) => (b.deletedAt ?? '').localeCompare(a.deletedAt ?? '');

function removeBranch(store: Store, branch: Branch) {
  removeMessages(store, branch);
  store.branches.remove(branch._id);
}

/** Whoever looks into a bin empties it of what has had its time. */
export function deletedBranches(store: Store, chatId: string): Branch[] {
  const deleted = store.branches.where({ _chatId: chatId }).filter(({ deletedAt }) => deletedAt);
  for (const branch of deleted.filter(isExpired)) removeBranch(store, branch);
  return deleted.filter(branch => !isExpired(branch)).sort(lastDeletedFirst);
}

export function deletedChats(store: Store, userId: string): StoredChat[] {
  const deleted = store.chats.where({ _userId: userId }).filter(({ deletedAt }) => deletedAt);
  for (const chat of deleted.filter(isExpired)) {
    for (const branch of store.branches.where({ _chatId: chat._id })) removeBranch(store, branch);
    store.chats.remove(chat._id);
  }
  return deleted.filter(chat => !isExpired(chat)).sort(lastDeletedFirst);
}

export function restoreBranch(store: Store, branch: Branch) {
  if (isExpired(branch)) throw badRequest('This branch is gone for good.');
  store.branches.change(branch._id, { deletedAt: undefined });
}

/** A chat comes back with all branches that went with it; those deleted long before stay in its own bin. */
export function restoreChat(store: Store, chat: StoredChat) {
  if (isExpired(chat)) throw badRequest('This chat is gone for good.');
  if (!chat.deletedAt) return;
  const since = new Date(Date.parse(chat.deletedAt) - TOGETHER_MS).toISOString();
  for (const { _id, deletedAt } of store.branches.where({ _chatId: chat._id }))
    if (_id === chat._chatHistoryId || (deletedAt && deletedAt >= since))
      store.branches.change(_id, { deletedAt: undefined });
  store.chats.change(chat._id, { deletedAt: undefined });
}
