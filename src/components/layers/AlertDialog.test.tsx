/*
 * Tests which callbacks the dialog runs, and in which order, when a button or the back button of
 * the device is pressed. Each callback writes a word to one list, so a single comparison covers
 * both the calls and their order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import '@/config/i18n';
import { AlertDialog } from './AlertDialog';
import type { AlertButton, AlertOptions } from './showPlatformAlert';

// The dialog is animated, so the tests control the clock instead of waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Replaces the action of each button with one that records its text, so buttons passed in here
 * need a text.
 */
function show(buttons: AlertButton[] | undefined, options?: AlertOptions) {
  const said: string[] = [];
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockClear();
  render(
    <AlertDialog
      title="Save changes?"
      buttons={buttons?.map(button => ({ ...button, onPress: () => said.push(button.text!) }))}
      options={{ ...options, onDismiss: () => said.push('dismissed') }}
      onGone={() => said.push('gone')}
    />,
  );
  const goBack = () => {
    act(() => {
      // Calls the first registered back listener directly. A dialog that can't be left may have
      // registered none; the optional access then skips the call and the list stays empty.
      listen.mock.calls[0]?.[1]();
      jest.advanceTimersByTime(200);
    });
  };
  return { said, goBack };
}

const save = { text: 'Save' };
const discard = { text: 'Discard', style: 'destructive' } as const;
const cancel = { text: 'Cancel', style: 'cancel' } as const;

it('closes before it runs the action of the pressed button', () => {
  const { said } = show([save, discard]);
  fireEvent.press(screen.getByRole('button', { name: 'Discard' }));
  // The dialog must be gone first, because the action may open another one.
  expect(said).toEqual(['gone', 'Discard']);
});

// Each row holds the test name, the buttons, the options and the expected calls. The third has two
// buttons and no way to cancel, so the back button must do nothing.
it.each([
  ['runs the action of the cancel button', [save, discard, cancel], undefined, ['gone', 'Cancel']],
  ['runs the action of the only button', [save], undefined, ['gone', 'Save']],
  ['does nothing if the user must choose a button', [save, discard], undefined, []],
  ['dismisses a cancelable dialog', [save, discard], { cancelable: true }, ['gone', 'dismissed']],
  ['closes a message without buttons', undefined, undefined, ['gone']],
])('handles the back button: %s', (_, buttons, options, expected) => {
  const { said, goBack } = show(buttons, options);
  goBack();
  expect(said).toEqual(expected);
});
