/*
 * Runs one scenario on fake timers, so that the end of each highlight can be checked to the
 * millisecond.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAgentFields } from './useAgentFields';

test('fills editable fields up to their maximum length, and highlights them for 1.8 s', () => {
  jest.useFakeTimers();
  const set = jest.fn();
  const fields = {
    name: { value: '', set, max: 5 },
    story: { value: 'Once', set, preview: true },
    fixed: { value: 1 },
  };
  const { result } = renderHook(() => useAgentFields(fields));
  const fill = (values: object) => {
    let filled: string[] = [];
    act(() => {
      filled = result.current.apply(values as never);
    });
    return filled;
  };

  // `constructor` is no field of its own and `fixed` has no setter, so both are skipped. `max: 5`
  // cuts the name to `Ferna`.
  expect(fill({ name: 'Fernando', constructor: 'x', fixed: 2, story: ' ' })).toEqual(['name', 'story']);
  expect(set.mock.calls).toEqual([['Ferna'], [' ']]);
  // Blank text is set, but opens no preview.
  expect(result.current.previewSignal).toEqual({});
  act(() => jest.advanceTimersByTime(1000));
  fill({ story: 'Twice' });
  expect(result.current.previewSignal).toEqual({ story: 1 });
  act(() => jest.advanceTimersByTime(1000));
  // After 2000 ms the name's highlight is over; the story's was restarted at 1000 ms and lasts
  // until 2800 ms.
  expect(result.current.flash).toEqual({ name: false, story: true });
  act(() => jest.advanceTimersByTime(800));
  expect(result.current.flash.story).toBe(false);
  expect(result.current.values()).toEqual({ name: '', story: 'Once', fixed: 1 });
  jest.useRealTimers();
});
