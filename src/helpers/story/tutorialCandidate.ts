/*
 * Selects anonymous users and accounts created at or after a fixed moment; a missing or unreadable
 * creation date parses to NaN, which fails the comparison.
 */
import type { UserProfile } from '@/types/user';

export const CHAT_TUTORIAL_RELEASE_DATE = new Date('2026-09-05T00:00:00Z');

export const isChatTutorialCandidate = (user?: Pick<UserProfile, 'isAnonymous' | 'createdAt'> | null) =>
  Boolean(user?.isAnonymous) || Date.parse(user?.createdAt ?? '') >= CHAT_TUTORIAL_RELEASE_DATE.getTime();
