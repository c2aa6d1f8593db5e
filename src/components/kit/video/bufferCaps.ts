import type { VideoPlayer } from 'expo-video';

/** Limits the buffer of each player, because a page can contain many of them. */
export function applyVideoBufferCaps(player: Pick<VideoPlayer, 'bufferOptions'>) {
  player.bufferOptions = { preferredForwardBufferDuration: 10, minBufferForPlayback: 1, maxBufferBytes: 8 * 1024 ** 2 };
}
