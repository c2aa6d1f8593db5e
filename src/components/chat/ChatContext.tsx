import { createContext, use, useSyncExternalStore } from 'react';
import type { Chat, ChatState } from '@/services/chat/chat';

/**
 * The open chat, for all components of its screen:
 * - `useChat()` returns the actions (`sendMessage`, `togglePopover`, `updateChoice`, …). It never causes a new render.
 * - `useChatState(state => state.popover)` selects one value and renders again only when that value changes. The selector
 *   must return a value of the state or a primitive, never a new object.
 * - The chat's record, the streaming reply and its flags are in the store's `chat` slice (`chatInfo`, `streaming`,
 *   `streamingMessage`, `localStreaming`, …). Only the newest row may read `streamingMessage`.
 * Don't pass the message list down as a prop: rows get only their own message and index.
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

export const useAreMessagesHidden = () =>
  useChatState(({ visibility, temporaryHide }) => visibility === 'hide' || temporaryHide);

export const useHasOnlyOpeningMessage = () => useChatState(({ messages }) => messages?.length === 1);
