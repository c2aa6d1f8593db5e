import { drawablePrompt, judge } from '../judging';
import { read } from '../reading';

const doneIn = (wish: string) => {
  const { act, together } = read(drawablePrompt(wish, 'illustration'), undefined, 1, true);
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
])('%s', (wish, deed) => {
  expect(judge(wish, {})).toEqual({ leftOut: [] });
  expect(doneIn(wish)).toBe(deed);
});

test('what is only near it in the dictionary is no picture of it', () => {
  for (const wish of ['a magician sawing a woman in half', 'a priest blessing a ship', 'a hunter setting a trap'])
    expect(judge(wish, {}).refusal).toMatch(/^I can't draw /);
});
