/*
 * Checks rules of four slices by passing actions straight to their reducers, without a store:
 * patching assistant messages, removing queued tracks, moving through the tutorial and letting a
 * settings request expire. The reducers are the default imports; the action creators and selectors
 * come from the same modules' named exports.
 */
import agent, * as assistant from './agentSlice';
import app, * as requests from './appSlice';
import player, * as music from './playerSlice';
import tutorial, * as lessons from './tutorialSlice';

test('assistant message appends text in order and updates its tool calls in place', () => {
  const patch = (patch: assistant.AgentMessagePatch) => assistant.patchAgentMessage({ surface: 's', id: 'm', patch });
  // Tool 't' is reported twice, before and after 'u', to show that the later report merges into
  // the first entry: its name stays, its status changes and its place in the list is kept.
  const steps = [
    assistant.appendAgentMessage({ surface: 's', message: { id: 'm', role: 'renvi', text: '', error: 'lost' } }),
    patch({ appendText: 'Hel' }),
    patch({ tool: { id: 't', name: 'draw', status: 'calling' } }),
    patch({ tool: { id: 'u' }, appendText: 'lo' }),
    patch({ tool: { id: 't', status: 'done' }, status: 'done', error: undefined }),
    assistant.patchAgentMessage({ surface: 'elsewhere', id: 'm', patch: { text: 'x' } }),
    assistant.markAgentSeen({ surface: 'elsewhere', messageId: 'm' }),
  ];
  const { sessions } = steps.reduce(agent, agent(undefined, { type: 'start' }));
  // Patching or marking a session that doesn't exist must not create it.
  expect(Object.keys(sessions)).toEqual(['s']);
  expect(sessions.s?.messages).toEqual([
    {
      id: 'm',
      role: 'renvi',
      text: 'Hello',
      status: 'done',
      error: undefined,
      toolCalls: [{ id: 't', name: 'draw', status: 'done' }, { id: 'u' }],
    },
  ]);
});

test('music queue keeps its current track when other tracks are removed', () => {
  const tracks = ['a', 'b', 'c', 'd'].map(_id => ({ _id, title: _id, url: _id }));
  const current = (index: number, from: number, to: number) => {
    const queue = player(undefined, music.setQueue({ tracks, index }));
    return music.selectCurrentTrack({ player: player(queue, music.removeQueueRange({ from, to })) })?._id;
  };
  expect([current(3, 0, 2), current(0, 1, 3), current(9, 0, 1)]).toEqual(['d', 'a', undefined]);
});

test('the tutorial ends after its last step and stays within its steps', () => {
  const at = (index: number) => [lessons.startTutorial(), lessons.setTutorialStep(index)];
  const after = (...steps: Parameters<typeof tutorial>[1][]) => steps.reduce(tutorial, undefined)!;
  expect(after(...at(99)).stepIndex).toBe(25);
  expect(after(...at(-3), lessons.nextTutorialStep())).toMatchObject({ active: true, stepIndex: 1 });
  expect(after(...at(25), lessons.nextTutorialStep())).toMatchObject({ active: false, stepIndex: 0 });
  // The tutorial wasn't started, so the next step is ignored and the index stays at 4.
  expect(after(lessons.setTutorialStep(4), lessons.nextTutorialStep())).toMatchObject({ active: false, stepIndex: 4 });
});

test('request to focus a settings tab expires after 8 seconds', () => {
  jest.useFakeTimers();
  const { settingsFocus } = app(undefined, requests.setSettingsFocus({ tab: 'main' }));
  // The waits add up: the first check is 7999 ms after the request, the second at exactly 8000 ms,
  // when it no longer counts as fresh.
  const fresh = [7999, 1].map(wait => {
    jest.advanceTimersByTime(wait);
    return requests.isSettingsFocusFresh(settingsFocus);
  });
  expect(fresh).toEqual([true, false]);
  expect(requests.isSettingsFocusFresh(null)).toBe(false);
});
