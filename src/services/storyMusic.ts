import type { MusicSnapshot } from '@/types/chat';

// The soundtrack of a story plays in the music player, which is not there yet: the story goes on in silence.

/** Plays or stops what a reply asks for. */
export function handleMusicSnapshot(
  _snapshot: MusicSnapshot,
  _chatId: string,
  _storylineTitle: string | null,
  _musicPlaylistId: string | null,
) {}

/** Makes a story's soundtrack ready, once a chat. */
export function preloadStorylineSoundtrack(
  _chatId: string,
  _musicPlaylistId: string,
  _storylineTitle: string | null,
  _snapshot: MusicSnapshot | null,
  _defaultMusicId: string | null,
) {}

/** Forgets what was asked for last: another chat is opened. */
export function resetMusicControl() {}
