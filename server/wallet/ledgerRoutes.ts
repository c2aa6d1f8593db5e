/*
 * Lets users read their own transactions and reservations. Both lists take the same path: the
 * user's rows are read bit by bit, filtered, put in order and cut into pages, and only the rows of
 * the requested page are turned into answers. Looking up titles and names therefore costs little
 * even in a long ledger. Works that the user may not read are left out of these lookups.
 */
import { RESERVATION_STATUSES, type TransactionType } from '@/constants/ledger';
import type { LedgerAnswers } from '@/types/answers/ledger';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { Reservation, Transaction, TransactionUsage } from '@/types/wallet';
import { defineApiArea } from '../../kit/area';
import { getPageOfList, requireOwner } from '../../kit/lists';
import { list, number, oneOf, optional, shortText } from '../../kit/shape';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import { getLedgerRowDetails } from '../payouts/ledgerDetails';
import type { Reservation as Held, LedgerEntry, User } from '../users/types';

/**
 * Both lists share these query fields, and a request may leave out any of them.
 */
const part = {
  page: optional(number),
  pageSize: optional(number),
  sort: optional(oneOf('desc', 'asc')),
  startDate: optional(shortText),
  endDate: optional(shortText),
};

export const ledgerRoutes = defineApiArea<LedgerAnswers>(({ get }) => {
  get(
    'userTransactions',
    {
      query: {
        ...part,
        types: optional(list(oneOf('credit', 'debit'))),
        balanceTypes: optional(list(oneOf('free', 'paid', 'earnings'))),
        purposeTypes: optional(list(shortText)),
        payoutStatus: optional(oneOf('pending', 'approved', 'rejected')),
      },
    },
    async ({ query, user, store }) => {
      const { types, balanceTypes, purposeTypes, payoutStatus } = query;
      // Filtering comes before paging, so the number of pages counts matching rows only.
      const rows = await filterAndSortEntries(
        store.transactions.gently({ _userId: user._id }),
        query.sort,
        row =>
          isIn(types, row.type) &&
          isIn(balanceTypes, row.balanceType) &&
          isIn(purposeTypes, row.purposeType) &&
          // The refund of a rejected payout has the same status as the payout.
          (!payoutStatus || store.payouts.get(row._payoutId)?.status === payoutStatus) &&
          isBetween(row, query),
      );
      const { data, totalPages } = getPageOfList(rows, { page: query.page, limit: query.pageSize });
      return { transactions: await mapInSteps(data, row => shown({ store, user }, row)), totalPages };
    },
  );

  get('userTransactions/:transactionId/usages', ({ params, user, store }) => {
    const row = requireOwner(store.transactions.need(params.transactionId), user);
    // A transaction has at most one usage, built from the row itself. Other rows give an empty
    // list and no error.
    return { usages: hasUsage(row) ? [usageOf(row)] : [] };
  });

  get(
    'userReservations',
    { query: { ...part, statuses: optional(list(oneOf(...RESERVATION_STATUSES))), types: optional(list(shortText)) } },
    async ({ query, user, store }) => {
      // Here types is matched against the purpose of the reservation, unlike in the transactions
      // above, where it means credit or debit.
      const isWanted = (row: Held) =>
        isIn(query.statuses, row.status) && isIn(query.types, row.purposeType) && isBetween(row, query);
      const rows = await filterAndSortEntries(store.reservations.gently({ _userId: user._id }), query.sort, isWanted);
      const { data, totalPages } = getPageOfList(rows, { page: query.page, limit: query.pageSize });
      return { reservations: await mapInSteps(data, row => shownHold(store, row)), totalPages };
    },
  );
});

/** There may be many entries, so the server handles other calls in between. */
async function filterAndSortEntries<T>(
  rows: AsyncIterable<T>,
  sort: 'desc' | 'asc' = 'desc',
  isWanted: (row: T) => boolean,
) {
  const found: T[] = [];
  for await (const row of rows) if (isWanted(row)) found.push(row);
  // Nothing is compared by date here: the order is that in which the store returns the rows, and
  // descending is its reverse. It relies on the store giving the oldest rows first.
  return sort === 'asc' ? found : found.reverse();
}

/** An empty list means no filter. */
const isIn = (wanted: readonly string[] | undefined, value: string) => !wanted?.length || wanted.includes(value);

/**
 * Dates are compared as text, which works as long as they share the ISO format. The default end
 * “9” sorts after any year that begins with a lower digit, so it sets no limit. A row without a
 * date passes only if no start is given.
 */
const isBetween = ({ createdAt = '' }: { createdAt?: string }, { startDate = '', endDate = '9' }: Partial<Span>) =>
  createdAt >= startDate && createdAt <= endDate;
interface Span {
  startDate: string;
  endDate: string;
}

/**
 * Amounts are sent as text in the form that MongoDB's Extended JSON uses for decimals: 0.5 becomes
 * an object with “0.5”.
 */
const decimal = (value: number) => ({ $numberDecimal: String(value) });
/**
 * The ledger stores amounts without a sign and keeps the direction in the type, so a debit of 25
 * is shown as -25.
 */
const signed = (type: TransactionType, amount: number) => (type === 'credit' ? amount : -amount);
/**
 * Used both for the hasUsageDetails flag and by the usages route, so the flag and the answer
 * agree.
 */
const hasUsage = ({ type, modelName }: LedgerEntry) => type === 'debit' && modelName !== undefined;

function shown(reader: { store: Store; user: User }, row: LedgerEntry): Transaction {
  const { store } = reader;
  const { _id, type, balanceType, purposeType, amount, createdAt = '', updatedAt } = row;
  const { _storylineId, _characterId, _chatId } = row;
  // Read from the chat as a fallback: if the storyline is gone or may not be read, the row shows
  // the title saved when the chat's branch was played.
  const { storyline, history } = getStoryAndBranchOfChat(store, _chatId);
  const about = readable(reader.user, store.storylines.get(_storylineId));
  const character = readable(reader.user, store.characters.get(_characterId));
  // The details come last in this object, so a field they contain replaces the one of the same
  // name above.
  return {
    _id,
    type,
    balanceType,
    purposeType,
    createdAt,
    updatedAt,
    amount: decimal(signed(type, amount)),
    storyline: about ? { _id: about._id, title: about.title } : storyline,
    character: character && { _id: character._id, name: character.name },
    chatName: history?.name,
    freeBalanceAfter: decimal(row.freeBalanceAfter),
    paidBalanceAfter: decimal(row.paidBalanceAfter),
    earningsBalanceAfter: decimal(row.earningsBalanceAfter ?? 0),
    hasUsageDetails: hasUsage(row),
    _storylineId,
    _characterId,
    ...getLedgerRowDetails(reader, row),
  };
}

/**
 * The whole cost belongs to one balance, because each row concerns only one. A cost of 40 gives 40
 * in fromPaid if it was paid with the paid balance, and 0 otherwise.
 */
const usageOf = ({ _id, modelName, purposeType: type, amount, balanceType }: LedgerEntry): TransactionUsage => ({
  _id,
  modelName,
  type,
  totalCost: amount,
  balanceTypes: [balanceType === 'paid' ? 'paid' : 'free'],
  balanceDistribution: { fromPaid: balanceType === 'paid' ? amount : 0 },
});

/** If a work was made private, its new title must not be shown. */
const readable = <T extends Storyline | Character>(user: User, work: T | undefined) =>
  work && canReadWork(user, work) ? work : undefined;

/**
 * Follows the chat to its branch and takes the title from the snapshot kept there, not from the
 * current storyline. A missing chat, branch, title or name is simply left out, so the result may
 * be an empty object.
 */
function getStoryAndBranchOfChat(store: Store, chatId: string | undefined): NonNullable<Reservation['_chatId']> {
  const branch = store.branches.get(store.chats.get(chatId)?._chatHistoryId);
  const title = branch?.play.storylineSnapshot?.title;
  const name = branch?.name;
  return { ...(title && { storyline: { title } }), ...(name && { history: { name } }) };
}

/**
 * The amount stays positive here, unlike in the transactions, because a reservation has no credit
 * or debit type to take a sign from.
 */
const shownHold = (store: Store, { _id, status, purposeType, amount, _chatId, createdAt = '' }: Held): Reservation => ({
  _id,
  status,
  purposeType,
  createdAt,
  amount: decimal(amount),
  _chatId: getStoryAndBranchOfChat(store, _chatId),
});
