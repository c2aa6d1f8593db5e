import type { Notification } from '@/types/notification';
import { groupBy } from '../../kit/groupBy';
import { cleanPublicLine, cleanPublicText } from '../../kit/plainText';
import type { Row } from '../../kit/row';
import { type NoticeKey, type TranslationValues, translateNotice, translateSentence } from '../../kit/translations';
import { isWithinLastMs } from '../../kit/within';
import { upperFirst } from '../../models/language/pronouns';
import type { Store } from '../collections';
import { getCommentSubjectKey } from '../comments/visibleComments';
import type { Documents } from '../documents/documents';
import { canReadWork } from '../feeds/visibility';
import { createBlockedUserFilter, isBlockedEitherWay } from '../users/blocks';
import type { User } from '../users/types';
import { getPublicProfile } from '../users/user';
import type { StoredNotification } from './types';

export function createNoticeForReader(store: Store, stored: StoredNotification, language: string): Notification {
  const {
    about: _,
    people: __,
    others: ___,
    says,
    values,
    by,
    isUnsigned,
    _commentId,
    _storylineId,
    ...notice
  } = stored;
  const open = _storylineId ? store.overview.storyline(_storylineId) : undefined;
  const shut = open?.isOpen ? undefined : store.storylines.get(_storylineId);
  const story = open?.isOpen ? open : shut && canReadWork(null, shut) ? shut : undefined;
  const say = (key: NoticeKey, values?: TranslationValues) => translateNotice(language, key, values);
  const found = store.users.get(by);
  const author = found && getPublicProfile(found);
  const cover = !isUnsigned && !notice.data?.cover && author?.cover?.url;
  const isGone = by !== undefined && !author;
  const names = {
    by:
      !author || isUnsigned
        ? say('somebody')
        : found?.isAnonymous
          ? say('guest')
          : say('user', { name: author.username ?? '' }),
    story: story ? say('quoted', { name: story.title ?? '' }) : say('someStory'),
  };
  const title = says
    ? say(says, { ...values, ...names })
    : notice.title?.replace(/\{(by|story)\}/g, (_, name: keyof typeof names) => names[name]);
  return {
    ...notice,
    title: title && upperFirst(title),
    ...(story?.cover?.url && { richContent: { image: story.cover.url } }),
    body: isGone && !_commentId ? undefined : getCurrentText(store, stored, language),
    ...(cover && { data: { ...notice.data, cover } }),
  };
}

function getCurrentText(store: Store, { _commentId, _userId, body }: StoredNotification, language: string) {
  const comment = store.comments.get(_commentId);
  if (!comment) return body && translateSentence(language, body);
  const [kind, id] = getCommentSubjectKey(comment);
  const isOpen = store.overview.glance(kind, id)?.isOpen;
  const subject = isOpen ? undefined : store[kind].get(id);
  if (!isOpen && !(subject && canReadWork({ _id: _userId }, subject))) return undefined;
  return comment.contentDeleted || comment.spoiler ? body : comment.content || 'GIF';
}

export function removeCommentFromBanners(services: Services, _commentId: string) {
  const { store } = services;
  for (const { _userId } of store.notifications.where({ _commentId })) {
    const reader = store.users.get(_userId);
    if (reader) updateNotificationCounters(services, reader);
  }
}

export function findVisibleNotices(store: Store, user: { _id: string }, which: { isRead?: boolean } = {}) {
  const isShown = createBlockedUserFilter({ store, user });
  return store.notifications
    .where({ _userId: user._id, ...which })
    .filter(({ by, isUnsigned }) => isUnsigned || isShown({ _userId: by }));
}

interface Services {
  store: Store;
  documents: Documents;
}

type Notice = Omit<StoredNotification, keyof Row | '_userId' | 'isRead'>;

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

const GROUPS = ['social', 'comment', 'finance', 'creation'] as const;

/** The result is null if the user has switched this category off, or if one of the two users has blocked the other. */
export function notify(services: Services, user: User, notice: Notice) {
  if (notice.by && isBlockedEitherWay(services.store, user._id, notice.by)) return null;
  if (!isWanted(services.store, user, notice.category) || hasCausedTooManyNotices(services.store, user, notice.by))
    return null;
  const { notifications } = services.store;
  const { title, values, body } = notice;
  const words = {
    ...(title !== undefined && { title: cleanPublicLine(title) }),
    ...(values && { values: tidiedValues(values) }),
    ...(body !== undefined && { body: cleanPublicText(body) }),
  };
  const added = notifications.add({ ...notice, ...words, _userId: user._id, isRead: false });
  if (notifications.count({ _userId: user._id }) >= MAX_KEPT + CLEARED_AT_ONCE) clearSome(services.store, user);
  updateNotificationCounters(services, user, added);
  return added;
}

/** Cleans the values of a notice, because they can contain texts by users, such as titles. */
const tidiedValues = (values: TranslationValues): TranslationValues =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'string' ? cleanPublicLine(value) : value]),
  );

/**
 * Maximum number of notices for each user. Each new notice counts all unread ones, so the list must not grow forever.
 */
const MAX_KEPT = 1000;
const CLEARED_AT_ONCE = 50;

/** Deletes the oldest notices of the most frequent category, so that many likes don't remove more important notices. */
function clearSome({ notifications }: Store, { _id: _userId }: User) {
  const kinds = groupBy(notifications.where({ _userId }), ({ category }) => category);
  for (let cleared = 0; cleared < CLEARED_AT_ONCE; cleared++) {
    const max = [...kinds.values()].reduce((a, b) => (b.length > a.length ? b : a));
    notifications.remove(max.shift()!._id);
  }
}

const isWanted = (store: Store, { _id }: User, category = '') => !store.noticeChoices.get(_id)?.off.includes(category);

const MAX_UNREAD_NOTICES_ABOUT_USER = 10;
const INSISTENT_MS = 10 * 60_000;

function hasCausedTooManyNotices(store: Store, { _id: _userId }: User, by: string | undefined) {
  if (!by) return false;
  const waiting = store.notifications.where({ _userId, isRead: false }, { newest: true, limit: 100 });
  return (
    waiting.filter(one => one.by === by && isWithinLastMs(INSISTENT_MS, one.createdAt)).length >=
    MAX_UNREAD_NOTICES_ABOUT_USER
  );
}

/** `shown` is the notice to show as a banner. */
export function updateNotificationCounters({ store, documents }: Services, user: User, shown?: StoredNotification) {
  const unread = findVisibleNotices(store, user, { isRead: false });
  const counts = GROUPS.map(group => [`${group}Count`, unread.filter(({ type }) => type === group).length]);
  documents.set(`notifications/${user.uid}`, {
    unreadCount: unread.length,
    importantCount: unread.filter(({ isImportant }) => isImportant).length,
    ...Object.fromEntries(counts),
    ...(shown && {
      notificationData: createNoticeForReader(store, shown, store.accounts.get(user.uid)?.language ?? 'en'),
    }),
  });
}

interface Deed {
  category: 'like' | 'collect' | 'follow' | 'referral';
  /** Title of the liked or saved work. */
  name?: string;
  link: string;
  /** Link for a notice about several actions of the same kind: the page that lists them all, if there is one. */
  linkOfSeveral?: string;
}

/** Number of users remembered for each notice, so that repeated actions count only once. */
const MAX_PEOPLE = 500;
/** Users who are added to a notice within this time only raise its number and cause no new banner. */
const QUIET_MS = 5 * 60_000;

/**
 * Undoing and repeating the action causes no new notice. While the notice is unread, further users with the same action
 * are added to it.
 */
export function notifyOfUserAction(services: Services, by: User, to: string | undefined, deed: Deed) {
  const { store } = services;
  const user = store.users.get(to);
  if (!user || user._id === by._id || isBlockedEitherWay(store, user._id, by._id)) return;
  const { category, name = '', link, linkOfSeveral = link } = deed;
  const about = `${category} ${linkOfSeveral}`;
  const known = store.notifications.where({ _userId: user._id, about });
  if (!isWanted(store, user, category) || known.some(({ people }) => people?.includes(by._id))) return;
  const open = known.find(({ isRead }) => !isRead);
  if (!open) {
    const notice = { category, type: 'social', says: category, values: { name }, data: { link } };
    notify(services, user, { ...notice, about, people: [by._id], by: by._id });
    return;
  }
  const { people = [], others = 0, createdAt = '' } = open;
  const isShown = Date.now() - Date.parse(createdAt) > QUIET_MS;
  const joined = store.notifications.change(open._id, {
    says: `${category}WithOthers`,
    values: tidiedValues({ name, count: others + 1 }),
    data: { link: linkOfSeveral },
    by: by._id,
    people: [...people, by._id].slice(-MAX_PEOPLE),
    others: others + 1,
    ...(isShown && { createdAt: new Date().toISOString() }),
  });
  updateNotificationCounters(services, user, isShown ? joined : undefined);
}
