/*
 * Checks how much people can add to the records and files before they are refused, with an
 * in-memory store and a made-up disk. Records are tested through `store.database.onGrow`, which
 * `createRoom` sets, mostly within `askedBy`, which names the person. Files are tested through the
 * methods of the room. The limits add up within a test, so the order of the calls matters: later
 * steps rely on what earlier ones have used. A 429 means that somebody had enough, and a 507 that
 * the disk is full.
 */
import { askedBy } from '../../kit/asker';
import { openStore } from '../collections';
import { createRoom } from './room';

const MB = 1024 * 1024;

it('lets one person add so much in a day, and nobody else go without', () => {
  const store = openStore(null);
  // `look` hands out this same object each time, so changing `free` further down changes the disk
  // of the existing room.
  const disk = { free: 1e6 * MB, size: 1e6 * MB };
  const room = createRoom({ store, files: { root: '' }, look: () => disk, mostAtOnce: Number.POSITIVE_INFINITY });
  const film = (who: string) => room.forBytes({ who, place: `with ${who}` }, 100 * MB);
  const isRefused = (work: () => unknown) => expect(work).toThrow(expect.objectContaining({ status: 429 }));
  for (let films = 0; films < 30; films++) film('ada');
  // Thirty films make 3000 MB. One more would make 3100 MB, above the 3072 MB for uploads. The
  // check passes as soon as one of the three calls throws.
  isRefused(() => [film('ada'), film('ada'), film('ada')]);
  film('bo');

  const write = (text: string) => store.documents.add({ uid: 'u', data: { text } });
  const note = askedBy('ada', () => write('n'.repeat(MB)));
  // With the note of 1 MB this makes about 1023.5 MB of records, so the next MB would pass the
  // limit of 1024 MB.
  askedBy('ada', () => store.database.onGrow({ letters: 1022.5 * MB, of: 'documents', isNew: true }));
  expect(() => askedBy('ada', () => write('n'.repeat(MB)))).toThrow(expect.objectContaining({ status: 429 }));
  expect(() => askedBy('bo', () => write('n'.repeat(MB)))).not.toThrow();
  // Guests are soon others.
  const guests = Array.from({ length: 5 }, (_, n) => () => {
    askedBy(`guest ${n}`, () => store.database.onGrow({ letters: 7 * MB, of: 'documents', isNew: true }), 'school');
    return room.forBytes({ who: `guest ${n}`, place: 'school', isNew: true }, 75 * MB);
  });
  // Guests 1 to 4 go first and bring 300 MB together. Guest 0 has added nothing yet, so the
  // refusal expected next comes from what the others at the school have used.
  for (const guest of guests.slice(1)) guest();
  expect(guests[0]).toThrow(expect.objectContaining({ status: 429 }));
  isRefused(() => room.forBytes({ who: 'guest 9', place: 'school', isNew: true }, 300 * MB));
  // A small picture still gets through at the same place where 300 MB were just refused.
  room.forBytes({ who: 'guest 10', place: 'school', isNew: true }, MB);
  // Whoever has waited for a day has their accounts still.
  const aged = Array.from(
    { length: 100 },
    (_, n) => () => room.forBytes({ who: `aged ${n}`, place: 'flat' }, 1000 * MB),
  );
  for (const one of aged.slice(0, 3)) one();
  // Three accounts bring 3000 MB from one flat, and the other 97 are refused there, though each of
  // them asks for the first time.
  for (const one of aged.slice(3)) isRefused(one);
  room.forBytes({ who: 'dee', place: 'flat' }, 100 * MB);
  // And some have many accounts.
  const grow = () => store.database.onGrow({ letters: 900 * MB, of: 'documents', isNew: true });
  const owned = Array.from({ length: 5 }, (_, n) => () => askedBy(`account ${n}`, grow, undefined, 'house'));
  // Four accounts add 3600 MB from one house. The fifth is refused, although its own 900 MB would
  // be below the limit for one person.
  for (const account of owned.slice(1)) account();
  expect(owned[0]).toThrow(expect.objectContaining({ status: 429 }));
  // These users are stored just now, which makes them new. The other names in this test have no
  // user record.
  const newcomers = Array.from({ length: 9 }, () => store.users.add({ uid: 'u', username: 'u' } as never)._id);
  const begins = (who: string) => () =>
    askedBy(who, () => store.database.onGrow({ letters: 15 * MB, of: 'documents', isNew: true }), who, 'hostel');
  // Four newcomers add 60 MB together at the hostel, and each further one is refused the same 15
  // MB.
  for (const who of newcomers.slice(0, 4)) begins(who)();
  for (const who of newcomers.slice(4)) isRefused(begins(who));
  // Nor does it help to come back the day after.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 24 * 3600_000);
  const copies = (who: string) => () =>
    askedBy(who, () => store.database.onGrow({ letters: 100 * MB, of: 'messages', isNew: true }), who, 'motel');
  for (const who of newcomers.slice(0, 2)) copies(who)();
  for (const who of newcomers.slice(2)) isRefused(copies(who));
  // The same 100 MB at the same motel pass for somebody who isn't among the newcomers.
  copies('somebody who has been here for long')();
  later.mockRestore();
  // Of a small disk nobody takes more than a part.
  disk.free = 10_000 * MB;
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  // With 10,000 MB free, 500 MB of films pass and the sixth film is refused, long before the 3072
  // MB of a large disk.
  for (let films = 0; films < 5; films++) film('cy');
  isRefused(() => film('cy'));
  const tales = () => store.database.onGrow({ letters: 300 * MB, of: 'storylines', isNew: true });
  askedBy('cy', tales);
  expect(() => askedBy('cy', tales)).toThrow(expect.objectContaining({ status: 429 }));
  now.mockRestore();
  // What is there may still be changed.
  const shorter = askedBy('ada', () => store.documents.change(note._id, { data: { text: 'm' } }));
  expect(shorter.data).toEqual({ text: 'm' });
});

it('lets guests bring some pictures, and sign up for more', () => {
  const look = () => ({ free: 1e6 * MB, size: 1e6 * MB });
  const room = createRoom({ store: openStore(null), files: { root: '' }, look });
  const add = (who: string, size: number, asks?: boolean) => () => {
    room.forBytes({ who, place: 'house', isGuest: true }, size * MB, asks);
  };
  const signUp = expect.objectContaining({
    status: 429,
    body: expect.objectContaining({ data: { signUpRequired: true } }),
  });
  // Asking takes nothing: ten questions about 20 MB would otherwise be 200 MB, and the upload
  // after them would fail.
  for (let n = 0; n < 10; n++) add('ada', 20, true)();
  add('ada', 20)();
  // Ada has 20 MB by now. Another 20 MB are refused, but 10 MB still fit.
  expect(add('ada', 20, true)).toThrow(signUp);
  add('ada', 10)();
  add('bo', 30)();
  // Dee has brought nothing yet, but ada and bo have added 60 MB as guests of the same house.
  expect(add('dee', 30)).toThrow(signUp);
  // Somebody who brings one picture is none of those who have had much.
  add('dee', 2)();
  // Eve comes from the same house without `isGuest`, so what the guests there have used doesn't
  // stop her.
  room.forBytes({ who: 'eve', place: 'house' }, 1000 * MB);
});

it('keeps only so much in a day of what it makes for somebody, and less where the disk is small', () => {
  const disk = { free: 1e6 * MB, size: 1e6 * MB };
  const store = openStore(null);
  const room = createRoom({ store, files: { root: '' }, look: () => disk });
  // Returns how many pieces of 140 MB were accepted before the first refusal, or `most` if there
  // was none. An error other than a 429 fails the test.
  const narrations = (who: string, most: number) => {
    for (let n = 0; n < most; n++) {
      try {
        askedBy(who, () => room.forMade(140 * MB), who, 'house');
      } catch (error) {
        expect(error).toMatchObject({ status: 429 });
        return n;
      }
    }
    return most;
  };
  // Fourteen pieces are 1960 MB, and a fifteenth would make 2100 MB, above the 2048 MB for `made`.
  expect([narrations('ada', 100), narrations('bo', 3)]).toEqual([14, 3]);
  const newcomer = store.users.add({ uid: 'u', username: 'u' } as never)._id;
  // A user who was stored just now gets 420 MB, far less than ada.
  expect(narrations(newcomer, 100)).toBe(3);
  disk.free = 8000 * MB;
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  expect([narrations('cy', 100), narrations('dee', 1)]).toEqual([2, 1]);
  now.mockRestore();
});

it('lets nobody fill the disk in a minute', () => {
  const store = openStore(null);
  // The returned room isn't needed, because `createRoom` has already put its check on the database
  // of the store.
  createRoom({ store, files: { root: '' }, look: () => ({ free: 1e6 * MB, size: 1e6 * MB }) });
  const branch = (who: string) => () =>
    askedBy(who, () => store.database.onGrow({ letters: 20 * MB, of: 'messages', isNew: true }), who, 'house');
  // Six branches are 120 MB. The seventh is refused although the day's 1024 MB are far away, and
  // bo isn't affected.
  for (let n = 0; n < 6; n++) branch('ada')();
  expect(branch('ada')).toThrow(expect.objectContaining({ status: 429 }));
  expect(branch('bo')).not.toThrow();
});

it('keeps room on a full disk for playing, and at last for signing in and deleting', () => {
  const store = openStore(null);
  const disk = { free: 2000 * MB, size: 100_000 * MB };
  createRoom({ store, files: { root: '' }, look: () => disk });
  const now = jest.spyOn(Date, 'now');
  const adds = { story: ['storylines', 50_000], message: ['messages', 3000], guest: ['accounts', 500] } as const;
  const chat = store.chats.add({ _userId: 'ada', _storylineId: 's', _chatHistoryId: 'b' });
  const able = (free: number) => {
    disk.free = free * MB;
    // The clock moves on by 1000 seconds for each earlier reading, so the disk is looked at again
    // after `free` has changed.
    now.mockReturnValue(now.mock.calls.length * 1e6);
    const can = (work: () => unknown) => {
      try {
        askedBy('ada', work);
        return true;
      } catch (error) {
        expect(error).toMatchObject({ status: 507 });
        return false;
      }
    };
    const added = Object.entries(adds).filter(([, [name, length]]) =>
      can(() => store[name as 'documents'].add({ uid: 'u', data: { text: 'n'.repeat(length) } })),
    );
    const isDeleted = can(() => store.chats.change(chat._id, { deletedAt: `2026-01-01 ${free}` }));
    return [...added.map(([what]) => what), ...(isDeleted ? ['delete'] : [])].join(' ');
  };
  // A fifth of this disk is 20,000 MB, so the smaller 1024 MB are what is kept free. At 900 MB the
  // story of 50,000 letters is refused, and at 400 MB the message of 3000 is too.
  expect([1100, 900, 400].map(able)).toEqual(['story message guest delete', 'message guest delete', 'guest delete']);
  // What was deleted is used again, though the file stays as long as it was.
  jest.spyOn(store.database, 'spare', 'get').mockReturnValue(1000 * MB);
  // 400 MB free and 1000 MB to spare make 1400 MB, which is above the 1024 MB again.
  expect(able(400)).toBe('story message guest delete');
  now.mockRestore();
});

it('stops nobody who plays as a guest by thousands of others there, nor anybody who signs in', () => {
  const store = openStore(null);
  createRoom({ store, files: { root: '' }, look: () => ({ free: 1e6 * MB, size: 1e6 * MB }) });
  const addedBy = (who: string, letters: number, of = 'branches', line = 'school') => {
    try {
      askedBy(who, () => store.database.onGrow({ letters, of, isNew: true }), line, 'school');
      return true;
    } catch (error) {
      expect(error).toMatchObject({ status: 429 });
      return false;
    }
  };
  const guest = (uid: string) => store.users.add({ uid, username: uid, isAnonymous: true } as never)._id;
  const player = guest('player');
  // The player's account is 11 minutes old from here on, while `late` joins just before the flood.
  jest.useFakeTimers({ now: Date.now() + 11 * 60_000 });
  const late = guest('late');
  const flood = Array.from({ length: 8000 }, (_, n) => addedBy(`bot ${n}`, 5000));
  // The bots try to add 40 million letters in all, and fewer than 7000 of the 8000 may succeed.
  expect(flood.filter(Boolean).length).toBeLessThan(7000);
  expect([addedBy(player, 20_000), addedBy(late, 20_000)]).toEqual([true, false]);
  // Even the late guest, who was refused 20,000 letters, can still add the short records of a user
  // and a sign-in.
  expect([addedBy(late, 700, 'users'), addedBy('school', 300, 'signIns')]).toEqual([true, true]);
  // Nobody with an account has less for it.
  expect(addedBy('member', 5 * MB, 'branches', 'member')).toBe(true);
  jest.useRealTimers();
});
