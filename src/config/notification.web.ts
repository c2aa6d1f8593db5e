/** The installed application's icon; a plain page has none. */
export function setBadgeCount(count: number) {
  void navigator.setAppBadge?.(count).catch(() => {});
}

/** The browser opens a notification's link itself. */
export const onNotificationTap = (_opened: (link: string) => void) => () => {};
