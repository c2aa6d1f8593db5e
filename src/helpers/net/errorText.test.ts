/*
 * Checks which errors may show their own message to the user and which get the fallback.
 */
import { UserFacingError, userErrorMessage } from './errorText';

// `UserFacingError` is a JavaScript error too, but its `code` lets its message through.
it.each([
  ['the server’s message', { message: 'Not now.' }, 'Not now.'],
  ['the application’s own message', new UserFacingError('Too long.'), 'Too long.'],
  ['the fallback for an error without a message', { status: 500 }, 'It was not saved.'],
  ['the fallback instead of the message of a JavaScript error', new TypeError('x is undefined'), 'It was not saved.'],
])('shows the user an error message: %s', (_, error, text) =>
  expect(userErrorMessage(error, 'It was not saved.')).toBe(text),
);
