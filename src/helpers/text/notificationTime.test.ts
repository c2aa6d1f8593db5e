/*
 * Checks notification times against a fixed noon, passed in as the current time.
 */
import dayjs from 'dayjs';
import { formatNotificationTime } from './notificationTime';

// Ages are cut off, not rounded: 23 hours 59 minutes still show as 23h.
test.each([
  ['2026-07-14T11:59:01', '59s ago'],
  ['2026-07-14T11:59:00', '1m ago'],
  ['2026-07-13T12:01:00', '23h ago'],
  ['2026-07-13T11:00:00', '1d ago'],
  ['2026-07-12T00:30:00', '2d ago'],
  ['2026-07-11T23:59:00', '11.07.2026'],
  // The device's clock is behind the server's.
  ['2026-07-14T12:05:00', '1s ago'],
  ['never', ''],
  [undefined, ''],
])('notification created at %s shows the time as %s', (createdAt, shown) => {
  expect(formatNotificationTime(createdAt, dayjs('2026-07-14T12:00:00'))).toBe(shown);
});
