import { completeSampleStories as stories } from '../../../world/stories/completeStories';
import { isAnswerToSimilarQuestion } from '../answerFit';
import { toDirectQuestion } from '../reading';
import { createShortYesNoAnswers } from '../reading/shortAnswers';
import { playSampleStory } from '../testing/playthrough';

const reply = async (slug: string, ...moves: (string | ['skip'])[]) => {
  const { play } = playSampleStory(stories.find(story => story.slug === slug)!);
  let replyText = '';
  for (const move of moves) replyText = (await play(move)).content ?? '';
  return replyText;
};

test.each([
  ['i ask finn how old he is', 'finn', 'how old are you'],
  ['ask him if he is happy here', 'him', 'are you happy here'],
  ['i ask her if she has children', 'her', 'do you have children'],
  ['i ask the girl her name', 'the girl', 'what is your name'],
  ['i ask tam where he went last night', 'tam', 'where did you go last night'],
  ['i ask tam how he died', 'tam', 'how did you die'],
  ['i ask hana who taught her', 'hana', 'who taught you'],
  ['i ask him what the rule is', 'him', 'what is the rule'],
  ['i ask if i can sit', undefined, 'can i sit'],
])('an indirect question becomes a direct question to the person asked: %s', (expected, to, text) => {
  expect(toDirectQuestion(expected, () => true)).toEqual({ ...(to && { to }), text });
});

test('other people in an indirect question stay in the third person, and commands are not questions', () => {
  expect(toDirectQuestion('i ask mrs abara what he is like', (_, other) => other === 'she')?.text).toBe(
    'what is he like',
  );
  expect(toDirectQuestion('i ask him to sing', () => true)).toBeUndefined();
  expect(toDirectQuestion('i ask for a beer', () => true)).toBeUndefined();
});

test.each([
  ['who ate with him', 'what was under plate', '“On the table,” says Bela.', false],
  ['who ate with him', 'what was there', '“My brother,” says Bela.', true],
  ['how many camels are there', 'what is camel', '“They spit,” says Bela.', false],
  ['what would you do with the money', 'how much money', '“Sixty thousand,” says Bela.', false],
  ['how long have you been here', 'how long are you here', '“Ask the cat,” says Bela.', true],
  ['what is in the trolley', 'why is there bow on trolley', '“It’s a present,” says Bela.', false],
])('the question "%s" can use the answer written for "%s": %s %s', (question, wording, line, expected) => {
  expect(isAnswerToSimilarQuestion(question, wording, line)).toBe(expected);
});

test.each([
  // A question goes to the character who is named; two questions get two answers.
  ['hollin-moor', ['Bram, what do they teach here at night?'], [/^“Forgetting[^”]*” says Bram/]],
  ['orrin-deep', ['What does it want? Ilse, quick answer.'], [/says Ilse/]],
  ['ferrywoman', ['I ask Finn how old he is and how he died'], [/“Ten,” says Finn/, /went in after a ball/]],
  ['plum-third', [['skip'], ['skip'], 'I ask Hana who taught her'], [/father’s razor/]],
  ['house-count', ['I take the key', 'What does the key open, Edith?'], [/says Edith/]],
] satisfies [string, (string | ['skip'])[], RegExp[]][])(
  'the character who is asked answers: %s %j',
  async (slug, moves, expected) => {
    const replyText = await reply(slug, ...moves);
    for (const line of expected) expect(replyText).toMatch(line);
  },
);

test('lists possible actions when asked, without doing what the player only asks about', async () => {
  expect(await reply('ferrywoman', ['skip'], 'What do we do now, Finn?')).toMatch(/\n1\. Tell him/);
  expect(await reply('fallow-road', 'Saoirse, why don’t you pass?')).not.toContain('Saoirse passes');
  expect(await reply('fallow-road', 'Bernie, will you get in trouble?')).not.toContain('Bernie gets');
});

test.each([
  ['borrowed-winters', 'is it always this cold in here?', /^“[^”]{6,}” says Caelan/],
  ['thorn-ambassador', 'how long have you been waiting?', /^“[^”]{6,}” says Ashkir/],
  ['wrong-window', 'what’s your name?', /Theo/],
  ['quiet-between', 'are you a robot?', /says Juno/],
  ['old-iron', 'are you a machine?', /^“Yes,”/],
])('a question at the start of a story gets an answer: %s, %s', async (slug, typedText, expected) =>
  expect(await reply(slug, typedText)).toMatch(expected),
);

test.each([
  ['snow-line', 'I didn’t do it. I was asleep', /lie down/],
  ['ninth-log', 'someone washed the plate', /^You /],
  ['no-such-monday', 'I made a mistake with the date', /You make a mistake/],
  ['velvet-knives', 'I don’t trust Pip', /^“No\b|on a Monday/],
  ['plum-third', 'who is he?', /“Hana/],
  ['small-sun', 'I live with my mum', /^You live/],
  ['orrin-deep', 'It’s summer', /“Summer/],
])(
  'a message about facts or feelings is not mistaken for an action or a request: %s, %s',
  async (slug, typedText, wrong) => expect(await reply(slug, typedText)).not.toMatch(wrong),
);

test.each([
  // The character who knows the answer gives it, even if another one spoke last.
  ['fallow-road', 'what happens if we lose?', /says Bernie/],
  ['kestrel-bridge', 'whats in it for me', /“Three thousand,” says Dax/],
  ['tideglass', 'what happened to the last acoustics officer?', /He asked for quiet/],
  ['snow-line', 'who’s in charge here?', /I was until \*Thursday/],
  ['plum-third', 'what is this place?', /Hana Okabe.*\n\n“People bring what’s broken/],
])(
  'a common question of new players gets an answer specific to the story: %s, %s',
  async (slug, question, expected) => {
    expect(await reply(slug, question)).toMatch(expected);
  },
);

test.each([
  ['velvet-knives', 'is somebody following us?'],
  ['school-of-losing', 'is the duke lying?'],
  ['kestrel-bridge', 'did someone try to kill him?'],
])('characters do not answer yes or no to questions that the story leaves open: %s, %s', async (slug, typedText) => {
  const replyText = await reply(slug, '1', typedText);
  expect(replyText).toMatch(/^“[^”]{6,}” says/);
  expect(replyText).not.toMatch(/^“(?:Yes|No)\b/);
});

test('short answers use personal pronouns for people and "it" for animals', () => {
  expect(createShortYesNoAnswers('is somebody there')).toEqual({ yes: 'somebody is', no: 'nobody is' });
  expect(createShortYesNoAnswers('is the duke asleep')?.no).toBe('he isn’t');
  expect(createShortYesNoAnswers('has the teacher gone')?.yes).toBe('they have');
  expect(createShortYesNoAnswers('is the dog asleep')?.yes).toBe('it is');
});

test.each([
  ['villain-probation', 'what are you most proud of?', /Malgrath\. Nobody had ever thanked him before/],
  ['school-of-losing', 'what will the general do if he finds out?', /General Voskan wants a sign from heaven/],
  ['tideglass', 'what do we do now?', /^1\. Answer: yes/m],
])(
  'a question without a prepared answer gets an answer about its subject: %s, %s',
  async (slug, question, expected) => {
    expect(await reply(slug, question)).toMatch(expected);
  },
);

test('the last action with an object decides whether the player still has it', async () => {
  expect(await reply('four-miles', 'I drop the spoon. I pick up the spoon.', 'Do I still have the spoon?')).toMatch(
    /^“Yes,”/,
  );
});
