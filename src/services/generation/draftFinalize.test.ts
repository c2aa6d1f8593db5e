/*
 * Checks the draft deadline calculation and the finalize flow without a server or real dialogs.
 * The clock is frozen at one instant, and each flow test queues the quote it needs before it calls
 * the flow, so the order of queued answers has to match the order of requests. The results are
 * read from the arguments that reached the mocked dialogs and API.
 */
import { api } from '@/helpers/net/api';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { getDraftWindow, runDraftFinalizeFlow } from './draftFinalize';

jest.mock('@/helpers/net/api', () => ({ api: { get: jest.fn(), post: jest.fn() } }));
jest.mock('@/services/dialogs', () => ({
  askConfirmation: jest.fn(async () => true),
  showMessage: jest.fn(),
  openModal: jest.fn(),
}));

const now = Date.parse('2026-05-04T12:00:00Z');
const after = (milliseconds: number) => new Date(now + milliseconds).toISOString();
beforeEach(() => {
  jest.useFakeTimers({ now });
  // Only recorded calls are cleared; the default implementations stay, so askConfirmation still
  // agrees unless a test overrides it.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// One millisecond left still counts as a day, because days are rounded up; at exactly zero the
// window is closed.
test.each([
  ['the deadline is one millisecond away', { draftExpiresAt: after(1) }, true, 1],
  ['the deadline has just passed', { draftExpiresAt: after(0) }, false, 0],
  ['there is no deadline', {}, true, null],
  ['the deadline isn’t a valid date', { draftExpiresAt: 'soon' }, true, null],
  ['the draft was already finalized', { draftExpiresAt: after(1), _finalMediaId: 'f' }, false, 1],
])('time left to finalize a draft: %s', (_, media, draftFinalizable, draftDaysLeft) => {
  expect(getDraftWindow({ isDraft: true, ...media })).toMatchObject({ draftFinalizable, draftDaysLeft });
});

const quoted = (quote: object) => jest.mocked(api.get).mockResolvedValueOnce({ data: { quote } } as never);

it('renders a draft only after the user has confirmed the price', async () => {
  quoted({ canFinalize: true, estimatedCost: 1.234 });
  jest.mocked(api.post).mockResolvedValueOnce({ data: { mediaId: 'final' } } as never);
  const onSubmitted = jest.fn();
  expect(await runDraftFinalizeFlow({ mediaId: 'd', onSubmitted })).toEqual({ mediaId: 'final' });
  // 1.234 × 100 is 123.4, which is rounded up to 124.
  expect(jest.mocked(askConfirmation).mock.calls[0]![0].message).toContain(' 124 ');
  expect(onSubmitted).toHaveBeenCalledWith({ mediaId: 'final' }, expect.anything());

  quoted({ canFinalize: true, estimatedCost: 1.1 });
  jest.mocked(askConfirmation).mockResolvedValueOnce(false);
  expect(await runDraftFinalizeFlow({ mediaId: 'd' })).toBe(false);
  expect(jest.mocked(askConfirmation).mock.calls[1]![0].message).toContain(' 110 ');
  // The single call comes from the first flow, which proves that declining sends nothing.
  expect(api.post).toHaveBeenCalledTimes(1);
});

it('shows the reason if a draft can’t be rendered', async () => {
  quoted({ canFinalize: false, blocked: 'draftExpired' });
  expect(await runDraftFinalizeFlow({ mediaId: 'd' })).toBe(false);
  // An inherited property name must not pass as a known reason, so the general text is expected.
  quoted({ canFinalize: false, blocked: 'constructor' });
  await runDraftFinalizeFlow({ mediaId: 'd' });
  jest.mocked(api.get).mockRejectedValueOnce(new Error('No line'));
  await runDraftFinalizeFlow({ mediaId: 'd' });
  expect(jest.mocked(showMessage).mock.calls.map(([text]) => text)).toEqual([
    'This draft has expired and can no longer be rendered at 1080p.',
    'This draft cannot be rendered at 1080p right now.',
    'No line',
  ]);
});
