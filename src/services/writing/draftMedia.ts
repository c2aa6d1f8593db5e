/*
 * Changes the pictures and covers of a storyline or character draft through `changeDraft`, with
 * the list helper built on the general one and a missing list treated as empty.
 */
import type { DraftKey, DraftTypesByRecordKind } from '@/redux/editSlice';
import type { MediaEntry } from '@/types/media';
import type { Storyline } from '@/types/storyline';
import { changeDraft } from '../recordDrafts';

export type DraftWithMediaKey = DraftKey<'storyline' | 'character'>;

export type RecordWithMedia = Pick<
  Partial<Storyline>,
  '_id' | 'media' | 'cover' | '_customCoverMediaId' | 'videoCover' | 'videoCoverThumbnail'
>;

/**
 * The cast affects types alone: `change` is written against the shared members but gets whatever
 * `changeDraft` passes, so spread the record to keep the rest.
 */
export const changeDraftWithMedia = (place: DraftWithMediaKey, change: (record: RecordWithMedia) => RecordWithMedia) =>
  changeDraft(place, change as (record: DraftTypesByRecordKind['storyline' | 'character']) => object);

/** Changes the current list of pictures, because others may have been added or removed during an upload. */
export const changeDraftMedia = (place: DraftWithMediaKey, change: (media: readonly MediaEntry[]) => MediaEntry[]) =>
  changeDraftWithMedia(place, record => ({ ...record, media: change(record.media ?? []) }));
