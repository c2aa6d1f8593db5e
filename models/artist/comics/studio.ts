import { drawPage } from './page';
import { shotsOf, type Wish } from './shots';
import { drawVideo, type Line } from './video';

export type Task =
  | { task: 'page'; wishes: Wish[]; turn: number; detail: number }
  | { task: 'film'; wishes: (Wish & { lines: Line[] })[]; width: number; height: number; detail: number };

/** Runs in a worker. */
export async function make(task: Task): Promise<Uint8Array | { clip: Uint8Array; poster: Uint8Array }> {
  const shots = shotsOf(task.wishes, { isFilm: task.task === 'film' }).map(shot => ({ ...shot, detail: task.detail }));
  if (task.task === 'page') return drawPage(shots, task.turn);
  const { wishes, width, height } = task;
  return drawVideo({ width, height, takes: shots.map((shot, i) => ({ ...shot, lines: wishes[i]!.lines })) });
}
