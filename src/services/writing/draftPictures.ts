/*
 * Gives storyline and character drafts one way to change their pictures and covers; the list
 * helper copies the record, replaces `media` and starts from an empty list if there is none.
 */
import type { DraftKey, EditedRecords } from '@/redux/editSlice';
import type { MediaEntry } from '@/types/media';
import type { Storyline } from '@/types/storyline';
import { changeDraft } from '../recordDrafts';

export type IllustratedDraftKey = DraftKey<'storyline' | 'character'>;

export type IllustratedRecord = Pick<
  Partial<Storyline>,
  '_id' | 'media' | 'cover' | '_customCoverMediaId' | 'videoCover' | 'videoCoverThumbnail'
>;

/**
 * `change` sees just the members both kinds share. The cast hides the others without removing
 * them, so a new object should be spread from the record.
 */
export const changeIllustratedDraft = (
  place: IllustratedDraftKey,
  change: (record: IllustratedRecord) => IllustratedRecord,
) => changeDraft(place, change as (record: EditedRecords['storyline' | 'character']) => object);

/** Changes the current list of pictures, because others may have been added or removed during an upload. */
export const changeDraftMedia = (place: IllustratedDraftKey, change: (media: readonly MediaEntry[]) => MediaEntry[]) =>
  changeIllustratedDraft(place, record => ({ ...record, media: change(record.media ?? []) }));
