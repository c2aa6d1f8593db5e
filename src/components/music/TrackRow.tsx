import type { ComponentProps } from 'react';
import { MusicRow } from './MusicRow';
import { useSongPlayState } from './songPlayState';

interface Props extends Omit<ComponentProps<typeof MusicRow>, 'isCurrent' | 'isPlaying'> {
  trackId: string;
}

/** Row that is highlighted while its song is in the player. Only this row renders when that changes. */
export const TrackRow = ({ trackId, ...row }: Props) => <MusicRow {...row} {...useSongPlayState(trackId)} />;
