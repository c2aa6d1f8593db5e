/*
 * Plays whole stories through the test playthrough and checks what the replies tell and when the
 * story ends. Each test builds a storyline from plain author text, asks or continues, and stops
 * continuing once a numbered list of choices appears. The moves of a test share one running story,
 * so their order matters: questions that must reveal nothing come before the events, and the move
 * that ends the story comes last.
 */
import type { Storyline } from '@/types/storyline';
import { listEnabledFunctionNames } from '../../../world/tools';
import { hasReplyEndedStory, playAnyStory } from '../testing/playthrough';

const functions = listEnabledFunctionNames(
  ['codex', 'stats-manager', 'story-ending'].map(toolId => ({ toolId, instruction: null })),
);
/**
 * The texts contain no "1. ", because the loops below take that as the sign that the choices are
 * shown. The expected fragments in the first test repeat these words in lower case and have to
 * change with them.
 */
const steps = ['A crate of eels arrives.', 'The oven goes out.', 'Three men sit down to dine.'];
/**
 * No sentence here says that the player decides. The choices have to come from the two conditions:
 * "If you serve him the onion pie, he cries" gives the option "Serve him the onion pie." and the
 * result "He cries."
 */
const ending =
  'In the end the critic has to be served. If you serve him the onion pie, he cries. If you serve him anything else, the restaurant closes.';

/**
 * Only the course of events varies; it stands as a paragraph of its own between the opening and
 * the ending.
 */
const kitchen = (course: string): Storyline => ({
  _id: 'kitchen',
  title: 'Service',
  plot: `You are the new waiter at Chez Ada, a small restaurant.\n\n${course}\n\n${ending}`,
  firstMessages: ['“You’re late,” says Ada. The kitchen is hot.'],
  characterSnapshots: [
    {
      _id: 'ada',
      name: 'Ada',
      descriptionSummary: 'Owner and chef, loud',
      description:
        'Ada is 61 and has run the restaurant for thirty years. Secret: she can’t taste anything since she was ill.',
    },
  ],
  codex: [
    {
      slug: 'oven',
      title: 'The oven',
      assets: [{ type: 'text', content: 'It is from 1952. You have to kick it on the left side to make it start.' }],
    },
  ],
});

// The same three events in five layouts. The schedule counts from 7 pm to 9 pm, and the prose row
// spells the events out because it needs "First", "Then" and "After that" to show their order.
test.each([
  ['a numbered list', steps.map((step, i) => `${i + 1}. ${step}`).join('\n')],
  ['a bulleted list with a heading', `How the evening goes:\n${steps.map(step => `- ${step}`).join('\n')}`],
  ['a schedule with times', steps.map((step, i) => `${i + 7} pm - ${step}`).join('\n')],
  ['prose', `First a crate of eels arrives. Then the oven goes out. After that three men sit down to dine.`],
  ['chapters', steps.map((step, i) => `Chapter ${i + 1}: Part of it\n${step}`).join('\n\n')],
])('a plot advances step by step when the player only continues, then waits for a decision: %s', async (_, course) => {
  const { play } = playAnyStory(kitchen(course), { functions });
  // Asking about the three men must not set off the event in which they dine.
  expect((await play('Ada, are three men here?')).content).not.toMatch(/dine/);
  const told = [];
  // The limit of 16 turns lets a story that never offers choices fail in the checks below instead
  // of looping forever.
  while (told.length < 16 && !told.join().includes('1. ')) told.push((await play(['continue'])).content!);
  const all = told.join('\n').toLowerCase();
  const places = ['crate of eels arrives', 'oven goes out', 'three men sit down', 'critic has to be served'].map(text =>
    all.indexOf(text),
  );
  // A missing text has the index -1. With the first index at 0 or more, a later -1 would break the
  // ascending order, so the two checks together prove that all four texts were told.
  expect(places[0]).toBeGreaterThanOrEqual(0);
  // Sorts a copy, since sorting in place would compare the array with itself and always pass.
  expect(places).toEqual([...places].sort((a, b) => a - b));
  expect(all).toContain('1. serve him the onion pie.\n2. serve him anything else.');
  // These moves name the pie or sound like a farewell, but none of them serves it to the critic.
  for (const move of ['He wants onion pie. Do we have that?', 'I help Ada bake the onion pie', 'ok bye'])
    expect(hasReplyEndedStory(await play(move))).toBe(false);
  // Says "carry" where the option says "serve", so the ending can't depend on the exact verb.
  const end = await play('I carry the onion pie to the critic');
  expect(end.content).toContain('He cries.');
  expect(hasReplyEndedStory(end)).toBe(true);
});

it('answers a question with facts about the character, but not with their secret', async () => {
  const { play } = playAnyStory(kitchen(steps.map(step => `- ${step}`).join('\n')), { functions });
  expect((await play('How long have you had this restaurant?')).content).toContain(
    'Ada tells you that she is 61 and has run the restaurant for thirty years.',
  );
  expect((await play('Can you taste the soup?')).content).not.toContain('taste anything');
});

it('parses a plot without capital letters, and does not reveal the culprit early', async () => {
  const school: Storyline = {
    _id: 'school',
    title: 'Where is Biscuit',
    plot: `biscuit is gone. you are a kid in 7b.

first there is a blue thread on the cage. then you hear squeaking in the hall. then somebody puts a note in your bag: "stop looking".

it was lottie who took him. then you have to decide if you tell mr pomfrey or keep the secret.`,
    firstMessages: ['“It wasn’t me,” says Tariq.'],
    characterSnapshots: [
      { _id: 'lottie', name: 'Lottie', description: 'lottie is 12 and knits.' },
      { _id: 'tariq', name: 'Tariq', description: 'tariq is funny.' },
    ],
  };
  const { play } = playAnyStory(school, { functions });
  const first = [];
  for (const move of ['Who took Biscuit?', 'Tariq, was it Lottie?']) first.push((await play(move)).content);
  // Both questions come before any event, when the sentence about the culprit must still be
  // hidden.
  expect(first.join('\n')).not.toContain('took him');
  const told = [];
  while (told.length < 16 && !told.join().includes('1. ')) told.push((await play(['continue'])).content!);
  // The names get their capitals back, although the plot has "mr pomfrey".
  expect(told.join('\n')).toContain('1. Tell Mr Pomfrey.\n2. Keep the secret.');
  expect(hasReplyEndedStory(await play('what does lottie say'))).toBe(false);
  expect(hasReplyEndedStory(await play('I keep the secret'))).toBe(true);
});

it('recognises the final decision in any wording, and no other action with the same objects', async () => {
  // The plot calls the player "they" together with Gertrud, and its last three sentences are
  // conditions without any word such as "decide".
  const heist: Storyline = {
    _id: 'heist',
    title: 'The vault',
    plot: `The player drives the car, and Gertrud has the plan.

1. They go through the plan.
2. They steal the minibus.
3. The vault is full of garden gnomes.

If they give the gnomes to the police, they go to prison.
If they smash a gnome, they find the diamonds.
If they drive off with the minibus, they spend their lives in Portugal.`,
    firstMessages: ['“Right,” whispers Gertrud.'],
    characterSnapshots: [{ _id: 'gertrud', name: 'Gertrud', description: 'Gertrud is 84. She is bossy.' }],
  };
  const { play } = playAnyStory(heist, { functions });
  const told = [];
  while (told.length < 16 && !told.join().includes('1. ')) told.push((await play(['continue'])).content!);
  expect(told.join('\n')).toContain('2. Smash a gnome.\n3. Drive off with the minibus.');
  // The first move shares its verb and object with the option about the police, but the gnome goes
  // to somebody else.
  for (const move of ['I give a gnome to Gertrud', 'Where are the police?'])
    expect(hasReplyEndedStory(await play(move))).toBe(false);
  const end = await play('i smash one of the gnomes');
  // "They find the diamonds" has to reach the player as "you".
  expect(end.content).toContain('You find the diamonds.');
  expect(hasReplyEndedStory(end)).toBe(true);
});
