import { createContext, use, useSyncExternalStore } from 'react';
import type { Chat, ChatState } from '@/services/chat/chat';

/**
 * The open chat, for everything on its screen. Who reads what:
 *
 * - `useChat()` gives what can be done (`sendMessage`, `togglePopover`, `updateChoice`, …). It never draws anything again.
 * - `useChatState(state => state.popover)` gives one thing that the screen shows, and draws its reader only when that
 *   changes. The selection must be a value of the state or a plain value made of it, never a new object.
 * - The chat's record, the live reply and its flags stand in the store's `chat` slice (`chatInfo`, `streaming`,
 *   `streamingMessage`, `localStreaming`, …). Only the newest row may read `streamingMessage`.
 *
 * Nobody gets the message list handed down: a row has its message and its place, the header and the composer have nothing.
 */
const ChatContext = createContext<Chat | null>(null);

export const ChatProvider = ChatContext.Provider;

export function useChat(): Chat {
  const chat = use(ChatContext);
  if (!chat) throw new Error('Must be used inside ChatProvider');
  return chat;
}

export function useChatState<T>(select: (state: ChatState) => T): T {
  const { subscribe, getState } = useChat();
  const read = () => select(getState());
  return useSyncExternalStore(subscribe, read, read);
}

/** Whether the player has put the messages out of the way, to look at the art. */
export const useMessagesHidden = () =>
  useChatState(({ visibility, temporaryHide }) => visibility === 'hide' || temporaryHide);

/** Nothing but the first words of the story is there yet. */
export const useIsOpening = () => useChatState(({ messages }) => messages?.length === 1);
