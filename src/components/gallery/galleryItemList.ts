import { type ImageSliceState, selectGenerationJobsOfKind } from '@/redux/imageSlice';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { JobSlot } from '@/types/generation';
import type { MediaRecord, MediaType } from '@/types/media';

export interface GalleryItemJobKind {
  slot: JobSlot;
  icon: 'sparkles' | 'create-outline' | 'cut-outline';
  label: string;
  screen: string;
}

/** A gallery item, with its generation job if this browser window has started one. */
export interface GalleryItem extends MediaRecord {
  work?: GalleryItemJobKind;
}

const generating = { icon: 'sparkles', label: 'media.generating' } as const;
const editing = { icon: 'create-outline', label: 'media.editing', screen: '/creation/edit-image' } as const;
const removing = { icon: 'cut-outline', label: 'media.removingBackground' } as const;
const autoRemoving = { icon: 'cut-outline', label: 'media.autoRemoving' } as const;

const IMAGE_WORK: readonly GalleryItemJobKind[] = [
  { slot: 'currentGenerating', ...generating, screen: '/creation/generate-image' },
  { slot: 'currentAutoRemoving', ...autoRemoving, screen: '/creation/generate-image' },
  { slot: 'currentEditing', ...editing },
  { slot: 'currentEditAutoRemoving', ...autoRemoving, screen: editing.screen },
  { slot: 'currentRemoving', ...removing, screen: '/creation/remove-background' },
];

const VIDEO_WORK: GalleryItemJobKind = {
  slot: 'currentGeneratingVideo',
  ...generating,
  screen: '/creation/generate-video',
};

/** Kinds of generation jobs for each type of media. Jobs of the last kind are shown first. */
const WORKS: Partial<Record<MediaType, readonly GalleryItemJobKind[]>> = { image: IMAGE_WORK, video: [VIDEO_WORK] };

/** Adds items that this window generates to the start of the list, until the server's list contains them. */
export function addGeneratingItems(
  items: readonly MediaRecord[],
  jobs: ImageSliceState,
  type: MediaType,
): readonly GalleryItem[] {
  let list: readonly GalleryItem[] = items;
  const works = (WORKS[type] ?? []).flatMap(work =>
    selectGenerationJobsOfKind(jobs, work.slot).map(job => ({ work, job })),
  );
  for (const { job, ...one } of works) {
    const { mediaId, resultUrl, videoMode, forVideoCover } = job;
    if (!mediaId) continue;
    const loop = `/creation/generate-loop-cover${forVideoCover ? '?forVideoCover=true' : ''}`;
    const work = videoMode === 'loop' ? { ...one.work, screen: loop } : one.work;
    const isMaking = isRunning(job);
    if (list.some(({ _id }) => _id === mediaId)) {
      // The server's progress stream reports a finished item earlier than its list does, so the result is taken from
      // the stream.
      const news = !isMaking && resultUrl ? { url: resultUrl, streaming: false, status: undefined } : {};
      list = list.map(item => (item._id === mediaId ? { ...item, ...(item.streaming && news), work } : item));
    } else if (isMaking) {
      list = [{ _id: mediaId, type, streaming: true, createdAt: job.startTime, work }, ...list];
    }
  }
  return list;
}

const MAX_GENERATION_MS = 10 * 60_000;
const VIDEO_GIVEN_UP_MS = 30 * 60_000;
const UNFINISHED = ['generating', 'processing', 'pending'];

export function getMediaGenerationState(item: MediaRecord, now = Date.now()): 'ready' | 'running' | 'failed' {
  const { url, streaming, failed, status = '', generationExpiry, createdAt, type } = item;
  if (url && !streaming) return 'ready';
  if (failed || status === 'failed' || !(streaming || UNFINISHED.includes(status))) return 'failed';
  const timeoutMs = type === 'video' ? VIDEO_GIVEN_UP_MS : MAX_GENERATION_MS;
  const end = generationExpiry ? Date.parse(generationExpiry) : Date.parse(createdAt ?? '') + timeoutMs;
  return end < now ? 'failed' : 'running';
}

/** Returns null if the newest page doesn't overlap the list, because items between them may be missing. */
export function mergeNewestGalleryPage(
  shown: readonly MediaRecord[],
  page: readonly MediaRecord[],
): readonly MediaRecord[] | null {
  const last = page.at(-1);
  const at = last ? shown.findIndex(({ _id }) => _id === last._id) : -1;
  if (at < 0) return null;
  const isThere = new Set(page.map(({ _id }) => _id));
  return [...page, ...shown.slice(at + 1).filter(({ _id }) => !isThere.has(_id))];
}
