/*
 * Streams the spoken narration of a reply, one run at a time, and replays narrations that the
 * reply already holds. `hearAgain` and `generateNarration` find the reply through the same lookup
 * and build the same key from choice and reading, which lets `hearAgain` recognise a run in
 * progress. Records from the stream go into the choice's `ttsUsages`, and `current` with its key
 * is shared by the methods of one controller.
 */
import { i18n } from '@/config/i18n';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import type { StreamHandle } from '@/helpers/net/apiTypes';
import { findMatchingNarration, narrationSettingsKey } from '@/helpers/story/narrationSettings';
import { setToast } from '@/redux/appSlice';
import { setStreamingChoice } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Message, NarrationUsage, UsageRecord } from '@/types/message';
import type { AdaptationOptions } from '../chat';
import type { ChatSession } from '../chatSession';
import type { RunningStreamCounter } from '../turn/runningStreams';
import { handleTurnError } from '../turn/turnErrors';
import { findMediaTargetReplyIds, streamReplyMedia } from './mediaRun';

type Frame = NarrationUsage & { llmUsages?: UsageRecord[] };

export function createNarrationController(session: ChatSession, streams: RunningStreamCounter) {
  const { messages, change, state, screen, chatId } = session;
  let current: Pick<StreamHandle, 'stop'> | null = null;
  // Choice and reading of the latest run. It isn't cleared when a run ends, so it counts only
  // while `current` is set.
  let currentNarrationKey = '';

  const readingBy = (ttsMode: AdaptationOptions['ttsMode']) => {
    const { settings = {}, narratorVoice } = store.getState().chat.chatInfo ?? {};
    return narrationSettingsKey(settings, narratorVoice?._id, ttsMode);
  };

  /** Plays the existing narration of this reply, or waits for an unfinished one. Returns false if there is none. */
  function hearAgain(message: Message, { ttsMode, model }: Pick<AdaptationOptions, 'ttsMode'> & { model?: string }) {
    const target = findMediaTargetReplyIds(session, message);
    if (!target) return false;
    const { messageId, choiceId, choice } = target;
    const reading = readingBy(ttsMode);
    // For choice `c1` the key is `c1`, a space and the reading. If it matches, this narration is
    // still streaming, and true tells the caller that there is nothing to start.
    if (current && currentNarrationKey === `${choiceId} ${reading}`) return true;
    const made = findMatchingNarration(choice, { reading, model });
    if (!made) return false;
    // The chat plays the last narration in the list, so this one is moved to the end.
    messages.updateChoice(messageId, choiceId, ({ ttsUsages = [] }) => ({
      ttsUsages: [...ttsUsages.filter(one => one !== made), made],
    }));
    change({ narrationToHear: made._id });
    return true;
  }

  /** If no narrator is available, this opens the page where the player can choose one. */
  function hasNarrator() {
    if (store.getState().chat.chatInfo?.narratorVoice) return true;
    const params = { _chatId: chatId, tab: 'playMode', missing: 'narrator' };
    screen.push({ pathname: '/chats/[_chatId]/settings', params });
    store.dispatch(setToast({ message: i18n.t('chat.selectNarratorVoice') }));
    return false;
  }

  function generateNarration(message: Message, { instruction, ttsMode, onOver }: AdaptationOptions = {}) {
    // The old run is stopped before the checks below, so it ends even when no narrator or reply is
    // found and nothing new starts.
    current?.stop();
    if (!hasNarrator()) return undefined;
    const target = findMediaTargetReplyIds(session, message);
    if (!target) return showSystemAlert(i18n.t('chat.messageNotFound'));
    const { messageId, choiceId, choice } = target;
    currentNarrationKey = `${choiceId} ${readingBy(ttsMode)}`;
    // This empty object is the identity of the run: `begin` and `end` must get the same one.
    const run = {};
    change({ generatingTTSChoiceId: choiceId });
    streams.begin(run);

    const body = { ...(instruction && { instruction }), ...(ttsMode && { ttsMode }) };
    const stream = streamReplyMedia<Frame>(session, target, {
      route: 'stream/tts',
      makes: 'ttsUsages',
      body,
      onOver,
      onFrame({ llmUsages, ...record }) {
        messages.updateChoice(messageId, choiceId, ({ llmUsages: paid = [], ttsUsages = [] }) => {
          // A frame with `llmUsages` only adds usage entries; the rest of it is ignored.
          if (llmUsages) return { llmUsages: [...paid, ...llmUsages] };
          // The server sends the same record several times while the narration is growing.
          const at = ttsUsages.findIndex(({ _id }) => _id === record._id);
          // A known id is replaced in its place, so three frames of one record leave one entry.
          return { ttsUsages: at < 0 ? [...ttsUsages, record] : ttsUsages.with(at, record) };
        });
        if (!store.getState().chat.streamingMessage) store.dispatch(setStreamingChoice(choice));
      },
      onEnd(end) {
        if (end.how === 'failed') handleTurnError(session, end.error);
        // A stopped run may end after its successor has started. `current` then belongs to the
        // successor and must stay.
        if (current === stream) current = null;
        // When the same choice is narrated again, the id matches for both runs, so `current` has
        // to be empty too before the busy mark goes away.
        if (state.get().generatingTTSChoiceId === choiceId && !current) change({ generatingTTSChoiceId: null });
        // Clears the streaming choice only if it is still the one this run has set.
        store.dispatch(setStreamingChoice(shown => (shown === choice ? null : shown)));
        streams.end(run);
      },
    });
    current = stream;
    return stream;
  }

  return { generateNarration, hasNarrator, hearAgain, stop: () => current?.stop() };
}
