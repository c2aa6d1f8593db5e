/*
 * Keeps the unsent comment for one place as JSON in persisted text. Edits and sends both go
 * through `keep`, which writes the whole draft again, and a send that succeeds clears it. If a
 * stored draft still carries the sent mark when the hook starts, it asks whether that comment was
 * saved and drops the draft if so.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import type { CommentContent, CommentSubject } from '@/services/comments/commentApi';
import { isCommentSaved } from '@/services/comments/isCommentSaved';

interface Kept extends CommentContent {
  /** Whether the text was being sent when the draft was last saved. */
  isSent?: boolean;
}
const nothing: Kept = { content: '', spoiler: false, gif: null };

export function useCommentDraft(place: CommentSubject | { _parentCommentId: string }) {
  const kept = usePersistedText(`comment ${Object.values(place).join('')}`);
  const words: Kept = kept.text ? JSON.parse(kept.text) : nothing;
  const [isOwn, setOwn] = useState(false);
  const keep = (next: Kept) => {
    setOwn(true);
    kept.setText(JSON.stringify(next));
  };
  const forget = () => {
    setOwn(true);
    kept.setText('');
    kept.forget();
  };

  // The page was closed before the response came, so the comment may already be saved.
  const isDoubtful = Boolean(words.isSent) && !isOwn;
  // A failed check counts as not saved, so the draft stays.
  const look = useEffectEvent(async () => {
    const arrived = await isCommentSaved(words, place).catch(() => false);
    if (arrived) forget();
  });
  useEffect(() => {
    if (isDoubtful) void look();
  }, [isDoubtful]);

  return {
    words,
    isEmpty: !words.content && !words.gif,
    change: (part: Partial<CommentContent>) => keep({ ...words, ...part, isSent: false }),
    forget,
    async send(say: (words: CommentContent) => Promise<boolean>) {
      const { isSent: _, ...sent } = words;
      // The mark is stored before the request starts, so a page closed meanwhile leaves it behind.
      // When `say` answers false or throws, the text stays too.
      keep({ ...sent, isSent: true });
      const isSaid = await say(sent);
      if (isSaid) forget();
      return isSaid;
    },
  };
}
