import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useIsUnmounted } from '../useIsUnmounted';

/** Longer than an owner needs to draw itself without the dialog. */
const RETURN_MS = 100;

interface Closing {
  /** How long the dialog takes to go out of sight. */
  after: number;
  onClose: () => unknown;
  comeBack: () => void;
}

/**
 * Tells the owner of a dialog that it has gone out of sight. An owner that keeps it there after its `onClose` has
 * something left to say in it: then it comes back.
 */
export function useClosing({ after, onClose, comeBack }: Closing) {
  const newest = useRef({ onClose, comeBack });
  useEffect(() => {
    newest.current = { onClose, comeBack };
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isUnmounted = useIsUnmounted();
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    Keyboard.dismiss();
    timer.current = setTimeout(async () => {
      await newest.current.onClose();
      if (!isUnmounted()) timer.current = setTimeout(() => newest.current.comeBack(), RETURN_MS);
    }, after);
  };
}
