import type { Href } from 'expo-router';
import { i18n } from '@/config/i18n';
import { systemAlert } from '@/helpers/device/systemAlert';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { retryIfNoResponse } from '@/helpers/net/retries';
import { setLoading, setToast, showAuthModal } from '@/redux/appSlice';
import { setSettingsHeaderCollapsed } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { awaitUser } from '../auth/knownUser';
import { watchStore } from '../watch';

/** The reader's own chat with a storyline. */
export interface ExistingChat {
  _id: string;
  messageCount?: number;
  chatHistoryName?: string;
}

interface Options {
  api: Pick<ApiClient, 'get' | 'post'>;
  signInAsGuest: () => Promise<boolean>;
  /** What is to be played. */
  subject: () => { storylineId?: string; isDraft: boolean };
  /** Opens the chat in place of the page: the way back leads past it. */
  replace: (route: Href) => void;
}

interface StartState {
  /** What stands between the press and the story: who is playing, or which of their stories. */
  question: 'who' | 'which' | null;
  existing: ExistingChat | null;
}

/** The way from a storyline's page into play. */
export function createStartFlow({ api, signInAsGuest, subject, replace }: Options) {
  const state = createObservable<StartState>({ question: null, existing: null });
  /** Somebody went to sign in on their way into the story. */
  let isPending = false;
  let isOpen = false;
  let isBusy = false;

  /** Covers the screen meanwhile; whatever fails is said, and the page stays. */
  async function cover(work: () => Promise<void>) {
    if (isBusy) return;
    isBusy = true;
    store.dispatch(setLoading(true));
    try {
      await work();
    } catch (error) {
      systemAlert(asApiError(error).message || i18n.t('storylines.genericError'));
    } finally {
      isBusy = false;
      store.dispatch(setLoading(false));
    }
  }

  /** On to the story: a new one, unless there is one to go on with. */
  async function proceed() {
    const { storylineId, isDraft } = subject();
    if (isDraft) return create();
    const { data: existing } = await api.get<ExistingChat | null>(`chats/storyline/${storylineId}`);
    if (!isOpen) return;
    if (existing?._id) state.set({ question: 'which', existing });
    else await create();
  }

  async function create() {
    const { storylineId, isDraft } = subject();
    const body = { _storylineId: storylineId, ...(isDraft && { draft: true }) };
    const { data } = await retryIfNoResponse(() => api.post<{ _id: string; existing?: boolean }>('chats', body));
    if (data.existing) store.dispatch(setToast({ message: i18n.t('storylines.chatSaved') }));
    enter(data._id);
  }

  function enter(chatId: string) {
    store.dispatch(setSettingsHeaderCollapsed(false));
    if (isOpen) replace(`/chats/${chatId}`);
  }

  const ask = () => state.set({ question: 'who', existing: null });

  function start() {
    const { user, signInSettled } = store.getState().auth;
    if (!user && signInSettled) return ask();
    return cover(async () => {
      const player = await awaitUser();
      if (isOpen) await (player ? proceed() : ask());
    });
  }

  const close = () => state.set({ ...state.get(), question: null });

  return {
    get: state.get,
    subscribe: state.subscribe,
    start,
    close,
    startNew() {
      close();
      return cover(create);
    },
    continueChat() {
      const { existing } = state.get();
      close();
      if (existing) enter(existing._id);
    },
    playAsGuest() {
      close();
      return cover(async () => {
        if ((await signInAsGuest()) && isOpen) await proceed();
      });
    },
    signIn() {
      close();
      isPending = true;
      store.dispatch(showAuthModal(true));
    },
    /** While the page is there, a sign-in that began here leads on into the story. */
    enter() {
      isOpen = true;
      const unwatch = watchStore(
        ({ auth }) => [auth.user?._id],
        userId => {
          if (!userId || !isPending) return;
          isPending = false;
          void start();
        },
      );
      return () => {
        isOpen = false;
        isPending = false;
        unwatch();
      };
    },
  };
}

export type StartFlow = ReturnType<typeof createStartFlow>;
