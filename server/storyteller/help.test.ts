import { refineText, suggestReplies, writeTurn } from './help';
import type { Turn } from './turn';

const turn = (content: string) =>
  ({
    messages: [{ _id: 'm', role: 'assistant', choices: [{ _id: 'c', content }] }],
    storyline: { characterSnapshots: [{ name: 'Morwenna Hale' }] },
  }) as unknown as Turn;

it('suggests what the reply has offered first', () => {
  const [first, second, ...own] = suggestReplies(turn('Well?\n\n1. Ask the dog.\n2. Row on.'));
  expect([first, second]).toEqual([
    { label: 'Ask the dog', content: 'I ask the dog.' },
    { label: 'Row on', content: 'I row on.' },
  ]);
  expect(JSON.stringify(own)).not.toContain('{name}');
});

it('tidies a turn and writes one', () => {
  expect(refineText('  "hello"  , i said . it\'s   me')).toBe('“Hello”, I said. It’s me.');
  expect(writeTurn(turn('Morwenna rows.'), '', 'I open the door')).toBe(
    'I look at Morwenna, and then at my own hands. Then I open the door.',
  );
});
