import { useEffect, useEffectEvent, useState } from 'react';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { hasArrived } from '@/services/comments/arrived';
import type { About, Words } from '@/services/comments/calls';

interface Kept extends Words {
  /** They were on their way when they were last seen. */
  isSent?: boolean;
}
const nothing: Kept = { content: '', spoiler: false, gif: null };

/** What is being written at a place, until it was said: it outlives its form, and a reload of the page. */
export function useKeptWords(place: About | { _parentCommentId: string }) {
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

  // The page went away before it heard whether they had arrived.
  const isDoubtful = Boolean(words.isSent) && !isOwn;
  const look = useEffectEvent(async () => {
    const arrived = await hasArrived(words, place).catch(() => false);
    if (arrived) forget();
  });
  useEffect(() => {
    if (isDoubtful) void look();
  }, [isDoubtful]);

  return {
    words,
    isEmpty: !words.content && !words.gif,
    change: (part: Partial<Words>) => keep({ ...words, ...part, isSent: false }),
    forget,
    /** Answers whether they were said. */
    async send(say: (words: Words) => Promise<boolean>) {
      const { isSent: _, ...sent } = words;
      keep({ ...sent, isSent: true });
      const isSaid = await say(sent);
      if (isSaid) forget();
      return isSaid;
    },
  };
}
