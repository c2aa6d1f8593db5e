import { type Href, router } from 'expo-router';
import type { Notification } from '@/types/notification';

/** The notifications page: links to it do nothing, because the user is already there. */
const LIST = '/notification/list';

/** Always a path inside the application, so that a notification can't open another website. */
export const notificationPath = (link: string) => `/${link.replace(/^\/+/, '')}`;

export function openNotificationPage({ data }: Pick<Notification, 'data'>) {
  const path = data?.link ? notificationPath(data.link) : LIST;
  if (path === LIST) return false;
  router.push(path as Href);
  return true;
}
