/*
 * Checks which facts parsePersonaFacts finds in a player's message, and that requests and small
 * talk yield none. The first table pairs messages with expected facts; the second lists messages
 * that must stay empty.
 */
import { fillPronounPlaceholders } from '../../language/pronouns';
import { parsePersonaFacts } from '.';

// Each object names only the facts that matter for its message; other facts may be found as well.
// A list that is named must match in full, so an extra habit beside an expected one fails.
test.each<[string, object]>([
  [
    'a shy botanist who talks to moss, 34',
    { phrase: 'a shy botanist', age: '34', tempers: ['shy'], habits: ['Talks to moss'] },
  ],
  [
    'I’m Fern, and I want to be a retired knight with a scarred face. She is afraid of horses.',
    {
      name: 'Fern',
      gender: 'she',
      phrase: 'a retired knight',
      looks: ['A scarred face'],
      fears: ['Is afraid of horses'],
    },
  ],
  [
    'I am a 34-year-old detective from Leeds who can’t sleep',
    { age: '34', phrase: 'a detective', past: ['Comes from Leeds'], habits: ["Can't sleep"] },
  ],
  [
    'I talk to my plants and hate crowds. My mother left me in a forest.',
    { habits: ['Talks to their plants and hates crowds'], past: ['Their mother left them in a forest'] },
  ],
  [
    'non-binary pilot called Ash, they never land where they should',
    { name: 'Ash', gender: 'they', phrase: 'a non-binary pilot' },
  ],
  [
    'an old witch, ninety-one years old, wants to retire',
    { gender: 'she', age: 'ninety-one', wants: ['Wants to retire'] },
  ],
  ['She lost her father in a fire', { gender: 'she', past: ['Lost their father in a fire'] }],
  ['She works as a nurse', { gender: 'she', phrase: 'a nurse' }],
  [
    'a knight with a scarred face named Rowan, with a horse called Bess',
    { name: 'Rowan', phrase: 'a knight', looks: ['A scarred face'], habits: ['Has a horse called Bess'] },
  ],
  [
    'a pilot with a parrot that is called Rex, her name is Lou',
    { name: 'Lou', habits: ['Has a parrot that is called Rex'] },
  ],
  ['a cook who fell in love with the king, secretly poisons his soup', { secret: ['Secretly poisons his soup'] }],
  ['she has a twin who wants her dead', { gender: 'she', habits: [expect.stringMatching(/^Has a twin who/)] }],
])('persona facts are read from "%s"', (message, facts) => {
  // The texts hold placeholders for pronouns. They are filled in for "they" throughout, which is
  // why "She lost her father" is expected as "Lost their father", though the gender read is "she".
  const read = JSON.parse(fillPronounPlaceholders(JSON.stringify(parsePersonaFacts(message)), 'they'));
  expect(read).toMatchObject(facts);
});

test.each(['Build me a persona that fits this story', 'I don’t know', 'Write an opening scene for my persona', 'yes'])(
  'no persona facts are read from "%s"',
  message => {
    // Whatever is not the phrase or the name is gathered here, so a stray age or gender makes the
    // test fail just as an unexpected habit does.
    const { phrase, name, ...lists } = parsePersonaFacts(message);
    expect([phrase, name, Object.values(lists).flat()]).toEqual([undefined, undefined, []]);
  },
);
