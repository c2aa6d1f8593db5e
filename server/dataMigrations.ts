/*
 * Brings the data of older servers up to date, guided by the version number in the database.
 * importOldRecordFiles does the quick part synchronously: it takes over the JSON files, then
 * creates the statistics, name keys and provider links. runSlowMigrations does the rest with
 * pauses, so other tasks can run in between. A step starts only in its range of versions and
 * writes its own number when it is finished, so the order of the steps and the ascending numbers
 * belong together.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Character } from '@/types/character';
import type { Message } from '@/types/message';
import type { Storyline } from '@/types/storyline';
import { runEachWithPauses } from '../kit/background';
import type { Row } from '../kit/row';
import { yieldToOtherTasks } from '../kit/yieldToOtherTasks';
import type { PromptNoteEncryption } from '../models/artist/promptNotes';
import { toStoredMessage } from './chats/records';
import { removeReaderData } from './chats/startChat';
import type { Branch, StoredChat } from './chats/types';
import type { Store } from './collections';
import { linkProviderToAccount } from './identity/account';
import type { MediaFileStorage } from './media/files';
import { cleanStoredMetadata } from './media/uploadLimits';
import { createStatisticsFromRecords } from './statistics/statisticsMigration';
import { createUserNameFields } from './users/names';
import type { User } from './users/types';
import { replaceHiddenCover } from './writing/media';
import { makePublishedCastSecret } from './writing/secretCharacters';

/**
 * A row with removed stands for a record that was deleted. It carries the id to delete rather than
 * data to add.
 */
type Old = Row & { removed?: boolean };

/**
 * Migration: older servers stored each type of records in a separate file. All records are imported into the database
 * in one transaction; the files stay unchanged.
 */
export function importOldRecordFiles(store: Store, folder: string | null) {
  // Only a database that was never imported has version 0. Without a folder nothing is read, but
  // the version still becomes 1.
  if (store.database.version === 0) takeFiles(store, folder);
  if (store.database.version < STATISTICS_VERSION) {
    // The statistics and the version are saved together. If they were separate, a stop in between
    // would lead to counting everything again.
    store.together(() => {
      createStatisticsFromRecords(store);
      store.database.version = STATISTICS_VERSION;
    });
  }
  if (store.database.version < NAMES_BY_LOOKS) updateNormalizedUserNames(store);
  if (store.database.version < PROVIDER_INDEX_VERSION) findByProviders(store);
  // This last part doesn't set a version. Until mendCovers writes COVERED, it runs at each start,
  // but finds only users that still have no looks value.
  if (store.database.version >= COVERED) return;
  store.together(() => {
    for (const { _id, username } of store.users.where({ looks: undefined }))
      store.users.change(_id, { looks: createUserNameFields(username).looks });
  });
}

/**
 * These numbers are stored in existing databases, so their values and order must stay. A new
 * migration needs a higher number than the ones before it.
 */
const STATISTICS_VERSION = 4;
/** Increase this version when characters are added to the list of similar characters in user names. */
const NAMES_BY_LOOKS = 5;
const PROVIDER_INDEX_VERSION = 6;

const SHARED_STORY_COPIES_VERSION = 7;

/**
 * Data version in which all users can be found by their name, and cards no longer show images that are revealed during
 * play.
 */
const COVERED = 8;

/**
 * Databases with a version from 8 to 10 go through hideCasts and then continue with 11.
 */
const SECRET_CHARACTERS_VERSION = 11;

const CLEANED_METADATA_VERSION = 12;

const IGNORED_PUNCTUATION_VERSION = 14;

export async function runSlowMigrations(
  store: Store,
  files: Pick<MediaFileStorage, 'olderThan' | 'locate'>,
  notes: PromptNoteEncryption,
) {
  // Each step relies on the version that the step before it wrote. From version 6, for example,
  // the steps lead to 7, 8, 11, 12 and 14.
  const steps = [
    removeReaderDataFromStoryCopies,
    mendCovers,
    hideCasts,
    () => forgetTyped(store, files, notes),
    joinNames,
  ];
  // If the server stops during a migration, it continues at the next start.
  for (const step of steps) if (store.database.isOpen) await step(store);
}

async function joinNames({ users, database }: Store) {
  // Starts at version 12 or 13. An older version means that an earlier step didn't finish, and
  // this one has to wait for it.
  if (database.version < CLEANED_METADATA_VERSION || database.version >= IGNORED_PUNCTUATION_VERSION) return;
  await runEachWithPauses(
    users.ids({}),
    () => database.isOpen,
    id => {
      // A user may have been deleted during a pause, in which case get returns nothing and the
      // empty object makes the check below return.
      const { username, looks, updatedAt } = users.get(id) ?? {};
      if (!username || looks === undefined || looks === createUserNameFields(username).looks) return;
      // Passes the old updatedAt along, so that the user doesn't appear to be recently changed.
      users.change(id, { looks: createUserNameFields(username).looks, updatedAt });
    },
  );
  // If the database was closed meanwhile, some users may have been skipped. The version then stays
  // as it is, and the next start repeats the step.
  if (database.isOpen) database.version = IGNORED_PUNCTUATION_VERSION;
}

async function hideCasts(store: Store) {
  const { overview, storylines, database } = store;
  if (database.version < COVERED || database.version >= SECRET_CHARACTERS_VERSION) return;
  const secret = overview.storylines().filter(one => one.isOpen && one.secretMode);
  await runEachWithPauses(
    secret.map(({ _id }) => _id),
    () => database.isOpen,
    id => {
      // The ids were collected before the pauses, so the story is read again and skipped if it no
      // longer exists.
      const story = storylines.get(id);
      if (story) store.together(() => makePublishedCastSecret(store, story));
    },
  );
  if (database.isOpen) database.version = SECRET_CHARACTERS_VERSION;
}

async function forgetTyped(
  { database }: Store,
  files: Pick<MediaFileStorage, 'olderThan' | 'locate'>,
  notes: PromptNoteEncryption,
) {
  if (database.version !== SECRET_CHARACTERS_VERSION) return;
  for (const path of await files.olderThan(0)) {
    // Returns without setting the version, so the next start goes through all files again.
    if (!database.isOpen) return;
    // Skips unreadable and deleted files.
    await cleanStoredMetadata(files.locate(path)!.file, notes).catch(() => {});
    await yieldToOtherTasks();
  }
  if (database.isOpen) database.version = CLEANED_METADATA_VERSION;
}

async function mendCovers({ storylines, characters, database }: Store) {
  if (database.version !== SHARED_STORY_COPIES_VERSION) return;
  const isOpen = () => database.isOpen;
  // Characters that need no other cover are kept as they are, so the list keeps its length and
  // order.
  const shown = (people?: Character[]) => people?.map(one => replaceHiddenCover(one) ?? one);
  await runEachWithPauses(storylines.ids({}), isOpen, id => {
    const story = storylines.get(id);
    if (!story) return;
    const { characterSnapshots, personaSnapshots, updatedAt } = story;
    const cast = [...(characterSnapshots ?? []), ...(personaSnapshots ?? [])];
    const mended = replaceHiddenCover(story);
    // Avoids writing stories in which neither the story itself nor a character or persona copy has
    // a cover to replace.
    if (!mended && !cast.some(replaceHiddenCover)) return;
    storylines.change(id, {
      updatedAt,
      ...(mended && { cover: mended.cover }),
      ...(characterSnapshots && { characterSnapshots: shown(characterSnapshots) }),
      ...(personaSnapshots && { personaSnapshots: shown(personaSnapshots) }),
    });
  });
  await runEachWithPauses(characters.ids({}), isOpen, id => {
    const one = characters.get(id);
    const mended = one && replaceHiddenCover(one);
    if (mended) characters.change(id, { updatedAt: one.updatedAt, cover: mended.cover });
  });
  if (isOpen()) database.version = COVERED;
}

export async function removeReaderDataFromStoryCopies({ branches, database }: Store) {
  if (database.version >= SHARED_STORY_COPIES_VERSION) return;
  const isOpen = () => database.isOpen;
  await runEachWithPauses(branches.ids({}), isOpen, id => {
    const { play, updatedAt } = branches.need(id);
    const story: (Storyline & Partial<Row>) | undefined = play.storylineSnapshot;
    // Story copies without updatedAt are left unchanged.
    if (!story?.updatedAt) return;
    branches.change(id, { updatedAt, play: { ...play, storylineSnapshot: removeReaderData(story) } });
  });
  if (isOpen()) database.version = SHARED_STORY_COPIES_VERSION;
}

function findByProviders(store: Store) {
  store.together(() => {
    for (const { _id, providers } of store.accounts.each())
      for (const one of providers) linkProviderToAccount(store, _id, one);
    store.database.version = PROVIDER_INDEX_VERSION;
  });
}

/** If two users would get the same normalized name, the first keeps it. */
function updateNormalizedUserNames(store: Store) {
  store.together(() => {
    for (const { _id, username, nameKey } of store.users.each()) {
      const now = createUserNameFields(username).nameKey;
      // Suppose two users now get the key "x". The first one changes to it, the lookup then finds
      // that user, and the second keeps the old key.
      if (now !== nameKey && !store.users.one({ nameKey: now })) store.users.change(_id, { nameKey: now });
    }
    store.database.version = NAMES_BY_LOOKS;
  });
}

function takeFiles(store: Store, folder: string | null) {
  store.together(() => {
    for (const records of folder ? store.everything : []) {
      for (const row of readFamily(join(folder!, `${records.name}.json`))) {
        // Deletes what the store may already contain under this id, such as a sample record loaded
        // before the import.
        if (row.removed) records.remove(row._id);
        else if (records.name === 'branches') takeBranch(store, row as Branch & { messages?: Message[] });
        else if (records.name === 'users')
          store.users.add({ ...(row as User), ...createUserNameFields((row as User).username) });
        else records.add(row);
      }
    }
    // Runs after all files are read, because the branches that a chat needs may come later than
    // the chat.
    for (const chat of store.chats.all()) mendChat(store, chat);
    // Part of the same transaction as the records. If a file is damaged, the version stays 0 and
    // the next start tries the import again.
    store.database.version = 1;
  });
}

function readFamily(file: string): Old[] {
  // An older server may not have had this type of record, so a missing file counts as empty.
  if (!existsSync(file)) return [];
  try {
    const rows = JSON.parse(readFileSync(file, 'utf8'));
    // Valid JSON that isn't a list falls through to the same error as JSON that can't be parsed.
    if (Array.isArray(rows)) return rows;
  } catch {}
  throw new Error(
    `${file} is damaged. Nothing was changed. Restore it from a backup, or move it away to start without it.`,
  );
}

/**
 * Old branches contained their messages. They are taken out here and stored as records of their
 * own, and a branch without messages gets an empty list.
 */
function takeBranch(store: Store, { messages = [], ...branch }: Branch & { messages?: Message[] }) {
  store.branches.add(branch);
  for (const message of messages) store.messages.add(toStoredMessage(branch, message));
}

/** The files were written one after another, so a chat may refer to a branch that was never saved. */
function mendChat(store: Store, chat: StoredChat) {
  // Prefers the branch that the chat refers to, then the newest branch of the chat. A chat without
  // any branch has nothing to show and is removed.
  const branch =
    store.branches.get(chat._chatHistoryId) ?? store.branches.where({ _chatId: chat._id }, { newest: true })[0];
  if (branch) store.chats.change(chat._id, { _chatHistoryId: branch._id, updatedAt: branch.updatedAt });
  else store.chats.remove(chat._id);
}
