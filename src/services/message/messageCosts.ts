/*
 * Turns usage records into credits, coin icons and a cache percentage, and estimates the price of
 * a first reply before any record exists. The two listing functions gather records from a message
 * choice, in the form that `sumUsageCosts` takes; the estimate and the recommendation read the
 * chat instead. Nothing is stored between calls, and missing lists or costs count as empty or 0.
 */
import { table } from '@/constants/table';
import { isRecommendedModel } from '@/helpers/story/recommendedModel';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { priceOfModelUse } from '@/helpers/text/prices';
import { isSameId } from '@/services/chat/messages/messages';
import type { ChatInfo } from '@/types/chat';
import type { MessageChoice, MusicScene, UsageRecord } from '@/types/message';

type Balance = 'free' | 'paid';

export function sumUsageCosts(usages: readonly UsageRecord[], decimals = 4) {
  // The sum is converted and rounded once at the end, so the rounding of single records can't add
  // up.
  const total = usages.reduce((sum, { totalCost = 0 }) => sum + totalCost, 0);
  const balances = new Set<Balance>(usages.flatMap(({ balanceTypes = [] }) => balanceTypes));
  return { credits: roundTo(baseUnitsToCredits(total), decimals), coins: listCoinIcons(balances) };
}

/**
 * The order is fixed, free before paid, whatever order the records came in.
 */
function listCoinIcons(balances: ReadonlySet<Balance>): readonly Balance[] {
  if (!balances.size) return [];
  if (balances.has('paid') && !balances.has('free')) return ['paid'];
  return balances.has('free') && !balances.has('paid') ? ['free'] : ['free', 'paid'];
}

export const listReplyUsageRecords = ({
  llmUsages = [],
  ttsUsages = [],
  imageGenUsages = [],
}: Partial<MessageChoice>) => [...llmUsages, ...ttsUsages, ...imageGenUsages];

/** If the records don't say which song they belong to, the records of all songs are returned. */
export function listSongUsageRecords(
  { musicGenUsages = [], llmUsages = [] }: MessageChoice,
  scene: MusicScene,
): UsageRecord[] {
  // `llmUsages` also holds records of other types, which must not be charged to a song, not even
  // when all songs are returned.
  const prompts = llmUsages.filter(({ type }) => type === 'chat-music-prompt');
  const own = [
    ...musicGenUsages.filter(({ _id }) => isSameId(_id, scene._musicGenUsageId)),
    ...prompts.filter(({ _id }) => isSameId(_id, scene._llmUsageId)),
  ];
  // One match in either list is enough to skip the fallback.
  return own.length ? own : [...musicGenUsages, ...prompts];
}

export function getCachedPromptPercent(usages: readonly UsageRecord[] = []) {
  // Other records, such as summaries, have prompts of their own and would distort the share.
  const told = usages.filter(({ type }) => type === 'message');
  const sum = (key: 'cachedTokens' | 'promptTokens') => told.reduce((total, usage) => total + (usage[key] ?? 0), 0);
  const [cached, prompt] = [sum('cachedTokens'), sum('promptTokens')];
  // Divides the sums, so long prompts weigh more than short ones.
  return cached > 0 && prompt > 0 ? Math.min(100, Math.round((cached / prompt) * 100)) : 0;
}

const PROMPT_OVERHEAD_TOKENS = 1500;
const REPLY_TOKENS: Readonly<Record<string, number>> = table({ short: 150, medium: 300, long: 500 });

export function estimateFirstReplyPrice(
  { llm, storylineSnapshot: story, settings }: Pick<ChatInfo, 'llm' | 'storylineSnapshot' | 'settings'>,
  scenario: number,
) {
  // Null means that no estimate is possible, which differs from a price of 0.
  if (!llm?.prices?.length || !story?.estimatedTotalTokens) return null;
  const openings = story.estimatedFirstMessagesTokens ?? [];
  // `||` rather than `??`, so that an opening of 0 tokens also falls back to the first: with
  // [1200, 900, 0], scenario 2 counts 1200.
  const tokensIn = story.estimatedTotalTokens + PROMPT_OVERHEAD_TOKENS + (openings[scenario] || openings[0] || 0);
  const tokensOut = REPLY_TOKENS[settings?.responseLength ?? 'medium'] ?? REPLY_TOKENS.medium!;
  const price = priceOfModelUse(llm, { kind: 'text', input: tokensIn, output: tokensOut });
  return { tokensIn, tokensOut, credits: roundTo(baseUnitsToCredits(price), 4) };
}

export function isChatModelRecommended({ llm, storylineSnapshot: story }: Pick<ChatInfo, 'llm' | 'storylineSnapshot'>) {
  return Boolean(llm && story && isRecommendedModel(llm, story));
}
