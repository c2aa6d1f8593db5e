/*
 * Checks how older data reaches the current database, first through the import of JSON files and
 * then through the slow migrations. filesOf writes records to a new temporary folder, begin goes
 * through one server start on that folder and closes the store, and the tests open the folder
 * again to see what was kept. The test about hidden data uses a store without a folder and calls
 * the slow migrations itself.
 */
import { randomBytes } from 'node:crypto';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { Row } from '../kit/row';
import { createPromptNoteEncryption } from '../models/artist/promptNotes';
import { getMessagesOfBranch } from './chats/records';
import { openStore } from './collections';
import { importOldRecordFiles, runSlowMigrations } from './dataMigrations';
import { loadSampleRecords } from './seed';
import { toDayNumber } from './statistics/dailyStatistics';
import { createUserNameFields, findUserByName, requireAvailableUserName } from './users/names';
import type { User } from './users/types';

function begin(folder: string) {
  const store = openStore(folder);
  loadSampleRecords(store);
  // The store is closed even if the import throws, because the test with the damaged file starts
  // again on the same folder.
  try {
    importOldRecordFiles(store, folder);
  } finally {
    store.database.close();
  }
}

/**
 * message('1') has the id '1', one choice with the id '1c', and the text '1', so a test can tell
 * messages apart by their id alone.
 */
const message = (_id: string) => ({ _id, role: 'user', choices: [{ _id: `${_id}c`, content: _id }] });
/**
 * Each key becomes a file name. The chat 'lost' refers to a branch that is in no file, and the
 * chats have no updatedAt, so the import has to repair both.
 */
const families = {
  users: [{ _id: 'u', uid: 'uid', username: 'Ada' }],
  chats: [
    { _id: 'c', _userId: 'u', _chatHistoryId: 'b' },
    { _id: 'lost', _userId: 'u', _chatHistoryId: 'gone' },
  ],
  branches: [
    { _id: 'b', _chatId: 'c', _userId: 'u', play: {}, updatedAt: '2026-01-01', messages: [message('1'), message('2')] },
  ],
  tags: [] as object[],
};

function filesOf(records: Record<string, object[]>) {
  const folder = mkdtempSync(join(tmpdir(), 'records-'));
  for (const [name, rows] of Object.entries(records)) {
    writeFileSync(join(folder, `${name}.json`), JSON.stringify(rows));
  }
  return folder;
}

it('imports records from old JSON files only once', () => {
  const folder = filesOf(families);
  begin(folder);
  // After the first start the database version is above 0, so the second start doesn't read the
  // files and this content has no effect.
  writeFileSync(join(folder, 'chats.json'), '[{"_id":"later"}]');
  begin(folder);
  const store = openStore(folder);
  // The file contains only the username. The capitals and the space at the end don't matter
  // because the import adds the normalized name fields.
  expect(findUserByName(store, 'ADA ')?._id).toBe('u');
  // 'lost' was removed because no branch belongs to it, and 'c' took its updatedAt from branch
  // 'b'.
  expect(store.chats.all()).toEqual([expect.objectContaining({ ...families.chats[0], updatedAt: '2026-01-01' })]);
  expect(getMessagesOfBranch(store, { _id: 'b' })).toEqual([message('1'), message('2')]);
  store.database.close();
});

it('migrates older data so that it reveals no hidden covers, photo metadata or secret characters', async () => {
  const store = openStore(null);
  const picture = (_id: string, hidden: boolean) => ({ _id, url: `media://${_id}`, hidden });
  // The hidden picture is the cover, and 'face' is the only visible one that can replace it.
  const media = [picture('secret', true), picture('face', false)];
  const work = { _userId: 'u', cover: picture('secret', true), media, updatedAt: '2026-01-01' } as unknown as Character;
  store.characters.add({ ...work, _id: 'plain' } as Character & Row);
  // Here the hidden picture was selected as the custom cover, so the migration has to keep it.
  store.characters.add({ ...work, _id: 'chosen', _customCoverMediaId: 'secret' } as Character & Row);
  store.storylines.add({ _id: 's', title: 'Tides', characterSnapshots: [work] } as Storyline & Row);
  const ivo = { _id: 'ivo', _userId: 'u', description: 'Quiet.', promptDescription: 'He did it.' };
  store.characters.add({ ...ivo, visibility: 'public', publishedAt: '2026-01-01' } as Character & Row);
  // The story marks 'ivo' as hidden in its published cast, and from this the migration must make
  // the public character secret.
  const secret = { _userId: 'u', visibility: 'public', secretMode: true, publishedCast: { ivo: 'hidden' } } as const;
  store.storylines.add({ ...secret, _id: 't', title: 'The Quiet Man' } as Storyline & Row);
  importOldRecordFiles(store, null);
  // Replaces the current looks value with one that still contains the underscore, so that
  // joinNames has something to update.
  store.users.add({ _id: 'rosa', uid: 'rosa', ...createUserNameFields('Rosa_Lee'), looks: 'rosa_lee' } as User);
  const file = join(mkdtempSync(join(tmpdir(), 'kept-')), 'photo.jpg');
  const typed = Buffer.from('{"texts":["like my sister"]}').toString('base64');
  const photo = sharp({ create: { width: 9, height: 9, channels: 3, background: 'teal' } });
  writeFileSync(
    file,
    await photo
      .jpeg()
      .withExifMerge({ IFD0: { Artist: 'At home', ImageDescription: `veskara:${typed}` } })
      .toBuffer(),
  );
  const notes = createPromptNoteEncryption(randomBytes(32));
  const files = {
    // The first file doesn't exist. Its error must not keep the second one from being cleaned.
    olderThan: async () => ['gone.jpg', 'photo.jpg'],
    // The replacement is a function because a plain string would give a special meaning to "$" in
    // a file name.
    locate: (name: string) => ({ folder: '', name, file: file.replace('photo.jpg', () => name) }),
  };
  await runSlowMigrations(store, files, notes);
  // Read as latin1, each byte becomes one character, so plain text can be searched for in the
  // binary file.
  for (const said of ['At home', typed]) expect(readFileSync(file, 'latin1')).not.toContain(said);
  expect(notes.read((await sharp(readFileSync(file)).metadata()).exif)).toBe('{"texts":["like my sister"]}');
  const [plain, chosen] = ['plain', 'chosen'].map(id => store.characters.need(id));
  // The covers differ as intended, and updatedAt shows that a migration doesn't count as an edit.
  expect([plain, chosen].map(one => [one!.cover?._id, one!.updatedAt])).toEqual([
    ['face', '2026-01-01'],
    ['secret', '2026-01-01'],
  ]);
  expect(store.characters.need('ivo').secretMode).toBe(true);
  expect(() => requireAvailableUserName(store, 'Rosa Lee')).toThrow(/taken/);
  expect(store.storylines.need('s').characterSnapshots![0]!.cover?._id).toBe('face');
  store.database.close();
});

it('names a damaged file in the error, and repeats the import after the file is repaired', () => {
  const folder = filesOf(families);
  const file = join(folder, 'chats.json');
  // The JSON stops in the middle of a key, as if writing the file had been interrupted.
  writeFileSync(file, '[{"_id":"c","_us');
  expect(() => begin(folder)).toThrow(/chats\.json is damaged/);
  expect(readFileSync(file, 'utf8')).toBe('[{"_id":"c","_us');
  writeFileSync(file, JSON.stringify(families.chats));
  begin(folder);
  const store = openStore(folder);
  // The failed attempt left nothing behind, so the repeated import adds the user once.
  expect(store.users.size).toBe(1);
  store.database.close();
});

it('counts activity from before the statistics existed, and only once', () => {
  const at = '2026-03-04T12:00:00Z';
  const told = (_id: string) => ({ ...message(_id), createdAt: at });
  const play = { storylineSnapshot: { _id: 's', _userId: 'u' } };
  // Message '1' is in both branches. Counted by id there are 3 messages, '1', '2' and '3', not 4.
  const folder = filesOf({
    users: [...families.users, { _id: 'v', uid: 'v', username: 'Bo' }],
    storylines: [{ _id: 's', _userId: 'u', title: 'Tides' }],
    chats: [{ _id: 'c', _userId: 'v', _storylineId: 's', _chatHistoryId: 'b2' }],
    branches: [
      { _id: 'b1', _chatId: 'c', _userId: 'v', play, messages: [told('1'), told('2')] },
      { _id: 'b2', _chatId: 'c', _userId: 'v', play, messages: [told('1'), told('3')] },
    ],
    activities: [{ _id: 'a', _userId: 'v', type: 'likes', _storylineId: 's', createdAt: at }],
  });
  // Prepares a database that already contains clicks but hasn't been through a start yet, so its
  // version is still below that of the statistics.
  const old = openStore(folder);
  old.database.define('CREATE TABLE exposures (record TEXT)');
  const seen = { _storylineId: 's', source: 'direct', day: toDayNumber(at), impressions: 0, clicks: 4 };
  old.database.run('INSERT INTO exposures VALUES (?)', JSON.stringify(seen));
  old.database.close();
  // The second start must not count again, otherwise the 3 messages and 4 clicks could be added
  // twice.
  begin(folder);
  begin(folder);
  const store = openStore(folder);
  const counted = { chats: 1, messages: 3, likes: 1, readers: { 0: 1 }, clicks: { direct: 4 } };
  expect(store.tallies.where({ _workId: 's' })).toMatchObject([{ days: { [toDayNumber(at)]: counted } }]);
  expect(store.storylines.need('s').engagement).toMatchObject({ chatCount: 1, messageCount: 3, uniqueUserCount: 1 });
  store.database.close();
});
