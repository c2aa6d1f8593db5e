/*
 * Checks the music routes from outside, through one test server that all the tests share. What one
 * test stores can still be there for the next, so the members and songs that a test makes have
 * names that no other test uses. Songs go straight into the store through /control/records, while
 * playlists are mostly made, filled and published by the routes that are being checked. The same
 * thing is then read as its owner, as another member or as a visitor, and the answers are
 * compared.
 */
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * The title falls back to the id, so a search for an id would also find the song by its title.
 * Songs start out private, which lets the tests see what publishing a playlist does to them.
 */
const track = (_id: string, owner: string, title = _id) => ({
  collection: 'tracks',
  row: {
    _id,
    songTitle: title,
    _userId: owner,
    visibility: 'private',
    media: { _id: `m${_id}`, url: 'https://a/b.mp3' },
  },
});

test('an album can be published and saved by others, and its songs can’t change while it is public', async () => {
  const ada = await server.member('ada');
  const ben = await server.member('ben');
  // Binds a token once and keeps the status beside the data, because half of this test is about
  // requests that are refused.
  const as = (token: string) => async (path: string, method?: 'POST' | 'PUT' | 'PATCH' | 'DELETE', body?: object) => {
    const answer = await server.call(path, { token, method, body });
    return { status: answer.status, data: answer.body.data };
  };
  const [mine, theirs] = [as(ada.token), as(ben.token)];
  const { _id: adaId } = (await mine('auth/profile')).data;
  // The rows carry Ada's id as their owner, so the routes below treat the songs as hers.
  for (const id of ['t1', 't2', 't3']) await server.call('/control/records', { body: track(id, adaId) });

  const { data: album } = await mine('music/playlists', 'POST', { type: 'album', title: ' Tides ' });
  // A zero-width space is a character, but nothing that anyone could read, so it has to be refused
  // like an empty title.
  expect((await mine('music/playlists', 'POST', { title: '\u200b' })).status).toBe(400);
  const at = `music/playlists/${album._id}`;
  expect(album).toMatchObject({ title: 'Tides', visibility: 'private', trackCount: 0 });
  // While the album is private, others get 404. Once it is public they can read it, and an attempt
  // to change it gets 403 instead.
  expect((await theirs(at)).status).toBe(404);
  // The album has no songs yet, and an empty one can't be published.
  expect((await mine(at, 'PATCH', { visibility: 'public' })).status).toBe(400);

  // The second t1 must be dropped: the count below is 3, not 4.
  await mine(`${at}/tracks`, 'POST', { _musicIds: ['t1', 't2', 't3', 't1'] });
  // An order may be incomplete or name unknown songs. Here t3 moves to the front, "unknown" is
  // ignored, and t1 and t2 follow as they stood, which gives t3, t1, t2.
  await mine(`${at}/tracks/reorder`, 'PUT', { _musicIds: ['t3', 'unknown'] });
  // Being in a private album opens nothing: the song itself is still closed to others.
  expect((await theirs('music/tracks/t1/public')).status).toBe(404);
  expect((await mine(at, 'PATCH', { visibility: 'public' })).data).toMatchObject({
    visibility: 'public',
    trackCount: 3,
  });

  const { data: heard } = await theirs(at);
  expect(heard.tracks.map(({ _id }: { _id: string }) => _id)).toEqual(['t3', 't1', 't2']);
  // The listener gets the songs as a list of their own; the stored ids stay on the server.
  expect(heard.playlist).not.toHaveProperty('_trackIds');
  expect((await theirs(`${at}/tracks`, 'POST', { _musicIds: ['t1'] })).status).toBe(403);
  // Both ways to change a public album's contents are refused, even to its owner: taking a song
  // out and renaming one.
  expect((await mine(`${at}/tracks/t1`, 'DELETE')).status).toBe(400);
  expect((await mine('music/tracks/t1', 'PATCH', { songTitle: 'New' })).status).toBe(400);

  await theirs('userActivities', 'POST', { type: 'collects', category: 'music-playlist', _musicPlaylistId: album._id });
  expect((await theirs(`${at}/engagement-status`)).data).toEqual({ saved: true });
  expect((await theirs('music/playlists/saved')).data.playlists).toMatchObject([{ _id: album._id }]);

  const { publishedAt } = heard.playlist;
  // Hides the album and publishes it again. The date of the first publication has to survive that,
  // or an old album could return as a new one.
  for (const visibility of ['private', 'public']) await mine(at, 'PATCH', { visibility });
  expect([typeof publishedAt, (await theirs(at)).data.playlist.publishedAt]).toEqual(['string', publishedAt]);

  // Deleting the album also clears it from Ben's saved ones, and its songs, which nothing else
  // holds in public, fall back to private.
  await mine(at, 'DELETE');
  expect((await theirs('music/playlists/saved')).data.playlists).toEqual([]);
  expect((await mine('music/tracks/t1')).data).toMatchObject({ visibility: 'private' });
});

test('private songs become unlisted while they are in a public playlist, and private again afterwards', async () => {
  const [ada, ben] = [await server.member('adele'), await server.member('benno')];
  // Hands back the data alone, and undefined where an answer has no body.
  const mine = async (path: string, method?: 'POST' | 'PATCH' | 'DELETE', body?: object) =>
    (await server.call(path, { token: ada.token, method, body })).body?.data;
  const { _id: owner } = await mine('auth/profile');
  for (const id of ['p1', 'p2']) await server.call('/control/records', { body: track(id, owner) });
  const at = `music/playlists/${(await mine('music/playlists', 'POST', { title: 'Rain' }))._id}`;
  const other = `music/playlists/${(await mine('music/playlists', 'POST', { title: 'Snow' }))._id}`;
  // Reads the playlist as the other member. A refused request gives an empty list instead of an
  // error.
  const heard = async () =>
    ((await server.call(at, { token: ben.token })).body?.data?.tracks ?? []).map(({ _id }: { _id: string }) => _id);
  const seen = async () => [(await mine('music/tracks/p1')).visibility, (await mine('music/tracks/p2')).visibility];

  // One song goes in before the playlist is published and one after it, because either step has to
  // make a private song unlisted.
  await mine(`${at}/tracks`, 'POST', { _musicIds: ['p1'] });
  await mine(at, 'PATCH', { visibility: 'public' });
  await mine(`${at}/tracks`, 'POST', { _musicIds: ['p2'] });
  expect([await heard(), await seen()]).toEqual([
    ['p1', 'p2'],
    ['unlisted', 'unlisted'],
  ]);
  // Unlisted means reachable through the playlist only: the title is "p1", yet the search doesn't
  // find it.
  expect((await server.call('music/search?q=p1')).body.data.tracks).toEqual([]);
  // Unlike the songs of a public album, those of a public playlist can still be renamed.
  expect(await mine('music/tracks/p1', 'PATCH', { songTitle: 'Drops' })).toMatchObject({ songTitle: 'Drops' });

  // From here p1 is in two public playlists and p2 in one. So p2 turns private as soon as it is
  // taken out, while p1 stays unlisted until the second playlist is gone too.
  await mine(`${other}/tracks`, 'POST', { _musicIds: ['p1'] });
  await mine(other, 'PATCH', { visibility: 'public' });
  await mine(`${at}/tracks/p2`, 'DELETE');
  expect(await seen()).toEqual(['unlisted', 'private']);
  // Hiding the first playlist must not close p1, which the other one still plays.
  await mine(at, 'PATCH', { visibility: 'private' });
  expect(await seen()).toEqual(['unlisted', 'private']);
  await mine(other, 'DELETE');
  expect(await seen()).toEqual(['private', 'private']);
});

test('progress reports of the player count as one play, and add the playlist to the recent ones', async () => {
  const { token } = await server.member('cleo');
  const call = async (path: string, body?: object) => (await server.call(path, { token, body })).body.data;
  const { topAlbums, newAlbums } = await call('music/home');
  // Takes a top album if there is one, or else a new one.
  const { playlist, tracks } = await call(`music/playlists/${[...topAlbums, ...newAlbums][0]._id}`);
  const sid = 'a'.repeat(32);
  await call('music/player-session', { sid });
  // Without a token there is no user to link the player to, so the answer is false and Cleo's link
  // stays as it was.
  expect(await server.call('music/player-session', { body: { sid } })).toMatchObject({
    body: { data: { registered: false } },
  });
  // The player reports song and playlist in one string, with a bar between them.
  const mediaId = `${tracks[0]._id}|${playlist._id}`;
  // Only the report at 14 counts: 4 is below the limit of 10, and 24 finds the same song already
  // heard within the hour.
  for (const position of [4, 14, 24]) await call(`music/progress-sync/${sid}`, { mediaId, position });
  // This player was never registered, so its report must change nothing, though its position is
  // high enough.
  await call(`music/progress-sync/${'b'.repeat(32)}`, { mediaId, position: 30 });
  const now = await call(`music/tracks/${tracks[0]._id}/public`);
  expect(now.engagement.playCount).toBe(tracks[0].engagement.playCount + 1);
  expect((await call('music/playlists/recent')).playlists).toMatchObject([{ _id: playlist._id }]);
  const next = await call(`music/playlists/${playlist._id}/next-up?exclude=${playlist._id}`);
  expect(next.playlist?._id).not.toBe(playlist._id);

  // Another member signs in on the same player. The link moves to her with an empty history, and
  // what Cleo heard there stays with Cleo.
  const { token: other } = await server.member('dara');
  expect((await server.call('music/player-session', { token: other, body: { sid } })).body.data.registered).toBe(true);
  expect((await server.call('music/playlists/recent', { token: other })).body.data.playlists).toEqual([]);
  expect((await call('music/playlists/recent')).playlists).toMatchObject([{ _id: playlist._id }]);
});

test('an album by a new user is recommended as the next one only to that user', async () => {
  const { newAlbums } = (await server.call('music/home')).body.data;
  const tracksOf = async ({ _id }: { _id: string }) => (await server.call(`music/playlists/${_id}`)).body.data.tracks;
  const songs = (await Promise.all(newAlbums.map(tracksOf))).flat();
  const { token } = await server.member('pusher');
  const { _id: newcomer } = (await server.call('auth/profile', { token })).body.data;
  // Holds the songs of all the new albums, those of the current one included, so it should be hard
  // to beat on shared genres. Only the rule about new users can then keep it from being next.
  const album = { type: 'album', visibility: 'public', title: 'All', _trackIds: songs.map(({ _id }) => _id) };
  const { _id } = (
    await server.call('/control/records', { body: { collection: 'playlists', row: { ...album, _userId: newcomer } } })
  ).body;
  // Asks what follows the first new album, as a visitor when no token is given.
  const next = async (to?: string) =>
    (await server.call(`music/playlists/${newAlbums[0]._id}/next-up`, { token: to })).body.data.playlist._id;
  expect(await next()).not.toBe(_id);
  expect(await next(token)).toBe(_id);
});

test('counts plays by one user on several devices once, and plays by the owner never', async () => {
  const [ada, ben] = [await server.member('maker'), await server.member('fan')];
  const { _id: owner } = (await server.call('auth/profile', { token: ada.token })).body.data;
  // The row names neither title nor visibility, yet the last call reads the song without a token.
  await server.call('/control/records', { body: { collection: 'tracks', row: { _id: 'open', _userId: owner } } });
  // Three players for each of the two members. An id is a letter and nine characters of the token,
  // four times over: 40 characters.
  for (const { token } of [ada, ben])
    for (const sid of ['x', 'y', 'z'].map(letter => (letter + token.slice(-9)).repeat(4))) {
      await server.call('music/player-session', { token, body: { sid } });
      // Sent without a token: the server knows whose play it is from the player's id alone.
      await server.call(`music/progress-sync/${sid}`, { body: { mediaId: 'open', position: 20 } });
    }
  // Each player has its own list of heard songs, so none of the six reports is a repeat to the
  // route. That they make one play is up to countSongPlay, which has to know the user and the
  // owner.
  expect((await server.call('music/tracks/open/public')).body.data.engagement).toEqual({ playCount: 1 });
});

test('a public playlist hides unlisted songs of other users, and only the owner sees notes on a song file', async () => {
  const [ada, ben] = [await server.member('singer'), await server.member('curator')];
  const as =
    ({ token }: { token?: string }) =>
    async (path: string, body?: object, method?: 'PATCH') => {
      const answer = await server.call(path, { token, body, method });
      return { ...answer, data: answer.body.data };
    };
  const [hers, his, visitors] = [as(ada), as(ben), as({})];
  const { _id: _userId } = (await hers('auth/profile')).data;
  // The row is spread last, so it could name another owner; here everything belongs to the singer.
  const put = (collection: string, row: object) =>
    server.call('/control/records', { body: { collection, row: { _userId, ...row } } });
  // The file, the prompt and the song's description share one text, so a single search through the
  // answer covers all three.
  await put('media', { _id: 'file', type: 'music', url: 'media://songs/a.mp3', duration: 60, description: 'A note' });
  for (const [_id, visibility] of Object.entries({ linked: 'unlisted', known: 'public', shared: 'unlisted' }))
    await put('tracks', {
      _id,
      songTitle: _id,
      visibility,
      _mediaId: 'file',
      musicPrompt: 'A note',
      description: 'A note',
    });
  // Her own public playlist is what sets "shared" apart from "linked". Both are unlisted, but only
  // "shared" will be heard in his playlist by visitors.
  await put('playlists', { title: 'Hers', visibility: 'public', _trackIds: ['shared'] });

  const { data: list } = await his('music/playlists', { title: 'His' });
  const at = `music/playlists/${list._id}`;
  // With "linked" alone nobody else would hear anything, so publishing fails; with the other two
  // it works.
  await his(`${at}/tracks`, { _musicIds: ['linked'] });
  expect((await his(at, { visibility: 'public' }, 'PATCH')).status).toBe(400);
  await his(`${at}/tracks`, { _musicIds: ['known', 'shared'] });
  expect((await his(at, { visibility: 'public' }, 'PATCH')).status).toBe(200);
  const titles = async (who: typeof his) =>
    (await who(at)).data.tracks.map(({ songTitle }: { songTitle: string }) => songTitle);
  // The curator still sees the song that visitors don't get, in its place.
  expect(await titles(his)).toEqual(['linked', 'known', 'shared']);
  expect(await titles(visitors)).toEqual(['known', 'shared']);

  const { data: seen } = await visitors('music/tracks/known/public');
  expect(seen.media).toMatchObject({ duration: 60, url: expect.stringContaining('a.mp3') });
  expect(JSON.stringify(seen)).not.toContain('A note');
  expect((await hers('music/tracks/known')).data.media.description).toBe('A note');
  // A deleted song has to vanish from playlists of other users as well.
  await server.call('music/tracks/known', { token: ada.token, method: 'DELETE' });
  expect(await titles(his)).toEqual(['linked', 'shared']);
});

test('a story shows another user’s playlist with its current title, and only while it is public', async () => {
  const [ada, ben] = [await server.member('composer'), await server.member('teller')];
  const as =
    ({ token }: { token?: string }) =>
    async (path: string, body?: object, method?: 'PATCH' | 'DELETE') =>
      (await server.call(path, { token, body, method })).body.data;
  const [hers, his, visitors] = [as(ada), as(ben), as({})];
  const { _id: _userId } = await hers('auth/profile');
  const song = { _id: 'shanty', songTitle: 'Shanty', visibility: 'public', _userId, media: { url: 'https://a/b.mp3' } };
  await server.call('/control/records', { body: { collection: 'tracks', row: song } });
  const { _id } = await hers('music/playlists', { title: 'For my ex' });
  const at = `music/playlists/${_id}`;
  await hers(`${at}/tracks`, { _musicIds: ['shanty'] });
  await hers(at, { visibility: 'public' }, 'PATCH');
  // The story is only unlisted, so visitors can open it by its id.
  const story = await his('storylines', { title: 'The quay', _musicPlaylistIds: [_id], visibility: 'unlisted' });
  // A guest's chat takes a snapshot of the story while the playlist still has its first title.
  const chat = await as({ token: await server.guest() })('chats', { _storylineId: story._id });
  expect(chat.storylineSnapshot.musicPlaylists).toMatchObject([{ title: 'For my ex' }]);
  const shown = async () =>
    (await visitors(`storylines/${story._id}`)).musicPlaylists.map(
      ({ title, user }: { title: string; user: { username: string } }) => `${title} by ${user.username}`,
    );

  // The title changes while the playlist is hidden. The story must show nothing meanwhile and the
  // new title afterwards, so it can't rely on a copy from the time it was written.
  await hers(at, { visibility: 'private' }, 'PATCH');
  expect(await shown()).toEqual([]);
  await hers(at, { title: 'Sea songs' }, 'PATCH');
  await hers(at, { visibility: 'public' }, 'PATCH');
  expect(await shown()).toEqual(['Sea songs by composer']);
  // When the owner's account goes, her playlist has to leave the stories of others too.
  await hers('auth/profile', { currentPassword: ada.password }, 'DELETE');
  expect(await shown()).toEqual([]);
});
