/*
 * Checks file names built from addresses and titles, and the splitting of names into title and
 * extension.
 */
import { audioFileName, splitFileExtension } from './audioFile';

// Naming needs no sharing, so an empty module stands in for it.
jest.mock('../device/share/share', () => ({}));

test.each([
  ['https://host/a/Song.WAV?sig=1.x', 'Low Tide!', 'Low_Tide__7.wav'],
  ['https://media.example/track', '潮', '__7.mp3'],
  ['https://host/a.mp3', undefined, 'audio_7.mp3'],
  ['https://host/a.', '', 'audio_7.mp3'],
  ['https://host/a.mp3', 'a'.repeat(80), `${'a'.repeat(60)}_7.mp3`],
])('audio file at %s with the title %s is saved as %s', (url, title, name) => {
  // The fixed time 7 makes names predictable: '潮' becomes one underscore, and the separator before
  // 7 adds the second.
  expect(audioFileName(url, title, 7)).toBe(name);
});

test.each([
  ['Low Tide.MP3', 'mp3', 'Low Tide'],
  ['a.b.mp3', 'mp3', 'a.b'],
  ['demo.', '', 'demo.'],
  ['demo', '', 'demo'],
  ['  .mp3', 'mp3', ''],
])('file name %j is split into the extension %j and the title %j', (name, extension, title) => {
  expect(splitFileExtension(name)).toEqual({ extension, title });
});
