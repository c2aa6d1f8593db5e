/*
 * Checks the video helpers that turn a resolution into a pixel size and a clip into an estimated
 * price. Prices are figured in two ways, per second or per million tokens, and input video is
 * billed differently in each. Expected amounts follow from short clips and simple rates.
 */
import {
  byteplusBillableInputSeconds,
  dimsForResolution,
  displayPresetForResolution,
  estimateByteplusCostUsd,
  estimatePerSecondCostUsd,
  modelSupportsDraft,
  resolveByteplusRate,
} from './videoPrices';

// An aspect ratio that is unknown, has a zero side or has too many parts falls back to the 16:9
// size. An unknown resolution gives null instead; names are case-sensitive, and "constructor"
// makes sure that inherited properties aren't taken for a resolution.
test.each([
  ['720p', '16:9', [1284, 722]],
  ['720p', '9:16', [724, 1286]],
  ['480p', '9:16', [492, 876]],
  ['1080p', '1:1', [1444, 1444]],
  ['720p', '4:3', [1112, 834]],
  ['720p', 'wide', [1284, 722]],
  ['720p', '0:9', [1284, 722]],
  ['720p', '16:9:1', [1284, 722]],
  ['720P', '16:9', null],
  ['constructor', '16:9', null],
])('video size for the resolution %s and the aspect ratio %s is %j', (resolution, aspect, size) => {
  const dims = dimsForResolution(resolution, aspect);
  expect(dims && [dims.width, dims.height]).toEqual(size);
});

test('video size is shown with the nominal dimensions of its resolution', () => {
  const size = { width: 1284, height: 722, key: 'wide' };
  expect(displayPresetForResolution(size, '720p')).toEqual({ width: 1280, height: 720, key: 'wide' });
  // `toBe` requires the same object back when there is nothing to replace.
  expect(displayPresetForResolution(size, '4k')).toBe(size);
  const exact = { width: 1280, height: 720 };
  expect(displayPresetForResolution(exact, '720p')).toBe(exact);
});

test('billed seconds of input and output video depend on the provider', () => {
  const clip = { durationSeconds: 15, inputVideoSeconds: 15 };
  const bill = (apiProvider: string) => estimatePerSecondCostUsd({ apiProvider, costPerSecond: 0.05 }, clip);
  // The first provider bills only the 15 seconds of output, 15 × 0.05 = 0.75. The second adds the
  // 15 seconds of input, 30 × 0.05 = 1.5.
  expect([bill('minimax'), bill('tokenhub')]).toEqual([0.75, 1.5]);
  // A rate of 0 for a resolution is a real price and must not fall through to the general 0.05.
  const none = { costPerSecond: 0.05, pricingByResolution: { '720p': { costPerSecond: 0 } } };
  expect(estimatePerSecondCostUsd(none, { ...clip, resolution: '720p' })).toBe(0);
  // Each pair is the output length, then the input length. Short input is raised to a minimum that
  // depends on the output: 3 seconds count as 10 beside 15 seconds of output, and 1 counts as 4
  // beside 5. No input stays 0.
  expect(
    [
      [15, 0],
      [15, 3],
      [15, 12],
      [5, 1],
    ].map(([made, given]) => byteplusBillableInputSeconds(made!, given!)),
  ).toEqual([0, 10, 12, 4]);
});

test('input video has its own rate and is always billed', () => {
  const model = {
    costPerMillionTokens: 3,
    costPerMillionTokensWithVideoInput: 2,
    pricingByResolution: { '720p': { costPerMillionTokens: 4 } },
  };
  expect(resolveByteplusRate(model, { hasVideoInput: true })).toBe(2);
  // The rate for the resolution takes precedence over the general rate for video input.
  expect(resolveByteplusRate(model, { hasVideoInput: true, resolution: '720p' })).toBe(4);
  const clip = { width: 1024, height: 1000, durationSeconds: 15 };
  const alone = estimateByteplusCostUsd({ costPerMillionTokens: 3 }, clip);
  const led = estimateByteplusCostUsd({ costPerMillionTokens: 3 }, { ...clip, hasVideoInput: true });
  // No input length is given, yet 10 seconds are billed on top of the 15 of output. Both estimates
  // use the rate of 3, so the ratio shows the seconds alone.
  expect(led / alone).toBeCloseTo(25 / 15);
});

test('model supports drafts only if it offers both the draft and the final resolution', () => {
  const model = { apiProvider: 'byteplus', supportsDraft: true, resolutionOptions: ['480p', '1080p'] };
  expect(modelSupportsDraft(model)).toBe(true);
  expect(modelSupportsDraft({ ...model, resolutionOptions: ['480p'] })).toBe(false);
});
