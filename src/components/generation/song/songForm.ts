/*
 * Holds the rules of the song form, from its first values to the request and back.
 * findSongFormProblem must return null before buildSongRequest runs, which splits the input into a
 * body to send and settings to remember. getStoredSongSettings reads such settings from a job, and
 * restoreSongForm merges them into a form. None of these functions changes its arguments.
 */
import { canModelSing, MIN_SONG_PROMPT_CHARACTERS, songVersionsPerGeneration } from '@/helpers/media/songRules';
import type { UploadFile } from '@/helpers/media/upload';
import { createPlaceholderSongTakes } from '@/services/generation/songTakes';
import type { GenerationJob } from '@/types/generation';
import type { Gallery, GenerationModel } from '@/types/media';

/** Cover of a song: from the gallery, uploaded, or still on the device. */
export interface SongCover {
  shown: string;
  url?: string;
  tempPath?: string;
  file?: UploadFile;
}

export interface SongForm {
  model: GenerationModel | null;
  gallery: Gallery | null;
  genres: readonly string[];
  isInstrumental: boolean;
  cover: SongCover | null;
}

export interface SongTexts {
  title: string;
  prompt: string;
  lyrics: string;
  note: string;
}

export interface SongFormOptions {
  models: readonly GenerationModel[];
  galleries: readonly Gallery[];
}

/**
 * If no entry is marked as default, the first one is taken; an empty list gives null.
 */
export const createInitialSongForm = ({ models, galleries }: SongFormOptions): SongForm => ({
  model: models.find(one => one.default) ?? models[0] ?? null,
  gallery: galleries.find(({ isDefault }) => isDefault) ?? galleries[0] ?? null,
  genres: [],
  isInstrumental: false,
  cover: null,
});

/**
 * A model that can't sing makes the song instrumental. Otherwise the user's switch counts only if
 * the model supports it, so a switch left on from another model has no effect.
 */
export const isInstrumentalSong = ({ model, isInstrumental }: Pick<SongForm, 'model' | 'isInstrumental'>) =>
  !canModelSing(model) || (isInstrumental && model?.supportsInstrumental === true);

/** Translation key of the reason why the song can't be generated, if any. */
export function findSongFormProblem(form: SongForm, { title, prompt, lyrics }: SongTexts) {
  if (!form.model) return 'music.error.noModel';
  if (!title.trim()) return 'music.error.noTitle';
  if (!form.genres.length) return 'music.error.noGenre';
  if (prompt.trim().length < MIN_SONG_PROMPT_CHARACTERS) return 'music.error.shortPrompt';
  const { supportsInstrumental, lyricsOptional } = form.model;
  // Lyrics are demanded only where the user could have chosen an instrumental song but didn't. A
  // model without supportsInstrumental never needs them here.
  const needsWords = supportsInstrumental && !isInstrumentalSong(form) && !lyricsOptional;
  return needsWords && !lyrics.trim() ? 'music.error.noLyrics' : null;
}

/** The cover must already be uploaded. */
export function buildSongRequest(form: SongForm, texts: SongTexts) {
  const { model, gallery, genres, cover } = form;
  const [songTitle, prompt, lyrics, pickerNote] = [texts.title, texts.prompt, texts.lyrics, texts.note].map(text =>
    text.trim(),
  ) as [string, string, string, string];
  const isInstrumental = isInstrumentalSong(form);
  // Relies on findSongFormProblem having refused a form without a model. An empty note, empty
  // lyrics or a missing gallery add no field, and a temporary cover path wins over a URL.
  const body = {
    musicGenModelId: model!._id,
    prompt,
    songTitle,
    genres,
    isInstrumental,
    visibility: 'private',
    ...(pickerNote && { pickerNote }),
    ...(gallery && { _galleryId: gallery._id }),
    ...(lyrics && !isInstrumental && { lyrics }),
    ...(cover?.tempPath ? { tempCoverPath: cover.tempPath } : cover?.url && { imageUrl: cover.url }),
  };
  // isInstrumental is the user's switch here, not the effective value sent in the body, and lyrics
  // stay even for an instrumental song, so that restoring brings back what was entered.
  const about = {
    prompt,
    songTitle,
    // Only the user's own lyrics are stored under this name; lyrics written by the server are not reused.
    ownLyrics: lyrics,
    pickerNote,
    genres,
    isInstrumental: form.isInstrumental,
    modelId: model!._id,
    galleryId: gallery?._id ?? null,
    cover: cover && { shown: cover.shown, url: cover.url, tempPath: cover.tempPath },
    takes: createPlaceholderSongTakes(songTitle, songVersionsPerGeneration(model), cover?.shown),
  };
  return { body, about };
}

export type StoredSongSettings = Partial<ReturnType<typeof buildSongRequest>['about']>;

/**
 * A missing job gives an empty object, with which restoreSongForm keeps the form's values.
 */
export const getStoredSongSettings = (job: GenerationJob | null | undefined) => (job ?? {}) as StoredSongSettings;

export function restoreSongForm(
  memory: StoredSongSettings,
  form: SongForm,
  { models, galleries }: SongFormOptions,
): SongForm {
  // An id that isn't in the lists keeps the form's value. For the cover, undefined means that
  // nothing was stored, while null means a song without a cover and clears the one in the form.
  return {
    model: models.find(({ _id }) => _id === memory.modelId) ?? form.model,
    gallery: galleries.find(({ _id }) => _id === memory.galleryId) ?? form.gallery,
    genres: memory.genres?.length ? memory.genres : form.genres,
    isInstrumental: memory.isInstrumental ?? form.isInstrumental,
    cover: memory.cover === undefined ? form.cover : memory.cover,
  };
}
