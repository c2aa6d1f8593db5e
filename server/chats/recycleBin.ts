/*
 * Lists, restores and permanently removes deleted chats and branches. Deletion is only a
 * `deletedAt` date on the row, and no timer runs here: rows past their 30 days are removed when a
 * list is read. Both list functions first remove what has expired, then return the rest with the
 * latest deletion first. The restore functions reject expired rows and clear the date.
 */
import { badRequest } from '../../kit/errors';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { readBranches, removeBranchMessagesInSteps } from './records';
import type { Branch, StoredChat } from './types';

const RESTORABLE_MS = 30 * 24 * 3600_000;
/**
 * Deleting the last branch deletes the chat. Branches deleted within this time before it are restored together with the
 * chat.
 */
const TOGETHER_MS = 3600_000;

interface Deletable {
  deletedAt?: string;
}

/**
 * A row deleted on 1 March at 12:00 UTC can be restored until 31 March at 12:00 UTC. Without
 * `deletedAt` the result is falsy.
 */
export const getPermanentDeletionTime = ({ deletedAt }: Deletable) =>
  deletedAt && new Date(Date.parse(deletedAt) + RESTORABLE_MS).toISOString();

/**
 * For a row that isn't deleted, the parsed time is NaN and the comparison is false, so it doesn't
 * count as expired.
 */
const isExpired = (row: Deletable) => Date.parse(getPermanentDeletionTime(row) ?? '') < Date.now();
const lastDeletedFirst = (a: Deletable, b: Deletable) => (b.deletedAt ?? '').localeCompare(a.deletedAt ?? '');

/**
 * The messages go first: if the work stops halfway, the branch row is still there for a later read
 * to find.
 */
async function removeBranch(store: Store, branch: Pick<Branch, '_id'>) {
  await removeBranchMessagesInSteps(store, branch);
  store.branches.remove(branch._id);
}

/** Maximum number of entries shown, because each is read in full. */
const MAX_SHOWN = 100;

/** Expired branches are removed permanently here. */
export async function readDeletedBranches(store: Store, chatId: string): Promise<Branch[]> {
  const deleted: Pick<Branch, '_id' | 'deletedAt'>[] = [];
  for await (const { _id, deletedAt } of readBranches(store, { _chatId: chatId })) {
    if (deletedAt) deleted.push({ _id, deletedAt });
  }
  for (const branch of deleted.filter(isExpired)) await removeBranch(store, branch);
  const left = deleted.filter(branch => !isExpired(branch)).sort(lastDeletedFirst);
  const shown: Branch[] = [];
  for (const { _id } of left.slice(0, MAX_SHOWN)) {
    // The branch may have been removed while other tasks ran, so a missing one is skipped.
    const branch = store.branches.get(_id);
    if (branch) shown.push(branch);
    await yieldToOtherTasks();
  }
  return shown;
}

export async function readDeletedChats(store: Store, userId: string): Promise<StoredChat[]> {
  const deleted = await store.chats.gather({ _userId: userId }, ({ deletedAt }) => Boolean(deletedAt));
  for (const chat of deleted.filter(isExpired)) {
    for await (const branch of readBranches(store, { _chatId: chat._id })) await removeBranch(store, branch);
    store.chats.remove(chat._id);
  }
  return deleted.filter(chat => !isExpired(chat)).sort(lastDeletedFirst);
}

export function restoreBranch(store: Store, branch: Branch) {
  if (isExpired(branch)) throw badRequest('This branch was permanently deleted.');
  store.branches.change(branch._id, { deletedAt: undefined });
}

/** Branches that were deleted long before the chat stay in its recycle bin. */
export async function restoreChat(store: Store, chat: StoredChat) {
  if (isExpired(chat)) throw badRequest('This chat was permanently deleted.');
  if (!chat.deletedAt) return;
  // A chat deleted at 12:00 brings back the branches deleted from 11:00 on.
  const since = new Date(Date.parse(chat.deletedAt) - TOGETHER_MS).toISOString();
  const back: string[] = [];
  // The chat's current branch comes back whatever its date, so that the restored chat has a branch
  // to open.
  for await (const { _id, deletedAt } of readBranches(store, { _chatId: chat._id }))
    if (_id === chat._chatHistoryId || (deletedAt && deletedAt >= since)) back.push(_id);
  await store.oneByOne(back, id => store.branches.get(id) && store.branches.change(id, { deletedAt: undefined }));
  // The chat comes last: if an earlier step fails, it still has its date, and the call can be
  // repeated.
  if (store.chats.get(chat._id)) store.chats.change(chat._id, { deletedAt: undefined });
}
