/*
 * Checks how records are stored, found, rolled back and summarised, by working on a real
 * `Database`. Records come from two sources, which have to behave alike: the world, handed to
 * `begin` at each opening, and those that are added later. Tests of a restart open the same folder
 * again after closing it; the others pass null for the folder. Where it matters how little is
 * read, spies on `JSON.parse` or `database.all` count it, because the right result alone wouldn't
 * show that.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Collection } from './collection';
import { Database } from './database';
import { runAsClient } from './requestContext';
import type { Row } from './row';
import { RecordSummaryIndex } from './summaryIndex';

interface Note extends Row {
  text: string;
  _userId?: string;
  isPinned?: boolean;
  place?: { page: number };
}

const newFolder = () => mkdtempSync(join(tmpdir(), 'collection-'));
/**
 * The order of the two indexed fields matters: a test below expects `_userId` to win over
 * `place.page`.
 */
const open = (folder: string | null = null, world: Note[] = []) => {
  const database = new Database(folder);
  const notes = new Collection<Note>(database, 'notes', 'This note', ['_userId', 'place.page']);
  notes.begin(world);
  return { database, notes };
};
const texts = (rows: Note[]) => rows.map(({ text }) => text).join(' ');

it('restores all records after a restart, in their original order', () => {
  const folder = newFolder();
  const { database, notes } = open(folder);
  const kept = notes.add({ text: 'one' });
  notes.add({ text: 'two' });
  // Added and removed at once, so the restart has to restore a removal and a change, too, not only
  // additions.
  notes.remove(notes.add({ text: 'three' })._id);
  notes.change(kept._id, { text: 'one again' });
  // The first database is still open here, so its folder must be refused to a second one until
  // `close`.
  expect(() => open(folder)).toThrow(/Another server is using .+ Stop that server/);
  database.close();
  expect(texts(open(folder).notes.all())).toBe('one again two');
});

it('returns the stored version of a long record, also after a rolled-back change', () => {
  const { database, notes } = open();
  const long = (text: string) => text.repeat(60_000);
  const { _id } = notes.add({ text: long('a') });
  const failing = () =>
    database.together(() => {
      notes.change(_id, { text: long('b') });
      // Within the transaction its own change can already be read; only the error takes it back.
      expect(notes.need(_id).text).toBe(long('b'));
      throw new Error('no');
    });
  expect(failing).toThrow('no');
  expect(notes.need(_id).text).toBe(long('a'));
  // Writing to a record that was read changes the caller's copy only, and the next read gives the
  // stored text again.
  notes.need(_id).text = 'mine';
  expect(notes.need(_id).text).toBe(long('a'));
  notes.remove(_id);
  expect(notes.get(_id)).toBeUndefined();
});

it('finds the few records that contain a rare text without reading the others', async () => {
  const database = new Database(null);
  const notes = new Collection<Note>(database, 'notes', 'This note', ['_userId'], undefined, '"place":{');
  // In JSON the quotes inside a text are escaped, as in `\"place\":{`, so these 50 notes don't
  // contain the letters that are looked for. Only a real `place` field does.
  for (let i = 0; i < 50; i++) notes.add({ _userId: i % 2 ? 'ada' : 'bo', text: '"place":{' });
  const placed = notes.add({ _userId: 'ada', text: 'here', place: { page: 1 } });
  notes.add({ _userId: 'bo', text: 'there', place: { page: 1 } });
  const read = jest.spyOn(database, 'all');
  const found: Note[] = [];
  for await (const one of notes.gently({ _userId: 'ada' }, { holding: '"place":{' })) found.push(one);
  expect(found).toEqual([placed]);
  // Counts the rows of all queries together: neither Bo's placed note nor Ada's other notes may be
  // fetched first and sorted out afterwards.
  expect(read.mock.results.flatMap(({ value }) => value)).toHaveLength(1);
});

it('stores a part that several records share only once, until no record uses it', async () => {
  interface Game extends Row {
    play: { story: { title: string; isLong?: boolean }; level?: number };
  }
  const database = new Database(null);
  const games = new Collection<Game>(database, 'games', 'This game', [], ['play', 'story']);
  // Looks into the table of shared parts itself, because records that are read through `games`
  // have their story put back in.
  const keptParts = () => database.all('SELECT record FROM "games apart" ORDER BY record').map(([record]) => record);
  const [one, two] = [1, 2].map(level => games.add({ play: { story: { title: 'The Mill' }, level } })) as [Game, Game];
  expect(keptParts()).toEqual(['{"title":"The Mill"}']);

  const read = games.need(one._id);
  expect(read).toEqual(one);
  // A shared story is read-only for whoever reads it, so the assignment throws. A change has to go
  // through `change` with copies of each level, as in the next step, and then leaves the other
  // game's story as it was.
  expect(() => Object.assign(read.play.story, { title: 'Mine' })).toThrow(TypeError);
  games.change(one._id, ({ play }) => ({ play: { ...play, story: { ...play.story, isLong: true } } }));
  expect(games.all().map(({ play }) => play.story)).toEqual([
    { title: 'The Mill', isLong: true },
    { title: 'The Mill' },
  ]);

  const held = games.need(two._id);
  games.remove(two._id);
  // After the change above, `two` was the last game with the plain story. Adding what was read
  // before its removal must bring back both the story and the same `_id`.
  expect(games.get(games.add(held)._id)).toEqual(two);
  games.remove(two._id);
  await games.tidy();
  // The plain story has lost its last game and is gone after `tidy`; the long one still belongs to
  // the first game.
  expect(keptParts()).toEqual(['{"title":"The Mill","isLong":true}']);
});

it('reads only the requested number of a user’s records', () => {
  const { notes } = open(null, [{ _id: 'w', text: 'world', _userId: 'ada' }]);
  for (const text of ['one', 'two', 'three', 'four']) notes.add({ text, _userId: 'ada' });
  const read = jest.spyOn(JSON, 'parse');
  expect(notes.count({ _userId: 'ada' })).toBe(5);
  expect(texts(notes.where({ _userId: 'ada' }, { newest: true, limit: 1 }))).toBe('four');
  // One parse covers both calls: counting five notes and picking the newest may not parse the
  // other four.
  expect(read).toHaveBeenCalledTimes(1);
  // `JSON` is global, so a spy left in place would go on counting in later tests.
  read.mockRestore();
});

it('uses the first of its indexes for a query that matches several', () => {
  const { database, notes } = open();
  const all = jest.spyOn(database, 'all');
  // Names `place.page` first on purpose of the check: the order in which the collection lists its
  // indexes decides, not that of the query.
  notes.one({ 'place.page': 1, _userId: 'ada' });
  // Takes the statement that was really sent and lets SQLite explain which index it would use for
  // it.
  const [sql, ...values] = all.mock.calls.at(-1)!;
  expect(JSON.stringify(database.all(`EXPLAIN QUERY PLAN ${sql}`, ...values))).toContain('notes by _userId');
});

it('stores only users’ changes to the records that come with the server', () => {
  const folder = newFolder();
  const world = (text: string) => ['a', 'b', 'c'].map(_id => ({ _id, text: _id + text }));
  const { database, notes } = open(folder, world(' old'));
  notes.add({ text: 'own' });
  notes.change('a', { text: 'a mine' });
  notes.remove('b');
  expect(notes.get('b')).toBeUndefined();
  database.close();
  const again = open(folder, world(' new')).notes;
  // `a` keeps the user's change, `b` stays removed, and `c`, which nobody touched, follows the new
  // world.
  expect(texts(again.all())).toBe('a mine c new own');
  expect([again.size, again.count({ text: 'a mine' })]).toEqual([3, 1]);
});

it('finds records that come with the server by their current values, also after a rolled-back change', () => {
  const { database, notes } = open(null, [
    { _id: 'a', text: 'a', _userId: 'ada' },
    { _id: 'b', text: 'b', _userId: 'bo' },
    { _id: 'c', text: 'c', _userId: 'ada' },
  ]);
  const of = (_userId: string) => texts(notes.where({ _userId }));
  expect([of('ada'), of('bo')]).toEqual(['a c', 'b']);
  notes.change('a', { _userId: 'bo' });
  notes.remove('c');
  // `a` comes before `b` although it became Bo's later: a changed record keeps its original place.
  expect([of('ada'), of('bo')]).toEqual(['', 'a b']);
  const failing = () =>
    database.together(() => {
      notes.change('b', { _userId: 'ada' });
      expect(of('ada')).toBe('b');
      throw new Error('no');
    });
  expect(failing).toThrow('no');
  // The rollback must also undo under whom `b` is found, not just restore its fields.
  expect([of('ada'), of('bo')]).toEqual(['', 'a b']);
});

const rows: Note[] = [
  { _id: '1', text: 'a', _userId: 'ada', isPinned: true },
  { _id: '2', text: 'b', _userId: 'bo', place: { page: 7 } },
  { _id: '3', text: 'c', _userId: 'ada' },
  { _id: '4', text: 'd', _userId: 'ada' },
];

describe.each([
  ['in memory', rows],
  ['in the database', []],
])('records %s', (_where, world) => {
  const { notes } = open(null, world);
  // With an empty world the same rows are added instead, so both sources must answer each query
  // alike. They keep their ids, on which the cases with `before` rely.
  if (!world.length) for (const row of rows) notes.add(row);

  // Ada's notes are a, c and d. Newest first that is d, c, a, so skipping one and taking one gives
  // c, and those before '4' are c and a. An undefined value asks for notes without the field, and
  // an unknown `before` finds nothing rather than everything.
  it.each([
    ['a field', { _userId: 'ada' }, {}, 'a c d'],
    ['two fields', { _userId: 'ada', text: 'c' }, {}, 'c'],
    ['a field that they don’t have', { _userId: 'ada', isPinned: undefined }, {}, 'c d'],
    ['a boolean field', { isPinned: true }, {}, 'a'],
    ['a nested field', { 'place.page': 7 }, {}, 'b'],
    ['a field, limited to one page, newest first', { _userId: 'ada' }, { newest: true, skip: 1, limit: 1 }, 'c'],
    ['a field, limited to those before a given record', { _userId: 'ada' }, { before: '4', newest: true }, 'c a'],
    ['a field, but none before an unknown record', { _userId: 'ada' }, { before: '9' }, ''],
    ['text that they contain', {}, { holding: '"page":7' }, 'b'],
  ])('are found by %s', (_what, match, part, found) => {
    expect(texts(notes.where(match, part))).toBe(found);
  });
});

it('rolls back all changes of a failed transaction, and runs callbacks only after a commit', () => {
  const { database, notes } = open(null, [{ _id: 'w', text: 'world' }]);
  const told: string[] = [];
  const tell = (text: string) => database.afterwards(() => told.push(text));
  const failing = (work: () => void) => () =>
    database.together(() => {
      work();
      throw new Error('no');
    });

  const work = () => {
    notes.add({ text: 'lost' });
    notes.change('w', { text: 'changed' });
    tell('lost');
  };
  expect(failing(work)).toThrow('no');
  expect(texts(notes.all())).toBe('world');

  database.together(() => {
    notes.add({ text: 'kept' });
    notes.change('w', { text: 'ours' });
    tell('kept');
    // The inner transaction fails and is caught within the outer one. Only its own part may be
    // undone: `w` goes back to 'ours', not to 'world', and 'kept' stays.
    expect(failing(work)).toThrow('no');
    // The outer transaction isn't committed yet, so even its own callback has to wait.
    expect(told).toEqual([]);
  });
  expect([texts(notes.all()), told]).toEqual(['ours kept', ['kept']]);
});

describe('RecordSummaryIndex', () => {
  // The version becomes part of each text, so 'own1' shows that version 1 made the summary.
  // `listed` lets only pinned notes into `all`.
  const overviewOf = (notes: Collection<Note>, version = 1) =>
    new RecordSummaryIndex(
      notes,
      ({ _id, _userId, text, isPinned = false }) => ({ _id, _userId, text: `${text}${version}`, isPinned }),
      { version, listed: brief => (brief.isPinned ? brief : undefined) },
    );
  const textsIn = (briefs: { text: string }[]) => briefs.map(({ text }) => text).join(' ');

  it('matches the records, also after a rolled-back change', () => {
    const { database, notes } = open(null, [{ _id: 'w', text: 'world', isPinned: true }]);
    const overview = overviewOf(notes);
    const own = notes.add({ text: 'own', isPinned: true });
    // Isn't awaited, so `all` has to be complete even while reading ahead is under way.
    void overview.readAhead();
    expect(textsIn(overview.all())).toBe('own1 world1');
    notes.change('w', { text: 'ours' });
    notes.remove(notes.add({ text: 'gone', isPinned: true })._id);
    expect(textsIn(overview.all())).toBe('own1 ours1');
    const failing = () =>
      database.together(() => {
        notes.add({ text: 'lost', isPinned: true });
        notes.change('w', { text: 'lost' });
        notes.remove(own._id);
        // These are the added note and the changed `w`; `own` is missing, as it was removed.
        expect(textsIn(overview.all())).toBe('lost1 lost1');
        throw new Error('no');
      });
    expect(failing).toThrow('no');
    // Sorted, so this checks which summaries are back after the rollback, but not their order.
    expect(textsIn(overview.all()).split(' ').sort()).toEqual(['ours1', 'own1']);
  });

  it('reads only public records at startup, and an owner’s private records on demand', async () => {
    const folder = newFolder();
    const before = open(folder);
    overviewOf(before.notes);
    before.notes.add({ text: 'seen', _userId: 'ada', isPinned: true });
    before.database.together(() => {
      for (let i = 0; i < 399; i++) before.notes.add({ text: 'hidden', _userId: 'ada' });
    });
    before.database.close();

    const again = open(folder);
    const read = jest.spyOn(JSON, 'parse');
    const overview = overviewOf(again.notes);
    expect(textsIn(overview.all())).toBe('seen1');
    // Of Ada's 400 notes only the pinned one may be parsed for the list.
    expect(read).toHaveBeenCalledTimes(1);
    read.mockRestore();
    const otherTask = jest.fn();
    setImmediate(otherTask);
    expect(await overview.of('ada')).toHaveLength(400);
    // The immediate runs only if `of` gives the event loop a turn while it goes through the 400
    // notes.
    expect(otherTask).toHaveBeenCalled();
    again.database.close();

    const newer = open(folder);
    // With another version the summary must be made anew; 'seen1' would be a leftover of the
    // earlier one.
    expect(textsIn(overviewOf(newer.notes, 2).all())).toBe('seen2');
  });
});

it('reports a damaged database file instead of opening it', () => {
  const folder = newFolder();
  writeFileSync(join(folder, 'records.db'), 'no database '.repeat(100));
  expect(() => open(folder)).toThrow(/records\.db is damaged and was not changed/);
});

it('rejects a change that makes a record too large, and allows one that makes it smaller', () => {
  const { notes } = open();
  const { _id } = notes.add({ text: 'n'.repeat(4_000_000) });
  // Makes the change as a user, since work of the server itself may exceed the normal size of a
  // record.
  const grow = (length: number) => () => runAsClient('ada', () => notes.change(_id, { text: 'n'.repeat(length) }));
  expect(grow(5_000_000)).toThrow(expect.objectContaining({ status: 413 }));
  expect(notes.need(_id).text).toHaveLength(4_000_000);
  expect(() => notes.mustFit([_id], 'A cast')).not.toThrow();
  // Each of the two fits alone, but `mustFit` adds them up: 4,000,000 and 300,000 letters are too
  // much together.
  expect(() => notes.mustFit([_id, notes.add({ text: 'n'.repeat(300_000) })._id], 'A cast')).toThrow(
    'A cast is too large',
  );
  // Bytes count, not letters: 'ж' takes two in UTF-8, so these 3,000,000 letters are 6,000,000
  // bytes, while 4,000,000 plain ones fit.
  expect(() => notes.mustFit([notes.add({ text: 'ж'.repeat(3_000_000) })._id])).toThrow('too large');
  expect(grow(10)).not.toThrow();
});
