/*
 * Tests the inline video through its accessible labels, with a fake player in place of the native
 * one. Each call of createVideoPlayer stores its fake in player, so a test can send events to the
 * newest one and inspect what was called on it. The last test covers the aspect ratio hook by
 * itself.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createVideoPlayer } from 'expo-video';
import { Text } from 'react-native';
import '@/config/i18n';
import { InlineVideo } from './InlineVideo';
import { useVideoAspectRatio } from './useVideoAspectRatio';
import { resolveVideoDimensions } from './videoDimensions';

// Without known dimensions the component falls back to its default ratio, and no test depends on a
// real lookup.
jest.mock('./videoDimensions', () => ({
  getCachedVideoDimensions: () => null,
  resolveVideoDimensions: jest.fn(async () => null),
}));

function createPlayer() {
  const listeners: Record<string, (event: object) => void> = {};
  return {
    duration: 0,
    currentTime: 0,
    muted: undefined as boolean | undefined,
    play: jest.fn(),
    pause: jest.fn(),
    replace: jest.fn(),
    release: jest.fn(),
    addListener: (name: string, listener: (event: object) => void) => {
      // One listener is kept per event name, so a later registration replaces an earlier one.
      listeners[name] = listener;
      return { remove: jest.fn() };
    },
    // Wrapped in act so that the state changes are rendered before the next expectation. It throws
    // if nothing has subscribed to the event.
    emit: (name: string, event = {}) => act(() => listeners[name]!(event)),
  };
}

let player: ReturnType<typeof createPlayer>;
const src = 'https://media.example/a.mp4';
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

beforeEach(() => {
  // Keeps timers, such as the one that hides the bar, from running during a test.
  jest.useFakeTimers();
  jest.mocked(createVideoPlayer).mockReset();
  jest.mocked(createVideoPlayer).mockImplementation(() => {
    player = createPlayer();
    return player as unknown as ReturnType<typeof createVideoPlayer>;
  });
});
afterEach(() => jest.useRealTimers());

it('creates a player only when tapped, and releases it on unmount', async () => {
  const { unmount } = render(<InlineVideo src={src} />);
  // Lets the promises started by the render settle.
  await act(async () => {});
  expect(createVideoPlayer).not.toHaveBeenCalled();
  press('Play video');
  expect(player.play).toHaveBeenCalledTimes(1);
  expect(player.muted).toBe(false);
  unmount();
  expect([player.pause, player.release].map(call => call.mock.calls.length)).toEqual([1, 1]);
});

it('replaces the still picture with the video when the user starts it', async () => {
  render(<InlineVideo src={src} still={<Text>A painting</Text>} />);
  await act(async () => {});
  expect(screen.getByText('A painting')).toBeTruthy();
  press('Play video');
  expect(screen.queryByText('A painting')).toBeNull();
  press('Pause video');
  // The still belongs to the idle state, so pausing must not bring it back.
  expect(screen.queryByText('A painting')).toBeNull();
});

it('pauses, seeks, mutes and replays the video', async () => {
  render(<InlineVideo src={src} autoPlay />);
  await act(async () => {});
  press('Pause video');
  expect(player.pause).toHaveBeenCalled();
  press('Mute');
  expect(player.muted).toBe(true);

  const seek = () =>
    fireEvent(screen.getByLabelText('Seek video'), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
  seek();
  // The duration is still 0, so a fraction of it leads nowhere and the position stays put.
  expect(player.currentTime).toBe(0);
  player.duration = 100;
  player.emit('timeUpdate', { currentTime: 50 });
  seek();
  // The event at 50 of 100 seconds sets the progress to 0.5, and one increment adds a twentieth:
  // 0.55 of 100 is 55.
  expect(player.currentTime).toBeCloseTo(55);

  press('Play video');
  player.emit('playToEnd');
  press('Replay video');
  expect(player.currentTime).toBe(0);
  // The mute setting outlives the end of the video and its replay.
  expect(player.muted).toBe(true);
  expect(screen.getByLabelText('Pause video')).toBeTruthy();
});

it('lets the user retry a failed video, and clears the failure for the next video', async () => {
  const { rerender } = render(<InlineVideo src={src} autoPlay />);
  await act(async () => {});
  player.emit('statusChange', { status: 'error' });
  press('Play video');
  // The failed player is not reused: the second press creates another.
  expect(createVideoPlayer).toHaveBeenCalledTimes(2);

  // React logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(createVideoPlayer).mockImplementationOnce(() => {
    throw new Error('No decoder left');
  });
  // The new src remounts the boundary, and autoPlay creates the player without a press, where the
  // boundary can catch the error. The frame then renders nothing, hence no button.
  rerender(<InlineVideo src={`${src}?2`} autoPlay />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<InlineVideo src={`${src}?3`} />);
  expect(screen.getByLabelText('Play video')).toBeTruthy();
});

it('uses the aspect ratio from the server until the video has been measured', async () => {
  jest.mocked(resolveVideoDimensions).mockResolvedValueOnce({ width: 100, height: 200 });
  const { result } = renderHook(() => useVideoAspectRatio(src));
  expect(result.current).toMatchObject({ ratio: 16 / 9, isKnown: false });
  await act(async () => {});
  // 100 / 200 gives 0.5, and the measured 300 / 100 below replaces it with 3.
  expect(result.current).toMatchObject({ ratio: 0.5, isKnown: true });
  act(() => result.current.onMeasured(300, 100));
  expect(result.current.ratio).toBe(3);
});
