/*
 * Defines how ledger entries and reservations are classified and filtered: types, balances,
 * purposes, groups of purposes, statuses and default filters. One list of groups is the source for
 * the purpose type and for both sets of groups. The reservation groups are derived from it by
 * keeping the reservable purposes of each group, adding the extra ones, and dropping groups left
 * empty. Screens can turn selected group slugs into purposes with `purposeTypesForGroups`. The
 * constants are built from top to bottom while the module loads, so their order matters.
 */
import { table } from './table';

export type TransactionType = 'credit' | 'debit';
export type BalanceType = 'free' | 'paid';
export type ReservationStatus = 'pending' | 'cancelled';

export const TRANSACTION_TYPE_MAP = { Credits: 'credit', Debits: 'debit' } as const;
/**
 * Pairs of label and value in the order of the map, such as ['Credits', 'credit'].
 */
export const TRANSACTION_TYPE_ENTRIES = Object.entries(TRANSACTION_TYPE_MAP);
export const TRANSACTION_BALANCE_TYPE_MAP = { Zuzu: 'free', Ruzizo: 'paid' } as const;
export const TRANSACTION_BALANCE_TYPE_ENTRIES = Object.entries(TRANSACTION_BALANCE_TYPE_MAP);

/**
 * `as const` keeps every purpose as a literal type, from which `TransactionPurpose` is built;
 * without it, the type would widen to string and misspelled purposes would compile. The order here
 * is also the order of groups and purposes in the derived lists.
 */
const GROUPS = [
  {
    slug: 'chat',
    labelFallback: 'Chat',
    purposes: [
      'chat-message',
      'chat-llm',
      'chat-tts',
      'chat-response-options',
      'chat-recap',
      'chat-summary',
      'arc-summary',
      'story-ending-summary',
      'stream-tts',
      'visual-novel',
      'message-assist',
      'service-agent',
    ],
  },
  {
    slug: 'illustration',
    labelFallback: 'Illustrations & Manga',
    purposes: [
      'generate-scene-image',
      'generate-light-novel',
      'regenerate-light-novel',
      'generate-manga',
      'edit-manga-page',
      'regenerate-manga-page',
      'image-generation',
      'media-edit',
      'background-removal',
    ],
  },
  {
    slug: 'video',
    labelFallback: 'Video',
    purposes: ['video-generation', 'generate-video-scene', 'regenerate-video-beat'],
  },
  {
    slug: 'audio',
    labelFallback: 'Voice & Music',
    purposes: ['voice-design', 'voice-generation', 'voice-script-generation', 'music-generation', 'lyrics-generation'],
  },
  {
    slug: 'rewards',
    labelFallback: 'Rewards & Bonuses',
    purposes: [
      'register',
      'register-revoke',
      'referee',
      'referral',
      'checkin',
      'ads-watching',
      'offerwall',
      'offerwall-reversal',
      'survey',
      'survey-reversal',
      'discord-reward',
      'discord-claim',
      'renvi-claim',
      'purchase-bonus',
      'referral-first-payment-bonus',
      'add-balance',
      'deduct-balance',
    ],
  },
  {
    slug: 'purchases',
    labelFallback: 'Purchases & Payouts',
    purposes: [
      'purchase',
      'purchase-clawback',
      'payout',
      'payout-refund',
      'referral-commission',
      'storyline-commission',
      'partner-commission',
    ],
  },
  { slug: 'gifts', labelFallback: 'Gifts & Transfers', purposes: ['gift', 'tip-send', 'tip-receive', 'transfer'] },
] as const;

/**
 * Maps labels to purposes. A label can differ from its purpose: 'Generate Illustration' stands for
 * 'generate-light-novel' and 'Reward Sent' for 'tip-send'. Not every grouped purpose has a label;
 * 'offerwall' and 'chat-recap', for example, have none.
 */
export const TRANSACTION_PURPOSE_TYPE_MAP = {
  Referee: 'referee',
  Register: 'register',
  'Register Revoke': 'register-revoke',
  'Chat Message': 'chat-message',
  Purchase: 'purchase',
  Checkin: 'checkin',
  'Ads Watching': 'ads-watching',
  'Granted Balance': 'add-balance',
  'Deducted Balance': 'deduct-balance',
  Transfer: 'transfer',
  'Visual Novel': 'visual-novel',
  'Reward Sent': 'tip-send',
  'Referral Commission': 'referral-commission',
  'Referral First Payment Bonus': 'referral-first-payment-bonus',
  'Storyline Commission': 'storyline-commission',
  'Partner Commission': 'partner-commission',
  Payout: 'payout',
  'Payout Refund': 'payout-refund',
  'Chat Response Options': 'chat-response-options',
  'Media Edit': 'media-edit',
  'Image Generation': 'image-generation',
  'Chat Summary': 'chat-summary',
  'Discord Reward': 'discord-reward',
  Referral: 'referral',
  'Purchase Bonus': 'purchase-bonus',
  'Discord Claim': 'discord-claim',
  Gift: 'gift',
  'Background Removal': 'background-removal',
  'Video Generation': 'video-generation',
  'Gift Received': 'tip-receive',
  'Arc Summary': 'arc-summary',
  'Stream TTS': 'stream-tts',
  'Renvi Claim': 'renvi-claim',
  'Music Generation': 'music-generation',
  'Lyrics Generation': 'lyrics-generation',
  'Voice Design': 'voice-design',
  'Generate Scene Image': 'generate-scene-image',
  'Generate Illustration': 'generate-light-novel',
  'Generate Manga': 'generate-manga',
  'Generate Video Scene': 'generate-video-scene',
  'Edit Manga Page': 'edit-manga-page',
  'Regenerate Illustration': 'regenerate-light-novel',
  'Regenerate Manga Page': 'regenerate-manga-page',
  'Regenerate Video Beat': 'regenerate-video-beat',
  'Purchase Clawback': 'purchase-clawback',
} as const;

/**
 * These are labels, not purposes. Each must be a key of `TRANSACTION_PURPOSE_TYPE_MAP`, because
 * the reservation map below looks its purpose up there.
 */
const RESERVED = [
  'Chat Message',
  'Visual Novel',
  'Chat Response Options',
  'Media Edit',
  'Image Generation',
  'Video Generation',
  'Background Removal',
  'Chat Summary',
  'Stream TTS',
  'Arc Summary',
  'Voice Design',
  'Generate Scene Image',
  'Generate Illustration',
  'Generate Manga',
  'Regenerate Manga Page',
  'Edit Manga Page',
  'Regenerate Illustration',
  'Music Generation',
  'Lyrics Generation',
] as const;

/**
 * Purposes added to a reservation group by slug, since they can't come from `RESERVED`: they have
 * no label there. A purpose that is also reserved through its label would appear twice in its
 * group. A key that matches no slug in `GROUPS` has no effect.
 */
const RESERVATION_ONLY_PURPOSES: Readonly<Record<string, readonly TransactionPurpose[]>> = table({
  chat: ['chat-llm', 'chat-tts', 'message-assist', 'chat-mini-game', 'service-agent'],
  video: ['generate-video-scene', 'regenerate-video-beat'],
  audio: ['narration-generation', 'voice-generation'],
});

/**
 * The two purposes added by hand belong to reservations and are in no transaction group, so they
 * can't be derived from `GROUPS`.
 */
export type TransactionPurpose =
  (typeof GROUPS)[number]['purposes'][number] | 'chat-mini-game' | 'narration-generation';

export type PurposeGroup = Readonly<{
  slug: string;
  labelFallback: string;
  purposes: readonly TransactionPurpose[];
}>;

/**
 * If two groups had the same slug, the later one would replace the earlier one. The return type
 * promises a group for any string, although an unknown slug yields none.
 */
const bySlug = (groups: readonly PurposeGroup[]): Readonly<Record<string, PurposeGroup>> =>
  Object.fromEntries(groups.map(group => [group.slug, group]));

/**
 * The same array as `GROUPS` under a wider type, so that code can treat all groups alike instead
 * of handling a union of fixed tuples.
 */
export const TRANSACTION_PURPOSE_GROUPS: readonly PurposeGroup[] = GROUPS;
export const TRANSACTION_PURPOSE_GROUP_MAP = bySlug(TRANSACTION_PURPOSE_GROUPS);

/**
 * `Object.fromEntries` forgets which keys exist; the cast restores the exact labels, so reading a
 * label that isn't reserved fails to compile.
 */
export const RESERVATION_PURPOSE_TYPE_MAP = Object.fromEntries(
  RESERVED.map(label => [label, TRANSACTION_PURPOSE_TYPE_MAP[label]]),
) as Pick<typeof TRANSACTION_PURPOSE_TYPE_MAP, (typeof RESERVED)[number]>;

const reserved = new Set<TransactionPurpose>(Object.values(RESERVATION_PURPOSE_TYPE_MAP));

/**
 * For example, "audio" keeps 'voice-design', 'music-generation' and 'lyrics-generation', then
 * gains 'narration-generation' and 'voice-generation'. "rewards", "purchases" and "gifts" have
 * nothing reservable and are removed by the last filter, which must therefore run after the extra
 * purposes are added. The spread creates new objects, so the transaction groups stay unchanged.
 */
export const RESERVATION_PURPOSE_GROUPS: readonly PurposeGroup[] = TRANSACTION_PURPOSE_GROUPS.map(group => ({
  ...group,
  purposes: [
    ...group.purposes.filter(purpose => reserved.has(purpose)),
    ...(RESERVATION_ONLY_PURPOSES[group.slug] ?? []),
  ],
})).filter(group => group.purposes.length > 0);
export const RESERVATION_PURPOSE_GROUP_MAP = bySlug(RESERVATION_PURPOSE_GROUPS);

/**
 * The caller chooses the map, because the same slug covers different purposes for transactions and
 * reservations: "chat" includes 'chat-mini-game' only for the latter.
 */
export function purposeTypesForGroups(slugs: readonly string[], groups: Readonly<Record<string, PurposeGroup>>) {
  // Unknown slugs add nothing, and the set removes repeats while keeping the first position:
  // ['video', 'video'] gives three purposes, not six. An empty selection and one of unknown slugs
  // both give an empty array.
  return [...new Set(slugs.flatMap(slug => groups[slug]?.purposes ?? []))];
}

/**
 * `satisfies` rejects a value that isn't a `ReservationStatus`, but doesn't notice if a status is
 * missing from the list.
 */
export const RESERVATION_STATUSES = ['pending', 'cancelled'] as const satisfies ReservationStatus[];
export const RESERVATION_STATUS_COLORS: Readonly<Record<string, string>> = table({
  pending: '#FFA500',
  cancelled: '#4CAF50',
});
export const RESERVATION_STATUS_ICONS = { pending: 'time', cancelled: 'checkmark-circle' } as const;

export type DateRange = { startDate: Date | null; endDate: Date | null };

export type TransactionFilters = {
  sort: 'desc' | 'asc';
  dateRange: DateRange;
  types: TransactionType[];
  balanceTypes: BalanceType[];
  purposeGroups: string[];
};
export type ReservationFilters = {
  sort: 'desc' | 'asc';
  dateRange: DateRange;
  statuses: ReservationStatus[];
  purposeGroups: string[];
};

/**
 * One shared object with arrays that can be modified. Copy it, including the nested arrays and
 * date range, before changing anything, or the defaults change for all users of this constant.
 */
export const TRANSACTION_DEFAULT_FILTERS: TransactionFilters = {
  sort: 'desc',
  dateRange: { startDate: null, endDate: null },
  types: [],
  balanceTypes: [],
  purposeGroups: [],
};
export const RESERVATION_DEFAULT_FILTERS: ReservationFilters = {
  sort: 'desc',
  dateRange: { startDate: null, endDate: null },
  statuses: [],
  purposeGroups: [],
};

export const CREDIT_SORT_OPTIONS = [
  { value: 'desc', key: 'credit.filter.latest' },
  { value: 'asc', key: 'credit.filter.oldest' },
] as const;

export const CREDIT_SOURCE_MAP = {
  'Text (LLM)': 'llm',
  Image: 'image',
  Video: 'video',
  Voice: 'tts',
  Music: 'music',
  Lyrics: 'lyrics',
} as const;
export const CREDIT_SOURCE_ENTRIES = Object.entries(CREDIT_SOURCE_MAP);
/**
 * `as const` gives both arrays the type of an empty read-only tuple, so state that starts from
 * this needs a wider type of its own.
 */
export const CREDIT_DEFAULT_FILTERS = { sort: 'desc', sources: [], types: [] } as const;
