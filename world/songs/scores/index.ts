/*
 * Merges the song records of the sibling modules into one lookup, so a song is found by name
 * whichever module it is written in.
 */
import { table } from '../../../kit/table';
import type { SongScore } from '../score';
import { darkSongScores } from './dark';
import { eveningSongScores } from './evening';
import { danceFloorSongScores } from './floors';
import { concertHallSongScores } from './halls';
import { electronicSongScores } from './machines';
import { parlourSongScores } from './parlours';
import { roadSongScores } from './roads';
import { stageSongScores } from './stages';
import { streetSongScores } from './streets';

/**
 * Spread order decides a clash: if two records used the same song name, the later one would win
 * without an error.
 */
export const songScores: Record<string, SongScore> = table({
  ...eveningSongScores,
  ...roadSongScores,
  ...concertHallSongScores,
  ...darkSongScores,
  ...electronicSongScores,
  ...stageSongScores,
  ...danceFloorSongScores,
  ...parlourSongScores,
  ...streetSongScores,
});
