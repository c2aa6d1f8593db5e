/*
 * Takes requests to draw an image, edit one or remove its background, and turns each into one paid
 * order. A handler looks up the model and the source images first, so those errors are a plain
 * answer; what fails after `stream` has begun reaches the client as an error frame. Drawing and
 * editing meet in `draw`, which settles quality, price, credit, content and size in that order
 * before any work starts. Background removal builds its order itself. Both end in `generateImage`,
 * which hands the work to `createPaidMedia` and saves the files.
 */
import { getModelQualityOption, priceOfModelUse } from '@/helpers/text/prices';
import type { CompositionType, GenerationModel, MediaRecord } from '@/types/media';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { count, list, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { type StreamWriter, stream } from '../../kit/stream';
import { table } from '../../kit/table';
import { createGenerationPrice } from '../chats/paying';
import { imageModels } from '../seed';
import { requireEnoughCredit } from '../users/balance';
import { requireRateLimit } from '../users/userRateLimits';
import { createPaidMedia, requireAllowedPrompt } from './paidMedia';

type Action = NonNullable<GenerationModel['actions']>[number];
type Caller = Pick<Call, 'store' | 'documents' | 'files' | 'pace' | 'artist' | 'reading' | 'user' | 'request'>;

const compositions = oneOf('foreground', 'background', 'illustration', 'appearance');
const PROMPT_LIMIT = 3000;
/** Maximum width and height, whatever the model allows, to limit the waiting time. */
const LONGEST_SIDE = 2048;
const SHORTEST_SIDE = 64;
/**
 * Factors for the artist, not prices. A quality without an entry, such as "medium", gives
 * undefined.
 */
const QUALITIES: Record<string, number> = table({ low: 0.5, high: 1.6 });

/**
 * Checks the form alone. The range of the sides is checked in `sizeFor`, since missing ones are
 * filled in from a source image or the model.
 */
const wish = {
  _imageGenModelId: shortText,
  _galleryId: optional(shortText),
  prompt: textUpTo(PROMPT_LIMIT),
  aspectRatio: optional(shortText),
  width: optional(count),
  height: optional(count),
  quality: optional(shortText),
  compositionType: optional(compositions),
};

export const imageGeneration = defineApiArea(({ post }) => {
  post('image-generation/generate', { once: 'meanwhile', body: wish }, ({ body, ...call }) => {
    const model = modelFor('generate', body._imageGenModelId);
    return stream(async out => {
      requireAllowedPrompt(body.prompt, 'Images');
      await draw(call, model, body, [], out);
    });
  });

  post(
    'image-generation/edit',
    { once: 'meanwhile', body: { ...wish, _referenceMediaIds: list(shortText) } },
    ({ body, ...call }) => {
      const model = modelFor('edit', body._imageGenModelId);
      // A model that states no maximum, or 0, takes one image.
      const max = model.referenceImageConfig?.maxReferenceImages || 1;
      // Every source must belong to the caller and be finished before their number is looked at.
      // An id that is given twice counts twice.
      const sources = body._referenceMediaIds.map(id => pictureOf(call, id));
      if (!sources.length) throw badRequest('Please choose an image to edit.');
      if (sources.length > max) throw badRequest(`${model.name} accepts at most ${max} images.`);
      return stream(async out => {
        requireAllowedPrompt(body.prompt, 'Images');
        await draw(call, model, body, sources, out);
      });
    },
  );

  // The new record takes over size and aspect ratio from its source. The description may be 100
  // characters longer than a prompt, which leaves room for an ending such as " - Background
  // Removed".
  post(
    'image-generation/remove-background',
    {
      once: 'meanwhile',
      body: {
        mediaId: shortText,
        _imageGenModelId: shortText,
        compositionType: optional(compositions),
        galleryId: optional(shortText),
        description: optional(textUpTo(PROMPT_LIMIT + 100)),
        originalDescription: optional(textUpTo(PROMPT_LIMIT)),
      },
    },
    ({ body, ...call }) => {
      const model = modelFor('remove-background', body._imageGenModelId);
      const source = pictureOf(call, body.mediaId);
      const { width, height, aspectRatio } = source;
      const record = {
        _galleryId: galleryOf(call, body.galleryId),
        width,
        height,
        aspectRatio,
        compositionType: body.compositionType ?? 'foreground',
        description: body.description ?? `${source.description || 'Image'} - Background Removed`,
        _editedFromMediaId: source._id,
      };
      const amount = priceOfModelUse(model, { kind: 'picture', inputImageCount: 1 });
      const order = { purposeType: 'background-removal', amount, record };
      // `pictureOf` has refused records without a url, so the `!` holds.
      return stream(
        async out => void (await generateImage(call, model, order, () => call.artist.cutOut(source.url!), out)),
      );
    },
  );

  post(
    'tools/image/enhance-prompt',
    { body: { prompt: textUpTo(PROMPT_LIMIT) } },
    async ({ body, pace, artist, user }) => {
      // Blank text is refused before the rate limit is asked, so it doesn't use up one of the
      // user's attempts.
      const prompt = body.prompt.trim();
      if (!prompt) throw badRequest('Please enter a description first.');
      requireRateLimit(user, 'enhancement');
      await pace.wait(1200);
      return { enhancedPrompt: await artist.enhance(prompt) };
    },
  );
});

/**
 * An unknown id and a model that lacks the action get the same error, so a drawing model can't be
 * used for removal by sending its id.
 */
function modelFor(action: Action, id: string) {
  const model = imageModels.find(({ _id }) => _id === id);
  if (!model?.actions?.includes(action)) throw notFound('This model');
  return model;
}

/**
 * A url alone is not enough, because the record may still be streaming. A record without a type
 * counts as an image.
 */
function pictureOf({ store, user }: Pick<Caller, 'store' | 'user'>, id: string) {
  const media = requireOwner(store.media.need(id), user);
  if (!media.url || media.streaming || (media.type ?? 'image') !== 'image')
    throw badRequest('Only finished images can be used here.');
  return media;
}

const galleryOf = ({ store, user }: Pick<Caller, 'store' | 'user'>, id: string | undefined) =>
  id ? requireOwner(store.galleries.need(id), user)._id : null;

interface Body {
  _galleryId?: string;
  prompt: string;
  aspectRatio?: string;
  width?: number;
  height?: number;
  quality?: string;
  compositionType?: CompositionType;
  /** The prompt was written by the server, so it isn't checked for forbidden content. */
  isOwn?: boolean;
}

/**
 * For prompts that the server writes: uses the first model of the seed, so the order there
 * matters, and answers the record once the image is finished. Credit is still required.
 */
export const generatePictureFromPrompt = async (call: Caller, prompt: string) =>
  (await draw(call, imageModels[0]!, { prompt, compositionType: 'foreground', isOwn: true }, [])).media;

async function draw(call: Caller, model: GenerationModel, body: Body, sources: MediaRecord[], out?: StreamWriter) {
  const { compositionType = 'foreground' } = body;
  // The key that the model really uses, which may differ from the requested word. Price, record
  // and drawing all go by this one.
  const quality = getModelQualityOption(model, body.quality)?.key;
  const prompt = body.prompt.trim();
  if (!prompt) throw badRequest('Please describe the image.');
  const references = sources.flatMap(({ url }) => url ?? []);
  const purposeType = sources.length ? 'media-edit' : 'image-generation';
  const amount = priceOfModelUse(model, { kind: 'picture', inputImageCount: sources.length, quality });
  // Comes before the prompt is judged, so that somebody who can't pay learns this first, whatever
  // they typed.
  requireEnoughCredit(call.store, call.user._id, createGenerationPrice(model, amount));
  // Answers the things that can't be drawn although the rest can, and throws if the whole wish is
  // refused. With "sousaphone" left out, the image is made and its description says so.
  const leftOut = body.isOwn ? [] : await call.artist.judge({ prompt, references, composition: compositionType });
  const { width, height } = sizeFor(model, body, sources[0]);
  const [first] = sources;
  const record = {
    _galleryId: galleryOf(call, body._galleryId),
    width,
    height,
    aspectRatio: shapeOf(width, height, body.aspectRatio ?? first?.aspectRatio),
    compositionType,
    description: leftOut.length ? `${prompt}\n\nNot in the picture: ${leftOut.join(', ')}` : prompt,
    imagePrompt: prompt,
    ...(first && { _editedFromMediaId: first._id }),
  };
  const wanted = {
    prompt,
    width,
    height,
    composition: compositionType,
    isSomebody: body.isOwn,
    references,
    quality: QUALITIES[quality ?? ''],
    isPainted: model.premium,
  };
  const referenceIds = sources.map(({ _id }) => _id);
  const order = { purposeType, amount, quality, record, referenceIds };
  // Draft and final image share the same `take`. The draft is shown in full, pause included,
  // before the final one is begun, and it is skipped if the client has already gone.
  const work = async (take: string, show: Show) => {
    if (call.artist.hasDrafts && !out?.gone) await show(await call.artist.draw({ ...wanted, take, isDraft: true }));
    return call.artist.draw({ ...wanted, take });
  };
  return generateImage(call, model, order, work, out);
}

/**
 * Each side is settled on its own: the requested one, then the source's, then the preset's, then
 * 1024. A request for width 448 alone can so end up as 448 by 1024. The limits apply to the
 * result, wherever it came from.
 */
function sizeFor({ sizeConfig }: GenerationModel, { width, height }: Body, source?: MediaRecord) {
  const [preset] = sizeConfig?.presets ?? [];
  const size = {
    width: width ?? atLeast(source?.width) ?? preset?.width ?? 1024,
    height: height ?? atLeast(source?.height) ?? preset?.height ?? 1024,
  };
  if (Math.max(size.width, size.height) > LONGEST_SIDE)
    throw badRequest(`Each side can be at most ${LONGEST_SIDE} pixels long.`);
  if (Math.min(size.width, size.height) < SHORTEST_SIDE)
    throw badRequest(`Each side must be at least ${SHORTEST_SIDE} pixels long.`);
  return size;
}

/**
 * Raises a small source to the minimum, so 40 becomes 64, while a requested 40 is refused.
 * Undefined stays undefined, so that `??` moves on to the preset.
 */
const atLeast = (side?: number) => side && Math.max(SHORTEST_SIDE, side);

/** The requested aspect ratio if the size matches it: 1344 by 768 pixels are shown as "16:9", not "7:4". */
function shapeOf(width: number, height: number, asked = '') {
  // Text that isn't a ratio, or has a 0 in it, leaves a zero here and falls back to the ratio of
  // the size. For 448 by 256, "16:9" gives 1.75 * 9 / 16 = 0.984, which is within 5 percent of 1.
  const [across = 0, down = 0] = /^\d{1,3}:\d{1,3}$/.test(asked) ? asked.split(':').map(Number) : [];
  const isSo = Boolean(across && down) && Math.abs((width / height) * (down / across) - 1) < 0.05;
  return isSo ? asked : ratioOf(width, height);
}

function ratioOf(width: number, height: number) {
  // Euclid's algorithm: 448 and 576 lead to 64, hence "7:9". Sides with no common divisor stay as
  // they are, such as "449:448".
  const common = (a: number, b: number): number => (b ? common(b, a % b) : a);
  const by = common(width, height);
  return `${width / by}:${height / by}`;
}

interface Order {
  /** Reason for the payment, as stored in the ledger, such as "image-generation". */
  purposeType: string;
  /** Price in units of 100 credits. */
  amount: number;
  quality?: string;
  record: Partial<MediaRecord>;
  referenceIds?: string[];
}
/**
 * Resolves after the draft is saved, shown and left on view for a moment, so work that awaits it
 * holds back the final image.
 */
type Show = (draft: Uint8Array) => Promise<void>;

function generateImage(
  call: Caller,
  model: GenerationModel,
  { purposeType, amount, quality, record, referenceIds: _referenceMediaIds }: Order,
  work: (take: string, show: Show) => Promise<Uint8Array>,
  out?: StreamWriter,
) {
  const { files, pace } = call;
  // What the image was made from. A background removal has no prompt, quality or references to
  // note here.
  const source = { prompt: record.imagePrompt, quality, _referenceMediaIds };
  const order = { kind: 'picture', model, amount, purposeType, record, source } as const;
  return createPaidMedia(
    call,
    order,
    async ({ media, tell, show }) => {
      await pace.wait(700);
      tell('progress');
      // The record's id serves as the `take`. Drafts and finished images are saved under separate
      // names, and the url that is returned belongs to the finished one.
      const picture = await work(media._id, async draft => {
        show(await files.save('drafts', 'webp', draft));
        await pace.wait(1500);
      });
      return { url: await files.save('gallery', 'webp', picture) };
    },
    out,
  );
}
