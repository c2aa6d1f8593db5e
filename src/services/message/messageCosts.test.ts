/*
 * Pins down how usage records become credits, how the first reply is priced, when a model counts
 * as recommended and when peak prices apply. The builders `usage` and `chat` fill in ordinary
 * values, so a case names just what it changes. The prices run through the real helpers rather
 * than mocks, so a changed conversion or markup there shows up here too.
 */
import { resolvePeakTier } from '@/helpers/text/llmPrices';
import type { ChatInfo } from '@/types/chat';
import type { UsageRecord } from '@/types/message';
import { estimateFirstReplyPrice, getCachedPromptPercent, isChatModelRecommended, sumUsageCosts } from './messageCosts';

const usage = (totalCost: number, ...balanceTypes: ('free' | 'paid')[]): UsageRecord => ({
  _id: 'u',
  totalCost,
  balanceTypes,
});

// The first total is 0.01 + 0.0023456 = 0.0123456, which is 1.23456 credits and is rounded to
// 1.2346 after summing. The second case lists the paid record first, yet expects the free coin
// first.
test.each([
  [[usage(0.01, 'paid'), usage(0.0023456, 'paid')], 1.2346, ['paid']],
  [[usage(0.01, 'paid'), usage(0.02, 'free')], 3, ['free', 'paid']],
  [[usage(0)], 0, []],
])('the usage records %j cost %s credits', (usages, credits, coins) =>
  expect(sumUsageCosts(usages)).toEqual({ credits, coins }),
);

// 1500 of 1000 is capped at 100, 421 of 1000 is 42.1 and rounds to 42, and a prompt of 0 tokens
// gives 0 instead of a division by zero.
test.each([
  [1500, 1000, 100],
  [421, 1000, 42],
  [0, 1000, 0],
  [5, 0, 0],
])('%s cached tokens of %s prompt tokens are shown as %s%%', (cachedTokens, promptTokens, percent) => {
  // If this summary were counted, the second case would give (421 + 999) / (1000 + 999), or 71%
  // instead of 42%.
  const other = { _id: 'o', type: 'summary', cachedTokens: 999, promptTokens: 999 };
  expect(getCachedPromptPercent([{ _id: 'm', type: 'message', cachedTokens, promptTokens }, other])).toBe(percent);
});

const chat = (change: { llm?: object; story?: object; length?: string } = {}) =>
  ({
    llm: {
      _id: 'm',
      modelGroup: 'sonnet',
      markupPercent: 20,
      prices: [{ inputCostPerMToken: 0.5, outputCostPerMToken: 1.5 }],
      ...change.llm,
    },
    storylineSnapshot: { estimatedTotalTokens: 8000, estimatedFirstMessagesTokens: [1200, 900, 0], ...change.story },
    settings: { responseLength: change.length },
  }) as unknown as ChatInfo;

// First case: 8000 + 1500 + 900 = 10400 tokens in and 500 out cost 0.0052 + 0.00075 = 0.00595,
// with 20% markup 0.00714, so 0.714 credits. Scenario 2 has an opening of 0 tokens, so the 1200 of
// the first scenario are used.
test.each<[string, ChatInfo, number, object | null]>([
  [
    'the second scenario with long replies',
    chat({ length: 'long' }),
    1,
    { tokensIn: 10400, tokensOut: 500, credits: 0.714 },
  ],
  ['a scenario of unknown length', chat(), 2, { tokensIn: 10700, tokensOut: 300, credits: 0.696 }],
  ['a model without prices', chat({ llm: { prices: [] } }), 0, null],
  ['a story of unknown length', chat({ story: { estimatedTotalTokens: 0 } }), 0, null],
])('price estimate for the first reply: %s', (_, info, scenario, estimate) =>
  expect(estimateFirstReplyPrice(info, scenario)).toEqual(estimate),
);

test('a model is recommended by its ID, or by its group unless the model is free', () => {
  const story = { defaultLlmGroup: 'sonnet' };
  expect(isChatModelRecommended(chat({ story }))).toBe(true);
  expect(isChatModelRecommended(chat({ story, llm: { free: true } }))).toBe(false);
  expect(isChatModelRecommended(chat({ story: { _defaultLlmId: 'm' }, llm: { free: true } }))).toBe(true);
  expect(isChatModelRecommended(chat())).toBe(false);
});

test('peak prices apply during peak hours, also past midnight', () => {
  const tier = { inputCostPerMToken: 1, outputCostPerMToken: 2, peak: { inputCostPerMToken: 3 } };
  const at = (hour: number) => resolvePeakTier(tier, [{ from: 22, to: 3 }], new Date(Date.UTC(2030, 0, 1, hour)));
  // The range includes 23 and 2 but ends before 3, so the hour in `to` is already charged at the
  // normal price.
  expect([21, 23, 2, 3].map(hour => at(hour)?.inputCostPerMToken)).toEqual([1, 3, 3, 1]);
  expect(resolvePeakTier(undefined, [])).toBeUndefined();
});
