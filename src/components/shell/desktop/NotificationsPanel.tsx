import { lazy, Suspense, useState } from 'react';
import type { PanelAnchor } from './useNotificationsPanel';

const NotificationDropdown = lazy(async () => {
  const { NotificationDropdown } = await import('@/components/notification/NotificationDropdown');
  return { default: NotificationDropdown };
});

interface Props {
  visible: boolean;
  onClose: () => void;
  anchorPosition?: PanelAnchor;
}

/** The notifications panel of a bar. It comes when it is first opened, and keeps what it shows from then on. */
export function NotificationsPanel(props: Props) {
  const [wanted, setWanted] = useState(props.visible);
  if (props.visible && !wanted) setWanted(true);
  return (
    wanted && (
      <Suspense fallback={null}>
        <NotificationDropdown {...props} />
      </Suspense>
    )
  );
}
