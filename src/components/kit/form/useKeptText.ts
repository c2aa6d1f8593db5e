import { useEffect, useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { typedWords } from '@/services/typedWords';

/**
 * Words typed into a dialog, which a slip closes: they are there again when it is opened for the same thing, until
 * `forget`. `place` names the thing.
 */
export function useKeptText(place: string, start = '') {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [typed, setTyped] = useState<string | null>(null);
  useEffect(() => {
    void typedWords(place)
      .get()
      .then(kept => setTyped(now => now ?? kept));
  }, [place, userId]);
  return {
    text: typed ?? start,
    setText(text: string) {
      setTyped(text);
      typedWords(place).keep(text);
    },
    forget: () => typedWords(place).forget(),
  };
}
