import * as Notifications from 'expo-notifications';

export function setBadgeCount(count: number) {
  void Notifications.setBadgeCountAsync(count).catch(() => {});
}

/** Calls `opened` with the link of a push notification that the user tapped. */
export function onNotificationTap(opened: (link: string) => void) {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    const link = notification.request.content.data?.link;
    if (typeof link === 'string' && link) opened(link);
  });
  return () => subscription.remove();
}
