import type { Href } from 'expo-router';
import { createObservable } from '@/helpers/flow/observable';
import type { StreamingClient } from '@/helpers/net/apiTypes';
import { type Moment, shownBranch, withBranch } from '@/helpers/net/chatBranches';
import { setLatestMessage } from '@/redux/chatSlice';
import { type RootState, store } from '@/redux/store';
import { watchStore } from '@/services/watch';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatState } from './chat';
import { type Change, type MessageList, withChoice, withMessage } from './messages/messages';

/** What only the screen can do for the chat that it shows. */
export interface ChatScreenHands {
  scrollToEnd(): void;
  /** Scrolls to the end unless the reader has scrolled away from it. */
  stayAtEnd(): void;
  scrollToStart(): void;
  scrollBy(distance: number): void;
  push(route: Href): void;
  replace(route: Href): void;
  back(): void;
  /** Shows the settings beside the chat where there is room; answers whether there was. */
  dockSettings(): boolean;
}

export interface ChatSessionOptions {
  chatId: string;
  api: StreamingClient;
  screen: ChatScreenHands;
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

/** What the parts of one open chat share: its state, its messages, its screen and its server. */
export function createChatSession({ chatId, api, screen }: ChatSessionOptions) {
  const state = createObservable(initialChatState);
  let isOpen = false;
  /** What is under way that takes something off the story: until then nobody can say what it ends with. */
  let leaving: Promise<unknown> | null = null;

  /** The store holds one chat at a time, and another may have been opened above this one. */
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
    /** Both find their record in the newest list, and change nothing when it has gone. */
    update: (messageId: string, changes: Change<Message>) => changeList(list => withMessage(list, messageId, changes)),
    updateChoice: (messageId: string, choiceId: string, changes: Change<MessageChoice>) =>
      changeList(list => withChoice(list, messageId, choiceId, changes)),
  };

  return {
    chatId,
    api,
    screen,
    state,
    change,
    messages,
    /** False once the screen was left: nothing may be shown or asked any more. */
    isOpen: () => isOpen,
    open() {
      isOpen = true;
    },
    close() {
      isOpen = false;
    },
    isCurrent,
    /** Follows the store for this chat: while another is the current one, it looks as if none were. */
    watch: <T extends unknown[] | []>(select: (state: RootState) => T, run: (...values: NoInfer<T>) => unknown) =>
      watchStore<T>(now => select(isCurrent() ? now : { ...now, chat: { ...now.chat, chatInfo: null } }), run),
    /** The address of this chat's calls; `after` is for those that change the end of the story. */
    path: (rest = '', moment?: Moment) => withBranch(`chats/${chatId}${rest && `/${rest}`}`, moment),
    /** Takes something off the end of the story, once what was taken off before is gone. */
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
    /** Ends when everybody can say again what the story ends with; null while they can. */
    leaving: () => leaving,
    /** The branch that the calls name, for what goes on longer than it may be shown. */
    branch: () => shownBranch(chatId),
  };
}

export type ChatSession = ReturnType<typeof createChatSession>;
