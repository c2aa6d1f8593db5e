/*
 * Builds the descriptions of a chat and its branches that go out to the player. `chatInfo` loads
 * the chat's current branch, sends its playthrough through `getPlaythroughWithNewCharacters`,
 * which applies secret mode and adds author names, and then adds counts, models and the update
 * status. `createChatHistoryRecord` makes a smaller record of a single branch. Both take the
 * latest message and the ending from `findLatestMessageAndEnding`.
 */
import { getEndingFromMessage } from '@/helpers/story/storyEnding';
import type { Character } from '@/types/character';
import type { ChatHistory, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { StorylineSnapshot } from '@/types/storyline';
import type { StoryCharacter } from '../../src/types/snapshots';
import type { Store } from '../collections';
import { addAuthorNamesToStoryAndCast, createAuthorNameAdder, findAuthorName } from '../feeds/authorNames';
import { getLocalizedTexts } from '../feeds/localizedTexts';
import { applyCurrentSecretModeOfCharacter, applySecretModeOfStoryAndCast } from '../feeds/secrets';
import { canReadWork } from '../feeds/visibility';
import { refreshPlaylistsInStory } from '../music/library';
import { findUsableVoice } from '../speech/usableVoice';
import { listCurrentAddedCharacters } from './addedCharacters';
import {
  BRANCH_STATE_QUERY_PARAMS,
  countMessages,
  findLastMessage,
  getMessagesOfBranch,
  selectedChoice,
} from './records';
import { getPermanentDeletionTime } from './recycleBin';
import type { ReplyGenerator } from './replies';
import type { Branch, StoredChat } from './types';

/**
 * Secret mode is applied from the viewpoint of the branch's owner. The stored playthrough isn't
 * changed; the result is a new object with the same fields plus the characters who joined during
 * play.
 */
export function getPlaythroughWithNewCharacters(store: Store, branch: Branch) {
  const { play, _userId } = branch;
  const reader = { _id: _userId };
  const sign = createAuthorNameAdder(store);
  const now = <One extends Partial<Character>>(one: One) => sign(applyCurrentSecretModeOfCharacter(store, one, reader));
  const newcomers = listCurrentAddedCharacters(store, branch).map(now);
  // Newcomers are split in two: cast members are appended to the story snapshot, and the others
  // become `storyCharacters`. There `active: true` stands before the spread, so a newcomer's own
  // `active: false` wins.
  const joined = newcomers.filter(({ isCast }) => isCast);
  return {
    ...play,
    ...(play.players && {
      players: play.players.map(player => ({
        ...player,
        ...(player.character && { character: now(player.character) }),
        ...(player.characterSnapshot && { characterSnapshot: now(player.characterSnapshot) }),
      })),
    }),
    storylineSnapshot:
      play.storylineSnapshot &&
      withCast(
        addAuthorNamesToStoryAndCast(
          store,
          refreshPlaylistsInStory(store, applySecretModeOfStoryAndCast(store, play.storylineSnapshot, reader)),
        ),
        joined,
      ),
    storyCharacters: newcomers.filter(({ isCast }) => !isCast).map(one => ({ active: true, ...one })),
  };
}

export interface ChatRequestContext {
  store: Store;
  language: string;
}

/** The chat shows the same title as the story's page. */
function withOwnTitle(story: StorylineSnapshot, language: string): StorylineSnapshot {
  // Only the title is put into `localeSnapshot`, not the other localized texts. If the language
  // has no title, the story is returned as it is.
  const title = getLocalizedTexts(story, language)?.title;
  return title === undefined ? story : { ...story, localeSnapshot: { data: { title } } };
}

/**
 * The live story may be gone or unreadable for the player. Then `storyline` is undefined, and the
 * chat is described from its own snapshot.
 */
export function chatInfo({ store, language }: ChatRequestContext, chat: StoredChat): ChatInfo {
  const { _id, _storylineId, _chatHistoryId, createdAt, updatedAt } = chat;
  const branch = store.branches.need(_chatHistoryId);
  const { play, chapters } = branch;
  const live = store.storylines.get(_storylineId);
  // If the author has made the story private since then, the player can't update to a newer version.
  const storyline = live && canReadWork({ _id: branch._userId }, live) ? live : undefined;
  // Live version 5 against snapshot version 4 is outdated. Without a readable story the left side
  // is 0, so 0 > 4 is false and no update is offered. A revision preview is compared for
  // inequality instead, so it's also outdated when its revision no longer exists.
  const isOutdated =
    (storyline?.version ?? 0) > (play.storylineSnapshot?.version ?? 0) ||
    (play.isRevisionPreview === true && storyline?.revision?.revisionVersion !== play.revisionPreviewVersion);
  // The snapshot is taken out because its title still has to be localized. `now` is spread first
  // in the answer, so the fields listed after it win over playthrough fields of the same name.
  const { storylineSnapshot, ...now } = getPlaythroughWithNewCharacters(store, branch);
  return {
    ...now,
    storylineSnapshot: storylineSnapshot && withOwnTitle(storylineSnapshot, language),
    _id,
    _storylineId,
    storyline: storyline && {
      _id: storyline._id,
      _userId: storyline._userId,
      creatorUsername: findAuthorName(store, storyline),
      version: storyline.version,
      dmConfigSnapshot: storyline.dmConfigSnapshot,
      characterSnapshots: storyline.characterSnapshots?.map(({ _id }) => versionOf(store, _id)),
      personaSnapshots: storyline.personaSnapshots?.map(({ _id, version }) => ({ _id, version })),
    },
    storylineName: play.storylineSnapshot?.title,
    _chatHistoryId,
    expects: [...BRANCH_STATE_QUERY_PARAMS],
    history: toChatHistory(branch),
    messageCount: countMessages(store, branch),
    chapterCount: chapters.length,
    ...findLatestMessageAndEnding(store, branch),
    llm: store.llms.get(play._llmId),
    dmLlm: store.llms.get(play.settings._dmLlmId),
    narratorVoice: findUsableVoice(store, branch._userId, play._narratorTTSVoiceId),
    updateStatus: isOutdated ? 'outdated' : undefined,
    createdAt,
    updatedAt,
    expiresAt: getPermanentDeletionTime(chat),
  };
}

/** Reads only the version numbers, because characters can be large. */
const versionOf = (store: Store, _id: string) => ({ _id, version: store.overview.glance('characters', _id)?.version });

/**
 * Snapshots and ids are extended together so that the two lists keep matching. If nobody has
 * joined, the same object is returned and missing lists stay missing.
 */
const withCast = (storyline: StorylineSnapshot, joined: StoryCharacter[]): StorylineSnapshot =>
  joined.length
    ? {
        ...storyline,
        characterSnapshots: [...(storyline.characterSnapshots ?? []), ...joined],
        _characterIds: [...(storyline._characterIds ?? []), ...joined.map(({ _id }) => _id)],
      }
    : storyline;

/**
 * Picks the fields by name, so the playthrough and other internal data of the branch stay out of
 * the answer.
 */
export const toChatHistory = ({
  _id,
  name,
  archiveStatus,
  visualNovelVisibility,
  createdAt,
}: Branch): Partial<ChatHistory> => ({
  _id,
  name,
  archiveStatus,
  visualNovelVisibility,
  createdAt,
});

/**
 * Reads the playthrough directly from the branch, so characters who joined during play aren't
 * added to this snapshot.
 */
export function createChatHistoryRecord(store: Store, branch: Branch): ChatHistory {
  // The default turns a missing narrator voice into an explicit null in the record.
  const { storylineSnapshot, settings, players, _llmId, _narratorTTSVoiceId = null } = branch.play;
  return {
    ...toChatHistory(branch),
    ...findLatestMessageAndEnding(store, branch),
    _id: branch._id,
    expiresAt: getPermanentDeletionTime(branch),
    chatSnapshot: {
      messageCount: countMessages(store, branch),
      storylineSnapshot,
      settings,
      players,
      _llmId,
      _narratorTTSVoiceId,
    },
  };
}

/**
 * For a branch without messages, `latestMessage` is undefined and the branch's own creation time
 * fills `latestMessageCreatedAt`.
 */
export function findLatestMessageAndEnding(store: Store, branch: Branch) {
  const [latestMessage] = getMessagesOfBranch(store, branch, { newest: true, limit: 1 });
  return {
    latestMessage,
    latestMessageCreatedAt: latestMessage?.createdAt ?? branch.createdAt,
    ending: getEndingFromMessage(latestMessage) ?? undefined,
  };
}

export function findLastMessageWithText(
  store: Store,
  branch: Pick<Branch, '_id'>,
  { newest }: ReplyGenerator,
): Message | undefined {
  // `newest` is applied to the choices before the search tests for text. So a message is judged by
  // what the generator returns for its choice, and the caller gets that same version rather than
  // the stored one.
  const told = (message: Message) => ({ ...message, choices: message.choices.map(newest) });
  const last = findLastMessage(store, branch, message => Boolean(selectedChoice(told(message))?.content));
  return last && told(last);
}
