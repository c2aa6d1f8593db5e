/*
 * Asks a running test server about characters: how a reader's like shows in the answer, how the
 * people of a storyline are read through it, and who may close a page to comments. One server
 * serves the whole file, so what one test writes is still there for the next.
 */
import type { Storyline } from '@/types/storyline';
import { startTestServer, type TestServer } from '../kit/testing';
import { idOf } from '../world/ids';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

const story = `storylines/${idOf('storyline', 'ferrywoman')}`;
const morwenna = idOf('character', 'ferrywoman/morwenna');
/**
 * Without a token it asks as a guest. It drops the status, so tests of a refusal use server.call
 * directly.
 */
const read = async (path: string, token?: string) => (await server.call(path, { token })).body.data;

it('tells a reader what they think of a character', async () => {
  const { token } = await server.member('reader');
  await server.call('userActivities', { token, body: { _characterId: morwenna, type: 'likes' } });
  const character = await read(`characters/${morwenna}`, token);
  expect(character).toMatchObject({ liked: true, saved: false, user: { username: 'threemoons', followed: false } });
  // The like belongs to the reader and not to the character: a guest sees the same one as not
  // liked.
  expect(await read(`characters/${morwenna}`)).toMatchObject({ liked: false });
});

it('shows the people of a story as the story has them, and whom one may visit outside it', async () => {
  const { personaSnapshots = [], title }: Storyline = await read(`storylines/${idOf('storyline', 'orrin-deep')}`);
  expect(await read(`${story}/characters/${morwenna}`)).toMatchObject({ name: 'Morwenna Hale', liveViewable: true });
  const persona = `storylines/${idOf('storyline', 'orrin-deep')}/characters/${personaSnapshots[0]!._id}`;
  expect(await read(persona)).toMatchObject({ liveViewable: false, _snapshotStorylineTitle: title });
  // The persona exists, but in the other story, so under this one it is not found.
  expect((await server.call(`${story}/characters/${personaSnapshots[0]!._id}`)).status).toBe(404);
});

it('lets only its creator open and close a page to comments', async () => {
  const [owner, other] = [await server.member('owner'), await server.member('other')];
  const { _id: _userId } = await read('auth/profile', owner.token);
  const row = { _userId, visibility: 'public', status: 'approved', name: 'Mo' };
  // The row is put straight into the collection, because the route that makes characters accepts
  // private ones only.
  const { _id } = (await server.call('/control/records', { body: { collection: 'characters', row } })).body;
  const close = (token: string) =>
    server.call(`characters/${_id}/comments`, { token, method: 'PUT', body: { commentsDisabled: true } });
  expect((await close(other.token)).status).toBe(403);
  expect((await close(owner.token)).status).toBe(200);
  expect(await read(`characters/${_id}`)).toMatchObject({ commentsDisabled: true });
});
