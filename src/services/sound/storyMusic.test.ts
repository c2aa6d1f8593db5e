/*
 * Drives the story music through the real store and MusicPlayerService, with only the audio clip,
 * the network, the playback reports and the chat settings mocked. Each test puts the player into
 * some state, sends commands or preloads a soundtrack, lets the fake clock run and then reads the
 * player from the store. Store and module state outlive a test, so `beforeEach` resets both.
 */
import api from '@/helpers/net/api';
import { setChatInfo } from '@/redux/chatSlice';
import { closePlayer, selectPlayer } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { MusicSnapshot } from '@/types/snapshots';
import { MusicPlayerService } from '../music/musicPlayer';
import { changeChatSettings } from '../settings/chatSettings';
import {
  handleMusicSnapshot,
  preloadStorylineSoundtrack,
  resetMusicControl,
  unloadStoryMusicAwareStop,
} from './storyMusic';

// Any property read from this clip is a function that does nothing, so the player can call
// whatever it needs.
jest.mock('@/helpers/media/audioClip', () => ({
  setMusicAudioMode: async () => {},
  createAudioClip: () => new Proxy({}, { get: () => () => {} }),
}));
jest.mock('@/helpers/net/api', () => ({ __esModule: true, default: { get: jest.fn(), post: jest.fn() } }));
jest.mock('../music/playbackReport', () => ({
  registerPlayerSession: async () => {},
  reportPlaybackPosition: async () => {},
}));
jest.mock('../settings/chatSettings', () => ({ changeChatSettings: jest.fn() }));

const get = api.get as jest.Mock;
const player = () => selectPlayer(store.getState());
/**
 * Moves the fake clock by 200 ms and lets waiting promises continue in between.
 */
const settle = () => jest.advanceTimersByTimeAsync(200);
const track = (_id: string) => ({ _id, songTitle: _id, media: { _id, url: `${_id}.mp3` } });
const play = (_musicId: string, more: Partial<MusicSnapshot> = {}): MusicSnapshot => ({
  action: 'play',
  _musicId,
  url: `${_musicId}.mp3`,
  title: _musicId,
  ...more,
});
/**
 * The clock must run while `playTrack` is pending; awaiting it first could block on a timer that
 * never fires.
 */
const hear = (context: { type: 'album' | 'story'; id: string }) =>
  Promise.all([MusicPlayerService.playTrack({ _id: 'own', title: '', url: 'own.mp3' }, context), settle()]);
/**
 * Answers the open confirmation as the dialog would, through the `onClose` kept in the store.
 */
const answer = (isConfirmed: boolean) => store.getState().app.confirmation!.onClose!(isConfirmed);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  get.mockReset().mockResolvedValue({ data: { playlist: { title: 'Songs' }, tracks: ['a', 'b', 'c'].map(track) } });
  (changeChatSettings as jest.Mock).mockReset();
  store.dispatch(closePlayer());
  store.dispatch(setChatInfo({ _id: 'chat', settings: {} } as ChatInfo));
  resetMusicControl();
});

test('a story’s soundtrack is preloaded, and starts when a reply asks for it', async () => {
  // There is no snapshot, so the default `b` picks the start: index 1 of a, b, c.
  await Promise.all([preloadStorylineSoundtrack('chat', 'list', 'Tale', null, 'b'), settle()]);
  expect(player()).toMatchObject({ currentIndex: 1, isPlaying: false, context: { type: 'story', title: 'Tale' } });
  // `b` is already the current track, so it is resumed and the queue keeps its three tracks.
  handleMusicSnapshot(play('b', { loop: true }), 'chat', 'Tale', 'list');
  await settle();
  expect(player()).toMatchObject({ isPlaying: true, repeatMode: 'one', userRepeatMode: 'off' });
  expect(player().queue).toHaveLength(3);

  MusicPlayerService.pause();
  // The same command again gives the same key and is skipped, so the pause made by the user holds.
  handleMusicSnapshot(play('b', { loop: true }), 'chat', 'Tale', 'list');
  await settle();
  expect(player().isPlaying).toBe(false);
  // A stop sent for another chat leaves this chat's soundtrack alone.
  handleMusicSnapshot({ action: 'stop' }, 'other');
  expect(player().queue).toHaveLength(3);
  handleMusicSnapshot({ action: 'stop' }, 'chat');
  expect(player().queue).toHaveLength(0);
});

test('the user’s own music is replaced by the story’s only after confirmation', async () => {
  await hear({ type: 'album', id: 'album' });
  handleMusicSnapshot(play('a'), 'chat');
  // Not awaited, because it stays pending until the question is answered.
  void preloadStorylineSoundtrack('chat', 'list');
  await settle();
  expect(player().context?.id).toBe('album');
  answer(false);
  await settle();
  expect(changeChatSettings).toHaveBeenCalledWith('chat', { disableStoryMusic: true }, expect.anything());

  // Without this reset the chat would still count as preloaded, and the next call would return at
  // once. The mocked `changeChatSettings` doesn't touch the store, so story music is still enabled
  // there.
  resetMusicControl();
  void preloadStorylineSoundtrack('chat', 'list');
  await settle();
  answer(true);
  await settle();
  expect(player()).toMatchObject({ isPlaying: false, context: { type: 'story', id: 'chat' } });
});

test('a soundtrack that loads after its chat was left doesn’t replace the current music', async () => {
  await hear({ type: 'story', id: 'another' });
  const loading = preloadStorylineSoundtrack('chat', 'list');
  // Runs while the playlist request is pending, so its result no longer matches `preloadedChat`
  // and is dropped.
  resetMusicControl();
  await Promise.all([loading, settle()]);
  expect(player().context?.id).toBe('another');
});

test('closing the player in its chat disables the story’s music there; elsewhere it only stops it', async () => {
  await hear({ type: 'story', id: 'chat' });
  // The path is not that of the chat, so the music stops but its setting stays.
  unloadStoryMusicAwareStop('/');
  expect(changeChatSettings).not.toHaveBeenCalled();
  await hear({ type: 'story', id: 'chat' });
  unloadStoryMusicAwareStop('/chats/chat');
  expect(changeChatSettings).toHaveBeenCalledTimes(1);
  expect(player().queue).toHaveLength(0);
});
