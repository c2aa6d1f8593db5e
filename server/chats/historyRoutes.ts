/*
 * Lists, renames, archives, deletes and restores the branches of a chat, and sets who may open one
 * as a visual novel. Most routes find their branch through `branchOf`, which checks the owner and
 * that the branch belongs to the chat in the path. An ordinary deletion only sets `deletedAt`,
 * which hides the branch from the list but lets it be restored. The chat is then pointed at
 * another branch, or goes to the trash itself if none is left.
 */
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList, requireOwner, sortNewestFirst } from '../../kit/lists';
import { containsAllWords, parseSearchWords } from '../../kit/searchWords';
import { flag, number, oneOf, optional, shortText, text } from '../../kit/shape';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { changeArchiveStatus } from './archive';
import { getOwnChat, readBranches, removeMessages } from './records';
import { readDeletedBranches, restoreBranch } from './recycleBin';
import { createBranchListItem, listSearchableNamesOfBranch } from './rows';
import type { Branch, StoredChat } from './types';

/**
 * Periods count back from the present moment, so `week` means the last 7 × 24 hours and not the
 * calendar week. `custom` sets no limit of its own, because its bounds come from `startDate` and
 * `endDate`.
 */
const DAYS = {
  all: Number.POSITIVE_INFINITY,
  today: 1,
  week: 7,
  month: 30,
  year: 365,
  custom: Number.POSITIVE_INFINITY,
};

const wanted = {
  page: optional(number),
  pageSize: optional(number),
  sortBy: optional(oneOf('createdAt', 'name')),
  sortOrder: optional(oneOf('asc', 'desc')),
  search: optional(text),
  period: optional(oneOf('all', 'today', 'week', 'month', 'year', 'custom')),
  startDate: optional(text),
  endDate: optional(text),
};

export const histories = defineApiArea(({ get, post, put, delete: remove }) => {
  get('chats/:chatId/histories', { query: wanted }, async ({ params, query, ...call }) => {
    const chat = getOwnChat(call, params.chatId);
    const { sortBy = 'createdAt', sortOrder = 'desc', period = 'all', search = '' } = query;
    // An infinite number of days gives minus infinity, which `toISOString` would reject with an
    // error; `Math.max` turns it into 1970. A given `startDate` replaces the period.
    const from = query.startDate ?? new Date(Math.max(0, Date.now() - DAYS[period] * 86_400_000)).toISOString();
    const words = parseSearchWords(search);
    // Holds only the id and the sort keys, so full rows are built just for the page that is shown.
    const found: Pick<Branch, '_id' | 'createdAt' | 'name'>[] = [];
    for await (const branch of readBranches(call.store, { _chatId: chat._id })) {
      const { _id, createdAt = '', name, deletedAt } = branch;
      // ISO dates sort correctly as plain text. Without an end date, '9' is the upper bound, which
      // comes after any date that starts with 1 or 2.
      if (deletedAt || createdAt < from || createdAt > (query.endDate ?? '9')) continue;
      if (!words.length || containsAllWords(listSearchableNamesOfBranch(branch), words))
        found.push({ _id, createdAt, name });
    }
    found.sort((a, b) => (a[sortBy] ?? '').localeCompare(b[sortBy] ?? '') * (sortOrder === 'asc' ? 1 : -1));
    const { total, data, ...page } = getPageOfList(found, { page: query.page, limit: query.pageSize ?? 10 });
    return { ...page, data: await mapInSteps(data, ({ _id }) => rowOf(call, _id)), totalCount: total };
  });

  get('chats/:chatId/histories/trash', async ({ params, ...call }) => {
    const chat = getOwnChat(call, params.chatId);
    return {
      data: await mapInSteps(await readDeletedBranches(call.store, chat._id), branch =>
        createBranchListItem(call, branch),
      ),
    };
  });

  post('chats/:chatId/histories/:historyId/trash/restore', ({ params, ...call }) => {
    restoreBranch(call.store, branchOf(call, params));
  });

  get('chats/:chatId/histories/:historyId/status', ({ params, ...call }) => ({
    archiveStatus: branchOf(call, params).archiveStatus ?? 'hot',
  }));

  post('chats/:chatId/histories/:historyId/archive', ({ params, ...call }) => {
    const { _id, archiveStatus = 'hot' } = branchOf(call, params);
    // Only a `hot` branch starts archiving. In any other state the current status is returned, so
    // a repeated request does not start the work twice.
    return archiveStatus === 'hot' ? changeArchiveStatus(call.store, call.pace, _id, 'archiving') : { archiveStatus };
  });

  post('chats/:chatId/histories/:historyId/restore', ({ params, ...call }) => {
    const { _id, archiveStatus = 'hot' } = branchOf(call, params);
    // Restoring likewise starts only from `archived`, not while a change is still under way.
    return archiveStatus === 'archived'
      ? changeArchiveStatus(call.store, call.pace, _id, 'restoring')
      : { archiveStatus };
  });

  put('chats/:chatId/histories/:historyId', { body: { name: shortText } }, ({ params, body, ...call }) => {
    const name = body.name.trim();
    if (!name) throw badRequest('A branch needs a name.');
    call.store.branches.change(branchOf(call, params)._id, { name });
  });

  /** Here "public" means that everybody with the link can open the visual novel. */
  put(
    'visual-novel/:historyId/visibility',
    { body: { visualNovelVisibility: oneOf('public', 'private') } },
    ({ params, body, store, user }) => {
      // This path has no chat id, so the owner is checked on the branch directly and not through
      // `branchOf`.
      const { _id } = requireOwner(store.branches.need(params.historyId), user);
      store.branches.change(_id, body);
    },
  );

  /** Cancels the setup: deletes a playthrough that was never started, and the chat if it has no other. */
  remove(
    'chats/:chatId/histories/:historyId',
    { query: { cancelSetup: optional(flag) } },
    ({ params, query, ...call }) => {
      const { store } = call;
      const branch = branchOf(call, params);
      // A playthrough with players has been started, and cancelling would remove its messages for
      // good, so it is refused.
      if (query.cancelSetup && branch.play.players?.length) {
        throw badRequest('This story has already started.', { data: { alreadyStart: true } });
      }
      // A cancelled setup leaves nothing in the trash: messages and branch are removed at once. An
      // ordinary deletion keeps both.
      if (query.cancelSetup) {
        removeMessages(store, branch);
        store.branches.remove(branch._id);
      } else store.branches.change(branch._id, { deletedAt: new Date().toISOString() });
      // The branch must already be removed or marked as deleted at this point, or it could be
      // selected again as the one to continue.
      return store.together(() => {
        const chat = store.chats.need(params.chatId);
        const next = selectBranchToContinue(store, chat);
        // Writing the old `updatedAt` back keeps the chat's place in lists sorted by last play,
        // since deleting a branch does not count as playing.
        if (next) store.chats.change(chat._id, { _chatHistoryId: next._id, updatedAt: chat.updatedAt });
        else if (query.cancelSetup) store.chats.remove(chat._id);
        else store.chats.change(chat._id, { deletedAt: new Date().toISOString() });
        return { chatDeleted: !next };
      });
    },
  );
});

/** Returns the branch as it appears in lists, or an empty array if it was deleted in the meantime. */
function rowOf(call: Pick<Call, 'store' | 'replies'>, id: string) {
  const branch = call.store.branches.get(id);
  return branch ? [createBranchListItem(call, branch)] : [];
}

function selectBranchToContinue(
  store: Store,
  { _id: _chatId, _chatHistoryId }: StoredChat,
): Pick<Branch, '_id'> | undefined {
  // If some other branch was deleted, the current one stays selected.
  const open = store.branches.get(_chatHistoryId);
  if (open && !open.deletedAt) return open;
  const newest = (which: { archiveStatus?: Branch['archiveStatus'] }) =>
    store.branches.where({ _chatId, deletedAt: undefined, ...which }, { newest: true, limit: 1 });
  // A branch without a status counts as `hot`, so the newest of each group is fetched and the
  // newer of the two wins.
  const [next] = sortNewestFirst([...newest({ archiveStatus: undefined }), ...newest({ archiveStatus: 'hot' })]);
  // With no playable branch left, the newest one of any status is taken, so a chat with only
  // archived branches is not deleted.
  return next ?? newest({})[0];
}

function branchOf(call: Pick<Call, 'store' | 'user'>, ids: { chatId: string; historyId: string }): Branch {
  const chat = getOwnChat(call, ids.chatId);
  const branch = requireOwner(call.store.branches.need(ids.historyId), call.user);
  // Owning both records is not enough: a user with two chats must not reach a branch of one
  // through the path of the other.
  if (branch._chatId !== chat._id) throw badRequest('This branch belongs to another chat.');
  return branch;
}
