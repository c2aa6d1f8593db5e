/*
 * Creates the sample users, split into creators with stories and players who read them, and the
 * follows between them. Both groups start from the same base user and override or add fields.
 * Creator totals are counted from the stories, so they stay in step with them. Other seed modules
 * reach a user by name through the derived id.
 */
import type { PublicUser } from '@/types/common';
import { createMediaRef } from '../../kit/mediaRef';
import { creators, referrerByPlayer, type SamplePlayerName, samplePlayers } from '../../world/creators';
import { createSampleId } from '../../world/ids';
import { stories } from '../../world/stories';
import { createUserNameFields } from '../users/names';
import type { User } from '../users/types';
import { getPseudoRandomOfName, isoTimeHoursAgo } from './sampleValues';

export const userId = (name: string) => createSampleId('user', name);

const person = (name: string): User => ({
  _id: userId(name),
  uid: `world-${name}`,
  ...createUserNameFields(name),
  isAnonymous: false,
  freeBalance: 0,
  paidBalance: 0,
  earningsBalance: 0,
  referral: { referralCode: createSampleId('referral', name).slice(0, 8).toUpperCase() },
});

const writers = creators.map(({ name, about, followers, verified }): User => {
  // The first story in list order also supplies the backdrop, with a fixed scene for a creator who
  // has none.
  const own = stories.filter(({ by }) => by === name);
  return {
    ...person(name),
    bio: about,
    cover: { url: createMediaRef(`faces/creators/${name}.webp`) },
    backgroundCover: createMediaRef(`scenes/${own[0]?.slug ?? 'quiet-between'}.webp`),
    verifiedCreator: verified,
    followerCount: followers,
    storylineCount: own.length,
    characterCount: own.reduce((sum, { cast }) => sum + cast.length, 0),
    createdAt: isoTimeHoursAgo(24 * (400 + getPseudoRandomOfName(name) * 300)),
  };
});

/**
 * Referred players joined more recently: a hash of 0.5 gives 20 + 90 = 110 days for them and 20 +
 * 250 = 270 for others.
 */
export const getDaysSinceRegistration = (name: SamplePlayerName) =>
  20 + getPseudoRandomOfName(`${name}/age`) * (referrerByPlayer[name] ? 180 : 500);

const players = samplePlayers.map((name, i): User => {
  const friend = referrerByPlayer[name];
  // Every fourth player, at index 3, 7 and so on, has no picture, so the sample data includes that
  // case.
  return {
    ...person(name),
    cover: i % 4 === 3 ? null : { url: createMediaRef(`faces/readers/${name}.webp`) },
    followerCount: Math.round(getPseudoRandomOfName(name) * 90),
    createdAt: isoTimeHoursAgo(24 * getDaysSinceRegistration(name)),
    ...(friend && { _refereeId: userId(friend) }),
  };
});

export const users = [...writers, ...players];

const byId = new Map(users.map(user => [user._id, user]));

/**
 * Copies only the listed fields, which keeps balances and the referral code out of records that
 * embed a user. The name must be that of a sample user.
 */
export function getPublicSampleUser(name: string): PublicUser {
  const { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio } = byId.get(userId(name))!;
  return { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio };
}

/**
 * About half of the possible pairs become follows. The date hashes the two names in reverse order,
 * so it does not depend on the value that decided the follow.
 */
export const sampleFollowRecords = samplePlayers.flatMap(reader =>
  creators
    .filter(({ name }) => getPseudoRandomOfName(`${reader}/${name}`) < 0.5)
    .map(({ name }) => ({
      _id: createSampleId('follow', `${reader}/${name}`),
      _userId: userId(reader),
      _targetUserId: userId(name),
      createdAt: isoTimeHoursAgo(24 * 300 * getPseudoRandomOfName(`${name}/${reader}`)),
    })),
);
