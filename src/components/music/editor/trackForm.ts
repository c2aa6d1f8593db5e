/*
 * Turns a stored track into editable form values and builds the body of the save request from
 * them. Absent texts and genres become empty values, so the form has something to bind to; on the
 * way back texts are trimmed and fields that don't apply to the track are left out.
 */
import type { MusicTrack, TrackForm } from '@/types/music';

export const isUploadedTrack = ({ _musicGenModelId }: MusicTrack) => !_musicGenModelId;

export const createTrackForm = (track: MusicTrack): TrackForm => ({
  _id: track._id,
  songTitle: track.songTitle ?? '',
  description: track.description ?? track.musicPrompt ?? '',
  pickerNote: track.pickerNote ?? '',
  genres: track.genres ?? [],
  explicit: Boolean(track.explicit),
  isInstrumental: Boolean(track.isInstrumental),
  lyrics: track.lyrics ?? '',
  imageUrl: track.imageUrl || '',
  _galleryId: track.media?._galleryId ?? null,
});

/** Translation key of the error for the first missing field; null if the form is complete. */
export const findMissingTrackField = ({ songTitle, genres }: Partial<TrackForm>) =>
  !songTitle?.trim() ? 'music.error.noTitle' : !genres?.length ? 'music.error.noGenre' : null;

export function createTrackRequestBody(form: Partial<TrackForm>, track: MusicTrack, tempCoverPath?: string) {
  const { songTitle = '', description = '', pickerNote = '', genres, explicit, isInstrumental, lyrics } = form;
  // Both sides fall back to the same empty value, so a track without a cover that stays that way
  // sends no imageUrl. A new temporary cover takes precedence over this comparison.
  const imageUrl = form.imageUrl ?? '';
  return {
    songTitle: songTitle.trim(),
    description: description.trim(),
    genres,
    explicit,
    pickerNote: pickerNote.trim(),
    ...(isUploadedTrack(track) && { isInstrumental, lyrics: isInstrumental ? '' : (lyrics ?? '').trim() }),
    ...(tempCoverPath ? { tempCoverPath } : imageUrl !== (track.imageUrl || '') && { imageUrl }),
  };
}
