/*
 * Checks which tracks of a playlist turnOf is expected to return, once for the author of the story
 * and once for another player.
 */
import { openStore } from '../collections';
import type { Branch } from './records';
import { turnOf } from './turn';

it.each([
  ['bo', ['his', 'open', 'linked']],
  ['cy', ['his', 'open']],
])('plays to %s what the author’s soundtrack may have of the songs of others', async (player, heard) => {
  const store = openStore(null);
  const songs = {
    his: ['bo', 'private'],
    open: ['ada', 'public'],
    linked: ['ada', 'unlisted'],
    secret: ['ada', 'private'],
  };
  // Each key becomes the id of a track, and its pair gives the owner and the visibility.
  for (const [_id, [_userId, visibility]] of Object.entries(songs))
    store.tracks.add({ _id, _userId, visibility } as never);
  store.playlists.add({ _id: 'list', _userId: 'bo', visibility: 'private', _trackIds: Object.keys(songs) } as never);
  const { _id: _chatId } = store.chats.add({ _userId: player, _storylineId: 'story', _chatHistoryId: '' });
  const play = { settings: {}, storylineSnapshot: { _userId: 'bo', _musicPlaylistIds: ['list'] } };
  const branch = store.branches.add({ _chatId, _userId: player, play, chapters: [], arcs: [] } as never) as Branch;
  // Order matters in this comparison: the ids are expected in the order in which the playlist
  // names them.
  expect((await turnOf(store, branch)).tracks?.map(({ _id }) => _id)).toEqual(heard);
});
