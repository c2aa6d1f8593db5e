/*
 * Loads one visual novel by the id in the route and decides which page stands for it: error,
 * loading, private, or the novel itself. The checks run in that order, and the last step works out
 * the start position from the chapter and scene in the route. A novel counts as watched as soon as
 * it is open to the viewer and has at least one chapter.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { markVisualNovelWatched } from '@/redux/settingSlice';
import { useAppDispatch } from '@/redux/store';
import { findReadingStart } from '@/services/novel/readingProgress';
import { isVisualNovelUnavailable, loadVisualNovel } from '@/services/novel/visualNovelAccess';
import { NovelTitleOrPlayback } from './NovelTitleOrPlayback';
import { VisualNovelErrorPage } from './VisualNovelErrorPage';
import { VisualNovelLoadingPage } from './VisualNovelLoadingPage';

export function VisualNovelPage() {
  const { _chatHistoryId: id, chapter, scene } = useRouteParams<Params>();
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { value: book, error, reload } = useServerRecord({ key: id, load: loadVisualNovel(id) });
  const isOpen = book !== undefined && !isVisualNovelUnavailable(book);
  const isPlayable = isOpen && Boolean(book.visualNovels?.length);
  useEffect(() => {
    if (isPlayable) dispatch(markVisualNovelWatched(id));
  }, [dispatch, id, isPlayable]);

  // An error takes over the page only while there is no book, so a failed reload leaves a loaded
  // book in place.
  if (error && !book) return <VisualNovelErrorPage error={error} retry={reload} />;
  if (!book) return <VisualNovelLoadingPage />;
  if (!isOpen) return <VisualNovelErrorPage text={t('visualNovelPage.private')} />;
  const start = findReadingStart(book, { chapter, scene });
  // The key remounts the child when the route names another novel, chapter or scene; otherwise its
  // state would outlive the old `start`.
  return <NovelTitleOrPlayback key={`${id} ${chapter} ${scene}`} id={id} book={book} start={start} />;
}

type Params = { _chatHistoryId: string; chapter?: string; scene?: string };
