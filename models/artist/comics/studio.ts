import { drawPage } from './page';
import { chooseShots, type ShotRequest } from './shots';
import { drawVideo, type SpokenLine } from './video';

export type ComicTask =
  | { task: 'page'; wishes: ShotRequest[]; turn: number; detail: number }
  | { task: 'film'; wishes: (ShotRequest & { lines: SpokenLine[] })[]; width: number; height: number; detail: number };

/** Draws a page or a video. This function runs in a worker. */
export async function make(task: ComicTask): Promise<Uint8Array | { clip: Uint8Array; poster: Uint8Array }> {
  const shots = chooseShots(task.wishes, { isFilm: task.task === 'film' }).map(shot => ({
    ...shot,
    detail: task.detail,
  }));
  if (task.task === 'page') return drawPage(shots, task.turn);
  const { wishes, width, height } = task;
  return drawVideo({ width, height, takes: shots.map((shot, i) => ({ ...shot, lines: wishes[i]!.lines })) });
}
