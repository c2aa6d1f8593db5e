/*
 * Checks which dice rolls of tool calls are replayed, and that a player's roll survives the
 * conversion to a tool call.
 */
import { overlayRollsFromToolCalls, playerRollToToolCalls } from './rolls';

/**
 * Tool results arrive as JSON text, so the rolls are serialised here too.
 */
const call = (name: string, ...rolls: unknown[]) => ({ id: name, name, result: JSON.stringify({ rolls }) });

// Only a boolean true marks a roll as minor, so the one with the text 'true' is still replayed.
it.each([
  [
    'uses the value if there is no roll, and skips a roll that is text',
    [call('roll_dice', { value: 7 }, { roll: 'six' })],
    [7],
  ],
  [
    'skips game master rolls without a success or failure',
    [call('engage_vovoruv_azuv', { roll: 3 }, { roll: 4, success: false })],
    [4],
  ],
  ['skips minor rolls', [call('roll_d20', { roll: 5, minor: true }, { roll: 6, minor: 'true' })], [6]],
  [
    'skips other tools and invalid results',
    [call('read_codex', { roll: 1 }), { id: 'x', name: 'roll_dice', result: '{' }],
    [],
  ],
])('replays dice rolls of tool calls: %s', (_name, calls, expected) => {
  expect(overlayRollsFromToolCalls(calls).map(({ roll }) => roll)).toEqual(expected);
});

it('replays both dice of a player’s roll with advantage', () => {
  const [roll] = overlayRollsFromToolCalls(playerRollToToolCalls({ rolls: [{ roll: 17, dice: [3, 17] }] }));
  expect(roll).toMatchObject({ roll: 17, rolls: [3, 17] });
  // Without rolls there is no tool call at all.
  expect(playerRollToToolCalls({ rolls: [] })).toEqual([]);
});
