import { countTokensOnce } from '@/helpers/story/functionTokens';
import { warmTokenizer } from '@/helpers/text/tokens';
import { presets } from '.';

beforeAll(warmTokenizer);

test.each(Object.entries(presets))('%s stays within what its editors let authors write', (_name, preset) => {
  const { functionsPrompt, functionsReminder = '', statSchema, codex = [] } = preset;
  expect(countTokensOnce(functionsPrompt)).toBeLessThanOrEqual(10_000);
  expect(countTokensOnce(functionsReminder)).toBeLessThanOrEqual(100);
  for (const { name, description = '', instruction = '', defaultValue } of statSchema) {
    expect(name).toMatch(/^[A-Za-z0-9 ]{1,30}$/);
    expect(countTokensOnce(description)).toBeLessThanOrEqual(50);
    expect(countTokensOnce(instruction)).toBeLessThanOrEqual(500);
    if (defaultValue !== undefined) expect(typeof defaultValue).toBe('string');
  }
  for (const { title, description = '', assets = [] } of codex) {
    expect(title.length).toBeLessThanOrEqual(80);
    expect(countTokensOnce(description)).toBeLessThanOrEqual(50);
    for (const asset of assets)
      if (asset.type === 'text') expect(countTokensOnce(asset.content)).toBeLessThanOrEqual(1000);
  }
});
