/*
 * Tells whether a chat is in honor mode and whether that can still be changed, from the story's
 * snapshot, the chat's settings and its progress. A missing chat counts as not in honor mode.
 */
import type { ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';

/** Values with which a story offers or requires honor mode. In this mode, players can't change earlier turns. */
export const HONOR_MODES: readonly unknown[] = ['default-off', 'default-on', 'required'];

type Chat = Partial<Pick<ChatInfo, 'storylineSnapshot' | 'settings' | 'messageCount'>> | null | undefined;

/**
 * A story that requires the mode overrides the chat's own setting.
 */
export const isHonorMode = (chat: Chat) =>
  chat?.storylineSnapshot?.honorMode === 'required' || chat?.settings?.honorMode === true;

export const honorModeOffered = (chat: Chat) => HONOR_MODES.includes(chat?.storylineSnapshot?.honorMode);

/**
 * A single message is not progress unless the user wrote it or it was triggered by another
 * message.
 */
export const chatHasProgressed = (chat: Chat, lastMessage?: Message | null) =>
  (chat?.messageCount ?? 0) > 1 || lastMessage?.role === 'user' || Boolean(lastMessage?._triggerByMessageId);

export const honorModeChangeable = (chat: Chat, lastMessage?: Message | null) =>
  honorModeOffered(chat) && chat?.storylineSnapshot?.honorMode !== 'required' && !chatHasProgressed(chat, lastMessage);
