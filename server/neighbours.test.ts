/*
 * Tests through the API that what one user does can't expose another's data or overload the
 * server. Each test creates its own members, so the tests don't depend on each other although they
 * share a server. Very large characters are written through a control route instead of the
 * characters route.
 */
import type { Character } from '@/types/character';
import { openTestServer } from './testing';

const server = openTestServer();
const long = 'x'.repeat(1_000_000);

/**
 * Adds a character row and returns it as stored. A row that already has an _id is passed in to
 * change that character.
 */
const grown = async (row: Partial<Character>) =>
  (await server.call('/control/records', { body: { collection: 'characters', row } })).body as Character;

describe('protection of users from each other', () => {
  it('removes a persona from another user’s profile when its author makes it private', async () => {
    const [author, player] = [await server.member('Author'), await server.member('Player')];
    const open = { name: 'Odile', description: 'A ferrywoman.', visibility: 'unlisted' };
    const { _id } = (await server.call('characters', { token: author.token, body: open })).body.data;
    const choose = { method: 'PUT', token: player.token, body: { _defaultCharacterId: _id } } as const;
    expect((await server.call('auth/profile', choose)).body.data.defaultCharacter.name).toBe('Odile');
    // With an _id, the same route changes the existing persona instead of creating one.
    const body = { _id, description: 'My diary.', visibility: 'private' };
    await server.call('characters', { token: author.token, body });
    const profile = await server.call('auth/profile', { token: player.token });
    expect(profile.body.data.defaultCharacter).toBeNull();
  });

  it('handles a codex with thousands of references to one large character', async () => {
    const { token, uid } = await server.member('Lexicographer');
    const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
    const { _id: _characterId } = await grown({ _userId, name: uid, description: long });
    // 100 entries with 50 references each make 5000 references to a character of a million
    // letters. Copying its description for each one would take five billion letters.
    const assets = Array.from({ length: 50 }, () => ({ type: 'character', _characterId }));
    const codex = Array.from({ length: 100 }, (_, i) => ({ title: `Entry ${i}`, assets }));
    const story = await server.call('storylines', {
      token,
      body: { title: 'The Codex', firstMessages: ['Hi.'], codex },
    });
    expect(story.status).toBe(200);
    const chat = await server.call('chats', { token, body: { _storylineId: story.body.data._id } });
    const entries = await server.call(`chats/${chat.body.data._id}/codex`, { token });
    expect(entries.body.data.entries).toHaveLength(100);
  });

  it('shows the story’s own copy of its cast if the characters have become too large', async () => {
    const { token } = await server.member('Gardener');
    const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
    const cast = [];
    for (const name of ['Ada', 'Bo', 'Cy', 'Di', 'Ed'])
      cast.push(await grown({ _userId, name, visibility: 'unlisted' }));
    const body = { title: 'The Garden', visibility: 'unlisted', characterSnapshots: cast.map(({ _id }) => ({ _id })) };
    const { _id } = (await server.call('storylines', { token, body })).body.data;
    // The characters grow after the story was created, so the copies in the story still have no
    // description. That is why undefined is expected below, together with the old names.
    for (const one of cast) await grown({ ...one, description: long });
    // Read without a token, as a visitor who isn't signed in.
    const { characters } = (await server.call(`storylines/${_id}`)).body.data;
    expect(characters.map(({ name, description }: Character) => [name, description])).toEqual(
      cast.map(({ name }) => [name, undefined]),
    );
  });

  it('rejects a language code that is too long', async () => {
    // The code has 4 + 9 × 1000 = 9004 characters. Its parts have eight letters, as language tags
    // allow, so that the total length is what must cause the rejection.
    const languageCode = `en-x${'-aaaaaaaa'.repeat(1000)}`;
    const { token } = await server.member('Polyglot');
    expect((await server.call('storylines', { token, body: { title: 'Babel', languageCode } })).status).toBe(400);
  });

  it('invalidates the link to a partner’s page when the password changes', async () => {
    const { token, password: currentPassword } = await server.member('Owner');
    const { url } = (await server.call('torox/support', { token })).body.data;
    // The link is opened without a token, so whoever has the URL can read the page. It must work
    // before the change, or the 404 afterwards would prove nothing.
    expect((await fetch(url)).status).toBe(200);
    await server.call('auth/password', { method: 'PUT', token, body: { currentPassword, newPassword: 'other words' } });
    expect((await fetch(url)).status).toBe(404);
  });
});
