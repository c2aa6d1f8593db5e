/*
 * Tests the payment runner against a simulated server, memory and clock, all created by `begin`.
 * Time is the number `now`, which jumps ahead when the runner pauses or a test calls `wait`, so no
 * test really waits. `send` books a transaction for a given time and may then fail, and `readRows`
 * returns only what is due by `now`. This separates what the server booked from what the client
 * was told.
 */
import type { Transaction } from '@/types/wallet';
import { createIdempotentPaymentRunner, type UnconfirmedPayment } from './payOnce';

const payment = { userId: 'u', purpose: 'tip-send', amount: -0.5, what: 'a rose for a story' };

function begin({ answer, bookedAfter }: { answer: object | null; bookedAfter?: number }) {
  let now = 0;
  // Holds booking times. The one at -1 is due from the start and has the same amount as the
  // payment, so the runner must recognize it as known and not take it for the new one.
  const booked: number[] = [-1];
  const open = new Map<string, UnconfirmedPayment | null>();
  const server = { answer, bookedAfter, isSilent: false, isOffline: false, breaksDown: false };
  const payments = createIdempotentPaymentRunner({
    async readRows() {
      if (server.isOffline) throw new Error('offline');
      return booked.flatMap((at, i) =>
        at <= now ? [{ _id: String(i), amount: { $numberDecimal: '-0.5' } } as Transaction] : [],
      );
    },
    memory: {
      read: async purpose => open.get(purpose) ?? null,
      write: async (purpose, payment) => void open.set(purpose, payment),
    },
    clock: {
      now: () => now,
      set(run, ms) {
        now += ms;
        // The callback runs in a later turn and not inside `set`, as with a real timer.
        setImmediate(run);
      },
      clear: () => {},
    },
  });
  const send = async () => {
    // Booked before any failure below, so a payment can succeed although its response is lost.
    if (server.bookedAfter !== undefined) booked.push(now + server.bookedAfter);
    // The server goes offline only now, so the runner can read the transactions before sending but
    // not afterwards.
    server.isOffline = server.breaksDown;
    // Never settles, like a request whose page was closed.
    if (server.isSilent) await new Promise(() => {});
    if (server.answer) throw server.answer;
  };
  return {
    server,
    pay: (what = payment.what) => payments.pay({ ...payment, what }, send),
    hasArrived: () => payments.hasArrived('tip-send', 'u'),
    // The transaction that existed from the start isn't counted.
    sent: () => booked.length - 1,
    wait(ms: number) {
      now += ms;
    },
  };
}

const lost = new Error('no connection');

// The runner looks after 0, 2, 6 and 14 seconds in total, so a booking after 5 seconds is found at
// the third look. After status 500 it looks only once, at once.
it.each([
  ['a successful response', { answer: null, bookedAfter: 0 }, 'now'],
  ['a lost response to a payment that was booked', { answer: lost, bookedAfter: 0 }, 'now'],
  ['a gateway timeout and a booking 5 seconds later', { answer: { status: 504 }, bookedAfter: 5000 }, 'now'],
  ['a server error after the booking', { answer: { status: 500 }, bookedAfter: 0 }, 'now'],
  ['a lost response to a payment that was never booked', { answer: lost }, 'unknown'],
])('determines the result of a payment after %s', async (_, server, how) => {
  expect(await begin(server).pay()).toEqual({ how });
});

it('pays once for two presses at the same moment, and again for a later one', async () => {
  const { pay, sent } = begin({ answer: null, bookedAfter: 0 });
  // Both calls share one promise. It is dropped when it settles, so the later press pays again.
  expect(await Promise.all([pay(), pay()])).toEqual([{ how: 'now' }, { how: 'now' }]);
  expect(sent()).toBe(1);
  await pay();
  expect(sent()).toBe(2);
});

it('doesn’t repeat a payment that was booked in the meantime', async () => {
  // The looks end after 14 seconds, long before the booking at 60, so the first result is unknown.
  // The wait moves the time to 74 seconds, and the retry finds the booking instead of sending.
  const { pay, sent, wait } = begin({ answer: lost, bookedAfter: 60_000 });
  expect(await pay()).toEqual({ how: 'unknown' });
  wait(60_000);
  expect([await pay(), sent()]).toEqual([{ how: 'earlier', isSame: true }, 1]);
  // A second gift with the same price is a separate payment.
  await pay();
  wait(60_000);
  // The open payment was for the other gift, so it is reported as earlier but not the same, and
  // nothing is sent for this one.
  expect(await pay('a rose for another')).toEqual({ how: 'earlier', isSame: false });
});

it('doesn’t repeat a payment whose booking couldn’t be checked at first', async () => {
  const { pay, sent, server } = begin({ answer: { status: 500 }, bookedAfter: 0 });
  server.breaksDown = true;
  // The transactions can't be read after the error, so the payment stays open and isn't reported
  // as failed.
  expect(await pay()).toEqual({ how: 'unknown' });
  server.isOffline = false;
  expect([await pay(), sent()]).toEqual([{ how: 'earlier', isSame: true }, 1]);
});

it('reports once that a payment was booked after its page was closed', async () => {
  const { pay, hasArrived, server, wait } = begin({ answer: null, bookedAfter: 1000 });
  server.isSilent = true;
  void pay();
  // Gives the runner time to store the open payment and send it. The booking is due at 1000, so
  // the first check finds nothing.
  await new Promise(setImmediate);
  expect(await hasArrived()).toBe(false);
  wait(1000);
  expect([await hasArrived(), await hasArrived()]).toEqual([true, false]);
});

it('throws the server’s rejection, and sends nothing while the transactions can’t be loaded', async () => {
  const { pay, sent, server, hasArrived } = begin({ answer: { status: 402, message: 'Too little.' } });
  // Status 402 is a clear refusal, so it is thrown without a look at the transactions, and the
  // open payment is deleted.
  await expect(pay()).rejects.toEqual({ status: 402, message: 'Too little.' });
  expect(await hasArrived()).toBe(false);
  server.bookedAfter = 0;
  server.isOffline = true;
  // The transactions are read before sending. Without them, the new payment couldn't be told from
  // older ones, so the call rejects first.
  await expect(pay()).rejects.toThrow('offline');
  expect(sent()).toBe(0);
});
