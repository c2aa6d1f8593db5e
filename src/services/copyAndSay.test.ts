/*
 * Runs the copy helper against a clipboard that accepts, refuses or throws, and checks what is
 * said each time.
 */
import { setStringAsync } from 'expo-clipboard';
import { say } from './ask';
import { copyAndSay } from './copyAndSay';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
jest.mock('./ask', () => ({ say: jest.fn() }));

test.each([
  ['is there', async () => true, ['Copied!']],
  ['was refused', async () => false, [expect.any(String), 'error']],
  ['has no clipboard to go to', async () => Promise.reject(new Error('no clipboard')), [expect.any(String), 'error']],
])('a text that %s is spoken of as that', async (_, clipboard, said) => {
  (setStringAsync as jest.Mock).mockImplementation(clipboard);
  (say as jest.Mock).mockClear();
  await copyAndSay('six words', 'Copied!');
  // Comparing the whole list of calls also proves that one message is spoken, not two.
  expect((say as jest.Mock).mock.calls).toEqual([said]);
});
