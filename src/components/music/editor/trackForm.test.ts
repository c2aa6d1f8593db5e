/*
 * Checks how a track becomes a form, how the form becomes a request body and which required field
 * is reported as missing. The cases compare an uploaded track with a generated one, as the two may
 * send different fields.
 */
import type { MusicTrack } from '@/types/music';
import { createTrackForm, createTrackRequestBody, findMissingTrackField } from './trackForm';

const uploaded: MusicTrack = { _id: 'a', songTitle: 'Tide', lyrics: 'La', genres: ['folk'], imageUrl: 'old' };
/**
 * The same track with a model id, which makes it count as generated. The spaces around the note
 * are there to be trimmed.
 */
const generated: MusicTrack = { ...uploaded, _musicGenModelId: 'm', musicPrompt: 'Slow waves', pickerNote: ' Sad ' };
/**
 * Goes the whole way from track to form to body, with `changes` standing for the user's edits and
 * `cover` for an uploaded file.
 */
const body = (track: MusicTrack, changes = {}, cover?: string) =>
  createTrackRequestBody({ ...createTrackForm(track), ...changes }, track, cover);

test('sends only the fields for the kind of track, and the cover only if it changed', () => {
  // An exact comparison, so lyrics, isInstrumental and the unchanged imageUrl must be absent. The
  // description comes from the prompt, as the track has none of its own.
  expect(body(generated)).toEqual({
    songTitle: 'Tide',
    description: 'Slow waves',
    genres: ['folk'],
    explicit: false,
    pickerNote: 'Sad',
  });
  expect(body(uploaded)).toMatchObject({ lyrics: 'La', isInstrumental: false });
  // Turning a song instrumental also clears its lyrics.
  expect(body(uploaded, { isInstrumental: true })).toMatchObject({ lyrics: '', isInstrumental: true });
  // An empty text removes the cover and therefore has to be sent.
  expect(body(uploaded, { imageUrl: '' })).toMatchObject({ imageUrl: '' });
  // A track with no cover before and after counts as unchanged.
  expect(body({ ...uploaded, imageUrl: null })).not.toHaveProperty('imageUrl');
  expect(body(uploaded, { imageUrl: '' }, 'temp')).toMatchObject({ tempCoverPath: 'temp' });
  // A new file takes precedence over a removal, so the two are not sent together.
  expect(body(uploaded, { imageUrl: '' }, 'temp')).not.toHaveProperty('imageUrl');
});

test('requires a title and a genre', () => {
  // A title of spaces counts as missing; null means the form is complete.
  const missing = (changes: object) => findMissingTrackField({ ...createTrackForm(uploaded), ...changes });
  expect([missing({ songTitle: ' ' }), missing({ genres: [] }), missing({})]).toEqual([
    'music.error.noTitle',
    'music.error.noGenre',
    null,
  ]);
});
