import { i18n } from '@/config/i18n';
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { onBackOnline } from '@/helpers/device/window/watchOnline';
import { createObservable } from '@/helpers/flow/observable';
import { mergeThreeWay } from '@/helpers/flow/threeWayMerge';
import { api, sendKeepAlivePutRequest } from '@/helpers/net/api';
import { addBranchToPath } from '@/helpers/net/chatBranches';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo, setChatSettings } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import { createSettingsWriter, type SettingsChangeOptions, type SettingsWriter } from './settingsWriter';

/** One object per branch that saves its settings, so that a late response can't change another branch. */
const writers = new Map<string, SettingsWriter<ChatSettings>>();

const placeOf = ({ _id, _chatHistoryId }: ChatInfo) => `${_id} ${_chatHistoryId}`;
const openChat = (chatId: string) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo : null;
};

function createChatWriter(chat: ChatInfo) {
  const path = addBranchToPath(`chats/${chat._id}`, { branch: chat._chatHistoryId });
  const place = placeOf(chat);
  let last = chat.settings;
  const here = () => {
    const now = openChat(chat._id);
    return now && placeOf(now) === place ? now : null;
  };
  return createSettingsWriter<ChatSettings>({
    read: () => here()?.settings ?? last,
    show(settings) {
      last = settings;
      if (here()) store.dispatch(setChatSettings(settings));
    },
    // Only the changed settings are sent, because the chat may be open on another device.
    async send({ changes, before }, signal) {
      const settings = { ...changes };
      const lists = Object.keys(changes).filter(key => Array.isArray(changes[key]));
      // Lists are sent as a whole, so their latest version is loaded first and merged with the user's changes.
      const newest = lists.length ? (await api.get<Partial<ChatInfo>>(path, { signal })).data.settings : undefined;
      for (const key of lists) if (newest?.[key]) settings[key] = mergeThreeWay(before[key], newest[key], changes[key]);
      const { data } = await api.put<Partial<ChatInfo> | undefined>(path, { settings }, { signal });
      const now = here();
      const { settings: kept, ...saved } = data ?? {};
      // The response belongs to another branch, which was opened here or on another device.
      if (placeOf({ ...chat, ...saved }) !== place) return undefined;
      if (now) store.dispatch(setChatInfo({ ...now, ...saved }));
      return kept;
    },
    sendLast: ({ changes }) => void sendKeepAlivePutRequest(path, { settings: changes }),
    isRefusal: error => !isNoResponseError(error),
    onFailed(error, isRefused) {
      if (isRefused) showRequestError(error, { chatId: chat._id });
      else showMessage(i18n.t('chatSettings.savedLater'), 'error');
    },
  });
}

function writerOf(chat: ChatInfo) {
  if (!writers.size) applyUnsavedChanges();
  const writer = writers.get(placeOf(chat)) ?? createChatWriter(chat);
  writers.set(placeOf(chat), writer);
  return writer;
}

function applyUnsavedChanges() {
  watchReduxStore(
    ({ chat }) => [chat.chatInfo],
    chat => {
      if (!chat) return;
      for (const [place, writer] of writers) {
        if (place === placeOf(chat)) writer.receive(chat.settings);
        // Drops unsaved changes of the previous branch, because the server always writes into the current one.
        else if (place.startsWith(`${chat._id} `)) writer.drop();
      }
    },
  );
  let owner = store.getState().auth.user?._id;
  watchReduxStore(
    ({ auth }) => [auth.user?._id],
    userId => {
      if (owner && userId !== owner) for (const writer of writers.values()) writer.drop();
      owner = userId;
    },
  );
  onBackOnline(() => {
    for (const writer of writers.values()) void writer.flush();
  });
  onLeaveApplication(isLast => {
    for (const writer of writers.values()) isLast ? writer.flushLast() : void writer.flush();
  });
}

export async function changeChatSettings(chatId: string, changes: ChatSettings, options?: SettingsChangeOptions) {
  const chat = openChat(chatId);
  return chat ? writerOf(chat).change(changes, options) : false;
}

/** Must be called before the branch changes and before a reply is requested. */
export async function flushChatSettings(chatId: string) {
  const own = [...writers].filter(([place]) => place.startsWith(`${chatId} `));
  await Promise.all(own.map(([, writer]) => writer.flush()));
}

const getDefaultsOfMissingSettings = (before: ChatSettings, next: ChatSettings): ChatSettings =>
  Object.fromEntries(
    Object.keys(before)
      // Honor mode belongs to each branch, so it is not reset.
      .filter(key => key !== 'honorMode' && next[key] === undefined)
      .map(key => [key, BASE_DEFAULT_SETTINGS[key] ?? (/(?:Prompt|Instructions)$/.test(key) ? '' : null)]),
  );

/**
 * Replaces all settings of the chat, for example with those of another branch. Without `save`, the server already has
 * them. Honor mode may stay unchanged.
 */
export async function replaceChatSettings(chatId: string, settings: ChatSettings, { save }: { save: boolean }) {
  const chat = openChat(chatId);
  if (!chat) return false;
  if (save) {
    const whole = { ...getDefaultsOfMissingSettings(chat.settings, settings), ...settings };
    return writerOf(chat).change(whole, { immediate: true, undo: true });
  }
  writerOf(chat).drop();
  store.dispatch(setChatSettings(settings));
  return true;
}

const idle = createObservable(false);

export function isSavingChatSettings(chatId: string) {
  const chat = openChat(chatId);
  return chat ? writerOf(chat).isSaving : idle;
}

export async function resetChatSettings(chatId: string) {
  const chat = openChat(chatId);
  if (!chat) return false;
  const writer = writerOf(chat);
  store.dispatch(setLoading(true));
  try {
    writer.drop();
    const { data } = await writer.whileHeld(() => api.post<ChatInfo | undefined>(`chats/${chatId}/reset-settings`));
    if (data && openChat(chatId)) store.dispatch(setChatInfo(data));
    showMessage(i18n.t('chatSettings.main.resetSettingsDone'));
    return true;
  } catch (error) {
    showMessage(userErrorMessage(error), 'error');
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}
