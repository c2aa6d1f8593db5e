import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';
import { type PricedModelUse, priceOfModelUse } from './prices';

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
const text = (input: number): PricedModelUse => ({ kind: 'text', input, output: 500 });

it.each<[string, LlmModel | GenerationModel | undefined, PricedModelUse, number]>([
  ['a short text', llm, text(1000), 0.0024],
  ['a long one by its own tier', llm, text(1001), 0.007505],
  ['a text with a discount', { ...llm, discountPercent: 50 }, text(1000), 0.0012],
  ['nothing for a free model', { ...llm, free: true }, text(1000), 0],
  ['nothing without a model', undefined, text(1000), 0],
  ['a picture to the last digit shown', model({ costPerImage: 0.0333, markupPercent: 50 }), { kind: 'picture' }, 0.05],
  ['a song', model({ costPerTrack: 0.08 }), { kind: 'song' }, 0.096],
  ['a song that has its price', model({ costPerTrack: 0.08, costWithMarkup: 0.1 }), { kind: 'song' }, 0.1],
  ['a reading by its length', model({ outputCostPerMByte: 10 }), { kind: 'speech' }, 0.0144],
  [
    'a staged reading by its time',
    model({ apiProvider: 'byteplus', outputCostPerSecond: 0.001 }),
    { kind: 'speech', mode: 'cinematic' },
    0.113,
  ],
])('computes the price of model use: %s', (_what, priced, use, price) => {
  expect(priceOfModelUse(priced, use)).toBe(price);
});
