/*
 * Checks the life of a song form without drawing it: its initial values, the search for missing
 * input, the request built from it, and the way back from a stored job to an equal form. The
 * fixtures are one model that sings and one that only plays, and each test changes just what it
 * needs.
 */
import type { Gallery, GenerationModel } from '@/types/media';
import {
  buildSongRequest,
  createInitialSongForm,
  findSongFormProblem,
  getStoredSongSettings,
  isInstrumentalSong,
  restoreSongForm,
  type SongForm,
  type SongTexts,
} from './songForm';

const singer = {
  _id: 'a',
  name: 'A',
  apiProvider: 'suno',
  supportsInstrumental: true,
  supportsLyrics: true,
} as GenerationModel;
/**
 * Second in the list but marked as default, so a test can tell the default model from the first
 * one.
 */
const player = { _id: 'b', name: 'B', default: true, supportsInstrumental: true } as GenerationModel;
const folder = { _id: 'f', name: 'F' } as Gallery;
const lists = { models: [singer, player], galleries: [folder] };
const texts: SongTexts = { title: ' Low Water ', prompt: 'A slow shanty', lyrics: 'Row', note: '' };
/**
 * A complete form that passes the check; the cases below each take something away.
 */
const form: SongForm = { ...createInitialSongForm(lists), model: singer, genres: ['folk'] };

test('selects the default model and a folder in a new song form', () => {
  expect(createInitialSongForm(lists)).toMatchObject({ model: player, gallery: folder, genres: [] });
});

test.each<[string, Partial<SongForm>, Partial<SongTexts>, string | null]>([
  ['nothing is missing', {}, {}, null],
  ['a model', { model: null }, { title: '' }, 'music.error.noModel'],
  ['a title', { genres: [] }, { title: '  ' }, 'music.error.noTitle'],
  ['a genre', { genres: [] }, { prompt: 'x' }, 'music.error.noGenre'],
  ['a long enough description', {}, { prompt: ' ninechars ' }, 'music.error.shortPrompt'],
  ['lyrics', {}, { lyrics: ' ' }, 'music.error.noLyrics'],
  ['no lyrics needed for an instrumental model', { model: player }, { lyrics: '' }, null],
  [
    'no lyrics needed if they are optional for the model',
    { model: { ...singer, lyricsOptional: true } },
    { lyrics: '' },
    null,
  ],
  ['no lyrics needed for an instrumental song', { isInstrumental: true }, { lyrics: '' }, null],
])('checks the song form for missing input: %s', (_, change, words, problem) => {
  // Two cases lack two things at once and so fix the order: the model is reported before the
  // title, and the title before the genre. The short description has 11 characters with its spaces
  // but only 9 once trimmed.
  expect(findSongFormProblem({ ...form, ...change }, { ...texts, ...words })).toBe(problem);
});

test('keeps the typed lyrics for an instrumental model, but does not send them', () => {
  const silent = { ...form, model: player };
  expect(isInstrumentalSong(silent)).toBe(true);
  const { body, about } = buildSongRequest(silent, texts);
  expect(body).toMatchObject({ isInstrumental: true, songTitle: 'Low Water' });
  expect(body).not.toHaveProperty('lyrics');
  // The typed lyrics stay with the job, so they can be restored if the user returns to a model
  // that sings.
  expect(about).toMatchObject({ ownLyrics: 'Row', takes: [{ title: 'Low Water' }] });
});

test('sends and stores an uploaded cover by its path on the server, not by its local file', () => {
  // Holds both the local file and the server path, to show which of them is used.
  const cover = { shown: 'https://media/a.png', tempPath: 'uploads/a.png', file: { uri: 'blob:1' } };
  const { body, about } = buildSongRequest({ ...form, cover }, texts);
  expect(body).toMatchObject({ tempCoverPath: 'uploads/a.png', lyrics: 'Row', _galleryId: 'f' });
  expect(JSON.stringify(about)).not.toContain('blob:');
  // This model yields two takes, and the second title gets a number; the instrumental model above
  // yields one.
  expect(about.takes).toMatchObject([{ coverUrl: cover.shown }, { title: 'Low Water (2)' }]);
  const back = restoreSongForm(getStoredSongSettings(about as never), createInitialSongForm(lists), lists);
  expect(back).toMatchObject({ model: singer, genres: ['folk'], cover: { tempPath: 'uploads/a.png' } });
  // Restoring the stored settings and building again must give the same request, so nothing that
  // is sent gets lost in storage.
  expect(buildSongRequest(back, texts).body).toEqual(body);
});
