/*
 * Follows a focus request in the Redux store to the memory section. A new nonce switches to the
 * right tab at once and reports the scroll target after a delay. A second effect opens the
 * requested entry, and runs again whenever the chapters or arcs change. Each request is finished
 * by clearing the focus in the store.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import { isSettingsFocusFresh, setSettingsFocus } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import {
  ARC_SUMMARY_KIND,
  CHAPTER_SUMMARY_KIND,
  type ChatSummary,
  type SummaryKind,
} from '@/services/chat/memory/summaryKinds';
import type { ChatMemory } from './useChatMemory';

const SECTION_EXPANSION_MS = 350;

interface Options {
  memory: ChatMemory;
  tabs: RefObject<View | null>;
  showTab: (name: SummaryKind['name']) => void;
  open: (kind: SummaryKind, summary: ChatSummary) => void;
  onFocusList: (target: View | null) => void;
}

/**
 * Opens the memory section or one of its entries on request of a command or dialog. Waits briefly for an entry that is
 * still loading.
 */
export function useOpenRequestedMemory({ memory: { chapters, arcs }, tabs, showTab, open, onFocusList }: Options) {
  const dispatch = useAppDispatch();
  const focus = useAppSelector(({ app }) => app.settingsFocus);
  const wanted = focus?.section === 'memory' && isSettingsFocusFresh(focus) ? focus : null;

  // Clears the request only if it names no entry; otherwise show still needs it and clears it
  // itself.
  const arrive = useEffectEvent(() => {
    onFocusList(tabs.current);
    if (!wanted?.chapter && !wanted?.arc) dispatch(setSettingsFocus(null));
  });
  const goThere = useEffectEvent(() => showTab(wanted?.arc ? 'arc' : 'chapter'));
  // The effects depend on the nonce, so a repeated request for the same entry is noticed too.
  const nonce = wanted?.nonce;
  useEffect(() => {
    if (!nonce) return;
    goThere();
    const timer = setTimeout(() => arrive(), SECTION_EXPANSION_MS);
    return () => clearTimeout(timer);
  }, [nonce]);

  const show = useEffectEvent(() => {
    const kind = wanted?.arc ? ARC_SUMMARY_KIND : CHAPTER_SUMMARY_KIND;
    const number = wanted?.arc ?? wanted?.chapter;
    const list: readonly ChatSummary[] = wanted?.arc ? arcs : chapters;
    // An empty list counts as still loading: the request stays, and the effect tries again when
    // the list is filled.
    if (!number || !list.length) return;
    const summary = list.find(one => kind.numberOf(one) === number);
    if (summary) open(kind, summary);
    // Also cleared when the filled list lacks the number, or the entry could open unexpectedly
    // after a later change.
    dispatch(setSettingsFocus(null));
  });
  useEffect(() => {
    show();
  }, [nonce, chapters, arcs]);
}
