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

/** What somebody can switch off, by the heading under which their settings show it. */
export const NOTICE_KINDS = {
  devices: ['webPush'],
  social: ['like', 'collect', 'follow'],
  comment: ['comment', 'mention'],
  chat: ['message'],
  updates: ['newStoryline', 'newAlbum', 'storylineUpdated'],
  referral: ['referral'],
  reminders: ['dailyCheckIn'],
} as const;
export type NoticeKind = (typeof NOTICE_KINDS)[keyof typeof NOTICE_KINDS][number];

/** The kinds of notice that somebody does not want. The record has their id. */
export interface NoticeChoices extends Row {
  _userId: string;
  off: string[];
}

const GROUPS = ['social', 'comment', 'finance', 'creation'] as const;

/**
 * Adds a notice to the user's list, raises their counters and shows it in whatever they have open, unless they have
 * switched its kind off.
 */
export function notify(services: Services, user: User, notice: Notice) {
  const choices = services.store.noticeChoices.get(user._id);
  if (notice.category && choices?.off.includes(notice.category)) return null;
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

interface Deed {
  category: 'like' | 'collect' | 'follow';
  title: string;
  body?: string;
  link: string;
}

/** Tells somebody what another has done with them or their work: once, however often it is taken back and done again. */
export function notifyOfDeed(services: Services, by: User, to: string | undefined, { link, ...deed }: Deed) {
  const { store } = services;
  const user = store.users.get(to);
  if (!user || user._id === by._id || store.blocks.one({ _userId: user._id, _targetUserId: by._id })) return;
  const data = { link, from: by._id, ...(by.cover?.url && { cover: by.cover.url }) };
  const isTold = store.notifications
    .where({ _userId: user._id })
    .some(({ category, data: known }) => category === deed.category && known?.from === by._id && known.link === link);
  if (!isTold) notify(services, user, { ...deed, type: 'social', data });
}
