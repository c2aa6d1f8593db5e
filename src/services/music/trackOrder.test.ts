/*
 * Tests how track orders are saved, using a mocked request that stays open until the test answers
 * or refuses it. Each request records the ids it was sent with, so they can be compared with the
 * order shown.
 */
import { createTrackOrderWriter } from './trackOrder';

const mockPuts: { ids: string[]; answer: () => void; refuse: (error: object) => void }[] = [];
jest.mock('@/helpers/net/api', () => ({
  api: {
    put: (_path: string, { _musicIds: ids }: { _musicIds: string[] }) =>
      new Promise((resolve, refuse) => {
        mockPuts.push({ ids, answer: () => resolve({}), refuse });
      }),
  },
}));
/**
 * Waits in real time, so that the promises between the writer and the mocked request can settle.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 5));

function list(...start: string[]) {
  let shown = start;
  const onRefused = jest.fn();
  const show = (ids: readonly string[]) => {
    shown = [...ids];
  };
  const order = createTrackOrderWriter({ playlistId: 'p', read: () => shown, show, onRefused });
  return { order, onRefused, shown: () => shown.join('') };
}
// Empties the array in place, because the mock keeps adding to this same one.
beforeEach(() => mockPuts.splice(0));

test('track orders are saved one at a time, and only the newest pending one is sent', async () => {
  const { order, shown } = list('a', 'b', 'c');
  void order.put(['b', 'a', 'c']);
  await settle();
  void order.put(['b', 'c', 'a']);
  // Replaces the order "bca" while "bac" is still being saved, so "bca" is never requested.
  void order.put(['c', 'b', 'a']);
  await settle();
  expect([shown(), mockPuts.length]).toEqual(['cba', 1]);
  mockPuts[0]!.answer();
  await settle();
  expect(mockPuts.map(({ ids }) => ids.join(''))).toEqual(['bac', 'cba']);
  mockPuts[1]!.answer();
  await settle();
  expect([shown(), mockPuts.length]).toEqual(['cba', 2]);
});

test('shows the old order again when the server refuses the new one', async () => {
  const { order, onRefused, shown } = list('a', 'b');
  void order.put(['b', 'a']);
  await settle();
  mockPuts[0]!.refuse({ status: 400, message: 'It is published.' });
  await settle();
  expect([shown(), onRefused.mock.calls.length]).toEqual(['ab', 1]);
});
