import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useIsUnmounted } from '../useIsUnmounted';

/** Time in ms that the parent has to remove the dialog after `onClose`, before the dialog opens again. */
const RETURN_MS = 100;

interface Closing {
  /** Duration in ms of the closing animation. */
  after: number;
  onClose: () => unknown;
  comeBack: () => void;
}

/** If the parent still renders the dialog after `onClose`, for example to show an error, `comeBack` opens it again. */
export function useCloseAfterAnimation({ after, onClose, comeBack }: Closing) {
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
