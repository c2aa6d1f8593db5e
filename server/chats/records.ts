import { LRUCache } from 'lru-cache';
import type { Message, MessageChoice } from '@/types/message';
import { ApiError, createErrorWithDialogCode, notFound } from '../../kit/errors';
import { FairQueue } from '../../kit/fairQueue';
import { requireOwner } from '../../kit/lists';
import type { RecordRange } from '../../kit/recordQuery';
import { mapInSteps, yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import type { StoredStoryChanges } from '../../models/storyteller';
import type { Store } from '../collections';
import type { Branch, CodexEdit, StoredMessage } from './types';

interface Caller {
  store: Store;
  user: { _id: string };
}

export function getOwnChat({ store, user }: Caller, chatId: string) {
  const chat = requireOwner(store.chats.need(chatId), user);
  if (chat.deletedAt) throw notFound('This chat');
  return chat;
}

/** Query parameters that tell which branch and newest message the client has loaded. */
export const BRANCH_STATE_QUERY_PARAMS = ['branch', 'after'] as const;

/**
 * The caller's chat and its open branch. Rejects the call if the chat has changed since the client loaded it, because
 * the call would change something that the user doesn't see.
 */
export function requireUnchangedChat(call: Caller & { request: { query: unknown } }, chatId: string) {
  const chat = getOwnChat(call, chatId);
  const branch = call.store.branches.need(chat._chatHistoryId);
  const meant = call.request.query as Partial<Record<(typeof BRANCH_STATE_QUERY_PARAMS)[number], unknown>>;
  if (meant.branch !== undefined && meant.branch !== branch._id)
    throw createErrorWithDialogCode(
      409,
      'OTHER_BRANCH',
      'Another branch of this story has been opened in the meantime.',
    );
  if (meant.after !== undefined && !isLatestInBranch(call.store, branch, meant.after))
    throw createErrorWithDialogCode(409, 'STORY_WENT_ON', 'The story has continued in the meantime.');
  return { chat, branch };
}

function isLatestInBranch(store: Store, branch: In, id: unknown) {
  const [last] = getMessagesOfBranch(store, branch, { newest: true, limit: 1 });
  return last?._id === id || last?.choices.at(-1)?._id === id;
}

/** Identifies the current state of a story, so that calls about the whole story are repeated only after a change. */
export function getChatStateKey({ params, ...call }: Caller & { params: Record<string, string> }) {
  const { _chatHistoryId: _id } = getOwnChat(call, params.chatId!);
  const [last] = call.store.messages.where({ _branchId: _id }, { newest: true, limit: 1 });
  return [_id, last?._id, last?.updatedAt];
}

type In = Pick<Branch, '_id'>;

const keyOf = (branch: In, messageId: string) => `${branch._id}/${messageId}`;

/** Reads branches one after another, because there may be hundreds with long chapters. */
export const readBranches = (store: Store, which: { _userId: string } | { _chatId: string }) =>
  store.branches.gently(which);

export const toStoredMessage = (branch: In, message: Message) => ({
  _id: keyOf(branch, message._id),
  _branchId: branch._id,
  message,
  isUnfinished: message.choices.some(isReplyUnfinished) || undefined,
});

/** The oldest message comes first by default; positions count from 0. */
export const getMessagesOfBranch = (store: Store, branch: In, part?: Omit<RecordRange, 'before'>): Message[] =>
  store.messages.where({ _branchId: branch._id }, part).map(({ message }) => message);

/** Limits how many long stories are in memory at the same time. */
const longReads = new FairQueue(8, 2);

async function readRows(
  store: Store,
  branch: In,
  part: Pick<RecordRange, 'before' | 'holding'>,
  change = (row: StoredMessage) => row,
): Promise<StoredMessage[]> {
  const rows: StoredMessage[] = [];
  await longReads.run(async () => {
    for await (const row of store.messages.gently({ _branchId: branch._id }, part)) rows.push(change(row));
  });
  return rows;
}

/** Reads all messages. A long story takes seconds, so other work can run in between. */
export const readMessages = async (store: Store, branch: In, holding?: string): Promise<Message[]> =>
  (await readRows(store, branch, { holding })).map(({ message }) => message);

export const readMessageRange = (store: Store, branch: In, part: Pick<RecordRange, 'newest' | 'skip' | 'limit'>) =>
  mapInSteps(
    store.messages.ids({ _branchId: branch._id }, part),
    (id): Message | Message[] => store.messages.get(id)?.message ?? [],
  );

export const readMessagesBefore = (store: Store, branch: In, messageId: string, limit: number) =>
  mapInSteps(
    store.messages.ids({ _branchId: branch._id }, { before: keyOf(branch, messageId), newest: true, limit }),
    (id): Message | Message[] => store.messages.get(id)?.message ?? [],
  );

export const forEachMessage = (store: Store, branch: In, look: (message: Message, place: number) => void) =>
  longReads.run(async () => {
    let count = 0;
    for await (const { message } of store.messages.gently({ _branchId: branch._id })) look(message, count++);
    return count;
  });

export async function filterMessages(store: Store, branch: In, test: (message: Message) => boolean) {
  const found: { message: Message; place: number }[] = [];
  const count = await forEachMessage(store, branch, (message, place) => {
    if (test(message)) found.push({ message, place });
  });
  return { found, count };
}

export const countMessagesBefore = (store: Store, branch: In, messageId: string) =>
  store.messages.count({ _branchId: branch._id }, { before: keyOf(branch, messageId) });

const reduceUnselectedVersions = (message: Message): Message => {
  const chosen = selectedChoice(message);
  const picturesOf = ({ _id, mediaSnapshots }: MessageChoice) => ({ _id, mediaSnapshots });
  return { ...message, choices: message.choices.map(one => (one === chosen ? one : picturesOf(one))) };
};

/**
 * The messages before this one (or all), and the changes to the story's data that the selected replies and the player
 * have made. The player's changes stay even if the reply before them is regenerated.
 */
export async function getStoryStateBefore(
  store: Store,
  branch: In & Pick<Partial<Branch>, 'codexEdits'>,
  messageId?: string,
) {
  const before = messageId === undefined ? undefined : keyOf(branch, messageId);
  const rows = await readRows(store, branch, { before }, row => ({
    ...row,
    message: reduceUnselectedVersions(row.message),
  }));
  const { codexEdits = [] } = branch;
  const ids = new Set(codexEdits.length ? rows.map(({ message }) => message._id) : []);
  const edited = (isThen: (edit: CodexEdit) => boolean): StoredStoryChanges[] =>
    codexEdits.filter(isThen).map(({ slug, content }) => ({ codex: { [slug]: { content } } }));
  return {
    messages: rows.map(({ message }) => message),
    kept: [
      ...rows.flatMap(({ message, kept }) => [
        ...(kept?.[selectedChoice(message)?._id ?? ''] ?? []),
        ...edited(({ after }) => after === message._id),
      ]),
      ...edited(({ after = '' }) => !ids.has(after)),
    ],
  };
}

/**
 * Saves extra data for the storyteller with a reply. It is ignored while another reply is selected, and deleted with
 * the message.
 */
export function saveStorytellerDataOfReply(
  store: Store,
  branch: In,
  messageId: string,
  choiceId: string,
  kept: StoredStoryChanges,
) {
  const row = store.messages.get(keyOf(branch, messageId));
  if (row)
    store.messages.change(row._id, { kept: { ...row.kept, [choiceId]: [...(row.kept?.[choiceId] ?? []), kept] } });
}

export function discardCharacterDescriptionChanges(store: Store, branch: In, characterId: string) {
  for (const { _id, kept } of store.messages.where({ _branchId: branch._id }, { holding: characterId })) {
    const all = Object.entries(kept ?? {});
    if (!all.some(([, parts]) => parts.some(({ people }) => people?.[characterId]))) continue;
    const rest = all.map(([choiceId, parts]) => [
      choiceId,
      parts.map(({ people, ...part }) => {
        const { [characterId]: _, ...others } = people ?? {};
        return { ...part, people: others };
      }),
    ]);
    store.messages.change(_id, { kept: Object.fromEntries(rest) });
  }
}

export function isSelectedReply(store: Store, branch: In, messageId: string, choiceId: string): boolean {
  const row = store.messages.get(keyOf(branch, messageId));
  return row !== undefined && selectedChoice(row.message)?._id === choiceId;
}

/**
 * Maximum size of a branch, about 12,000 messages. The whole branch is read for each reply, which blocks the server.
 */
const MAX_BYTES = 24 * 1024 * 1024;
/** Overhead in bytes added for each message, because many short messages are as slow to read as long ones. */
const EACH = 1500;

const cachedBranchSizes = new LRUCache<string, number>({ max: 1000, ttl: 10_000 });

function weightOf(store: Store, { _id }: In): number {
  const known = cachedBranchSizes.get(_id);
  if (known !== undefined) return known;
  const bytes = store.messages.weight({ _branchId: _id }) + EACH * countMessages(store, { _id });
  cachedBranchSizes.set(_id, bytes);
  return bytes;
}

export function requireSpaceForMessages(store: Store, branch: In) {
  if (weightOf(store, branch) < MAX_BYTES) return;
  throw new ApiError(413, 'This story is too long to continue. Branch from an earlier message, or start a new story.');
}

/**
 * Maximum size of a message in bytes, about fifty long replies. Each change of a reply reads and writes all versions of
 * the message with their media.
 */
const MAX_VERSIONS = 250_000;

export function requireSpaceInMessage(message: Message) {
  if (Buffer.byteLength(JSON.stringify(message)) > MAX_VERSIONS)
    throw new ApiError(413, 'This message has too many versions. Delete some of them first.');
}

/**
 * Maximum size of a user's messages in bytes, about 1,000,000 messages. Guest accounts are used for days, not years, so
 * their limit is lower.
 */
const MAX_KEPT = 2048 * 1024 * 1024;
const MAX_KEPT_BY_GUESTS = MAX_KEPT / 8;

export async function requireSpaceForStoryCopy(
  store: Store,
  { _id, isAnonymous }: { _id: string; isAnonymous?: boolean },
) {
  const max = isAnonymous ? MAX_KEPT_BY_GUESTS : MAX_KEPT;
  let bytes = 0;
  for await (const branch of readBranches(store, { _userId: _id })) {
    bytes += store.messages.weight({ _branchId: branch._id });
    if (bytes < max) continue;
    throw new ApiError(413, 'Your stories have used up your storage. Deleted stories free up space after 30 days.');
  }
}

export const countMessages = (store: Store, branch: In) => store.messages.count({ _branchId: branch._id });

/** Opening scenes don't count as messages of the user. */
export const hasUserPlayed = (store: Store, _userId: string) =>
  store.branches.ids({ _userId }).some(_id => countMessages(store, { _id }) > 1);

/**
 * Maximum number of messages searched from the end, because a branch may have thousands of messages without a match.
 */
const LOOKED_AT = 150;

/** If `holding` is given (a text that the message contains, such as an id), all messages are searched. */
export function findLastMessage(
  store: Store,
  branch: In,
  test: (message: Message) => boolean,
  holding?: string,
): Message | undefined {
  // Reads one message first, because the last one usually matches, then twice as many each time.
  for (let skip = 0, limit = 1; skip < LOOKED_AT; skip += limit, limit *= 2) {
    const messages = getMessagesOfBranch(store, branch, { newest: true, skip, limit, holding });
    const found = messages.find(test);
    if (found || messages.length < limit) return found;
  }
  return undefined;
}

export const findMessage = (store: Store, branch: In, messageId: string): Message | undefined =>
  store.messages.get(keyOf(branch, messageId))?.message;

export function requireMessage(store: Store, branch: In, messageId: string): Message {
  return store.messages.need(keyOf(branch, messageId)).message;
}

export function requireReplyChoice(store: Store, branch: In, messageId: string, choiceId: string) {
  const message = requireMessage(store, branch, messageId);
  const choice = message.choices.find(({ _id }) => _id === choiceId);
  if (!choice) throw notFound('This reply');
  return { message, choice };
}

/** Finds a user's reply: in the given branch, or else in the branch where it was written, not in a copy. */
export async function findReplyChoice(
  store: Store,
  userId: string,
  choiceId: string,
  branchId?: string,
): Promise<MessageChoice | undefined> {
  const named = store.branches.get(branchId);
  for await (const branch of named?._userId === userId ? [named] : readBranches(store, { _userId: userId })) {
    for (const message of await readMessages(store, branch, choiceId)) {
      const found = message.choices.find(({ _id }) => _id === choiceId);
      if (found) return found;
    }
  }
  return undefined;
}

export function addMessages(store: Store, branch: Branch, messages: readonly Message[]) {
  const weight = cachedBranchSizes.get(branch._id);
  if (weight !== undefined) {
    const added = Buffer.byteLength(JSON.stringify(messages)) + EACH * messages.length;
    cachedBranchSizes.set(branch._id, weight + added, { noUpdateTTL: true });
  }
  store.together(() => {
    for (const message of messages) store.messages.add(toStoredMessage(branch, message));
    updateSortTimeOfChat(store, branch);
  });
}

export async function copyMessages(
  store: Store,
  from: In,
  to: Branch,
  lastId: string,
  change: (message: Message) => Message,
) {
  const last = keyOf(from, lastId);
  const ids = store.messages.ids({ _branchId: from._id }, { before: last });
  // Saves several messages in one transaction, which is faster than one by one.
  await store.oneByOne([...ids, last], id => {
    const row = store.messages.get(id);
    if (row) store.messages.add({ ...toStoredMessage(to, change(row.message)), kept: row.kept });
  });
}

/** Replaces a message by a changed copy; `null` deletes it. Does nothing if the message was deleted in the meantime. */
export function changeMessage(
  store: Store,
  branch: Pick<Branch, '_id' | '_chatId'>,
  messageId: string,
  change: (message: Message) => Message | null,
): Message | null {
  return store.together(() => {
    const known = store.messages.get(keyOf(branch, messageId));
    if (!known) return null;
    const message = change(known.message);
    if (message) store.messages.change(known._id, toStoredMessage(branch, message));
    else {
      closeGap(store, branch, known);
      store.messages.remove(known._id);
    }
    updateSortTimeOfChat(store, branch);
    return message;
  });
}

/** Chapters refer to messages by position, so the positions must be corrected when an older message is deleted. */
function closeGap(store: Store, branch: In, gone: StoredMessage) {
  const { chapters } = store.branches.need(branch._id);
  if (!chapters.length) return;
  const place = countMessagesBefore(store, branch, gone.message._id);
  if (chapters.every(({ messagesTo }) => messagesTo < place)) return;
  store.branches.change(branch._id, {
    chapters: chapters.map(chapter => ({
      ...chapter,
      messagesFrom: chapter.messagesFrom - Number(chapter.messagesFrom > place),
      messagesTo: chapter.messagesTo - Number(chapter.messagesTo >= place),
    })),
  });
}

export function changeReplyChoice(
  store: Store,
  branch: Pick<Branch, '_id' | '_chatId'>,
  messageId: string,
  choiceId: string,
  change: (choice: MessageChoice) => Partial<MessageChoice>,
): MessageChoice | undefined {
  const message = changeMessage(store, branch, messageId, ({ choices, ...rest }) => ({
    ...rest,
    choices: choices.map(choice => (choice._id === choiceId ? { ...choice, ...change(choice) } : choice)),
  }));
  return message?.choices.find(({ _id }) => _id === choiceId);
}

export const removeMessages = (store: Store, branch: In) => store.messages.removeWhere({ _branchId: branch._id });

const MAX_BLOCKING_MS = 20;

export async function removeBranchMessagesInSteps(store: Store, branch: In) {
  const removeSome = () => {
    const end = Date.now() + MAX_BLOCKING_MS;
    while (Date.now() < end) {
      const next = store.messages.one({ _branchId: branch._id });
      if (!next) return false;
      store.messages.remove(next._id);
    }
    return true;
  };
  while (store.together(removeSome)) await yieldToOtherTasks();
}

const updateSortTimeOfChat = (store: Store, { _chatId }: Pick<Branch, '_chatId'>) => store.chats.change(_chatId, {});

export const isGenerating = ({ status }: { status?: string }) => status === 'generating';

export const isReplyUnfinished = ({ streaming, visualNovels = [], mediaSnapshots = [], ...made }: MessageChoice) =>
  streaming === true ||
  [...visualNovels, ...mediaSnapshots].some(piece => piece.streaming) ||
  [...(made.mangaScenes ?? []), ...(made.videoScenes ?? []), ...(made.musicScenes ?? [])].some(isGenerating);

export const selectedChoice = ({ choices, choiceIndex = 0 }: Message) => choices[choiceIndex] ?? choices[0];
