/*
 * Tests works that come from the sister edition, through HTTP calls to a test server. Signing in
 * is enough to give an account its mirrored story and game master, so the tests look these up
 * instead of creating them. They then check who may change or copy them and which version a story
 * keeps.
 */
import type { Storyline } from '@/types/storyline';
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * Returns a call function bound to the new account's token, so that several users can act side by
 * side in one test.
 */
async function signInAndImportWorks(email: string) {
  const postBody = await server.credential(email);
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp';
  const { idToken: token } = (await server.call(path, { body: { postBody, returnSecureToken: true } })).body;
  return async (path: string, body?: object, method?: 'PUT' | 'DELETE') => {
    const answer = await server.call(path, { token, body, method });
    return { status: answer.status, data: answer.body?.data };
  };
}

it('creates only one editable copy of a story from the sister edition', async () => {
  const call = await signInAndImportWorks('ada@example.com');
  const { _id: userId } = (await call('auth/profile')).data;
  const own = async (): Promise<Storyline[]> => (await call(`search?type=storyline&_userId=${userId}`)).data.data;
  const [mirrored] = await own();
  expect(mirrored).toMatchObject({ title: 'The Tin Parliament', mirroredFrom: 'nuvo' });
  const path = `storylines/${mirrored!._id}`;
  // The mirrored story itself can't be edited, even by its author; that needs a copy.
  expect((await call('storylines', { _id: mirrored!._id, title: 'Mine' })).status).toBe(403);

  await call(`${path}/mirror-visibility`, { localVisibility: 'private' }, 'PUT');
  // This request has no token, so it sees what a visitor sees. Null then removes the local
  // restriction again.
  expect((await server.call(path)).status).toBe(404);
  await call(`${path}/mirror-visibility`, { localVisibility: null }, 'PUT');
  expect((await server.call(path)).status).toBe(200);

  const { data } = await call(`${path}/import-copy`, {});
  // A repeated copy request answers with the id of the first copy, so a client can open that one.
  expect(await call(`${path}/import-copy`, {})).toEqual({ status: 409, data: { copyId: data._id } });
  const copy = (await call('storylines', { _id: data._id, title: 'Mine' })).data;
  expect(copy).toMatchObject({ title: 'Mine', visibility: 'private', characterSnapshots: [{ name: 'Bolt' }] });
  // The cast was copied too, so the character in the snapshot is an editable record of this user.
  expect((await call('characters', { _id: copy.characterSnapshots[0]._id, name: 'Nut' })).status).toBe(200);
});

it('lets only the author of an older game master edit it, and use it in a story instead of functions', async () => {
  const call = await signInAndImportWorks('bo@example.com');
  const [master] = (await call('dm-configs')).data.dmConfigs;
  expect(master).toMatchObject({ version: 1, systemPrompt: expect.stringContaining('d20') });
  const tools = [{ toolId: 'dice-roll', mode: 'required', instruction: null }];
  const story = {
    title: 'Yard',
    _dmConfigId: master._id,
    dmConfigSnapshot: master,
    dmMode: 'required',
    toolSettings: tools,
  };
  const { data } = await call('storylines', story);
  // The tools were sent but are stored as an empty list, because the story uses a game master.
  expect(data).toMatchObject({ _dmConfigName: master.name, dmConfigSnapshot: { version: 1 }, toolSettings: [] });

  expect((await call('dm-configs', { ...master, name: 'Newer' }, 'PUT')).status).toBe(200);
  expect((await call(`dm-configs/${master._id}`)).data.dmConfig).toMatchObject({ name: 'Newer', version: 2 });
  const before = (await call('storylines', { ...data, title: 'Yard 2' })).data;
  // The story keeps the snapshot it was saved with, version 1, while dmConfig shows the current
  // version 2.
  expect(before).toMatchObject({ dmConfigSnapshot: { version: 1 }, dmConfig: { version: 2 } });
  const stranger = await signInAndImportWorks('cy@example.com');
  expect((await stranger(`dm-configs/${master._id}`)).status).toBe(403);
  expect((await stranger('storylines', { title: 'Theft', _dmConfigId: master._id })).status).toBe(403);
  await call(`dm-configs/${master._id}`, undefined, 'DELETE');
  // Null detaches the game master from the story, even though its record has already been deleted.
  expect((await call('storylines', { _id: data._id, _dmConfigId: null })).data.dmConfigSnapshot).toBeUndefined();
});
