/*
 * Plays messages against a small user story and checks that the replies are built from the
 * author's own sentences. The story mixes facts with instructions, dice rules and secrets, so the
 * tests cover both sides: fitting sentences must appear, and the rest must stay out. The table
 * uses a new playthrough for each message, while the last test keeps one playthrough over several
 * turns.
 */
import type { Storyline } from '@/types/storyline';
import { playAnyStory } from '../testing/playthrough';

/**
 * Each text carries something for a case below: two numbered places, a rule for risky actions, a
 * hidden notice, a topic that makes Teo quiet, and example dialogue with and without a question
 * before it. Changing a sentence here can change several expected replies.
 */
const kiosk: Storyline = {
  _id: 'kiosk',
  title: 'Kiosk 9',
  plot: `{{user}} is the new cook. The regulars are dockers and a nurse. Keep it short and funny!

The station has two floors: 1) the kitchen with a broken oven, 2) the attic where the cat lives.

Risky actions are rolled for with a d20. 1-10 goes wrong, 11-20 works great.

Secrets: The last cook, Ines, was Teo's sister. Teo sold the key.`,
  firstMessages: ['Teo throws you an apron. The goose looks on.'],
  characterSnapshots: [
    {
      _id: 'teo',
      name: 'Teo',
      description:
        'Teo has run the kiosk for nine years. He hides the notice behind the menu board. Gets quiet when someone mentions Ines. Wants to open a bakery.',
      exampleDialogue:
        '"There\'s soup. It\'s hot."\n{{user}}: How thin?\n*He holds one up.* Thin enough to read through.',
    },
    {
      _id: 'wen',
      name: 'Wen',
      description: 'A goose. She is proud and bites.',
      exampleDialogue: '"Honk." (A long one.)',
    },
    { _id: 'rask', name: 'Captain Rask', description: 'She says the ship is waiting for a part.' },
  ],
};

// Fixed strings are used where one reply is right. Patterns stand where the wording depends on a
// dice roll or on a line picked from several, such as Teo's ways of avoiding a question.
test.each([
  ['How long have you been here, Teo?', 'Teo tells you that he has run the kiosk for nine years.'],
  ['Is there any soup?', '“There’s soup,” says Teo. “It’s hot.”'],
  ['How thin?', 'Teo holds one up. “Thin enough to read through.”'],
  ['Who is Ines?', 'Teo gets quiet. The last cook, Ines, was Teo’s sister.'],
  ['Teo, did you sell the key?', /“(?:I’d rather not talk about that|Not now|Ask me something else),” says Teo\./],
  ['What do you think of the moon?', /^“[^”]+,” says Teo\.$/],
  ['Wen, how are you?', '“Honk.” (A long one.)'],
  ['Evening, Captain Rask. How’s the ship?', '“The ship is waiting for a part,” says Captain Rask.'],
  ['I go up to the attic', 'You go up to the attic. This is the attic where the cat lives.'],
  ['I look behind the menu board', 'You look behind the menu board. You find the notice.'],
  ['I ladle soup into a bowl. "Careful, it’s hot."', /^You ladle soup into a bowl\.\n\n.*\bTeo\b/],
  ['*opens the oven* What do I see?', 'You open the oven.\n\nNothing out of the ordinary.'],
  ['I jump up and climb the shelf', /^You jump up\.\n\nYou try to climb the shelf\. You roll \d+\./],
  ['Teo, you sold the key!', /^(?:Teo (?:looks away|goes red)|“I can explain,” says Teo)/],
  ['Teo, stand by the door.', 'Teo stands by the door.'],
  ['*pats the goose*', 'You pat the goose.\n\nWen lets you.'],
  ['I climb the shelf', /^You try to climb the shelf\. You roll \d+\. It (?:goes wrong|works great)\.$/],
])('a reply uses fitting sentences from the author’s texts: %s', async (move, expected) => {
  // Starting over for each row means that no sentence counts as already told, so the order of the
  // rows doesn't matter.
  const { content } = await playAnyStory(kiosk).play(move);
  if (typeof expected === 'string') expect(content).toBe(expected);
  else expect(content).toMatch(expected);
});

test('instructions and secrets of the author never appear in a reply', async () => {
  // One playthrough serves all eight turns. Facts that were told stay used up, which pushes the
  // story on to further texts and gives a leak more chances to show.
  const { play } = playAnyStory(kiosk);
  const told = [];
  for (let turn = 0; turn < 8; turn++) told.push((await play(['continue'])).content);
  // Without this check, empty replies would pass the test below.
  expect(told.join('\n')).toContain('The regulars are dockers and a nurse.');
  // The words come from different sources: the style instruction, the dice rule, the secrets
  // paragraph and the hiding place in Teo's description.
  expect(told.join('\n')).not.toMatch(/Keep it|d20|sister|sold|hides/);
});
