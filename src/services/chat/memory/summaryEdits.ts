import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { createOnce, deleteIfExists } from '@/helpers/net/retries';
import { CHAPTER_SIZE } from '@/helpers/story/storyMemory';
import { store } from '@/redux/store';
import { mergeWithServer } from '@/services/writing/mergeWithServer';
import type { Arc, Chapter } from '@/types/chat';
import type { MessageJumpTarget } from '@/types/requests';
import type { Summary, SummaryKind } from './summaryKinds';
import { add, followBranch } from './summaryStore';

/** What players do to the memory with their own hands. Each resolves when the server has it, and the store with it. */

interface Answer {
  chapter?: Chapter;
  arc?: Arc;
  chapters?: Chapter[];
  arcs?: Arc[];
  message?: string;
}

interface Words {
  title: string;
  summary: string;
}

const pathOf = (kind: SummaryKind, chatId: string, { _id }: Summary) => `chats/${chatId}/${kind.list}/${_id}`;

async function change(kind: SummaryKind, chatId: string, path: string, words?: Words) {
  const isHere = followBranch(chatId);
  const { data } = await api.put<Answer>(path, words);
  const entry = data[kind.name];
  if (entry && isHere()) add(kind, entry);
  return data.message;
}

/** Answers false when what another device has written stays. */
export async function editSummary(kind: SummaryKind, chatId: string, summary: Summary, words: Words) {
  const { data } = await api.get<Answer>(`chats/${chatId}/${kind.list}`);
  const now = data[kind.list]?.find(({ _id }) => _id === summary._id) ?? summary;
  const versions = { before: wordsOf(summary), theirs: wordsOf(now), mine: words };
  const merged = await mergeWithServer(versions, {
    nameOf: name => i18n.t(`chatSettings.memory.${name === 'title' ? 'chapterTitle' : 'summary'}`),
  });
  if (!merged) return false;
  await change(kind, chatId, pathOf(kind, chatId, summary), merged);
  return true;
}

const wordsOf = ({ title = '', summary = '' }: Summary): Words => ({ title, summary });

/** Switches an entry off, or on again. */
export const toggleSummary = (kind: SummaryKind, chatId: string, summary: Summary) =>
  change(kind, chatId, `${pathOf(kind, chatId, summary)}/toggle`);

export async function deleteSummary(kind: SummaryKind, chatId: string, summary: Summary) {
  const isHere = followBranch(chatId);
  const gone = await deleteIfExists<Answer>(pathOf(kind, chatId, summary));
  if (isHere()) kind.keep(kind.held(store.getState().chat).filter(({ _id }) => _id !== summary._id));
  return gone?.message;
}

/** Keeps what the player has written themselves, once however often it takes; answers its number. */
export async function writeOwnSummary(kind: SummaryKind, chatId: string, words: Words, arcSize: number) {
  const isHere = followBranch(chatId);
  const size = kind.name === 'arc' ? { arcSize } : { chapterSize: CHAPTER_SIZE };
  const path = `chats/${chatId}/${kind.list}`;
  const held = kind.held(store.getState().chat);
  const isNew = (summary: Summary) =>
    summary.summary === words.summary && summary.title === words.title && !held.some(({ _id }) => _id === summary._id);
  const answer = await createOnce<Answer>(
    `${path} ${words.title} ${words.summary}`,
    async () => (await api.post<Answer>(path, { ...words, ...size })).data,
    async () => {
      const { data } = await api.get<Answer>(path);
      const made = data[kind.list]?.find(isNew);
      return made && { ...data, [kind.name]: made };
    },
  );
  const list = answer[kind.list];
  if (list && isHere()) kind.keep(list);
  const entry = answer[kind.name];
  return entry && kind.numberOf(entry);
}

/** Where the chat's own list shows the first message of a chapter. */
export async function firstMessageOf(chatId: string, { chapterNumber }: Chapter): Promise<MessageJumpTarget> {
  const { data } = await api.get<{ messagesPage: number; indexInPage: number }>(
    `chats/${chatId}/chapters/${chapterNumber}/first-message`,
  );
  return { jumpToPage: data.messagesPage, indexInPage: data.indexInPage };
}

/** A message that a summary was or will be written from. */
export interface SourceMessage {
  /** Its place in the branch, from 0. */
  index?: number;
  role: string;
  content?: string;
  type?: string;
  characterName?: string;
}

export interface Source {
  messages?: SourceMessage[];
  messagesFrom?: number;
  messagesTo?: number;
}

/** The messages of a chapter, or without one those that the next chapter will cover. */
export async function loadSource(chatId: string, chapterId?: string, signal?: AbortSignal): Promise<Source> {
  const source = `chats/${chatId}/chapters/${chapterId ? `${chapterId}/source` : 'next'}`;
  const params = chapterId ? undefined : { chapterSize: CHAPTER_SIZE };
  return (await api.get<Source | undefined>(source, { params, signal })).data ?? {};
}
