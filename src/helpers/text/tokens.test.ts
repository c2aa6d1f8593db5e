/*
 * Tests token counting with the real encoder, including its speed, its memory use and its time
 * limit. The encoder and the caches of counts live in the imported module, so the tests share
 * them. The first test must therefore run before anything has loaded the encoder; the others await
 * warmTokenizer, which returns the same promise once loading has begun.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { measureCpuMs } from '../../../scripts/cpuTime';
import { countTokens, countTokensWithinTimeLimit, TokenCountTimeoutError, tokenizer, warmTokenizer } from './tokens';

test('tokens are counted as 0 until the encoder has loaded, and special tokens count as plain text', async () => {
  const told = jest.fn();
  tokenizer.subscribe(told);
  expect([countTokens(''), countTokens('hello world')]).toEqual([0, 0]);
  await warmTokenizer();
  expect(told).toHaveBeenCalledTimes(1);
  expect([countTokens('hello world'), countTokens(null)]).toEqual([2, 0]);
  expect(countTokens('<|endoftext|>')).toBeGreaterThan(1);
});

test('tokens of repeated characters and of texts without spaces are counted quickly', async () => {
  await warmTokenizer();
  const cost = await measureCpuMs(() => {
    for (const run of ['a', 'ab', ' ', '\n', '=', '「', '語']) {
      expect(countTokens(run.repeat(100_000 / run.length))).toBeGreaterThan(100);
    }
  });
  expect(cost).toBeLessThan(3000);
  expect(countTokens(`${'a'.repeat(300)} hello world`)).toBe(countTokens('a'.repeat(300)) + 2);
});

test('counting the tokens of a long, repeatedly edited text does not leak memory', async () => {
  await warmTokenizer();
  const page = 'The fog knows every name in the harbour, and says none of them.\n'.repeat(8000);
  const collect = collector();
  countTokens(page);
  collect();
  const before = process.memoryUsage().heapUsed;
  // Only the last piece is new in each round. If the cache kept it as a slice of its text, 200
  // whole pages would stay in memory, at least 200 bytes per character against the limit of 20.
  for (let i = 0; i < 200; i++) countTokens(`${page}The ferry leaves at ${i}, or so they say.`);
  collect();
  expect((process.memoryUsage().heapUsed - before) / page.length).toBeLessThan(20);
});

/** Random characters that form no words are the slowest input for the encoder. */
const lettersOf = (length: number) =>
  Array.from({ length }, (_, i) => String.fromCharCode(97 + Math.floor(26 * Math.abs(Math.sin(i * i + length))))).join(
    '',
  );

test('slow token count times out with the uncounted pieces, and a retry uses their counts', async () => {
  await warmTokenizer();
  const text = `${lettersOf(300_000)}\nThe ferry leaves at nine.\n`;
  const tryWith = (counted: ReadonlyMap<string, number>) => {
    try {
      return countTokensWithinTimeLimit(counted, () => countTokens(text));
    } catch (error) {
      if (error instanceof TokenCountTimeoutError) return error.pieces;
      throw error;
    }
  };
  const left = tryWith(new Map()) as string[];
  expect(left.join('').length).toBeGreaterThan(100_000);
  // Made-up counts of one token per character: the second try takes them from the map instead of
  // running the encoder, so it ends in time.
  const counted = new Map(left.map(piece => [piece, piece.length]));
  expect(tryWith(counted)).toBeGreaterThan(100_000);
});

function collector(): () => void {
  setFlagsFromString('--expose-gc');
  // The flag only affects contexts created after it is set, so gc is taken from a new one.
  return runInNewContext('gc');
}
