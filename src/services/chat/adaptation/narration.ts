import { i18n } from '@/config/i18n';
import { systemAlert } from '@/helpers/device/systemAlert';
import type { StreamHandle } from '@/helpers/net/apiTypes';
import { narrationLike, readingOf } from '@/helpers/story/readings';
import { setToast } from '@/redux/appSlice';
import { setStreamingChoice } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Message, NarrationUsage, UsageRecord } from '@/types/message';
import type { AdaptationOptions } from '../chat';
import type { ChatSession } from '../chatSession';
import type { Streams } from '../turn/streams';
import { handleTurnError } from '../turn/turnErrors';
import { startMediaRun, targetOf } from './mediaRun';

type Frame = NarrationUsage & { llmUsages?: UsageRecord[] };

/** Has replies read aloud, one at a time: a new narration takes the place of the one before. */
export function createNarration(session: ChatSession, streams: Streams) {
  const { messages, change, state, screen, chatId } = session;
  let current: Pick<StreamHandle, 'stop'> | null = null;
  /** What is being read, and how. */
  let underWay = '';

  const readingBy = (ttsMode: AdaptationOptions['ttsMode']) => {
    const { settings = {}, narratorVoice } = store.getState().chat.chatInfo ?? {};
    return readingOf(settings, narratorVoice?._id, ttsMode);
  };

  /** Plays what this reply sounds like already, or will in a moment. Answers whether there is such a narration. */
  function hearAgain(message: Message, { ttsMode, model }: Pick<AdaptationOptions, 'ttsMode'> & { model?: string }) {
    const target = targetOf(session, message);
    if (!target) return false;
    const { messageId, choiceId, choice } = target;
    const reading = readingBy(ttsMode);
    if (current && underWay === `${choiceId} ${reading}`) return true;
    const made = narrationLike(choice, { reading, model });
    if (!made) return false;
    // The last one is the one that is shown.
    messages.updateChoice(messageId, choiceId, ({ ttsUsages = [] }) => ({
      ttsUsages: [...ttsUsages.filter(one => one !== made), made],
    }));
    change({ narrationToHear: made._id });
    return true;
  }

  /** Whether anybody can read; where nobody can yet, this leads to where a narrator is chosen. */
  function hasNarrator() {
    if (store.getState().chat.chatInfo?.narratorVoice) return true;
    const params = { _chatId: chatId, tab: 'playMode', missing: 'narrator' };
    screen.push({ pathname: '/chats/[_chatId]/settings', params });
    store.dispatch(setToast({ message: i18n.t('chat.selectNarratorVoice') }));
    return false;
  }

  /** Answers undefined when nothing has begun. */
  function generateNarration(message: Message, { instruction, ttsMode, onOver }: AdaptationOptions = {}) {
    current?.stop();
    if (!hasNarrator()) return undefined;
    const target = targetOf(session, message);
    if (!target) return systemAlert(i18n.t('chat.messageNotFound'));
    const { messageId, choiceId, choice } = target;
    underWay = `${choiceId} ${readingBy(ttsMode)}`;
    const run = {};
    change({ generatingTTSChoiceId: choiceId });
    streams.begin(run);

    const body = { ...(instruction && { instruction }), ...(ttsMode && { ttsMode }) };
    const stream = startMediaRun<Frame>(session, target, {
      route: 'stream/tts',
      makes: 'ttsUsages',
      body,
      onOver,
      onFrame({ llmUsages, ...record }) {
        messages.updateChoice(messageId, choiceId, ({ llmUsages: paid = [], ttsUsages = [] }) => {
          if (llmUsages) return { llmUsages: [...paid, ...llmUsages] };
          // The same record comes again as it grows.
          const at = ttsUsages.findIndex(({ _id }) => _id === record._id);
          return { ttsUsages: at < 0 ? [...ttsUsages, record] : ttsUsages.with(at, record) };
        });
        if (!store.getState().chat.streamingMessage) store.dispatch(setStreamingChoice(choice));
      },
      onEnd(end) {
        if (end.how === 'failed') handleTurnError(session, end.error);
        if (current === stream) current = null;
        if (state.get().generatingTTSChoiceId === choiceId && !current) change({ generatingTTSChoiceId: null });
        store.dispatch(setStreamingChoice(shown => (shown === choice ? null : shown)));
        streams.end(run);
      },
    });
    current = stream;
    return stream;
  }

  return { generateNarration, hasNarrator, hearAgain, stop: () => current?.stop() };
}
