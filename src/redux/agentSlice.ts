/*
 * Keeps the assistant's conversations, one per screen, and the state of the panel that shows them.
 * Most changes go through `sessionOf`, which creates a conversation on first use, so callers
 * needn't open the panel first. A streamed answer is built by appending a message and then
 * patching it by its id; `applyPatch` decides what is added and what is replaced. Closing the
 * panel leaves the conversations untouched.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AgentAction, AgentMessage, AgentSession, AgentToolCall } from '@/types/agent';

/** Each screen ("surface") that has opened the assistant panel has its own conversation. */
interface AgentSliceState {
  open: boolean;
  /** Screen for which the panel was opened; it stays set while the panel is closed. */
  surface: string | null;
  sessions: Record<string, AgentSession>;
}

/** New text is appended, all other fields are replaced. */
export type AgentMessagePatch = Partial<AgentMessage> & {
  appendText?: string;
  appendReasoning?: string;
  action?: AgentAction;
  tool?: AgentToolCall;
};

const initialState: AgentSliceState = { open: false, surface: null, sessions: {} };

/**
 * A function rather than a constant, so that each conversation starts with its own object and list
 * of messages.
 */
const freshSession = (): AgentSession => ({
  sessionId: null,
  messages: [],
  streaming: false,
  totalCost: 0,
  totalFree: 0,
  totalPaid: 0,
  lastSeenId: null,
});

function sessionOf(state: AgentSliceState, surface: string): AgentSession {
  state.sessions[surface] ??= freshSession();
  return state.sessions[surface];
}

const agentSlice = createSlice({
  name: 'agent',
  initialState,
  reducers: {
    openAgent: (state, { payload: surface }: PayloadAction<string>) => {
      state.open = true;
      state.surface = surface;
      sessionOf(state, surface);
    },
    closeAgent: state => {
      state.open = false;
    },
    // Has an effect only for the screen that the panel was opened for, so a screen can't close the
    // panel of another.
    closeAgentForSurface: (state, { payload: surface }: PayloadAction<string>) => {
      if (state.surface === surface) state.open = false;
    },
    // Ids aren't compared here: a message that is added twice appears twice, and patches then
    // reach the first one.
    appendAgentMessage: (state, { payload }: PayloadAction<{ surface: string; message: AgentMessage }>) => {
      sessionOf(state, payload.surface).messages.push(payload.message);
    },
    patchAgentMessage: (
      state,
      { payload }: PayloadAction<{ surface: string; id: string; patch: AgentMessagePatch }>,
    ) => {
      // A patch for an unknown screen or message is ignored and creates nothing. Text that still
      // arrives after `resetAgentSession` is therefore dropped.
      const message = state.sessions[payload.surface]?.messages.find(({ id }) => id === payload.id);
      if (message) applyPatch(message, payload.patch);
    },
    setAgentStreaming: (state, { payload }: PayloadAction<{ surface: string; streaming: boolean }>) => {
      sessionOf(state, payload.surface).streaming = payload.streaming;
    },
    setAgentSession: (state, { payload }: PayloadAction<{ surface: string; sessionId: string | null }>) => {
      sessionOf(state, payload.surface).sessionId = payload.sessionId;
    },
    addAgentCost: (
      state,
      { payload }: PayloadAction<{ surface: string; cost?: number; free?: number; paid?: number }>,
    ) => {
      // Amounts are added to the totals, and one that is left out counts as 0.
      const session = sessionOf(state, payload.surface);
      session.totalCost += payload.cost ?? 0;
      session.totalFree += payload.free ?? 0;
      session.totalPaid += payload.paid ?? 0;
    },
    resetAgentSession: (state, { payload: surface }: PayloadAction<string>) => {
      state.sessions[surface] = freshSession();
    },
    markAgentSeen: (state, { payload }: PayloadAction<{ surface: string; messageId?: string | null }>) => {
      const session = state.sessions[payload.surface];
      // An empty or missing id clears the mark; a screen without a conversation doesn't get one
      // just for this.
      if (session) session.lastSeenId = payload.messageId || null;
    },
    loadAgentSession: (
      state,
      { payload }: PayloadAction<{ surface: string; sessionId: string; messages?: AgentMessage[]; totalCost?: number }>,
    ) => {
      // Replaces the whole conversation: streaming, the free and paid totals and the last seen
      // message return to their starting values.
      state.sessions[payload.surface] = {
        ...freshSession(),
        sessionId: payload.sessionId,
        messages: payload.messages ?? [],
        totalCost: payload.totalCost ?? 0,
      };
    },
  },
});

function applyPatch(message: AgentMessage, patch: AgentMessagePatch) {
  // The four special fields are taken out, so that `Object.assign` doesn't store them in the
  // message. "Hel" with `appendText` "lo" becomes "Hello". The other fields come last, so a `text`
  // in the same patch replaces the appended result.
  const { appendText, appendReasoning, action, tool, ...members } = patch;
  if (appendText) message.text = (message.text ?? '') + appendText;
  if (appendReasoning) message.reasoning = (message.reasoning ?? '') + appendReasoning;
  if (action) message.actions = [...(message.actions ?? []), action];
  if (tool) message.toolCalls = mergeToolCall(message.toolCalls ?? [], tool);
  Object.assign(message, members);
}

/**
 * Updates a call with a known id in its place and keeps the fields that the update doesn't
 * mention; an unknown id goes to the end of the list.
 */
function mergeToolCall(calls: AgentToolCall[], tool: AgentToolCall): AgentToolCall[] {
  return calls.some(({ id }) => id === tool.id)
    ? calls.map(call => (call.id === tool.id ? { ...call, ...tool } : call))
    : [...calls, tool];
}

export const {
  openAgent,
  closeAgent,
  closeAgentForSurface,
  appendAgentMessage,
  patchAgentMessage,
  setAgentStreaming,
  setAgentSession,
  addAgentCost,
  resetAgentSession,
  markAgentSeen,
  loadAgentSession,
} = agentSlice.actions;
export default agentSlice.reducer;
