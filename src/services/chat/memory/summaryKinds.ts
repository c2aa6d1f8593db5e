/*
 * Describes chapters and arcs as two values of one interface, so that the generator and the store
 * helpers can handle both without asking which one they have. Each value names the fields and
 * texts of its kind and wraps the Redux actions and state for it. Progress goes through begin,
 * update and reset in that order, while held and keep read and replace the stored list.
 */
import {
  type ArcSummaryProgress,
  type ChapterSummaryProgress,
  resetArcProgress,
  resetSummarizationProgress,
  setArcProgress,
  setSummarizationProgress,
  updateArcProgress,
  updateSummarizationProgress,
} from '@/redux/appSlice';
import { type ChatSliceState, setArcs, setChapters, setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Arc, Chapter } from '@/types/chat';

export type ChatSummary = Chapter | Arc;
/**
 * Both kinds' fields in one optional set, because callers build updates with computed keys such as
 * numberField.
 */
type Progress = Partial<ChapterSummaryProgress & ArcSummaryProgress>;

/** Chapters summarise messages, arcs summarise chapters; both are created in the same way. */
export interface SummaryKind {
  name: 'chapter' | 'arc';
  /** The name of the list on the server, in its responses and in the store. */
  list: 'chapters' | 'arcs';
  /** URL path of the stream that creates a summary. */
  stream: string;
  /**
   * Serves as the sort key and, next to the id, as identity when a summary is replaced.
   */
  numberOf: (summary: ChatSummary) => number;
  numberField: 'chapterNumber' | 'arcNumber';
  sourceTokensField: 'messagesTokens' | 'chaptersTokens';
  createdField: 'chaptersCreated' | 'arcsCreated';
  /**
   * This and the next two are translation keys, not finished texts.
   */
  readyText: string;
  failedText: string;
  createdText: string;
  begin: (progress: Progress) => void;
  update: (progress: Progress) => void;
  reset: () => void;
  isRunning: () => boolean;
  held: (chat: ChatSliceState) => readonly ChatSummary[];
  /**
   * Replaces the whole list, so callers pass the entries to retain along with a new one.
   */
  keep: (list: readonly ChatSummary[]) => void;
}

export const CHAPTER_SUMMARY_KIND: SummaryKind = {
  name: 'chapter',
  list: 'chapters',
  stream: 'summarize/stream',
  numberOf: summary => (summary as Chapter).chapterNumber,
  numberField: 'chapterNumber',
  sourceTokensField: 'messagesTokens',
  createdField: 'chaptersCreated',
  readyText: 'memorySection.chapterProgress',
  failedText: 'chatSettings.memory.summarizeFailed',
  createdText: 'chatSettings.memory.chaptersCreated',
  begin: progress => store.dispatch(setSummarizationProgress(progress)),
  update: progress => store.dispatch(updateSummarizationProgress(progress)),
  reset: () => store.dispatch(resetSummarizationProgress()),
  isRunning: () => store.getState().app.summarizationProgress.isRunning,
  held: ({ chapters }) => chapters,
  keep(list) {
    store.dispatch(setChapters(list as Chapter[]));
    // The chat's record must be updated too: while its count is 0, the player is advised to create chapters.
    const { chatInfo } = store.getState().chat;
    // Skipped while no chat record is loaded. Storing three chapters sets chapterCount to 3.
    if (chatInfo) store.dispatch(setChatInfo({ ...chatInfo, chapterCount: list.length }));
  },
};

export const ARC_SUMMARY_KIND: SummaryKind = {
  name: 'arc',
  list: 'arcs',
  stream: 'arcs/summarize/stream',
  numberOf: summary => (summary as Arc).arcNumber,
  numberField: 'arcNumber',
  sourceTokensField: 'chaptersTokens',
  createdField: 'arcsCreated',
  readyText: 'memorySection.arcProgress',
  failedText: 'chatSettings.memory.createArcFailed',
  createdText: 'chatSettings.memory.arcsCreated',
  begin: progress => store.dispatch(setArcProgress(progress)),
  update: progress => store.dispatch(updateArcProgress(progress)),
  reset: () => store.dispatch(resetArcProgress()),
  isRunning: () => store.getState().app.arcProgress.isRunning,
  held: ({ arcs }) => arcs,
  // Unlike for chapters, no count is mirrored into the chat's record.
  keep: list => store.dispatch(setArcs(list as Arc[])),
};
