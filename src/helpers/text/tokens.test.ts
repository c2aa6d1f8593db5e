import { countTokens, tokenizer, warmTokenizer } from './tokens';

test('texts are counted once the encoder is there, markers of a model included', async () => {
  const told = jest.fn();
  tokenizer.subscribe(told);
  expect([countTokens(''), countTokens('hello world')]).toEqual([0, 0]);
  await warmTokenizer();
  expect(told).toHaveBeenCalledTimes(1);
  expect([countTokens('hello world'), countTokens(null)]).toEqual([2, 0]);
  expect(countTokens('<|endoftext|>')).toBeGreaterThan(1);
});
