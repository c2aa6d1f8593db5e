/*
 * Exercises the chat routes for cast, sheets, gallery and reply pictures through one test server
 * that the tests share. A test first calls `begin`, which creates a member, creates a chat from a
 * sample storyline and starts it. The helpers it returns then send calls as that member and have
 * replies generated. The tests stay apart because each works with its own member and chat.
 */
import type { ChatInfo } from '@/types/chat';
import type { ChatGalleryCollection, StoryMediaPage } from '@/types/gallery';
import type { MediaRecord } from '@/types/media';
import type { Message } from '@/types/message';
import type { CharacterStates } from '../../src/types/snapshots';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();

async function begin(story: string) {
  // `toString(36)` gives text such as "0.k3f9x2", and `slice(2, 7)` skips "0." and keeps up to
  // five characters. The suffix lets several tests play the same story under different member
  // names. `replace` with a string removes only the first hyphen, which is enough for names such
  // as "old-iron".
  const { token } = await server.member(`${story}${Math.random().toString(36).slice(2, 7)}`.replace('-', ''));
  // Returns the whole answer including its status, so tests of rejected calls use this one.
  const call = (path: string, body?: object, method?: 'PUT' | 'DELETE' | 'POST') =>
    server.call(path, { token, body, method });
  // Keeps only `body.data` and doesn't check the status, so a rejected call shows up later as
  // missing data.
  const request = async <T>(...args: Parameters<typeof call>): Promise<T> => (await call(...args)).body?.data;
  const { _id } = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', story) });
  const chatPath = `chats/${_id}`;
  await request(`${chatPath}/start`, { personaName: 'Mira' });
  const chat = () => request<ChatInfo>(chatPath);
  return {
    token,
    call,
    request,
    chatPath,
    chat,
    // Plays one turn and returns the finished reply. Posting the player's message answers with two
    // messages, and the second is the reply that still has to be streamed.
    async tell(content: string) {
      const [, reply] = await request<Message[]>(`${chatPath}/messages`, { type: 'normal', content });
      const stream = `${chatPath}/messages/${reply!._id}/stream/start`;
      // `text()` resolves only when the stream has ended. Without waiting for it, the next request
      // could read a reply that is still incomplete.
      await (await server.send(stream, { token, body: { mode: 'normal' } })).text();
      // The reply is fetched again, because the copy from the first call was made before its text
      // was generated.
      const { data } = await request<{ data: Message[] }>(`${chatPath}/messages?pageSize=1`);
      return data[0]!;
    },
  };
}

test('characters can be added to a chat, disabled and removed', async () => {
  const { chatPath, call, request, chat } = await begin('ferrywoman');
  const stranger = createSampleId('character', 'orrin-deep/ilse');
  // Keeps the order of the snapshots, so the comparisons below check the order of the cast as well
  // as its members.
  const cast = (info: ChatInfo) => info.storylineSnapshot!.characterSnapshots!.map(({ _id }) => _id);
  const first = cast(await chat())[0]!;

  const more = await request<ChatInfo>(`${chatPath}/characters`, { _characterId: stranger, type: 'character' });
  expect(cast(more)).toContain(stranger);
  // A character can be in the cast only once, so adding the same id again is rejected.
  expect((await call(`${chatPath}/characters`, { _characterId: stranger, type: 'character' })).status).toBe(400);

  const off = await request<ChatInfo>(`${chatPath}/toggle-character`, { _characterId: first, disabled: true }, 'PUT');
  expect(off._disabledCharacterIds).toEqual([first]);
  // The character is switched off when it is removed, so this also checks that its id leaves the
  // list of disabled characters. Switching it off again must then fail, because it is no longer in
  // the cast.
  const gone = await request<ChatInfo>(`${chatPath}/characters/${first}?type=character`, undefined, 'DELETE');
  expect(cast(gone)).toEqual(cast(more).filter(id => id !== first));
  expect(gone._disabledCharacterIds).toEqual([]);
  expect((await call(`${chatPath}/toggle-character`, { _characterId: first, disabled: true }, 'PUT')).status).toBe(404);
});

test('chats don’t use the names of deleted users, because others may have them now', async () => {
  const author = await server.member('leaver');
  const body = { name: 'Ilse', visibility: 'unlisted' };
  // The character belongs to a different member than the chat, so deleting its creator's account
  // leaves the chat in place.
  const { _id: _characterId } = (await server.call('characters', { token: author.token, body })).body.data;
  const { chatPath, request, call } = await begin('ferrywoman');
  const more = await request<ChatInfo>(`${chatPath}/characters`, { _characterId, type: 'character' });
  // Shows that the name was in the chat before the account was deleted. Otherwise the final check
  // would pass even if the name had never been there.
  expect(more.storylineSnapshot!.characterSnapshots!.at(-1)).toMatchObject({ creatorUsername: 'leaver' });
  const leaving = { token: author.token, body: { currentPassword: author.password } };
  await server.call('auth/profile', { method: 'DELETE', ...leaving });
  // Searches the whole answer as text, so the name is found in whatever field it appears.
  for (const path of [chatPath, `${chatPath}/characters/${_characterId}`])
    expect(JSON.stringify((await call(path)).body)).not.toContain('leaver');
});

test('characters that are switched off don’t answer', async () => {
  const { chatPath, request, chat, tell } = await begin('old-iron');
  const [lead] = (await chat()).storylineSnapshot!.characterSnapshots!;
  // Takes only the first word, because a story may call a character by the first name alone.
  const name = lead!.name!.split(' ')[0]!;
  await request(`${chatPath}/toggle-character`, { _characterId: lead!._id, disabled: true }, 'PUT');
  const reply = await tell('"Who are you?" I ask.');
  // An empty reply would pass the next check without proving anything.
  expect(reply.choices[0]!.content).toBeTruthy();
  // Only speech is ruled out, in both word orders. The text may still mention the character.
  expect(reply.choices[0]!.content).not.toMatch(new RegExp(`says ${name}|${name} says`));
});

test('a character sheet edited by the player is saved and kept by the next reply', async () => {
  const { chatPath, call, request, chat, tell } = await begin('borrowed-winters');
  const { players, storylineSnapshot } = await chat();
  const { _id, sheets } = players![0]!.characterSnapshot!;
  const [stat] = storylineSnapshot!.statSchema!;
  expect(sheets!.stats!.map(({ name }) => name)).toContain(stat!.name);

  // The numbers are sent as text here: '7' and '-2' must come back as 7 and -2, while the rest of
  // the sheet is returned unchanged.
  const sheet = {
    stats: [{ name: stat!.name, type: stat!.type, base: '7', modifier: '-2' }],
    inventory: [{ name: 'Rope', quantity: 2, equipped: true }],
    skills: [],
    custom: 'Owes the ferry a song.',
  };
  const saved = await request<{ characterState: CharacterStates }>(`${chatPath}/characters/${_id}/sheet`, sheet, 'PUT');
  expect(saved.characterState[_id!]).toEqual({
    ...sheet,
    stats: [{ name: stat!.name, type: stat!.type, base: 7, modifier: -2 }],
  });
  // Sends the same valid sheet, so the 404 can only come from the unknown character id.
  expect((await call(`${chatPath}/characters/nobody/sheet`, sheet, 'PUT')).status).toBe(404);
  const reply = await tell('I wait and listen.');
  const state = reply.choices[0]!.characterState?.[_id!];
  // A reply doesn't have to carry a character state, so the inventory is compared only if there is
  // one.
  if (state) expect(state.inventory).toEqual(sheet.inventory);
});

test('the gallery lists unlocked images and only counts locked ones', async () => {
  const { chatPath, request, tell } = await begin('borrowed-winters');
  const before = await request<ChatGalleryCollection>(`${chatPath}/gallery/collection`);
  // Flattens the locked counts of the storyline and of each character into one list of numbers,
  // which `sum` adds up.
  const hidden = ({ characters, storyline }: ChatGalleryCollection) =>
    [storyline!, ...characters].flatMap(({ lockedMediaCounts }) => Object.values(lockedMediaCounts));
  const sum = (counts: number[]) => counts.reduce((all, count) => all + count, 0);
  expect(sum(hidden(before))).toBeGreaterThan(10);
  expect(before.totals).toEqual({ collected: before.illustrations!.total, total: expect.any(Number) });

  // A set, because the same image may appear in several replies but is unlocked only once.
  const seen = new Set<string>();
  for (const words of [
    'I laugh out loud.',
    'I shout at him, furious.',
    'I cry.',
    'I gasp, suddenly.',
    'I am afraid.',
  ]) {
    const { choices } = await tell(words);
    // Inside this loop `hidden` is the field of the snapshot, not the function above.
    for (const { _id, hidden } of choices[0]!.mediaSnapshots ?? []) if (hidden) seen.add(_id);
  }
  const after = await request<ChatGalleryCollection>(`${chatPath}/gallery/collection`);
  const unlocked = [after.storyline!, ...after.characters].flatMap(({ unlockedMediaIds }) => unlockedMediaIds);
  expect(new Set(unlocked)).toEqual(seen);
  // Each newly seen image must leave the locked count exactly once: with 12 locked and 3 seen, 9
  // remain.
  expect(sum(hidden(after))).toBe(sum(hidden(before)) - seen.size);
});

test('a picture of a reply can be edited for a price, by one request at a time, and removed', async () => {
  const { chatPath, token, call, request, tell } = await begin('borrowed-winters');
  const reply = await tell('I open the door.');
  const place = `${chatPath}/messages/${reply._id}/choices/${reply.choices[0]!._id}`;
  await (await server.send(`${place}/generate-light-novel`, { token, body: {} })).text();

  const read = (filter: string) => request<StoryMediaPage>(`${chatPath}/storyMedia?page=1&pageSize=24&${filter}`);
  const [picture] = (await read('mediaType=light-novel')).data;
  expect((await read('category=adaptations')).totalCount).toBe(1);
  expect((await read('type=video')).totalCount).toBe(0);

  const edit = { editPrompt: ' Make it black and white. ' };
  const { media, cost } = await request<{ media: MediaRecord; cost: { totalCost: number } }>(
    `media/${picture!._id}/edit-replace`,
    edit,
  );
  expect(cost.totalCost).toBe(0.02);
  // The edit keeps the id of the picture and remembers the previous address as its base, while the
  // picture itself gets a new address.
  expect(media).toMatchObject({ _id: picture!._id, editData: { baseMediaUrl: picture!.url } });
  expect(media.url).not.toBe(picture!.url);
  expect((await read('category=adaptations')).data[0]).toMatchObject({ url: media.url, editData: media.editData });
  // Two edits at the same time: one must be rejected, because it would be charged and then overwritten.
  const change = (editPrompt: string) => call(`media/${picture!._id}/edit-replace`, { editPrompt });
  // Both calls are sent before either has been answered. Either one may win, so the statuses are
  // sorted before they are compared.
  const answers = await Promise.all(['Make it darker.', 'Make it brighter.'].map(change));
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);

  expect((await call(`${chatPath}/storyMedia/${picture!._id}`, undefined, 'DELETE')).status).toBe(200);
  expect((await read('category=adaptations')).totalCount).toBe(0);
  expect((await call(`${chatPath}/storyMedia/${picture!._id}`, undefined, 'DELETE')).status).toBe(404);
});
