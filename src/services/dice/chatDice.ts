import { setDmComplete, setDmReplay, setPendingRollChoiceId } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { watchStore } from '@/services/watch';
import { createLiveReader, eventOf } from './liveEvents';
import { createPlayback, type OverlayEvent } from './playback';

/** A reply that arrives whole is told from the next drawing of the page on. */
const FIRST_WORDS_MS = 200;

/** The dice of the open chat: those of the reply that is being told, and those that somebody wants to see again. */
export function createChatDice() {
  const playback = createPlayback(isComplete => {
    if (store.getState().chat.dmComplete !== isComplete) store.dispatch(setDmComplete(isComplete));
  });

  return {
    playback,
    /** Answers the end of it. */
    follow() {
      const read = createLiveReader();
      let told: string | undefined;
      /** Changed sheets and newcomers would cover the words that are being told. */
      const held: OverlayEvent[] = [];
      let timer: ReturnType<typeof setTimeout> | undefined;
      const showHeld = () => !store.getState().chat.localStreaming && playback.add(held.splice(0));
      // Every state of the store is looked at: the last words of a reply are gone before the screen is drawn again.
      const unwatch = [
        watchStore(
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
            // A short reply is over before its dice have fallen: it waits for them, as a player's own throw does.
            const isPlaying = playback.shown.get()?.isClosing === false;
            if (!choice && told && isPlaying) store.dispatch(setPendingRollChoiceId(told));
            told = choice?._id;
          },
        ),
        watchStore(({ chat }) => [chat.localStreaming], showHeld),
        watchStore(
          ({ chat }) => [chat.dmReplay],
          replay => {
            if (!replay?.rolls?.length) return;
            playback.replay(replay.rolls.map(eventOf));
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
