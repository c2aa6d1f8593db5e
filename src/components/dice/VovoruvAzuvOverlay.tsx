import { useEffect } from 'react';
import { setDmComplete, setDmReplay } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

/**
 * Plays the dice of the open chat over the screen. There are no dice to see yet: every throw counts as played at once, so
 * that nobody waits for its outcome.
 */
export function VovoruvAzuvOverlay() {
  const dispatch = useAppDispatch();
  const replay = useAppSelector(state => state.chat.dmReplay);
  const isComplete = useAppSelector(state => state.chat.dmComplete);
  useEffect(() => {
    if (replay) dispatch(setDmReplay(null));
    if (!isComplete) dispatch(setDmComplete(true));
  }, [replay, isComplete, dispatch]);
  return null;
}
