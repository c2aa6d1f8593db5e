import { setCallback } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { createPickWatch, handBack } from './handBack';

beforeEach(() => jest.useFakeTimers());

test('a pick is answered once, and its answer may ask for the next one', () => {
  const second = jest.fn();
  const first = jest.fn(() => store.dispatch(setCallback(second)));
  store.dispatch(setCallback(first));

  expect([handBack('image'), handBack('edited image'), handBack('too late')]).toEqual([true, true, false]);
  expect(first.mock.calls).toEqual([['image']]);
  expect(second.mock.calls).toEqual([['edited image']]);
});

const opener = ['tabs', 'editor'];
test.each([
  ['goes back without a pick', [[...opener, 'gallery'], opener], true],
  ['goes from one picker to another and back', [[...opener, 'gallery'], [...opener, 'edit-image'], opener], true],
  ['leaves for another tab, closing everything', [[...opener, 'gallery'], ['tabs']], true],
  [
    'looks into a gallery and is still choosing',
    [
      [...opener, 'gallery', 'detail'],
      [...opener, 'gallery'],
    ],
    false,
  ],
  ['closes the picker and opens it again at once', [[...opener, 'gallery'], opener, [...opener, 'gallery2']], false],
  ['has not reached the picker yet', [opener], false],
])('whoever %s is waiting no more: %#', (_who, steps, forgotten) => {
  const forget = jest.fn();
  const watch = createPickWatch({ forget });
  watch.callbackIs(jest.fn(), () => opener);
  for (const open of steps) watch.screensAre(open);
  jest.advanceTimersByTime(1000);
  expect(forget).toHaveBeenCalledTimes(forgotten ? 1 : 0);
});

test('a picker that goes back first may still hand back', () => {
  const forget = jest.fn();
  const watch = createPickWatch({ forget });
  watch.callbackIs(jest.fn(), () => opener);
  watch.screensAre([...opener, 'gallery']);
  watch.screensAre(opener);
  jest.advanceTimersByTime(50);
  watch.callbackIs(null, () => opener);
  jest.advanceTimersByTime(1000);
  expect(forget).not.toHaveBeenCalled();
});
