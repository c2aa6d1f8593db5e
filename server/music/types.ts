import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { Row } from '../../kit/row';

export interface StoredPlaylist extends MusicPlaylist {
  _id: string;
  _trackIds: string[];
}

/** Only the owner's id is stored; the owner's current data is added when the track is sent. */
export interface StoredTrack extends Omit<MusicTrack, '_userId'>, Row {
  _userId?: string;
}

export interface StoredListeningHistory extends Row {
  _userId: string;
  heard: { _musicId: string; _playlistId?: string; at: number }[];
}
