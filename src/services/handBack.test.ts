/*
 * Checks how long a pick callback stays in the slot that screens share: it is answered once,
 * forgotten when its screens have closed for good, and put back when a picker has finished a pick
 * of its own. Most tests drive a watch through setUp by changing the slot and the open screens and
 * letting time pass.
 */
import { setCallback } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { PickCallback } from '@/types/requests';
import { createPickWatch, handBack } from './handBack';

// Forgetting happens after a delay, so the tests move the clock themselves.
beforeEach(() => jest.useFakeTimers());

test('a pick is answered once, and its answer may ask for the next one', () => {
  const second = jest.fn();
  const first = jest.fn(() => store.dispatch(setCallback(second)));
  store.dispatch(setCallback(first));

  // Answering the first pick stores the second callback, which the next call then reaches. The
  // third call finds nobody waiting.
  expect([handBack('image'), handBack('edited image'), handBack('too late')]).toEqual([true, true, false]);
  expect(first.mock.calls).toEqual([['image']]);
  expect(second.mock.calls).toEqual([['edited image']]);
});

const opener = ['tabs', 'editor'];

/** The watch, the slot that it shares with the screens, and the steps that a user takes. */
function setUp() {
  let slot: PickCallback | null = null;
  // The arrow function looks up write only when it is called, because write is declared below.
  const watch = createPickWatch({ show: callback => write(callback) });
  const write = (callback: PickCallback | null) => {
    // Changes by the test and by the watch itself both pass through here, so the watch hears of
    // its own writes too.
    slot = callback;
    watch.callbackIs(callback);
  };
  const go = (...screens: string[]) => watch.screensAre([...opener, ...screens]);
  const wait = (time = 1000) => jest.advanceTimersByTime(time);
  // The watch has to know the opener's screens before the first callback is written.
  go();
  return { watch, write, go, wait, slot: () => slot };
}

// Each row lists the screens above the opener, step by step, and whether the callback is gone a
// second later. No time passes between the steps, so reopening a picker comes before the delay is
// over.
test.each<[string, string[][], boolean]>([
  ['goes back without a pick', [['gallery'], []], true],
  ['goes from one picker to another and back', [['gallery'], ['edit-image'], []], true],
  ['looks into a gallery and is still choosing', [['gallery', 'detail'], ['gallery']], false],
  ['closes the picker and opens it again at once', [['gallery'], [], ['gallery2']], false],
  ['has not reached the picker yet', [[]], false],
])('whoever %s', (_who, steps, isForgotten) => {
  const { write, go, wait, slot } = setUp();
  const callback = jest.fn();
  write(callback);
  for (const screens of steps) go(...screens);
  wait();
  expect(slot()).toBe(isForgotten ? null : callback);
});

test('leaving for another tab closes everything and forgets the pick', () => {
  const { watch, write, go, wait, slot } = setUp();
  write(jest.fn());
  go('gallery');
  // The editor is gone from the list as well, so the screen that asked can no longer use an
  // answer.
  watch.screensAre(['tabs']);
  wait();
  expect(slot()).toBeNull();
});

test('a picker that goes back first may still hand back', () => {
  const { write, go, wait, slot } = setUp();
  const callback = jest.fn();
  write(callback);
  go('gallery');
  go();
  // 50 milliseconds are within the delay: a picker may close first and call back just afterwards.
  wait(50);
  expect(slot()).toBe(callback);
});

test.each([
  ['answered', true],
  ['abandoned', false],
])('a picker goes on serving its own opener after a pick of its own was %s', (_how, isAnswered) => {
  const { write, go, wait, slot } = setUp();
  const wantsPortrait = jest.fn();
  const wantsReference = jest.fn();
  write(wantsPortrait);
  go('generate-image');
  // This takes the place of the first callback in the slot while the screen that serves the first
  // one is still open.
  write(wantsReference);
  go('generate-image', 'gallery');
  wait();
  expect(slot()).toBe(wantsReference);
  // In the abandoned case nothing clears the slot here, so the watch has to notice by the closed
  // gallery.
  if (isAnswered) write(null);
  go('generate-image');
  wait();
  expect(slot()).toBe(wantsPortrait);
  write(null);
  go();
  wait();
  expect(slot()).toBeNull();
});
