/*
 * Checks the rules of the video form through two invented models that differ in price, inputs and
 * limits. `tokens` is priced by tokens and accepts frames, references and drafts, while `seconds`
 * is priced by the second and accepts just a first frame. Most cases start from `custom` or
 * `byTokens` and change one thing. The functions return new forms, so these constants can be
 * shared between the tests.
 */
import type { GenerationModel, MediaRecord } from '@/types/media';
import {
  buildVideoRequest,
  changeVideoModel,
  changeVideoSetting,
  computeVideoCost,
  createInitialVideoForm,
  findVideoFormProblem,
  getMaxVideoSeconds,
  getRequestedVideoSettings,
  listSuggestedVideoSeconds,
  restoreVideoForm,
  type VideoForm,
} from './videoForm';

const size = (aspectRatio: string, order: number) => ({
  key: aspectRatio,
  label: aspectRatio,
  aspectRatio,
  width: 600,
  height: 800,
  order,
});
/**
 * The preset with the lower `order` comes second on purpose. A new form must select 3:4 by order
 * and not by position.
 */
const sizeConfig = { presets: [size('16:9', 2), size('3:4', 1)] };
const tokens: GenerationModel = {
  _id: 'tokens',
  name: 'Tokens',
  apiProvider: 'byteplus',
  default: true,
  costPerMillionTokens: 2,
  resolutionOptions: ['480p', '1080p'],
  supportedFrameTypes: ['first_frame', 'last_frame', 'reference_image'],
  supportsVideoInput: true,
  supportsDraft: true,
  sizeConfig,
};
/**
 * `defaultForCustom` makes this the first choice for a custom video although `tokens` is the
 * general default. It can't be used for a loop, as it has no last frame or reference input.
 */
const seconds: GenerationModel = {
  _id: 'seconds',
  name: 'Seconds',
  apiProvider: 'minimax',
  defaultForCustom: true,
  pricingByResolution: { '768p': { costPerSecond: 0.1 } },
  resolutionOptions: ['768p'],
  supportedFrameTypes: ['first_frame'],
  minDuration: 4,
  maxDuration: 12,
  maxTotalDurationSeconds: 15,
  sizeConfig,
};
const lists = { models: [seconds, tokens], galleries: [{ _id: 'g', name: 'Films', isDefault: true }] };
const picture: MediaRecord = { _id: 'p', url: 'http://here/p.webp', type: 'image' };
const video = (duration: number): MediaRecord => ({
  _id: `f${duration}`,
  url: 'http://here/f.webm',
  type: 'video',
  duration,
});

const custom = createInitialVideoForm(lists, 'custom');
/**
 * With no first frame set, the change of model also moves the form to the role `reference`. The
 * case "no references" below depends on this.
 */
const byTokens = changeVideoModel(custom, tokens);
const withReferences = (references: MediaRecord[], model = tokens) =>
  changeVideoSetting(changeVideoModel(custom, model), { references });

test('selects the default model for a new video, and one that supports loops for a loop', () => {
  expect(custom).toMatchObject({ model: seconds, role: 'first_frame', duration: 12, resolution: '768p', ratio: '3:4' });
  expect(createInitialVideoForm(lists, 'loop')).toMatchObject({ model: tokens, ratio: '3:4', resolution: '480p' });
});

// Each case names the setting under test, and `toMatchObject` compares only the listed fields. The
// fourth case also shows that a first frame which is already set keeps the role `first_frame`.
test.each<[string, VideoForm, Partial<VideoForm>]>([
  [
    'references after switching to text only',
    changeVideoSetting(withReferences([picture]), { start: 'text' }),
    { references: [] },
  ],
  [
    'references after switching to a first frame',
    changeVideoSetting(withReferences([picture]), { role: 'first_frame' }),
    { references: [] },
  ],
  [
    'the first frame after switching to references',
    changeVideoSetting({ ...byTokens, role: 'first_frame', firstFrame: picture }, { role: 'reference' }),
    { firstFrame: null },
  ],
  [
    'the resolution after a change of model, but not the first frame',
    changeVideoModel({ ...custom, firstFrame: picture }, tokens),
    { role: 'first_frame', firstFrame: picture, resolution: '480p', duration: 12 },
  ],
  [
    'the draft option after switching to a model without drafts',
    changeVideoModel(changeVideoSetting(byTokens, { isDraft: true }), seconds),
    { isDraft: false },
  ],
])('clears the settings that the new choice does not use: %s', (_what, form, left) => expect(form).toMatchObject(left));

// The total limit is 15 seconds. With 8 given, 15 - 8 = 7 remain. With 14 given, 1 would remain,
// but the minimum of 4 applies. With none given, the model's own maximum of 12 is lower than 15.
test.each([
  [8, 7],
  [14, 4],
  [0, 12],
])('with %d seconds of reference videos, a new video may last %d seconds', (given, longest) => {
  const model = { ...seconds, supportedFrameTypes: undefined, supportsVideoInput: true };
  // A picture takes the place of the video for 0 seconds, so the form still uses references but
  // none of the total is spent.
  const form = withReferences(given ? [video(given)] : [picture], model);
  expect([getMaxVideoSeconds(form), form.duration]).toEqual([longest, longest]);
  // The suggestions 5 and 10 appear together or not at all: a limit of 7 gives an empty list
  // although 5 would fit.
  expect(listSuggestedVideoSeconds(form)).toEqual(longest > 9 ? [5, 10] : []);
});

test('restores the video form with its role, frames and aspect ratio', () => {
  const asked = changeVideoSetting(byTokens, { role: 'first_and_last', ratio: '16:9', duration: 3, hasSound: false });
  const form = { ...asked, firstFrame: picture, lastFrame: { ...picture, _id: 'q' } };
  const { about } = buildVideoRequest(form, 'fog');
  // The base form has another model, role and duration, so equality proves that `about` carries
  // all the settings itself.
  expect(restoreVideoForm(about, custom, lists)).toEqual(form);
  // `seconds` has no last frame, so the role falls back to `first_frame`. The first frame and the
  // ratio stay, because the new model supports both.
  const { role, firstFrame, ratio } = restoreVideoForm({ ...about, modelId: 'seconds' }, custom, lists);
  expect([role, firstFrame, ratio]).toEqual(['first_frame', picture, '16:9']);
});

test('after a draft was rendered in full, the next video is a draft again at the draft price', () => {
  const draft = changeVideoSetting(byTokens, { start: 'text', isDraft: true });
  // Has the shape of a job that the studio adds for the full render of a draft: 1080p and no
  // draft, but with a link to the draft. `getRequestedVideoSettings` must return what the user had
  // asked for, or the next video would cost the full price.
  const job = { ...buildVideoRequest(draft, 'fog').about, resolution: '1080p', draft: false, draftOfMediaId: 'd' };
  const next = restoreVideoForm(getRequestedVideoSettings(job), custom, lists);
  expect([next.isDraft, computeVideoCost(next)]).toEqual([true, computeVideoCost(draft)]);
});

// The order of the checks matters too. The form without an aspect ratio also lacks references, yet
// the ratio is reported. The prompt " f " fails because one letter is left after trimming.
test.each<[string, VideoForm, string, string | null]>([
  ['no model', createInitialVideoForm({ ...lists, models: [] }, 'custom'), 'fog', 'videoGeneration.error.noModel'],
  ['a prompt that is too short', byTokens, ' f ', 'videoGeneration.error.promptRequired'],
  ['no loop frame', createInitialVideoForm(lists, 'loop'), 'fog', 'videoGeneration.error.loopFrameRequired'],
  ['no first frame', custom, 'fog', 'videoGeneration.error.firstFrameRequired'],
  ['no references', byTokens, 'fog', 'generateVideo.referenceImageRequired'],
  [
    'no aspect ratio',
    { ...byTokens, model: { ...tokens, sizeConfig: {} } },
    'fog',
    'generateVideo.selectValidAspectRatio',
  ],
  ['nothing is missing', changeVideoSetting(byTokens, { start: 'text' }), 'fog', null],
])('checks the video form for missing input: %s', (_what, form, prompt, key) =>
  expect(findVideoFormProblem(form, prompt)).toBe(key),
);

test('sends only the parameters that apply to the kind of video', () => {
  const sent = (form: VideoForm) => buildVideoRequest(form, ' fog ').body;
  const words = changeVideoSetting(byTokens, {
    start: 'text',
    isCameraFixed: true,
    isDraft: true,
    resolution: '1080p',
  });
  // A draft is sent as 480p although 1080p was chosen. The prompt arrives without its outer
  // spaces.
  expect(sent(words)).toEqual({
    _videoGenModelId: 'tokens',
    prompt: 'fog',
    mode: 'custom',
    aspectRatio: '3:4',
    _galleryId: 'g',
    resolution: '480p',
    draft: true,
    duration: 12,
    cameraFixed: true,
    generateAudio: true,
  });
  // A loop sends no duration, draft, camera or sound setting. The frame has an empty id, so it is
  // sent by URL, as happens with a web picture from `useUploadedCoverFrame`.
  expect(sent({ ...createInitialVideoForm(lists, 'loop'), firstFrame: { ...picture, _id: '' } })).toEqual({
    _videoGenModelId: 'tokens',
    prompt: 'fog',
    mode: 'loop',
    aspectRatio: '3:4',
    _galleryId: 'g',
    resolution: '480p',
    firstFrameImageUrl: picture.url,
  });
  // The original file is preferred to the reduced picture as a reference.
  const reduced = { ...picture, originalUrl: 'http://here/p.png' };
  // The fixed camera is switched off when references are used. Videos are sent by id, while
  // pictures have both a URL and an id.
  expect(sent(changeVideoSetting(withReferences([video(3), reduced]), { isCameraFixed: true }))).toMatchObject({
    cameraFixed: false,
    imageRole: 'reference',
    referenceImageUrls: ['http://here/p.png'],
    referenceImageMediaIds: ['p'],
    referenceVideoIds: ['f3'],
  });
});

test('ignores the duration in the price if the model decides it, and charges for reference videos', () => {
  const [short, long] = [3, 12].map(duration =>
    computeVideoCost(changeVideoSetting(withReferences([picture]), { duration })),
  );
  expect(short).toBe(long);
  // 12 seconds at 0.1 cost 1.2, which is 120 credits.
  expect(computeVideoCost(custom)).toBe(120);
  const free = { ...seconds, supportedFrameTypes: undefined, supportsVideoInput: true };
  // The reference video is charged as well: (4 + 5) seconds at 0.1 give 0.9, or 90 credits.
  expect(computeVideoCost(changeVideoSetting(withReferences([video(5)], free), { duration: 4 }))).toBe(90);
});
