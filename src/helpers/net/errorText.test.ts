import { UserFacingError, userErrorMessage } from './errorText';

it.each([
  ['what the server says', { message: 'Not now.' }, 'Not now.'],
  ['what we say ourselves', new UserFacingError('Too long.'), 'Too long.'],
  ['words for an answer without any', { status: 500 }, 'It was not saved.'],
  ['words for a fault of our own, which speaks to developers', new TypeError('x is undefined'), 'It was not saved.'],
])('shows the user an error message: %s', (_, error, text) =>
  expect(userErrorMessage(error, 'It was not saved.')).toBe(text),
);
