/*
 * Tests reading and changing the user's own profile through real requests to a test server. Each
 * test creates its own members or guests and sends changes with the helper `change`, which returns
 * the new profile on success and the error message otherwise. The same helper can therefore check
 * both results.
 */
import { readFile } from 'node:fs/promises';
import { createSampleId } from '../../world/ids';
import { openTestServer, type TestUser } from '../testing';

describe('the user’s own profile', () => {
  const server = openTestServer();

  const change = async (token: string, body: object) => {
    const answer = await server.call('auth/profile', { method: 'PUT', token, body });
    return answer.status === 200 ? answer.body.data : answer.body.message;
  };

  // The second request sends only one chat setting, and the model from the first must survive,
  // because settings are merged. The balance stays at 10 although the request asked for a million.
  it('changes only the fields in the request, and ignores protected ones', async () => {
    const { token } = await server.member('ada');
    await change(token, {
      bio: 'Reads at night.',
      defaultChatSettings: { _llmId: createSampleId('llm', 'candle') },
      freeBalance: 1e6,
      admin: true,
    });
    const changed = await change(token, { defaultChatSettings: { overrideCreatorSettings: true } });
    expect(changed).toMatchObject({
      bio: 'Reads at night.',
      defaultChatSettings: { _llmId: createSampleId('llm', 'candle'), overrideCreatorSettings: true },
      availableFreeBalance: 10,
    });
    expect(changed.admin).toBeUndefined();
    // Null removes all chat settings, unlike an object, which is merged into them.
    expect((await change(token, { defaultChatSettings: null })).defaultChatSettings).toBeUndefined();
  });

  it('accepts only existing models for new chats, and expensive ones only for full accounts', async () => {
    const guest = await server.guest();
    // The parameter is `unknown` so that the test can also send values of a wrong type.
    const begin = (_llmId: unknown) => change(guest, { defaultChatSettings: { _llmId } });
    expect((await begin(createSampleId('llm', 'tallow'))).defaultChatSettings._llmId).toBe(
      createSampleId('llm', 'tallow'),
    );
    expect(await begin(createSampleId('llm', 'nine-moons'))).toBe('This model needs a full account.');
    expect(await begin('none')).toBe('This model could not be found.');
    expect(await begin({})).toBe('"defaultChatSettings._llmId" must be a text.');
    // Null is allowed here: it clears the chosen model and skips the check for allowed models.
    expect((await begin(null)).defaultChatSettings._llmId).toBeNull();
  });

  it('rejects a username that is taken, and a second change within 30 days', async () => {
    const { token } = await server.member('bo');
    await server.member('cy');
    // Names are compared without regard to case, so "CY" collides with "cy". The failed attempt
    // doesn't start the 30 days, so the next change succeeds.
    expect(await change(token, { username: 'CY' })).toBe('This username is taken.');
    expect((await change(token, { username: 'bodil' })).username).toBe('bodil');
    // The user's own former name isn't reported as taken. Only the waiting time prevents the
    // change back.
    expect(await change(token, { username: 'bo' })).toMatch(/once every 30 days/);
  });

  it('shows the user’s current name on older stories, and keeps the former name reserved', async () => {
    const [una, vic] = [await server.member('una'), await server.member('vic')];
    const body = { title: 'Under Her Name', firstMessages: ['Hi.'], visibility: 'unlisted' };
    // The story is created before the name changes, so a name copied at that time would show up as
    // "una" below.
    const { _id, _userId } = (await server.call('storylines', { token: una.token, body })).body.data;
    expect((await change(una.token, { username: 'ursula' })).username).toBe('ursula');
    expect(await change(vic.token, { username: 'Una' })).toBe('This username is taken.');
    const page = await server.call(`storylines/${_id}`, { token: vic.token });
    const cards = await server.call(`search?_userId=${_userId}&type=storyline`, { token: una.token });
    const chat = await server.call('chats', { token: vic.token, body: { _storylineId: _id } });
    const played = (await server.call(`chats/${chat.body.data._id}`, { token: vic.token })).body.data;
    // These are the four places where a reader meets the name: the story's page, a search result,
    // and the story and its snapshot within a chat.
    const shown = [page.body.data, cards.body.data.data[0], played.storyline, played.storylineSnapshot];
    expect(shown.map(({ creatorUsername }) => creatorUsername)).toEqual(Array(4).fill('ursula'));
  });

  it('accepts only the user’s own images as profile picture, and no videos as background', async () => {
    const [dee, eve] = [await server.member('dee'), await server.member('eve')];
    const file = { fileName: 'me.png', fileType: 'image/png', uploadType: 'userAvatarCover' };
    const { signedUrl, tempPath } = (await server.call('upload/signed-url', { token: dee.token, body: file })).body
      .data;
    await fetch(signedUrl, { method: 'PUT', body: await readFile('assets/default-girl-1.webp') });
    // The expected address is that of the upload without its query string.
    expect((await change(dee.token, { cover: tempPath })).cover).toEqual({ url: signedUrl.split('?')[0] });
    const mediaItems = [{ _id: null, tempPath, type: 'image', description: '' }];
    const { media } = (await server.call('media', { token: dee.token, body: { mediaItems } })).body.data;
    // Eve names an existing image, but it belongs to Dee.
    expect(await change(eve.token, { cover: media[0]._id })).toBe('This image can’t be used.');
    // Videos are not allowed as a background, because every visitor of the profile would have to load them.
    const row = { _userId: media[0]._userId, type: 'video', url: 'media://film.mp4' };
    // The row is added directly and belongs to Dee, so only its type can be the reason for the
    // refusal.
    const video = (await server.call('/control/records', { body: { collection: 'media', row } })).body._id;
    expect(await change(dee.token, { backgroundCover: video })).toBe('This image can’t be used.');
    expect((await change(dee.token, { cover: null })).cover).toBeNull();
  });

  // A text as second value is the name that must be stored, and a pattern must match the error
  // message. Joiners that shape letters or emoji are kept, while a line break becomes a space.
  // Names of invisible characters count as empty, and the last three look like "sid" and collide
  // with it.
  it.each([
    ['Иван', 'Иван'],
    ['สมชาย', 'สมชาย'],
    ['می\u200cنا', 'می\u200cنا'],
    ['Zoë 👩‍🚀', 'Zoë 👩‍🚀'],
    [' Old\nSalt\u200b ', 'Old Salt'],
    ['\u3164\u200b', /choose a username/],
    ['\u061c\u200c', /choose a username/],
    ['n'.repeat(31), /at most 30/],
    ['Mаrta', /one alphabet/],
    ['М_arta', /one alphabet/],
    ['ｓｉｄ\u2060', /taken/],
    ['si\u0307d', /taken/],
    ['sid\u{1d159}', /taken/],
  ])('validates the username %j by how it looks', async (username, expected) => {
    // The owner of "sid" is created once, by whichever row runs first. Each row uses a new guest,
    // so the 30-day limit never interferes.
    if (!taken) taken = await server.member('sid');
    const answer = await change(await server.guest(), { username });
    if (typeof expected === 'string') expect(answer.username).toBe(expected);
    else expect(answer).toMatch(expected);
  });
  let taken: TestUser | undefined;
});
