/*
 * Checks how a model and the chat settings turn into the displayed token limit and temperature,
 * and how a typed limit is cleaned and checked against its maximum.
 */
import type { LlmModel } from '@/types/llm';
import { formatReplyTokenLimit, formatTemperature, parseTypedTokenLimit } from './generationRules';

const model = (fields: Partial<LlmModel>): LlmModel => ({ _id: 'm', ...fields });
/**
 * With these options reasoning counts only while the setting is on, and it then lifts the reply
 * limit, shown as 20k.
 */
const thinker = { toggleable: true, maxTokenAdjustable: false };

it.each([
  ['a chosen length but no model', null, { responseLength: 'short' }, '200'],
  ['default settings', model({}), {}, '400'],
  ['a high limit', model({}), { responseTokenLimit: 'high', responseLength: 'long' }, '2k'],
  ['the maximum limit', model({}), { responseTokenLimit: 'max' }, '20k'],
  [
    'a free model, which ignores the chosen limit',
    model({ free: true }),
    { responseTokenLimit: 'max', responseLength: 'long' },
    '800',
  ],
  ['unlimited reasoning', model({ reasoningModel: true, reasoningOptions: thinker }), { reasoning: true }, '20k'],
  ['reasoning turned off', model({ reasoningModel: true, reasoningOptions: thinker }), {}, '400'],
  [
    'reasoning that can’t be turned off',
    model({ reasoningModel: true, reasoningOptions: { maxTokenAdjustable: false } }),
    {},
    '20k',
  ],
] as const)('shows the token limit of a reply with %s', (_, llm, settings, limit) => {
  expect(formatReplyTokenLimit(llm, settings)).toBe(limit);
});

// The name "constructor" must miss too: a lookup that found inherited object members would get a
// function instead of a number.
it('treats an invalid temperature as the default', () => {
  expect(['low', 'max', 'boiling', 'constructor', undefined].map(formatTemperature)).toEqual([
    ...['0.8', '1.5', '1.0', '1.0', '1.0'],
  ]);
});

// A missing maximum counts as 0, so "0" passes and "1" gives null. Empty input stays empty.
it.each([
  ['12a3', 32_000, '123'],
  ['', 32_000, ''],
  ['32001', 32_000, null],
  ['0', undefined, '0'],
  ['1', undefined, null],
])('parses the typed token limit %j with a maximum of %j as %j', (text, max, typed) => {
  expect(parseTypedTokenLimit(text, max)).toBe(typed);
});
