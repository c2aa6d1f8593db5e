/*
 * Keeps the text of an input in component state, writes each change to storage as well, and reads
 * the stored text back on mount.
 */
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { createUnsentTextStorage } from '@/services/unsentText';

/** `place` is the storage key; with `isLasting` the text also survives a page reload. */
export function usePersistedText(place: string, start = '', isLasting = false) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [typed, setTyped] = useState<string | null>(null);
  useEffect(() => {
    // The read is asynchronous, so text typed before it finishes wins: `now ?? stored` applies
    // only while `typed` is null. An emptied field holds '', which also counts as typed.
    void createUnsentTextStorage(place, isLasting)
      .get()
      .then(stored => setTyped(now => now ?? stored));
  }, [place, userId, isLasting]);
  return {
    text: typed ?? start,
    setText(text: string) {
      setTyped(text);
      createUnsentTextStorage(place, isLasting).keep(text);
    },
    forget: () => createUnsentTextStorage(place, isLasting).forget(),
  };
}
