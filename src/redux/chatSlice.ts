/*
 * Holds the state of one chat: the reply being streamed, the chat's info, chapters and arcs,
 * character sheets, rolls, and what the panels show. Many reducers simply overwrite one field;
 * those written out by hand ignore unusable input or turn it into an empty value, so that readers
 * find a list, a map or null rather than undefined. While a reply streams, its message, choice and
 * running flag can change in one step, whereas `streaming` and `localStreaming` have setters of
 * their own. Nothing here starts or times a reply: the order of the dispatches is up to the
 * callers.
 */
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Arc, Chapter, ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { Message, MessageChoice, OverlayRoll } from '@/types/message';
import type { CharacterStates } from '@/types/snapshots';
import { createSetter, createStateFieldSetterFactory, resolveValueOrUpdate, type ValueOrUpdate } from './setters';

export interface ChatSliceState {
  streaming: boolean;
  /** True while the typewriter animation is still revealing the newest reply. */
  localStreaming: boolean;
  streamRef: unknown;
  latestMessage: Message | null;
  chatInfo: ChatInfo | null;
  setupInfo: { _personaCharacterId?: string } | null;
  streamingChoice: MessageChoice | null;
  /** The newest assistant message with the streamed text; the list shows it instead of its last stored message. */
  streamingMessage: Message | null;
  streamingRunning: boolean;
  /**
   * Pictures that arrived during a reply, and the length of its text at that time: they appear when the typewriter has
   * reached that point.
   */
  picturesAhead: { choiceId: string; at: number } | null;
  chapters: Chapter[];
  arcs: Arc[];
  characterState: CharacterStates;
  /** The reply that `characterState` belongs to. */
  characterStateChoiceId: string | null;
  dmReplay: { rolls: OverlayRoll[] } | null;
  dmComplete: boolean;
  pendingRollChoiceId: string | null;
  /** The media shown beside each message in the split panel, by message id. */
  splitDisplayModes: Record<string, string>;
  viewedMessageId: string | null;
  inlineSettingsOpen: boolean;
}

/**
 * `message` may be a new value or a function of the current message, so a tick can extend the text
 * without the caller reading the store first. `running` and `choice` are plain values and replace
 * what was there.
 */
interface StreamTick {
  message: ValueOrUpdate<Message | null>;
  running: boolean;
  choice: MessageChoice | null;
}

const initialState: ChatSliceState = {
  streaming: false,
  localStreaming: false,
  streamRef: null,
  latestMessage: null,
  chatInfo: null,
  setupInfo: null,
  streamingChoice: null,
  streamingMessage: null,
  streamingRunning: false,
  picturesAhead: null,
  chapters: [],
  arcs: [],
  characterState: {},
  characterStateChoiceId: null,
  dmReplay: null,
  dmComplete: false,
  pendingRollChoiceId: null,
  splitDisplayModes: {},
  viewedMessageId: null,
  inlineSettingsOpen: false,
};

/**
 * Binds the state type once, so that each simple setter below needs just its field name.
 */
const set = createStateFieldSetterFactory<ChatSliceState>();

const chatSlice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    setStreaming: set('streaming'),
    setStreamRef: set('streamRef'),
    setChatInfo: set('chatInfo'),
    setChatSettings: (state, { payload }: PayloadAction<ChatSettings>) => {
      // Without a loaded chat there is nothing to attach the settings to, so the action is
      // dropped.
      if (state.chatInfo) state.chatInfo.settings = payload;
    },
    setSetupInfo: set('setupInfo'),
    setLatestMessage: set('latestMessage'),
    setLocalStreaming: set('localStreaming'),
    setPicturesAhead: set('picturesAhead'),
    setStreamingMessage: createSetter<ChatSliceState, 'streamingMessage'>('streamingMessage'),
    setStreamingChoice: createSetter<ChatSliceState, 'streamingChoice'>('streamingChoice'),
    setStreamingRunning: createSetter<ChatSliceState, 'streamingRunning'>('streamingRunning'),
    /** Updates the streaming reply in one action instead of three, so that components render only once. */
    applyStreamTick: (state, { payload }: PayloadAction<StreamTick | undefined>): ChatSliceState => {
      // `original` gives the plain state behind the Immer draft. The updater in `message`
      // therefore works on the stored message and not on a proxy that is revoked when the reducer
      // ends.
      const before = original(state) as ChatSliceState;
      // Fields that are not listed keep their references, so their readers see no change. A tick
      // without payload ends the stream: message and choice become null and the flag false.
      return {
        ...before,
        streamingMessage: resolveValueOrUpdate(payload?.message ?? null, before.streamingMessage),
        streamingRunning: payload?.running ?? false,
        streamingChoice: payload?.choice ?? null,
      };
    },
    // Null or undefined empties the list, so readers can loop over it without a check.
    setChapters: (state, { payload }: PayloadAction<Chapter[] | null | undefined>) => {
      state.chapters = payload ?? [];
    },
    setArcs: (state, { payload }: PayloadAction<Arc[] | null | undefined>) => {
      state.arcs = payload ?? [];
    },
    setCharacterState: (
      state,
      { payload }: PayloadAction<{ state: CharacterStates; choiceId?: string } | CharacterStates | null>,
    ) => {
      // Two payload forms are accepted. `{ state: { ann: {} }, choiceId: 'c1' }` sets the sheets
      // to `{ ann: {} }` and the choice to 'c1'. In a bare `{ ann: {} }` there is no `state`, so
      // the payload itself becomes the sheets.
      const { state: sheets, choiceId } = (payload ?? {}) as { state?: CharacterStates; choiceId?: string };
      state.characterState = sheets ?? (payload as CharacterStates | null) ?? {};
      // Sheets that arrive without a choice id clear the previous one; otherwise the new sheets
      // would seem to belong to an older reply.
      state.characterStateChoiceId = choiceId ?? null;
    },
    setCharacterStateChoiceId: createSetter<ChatSliceState, 'characterStateChoiceId'>('characterStateChoiceId'),
    setDmReplay: set('dmReplay'),
    setDmComplete: set('dmComplete'),
    setPendingRollChoiceId: set('pendingRollChoiceId'),
    setSplitDisplayMode: (state, { payload }: PayloadAction<{ messageId?: string; mode: string }>) => {
      // A message that has no id yet cannot be a key of the map, so its mode is not stored.
      if (payload.messageId) state.splitDisplayModes[payload.messageId] = payload.mode;
    },
    clearSplitDisplayModes: state => {
      state.splitDisplayModes = {};
    },
    setViewedMessageId: (state, { payload }: PayloadAction<string | null | undefined>) => {
      // `||` rather than `??` also turns an empty id into null, which leaves one value for "no
      // message".
      state.viewedMessageId = payload || null;
    },
    setInlineSettingsOpen: (state, { payload }: PayloadAction<boolean | null | undefined>) => {
      state.inlineSettingsOpen = Boolean(payload);
    },
  },
});

/**
 * Two names differ inside and outside: `setPicturesWaitingForText` still dispatches the type
 * `chat/setPicturesAhead`, which is the name that appears in action logs.
 */
export const {
  setStreaming,
  setStreamRef,
  setChatInfo,
  setChatSettings,
  setSetupInfo,
  setLatestMessage,
  setLocalStreaming,
  setPicturesAhead: setPicturesWaitingForText,
  setStreamingMessage,
  setStreamingChoice,
  setStreamingRunning,
  applyStreamTick,
  setChapters,
  setArcs,
  setCharacterState,
  setCharacterStateChoiceId,
  setDmReplay,
  setDmComplete,
  setPendingRollChoiceId,
  setSplitDisplayMode,
  clearSplitDisplayModes,
  setViewedMessageId,
  setInlineSettingsOpen,
} = chatSlice.actions;
export default chatSlice.reducer;
