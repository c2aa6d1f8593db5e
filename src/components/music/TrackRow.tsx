import type { ComponentProps } from 'react';
import { MusicRow } from './MusicRow';
import { useSongState } from './usePlaying';

interface Props extends Omit<ComponentProps<typeof MusicRow>, 'isCurrent' | 'isPlaying'> {
  trackId: string;
}

/** A song of a list, marked while the player has it. It sees to that by itself: nothing around it is drawn again. */
export const TrackRow = ({ trackId, ...row }: Props) => <MusicRow {...row} {...useSongState(trackId)} />;
