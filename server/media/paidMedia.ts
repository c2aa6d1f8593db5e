import type { GenerationModel, GenerationUsageSnapshot, MediaRecord } from '@/types/media';
import type { Call } from '../../kit/area';
import { runAsServer } from '../../kit/background';
import { ApiError } from '../../kit/errors';
import type { StreamWriter } from '../../kit/stream';
import { createGenerationPrice } from '../chats/paying';
import { notify } from '../notifications/notify';
import { roundToMillionth } from '../users/ledger';
import { type PaidOperationPrice, runPaidOperation } from '../users/paidWork';
import type { Reservation } from '../users/types';
import { createFailedMediaFields } from './records';
import { requireAvailableStorage } from './storageUsage';

type Caller = Pick<Call, 'store' | 'documents' | 'user'>;
type Told = Pick<StreamWriter, 'frame' | 'event'>;

interface Order<Kept> {
  kind: keyof typeof KINDS;
  model?: GenerationModel;
  /** Price in units of 100 credits; the same as on the button. */
  amount: number;
  /** Reason for the payment, as stored in the ledger, such as "image-generation". */
  purposeType: string;
  /** Ids of related records, for the ledger. */
  references?: PaidOperationPrice['references'];
  /** Initial data of the new file's media record. */
  record?: Partial<MediaRecord>;
  /** The file to replace when the work is finished, instead of creating a new one. */
  replaces?: MediaRecord;
  /** A remote model's job that continues after a restart: its record and the reserved payment exist already. */
  resumes?: { media: MediaRecord; held: Reservation };
  /** The input of the generation, stored so that the owner can see and reuse it. */
  source?: NonNullable<MediaRecord['videoGenUsageSnapshot']>;
  /**
   * Saves references to the finished file in the same transaction as the payment. The returned data is sent to the
   * client.
   */
  keep?: (media: MediaRecord) => Kept;
}

interface Bench {
  media: MediaRecord;
  tell: (event: string, data?: object) => void;
  /** Shows a preview until the file is finished. */
  show: (url: string) => void;
  /** Saves the id of a remote model's job, so that the server can continue it after a restart. */
  keepJob: (id: string) => void;
}

/**
 * Returns the data of the finished file for its record: the `url` from `files.save`, and for example duration and
 * poster.
 */
type Work = (bench: Bench) => Promise<Partial<MediaRecord> & { url: string }>;

/** The record is saved at the start: clients that lose the connection can request it and see the file or the error. */
export const createPaidMedia = async <Kept extends object | undefined = undefined>(
  call: Caller & Pick<Call, 'request'>,
  order: Order<Kept>,
  work: Work,
  out?: Told,
): Promise<{ media: MediaRecord; kept: Kept }> =>
  begin(call, order, work, () => call.request.raw.socket.destroyed, out).made;

/**
 * Like `createPaidMedia`, for clients that don't wait: returns the unfinished record, and a notice tells the user when
 * it is done.
 */
export function createPaidMediaInBackground<Kept extends object | undefined = undefined>(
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

/**
 * Ids of files that are being edited. A second edit at the same time is rejected, because one of them would be charged
 * and lost.
 */
const changing = new Set<string>();

function begin<Kept extends object | undefined>(
  call: Caller,
  { kind, model, amount, purposeType, references, record, replaces, resumes, source, keep }: Order<Kept>,
  work: Work,
  isGone: () => boolean,
  out?: Told,
) {
  const { store, user } = call;
  const { type, name, usageOf }: Kind = KINDS[kind];
  // For images, the client expects frames without an event name.
  const tell: Bench['tell'] = (event, data = {}) =>
    kind === 'picture' ? out?.frame({ type: event, ...data }) : out?.event(event, data);

  if (!resumes) requireAvailableStorage(store, user._id);
  let media!: MediaRecord;
  const price: PaidOperationPrice = {
    ...createGenerationPrice(model, amount),
    purposeType,
    references,
    held: resumes?.held,
  };
  const made = runPaidOperation(
    call,
    price,
    async ({ usage: { _id: usageId, paid }, book, keepFor, handOut, throwAway }) => {
      if (replaces && changing.has(replaces._id)) throw new ApiError(409, `This ${name} is already being edited.`);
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
        // Clients don't wait for videos, so the error is saved in the record.
        const isTold = kind === 'film' && error instanceof ApiError;
        const broken = createFailedMediaFields(
          isTold ? error.message : `This ${name} could not be created. You were not charged.`,
        );
        if (!replaces) store.media.change(mediaId, broken);
        if (isGone()) notifyUserOfResult(call, kind, 'Failed', { ...left, ...broken });
      };

      const tellOfWork: Bench['tell'] = (event, data) => {
        // All events except "progress" refer to finished files, which count as delivered.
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
      if (isGone()) notifyUserOfResult(call, kind, 'Made', result.media);
      return result;
    },
  );
  return { media, made };
}

/** A remote model may return a shorter video than ordered; only its real duration is charged. */
const costOf = (amount: number, { duration: ordered }: MediaRecord, { duration }: Partial<MediaRecord>) =>
  Number(duration) < Number(ordered) ? roundToMillionth((amount * Number(duration)) / Number(ordered)) : amount;

const FORBIDDEN = /\b(?:nude|naked|nsfw|porn\w*|hentai|sex(?:ual|y)?|gore|beheaded|swastika)\b/i;

/** Call it only for prompts by users, not for those that the server writes from a story. */
export function requireAllowedPrompt(typed: string, things: string) {
  if (FORBIDDEN.test(typed))
    throw new ApiError(422, `${things} like this are not allowed. Please change the description.`);
}

function notifyUserOfResult(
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
  /** The word in messages to users. */
  name: string;
  type: MediaRecord['type'];
  category: string;
  page: string;
  usageOf: (usageId: string, model: GenerationModel, made: GenerationUsageSnapshot) => Partial<MediaRecord>;
}

const KINDS = {
  picture: {
    name: 'image',
    type: 'image',
    category: 'image-generation',
    page: '/creation/gallery',
    usageOf: (_imageGenUsageId, { _id }, made) => ({
      _imageGenUsageId,
      imageGenUsageSnapshot: { ...made, _imageGenModelId: _id },
    }),
  },
  film: {
    name: 'video',
    type: 'video',
    category: 'video-generation',
    page: '/creation/video-gallery',
    usageOf: (_videoGenUsageId, { _id }, made) => ({
      _videoGenUsageId,
      videoGenUsageSnapshot: { ...made, _videoGenModelId: _id },
    }),
  },
  song: {
    name: 'song',
    type: 'music',
    category: 'music-generation',
    page: '/creation/music-gallery',
    usageOf: (_musicGenUsageId, { _id, name }, made) => ({
      _musicGenUsageId,
      musicGenUsageSnapshot: { ...made, _musicGenModelId: _id, musicGenModelSnapshot: { name } },
    }),
  },
  speech: {
    name: 'speech',
    type: 'speech',
    category: 'voice-generation',
    page: '/voices',
    usageOf: (_ttsUsageId, { _id }, made) => ({ _ttsUsageId, ttsUsageSnapshot: { ...made, _ttsModelId: _id } }),
  },
} satisfies Record<string, Kind>;
