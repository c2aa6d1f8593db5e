/*
 * Covers two rules of a running story: whether honor mode applies and can still be changed, and
 * which ending a message holds. The chats and messages are partial objects cast to the full types,
 * so they contain just the fields that matter to a case. Endings are read through
 * `getEndingFromMessage`, which also exercises the choice and tool call steps behind it.
 */
import type { ChatInfo } from '@/types/chat';
import type { Message, ToolCall } from '@/types/message';
import { honorModeChangeable, isHonorMode } from './honorMode';
import { endingTypeColors, getEndingFromMessage } from './storyEnding';

const chat = (honorMode: unknown, settings: object, messageCount = 1) =>
  ({ storylineSnapshot: { honorMode }, settings, messageCount }) as unknown as ChatInfo;

// The two booleans are the expected results of `isHonorMode` and `honorModeChangeable`, in that
// order. Rows without a message count use 1; the last row passes 2 to stand for a story that has
// progressed.
it.each([
  ['required by the story, despite the chat’s settings', chat('required', { honorMode: false }), true, false],
  ['enabled in the settings, but not offered by the story', chat(null, { honorMode: true }), true, false],
  ['disabled if the setting is text instead of a boolean', chat('default-on', { honorMode: 'true' }), false, true],
  ['not changeable after the story has progressed', chat('default-off', {}, 2), false, false],
])('detects honor mode and whether it can be changed: %s', (_name, info, is, changeable) => {
  expect([isHonorMode(info), honorModeChangeable(info)]).toEqual([is, changeable]);
});

it('does not allow changing honor mode after the player has answered the opening message', () => {
  // The chat still counts one message, as in the changeable row above, so here the passed message
  // is what rules out a change.
  const answered = { role: 'assistant', _triggerByMessageId: '1' } as Message;
  expect(honorModeChangeable(chat('default-on', {}), answered)).toBe(false);
});

/**
 * Strings are passed on as they are, which lets a case supply broken JSON; other values are
 * encoded as a tool result would be.
 */
const end = (result: unknown, display?: object): ToolCall =>
  ({
    id: '1',
    name: 'end_story',
    result: typeof result === 'string' ? result : JSON.stringify(result),
    display,
  }) as ToolCall;
/**
 * There is no `choiceIndex`, so the single choice is found through the default of 0.
 */
const told = (toolCalls: ToolCall[], more: object = {}) =>
  ({ _id: 'm', role: 'assistant', choices: [{ _id: 'c', toolCalls, ...more }] }) as Message;

it.each([
  [
    'uses the call that ended the story, not a later one',
    told([end({ ended: true, title: 'Home' }), end({ ended: false })]),
    ['Home', 'neutral', ''],
  ],
  [
    'prefers the texts prepared for display',
    told([end({ ended: true, title: 'a' }, { title: 'b', endingType: 'true', epilogue: 'c' })]),
    ['b', 'true', 'c'],
  ],
  ['finds none in an invalid result', told([end('{"ended"')]), null],
  ['finds none in a reply that is still streaming', told([end({ ended: true })], { streaming: true }), null],
  ['finds none in a player’s message', { ...told([end({ ended: true })]), role: 'user' } as Message, null],
])('reads the story’s ending from a message: %s', (_name, message, expected) => {
  const ending = getEndingFromMessage(message);
  // `ending &&` lets null through, so the same assertion serves the cases without an ending.
  expect(ending && [ending.title, ending.endingType, ending.epilogue]).toEqual(expected);
});

it('uses the colours of a neutral ending for an unknown ending type', () => {
  // `toBe` compares identity: an unknown type must return the very tuple used for neutral.
  expect(endingTypeColors('odd')).toBe(endingTypeColors('neutral'));
});
