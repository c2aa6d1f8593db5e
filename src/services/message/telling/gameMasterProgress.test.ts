/*
 * Checks how progress events of the game master tool become lines of text, one per round. Events
 * travel as they do in a tool call, serialised into the result's JSON, so parsing is covered
 * together with grouping, sorting and wording. The expected strings come from the real
 * translations.
 */
import { i18n } from '@/config/i18n';
import { createGameMasterTimeline, type GameMasterProgressEvent } from './gameMasterProgress';

const calling = { status: 'calling', arguments: '{"situation":"A locked gate."}' } as const;
const call = (events: GameMasterProgressEvent[] | undefined, more = {}) => ({
  id: 'a',
  name: 'engage_vovoruv_azuv',
  result: JSON.stringify({ dmProgress: events }),
  ...more,
});
/**
 * Joins round number and text into one string, so that a table row checks order and wording
 * together.
 */
const rounds = (...events: GameMasterProgressEvent[]) =>
  createGameMasterTimeline([call(events)], i18n.t).rounds.map(({ round, text }) => `${round}: ${text}`);

test.each<[GameMasterProgressEvent[], string[]]>([
  [
    [{ round: 1, type: 'rolling', character: 'Mira', advantage: true, disadvantage: true, reason: 'the jump' }],
    ['1: 🎲 Rolling for Mira (advantage) — the jump'],
  ],
  [
    [
      { round: 2, type: 'updating_stats', fields: ['Alive', '', 'Condition'] },
      { round: 2, type: 'updating_stats', fields: ['Alive', 'HP', 'MP'], character: 'Odo' },
    ],
    ['2: 📊 Updating stats for character · 📊 Updating HP, MP for Odo'],
  ],
  [
    [
      { round: 3, type: 'concluding' },
      { round: 1, type: 'engaged' },
      { round: 3, type: 'concluding' },
      { round: 3, type: 'rejecting' },
      { round: 3, type: 'concluding' },
    ],
    ['1: Thinking…', '3: 📜 Concluding… · 🚫 Rejecting action… · 📜 Concluding…'],
  ],
  [[{ type: 'concluding' }, { round: 0, type: 'concluding' }, { round: -2, type: 'concluding' }], []],
])('the game master progress %j is shown as %j', (events, lines) => expect(rounds(...events)).toEqual(lines));

test('the game master timeline shows the running call’s situation and an earlier call’s rounds', () => {
  // The running call has no events yet: `undefined` is dropped by `JSON.stringify`, which leaves
  // "{}". The rounds therefore come from the first call, whose event without a type still opens a
  // round.
  const { situation, rounds: told } = createGameMasterTimeline(
    [call([{ round: 1 }]), call(undefined, calling)],
    i18n.t,
  );
  expect(situation).toBe('A locked gate.');
  expect(told).toHaveLength(1);
});
