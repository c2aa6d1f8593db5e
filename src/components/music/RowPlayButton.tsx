/*
 * Draws the round play button of a collection row, with its look and press action coming from
 * usePlayButton, which is told whether this collection is in the player and how to start it.
 */
import { MusicPlayerService } from '@/services/music/musicPlayer';
import type { MusicPlaylist } from '@/types/music';
import { RoundPlayButton } from './RoundPlayButton';
import { useIsCollectionInPlayer, usePlayButton } from './usePlayButton';

export function RowPlayButton({ item, size = 28 }: { item: MusicPlaylist; size?: number }) {
  const { press, ...look } = usePlayButton(useIsCollectionInPlayer(item._id), () =>
    MusicPlayerService.playCollection(item),
  );
  return <RoundPlayButton {...look} title={item.title} onPress={press} size={size} />;
}
