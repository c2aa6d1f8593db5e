import { windowStorage } from '@/helpers/device/window/windowStorage';
import { store } from '@/redux/store';

/**
 * Words that were typed and not sent yet: a reload or a slip does not lose them, and nobody else who signs in here finds
 * them. `place` names what they are for.
 */
export function typedWords(place: string) {
  const own = () => {
    const { user } = store.getState().auth;
    return user && !user.isAnonymous ? `${place} ${user._id}` : place;
  };
  return {
    /** What a guest has typed is still there when they sign in. */
    get: async () => (await windowStorage.get(own())) ?? windowStorage.get(place),
    keep: (words: string) => windowStorage.set(own(), words),
    forget() {
      windowStorage.remove(own());
      windowStorage.remove(place);
    },
  };
}
