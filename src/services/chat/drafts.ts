import AsyncStorage from '@react-native-async-storage/async-storage';
import { createObservable } from '@/helpers/flow/observable';
import { createThrottle } from '@/helpers/flow/throttle';
import { watchStore } from '@/services/watch';

const PREFIX = 'chat_draft_';
const KEEP_MS = 300;

const drafts = new Map<string, ReturnType<typeof createDraft>>();

/** What the player has written in a chat and not yet sent. It outlives the screen, and the application. */
export function draftOf(chatId: string) {
  const draft = drafts.get(chatId) ?? createDraft(PREFIX + chatId);
  drafts.set(chatId, draft);
  return draft;
}

function createDraft(key: string) {
  const text = createObservable('');
  let isTouched = false;
  const keep = createThrottle((value: string) => {
    const kept = value ? AsyncStorage.setItem(key, value) : AsyncStorage.removeItem(key);
    kept.catch(error => console.error('A draft could not be kept:', error));
  }, KEEP_MS);
  AsyncStorage.getItem(key)
    .then(kept => kept && !isTouched && text.set(kept))
    .catch(() => {});
  return {
    get: text.get,
    subscribe: text.subscribe,
    set(value: string) {
      isTouched = true;
      text.set(value);
      keep.push(value);
      // What was sent must not come back, however soon the page is left.
      if (!value) keep.flush();
    },
  };
}

async function forgetDrafts() {
  for (const draft of drafts.values()) draft.set('');
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(PREFIX));
  await Promise.all(keys.map(key => AsyncStorage.removeItem(key)));
}

// They belong to whoever wrote them.
let owner: string | undefined;
watchStore(
  ({ auth }) => [auth.user?._id],
  userId => {
    if (owner && userId !== owner) forgetDrafts().catch(() => {});
    owner = userId;
  },
);
