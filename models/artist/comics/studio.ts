/*
 * Entry point for both kinds of comic. It stages the wishes as shots, gives them the requested
 * resolution, and then hands them to the page or the film drawing.
 */
import { drawComicPage } from './page';
import { type ComicShotRequest, chooseComicShots } from './shots';
import { drawComicVideo, type SpokenLine } from './video';

export type ComicTask =
  | { task: 'page'; wishes: ComicShotRequest[]; turn: number; detail: number }
  | {
      task: 'film';
      /**
       * Each wish brings its own spoken lines, which the staging ignores.
       */
      wishes: (ComicShotRequest & { lines: SpokenLine[] })[];
      width: number;
      height: number;
      detail: number;
    };

/** This function runs in a worker. */
export async function make(task: ComicTask): Promise<Uint8Array | { clip: Uint8Array; poster: Uint8Array }> {
  const shots = chooseComicShots(task.wishes, { isFilm: task.task === 'film' }).map(shot => ({
    ...shot,
    detail: task.detail,
  }));
  if (task.task === 'page') return drawComicPage(shots, task.turn);
  const { wishes, width, height } = task;
  // Shots have the same order and number as the wishes, so the index joins each shot to its lines
  // again.
  return drawComicVideo({ width, height, takes: shots.map((shot, i) => ({ ...shot, lines: wishes[i]!.lines })) });
}
