import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { Row } from '../../kit/row';

/** A playlist with the ids of its tracks in order. */
export interface StoredPlaylist extends MusicPlaylist {
  _id: string;
  _trackIds: string[];
}

/** A track names its owner; who that is now is added when it is sent. */
export interface StoredTrack extends Omit<MusicTrack, '_userId'>, Row {
  _userId?: string;
}

/** Somebody's music player, and what it has played lately. */
export interface Player extends Row {
  _userId: string;
  heard: { _musicId: string; _playlistId?: string; at: number }[];
}
