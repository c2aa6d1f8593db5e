import AsyncStorage from '@react-native-async-storage/async-storage';
import { watchLeaving } from '@/helpers/device/window/watchLeaving';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { createObservable } from '@/helpers/flow/observable';
import { createThrottle } from '@/helpers/flow/throttle';
import { watchStore } from '@/services/watch';

const PREFIX = 'chat_draft_';
const KEEP_MS = 300;

const drafts = new Map<string, Draft>();

/**
 * What the player has written in a chat and the server does not have yet. It outlives the screen, and the application.
 * Each window keeps its own; a new one begins with what was written last.
 */
export function draftOf(chatId: string) {
  if (!drafts.size) watchLeaving(() => keepAll());
  const draft = drafts.get(chatId) ?? createDraft(PREFIX + chatId);
  drafts.set(chatId, draft);
  return draft;
}

const keepAll = () => {
  for (const draft of drafts.values()) draft.keep();
};

type Draft = ReturnType<typeof createDraft>;

/** Words that come back take their place before what was written since, but never turn it into a command. */
const joined = (returned: string, written: string) =>
  (returned.startsWith('/') ? [written, returned] : [returned, written]).filter(Boolean).join('\n');

function createDraft(key: string) {
  const text = createObservable('');
  let isTouched = false;
  let isInherited = false;
  /** Words that have left the field, while nobody knows what comes of them. */
  let away: { words: string }[] = [];
  /** What the next window would begin with, as far as this one has a say in it. */
  let shared = '';

  function write(value: string) {
    windowStorage.set(key, value);
    const next = away.reduceRight((all, { words }) => joined(words, all), value);
    if (next === shared) return;
    const before = shared;
    shared = next;
    const kept = next ? AsyncStorage.setItem(key, next) : forget(before);
    kept.catch(error => console.error('A draft could not be kept:', error));
  }
  /** Another window may have written there since. */
  const forget = async (words: string) => {
    if ((await AsyncStorage.getItem(key)) === words) await AsyncStorage.removeItem(key);
  };
  const keeping = createThrottle(write, KEEP_MS);

  const set = (value: string) => {
    isTouched = true;
    isInherited = false;
    text.set(value);
    keeping.push(value);
    // What was sent must not come back, however soon the page is left.
    if (!value) keeping.flush();
  };

  async function load() {
    const own = await windowStorage.get(key);
    const kept = own ?? (await AsyncStorage.getItem(key));
    if (!kept || isTouched) return;
    isInherited = own === null;
    shared = kept;
    text.set(kept);
  }
  load().catch(() => {});

  return {
    get: text.get,
    subscribe: text.subscribe,
    set,
    keep: keeping.flush,
    /** Keeps what an editor makes of the words, in their place, until it is done or put away. */
    keepAs: keeping.push,

    /**
     * The words leave the field with what is done with them, and are kept until that is settled: the function returned
     * is told whether it was done, and puts them back otherwise.
     */
    take(words: string) {
      const taken = { words };
      away = [...away, taken];
      set(text.get() === words ? '' : text.get());
      keeping.flush();
      return (isDone: boolean) => {
        if (!away.includes(taken)) return;
        away = away.filter(other => other !== taken);
        set(isDone ? text.get() : joined(words, text.get()));
        keeping.flush();
      };
    },

    /** Words that another window had on their way stand in the story by now. */
    forgetSaid(said: string | undefined) {
      if (isInherited && said && said === text.get()) set('');
    },

    drop() {
      away = [];
      set('');
    },
  };
}

async function forgetDrafts() {
  for (const draft of drafts.values()) draft.drop();
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.includes(PREFIX));
  await Promise.all(keys.map(key => AsyncStorage.removeItem(key)));
}

// They belong to whoever wrote them, also when the server does not know them for a moment.
let owner: string | undefined;
watchStore(
  ({ auth }) => [auth.user?._id],
  userId => {
    if (!userId || userId === owner) return;
    if (owner) forgetDrafts().catch(() => {});
    owner = userId;
  },
);
