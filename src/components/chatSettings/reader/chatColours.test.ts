/*
 * Checks how stored and typed chat colours are interpreted: matching them to a preset, falling
 * back to defaults and completing typed text.
 */
import { CHAT_TEXT_COLOR_PRESETS } from '@/constants/chatText';
import { findActiveColourPreset, getChatBackgroundColour, getChatTextColour, parseTypedColour } from './chatColours';

const ember = CHAT_TEXT_COLOR_PRESETS.find(({ key }) => key === 'ember')!.colors as Record<string, string>;
/**
 * The same preset in lower case, to prove that matching ignores case.
 */
const lower = Object.fromEntries(Object.entries(ember).map(([key, colour]) => [key, colour.toLowerCase()]));

// Nothing stored counts as 'classic'. One differing colour is enough to lose the match, even if
// the rest equals a preset.
it.each([
  ['nothing', {}, 'classic'],
  ['a preset in lower case', lower, 'ember'],
  ['a preset and a different tracker colour', { ...ember, tracker: '#123456' }, undefined],
  ['a custom colour', { dialogue: '#123456' }, undefined],
])('finds the active colour preset with %s stored', (_, stored, preset) => {
  expect(findActiveColourPreset(stored)).toBe(preset);
});

// The short form '#abc' counts as invalid, and unfinished input such as '#ff' passes unchanged so
// that typing can go on.
it('replaces invalid chat colours with defaults, and adds a missing # to typed colours', () => {
  expect(getChatTextColour('dialogue', { dialogue: 'orange' })).toBe('#E18A24');
  expect(getChatTextColour('bold', {})).toBeUndefined();
  expect([getChatBackgroundColour('#1A0F0F'), getChatBackgroundColour('#abc'), getChatBackgroundColour(null)]).toEqual([
    '#1A0F0F',
    '#000000',
    '#000000',
  ]);
  expect([' ff8800', '#ff', ''].map(parseTypedColour)).toEqual(['#ff8800', '#ff', '']);
});
