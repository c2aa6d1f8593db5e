/*
 * Checks prices per million tokens, shown in credits, and the discount badge beside them. The
 * expected numbers follow from the cost in dollars, the markup, 100 credits to the dollar and the
 * discounts.
 */
import type { LlmModel } from '@/types/llm';
import { discountPercentOfModel, findPriceTier, pricesPerMillionTokens } from './llmPrices';

/**
 * Only the second tier has a markup of its own, which replaces the model's.
 */
const prices = [
  { contextTo: 500, inputCostPerMToken: 3, outputCostPerMToken: 15, cacheReadCostPerMToken: 0.3 },
  { contextFrom: 501, inputCostPerMToken: 6, outputCostPerMToken: 30, markupPercent: 50 },
];
const llm = (more: Partial<LlmModel>): LlmModel => ({ _id: 'm', prices, markupPercent: 20, ...more });

// In the first row, 3 dollars with 20% markup are 360 credits. A markup discount of 30 raises the
// list price to a markup of 50%, so 450, and 360 is 20% less. Another 10% off gives 324, which is
// 28% below 450.
it.each<[string, Partial<LlmModel>, number, number, number]>([
  // Columns: description, fields of the model, discount badge in percent, current price, list price.
  ['a markup and no discount', {}, 0, 360, 360],
  ['a discount on the markup', { markupDiscountPercent: 30 }, 20, 360, 450],
  ['discounts on the markup and on the whole price', { markupDiscountPercent: 30, discountPercent: 10 }, 28, 324, 450],
  ['a discount on the whole price', { discountPercent: 10 }, 10, 324, 360],
  ['a raised markup', { markupDiscountPercent: -10 }, -9, 360, 360],
  ['free use and a discount', { free: true, discountPercent: 10 }, 10, 360, 360],
])('shows the price of a model with %s', (_what, more, badge, value, list) => {
  const model = llm(more);
  expect(discountPercentOfModel(model)).toBe(badge);
  expect(pricesPerMillionTokens(model, prices[0]!).input).toEqual({ value, list });
});

it('uses the price tier and the markup for the length of the context', () => {
  expect(pricesPerMillionTokens(llm({}), findPriceTier(llm({}), 500)!).output.value).toBe(1800);
  expect(pricesPerMillionTokens(llm({}), findPriceTier(llm({}), 501)!).output.value).toBe(4500);
  // A context shorter than the only tier's start still gets that tier.
  expect(findPriceTier(llm({ prices: [{ contextFrom: 10 }] }), 5)).toEqual({ contextFrom: 10 });
  expect(findPriceTier(llm({ prices: [] }), 5)).toBeUndefined();
});

it('rounds halves up, and charges cache writes at the input price', () => {
  const { input, cacheRead, cacheWrite } = pricesPerMillionTokens(llm({ markupPercent: 0 }), {
    inputCostPerMToken: 0.01005,
    cacheReadCostPerMToken: 0,
  });
  // 0.01005 dollars are 1.005 credits, rounded to 1.01. A cache read price of 0 is kept as a
  // price.
  expect([input.value, cacheRead, cacheWrite]).toEqual([1.01, 0, 1.01]);
  expect(pricesPerMillionTokens(llm({}), {}).cacheWrite).toBeNull();
});
