import { useEffect, useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { unsentText } from '@/services/unsentText';

/**
 * Words typed into a dialog, which a slip closes: they are there again when it is opened for the same thing, until
 * `forget`. `place` names the thing; what `isLasting` waits there for the next page, too.
 */
export function usePersistedText(place: string, start = '', isLasting = false) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [typed, setTyped] = useState<string | null>(null);
  useEffect(() => {
    void unsentText(place, isLasting)
      .get()
      .then(kept => setTyped(now => now ?? kept));
  }, [place, userId, isLasting]);
  return {
    text: typed ?? start,
    setText(text: string) {
      setTyped(text);
      unsentText(place, isLasting).keep(text);
    },
    forget: () => unsentText(place, isLasting).forget(),
  };
}
