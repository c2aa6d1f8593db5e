/*
 * Loads the notification dropdown only when it is first opened, and shows a spinner in its place
 * until then.
 */
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { Spinner } from '@/components/kit/Spinner';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import type { PanelAnchor } from './useNotificationsPanel';

const NotificationDropdown = lazyComponent(
  async () => (await import('@/components/notification/NotificationDropdown')).NotificationDropdown,
);

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * Without an anchor, the spinner sits 20 px from the top and right edges.
   */
  anchorPosition?: PanelAnchor;
}

export function NotificationsPanel(props: Props) {
  // Stays true after the first opening, so closing hides the dropdown through `visible` without
  // unmounting it.
  const [wanted, setWanted] = useState(props.visible);
  // Setting state while rendering makes React render again at once; the `!wanted` check keeps this
  // from looping. If the panel is closed during loading, the spinner disappears.
  if (props.visible && !wanted) setWanted(true);
  return (
    wanted && (
      <Suspense fallback={props.visible && <Coming at={props.anchorPosition} />}>
        <NotificationDropdown {...props} />
      </Suspense>
    )
  );
}

const Coming = ({ at = { right: 20, top: 20 } }: { at?: PanelAnchor }) => (
  <Portal layer="sheet">
    <View style={[styles.coming, at]}>
      <Spinner alone />
    </View>
  </Portal>
);

const styles = StyleSheet.create({
  coming: {
    position: 'absolute',
    width: 400,
    height: 160,
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.navy[750],
    boxShadow: `0 16px 48px ${palette.blackAlpha[50]}`,
  },
});
