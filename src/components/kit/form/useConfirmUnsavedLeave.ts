import { useIsFocused, useNavigation, usePathname } from 'expo-router';
import { type NavigationAction, usePreventRemove } from 'expo-router/react-navigation';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { confirmDiscardChanges } from '@/services/dialogs';
import { UnsavedChangesCounterContext } from './UnsavedChangesCounterContext';
import { useConfirmBrowserLeave } from './useConfirmBrowserLeave';

interface Options {
  message?: string;
  /** Called when the user discards the changes, so that their stored copy can be deleted. */
  onLeave?: () => void;
}

export function useConfirmUnsavedLeave(hasUnsaved: boolean, { message, onLeave }: Options = {}) {
  const navigation = useNavigation<{ dispatch: (action: NavigationAction) => void }>();
  const isFocused = useIsFocused();
  const path = usePathname();
  const [way, setWay] = useState<{ go: () => void } | null>(null);
  const isOn = hasUnsaved && !way;

  const ask = async (go: () => void) => {
    if (await confirmDiscardChanges(message)) setWay({ go });
  };
  usePreventRemove(isOn, ({ data }) => ask(() => navigation.dispatch(data.action)));
  useConfirmBrowserLeave(isOn && isFocused, path, ask);

  const hold = useContext(UnsavedChangesCounterContext);
  useEffect(() => {
    if (!isOn) return;
    hold(1);
    return () => hold(-1);
  }, [isOn, hold]);

  const leave = useEffectEvent((go: () => void) => {
    onLeave?.();
    go();
  });
  useEffect(() => {
    if (way) leave(way.go);
  }, [way]);
  // The screen may still exist below another one after the question was answered. If the user returns and continues
  // editing, the question has to be asked again.
  useEffect(() => {
    if (isFocused) setWay(null);
  }, [isFocused]);
}
