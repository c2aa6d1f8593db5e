/*
 * Checks the whole way from a prompt with an unknown action to the act that is drawn, and the
 * refusal when nothing similar exists. The prompt is first rewritten into a drawable one and then
 * read like any other.
 */
import { judgePrompt, toDrawablePrompt } from '../judging';
import { read } from '../reading';

const doneIn = (prompt: string) => {
  const { act, together } = read(toDrawablePrompt(prompt, 'illustration'), undefined, 1, true);
  return act?.name ?? together;
};

test.each([
  ['a man guzzling a beer', 'nibble'],
  ['a boy nudging his grandfather', 'poke'],
  ["a boxer tying his little daughter's shoe lace", 'tieShoe'],
  ['a boy stuck in a barrel', 'inside'],
  ['a woman tied to a chair', 'boundSeated'],
  ['a king being woken by a servant', 'watchOver'],
  ['a hedgehog getting a haircut', 'trim'],
  ['a bear brushing its teeth', 'brush'],
  ['a cat knocking a vase off the shelf', 'toppleShelf'],
])('an unknown action in a prompt is drawn as a similar one: %s', (prompt, action) => {
  // An empty list means that the prompt is accepted and no part of it is reported as left out.
  expect(judgePrompt(prompt, {})).toEqual({ leftOut: [] });
  expect(doneIn(prompt)).toBe(action);
});

test('a prompt is refused if no drawing comes close enough to its action', () => {
  for (const prompt of ['a magician sawing a woman in half', 'a priest blessing a ship', 'a hunter setting a trap'])
    expect(judgePrompt(prompt, {}).refusal).toMatch(/^I can't draw /);
});
