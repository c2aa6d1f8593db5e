/*
 * Tests the global layers together: actions go to the real store, and the assertions read the
 * screen, the callbacks or the store. Fake timers stand still until a test advances them, so the
 * exact end of a duration can be checked. The tests share one store, so a request that is left in
 * it is drawn again in the next test; that is why some tests end by clearing theirs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/config/i18n';
import {
  hideBindAccountModal,
  setConfirmation,
  setLoading,
  setSelection,
  setToast,
  showBindAccountModal,
  showSnackbar,
} from '@/redux/appSlice';
import { store } from '@/redux/store';
import { ConfirmationModal } from './ConfirmationModal';
import { GlobalSnackbar } from './GlobalSnackbar';
import { LoadingModal } from './LoadingModal';
import { SelectionModal } from './SelectionModal';
import { ToastModal } from './ToastModal';

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <SelectionModal />
      <ConfirmationModal />
      <LoadingModal />
      <ToastModal />
      <GlobalSnackbar />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

/**
 * `act` flushes the renders and effects that the action causes, so that the next line sees the new
 * screen.
 */
const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => store.dispatch(action));
/**
 * Updates made by a timer may be rendered only when this wait ends, so a timer that such a render
 * starts may count from there.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
const button = (name: string) => screen.getByRole('button', { name });

/**
 * Puts a question in the store and returns a mock that receives the answer. `more` can replace the
 * texts but not `onClose`, which is set after it.
 */
function ask(more: object = {}) {
  const answer = jest.fn();
  dispatch(
    setConfirmation({
      message: 'Sure?',
      confirmText: '',
      ...more,
      // Plays the part of the code that asked: it closes the question, then records the answer.
      onClose: (...said) => {
        store.dispatch(setConfirmation(null));
        answer(...said);
      },
    }),
  );
  return answer;
}

it.each([
  ['Confirm', true],
  ['Cancel', false],
])('closes the confirmation and returns the answer when the user presses %s', (name, said) => {
  const answer = ask();
  fireEvent.press(button(name));
  // Comparing the whole list of calls also rules out a second answer.
  expect(answer.mock.calls).toEqual([[said]]);
  expect(screen.queryByText('Sure?')).toBeNull();
});

it('keeps the confirmation open when its link is pressed, and omits a link without an action', () => {
  const onInfoPress = jest.fn();
  ask({ infoText: 'Why?', onInfoPress });
  fireEvent.press(screen.getByRole('link', { name: 'Why?' }));
  expect(onInfoPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Sure?')).toBeTruthy();
  ask({ infoText: 'Why?' });
  expect(screen.queryByRole('link')).toBeNull();
});

it('returns the key of the selected option', () => {
  const onClose = jest.fn();
  const options = ['Wide', 'Tall'].map(title => ({ key: title.toLowerCase(), title }));
  dispatch(setSelection({ options, selectedKey: 'wide', onClose }));
  expect(screen.getByText('Please Select')).toBeTruthy();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Wide');
  fireEvent.press(screen.getByText('Tall'));
  expect(onClose.mock.calls).toEqual([['tall']]);
  dispatch(setSelection(null));
});

it('shows every snackbar for its full duration, even after one with the same text', async () => {
  dispatch(showSnackbar({ message: 'Saved' }));
  await wait(4000);
  dispatch(showSnackbar({ message: 'Saved' }));
  // The first message's timer would have fired 1000 ms into this wait. The second message ends at
  // 4000 + 5000 = 9000 ms, so it is visible at 8999, hidden at 9000, and drawn for another 250
  // while it slides out.
  await wait(4999);
  expect(store.getState().app.snackbar.visible).toBe(true);
  await wait(1);
  expect(store.getState().app.snackbar.visible).toBe(false);
  expect(screen.getByText('Saved')).toBeTruthy();
  await wait(250);
  expect(screen.queryByText('Saved')).toBeNull();
});

it('keeps a snackbar without a duration until dismissed, and shows one added while it closes', async () => {
  dispatch(showSnackbar({ message: 'Offline', severity: 'error', duration: 0 }));
  await wait(60_000);
  fireEvent.press(button('Dismiss notification'));
  await wait(100);
  // This arrives 100 ms into the slide of 250, so the old removal timer must be cancelled for the
  // new message to stay.
  dispatch(showSnackbar({ message: 'Online', duration: 3000 }));
  await wait(1000);
  expect(screen.getByText('Online')).toBeTruthy();
  await wait(3000);
});

it('shows every toast for its full duration, even one added while another fades', async () => {
  dispatch(setToast({ message: 'Copied' }));
  await wait(2200);
  dispatch(setToast({ message: 'Deleted' }));
  // The first toast was fading when the second arrived, and its timer must not clear the second.
  // This wait stops 1 ms before the second fade, the next one crosses its start, and the last one
  // covers its full length.
  await wait(1999);
  await wait(300);
  expect(screen.getByText('Deleted')).toBeTruthy();
  await wait(300);
  expect(store.getState().app.toast).toBeNull();
});

it('shows the loading message, and keeps its animation when the message changes', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.05);
  dispatch(setLoading(true));
  expect(screen.getByText('Oiia oiia...')).toBeTruthy();
  // A loader that was mounted again would draw from this new value, so the old text further down
  // shows that the same one stayed.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  dispatch(setLoading({ message: 'Drawing' }));
  expect(screen.getByText('Drawing')).toBeTruthy();
  dispatch(setLoading({ message: '' }));
  expect(screen.getByText('Oiia oiia...')).toBeTruthy();
  dispatch(setLoading(false));
  expect(screen.queryByText('Oiia oiia...')).toBeNull();
});

it('hides the loading screen while a guest is asked to create an account', () => {
  const isCovered = () => screen.queryByText('Drawing') !== null;
  dispatch(setLoading({ message: 'Drawing' }));
  expect(isCovered()).toBe(true);
  dispatch(showBindAccountModal());
  expect(isCovered()).toBe(false);
  dispatch(hideBindAccountModal());
  expect(isCovered()).toBe(true);
  dispatch(setLoading(false));
});
