import type { Notification } from '@/types/notification';
import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import type { Row } from '../kit/collection';
import type { User } from '../users/user';

export interface StoredNotification extends Notification, Row {
  _userId: string;
}

interface Services {
  store: Store;
  documents: Documents;
}

type Notice = Pick<StoredNotification, 'category' | 'type' | 'title' | 'body' | 'data' | 'richContent' | 'isImportant'>;

const GROUPS = ['social', 'comment', 'finance', 'creation'] as const;

/** Adds a notice to the user's list, raises their counters and shows it in whatever they have open. */
export function notify(services: Services, user: User, notice: Notice) {
  const added = services.store.notifications.add({ ...notice, _userId: user._id, isRead: false });
  updateCounters(services, user, added);
  return added;
}

/** Brings the live counters in line with the list; `shown` is the notice that a banner should show now. */
export function updateCounters({ store, documents }: Services, { _id, uid }: User, shown?: Notification) {
  const unread = store.notifications.where({ _userId: _id, isRead: false });
  const counts = GROUPS.map(group => [`${group}Count`, unread.filter(({ type }) => type === group).length]);
  documents.set(`notifications/${uid}`, {
    unreadCount: unread.length,
    importantCount: unread.filter(({ isImportant }) => isImportant).length,
    ...Object.fromEntries(counts),
    ...(shown && { notificationData: shown }),
  });
}
