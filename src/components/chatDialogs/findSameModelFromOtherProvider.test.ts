import type { LlmModel } from '@/types/llm';
import { findSameModelFromOtherProvider } from './findSameModelFromOtherProvider';

const model = (_id: string, rest: Partial<LlmModel> = {}): LlmModel => ({ _id, modelGroup: 'owl', ...rest });
const health = (status: NonNullable<LlmModel['health']>['status']) => ({ health: { status } });

it.each<[string, LlmModel[], string | undefined]>([
  ['the first in the catalogue', [model('late', { order: 3 }), model('early', { order: 2 })], 'early'],
  ['one that nothing is known of', [model('ill', health('degraded')), model('new', health('no_data'))], 'new'],
  ['nobody while all others are ill', [model('ill', health('degraded')), model('dead', health('down'))], undefined],
  ['nobody of another family', [model('cat', { modelGroup: 'cat' })], undefined],
  ['nobody at another kind of price', [model('gift', { free: true })], undefined],
])('finds the same model from another provider: %s', (_, others, found) => {
  const current = model('now', { order: 1 });
  expect(findSameModelFromOtherProvider(current, [current, ...others])?._id).toBe(found);
});
