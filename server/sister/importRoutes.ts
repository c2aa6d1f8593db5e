/*
 * Answers three calls about importing a user's works from the sister edition: a summary, a page of
 * items of one kind, and the start of an import. Both item calls build the list afresh with
 * listImportableItems, so statuses follow the store and its jobs. The post call returns the status
 * of a job, while the works arrive later in the background.
 */
import { canImport, isOnItsWay, type SisterImport } from '@/types/sisterImport';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList } from '../../kit/lists';
import { flag, list, oneOf, optional, shortText } from '../../kit/shape';
import { requireAccount } from '../users/requireAccount';
import { findImportableWorks, IMPORTABLE_WORK_KINDS } from './importableWorks';
import { listImportableItems, startImport } from './imports';

export const sisterImport = defineApiArea(({ get, post }) => {
  get('sister-import', ({ user, store }): SisterImport => {
    // Guests get a plain answer here, whereas the two item calls reject them through
    // requireAccount.
    if (user.isAnonymous) return { eligible: false, available: true, reason: 'NO_MATCHING_ACCOUNT', pending: 0 };
    // Counts offers of any status, also works that are already here or have an obstacle: chats
    // give 3, two with sample messages and the archived one.
    const counts = IMPORTABLE_WORK_KINDS.map(kind => [
      kind === 'follows' ? 'following' : kind,
      findImportableWorks(kind, { store, user }).length,
    ]);
    return {
      eligible: true,
      available: true,
      sisterUsername: user.username,
      pending: store.sisterJobs.count({ _userId: user._id }),
      summary: Object.fromEntries(counts),
    };
  });

  get(
    'sister-import/items',
    { query: { kind: oneOf(...IMPORTABLE_WORK_KINDS), cursor: optional(shortText) } },
    ({ query: { kind, cursor }, user, store }) => {
      requireAccount(user);
      // A cursor is a page number as text: a missing one, “abc” or “0” gives page 1, and the next
      // cursor after it is “2”.
      const { data, page, hasNext } = getPageOfList(listImportableItems(kind, { store, user }), {
        page: Number(cursor) || 1,
      });
      return { items: data, nextCursor: hasNext ? String(page + 1) : null };
    },
  );

  post(
    'sister-import/items',
    { body: { kind: oneOf(...IMPORTABLE_WORK_KINDS), ids: optional(list(shortText)), all: optional(flag) } },
    ({ body: { kind, ids = [], all }, user, store, pace }) => {
      requireAccount(user);
      // With neither ids nor all, nothing is wanted and the call ends in NOTHING_TO_IMPORT.
      // Unknown ids are ignored.
      const wanted = listImportableItems(kind, { store, user }).filter(({ id }) => all || ids.includes(id));
      const coming = wanted.filter(canImport);
      // If the first response was lost, the client repeats the call while the import is already running.
      const known = wanted.find(isOnItsWay);
      if (!coming.length && known) return { status: known.status };
      if (!coming.length) {
        throw badRequest('There is nothing left to import.', { data: { code: 'NOTHING_TO_IMPORT' } });
      }
      return {
        status: startImport(
          store,
          pace,
          user._id,
          kind,
          coming.map(({ id }) => id),
        ),
      };
    },
  );
});
