/*
 * Suggests users while a name is being typed before the caret of a text field. The term found
 * there passes with a delay into `term`, which is the key of the user search, and the results come
 * back as `people`. Picking a person hands the completed text to `onPick`. Picking and dismissing
 * both remember where that mention starts, which keeps its suggestions away.
 */
import { useEffect, useState } from 'react';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { globalApi } from '@/helpers/net/api';
import { completeMention, findMentionBeforeCursor } from '@/services/comments/mentions';
import type { PublicUser } from '@/types/common';

const PAUSE_MS = 250;
const MAX_COUNT = 8;

interface Field {
  text: string;
  caret: number;
  /** Receives the text with the inserted name, and the new caret position. */
  onPick: (text: string, caret: number) => void;
  enabled: boolean;
}

export function useMentions({ text, caret, onPick, enabled }: Field) {
  const [dismissed, setDismissed] = useState<number | null>(null);
  const typing = enabled ? findMentionBeforeCursor(text, caret) : null;
  // A mention is recognised by its start: once the one at 5 is dismissed, more letters there lead
  // to no search, while a mention at 12 does.
  const wanted = typing && typing.start !== dismissed ? typing.term : '';
  const [term, setTerm] = useState('');
  useEffect(() => {
    // A changed term restarts the wait of 250 ms, so a search follows a pause in typing. An empty
    // term skips that wait.
    const timer = setTimeout(() => setTerm(wanted), wanted ? PAUSE_MS : 0);
    return () => clearTimeout(timer);
  }, [wanted]);

  const found = usePagedList<PublicUser>({
    key: term,
    enabled: term !== '',
    load: async (_, signal) => {
      const params = { searchTerm: term, pageSize: MAX_COUNT };
      const { data } = await globalApi.get<{ data?: PublicUser[] } | undefined>('search/users', { params, signal });
      return { items: data?.data ?? [] };
    },
  });
  const isLoading = found.loading !== null;
  const people = found.items;
  return {
    isShown: wanted !== '' && term !== '' && (isLoading || people.length > 0),
    people,
    isLoading,
    pick(username: string) {
      if (!typing) return;
      const next = completeMention(text, typing, username);
      setDismissed(typing.start);
      onPick(next.text, next.caret);
    },
    /** Hides the suggestions until the user begins another name. */
    dismiss: () => setDismissed(typing?.start ?? null),
  };
}
