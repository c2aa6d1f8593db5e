/*
 * Mirrors two live documents of a user into the Redux store: the notification counts, along with
 * banner and badge, and the setting for mature content. Both watchers return a function that stops
 * them; without a user or for a guest they don't listen, and that function does nothing.
 */
import type { listenToUserDocument } from '@/helpers/net/liveDocuments';
import { type NotificationCounts, setNotificationCount, showNotification } from '@/redux/appSlice';
import { setNSFW } from '@/redux/settingSlice';
import type { AppDispatch } from '@/redux/store';
import type { UserProfile } from '@/types/user';

type User = Pick<UserProfile, 'uid' | 'isAnonymous'>;

interface Options {
  listen: typeof listenToUserDocument;
  dispatch: AppDispatch;
}

interface NotificationsDocument extends Record<(typeof COUNT_FIELDS)[keyof NotificationCounts], number> {
  /** The newest notification, which is shown as a banner. */
  notificationData: { type?: string };
}

/**
 * Links each category in the store to its document field; `satisfies` makes the compiler demand an
 * entry for every category.
 */
const COUNT_FIELDS = {
  total: 'unreadCount',
  important: 'importantCount',
  social: 'socialCount',
  comment: 'commentCount',
  finance: 'financeCount',
  creation: 'creationCount',
} as const satisfies Record<keyof NotificationCounts, string>;

interface NotificationOptions extends Options {
  setBadge: (count: number) => void;
  /** Refreshes the token, which also reloads the profile with its balances. */
  refreshToken: () => Promise<unknown>;
}

export function watchNotificationCounts(
  user: User | null,
  { listen, dispatch, setBadge, refreshToken }: NotificationOptions,
) {
  // Number of the latest update. Stopping raises it as well, so an update that had to wait can
  // tell that it is outdated.
  let newest = 0;

  const show = (document: Partial<NotificationsDocument> = {}) => {
    const count = (category: keyof NotificationCounts) => document[COUNT_FIELDS[category]] || 0;
    dispatch(
      setNotificationCount({
        total: count('total'),
        important: count('important'),
        social: count('social'),
        comment: count('comment'),
        finance: count('finance'),
        creation: count('creation'),
      }),
    );
    setBadge(count('total'));
  };

  const changed = async (document?: Partial<NotificationsDocument>) => {
    const snapshot = ++newest;
    const notificationData = document?.notificationData;
    // The banner appears at once; for finance notifications, only the counts wait for the token.
    if (notificationData) dispatch(showNotification({ notificationData }));
    if (notificationData?.type === 'finance') {
      // A failed refresh is only logged, so the counts are still shown.
      await refreshToken().catch(error => console.error('Failed to refresh token:', messageOf(error)));
      // Newer counts may have arrived while the token was refreshed.
      if (snapshot !== newest) return;
    }
    show(document);
  };

  if (!user || user.isAnonymous) {
    // Clears counts and badge that may remain from a previous user.
    show();
    return () => {};
  }
  const stop = listen<NotificationsDocument>('notifications', user.uid, changed, error =>
    console.log('Notification listener error (expected for new users):', messageOf(error)),
  );
  return () => {
    // Without this, an update still waiting for the token would show its counts after the end.
    newest++;
    stop();
  };
}

export function watchMatureContentSetting(user: User | null, { listen, dispatch }: Options) {
  // Only a guest turns the setting off; without a user it stays unchanged.
  if (user?.isAnonymous) dispatch(setNSFW(false));
  if (!user || user.isAnonymous) return () => {};
  return listen<{ nsfw: boolean }>(
    'settings',
    user.uid,
    settings => settings && dispatch(setNSFW(Boolean(settings.nsfw))),
    error => console.log('Settings listener error (expected for new users):', messageOf(error)),
  );
}

const messageOf = (error: unknown) => (error as Error | undefined)?.message ?? error;
