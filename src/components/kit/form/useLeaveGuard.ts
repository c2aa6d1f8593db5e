import { useIsFocused, useNavigation, usePathname } from 'expo-router';
import { type NavigationAction, usePreventRemove } from 'expo-router/react-navigation';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { askToLeave } from '@/services/ask';
import { UnsavedScope } from './unsavedScope';
import { useBrowserGuard } from './useBrowserGuard';

interface Options {
  /** The question, where the usual one does not fit. */
  message?: string;
  /** The work is given up: what was kept of it may go. */
  onLeave?: () => void;
}

/** Asks before a screen with unsaved work is left, whichever way: a button, a gesture, the browser's buttons, a closing tab. */
export function useLeaveGuard(hasUnsaved: boolean, { message, onLeave }: Options = {}) {
  const navigation = useNavigation<{ dispatch: (action: NavigationAction) => void }>();
  const isFocused = useIsFocused();
  const path = usePathname();
  const [way, setWay] = useState<{ go: () => void } | null>(null);
  const isOn = hasUnsaved && !way;

  const ask = async (go: () => void) => {
    if (await askToLeave(message)) setWay({ go });
  };
  usePreventRemove(isOn, ({ data }) => ask(() => navigation.dispatch(data.action)));
  useBrowserGuard(isOn && isFocused, path, ask);

  const hold = useContext(UnsavedScope);
  useEffect(() => {
    if (!isOn) return;
    hold(1);
    return () => hold(-1);
  }, [isOn, hold]);

  const leave = useEffectEvent((go: () => void) => {
    onLeave?.();
    go();
  });
  // Once the guard is off.
  useEffect(() => {
    if (way) leave(way.go);
  }, [way]);
  // A page that was only covered by another is still there: whoever comes back to it and writes on is asked again.
  useEffect(() => {
    if (isFocused) setWay(null);
  }, [isFocused]);
}
