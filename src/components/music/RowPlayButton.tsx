import { MusicPlayerService } from '@/services/music/musicPlayer';
import type { MusicPlaylist } from '@/types/music';
import { PlayDisc } from './PlayDisc';
import { useIsPlayingFrom, usePlayButton } from './usePlayButton';

export function RowPlayButton({ item, size = 28 }: { item: MusicPlaylist; size?: number }) {
  const { press, ...look } = usePlayButton(useIsPlayingFrom(item._id), () => MusicPlayerService.playCollection(item));
  return <PlayDisc {...look} title={item.title} onPress={press} size={size} />;
}
