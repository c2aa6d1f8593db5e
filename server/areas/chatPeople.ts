/*
 * Changes who takes part in a chat and what their sheets say. Each route opens the chat for the
 * caller, hands the change to a helper for the cast, and answers. The four that change the cast
 * answer with the chat's info, read after the change so that it is already in it. The one for
 * sheets answers with what writeSheet returns.
 */
import type { CharacterSheet, SheetItem, SheetSkill, SheetStat } from '@/types/functions';
import { chatInfo } from '../chats/chatInfo';
import { addToCast, markExtra, removeFromStory, switchPerson, writeSheet } from '../chats/people';
import { openChat } from '../chats/records';
import { area } from '../kit/area';
import { fields, flag, line, list, maybe, number, oneOf, upTo } from '../kit/shape';

const word = upTo(200);
const prose = upTo(4000);

/**
 * A sheet comes as a whole: the three lists and custom must be there, even if empty. Within an
 * entry only the name is required.
 */
const sheet = {
  stats: list(
    fields<SheetStat>({
      name: word,
      type: maybe(oneOf('number', 'text', 'boolean', 'enum')),
      base: maybe(prose),
      modifier: maybe(word),
    }),
  ),
  inventory: list(
    fields<SheetItem>({ name: word, quantity: maybe(number), description: maybe(prose), equipped: maybe(flag) }),
  ),
  skills: list(fields<SheetSkill>({ name: word, description: maybe(prose) })),
  custom: prose,
};

/** Who takes part in a chat. Everybody who changes that reads the whole chat anew. */
export const chatPeople = area(({ post, put, delete: remove }) => {
  post(
    'chats/:chatId/characters',
    { body: { _characterId: line, type: oneOf('character') } },
    ({ params, body, ...call }) => {
      const { chat, branch } = openChat(call, params.chatId);
      addToCast(call.store, call.user, branch, body._characterId);
      return chatInfo(call.store, chat);
    },
  );

  // Takes characters and people of the story alike: both types end in the same removal by id.
  remove(
    'chats/:chatId/characters/:characterId',
    { query: { type: oneOf('character', 'story') } },
    ({ params, ...call }) => {
      const { chat, branch } = openChat(call, params.chatId);
      removeFromStory(call.store, branch, params.characterId);
      return chatInfo(call.store, chat);
    },
  );

  put(
    'chats/:chatId/toggle-character',
    { body: { _characterId: line, disabled: flag } },
    ({ params, body, ...call }) => {
      const { chat, branch } = openChat(call, params.chatId);
      // The flag says what shall be, it does not flip what is, so sending the same request twice
      // asks for the same state.
      switchPerson(call.store, branch, body._characterId, body.disabled);
      return chatInfo(call.store, chat);
    },
  );

  put('chats/:chatId/toggle-extra', { body: { _characterId: line, extra: flag } }, ({ params, body, ...call }) => {
    const { chat, branch } = openChat(call, params.chatId);
    markExtra(call.store, branch, body._characterId, body.extra);
    return chatInfo(call.store, chat);
  });

  put('chats/:chatId/characters/:characterId/sheet', { body: sheet }, ({ params, body, ...call }) => {
    const { branch } = openChat(call, params.chatId);
    // The satisfies makes the compiler compare the shape above with the CharacterSheet type, and
    // does nothing at run time.
    return writeSheet(call.store, branch, params.characterId, body satisfies CharacterSheet);
  });
});
