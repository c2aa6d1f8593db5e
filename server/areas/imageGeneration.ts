/*
 * Makes pictures for a price, drawn from a description, from pictures the caller has, or by
 * cutting out a background, and also improves a prompt. The picture routes choose a model that can
 * do the action and check the sources, then open a stream; draw and the background route each
 * build an order and hand it to make. There the record is added, the work runs, and url, status
 * and usage are written, while frames tell how far it is. drawPicture takes the same path for
 * callers that may have no stream.
 */
import { priceOf } from '@/helpers/text/prices';
import type { CompositionType, GenerationModel, MediaRecord } from '@/types/media';
import { payerOf } from '../chats/paying';
import { area, type Call } from '../kit/area';
import { ApiError, badRequest, notFound } from '../kit/errors';
import { owned } from '../kit/lists';
import { count, line, list, maybe, oneOf, upTo } from '../kit/shape';
import { type StreamWriter, stream } from '../kit/stream';
import { brokenMedia } from '../media/records';
import { notify } from '../notifications/notify';
import { type Price, paidWork } from '../users/paidWork';
import { imageModels } from '../world';

type Action = NonNullable<GenerationModel['actions']>[number];
type Caller = Pick<Call, 'store' | 'documents' | 'files' | 'pace' | 'artist' | 'user'>;

const compositions = oneOf('foreground', 'background', 'illustration', 'appearance');
const PROMPT_LIMIT = 3000;
/** A side may be this long whatever the model says, for nobody waits for more. */
const LONGEST_SIDE = 2048;
const QUALITIES: Record<string, number> = { low: 0.5, high: 1.6 };

const wish = {
  _imageGenModelId: line,
  _galleryId: maybe(line),
  prompt: upTo(PROMPT_LIMIT),
  aspectRatio: maybe(line),
  width: maybe(count),
  height: maybe(count),
  quality: maybe(line),
  compositionType: maybe(compositions),
};

/** Pictures from a description, from other pictures, and without their background. */
export const imageGeneration = area(({ post }) => {
  post('image-generation/generate', { body: wish }, ({ body, ...call }) => {
    const model = modelFor('generate', body._imageGenModelId);
    return stream(async out => void (await draw(call, model, body, [], out)));
  });

  post('image-generation/edit', { body: { ...wish, _referenceMediaIds: list(line) } }, ({ body, ...call }) => {
    const model = modelFor('edit', body._imageGenModelId);
    // A model without a limit, or with 0, takes one picture.
    const most = model.referenceImageConfig?.maxReferenceImages || 1;
    // Every source is checked before the stream opens: it must belong to the caller and be
    // finished, or nothing is started.
    const sources = body._referenceMediaIds.map(id => pictureOf(call, id));
    if (!sources.length) throw badRequest('Which picture should be edited?');
    if (sources.length > most) throw badRequest(`${model.name} takes ${most} pictures at most.`);
    return stream(async out => void (await draw(call, model, body, sources, out)));
  });

  post(
    'image-generation/remove-background',
    {
      body: {
        mediaId: line,
        _imageGenModelId: line,
        compositionType: maybe(compositions),
        galleryId: maybe(line),
        description: maybe(upTo(PROMPT_LIMIT + 100)),
        originalDescription: maybe(upTo(PROMPT_LIMIT)),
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
      const order = { purposeType: 'background-removal', model, inputImageCount: 1, record };
      // source.url is there for certain, as pictureOf has refused records without one.
      return stream(async out => void (await make(call, order, out, () => call.artist.cutOut(source.url!))));
    },
  );

  // Only rewrites the words: no record is made and nothing is booked.
  post('tools/image/enhance-prompt', { body: { prompt: upTo(PROMPT_LIMIT) } }, async ({ body, pace, artist }) => {
    const prompt = body.prompt.trim();
    if (!prompt) throw badRequest('There is nothing to enhance yet.');
    await pace.wait(1200);
    return { enhancedPrompt: await artist.enhance(prompt) };
  });
});

/**
 * A model that exists but cannot do the action is answered like an unknown one.
 */
function modelFor(action: Action, id: string) {
  const model = imageModels.find(({ _id }) => _id === id);
  if (!model?.actions?.includes(action)) throw notFound('This model');
  return model;
}

/** A finished picture of the caller. */
function pictureOf({ store, user }: Pick<Caller, 'store' | 'user'>, id: string) {
  const media = owned(store.media.need(id), user);
  // A record can have a url and still be unfinished: make stores the draft's url while streaming
  // is true.
  if (!media.url || media.streaming || media.type === 'video' || media.type === 'music')
    throw badRequest('Only a finished picture can be used here.');
  return media;
}

const galleryOf = ({ store, user }: Pick<Caller, 'store' | 'user'>, id: string | undefined) =>
  id ? owned(store.galleries.need(id), user)._id : null;

interface Body {
  _galleryId?: string;
  prompt: string;
  width?: number;
  height?: number;
  quality?: string;
  compositionType?: CompositionType;
}

/** What is told of a picture while it is made. */
type Told = Pick<StreamWriter, 'frame'> & Partial<Pick<StreamWriter, 'gone'>>;

/** Draws a picture for whoever asks, and keeps it in their gallery. */
export const drawPicture = (call: Caller, prompt: string, out: Told = { frame: () => {} }) =>
  draw(call, imageModels[0]!, { prompt, compositionType: 'foreground' }, [], out);

/**
 * Checks the words and the size and builds two things: the record to be kept and the wishes for
 * the artist. The first source gives the default size and is what the new picture counts as edited
 * from.
 */
async function draw(call: Caller, model: GenerationModel, body: Body, sources: MediaRecord[], out: Told) {
  const { quality, compositionType = 'foreground' } = body;
  const prompt = body.prompt.trim();
  if (!prompt) throw badRequest('What should the picture show?');
  if (FORBIDDEN.test(prompt)) throw new ApiError(422, 'Pictures like this are not made here. Please describe another.');
  const { width, height } = sizeFor(model, body, sources[0]);
  const [first] = sources;
  const record = {
    _galleryId: galleryOf(call, body._galleryId),
    width,
    height,
    aspectRatio: ratioOf(width, height),
    compositionType,
    description: prompt,
    imagePrompt: prompt,
    ...(first && { _editedFromMediaId: first._id }),
  };
  const wanted = {
    prompt,
    width,
    height,
    composition: compositionType,
    references: sources.flatMap(({ url }) => url ?? []),
    quality: QUALITIES[quality ?? ''],
    isPainted: model.premium,
  };
  const purposeType = first ? 'media-edit' : 'image-generation';
  const referenceIds = sources.map(({ _id }) => _id);
  const order = { purposeType, model, inputImageCount: sources.length, quality, record, referenceIds };
  // The work gets the record's id as take and uses it for both drawings, first the draft, then the
  // finished picture. The draft is awaited in show, so it has been stored and told of before the
  // finished one begins.
  return make(call, order, out, async (take, show) => {
    await show(await call.artist.draw({ ...wanted, take, isDraft: true }));
    return call.artist.draw({ ...wanted, take });
  });
}

/**
 * Matches whole words in either case, so a place name like Essex passes. Only the stem with \w*
 * may go on with any further letters.
 */
const FORBIDDEN = /\b(?:nude|naked|nsfw|porn\w*|hentai|sex(?:ual|y)?|gore|beheaded|swastika)\b/i;

/**
 * Each side is settled by itself: what was asked for, then the source, the model's first preset,
 * and 1024. A width of 800 with a source of 1200 by 900 gives 800 by 900.
 */
function sizeFor({ sizeConfig }: GenerationModel, { width, height }: Body, source?: MediaRecord) {
  const [preset] = sizeConfig?.presets ?? [];
  const size = {
    width: width ?? source?.width ?? preset?.width ?? 1024,
    height: height ?? source?.height ?? preset?.height ?? 1024,
  };
  // 2048 itself still passes; the limit also holds for a size taken from a source.
  if (Math.max(size.width, size.height) > LONGEST_SIDE)
    throw badRequest(`No side can be longer than ${LONGEST_SIDE} pixels.`);
  return size;
}

function ratioOf(width: number, height: number) {
  // Euclid's way to the greatest common divisor: 1024 and 1536 come down to 512, so the ratio is
  // 2:3.
  const common = (a: number, b: number): number => (b ? common(b, a % b) : a);
  const by = common(width, height);
  return `${width / by}:${height / by}`;
}

interface Order {
  /** In the ledger's words. */
  purposeType: string;
  model: GenerationModel;
  inputImageCount: number;
  quality?: string;
  record: Partial<MediaRecord>;
  referenceIds?: string[];
}
type Show = (draft: Uint8Array) => Promise<void>;

/**
 * Makes a picture for its price. Its record is there from the beginning: whoever lost the stream asks for it, and finds
 * the picture or why there is none.
 */
async function make(
  { store, documents, files, pace, user }: Caller,
  { purposeType, model, inputImageCount, quality, record, referenceIds }: Order,
  out: Told,
  work: (id: string, show: Show) => Promise<Uint8Array>,
) {
  // The first reference is the picture being edited; a picture from words alone has none, and the
  // start frame then leaves the field out.
  const [originalMediaId] = referenceIds ?? [];
  const price: Price = {
    amount: priceOf(model, { kind: 'picture', inputImageCount, quality }),
    from: payerOf(model),
    purposeType,
    madeBy: { provider: 'hearth', imageGenModelSnapshot: { name: model.name } },
  };
  return paidWork({ store, user }, price, async ({ usage, book }) => {
    const { _id: mediaId, _galleryId: galleryId } = store.media.add({
      ...record,
      _userId: user._id,
      type: 'image',
      generated: true,
      streaming: true,
      status: 'generating',
    });
    try {
      out.frame({ type: 'start', mediaId, galleryId, ...(originalMediaId && { originalMediaId }) });
      await pace.wait(700);
      out.frame({ type: 'progress' });
      const picture = await work(mediaId, async draft => {
        const { url } = store.media.change(mediaId, { url: await files.save('drafts', 'webp', draft) });
        out.frame({ type: 'progress', draftUrl: url });
        await pace.wait(1500);
      });
      // Saved before the booking: if this fails, the record is never marked as completed.
      const url = await files.save('gallery', 'webp', picture);
      const made = book(() =>
        store.media.change(mediaId, {
          url,
          streaming: false,
          status: 'completed',
          _imageGenUsageId: usage._id,
          imageGenUsageSnapshot: {
            prompt: record.imagePrompt,
            model: { name: model.name },
            _imageGenModelId: model._id,
            quality,
            _referenceMediaIds: referenceIds,
            totalCost: usage.totalCost,
            paid: usage.paid,
          },
        }),
      );
      out.frame({ type: 'complete', mediaId, galleryId, url });
      // Whoever still looks on sees it.
      if (out.gone) {
        // Whoever followed the stream to its end has had the complete frame and needs no notice.
        // An out without gone, like the default of drawPicture, sends none either.
        notify({ store, documents }, user, {
          category: 'image-generation',
          type: 'creation',
          title: 'Your picture is ready',
          body: record.description,
          richContent: { image: url },
          data: { link: `/creation/gallery?openMediaId=${mediaId}` },
        });
      }
      return made;
    } catch (error) {
      // The record may have been deleted meanwhile, or be finished already when the error came
      // after the booking. Both are left alone, so a finished picture is not marked as broken.
      if (store.media.get(mediaId)?.streaming)
        store.media.change(mediaId, brokenMedia('This picture could not be made. Nothing was taken for it.'));
      // Thrown on so that paidWork learns of the failure too.
      throw error;
    }
  });
}
