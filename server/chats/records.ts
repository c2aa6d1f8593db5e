import type { Arc, ArchiveStatus, Chapter, ChatInfo } from '@/types/chat';
import type { Message, MessageChoice } from '@/types/message';
import type { Store } from '../collections';
import type { Row } from '../kit/collection';
import { notFound } from '../kit/errors';
import { owned } from '../kit/lists';

/** One user's chat with one storyline. How it is played stands in the branch that is open. */
export interface StoredChat extends Row {
  _userId: string;
  _storylineId: string;
  _chatHistoryId: string;
  deletedAt?: string;
}

/** A playthrough or a branch of one: the messages, oldest first, their memory, and everything it is played with. */
export interface Branch extends Row {
  _chatId: string;
  _userId: string;
  name?: string;
  play: Play;
  messages: Message[];
  chapters: Chapter[];
  arcs: Arc[];
  archiveStatus?: ArchiveStatus;
  deletedAt?: string;
  visualNovelVisibility?: 'public' | 'private';
}

/** What a chat's record takes from its open branch as it is. */
export type Play = Pick<
  ChatInfo,
  | 'settings'
  | 'storylineSnapshot'
  | '_llmId'
  | 'players'
  | 'playerRoles'
  | 'multiPersona'
  | 'storyCharacters'
  | 'savedMessageTimestamps'
  | '_narratorTTSVoiceId'
  | 'updateLater'
  | 'isRevisionPreview'
  | 'revisionPreviewVersion'
  | 'languageCode'
>;

interface Caller {
  store: Store;
  user: { _id: string };
}

/** The caller's chat and its open branch. */
export function openChat({ store, user }: Caller, chatId: string) {
  const chat = owned(store.chats.need(chatId), user);
  if (chat.deletedAt) throw notFound('This chat');
  return { chat, branch: store.branches.need(chat._chatHistoryId) };
}

export function messageOf(branch: Branch, messageId: string): Message {
  const message = branch.messages.find(({ _id }) => _id === messageId);
  if (!message) throw notFound('This message');
  return message;
}

export function choiceOf(branch: Branch, messageId: string, choiceId: string) {
  const message = messageOf(branch, messageId);
  const choice = message.choices.find(({ _id }) => _id === choiceId);
  if (!choice) throw notFound('This reply');
  return { message, choice };
}

/** Replaces one message by a changed copy; `null` takes it away. */
export function changeMessage(
  store: Store,
  branchId: string,
  messageId: string,
  change: (message: Message) => Message | null,
) {
  return store.branches.change(branchId, ({ messages }) => ({
    messages: messages.flatMap(message => (message._id === messageId ? (change(message) ?? []) : message)),
  }));
}

/** Changes one reply of a message, as it is at that moment. */
export const changeChoice = (
  store: Store,
  branchId: string,
  messageId: string,
  choiceId: string,
  change: (choice: MessageChoice) => Partial<MessageChoice>,
) =>
  changeMessage(store, branchId, messageId, message => ({
    ...message,
    choices: message.choices.map(choice => (choice._id === choiceId ? { ...choice, ...change(choice) } : choice)),
  }));

export const selectedChoice = ({ choices, choiceIndex = 0 }: Message) => choices[choiceIndex] ?? choices[0];
