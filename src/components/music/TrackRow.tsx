/*
 * Wraps MusicRow and fills the two omitted props from the live play state of the song `trackId`.
 */
import type { ComponentProps } from 'react';
import { MusicRow } from './MusicRow';
import { useSongPlayState } from './songPlayState';

interface Props extends Omit<ComponentProps<typeof MusicRow>, 'isCurrent' | 'isPlaying'> {
  trackId: string;
}

export const TrackRow = ({ trackId, ...row }: Props) => <MusicRow {...row} {...useSongPlayState(trackId)} />;
