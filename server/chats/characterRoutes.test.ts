/*
 * Tests a chat's character copies through the server's routes, from edits and pictures to exports
 * and secrets. Each scenario calls `begin`, which signs up a new member, opens a chat from a story
 * and returns helpers bound to that chat. The helpers build on one another: `write` posts a
 * message and opens the reply's stream, and `tell` waits for that stream to end and returns the
 * finished reply. The tests share one server, so a change to its speed has to be undone by the
 * test that made it.
 */
import type { Character } from '@/types/character';
import type { ChangedCharacter, ChatCharacter, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { CharacterStates } from '../../src/types/snapshots';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();

async function begin(story: string | { _id: string }) {
  // The random name gives each scenario its own member, so chats of different tests don't mix on
  // the shared server.
  const { token } = await server.member(`cast${Math.random().toString(36).slice(2, 9)}`);
  const call = (path: string, body?: object, method?: 'PUT' | 'DELETE' | 'POST') =>
    server.call(path, { token, body, method });
  // Throws on any error status, so a failed setup step stops the test right there. Tests that
  // expect a refusal use `call` and look at the status themselves.
  const request = async <T>(...args: Parameters<typeof call>): Promise<T> => {
    const { status, body } = await call(...args);
    if (status >= 400) throw new Error(`${args[0]}: ${status} ${body?.message}`);
    return body?.data;
  };
  const { _id } = await request<ChatInfo>('chats', {
    _storylineId: typeof story === 'string' ? createSampleId('storyline', story) : story._id,
  });
  const chatPath = `chats/${_id}`;
  await request(`${chatPath}/start`, { personaName: 'Mira' });
  const chat = await request<ChatInfo>(chatPath);
  const newest = async () => (await request<{ data: Message[] }>(`${chatPath}/messages?pageSize=1`)).data[0]!;
  async function write(content: string) {
    // Posting returns two messages, the player's own and the reply still to be written. The second
    // one's id starts the stream.
    const [, reply] = await request<Message[]>(`${chatPath}/messages`, { type: 'normal', content });
    return server.send(`${chatPath}/messages/${reply!._id}/stream/start`, { token, body: { mode: 'normal' } });
  }
  const tell = async (content: string) => {
    // Reading the body to its end waits until the reply is complete; without that, `newest` could
    // return a half-written text.
    await (await write(content)).text();
    return (await newest()).choices[0]!;
  };
  const change = (id: string, body: object) => request<ChangedCharacter>(`${chatPath}/characters/${id}`, body, 'PUT');
  return {
    chatPath,
    call,
    request,
    chat,
    newest,
    write,
    tell,
    change,
    lead: chat.storylineSnapshot!.characterSnapshots![0]!,
  };
}

test('the next reply uses a character’s edited note and new name', async () => {
  const { lead, change, tell, chatPath, request } = await begin('old-iron');
  // The first word of the old name, which the replies after the renaming must no longer contain.
  const first = lead.name!.split(' ')[0]!;
  const told = await tell(`"${first}, what is this place?" I ask.`);
  const { character, chatInfo } = await change(lead._id, { characterNote: 'Wears a red coat now.' });
  expect(character).toMatchObject({ characterNote: 'Wears a red coat now.', name: lead.name });
  expect(chatInfo!.storylineSnapshot!.characterSnapshots![0]).toMatchObject({ characterNote: 'Wears a red coat now.' });
  expect((await tell('I wait and listen.')).content).toContain('Wears a red coat now.');
  // The edited note is worked into one reply only, so the one after it must not repeat the coat.
  expect((await tell('I wait a little longer.')).content).not.toContain('red coat');

  // The blanks around the name are there to show that it is trimmed before it is saved.
  expect((await change(lead._id, { name: ' Rosalind Vale ' })).character).toMatchObject({
    name: 'Rosalind Vale',
    previousNames: [lead.name],
  });
  const replies = [];
  // The character is addressed at the start, named at the end and merely looked at, so that the
  // new name is tried in different kinds of message.
  for (const words of ['"Rosalind, who are you?" I ask.', '"What do you want?" I ask Rosalind.', 'I look at Rosalind.'])
    replies.push((await tell(words)).content);
  expect(replies.join('\n')).toContain('Rosalind');
  expect(replies.join('\n')).not.toContain(first);
  const { data } = await request<{ data: Message[] }>(`${chatPath}/messages?pageSize=20`);
  // Renaming must not rewrite the past: the reply told under the old name still has exactly the
  // same text.
  expect(data.some(({ choices }) => choices[0]!.content === told.content)).toBe(true);
});

test('a character sheet edited while a reply is written keeps the edit, and the reply is complete', async () => {
  const { request, chatPath, chat, write, newest, tell } = await begin('borrowed-winters');
  const player = chat.players![0]!._characterId!;
  await tell('I wait and listen.');
  const before = (await newest()).choices[0]!;
  const sheetPath = (choiceId: string) => `${chatPath}/message-choices/${choiceId}/character-state`;
  const sheets = chat.players![0]!.characterSnapshot!.sheets!;

  // Holds the stream back so that the sheet is saved while the reply is still being written.
  await server.call('/control/speed', { body: { full: false, held: true } });
  const reply = await write('I open the door.');
  const characterState = { ...sheets, inventory: [{ name: 'Red coat', quantity: 1, equipped: true }] };
  // The request names the previous reply, because that is the one a player still has in view. The
  // assertion on `_id` further down shows that the edit was stored with the reply in progress.
  const saved = await request<{ characterState: CharacterStates; _messageChoiceId: string }>(
    sheetPath(before._id),
    { characterId: player, characterState },
    'PUT',
  );
  expect(saved.characterState[player]!.inventory).toEqual(characterState.inventory);
  // Has to come before `reply.text()`, which waits for the end of the stream that was held back.
  await server.call('/control/speed', { body: { full: true } });
  await reply.text();
  const { _id, content, characterState: after } = (await newest()).choices[0]!;
  expect(_id).toBe(saved._messageChoiceId);
  // Checks that saving the sheet in the middle didn't cut the text short.
  expect(content!.length).toBeGreaterThan(20);
  expect(after![player]!.inventory).toEqual(characterState.inventory);
  // The next reply starts from the edited sheet, so the inventory is carried on and not just kept
  // in one place.
  expect((await tell('I go on.')).characterState![player]!.inventory).toEqual(characterState.inventory);
});

test('pictures of a character can be drawn, edited, described, used as cover or appearance, and deleted', async () => {
  const { request, chatPath, lead, change, call, newest, tell } = await begin('old-iron');
  const path = `${chatPath}/characters/${lead._id}`;
  const start = await request<ChatCharacter>(path);
  expect(start.lockedMediaCounts).toBeDefined();
  // A prompt of nothing but blanks is refused.
  expect((await call(`${path}/generate-media`, { prompt: '  ' })).status).toBe(400);
  const drawn = await request<ChangedCharacter>(`${path}/generate-media`, { prompt: 'In a red coat, at noon' });
  const picture = drawn.character!.media![0]!;
  expect(start.media!.map(({ _id }) => _id)).not.toContain(picture._id);

  // Replacing the original keeps the picture's id and the number of pictures; only the URL
  // changes. References to the id, such as a cover, therefore stay valid.
  const edit = { _mediaId: picture._id, editPrompt: 'At night', replaceOriginal: true };
  const edited = await request<ChangedCharacter>(`${path}/edit-media`, edit);
  expect(edited.character!.media).toHaveLength(drawn.character!.media!.length);
  const [now] = edited.character!.media!;
  expect(now).toMatchObject({ _id: picture._id });
  expect(now!.url).not.toBe(picture.url);

  const described = await change(lead._id, { mediaDescription: { _mediaId: picture._id, description: ' A coat. ' } });
  expect(described.character!.media![0]!.description).toBe('A coat.');
  expect((await change(lead._id, { _coverId: picture._id })).character!.cover!.url).toBe(now!.url);
  // An appearance is stored with a reply, so there has to be one before it can be set.
  await tell('I wait.');
  const worn = { _messageChoiceId: (await newest()).choices[0]!._id, _mediaId: picture._id };
  const { characterState } = await request<{ characterState: CharacterStates }>(
    `${path}/active-appearance`,
    worn,
    'PUT',
  );
  expect(characterState[lead._id]!.activeAppearance).toEqual({ _mediaId: picture._id });

  // The deleted picture is the current cover, so this also tests that another image takes its
  // place.
  const left = await change(lead._id, { _deleteMediaId: picture._id });
  const ids = left.character!.media!.map(({ _id }) => _id);
  expect(ids).toEqual(expect.arrayContaining(start.media!.map(({ _id }) => _id)));
  expect(ids).not.toContain(picture._id);
  expect(left.character!.cover!.url).toBeTruthy();
  // A picture that has been deleted can't be chosen as the cover again.
  expect((await call(path, { _coverId: picture._id }, 'PUT')).status).toBe(404);
});

test('a picture of a character introduced by the story can be edited, and exports omit its prompt', async () => {
  const { request, chatPath, tell } = await begin('orrin-deep');
  // Turns on the tool that this story needs to add a character of its own.
  await request(chatPath, { settings: { enabledTools: ['character-manager'] } }, 'PUT');
  await tell('I wait and listen.');
  await tell('I call my old friend Tomas over.');
  const [tomas] = (await request<ChatInfo>(chatPath)).storyCharacters!;
  const path = `${chatPath}/characters/${tomas!._id}`;
  const { cover, media } = await request<ChatCharacter>(path);
  // The portrait is in the media list under the same id as the cover, which is what lets the edit
  // below find it.
  expect(media).toMatchObject([{ _id: cover!._id, url: cover!.url }]);
  const edited = await request<ChangedCharacter>(`${path}/edit-media`, {
    _mediaId: cover!._id,
    editPrompt: 'At night',
    replaceOriginal: true,
  });
  // Editing the picture has to renew the cover too, although the request names only a media id.
  expect(edited.character!.cover!.url).not.toBe(cover!.url);

  // An exported character can be published, so it must not contain prompts from the chat.
  expect(JSON.stringify(edited.character)).toContain('At night');
  const { storyCharacters = [] } = await request<ChatInfo>(`${path}/export`, {}, 'POST');
  const [{ _exportedCharacterId } = {}] = storyCharacters as Partial<ChatCharacter>[];
  const own = await request<Character>(`characters/${_exportedCharacterId}`);
  expect(own.media).toMatchObject([{ url: edited.character!.cover!.url }]);
  expect(JSON.stringify(own)).not.toContain('At night');
});

test('the response to a player’s character note doesn’t reveal the author’s hidden description', async () => {
  // Borrows the author of an existing story, because players who are the author of their story may
  // see its secrets.
  const { _userId } = (await server.call(`storylines/${createSampleId('storyline', 'flat-nine')}`)).body.data;
  const mo = { name: 'Mo', description: 'A miller.', promptDescription: 'Mo has burnt the mill.' };
  // The story is secret both times, but the character is marked as secret only in the first round.
  // In the second, the protection has to come from the story alone.
  for (const secret of [{ secretMode: true }, {}]) {
    const cast = { _id: createSampleId('character', `mo ${secret.secretMode}`), _userId, ...mo, ...secret };
    const row = { _userId, title: 'The Mill', visibility: 'unlisted', secretMode: true, characterSnapshots: [cast] };
    const { _id } = (await server.call('/control/records', { body: { collection: 'storylines', row } })).body;
    const { change } = await begin({ _id });
    const noted = async (characterNote: string) => {
      const { character } = await change(cast._id, { characterNote });
      return (character as { changes?: string[] }).changes;
    };
    // "has burnt" is in the hidden description and "has built" isn't, yet both are reported as
    // new. An answer that differed would tell the player which guess is right. Each note replaces
    // the one before, so the list holds a single entry.
    for (const guess of ['has burnt', 'has built', 'has burnt the mill']) expect(await noted(guess)).toEqual([guess]);
    // Clearing the note removes its entry and leaves an empty list.
    expect(await noted('')).toEqual([]);
  }
});

test('players can’t read a secret character’s example dialogue, but can read their own version of it', async () => {
  const { _userId } = (await server.call(`storylines/${createSampleId('storyline', 'flat-nine')}`)).body.data;
  // The translation holds the same text, since hiding only the main field would still give it
  // away.
  const locale = { code: 'de', data: { exampleDialogue: 'BURIED' } };
  const cast = {
    _id: createSampleId('character', 'mute'),
    _userId,
    name: 'Mo',
    secretMode: true,
    exampleDialogue: 'BURIED',
    locale,
  };
  const row = { _userId, title: 'The Mill', visibility: 'unlisted', characterSnapshots: [cast] };
  const { _id } = (await server.call('/control/records', { body: { collection: 'storylines', row } })).body;
  const { request, chatPath, change } = await begin({ _id });
  const path = `${chatPath}/characters/${cast._id}`;
  // Covers the chat, its character, the storyline and the storyline's character, as each of these
  // responses could carry the text.
  for (const seen of [chatPath, path, `storylines/${_id}`, `storylines/${_id}/characters/${cast._id}`])
    expect(JSON.stringify(await request(seen))).not.toContain('BURIED');
  // Saving an empty field doesn't delete the hidden text.
  await change(cast._id, { exampleDialogue: '' });
  // An empty save must not mark the dialogue as the player's own, because that mark makes the
  // field readable.
  expect(await request(path)).not.toHaveProperty('hasOwnDialogue');
  await change(cast._id, { exampleDialogue: 'Mo: Aye.' });
  // The player's own text can be read although the character stays secret.
  expect(await request(path)).toMatchObject({ exampleDialogue: 'Mo: Aye.', secretMode: true });
});

test('the only persona of a chat can’t be deleted', async () => {
  const { call, chatPath, chat } = await begin('old-iron');
  const id = chat.players![0]!._characterId;
  // The query says that the id belongs to a player. The refusal is a bad request and not a missing
  // character.
  expect((await call(`${chatPath}/characters/${id}?type=player`, undefined, 'DELETE')).status).toBe(400);
});
