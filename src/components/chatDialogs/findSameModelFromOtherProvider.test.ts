/*
 * Runs a table of cases, each with the other models of a catalogue and the id that should be
 * found, or undefined for none.
 */
import type { LlmModel } from '@/types/llm';
import { findSameModelFromOtherProvider } from './findSameModelFromOtherProvider';

/**
 * The defaults put models in one group with no health data, so a case states only what differs.
 */
const model = (_id: string, rest: Partial<LlmModel> = {}): LlmModel => ({ _id, modelGroup: 'owl', ...rest });
const health = (status: NonNullable<LlmModel['health']>['status']) => ({ health: { status } });

it.each<[string, LlmModel[], string | undefined]>([
  ['the first in the catalogue', [model('late', { order: 3 }), model('early', { order: 2 })], 'early'],
  [
    'one without health data instead of a degraded one',
    [model('ill', health('degraded')), model('new', health('no_data'))],
    'new',
  ],
  [
    'none if all others are degraded or down',
    [model('ill', health('degraded')), model('dead', health('down'))],
    undefined,
  ],
  ['none from another model group', [model('cat', { modelGroup: 'cat' })], undefined],
  ['no free model in place of a paid one', [model('gift', { free: true })], undefined],
])('finds the same model from another provider: %s', (_, others, found) => {
  // With order 1 it would beat 'early' with 2, so the first case also proves that the current
  // model is skipped.
  const current = model('now', { order: 1 });
  expect(findSameModelFromOtherProvider(current, [current, ...others])?._id).toBe(found);
});
