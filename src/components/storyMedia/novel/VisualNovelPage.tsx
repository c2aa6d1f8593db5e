import { useEffect } from 'react';
import { useRecord } from '@/components/kit/useRecord';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { markVisualNovelWatched } from '@/redux/settingSlice';
import { useAppDispatch } from '@/redux/store';
import { findReadingStart } from '@/services/novel/readingProgress';
import { isVisualNovelUnavailable, loadVisualNovel } from '@/services/novel/visualNovelAccess';
import { NovelLoading } from './NovelLoading';
import { NovelMessage } from './NovelMessage';
import { NovelTitleOrPlayback } from './NovelTitleOrPlayback';

/** Public page for the visual novel of a chat. */
export function VisualNovelPage() {
  const { _chatHistoryId: id, chapter, scene } = useRouteParams<Params>();
  const dispatch = useAppDispatch();
  const { value: book, error, reload } = useRecord({ key: id, load: loadVisualNovel(id) });
  const isOpen = book !== undefined && !isVisualNovelUnavailable(book);
  const isPlayable = isOpen && Boolean(book.visualNovels?.length);
  useEffect(() => {
    if (isPlayable) dispatch(markVisualNovelWatched(id));
  }, [dispatch, id, isPlayable]);

  if (error && !book) return <NovelMessage error={error} retry={reload} />;
  if (!book) return <NovelLoading />;
  if (!isOpen) return <NovelMessage text="This visual novel is private." />;
  const start = findReadingStart(book, { chapter, scene });
  return <NovelTitleOrPlayback key={`${id} ${chapter} ${scene}`} id={id} book={book} start={start} />;
}

type Params = { _chatHistoryId: string; chapter?: string; scene?: string };
