import type { Notification } from '@/types/notification';
import { groupBy } from '../../kit/groupBy';
import { cleanLine, cleanText } from '../../kit/plainText';
import type { Row } from '../../kit/row';
import { type NoticeKey, noticeIn, sentenceIn, type Values } from '../../kit/texts';
import { isWithin } from '../../kit/within';
import { upperFirst } from '../../models/language/pronouns';
import type { Store } from '../collections';
import { placeOfSubject } from '../comments/talk';
import type { Documents } from '../documents/documents';
import { isReadable } from '../feeds/visibility';
import { isBlockedEitherWay, isNotBlocked } from '../users/blocks';
import type { User } from '../users/types';
import { publicProfile } from '../users/user';
import type { StoredNotification } from './types';

/**
 * A notice as its reader gets it: in their language, with the cover of what it tells of, or the portrait of whoever it
 * was, with their name and their words, all as they are now.
 */
export function shownNotice(store: Store, stored: StoredNotification, language: string): Notification {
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
  const story = open?.isOpen ? open : shut && isReadable(null, shut) ? shut : undefined;
  const say = (key: NoticeKey, values?: Values) => noticeIn(language, key, values);
  const found = store.users.get(by);
  const author = found && publicProfile(found);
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
    body: isGone && !_commentId ? undefined : wordsOf(store, stored, language),
    ...(cover && { data: { ...notice.data, cover } }),
  };
}

/** What a comment says by now, or else what it is about, as long as whoever is told of it may read it where it stands. */
function wordsOf(store: Store, { _commentId, _userId, body }: StoredNotification, language: string) {
  const comment = store.comments.get(_commentId);
  if (!comment) return body && sentenceIn(language, body);
  const [kind, id] = placeOfSubject(comment);
  const isOpen = store.overview.glance(kind, id)?.isOpen;
  const subject = isOpen ? undefined : store[kind].get(id);
  if (!isOpen && !(subject && isReadable({ _id: _userId }, subject))) return undefined;
  return comment.contentDeleted || comment.spoiler ? body : comment.content || 'GIF';
}

/** A comment has been changed or taken back: no banner goes on showing what it said. */
export function hushBanners(services: Services, _commentId: string) {
  const { store } = services;
  for (const { _userId } of store.notifications.where({ _commentId })) {
    const reader = store.users.get(_userId);
    if (reader) updateCounters(services, reader);
  }
}

/** All that somebody has been told, but for what people did whom they have blocked since. */
export function noticesOf(store: Store, user: { _id: string }, which: { isRead?: boolean } = {}) {
  const isShown = isNotBlocked({ store, user });
  return store.notifications
    .where({ _userId: user._id, ...which })
    .filter(({ by, isUnsigned }) => isUnsigned || isShown({ _userId: by }));
}

interface Services {
  store: Store;
  documents: Documents;
}

type Notice = Omit<StoredNotification, keyof Row | '_userId' | 'isRead'>;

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

const GROUPS = ['social', 'comment', 'finance', 'creation'] as const;

/**
 * Adds a notice to the user's list, raises their counters and shows it in whatever they have open, unless they have
 * switched its kind off, or one of them has blocked the other.
 */
export function notify(services: Services, user: User, notice: Notice) {
  if (notice.by && isBlockedEitherWay(services.store, user._id, notice.by)) return null;
  if (!isWanted(services.store, user, notice.category) || isInsistent(services.store, user, notice.by)) return null;
  const { notifications } = services.store;
  const { title, values, body } = notice;
  const words = {
    ...(title !== undefined && { title: cleanLine(title) }),
    ...(values && { values: tidiedValues(values) }),
    ...(body !== undefined && { body: cleanText(body) }),
  };
  const added = notifications.add({ ...notice, ...words, _userId: user._id, isRead: false });
  if (notifications.count({ _userId: user._id }) >= MAX_KEPT + CLEARED_AT_ONCE) clearSome(services.store, user);
  updateCounters(services, user, added);
  return added;
}

/** Titles of stories stand in them, and whatever else people have written. */
const tidiedValues = (values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'string' ? cleanLine(value) : value]),
  );

/** Further back nobody reads; with each new notice all that are unread are counted. */
const MAX_KEPT = 1000;
const CLEARED_AT_ONCE = 50;

/** The oldest go, of whatever there is most of: a thousand gifts push out no letter. */
function clearSome({ notifications }: Store, { _id: _userId }: User) {
  const kinds = groupBy(notifications.where({ _userId }), ({ category }) => category);
  for (let cleared = 0; cleared < CLEARED_AT_ONCE; cleared++) {
    const max = [...kinds.values()].reduce((a, b) => (b.length > a.length ? b : a));
    notifications.remove(max.shift()!._id);
  }
}

const isWanted = (store: Store, { _id }: User, category = '') => !store.noticeChoices.get(_id)?.off.includes(category);

/** So many notices of one person's doing may wait for another, of those that came within this time. */
const MAX_WAITING = 10;
const INSISTENT_MS = 10 * 60_000;

/** Whether somebody has been told often enough just now what this person does. */
function isInsistent(store: Store, { _id: _userId }: User, by: string | undefined) {
  if (!by) return false;
  const waiting = store.notifications.where({ _userId, isRead: false }, { newest: true, limit: 100 });
  return waiting.filter(one => one.by === by && isWithin(INSISTENT_MS, one.createdAt)).length >= MAX_WAITING;
}

/** Brings the live counters in line with the list; `shown` is the notice that a banner should show now. */
export function updateCounters({ store, documents }: Services, user: User, shown?: StoredNotification) {
  const unread = noticesOf(store, user, { isRead: false });
  const counts = GROUPS.map(group => [`${group}Count`, unread.filter(({ type }) => type === group).length]);
  documents.set(`notifications/${user.uid}`, {
    unreadCount: unread.length,
    importantCount: unread.filter(({ isImportant }) => isImportant).length,
    ...Object.fromEntries(counts),
    ...(shown && { notificationData: shownNotice(store, shown, store.accounts.get(user.uid)?.language ?? 'en') }),
  });
}

interface Deed {
  category: 'like' | 'collect' | 'follow' | 'referral';
  /** Of what they like or save. */
  name?: string;
  link: string;
  /** Where all of them are found, if that is elsewhere. */
  linkOfSeveral?: string;
}

/** So many people are remembered: whoever does the same again is counted once. */
const MAX_PEOPLE = 500;
/** For so long those who join a notice interrupt nobody: its number grows. */
const QUIET_MS = 5 * 60_000;

/**
 * Tells somebody what another has done with them or their work: once, however often it is taken back and done again. As
 * long as they have not read of it, others who do the same join the notice.
 */
export function notifyOfDeed(services: Services, by: User, to: string | undefined, deed: Deed) {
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
  updateCounters(services, user, isShown ? joined : undefined);
}
