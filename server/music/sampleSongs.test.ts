/*
 * Checks the sample songs at three levels. Every score is checked as data for length and matching
 * bars, a few songs are rendered in memory and measured sample by sample, and a test server has to
 * record and deliver one over HTTP.
 */
import { getMp3DurationSeconds } from '../../kit/mp3';
import { renderScore } from '../../models/composer/studio/perform';
import { measureLoudness } from '../../models/composer/studio/sound/loudness';
import { MUSIC_SAMPLE_RATE } from '../../models/composer/studio/sound/tone';
import {
  beat,
  createChordMusician,
  createMelodyMusician,
  getScoreDurationSeconds,
  listPartsOfScore,
  splitIntoBars,
} from '../../world/songs/score';
import { songScores } from '../../world/songs/scores';
import { openTestServer } from '../testing';

test.each(Object.entries(songScores))(
  '%s lasts over a minute, and its melodies have as many bars as their chords',
  (_, score) => {
    expect(listPartsOfScore(score).length).toBeGreaterThan(2);
    expect(getScoreDurationSeconds(score)).toBeGreaterThan(60);
    // `second` is optional, so a missing line is skipped. A line with fewer or more bars than the
    // chords would drift away from them.
    for (const { chords, tune, second } of Object.values(score.themes))
      for (const line of [tune, second])
        if (line) expect(splitIntoBars(line)).toHaveLength(splitIntoBars(chords).length);
  },
);

test.each(['nine-minutes', 'something-counts', 'up-the-old-iron'])(
  '%s has the standard loudness, no clipping and no silence of two seconds',
  name => {
    const sound = renderScore(songScores[name]!);
    // Adding 16 centres the check on a loudness of -16, so results between -17 and -15 pass.
    expect(Math.abs(measureLoudness(sound) + 16)).toBeLessThan(1);
    let [peak, quiet, longest] = [0, 0, 0];
    for (let i = 0; i < sound.left.length; i++) {
      // The louder channel counts, so a sound on one side only is not taken for silence.
      const value = Math.max(Math.abs(sound.left[i]!), Math.abs(sound.right[i]!));
      peak = Math.max(peak, value);
      // Counts quiet samples in a row and starts again at zero on a louder one. `longest` is thus
      // a number of samples, turned into seconds by the sample rate below.
      quiet = value < 0.002 ? quiet + 1 : 0;
      longest = Math.max(longest, quiet);
    }
    expect(peak).toBeLessThan(0.8);
    expect(longest / MUSIC_SAMPLE_RATE).toBeLessThan(2);
  },
);

it('keeps a soft harp intro audible next to the full band that follows', () => {
  const { left, right } = renderScore({
    tempo: 120,
    key: 'C major',
    themes: { A: { chords: 'I | V', tune: '5--- | 2---' } },
    players: {
      harp: createChordMusician('harp', '1.2.', { volume: 0.4 }),
      horns: createMelodyMusician('horns'),
      drums: beat({ kick: 'X.X.', snare: '.X.X' }),
    },
    form: ['A soft: harp', 'A loud: harp horns drums'],
  });
  // At tempo 120 a beat lasts half a second, so two bars of four beats take 4 seconds. The harp
  // plays alone from 0 to 4, and the band joins from 4 to 8.
  const [harp, band] = [0, 4].map(from =>
    measureLoudness({
      left: left.subarray(from * MUSIC_SAMPLE_RATE, (from + 4) * MUSIC_SAMPLE_RATE),
      right: right.subarray(from * MUSIC_SAMPLE_RATE, (from + 4) * MUSIC_SAMPLE_RATE),
    }),
  );
  expect(band! - harp!).toBeLessThan(18);
});

describe('a sample song that has not been recorded yet', () => {
  const server = openTestServer();

  it('is recorded on the first request, and supports range requests', async () => {
    const url = `${server.url}/media/songs/nine-minutes`;
    // Both extensions are requested at once while no recording exists, so the two requests have to
    // share one recording.
    const [part, whole] = await Promise.all([
      fetch(`${url}.webm`, { headers: { Range: 'bytes=0-3' } }),
      fetch(`${url}.mp3`),
    ]);
    // The range 0-3 includes both ends, which makes 4 bytes, and status 206 marks a partial
    // answer.
    expect([part.status, (await part.arrayBuffer()).byteLength]).toEqual([206, 4]);
    expect(whole.headers.get('content-type')).toBe('audio/mpeg');
    const seconds = getMp3DurationSeconds(Buffer.from(await whole.arrayBuffer()));
    expect(Math.abs(seconds! - getScoreDurationSeconds(songScores['nine-minutes']!))).toBeLessThan(5);
    // Every plain object inherits `constructor`, so a careless lookup in the scores would find it.
    // It must count as an unknown song.
    expect((await fetch(`${server.url}/media/songs/constructor.mp3`)).status).toBe(404);
  });
});
