/*
 * Calls the character endpoints of a test server and checks who may see, create and change a
 * character. Requests with a token act as a member or guest, those without one as an anonymous
 * reader. Sample stories supply the public content, and `/control/records` inserts rows directly
 * where a test needs a certain owner or status.
 */
import type { Storyline } from '@/types/storyline';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

/**
 * The tests share this server, so each one uses member names of its own.
 */
const server = openTestServer();

const story = `storylines/${createSampleId('storyline', 'ferrywoman')}`;
const morwenna = createSampleId('character', 'ferrywoman/morwenna');
/**
 * Returns just the data and drops the status. Tests that expect a refusal use `server.call`
 * instead.
 */
const read = async (path: string, token?: string) => (await server.call(path, { token })).body.data;

it('shows whether the reader has liked or saved a character', async () => {
  const { token } = await server.member('reader');
  await server.call('userActivities', { token, body: { _characterId: morwenna, type: 'likes' } });
  const character = await read(`characters/${morwenna}`, token);
  expect(character).toMatchObject({ liked: true, saved: false, user: { username: 'threemoons', followed: false } });
  // The like belongs to the reader, so the same character without a token must not show it.
  expect(await read(`characters/${morwenna}`)).toMatchObject({ liked: false });
});

it('shows a story’s copy of a character, and whether the character has a page of its own', async () => {
  const { personaSnapshots = [], title }: Storyline = await read(
    `storylines/${createSampleId('storyline', 'orrin-deep')}`,
  );
  expect(await read(`${story}/characters/${morwenna}`)).toMatchObject({ name: 'Morwenna Hale', liveViewable: true });
  const persona = `storylines/${createSampleId('storyline', 'orrin-deep')}/characters/${personaSnapshots[0]!._id}`;
  expect(await read(persona)).toMatchObject({ liveViewable: false, _snapshotStorylineTitle: title });
  // The persona exists in the other story only. Its id under this story must not be found,
  // although both ids are valid.
  expect((await server.call(`${story}/characters/${personaSnapshots[0]!._id}`)).status).toBe(404);
});

it('lets only the creator of a character disable its comments', async () => {
  const [owner, other] = [await server.member('owner'), await server.member('other')];
  const { _id: _userId } = await read('auth/profile', owner.token);
  // Public and approved from the start, so the last read, which has no token, can see the
  // character without a review.
  const row = { _userId, visibility: 'public', status: 'approved', name: 'Mo' };
  const { _id } = (await server.call('/control/records', { body: { collection: 'characters', row } })).body;
  const close = (token: string) =>
    server.call(`characters/${_id}/comments`, { token, method: 'PUT', body: { commentsDisabled: true } });
  // The refusal comes first: after the owner's change, a wrongly accepted call would no longer
  // stand out in the final read.
  expect((await close(other.token)).status).toBe(403);
  expect((await close(owner.token)).status).toBe(200);
  expect(await read(`characters/${_id}`)).toMatchObject({ commentsDisabled: true });
});

it('creates a character only once for a registered user, and starts a chat with its sheet', async () => {
  const { token } = await server.member('maker');
  // Sent as strings on purpose. The chat at the end must hold the numbers 9 and -2.
  const stats = [{ name: 'Breath', base: '9', modifier: '-2' }];
  const persona = {
    name: ' Ines ',
    description: 'Tired.',
    visibility: 'private',
    sheets: { stats, inventory: [], skills: [] },
  };
  const make = (as: string) => server.call('characters', { token: as, body: persona });
  // A guest may create only hidden characters, so this private one is answered with a request to
  // sign up.
  expect((await make(await server.guest())).body.data).toEqual({ signUpRequired: true });
  const { _id } = (await make(token)).body.data;
  // The body has no draft key, yet repeating it must lead to the same character and not to a
  // second one.
  expect((await make(token)).body.data._id).toBe(_id);
  expect(await read(`characters/${_id}`, token)).toMatchObject({ name: 'Ines', visibility: 'private' });
  // Without a token the private character looks as if it didn't exist.
  expect((await server.call(`characters/${_id}`)).status).toBe(404);

  const body = { _storylineId: createSampleId('storyline', 'orrin-deep') };
  const chat = (await server.call('chats', { token, body })).body.data;
  const start = { _characterId: _id, personaName: 'Ines', firstMessage: '{{user}} wakes.' };
  // The name replaces each placeholder in the opening scene, so a long one would make the text huge.
  const long = { ...start, personaName: 'I'.repeat(30_000), firstMessage: '{{user}}'.repeat(1000) };
  // Filled in, the scene would have 1000 × 30,000 = 30 million letters. The valid start comes
  // afterwards, so this also shows that a refused start leaves the chat usable.
  expect((await server.call(`chats/${chat._id}/start`, { token, body: long })).status).toBe(400);
  const { players } = (await server.call(`chats/${chat._id}/start`, { token, body: start })).body.data;
  expect(players[0].characterSnapshot).toMatchObject({ _id, sheets: { stats: [{ base: 9, modifier: -2 }] } });
});

it('rejects a character with images that belong to another user', async () => {
  const { token } = await server.member('borrower');
  const { _id } = (
    await server.call('/control/records', {
      body: { collection: 'media', row: { _userId: 'another', url: 'media://x.webp' } },
    })
  ).body;
  // Name and visibility are valid, so the image of the other user is the reason for the refusal.
  const body = { name: 'Thief', visibility: 'private', media: [{ _id }] };
  expect((await server.call('characters', { token, body })).status).toBe(403);
});
