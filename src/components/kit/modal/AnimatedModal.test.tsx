/*
 * Tests when `AnimatedModal` reports that it was closed: once, after the fade, and not after
 * unmounting. Fake timers let the tests stop just before and after the 200 ms.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import '@/config/i18n';
import { AnimatedModal } from './AnimatedModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('calls onClose once after the fade, even if it is dismissed repeatedly', () => {
  const onClose = jest.fn();
  render(<AnimatedModal modal={{ onClose, header: { title: 'Gifts' } }} />);
  const close = screen.getByRole('button');
  fireEvent.press(close);
  fireEvent.press(close);
  act(() => jest.advanceTimersByTime(199));
  expect(onClose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  // One inner array means one call, and its emptiness means that no arguments were passed.
  expect(onClose.mock.calls).toEqual([[]]);
});

it('does not call onClose after it was unmounted', () => {
  const onClose = jest.fn();
  const { unmount } = render(<AnimatedModal modal={{ onClose, header: { title: 'Gifts' } }} />);
  fireEvent.press(screen.getByRole('button'));
  unmount();
  act(() => jest.advanceTimersByTime(1000));
  expect(onClose).not.toHaveBeenCalled();
});

it('handles the back button only while it is open', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { rerender } = render(
    <AnimatedModal>
      <Text>Loading</Text>
    </AnimatedModal>,
  );
  // Without `modal` there is nothing to close, so no listener may be registered.
  expect(listen).not.toHaveBeenCalled();
  const onClose = jest.fn();
  rerender(<AnimatedModal disableBackdropDismiss modal={{ onClose }} />);
  act(() => {
    // Calls the registered listener as the system would; true tells React Native that the press
    // was handled. `disableBackdropDismiss` doesn't affect this way of closing.
    expect(listen.mock.calls[0]![1]()).toBe(true);
    jest.advanceTimersByTime(200);
  });
  expect(onClose).toHaveBeenCalledTimes(1);
});
