import { BYTES_PER_MB, MAX_VIDEO_SIZE_MB } from '@/constants/media';
import { secondsOf } from '@/helpers/media/videoRules';

interface Video {
  duration?: number | string | null;
  /** In bytes, of a file on the device. */
  fileSize?: number;
}

interface Limits {
  /** How many more can be added. */
  places: number;
  /** Seconds of each, and of all together. */
  seconds: number | null;
  /** Those that were added before. */
  known: readonly Video[];
}

/** Of one video, where the model names no limit. */
const USUAL_LIMIT = 15;

/** The picked videos that can be added, and the texts that say why others can't. */
export function fittingVideos<Picked extends Video>(
  picked: readonly Picked[],
  { places, seconds, known }: Limits,
): { films: Picked[]; problems: [key: string, values: Record<string, number>][] } {
  const longest = seconds ?? USUAL_LIMIT;
  const small = picked.filter(({ fileSize = 0 }) => fileSize <= MAX_VIDEO_SIZE_MB * BYTES_PER_MB);
  const short = small.filter(video => secondsOf([video]) <= longest);
  const placed = short.slice(0, places);
  let left = seconds === null ? Number.POSITIVE_INFINITY : seconds - secondsOf(known);
  const videos = placed.filter(video => {
    const length = secondsOf([video]);
    if (length > left) return false;
    left -= length;
    return true;
  });
  const problems: [string, Record<string, number>][] = [];
  if (small.length < picked.length) problems.push(['media.videoTooLarge', { size: MAX_VIDEO_SIZE_MB }]);
  if (short.length < small.length) problems.push(['videoGeneration.error.videoTooLong', { max: longest }]);
  if (placed.length < short.length)
    problems.push(['imageEdit.warning.tooManyImagesSelected', { selected: short.length, max: places }]);
  if (videos.length < placed.length) problems.push(['videoGeneration.error.videoDurationCap', { max: longest }]);
  return { films: videos, problems };
}
