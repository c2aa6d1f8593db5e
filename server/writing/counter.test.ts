/*
 * Checks that a slow count moves to a worker and the work is repeated, and that a client who has
 * left stops it.
 */
import { countTokens } from '@/helpers/text/tokens';
import { createTokenCounter } from './counter';

const counter = createTokenCounter();
afterAll(() => counter.close());

/** Random letters are the slowest text for the tokenizer. */
const lettersOf = (length: number, seed: number) =>
  Array.from({ length }, (_, i) => String.fromCharCode(97 + Math.floor(26 * Math.abs(Math.sin(i * i + seed))))).join(
    '',
  );

/**
 * `timeoutMs` is compared with the number of tries: at 1 the socket is destroyed from the first
 * try on, at infinity never.
 */
const createDisconnectingClient = (timeoutMs = Number.POSITIVE_INFINITY) => {
  const socket = { destroyed: false };
  let tries = 0;
  const tried = () => {
    socket.destroyed = ++tries >= timeoutMs;
    return tries;
  };
  return { call: { request: { socket } } as unknown as Parameters<typeof counter.counted>[0], tried };
};

it('counts a long text in a worker and repeats the work, unless the client has disconnected', async () => {
  const [text, other] = [lettersOf(200_000, 1), lettersOf(200_000, 2)];
  const { call, tried } = createDisconnectingClient();
  const tokens = await counter.counted(call, haste => [tried(), haste(() => countTokens(text))]);
  // The first try runs out of time and the second one finishes, hence 2.
  expect(tokens).toEqual([2, countTokens(text)]);

  const hasty = createDisconnectingClient(1);
  const work = () => counter.counted(hasty.call, haste => [hasty.tried(), haste(() => countTokens(other))]);
  await expect(work()).rejects.toMatchObject({ status: 499 });
  // This call is itself the second try, so the work ran only once.
  expect(hasty.tried()).toBe(2);
});
