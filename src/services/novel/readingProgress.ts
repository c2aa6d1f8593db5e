import type { VisualNovelBook } from '@/types/visualNovel';

export interface ReadingStartPosition {
  chapter: number;
  scene: number;
}

const readNumber = (text: string | number | undefined) => Number.parseInt(String(text), 10);

/**
 * The chapter and scene where the reader starts, from the link or from the server, starting at 0. Unknown chapters are
 * ignored, and so is a scene without a chapter.
 */
export function findReadingStart(
  { visualNovels = [], startingChapter, startingScene }: VisualNovelBook,
  link: { chapter?: string; scene?: string },
): ReadingStartPosition | null {
  const wanted = link.chapter ? link : { chapter: startingChapter, scene: startingScene };
  const chapter = readNumber(wanted.chapter);
  if (!(chapter >= 1 && chapter <= visualNovels.length)) return null;
  const scene = readNumber(wanted.scene);
  return { chapter: chapter - 1, scene: scene >= 1 ? scene - 1 : 0 };
}

export interface ReadingProgress {
  count: number;
  /** The last chapter that was started, or the one in the link; -1 if there is none. */
  last: number;
  completed: readonly number[];
}

export type ReadingStatus = 'new' | 'underWay' | 'done';

export function getReadingStatus({ count, last, completed }: ReadingProgress): ReadingStatus {
  // If there is only one chapter, a link to it doesn't mean that the reader has seen it.
  if (!completed.length && (last < 0 || count === 1)) return 'new';
  return count > 0 && last >= count - 1 ? 'done' : 'underWay';
}

export const getPercentRead = ({ count, last }: ReadingProgress) => Math.round((100 * (last + 1)) / count);
