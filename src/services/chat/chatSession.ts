import type { Href } from 'expo-router';
import { createObservable } from '@/helpers/flow/observable';
import type { StreamingClient } from '@/helpers/net/apiTypes';
import { addBranchToPath, type BranchRequestOptions, getShownBranch } from '@/helpers/net/chatBranches';
import { setLatestMessage } from '@/redux/chatSlice';
import { type RootState, store } from '@/redux/store';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatState } from './chat';
import { type ChangeOrUpdater, type MessageList, updateChoiceInList, updateMessageInList } from './messages/messages';

export interface ChatScreenCallbacks {
  scrollToEnd(): void;
  /** Scrolls to the end, unless the reader has scrolled away from it. */
  stayAtEnd(): void;
  scrollToStart(): void;
  scrollBy(distance: number): void;
  push(route: Href): void;
  replace(route: Href): void;
  back(): void;
  /** Shows the settings beside the chat; returns false if the window is too narrow. */
  dockSettings(): boolean;
}

export interface ChatSessionOptions {
  chatId: string;
  api: StreamingClient;
  screen: ChatScreenCallbacks;
}

const initialChatState: ChatState = {
  messages: null,
  hasNewest: true,
  loadingOlder: false,
  loadingNewer: false,
  jumpTo: null,
  isSending: false,
  isUnanswered: false,
  stopPending: false,
  retryInstruction: null,
  visibility: 'show',
  temporaryHide: false,
  popover: null,
  generatingTTSChoiceId: null,
  narrationToHear: null,
  mediaToSee: null,
  generatingImage: null,
  visualNovel: null,
  report: null,
  prompt: null,
  isRestoring: false,
};

export function createChatSession({ chatId, api, screen }: ChatSessionOptions) {
  const state = createObservable(initialChatState);
  let isOpen = false;
  /** The running request that deletes the newest messages; until it ends, the end of the story is unknown. */
  let leaving: Promise<unknown> | null = null;

  /** The store holds only one chat, and another one may be open above this one. */
  const isCurrent = () => [undefined, chatId].includes(store.getState().chat.chatInfo?._id);

  const change = (changes: Partial<ChatState>) => state.set({ ...state.get(), ...changes });

  const changeList = (make: (list: MessageList) => MessageList) => {
    const list = state.get().messages;
    if (list) messages.set(make(list));
  };

  const messages = {
    get: (): MessageList => state.get().messages ?? [],
    set(list: MessageList | null) {
      if (list === state.get().messages) return;
      change({ messages: list });
      if (list?.length && state.get().hasNewest && isCurrent()) store.dispatch(setLatestMessage(list[0]!));
    },
    find: (messageId: string) => messages.get().find(({ _id }) => _id === messageId),
    update: (messageId: string, changes: ChangeOrUpdater<Message>) =>
      changeList(list => updateMessageInList(list, messageId, changes)),
    updateChoice: (messageId: string, choiceId: string, changes: ChangeOrUpdater<MessageChoice>) =>
      changeList(list => updateChoiceInList(list, messageId, choiceId, changes)),
  };

  return {
    chatId,
    api,
    screen,
    state,
    change,
    messages,
    /** False after the screen was closed: then nothing may be shown or requested any more. */
    isOpen: () => isOpen,
    open() {
      isOpen = true;
    },
    close() {
      isOpen = false;
    },
    isCurrent,
    /** Calls `run` when the selected values of the store change. While another chat is open, `chatInfo` is null. */
    watch: <T extends unknown[] | []>(select: (state: RootState) => T, run: (...values: NoInfer<T>) => unknown) =>
      watchReduxStore<T>(now => select(isCurrent() ? now : { ...now, chat: { ...now.chat, chatInfo: null } }), run),
    /**
     * URL path of this chat's calls. Calls that change the end of the story also send `after`, the last message that
     * the page knows.
     */
    path: (rest = '', moment?: BranchRequestOptions) => addBranchToPath(`chats/${chatId}${rest && `/${rest}`}`, moment),
    /** Runs `work`, which deletes messages at the end of the story, after earlier deletions have ended. */
    async takeOff<T>(work: () => Promise<T>) {
      const mine = leaving ? leaving.then(work) : work();
      const over = mine.then(
        () => {},
        () => {},
      );
      leaving = over;
      try {
        return await mine;
      } finally {
        if (leaving === over) leaving = null;
      }
    },
    /** Resolves when the running deletion of messages has ended; null if there is none. */
    leaving: () => leaving,
    /** The branch that the calls use; long tasks remember it, because the player may switch branches. */
    branch: () => getShownBranch(chatId),
  };
}

export type ChatSession = ReturnType<typeof createChatSession>;
