/*
 * Feeds documents by hand to the two watchers and reads the results from the real store. `start`
 * captures the callback passed to `listen`, so `change` plays a server update, and `refreshed`
 * ends a pending token refresh.
 */
import { store } from '@/redux/store';
import { watchMatureContentSetting, watchNotificationCounts } from './userDocuments';

const ann = { uid: 'a' };

function start() {
  let change: (document?: object) => unknown = () => {};
  const stop = jest.fn();
  const listen = jest.fn((_collection, _uid, onData) => {
    change = onData;
    return stop;
  });
  let refreshed = () => {};
  const options = {
    listen: listen as never,
    dispatch: store.dispatch,
    setBadge: jest.fn(),
    refreshToken: () => new Promise<void>(resolve => (refreshed = resolve)),
  };
  return { options, listen, stop, change: (document?: object) => change(document), refreshed: () => refreshed() };
}

const notifications = () => store.getState().app.notifications;

test('notification counts are shown with the banner, and are zero without a document or for a guest', () => {
  const { options, listen, change } = start();
  watchNotificationCounts(ann, options);
  change({ unreadCount: 3, socialCount: 2, notificationData: { type: 'social' } });
  expect(notifications()).toMatchObject({ total: 3, social: 2, finance: 0, visible: true });
  expect(options.setBadge).toHaveBeenLastCalledWith(3);

  change(undefined);
  expect(notifications()).toMatchObject({ total: 0, social: 0 });

  change({ unreadCount: 5 });
  watchNotificationCounts({ ...ann, isAnonymous: true }, options);
  expect(notifications().total).toBe(0);
  // The one call comes from the first watcher; a guest gets zeros without listening.
  expect(listen).toHaveBeenCalledTimes(1);
});

test('delayed notification counts are ignored if newer ones have arrived or watching has stopped', async () => {
  const { options, change, refreshed } = start();
  const stop = watchNotificationCounts(ann, options);
  // The finance type makes this update wait for the token, while the next one is shown at once.
  const held = change({ unreadCount: 1, notificationData: { type: 'finance' } });
  change({ unreadCount: 2 });
  refreshed();
  await held;
  // The held update is number 1 of 2 by now, so its count is dropped.
  expect(notifications().total).toBe(2);

  const late = change({ unreadCount: 9, notificationData: { type: 'finance' } });
  stop();
  refreshed();
  await late;
  // Stopping outdates the waiting update too, so 9 never appears.
  expect(notifications().total).toBe(2);
});

test('mature content follows the settings document; a guest never sees it', () => {
  const { options, change } = start();
  watchMatureContentSetting(ann, options);
  change({ nsfw: true });
  // A missing document leaves this setting as it was, unlike the counts, which fall to zero.
  change(undefined);
  expect(store.getState().setting.nsfw).toBe(true);
  watchMatureContentSetting({ ...ann, isAnonymous: true }, options);
  expect(store.getState().setting.nsfw).toBe(false);
});
