/*
 * Builds the stored tracks first and then the playlists that refer to them. Links between the two
 * are ids derived from keys, so a track can name its album before the playlist records exist.
 * Playlists take covers, ids and durations from the finished track records, which is why the order
 * of the two constants matters.
 */
import { createMediaRef } from '../../kit/mediaRef';
import { createSampleId } from '../../world/ids';
import { albums } from '../../world/songs/albums';
import { lyrics } from '../../world/songs/lyrics';
import { tracks } from '../../world/songs/music';
import { getScoreDurationSeconds } from '../../world/songs/score';
import { songScores } from '../../world/songs/scores';
import { getSampleSongPath } from '../music/sampleSongs';
import type { StoredPlaylist, StoredTrack } from '../music/types';
import { getPublicSampleUser, userId } from './people';
import { getPseudoRandomOfName, isoTimeHoursAgo } from './sampleValues';

/**
 * Storylines use this as well to find their soundtrack, so both sides must derive the id in the
 * same way.
 */
export const createSamplePlaylistId = (key: string) => createSampleId('playlist', key);
export const trackId = (key: string) => createSampleId('track', key);
const square = (cover: string) => createMediaRef(`music/${cover}.webp`);
const getLargeCoverUrl = (cover: string) => createMediaRef(`music/${cover}-large.webp`);

export const sampleTrackRecords: StoredTrack[] = tracks.map(({ key, title, by, genres, plays, note, about, cover }) => {
  // Only a playlist of type "album" counts as the home of a track, and the first match wins. A
  // track found in other kinds of playlist alone gets no album fields.
  const album = albums.find(album => album.type === 'album' && album.tracks.includes(key));
  const mediaId = createSampleId('media', `music/${key}`);
  // A track without lyrics, or with empty ones, is marked as instrumental. The duration is cut to
  // whole seconds, and the score must exist for the key.
  return {
    _id: trackId(key),
    songTitle: title,
    description: about,
    lyrics: lyrics[key] ?? '',
    isInstrumental: !lyrics[key],
    pickerNote: note,
    genres,
    imageUrl: square(cover),
    largeImageUrl: getLargeCoverUrl(cover),
    visibility: 'public',
    _userId: userId(by),
    user: getPublicSampleUser(by),
    ...(album && { _albumId: createSamplePlaylistId(album.key), _albumTitle: album.title }),
    _mediaId: mediaId,
    media: {
      _id: mediaId,
      type: 'music',
      url: createMediaRef(getSampleSongPath(key)),
      duration: Math.floor(getScoreDurationSeconds(songScores[key]!)),
      _userId: userId(by),
    },
    engagement: { playCount: plays },
    createdAt: isoTimeHoursAgo(24 * (10 + getPseudoRandomOfName(key) * 200)),
  };
});

/**
 * A playlist key without a track yields undefined here, and reading its fields below then throws
 * while the module loads.
 */
const trackByKey = (key: string) => sampleTrackRecords.find(({ _id }) => _id === trackId(key))!;

export const samplePlaylistRecords: StoredPlaylist[] = albums.map(
  ({ key, title, by, type, about, tracks: keys, saves, chart, cover }) => {
    // Keeps the order of the keys, which decides both the playing order and which four covers form
    // the collage.
    const own = keys.map(trackByKey);
    const createdAt = isoTimeHoursAgo(24 * (5 + getPseudoRandomOfName(key) * 150));
    // The total adds the durations already cut to seconds: 181.9 and 200.7 give 181 + 200 = 381.
    return {
      _id: createSamplePlaylistId(key),
      type,
      title,
      description: about,
      imageUrl: cover ? square(cover) : null,
      collageCovers: own.slice(0, 4).map(({ imageUrl }) => imageUrl!),
      _userId: userId(by),
      user: getPublicSampleUser(by),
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
