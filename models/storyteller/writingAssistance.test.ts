/*
 * Checks the suggested player messages, their wording and the tidying of typed text against the
 * sample stories. Most tests take a turn from a playthrough, swap its messages for one written
 * reply and compare what comes back. Since suggestions are picked at random, the assertions look
 * at positions that are fixed, at counts or at membership in a larger list. The widest test sends
 * suggestions back through the message parser, so the wording and the recognition of plot options
 * have to stay in step.
 */
import { completeSampleStories as stories } from '../../world/stories/completeStories';
import { createStoryContext } from './builtInReply';
import { createPlotProgress } from './plotProgress';
import { parseMessage, splitMessage } from './reading';
import { ReplyInProgress } from './replyInProgress';
import { suggestPlayerMessagesForScene } from './sceneSuggestions';
import { createStoryMemory } from './storyMemory';
import { formatActionSuggestion, formatQuestionSuggestion } from './suggestionWording';
import { playSampleStory } from './testing/playthrough';
import type { Turn } from './turn';
import { correctSpacingAndPunctuation, suggestPlayerMessages, writePlayerMessage } from './writingAssistance';

const storyOf = (slug: string) => stories.find(story => story.slug === slug)!;
/**
 * Borrows the storyline and other fields from a ferrywoman playthrough and replaces the
 * conversation with a single assistant reply, so a test controls exactly which text the
 * suggestions are derived from.
 */
const turn = (content: string): Turn => ({
  ...playSampleStory(storyOf('ferrywoman')).turn(),
  messages: [{ _id: 'm', role: 'assistant', choices: [{ _id: 'c', content }] }],
});

it('suggests the options offered in the reply before other messages', () => {
  // The numbered lines become the first two suggestions in their original order. The label loses
  // its final period, while the content is turned into a first-person sentence.
  const [first, second, ...own] = suggestPlayerMessages(turn('Well?\n\n1. Ask the dog.\n2. Row on.'));
  expect([first, second]).toEqual([
    { label: 'Ask the dog', content: 'I ask the dog.' },
    { label: 'Row on', content: 'I row on.' },
  ]);
  // A reply that offers options is followed by two further suggestions instead of four.
  expect(own).toHaveLength(2);
});

it('suggests messages with prewritten answers at the start of a story', async () => {
  const story = storyOf('flat-nine');
  const { opening, openingAnswers, moves, answers } = story.storyContent;
  // Gathers the prewritten texts of the story into one list. A story may lack some of these
  // groups, hence the empty object as a fallback.
  const written = [opening, openingAnswers, moves, answers].flatMap(lines => Object.values(lines ?? {}));
  const { turn } = playSampleStory(story);
  const { actions, questions } = suggestPlayerMessagesForScene(turn());
  const all = [...actions, ...questions];
  for (const { content } of [...actions.slice(0, 3), ...questions.slice(0, 3)]) {
    // A new playthrough per suggestion keeps one message from changing the answer to the next. The
    // first 40 characters of a written line are enough to recognise it in the reply.
    const reply = (await playSampleStory(story).play(content)).content ?? '';
    // Comparing the message together with the result makes a failure show which suggestion had no
    // prewritten answer.
    expect([content, written.some(line => reply.includes(line.slice(0, 40)))]).toEqual([content, true]);
  }
  // With no numbered options in the opening, all four suggestions must come from the scene, none
  // from the generic moves.
  expect(suggestPlayerMessages(turn()).every(({ content }) => all.some(one => one.content === content))).toBe(true);
});

it('words suggestions in complete sentences, and leaves out actions that end with an address', () => {
  const content = 'MAGPIE waits. Ines lifts her gun.';
  const messages = [{ _id: 'm', role: 'assistant' as const, choices: [{ _id: 'c', content }] }];
  const now = { ...playSampleStory(storyOf('old-iron')).turn(), messages };
  const draftReply = new ReplyInProgress(now, createStoryContext(now));
  const [magpie] = draftReply.presentCharacters;
  expect(formatActionSuggestion(draftReply, 'wave at ines')).toBe('wave at Ines');
  expect(formatQuestionSuggestion(draftReply, 'where did tower come from', magpie!)).toBe(
    'where did the tower come from',
  );
  // Here the name at the end addresses Ines and isn't part of the action, so no suggestion can be
  // made from it.
  expect(formatActionSuggestion(draftReply, 'put gun down ines')).toBeUndefined();
});

it('suggests replies about the latest events in user stories', () => {
  const storyline = { _id: 's', title: 'The Salt House', characterSnapshots: [{ _id: 'a', name: 'Anna Reyes' }] };
  const told = '“The road’s gone,” says Anna. There is a key on the counter, beside a wet glove.';
  // The storyline is replaced as well, so the suggestions have to come from the reply and the one
  // character snapshot rather than from the ferrywoman story.
  const own = { ...turn(told), storylineId: 's', storyline };
  // The picks are shuffled, so the three expected messages may stand at any position.
  expect(suggestPlayerMessages(own).map(({ content }) => content)).toEqual(
    expect.arrayContaining([
      'I take a closer look at the key.',
      'I take a closer look at the counter.',
      '“*The road’s gone?*” I ask Anna.',
    ]),
  );
});

it('suggests each option of each story in words that are recognised as this option', () => {
  // Collects the suggestions that fail the round trip. An option is written as a numbered line,
  // turned into a player message, parsed like typed text and matched against the plot. An empty
  // list at the end means that all of them led back to their own option.
  const misread = stories.flatMap(story => {
    const { turn } = playSampleStory(story);
    return story.storyContent.acts.flat().flatMap(({ text, ask = [] }) => {
      const content = `${text}\n\n${ask.map((option, i) => `${i + 1}. ${option.do}`).join('\n')}`;
      const messages = [{ _id: 'm', role: 'assistant' as const, choices: [{ _id: 'c', content }] }];
      const now = { ...turn(), messages };
      return suggestPlayerMessages(now)
        .slice(0, ask.length)
        .filter(({ content }, i) => {
          const { language = 'en' } = story;
          const wholeMessage = parseMessage(content, { language });
          const messageParts = splitMessage(content).map(part => ({
            part,
            parsedPart: parseMessage(part.text, { language }),
          }));
          const plot = createPlotProgress(now, story.storyContent, {
            wholeMessage,
            messageParts,
            language,
            memory: createStoryMemory(messages),
          });
          // Compares object identity, so an option with the same words in another place of the
          // story would not pass as this one.
          return plot.choice()?.option !== ask[i];
        });
    });
  });
  expect(misread).toEqual([]);
});

it('corrects spacing and punctuation of a message, and writes a message from an instruction', () => {
  // Covers the steps in one go: outer and double spaces, the space before a comma, curly quotes
  // and apostrophe, the lone "i", capitals after the opening quote and after a period, and the
  // final period.
  expect(correctSpacingAndPunctuation('  "hello"  , i said . it\'s   me')).toBe('“Hello”, I said. It’s me.');
  // Morwenna is named in the last message, which adds the glance at her. The "I" of the
  // instruction is dropped because the template brings its own, and the empty text leaves no blank
  // paragraph.
  expect(writePlayerMessage(turn('Morwenna rows.'), '', 'I open the door')).toBe(
    'I look at Morwenna, and then at my own hands. Then I open the door.',
  );
});
