/*
 * Answers the loader's requests by hand and out of order, to check which result may reach the
 * state.
 */
import { createRecordLoader } from './recordLoader';

it('keeps the newest value through late responses, failed reloads and a save during a reload', async () => {
  const record = createRecordLoader<string>();
  const asked: { answer: (value: string) => void; refuse: (error: Error) => void }[] = [];
  const load = () => new Promise<string>((answer, refuse) => void asked.push({ answer, refuse }));
  const settle = () => new Promise(resolve => setTimeout(resolve));

  void record.start(load);
  void record.reload();
  asked[1]!.answer('new');
  asked[0]!.answer('old');
  await settle();
  expect(record.get()).toEqual({ value: 'new', isLoading: false, error: null });

  // A failed reload sets `error` but leaves the earlier value in place.
  void record.reload();
  asked[2]!.refuse(new Error('offline'));
  await settle();
  expect(record.get()).toEqual({ value: 'new', isLoading: false, error: new Error('offline') });

  void record.reload();
  // Saving ends the running request's turn, so its answer can't overwrite 'saved'.
  record.setValue('saved');
  asked[3]!.answer('read before it was saved');
  await settle();
  expect(record.get()).toEqual({ value: 'saved', isLoading: false, error: null });

  // Leaving drops the load function, so this reload sends no fifth request.
  record.leave();
  await record.reload();
  expect(asked).toHaveLength(4);
});
