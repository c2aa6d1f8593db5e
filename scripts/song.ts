// Composes both versions of a song, saves their audio and prints their scores:
//   npx tsx scripts/song.ts DESCRIPTION [GENRE] [LYRICS]

import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { make, prepareScoreAndVocals } from '../models/composer/recording';
import { getScoreDurationSeconds } from '../world/songs/score';

async function play([prompt = '', genre = 'pop', lyrics]: string[]) {
  for (const take of [0, 1]) {
    // The two wishes differ only in their take. Without lyrics the song is instrumental.
    const wish = { prompt, genres: [genre], lyrics, isInstrumental: !lyrics, take, seed: 1 };
    // The score comes from the same wish as the sound below, so that the printed details describe
    // that take.
    const { score } = prepareScoreAndVocals(wish);
    // A player with rows is listed as drums, any other by what it plays.
    const seats = Object.entries(score.players).map(
      ([name, player]) => `${name}: ${'rows' in player ? 'drums' : player.plays}`,
    );
    // Later runs overwrite these files in the temporary folder.
    const file = join(tmpdir(), `song-${take + 1}.mp3`);
    writeFileSync(file, (await make(wish)).sound);
    console.log(
      `${file}: ${score.key}, ${score.tempo} beats a minute, ${Math.round(getScoreDurationSeconds(score))} seconds`,
    );
    console.log(`  ${seats.join(', ')}\n  ${score.form.join('\n  ')}\n`);
  }
}

void play(process.argv.slice(2));
