import type { VisualNovelBook } from '@/types/visualNovel';

export interface Start {
  chapter: number;
  scene: number;
}

/** Whole numbers from their first digits; anything else is no number. */
const readNumber = (text: string | number | undefined) => Number.parseInt(String(text), 10);

/**
 * Where a link, or else the server, has a reader begin, counted from 0. A chapter that does not exist chooses nothing,
 * and a scene without a chapter means nothing.
 */
export function startingPoint(
  { visualNovels = [], startingChapter, startingScene }: VisualNovelBook,
  link: { chapter?: string; scene?: string },
): Start | null {
  const wanted = link.chapter ? link : { chapter: startingChapter, scene: startingScene };
  const chapter = readNumber(wanted.chapter);
  if (!(chapter >= 1 && chapter <= visualNovels.length)) return null;
  const scene = readNumber(wanted.scene);
  return { chapter: chapter - 1, scene: scene >= 1 ? scene - 1 : 0 };
}

/** How far a reader has come in this visit. */
export interface Visit {
  count: number;
  /** The last chapter that began to play, or where the link leads; -1 for none. */
  last: number;
  completed: readonly number[];
}

export type Progress = 'new' | 'underWay' | 'done';

export function progressOf({ count, last, completed }: Visit): Progress {
  // A link to the one chapter there is has not shown it yet.
  if (!completed.length && (last < 0 || count === 1)) return 'new';
  return count > 0 && last >= count - 1 ? 'done' : 'underWay';
}

export const percentRead = ({ count, last }: Visit) => Math.round((100 * (last + 1)) / count);
