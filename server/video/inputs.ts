/*
 * Defines what a request for a video may contain and checks the media that it refers to before
 * anything is generated. The mode and the image role decide which fields count: frames, references
 * or neither. The chosen entries are then held against the limits of the model, and last, the
 * picture files are looked up and examined. Any failed check throws a bad request, so a returned
 * result can be used as it is.
 */
import { getLimitsOfVideoModel, MAX_VIDEO_PROMPT_CHARACTERS, sumVideoSeconds } from '@/helpers/media/videoRules';
import type { GenerationModel, VideoInputEntry } from '@/types/media';
import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { getPathOfMediaRef } from '../../kit/mediaRef';
import { flag, list, number, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { findInvalidPictures } from '../media/pictures';

const MAX_INPUTS = 20;

export const videoRequestShape = {
  _videoGenModelId: shortText,
  prompt: textUpTo(MAX_VIDEO_PROMPT_CHARACTERS),
  mode: oneOf('custom', 'loop'),
  aspectRatio: shortText,
  _galleryId: optional(shortText),
  resolution: optional(shortText),
  draft: optional(flag),
  duration: optional(number),
  cameraFixed: optional(flag),
  generateAudio: optional(flag),
  imageRole: optional(oneOf('first_frame', 'first_and_last', 'reference')),
  firstFrameImageUrl: optional(shortText),
  firstFrameMediaId: optional(shortText),
  lastFrameImageUrl: optional(shortText),
  lastFrameMediaId: optional(shortText),
  referenceImageUrls: optional(list(shortText, MAX_INPUTS)),
  referenceImageMediaIds: optional(list(optional(shortText), MAX_INPUTS)),
  referenceVideoIds: optional(list(shortText, MAX_INPUTS)),
  referenceAudioIds: optional(list(shortText, MAX_INPUTS)),
};
/**
 * Derived from the parsers above, so a field added to the shape appears here with its type.
 */
export type VideoRequestBody = {
  [Name in keyof typeof videoRequestShape]: ReturnType<(typeof videoRequestShape)[Name]>;
};
type Caller = Pick<Call, 'store' | 'files' | 'user'>;

export interface CheckedVideoInputs {
  firstFrame?: VideoInputEntry;
  lastFrame?: VideoInputEntry;
  referenceImages: VideoInputEntry[];
  referenceVideos: VideoInputEntry[];
  referenceAudios: VideoInputEntry[];
}

export async function checkVideoInputs(
  call: Caller,
  body: VideoRequestBody,
  model: GenerationModel,
): Promise<CheckedVideoInputs> {
  const { store, user, files } = call;
  const { mode, imageRole } = body;
  // In loop mode the reference role has no effect, and the video begins with a picture instead.
  const isReference = mode === 'custom' && imageRole === 'reference';
  // The media id is kept only if the caller's record has exactly the url that was sent. With a
  // different url, the entry keeps the url and drops the id.
  const picture = (url: string, id?: string): VideoInputEntry => {
    const known = id ? store.media.get(id) : undefined;
    return { url, ...(known && requireOwner(known, user).url === url && { mediaId: known._id }) };
  };
  const frame = (url?: string, id?: string) => (url ? picture(url, id) : undefined);
  // Loops need a first picture whatever the role is. Custom videos need one for both frame roles,
  // and without a role they are made from the prompt alone.
  const begins = mode === 'loop' || (imageRole && !isReference);
  const firstFrame = begins ? frame(body.firstFrameImageUrl, body.firstFrameMediaId) : undefined;
  const lastFrame = imageRole === 'first_and_last' ? frame(body.lastFrameImageUrl, body.lastFrameMediaId) : undefined;
  if (begins && !firstFrame) throw badRequest('Please choose an image for the start of the video.');

  // Outside reference mode the lists are ignored, not refused, so leftovers from another mode do
  // no harm.
  const urls = isReference ? (body.referenceImageUrls ?? []) : [];
  // Urls and ids are paired by position. That is why the shape allows gaps in the list of ids: a
  // picture without a record must not shift the others.
  const referenceImages = urls.map((url, i) => picture(url, body.referenceImageMediaIds?.[i]));
  const referenceVideos = (isReference ? (body.referenceVideoIds ?? []) : []).map(id => videoOf(call, id));
  const referenceAudios = (isReference ? (body.referenceAudioIds ?? []) : []).map(id => soundOf(call, id));
  const { references, films: videos, filmSeconds: videoSeconds, sounds } = getLimitsOfVideoModel(model);
  const count = referenceImages.length + referenceVideos.length;
  if (isReference && !count) throw badRequest('Please add an image or a video as a reference.');
  // Pictures and videos share one limit, and videos have their own within it. With 4 references
  // and 1 video allowed, two pictures and two videos pass the first test (4 of 4) but fail the
  // second (2 of 1).
  if (count > references || referenceVideos.length > videos)
    throw badRequest(
      `${model.name} accepts at most ${references} references, and at most ${videos} of them can be videos.`,
    );
  // A model whose limit of seconds is zero or missing skips this check.
  if (videoSeconds && sumVideoSeconds(referenceVideos) > videoSeconds)
    throw badRequest(`${model.name} accepts at most ${videoSeconds} seconds of reference videos in total.`);
  if (referenceAudios.length > sounds) throw badRequest(`${model.name} accepts at most ${sounds} audio files.`);

  const pictures = [firstFrame, lastFrame, ...referenceImages].flatMap(entry => entry?.url ?? []);
  // An entry becomes falsy if its source is gone. The next line rejects those, which is what makes
  // the cast to string[] below true.
  const paths = await Promise.all(pictures.map(async url => (await files.sourceOf(url)) && getPathOfMediaRef(url)));
  if (paths.some(path => !path)) throw badRequest('One of these images no longer exists.');
  if ((await findInvalidPictures(files, paths as string[])).length)
    throw badRequest('One of these files is not an image.');
  return { firstFrame, lastFrame, referenceImages, referenceVideos, referenceAudios };
}

/**
 * A video needs a known length above zero, because the total of seconds is compared with the
 * model's limit.
 */
function videoOf({ store, user }: Caller, id: string): VideoInputEntry {
  const { _id, type, url, streaming, thumbnailUrl, duration } = requireOwner(store.media.need(id), user);
  if (type !== 'video' || !url || streaming) throw badRequest('Only finished videos can be used here.');
  if (!Number(duration)) throw badRequest('The length of this video is unknown, so it can’t be used as a reference.');
  return { mediaId: _id, url, thumbnailUrl, duration: Number(duration) };
}

/**
 * Unlike for videos, an unknown length is accepted; the entry then simply has no duration.
 */
function soundOf({ store, user }: Caller, id: string): VideoInputEntry {
  const { _id, type, url, streaming, duration } = requireOwner(store.media.need(id), user);
  if ((type !== 'music' && type !== 'speech') || !url || streaming)
    throw badRequest('Only finished audio files can be used here.');
  return { mediaId: _id, url, ...(Number(duration) && { duration: Number(duration) }) };
}
