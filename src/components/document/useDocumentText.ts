/*
 * Loads the text of one document page and returns it with any error and a retry function. A change
 * of page or a retry runs the effect again, which clears the old result and begins a new turn.
 */
import { useEffect, useState } from 'react';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { globalApi } from '@/helpers/net/api';
import { stripInlineColors } from '@/helpers/text/inlineColours';

interface Page {
  /** Null while loading. */
  text: string | null;
  error: unknown;
}

/** Null loads nothing. */
export function useDocumentText(pageId: number | null) {
  // Kept in state so that all loads of this component share one tracker.
  const [newest] = useState(createLatestLoadTracker);
  const [attempt, setAttempt] = useState(0);
  const [page, setPage] = useState<Page>({ text: null, error: null });
  useEffect(() => {
    setPage({ text: null, error: null });
    if (pageId === null) return;
    const turn = newest.begin();
    // Drops the answer or error of a turn that a later one has replaced.
    const show = (next: Page) => turn.isNewest() && setPage(next);
    globalApi
      .get<unknown>(`/docs/pages/${pageId}/markdown`, { signal: turn.signal, isText: true })
      .then(answer => {
        // Lands in the catch below, so it is shown like a failed request.
        if (typeof answer !== 'string') throw new Error('This page is no text.');
        show({ text: stripInlineColors(answer), error: null });
      })
      .catch(error => show({ text: null, error }));
    return newest.leave;
  }, [newest, pageId, attempt]);
  // A new attempt number reruns the effect although pageId is the same.
  return { ...page, retry: () => setAttempt(attempt + 1) };
}
