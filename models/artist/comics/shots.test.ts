/*
 * Checks how a list of panel requests becomes shots: variety between panels, recognition of cast
 * members by the path of their picture, things named in captions, and glasses that stay off across
 * panels. Each request is built from the same defaults, so a test states only what matters to it.
 */
import { type ComicShotRequest, chooseComicShots } from './shots';

const place = { path: 'scenes/orrin-deep.webp', file: 'orrin-deep.webp' };
/**
 * The path decides who is drawn. Its ending "anger" is not an outfit, so the plain cast name is
 * expected.
 */
const ilse = { id: 'i', about: '', picture: { path: 'figures/orrin-deep/ilse-anger.webp', file: '' } };
const wish = (own: Partial<ComicShotRequest>): ComicShotRequest => ({
  place,
  people: [],
  speech: [],
  told: '',
  ...own,
});

test('no two panels of a comic page show people and things in the same way', () => {
  // The four panels with the same person use up the whole cycle of views and head positions; a
  // fifth would repeat the first.
  const shots = chooseComicShots([
    wish({ hasPlayer: true, caption: 'You go down.' }),
    ...[0, 1, 2, 3].map(() => wish({ people: [ilse], speech: ['Count them.'] })),
    wish({ hasPlayer: true, caption: 'You wait.' }),
    wish({ caption: 'It is dark.' }),
  ]);
  const ways = shots.map(({ view, ground, glimpse, people }) =>
    JSON.stringify([view, ground, glimpse, people[0]?.look]),
  );
  expect(new Set(ways).size).toBe(shots.length);
});

test('characters with a portrait are drawn like their portrait, in the outfit that it shows', () => {
  const [shot] = chooseComicShots([wish({ people: [{ ...ilse, mood: 'anger' }] })]);
  expect(shot!.people[0]).toMatchObject({ name: 'orrin-deep/ilse', mood: 'anger' });
  const coat = { path: 'faces/orrin-deep/ilse-lamp-night.webp', file: '' };
  expect(chooseComicShots([wish({ people: [{ ...ilse, picture: coat }] })])[0]!.people[0]!.name).toBe(
    'orrin-deep/ilse#lamp-night',
  );
});

test('a panel shows the thing that its caption mentions', () => {
  // The umbrella has to come second, because the first panel of a page always shows the place.
  const shots = chooseComicShots([wish({ caption: 'It rains.' }), wish({ caption: 'There is a red umbrella.' })]);
  expect(shots.map(({ thing }) => thing)).toEqual([undefined, 'a red umbrella']);
});

test('people who take off their glasses have none until they put them on again', () => {
  const captions = ['He takes off his glasses.', '', 'He puts his glasses back on.'];
  const shots = chooseComicShots(captions.map(caption => wish({ people: [ilse], caption })));
  // The key is present with the value undefined while the glasses are off, so the test checks for
  // the key and not for its value. The empty caption in the middle changes nothing.
  expect(shots.map(({ people }) => Object.hasOwn(people[0]!.look!, 'glasses'))).toEqual([true, true, false]);
});
