import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { selectHaptic } from '@/helpers/device/touch/haptics';
import { store } from '@/redux/store';
import { Typewriter, type TypewriterEvents } from '@/services/message/telling/typewriter';

interface Options extends TypewriterEvents {
  wordsPerMinute?: number;
  /** For texts that do not part their words. */
  charactersPerMinute?: number;
  /** Off: the text shows whole. */
  enabled?: boolean;
  messageId?: string | null;
  choiceId?: string | null;
  isLastMessage?: boolean;
}

/** Tells a text that arrives in jumps at the reader's own pace. */
export function useLocalStreamingText(text = '', streaming = false, options: Options = {}) {
  const { wordsPerMinute = 200, charactersPerMinute = 600, enabled = true, messageId, choiceId } = options;
  const id = `${messageId}/${choiceId}`;
  const telling = { text, streaming, enabled, id, wordsPerMinute, charactersPerMinute };

  const events = useRef(options);
  const [writer] = useState(
    () =>
      new Typewriter(telling, {
        onStart: () => events.current.onStart?.(),
        onComplete: () => events.current.onComplete?.(),
        onCancel: () => events.current.onCancel?.(),
        onStep: () => store.getState().setting.chat.enableHaptics && selectHaptic(),
      }),
  );
  const shown = useSyncExternalStore(writer.subscribe, writer.getShown, writer.getShown);

  useEffect(() => {
    events.current = options;
  });
  useEffect(
    () => writer.read(telling),
    [writer, text, streaming, enabled, id, wordsPerMinute, charactersPerMinute, shown.isRunning],
  );
  useEffect(() => () => writer.dispose(), [writer]);

  // The words of the reply before must not flash up in the place of the new one.
  const isStale = options.isLastMessage && shown.id !== id;
  return {
    displayedText: isStale ? (streaming ? '' : text) : shown.text,
    /** Words are still appearing. */
    isLocalStreaming: enabled && shown.isRunning,
    jumpToNextLine: () => writer.jumpToNextLine(),
  };
}
