import { type Href, router } from 'expo-router';
import type { Notification } from '@/types/notification';

/** Where the notifications themselves stand: whoever reads this is there already. */
const LIST = '/notification/list';

/** A notification leads to a page of the application, never out of it. */
export const pathOfNotice = (link: string) => `/${link.replace(/^\/+/, '')}`;

/** Opens what a notification is about; false when that is nothing but the notification itself. */
export function openNotice({ data }: Pick<Notification, 'data'>) {
  const path = data?.link ? pathOfNotice(data.link) : LIST;
  if (path === LIST) return false;
  router.push(path as Href);
  return true;
}
