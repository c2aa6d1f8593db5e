/*
 * Tests how `lazyComponent` deals with failing loads, using fake timers and a mocked answer to
 * whether the server is reachable. An unreachable server must lead to an error message and further
 * attempts, a reachable one to an offer to reload. Both tests read the messages from the real
 * store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { Text } from 'react-native';
import { store } from '@/redux/store';
import { lazyComponent } from './lazyComponent';

// Jest lifts this call above the imports, and allows the outer variable because its name begins
// with `mock`. It is read at each call, so a test can change the answer.
jest.mock('@/helpers/net/isServerReachable', () => ({ isServerReachable: async () => mockIsThere }));
let mockIsThere = false;

type Shown = ComponentType<{ visible?: boolean; onClose?: () => void }>;
const Page = ({ Part, ...props }: { Part?: Shown; visible?: boolean; onClose?: () => void }) => (
  <Suspense fallback={null}>{Part && <Part {...props} />}</Suspense>
);

it('shows an error while offline, and renders the component once it has loaded', async () => {
  jest.useFakeTimers();
  // The first two loads fail and the third succeeds, so the component appears only if loading is
  // repeated.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(() => <Text>Here I am</Text>);
  const Part = lazyComponent(load);
  render(<Page />);
  screen.rerender(<Page Part={Part} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(store.getState().app.snackbar).toMatchObject({ severity: 'error' });
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(screen.getByText('Here I am')).toBeVisible();
});

it('stops retrying a component that an update removed, and offers the new version each time', async () => {
  jest.useFakeTimers();
  mockIsThere = true;
  const load = jest.fn().mockRejectedValue(new Error('404'));
  const Part = lazyComponent(load);
  const onClose = jest.fn();
  render(<Page Part={Part} onClose={onClose} />);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // A whole minute passes, but loading must end after the second attempt.
  expect(load).toHaveBeenCalledTimes(2);
  const question = () => store.getState().app.confirmation;
  for (const times of [1, 2]) {
    expect(question()?.message).toContain('newer version');
    await act(async () => question()?.onClose?.(false));
    expect([question(), onClose.mock.calls.length]).toEqual([null, times]);
    // Hiding and showing the component runs the effect of its replacement again, which asks anew.
    // The second pass therefore expects a new question and a second `onClose` call.
    for (const visible of [false, true]) screen.rerender(<Page Part={Part} onClose={onClose} visible={visible} />);
  }
});
