/*
 * Gathers what decides which chat commands can be used: honor mode from the Redux store, the rest
 * from the chat's messages. The last message is read at index 0, so the array has to keep it
 * first.
 */
import { useChatState } from '@/components/chat/ChatContext';
import { isHonorMode } from '@/helpers/story/honorMode';
import { getEndingFromMessage } from '@/helpers/story/storyEnding';
import { useAppSelector } from '@/redux/store';
import type { ChatCommandContext } from '@/services/chat/commands/commandTable';
import { selectedChoice } from '@/services/chat/messages/messages';

/**
 * The last message's role is null while there are no messages.
 */
export const useCommandAvailabilityContext = (): ChatCommandContext => ({
  honorMode: useAppSelector(({ chat }) => isHonorMode(chat.chatInfo)),
  hasMessages: useChatState(({ messages }) => Boolean(messages?.length)),
  lastMessageRole: useChatState(({ messages }) => messages?.[0]?.role ?? null),
  lastMessageFlagged: useChatState(({ messages }) => Boolean(selectedChoice(messages?.[0])?.flagged)),
  ended: useChatState(({ messages }) => getEndingFromMessage(messages?.[0]) !== null),
});
