/*
 * Builds the works that the simulated sister edition offers to a user, kind by kind, together with
 * the way to bring each one into the store. A shelf turns sample or seed data into offers, and an
 * offer compares its work with the store at the moment it is built. Callers therefore ask
 * findImportableWorks for fresh offers, check isHere and obstacle, and only then call bring.
 * Stories have to come before their chats, because a chat is attached to the imported copy of its
 * story.
 */
import type { SisterItem, SisterItemStatus, SisterKind } from '@/types/sisterImport';
import { newId } from '../../kit/collection';
import { createMediaRef } from '../../kit/mediaRef';
import { table } from '../../kit/table';
import { createSampleId } from '../../world/ids';
import { addMessages } from '../chats/records';
import { addOpeningScenes, findChatWithStoryline, startPlaythrough } from '../chats/startChat';
import type { Store } from '../collections';
import { follow, type LikeTarget, toggleLikeOrSave } from '../feeds/likesAndFollows';
import { canReadWork } from '../feeds/visibility';
import { characters } from '../seed/characters';
import { users } from '../seed/people';
import { isoTimeHoursAgo } from '../seed/sampleValues';
import { storylineId, storylines } from '../seed/storylines';
import { isBlockedEitherWay } from '../users/blocks';
import type { User } from '../users/types';
import {
  type SisterCharacter,
  type SisterStoryline,
  sisterCharacters,
  sisterCharacterToCharacter,
  sisterStorylines,
  sisterStorylineToStoryline,
} from './works';

export interface SisterImportContext {
  store: Store;
  user: User;
}

/** A work on the sister edition that can be imported. */
export interface Offer {
  item: Omit<SisterItem, 'status'>;
  isHere: boolean;
  /**
   * Set while the work cannot come, such as “needsStory” for a chat whose story has not been
   * imported.
   */
  obstacle?: SisterItemStatus;
  /**
   * Doesn't check isHere or obstacle itself, so the caller has to do that first.
   */
  bring: () => void;
}

/** An imported work always has the same id for a user, so it can be imported again only after it was deleted. */
const importedId = ({ user }: SisterImportContext, key: string) => createSampleId('import', `${user._id}/${key}`);

const madeBy = ({ _id, username }: User) => ({
  _userId: _id,
  creatorUsername: username,
  editedAt: new Date().toISOString(),
});

const day = (days: number) => isoTimeHoursAgo(24 * days);

/**
 * Dates and visibility come from the position: story 0 is listed as public and 9 days old, story 1
 * as private and 40 days old (9 + 31). The visibility is for the list only, since the converter
 * makes the stored copy private.
 */
const storyOffer =
  (reader: SisterImportContext) =>
  (work: SisterStoryline, i: number): Offer => {
    const { store, user } = reader;
    const _id = importedId(reader, work.key);
    return {
      item: {
        id: work.key,
        title: work.title,
        cover: createMediaRef(work.picture),
        visibility: i ? 'private' : 'public',
        castCount: work.cast.length,
        updatedAt: day(9 + 31 * i),
      },
      isHere: store.storylines.get(_id) !== undefined,
      bring: () => {
        // The cast comes first, because the story stores the characters themselves as snapshots.
        const characterSnapshots = work.cast.map(person => bringPerson(reader, person));
        store.storylines.add({ ...sisterStorylineToStoryline(work), ...madeBy(user), _id, characterSnapshots });
      },
    };
  };

function bringPerson(reader: SisterImportContext, person: SisterCharacter) {
  const { store, user } = reader;
  const _id = importedId(reader, person.key);
  // A character that is already here is reused with any edits. This happens when a story was
  // deleted but its cast stayed, and the story is imported again.
  return (
    store.characters.get(_id) ?? store.characters.add({ ...sisterCharacterToCharacter(person), ...madeBy(user), _id })
  );
}

const personOffer =
  (reader: SisterImportContext) =>
  (person: SisterCharacter, i: number): Offer => ({
    item: {
      id: person.key,
      title: person.name,
      cover: createMediaRef(person.picture),
      category: 'character',
      visibility: i ? 'private' : 'public',
      updatedAt: day(20 + 12 * i),
    },
    isHere: reader.store.characters.get(importedId(reader, person.key)) !== undefined,
    bring: () => void bringPerson(reader, person),
  });

/** Messages of the player and replies in turn. */
const sampleChats: Record<string, string[]> = table({
  'midnight-bakery': [
    'I tie the apron and count the rolls.',
    'Forty. You count again, to be sure: thirty-nine. Something behind you is chewing, very politely.\n\n“That’ll be the river,” says Pip. “Retired. Put it on the *list*.”',
    'I write “1 roll, river” on the list.',
    'The pen has hardly left the paper when the tap in the corner runs, once, by itself. It sounds like thanks.',
  ],
  'one-light-on': [
    'I leave the light off and go to the window.',
    'The sheet says your name. Under it, smaller: *Don’t wave.* The snow between you has stopped falling. It hangs there, as if it were waiting for your answer too.',
  ],
});

/**
 * The branch with the fixed id decides isHere, not the chat, since the user may already have a
 * chat with this story.
 */
const chatOffer =
  (reader: SisterImportContext) =>
  ({ key, title, picture }: SisterStoryline): Offer => {
    const { store, user } = reader;
    const story = importedId(reader, key);
    const branchId = importedId(reader, `chat/${key}`);
    // The shelf passes only stories whose key is in sampleChats, so there are turns here. Four
    // turns give a messageCount of 5, with the opening message included.
    const turns = sampleChats[key]!;
    return {
      item: {
        id: `chat-${key}`,
        title,
        cover: createMediaRef(picture),
        ownStory: true,
        messageCount: turns.length + 1,
        latestMessageCreatedAt: day(5),
      },
      isHere: store.branches.get(branchId) !== undefined,
      obstacle: store.storylines.get(story) ? undefined : 'needsStory',
      bring: () => {
        // If the user already plays this story here, that playthrough stays open.
        const open = findChatWithStoryline(store, user, story)?._chatHistoryId;
        const { chat } = startPlaythrough(store, user, story);
        // The new branch is stored again under branchId; otherwise isHere would stay false and the
        // chat could be imported twice. The old id is still needed in the last step.
        const { _id, ...begun } = store.branches.need(chat._chatHistoryId);
        store.branches.remove(_id);
        const branch = store.branches.add({ ...begun, _id: branchId });
        // The opening goes in before the sample turns, so that the chat begins with it.
        addOpeningScenes(store, branch, user, { personaName: user.username });
        const createdAt = new Date().toISOString();
        const messages = turns.map((content, i) => ({
          _id: newId(),
          _chatId: chat._id,
          role: i % 2 ? ('assistant' as const) : ('user' as const),
          type: 'normal' as const,
          choiceIndex: 0,
          createdAt,
          choices: [{ _id: newId(), content, finishReason: 'stop', createdAt }],
        }));
        addMessages(store, branch, messages);
        // The chat must not point at the branch removed above. If there was no open branch, or it
        // was that very one, the imported branch opens; otherwise the earlier one stays open.
        store.chats.change(chat._id, { _chatHistoryId: open && open !== _id ? open : branchId });
      },
    };
  };

/**
 * Only shown in the list: the obstacle is fixed, so canCome rejects it and the empty bring is not
 * reached.
 */
const archivedChat = (): Offer => ({
  item: {
    id: 'chat-archived',
    title: 'The Tin Parliament',
    cover: createMediaRef('scenes/old-iron.webp'),
    messageCount: 212,
    chapterCount: 9,
    latestMessageCreatedAt: day(400),
  },
  isHere: false,
  obstacle: 'archived',
  bring() {},
});

/**
 * A block in either direction has the same result as a missing user. The check is repeated when
 * the job runs, so a block made in the meantime still counts.
 */
const followOffer =
  ({ store, user }: SisterImportContext) =>
  ({ _id, username, cover, followerCount }: User): Offer => ({
    item: { id: _id, title: username, cover: cover?.url, followerCount },
    isHere: store.follows.count({ _userId: user._id, _targetUserId: _id }) > 0,
    obstacle: store.users.get(_id) && !isBlockedEitherWay(store, user._id, _id) ? undefined : 'noProfile',
    bring: () => void follow(store, user._id, _id),
  });

const strangerOffer = (): Offer => ({
  item: { id: 'paperlanterns', title: 'paperlanterns', followerCount: 1204 },
  isHere: false,
  obstacle: 'noProfile',
  bring() {},
});

interface Marked {
  id: string;
  title?: string;
  cover?: string;
  category: 'story' | 'character';
  about: LikeTarget;
}

const marked: Marked[] = [
  ...storylines.map(({ _id, title, cover }) => ({
    id: _id,
    title,
    cover: cover?.thumbnailUrl,
    category: 'story' as const,
    about: { _storylineId: _id },
  })),
  ...characters.slice(0, 6).map(({ _id, name, cover }) => ({
    id: _id,
    title: name,
    cover: cover?.url,
    category: 'character' as const,
    about: { _characterId: _id },
  })),
];

const markOffer =
  ({ store, user }: SisterImportContext, type: 'likes' | 'collects') =>
  ({ about, ...item }: Marked, i: number): Offer => {
    // Looked up in the store, not in the seed, so a work deleted since then gives “needsTarget”.
    const subject = item.category === 'story' ? store.storylines.get(item.id) : store.characters.get(item.id);
    // Likes and saves both need a work that the user can read, but a block between user and owner
    // holds back likes only.
    const isOffered =
      subject &&
      canReadWork(user, subject) &&
      !(type === 'likes' && isBlockedEitherWay(store, user._id, subject._userId ?? ''));
    return {
      item: { ...item, createdAt: day(3 + 2 * i) },
      isHere: store.activities.count({ _userId: user._id, type, ...about }) > 0,
      obstacle: isOffered ? undefined : 'needsTarget',
      // This is a toggle, so it relies on canCome having ruled out marks that are already set.
      bring: () => void toggleLikeOrSave(store, user._id, type, about),
    };
  };

const lostStory = (): Offer => ({
  item: { id: storylineId('the-salt-clock'), title: 'The Salt Clock', category: 'story', createdAt: day(90) },
  isHere: false,
  obstacle: 'needsTarget',
  bring() {},
});

const writers = users.filter(({ bio }) => bio).slice(0, 4);
/**
 * Counts from the end of marked, where the characters stand. With 20 stories and 6 characters it
 * takes positions 17 to 22 of 26: the last three stories and the first three characters.
 */
const lastSix = marked.slice(-9, -3);
/**
 * Compares the objects themselves, which works because slice keeps the same ones. Likes and saves
 * thus share no entry.
 */
const isLiked = (one: Marked) => !lastSix.includes(one);

/** Simulates the sister edition, on which all users have the same works. */
const shelves: Record<SisterKind, (reader: SisterImportContext) => Offer[]> = {
  stories: reader => sisterStorylines.map(storyOffer(reader)),
  characters: reader => sisterCharacters.map(personOffer(reader)),
  chats: reader => [...sisterStorylines.filter(({ key }) => key in sampleChats).map(chatOffer(reader)), archivedChat()],
  follows: reader => [...writers.map(followOffer(reader)), strangerOffer()],
  likes: reader => [...marked.filter(isLiked).slice(0, 26).map(markOffer(reader, 'likes')), lostStory()],
  saves: reader => lastSix.map(markOffer(reader, 'collects')),
};

/**
 * The routes accept and count the kinds listed here, so a new shelf reaches them through its key.
 */
export const IMPORTABLE_WORK_KINDS = Object.keys(shelves) as SisterKind[];
export const findImportableWorks = (kind: SisterKind, reader: SisterImportContext) => shelves[kind](reader);
