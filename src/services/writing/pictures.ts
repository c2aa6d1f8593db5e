import type { DraftPlace, EditedRecords } from '@/redux/editSlice';
import type { MediaEntry } from '@/types/media';
import type { Storyline } from '@/types/storyline';
import { changeDraft } from '../recordDrafts';

/** The draft key of a storyline or character. */
export type WrittenPlace = DraftPlace<'storyline' | 'character'>;

/** The members that storylines and characters share: their pictures and the data of their cards. */
export type Pictured = Pick<
  Partial<Storyline>,
  '_id' | 'media' | 'cover' | '_customCoverMediaId' | 'videoCover' | 'videoCoverThumbnail'
>;

export const changePictured = (place: WrittenPlace, change: (record: Pictured) => Pictured) =>
  changeDraft(place, change as (record: EditedRecords['storyline' | 'character']) => object);

/** Changes the current list of pictures, because others may have been added or removed during an upload. */
export const changeMedia = (place: WrittenPlace, change: (media: readonly MediaEntry[]) => MediaEntry[]) =>
  changePictured(place, record => ({ ...record, media: change(record.media ?? []) }));
