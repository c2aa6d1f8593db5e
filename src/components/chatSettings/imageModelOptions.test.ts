/*
 * Pins how image model prices turn into credits and in which order the options are listed.
 */
import { buildImageModelOptions, imageModelCost } from './imageModelOptions';

/**
 * Called without arguments it gives a model with no price, which must cost 0 just like null.
 */
const model = (costPerImage?: number, markupPercent?: number) => ({ _id: 'm', name: 'M', costPerImage, markupPercent });

// A price of 0.0125 is 1.25 credits; the 15 percent markup makes that 1.4375, rounded to 1.44.
test.each([
  [model(0.0125, 15), 1.44],
  [model(0.04, 30), 5.2],
  [model(), 0],
  [null, 0],
])('a picture generated with model %j costs %s credits', (painter, credits) =>
  expect(imageModelCost(painter)).toBe(credits),
);

test('lists the default model first, and the option for no picture only when requested', () => {
  const choice = {
    models: [model(0.02)],
    defaultTitle: 'Usual',
    perImageLabel: 'free ones a picture',
    paidLabel: 'paid ones',
  };
  expect(buildImageModelOptions(choice).map(({ key }) => key)).toEqual(['default', 'm']);
  const withNone = buildImageModelOptions({ ...choice, noImageTitle: 'None' });
  expect(withNone.map(({ key }) => key)).toEqual(['default', 'none', 'm']);
  expect(withNone.at(-1)?.description).toBe('~2 free ones a picture');
  // The default option takes index 0, so the premium model is the second entry.
  const [, dear] = buildImageModelOptions({ ...choice, models: [{ ...model(0.02), premium: true }] });
  expect(dear?.description).toBe('~2 paid ones');
});
