/*
 * Walks one shared store through the whole life of the push prompt: an anonymous user, a visit
 * that is too short, a blocked permission, the open prompt and the answer. The stages build on
 * each other, so their order matters. Navigation is simulated by changing the mocked path and
 * rendering again, and fake timers stand in for the delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { usePathname } from 'expo-router';
import { Provider } from 'react-redux';
import { PortalHost } from '@/components/layout/Portal';
import { TERMS_VERSION } from '@/constants/account';
import { setCurrentUser } from '@/redux/authSlice';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { push } from '@/services/pushRegistration';
import type { UserProfile } from '@/types/user';
import { PushPermissionModal } from './PushPermissionModal';

jest.mock('expo-router', () => ({ router: { push: jest.fn() }, usePathname: jest.fn() }));
jest.mock('@/services/pushRegistration', () => ({
  push: { getState: jest.fn(), register: jest.fn(async () => 'granted') },
}));

const ada = { _id: 'a', uid: 'a', username: 'ada', termsAcceptance: { version: TERMS_VERSION } } as UserProfile;
/**
 * The async variant also lets promises settle between timers, which the awaited push.getState()
 * needs before the store can be checked.
 */
const later = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isOpen = () => store.getState().app.pushPromptVisible;

test('asks for push permission once, on the profile tab, if it can still be requested', async () => {
  jest.useFakeTimers();
  jest.mocked(push.getState).mockResolvedValue('askable');
  store.dispatch(setAgreedTerms(true));
  store.dispatch(setCurrentUser({ ...ada, isAnonymous: true }));
  // Builds new elements on each call; handing React the same element again could skip the render
  // that reads the new path.
  const page = () => (
    <Provider store={store}>
      <PushPermissionModal />
      <PortalHost />
    </Provider>
  );
  const goTo = (path: string) => {
    jest.mocked(usePathname).mockReturnValue(path);
    rerender(page());
  };
  const { rerender } = render(page());
  goTo('/profile');
  await later(2000);
  expect(isOpen()).toBe(false);

  act(() => void store.dispatch(setCurrentUser(ada)));
  // 1000 ms is less than the component's delay of 1200 ms, so leaving now must cancel the timer
  // before the permission is read.
  await later(1000);
  goTo('/chats');
  await later(2000);
  expect(push.getState).not.toHaveBeenCalled();

  // Applies to one call only; the next visit gets 'askable' again from the default set above.
  jest.mocked(push.getState).mockResolvedValueOnce('blocked');
  goTo('/profile');
  await later(2000);
  expect(isOpen()).toBe(false);

  goTo('/chats');
  goTo('/profile');
  await later(2000);
  expect(isOpen()).toBe(true);
  goTo('/chats');
  expect(isOpen()).toBe(true);
  fireEvent.press(screen.getByText('Turn on notifications'));
  await later(0);
  expect(push.register).toHaveBeenCalledWith(ada, { prompt: true });
  expect(isOpen()).toBe(false);

  goTo('/profile');
  await later(2000);
  expect(isOpen()).toBe(false);
  jest.useRealTimers();
});
