/*
 * Tests the modal from the user's side: `open` renders it hidden, then visible, and the tests try
 * to close it by button, back button or drag and count the calls of `onClose`. Fake timers let
 * `wait` move the animations on by exact milliseconds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import '@/config/i18n';
import { LayoutProvider } from '@/components/layout/LayoutProvider';
import { PortalHost } from '@/components/layout/Portal';
import { ReusableModal } from './ReusableModal';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Runs inside `act`, so that state changes caused by the timers are applied before the next check.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));

/**
 * The parent simulated here never sets `visible` back to false, even after `onClose`.
 */
function open(props: Partial<Parameters<typeof ReusableModal>[0]>) {
  const onClose = jest.fn();
  const sheet = (visible: boolean) => (
    <LayoutProvider>
      <ReusableModal visible={visible} onClose={onClose} title="Gifts" {...props}>
        <Text>Roses</Text>
      </ReusableModal>
      <PortalHost />
    </LayoutProvider>
  );
  const { rerender } = render(sheet(false));
  expect(screen.queryByText('Roses')).toBeNull();
  rerender(sheet(true));
  expect(screen.getByText('Roses')).toBeTruthy();
  return onClose;
}

// The second press comes during the closing animation and must not count. The animation lasts 180
// ms: no call after 179, one call after 1 more.
it('calls onClose once, after the closing animation', async () => {
  const onClose = open({});
  const close = screen.getByRole('button', { name: 'Close' });
  fireEvent.press(close);
  fireEvent.press(close);
  await wait(179);
  expect(onClose).not.toHaveBeenCalled();
  await wait(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('can be closed again if the parent keeps it open', async () => {
  const onClose = open({});
  for (const times of [1, 2]) {
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await wait(1000);
    expect(onClose).toHaveBeenCalledTimes(times);
  }
});

it('handles the back button without closing while dismissal is disabled', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onClose = open({ dismissDisabled: true });
  expect(screen.getByRole('button', { name: 'Close' })).toBeDisabled();
  // Calls the registered listener directly. The result true tells Android that the press was
  // handled, so that its default action does not follow.
  expect(listen.mock.calls[0]![1]()).toBe(true);
  await wait(1000);
  expect(onClose).not.toHaveBeenCalled();
});

it.each([
  ['stays open after a short drag', 60, 0, 0],
  ['closes after a long drag', 200, 0, 1],
  ['closes after a short, fast drag', 60, 900, 1],
])('reacts to a downward drag of its header: %s', async (_, translationY, velocityY, times) => {
  const onClose = open({});
  await wait(1000);
  // The last event repeats distance and speed for the release. In the table, 60 points close the
  // sheet only at a speed of 900.
  const pan = [{ translationY: 0 }, { translationY, velocityY }, { translationY, velocityY }];
  act(() => fireGestureHandler(getByGestureTestId('sheet'), pan));
  await wait(300);
  expect(onClose).toHaveBeenCalledTimes(times);
});
