/*
 * Notes when a button lost the focus by being disabled, and uses that note once. If the button is
 * enabled again, it takes the focus back; if its work ends while it stays disabled,
 * `restoreLostFocus` picks another element.
 */
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { restoreLostFocus } from './restoreLostFocus';

/** Browsers remove the focus from a disabled button; this restores it when the button is enabled again. */
export function useKeepFocusWhileDisabled(ref: Ref<View> | undefined, isResting: boolean, isBusy: boolean) {
  const button = useRef<View>(null);
  const wasTaken = useRef(false);
  useImperativeHandle(ref, () => button.current as View, []);

  useLayoutEffect(() => {
    const element = button.current as unknown as HTMLButtonElement;
    // A blur while the button is enabled resets the note, so a user who moved on isn't pulled
    // back.
    const onBlur = () => {
      wasTaken.current = element.disabled;
    };
    element.addEventListener('blur', onBlur);
    return () => element.removeEventListener('blur', onBlur);
  }, []);

  useEffect(() => {
    if (isResting || !wasTaken.current) return;
    wasTaken.current = false;
    const element = button.current as unknown as HTMLButtonElement;
    if (document.activeElement === document.body) element.focus({ preventScroll: true });
  }, [isResting]);

  const wasBusy = useRef(false);
  useEffect(() => {
    // With `isBusy` going from true to false, this holds only if `isResting` is still true;
    // otherwise the effect above has already handled the focus.
    const isDone = wasBusy.current && !isBusy && isResting;
    wasBusy.current = isBusy;
    if (!isDone || !wasTaken.current) return;
    wasTaken.current = false;
    restoreLostFocus();
  }, [isBusy, isResting]);
  return button;
}
