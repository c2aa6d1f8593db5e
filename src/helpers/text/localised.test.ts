/*
 * Checks how story fields are localised, how the {{user}} and {{char}} placeholders are filled,
 * and how picture prices, media URLs and record IDs are handled. The tests share one interface
 * language, Brazilian Portuguese, which is set before the first of them runs. Tests that need
 * another language pass it as the last argument and leave the shared setting alone. The tables of
 * cases are built while the file loads, before that language is set, so they must not depend on
 * it.
 */
import { i18n } from '@/config/i18n';
import { MEDIA_URL } from '@/config/platform';
import { transformImageUrl } from '@/helpers/media/mediaUrls';
import { getModelPrice } from '@/helpers/text/prices';
import type { GenerationModel } from '@/types/media';
import { getLocalisedField, isValidObjectId, replaceUser, replaceUserPlainText } from './localised';

// Returning the promise makes Jest wait for the language, which `getLocalisedField` reads anew at
// each call.
beforeAll(() => i18n.changeLanguage('pt-BR'));

/**
 * The title has an empty translation, and the plot has one for "pt-BR" next to a different one for
 * "pt". A lookup that skipped empty texts or shortened the language code would fail.
 */
const story = {
  title: 'Plain',
  locale: { data: { title: '' } },
  searchFields: { 'pt-BR': { plot: 'Enredo' }, pt: { plot: 'other' } },
  plot: 'Plot',
  scenarios: [{ text: 'First' }],
};

it('returns the translated field if there is one, otherwise the original', () => {
  expect(getLocalisedField(story, 'title')).toBe('');
  expect(getLocalisedField(story, 'plot')).toBe('Enredo');
  expect(getLocalisedField({ snapshot: story }, 'plot', 'snapshot')).toBe('Enredo');
  expect(getLocalisedField(story, 'scenarios.0.text')).toBe('First');
  expect(getLocalisedField(story, 'scenarios.1.text')).toBeUndefined();
  expect(getLocalisedField(null, 'title')).toBeUndefined();
});

it('inserts names into placeholders unchanged, and escapes them in HTML', () => {
  const player = { defaultCharacter: { name: "$& <img src=x onerror='a'> {{char}}" } };
  const text = '{{user}} meets {{char}}';
  // In a plain replacement string, "$&" would expand to the matched placeholder. A second pass
  // over the result would turn the "{{char}}" inside the name into "Ann".
  expect(replaceUserPlainText(text, player, { name: 'Ann' })).toBe("$& <img src=x onerror='a'> {{char}} meets Ann");
  expect(replaceUser(text, player, { name: 'Ann' })).toBe(
    '<span style="color: orange">$&amp; &lt;img src=x onerror=&#39;a&#39;&gt; {{char}}</span> meets ' +
      '<span style="color: orange">Ann</span>',
  );
  // The word for the player falls back to the current language here, and without a character
  // "{{char}}" stays as it is.
  expect(replaceUserPlainText('{{user}}, {{user}} and {{char}}', null, null, 'tlh')).toBe('Você, Você and {{char}}');
  expect(replaceUser(undefined)).toBeUndefined();
});

// A verb changes if it directly follows the placeholder, so "tries" becomes "try" but "watches"
// stays. After "gives" the player is the object, so "lessons" keeps its s.
it.each([
  ['{{user}} is the second cook, and {{user}} has a plan.', 'You are the second cook, and you have a plan.'],
  ['What {{user}} has weighed', 'What you have weighed'],
  [
    'Nobody sees what {{user}} carries. {{user}} tries, watches and waits.',
    'Nobody sees what you carry. You try, watches and waits.',
  ],
  ['{{user}}’s ship gives {{user}} lessons in {{user}}’s sleep.', 'Your ship gives you lessons in your sleep.'],
  ['When {{user}} always misses the bus', 'When you always misses the bus'],
  [
    '“Get in the boat, {{user}}.”\n\n*{{user}}* is late. “{{user}}?”',
    '“Get in the boat, you.”\n\n*You* is late. “You?”',
  ],
])('addresses a player without a name as “you”: %s', (text, told) => {
  expect(replaceUserPlainText(text, null, null, 'en')).toBe(told);
  expect(replaceUserPlainText(text, { defaultCharacter: { name: 'Ann' } }, null, 'en')).toContain('Ann');
});

const model = (more: Partial<GenerationModel>) => ({ _id: 'm', name: 'Model', costPerImage: 0.04, ...more });
/**
 * The default is not the first option, which keeps two fallbacks apart: no quality gives "high" (8
 * credits), an unknown one gives the first option (2 credits).
 */
const tiers = {
  enabled: true,
  default: 'high',
  options: [
    { key: 'low', costPerImage: 0.02 },
    { key: 'high', costPerImage: 0.08 },
  ],
};

// Rounding shows in 0.0333 × 1.5 = 0.04995 base units: 4.995 credits become 5.
it.each([
  [model({ markupPercent: 25 }), {}, 5],
  [model({ markupPercent: 25, costPerInputImage: 0.01 }), { inputImageCount: 2 }, 7.5],
  [model({}), { inputImageCount: 3 }, 4],
  [model({ qualityConfig: tiers }), {}, 8],
  [model({ qualityConfig: tiers }), { quality: 'unknown' }, 2],
  [model({ qualityConfig: { ...tiers, options: [] } }), { quality: 'high' }, 4],
  [model({ costPerImage: 0.0333, markupPercent: 50 }), {}, 5],
  [null, {}, 0],
])('computes the price of a picture (case %#)', (priced, options, price) => {
  expect(getModelPrice(priced, options)).toBe(price);
});

it('rewrites storage bucket URLs to the media host', () => {
  const bucket = 'https://storage.googleapis.com/veskara-local/';
  expect(transformImageUrl(`${bucket}a%2Fb.jpg`)).toBe(`${MEDIA_URL}/a/b.jpg`);
  expect(transformImageUrl('https://other.example/a%2Fb.jpg')).toBe('https://other.example/a%2Fb.jpg');
});

it('recognises valid record IDs', () => {
  // The second ID has 23 digits instead of 24, and 12 is not a string.
  expect(['ABCDEF0123456789abcdef01', 'ABCDEF0123456789abcdef0', 12].map(isValidObjectId)).toEqual([
    true,
    false,
    false,
  ]);
});
