/*
 * Lists the choices and figures of the statistics, earnings and leaderboard views as constant
 * data. Option lists pair a value with a translation key and often an icon, while item lists pair
 * an icon with the field to read from a result. `as const satisfies` checks each entry's shape and
 * still keeps the exact values in the type, so unions can be derived from a list. The values
 * differ in style between lists, so one list's value isn't automatically a valid key in another.
 */
import type { OptionItem, StatItem } from './options';

/**
 * Values are numbers of days, so "Last 3 months" means exactly 90 days, not calendar months. There
 * is no entry for all time here.
 */
export const PERIOD_OPTIONS = [
  { value: 7, label: 'Last 7 days', translationKey: 'earnings.periods.last7Days' },
  { value: 30, label: 'Last 30 days', translationKey: 'earnings.periods.last30Days' },
  { value: 90, label: 'Last 3 months', translationKey: 'earnings.periods.last3Months' },
] as const satisfies OptionItem[];

/**
 * Null stands for no filter. The other values equal the `dataKey`s of ENGAGEMENT_BREAKDOWN_ITEMS,
 * in the same order, so change both together.
 */
export const ENGAGEMENT_TYPE_OPTIONS = [
  { value: null, translationKey: 'engagement.filter.all', icon: 'stats-chart' },
  { value: 'likes', translationKey: 'engagement.filter.likes', icon: 'heart' },
  { value: 'comments', translationKey: 'engagement.filter.comments', icon: 'chatbubble' },
  { value: 'start-chat', translationKey: 'engagement.filter.startChat', icon: 'chatbubbles' },
  { value: 'collects', translationKey: 'engagement.filter.collects', icon: 'bookmark' },
  { value: 'messages', translationKey: 'engagement.filter.messages', icon: 'chatbox-ellipses' },
  { value: 'users', translationKey: 'engagement.filter.users', icon: 'people' },
  { value: 'earnings', translationKey: 'engagement.filter.earnings', icon: 'wallet' },
] as const satisfies OptionItem[];

/**
 * Days again, but with null for all time. Test for null explicitly instead of passing it on as a
 * number, because `Number(null)` is 0 days.
 */
export const TOP_PERFORMING_PERIOD_OPTIONS = [
  { value: null, translationKey: 'topPerforming.period.allTime', icon: 'infinite' },
  { value: 7, translationKey: 'topPerforming.period.last7Days', icon: 'calendar' },
  { value: 30, translationKey: 'topPerforming.period.last30Days', icon: 'calendar' },
  { value: 90, translationKey: 'topPerforming.period.last90Days', icon: 'calendar' },
] as const satisfies OptionItem[];

/**
 * "All" is the string 'all' here, not null as in the engagement and period filters, so a null
 * check doesn't recognise it.
 */
export const TOP_PERFORMING_TYPE_OPTIONS = [
  { value: 'all', translationKey: 'topPerforming.filter.all', icon: 'apps' },
  { value: 'storyline', translationKey: 'topPerforming.filter.storylines', icon: 'book' },
  { value: 'character', translationKey: 'topPerforming.filter.characters', icon: 'person' },
  { value: 'voice', translationKey: 'topPerforming.filter.voice', icon: 'mic' },
] as const satisfies OptionItem[];

/**
 * These values don't all match the keys of CONTENT_STAT_ITEMS: 'messages' and 'users' here are
 * 'messageCount' and 'uniqueUsers' there, while 'chatCount' is the same in both.
 */
export const TOP_PERFORMING_SORT_BY_OPTIONS = [
  { value: 'chatCount', translationKey: 'topPerforming.sortBy.chats', icon: 'chatbubbles' },
  { value: 'messages', translationKey: 'topPerforming.sortBy.messages', icon: 'chatbox-ellipses' },
  { value: 'users', translationKey: 'topPerforming.sortBy.users', icon: 'people' },
  { value: 'likeCount', translationKey: 'topPerforming.sortBy.likes', icon: 'heart' },
  { value: 'commentCount', translationKey: 'topPerforming.sortBy.comments', icon: 'chatbubble' },
  { value: 'collectCount', translationKey: 'topPerforming.sortBy.collects', icon: 'bookmark' },
  { value: 'earnings', translationKey: 'topPerforming.sortBy.earnings', icon: 'wallet' },
] as const satisfies OptionItem[];

/**
 * None of these values is a `dataKey` of VOICE_STAT_ITEMS: 'duration', for example, corresponds to
 * 'voiceDurationMs'.
 */
export const TOP_PERFORMING_VOICE_SORT_BY_OPTIONS = [
  { value: 'voiceUsage', translationKey: 'topVoice.sortBy.uses', icon: 'mic' },
  { value: 'duration', translationKey: 'topVoice.sortBy.duration', icon: 'time' },
  { value: 'users', translationKey: 'topVoice.sortBy.users', icon: 'people' },
] as const satisfies OptionItem[];

/**
 * Null stands for all types, as in ENGAGEMENT_TYPE_OPTIONS.
 */
export const TYPE_FILTER_OPTIONS = [
  { value: null, translationKey: 'earnings.filter.all' },
  { value: 'referral', translationKey: 'earnings.filter.referral' },
  { value: 'storyline', translationKey: 'earnings.filter.storyline' },
  { value: 'partner', translationKey: 'earnings.filter.partner' },
] as const satisfies OptionItem[];

/**
 * Named periods instead of day counts. 'custom' holds no range itself, so its dates have to come
 * from elsewhere.
 */
export const CONTENT_STATS_PERIOD_OPTIONS = ['all', 'week', 'month', '90days', 'custom'] as const;
/**
 * Not interchangeable with the list above: this one adds 'today' and 'year' but has no '90days'.
 */
export const SORT_MODAL_PERIOD_OPTIONS = ['all', 'today', 'week', 'month', 'year', 'custom'] as const;

/**
 * Earnings are the one figure marked as decimal; the rest are whole counts.
 */
export const CONTENT_STAT_ITEMS = [
  { icon: 'chatbubbles', key: 'chatCount', decimal: false },
  { icon: 'chatbox-ellipses', key: 'messageCount', decimal: false },
  { icon: 'people', key: 'uniqueUsers', decimal: false },
  { icon: 'heart', key: 'likeCount', decimal: false },
  { icon: 'chatbubble', key: 'commentCount', decimal: false },
  { icon: 'bookmark', key: 'collectCount', decimal: false },
  { icon: 'wallet', key: 'earnings', decimal: true },
] as const satisfies StatItem[];

/** Compact rows show only the first two. */
export const VOICE_STAT_ITEMS = [
  { icon: 'mic', dataKey: 'voiceUsageCount', labelKey: 'topVoice.uses', isDuration: false },
  { icon: 'time', dataKey: 'voiceDurationMs', labelKey: undefined, isDuration: true },
  { icon: 'people', dataKey: 'uniqueUsers', labelKey: 'topVoice.users', isDuration: false },
] as const satisfies StatItem[];

/**
 * Read figures by `dataKey` and texts by `labelKey`. They differ in one row: chats are labelled
 * 'chats' but counted under 'start-chat'.
 */
export const ENGAGEMENT_BREAKDOWN_ITEMS = [
  { icon: 'heart', labelKey: 'likes', dataKey: 'likes', decimal: false },
  { icon: 'chatbubble', labelKey: 'comments', dataKey: 'comments', decimal: false },
  { icon: 'chatbubbles', labelKey: 'chats', dataKey: 'start-chat', decimal: false },
  { icon: 'bookmark', labelKey: 'collects', dataKey: 'collects', decimal: false },
  { icon: 'chatbox-ellipses', labelKey: 'messages', dataKey: 'messages', decimal: false },
  { icon: 'people', labelKey: 'users', dataKey: 'users', decimal: false },
  { icon: 'wallet', labelKey: 'earnings', dataKey: 'earnings', decimal: true },
] as const satisfies StatItem[];

/** "storyline-nsfw" is visible only if mature content is enabled. */
export const LEADERBOARD_TABS = ['total', 'storyline', 'storyline-nsfw', 'referral', 'donation', 'messages'] as const;
/**
 * Union of the tab names above; without `as const` on the list it would widen to string.
 */
export type LeaderboardTab = (typeof LEADERBOARD_TABS)[number];
