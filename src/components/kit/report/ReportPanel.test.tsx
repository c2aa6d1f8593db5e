/*
 * Sends a report through the panel with a mocked `api.post` and records the callbacks in one list,
 * so that both the messages and their order are checked.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import { ReportPanel } from './ReportPanel';

// The spread keeps the names from `apiTypes` available to code that imports them through the
// mocked path.
jest.mock('@/helpers/net/api', () => ({
  ...jest.requireActual('@/helpers/net/apiTypes'),
  api: { post: jest.fn(async () => ({})) },
}));

const refused = { message: 'Not now' };

// 'closed' is missing from the last case, because a report that was not sent must keep the panel
// open.
it.each([
  ['report sent and content removed', undefined, undefined, ['done', 'closed']],
  ['report sent, but content not removed', undefined, refused, ['Not now', 'closed']],
  ['report not sent', refused, undefined, ['Not now']],
])('shows a message for the outcome of a report: %s', async (_, sending, removing, told) => {
  // The rejection applies to one call, so the next case starts with a working `post` again.
  if (sending) jest.mocked(api.post).mockRejectedValueOnce(sending);
  const heard: string[] = [];
  const panel = render(
    <ReportPanel
      reportEndpoint="media/a/report"
      successMessage="done"
      onRemove={() => (removing ? Promise.reject(removing) : Promise.resolve())}
      onSuccess={message => heard.push(message)}
      onError={message => heard.push(message)}
      onDone={() => heard.push('closed')}
    />,
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  fireEvent.press(panel.getByText('Spam'));
  await act(async () => fireEvent.press(panel.getByText('Submit Report')));
  expect(heard).toEqual(told);
});
