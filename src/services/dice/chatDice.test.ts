/*
 * Drives the dice controller through the real Redux store, with hand-made stream ticks, and looks
 * at what the overlay shows and which flags the chat gets. `follow` must run before the ticks. The
 * function it returns ends the subscriptions, which would otherwise go on reacting in later tests,
 * because the store is shared.
 */
import {
  applyStreamTick,
  setDmComplete,
  setLocalStreaming,
  setPendingRollChoiceId,
  setStreamingChoice,
} from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { MessageChoice } from '@/types/message';
import { createChatDiceController } from './chatDice';

const live = () => store.getState().chat;
const tell = (choice: MessageChoice) => store.dispatch(applyStreamTick({ message: null, running: true, choice }));

test('a reply waits for the animation of dice that arrive at its end', () => {
  const { playback, follow } = createChatDiceController();
  const stop = follow();
  store.dispatch(setDmComplete(false));
  store.dispatch(setPendingRollChoiceId(null));
  const result = JSON.stringify({ rolls: [{ roll: 14 }] });
  tell({ _id: 'reply', toolCalls: [{ id: 'a', name: 'roll_d20', status: 'completed', result }] });
  store.dispatch(setStreamingChoice(null));
  expect(playback.shown.get()?.event.target).toBe(14);
  // The die is still rolling when the choice becomes null, so the id of the last choice is kept as
  // pending.
  expect([live().pendingRollChoiceId, live().dmComplete]).toEqual(['reply', false]);
  stop();
  // Stopping disposes the playback, which marks the rolls as shown even though no die has landed.
  expect(live().dmComplete).toBe(true);
});

test('a reply without dice doesn’t wait for an animation', () => {
  const stop = createChatDiceController().follow();
  store.dispatch(setPendingRollChoiceId(null));
  tell({ _id: 'reply', content: 'Hello' });
  store.dispatch(setStreamingChoice(null));
  expect(live().pendingRollChoiceId).toBeNull();
  stop();
});

test('a character sheet change is shown after the reply has finished streaming', () => {
  const { playback, follow } = createChatDiceController();
  const stop = follow();
  // While this is true, the sheet change stays held, even if the 200 ms timer runs out.
  store.dispatch(setLocalStreaming(true));
  const result = JSON.stringify({ changes: [{ character: 'Mira', reset: true }] });
  tell({ _id: 'reply', toolCalls: [{ id: 'b', name: 'update_character_stats', status: 'completed', result }] });
  store.dispatch(setStreamingChoice(null));
  expect(playback.shown.get()).toBeNull();
  store.dispatch(setLocalStreaming(false));
  expect(playback.shown.get()?.event.character).toBe('Mira');
  stop();
});
