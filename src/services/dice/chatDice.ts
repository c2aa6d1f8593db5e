import { setDmComplete, setDmReplay, setPendingRollChoiceId } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { watchReduxStore } from '@/services/watchReduxStore';
import { createDicePlayback, type OverlayEvent } from './dicePlayback';
import { createDiceOverlayEvent, createDiceOverlayEventReader } from './liveEvents';

/** Delay for replies that arrive complete, because their text appears only after the next render. */
const FIRST_WORDS_MS = 200;

export function createChatDiceController() {
  const playback = createDicePlayback(isComplete => {
    if (store.getState().chat.dmComplete !== isComplete) store.dispatch(setDmComplete(isComplete));
  });

  return {
    playback,
    follow() {
      const read = createDiceOverlayEventReader();
      let text: string | undefined;
      /** Changed sheets and new characters are shown later, because they would cover the text that is streaming. */
      const held: OverlayEvent[] = [];
      let timer: ReturnType<typeof setTimeout> | undefined;
      const showHeld = () => !store.getState().chat.localStreaming && playback.add(held.splice(0));
      // Listens to the store directly: the last part of a reply is replaced before React renders again.
      const unwatch = [
        watchReduxStore(
          ({ chat }) => [chat.streamingChoice],
          choice => {
            const { events, isWithoutRolls } = read(choice);
            playback.add(events.filter(({ target }) => target != null));
            const quiet = events.filter(({ target }) => target == null);
            if (quiet.length) {
              held.push(...quiet);
              clearTimeout(timer);
              timer = setTimeout(showHeld, FIRST_WORDS_MS);
            }
            if (isWithoutRolls) store.dispatch(setDmComplete(true));
            // A short reply can end before its dice have stopped. Its text then appears after the animation.
            const isPlaying = playback.shown.get()?.isClosing === false;
            if (!choice && text && isPlaying) store.dispatch(setPendingRollChoiceId(text));
            text = choice?._id;
          },
        ),
        watchReduxStore(({ chat }) => [chat.localStreaming], showHeld),
        watchReduxStore(
          ({ chat }) => [chat.dmReplay],
          replay => {
            if (!replay?.rolls?.length) return;
            playback.replay(replay.rolls.map(createDiceOverlayEvent));
            store.dispatch(setDmReplay(null));
          },
        ),
      ];
      return () => {
        for (const stop of unwatch) stop();
        clearTimeout(timer);
        playback.dispose();
      };
    },
  };
}
