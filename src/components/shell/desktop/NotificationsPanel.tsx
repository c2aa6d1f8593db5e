import { Suspense, useState } from 'react';
import { lazyPart } from '@/components/kit/lazyPart';
import type { PanelAnchor } from './useNotificationsPanel';

const NotificationDropdown = lazyPart(
  async () => (await import('@/components/notification/NotificationDropdown')).NotificationDropdown,
);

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
