import { useEffect, useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { typedWords } from '@/services/typedWords';

/**
 * Words typed into a dialog, which a slip closes: they are there again when it is opened for the same thing, until
 * `forget`. `place` names the thing; what `isLasting` waits there for the next page, too.
 */
export function useKeptText(place: string, start = '', isLasting = false) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [typed, setTyped] = useState<string | null>(null);
  useEffect(() => {
    void typedWords(place, isLasting)
      .get()
      .then(kept => setTyped(now => now ?? kept));
  }, [place, userId, isLasting]);
  return {
    text: typed ?? start,
    setText(text: string) {
      setTyped(text);
      typedWords(place, isLasting).keep(text);
    },
    forget: () => typedWords(place, isLasting).forget(),
  };
}
