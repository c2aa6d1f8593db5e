/*
 * Checks the dice rules at two levels. The first tests parse short instructions and look at the
 * resulting rules directly, without a game. The last two play a whole story and compare the
 * replies with the dice throws they contain. Both levels share one stat whose default of 4 is the
 * number that rolls are compared with.
 */
import type { Storyline } from '@/types/storyline';
import { listEnabledFunctionNames } from '../../../world/tools';
import { playAnyStory } from '../testing/playthrough';
import { isRiskyAction, parseDiceRules } from './diceRules';

const functions = listEnabledFunctionNames(
  ['codex', 'stats-manager', 'story-ending', 'dice-roll'].map(toolId => ({ toolId, instruction: null })),
);
const play = async (story: Storyline, ...moves: string[]) => {
  // All moves go to one game and are awaited in turn, so each reply builds on the state that the
  // previous move left.
  const game = playAnyStory(story, { functions });
  const replies = [];
  for (const move of moves) replies.push(await game.play(move));
  return replies;
};

/**
 * The default is a string, as in a stored schema, and must be converted to a number before it can
 * serve as a target.
 */
const statSchema = [{ name: 'Pot', type: 'number' as const, min: 0, max: 10, defaultValue: '4' }];

// The second row names no action, so "climb" counts as risky by the general pattern. In the third,
// "Holding on" becomes "hold on", and "hold the door" lacks the particle, so nothing is thrown.
test.each([
  ['Roll a d10. Running: roll higher than Pot.', { faces: 10, count: 1 }, 'run to the gate', true],
  ['For anything dangerous roll 2d6. 8 or more is a success.', { faces: 6, count: 2 }, 'climb the wall', true],
  ['Roll one ten-sided die. Holding on: roll Pot or lower.', { faces: 10, count: 1 }, 'hold the door', false],
  ['Roll a twenty-sided die. Climbing: roll 12 or more.', { faces: 20, count: 1 }, 'climb the wall', true],
])('dice rules are read from the author’s instructions: %s', (functionsPrompt, dice, actionText, isThrown) => {
  const rules = parseDiceRules({ _id: 'dice', title: 'Dice', functionsPrompt, statSchema });
  expect(rules).toMatchObject(dice);
  expect(isRiskyAction(rules, actionText)).toBe(isThrown);
});

// The text splits at "or" into two parts. The first has an amount but no stat and borrows Pot from
// the whole sentence; the second has no amount and is dropped. Nothing is left to narrate, hence
// the stock sentence.
it('reads a consequence that only changes a stat', () => {
  const functionsPrompt = 'Roll a d10 for Pot.\n\nFailed: (-2) or lose some Pot.';
  const rules = parseDiceRules({ _id: 'dice', title: 'Dice', functionsPrompt, statSchema });
  expect(rules?.mishaps).toEqual([{ narration: 'It does not work.', stats: { Pot: -2 } }]);
});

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

it('rolls the author’s dice, and narrates the consequence of each failed roll', async () => {
  // The number of steps differs in each move, so no message repeats another.
  const replies = await play(road, ...Array.from({ length: 6 }, (_, i) => `I run ${i + 2} steps.`));
  const replyText = replies.map(({ content }) => content).join('\n');
  expect(replyText).toMatch(/You need more than \d, and roll \d/);
  const throws = replies.flatMap(({ toolCalls = [] }) => toolCalls.filter(({ name }) => name === 'roll_dice'));
  expect(throws.every(({ result = '' }) => result.includes('"die":"d10"'))).toBe(true);
  const failed = throws.filter(({ result = '' }) => result.includes('"success":false')).length;
  // Splitting gives one piece more than there are occurrences, so this demands exactly one
  // consequence for each failed roll.
  expect(replyText.split('Somebody new wants the pot.')).toHaveLength(failed + 1);
});

it('narrates the outcome of a dice roll made by the player', async () => {
  const { messages, play: go } = playAnyStory(road, { functions });
  // The throw carries no target of its own, so the author's rule decides: 9 is more than 4.
  const thrown = { die: 'd10', roll: 9, total: 9, reason: 'running to the gate' };
  const choices = [{ _id: 'thrown', content: 'd10 running to the gate', playerRoll: { rolls: [thrown] } }];
  messages.push({ _id: 'roll', role: 'user', type: 'roll', choices });
  expect((await go(['continue'])).content).toBe('You need more than 4, and roll 9. You run to the gate.');
  // The outcome belongs to one turn only and must not come back in the next.
  expect((await go('I run on.')).content).not.toContain('run to the gate');
});
