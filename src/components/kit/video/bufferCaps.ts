import type { VideoPlayer } from 'expo-video';

/** A page may hold many players; none may fill the memory with what nobody has seen yet. */
export function applyVideoBufferCaps(player: Pick<VideoPlayer, 'bufferOptions'>) {
  player.bufferOptions = { preferredForwardBufferDuration: 10, minBufferForPlayback: 1, maxBufferBytes: 8 * 1024 ** 2 };
}
