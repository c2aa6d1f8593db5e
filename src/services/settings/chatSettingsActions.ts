/*
 * Builds the operations that a chat's settings offer, from updating, restarting or deleting the
 * chat to switching its branch and jumping to a message. Work that affects the branch goes through
 * `whileSaved`, which writes pending settings before its own request. The outcome then reaches the
 * screen by a reload into the Redux store, by a `restart` route parameter, or by leaving for the
 * chat list. The current chat is read from the store when an action runs, not when the actions are
 * created.
 */
import { router } from 'expo-router';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists, retryIfNoResponse } from '@/helpers/net/retries';
import { setChatInfo, setLatestMessage } from '@/redux/chatSlice';
import { setSettingsHeaderCollapsed } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { switchBranch } from '@/services/chat/branches';
import { goToMessage } from '@/services/chat/messages/goToMessage';
import { showMessageInChat } from '@/services/chat/messages/searchResult';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { ChatInfo } from '@/types/chat';
import type { MessageJumpTarget } from '@/types/requests';
import type { OnUpdateChat } from '@/types/settingsTabs';
import { flushChatSettings } from './chatSettings';

interface Place {
  chatId: string;
  /** True if the settings are open beside the chat, not on a page of their own. */
  inline: boolean;
  close?: () => void;
}

/**
 * Null if the store holds another chat or none, so that callers don't pick up the wrong branch or
 * storyline.
 */
const current = (chatId: string) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo : null;
};

export function createChatSettingsActions({ chatId, inline, close }: Place) {
  const path = `chats/${chatId}`;

  const load = async () => {
    const { data } = await api.get<ChatInfo>(path);
    store.dispatch(setChatInfo(data));
    if (data.latestMessage) store.dispatch(setLatestMessage(data.latestMessage));
  };
  // Resolves to null after a successful load and to the error after a failed one, instead of
  // rejecting. `restartChat` ignores the result and so carries on even if the reload fails.
  const refreshChat = () =>
    load().then(
      () => null,
      (error: unknown) => {
        if (current(chatId)) showMessage(userErrorMessage(error), 'error');
        return error;
      },
    );

  // Only a 404 counts as deleted. After another failure, such as a lost connection, the chat is
  // taken to exist.
  const isChatDeleted = () =>
    api.get(path).then(
      () => false,
      error => asApiError(error).status === 404,
    );

  const restartScreen = () => {
    if (inline) return router.setParams({ restart: 'true' });
    // Going back first takes the settings page off the stack, so that `replace` acts on the page
    // below it.
    if (router.canGoBack()) router.back();
    router.replace({ pathname: '/chats/[_chatId]', params: { _chatId: chatId, restart: 'true' } });
  };

  /** Saves pending settings before the work starts. Otherwise they would be written to the next branch. */
  const whileSaved = (work: () => Promise<unknown>) =>
    runWithLoadingLayer(async () => {
      await flushChatSettings(chatId);
      await work();
    });

  // By default, pending settings are saved first and the chat is reloaded afterwards. With
  // `reload` false only the PUT is sent, and the result is true, or false once the error has been
  // shown.
  const updateChat = async (...[patch, reload = true]: Parameters<OnUpdateChat>) => {
    const send = async () => {
      await api.put(path, patch);
      if (reload) await refreshChat();
    };
    if (reload) return whileSaved(send);
    return send().then(
      () => true,
      error => {
        showRequestError(error);
        return false;
      },
    );
  };

  return {
    refreshChat,
    updateChat,

    /** Restarts the story in a new branch; the old one is kept. */
    restartChat: () =>
      whileSaved(async () => {
        const chat = current(chatId);
        if (!chat) return;
        store.dispatch(setSettingsHeaderCollapsed(false));
        // Spreading a false value adds no key, so `draft` is sent only for a revision preview.
        const body = { _storylineId: chat._storylineId, ...(chat.isRevisionPreview && { draft: true }) };
        // A retry is safe: if the new story has no turns yet, the server doesn't create another one.
        await retryIfNoResponse(() => api.post('chats', body));
        await refreshChat();
        showMessage(i18n.t('chatSettings.previousChatSaved'));
        restartScreen();
      }),

    /** Deletes the current branch; if it is the last one, the chat is deleted too. */
    deleteChat: () =>
      whileSaved(async () => {
        const chat = current(chatId);
        // Without a branch id, the request below addresses the whole chat, and the user then
        // leaves for the chat list.
        const branchId = chat?._chatHistoryId ?? chat?.history?._id;
        const gone = await deleteRecordIfExists<{ chatDeleted?: boolean }>(
          branchId ? `${path}/histories/${branchId}` : path,
        );
        // The `chatDeleted` flag decides if there is one: true leaves the chat, false restarts it.
        // Without a flag, a separate request finds out.
        if (!branchId || (gone?.chatDeleted ?? (await isChatDeleted()))) return router.replace('/chats');
        close?.();
        restartScreen();
      }),

    changeHistory: (history: { _id: string }) =>
      whileSaved(async () => {
        await switchBranch(api, { chatId, historyId: history._id });
        restartScreen();
      }),

    leaveDeletedChat: () => router.replace('/chats'),

    goToMessage(target: MessageJumpTarget) {
      if (inline) showMessageInChat(chatId, target);
      else goToMessage(chatId, target);
    },
  };
}
