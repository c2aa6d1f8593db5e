import AsyncStorage from '@react-native-async-storage/async-storage';
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { createObservable } from '@/helpers/flow/observable';
import { createThrottle } from '@/helpers/flow/throttle';
import { watchReduxStore } from '@/services/watchReduxStore';

const PREFIX = 'chat_draft_';
const KEEP_MS = 300;

const drafts = new Map<string, Draft>();

/** Each window has its own draft; a new window starts with the latest one. */
export function turnDraftStorage(chatId: string) {
  if (!drafts.size) onLeaveApplication(() => keepAll());
  const draft = drafts.get(chatId) ?? createDraft(PREFIX + chatId);
  drafts.set(chatId, draft);
  return draft;
}

const keepAll = () => {
  for (const draft of drafts.values()) draft.keep();
};

type Draft = ReturnType<typeof createDraft>;

/** Puts the text of a failed turn before the text typed since, but never so that the result becomes a command. */
const joined = (returned: string, written: string) =>
  (returned.startsWith('/') ? [written, returned] : [returned, written]).filter(Boolean).join('\n');

function createDraft(key: string) {
  const text = createObservable('');
  let isTouched = false;
  let isInherited = false;
  let unconfirmedTexts: { words: string }[] = [];
  let textForNewWindows = '';

  function write(value: string) {
    windowStorage.set(key, value);
    const next = unconfirmedTexts.reduceRight((all, { words }) => joined(words, all), value);
    if (next === textForNewWindows) return;
    const before = textForNewWindows;
    textForNewWindows = next;
    const kept = next ? AsyncStorage.setItem(key, next) : forget(before);
    kept.catch(error => console.error('A draft could not be kept:', error));
  }
  /** Deletes the stored text for new windows, unless another window has stored a newer one. */
  const forget = async (words: string) => {
    if ((await AsyncStorage.getItem(key)) === words) await AsyncStorage.removeItem(key);
  };
  const keeping = createThrottle(write, KEEP_MS);

  const set = (value: string) => {
    isTouched = true;
    isInherited = false;
    text.set(value);
    keeping.push(value);
    // Sent text must be deleted at once, otherwise it would return after a quick reload.
    if (!value) keeping.flush();
  };

  async function load() {
    const own = await windowStorage.get(key);
    const stored = own ?? (await AsyncStorage.getItem(key));
    if (!stored || isTouched) return;
    isInherited = own === null;
    textForNewWindows = stored;
    text.set(stored);
  }
  load().catch(() => {});

  return {
    get: text.get,
    subscribe: text.subscribe,
    set,
    keep: keeping.flush,
    /** Stores the text of an open editor instead of the draft, until the editor is closed. */
    keepAs: keeping.push,

    /**
     * Clears the input field but keeps the text. Call the returned function with the result: it deletes the text on
     * success, and otherwise restores it.
     */
    take(words: string) {
      const taken = { words };
      unconfirmedTexts = [...unconfirmedTexts, taken];
      set(text.get() === words ? '' : text.get());
      keeping.flush();
      return (isDone: boolean) => {
        if (!unconfirmedTexts.includes(taken)) return;
        unconfirmedTexts = unconfirmedTexts.filter(other => other !== taken);
        set(isDone ? text.get() : joined(words, text.get()));
        keeping.flush();
      };
    },

    /** Deletes text that another window was sending and that is now in the story. */
    forgetSaid(said: string | undefined) {
      if (isInherited && said && said === text.get()) set('');
    },

    drop() {
      unconfirmedTexts = [];
      set('');
    },
  };
}

async function forgetDrafts() {
  for (const draft of drafts.values()) draft.drop();
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.includes(PREFIX));
  await Promise.all(keys.map(key => AsyncStorage.removeItem(key)));
}

// Drafts belong to one user; they stay while the profile is missing for a moment.
let owner: string | undefined;
watchReduxStore(
  ({ auth }) => [auth.user?._id],
  userId => {
    if (!userId || userId === owner) return;
    if (owner) forgetDrafts().catch(() => {});
    owner = userId;
  },
);
