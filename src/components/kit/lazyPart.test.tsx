/*
 * Tests that `lazyPart` reports a failed load and keeps trying until the component arrives, with
 * fake timers in place of real waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { Text } from 'react-native';
import { store } from '@/redux/store';
import { lazyPart } from './lazyPart';

const Page = ({ Part }: { Part?: ComponentType }) => <Suspense fallback={null}>{Part && <Part />}</Suspense>;

it('says once that there is no connection, and shows the part when there is one', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(() => <Text>Here I am</Text>);
  const Part = lazyPart(load);
  render(<Page />);
  screen.rerender(<Page Part={Part} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(store.getState().app.snackbar).toMatchObject({ severity: 'error' });
  // The clock now stands at 7000 ms. Retries come 3000 ms after each failure, at about 3000 and
  // 6000 ms, and the second one succeeds.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(screen.getByText('Here I am')).toBeVisible();
});
