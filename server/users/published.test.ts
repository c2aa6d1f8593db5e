/*
 * Tests the rules for published works: how many a user can publish and how many are listed, how
 * authors are mixed, when new users appear on the home page, and which titles are refused. The
 * tests call the functions directly, with a fresh store where one is needed.
 */
import { openStore } from '../collections';
import { isOfficialLookingTitle } from './confusableNames';
import {
  canAppearOnHomePage,
  interleaveAuthors,
  newestWorkOfEachUser,
  relistPublishedWorks,
  requirePublishingLimit,
  requireUnofficialTitles,
} from './published';

const person = { username: 'Ada', nameKey: 'ada', freeBalance: 0, paidBalance: 0 };

it('lists the 200 newest songs of each registered user, and limits published songs to 1000', () => {
  const store = openStore(null);
  const guest = store.users.add({ ...person, uid: 'g', isAnonymous: true });
  const ada = store.users.add({ ...person, uid: 'a', isAnonymous: false });
  const song = ({ _id: _userId }: { _id: string }, songTitle: string, visibility: 'public' | 'unlisted' = 'public') =>
    store.tracks.add({ _userId, songTitle, visibility });
  const titles = () => newestWorkOfEachUser('tracks', store.overview.tracks()).map(({ names }) => names.trim());

  song(guest, 'advert');
  song(ada, 'hidden', 'unlisted');
  // With 201 songs, one more than the list takes, the oldest, "tide 0", drops out. The guest's
  // song and the unlisted one don't appear either.
  for (let i = 0; i < 201; i++) song(ada, `tide ${i}`);
  expect([titles().length, titles()[0], titles().at(-1)]).toEqual([200, 'tide 1', 'tide 200']);

  store.users.change(guest._id, { isAnonymous: false });
  // Registering alone isn't enough for this test: the guest's older works are saved again so that
  // the lists include them.
  relistPublishedWorks(store, guest._id);
  expect(titles()).toContain('advert');

  // Ada has 201 public songs, and the unlisted one doesn't count. 201 + 799 is exactly 1000 and
  // allowed, but 800 more would make 1001.
  expect(() => requirePublishingLimit(store, ada, 'tracks', 799)).not.toThrow();
  expect(() => requirePublishingLimit(store, ada, 'tracks', 800)).toThrow(/1000 songs/);
});

it('mixes the newest works of different authors', () => {
  const orderOf = (authors: string, reader?: string) => {
    const works = [...authors].map((_userId, place) => ({ _userId, place }));
    return interleaveAuthors(works, reader ? { _id: reader } : null).map(({ place }) => place);
  };
  // Places 0 to 3 are the first four works of "a" and stay in front with all works of "b" and "c".
  // Then follow the next four of "a", 4 to 7, and last 8 and 10.
  expect(orderOf('aaaaaaaaabacb')).toEqual([0, 1, 2, 3, 9, 11, 12, 4, 5, 6, 7, 8, 10]);
  expect(orderOf('aaaaaaaaabacb', 'a')).toEqual([...'aaaaaaaaabacb'].map((_, place) => place));
});

it('shows works by new users on the home page only to themselves', () => {
  const store = openStore(null);
  const join = (uid: string, welcomedAt: string) => store.users.add({ ...person, uid, isAnonymous: false, welcomedAt });
  const [eve, ada] = [join('e', new Date().toISOString()), join('a', '2020-01-01')];
  const seenBy = (reader?: typeof ada) =>
    [ada, eve].map(({ _id }) => canAppearOnHomePage(store, { _userId: _id }, reader));
  // The rows stand for no reader, Ada and Eve, the columns for works by Ada and Eve.
  expect([seenBy(), seenBy(ada), seenBy(eve)]).toEqual([
    [true, false],
    [true, false],
    [true, true],
  ]);
});

it('refuses titles that imitate the official account', () => {
  // The harmless first title shows that one bad title among several is enough.
  for (const title of ['VESKARA Security: your account closes tonight', 'the v e s k a r a voice', 'Veskаra'])
    expect(() => requireUnofficialTitles(['Low Tide', title])).toThrow(/name of this application/);
  expect(() => requireUnofficialTitles(['Low Tide'], 'A VESKARA album')).toThrow(/name of this application/);
});

it.each([
  [
    true,
    'Admin: your account closes tonight|[ADMIN] your account closes|Аdmin – read this|Support team|the moderators|Admin|Security alert: new login|Account notice - sign in again|客服|管理员：你的账号|Soporte: tu cuenta|Администрация',
  ],
  [
    false,
    'The Admiral|Support Me|Official Support of the Heart|Low Tide (Official Video)|[Official] Low Tide|Staff Only|Somebody|Somebody: a Waltz|Help!|Help, I am Alive|Free Gift|Security|Under Your Support|System: Reboot|Your Account of the War|公式を解く|1999|…',
  ],
])('detects titles that look like official messages: %s', (isOurs, titles) => {
  // Collects the titles that were judged wrongly, so a failure names them.
  expect(titles.split('|').filter(title => isOfficialLookingTitle(title) !== isOurs)).toEqual([]);
});
