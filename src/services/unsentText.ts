import { type Kept, unsavedTextStore } from '@/helpers/device/unsavedTextStore';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { store } from '@/redux/store';

/**
 * Words that were typed and not sent yet: a reload or a slip does not lose them, and nobody else who signs in here finds
 * them. `place` names what they are for. Those that are `isLasting` wait on the device, too, for whoever comes back after
 * the page was closed.
 */
export function unsentText(place: string, isLasting = false) {
  const own = () => {
    const { user } = store.getState().auth;
    return user && !user.isAnonymous ? `${place} ${user._id}` : place;
  };
  const key = () => `typed ${own()}`;
  const lasting = async () =>
    isLasting ? ((await unsavedTextStore.get<Kept & { words: string }>(key()))?.words ?? null) : null;
  return {
    /** What a guest has typed is still there when they sign in. */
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
