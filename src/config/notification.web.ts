import type { PushFacility } from '@/types/push';

/** Push notifications are not supported in browsers. */
export const devicePushNotifications: PushFacility = {
  isAvailable: false,
  getPermission: async () => ({ status: 'undetermined', canAskAgain: false }),
  askPermission: async () => ({ status: 'undetermined' }),
  getToken: async () => '',
};

/** Browsers show the badge only if the web application is installed. */
export function setBadgeCount(count: number) {
  void navigator.setAppBadge?.(count).catch(() => {});
}

/** Browsers open the link of a notification themselves. */
export const onNotificationTap = (_opened: (link: string) => void) => () => {};
