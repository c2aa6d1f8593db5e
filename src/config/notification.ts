/*
 * Connects the app to Expo's push notifications: how they are shown, permission and token, the
 * badge and taps. Importing it registers the display handler.
 */
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import type { PushFacility } from '@/types/push';

// Hides system notifications while the application is open, because it shows its own banner.
Notifications.setNotificationHandler({
  handleNotification: async () => {
    // Read anew for each notification; "inactive" counts as away, like "background".
    const isAway = AppState.currentState !== 'active';
    return { shouldShowBanner: isAway, shouldShowList: isAway, shouldPlaySound: isAway, shouldSetBadge: true };
  },
});

/**
 * Without a project ID, no token can be requested, so isAvailable becomes false.
 */
const { projectId } = Constants.expoConfig?.extra?.eas ?? Constants.easConfig ?? {};

export const devicePushNotifications: PushFacility = {
  isAvailable: Device.isDevice && Boolean(projectId),
  getPermission: Notifications.getPermissionsAsync,
  askPermission: Notifications.requestPermissionsAsync,
  getToken: async () => (await Notifications.getExpoPushTokenAsync({ projectId })).data,
};

export function setBadgeCount(count: number) {
  void Notifications.setBadgeCountAsync(count).catch(() => {});
}

export function onNotificationTap(opened: (link: string) => void) {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    // The data comes from the sender in any shape, so only a non-empty string is passed on.
    const link = notification.request.content.data?.link;
    if (typeof link === 'string' && link) opened(link);
  });
  return () => subscription.remove();
}
