import { useEffect } from 'react';
import { useRecord } from '@/components/kit/useRecord';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { markVisualNovelWatched } from '@/redux/settingSlice';
import { useAppDispatch } from '@/redux/store';
import { startingPoint } from '@/services/novel/book';
import { isClosed, loadBook } from '@/services/novel/visit';
import { NovelLoading } from './NovelLoading';
import { NovelMessage } from './NovelMessage';
import { NovelVisit } from './NovelVisit';

/** Public page for the visual novel of a chat. */
export function VisualNovelPage() {
  const { _chatHistoryId: id, chapter, scene } = useRouteParams<Params>();
  const dispatch = useAppDispatch();
  const { value: book, error, reload } = useRecord({ key: id, load: loadBook(id) });
  const isOpen = book !== undefined && !isClosed(book);
  const isPlayable = isOpen && Boolean(book.visualNovels?.length);
  useEffect(() => {
    if (isPlayable) dispatch(markVisualNovelWatched(id));
  }, [dispatch, id, isPlayable]);

  if (error && !book) return <NovelMessage error={error} retry={reload} />;
  if (!book) return <NovelLoading />;
  if (!isOpen) return <NovelMessage text="This visual novel is private." />;
  const start = startingPoint(book, { chapter, scene });
  return <NovelVisit key={`${id} ${chapter} ${scene}`} id={id} book={book} start={start} />;
}

type Params = { _chatHistoryId: string; chapter?: string; scene?: string };
