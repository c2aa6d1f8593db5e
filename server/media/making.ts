import type { GenerationModel, GenerationUsageSnapshot, MediaRecord } from '@/types/media';
import type { Call } from '../../kit/area';
import { runAsServer } from '../../kit/background';
import { ApiError } from '../../kit/errors';
import type { StreamWriter } from '../../kit/stream';
import { priceBy } from '../chats/paying';
import { notify } from '../notifications/notify';
import { exact } from '../users/ledger';
import { type Price, paidWork } from '../users/paidWork';
import type { Reservation } from '../users/types';
import { requireShelf } from './holdings';
import { brokenMedia } from './records';

type Caller = Pick<Call, 'store' | 'documents' | 'user'>;
type Told = Pick<StreamWriter, 'frame' | 'event'>;

interface Order<Kept> {
  kind: keyof typeof KINDS;
  /** Who makes it, if it is a model that people choose. */
  model?: GenerationModel;
  /** In base units, as the button has quoted it. */
  amount: number;
  /** In the ledger's words. */
  purposeType: string;
  /** Ids of what it is made for, for the ledger. */
  references?: Price['references'];
  /** What is known of the new file from the beginning. */
  record?: Partial<MediaRecord>;
  /** Instead of a new file: the one that is changed. It stays as it is until then. */
  replaces?: MediaRecord;
  /** What a remote model went on with while the server was down: its record and the hold of its price are there. */
  resumes?: { media: MediaRecord; held: Reservation };
  /** What it is made from, for its owner to look up and to use again. */
  source?: NonNullable<MediaRecord['videoGenUsageSnapshot']>;
  /** Puts the finished file where it belongs, in one step with its price. What this answers is told at the end, too. */
  keep?: (media: MediaRecord) => Kept;
}

interface Bench {
  media: MediaRecord;
  /** Tells whoever listens how far it is. */
  tell: (event: string, data?: object) => void;
  /** Shows a draft until the file is finished. */
  show: (url: string) => void;
  /** Notes the id of a remote model's job: the next start of the server asks for it again. */
  keepJob: (id: string) => void;
}

/** Answers what the finished file adds to its record: the `url` that `files.save` gave it, its length, its poster. */
type Work = (bench: Bench) => Promise<Partial<MediaRecord> & { url: string }>;

/**
 * Makes a picture, a film, a song or speech for its price, for a caller who waits: with the stream `out`, or for the
 * answer. Its record is there from the beginning: whoever loses the line asks for it and finds the file, or why there is
 * none, and gets a notice when it is done.
 */
export const createPaidMedia = async <Kept extends object | undefined = undefined>(
  call: Caller & Pick<Call, 'request'>,
  order: Order<Kept>,
  work: Work,
  out?: Told,
): Promise<{ media: MediaRecord; kept: Kept }> =>
  begin(call, order, work, () => call.request.raw.socket.destroyed, out).made;

/** The same for a caller who does not wait: answers the record as it begins, and a notice tells how it has ended. */
export function makeLater<Kept extends object | undefined = undefined>(
  call: Caller,
  order: Order<Kept>,
  work: Work,
): MediaRecord {
  const { media, made } = begin(call, order, work, () => true);
  made.catch(error => {
    if (!(error instanceof ApiError)) console.error(`A ${order.kind} could not be made:`, error);
  });
  return media;
}

/** The files that are being changed: of two changes at once, one would be lost, and both paid. */
const changing = new Set<string>();

function begin<Kept extends object | undefined>(
  call: Caller,
  { kind, model, amount, purposeType, references, record, replaces, resumes, source, keep }: Order<Kept>,
  work: Work,
  isGone: () => boolean,
  out?: Told,
) {
  const { store, user } = call;
  const { type, usageOf }: Kind = KINDS[kind];
  // Pictures are told of in frames without a name, everything else in named events.
  const tell: Bench['tell'] = (event, data = {}) =>
    kind === 'picture' ? out?.frame({ type: event, ...data }) : out?.event(event, data);

  if (!resumes) requireShelf(store, user._id);
  let media!: MediaRecord;
  const price: Price = { ...priceBy(model, amount), purposeType, references, held: resumes?.held };
  const made = paidWork(call, price, async ({ usage: { _id: usageId, paid }, book, keepFor, handOut, throwAway }) => {
    if (replaces && changing.has(replaces._id)) throw new ApiError(409, `This ${kind} is being changed already.`);
    const begun = { _userId: user._id, type, generated: true, streaming: true, status: 'generating' } as const;
    media = replaces ?? resumes?.media ?? store.media.add({ ...record, ...begun });
    const { _id: mediaId, _galleryId: galleryId } = media;
    const [originalMediaId] = source?._referenceMediaIds ?? [];
    tell('start', { mediaId, galleryId, ...(originalMediaId && { originalMediaId }) });
    const show = (url: string) => {
      handOut();
      store.media.change(mediaId, { url });
      tell('progress', { draftUrl: url });
    };
    const keepJob = (id: string) => keepFor({ id, mediaId, source: { ...source, _videoGenModelId: model?._id } });
    const finish = (finished: Partial<MediaRecord>, totalCost: number) => {
      const done = store.media.change(mediaId, {
        ...finished,
        ...(!replaces && { streaming: false, status: 'completed' }),
        ...(model && usageOf(usageId, model, { ...source, model: { name: model.name }, totalCost, paid })),
      });
      return { media: done, kept: keep?.(done) as Kept };
    };
    const fail = (error: unknown) => {
      const left = store.media.get(mediaId);
      if (!left) return throwAway();
      // No caller waits for a film, so its record says why there is none.
      const isTold = kind === 'film' && error instanceof ApiError;
      const broken = brokenMedia(isTold ? error.message : `This ${kind} could not be made. Nothing was taken for it.`);
      if (!replaces) store.media.change(mediaId, broken);
      if (isGone()) tellOf(call, kind, 'Failed', { ...left, ...broken });
    };

    const tellOfWork: Bench['tell'] = (event, data) => {
      // Everything else names files.
      if (event !== 'progress') handOut();
      tell(event, data);
    };
    if (replaces) changing.add(mediaId);
    const result = await work({ media, tell: tellOfWork, show, keepJob })
      .then(finished => {
        const cost = kind === 'film' ? costOf(amount, media, finished) : amount;
        return book(() => finish(finished, cost), cost);
      })
      .catch(error => {
        runAsServer(() => fail(error));
        throw error;
      })
      .finally(() => replaces && changing.delete(mediaId));
    tell('complete', { mediaId, galleryId, url: result.media.url, ...result.kept });
    if (isGone()) tellOf(call, kind, 'Made', result.media);
    return result;
  });
  return { media, made };
}

/** A remote model may make a shorter film than was ordered: only its seconds are paid. */
const costOf = (amount: number, { duration: ordered }: MediaRecord, { duration }: Partial<MediaRecord>) =>
  Number(duration) < Number(ordered) ? exact((amount * Number(duration)) / Number(ordered)) : amount;

const FORBIDDEN = /\b(?:nude|naked|nsfw|porn\w*|hentai|sex(?:ual|y)?|gore|beheaded|swastika)\b/i;

/** Refuses a typed wish for what is not made here. What the server writes itself, from a story, is never asked. */
export function requireDecent(typed: string, things: string) {
  if (FORBIDDEN.test(typed)) throw new ApiError(422, `${things} like this are not made here. Please describe another.`);
}

/** A notice of how it has ended. */
function tellOf(
  call: Caller,
  kind: Order<object>['kind'],
  end: 'Made' | 'Failed',
  { _id, url, thumbnailUrl, description, error }: MediaRecord,
) {
  const { type, category, page } = KINDS[kind];
  const image = type === 'image' ? url : thumbnailUrl;
  notify(call, call.user, {
    category,
    type: 'creation',
    says: `${kind}${end}`,
    body: error ?? description,
    ...(image && { richContent: { image } }),
    data: { link: `${page}?openMediaId=${_id}` },
  });
}

interface Kind {
  type: MediaRecord['type'];
  /** Of the notice that it is done. */
  category: string;
  /** Where its owner finds it. */
  page: string;
  /** Where its record keeps what it was made with. */
  usageOf: (usageId: string, model: GenerationModel, made: GenerationUsageSnapshot) => Partial<MediaRecord>;
}

/** Everything that can be made, by the word that people read for it. */
const KINDS = {
  picture: {
    type: 'image',
    category: 'image-generation',
    page: '/creation/gallery',
    usageOf: (_imageGenUsageId, { _id }, made) => ({
      _imageGenUsageId,
      imageGenUsageSnapshot: { ...made, _imageGenModelId: _id },
    }),
  },
  film: {
    type: 'video',
    category: 'video-generation',
    page: '/creation/video-gallery',
    usageOf: (_videoGenUsageId, { _id }, made) => ({
      _videoGenUsageId,
      videoGenUsageSnapshot: { ...made, _videoGenModelId: _id },
    }),
  },
  song: {
    type: 'music',
    category: 'music-generation',
    page: '/creation/music-gallery',
    usageOf: (_musicGenUsageId, { _id, name }, made) => ({
      _musicGenUsageId,
      musicGenUsageSnapshot: { ...made, _musicGenModelId: _id, musicGenModelSnapshot: { name } },
    }),
  },
  speech: {
    type: 'speech',
    category: 'voice-generation',
    page: '/voices',
    usageOf: (_ttsUsageId, { _id }, made) => ({ _ttsUsageId, ttsUsageSnapshot: { ...made, _ttsModelId: _id } }),
  },
} satisfies Record<string, Kind>;
