/*
 * Loads one storyline and gives its start page the data and actions it needs, from the persona
 * name and the plot summary with that name filled in to the calls that open a chat. The record
 * comes from a keyed server load, while the name, gender, busy flag and failure are local state.
 * Both chat actions send their requests behind one shared loading overlay, which also turns a
 * thrown error into the failure on show. On success the router replaces this page with a route of
 * the new chat.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api, asApiError } from '@/helpers/net/api';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { setLoading } from '@/redux/appSlice';
import { setSettingsHeaderCollapsed } from '@/redux/settingSlice';
import { store, useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { signInAsGuest } from '@/services/auth/guest';
import { canLoadUserProfile } from '@/services/auth/signedInUser';
import {
  createChatAndStartStory,
  createStorylineChat,
  getDefaultPersona,
  localizedPersonaName,
  type PersonaGender,
} from '@/services/storyline/startStory';
import type { Storyline } from '@/types/storyline';

interface Failure {
  title?: string;
  message: string;
  /** The server refused the request, so a retry is useless. */
  isFinal: boolean;
}

export function useStartStorylinePage() {
  const { t, i18n } = useTranslation();
  const { _storylineId: storylineId, draft } = useRouteParams<{ _storylineId: string; draft?: string }>();
  const isDraft = draft === 'true';
  const user = useAppSelector(({ auth }) => auth.user);
  // Null means the name was never edited, which differs from the empty string left after clearing
  // it.
  const [typed, setName] = useState<string | null>(null);
  const [gender, setGender] = useState<PersonaGender>();
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState<Failure | null>(null);
  // Id of a chat that a start attempt has already opened. It is a ref, so it outlasts a failed
  // attempt and can be handed to the next one without causing a render.
  const opened = useRef<string>(undefined);

  const {
    value: storyline,
    isLoading,
    error,
    reload,
  } = useServerRecord({
    key: `${storylineId}|${isDraft}`,
    load: async signal =>
      (await api.get<Storyline>(`storylines/${storylineId}`, { params: { draft: isDraft || undefined }, signal })).data,
  });
  // Texts are loaded again when the language changes, while the page stays visible.
  const language = useRef(i18n.language);
  const readAgain = useEffectEvent(reload);
  useEffect(() => {
    // The ref starts with the current language, so the first run stops here and does not repeat
    // the initial load.
    if (language.current === i18n.language) return;
    language.current = i18n.language;
    void readAgain();
  }, [i18n.language]);

  const [persona] = storyline?.personaSnapshots ?? [];
  const suggested = getDefaultPersona(persona, user);
  // A cleared name stays '' here and goes to the start request like that, while the summary and
  // `shownName` use || and fall back to the suggested name.
  const name = typed ?? localizedPersonaName(suggested);

  // As the code, `data` wins over `title`, and a code that is not a string is dropped. An empty
  // message gives way to the translated fallback.
  const explain = (reason: unknown, fallback: string): Failure => {
    const { data, title, message } = asApiError(reason);
    const code = data ?? title;
    return {
      title: typeof code === 'string' ? code : undefined,
      message: message || t(fallback),
      isFinal: isRefusedByServer(reason),
    };
  };

  async function runBehindLoadingOverlay(work: () => Promise<void>) {
    if (isBusy) return;
    setIsBusy(true);
    store.dispatch(setLoading(true));
    try {
      await work();
    } catch (reason) {
      setFailure(explain(reason, 'storylineStart.failedToStart'));
    } finally {
      store.dispatch(setLoading(false));
      setIsBusy(false);
    }
  }

  return {
    storyline,
    isLoading: isLoading && !storyline,
    failure: failure ?? (error ? explain(error, 'storylineStart.fetchError') : null),
    isBusy,
    // A failed action hides a load error, so it is cleared first. The record is requested again
    // only if its own load failed.
    tryAgain() {
      setFailure(null);
      if (error) void reload();
    },
    summary: replaceUserPlainText(
      getLocalisedField(storyline, 'plotSummary') || getLocalisedField(storyline, 'plot'),
      { defaultCharacter: { name: name || localizedPersonaName(suggested) } },
      storyline?.characterSnapshots?.[0],
      storyline?.languageCode,
    ),
    suggested,
    name,
    shownName: name || localizedPersonaName(suggested) || t('storylineStart.yourName'),
    setName,
    /** Only users without a persona have to select a gender. */
    asksGender: !suggested,
    gender,
    setGender,
    start: () =>
      runBehindLoadingOverlay(async () => {
        // A sign-in that yields nothing becomes a throw, so the overlay's catch reports it and no
        // chat is created.
        if (!(await signInAsGuest())) throw {};
        store.dispatch(setSettingsHeaderCollapsed(false));
        // Read from the store, because the user may have signed in just now.
        const player = store.getState().auth.user;
        const chatId = await createChatAndStartStory(api, {
          storylineId,
          isDraft,
          persona,
          user: player,
          typedName: name,
          gender,
          openedChat: opened.current,
          onOpened: id => {
            opened.current = id;
          },
        });
        router.replace(`/chats/${chatId}`);
      }),
    async createPersona() {
      // Both checks come before the overlay, so a user who does not pass them sees no busy state
      // and no failure from this hook.
      if (!(await canLoadUserProfile())) return;
      if (!requireFullAccount()) return;
      return runBehindLoadingOverlay(async () => {
        const chatId = await createStorylineChat(api, { storylineId, isDraft });
        router.replace(`/chats/${chatId}/custom-persona`);
      });
    },
  };
}
