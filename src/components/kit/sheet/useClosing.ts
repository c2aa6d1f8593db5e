import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

/** How long a sheet takes to slide out of sight. */
export const CLOSE_ANIM_MS = 150;
const CLOSE_MS = 180;
/** Longer than an owner needs to draw itself without the sheet. */
const RETURN_MS = 100;

/**
 * Tells the owner of a sheet that it has slid away. An owner that keeps it there after its `onClose` has something left
 * to say in it: then it comes back.
 */
export function useClosing(onClose: () => unknown, comeBack: () => void) {
  const newest = useRef({ onClose, comeBack });
  useEffect(() => {
    newest.current = { onClose, comeBack };
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      clearTimeout(timer.current);
    };
  }, []);

  return () => {
    Keyboard.dismiss();
    timer.current = setTimeout(async () => {
      await newest.current.onClose();
      if (!isGone.current) timer.current = setTimeout(() => newest.current.comeBack(), RETURN_MS);
    }, CLOSE_MS);
  };
}
