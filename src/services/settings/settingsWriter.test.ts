/*
 * Tests the settings writer with a host kept in memory and with fake timers. `setUp` records each
 * request in `sent`, where the test answers or fails it by hand, and collects closing-page saves
 * in `last` and failure reports in `told`. A typical test makes changes, moves the clock with
 * `pass`, then compares the requests with the displayed settings. Delays are exact, so the numbers
 * passed to `pass` follow the writer's own constants.
 */
import { mergeSettings } from './mergeSettings';
import { createSettingsWriter, type UnsavedSettings } from './settingsWriter';

interface Look {
  a?: number;
  b?: number;
  modes?: string[];
  model?: string | null;
  voice?: { pace?: number; pitch?: number };
}
/**
 * A recorded request: the data the writer handed over, plus the controls to end it.
 */
interface Sent extends UnsavedSettings<Look> {
  isAborted: () => boolean;
  answer: (settings?: Look) => Promise<void>;
  fail: (error: object) => Promise<void>;
}

/**
 * The host recognises this object by identity, so every other error counts as a missing response.
 */
const refusal = { message: 'No' };
const settle = () => new Promise<void>(resolve => setImmediate(resolve));
/**
 * Moving the clock only fires the timers; `settle` then lets the promises they started run on.
 */
const pass = async (ms: number) => {
  jest.advanceTimersByTime(ms);
  await settle();
};

function setUp(stored: Look = { a: 1, b: 1 }) {
  let settings = stored;
  const sent: Sent[] = [];
  const last: Partial<Look>[] = [];
  const told: boolean[] = [];
  const writer = createSettingsWriter<Look>({
    read: () => settings,
    show(next) {
      settings = next;
    },
    send: (unsaved, signal) =>
      new Promise((resolve, reject) => {
        // Rejects on abort as a real request would; otherwise the writer would wait forever after
        // its time limit.
        signal.addEventListener('abort', () => reject({ name: 'CanceledError' }));
        const after = async (run: () => void) => {
          run();
          await settle();
        };
        sent.push({
          ...unsaved,
          isAborted: () => signal.aborted,
          answer: answer => after(() => resolve(answer)),
          fail: error => after(() => reject(error)),
        });
      }),
    sendLast: ({ changes }) => void last.push(changes),
    isRefusal: error => error === refusal,
    onFailed: (_error, isRefused) => void told.push(isRefused),
  });
  return {
    writer,
    sent,
    last,
    told,
    shown: () => settings,
    // Imitates a change from elsewhere: the stored settings are replaced first, then the writer is
    // told.
    write(next: Look) {
      settings = next;
      writer.receive(next);
    },
  };
}

// `settle` needs the real `setImmediate`; with a fake one its promise would stay pending.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));

it('shows a change at once, and sends several together 500 ms after the last one', async () => {
  const { writer, sent, shown } = setUp();
  const isSaved = writer.change({ a: 2 });
  await pass(300);
  void writer.change({ b: 3 });
  expect(shown()).toEqual({ a: 2, b: 3 });
  // The second change came at 300 ms and restarted the wait, so the request is due at 800 ms. This
  // stops at 799.
  await pass(499);
  expect(sent).toHaveLength(0);
  await pass(1);
  expect(sent).toMatchObject([{ settings: { a: 2, b: 3 }, changes: { a: 2, b: 3 } }]);
  expect(writer.isSaving.get()).toBe(true);
  // The server returns 4 instead of the 3 that was sent, and its answer wins.
  await sent[0]!.answer({ a: 2, b: 4 });
  expect([await isSaved, shown(), writer.isSaving.get()]).toEqual([true, { a: 2, b: 4 }, false]);
  await pass(60_000);
  expect(sent).toHaveLength(1);
});

it('sends pending changes together with an immediate one', async () => {
  const { writer, sent } = setUp();
  void writer.change({ a: 2 });
  void writer.change({ modes: ['music'] }, { immediate: true });
  await pass(0);
  expect(sent[0]!.changes).toEqual({ a: 2, modes: ['music'] });
  await sent[0]!.answer();
  // The immediate change replaced the 500 ms timer, so no second request may follow.
  await pass(1000);
  expect(sent).toHaveLength(1);
});

it('sends a change made during a save afterwards, and keeps it when the response arrives', async () => {
  const { writer, sent, shown } = setUp();
  void writer.change({ a: 2 }, { immediate: true });
  await pass(0);
  void writer.change({ a: 3 }, { immediate: true });
  await pass(0);
  expect(sent).toHaveLength(1);
  // The answer still has a as 2. The newer 3 is laid over it, while b comes from the server.
  await sent[0]!.answer({ a: 2, b: 9 });
  expect(shown()).toEqual({ a: 3, b: 9 });
  expect(sent[1]!.changes).toEqual({ a: 3 });
});

it('keeps unsaved changes when the settings are reloaded or changed elsewhere', async () => {
  const { writer, sent, shown, write } = setUp({ a: 1, b: 1, modes: ['music'] });
  void writer.change({ a: 2 });
  write({ a: 1, b: 5, modes: [] });
  expect(shown()).toEqual({ a: 2, b: 5, modes: [] });
  // Here a is 2 only because it was copied from the display. The writer must go on treating 1 as
  // the server's value.
  write({ ...shown(), b: 6 });
  void writer.change({ a: 4 }, { immediate: true, undo: true });
  await pass(0);
  expect(sent[0]!.settings).toEqual({ a: 4, b: 6, modes: [] });
  await sent[0]!.fail(refusal);
  // Only the change to 4 asked for undo. The earlier change to 2 stays unsaved and shows again,
  // rather than the server's 1.
  expect(shown()).toEqual({ a: 2, b: 6, modes: [] });
});

describe('a save that fails', () => {
  it('is undone if requested, and otherwise sent again with the next one', async () => {
    const { writer, sent, shown, told } = setUp();
    const isKept = writer.change({ a: 2 }, { undo: true });
    void writer.change({ b: 2 });
    await pass(500);
    await sent[0]!.fail(refusal);
    // The refusal takes a back to 1 but leaves b at 2, and both changes are reported together
    // once.
    expect([await isKept, shown(), told]).toEqual([false, { a: 1, b: 2 }, [true]]);
    // The refused b alone gives the writer nothing to send, so the flush makes no request.
    await writer.flush();
    expect(sent).toHaveLength(1);
    void writer.change({ a: 7 });
    await pass(500);
    expect(sent[1]!.changes).toEqual({ a: 7, b: 2 });
    // A change that the server always refuses must not block the others.
    await sent[1]!.fail(refusal);
    // The batch contained the previously refused b, so a is sent again without it, at once and
    // without a timer.
    expect(sent[2]!.changes).toEqual({ a: 7 });
    await sent[2]!.answer();
    expect(shown()).toEqual({ a: 7, b: 2 });
  });

  it('is retried if there was no response, and reported once', async () => {
    const { writer, sent, shown, told } = setUp();
    void writer.change({ a: 2 }, { undo: true });
    await pass(500);
    await pass(10_000);
    // The request was aborted at the 10 second limit. Despite `undo`, the value stays, because no
    // response is not a refusal.
    expect([sent[0]!.isAborted(), shown().a, told]).toEqual([true, 2, [false]]);
    await pass(5000);
    await sent[1]!.fail({ code: 'ERR_NETWORK' });
    // The wait has doubled from 5 to 10 seconds after the second failure, which is not reported
    // again.
    await pass(10_000);
    await sent[2]!.answer();
    expect([shown().a, told, sent.length]).toEqual([2, [false], 3]);
  });
});

it('sends all unconfirmed changes once when the page is closed', async () => {
  const { writer, last } = setUp({ a: 1, b: 1, voice: { pace: 1, pitch: 1 } });
  // With no unsaved changes, this must not send anything.
  writer.flushLast();
  void writer.change({ a: 2 }, { immediate: true });
  await pass(0);
  void writer.change({ voice: { pace: 2 } });
  writer.flushLast();
  writer.flushLast();
  // The running change is included because it is unconfirmed, and `voice` is sent complete with
  // its unchanged pitch. The second call adds nothing, as the same changes were already handed
  // over.
  expect(last).toEqual([{ a: 2, voice: { pace: 2, pitch: 1 } }]);
});

it('delays a reset until the running save has ended, and later saves until the reset has ended', async () => {
  const { writer, sent, shown, write } = setUp();
  void writer.change({ a: 2 }, { immediate: true });
  await pass(0);
  void writer.change({ b: 2 });
  writer.drop();
  expect(shown()).toEqual({ a: 1, b: 1 });
  let finish = () => {};
  const reset = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  const isReset = writer.whileHeld(reset);
  await settle();
  expect(reset).not.toHaveBeenCalled();
  // This save was dropped, so its answer must not bring a back to 2. Its end only lets the reset
  // start.
  await sent[0]!.answer({ a: 2 });
  expect([reset.mock.calls.length, shown()]).toEqual([1, { a: 1, b: 1 }]);
  void writer.change({ b: 3 }, { immediate: true });
  await pass(0);
  expect(sent).toHaveLength(1);
  // The reset values arrive while b is unsaved, so 3 is laid over the new 0 and sent once the
  // reset is finished.
  write({ a: 0, b: 0 });
  finish();
  await isReset;
  await settle();
  expect([sent[1]!.changes, shown()]).toEqual([{ b: 3 }, { a: 0, b: 3 }]);
});

it('merges objects by key, replaces lists, and treats null as a value', () => {
  const stored: Look = { a: 1, modes: ['narration', 'music'], model: 'm', voice: { pace: 1, pitch: 1 } };
  // Undefined leaves a at 1, null replaces the model, and the missing pitch is kept.
  const changes: Look = { a: undefined, modes: ['music'], model: null, voice: { pace: 2 } };
  expect(mergeSettings(stored, changes)).toEqual({
    a: 1,
    modes: ['music'],
    model: null,
    voice: { pace: 2, pitch: 1 },
  });
});
