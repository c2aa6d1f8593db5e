/*
 * Tests what authors can save, and what others can then see, by sending requests to a test server.
 * Two members, ada and bo, are created once and shared by the tests, so their stories and
 * characters can add up from one test to the next. Most tests save a record as one user, read or
 * change it as another, and compare the answers. Rows that no author could create through the
 * normal routes are written directly with put.
 */
import { prepareStorylineForEdit } from '@/helpers/story/prepareForEdit';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { measureCpuMs } from '../../scripts/cpuTime';
import { createSampleId } from '../../world/ids';
import { storylines } from '../seed/storylines';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
let bo: TestUser;

/**
 * Sends a request as the given user and lifts the data out of the answer. It doesn't check the
 * status, so tests of refused requests use it directly.
 */
const call = async (who: TestUser, path: string, body?: object, method?: 'PUT' | 'DELETE') => {
  const answer = await server.call(path, { token: who.token, body, method });
  return { ...answer, data: answer.body?.data };
};
/**
 * For saves that should succeed. Any status but 200 becomes an exception with the server's
 * message, so a test stops at the failed save, and one test below matches that message to check a
 * refusal.
 */
const save = async (who: TestUser, story: object): Promise<Storyline> => {
  const { status, data, body } = await call(who, 'storylines', story);
  if (status !== 200) throw new Error(body.message);
  return data;
};
const read = async (who: TestUser, id: string): Promise<Storyline> => (await call(who, `storylines/${id}`)).data;
/**
 * Writes a row through the test server's control path, without a user's token, so it can set
 * fields such as the owner or the approval status. It returns the row itself, not an answer with
 * data inside.
 */
const put = async (collection: string, row: object) =>
  (await server.call('/control/records', { body: { collection, row } })).body;

/**
 * Goes through an upload as a client would: ask for a signed address, send the bytes there, and
 * keep the temporary path. The picture becomes part of a record only when a later save mentions
 * that path.
 */
async function upload(who: TestUser) {
  const { data } = await call(who, 'upload/signed-url', {
    fileName: 'a.png',
    fileType: 'image/png',
    uploadType: 'storylines',
  });
  const { default: sharp } = await import('sharp');
  // The width of 30 is checked again after the save, which shows that it was measured from the
  // picture, because no test sends it.
  const picture = sharp({ create: { width: 30, height: 40, channels: 3, background: '#345' } });
  const body = new Uint8Array(await picture.png().toBuffer());
  await fetch(data.signedUrl, { method: 'PUT', body });
  return data.tempPath as string;
}

beforeAll(async () => {
  ada = await server.member('ada');
  bo = await server.member('bo');
});

it('saves the author’s changes to a story, and ignores fields that authors may not set', async () => {
  // The spaces around the title must survive the save. The empty first message must not become a
  // chat message, which the message count of 0 checks further down.
  const sent = { title: ' The Mill ', plot: 'Wheat.', firstMessages: [''], visibility: 'private', _userId: 'bo' };
  const made = await save(ada, {
    ...sent,
    status: 'approved',
    monetized: true,
    engagement: { likeCount: 9 },
    featured: true,
  });
  // The count of 1 holds only while this is ada's first story, so a test that saves one for her
  // must not run before it.
  expect(made).toMatchObject({ title: ' The Mill ', plot: 'Wheat.', version: 1, userCounts: { storylineCount: 1 } });
  expect(made._userId).not.toBe('bo');
  for (const name of ['status', 'monetized', 'engagement', 'featured']) expect(made).not.toHaveProperty(name);
  // Writing to someone else's private story is forbidden with 403, while liking it gives 404, as
  // if it did not exist.
  expect((await call(bo, 'storylines', { _id: made._id, title: 'Mine' })).status).toBe(403);
  expect((await call(bo, 'userActivities', { type: 'likes', _storylineId: made._id })).status).toBe(404);
  expect(await read(ada, made._id)).not.toHaveProperty('engagement');
  const { data: chat } = await call(ada, 'chats', { _storylineId: made._id });
  expect((await call(ada, `chats/${chat._id}/start`, { personaName: 'Ada' })).data.messageCount).toBe(0);
  expect((await call(ada, 'storylines', { title: 'x'.repeat(600) })).status).toBe(400);

  // A save with an id changes only the fields it sends, so the title stays. The new texts raise
  // the version from 1 to 2.
  const changed = await save(ada, { _id: made._id, plot: 'Rye.', reminder: 'Dust.', videoCover: null });
  expect(changed).toMatchObject({ title: ' The Mill ', plot: 'Rye.', reminder: 'Dust.', version: 2 });
  // Sending the same plot again is no change, so the version stays at 2. Sending null, as in the
  // next line, removes a field.
  expect(await save(ada, { _id: made._id, plot: 'Rye.' })).toMatchObject({ version: 2 });
  expect(await save(ada, { _id: made._id, reminder: null })).not.toHaveProperty('reminder');
});

it('creates no duplicate story or character when a save is retried after a lost response', async () => {
  // The second save starts after the first has been answered, because each await inside the array
  // finishes before the next begins. So this covers a retry, not two saves at the same moment.
  const [first, second] = [await save(bo, { title: 'Once' }), await save(bo, { title: 'Once' })];
  expect(second._id).toBe(first._id);
  const { data } = await call(bo, `search?type=storyline&_userId=${first._userId}&sortType=createdAt`);
  // All calls with the same draft key save the same record, which gets the latest text.
  const tries = [
    ['a', 'Fen'],
    ['b', 'Fen'],
    ['a', 'Fen Wick'],
  ];
  const made = [];
  for (const [draftKey, name] of tries)
    made.push((await call(bo, 'characters', { draftKey, name, visibility: 'hidden' })).data);
  // The key decides, not the name: "b" has the same name as the first "a" but gets its own record,
  // while the second "a" renames the first.
  expect(made[1]._id).not.toBe(made[0]._id);
  expect(made[2]).toMatchObject({ _id: made[0]._id, name: 'Fen Wick' });
  // Matching against an array also checks its length, so a second copy of the story would fail
  // here.
  expect(data.data).toMatchObject([
    { _id: first._id, title: 'Once', createdAt: first.createdAt, visibility: 'private' },
  ]);
  // The story is private, so the same search finds nothing for ada.
  expect((await call(ada, `search?type=storyline&_userId=${first._userId}`)).data.data).toEqual([]);
});

it('replaces the local ids of uploaded images with the ids of their media records', async () => {
  const tempPath = await upload(ada);
  // An id made up by the client. The image and the default appearance both use it, so the server
  // has to replace it in both places.
  const local = 'b1f7c3f0-0000-4000-8000-000000000000';
  const entry = { _id: local, tempPath, url: 'blob:x', compositionType: 'appearance', hidden: true };
  const person = { name: 'Mo', visibility: 'private', media: [entry], _defaultAppearanceMediaId: local };
  const { data: mo } = await call(ada, 'characters', person);
  expect(mo.media).toMatchObject([{ compositionType: 'appearance', width: 30, hidden: true }]);
  // The only image is hidden, so the character gets no cover.
  expect(mo.cover).toBeUndefined();
  expect(mo._defaultAppearanceMediaId).toBe(mo.media[0]._id);
  // A save that leaves out the media keeps the default appearance. One that sends the media
  // without naming a default, as in the next step, clears it.
  const renamed = await call(ada, 'characters', { _id: mo._id, name: 'Moe' });
  expect(renamed.data._defaultAppearanceMediaId).toBe(mo.media[0]._id);
  const without = await call(ada, 'characters', { _id: mo._id, name: 'Moe', media: mo.media });
  expect(without.data._defaultAppearanceMediaId).toBeUndefined();
  expect(mo.media[0].url).toContain('/media/uploads/');
  // The same upload is used a second time and leads to the same media record, not a copy. Its type
  // "cover" is stored as "foreground", and the image becomes the cover of the story.
  const story = await save(ada, { title: 'Faces', media: [{ ...entry, compositionType: 'cover', hidden: false }] });
  expect(story.media).toMatchObject([{ _id: mo.media[0]._id, compositionType: 'foreground' }]);
  expect(story.cover).toMatchObject({ _id: mo.media[0]._id });
  // Knowing the id of an image is not enough to use it: bo is refused because the record belongs
  // to ada.
  expect((await call(bo, 'storylines', { title: 'Thief', media: [{ _id: mo.media[0]._id }] })).status).toBe(403);
});

it('restores the chosen cover image when the video cover is removed', async () => {
  const { _id: _userId } = (await call(ada, 'auth/profile')).data;
  // The rows carry ada's user id, because a story can't use media that belongs to someone else.
  const add = (url: string, row = {}) => put('media', { _userId, type: 'image', url, ...row });
  const [first, chosen] = [await add('media://covers/ferrywoman.webp'), await add('media://covers/lighthouse.webp')];
  const film = await add('media://film.mp4', { type: 'video', thumbnailUrl: 'media://still.webp' });
  const { url } = (await call(ada, `media/${chosen._id}`)).data.media;
  // The chosen cover is deliberately not the image in the media list, so falling back to the first
  // image would give a different address.
  const sent = { title: 'Faces', media: [{ _id: first._id }], _customCoverMediaId: chosen._id };
  const { thumbnailUrl } = (await call(ada, `media/${film._id}`)).data.media;
  // While the video cover is set, its still image is the cover, even though a custom cover is
  // named in the same save.
  const { _id, cover } = await save(ada, { ...sent, videoCover: { _mediaId: film._id }, cover: { url: thumbnailUrl } });
  expect(cover!.url).toBe(thumbnailUrl);
  expect((await save(ada, { ...sent, _id, videoCover: null, cover: { url } })).cover!.url).toBe(url);
});

it('rejects SVG images, because even a short one can block the server', async () => {
  const file = { fileName: 'a.png', fileType: 'image/png', uploadType: 'storylines' };
  const { signedUrl, tempPath } = (await call(ada, 'upload/signed-url', file)).data;
  // The upload was announced as a PNG, so only a look at the content can tell that this is an SVG.
  const body = '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"><rect width="9" height="9"/></svg>';
  await fetch(signedUrl, { method: 'PUT', body });
  expect((await call(ada, 'storylines', { title: 'Drawn', media: [{ _id: 'x', tempPath }] })).status).toBe(400);
  // The part before the question mark is the address without its signed query. An image that can't
  // be measured is left out of the result, and the request still succeeds.
  expect((await call(ada, 'media/dimensions', { urls: [signedUrl.split('?')[0]] })).data.dimensions).toEqual({});
});

it('copies the cast from stored characters, and ignores descriptions sent by the client', async () => {
  const secret = {
    name: 'Sly',
    promptDescription: 'SECRET',
    secretMode: true,
    visibility: 'public',
    status: 'approved',
  };
  // Written directly, because the character needs an owner other than ada and an approved status.
  const { _id } = await put('characters', { ...secret, _userId: 'somebody', version: 1 });
  // The version matches the stored one, so the forged description can't be dismissed as merely out
  // of date.
  const held = { _id, name: 'Sly', promptDescription: 'Forged', version: 1, update: true };
  const story = await save(ada, { title: 'Guests', characterSnapshots: [held] });
  // Checks the whole answer as text, so neither description can slip through in a field that the
  // test doesn't name.
  expect(JSON.stringify(story)).not.toMatch(/SECRET|Forged/);
  const { data: chat } = await call(ada, 'chats', { _storylineId: story._id });
  expect(chat.storylineSnapshot.characterSnapshots[0]).toMatchObject({ name: 'Sly' });
  const prompt = await call(ada, `storylines/${story._id}`);
  // The cast still counts towards the token estimate, although its secret description is not sent.
  expect(prompt.data.estimatedCharactersPromptTokens).toBeGreaterThan(0);

  const { data: own } = await call(ada, 'characters', { name: 'Ned', visibility: 'hidden' });
  const hidden = { _id: own._id, version: 1, update: true };
  expect((await call(bo, 'storylines', { title: 'Theft', characterSnapshots: [hidden] })).status).toBe(403);
  // Replaces the whole cast, so from here on Ned is the only character in the story.
  await save(ada, { _id: story._id, characterSnapshots: [hidden] });
  await call(ada, 'characters', { _id: own._id, name: 'Edward' });
  const outdated = await read(ada, story._id);
  // The snapshot keeps the name from the time of the save, while the list of characters shows the
  // author the current one. This lets an editor notice that the copy is outdated.
  expect([outdated.characterSnapshots![0]!.name, outdated.characters![0]!.name]).toEqual(['Ned', 'Edward']);
  expect((await call(ada, `storylines/${story._id}`, undefined, 'DELETE')).data.userCounts).toBeDefined();
  // The character was created only for this story, so it was deleted with it.
  expect((await call(ada, `characters/${own._id}`)).status).toBe(404);
});

it('hides later changes of another user’s character from visitors of a story', async () => {
  const { data: guest } = await call(bo, 'characters', { name: 'Nan', visibility: 'unlisted' });
  const { _id } = await save(ada, {
    title: 'A guest star',
    visibility: 'unlisted',
    characterSnapshots: [{ _id: guest._id }],
  });
  // Renames the character after ada's story has copied it, without any save of the story itself.
  await call(bo, 'characters', { _id: guest._id, name: 'BUY GOLD' });
  const names = async (who: TestUser) => (await read(who, _id)).characters?.map(({ name }) => name);
  const visitor = await server.member('visitor');
  // The visitor gets the name that ada saved, so bo can't change what her readers see. Ada gets
  // the current name.
  expect([await names(visitor), await names(ada)]).toEqual([['Nan'], ['BUY GOLD']]);
});

it('hides secret texts of a story and its cast after secret mode is switched on', async () => {
  const visitor = await server.member('prying');
  const words = { promptDescription: 'OLDEST', description: 'A nun.', advancedMode: true, visibility: 'unlisted' };
  // Una belongs to bo and the story to ada, so each of the two secrets has a different owner who
  // can switch on secret mode.
  const { data: guest } = await call(bo, 'characters', { name: 'Una', ...words });
  const story = {
    title: 'The Cloister',
    promptPlot: 'BURIED',
    plot: 'Snow.',
    advancedMode: true,
    visibility: 'unlisted',
  };
  const { data: lent } = await call(bo, 'characters', { name: 'Otto', visibility: 'unlisted' });
  const { _id } = await save(ada, { ...story, characterSnapshots: [{ _id: guest._id }, { _id: lent._id }] });
  // The chat starts while both texts are still open, so its copy of the story dates from before
  // secret mode and must be filtered when it is read.
  const { data: chat } = await call(visitor, 'chats', { _storylineId: _id });
  // Reads the story, the character and the chat as the visitor and collects the secret words found
  // in any of them. A match without results is null, which becomes an empty list.
  const seen = async () => {
    const roads = [`storylines/${_id}`, `storylines/${_id}/characters/${guest._id}`, `chats/${chat._id}`];
    const all = await Promise.all(roads.map(path => call(visitor, path)));
    return JSON.stringify(all).match(/OLDEST|BURIED/g) ?? [];
  };
  // Both words must be visible at first; otherwise the empty results below would prove nothing.
  expect(new Set(await seen())).toEqual(new Set(['OLDEST', 'BURIED']));
  await call(bo, 'characters', { _id: guest._id, secretMode: true });
  await save(ada, { _id, secretMode: true });
  expect(await seen()).toEqual([]);
  await save(ada, { _id, characterSnapshots: [{ _id: guest._id }], saveAsDraft: true });
  const own = JSON.stringify([await call(ada, `storylines/${_id}`), await call(ada, `storylines/${_id}?draft=true`)]);
  expect(own).toMatch(/"revision":.*Una/);
  // Ada may read her own plot in the saved story and in the draft, but not the description of bo's
  // character, even though that character is in her cast.
  expect(new Set(own.match(/OLDEST|BURIED/g))).toEqual(new Set(['BURIED']));
  // Secrets also stay hidden if the cast is too large to read the current versions.
  await put('characters', { ...lent, description: 'a'.repeat(1_100_000) });
  expect(await seen()).toEqual([]);
  // With the character deleted, and then the story, there is no current record left to ask about
  // secret mode. The older copies must stay hidden all the same.
  await call(bo, `characters/${guest._id}`, undefined, 'DELETE');
  expect(await seen()).toEqual([]);
  await call(ada, `storylines/${_id}`, undefined, 'DELETE');
  expect(await seen()).toEqual([]);
});

it('creates no new version when a story is saved without changes', async () => {
  const { _id: _userId } = (await call(ada, 'auth/profile')).data;
  for (const { _id: id, ...record } of storylines) {
    // Makes a private copy owned by ada, because only the author can save a story.
    const row = { ...record, _userId, visibility: 'private', status: undefined, searchFields: undefined };
    const { _id } = await put('storylines', row);
    // A real change first, so that the version compared below comes from a normal save.
    await save(ada, { _id, changeLog: 'New.' });
    const sent = prepareStorylineForEdit(await read(ada, _id));
    // Sends back what an editor would hold after loading the story, plus two fields that must not
    // count as changes.
    const back = await save(ada, { ...sent, characters: [], engagement: {} });
    // The id is in both lists only so that a failure shows which sample story caused it.
    expect([id, back.version]).toEqual([id, sent.version]);
    expect(back.media).toEqual(sent.media);
  }
});

it('gives each codex entry a unique slug, and keeps it when the title changes', async () => {
  const entry = (title: string, slug?: string) => ({ slug, title, assets: [{ type: 'text', content: title }] });
  // Equal titles get a number from the second one on, and a title without letters or digits falls
  // back to "entry".
  const { _id, codex } = await save(ada, { title: 'Lore', codex: [entry('The Key'), entry('The Key'), entry('?')] });
  expect(codex!.map(({ slug }) => slug)).toEqual(['the-key', 'the-key-2', 'entry']);
  // A slug that the story already has stays with the entry that sends it, even if an earlier entry
  // has the matching title. So "The Lock" keeps the-key, "The Key" moves on to the-key-2, and the
  // unknown made-up is replaced by one made from the title.
  const next = await save(ada, {
    _id,
    codex: [entry('The Key'), entry('The Lock', 'the-key'), entry('New', 'made-up')],
  });
  expect(next.codex!.map(({ slug }) => slug)).toEqual(['the-key-2', 'the-key', 'new']);
  expect((await save(ada, { _id, codex: null })).codex).toBeUndefined();

  const pointers = (ids: string[]) => ids.map(_characterId => ({ type: 'character', _characterId }));
  const { data: guest } = await call(ada, 'characters', { name: 'Odile', visibility: 'unlisted' });
  // Ten pointers to the same character shrink to one.
  const [crowded] = (await save(ada, { _id, codex: [{ title: 'Odile', assets: pointers(Array(10).fill(guest._id)) }] }))
    .codex!;
  expect(crowded!.assets).toHaveLength(1);
  // None of these characters exist. With 101 entries of 20 pointers each, the save asks for 2,020
  // of them and must be refused.
  const crowd = pointers(Array.from({ length: 20 }, (_, i) => `nobody${i}`));
  const entries = Array.from({ length: 101 }, (_, i) => ({ title: `${i}`, assets: crowd }));
  await expect(save(ada, { _id, codex: entries })).rejects.toThrow('too long');
});

it('keeps the codex copy of a character after the original has become private', async () => {
  const { data: guest } = await call(bo, 'characters', { name: 'Nora', visibility: 'unlisted' });
  const entry = { title: 'The diver', assets: [{ type: 'character', _characterId: guest._id }] };
  const { _id } = await save(ada, { title: 'Below', codex: [entry] });
  // Changes bo's character, saves ada's unchanged codex entry again, and returns the first name
  // found in the stored codex.
  const nameAfter = async (change: object) => {
    await call(bo, 'characters', { _id: guest._id, ...change });
    return JSON.stringify((await save(ada, { _id, codex: [entry] })).codex).match(/"name":"(.*?)"/)?.[1];
  };
  // While the character is unlisted, each save refreshes the copy. Once it is private, the save
  // still succeeds but keeps the last copy, so the new name doesn't leak.
  expect(await nameAfter({ name: 'Nora Vane' })).toBe('Nora Vane');
  expect(await nameAfter({ name: 'Her real name', visibility: 'private' })).toBe('Nora Vane');
});

it('saves a very long story within five seconds of CPU time', async () => {
  // Entries 0 to 9 repeat two characters and the others three, which makes 10 × 8,000 + 90 ×
  // 12,000 = 1,160,000 characters of codex text.
  const codex = Array.from({ length: 100 }, (_, i) => ({
    title: `Entry ${i}`,
    description: 'When it rains.',
    assets: [{ type: 'text', content: `${i} `.repeat(4000) }],
  }));
  const toolSettings = [{ toolId: 'codex', mode: 'required', instruction: null }];
  // Assigned inside the measured function, where TypeScript can't see that it happens before the
  // checks; hence the exclamation mark.
  let story!: Awaited<ReturnType<typeof save>>;
  const cost = await measureCpuMs(async () => {
    story = await save(ada, { title: 'Long', plot: 'a'.repeat(100_000), codex, toolSettings });
  });
  // CPU time, unlike time on the clock, doesn't grow while the process waits.
  expect(cost).toBeLessThan(5000);
  expect(story.estimatedCodexOnDemandTokens).toBeGreaterThan(100_000);
  expect(story.estimatedCodexTokens).toBeGreaterThan(100);
  // The total is smaller than the on-demand part alone, so text that is only fetched when needed
  // is not counted in it.
  expect(story.estimatedTotalTokens).toBeLessThan(story.estimatedCodexOnDemandTokens!);
});

it('lets guests write a story with characters, but requires an account to publish it', async () => {
  // A guest has only a token, which is the one field that call reads; the cast covers the rest.
  const guest = { token: await server.guest() } as TestUser;
  const { data } = await call(guest, 'characters', { name: 'Ned', visibility: 'hidden' });
  const story = await save(guest, { title: 'First', characterSnapshots: [{ _id: data._id, update: true }] });
  // Not an error but an answer that asks for an account, with nothing else in it, so the client
  // can react to it.
  expect((await call(guest, 'storylines', { _id: story._id, visibility: 'public' })).data).toEqual({
    signUpRequired: true,
  });
});

it('suggests tags that match the story, and exactly one default model for images', async () => {
  const { data } = await call(ada, 'storylines/tools/media-picker-prompt');
  // Counts the models that have the key at all, because the server leaves it out for all but the
  // default.
  expect(data.models.filter((model: object) => 'mediaPickerDefault' in model)).toHaveLength(1);
  const texts = { plotSummary: 'A detective looks for the murderer on a train in the snow.', firstMessages: ['Clue.'] };
  const tags = (await call(ada, 'tools/storylines/generate/tags', texts)).data.map(
    ({ name }: { name: string }) => name,
  );
  expect(tags).toEqual(expect.arrayContaining(['Detective', 'Whodunit', 'Train']));
  // Guards against a matcher that passes by suggesting every tag.
  expect(tags).not.toContain('Dragon');
  const { data: sample }: { data: Character } = await call(
    ada,
    `characters/${createSampleId('character', 'ferrywoman/morwenna')}`,
  );
  expect(sample.version).toBeGreaterThan(0);
});

it('removes line breaks, invisible characters and stacked accents from names and titles', async () => {
  // Hides a zero-width space, a format character and a direction override among the letters, adds
  // two line breaks, and stacks 20 accents on the last letter. The line breaks must become one
  // space and the invisible characters must vanish.
  const typed = `A\u200bda\u070f\n\n\u202eWinter${'\u0301'.repeat(20)}`;
  const [plain, mark] = ['Ada Winter', '\u0301'];
  const assets = [{ type: 'text', content: 'Cold.' }];
  const { data: character } = await call(ada, 'characters', { name: typed, visibility: 'unlisted' });
  const story = await save(ada, {
    title: typed,
    firstMessages: ['Hi.'],
    codex: [{ title: typed, assets }],
    statSchema: [{ name: typed, type: 'number' }],
  });
  const { data: chat } = await call(ada, 'chats', { _storylineId: story._id });
  const { data: begun } = await call(ada, `chats/${chat._id}/start`, { personaName: typed });
  const names = [
    character.name,
    story.title,
    story.codex![0]!.title,
    story.statSchema![0]!.name,
    begun.players[0].characterSnapshot.name,
  ];
  // Accents are taken out before comparing, because a few may stay. The next check limits them:
  // "Ada Winter" has 10 characters, so a name may have at most 18, which leaves room for 8
  // accents.
  expect(names.map(name => name.replaceAll(mark, ''))).toEqual(Array(5).fill(plain));
  expect(Math.max(...names.map(name => name.length))).toBeLessThan(plain.length + 9);
  // Nothing visible remains of this name, so it is refused like an empty one.
  expect((await call(ada, 'characters', { name: '\u200b\u070f' })).status).toBe(400);
});

it('shortens long runs of line breaks in summaries, and keeps a space at the end', async () => {
  // The space at the end must survive, so cleaning these texts can't simply trim them.
  const high = `The fog${'\n'.repeat(300)}knows every name. `;
  const story = await save(ada, { title: 'High', plotSummary: high, defaultLlmNote: high, firstMessages: ['Hi.'] });
  const { data: character } = await call(ada, 'characters', { name: 'Bo', descriptionSummary: high });
  // 300 line breaks become two, which keeps the paragraph break.
  const low = 'The fog\n\nknows every name. ';
  expect([story.plotSummary, story.defaultLlmNote, character.descriptionSummary]).toEqual([low, low, low]);
});
