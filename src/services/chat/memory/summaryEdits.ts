/*
 * Sends a player's changes to chapters and arcs to the server and brings the store in line with
 * the answers. One set of functions serves both kinds: `kind.list` names the path and the list in
 * an answer, `kind.name` the single entry. Functions that write to the store first create a check
 * for the open branch and ask it once the server has replied. Edits are merged with the server's
 * version before they are sent, and the functions at the end only read messages.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { createRecordOnce, deleteRecordIfExists } from '@/helpers/net/retries';
import { CHAPTER_SIZE } from '@/helpers/story/storyMemory';
import { store } from '@/redux/store';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { Arc, Chapter } from '@/types/chat';
import type { MessageJumpTarget } from '@/types/requests';
import type { ChatSummary, SummaryKind } from './summaryKinds';
import { addSummaryToStore, createBranchStillOpenCheck } from './summaryStore';

/**
 * Which fields are filled depends on the request, so callers check each one before they use it.
 */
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

const pathOf = (kind: SummaryKind, chatId: string, { _id }: ChatSummary) => `chats/${chatId}/${kind.list}/${_id}`;

async function change(kind: SummaryKind, chatId: string, path: string, words?: Words) {
  // Created before the request, so that it remembers the branch of that moment. If the player
  // switches branches while waiting, the entry is saved but stays out of the other branch's store.
  const isHere = createBranchStillOpenCheck(chatId);
  const { data } = await api.put<Answer>(path, words);
  const entry = data[kind.name];
  if (entry && isHere()) addSummaryToStore(kind, entry);
  return data.message;
}

/** Saves the user's changes to a summary. Resolves to false if the user keeps the version from another device. */
export async function editSummary(kind: SummaryKind, chatId: string, summary: ChatSummary, words: Words) {
  const { data } = await api.get<Answer>(`chats/${chatId}/${kind.list}`);
  // If the summary is missing from the list, the opened version stands in for the server's, so the
  // merge finds no foreign changes.
  const now = data[kind.list]?.find(({ _id }) => _id === summary._id) ?? summary;
  // `before` shows who changed what. With "Rain" before, "Rain" on the server and "Flood" in the
  // form, only the player has changed the title, so "Flood" is sent.
  const versions = { before: wordsOf(summary), theirs: wordsOf(now), mine: words };
  const merged = await mergeFormWithServerVersion(versions, {
    nameOf: name => i18n.t(`chatSettings.memory.${name === 'title' ? 'chapterTitle' : 'summary'}`),
  });
  if (!merged) return false;
  await change(kind, chatId, pathOf(kind, chatId, summary), merged);
  return true;
}

/**
 * Missing texts become empty ones, so the merge compares strings only.
 */
const wordsOf = ({ title = '', summary = '' }: ChatSummary): Words => ({ title, summary });

export const toggleSummaryEnabled = (kind: SummaryKind, chatId: string, summary: ChatSummary) =>
  change(kind, chatId, `${pathOf(kind, chatId, summary)}/toggle`);

export async function deleteSummary(kind: SummaryKind, chatId: string, summary: ChatSummary) {
  const isHere = createBranchStillOpenCheck(chatId);
  const gone = await deleteRecordIfExists<Answer>(pathOf(kind, chatId, summary));
  // The filter runs on the list as it is now, not as it was before the request, so entries added
  // meanwhile are kept.
  if (isHere()) kind.keep(kind.held(store.getState().chat).filter(({ _id }) => _id !== summary._id));
  return gone?.message;
}

/** Saves a summary written by the player; retries don't create it twice. Resolves to its number. */
export async function createPlayerWrittenSummary(kind: SummaryKind, chatId: string, words: Words, arcSize: number) {
  const isHere = createBranchStillOpenCheck(chatId);
  const size = kind.name === 'arc' ? { arcSize } : { chapterSize: CHAPTER_SIZE };
  const path = `chats/${chatId}/${kind.list}`;
  // A snapshot from before the request. An older summary with the same title and text is in it, so
  // `isNew` can't mistake that one for the new entry.
  const held = kind.held(store.getState().chat);
  const isNew = (summary: ChatSummary) =>
    summary.summary === words.summary && summary.title === words.title && !held.some(({ _id }) => _id === summary._id);
  const answer = await createRecordOnce<Answer>(
    `${path} ${words.title} ${words.summary}`,
    async () => (await api.post<Answer>(path, { ...words, ...size })).data,
    async () => {
      const { data } = await api.get<Answer>(path);
      const made = data[kind.list]?.find(isNew);
      // Puts the entry it found under `kind.name`, as in the answer to a POST, so the code below
      // needn't know which way it came.
      return made && { ...data, [kind.name]: made };
    },
  );
  const list = answer[kind.list];
  if (list && isHere()) kind.keep(list);
  const entry = answer[kind.name];
  // Resolves to `undefined` if the answer holds no single entry, even though the list may have
  // been stored.
  return entry && kind.numberOf(entry);
}

export async function findFirstMessageOfChapter(
  chatId: string,
  { chapterNumber }: Chapter,
): Promise<MessageJumpTarget> {
  // This address takes the chapter's number, while the edits above use its `_id`.
  const { data } = await api.get<{ messagesPage: number; indexInPage: number }>(
    `chats/${chatId}/chapters/${chapterNumber}/first-message`,
  );
  return { jumpToPage: data.messagesPage, indexInPage: data.indexInPage };
}

export interface SummarySourceMessage {
  /** Position of the summary in the branch, starting at 0. */
  index?: number;
  role: string;
  content?: string;
  type?: string;
  characterName?: string;
}

/**
 * Everything is optional, because a response without a body is turned into an empty object.
 */
export interface SummarySource {
  messages?: SummarySourceMessage[];
  messagesFrom?: number;
  messagesTo?: number;
}

/** Without `chapterId`, this loads the messages that the next chapter will cover. */
export async function loadSummarySource(
  chatId: string,
  chapterId?: string,
  signal?: AbortSignal,
): Promise<SummarySource> {
  const source = `chats/${chatId}/chapters/${chapterId ? `${chapterId}/source` : 'next'}`;
  // A size is sent only for the next chapter, whose extent isn't settled yet; an existing chapter
  // is found by its id.
  const params = chapterId ? undefined : { chapterSize: CHAPTER_SIZE };
  return (await api.get<SummarySource | undefined>(source, { params, signal })).data ?? {};
}
