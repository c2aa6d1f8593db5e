/*
 * Cuts chats and branches down to what a row in a list needs, and finds a user's chats by the
 * names in them. Both row builders start from the helpers of chatInfo, then override the large
 * parts: the latest message becomes a short plain excerpt, and the story keeps a handful of
 * fields. Search works on the branches instead, and gives back chat ids for the caller to filter
 * with.
 */
import { messagePreviewText } from '@/helpers/text/markdownToPlainText';
import type { ChatHistory, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { Storyline } from '@/types/storyline';
import { containsAllWords, joinTextsForSearch } from '../../kit/searchWords';
import type { Store } from '../collections';
import { getLocalizedTexts } from '../feeds/localizedTexts';
import {
  createChatHistoryRecord,
  findLastMessageWithText,
  findLatestMessageAndEnding,
  toChatHistory,
} from './chatInfo';
import { readBranches, selectedChoice } from './records';
import { getPermanentDeletionTime } from './recycleBin';
import type { ReplyGenerator } from './replies';
import type { Branch, StoredChat } from './types';

interface Reader {
  store: Store;
  replies: ReplyGenerator;
  language: string;
}

/**
 * Applied after the conversion, so it counts characters of plain text, not of markup.
 */
const MAX_EXCERPT_CHARACTERS = 300;
/** Only the beginning of a reply is converted to plain text, because that is slow. */
const MAX_READ = 3000;

/**
 * Gives undefined if there is no message or no selected choice. The copy holds just the selected
 * choice, so its choiceIndex must be 0: the third of three choices becomes the first of one.
 */
function excerpt(message: Message | undefined): Message | undefined {
  const choice = message && selectedChoice(message);
  if (!choice) return undefined;
  const { _id, role, createdAt } = message;
  // Of a reply with 10,000 characters, the first 3,000 are converted and at most 300 of the result
  // are kept.
  const content = messagePreviewText(choice.content?.slice(0, MAX_READ)).slice(0, MAX_EXCERPT_CHARACTERS);
  return { _id, role, createdAt, choiceIndex: 0, choices: [{ _id: choice._id, content }] };
}

export function createChatListItem({ store, replies, language }: Reader, chat: StoredChat): ChatInfo {
  const { _id, _storylineId, _chatHistoryId, createdAt, updatedAt } = chat;
  const branch = store.branches.need(_chatHistoryId);
  const { storylineSnapshot, settings } = branch.play;
  // The order matters at the end: latestMessage follows the spread, so the excerpt replaces a full
  // message that the spread may bring.
  return {
    _id,
    _storylineId,
    _chatHistoryId,
    createdAt,
    updatedAt,
    expiresAt: getPermanentDeletionTime(chat),
    history: toChatHistory(branch),
    storylineSnapshot: storylineSnapshot && storyOf(storylineSnapshot, language),
    settings: { honorMode: settings.honorMode },
    ...findLatestMessageAndEnding(store, branch),
    latestMessage: excerpt(findLastMessageWithText(store, branch, replies)),
  };
}

function storyOf(story: Storyline, language: string) {
  const { _id, title, cover, nsfw, honorMode, characterSnapshots } = story;
  const copy = getLocalizedTexts(story, language)?.title;
  // searchFields is left out if there is no localized title, and otherwise holds just the reader's
  // language. One character is enough for the row, with its id and cover.
  return {
    _id,
    title,
    cover,
    nsfw,
    honorMode,
    ...(copy !== undefined && { searchFields: { [language]: { title: copy } } }),
    characterSnapshots: characterSnapshots?.slice(0, 1).map(one => ({ _id: one._id, cover: one.cover })),
  };
}

export function createBranchListItem({ store, replies }: Omit<Reader, 'language'>, branch: Branch): ChatHistory {
  // The default {} lets a record without a chatSnapshot pass through; its story and players are
  // then undefined.
  const { chatSnapshot: { storylineSnapshot, players, ...play } = {}, ...record } = createChatHistoryRecord(
    store,
    branch,
  );
  return {
    ...record,
    latestMessage: excerpt(findLastMessageWithText(store, branch, replies)),
    chatSnapshot: {
      ...play,
      storylineSnapshot: storylineSnapshot && {
        _id: storylineSnapshot._id,
        version: storylineSnapshot.version,
        honorMode: storylineSnapshot.honorMode,
      },
      players: players?.map(({ _userId, characterSnapshot }) => ({
        _userId,
        characterSnapshot: { name: characterSnapshot?.name },
      })),
    },
  };
}

export function listSearchableNamesOfBranch({
  name,
  play: { storylineSnapshot: story, players = [], storyCharacters = [] },
}: Branch) {
  // Titles in each stored language are searched, not just the one the user reads in.
  const titles = Object.values(story?.searchFields ?? {}).map(({ title }) => title as string | undefined);
  const people = [
    ...(story?.characterSnapshots ?? []),
    ...storyCharacters,
    ...players.map(one => one.characterSnapshot),
  ];
  return joinTextsForSearch(name, story?.title, ...titles, ...people.map(one => one?.name));
}

/**
 * The names from a chat's branches are joined into one text, so one word may match in one branch
 * and the next word in another. Deleted branches don't count, but deleted chats aren't checked
 * here; the chat list leaves them out itself.
 */
export async function findChatIdsByWords(store: Store, userId: string, words: readonly string[]): Promise<Set<string>> {
  const names = new Map<string, string>();
  for await (const branch of readBranches(store, { _userId: userId })) {
    if (!branch.deletedAt)
      names.set(branch._chatId, `${names.get(branch._chatId) ?? ''}\n${listSearchableNamesOfBranch(branch)}`);
  }
  return new Set([...names].filter(([, text]) => containsAllWords(text, words)).map(([chatId]) => chatId));
}
