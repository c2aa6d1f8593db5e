import { useEffect, useState } from 'react';
import { windowStorage } from '@/helpers/device/window/windowStorage';

/**
 * Words typed into a dialog, which a slip closes: they are there again when it is opened for the same thing, until
 * `forget`. `place` names the thing.
 */
export function useKeptText(place: string, start = '') {
  const [typed, setTyped] = useState<string | null>(null);
  useEffect(() => {
    void windowStorage.get(place).then(kept => setTyped(now => now ?? kept));
  }, [place]);
  return {
    text: typed ?? start,
    setText(text: string) {
      setTyped(text);
      windowStorage.set(place, text);
    },
    forget: () => windowStorage.remove(place),
  };
}
