/*
 * Pins the prices of adaptations to worked amounts, so a change of rate, rounding or default shows
 * up as a different number. Models are built from a bare stub plus the rates under test. The
 * expected values imply 100 credits to the dollar, which makes most rows easy to check by hand.
 */
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';
import { findChosenAdaptationModel } from './adaptationModels';
import {
  countBilledReferenceImages,
  estimateVideoSceneMana,
  getIllustrationPrice,
  getMangaPrice,
  getNarrationPrice,
  getReplySongPrice,
  getScenePicturePrice,
  getVisualNovelPrice,
} from './adaptationPrices';

const model = (rest: Partial<GenerationModel>): GenerationModel => ({ _id: 'm', name: 'M', ...rest });
/**
 * Passes the suitability test for both drawing and editing, so it can serve any of the visual
 * novel's picture kinds.
 */
const painter = (rest: Partial<GenerationModel>) =>
  model({ actions: ['generate', 'edit'], visualNovelReady: true, ...rest });

test('unavailable model is replaced by the default model, or by the first one if there is no default', () => {
  const models = [painter({ _id: 'a' }), painter({ _id: 'b', visualNovelDefault: true }), model({ _id: 'c' })];
  const chosen = (list: GenerationModel[], id?: string) =>
    findChosenAdaptationModel(list, 'newCharacter', { _autoCreateCharacterModelId: id })?._id;
  // `c` lacks `visualNovelReady`, so choosing it leads to the marked `b`. The slice holds `a`
  // alone, which wins by position.
  expect([chosen(models, 'a'), chosen(models, 'c'), chosen(models.slice(0, 1)), chosen([])]).toEqual([
    'a',
    'b',
    'a',
    undefined,
  ]);
});

test('price of a scene picture includes up to three reference images if the model bills them', () => {
  const references = { referenceImageConfig: { enabled: true, maxReferenceImages: 5 } };
  const billed = model({ costPerImage: 0.01, costPerInputImage: 0.005, ...references });
  const free = model({ costPerImage: 0.01, ...references });
  // The billed model allows 5 references but is charged for 3: 0.01 + 3 × 0.005 = 0.025 dollars,
  // or 2.5 credits. Without `costPerInputImage` references are free.
  expect([billed, free, undefined].map(one => [countBilledReferenceImages(one), getScenePicturePrice(one)])).toEqual([
    [3, 2.5],
    [0, 1],
    [0, 0],
  ]);
});

test('price of a character’s new look includes the input image', () => {
  const models = [painter({ costPerImage: 0.01, costPerInputImage: 0.005, markupPercent: 20 })];
  // A new character costs 0.01 × 1.2 = 0.012 dollars. A new look adds one input image: 0.015 × 1.2
  // = 0.018.
  expect([getIllustrationPrice(models, 'newCharacter', {}), getIllustrationPrice(models, 'otherLook', {})]).toEqual([
    1.2, 1.8,
  ]);
});

// The last three rows share one model, so their differences come from the mode alone.
test.each<[GenerationModel, ChatSettings['ttsMode'], number]>([
  [model({ apiProvider: 'inworld', outputCostPerMByte: 15 }), 'narration', 1.8],
  [model({ apiProvider: 'byteplus', outputCostPerSecond: 0.0001 }), 'narration', 1],
  [model({ apiProvider: 'byteplus', outputCostPerSecond: 0.0001 }), 'cinematic', 1.4],
  [model({ apiProvider: 'byteplus', outputCostPerSecond: 0.0001 }), 'audiobook', 2.3],
])('narration by %j in %s mode costs %s credits', (speech, mode, credits) =>
  expect(getNarrationPrice(speech, mode)).toBe(credits),
);

// The markup makes 0.1 dollars 13 credits, and `costWithMarkup` replaces that sum with 20. Both
// rows then add 2.5 for the prompt.
test.each<[Partial<GenerationModel>, number]>([
  [{ costPerTrack: 0.1, markupPercent: 30 }, 15.5],
  [{ costPerTrack: 0.1, costWithMarkup: 0.2 }, 22.5],
])('a song by %j costs %s', (song, credits) => expect(getReplySongPrice(model(song))).toBe(credits));

// A page is 2 for layout plus 4 for the picture. Extras raise it to between 8 and 12.72, and two
// pages, also the result of a 0 setting, give 16 to 25.44.
test.each<[ChatSettings, { low: number; high: number }]>([
  [{}, { low: 16, high: 25.44 }],
  [{ mangaMaxPages: 0 }, { low: 16, high: 25.44 }],
  [
    { mangaAutoCreateCharacter: false, mangaAutoEditCharacter: false },
    { low: 12, high: 12 },
  ],
])('manga with %j costs %j', (settings, range) =>
  expect(getMangaPrice(model({ costPerImage: 0.04 }), settings)).toEqual(range),
);

// A background at 4 credits is counted once in the low price and three times in the high one. Two
// edits of a look add 8 to both.
test.each<[ChatSettings, { low: number; high: number }]>([
  [{}, { low: 1, high: 3 }],
  [{ visualNovelVoice: true }, { low: 1.58, high: 3.58 }],
  [{ autoCreateBackground: true }, { low: 5, high: 15 }],
  [{ autoEditCharacter: true }, { low: 9, high: 11 }],
])('a visual novel with %j costs %j', (settings, range) =>
  expect(getVisualNovelPrice([painter({ costPerImage: 0.04 })], settings, 0.58)).toEqual(range),
);

const tokens = { apiProvider: 'byteplus', costPerMillionTokens: 2.5, markupPercent: 20 };
// Per-second rows are 15 seconds × 0.05 plus a fixed 0.2 dollars, so 95 credits. The `tokenhub`
// row also pays for 15 seconds of input video, which gives 170, while `minimax` does not. A model
// without rates still costs the fixed 20.
test.each<[Partial<GenerationModel>, ChatSettings, number]>([
  [{ apiProvider: 'minimax', costPerSecond: 0.05 }, {}, 95],
  [{ apiProvider: 'minimax', costPerSecond: 0.05, supportsVideoInput: true }, {}, 95],
  [{ apiProvider: 'tokenhub', costPerSecond: 0.05, supportsVideoInput: true }, {}, 170],
  [tokens, { videoSceneResolution: '720p' }, 117.77],
  [{}, {}, 20],
  [{ apiProvider: 'minimax', costPerSecond: 0.05, maxDuration: 15 }, { videoSceneDuration: 30 }, 95],
  [{ apiProvider: 'minimax', costPerSecond: 0.05, maxDuration: 30 }, { videoSceneDuration: 30 }, 170],
  // No model supports the resolution "8k".
  [{ ...tokens, resolution: '720p' }, { videoSceneResolution: '8k' }, 117.77],
])('video scene by %j with the settings %j costs %s credits', (video, settings, credits) =>
  expect(estimateVideoSceneMana(model(video), settings)).toBe(credits),
);
test('without a model, a video has no price', () => expect(estimateVideoSceneMana(undefined, {})).toBe(0));
