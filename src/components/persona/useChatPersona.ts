/*
 * Runs the setup of a player's persona before a chat begins. It takes the chat from the store or
 * the server, keeps the form in a draft object that React subscribes to, and restores an earlier
 * draft before filling in starting sheets. Beginning the chat, or finding that it already has
 * players, leads on to the chat's page.
 */
import { type Href, router } from 'expo-router';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { sheetsFromSchema } from '@/helpers/story/sheetEdit';
import { store, useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showMessage } from '@/services/dialogs';
import { createPersonaDraft } from '@/services/persona/personaDraft';
import { createPersonaStoryContext } from '@/services/persona/personaStoryContext';
import { showRequestError } from '@/services/requestErrors';
import type { ChatInfo } from '@/types/chat';

export function useChatPersona(chatId: string) {
  const { t, i18n } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const open = useAppSelector(({ chat }) => (chat.chatInfo?._id === chatId ? chat.chatInfo : null));
  // Keeps the store's chat from the first render. If it was there, no server load is made; if not,
  // the chat comes from the server record, even when the store gets it later.
  const [known] = useState(open);
  const { value, error, reload } = useServerRecord({
    key: `${chatId} ${userId}`,
    enabled: userId !== undefined && !known,
    load: async signal => (await api.get<ChatInfo>(`chats/${chatId}`, { signal })).data,
  });
  const chat = known ?? value;
  const story = chat?.storylineSnapshot;
  const world = story && createPersonaStoryContext(story);
  const schema = story?.statSchema ?? [];

  // The function form creates the draft once per mount; a new one on each render would lose the
  // form.
  const [persona] = useState(() => createPersonaDraft({ chatId, api }));
  const form = useSyncExternalStore(persona.subscribe, persona.get, persona.get);
  const [isReady, setReady] = useState(false);
  // Readiness is set in finally, so a failed restore still lets the sheets be laid out. The
  // effect's cleanup hands over to persona.leave.
  useEffect(() => {
    persona.enter();
    persona
      .restore()
      .then(isRestored => isRestored && showMessage(i18n.t('customPersona.draftRestored'), 'info'))
      .finally(() => setReady(true));
    return persona.leave;
  }, [persona, i18n]);

  // Stats that the player has removed earlier are not added again.
  const layOut = useEffectEvent(() => {
    // Any object counts as present, even an empty one, so only a draft without sheets gets them.
    if (schema.length && !persona.get().sheets) persona.change({ sheets: sheetsFromSchema(schema) });
  });
  // Waits for both the restore and the story, whichever comes last. Laying out earlier could fill
  // in sheets just before the restored draft brings its own.
  useEffect(() => {
    if (isReady && story) layOut();
  }, [isReady, story]);

  const [isStarting, setStarting] = useState(false);
  const path = `/chats/${chatId}` as Href;
  const leave = () => router.dismissTo(path);

  // The page can be reached with the back button or an old link after the chat has begun.
  const hasBegun = Boolean(chat?.players?.length);
  useEffect(() => {
    if (hasBegun) router.dismissTo(path);
  }, [hasBegun, path]);

  async function start() {
    if (!requireFullAccount()) return showMessage(t('customPersona.loginRequired'), 'info');
    if (!form.name.trim()) return showMessage(t('customPersona.nameRequired'), 'warning');
    setStarting(true);
    try {
      const isTheirs = await persona.begin({
        languageCode: story?.languageCode ?? i18n.language ?? 'en',
        hasSheets: schema.length > 0,
      });
      // A false result isn't treated as a failure: the player gets a note and still goes on to the
      // chat.
      if (!isTheirs) showMessage(t('customPersona.begunAlready', { name: form.name.trim() }), 'info');
      // Once the page is gone, navigating could pull the player away from another screen, so only
      // the waiting modal is told to go on.
      if (isUnmounted()) letBegin(chatId);
      else leave();
    } catch (error) {
      showRequestError(error);
      // Reset only after a failure; after a success the page is being left and the form stays
      // locked.
      if (!isUnmounted()) setStarting(false);
    }
  }
  return {
    form,
    now: persona.get,
    change: persona.change,
    story,
    world,
    schema,
    isStarting,
    canStart: Boolean(form.name.trim() && chat),
    error: chat ? null : error,
    reload,
    start,
    leave,
  };
}

/** Lets the open chat continue, which may be waiting for the player's persona. */
function letBegin(chatId: string) {
  // Read straight from the store, as this runs after the component has unmounted. Checking both
  // the name and the chat's _id keeps it from answering a different modal or one for another chat.
  const { modal } = store.getState().app;
  if (modal && modal.name === 'persona-setup' && (modal.data as ChatInfo)._id === chatId) modal.onClose?.('start');
}
