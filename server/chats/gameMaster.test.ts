/*
 * Checks that the old rule set reaches the storyline when the player enables it or the story
 * requires it, and otherwise stays out. Each case builds a minimal playthrough with `play` and
 * inspects the merged result.
 */
import { applyLegacyGameMaster } from './gameMaster';

/**
 * The stat has no `type`, so the `text` expected below must come from the function's default.
 */
const master = {
  _id: 'm',
  name: 'Old rules',
  systemPrompt: 'Everybody has two lives.',
  instruction: 'Call me for fights.',
  statSchema: [{ name: 'Lives', description: 'Two at first' }],
};
const play = (dmEnabled: boolean, dmMode?: 'required') =>
  ({
    settings: { dmEnabled },
    storylineSnapshot: { _id: 's', dmConfigSnapshot: master, dmMode },
  }) as unknown as Parameters<typeof applyLegacyGameMaster>[0];

test.each([
  ['enabled', play(true), true],
  ['disabled', play(false), false],
  ['disabled, but required by the story', play(false, 'required'), true],
])('a legacy game master adds its rules and stats only if it is enabled or required: %s', (_, play, isThere) => {
  const { functionsPrompt, statSchema, toolSettings } = applyLegacyGameMaster(play);
  expect(Boolean(functionsPrompt?.includes('two lives') && functionsPrompt.includes('fights'))).toBe(isThere);
  expect(statSchema?.[0]).toEqual(isThere ? { ...master.statSchema[0], type: 'text' } : undefined);
  expect(toolSettings?.length ?? 0).toBe(isThere ? 2 : 0);
});
