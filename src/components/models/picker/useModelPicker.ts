/*
 * Supplies the model picker with its data and carries out the choice, for a chat, its game master,
 * the defaults of new chats or a creator's recommendation. The route parameters and the purpose
 * decide the mode, which sets the requirements, the current model and where a choice is saved.
 * Models are loaded from the server, and the chat is read from the store, which the same load
 * fills if another chat or none is open there. A choice is handed back to the opener or saved,
 * after which the picker closes.
 */
import { useState } from 'react';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api, globalApi } from '@/helpers/net/api';
import { showAuthModal } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store, useAppSelector } from '@/redux/store';
import { goBack } from '@/services/goBack';
import { createChatSettingsActions } from '@/services/settings/chatSettingsActions';
import { saveDefaultModel } from '@/services/settings/defaultModel';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel, PickedModel } from '@/types/llm';
import {
  createChatSettingsForModel,
  getModelRequirements,
  type ModelPickerPurpose,
  orderModels,
} from './modelPickerRules';

type Params = Partial<Record<'_chatId' | 'type' | 'agentic' | 'fn' | 'dm' | 'private' | 'selected', string>>;

/**
 * Reads the store directly instead of through a hook, so load sees the chat that is open at the
 * moment it runs.
 */
const openChat = (chatId: string | undefined) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo : null;
};

export function useModelPicker(isFor: 'chat' | 'defaults' | 'creator') {
  const params = useRouteParams<Params>();
  const chatId = isFor === 'chat' ? params._chatId : undefined;
  // The game master has no purpose of its own: it is a chat with dm set to "true", and without a
  // chat id that flag is ignored.
  const mode: ModelPickerPurpose = chatId && params.dm === 'true' ? 'master' : isFor;
  const user = useAppSelector(({ auth }) => auth.user);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  // Null until the open chat is the one in the route, so another chat's settings are never used by
  // mistake.
  const chat = useAppSelector(state => (chatId && state.chat.chatInfo?._id === chatId ? state.chat.chatInfo : null));
  const handBack = useReturnSelectionToOpener<PickedModel>();
  // Created once per mount, with the chat id of the first render.
  const [actions] = useState(() => createChatSettingsActions({ chatId: chatId ?? '', inline: false }));

  // The key holds all that the answer depends on, so a different user or chat means a new load. It
  // waits until sign-in has settled or a user is known.
  const loaded = useServerRecord({
    key: JSON.stringify([chatId, user?._id, params.private]),
    enabled: isSettled || Boolean(user),
    // Fetches models and chat side by side, and skips the chat if it is already open. If either
    // request fails, the whole load fails.
    async load(signal) {
      const asked = params.private === undefined ? {} : { params: { private: params.private } };
      const [models] = await Promise.all([
        globalApi.get<LlmModel[] | undefined>('llms', { ...asked, signal }),
        chatId && !openChat(chatId) && loadChat(chatId, signal),
      ]);
      return models.data ?? [];
    },
  });

  const needs = getModelRequirements(mode, params, chat);
  const current = {
    chat: chat?.llm?._id,
    master: chat?.llm?._id,
    defaults: user?.defaultChatSettings?._llmId,
    creator: params.selected,
  };
  const currentId = current[mode] || null;
  // Only a chat has a creator's advice; in the other modes the empty object recommends nothing.
  const advice = (mode === 'chat' && chat?.storylineSnapshot) || {};
  // Creators can't recommend premium models, so these are removed before ordering.
  const offered = (loaded.value ?? []).filter(({ premium }) => mode !== 'creator' || !premium);
  const place = { chat: `/chats/${chatId}`, defaults: '/default-chat-settings', creator: '/' } as const;

  /** Selects a model; null lets the server choose one. */
  async function choose(model: LlmModel | null) {
    // Nothing is saved for a signed-out visitor, who has to choose again after signing in.
    if (!user) return store.dispatch(showAuthModal());
    if (mode === 'creator' && handBack) return handBack({ model });
    // Saving to a chat reads the model's id, so null is for the "creator" and "defaults" modes
    // only.
    const isDone =
      mode === 'creator' ||
      (mode === 'defaults'
        ? await saveDefaultModel(model?._id ?? null)
        : await actions.updateChat(createChatSettingsForModel(model!, needs)));
    // The picker stays open when saving reports no success.
    if (isDone) goBack(place[isFor]);
  }

  return {
    mode,
    needs,
    advice,
    currentId,
    /** Model that is marked as current; the game master has a model of its own. */
    markedId: mode === 'master' ? (chat?.dmLlm?._id ?? null) : currentId,
    models: orderModels(offered, currentId, advice),
    type: params.type,
    /** Page to return to if the picker was opened by a link. */
    home: place[isFor],
    isSignedOut: isSettled && !user,
    path: mode === 'creator' ? '/storylines/llm-picker' : `${place[isFor]}/llms`,
    loaded,
    choose,
  };
}

/**
 * Returns nothing: the chat reaches the hook through the store, where the selector picks it up.
 */
async function loadChat(chatId: string, signal: AbortSignal) {
  const { data } = await api.get<ChatInfo>(`chats/${chatId}`, { signal });
  store.dispatch(setChatInfo(data));
}
