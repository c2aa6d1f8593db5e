/*
 * Prepares the request for the video model and stores what the model makes. The first step turns
 * the urls of a saved input into files and fills in size and length; the second starts or resumes
 * a job, saves its files and returns the fields for a media record. Callers pass the result of the
 * first to the second and may adjust it in between.
 */
import { createReadStream } from 'node:fs';
import { rm } from 'node:fs/promises';
import { dimsForResolution, isKnownVideoResolution } from '@/helpers/story/videoPrices';
import type { MediaRecord, VideoInputSnapshot } from '@/types/media';
import type { Call } from '../../kit/area';
import type { VideoInputFile, VideoRequest } from '../../models/video/videoModel';
import { findCharactersNamedInPrompt } from './namedPeople';

type Tools = Pick<Call, 'artist' | 'files' | 'store' | 'user' | 'video'>;

export async function createVideoModelRequest(
  { files, ...call }: Omit<Tools, 'video'>,
  seed: string,
  prompt: string,
  input: VideoInputSnapshot,
): Promise<VideoRequest> {
  const { mode, aspectRatio, resolution = '', duration, cameraFixed, generateAudio } = input;
  // Gives a list of one file or none, so that flattening drops missing pictures without leaving
  // holes.
  const fileOf = async (url?: string): Promise<VideoInputFile[]> => {
    const source = url && (await files.sourceOf(url));
    return source ? [source] : [];
  };
  const filesOf = async (urls: readonly (string | undefined)[]) => (await Promise.all(urls.map(fileOf))).flat();
  const [firstPicture] = await fileOf(input.firstFrame?.url);
  const [lastPicture] = await fileOf(input.lastFrame?.url);
  // A reference video is represented by its thumbnail, since this list holds still pictures.
  const references = await filesOf([
    ...(input.referenceImages ?? []).map(({ url }) => url),
    ...(input.referenceVideos ?? []).map(({ thumbnailUrl }) => thumbnailUrl),
  ]);
  // Judged by the files found, not by the input: if all pictures are gone, the prompt alone
  // counts, and the characters named in it supply the faces.
  const isOnlyTold = !firstPicture && !references.length;
  return {
    ...(isOnlyTold ? await findCharactersNamedInPrompt({ files, ...call }, prompt) : { prompt }),
    ...dimsForResolution(isKnownVideoResolution(resolution) ? resolution : '720p', aspectRatio)!,
    seconds: duration ?? 5,
    firstPicture,
    lastPicture,
    references,
    sounds: await filesOf((input.referenceAudios ?? []).map(({ url }) => url)),
    isLoop: mode === 'loop',
    isCameraFixed: cameraFixed,
    hasSound: generateAudio,
    seed,
  };
}

export async function generateVideoFiles(
  { video, files }: Pick<Tools, 'files' | 'video'>,
  request: VideoRequest,
  onJob?: (id: string) => void,
  startedJobId?: string,
): Promise<Partial<MediaRecord> & { url: string }> {
  // A new job is made if there is no earlier id, if the model can't resume, or if resuming gives
  // nothing back.
  const made = (startedJobId && video.resume?.(startedJobId, request)) || video.make(request, onJob);
  const { content, extension, poster, card, width, height, seconds } = await made;
  // Text as content is the path of a file on disk. It is streamed into storage and then removed,
  // even if saving fails.
  const isTemporary = typeof content === 'string';
  const [url, thumbnailUrl, cardUrl] = await Promise.all([
    files.save('films', extension, isTemporary ? createReadStream(content) : content),
    poster && files.save('films', 'webp', poster),
    card && files.save('films', extension, card),
  ]).finally(() => isTemporary && rm(content, { force: true }));
  // The cover fields are set only for a loop whose card was saved; other videos leave them out.
  return {
    url,
    thumbnailUrl,
    width,
    height,
    duration: seconds,
    ...(cardUrl && request.isLoop && { isLoop: true, videoCoverUrl: url, videoCoverThumbnailUrl: cardUrl }),
  };
}
