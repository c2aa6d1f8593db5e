/*
 * Checks when a pick is answered, cancelled or left pending. setUp drives createPickerNavigation
 * with a simulated stack in which 'editor' opens the pickers: go replaces what lies above it, and
 * the close mock removes screens from the top, both reporting the new stack through screensAre.
 */
import { createPickerNavigation } from './pickerNavigation';

function setUp() {
  let screens = ['tabs', 'editor'];
  const go = (...above: string[]) => {
    screens = ['tabs', 'editor', ...above];
    picks.screensAre(screens);
  };
  const open = jest.fn();
  const close = jest.fn((count: number) => {
    screens = screens.slice(0, -count);
    picks.screensAre(screens);
  });
  const picks = createPickerNavigation({ open, close });
  // Reports the first stack, so that picks made afterwards have 'editor' as their opener.
  go();
  return { picks, go, open, close, screens: () => screens };
}
/**
 * A settled pick comes first in the race and wins; otherwise the result is 'open'.
 */
const stateOf = (pick: Promise<unknown>) => Promise.race([pick, Promise.resolve('open')]);

test('a pick made several screens deeper closes them all and is returned only once', async () => {
  const { picks, go, close, screens } = setUp();
  const pick = picks.pick('/gallery');
  const answer = picks.serve()!;
  go('gallery');
  go('gallery', 'folder', 'picture');
  answer('a portrait');
  answer('another');
  expect(await pick).toBe('a portrait');
  expect(close.mock.calls).toEqual([[3]]);
  expect(screens()).toEqual(['tabs', 'editor']);
});

// In the last case the stack is reported before the picker has appeared, so the pick isn't served
// yet and must not be cancelled.
test.each<[string, string[][], unknown]>([
  ['closes the picker without choosing', [['gallery'], []], null],
  ['switches to another picker and closes it', [['gallery'], ['edit-image'], []], null],
  ['opens a folder and returns to the gallery', [['gallery', 'folder'], ['gallery']], 'open'],
  ['has not reached the picker yet', [[]], 'open'],
])('state of a pick when the user %s', async (_who, steps, state) => {
  const { picks, go } = setUp();
  const pick = picks.pick('/gallery');
  for (const screens of steps) go(...screens);
  expect(await stateOf(pick)).toBe(state);
});

test('a pick is cancelled when the screen that opened the picker is closed', async () => {
  const { picks, go } = setUp();
  const pick = picks.pick('/gallery');
  const answer = picks.serve()!;
  go('gallery');
  picks.screensAre(['tabs']);
  expect(await pick).toBeNull();
  answer('too late');
  expect(picks.serve()).toBeNull();
});

test('a picker that opens another picker can still return its own result', async () => {
  const { picks, go, screens } = setUp();
  const portrait = picks.pick('/generate-image');
  const usePortrait = picks.serve()!;
  go('generate-image');
  const reference = picks.pick('/gallery');
  const useReference = picks.serve()!;
  go('generate-image', 'gallery');
  // Only 'gallery' lies above this pick's opener. The outer pick stays pending because
  // 'generate-image' still covers 'editor'.
  useReference('a sketch');
  expect([await reference, await stateOf(portrait), screens().at(-1)]).toEqual(['a sketch', 'open', 'generate-image']);
  usePortrait('a portrait');
  expect([await portrait, screens().at(-1)]).toEqual(['a portrait', 'editor']);
});

test('a second picker can be opened while the first one’s screens are still closing', async () => {
  const { picks, go, close } = setUp();
  // The mock no longer updates the stack, as if closing took time. The second pick gets 'editor'
  // as its opener only because the answer has already shortened the list inside
  // createPickerNavigation.
  close.mockImplementation(() => {});
  const chosen = picks.pick('/gallery');
  go('gallery');
  picks.serve()!('a portrait');
  await chosen;
  const edited = picks.pick('/edit-image');
  go();
  go('edit-image');
  picks.serve()!('the same at night');
  expect(await stateOf(edited)).toBe('the same at night');
});

test('a button pressed twice opens one picker', async () => {
  const { picks, go, open } = setUp();
  // Both calls have the same opener and href and the picker isn't open yet, so the second returns
  // the first one's promise.
  const both = [picks.pick('/gallery'), picks.pick('/gallery')];
  expect(open).toHaveBeenCalledTimes(1);
  go('gallery');
  picks.serve()!('a portrait');
  expect(await Promise.all(both)).toEqual(['a portrait', 'a portrait']);
});
