/*
 * Copies a text with a clipboard that accepts, refuses or throws, and checks the message shown; a
 * thrown error must end like a refusal, not reach the caller.
 */
import { setStringAsync } from 'expo-clipboard';
import { copyTextAndShowResult } from './copyTextAndShowResult';
import { showMessage } from './dialogs';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
jest.mock('./dialogs', () => ({ showMessage: jest.fn() }));

test.each([
  ['reaches the clipboard', async () => true, ['Copied!']],
  ['the clipboard rejects', async () => false, [expect.any(String), 'error']],
  ['causes a clipboard error', async () => Promise.reject(new Error('no clipboard')), [expect.any(String), 'error']],
])('a message reports the result of copying a text that %s', async (_, clipboard, said) => {
  (setStringAsync as jest.Mock).mockImplementation(clipboard);
  // The mock is shared by all rows, so calls left from an earlier row would fail this one.
  (showMessage as jest.Mock).mockClear();
  await copyTextAndShowResult('six words', 'Copied!');
  expect((showMessage as jest.Mock).mock.calls).toEqual([said]);
});
