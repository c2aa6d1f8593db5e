/*
 * Leads a player from the start button into a chat, asking on the way who plays or which chat to
 * continue. The open question lives in an observable, while the Redux store supplies the user and
 * shows the loading state. A start waits for the profile, looks for an existing chat and then
 * either asks or creates one. enter() has to be called first, since lookups and redirects stop
 * while the page is not open, and the function it returns has to be called on leaving.
 */
import type { Href } from 'expo-router';
import { i18n } from '@/config/i18n';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { retryIfNoResponse } from '@/helpers/net/retries';
import { setLoading, setToast, showAuthModal } from '@/redux/appSlice';
import { setSettingsHeaderCollapsed } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { waitForUserProfile } from '../auth/signedInUser';
import { watchReduxStore } from '../watchReduxStore';

export interface ExistingChat {
  _id: string;
  messageCount?: number;
  chatHistoryName?: string;
}

interface Options {
  api: Pick<ApiClient, 'get' | 'post'>;
  signInAsGuest: () => Promise<boolean>;
  subject: () => { storylineId?: string; isDraft: boolean };
  /** Opens the chat instead of the page, so that "back" skips the page. */
  replace: (route: Href) => void;
}

interface StartState {
  /** The open question before the story starts: which persona, or which existing chat. */
  question: 'who' | 'which' | null;
  existing: ExistingChat | null;
}

export function createStoryStartFlow({ api, signInAsGuest, subject, replace }: Options) {
  const state = createObservable<StartState>({ question: null, existing: null });
  // Set by signIn() and cleared by the first user who then appears, so a later change of user
  // starts nothing.
  let isSigningIn = false;
  let isOpen = false;
  let isBusy = false;

  async function runWithLoading(work: () => Promise<void>) {
    // A call during a run resolves without doing its work. Code inside a run must therefore call
    // proceed() or create() directly, because a nested start() would do nothing.
    if (isBusy) return;
    isBusy = true;
    store.dispatch(setLoading(true));
    try {
      await work();
    } catch (error) {
      showSystemAlert(asApiError(error).message || i18n.t('storylines.genericError'));
    } finally {
      isBusy = false;
      store.dispatch(setLoading(false));
    }
  }

  async function proceed() {
    const { storylineId, isDraft } = subject();
    // Drafts skip the lookup and get a new chat on each start.
    if (isDraft) return create();
    const { data: existing } = await api.get<ExistingChat | null>(`chats/storyline/${storylineId}`);
    // If the page was left during the lookup, neither a question nor a new chat follows.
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
    // A chat whose creation finishes after the page was left still exists, but the user is not
    // taken to it.
    if (isOpen) replace(`/chats/${chatId}`);
  }

  const ask = () => state.set({ question: 'who', existing: null });

  function start() {
    const { user, signInSettled } = store.getState().auth;
    // Before the sign-in has settled, a missing user may still turn up, so that case goes on to
    // the wait below.
    if (!user && signInSettled) return ask();
    return runWithLoading(async () => {
      const player = await waitForUserProfile();
      // If the wait ends without a profile, the player is asked who plays instead of getting an
      // error.
      if (isOpen) await (player ? proceed() : ask());
    });
  }

  // Keeps `existing` in the state; only the question goes away.
  const close = () => state.set({ ...state.get(), question: null });

  return {
    get: state.get,
    subscribe: state.subscribe,
    start,
    close,
    startNew() {
      close();
      return runWithLoading(create);
    },
    continueChat() {
      const { existing } = state.get();
      close();
      if (existing) enter(existing._id);
    },
    playAsGuest() {
      close();
      return runWithLoading(async () => {
        if ((await signInAsGuest()) && isOpen) await proceed();
      });
    },
    signIn() {
      close();
      isSigningIn = true;
      store.dispatch(showAuthModal(true));
    },
    /** Call when the page opens. If the user then signs in to start this story, it starts after the sign-in. */
    enter() {
      isOpen = true;
      const unwatch = watchReduxStore(
        ({ auth }) => [auth.user?._id],
        userId => {
          if (!userId || !isSigningIn) return;
          isSigningIn = false;
          void start();
        },
      );
      return () => {
        isOpen = false;
        isSigningIn = false;
        unwatch();
      };
    },
  };
}

export type StoryStartFlow = ReturnType<typeof createStoryStartFlow>;
