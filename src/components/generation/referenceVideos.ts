import { BYTES_PER_MB, MAX_VIDEO_SIZE_MB } from '@/constants/media';
import { sumVideoSeconds } from '@/helpers/media/videoRules';

interface Video {
  duration?: number | string | null;
  /** In bytes, for files on the device. */
  fileSize?: number;
}

interface Limits {
  /** Number of videos that can still be added. */
  places: number;
  /** Maximum length in seconds, for each video and for all together; null if the model has no limit. */
  seconds: number | null;
  /** Videos that the form already contains. */
  known: readonly Video[];
}

const DEFAULT_MAX_VIDEO_SECONDS = 15;

export function selectUsableReferenceVideos<Picked extends Video>(
  picked: readonly Picked[],
  { places, seconds, known }: Limits,
): { films: Picked[]; problems: [key: string, values: Record<string, number>][] } {
  const longest = seconds ?? DEFAULT_MAX_VIDEO_SECONDS;
  const small = picked.filter(({ fileSize = 0 }) => fileSize <= MAX_VIDEO_SIZE_MB * BYTES_PER_MB);
  const short = small.filter(video => sumVideoSeconds([video]) <= longest);
  const placed = short.slice(0, places);
  let left = seconds === null ? Number.POSITIVE_INFINITY : seconds - sumVideoSeconds(known);
  const videos = placed.filter(video => {
    const length = sumVideoSeconds([video]);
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
