/*
 * Offers the API for the messages of a story: paging, taking turns, generating and editing
 * replies, searching, saving and branching. A turn takes two requests: the first saves the
 * player's message with an empty reply, the second generates that reply as a stream. Generation is
 * held in call.replies, so handlers that read messages ask it for the newest version, and handlers
 * that delete them stop it first. Positions count from the oldest message but pages from the
 * newest, and entryOf converts between the two.
 */
import type { Message, MessageType } from '@/types/message';
import { type Call, defineApiArea } from '../../kit/area';
import { newId } from '../../kit/collection';
import { ApiError, badRequest, notFound } from '../../kit/errors';
import { getPageBounds, getPageOfList } from '../../kit/lists';
import { hasClientDisconnected } from '../../kit/requestContext';
import {
  count,
  flag,
  instructionText,
  number,
  oneOf,
  optional,
  optionalOrNull,
  shortText,
  text,
} from '../../kit/shape';
import { stream } from '../../kit/stream';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import { rollDiceNotation } from '../../models/storyteller/dice';
import { countPlayedMessages } from '../statistics/counting';
import { removeUnfinishedMedia } from './interruptedReplies';
import { requireCreditForTurn } from './paying';
import {
  addMessages,
  changeMessage,
  changeReplyChoice,
  copyMessages,
  countMessages,
  countMessagesBefore,
  filterMessages,
  findMessage,
  findReplyChoice,
  forEachMessage,
  readMessageRange,
  removeBranchMessagesInSteps,
  requireMessage,
  requireReplyChoice,
  requireSpaceForMessages,
  requireSpaceForStoryCopy,
  requireUnchangedChat,
  selectedChoice,
} from './records';
import { follow, removeReplyChoice } from './replies';
import { markReplyAsRequested } from './replyListeners';
import { findTextsByWords } from './wordSearch';

const messageType = oneOf('normal', 'continue', 'ooc', 'improvise', 'steer', 'skip', 'cut', 'end', 'roll');
const replyMode = oneOf('normal', 'continue', 'retry', 'ooc', 'improvise', 'steer', 'skip', 'cut', 'end');

/** Maximum number of messages on a page, because each can have many versions of a long text. */
const MAX_AT_ONCE = 50;
/** The application asks for pages of this size, so they are always complete, even if the messages are long. */
const ALWAYS = 10;

export const chatMessageRoutes = defineApiArea(({ get, post, put, delete: remove }) => {
  /** Page 1 holds the newest messages, newest first. */
  get(
    'chats/:chatId/messages',
    { query: { page: optional(number), pageSize: optional(number) } },
    async ({ params, query, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      // A larger page size is reduced to the maximum without an error.
      const { skip, limit, page } = getPageBounds({
        page: query.page,
        limit: Math.min(query.pageSize ?? 10, MAX_AT_ONCE),
      });
      // Reads one message more than the page holds. With a limit of 10, an eleventh message only
      // shows that there is another page and is cut off below.
      const part = { newest: true, skip, limit: limit + 1 };
      const { messages } = call.store;
      // Decides by the ids before the messages are read, so a page that is too heavy is refused
      // without loading it. Pages of up to ten skip this check.
      if (limit > ALWAYS && !messages.areLight(messages.ids({ _branchId: branch._id }, part)))
        throw new ApiError(413, `These messages are too long to load together. Load at most ${ALWAYS} at a time.`);
      const found = await readMessageRange(call.store, branch, part);
      return {
        data: found.slice(0, limit).map(message => ({ ...message, choices: message.choices.map(call.replies.newest) })),
        page,
        hasNext: found.length > limit,
      };
    },
  );

  /** Saves a turn: the player's message, and an empty message for the reply. */
  post(
    'chats/:chatId/messages',
    { body: { type: messageType, content: optionalOrNull(text) } },
    ({ params, body: { type, content }, ...call }) => {
      const { store } = call;
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      if (!branch.play.players?.length) throw badRequest('This story has not started yet.');
      requireSpaceForMessages(store, branch);
      // A roll is the only type without a reply, so it needs no credit.
      if (type !== 'roll') requireCreditForTurn(store, branch);
      // A normal turn saves two messages. Continue saves only the reply, since the player says
      // nothing, and roll saves only the player's message.
      const added = type === 'continue' ? [] : [playerMessage(type, content ?? '')];
      // For continue there is no player message, so the reply gets no trigger id.
      if (type !== 'roll') added.push(emptyReply(type, added[0]?._id));
      const saved = added.map(message => ({ ...message, _chatId: chat._id }));
      addMessages(store, branch, saved);
      countPlayedMessages(store, branch, { messages: saved.length });
      return saved;
    },
  );

  post(
    'chats/:chatId/messages/:messageId/stream/start',
    { body: { mode: replyMode, retryInstruction: optional(instructionText) } },
    ({ params, body, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      if (requireMessage(call.store, branch, params.messageId).role !== 'assistant') {
        throw badRequest('Only the storyteller’s messages can be generated.');
      }
      // The checks run before the stream is opened, so a refusal is an ordinary error answer and
      // not a frame.
      requireCreditForTurn(call.store, branch);
      return stream(out => follow(call.replies.start(branch._id, params.messageId, body), out));
    },
  );

  put(
    'chats/:chatId/messages/:messageId/choices/:choiceId/stream/stop',
    { body: { delete: optional(flag) } },
    ({ params, body, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      // With delete set, the reply is stopped and its text discarded; otherwise the option is left
      // undefined.
      call.replies.stop(branch, params.messageId, params.choiceId, { discard: body.delete });
    },
  );

  /** Returns a reply. Clients poll this call if they have missed the end of the stream. */
  get(
    'message-choices/:choiceId',
    { query: { branch: optional(shortText) } },
    async ({ params: { choiceId }, query: { branch }, store, user, replies }) => {
      // A reply that is still being generated comes first, and the saved one is the fallback. The
      // path names no chat, so both lookups get the user's id.
      const choice = replies.running(choiceId, user._id) ?? (await findReplyChoice(store, user._id, choiceId, branch));
      if (!choice) throw notFound('This reply');
      markReplyAsRequested(choiceId);
      return choice;
    },
  );

  put(
    'chats/:chatId/messages/:messageId',
    { body: { choiceIndex: number } },
    ({ params, body: { choiceIndex }, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      // An index that is negative, fractional or too large finds no choice, so only an existing
      // version can be selected.
      if (!requireMessage(call.store, branch, params.messageId).choices[choiceIndex]) throw notFound('This reply');
      changeMessage(call.store, branch, params.messageId, message => ({ ...message, choiceIndex }));
    },
  );

  remove('chats/:chatId/messages/:messageId', ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    // All versions are stopped before the message goes, because one that is still running would
    // otherwise go on for a message that no longer exists.
    for (const { _id } of requireMessage(call.store, branch, params.messageId).choices) {
      call.replies.stop(branch, params.messageId, _id, { discard: true });
    }
    // Returning null instead of a message deletes it.
    changeMessage(call.store, branch, params.messageId, () => null);
  });

  put(
    'chats/:chatId/messages/:messageId/choices/:choiceId',
    { body: { content: text } },
    ({ params: { chatId, messageId, choiceId }, body: { content }, ...call }) => {
      const { branch } = requireUnchangedChat(call, chatId);
      requireReplyChoice(call.store, branch, messageId, choiceId);
      // An edited text can be longer than the old one, so it needs the same space check as a new
      // message.
      requireSpaceForMessages(call.store, branch);
      changeReplyChoice(call.store, branch, messageId, choiceId, () => ({ content }));
    },
  );

  remove('chats/:chatId/messages/:messageId/choices/:choiceId', ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    const { message } = requireReplyChoice(call.store, branch, params.messageId, params.choiceId);
    // Stopped before it is removed, so that generation doesn't continue for a version that is
    // gone.
    call.replies.stop(branch, message._id, params.choiceId, { discard: true });
    removeReplyChoice(call.store, branch, message._id, params.choiceId);
  });

  post('chats/:chatId/messages/:messageId/save', ({ params, ...call }) => setSaved(call, params, true));
  remove('chats/:chatId/messages/:messageId/save', ({ params, ...call }) => setSaved(call, params, false));

  get(
    'chats/:chatId/messages/search',
    { query: { q: shortText, page: optional(number), pageSize: optional(number), messagesPageSize: optional(count) } },
    async ({ params, query, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      // Hides the imported count reader within this handler. It receives the number of messages
      // when the search has gone through the branch, and the page of a result can't be calculated
      // before that.
      let count = 0;
      const { found, excerptOf } = await findTextsByWords<{ _id: string; place: number }>(async look => {
        // The client has disconnected because the user has typed a newer search.
        if (hasClientDisconnected()) return;
        // Remembers only the id and position of a message together with its text; the messages
        // themselves are loaded later, for the requested page only.
        count = await forEachMessage(call.store, branch, (message, place) =>
          look(selectedChoice(message)?.content ?? '', { _id: message._id, place }),
        );
      }, query.q);
      const { data, ...page } = getPageOfList(found, { page: query.page, limit: query.pageSize });
      const shown = await mapInSteps(data, ({ _id, place }) => {
        const message = findMessage(call.store, branch, _id);
        // The message may have been deleted since the search. The empty array leaves it out, so a
        // page can hold fewer entries than its limit.
        if (!message) return [];
        const entry = entryOf(message, place, count, query.messagesPageSize);
        return [{ ...entry, snippet: excerptOf(entry.content) }];
      });
      return { ...page, data: shown };
    },
  );

  get(
    'chats/:chatId/messages/saved',
    { query: { page: optional(number), pageSize: optional(number), messagesPageSize: optional(count) } },
    async ({ params, query, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      const saved = new Set(branch.play.savedMessageTimestamps?.map(Date.parse));
      // Compares moments instead of strings, so two spellings of the same time match.
      const isSaved = ({ createdAt = '' }: Message) => saved.has(Date.parse(createdAt));
      // Without saved times the branch isn't searched at all.
      const { found, count } = saved.size ? await filterMessages(call.store, branch, isSaved) : { found: [], count: 0 };
      const entries = found.map(({ message, place }) => entryOf(message, place, count, query.messagesPageSize));
      return getPageOfList(entries.reverse(), { page: query.page, limit: query.pageSize ?? 10 });
    },
  );

  get('chats/:chatId/messages/first', ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    // The oldest messages are on the last page, because page 1 is the newest: 41 messages give
    // page 5. An empty story still has page 1. The result fits pages of ten only.
    return { firstPage: Math.max(1, Math.ceil(countMessages(call.store, branch) / 10)) };
  });

  post(
    'chats/:chatId/branch',
    { body: { _messageId: shortText, name: optional(shortText) } },
    async ({ params, body: { _messageId, name }, ...call }) => {
      const { store, user } = call;
      await requireSpaceForStoryCopy(store, user);
      // Checks the story, chooses what the copy keeps and adds the new branch in one synchronous
      // block, so all of it describes the same state.
      const { chat, branch, next } = store.together(() => {
        const { chat, branch } = requireUnchangedChat(call, params.chatId);
        const place = countMessagesBefore(store, branch, requireMessage(store, branch, _messageId)._id);
        // place is the position of the chosen message, so a chapter is kept only if it ends there
        // or earlier. At position 19 a chapter from 0 to 19 stays, at 18 it doesn't.
        const chapters = branch.chapters.filter(({ messagesTo }) => messagesTo <= place);
        const next = store.branches.add({
          _chatId: chat._id,
          _userId: chat._userId,
          name: name?.trim() || undefined,
          play: branch.play,
          codexEdits: branch.codexEdits,
          chapters,
          arcs: branch.arcs.filter(({ chaptersTo }) => chaptersTo <= chapters.length),
          // The branch is marked as deleted until all messages are copied.
          deletedAt: new Date().toISOString(),
        });
        return { chat, branch, next };
      });
      // The copy can't take part in a running generation, so it gets the newest text of each
      // version, without media that is still unfinished.
      const finished = ({ choices, ...rest }: Message) => ({
        ...rest,
        choices: removeUnfinishedMedia(choices.map(call.replies.newest)),
      });
      try {
        await copyMessages(store, branch, next, _messageId, finished);
      } catch (error) {
        // Messages copied before the failure are removed first, while the branch they belong to
        // still exists. The client then gets the original error.
        await removeBranchMessagesInSteps(store, next);
        store.branches.remove(next._id);
        throw error;
      }
      // Makes the branch visible and switches the chat to it together, so that the chat doesn't
      // point to a branch still marked as deleted.
      return store.together(() => {
        store.branches.change(next._id, { deletedAt: undefined });
        store.chats.change(chat._id, { _chatHistoryId: next._id });
        return { _id: next._id };
      });
    },
  );
});

const playerMessage = (type: MessageType, content: string): Message => {
  const createdAt = new Date().toISOString();
  // The dice are rolled once, when the message is created, and the result is saved with it, so it
  // stays the same on every later read.
  const playerRoll = type === 'roll' ? { rolls: [rollDiceNotation(content)] } : undefined;
  return {
    _id: newId(),
    role: 'user',
    type,
    choiceIndex: 0,
    createdAt,
    choices: [{ _id: newId(), content, finishReason: 'stop', createdAt, ...(playerRoll && { playerRoll }) }],
  };
};

/**
 * Starts without any choices, unlike the player's message, which is complete from the beginning.
 */
const emptyReply = (type: MessageType, _triggerByMessageId?: string): Message => ({
  _id: newId(),
  role: 'assistant',
  type,
  choices: [],
  choiceIndex: 0,
  // Messages are sorted by time, so the reply must be newer than the player's message.
  createdAt: new Date(Date.now() + 1).toISOString(),
  _triggerByMessageId,
});

/**
 * Marks are kept in the branch as creation times, not as a flag on the message, and the answer is
 * the complete new list.
 */
function setSaved(
  call: Omit<Call, 'params'>,
  { chatId, messageId }: { chatId: string; messageId: string },
  saved: boolean,
) {
  const { branch } = requireUnchangedChat(call, chatId);
  const { createdAt } = requireMessage(call.store, branch, messageId);
  // The time is removed in both cases and added again only when saving, so saving twice leaves one
  // mark. A message without a creation time gets none.
  const others = (branch.play.savedMessageTimestamps ?? []).filter(time => time !== createdAt);
  const savedMessageTimestamps = saved && createdAt ? [...others, createdAt] : others;
  call.store.branches.change(branch._id, { play: { ...branch.play, savedMessageTimestamps } });
  return { savedMessageTimestamps };
}

/**
 * Describes a message in a list of results and tells where it is in the paged chat. pageSize has
 * to be the size with which the client loads messages, not that of the result list.
 */
function entryOf(message: Message, place: number, count: number, pageSize = 10) {
  // Counts the newer messages: place 3 of 41 has 37 after it, which gives page 4 and index 7 with
  // pages of ten.
  const position = count - 1 - place;
  return {
    _id: message._id,
    role: message.role,
    createdAt: message.createdAt,
    content: selectedChoice(message)?.content ?? '',
    messageIndex: place,
    messagesPage: Math.floor(position / pageSize) + 1,
    indexInPage: position % pageSize,
  };
}
