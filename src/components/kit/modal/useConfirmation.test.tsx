/*
 * Tests `useConfirmation` through a small component that renders its dialog. `asker` carries the
 * component's `confirm` out to the tests, which call it through `ask` and then press buttons or
 * unmount.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import '@/config/i18n';
import { useConfirmation } from './useConfirmation';

type Confirm = ReturnType<typeof useConfirmation>['confirm'];

const asker = {} as { confirm: Confirm };

function Panel() {
  const { confirm, ConfirmDialog } = useConfirmation();
  // Runs after every render, so `asker` holds the current `confirm` once `render` has returned.
  useEffect(() => {
    asker.confirm = confirm;
  });
  return <ConfirmDialog />;
}

function setUp() {
  const { unmount } = render(<Panel />);
  const ask: Confirm = options => {
    let answer!: Promise<boolean>;
    // `act` applies the state change before returning, so the dialog's buttons can be found right
    // after `ask`. Its callback runs synchronously, hence `answer` is already assigned.
    act(() => {
      answer = asker.confirm(options);
    });
    return answer;
  };
  return { ask, unmount };
}

it('returns whether the user confirmed, and can ask again', async () => {
  const { ask } = setUp();
  for (const [name, isConfirmed] of [
    ['Clear', true],
    ['Cancel', false],
  ] as const) {
    const answer = ask({ message: 'Clear all?', confirmText: 'Clear', cancelText: '' });
    fireEvent.press(screen.getByRole('button', { name }));
    expect(await answer).toBe(isConfirmed);
    expect(screen.queryByText('Clear all?')).toBeNull();
  }
});

it('returns false when another question replaces it or the component unmounts', async () => {
  const { ask, unmount } = setUp();
  const first = ask({ message: 'First?' });
  // Asking again settles the first promise before the new question is stored.
  const second = ask();
  expect(await first).toBe(false);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeTruthy();
  unmount();
  expect(await second).toBe(false);
});
