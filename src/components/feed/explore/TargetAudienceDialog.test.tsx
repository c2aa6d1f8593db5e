/*
 * Walks the dialog through its life with the real store: hidden until the terms are agreed, then
 * shown, closed, and still hidden when the screen loses and regains focus. Focus is mocked, so a
 * rerender stands for leaving and returning.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { Provider } from 'react-redux';
import '@/config/i18n';
import { LayoutProvider } from '@/components/layout/LayoutProvider';
import { PortalHost } from '@/components/layout/Portal';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { TargetAudienceDialog } from './TargetAudienceDialog';

jest.mock('expo-router', () => ({ usePathname: () => '/explore', useIsFocused: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Two seconds exceed the dialog's 500 ms delay, so a dialog that is going to open has opened by
 * then.
 */
const wait = () => act(async () => jest.advanceTimersByTimeAsync(2000));

it('doesn’t ask again after the user has closed it and returns from a story', async () => {
  const page = (isHere: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isHere);
    return (
      <Provider store={store}>
        <LayoutProvider>
          <TargetAudienceDialog onChosen={() => {}} />
          <PortalHost />
        </LayoutProvider>
      </Provider>
    );
  };
  const { rerender } = render(page(true));
  await wait();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  act(() => void store.dispatch(setAgreedTerms(true)));
  await wait();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await wait();
  // An empty list, unlike null, records that the question was answered, which keeps the dialog
  // shut below.
  expect(store.getState().setting.targetAudienceFilter).toEqual([]);
  rerender(page(false));
  await wait();
  rerender(page(true));
  await wait();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
