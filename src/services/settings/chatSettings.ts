import { i18n } from '@/config/i18n';
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import { watchLeaving } from '@/helpers/device/window/watchLeaving';
import { watchOnline } from '@/helpers/device/window/watchOnline';
import { createObservable } from '@/helpers/flow/observable';
import { mergeThreeWay } from '@/helpers/flow/threeWayMerge';
import { api, putKeepAlive } from '@/helpers/net/api';
import { withBranch } from '@/helpers/net/chatBranches';
import { errorText } from '@/helpers/net/errorText';
import { isNoResponse } from '@/helpers/net/networkError';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo, setChatSettings } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/ask';
import { showRefusal } from '@/services/refusals';
import { watchStore } from '@/services/watch';
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import { type ChangeOptions, createSettingsWriter, type SettingsWriter } from './settingsWriter';

/** One for each branch that somebody has changed the settings of: a late answer never lands in another. */
const writers = new Map<string, SettingsWriter<ChatSettings>>();

const placeOf = ({ _id, _chatHistoryId }: ChatInfo) => `${_id} ${_chatHistoryId}`;
const openChat = (chatId: string) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo : null;
};

function createChatWriter(chat: ChatInfo) {
  const path = withBranch(`chats/${chat._id}`, { branch: chat._chatHistoryId });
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
    // Only what changed: the same chat may be open elsewhere, with other changes.
    async send({ changes, before }, signal) {
      const settings = { ...changes };
      const lists = Object.keys(changes).filter(key => Array.isArray(changes[key]));
      // Lists travel whole, so they are read anew.
      const newest = lists.length ? (await api.get<Partial<ChatInfo>>(path, { signal })).data.settings : undefined;
      for (const key of lists) if (newest?.[key]) settings[key] = mergeThreeWay(before[key], newest[key], changes[key]);
      const { data } = await api.put<Partial<ChatInfo> | undefined>(path, { settings }, { signal });
      const now = here();
      const { settings: kept, ...saved } = data ?? {};
      // Another branch has become the current one, here or on another device.
      if (placeOf({ ...chat, ...saved }) !== place) return undefined;
      if (now) store.dispatch(setChatInfo({ ...now, ...saved }));
      return kept;
    },
    sendLast: ({ changes }) => void putKeepAlive(path, { settings: changes }),
    isRefusal: error => !isNoResponse(error),
    onFailed(error, isRefused) {
      if (isRefused) showRefusal(error, { chatId: chat._id });
      else showMessage(i18n.t('chatSettings.savedLater'), 'error');
    },
  });
}

function writerOf(chat: ChatInfo) {
  if (!writers.size) follow();
  const writer = writers.get(placeOf(chat)) ?? createChatWriter(chat);
  writers.set(placeOf(chat), writer);
  return writer;
}

/** Lays what is unsaved over every chat that is loaded. */
function follow() {
  watchStore(
    ({ chat }) => [chat.chatInfo],
    chat => {
      if (!chat) return;
      for (const [place, writer] of writers) {
        if (place === placeOf(chat)) writer.receive(chat.settings);
        // The server writes into the branch that is played: what comes late would land in the wrong one.
        else if (place.startsWith(`${chat._id} `)) writer.drop();
      }
    },
  );
  let owner = store.getState().auth.user?._id;
  watchStore(
    ({ auth }) => [auth.user?._id],
    userId => {
      if (owner && userId !== owner) for (const writer of writers.values()) writer.drop();
      owner = userId;
    },
  );
  watchOnline(() => {
    for (const writer of writers.values()) void writer.flush();
  });
  watchLeaving(isLast => {
    for (const writer of writers.values()) isLast ? writer.flushLast() : void writer.flush();
  });
}

/**
 * Changes settings of the open chat: at once here, and soon on the server. Resolves with whether the server has taken
 * them. For commands and screens alike.
 */
export async function changeChatSettings(chatId: string, changes: ChatSettings, options?: ChangeOptions) {
  const chat = openChat(chatId);
  return chat ? writerOf(chat).change(changes, options) : false;
}

/** Sends what waits, and resolves when it has arrived or failed: before a branch is left, and before a reply is told. */
export async function flushChatSettings(chatId: string) {
  const own = [...writers].filter(([place]) => place.startsWith(`${chatId} `));
  await Promise.all(own.map(([, writer]) => writer.flush()));
}

/** What is left out of whole settings: it goes back to what it is where nobody has chosen anything. */
const unset = (before: ChatSettings, next: ChatSettings): ChatSettings =>
  Object.fromEntries(
    Object.keys(before)
      // Whether a branch is played for honor is its own affair.
      .filter(key => key !== 'honorMode' && next[key] === undefined)
      .map(key => [key, BASE_DEFAULT_SETTINGS[key] ?? (/(?:Prompt|Instructions)$/.test(key) ? '' : null)]),
  );

/**
 * Puts whole settings in the place of the chat's: those of another branch, or, without saving, what the server has already
 * put there. Only whether the branch is played for honor may stay as it is.
 */
export async function replaceChatSettings(chatId: string, settings: ChatSettings, { save }: { save: boolean }) {
  const chat = openChat(chatId);
  if (!chat) return false;
  if (save) {
    const whole = { ...unset(chat.settings, settings), ...settings };
    return writerOf(chat).change(whole, { immediate: true, undo: true });
  }
  writerOf(chat).drop();
  store.dispatch(setChatSettings(settings));
  return true;
}

const idle = createObservable(false);

/** Whether settings of the open chat are on their way to the server. */
export function savingOf(chatId: string) {
  const chat = openChat(chatId);
  return chat ? writerOf(chat).isSaving : idle;
}

/** Puts the chat's settings back to the defaults, after whatever is still on its way. Answers whether it worked. */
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
    showMessage(errorText(error), 'error');
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}
