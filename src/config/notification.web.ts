import type { PushFacility } from '@/types/push';

/** A browser is not reached while the page is closed. */
export const pushFacility: PushFacility = {
  isAvailable: false,
  getPermission: async () => ({ status: 'undetermined', canAskAgain: false }),
  askPermission: async () => ({ status: 'undetermined' }),
  getToken: async () => '',
};

/** The installed application's icon; a plain page has none. */
export function setBadgeCount(count: number) {
  void navigator.setAppBadge?.(count).catch(() => {});
}

/** The browser opens a notification's link itself. */
export const onNotificationTap = (_opened: (link: string) => void) => () => {};
