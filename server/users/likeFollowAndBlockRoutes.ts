/*
 * Routes by which users like or save works, follow and block each other, and read lists of these
 * people. A request that adds something is checked for blocks and may notify the other user, while
 * one that takes something back skips these checks. Blocks also shape what is read: the lists of
 * followers leave out people whom the block filter hides from the reader. A new block ends follows
 * in both directions, so the follow and block records must be changed together.
 */
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList, sortNewestFirst } from '../../kit/lists';
import { number, oneOf, optional, shortText } from '../../kit/shape';
import type { Store } from '../collections';
import { findCommentSubject } from '../comments/visibleComments';
import { follow, toggleLikeOrSave, unfollow } from '../feeds/likesAndFollows';
import { getCreatorPage } from '../feeds/workPages';
import { requireVisiblePlaylist } from '../music/library';
import { notifyOfUserAction, updateNotificationCounters } from '../notifications/notify';
import { createBlockedUserFilter, requireNoBlocks } from './blocks';
import { requireUnsharedAccountToModerate } from './requireAccount';
import type { User } from './types';
import { getPublicProfile } from './user';

const asked = { page: optional(number), pageSize: optional(number) };
interface Asked {
  page?: number;
  pageSize?: number;
}
interface Reader {
  store: Store;
  user: User;
}

export const likeFollowAndBlockRoutes = defineApiArea(({ get, post, put }) => {
  /** Likes or saves a work. The second call undoes it, even if the work was made private since. */
  post(
    'userActivities',
    {
      body: {
        type: oneOf('likes', 'collects'),
        _storylineId: optional(shortText),
        _characterId: optional(shortText),
        _musicPlaylistId: optional(shortText),
      },
    },
    ({ body: { type, _storylineId, _characterId, _musicPlaylistId }, user, ...call }) => {
      const { store } = call;
      // A storyline id comes before a playlist id, and that before a character id; any further ids
      // are ignored. The last value is the start of the link in the notification.
      const [records, id, about, page] = _storylineId
        ? [store.storylines, _storylineId, { _storylineId }, 'storylines']
        : _musicPlaylistId
          ? [store.playlists, _musicPlaylistId, { _musicPlaylistId }, 'music/playlist']
          : [store.characters, _characterId, { _characterId: _characterId ?? '' }, 'characters'];
      // Looked up before the toggle, so that no like is saved for an id without a record.
      records.need(id);
      // A removal ends here, before the checks of visibility and blocks. That is why a like can be
      // taken back from a work that has become private or whose owner has blocked the user.
      if (!toggleLikeOrSave(store, user._id, type, about)) return;
      const reader = { store, user };
      // Playlists have their own check of visibility. Both ways return the work with its owner,
      // who is needed for the block check and the notice.
      const subject: { _id: string; _userId?: string; title?: string; name?: string } =
        '_musicPlaylistId' in about
          ? requireVisiblePlaylist(reader, about._musicPlaylistId)
          : findCommentSubject(reader, about);
      // Users can still save works of authors who have blocked them, because saved works are private.
      if (type === 'likes') requireNoBlocks(store, user._id, [subject._userId]);
      notifyOfUserAction(call, user, subject._userId, {
        category: type === 'likes' ? 'like' : 'collect',
        name: subject.title ?? subject.name,
        link: `/${page}/${subject._id}`,
      });
    },
  );

  post('userFollowers', { body: { _targetUserId: shortText } }, ({ body: { _targetUserId }, user, ...call }) => {
    const { store } = call;
    if (_targetUserId === user._id) throw badRequest('You can’t follow yourself.');
    store.users.need(_targetUserId);
    requireNoBlocks(store, user._id, [_targetUserId]);
    // Following somebody twice changes nothing and must not notify them again.
    if (!follow(store, user._id, _targetUserId)) return;
    notifyOfUserAction(call, user, _targetUserId, {
      category: 'follow',
      link: `/creator/${user._id}`,
      linkOfSeveral: '/account/followersList',
    });
  });

  post('userFollowers/unfollow', { body: { _targetUserId: shortText } }, ({ body: { _targetUserId }, user, store }) =>
    unfollow(store, user._id, _targetUserId),
  );

  // Turns a list of user ids into one page of people, in the order given. Hidden users are removed
  // before the list is divided, so they leave no gaps and don't count in totalPages.
  const peopleOf = ({ store, user }: Reader, ids: string[], { page, pageSize }: Asked) => {
    const isShown = createBlockedUserFilter({ store, user });
    const people = ids.filter(_userId => isShown({ _userId }));
    const { data, totalPages } = getPageOfList(people, { page, limit: pageSize });
    // Only the users on this page are read, because full records are slow to read.
    const rows = data
      .flatMap(id => store.users.get(id) ?? [])
      .map(one => ({
        _id: one._id,
        isFollowing: store.follows.count({ _userId: user._id, _targetUserId: one._id }) > 0,
        isSelf: one._id === user._id,
        person: getPublicProfile(one),
      }));
    // The profile is called person here, and each route renames it to the key that its answer
    // needs.
    return { rows, totalPages };
  };

  get('userFollowers/own', { query: asked }, async ({ query, ...reader }) => {
    const pairs = sortNewestFirst(await reader.store.follows.gather({ _userId: reader.user._id }));
    const { rows, totalPages } = peopleOf(
      reader,
      pairs.map(({ _targetUserId }) => _targetUserId),
      query,
    );
    return { userFollowers: rows.map(({ person, ...row }) => ({ ...row, following: person })), totalPages };
  });

  get('userFollowers/:userId', { query: asked }, async ({ params, query, ...reader }) => {
    // An unknown user is an error here, not an empty list.
    const { _id: _targetUserId } = reader.store.users.need(params.userId);
    const ids = sortNewestFirst(await reader.store.follows.gather({ _targetUserId })).map(({ _userId }) => _userId);
    // Guests come last, because one person can create many guest accounts.
    const isGuest = (id: string) => reader.store.overview.user(id)?.isAnonymous ?? true;
    // Both filters keep the order, so each group stays sorted newest first: guest1, ada, guest2,
    // bo becomes ada, bo, guest1, guest2. Ids without an overview count as guests. This must
    // happen before paging, or guests would come last only within each page.
    const { rows, totalPages } = peopleOf(reader, [...ids.filter(id => !isGuest(id)), ...ids.filter(isGuest)], query);
    return { followers: rows.map(({ person, ...row }) => ({ ...row, follower: person })), totalPages };
  });

  get('users/:userId', { access: 'anyone' }, ({ params, ...reader }) =>
    getCreatorPage(reader, reader.store.users.need(params.userId)),
  );

  post('users/:userId/block', ({ params, user, ...call }) => {
    const { store } = call;
    if (params.userId === user._id) throw badRequest('You can’t block yourself.');
    // Checked before anything is written.
    requireUnsharedAccountToModerate({ store, user });
    const pair = { _userId: user._id, _targetUserId: store.users.need(params.userId)._id };
    // A repeated block adds no second record, which would list the person twice in `auth/block`.
    if (!store.blocks.one(pair)) store.blocks.add(pair);
    // Neither may go on following the other, so both directions are removed.
    unfollow(store, pair._userId, pair._targetUserId);
    unfollow(store, pair._targetUserId, pair._userId);
    // The counters depend on who is blocked, so they are brought up to date after the records have
    // changed.
    updateNotificationCounters(call, user);
  });

  // Needs no user record, so a block can be removed even if the other account is gone. Follows
  // that the block ended don't come back.
  put('users/:userId/unblock', ({ params, user, ...call }) => {
    call.store.blocks.removeWhere({ _userId: user._id, _targetUserId: params.userId });
    updateNotificationCounters(call, user);
  });

  get(
    'auth/block',
    { query: { page: optional(number), pageSize: optional(number), search: optional(shortText) } },
    ({ query: { page, pageSize, search = '' }, user, store }) => {
      // A search of nothing but spaces becomes empty, and since every name includes the empty
      // text, the whole list is returned.
      const wanted = search.trim().toLowerCase();
      // Blocked users without a record are left out here, before paging, so total counts only
      // people who can be shown.
      const people = sortNewestFirst(store.blocks.where({ _userId: user._id })).flatMap(({ _targetUserId }) => {
        const found = store.users.get(_targetUserId);
        return found?.username.toLowerCase().includes(wanted) ? [found] : [];
      });
      const { data, total, totalPages } = getPageOfList(people, { page, limit: pageSize });
      return { users: data.map(({ _id, username, cover }) => ({ _id, username, cover })), total, totalPages };
    },
  );
});
