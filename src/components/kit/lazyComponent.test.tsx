import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { Text } from 'react-native';
import { store } from '@/redux/store';
import { lazyComponent } from './lazyComponent';

jest.mock('@/helpers/net/isServerReachable', () => ({ isServerReachable: async () => mockIsThere }));
let mockIsThere = false;

type Shown = ComponentType<{ visible?: boolean; onClose?: () => void }>;
const Page = ({ Part, ...props }: { Part?: Shown; visible?: boolean; onClose?: () => void }) => (
  <Suspense fallback={null}>{Part && <Part {...props} />}</Suspense>
);

it('says once that there is no connection, and shows the part when there is one', async () => {
  jest.useFakeTimers();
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

it('asks no longer for what a newer application has replaced, and offers that one at every press', async () => {
  jest.useFakeTimers();
  mockIsThere = true;
  const load = jest.fn().mockRejectedValue(new Error('404'));
  const Part = lazyComponent(load);
  const onClose = jest.fn();
  render(<Page Part={Part} onClose={onClose} />);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(load).toHaveBeenCalledTimes(2);
  const question = () => store.getState().app.confirmation;
  for (const times of [1, 2]) {
    expect(question()?.message).toContain('newer version');
    await act(async () => question()?.onClose?.(false));
    expect([question(), onClose.mock.calls.length]).toEqual([null, times]);
    for (const visible of [false, true]) screen.rerender(<Page Part={Part} onClose={onClose} visible={visible} />);
  }
});
