import type { PublicUser } from '@/types/common';
import { mediaRef } from '../../kit/mediaRef';
import { broughtBy, creators, type ReaderName, readers } from '../../world/creators';
import { idOf } from '../../world/ids';
import { stories } from '../../world/stories';
import { named } from '../users/names';
import type { User } from '../users/types';
import { hoursAgo, shareOf } from './chance';

export const userId = (name: string) => idOf('user', name);

const person = (name: string): User => ({
  _id: userId(name),
  uid: `world-${name}`,
  ...named(name),
  isAnonymous: false,
  freeBalance: 0,
  paidBalance: 0,
  earningsBalance: 0,
  referral: { referralCode: idOf('referral', name).slice(0, 8).toUpperCase() },
});

const writers = creators.map(({ name, about, followers, verified }): User => {
  const own = stories.filter(({ by }) => by === name);
  return {
    ...person(name),
    bio: about,
    cover: { url: mediaRef(`faces/creators/${name}.webp`) },
    backgroundCover: mediaRef(`scenes/${own[0]?.slug ?? 'quiet-between'}.webp`),
    verifiedCreator: verified,
    followerCount: followers,
    storylineCount: own.length,
    characterCount: own.reduce((sum, { cast }) => sum + cast.length, 0),
    createdAt: hoursAgo(24 * (400 + shareOf(name) * 300)),
  };
});

/** Number of days since a reader's registration. Invited users joined recently. */
export const daysHere = (name: ReaderName) => 20 + shareOf(`${name}/age`) * (broughtBy[name] ? 180 : 500);

const players = readers.map((name, i): User => {
  const friend = broughtBy[name];
  return {
    ...person(name),
    // Some users have no profile picture.
    cover: i % 4 === 3 ? null : { url: mediaRef(`faces/readers/${name}.webp`) },
    followerCount: Math.round(shareOf(name) * 90),
    createdAt: hoursAgo(24 * daysHere(name)),
    ...(friend && { _refereeId: userId(friend) }),
  };
});

export const users = [...writers, ...players];

const byId = new Map(users.map(user => [user._id, user]));

export function publicUser(name: string): PublicUser {
  const { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio } = byId.get(userId(name))!;
  return { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio };
}

/** Most readers follow two or three creators. */
export const followRecords = readers.flatMap(reader =>
  creators
    .filter(({ name }) => shareOf(`${reader}/${name}`) < 0.5)
    .map(({ name }) => ({
      _id: idOf('follow', `${reader}/${name}`),
      _userId: userId(reader),
      _targetUserId: userId(name),
      createdAt: hoursAgo(24 * 300 * shareOf(`${name}/${reader}`)),
    })),
);
