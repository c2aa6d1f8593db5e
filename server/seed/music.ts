import { mediaRef } from '../../kit/mediaRef';
import { sampleIdOf } from '../../world/ids';
import { albums } from '../../world/songs/albums';
import { lyrics } from '../../world/songs/lyrics';
import { tracks } from '../../world/songs/music';
import { secondsOf } from '../../world/songs/score';
import { scores } from '../../world/songs/scores';
import { songPath } from '../music/sampleSongs';
import type { StoredPlaylist, StoredTrack } from '../music/types';
import { publicUser, userId } from './people';
import { isoTimeHoursAgo, pseudoRandomOfName } from './sampleValues';

export const albumId = (key: string) => sampleIdOf('playlist', key);
export const trackId = (key: string) => sampleIdOf('track', key);
const square = (cover: string) => mediaRef(`music/${cover}.webp`);
/** A larger version of the cover, for the player. */
const largeSquare = (cover: string) => mediaRef(`music/${cover}-large.webp`);

export const trackRecords: StoredTrack[] = tracks.map(({ key, title, by, genres, plays, note, about, cover }) => {
  const album = albums.find(album => album.type === 'album' && album.tracks.includes(key));
  const mediaId = sampleIdOf('media', `music/${key}`);
  return {
    _id: trackId(key),
    songTitle: title,
    description: about,
    lyrics: lyrics[key] ?? '',
    isInstrumental: !lyrics[key],
    pickerNote: note,
    genres,
    imageUrl: square(cover),
    largeImageUrl: largeSquare(cover),
    visibility: 'public',
    _userId: userId(by),
    user: publicUser(by),
    ...(album && { _albumId: albumId(album.key), _albumTitle: album.title }),
    _mediaId: mediaId,
    media: {
      _id: mediaId,
      type: 'music',
      url: mediaRef(songPath(key)),
      duration: Math.floor(secondsOf(scores[key]!)),
      _userId: userId(by),
    },
    engagement: { playCount: plays },
    createdAt: isoTimeHoursAgo(24 * (10 + pseudoRandomOfName(key) * 200)),
  };
});

const trackByKey = (key: string) => trackRecords.find(({ _id }) => _id === trackId(key))!;

export const playlistRecords: StoredPlaylist[] = albums.map(
  ({ key, title, by, type, about, tracks: keys, saves, chart, cover }) => {
    const own = keys.map(trackByKey);
    const createdAt = isoTimeHoursAgo(24 * (5 + pseudoRandomOfName(key) * 150));
    return {
      _id: albumId(key),
      type,
      title,
      description: about,
      imageUrl: cover ? square(cover) : null,
      collageCovers: own.slice(0, 4).map(({ imageUrl }) => imageUrl!),
      _userId: userId(by),
      user: publicUser(by),
      visibility: 'public',
      explicit: false,
      nsfw: false,
      _trackIds: own.map(({ _id }) => _id),
      trackCount: own.length,
      totalDurationSec: own.reduce((sum, { media }) => sum + Number(media?.duration), 0),
      createdAt,
      publishedAt: createdAt,
      updatedAt: createdAt,
      engagement: { collectCount: saves },
      ...(chart && { system: { chartKey: chart } }),
    };
  },
);
