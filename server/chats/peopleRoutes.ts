/*
 * Defines the routes that change the characters of a chat. Each handler first calls
 * `requireUnchangedChat`, which checks the owner and whether the client has seen the current
 * state, and then passes the open branch to a function from `./people` that makes the change. That
 * order matters, because a call based on an outdated view must be rejected before anything is
 * written.
 */
import type { CharacterSheet } from '@/types/functions';
import { defineApiArea } from '../../kit/area';
import { flag, oneOf, shortText } from '../../kit/shape';
import { chatInfo } from './chatInfo';
import {
  addCharacterToCast,
  markStoryCharacterAsExtra,
  removeCharacterFromStory,
  saveCharacterSheet,
  setCharacterSwitchedOff,
} from './people';
import { requireUnchangedChat } from './records';
import { characterSheetShape } from './sheetShape';

/** All calls return the full chat, because clients reload it after a change. */
export const chatPeopleRoutes = defineApiArea(({ post, put, delete: remove }) => {
  post(
    'chats/:chatId/characters',
    { body: { _characterId: shortText, type: oneOf('character') } },
    ({ params, body, ...call }) => {
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      addCharacterToCast(call.store, call.user, branch, body._characterId);
      // Built after the change, so the answer already contains the new cast.
      return chatInfo(call, chat);
    },
  );

  remove(
    'chats/:chatId/characters/:characterId',
    { query: { type: oneOf('character', 'story', 'player') } },
    ({ params, ...call }) => {
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      removeCharacterFromStory(call.store, branch, params.characterId);
      return chatInfo(call, chat);
    },
  );

  // The body carries the wanted state instead of flipping the current one, so repeating a call
  // doesn't undo it.
  put(
    'chats/:chatId/toggle-character',
    { body: { _characterId: shortText, disabled: flag } },
    ({ params, body, ...call }) => {
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      setCharacterSwitchedOff(call.store, branch, body._characterId, body.disabled);
      return chatInfo(call, chat);
    },
  );

  put('chats/:chatId/toggle-extra', { body: { _characterId: shortText, extra: flag } }, ({ params, body, ...call }) => {
    const { chat, branch } = requireUnchangedChat(call, params.chatId);
    markStoryCharacterAsExtra(call.store, branch, body._characterId, body.extra);
    return chatInfo(call, chat);
  });

  // Answers with the result of saving, which holds the character states, instead of `chatInfo`.
  put('chats/:chatId/characters/:characterId/sheet', { body: characterSheetShape }, ({ params, body, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    return saveCharacterSheet(call, branch, params.characterId, body satisfies CharacterSheet);
  });
});
