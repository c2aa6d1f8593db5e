/*
 * Shows a notification's age in the largest fitting unit, or its date from the third calendar day
 * on.
 */
import dayjs from 'dayjs';
import { i18n } from '@/config/i18n';
import { keepDateLeftToRight } from './dates';

export function formatNotificationTime(createdAt: string | undefined, now = dayjs()) {
  // dayjs reads undefined as the current time, but null as an invalid date.
  const then = dayjs(createdAt ?? null);
  if (!then.isValid()) return '';
  const ago = (unit: string, count: number) => i18n.t(`notification.timeAgo.${unit}`, { count });
  // The device's clock may be behind the server's.
  const seconds = Math.max(1, now.diff(then, 'second'));
  if (seconds < 60) return ago('seconds', seconds);
  const minutes = now.diff(then, 'minute');
  if (minutes < 60) return ago('minutes', minutes);
  const hours = now.diff(then, 'hour');
  if (hours < 24) return ago('hours', hours);
  // Counts midnights, not 24-hour spans: 23:59 three dates ago already shows the date.
  const days = now.startOf('day').diff(then.startOf('day'), 'day');
  return days < 3 ? ago('days', days) : keepDateLeftToRight(then.format('DD.MM.YYYY'));
}
