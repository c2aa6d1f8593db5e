import { type StoredUnsavedText, unsavedTextStore } from '@/helpers/device/unsavedTextStore';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { store } from '@/redux/store';

/**
 * `place` is the key of the input field. With `isLasting`, the text is also kept on the device after the page was
 * closed.
 */
export function createUnsentTextStorage(place: string, isLasting = false) {
  const own = () => {
    const { user } = store.getState().auth;
    return user && !user.isAnonymous ? `${place} ${user._id}` : place;
  };
  const key = () => `typed ${own()}`;
  const lasting = async () =>
    isLasting ? ((await unsavedTextStore.get<StoredUnsavedText & { words: string }>(key()))?.words ?? null) : null;
  return {
    /** If the user has no stored text, the text that was typed before signing in is returned. */
    get: async () => (await windowStorage.get(own())) ?? (await windowStorage.get(place)) ?? lasting(),
    keep(words: string) {
      windowStorage.set(own(), words);
      if (isLasting) unsavedTextStore.set(key(), JSON.stringify({ at: Date.now(), words })).catch(() => {});
    },
    forget() {
      if (isLasting) unsavedTextStore.remove(key()).catch(() => {});
      windowStorage.remove(own());
      windowStorage.remove(place);
    },
  };
}
