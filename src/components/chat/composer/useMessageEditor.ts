import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { errorText } from '@/helpers/net/errorText';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import { type AssistMode, askAssist } from '@/services/chat/writing/assist';
import { draftOf } from '@/services/chat/writing/drafts';
import {
  foldQuotes,
  type History,
  noHistory,
  prefixLines,
  redo,
  remembered,
  undo,
  wrapSelection,
} from '@/services/chat/writing/textEdits';
import { useCursor } from './useCursor';

export interface Notice {
  severity: 'success' | 'error';
  message: string;
}

/** State of the full-screen editor, with undo and redo. */
export function useMessageEditor(chatId: string, initial: string) {
  const { t } = useTranslation();
  const [{ text }, setState] = useState({ text: initial, history: noHistory });
  const [isBusy, setBusy] = useState(false);
  const [notice, setNotice] = useState<Notice | null>(null);
  const cursor = useCursor();
  const draft = draftOf(chatId);
  const left = useRef<string | null>(null);
  useEffect(() => {
    left.current = text;
    draft.keepAs(text);
  }, [draft, text]);
  // If the player leaves the chat with the editor open, its text is saved in the composer.
  useEffect(
    () => () => {
      if (left.current !== null) draft.set(left.current);
    },
    [draft],
  );

  const setEditorTextTracked = (next: string) =>
    setState(now => ({ text: next, history: remembered(now.history, now.text) }));
  const step = (go: (history: History, text: string) => { text: string; history: History } | null) => () =>
    setState(now => go(now.history, now.text) ?? now);

  const needText = () => setNotice({ severity: 'error', message: t('chatInput.assistNeedsText') });

  /** Resolves with false if the request failed; it can be repeated. */
  async function runEditorAssist(mode: AssistMode, instruction: string): Promise<boolean> {
    const notes = mode === 'write' ? text + instruction : text;
    if (!notes.trim()) {
      needText();
      return false;
    }
    setBusy(true);
    setNotice(null);
    try {
      const { text: written, cost = 0 } = await askAssist(chatId, { mode, text, instruction });
      if (!written) return true;
      setEditorTextTracked(written);
      const amount = roundTo(toCredits(cost), 2);
      setNotice({ severity: 'success', message: t('chatInput.assistCharged', { amount }) });
      return true;
    } catch (reason) {
      setNotice({ severity: 'error', message: errorText(reason) });
      return false;
    } finally {
      setBusy(false);
    }
  }

  return {
    text,
    cursor,
    notice,
    isBusy,
    isChanged: text !== initial,
    discard() {
      left.current = null;
      draft.keepAs(initial);
    },
    type: (typed: string) => setEditorTextTracked(foldQuotes(typed)),
    undo: step(undo),
    redo: step(redo),
    wrapEditorSelection(open: string, close = open) {
      const written = wrapSelection(text, cursor.getSelection(), open, close);
      setEditorTextTracked(written.text);
      cursor.goTo(written.selection);
    },
    prefixEditorLines(prefix: string) {
      setEditorTextTracked(prefixLines(text, cursor.getSelection(), prefix));
      cursor.field.current?.focus();
    },
    runEditorAssist,
    needText,
    closeNotice: () => setNotice(null),
  };
}

export type MessageEditorModel = ReturnType<typeof useMessageEditor>;
