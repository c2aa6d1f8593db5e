import { join } from 'node:path';
import type { Character } from '@/types/character';
import type { UserComment } from '@/types/comment';
import type { Tag } from '@/types/common';
import type { LlmModel } from '@/types/llm';
import type { MediaRecord } from '@/types/media';
import type { MusicTrack } from '@/types/music';
import type { Storyline } from '@/types/storyline';
import type { TtsVoice } from '@/types/voice';
import type { Report } from './areas/reports';
import type { Branch, StoredChat } from './chats/records';
import type { LiveDocument } from './documents/documents';
import type { Account, DeviceSession, SignIn } from './identity/account';
import { Collection, type Row } from './kit/collection';
import type { StoredNotification } from './notifications/notify';
import type { LedgerRow } from './users/balance';
import type { User } from './users/user';
import type { StoredPlaylist } from './world/records/music';
import type { StoredReview } from './world/records/reviews';

/** What a player thinks of the application. */
interface AppRating extends Row {
  _userId: string;
  rating: 'like' | 'dislike';
  text?: string;
  _chatId?: string;
  _storylineId?: string;
}

interface Seen extends Row {
  storylines: string[];
  /** What had been seen when the list with this seed began. */
  before: string[];
  seed: string;
}

/** Something that a reader likes or has saved. */
interface Activity extends Row {
  _userId: string;
  type: 'likes' | 'collects';
  _storylineId?: string;
  _characterId?: string;
}

/** What one user has done to another: followed or blocked them. */
export interface Pair extends Row {
  _userId: string;
  _targetUserId: string;
}

/** Opens every collection of the server: its name is its file, the second text is what a missing record is called. */
export function openStore(folder: string | null) {
  const open = <T extends Row>(name: string, what: string) =>
    new Collection<T>(folder && join(folder, `${name}.json`), what);
  return {
    accounts: open<Account>('accounts', 'This account'),
    activities: open<Activity>('activities', 'This record'),
    blocks: open<Pair>('blocks', 'This record'),
    branches: open<Branch>('branches', 'This branch'),
    characters: open<Character & Row>('characters', 'This character'),
    chats: open<StoredChat>('chats', 'This chat'),
    comments: open<UserComment & Row>('comments', 'This comment'),
    documents: open<LiveDocument>('documents', 'This document'),
    follows: open<Pair>('follows', 'This record'),
    llms: open<LlmModel & Row>('llms', 'This model'),
    media: open<MediaRecord & Row>('media', 'This file'),
    notifications: open<StoredNotification>('notifications', 'This notification'),
    playlists: open<StoredPlaylist & Row>('playlists', 'This playlist'),
    ratings: open<AppRating>('ratings', 'This rating'),
    reports: open<Report>('reports', 'This report'),
    /** What each user has been shown in the feeds; the record has the user's id. */
    seen: open<Seen>('seen', 'This record'),
    reviews: open<StoredReview & Row>('reviews', 'This review'),
    sessions: open<DeviceSession>('sessions', 'This session'),
    signIns: open<SignIn>('signIns', 'This sign-in'),
    storylines: open<Storyline & Row>('storylines', 'This storyline'),
    tags: open<Tag & Row>('tags', 'This tag'),
    tracks: open<MusicTrack & Row>('tracks', 'This track'),
    transactions: open<LedgerRow>('transactions', 'This transaction'),
    users: open<User>('users', 'This user'),
    voices: open<TtsVoice & Row>('voices', 'This voice'),
  };
}

export type Store = ReturnType<typeof openStore>;

export const flushStore = (store: Store) => Promise.all(Object.values(store).map(collection => collection.flush()));
