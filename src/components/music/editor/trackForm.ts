import type { MusicTrack, TrackForm } from '@/types/music';

/** A song that was brought along; of one that a model has made, the words are as they were sung. */
export const isUploaded = ({ _musicGenModelId }: MusicTrack) => !_musicGenModelId;

export const formOf = (track: MusicTrack): TrackForm => ({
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

/** What is missing before it can be saved, as a text. */
export const missingIn = ({ songTitle, genres }: Partial<TrackForm>) =>
  !songTitle?.trim() ? 'music.error.noTitle' : !genres?.length ? 'music.error.noGenre' : null;

/** What the server is told. The cover goes along only when it is another one. */
export function bodyOf(form: Partial<TrackForm>, track: MusicTrack, tempCoverPath?: string) {
  const { songTitle = '', description = '', pickerNote = '', genres, explicit, isInstrumental, lyrics } = form;
  const imageUrl = form.imageUrl ?? '';
  return {
    songTitle: songTitle.trim(),
    description: description.trim(),
    genres,
    explicit,
    pickerNote: pickerNote.trim(),
    ...(isUploaded(track) && { isInstrumental, lyrics: isInstrumental ? '' : (lyrics ?? '').trim() }),
    ...(tempCoverPath ? { tempCoverPath } : imageUrl !== (track.imageUrl || '') && { imageUrl }),
  };
}
