/*
 * Checks each preset against the limits for its texts, so that a preset which has grown too long
 * fails here under its own key.
 */
import { countTokens, warmTokenizer } from '@/helpers/text/tokens';
import { presets } from '.';

// The token counts below need the tokenizer, so it is prepared once before the first case runs.
beforeAll(warmTokenizer);

test.each(Object.entries(presets))('the preset %s respects the length limits of the editors', (_name, preset) => {
  // Optional parts fall back to empty values, which pass every limit.
  const { functionsPrompt, functionsReminder = '', statSchema, codex = [] } = preset;
  expect(countTokens(functionsPrompt)).toBeLessThanOrEqual(10_000);
  expect(countTokens(functionsReminder)).toBeLessThanOrEqual(100);
  for (const { name, description = '', instruction = '', defaultValue } of statSchema) {
    // Letters, digits and spaces only, 1 to 30 of them: a name such as `Hit-Points` would fail.
    expect(name).toMatch(/^[A-Za-z0-9 ]{1,30}$/);
    expect(countTokens(description)).toBeLessThanOrEqual(50);
    expect(countTokens(instruction)).toBeLessThanOrEqual(500);
    // Number stats give their default as text too, such as '10'; a missing default is fine.
    if (defaultValue !== undefined) expect(typeof defaultValue).toBe('string');
  }
  for (const { title, description = '', assets = [] } of codex) {
    expect(title.length).toBeLessThanOrEqual(80);
    expect(countTokens(description)).toBeLessThanOrEqual(50);
    for (const asset of assets) if (asset.type === 'text') expect(countTokens(asset.content)).toBeLessThanOrEqual(1000);
  }
});
