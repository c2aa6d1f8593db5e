/*
 * Checks that the question about unsaved changes comes back after the user has left and returned.
 * Navigation is mocked, while the question itself goes through the real store.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { store } from '@/redux/store';
import { useConfirmUnsavedLeave } from './useConfirmUnsavedLeave';

const mockDispatch = jest.fn();
jest.mock('expo-router', () => ({
  useNavigation: () => ({ dispatch: mockDispatch }),
  usePathname: () => '/edit',
  useIsFocused: jest.fn(() => true),
}));
jest.mock('expo-router/react-navigation', () => ({ usePreventRemove: jest.fn() }));

/**
 * The latest arguments of `usePreventRemove`: first whether it blocks, then the callback for a
 * blocked action.
 */
const guard = () => jest.mocked(usePreventRemove).mock.lastCall!;
const answer = (isLeft: boolean) => act(async () => store.getState().app.confirmation?.onClose?.(isLeft));
const leaveBy = (type: string) => act(async () => void guard()[1]({ data: { action: { type } } }));

it('asks again after the user has left the page, returned and made more changes', async () => {
  const { rerender } = renderHook(() => useConfirmUnsavedLeave(true));
  await leaveBy('first');
  await answer(false);
  // Staying dispatches nothing and keeps the block on.
  expect([mockDispatch.mock.calls, guard()[0]]).toEqual([[], true]);

  await leaveBy('second');
  await answer(true);
  expect([mockDispatch.mock.calls, guard()[0]]).toEqual([[[{ type: 'second' }]], false]);

  // Losing focus and regaining it plays the user's return to a screen that stayed mounted, which
  // must turn the block on again.
  for (const isHere of [false, true]) {
    jest.mocked(useIsFocused).mockReturnValue(isHere);
    rerender({});
  }
  expect(guard()[0]).toBe(true);
});
