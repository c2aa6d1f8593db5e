import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A button that rests while its work is done has the focus again afterwards, unless it has gone elsewhere. */
export function useKeptFocus(ref: Ref<View> | undefined, isResting: boolean) {
  const button = useRef<View>(null);
  const wasTaken = useRef(false);
  useImperativeHandle(ref, () => button.current as View, []);

  useLayoutEffect(() => {
    const element = button.current as unknown as HTMLButtonElement;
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
  return button;
}
