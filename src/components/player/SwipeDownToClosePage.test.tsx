/*
 * Renders the page with a scroll view inside it, both driven by one slide, and checks when a
 * downward swipe closes it. The pan gesture is found by its test id and fed made-up events, and
 * fake timers then let the closing run its course. The second test reads the gesture's enabled
 * flag instead of swiping.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { LayoutProvider } from '@/components/layout/LayoutProvider';
import { SwipeDownScrollView, SwipeDownToClosePage } from './SwipeDownToClosePage';
import { useSlideDownToClose } from './useSlideDownToClose';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));

const onAway = jest.fn();
function Page({ isCovered = false }) {
  const slide = useSlideDownToClose({ closeMs: 200, onAway });
  return (
    <SwipeDownToClosePage slide={slide} isCovered={isCovered}>
      <SwipeDownScrollView slide={slide}>
        <Text>La la la</Text>
      </SwipeDownScrollView>
    </SwipeDownToClosePage>
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  // The mock is shared by all cases, so calls left over from one case would spoil the count in the
  // next.
  onAway.mockClear();
});

test.each([
  ['stays open after a slow swipe of 100 px', 100, 100, 0],
  ['closes after a slow swipe of 150 px', 150, 100, 1],
  ['closes after a short, fast swipe', 40, 1000, 1],
])('reacts to a downward swipe: %s', (_, translationY, velocityY, times) => {
  render(<Page />, { wrapper: LayoutProvider });
  // Velocities are in pixels per second here. The page divides them by 1000, so 1000 reaches the
  // slide as 1 and 100 as 0.1.
  const pull = [{ translationY: 0 }, { translationY, velocityY }, { translationY, velocityY }];
  act(() => fireGestureHandler(getByGestureTestId('swipeDown'), pull));
  act(() => jest.advanceTimersByTime(1000));
  expect(onAway).toHaveBeenCalledTimes(times);
});

test('enables the swipe to close only at the top of a page that nothing covers', async () => {
  const { rerender } = render(<Page />, { wrapper: LayoutProvider });
  const scrollTo = (y: number) =>
    act(async () => {
      fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y } } });
    });
  const mayPull = () => (getByGestureTestId('swipeDown') as PanGesture).config.enabled;
  await scrollTo(50);
  expect(mayPull()).toBe(false);
  await scrollTo(0);
  expect(mayPull()).toBe(true);
  // The page is back at its top by now, so isCovered alone must turn the gesture off.
  await act(async () => rerender(<Page isCovered />));
  expect(mayPull()).toBe(false);
});
