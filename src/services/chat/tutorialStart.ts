/*
 * Starts the chat tutorial once a suitable user has a story with a single message, and scrolls the
 * chat for the steps that need it. Changes in the store or the message list trigger a new look at
 * the conditions, which schedules or cancels a delayed start. The returned function must be called
 * on leaving, to end the subscriptions, timers and tutorial.
 */
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';
import { getEndingFromMessage } from '@/helpers/story/storyEnding';
import { isChatTutorialCandidate } from '@/helpers/story/tutorialCandidate';
import { store } from '@/redux/store';
import { startTutorial, stopTutorial } from '@/redux/tutorialSlice';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { ChatSession } from './chatSession';
import { turnDraftStorage } from './writing/turnDrafts';

const START_MS = 900;

export function startFirstTutorial({ chatId, state, messages, screen }: ChatSession) {
  let isArmed = false;
  let start: ReturnType<typeof setTimeout> | undefined;
  let scrolls: ReturnType<typeof setTimeout>[] = [];

  const begin = () => {
    // The tutorial would take the focus from a user who is already writing.
    if (turnDraftStorage(chatId).get()) {
      // Tries again every 900 ms until the draft is empty; keeping the timer in start lets it
      // still be cancelled.
      start = setTimeout(begin, START_MS);
      return;
    }
    // Set for good, so this session does not start the tutorial twice.
    isArmed = true;
    store.dispatch(startTutorial());
  };

  const look = () => {
    // Each look drops the scheduled start, so the delay begins anew or, if a condition no longer
    // holds, the start is cancelled.
    clearTimeout(start);
    const { setting, tutorial, auth } = store.getState();
    const [message, ...others] = messages.get();
    const isFirst = message && !others.length && !getEndingFromMessage(message);
    if (isArmed || setting.chatTutorialSeen || tutorial.active || !isFirst || !isChatTutorialCandidate(auth.user))
      return;
    start = setTimeout(begin, START_MS);
  };

  const ends = [
    watchReduxStore(({ setting, tutorial, auth }) => [setting.chatTutorialSeen, tutorial.active, auth.user], look),
    state.subscribe(createChangeCheck(() => state.get().messages, look)),
    watchReduxStore(
      ({ tutorial }) => [tutorial.active ? tutorial.stepIndex : null],
      index => {
        // Scrolls left over from the previous step must not move the list during the next one.
        for (const timer of scrolls) clearTimeout(timer);
        const step = index === null ? undefined : CHAT_TUTORIAL_STEPS[index];
        const isOnList = step?.screen === 'chat' && step.targets;
        scrolls = isOnList ? [50, 450].map(wait => setTimeout(screen.scrollToEnd, wait)) : [];
      },
    ),
  ];

  return () => {
    // Unsubscribing comes first, as stopping the tutorial changes the store and could otherwise
    // schedule another start.
    for (const end of ends) end();
    for (const timer of [start, ...scrolls]) clearTimeout(timer);
    store.dispatch(stopTutorial());
  };
}

/**
 * Compares by identity, so a list changed in place would go unnoticed.
 */
function createChangeCheck<T>(read: () => T, run: () => void) {
  let last = read();
  return () => {
    const now = read();
    if (now === last) return;
    last = now;
    run();
  };
}
