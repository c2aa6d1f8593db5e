import { stories } from '../world/stories';
import { refineText, suggestReplies, writeTurn } from './help';
import { createMemory } from './memory';
import { createPlot } from './plot';
import { partsOf, readMessage } from './reading';
import { startPlaythrough } from './testing/playthrough';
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

it('suggests every way of every story in words that choose it', () => {
  const misread = stories.flatMap(story => {
    const { turn } = startPlaythrough(story);
    return story.tale.acts.flat().flatMap(({ text, ask = [] }) => {
      const content = `${text}\n\n${ask.map((option, i) => `${i + 1}. ${option.do}`).join('\n')}`;
      const messages = [{ _id: 'm', role: 'assistant' as const, choices: [{ _id: 'c', content }] }];
      const now = { ...turn(), messages };
      return suggestReplies(now)
        .slice(0, ask.length)
        .filter(({ content }, i) => {
          const { language = 'en' } = story;
          const whole = readMessage(content, { language });
          const heard = partsOf(content).map(part => ({ part, reading: readMessage(part.text, { language }) }));
          const plot = createPlot(now, story.tale, { whole, heard, language, memory: createMemory(messages) });
          return plot.choice()?.option !== ask[i];
        });
    });
  });
  expect(misread).toEqual([]);
});

it('tidies a turn and writes one', () => {
  expect(refineText('  "hello"  , i said . it\'s   me')).toBe('“Hello”, I said. It’s me.');
  expect(writeTurn(turn('Morwenna rows.'), '', 'I open the door')).toBe(
    'I look at Morwenna, and then at my own hands. Then I open the door.',
  );
});
