/*
 * Checks the rules of the picture form without rendering anything: which size is selected, which
 * problem is reported first, and whether a form survives being stored and restored. Two models
 * cover the main cases, one with presets and limits and one with free dimensions only.
 */
import type { GenerationJob } from '@/types/generation';
import type { GenerationModel, MediaRecord } from '@/types/media';
import {
  buildPictureRequest,
  changePictureModel,
  changeReferencePictures,
  createEmptyPictureForm,
  createInitialPictureForm,
  findPictureFormProblem,
  getPictureSettingsFromMedia,
  type PictureFormOptions,
  restorePictureForm,
} from './pictureForm';

/**
 * Every preset has the same 768×1024 pixels whatever its ratio, so a lookup by pixels finds the
 * first preset, while a lookup by ratio can tell them apart.
 */
const size = (key: string, aspectRatio: string) => ({ key, label: key, width: 768, height: 1024, aspectRatio });
const inkwash: GenerationModel = {
  _id: 'inkwash',
  name: 'Inkwash',
  sizeConfig: {
    presets: [size('tall', '9:16'), size('portrait', '3:4'), size('wide', '16:9')],
    customDimensions: { enabled: true, minWidth: 512, maxWidth: 1536, minHeight: 512, maxHeight: 1536, multiplier: 64 },
  },
  referenceImageConfig: { maxReferenceImages: 2 },
};
const free: GenerationModel = { _id: 'free', name: 'Free', sizeConfig: { customDimensions: { enabled: true } } };
/**
 * The default gallery is deliberately second, so taking the first one would fail the tests.
 */
const lists: PictureFormOptions = {
  models: [inkwash, free],
  galleries: [
    { _id: 'other', name: 'Other' },
    { _id: 'mine', name: 'Mine', isDefault: true },
  ],
  removers: [{ _id: 'cutout', name: 'Cutout' }],
};
/**
 * The pixels are always 1024×768, even when another `aspectRatio` is given.
 */
const picture = (_id: string, aspectRatio?: string): MediaRecord => ({ _id, aspectRatio, width: 1024, height: 768 });

test('selects a size that the model supports, and for an edit one like its first picture', () => {
  const keys = (isEdit: boolean, ...references: MediaRecord[]) =>
    [inkwash, free].map(model => changePictureModel({ ...createEmptyPictureForm(), references }, model, isEdit).size);
  // Without presets or limits the size falls back to 512×1024, which is 1:2.
  expect(keys(false)).toMatchObject([{ key: 'tall' }, { width: 512, height: 1024, aspectRatio: '1:2' }]);
  // The preset is found by the picture's stated 16:9, but the free size comes from its pixels:
  // 1024×768 is 4:3.
  expect(keys(true, picture('a', '16:9'))).toMatchObject([{ key: 'wide' }, { width: 1024, aspectRatio: '4:3' }]);
  // No preset is 5:1, so 3:4 is taken.
  expect(keys(true, picture('a', '5:1'))).toMatchObject([{ key: 'portrait' }, {}]);
  const form = changeReferencePictures(changePictureModel(createEmptyPictureForm(), inkwash, true), [
    picture('a', '16:9'),
  ]);
  expect(form.size?.key).toBe('wide');
  const chosen = { ...form, size: size('tall', '9:16') };
  // The first picture stays the same, so the size chosen by hand survives a second one.
  expect(changeReferencePictures(chosen, [...form.references, picture('b', '3:4')]).size?.key).toBe('tall');
});

/**
 * The form's `width` and `height` stay empty unless a row sets them, which makes the dimensions
 * invalid. The 768×1024 in the size itself is not looked at.
 */
const custom = { size: { ...size('custom', ''), key: 'custom' } };
// Each row differs from a valid form in what it names. For example, 1000 lies between 512 and 1536
// but leaves 40 when divided by 64, while 1024 and 512 divide evenly and pass.
test.each([
  [{}, '  ', ['emptyPrompt']],
  [{ model: null }, 'fog', ['noModel']],
  [custom, 'fog', ['invalidDimensions']],
  [{ ...custom, width: '0', height: '512' }, 'fog', ['dimensionsMustBePositive']],
  [{ ...custom, width: '100', height: '512' }, 'fog', ['widthTooSmall', { min: 512 }]],
  [{ ...custom, width: '1000', height: '1024' }, 'fog', ['widthNotDivisible', { multiplier: 64 }]],
  [{ references: ['a', 'b', 'c'].map(id => picture(id)) }, 'fog', ['tooManyReferenceImages', { current: 3, max: 2 }]],
  [{ ...custom, width: '1024', height: '512' }, 'fog', null],
])('the picture form with %j and the prompt "%s" has the problem %j', (change, prompt, problem) => {
  expect(findPictureFormProblem({ ...createInitialPictureForm(lists, false), ...change }, prompt, false)).toEqual(
    problem,
  );
});

test('restores the picture form from its job, with a default for a missing model', () => {
  const form = {
    ...createInitialPictureForm(lists, true),
    ...custom,
    width: '1024',
    height: '576',
    cutsOut: true,
    references: [picture('a')],
  };
  // The ratio comes from the typed numbers: 1024 and 576 share the factor 64, which gives 16:9.
  // The prompt loses its spaces.
  const { body, about } = buildPictureRequest(form, ' fog ', true);
  expect(body).toMatchObject({ _referenceMediaIds: ['a'], _galleryId: 'mine', prompt: 'fog', aspectRatio: '16:9' });
  const job = { ...about, id: '1', startTime: '', progress: 'complete' } as GenerationJob;
  const back = restorePictureForm(job, createInitialPictureForm(lists, true), lists, true);
  // A setting that is sent but not stored in `about`, or not restored from it, would show up as a
  // difference here.
  expect(buildPictureRequest(back, about.prompt, true)).toEqual({ body, about });
  // A missing model falls back to that of the form, but a gallery of null means none and must not
  // become the default one.
  expect(restorePictureForm({ ...job, modelId: 'gone', galleryId: null }, form, lists, true)).toMatchObject({
    model: inkwash,
    gallery: null,
  });
});

test('restores the picture form from a picture’s settings, as far as the options still exist', () => {
  const made: MediaRecord = {
    ...picture('a', '3:4'),
    imagePrompt: 'A kite',
    compositionType: 'background',
    _galleryId: 'other',
    imageGenUsageSnapshot: { _imageGenModelId: 'inkwash' },
  };
  const fill = (item: MediaRecord) =>
    restorePictureForm(
      getPictureSettingsFromMedia(item, [], lists.models),
      createInitialPictureForm(lists, false),
      lists,
      false,
    );
  expect(fill({ ...made, width: 768, height: 1024 })).toMatchObject({
    model: inkwash,
    gallery: { _id: 'other' },
    composition: 'background',
    size: { key: 'tall' },
  });
  // No preset measures 1024×768, so the size returns as a custom one with its numbers in the text
  // fields.
  expect(fill(made)).toMatchObject({ size: { key: 'custom' }, width: '1024', height: '768' });
  const gone = { ...made, imageGenUsageSnapshot: { _imageGenModelId: 'gone' } };
  // Without its model the picture's dimensions cannot be matched, so the size is the first preset
  // of the default model.
  expect(fill(gone)).toMatchObject({ model: inkwash, size: { key: 'tall' } });
});
