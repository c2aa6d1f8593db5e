/*
 * Loads and changes the characters of a chat on the server and copies the answers into the redux
 * store. Answers that carry a chat go through `take`, and character sheets go through
 * `takeSheets`, which also records the reply choice they belong to. Both write to the store only
 * while that chat is still open, and then tell the other tabs, which load the chat and its sheets
 * again if they show it. Sheets hang on a reply choice, so saving one needs
 * `characterStateChoiceId` in the store.
 */
import { i18n } from '@/config/i18n';
import { openChannelBetweenTabs } from '@/helpers/device/window/otherTabs';
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { mergeCharacterSheets } from '@/helpers/story/mergeSheets';
import { setCharacterState, setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChangedCharacter, ChatCharacter, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { CharacterStates, LiveSheet } from '@/types/snapshots';
import { MESSAGES_PER_PAGE, storeNewestCharacterSheets } from '../messages/messagePaging';

const isOpen = (chatId: string) => store.getState().chat.chatInfo?._id === chatId;
const pathOf = (chatId: string, id: string) => `chats/${chatId}/characters/${id}`;

const tabs = openChannelBetweenTabs<string>('chatCharacters', chatId => {
  // Errors are ignored, because the data is loaded again when the chat is opened.
  if (isOpen(chatId)) Promise.all([loadChatIntoStore(chatId), loadCharacterSheets(chatId)]).catch(() => {});
});

/**
 * Unlike `take`, this doesn't check which chat is open, so it can also bring in a chat that is not
 * in the store yet. A caller that no longer wants the answer has to abort through `signal`.
 */
export async function loadChatIntoStore(chatId: string, signal?: AbortSignal) {
  const { data } = await api.get<ChatInfo>(`chats/${chatId}`, { signal });
  store.dispatch(setChatInfo(data));
}

/**
 * Sheets come along with the messages, so the first page of messages is fetched just for them.
 */
export async function loadCharacterSheets(chatId: string, signal?: AbortSignal) {
  const params = { page: 1, pageSize: MESSAGES_PER_PAGE };
  const { data } = await api.get<{ data: Message[] }>(`chats/${chatId}/messages`, { params, signal });
  storeNewestCharacterSheets(data.data);
}

/**
 * Without a chat in the answer the store stays as it is, but the other tabs are still told,
 * because the change itself has gone through.
 */
function take(chatId: string, chat: ChatInfo | undefined) {
  if (chat && isOpen(chatId)) store.dispatch(setChatInfo(chat));
  tabs.tell(chatId);
}

export async function loadChatCharacter(chatId: string, id: string, signal?: AbortSignal) {
  return (await api.get<ChatCharacter>(pathOf(chatId, id), { signal })).data;
}

/**
 * The object is sent as it is, so a caller sets just the fields it wants to change. For
 * `_ttsVoiceId`, `null` is a value of its own and not the same as leaving it out.
 */
export interface ChatCharacterChange {
  promptDescription?: string;
  characterNote?: string;
  exampleDialogue?: string;
  name?: string;
  _ttsVoiceId?: string | null;
  _coverId?: string;
  _addMediaIds?: string[];
  _addMediaCompositionType?: 'appearance';
  mediaDescription?: { _mediaId: string; description: string };
  _deleteMediaId?: string;
}

/**
 * Resolves to undefined if the server answers without a body.
 */
export async function updateChatCharacter(chatId: string, id: string, change: ChatCharacterChange) {
  const { data } = await api.put<ChangedCharacter | undefined>(pathOf(chatId, id), change);
  take(chatId, data?.chatInfo);
  return data?.character;
}

export async function exportCharacter(chatId: string, id: string) {
  take(chatId, (await api.post<ChatInfo>(`${pathOf(chatId, id)}/export`)).data);
}

export async function deleteCharacter(chatId: string, id: string, type: string) {
  take(chatId, (await api.delete<ChatInfo>(pathOf(chatId, id), { params: { type } })).data);
}

/**
 * Both parts may be missing from an answer; `takeSheets` then fills them from what was sent and
 * what the store holds.
 */
interface SavedSheets {
  characterState?: CharacterStates;
  _messageChoiceId?: string;
}

/** Sheets are stored with a reply, so they can't be saved before the first one. */
function choiceNow() {
  const { characterStateChoiceId } = store.getState().chat;
  // This is a plain object with a translated text, not an Error. The callers are async, so it
  // reaches theirs as a rejection, before anything is saved.
  if (!characterStateChoiceId) throw { message: i18n.t('editCharacter.noStateYet') };
  return characterStateChoiceId;
}

/**
 * The server's states win. Without them, `own` is laid over those in the store, a whole sheet at a
 * time: with a and b stored and a new b in `own`, the result is the old a and the new b.
 */
function takeSheets(chatId: string, choiceId: string, saved: SavedSheets | undefined, own: CharacterStates) {
  const state = saved?.characterState ?? { ...store.getState().chat.characterState, ...own };
  if (isOpen(chatId)) store.dispatch(setCharacterState({ state, choiceId: saved?._messageChoiceId ?? choiceId }));
  tabs.tell(chatId);
}

/** The server replaces the whole sheet, so the parts that the user has not edited are taken from its latest version. */
export async function mergeSheetWithServer(chatId: string, characterId: string, { before, now }: SheetChange) {
  // If loading fails, the merge goes on with the sheets that the store already has, and with
  // `before` if it has none for this character.
  await loadCharacterSheets(chatId).catch(() => {});
  return mergeCharacterSheets(before, store.getState().chat.characterState[characterId] ?? before, now);
}

interface SheetChange {
  before: LiveSheet;
  now: LiveSheet;
}

export async function saveChatCharacterSheet(chatId: string, characterId: string, change: SheetChange) {
  const characterState = await mergeSheetWithServer(chatId, characterId, change);
  // Read after the merge, because loading the sheets can change the choice in the store, and the
  // sheet must go to the one that is current now.
  const choiceId = choiceNow();
  const path = `chats/${chatId}/message-choices/${choiceId}/character-state`;
  const { data } = await api.put<SavedSheets | undefined>(path, { characterId, characterState });
  takeSheets(chatId, choiceId, data, { [characterId]: characterState });
}

/** Chooses the picture from which the storyteller describes the character's appearance. */
export async function setCharacterAppearance(chatId: string, id: string, _mediaId: string) {
  const _messageChoiceId = choiceNow();
  const body = { _messageChoiceId, _mediaId };
  const { data } = await api.put<SavedSheets | undefined>(`${pathOf(chatId, id)}/active-appearance`, body);
  // Read after the request, so that changes which reached the sheet in the meantime are kept. A
  // missing sheet spreads to nothing and leaves just the appearance.
  const sheet = store.getState().chat.characterState[id];
  takeSheets(chatId, _messageChoiceId, data, { [id]: { ...sheet, activeAppearance: { _mediaId } } });
}

interface DrawingWish {
  prompt: string;
  modelId?: string;
  /** The picture to edit; without it, a new one is generated. */
  edits?: { mediaId: string; isAppearance: boolean; replaces: boolean; keepsBackground: boolean };
}

export async function generateCharacterPicture(chatId: string, id: string, { prompt, modelId, edits }: DrawingWish) {
  const model = modelId && { _imageGenModelId: modelId };
  const path = pathOf(chatId, id);
  // Flags are sent only when they are set, and otherwise left to the server. Editing picture m
  // with the prompt "red hat" and only `isAppearance` set sends `_mediaId` m, `editPrompt` "red
  // hat" and `appearanceMode` true to `edit-media`.
  const body = edits
    ? {
        _mediaId: edits.mediaId,
        editPrompt: prompt,
        ...(edits.isAppearance && { appearanceMode: true }),
        ...model,
        ...(edits.replaces && { replaceOriginal: true }),
        ...(edits.keepsBackground && { removeBackground: false }),
      }
    : { prompt, ...model };
  const road = `${path}/${edits ? 'edit' : 'generate'}-media`;
  const { data } = await api.post<ChangedCharacter>(road, body, { timeoutMs: LONG_REQUEST_TIMEOUT_MS });
  take(chatId, data.chatInfo);
  return data;
}
