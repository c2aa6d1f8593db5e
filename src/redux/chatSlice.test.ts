/*
 * Checks how the chat reducer handles stream ticks and character sheets. Each case calls the
 * reducer directly on a plain state, without a store, and reads the returned state, so no case can
 * affect another.
 */
import type { Message } from '@/types/message';
import chat, * as actions from './chatSlice';

/**
 * An undefined state and an action that no reducer handles yield the initial state.
 */
const empty = chat(undefined, { type: 'start' });
const message: Message = { _id: 'm', role: 'assistant', choices: [{ _id: 'old' }] };

test('stream update changes the message, its choice and the running flag together', () => {
  const streaming = chat(empty, actions.setStreamingMessage(message));
  const choice = { _id: 'new', content: 'Once' };
  const tick = actions.applyStreamTick({
    message: current => current && { ...current, choiceIndex: 1, choices: [...current.choices, choice] },
    running: true,
    choice,
  });
  expect(chat(streaming, tick)).toMatchObject({
    streamingMessage: { choiceIndex: 1, choices: [{ _id: 'old' }, choice] },
    streamingChoice: choice,
    streamingRunning: true,
  });
  // With nothing streaming, the updater receives null and passes it on, so a late tick cannot
  // create a message.
  expect(chat(empty, tick).streamingMessage).toBeNull();
  expect(chat(streaming, actions.applyStreamTick())).toMatchObject({ streamingMessage: null, streamingRunning: false });
});

// The rows cover sheets wrapped together with a choice id, bare sheets, and null.
test.each([
  [{ state: { ann: {} }, choiceId: 'c1' }, { ann: {} }, 'c1'],
  [{ ann: {} }, { ann: {} }, null],
  [null, {}, null],
])('character sheets are set from %j', (payload, sheets, choiceId) => {
  const { characterState, characterStateChoiceId } = chat(empty, actions.setCharacterState(payload));
  expect([characterState, characterStateChoiceId]).toEqual([sheets, choiceId]);
});
