/*
 * Checks rules of the constants that the compiler can't: the conversion of background colours, the
 * grouping of credit purposes and the order of the layers.
 */
import { chatBackgroundRgb } from './chatText';
import { LAYER_Z_INDEXES } from './layers';
import {
  purposeTypesForGroups,
  RESERVATION_PURPOSE_GROUPS,
  TRANSACTION_PURPOSE_GROUP_MAP,
  TRANSACTION_PURPOSE_GROUPS,
} from './ledger';

// The "#" is optional and case doesn't matter. The last three rows are not six-digit colours, so
// they give the same result as black.
it.each([
  ['#1A0F0F', '26,15,15', '46,36,39'],
  ['1a0f0f', '26,15,15', '46,36,39'],
  ['#FFFFFF', '255,255,255', '255,255,255'],
  ['#000000', '0,0,0', '22,22,26'],
  ['#abc', '0,0,0', '22,22,26'],
  ['red', '0,0,0', '22,22,26'],
  [undefined, '0,0,0', '22,22,26'],
])('converts the background colour %s to RGB channels', (colour, plain, lifted) => {
  expect([chatBackgroundRgb(colour), chatBackgroundRgb(colour, true)]).toEqual([plain, lifted]);
});

it('groups the purposes of credit transactions and reservations', () => {
  // A purpose listed in two groups counts twice here. The number has to change whenever a purpose
  // is added or removed.
  expect(TRANSACTION_PURPOSE_GROUPS.flatMap(group => group.purposes)).toHaveLength(57);
  // The order of groups and purposes is compared too. Illustration must have the same purposes for
  // reservations as for transactions.
  expect(RESERVATION_PURPOSE_GROUPS.map(group => [group.slug, group.purposes.join(' ')])).toEqual([
    [
      'chat',
      'chat-message chat-response-options chat-summary arc-summary stream-tts visual-novel chat-llm chat-tts message-assist chat-mini-game service-agent',
    ],
    ['illustration', TRANSACTION_PURPOSE_GROUP_MAP.illustration!.purposes.join(' ')],
    ['video', 'video-generation generate-video-scene regenerate-video-beat'],
    ['audio', 'voice-design music-generation lyrics-generation narration-generation voice-generation'],
  ]);
});

it('returns the purposes of the chosen groups without duplicates', () => {
  // The unknown group adds nothing, nor does the repeated "video": the 15 are three video purposes
  // and 12 from chat. Groups come in the order in which they were chosen.
  const chosen = purposeTypesForGroups(['video', 'chat', 'nothing', 'video'], TRANSACTION_PURPOSE_GROUP_MAP);
  expect(chosen).toHaveLength(15);
  expect(chosen.slice(0, 4)).toEqual([
    'video-generation',
    'generate-video-scene',
    'regenerate-video-beat',
    'chat-message',
  ]);
});

it('lists the z-indexes of all layers in ascending order without duplicates', () => {
  // `Object.values` follows the order of declaration, so a new layer must be declared at its place
  // in the stack. The comparison function is needed because `sort` otherwise compares numbers as
  // text, with 1000 before 90.
  const order = Object.values(LAYER_Z_INDEXES);
  expect(order).toEqual([...new Set(order)].sort((a, b) => a - b));
});
