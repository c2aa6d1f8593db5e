/*
 * Checks `priceOfModelUse` for text, pictures, songs and speech, with expected prices in base
 * units, where 1 is 100 credits.
 */
import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';
import { type PricedModelUse, priceOfModelUse } from './prices';

/**
 * The tiers meet between 1000 and 1001 tokens, and the second tier's own markup of 50 replaces the
 * model's 20.
 */
const llm: LlmModel = {
  _id: 'm',
  markupPercent: 20,
  prices: [
    { contextTo: 1000, inputCostPerMToken: 1, outputCostPerMToken: 2 },
    { contextFrom: 1001, inputCostPerMToken: 3, outputCostPerMToken: 4, markupPercent: 50 },
  ],
};
const model = (more: Partial<GenerationModel>): GenerationModel => ({
  _id: 'g',
  name: 'G',
  markupPercent: 20,
  ...more,
});
/**
 * With 1000 input tokens, the cost is (0.001 + 0.001) × 1.2 = 0.0024. With 1001 it is (0.003003 +
 * 0.002) × 1.5 = 0.0075045, which rounds to 0.007505.
 */
const text = (input: number): PricedModelUse => ({ kind: 'text', input, output: 500 });

// Cinematic speech assumes 90 seconds and adds a fixed 0.005 after the markup: 90 × 0.001 × 1.2 +
// 0.005 = 0.113.
it.each<[string, LlmModel | GenerationModel | undefined, PricedModelUse, number]>([
  ['text with a short prompt, at the first tier’s price', llm, text(1000), 0.0024],
  ['text with a long prompt, at the second tier’s price', llm, text(1001), 0.007505],
  ['text from a model with a discount', { ...llm, discountPercent: 50 }, text(1000), 0.0012],
  ['zero for a free model', { ...llm, free: true }, text(1000), 0],
  ['zero if there is no model', undefined, text(1000), 0],
  ['a picture, rounded to 0.01 credits', model({ costPerImage: 0.0333, markupPercent: 50 }), { kind: 'picture' }, 0.05],
  ['a song, with the markup added', model({ costPerTrack: 0.08 }), { kind: 'song' }, 0.096],
  [
    'a song whose price already includes the markup',
    model({ costPerTrack: 0.08, costWithMarkup: 0.1 }),
    { kind: 'song' },
    0.1,
  ],
  ['speech from a model priced per megabyte', model({ outputCostPerMByte: 10 }), { kind: 'speech' }, 0.0144],
  [
    'cinematic speech from a model priced per second',
    model({ apiProvider: 'byteplus', outputCostPerSecond: 0.001 }),
    { kind: 'speech', mode: 'cinematic' },
    0.113,
  ],
])('computes the price of model use: %s', (_what, priced, use, price) => {
  expect(priceOfModelUse(priced, use)).toBe(price);
});
