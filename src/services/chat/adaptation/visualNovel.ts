/*
 * Generates a visual novel for a reply and keeps the chapter to show in the chat state. Frames of
 * the stream are merged into that state, and the end of the stream clears the loading indicator,
 * the stream counter and the handle that blocks a second run. A chapter that already exists can be
 * shown again without a request.
 */
import { i18n } from '@/config/i18n';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import type { StreamHandle } from '@/helpers/net/apiTypes';
import { setLoading, setToast } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { Message, MessageChoice, VisualNovelChapter } from '@/types/message';
import type { AdaptationOptions, ChatState } from '../chat';
import type { ChatSession } from '../chatSession';
import type { RunningStreamCounter } from '../turn/runningStreams';
import { handleTurnError } from '../turn/turnErrors';
import { findMediaTargetReplyIds, streamReplyMedia } from './mediaRun';

interface Frame {
  visualNovel?: VisualNovelChapter;
  loading?: NonNullable<ChatState['visualNovel']>['loading'];
  messageChoice?: MessageChoice;
}

export function createReplyVisualNovelGenerator(session: ChatSession, streams: RunningStreamCounter) {
  const { messages, change, state } = session;
  // Set while a stream runs and cleared in `onEnd`; until then, a new request only shows a toast.
  let current: Pick<StreamHandle, 'stop'> | null = null;

  function playVisualNovel(message: Message, { onOver }: AdaptationOptions = {}) {
    if (current) {
      store.dispatch(setToast({ message: i18n.t('chat.generationInProgress') }));
      return undefined;
    }
    const target = findMediaTargetReplyIds(session, message);
    if (!target) return showSystemAlert(i18n.t('chat.messageNotFound'));
    const run = {};
    store.dispatch(setLoading({ message: i18n.t('chat.processing') }));
    streams.begin(run);

    current = streamReplyMedia<Frame>(session, target, {
      route: 'stream/visual',
      makes: 'visualNovels',
      onOver,
      onFrame({ visualNovel, loading, messageChoice }) {
        store.dispatch(setLoading(false));
        const shown = state.get().visualNovel;
        // A frame may carry just one of the two values, so the other is kept: after a chapter has
        // arrived, a frame with only `loading` still shows that chapter.
        change({
          visualNovel: { chapter: visualNovel ?? shown?.chapter ?? null, loading: loading ?? shown?.loading ?? null },
        });
        if (messageChoice) messages.updateChoice(target.messageId, target.choiceId, messageChoice);
      },
      onEnd(end, isFound) {
        // After any other end, the chapter stays open for the reader.
        if (end.how === 'failed' || isFound) change({ visualNovel: null });
        if (end.how === 'failed') handleTurnError(session, end.error);
        // The server continues the novel that it has begun. A second request would cost the user credit again.
        if (isFound) showMessage(i18n.t('visualNovel.goesOn'), 'info');
        current = null;
        store.dispatch(setLoading(false));
        streams.end(run);
      },
    });
    return current;
  }

  return {
    playVisualNovel,
    replayVisualNovel: (chapter: VisualNovelChapter) => change({ visualNovel: { chapter, loading: null } }),
    // The state is cleared first, so the novel disappears without waiting for the stream to stop.
    closeVisualNovel() {
      change({ visualNovel: null });
      current?.stop();
    },
    stop: () => current?.stop(),
  };
}
