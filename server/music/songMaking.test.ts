/*
 * Runs the song and lyrics endpoints against a test server as a real client would, reading the
 * event stream, the library and the balance. The tests share one user, whose songs and spending
 * add up from test to test. They therefore compare the balance before and after a step, and find a
 * song by its id instead of counting the library.
 */
import type { MusicTrack } from '@/types/music';
import { getMp3DurationSeconds } from '../../kit/mp3';
import { musicModels } from '../seed';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
/**
 * Filled in before the first test. The helpers below read the token when they are called, so they
 * may be defined before the user exists.
 */
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

/**
 * The tests rely on the order of the models: the first sings and makes two versions, the second
 * can't sing and makes one. The cast spares a check for undefined.
 */
const [organ, chamber] = musicModels as [(typeof musicModels)[0], (typeof musicModels)[0]];
const call = (path: string, body?: object) => server.call(path, { token: ada.token, body });
const credit = async () => (await call('auth/profile')).body.data.availableFreeBalance as number;
const own = async () => (await call('music/tracks/my')).body.data.tracks as MusicTrack[];

/**
 * A valid request. Each test replaces only the fields it is about, so a refusal can be traced to
 * them.
 */
const wish = {
  musicGenModelId: organ._id,
  prompt: 'Slow sea shanty with accordion, 20 seconds',
  songTitle: 'Low Water',
  genres: ['folk'],
  isInstrumental: true,
};

/**
 * Waits for the whole stream, then takes it apart. Blank lines separate events, whose first line
 * is 'event: ' with 7 characters before the name and whose second is 'data: ' with 6 before the
 * JSON. Pings are dropped because they depend on timing.
 */
async function listen(body: object) {
  const answer = await server.send('music/generate', { token: ada.token, body });
  const blocks = (await answer.text()).split('\n\n').map(block => block.split('\n'));
  return blocks.flatMap(([name = '', data = '']) =>
    name.startsWith('event: ') && !name.endsWith('ping') ? [{ name: name.slice(7), ...JSON.parse(data.slice(6)) }] : [],
  );
}

it('makes two versions of a song for one price, and sends a preview of each before they are finished', async () => {
  const before = await credit();
  const told = await listen(wish);
  const names = told.map(({ name }) => name);
  // The cover event is left out of the comparison, so the test doesn't depend on when or whether
  // it arrives.
  expect(names.filter(name => name !== 'cover')).toEqual([
    'start',
    'progress',
    'preview',
    'preview',
    'complete',
    'complete',
  ]);
  // The media id of the first version is already announced in the start event and must be the one
  // that is finally stored.
  const [first, second] = told.filter(({ name }) => name === 'complete');
  expect([first, second]).toMatchObject([
    { songTitle: 'Low Water', mediaId: told[0].mediaId },
    { songTitle: 'Low Water (2)', additional: true },
  ]);
  // The answer has full URLs. Only the path is kept, so that the request goes through the test
  // server's own client.
  const sounds = await Promise.all(
    [first, second].map(async ({ url }) => Buffer.from(await (await server.send(new URL(url).pathname)).arrayBuffer())),
  );
  // The two versions must differ in sound, not just in title.
  expect(sounds[0]!.equals(sounds[1]!)).toBe(false);
  // With 0 decimal places, the promised and the actual length may differ by less than half a
  // second.
  for (const [i, { durationSeconds }] of [first, second].entries())
    expect(getMp3DurationSeconds(sounds[i]!)).toBeCloseTo(durationSeconds, 0);
  // Compares with the price of a single use of the model, although two versions were delivered.
  expect(before - (await credit())).toBeCloseTo(organ.costWithMarkup!);
  expect((await own()).map(({ songTitle, genres, visibility }) => ({ songTitle, genres, visibility }))).toEqual(
    expect.arrayContaining([{ songTitle: 'Low Water', genres: ['folk'], visibility: 'private' }]),
  );
});

it('writes lyrics if the request has none, and keeps lyrics that were sent', async () => {
  // Title and lyrics are both missing, so both have to come from the prompt.
  const blank = { ...wish, songTitle: '', prompt: 'A song about a lighthouse, 20 seconds', isInstrumental: false };
  const [written] = (await listen(blank)).filter(({ name }) => name === 'complete');
  expect(written.songTitle).toBe('The Lighthouse');
  expect(written.durationSeconds).toBeLessThan(60);
  const tracks = await own();
  expect(tracks.find(({ _id }) => _id === written.musicId)!.lyrics).toMatch(/\[Chorus\]\nThe lighthouse/);
  // Lyrics that were sent must be stored word for word, without added headings such as [Chorus].
  const [sung] = (await listen({ ...blank, lyrics: 'One line is enough' })).filter(({ name }) => name === 'complete');
  expect((await own()).find(({ _id }) => _id === sung.musicId)!.lyrics).toBe('One line is enough');
});

// Each row changes the valid request in one respect and names the expected status: 404 for
// something that doesn't exist, 400 for invalid input and 422 for forbidden content. The genre
// `constructor` is a name that every object inherits, so it must not pass as known.
it.each([
  ['an unknown model', { musicGenModelId: 'x' }, 404],
  ['an empty list of genres', { genres: [] }, 400],
  ['an unknown genre', { genres: ['constructor'] }, 400],
  ['a prompt that is too short', { prompt: ' sea song ' }, 400],
  ['lyrics in an unsupported language', { isInstrumental: false, lyrics: '夜の海で歌う\n君を待つ' }, 400],
  [
    'a prompt for lyrics in an unsupported language',
    { isInstrumental: false, prompt: 'una canzone per mia nonna Rosa che cucina sempre' },
    400,
  ],
  ['a cover image from another website', { imageUrl: 'https://example.com/a.png' }, 400],
  ['a folder that doesn’t exist', { _galleryId: 'x' }, 404],
  ['a prompt with forbidden content', { prompt: 'A naked song about porn' }, 422],
])('rejects %s without charging the user', async (_, change, status) => {
  const before = await credit();
  expect((await call('music/generate', { ...wish, ...change })).status).toBe(status);
  // Compared exactly, not roughly: even a tiny charge for a refused request would fail the test.
  expect(await credit()).toBe(before);
});

it('makes an instrumental song without lyrics if the model can’t sing', async () => {
  // The request asks for singing and brings lyrics, but the ability of the model decides. The song
  // is made anyway and the lyrics are dropped.
  const silent = { ...wish, musicGenModelId: chamber._id, isInstrumental: false, lyrics: 'Nobody sings this' };
  const [made, ...others] = (await listen(silent)).filter(({ name }) => name === 'complete');
  expect(others).toEqual([]);
  expect((await own()).find(({ _id }) => _id === made.musicId)).toMatchObject({ isInstrumental: true, lyrics: '' });
});

it('makes no song for a user without enough credit', async () => {
  const token = await server.guest();
  const answer = await server.send('music/generate', { token, body: { ...wish, musicGenModelId: chamber._id } });
  // Lack of credit is reported in the text of the answer, so the test searches that text and not
  // the status. The empty library below shows that no track was left behind.
  expect(await answer.text()).toContain('"insufficientBalance":true');
  expect((await server.call('music/tracks/my', { token })).body.data.tracks).toEqual([]);
});

it('writes lyrics for the quoted price, and edits existing lyrics', async () => {
  const rates = (await call('lyrics/model')).body.data;
  const before = await credit();
  const { body } = await call('lyrics/generate', {
    prompt: 'A sad ballad about a lighthouse keeper',
    title: 'The Keeper',
  });
  expect(body.data).toMatchObject({ songTitle: 'The Keeper', lyrics: expect.stringContaining('lighthouse keeper') });
  // The factor 1.2 is the markup of 20 percent, so 0.01 becomes 0.012 credits.
  expect(before - (await credit())).toBeCloseTo(rates.generate.costPerGeneration * 1.2);
  const refined = await call('lyrics/edit', { lyrics: 'i walk along the river\nthe water is slow.' });
  // Editing puts a capital at the start of each line, removes the full stop at the end and adds
  // section headings and a chorus.
  expect(refined.body.data.lyrics).toMatch(/^\[Verse\]\nI walk along the river\nThe water is slow\n\n\[Chorus\]/);
  expect((await call('lyrics/edit', { lyrics: '  ' })).status).toBe(400);
});
