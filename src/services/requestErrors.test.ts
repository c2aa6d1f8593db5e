/*
 * Checks which dialog, snackbar message or sign-up prompt appears in the real Redux store when
 * showRequestError gets errors of different shapes. Each test first sets the current user, because
 * guests are asked to sign up where other users see a dialog about their balance. The tests share
 * one store, so its modal, snackbar and sign-up prompt are cleared before each of them.
 */
import { setModal, showSnackbar } from '@/redux/appSlice';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { showRequestError } from './requestErrors';

const app = () => store.getState().app;
const person = { _id: 'ada' } as UserProfile;
const guest = { ...person, isAnonymous: true } as UserProfile;

beforeEach(() => {
  for (const action of [setModal(null), showSnackbar({ message: '' }), { type: 'app/hideBindAccountModal' }]) {
    store.dispatch(action);
  }
  // Errors without any message, such as `{ status: 500 }` below, are also logged, which would
  // clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * `estimated` is not one of the known flags; it shows that the balance dialog also receives the
 * other data of the error.
 */
const poor = { insufficientBalance: true, estimated: 3 };

test.each<[string, unknown, object]>([
  ['a request', { message: 'Too little.', data: poor }, { name: 'balance-info', data: { estimated: 3 } }],
  [
    'a stream event',
    { error: true, message: 'Too little.', ...poor },
    { name: 'balance-info', data: { estimated: 3 } },
  ],
  [
    'a stream that the server refused to open',
    { type: 'error', status: 402, message: JSON.stringify({ data: poor }) },
    { name: 'balance-info' },
  ],
  [
    'a language model',
    { message: 'It is ill.', data: { llmError: true } },
    { name: 'llm-error', errorMessage: 'It is ill.' },
  ],
  ['an exceeded context limit', { data: { contextLimitExceeded: true } }, { name: 'context-full-error' }],
])('an error from %s in a chat opens the matching dialog', (_what, reason, modal) => {
  store.dispatch(setCurrentUser(person));
  showRequestError(reason, { chatId: 'chat' });
  expect(app().modal).toMatchObject({ ...modal, _chatId: 'chat' });
});

test('an error outside a chat shows its message, or the fallback text if it has none', () => {
  store.dispatch(setCurrentUser(person));
  // The same error opens the 'llm-error' dialog above; without a `chatId`, only its message is
  // shown.
  showRequestError({ message: 'It is ill.', data: { llmError: true } });
  expect([app().modal, app().snackbar.message]).toEqual([null, 'It is ill.']);
  showRequestError({ status: 500 }, { otherwise: 'No picture came.' });
  expect(app().snackbar).toMatchObject({ message: 'No picture came.', severity: 'error' });
});

test.each([poor, { signUpRequired: true }])(
  'a guest is asked to sign up, by the page itself if it can, after the error %j',
  data => {
    store.dispatch(setCurrentUser(guest));
    const askToSignUp = jest.fn();
    showRequestError({ data }, { askToSignUp });
    expect([askToSignUp.mock.calls.length, app().bindAccountModalVisible]).toEqual([1, false]);
    showRequestError({ data });
    expect([app().modal, app().bindAccountModalVisible]).toEqual([null, true]);
  },
);
