/*
 * Lets users list their notices, mark them as read, dismiss the banner and switch kinds off.
 * Wording is made only when a list is requested, in the language of that request. The three routes
 * for reading differ just in the condition they hand to markRead, which changes the rows and then
 * the counters. Preferences are stored as the kinds switched off, so a user without a record has
 * everything switched on.
 */
import { type Call, defineApiArea } from '../../kit/area';
import { getPageOfList, requireOwner, sortNewestFirst } from '../../kit/lists';
import { flag, type InputShape, number, optional, text } from '../../kit/shape';
import { translateSentence } from '../../kit/translations';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import {
  createNoticeForReader,
  findVisibleNotices,
  NOTICE_KINDS,
  type NoticeKind,
  updateNotificationCounters,
} from './notify';
import type { StoredNotification } from './types';

/**
 * Both the accepted input and the saved choices are built from this list, so a kind added to a
 * group is covered by both.
 */
const kinds = Object.values(NOTICE_KINDS).flat() as NoticeKind[];
const choices = Object.fromEntries(kinds.map(kind => [kind, optional(flag)])) as InputShape<
  Partial<Record<NoticeKind, boolean>>
>;

export const notifications = defineApiArea(({ get, put, delete: remove }) => {
  get(
    'notifications',
    { query: { page: optional(number), pageSize: optional(number), type: optional(text) } },
    async ({ query: { page, pageSize, type = 'all' }, user, store, language }) => {
      // Filtered before it is cut into pages, so that totalPages counts the chosen tab only.
      const mine = findVisibleNotices(store, user).filter(notice => belongsTo(notice, type));
      const { data, totalPages } = getPageOfList(sortNewestFirst(mine), { page, limit: pageSize });
      return {
        notifications: await mapInSteps(data, notice => createNoticeForReader(store, notice, language)),
        totalPages,
      };
    },
  );

  put('notifications/read/all', call => {
    const modified = markRead(call, () => true);
    return {
      modified,
      ...(!modified && { message: translateSentence(call.language, 'Everything has been read already.') }),
    };
  });

  put('notifications/read/general', call => {
    // Notices without the isImportant mark count as general too.
    markRead(call, ({ isImportant }) => !isImportant);
  });

  put('notifications/read/:notificationId', ({ params, ...call }) => {
    // Ownership is checked before anything changes. A notice that is already read or not visible
    // matches nothing in markRead, and the call changes nothing.
    const notice = requireOwner(call.store.notifications.need(params.notificationId), call.user);
    markRead(call, ({ _id }) => _id === notice._id);
  });

  /** Hides the current banner; the notice stays in the list. */
  remove('notifications', ({ user, ...call }) => updateNotificationCounters(call, user));

  get('notifications/preferences', ({ user, store }) => {
    const off = store.noticeChoices.get(user._id)?.off ?? [];
    const groups = Object.entries(NOTICE_KINDS).map(([group, kinds]) => [
      group,
      Object.fromEntries(kinds.map(kind => [kind, !off.includes(kind)])),
    ]);
    return { preferences: Object.fromEntries(groups), hasWebPush: false };
  });

  put('notifications/preferences', { body: choices }, ({ body, user, store }) => {
    const known =
      store.noticeChoices.get(user._id) ?? store.noticeChoices.add({ _id: user._id, _userId: user._id, off: [] });
    // A kind that the body leaves out keeps its state. With follow off and a body of { like: false
    // }, both end up in the list; { follow: true } takes follow out again.
    const off = kinds.filter(kind => !(body[kind] ?? !known.off.includes(kind)));
    store.noticeChoices.change(known._id, { off });
  });

  /** The application registers devices for push notifications, but this server can't send any. */
  put('auth/notificationToken', () => null);
  remove('auth/notificationToken', () => null);
});

/**
 * The important tab cuts across the types. An unknown tab gives an empty list, not an error.
 */
const belongsTo = ({ type, isImportant }: StoredNotification, tab: string) =>
  tab === 'all' || (tab === 'important' ? isImportant === true : type === tab);

/**
 * Touches only notices that the user can see. The counters are updated once, after all rows have
 * changed, and not at all if there was nothing to mark.
 */
function markRead({ store, documents, user }: Omit<Call, 'params'>, which: (notice: StoredNotification) => boolean) {
  const unread = findVisibleNotices(store, user, { isRead: false }).filter(which);
  for (const { _id } of unread) store.notifications.change(_id, { isRead: true });
  if (unread.length) updateNotificationCounters({ store, documents }, user);
  return unread.length;
}
