/*
 * Answers the requests users make about their own chats, from listing and searching to starting,
 * restoring and changing them. A chat points to its current branch, and the state of play, such as
 * the settings and the model, is kept on that branch. Handlers that change this state get both
 * records from requireUnchangedChat, write a new play object to the branch and answer with
 * chatInfo. Lists take another path: filter and sort, cut out one page, then build compact rows
 * for that page.
 */
import { defineApiArea } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { getPageOfList, requireOwner } from '../../kit/lists';
import { parseSearchWords } from '../../kit/searchWords';
import { flag, number, oneOf, optional, optionalOrNull, shortText, text, title } from '../../kit/shape';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import { canReadWork } from '../feeds/visibility';
import { countPlayedMessages } from '../statistics/counting';
import { requireAllowedModel } from '../users/allowedModel';
import { requireRateLimit } from '../users/userRateLimits';
import { chatInfo } from './chatInfo';
import { countMessages, getOwnChat, requireUnchangedChat } from './records';
import { readDeletedChats, restoreChat } from './recycleBin';
import { createChatListItem, findChatIdsByWords } from './rows';
import { applySettingsChanges, chatSettings } from './settings';
import {
  addOpeningScenes,
  findChatWithStoryline,
  resetPlaythroughState,
  selectPlayedVersion,
  startPlaythrough,
} from './startChat';
import type { PlaythroughState } from './types';

/** Maximum number of chats on a page, because each reads data from its story. */
const MAX_ROWS = 50;

/**
 * The PUT handler below takes out settings, _chatHistoryId and inChatAt and merges what is left
 * into the branch's play. A new field added here therefore lands in the play state unless it is
 * taken out there too.
 */
const changes = {
  settings: optional(chatSettings),
  _llmId: optional(shortText),
  _narratorTTSVoiceId: optionalOrNull(shortText),
  _chatHistoryId: optional(shortText),
  updateLater: optional(flag),
  /** When the player was last seen in the chat; null when they leave. */
  inChatAt: optionalOrNull(shortText),
};

export const chats = defineApiArea(({ get, post, put }) => {
  get(
    'chats',
    { query: { page: optional(number), pageSize: optional(number), searchTerm: optional(shortText) } },
    async ({ query: { page, pageSize, searchTerm = '' }, ...call }) => {
      const { user, store } = call;
      const words = parseSearchWords(searchTerm);
      // Null means that there was nothing to search for, and the filter below then keeps each
      // undeleted chat. An empty set means that nothing matched, so the list is empty.
      const found = words.length ? await findChatIdsByWords(store, user._id, words) : null;
      // Newest first. The times are compared as text, and a chat without updatedAt counts as ''
      // and goes last.
      const mine = store.chats
        .where({ _userId: user._id })
        .filter(chat => !chat.deletedAt && (found?.has(chat._id) ?? true))
        .sort((a, b) => (b.updatedAt ?? '').localeCompare(a.updatedAt ?? ''));
      // Paging comes before the rows are built, so the slow work is done for one page at most: a
      // pageSize of 200 still builds no more than 50 rows.
      const { total, data, ...rest } = getPageOfList(mine, { page, limit: Math.min(pageSize ?? 10, MAX_ROWS) });
      return {
        ...rest,
        data: await mapInSteps(data, chat => createChatListItem(call, chat)),
        pageSize: pageSize ?? 10,
        totalCount: total,
        hasPrev: rest.page > 1,
      };
    },
  );

  post('chats', { body: { _storylineId: shortText, draft: optional(flag) } }, ({ body, ...call }) => {
    // This has to come before startPlaythrough, so that a refused request doesn't start a chat.
    requireRateLimit(call.user, 'beginning');
    const { chat, existing } = startPlaythrough(call.store, call.user, body._storylineId, body.draft);
    return { ...chatInfo(call, chat), existing };
  });

  // Having no chat with this storyline is a normal answer here, so it gives null instead of an
  // error.
  get('chats/storyline/:storylineId', ({ params, ...call }) => {
    const chat = findChatWithStoryline(call.store, call.user, params.storylineId);
    if (!chat) return null;
    const { messageCount, history } = chatInfo(call, chat);
    return { _id: chat._id, messageCount, chatHistoryName: history?.name };
  });

  // The path also fits the pattern chats/:chatId further down; keep that in mind when moving
  // either route.
  get(
    'chats/trash',
    { query: { page: optional(number), pageSize: optional(number) } },
    async ({ query: { page, pageSize }, ...call }) => {
      const deleted = await readDeletedChats(call.store, call.user._id);
      const { data, ...rest } = getPageOfList(deleted, { page, limit: Math.min(pageSize ?? 20, MAX_ROWS) });
      return { ...rest, data: await mapInSteps(data, chat => createChatListItem(call, chat)) };
    },
  );

  post('chats/:chatId/trash/restore', async ({ params, user, store }) => {
    await restoreChat(store, requireOwner(store.chats.need(params.chatId), user));
  });

  get('chats/:chatId', ({ params, ...call }) => {
    // Starts the storyteller's worker while the user reads; it ends when it isn't used.
    call.teller.wake?.();
    return chatInfo(call, getOwnChat(call, params.chatId));
  });

  put('chats/:chatId', { body: changes }, ({ params, body, ...call }) => {
    const { store, user } = call;
    // inChatAt is taken out to keep it from being merged into play. A request with nothing else
    // leaves plain empty and ends below without a write.
    const { settings, _chatHistoryId, inChatAt, ...plain } = body;
    // Switching to another branch changes the chat record, not the play state, and returns at
    // once: other fields sent in the same request aren't applied.
    if (_chatHistoryId) {
      const chat = getOwnChat(call, params.chatId);
      const next = requireOwner(store.branches.need(_chatHistoryId), user);
      // Ownership isn't enough, because the user also owns the branches of their other chats.
      if (next._chatId !== chat._id) throw badRequest('This branch belongs to another chat.');
      if (next.deletedAt) throw notFound('This branch');
      return chatInfo(call, store.chats.change(chat._id, { _chatHistoryId }));
    }
    // Presence updates come every 30 seconds and don't need to check whether the chat has changed.
    if (!settings && !Object.keys(plain).length) return chatInfo(call, getOwnChat(call, params.chatId));
    const { chat, branch } = requireUnchangedChat(call, params.chatId);
    // Checked before the write, so that a model the user may not use leaves the branch as it was.
    if (plain._llmId) requireAllowedModel(store, user, plain._llmId);
    // Later spreads win: a field missing from plain keeps its value from the branch, and the
    // changed settings are applied on top of the current ones instead of replacing them.
    const play: PlaythroughState = {
      ...branch.play,
      ...plain,
      settings: applySettingsChanges(branch.play.settings, settings),
    };
    store.branches.change(branch._id, { play });
    return chatInfo(call, chat);
  });

  post(
    'chats/:chatId/start',
    {
      body: {
        personaName: title(100),
        _characterId: optional(shortText),
        gender: optional(shortText),
        firstMessage: optional(text),
      },
    },
    ({ params, body, ...call }) => {
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      const begun = addOpeningScenes(call.store, branch, call.user, body);
      // Counts the branch that addOpeningScenes returned, so that the opening messages it has just
      // added are included.
      countPlayedMessages(call.store, begun, { chats: 1, messages: countMessages(call.store, begun) });
      return chatInfo(call, chat);
    },
  );

  post('chats/:chatId/reset-settings', ({ params, ...call }) => {
    const { chat, branch } = requireUnchangedChat(call, params.chatId);
    call.store.branches.change(branch._id, { play: resetPlaythroughState(call.store, call.user, branch) });
    return chatInfo(call, chat);
  });

  put('chats/:chatId/latest', ({ params, ...call }) => {
    const { store } = call;
    const { chat, branch } = requireUnchangedChat(call, params.chatId);
    const storyline = store.storylines.need(chat._storylineId);
    // Access is checked again because the storyline may have been hidden since the chat began. The
    // error is the same as for a missing work, so it doesn't reveal that the storyline exists.
    if (!canReadWork(call.user, storyline)) throw notFound('This storyline');
    const version = selectPlayedVersion(storyline, call.user, branch.play.isRevisionPreview);
    // updateLater comes last, so it ends up false whatever the old play or the version contains.
    store.branches.change(branch._id, { play: { ...branch.play, ...version, updateLater: false } });
    return chatInfo(call, chat);
  });

  put(
    'chats/:chatId/player-role',
    { body: { _characterId: shortText, characterType: oneOf('player', 'character', 'story') } },
    ({ params, body, ...call }) => {
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      // The list is replaced, not extended: choosing a second character leaves one entry, for that
      // character.
      const playerRoles = [{ _userId: call.user._id, _characterId: body._characterId }];
      call.store.branches.change(branch._id, { play: { ...branch.play, playerRoles } });
      return chatInfo(call, chat);
    },
  );

  put('chats/:chatId/multi-persona', { body: { enabled: flag } }, ({ params, body, ...call }) => {
    const { chat, branch } = requireUnchangedChat(call, params.chatId);
    call.store.branches.change(branch._id, { play: { ...branch.play, multiPersona: body.enabled } });
    return chatInfo(call, chat);
  });
});
