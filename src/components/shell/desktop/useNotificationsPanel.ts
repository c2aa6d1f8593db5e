import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { setOpenNotificationsPanel } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';

/** Distance in pixels of the panel's upper right corner from the window's right and top edges. */
export interface PanelAnchor {
  right: number;
  top: number;
}

const anywhere = (open: (anchor?: PanelAnchor) => void) => open();

/**
 * State of a notifications panel. `measure` determines its position, immediately or later. If several panels are
 * mounted, the visible one handles requests from other components.
 */
export function useNotificationsPanel(measure: (open: (anchor?: PanelAnchor) => void) => void = anywhere) {
  const dispatch = useAppDispatch();
  const signedIn = useAppSelector(state => state.auth.user !== null);
  // After a page load, the user isn't known immediately.
  const isSettled = useAppSelector(state => state.auth.signInSettled);
  const requested = useAppSelector(state => state.app.openNotificationsPanel);
  const inView = useIsFocused();
  const [panel, setPanel] = useState<{ visible: boolean; anchorPosition?: PanelAnchor }>({ visible: false });

  const open = useEffectEvent(() => {
    if (signedIn) measure(anchorPosition => setPanel({ visible: true, anchorPosition }));
    else void openSignInDialog();
  });
  useEffect(() => {
    if (!requested || !inView || !isSettled) return;
    open();
    dispatch(setOpenNotificationsPanel(false));
  }, [requested, inView, isSettled, dispatch]);

  const toggle = () => {
    if (signedIn) measure(anchorPosition => setPanel(({ visible }) => ({ visible: !visible, anchorPosition })));
    else void openSignInDialog();
  };
  return { panel: { ...panel, onClose: () => setPanel(last => ({ ...last, visible: false })) }, toggle };
}
