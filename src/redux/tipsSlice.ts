/*
 * Keeps the state for sending tips and for paging through sent and received ones. The two paged
 * lists have the same shape, so one factory makes their reducers and each call binds them to its
 * own field. Loading flags are set by separate actions; replacing or adding tips doesn't touch
 * them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Tip, TipContext } from '@/types/tip';
import { createStateFieldSetterFactory } from './setters';

interface TipPages {
  items: unknown[];
  loading: boolean;
  pagination: unknown;
}

type TipPage = PayloadAction<{ tips: unknown[]; pagination?: unknown }>;

export interface TipsSliceState {
  availableTips: Tip[];
  tipsLoading: boolean;
  sendingTip: boolean;
  tipModalOpen: boolean;
  selectedTip: Tip | null;
  tipContext: TipContext | null;
  sentTips: TipPages;
  receivedTips: TipPages;
}

/**
 * Both lists start out as this one object. Immer copies it on the first change, so a change to one
 * list doesn't show in the other.
 */
const noPages: TipPages = { items: [], loading: false, pagination: null };

const initialState: TipsSliceState = {
  availableTips: [],
  tipsLoading: false,
  sendingTip: false,
  tipModalOpen: false,
  selectedTip: null,
  tipContext: null,
  sentTips: noPages,
  receivedTips: noPages,
};

const set = createStateFieldSetterFactory<TipsSliceState>();

const pagesOf = (key: 'sentTips' | 'receivedTips') => ({
  set: (state: TipsSliceState, { payload }: TipPage) => {
    state[key].items = payload.tips;
    // A payload without pagination clears the stored one instead of keeping it.
    state[key].pagination = payload.pagination;
  },
  append: (state: TipsSliceState, { payload }: TipPage) => {
    // Adds to the end without comparing entries, so the caller must append each page once.
    state[key].items.push(...payload.tips);
    state[key].pagination = payload.pagination;
  },
  loading: (state: TipsSliceState, { payload }: PayloadAction<boolean>) => {
    state[key].loading = payload;
  },
});

const sent = pagesOf('sentTips');
const received = pagesOf('receivedTips');

const tipsSlice = createSlice({
  name: 'tips',
  initialState,
  reducers: {
    setAvailableTips: set('availableTips'),
    setTipsLoading: set('tipsLoading'),
    setSendingTip: set('sendingTip'),
    setSelectedTip: set('selectedTip'),
    openTipModal: (state, { payload }: PayloadAction<TipContext>) => {
      state.tipModalOpen = true;
      state.tipContext = payload;
    },
    closeTipModal: state => {
      state.tipModalOpen = false;
      // The selection goes with the context, so a tip chosen in this modal isn't still selected at
      // the next opening.
      state.selectedTip = null;
      state.tipContext = null;
    },
    setSentTips: sent.set,
    appendSentTips: sent.append,
    setSentTipsLoading: sent.loading,
    setReceivedTips: received.set,
    appendReceivedTips: received.append,
    setReceivedTipsLoading: received.loading,
    // Also closes the modal and clears the loading flags.
    resetTipsState: () => initialState,
  },
});

export const {
  setAvailableTips,
  setTipsLoading,
  setSendingTip,
  setSelectedTip,
  openTipModal,
  closeTipModal,
  setSentTips,
  appendSentTips,
  setSentTipsLoading,
  setReceivedTips,
  appendReceivedTips,
  setReceivedTipsLoading,
  resetTipsState,
} = tipsSlice.actions;
export default tipsSlice.reducer;
