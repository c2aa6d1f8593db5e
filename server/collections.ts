/*
 * Opens the database and defines every collection of the server, with its indexes and limits. On
 * top of the collections lie summary indexes for storylines, characters, users, tracks, playlists
 * and voices, which `overview` offers so that lists and checks need not read whole records. The
 * returned store joins the collections, the overview and the functions for transactions in one
 * object. Everything uses the same database, so a single `together` can cover changes to several
 * collections. The order inside openStore matters: limits and summary indexes need the finished
 * collections.
 */
import type { Character } from '@/types/character';
import type { Tag } from '@/types/common';
import type { LlmModel } from '@/types/llm';
import type { Gallery, MediaRecord } from '@/types/media';
import type { Storyline } from '@/types/storyline';
import type { TtsVoice } from '@/types/voice';
import { Collection } from '../kit/collection';
import { Database } from '../kit/database';
import type { Row } from '../kit/row';
import { RecordSummaryIndex } from '../kit/summaryIndex';
import { yieldToOtherTasks } from '../kit/yieldToOtherTasks';
import type { AssistantChat } from './assistant/types';
import type { Branch, StoredChat, StoredMessage } from './chats/types';
import { MARKER_OF_MESSAGES_WITH_VISUAL_NOVEL } from './chats/types';
import type { CommentVote, ReviewVote, StoredComment } from './comments/types';
import type { LiveDocument } from './documents/types';
import type { EarningsOfDay } from './earning/types';
import type { SeenWorks, SentGift } from './feeds/types';
import { isListedWork } from './feeds/visibility';
import {
  SUMMARY_VERSION,
  summarizeCharacter,
  summarizeListedStoryline,
  summarizePlaylist,
  summarizeStoryline,
  summarizeTrack,
  summarizeUser,
  summarizeVoice,
} from './feeds/workSummaries';
import type {
  Account,
  DeviceSession,
  DeviceSignIn,
  ProviderAccountLink,
  SignInMethodsBeforeChange,
} from './identity/types';
import type { StoredModelReview } from './languageModels/types';
import type { StoredMediaFile, UserStorageUsage } from './media/types';
import type { StoredListeningHistory, StoredPlaylist, StoredTrack } from './music/types';
import type { DisabledNoticeKinds, StoredNotification } from './notifications/types';
import type { StoredPayout, StoredPayoutAccount } from './payouts/types';
import type { GiftCard, PartnerPageAccess, RewardTask, StoredDailyCheckIn } from './rewards/types';
import type { SisterImportJob } from './sister/types';
import type { DesignedVoice, StoredAudioGeneration } from './speech/types';
import type { DailyStatistics, LastPlayedDay } from './statistics/types';
import type {
  AppRating,
  FollowOrBlock,
  LedgerEntry,
  LikeOrSave,
  ModelMessageCount,
  Reservation,
  ReservedUserName,
  StoredContentReport,
  StoredOneTimeRewards,
  User,
} from './users/types';
import type { CreditOrder } from './wallet/types';
import type { StoredGameMaster, StoredReviewDecision } from './writing/types';

/**
 * The keys must be names of collections, because openStore sets `most` on the collection of the
 * same name. Collections that are not named here get no limit from this table.
 */
const MAX_RECORDS_PER_USER = {
  ...{ storylines: 3000, characters: 10_000, playlists: 500, galleries: 1000, chats: 5000, branches: 5000 },
  ...{ activities: 20_000, follows: 10_000, blocks: 1000, voices: 1000, designs: 1000, payoutAccounts: 20 },
};

/**
 * Maximum size of a record in bytes, because each call reads the whole record. A branch is counted without its messages
 * and its story, a message with all versions and media.
 */
const MAX_RECORD_SIZES = { storylines: 1_500_000, characters: 500_000, branches: 1_000_000, messages: 500_000 };

/**
 * Time in milliseconds that one transaction of `oneByOne` may take before other work gets a turn.
 */
const MAX_BLOCKING_MS = 20;

/**
 * Each collection has a name, the text for a missing record, and the fields by which `where` finds records without
 * reading the others. Records that refer to a user by `_userId` or `uid` are deleted with the account.
 */
export function openStore(folder: string | null) {
  const database = new Database(folder);
  // In `indexes`, `+` joins fields that are looked up together, and a dot leads to a nested field.
  // `apart` is the path of a part with a size limit of its own, `longestApart`, such as the story
  // inside a branch. `rare` is a piece of text that occurs in the stored form of only some
  // records.
  const open = <T extends Row>(
    name: string,
    what: string,
    indexes?: string[],
    apart?: [string, string],
    rare?: string,
  ) => new Collection<T>(database, name, what, indexes, apart, rare);
  // The property name and the first argument are the same in each entry. Code uses the property,
  // while the collection is opened under the string, so renaming only the property keeps the
  // stored name.
  const collections = {
    accounts: open<Account>('accounts', 'This account', ['_userId', 'email']),
    activities: open<LikeOrSave>('activities', 'This record', [
      '_userId+_storylineId',
      '_userId+_characterId',
      '_userId+_musicPlaylistId',
      '_userId',
      '_storylineId',
    ]),
    blocks: open<FollowOrBlock>('blocks', 'This record', ['_userId+_targetUserId', '_userId']),
    assistantChats: open<AssistantChat>('assistantChats', 'This conversation', ['_userId']),
    branches: open<Branch>(
      'branches',
      'This branch',
      ['_chatId+deletedAt', '_userId', '_chatId', 'archiveStatus'],
      ['play', 'storylineSnapshot'],
    ),
    characters: open<Character & Row>('characters', 'This character', ['draftKey', '_userId', 'draft.status']),
    chats: open<StoredChat>('chats', 'This chat', ['_userId+_storylineId', '_userId', '_storylineId']),
    checkIns: open<StoredDailyCheckIn>('checkIns', 'This day', ['_userId']),
    comments: open<StoredComment>('comments', 'This comment', [
      '_userId',
      '_senderId',
      '_parentCommentId',
      '_storylineId',
      '_characterId',
    ]),
    commentVotes: open<CommentVote>('commentVotes', 'This vote', ['_userId+_commentId', '_userId', '_commentId']),
    decisions: open<StoredReviewDecision>('decisions', 'This decision', ['_userId', '_storylineId']),
    designs: open<DesignedVoice>('designs', 'This preview', ['_userId']),
    documents: open<LiveDocument>('documents', 'This document', ['uid']),
    follows: open<FollowOrBlock>('follows', 'This record', ['_userId+_targetUserId', '_userId', '_targetUserId']),
    earningDays: open<EarningsOfDay>('earningDays', 'This day', ['_userId', 'day', 'month']),
    formerWays: open<SignInMethodsBeforeChange>('formerWays', 'This record', ['uid']),
    galleries: open<Gallery & Row & { _userId: string }>('galleries', 'This folder', ['_userId']),
    /** Redeemed codes stay when the account is deleted, because a code can be used only once. */
    giftCards: open<GiftCard>('giftCards', 'This gift', ['_winnerId']),
    gifts: open<SentGift>('gifts', 'This gift', ['_userId', '_storylineId']),
    holdings: open<UserStorageUsage>('holdings', 'This record', ['_userId']),
    /** Authors of anonymous comments whom a user has muted without learning their names. */
    hushed: open<FollowOrBlock>('hushed', 'This record', ['_userId']),
    links: open<ProviderAccountLink>('links', 'This link', ['uid']),
    given: open<StoredOneTimeRewards>('given', 'This record'),
    leftNames: open<ReservedUserName>('leftNames', 'This name', ['nameKey']),
    llms: open<LlmModel & Row>('llms', 'This model'),
    masters: open<StoredGameMaster>('masters', 'This game master', ['_userId']),
    media: open<MediaRecord & Row>('media', 'This file', ['url', '_userId+type', '_userId', 'streaming']),
    messages: open<StoredMessage>(
      'messages',
      'This message',
      ['_branchId', 'isUnfinished'],
      undefined,
      MARKER_OF_MESSAGES_WITH_VISUAL_NOVEL,
    ),
    modelUses: open<ModelMessageCount>('modelUses', 'This record', ['_userId']),
    noticeChoices: open<DisabledNoticeKinds>('noticeChoices', 'This record', ['_userId']),
    notifications: open<StoredNotification>('notifications', 'This notification', ['_commentId', '_userId']),
    orders: open<CreditOrder>('orders', 'This order', ['_userId+productId+status', '_userId', 'secret', 'isSettling']),
    passes: open<PartnerPageAccess>('passes', 'This page', ['_userId', 'secret']),
    payoutAccounts: open<StoredPayoutAccount>('payoutAccounts', 'This payout account', ['_userId']),
    payouts: open<StoredPayout>('payouts', 'This payout', ['_userId', 'status', 'proof']),
    players: open<StoredListeningHistory>('players', 'This player', ['_userId']),
    playlists: open<StoredPlaylist & Row>('playlists', 'This playlist', [
      '_userId+visibility',
      '_userId',
      'visibility',
    ]),
    ratings: open<AppRating>('ratings', 'This rating', ['_userId']),
    recitals: open<StoredAudioGeneration>('recitals', 'This generation', ['_userId']),
    reports: open<StoredContentReport>('reports', 'This report', ['_userId']),
    reservations: open<Reservation>('reservations', 'This reservation', ['_userId', 'status']),
    /** The record's id is the user's id. */
    seen: open<SeenWorks>('seen', 'This record'),
    reviews: open<StoredModelReview & Row>('reviews', 'This review', ['_userId', 'modelGroup']),
    reviewVotes: open<ReviewVote>('reviewVotes', 'This vote', ['_userId', '_reviewId']),
    sessions: open<DeviceSession>('sessions', 'This session', ['uid']),
    signIns: open<DeviceSignIn>('signIns', 'This sign-in', ['uid']),
    sisterJobs: open<SisterImportJob>('sisterJobs', 'This import', ['_userId']),
    storylines: open<Storyline & Row>('storylines', 'This storyline', [
      'draftKey',
      '_originalId',
      '_userId',
      'status',
      'revision.status',
    ]),
    tags: open<Tag & Row>('tags', 'This tag'),
    tasks: open<RewardTask>('tasks', 'This task', ['_userId', 'kind', 'isPending']),
    tallies: open<DailyStatistics>('tallies', 'This record', ['_userId', '_workId']),
    tracks: open<StoredTrack>('tracks', 'This track', ['_mediaId', '_userId+visibility', '_userId', 'visibility']),
    transactions: open<LedgerEntry>('transactions', 'This transaction', ['_userId+purposeType', '_userId', '_usageId']),
    uploads: open<StoredMediaFile>('uploads', 'This file', ['_userId', 'isUsed']),
    users: open<User>('users', 'This user', [
      'uid',
      'nameKey',
      'looks',
      'formerNameKey',
      '_refereeId',
      'referral.referralCode',
    ]),
    visits: open<LastPlayedDay>('visits', 'This record', ['_userId']),
    voices: open<TtsVoice & Row>('voices', 'This voice', ['_userId+visibility', '_userId']),
  };
  // The cast is needed because Object.entries gives its keys as plain strings. It holds as long as
  // the table has only names of collections.
  for (const [name, max] of Object.entries(MAX_RECORDS_PER_USER))
    collections[name as keyof typeof MAX_RECORDS_PER_USER].most = max;
  // These limits are in bytes, unlike the numbers of records above. Here too, collections without
  // an entry get no limit from the table.
  for (const [name, longest] of Object.entries(MAX_RECORD_SIZES))
    collections[name as keyof typeof MAX_RECORD_SIZES].longest = longest;
  // A story of the maximum size must still be playable, with some added characters.
  collections.branches.longestApart = MAX_RECORD_SIZES.storylines + 100_000;
  // All six indexes share this version, so raising it concerns every kind of summary and not just
  // the one whose function was changed.
  const version = SUMMARY_VERSION;
  // Storylines have two summaries: a general one for any storyline and another for lists. The
  // general one is needed for unlisted works too, since `glance` has to tell whether a story is
  // secret.
  const storylines = new RecordSummaryIndex(collections.storylines, summarizeStoryline, {
    version,
    listed: summarizeListedStoryline,
  });
  const characters = new RecordSummaryIndex(collections.characters, summarizeCharacter, {
    version,
    // Characters use the same summary for both purposes; one that is not open simply has none for
    // lists.
    listed: brief => (brief.isOpen ? brief : undefined),
  });
  // Users are summarized without a condition, as they have no visibility to check here.
  const users = new RecordSummaryIndex(collections.users, summarizeUser, { version });
  // Wraps a summary function so that works which are not listed get undefined instead of a
  // summary. The check receives all collections, so this has to stand after they are opened.
  const listed =
    <T extends { _userId?: string; visibility?: string }, Brief>(briefOf: (one: T) => Brief) =>
    (one: T) =>
      isListedWork(collections, one) ? briefOf(one) : undefined;
  // An unlisted or private track therefore has no summary here. Code that must find such a track,
  // like the soundtrack of a story, reads it from `store.tracks` and checks access itself.
  const tracks = new RecordSummaryIndex(collections.tracks, listed(summarizeTrack), { version });
  const playlists = new RecordSummaryIndex(collections.playlists, listed(summarizePlaylist), { version });
  const voices = new RecordSummaryIndex(collections.voices, listed(summarizeVoice), { version });
  // The collections are spread into the store, so that callers write `store.tracks`, while
  // `overview.tracks()` gives the summaries. A collection must not be called `overview`,
  // `everything`, `database`, `together` or `oneByOne`, since these later properties would replace
  // it.
  return {
    ...collections,
    overview: {
      // These are functions, so each call asks the index again and does not hold on to an earlier
      // result.
      storylines: () => storylines.all(),
      storyline: (id: string) => storylines.get(id),
      /** Owner, secrecy and visibility of a storyline or character, which copies and lists need often. */
      glance: (
        kind: 'storylines' | 'characters',
        id = '',
      ): (Pick<Storyline, '_userId' | 'secretMode' | 'version'> & { isOpen?: boolean }) | undefined =>
        (kind === 'storylines' ? storylines : characters).glance(id),
      characters: () => characters.all(),
      users: () => users.all(),
      user: (id: string) => users.get(id),
      tracks: () => tracks.all(),
      playlists: () => playlists.all(),
      voices: () => voices.all(),
      // Finds works by owner, for storylines and characters alike. Tracks, playlists and voices
      // have no such function in the overview.
      storylinesOf: (userId: string) => storylines.of(userId),
      charactersOf: (userId: string) => characters.of(userId),
      async readAhead() {
        // The indexes are read one after another, not at once. If one fails, the error reaches the
        // caller and the later ones are not started.
        for (const one of [storylines, characters, users, tracks, playlists, voices]) await one.readAhead();
      },
    },
    everything: Object.values(collections) as unknown as Collection<Row>[],
    database,
    /** All changes are saved, or none. Changes after an `await` are not included. */
    together: <T>(work: () => T): T => database.together(work),
    /**
     * Calls `work` for each item in short transactions; other work can run in between, so a record may have been
     * deleted by then.
     */
    async oneByOne<T>(all: Iterable<T>, work: (one: T) => unknown) {
      // The iterator is taken by hand because its position has to outlast a single transaction.
      // Items are fetched only when needed, so `all` can also be a generator.
      const left = all[Symbol.iterator]();
      // The pause comes after each transaction, also after the last one. An empty `all` causes
      // neither a transaction nor a pause.
      for (let next = left.next(); !next.done; await yieldToOtherTasks()) {
        const end = performance.now() + MAX_BLOCKING_MS;
        // Each round is a transaction of its own. If `work` throws, the changes of this round are
        // not saved and the loop ends, but earlier rounds stay saved.
        database.together(() => {
          // The time is checked between items, so an item that has started is always finished.
          // With items of 8 ms, work starts at 0, 8 and 16 ms, and the round ends at about 24 ms.
          // `work` has to be synchronous, as a promise it returns is not awaited.
          for (; !next.done && performance.now() < end; next = left.next()) work(next.value);
        });
      }
    },
  };
}

/**
 * Derived from the function, so a new collection or a changed record type reaches all users of the
 * store without a second declaration.
 */
export type Store = ReturnType<typeof openStore>;
