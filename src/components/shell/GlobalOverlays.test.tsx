/*
 * Tests the lazy loading of overlays against the real store with fake timers, and the way portal
 * content follows the component that renders it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Portal, PortalHost } from '@/components/layout/Portal';
import { setToast } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { GlobalOverlays } from './GlobalOverlays';

// The loader fails twice and then succeeds. The first toast uses up one failure, and the second
// uses up the other and then gets the component on the automatic retry: three loads, two failure
// calls.
test('loads an overlay when it is first needed, retries after a failure, and keeps it mounted', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => <Text>Toast</Text>);
  const onFailure = jest.fn();
  const ask = (message: string | null) => act(async () => store.dispatch(setToast(message ? { message } : null)));
  render(
    <Provider store={store}>
      <GlobalOverlays layers={[{ layer: 'message', when: ({ app }) => app.toast !== null, load, onFailure }]} />
    </Provider>,
  );
  expect(load).not.toHaveBeenCalled();
  await ask('first');
  expect(screen.queryByText('Toast')).toBeNull();
  await ask(null);
  // The toast was cleared before this minute passes, so no retry may happen: the count must stay
  // at one.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(load).toHaveBeenCalledTimes(1);
  await ask('second');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // Clearing the flag must not unmount a layer that has loaded; hiding is left to the layer's own
  // component.
  await ask(null);
  expect(screen.getByText('Toast')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(3);
  expect(onFailure).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a portal shows the current content of its parent, and nothing after the parent unmounts', () => {
  const page = (text: string | null) => (
    <>
      {text && (
        <Portal layer="sheet">
          <Text>{text}</Text>
        </Portal>
      )}
      <PortalHost />
    </>
  );
  const { rerender } = render(page('one'));
  rerender(page('two'));
  expect(screen.getByText('two')).toBeTruthy();
  expect(screen.queryByText('one')).toBeNull();
  // Without text the Portal itself unmounts while its host stays, so the host must drop the
  // content.
  rerender(page(null));
  expect(screen.queryByText('two')).toBeNull();
});
