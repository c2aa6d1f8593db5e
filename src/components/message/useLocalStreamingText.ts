import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { playSelectionHaptic } from '@/helpers/device/touch/haptics';
import { store } from '@/redux/store';
import { Typewriter, type TypewriterEvents } from '@/services/message/telling/typewriter';

interface Options extends TypewriterEvents {
  wordsPerMinute?: number;
  /** Speed for languages that don't separate words with spaces. */
  charactersPerMinute?: number;
  /** If false, the whole text is shown at once. */
  enabled?: boolean;
  messageId?: string | null;
  choiceId?: string | null;
  isLastMessage?: boolean;
}

/** Shows a streaming text evenly at the reader's chosen speed, although it arrives in blocks. */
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
        onStep: () => store.getState().setting.chat.enableHaptics && playSelectionHaptic(),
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

  // The text of the previous reply must not appear briefly in a new reply.
  const isStale = options.isLastMessage && shown.id !== id;
  return {
    displayedText: isStale ? (streaming ? '' : text) : shown.text,
    /** Text is still appearing, even if the whole reply has already arrived. */
    isLocalStreaming: enabled && shown.isRunning,
    jumpToNextLine: () => writer.jumpToNextLine(),
  };
}
