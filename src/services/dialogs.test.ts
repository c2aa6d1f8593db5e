/*
 * Plays the part of the dialog component: each test asks through a helper, then calls the
 * `onClose` that the helper has put into the real store. It checks the promise and, for
 * confirmations, what is left in the state.
 */
import { store } from '@/redux/store';
import { askConfirmation, askSelection } from './dialogs';

const app = () => store.getState().app;

it('returns the answer given in a dialog, and clears the confirmation', async () => {
  for (const [said, answer] of [
    [true, true],
    [false, false],
    [undefined, false],
  ]) {
    const asked = askConfirmation({ message: 'Sure?' });
    app().confirmation?.onClose?.(said);
    expect([await asked, app().confirmation]).toEqual([answer, null]);
  }
  const picked = askSelection({ options: [{ key: 'wide', title: 'Wide' }] });
  app().selection?.onClose?.('wide');
  expect(await picked).toBe('wide');
});

it('returns false for a confirmation that is replaced by another', async () => {
  const first = askConfirmation({ message: 'First?' });
  // Dispatching the second request already settles the first, without any `onClose` call.
  const second = askConfirmation({ message: 'Second?' });
  expect(await first).toBe(false);
  app().confirmation?.onClose?.(true);
  expect(await second).toBe(true);
});
