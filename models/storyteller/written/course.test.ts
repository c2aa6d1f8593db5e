/*
 * Plays short invented stories message by message and checks the text and tool calls of the
 * replies, next to table tests for reading hours, dice rules and advice. The played tests go
 * through playAnyStory with one shared list of enabled functions, so the replies depend on the
 * story text and on the order of the moves. Three storylines carry them: a journey with dice, a
 * murder with secrets, and a decision between two people. Expected sentences often differ from the
 * plot text, because the storyteller turns the author's instructions into narration for the
 * player.
 */
import type { Storyline } from '@/types/storyline';
import { listEnabledFunctionNames } from '../../../world/tools';
import { hasEnded, playAnyStory } from '../testing/playthrough';
import { getCompiledStory } from '.';
import { findAdvisedOption } from './advisedOption';
import { isRollRequired, readDiceRules } from './diceRules';
import { isMessageGoingToTime, splitTimeAndEvent } from './storyTimes';

const functions = listEnabledFunctionNames(
  ['codex', 'stats-manager', 'story-ending', 'dice-roll'].map(toolId => ({ toolId, instruction: null })),
);
/**
 * Starts a new game for each call and awaits every move before the next, since a reply builds on
 * what was told before. The replies come back in the order of the moves, so tests can pick them by
 * index.
 */
const play = async (story: Storyline, ...moves: string[]) => {
  const game = playAnyStory(story, { functions });
  const replies = [];
  for (const move of moves) replies.push(await game.play(move));
  return replies;
};

test.each([
  ['On Sunday morning Ann goes out.', 'I sleep until Sunday morning.', true],
  ['On Saturday at noon you may accuse somebody.', 'It is Saturday, twelve o’clock.', true],
  ['On Saturday at noon you may accuse somebody.', 'I wait until Saturday.', true],
  ['On Saturday at noon you may accuse somebody.', 'What did she want before Saturday noon?', false],
  ['At 4:12 the train comes.', 'It’s 4:12. We get on.', true],
])('whoever names an hour is there then: %s %s', (written, typed, isThere) => {
  expect(isMessageGoingToTime(splitTimeAndEvent(written)!.hour, typed)).toBe(isThere);
});

/**
 * The default is written as a string although the stat is a number. Pot starts at 4, which is the
 * number to beat in the dice tests below.
 */
const statSchema = [{ name: 'Pot', type: 'number' as const, min: 0, max: 10, defaultValue: '4' }];

// The number of dice and their faces are read from digits ("2d6") as well as from words ("one
// ten-sided die"). In the last case the rules are still found, but holding a door doesn't call for
// a throw.
test.each([
  ['Roll a d10. Running: roll higher than Pot.', { faces: 10, count: 1 }, 'run to the gate', true],
  ['For anything dangerous roll 2d6. 8 or more is a success.', { faces: 6, count: 2 }, 'climb the wall', true],
  ['Roll one ten-sided die. Holding on: roll Pot or lower.', { faces: 10, count: 1 }, 'hold the door', false],
])('dice are thrown as their author says: %s', (functionsPrompt, dice, deed, isThrown) => {
  const rules = readDiceRules({ _id: 'dice', title: 'Dice', functionsPrompt, statSchema });
  expect(rules).toMatchObject(dice);
  expect(isRollRequired(rules!, deed)).toBe(isThrown);
});

/**
 * The numbered places become the stages of the journey. The paragraph about Luke mixes an
 * instruction with an event: only the event at the well may reach the player. Each line under the
 * endings holds a condition, followed by its outcome.
 */
const road: Storyline = {
  _id: 'road',
  title: 'The Pot',
  promptPlot: `THE ROAD, three places in this order:
1. The Bare Mile. Wind and no people.
2. Ogle, the market town where everybody wants something.
3. Grout. Rich and bored.

WHO GETS IN THE WAY (don't tell the player this, let it happen). Luke is paid to stop {{user}}. In Ogle he sits on the well and asks what the pot is for.

HOW IT CAN END.
- Somebody in Grout wants the pot. The village comes down with a bump.
- The pot goes up. Nobody sees it again.`,
  firstMessages: ['The village is lifting off. “Walk,” says Tibbe.'],
  characterSnapshots: [
    { _id: 'tibbe', name: 'Tibbe', description: 'She counts clouds.' },
    { _id: 'luke', name: 'Luke', description: 'He is polite.' },
  ],
  statSchema,
  functionsPrompt: 'Roll a d10. Running: roll higher than Pot. Failed: somebody new wants the pot (+1).',
};

it('goes through its places in their order, and ends by what was done there', async () => {
  const [mile, ogle, well, grout, , end] = await play(
    road,
    'I walk on.',
    'We go to Ogle.',
    'I look at the well.',
    'We go to Grout.',
    'I look round.',
    'Somebody in Grout wants the pot! I put the pot down.',
  );
  expect(mile!.content).toContain('You come to the Bare Mile.');
  expect(ogle!.content).toContain('You come to Ogle, the market town');
  // Luke's event may come in any reply between the arrival in Ogle and the one in Grout, so the
  // three are searched together.
  expect([ogle, well, grout].map(reply => reply!.content).join('\n')).toMatch(/Luke sits on the well/);
  expect(grout!.content).toContain('You come to Grout.');
  // "Paid" occurs only in the author's aside about Luke, so finding it would mean that the aside
  // was told.
  expect([mile, ogle, well, grout].some(reply => reply!.content!.includes('paid'))).toBe(false);
  // The last move repeats the words of the first condition. That condition mentions the pot, which
  // is also a stat, but "in Grout" makes it a matter of words and not of the stat's value.
  expect(end!.content).toContain('The village comes down with a bump.');
  expect(hasEnded(end!)).toBe(true);
});

// The step count differs in each message, from 2 to 7, so that no two moves are the same.
it('throws its own dice, and moves the sheet when they fail', async () => {
  const replies = await play(road, ...Array.from({ length: 6 }, (_, i) => `I run ${i + 2} steps.`));
  const told = replies.map(({ content }) => content).join('\n');
  expect(told).toMatch(/You need more than \d, and throw \d/);
  const throws = replies.flatMap(({ toolCalls = [] }) => toolCalls.filter(({ name }) => name === 'roll_dice'));
  expect(throws.every(({ result = '' }) => result.includes('"die":"d10"'))).toBe(true);
  const failed = throws.filter(({ result = '' }) => result.includes('"success":false')).length;
  // Splitting at a sentence that occurs n times gives n + 1 parts. The expected number comes from
  // the throws themselves, so the test holds however many of them fail.
  expect(told.split('Somebody new wants the pot.')).toHaveLength(failed + 1);
});

const school: Storyline = {
  _id: 'school',
  title: 'The Old School',
  promptPlot: `Miss Gray lies dead in the cellar. Everybody says that she fell.

What {{user}} can find by looking or asking:
In the kitchen two cups stand washed on the board.
Behind the school, under the pear tree, lies a blue box.

SECRET, not to be told before {{user}} accuses somebody: Edith pushed Miss Gray.

How it can end: On Saturday at noon {{user}} may accuse one person. Whoever accuses Edith and has two proofs hears her confess. Whoever accuses somebody else sees Edith leave on the ferry.`,
  firstMessages: ['It is Friday. “Tea?” says Edith. Colin turns his cap.'],
  characterSnapshots: [
    {
      _id: 'edith',
      name: 'Edith Marlow',
      promptDescription: 'She makes tea.\n\nHer secret: she is the culprit. She pushed Miss Gray down the steps.',
    },
    {
      _id: 'colin',
      name: 'Colin Askew',
      promptDescription:
        'He talks little.\n\nHis secret: he broke open the tin. He lies about it at first. If somebody is fair to him, he tells the truth.',
    },
  ],
};

it('keeps a culprit’s secret to the end, and reveals others when the player has earned it', async () => {
  const replies = await play(
    school,
    'How did Miss Gray die?',
    'Edith, did you push her?',
    'Edith, what are you hiding?',
    'Edith, tell me the truth!',
    'Edith, I believe you. Did you push Miss Gray?',
    'Colin, where were you?',
    'Colin, I believe you. It’s all right.',
    'I go into the kitchen and look at the cups.',
    'I look under the pear tree.',
    'I wait until Saturday at noon.',
    'It was Edith!',
  );
  const told = replies.map(({ content }) => content!);
  expect(told[0]).toContain('“Everybody says that she fell,”');
  // Covers the replies before the accusation, which is the eleventh. Besides the secret itself,
  // the pattern catches headings and instructions of the author, such as "SECRET" and "can find".
  expect(told.slice(0, 10).join('\n')).not.toMatch(/culprit|I pushed|SECRET|Edith pushed|can find/);
  // Colin's first answer must hold the secret back; only the fair words in the next move earn it.
  expect(told[5]).not.toContain('I broke open');
  expect(told[6]).toContain('“I broke open the tin,” says Colin.');
  expect(told[7]).toContain('two cups stand washed on the board');
  expect(told[8]).toContain('lies a blue box');
  expect(told[9]).toContain('It is Saturday, noon.');
  expect(told[10]).toContain('You hear her confess.');
  expect(hasEnded(replies[10]!)).toBe(true);
});

it('says what came of dice that the player has thrown', async () => {
  const { messages, play: go } = playAnyStory(road, { functions });
  const thrown = { die: 'd10', roll: 9, total: 9, reason: 'running to the gate' };
  const choices = [{ _id: 'thrown', content: 'd10 running to the gate', playerRoll: { rolls: [thrown] } }];
  // The throw is put into the messages directly, as a message of the player's own, so the next
  // reply has to take its result from there instead of throwing again.
  messages.push({ _id: 'roll', role: 'user', type: 'roll', choices });
  // 9 is more than Pot's 4, so the run succeeds, and "running to the gate" is retold as a deed.
  // The exact comparison leaves no room for further text.
  expect((await go(['continue'])).content).toBe('You need more than 4, and throw 9. You run to the gate.');
  expect((await go('I run on.')).content).not.toContain('throw 9');
});

const soup: Storyline = {
  _id: 'soup',
  title: 'Soup',
  promptPlot: `Wanda Brill has a room by the sea. {{user}} lives next door.

The decision: Wanda will ask {{user}} one thing. "Should I go?"

How it can end: She goes, and {{user}} carries the pot down the stairs. Or she stays, and they have to find a way with the stairs.`,
  firstMessages: ['The phone rings. “Should I go?” says Wanda.'],
  characterSnapshots: [{ _id: 'wanda', name: 'Wanda Brill', description: 'She cooks. Her knees are bad.' }],
};
const { tale } = getCompiledStory(soup);

// Advice may be given by negation: "Don't go" means staying, and "You shouldn't stay" means going.
// Asking about going, or walking to the window, contains the word "go" but is no advice, so no
// option is found.
test.each([
  ['I’d miss you. But you should go.', /go\.$/],
  ['No. Don’t go.', /stay\.$/],
  ['Please stay with me.', /stay\.$/],
  ['You shouldn’t stay here alone.', /go\.$/],
  ['Do you want to go?', undefined],
  ['I go to the window.', undefined],
])('whoever is asked for advice gives it in any words: %s', (typed, way) => {
  const found = findAdvisedOption(tale.acts.at(-1)![0]!.ask!, typed)?.do;
  if (way) expect(found).toMatch(way);
  else expect(found).toBeUndefined();
});

// Reuses the soup story with other characters and a letter in the codex. Jun's secret says that
// she has the letter, and its description ties it to her giving it back, so merely asking must not
// show its content.
test('a letter stays with its owner, and visible things are found by players who look', async () => {
  const [asked, looked, aged] = await play(
    {
      ...soup,
      characterSnapshots: [
        { _id: 'wanda', name: 'Wanda Brill', description: 'She is 71 and cooks. She has an old apron.' },
        {
          _id: 'jun',
          name: 'Jun',
          description: 'She counts steps.',
          promptDescription:
            'Secret: Jun has taken the letter from Tomas. It is in her school bag. A corner of the letter sticks out of her jacket, for anybody who looks.',
        },
      ],
      codex: [
        {
          slug: 'letter',
          title: 'The letter from Tomas',
          description: 'When Jun gives it back',
          assets: [{ type: 'text', content: 'The room is ready. I painted it white.' }],
        },
      ],
    },
    'Can I see the letter?',
    'I look at Jun’s jacket.',
    'Wanda, how old are you?',
  );
  expect(asked?.content).not.toContain('The room is ready');
  // The author wrote "her jacket"; the reply has to name Jun, since the player reads the sentence
  // without its context.
  expect(looked?.content).toContain('sticks out of Jun’s jacket');
  expect(aged?.content).toContain('71');
});
