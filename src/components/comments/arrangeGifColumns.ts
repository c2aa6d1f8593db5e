/*
 * Deals GIFs in their given order into two columns, each to the one that is shorter so far and to
 * the left on a tie, with a height fitted to the column width.
 */
import type { CommentGif } from '@/types/comment';

interface Placed {
  gif: CommentGif;
  height: number;
}

const GAP = 6;

export function arrangeGifColumns(gifs: readonly CommentGif[], width: number): [Placed[], Placed[]] {
  const columns: [Placed[], Placed[]] = [[], []];
  const long = [0, 0];
  for (const gif of gifs) {
    const shape = gif.width && gif.height ? gif.height / gif.width : 0.75;
    // With a width of 326 a column is 160 wide, so a GIF of 200 by 100 comes to 80 and is raised
    // to 90.
    const height = Math.round(Math.min(320, Math.max(90, (width ? (width - GAP) / 2 : 160) * shape)));
    const column = long[1]! < long[0]! ? 1 : 0;
    columns[column].push({ gif, height });
    long[column]! += height + GAP;
  }
  return columns;
}
