/*
 * Holds the text of a message being edited, with undo and redo, formatting and writing assistance.
 * Typing, formatting and assisted text all pass through setEditorTextTracked, which records the
 * previous text in the history. Each text is also reported to the chat's draft storage, and
 * written to the composer's draft when the editor goes away, unless discard was called before.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { userErrorMessage } from '@/helpers/net/errorText';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import {
  addToUndoHistory,
  EMPTY_UNDO_HISTORY,
  prefixSelectedLines,
  redoTextEdit,
  straightenQuotes,
  type UndoHistory,
  undoTextEdit,
  wrapSelection,
} from '@/services/chat/writing/textEdits';
import { turnDraftStorage } from '@/services/chat/writing/turnDrafts';
import { requestWritingAssist, type WritingAssistMode } from '@/services/chat/writing/writingAssist';
import { useTextFieldCursor } from './useTextFieldCursor';

export interface MessageEditorNotice {
  severity: 'success' | 'error';
  message: string;
}

export function useMessageEditor(chatId: string, initial: string) {
  const { t } = useTranslation();
  // Text and history share one state, so an update can't change one without the other, even if
  // several come before the next render.
  const [{ text }, setState] = useState({ text: initial, history: EMPTY_UNDO_HISTORY });
  const [isBusy, setBusy] = useState(false);
  const [notice, setNotice] = useState<MessageEditorNotice | null>(null);
  const cursor = useTextFieldCursor();
  const draft = turnDraftStorage(chatId);
  // The text to save when the editor goes away; null means that nothing is saved.
  const left = useRef<string | null>(null);
  useEffect(() => {
    left.current = text;
    draft.keepAs(text);
  }, [draft, text]);
  // If the player leaves the chat with the editor open, its text is saved in the composer.
  useEffect(
    () => () => {
      // Reads the ref, because depending on the text would run this cleanup, and overwrite the
      // composer's draft, after every edit.
      if (left.current !== null) draft.set(left.current);
    },
    [draft],
  );

  const setEditorTextTracked = (next: string) =>
    setState(now => ({ text: next, history: addToUndoHistory(now.history, now.text) }));
  // Without a step to go to, the same state object is returned, and React keeps the text as it is.
  const step = (go: (history: UndoHistory, text: string) => { text: string; history: UndoHistory } | null) => () =>
    setState(now => go(now.history, now.text) ?? now);

  const needText = () => setNotice({ severity: 'error', message: t('chatInput.assistNeedsText') });

  /** Resolves with false if the request failed; it can be repeated. */
  async function runEditorAssist(mode: WritingAssistMode, instruction: string): Promise<boolean> {
    // Writing can start from an instruction alone: an empty text with "a storm at sea" passes in
    // this mode, but is refused in the others.
    const notes = mode === 'write' ? text + instruction : text;
    if (!notes.trim()) {
      needText();
      return false;
    }
    setBusy(true);
    setNotice(null);
    try {
      const { text: written, cost = 0 } = await requestWritingAssist(chatId, { mode, text, instruction });
      // An empty answer counts as a finished request: the text stays, and no charge is shown.
      if (!written) return true;
      // Tracked like typing, so undo brings back the text from before the request.
      setEditorTextTracked(written);
      const amount = roundTo(baseUnitsToCredits(cost), 2);
      setNotice({ severity: 'success', message: t('chatInput.assistCharged', { amount }) });
      return true;
    } catch (reason) {
      setNotice({ severity: 'error', message: userErrorMessage(reason) });
      return false;
    } finally {
      // Also runs after the early return above, so the editor doesn't stay busy.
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
      // Has to come before the editor is closed, or the cleanup would still save the text. An edit
      // made afterwards would set the ref again.
      left.current = null;
      draft.keepAs(initial);
    },
    type: (typed: string) => setEditorTextTracked(straightenQuotes(typed)),
    undo: step(undoTextEdit),
    redo: step(redoTextEdit),
    wrapEditorSelection(open: string, close = open) {
      const written = wrapSelection(text, cursor.getSelection(), open, close);
      setEditorTextTracked(written.text);
      cursor.goTo(written.selection);
    },
    prefixEditorLines(prefix: string) {
      setEditorTextTracked(prefixSelectedLines(text, cursor.getSelection(), prefix));
      // Only focuses the field; unlike wrapping, it doesn't set a new selection.
      cursor.field.current?.focus();
    },
    runEditorAssist,
    needText,
    closeNotice: () => setNotice(null),
  };
}

export type MessageEditorControls = ReturnType<typeof useMessageEditor>;
