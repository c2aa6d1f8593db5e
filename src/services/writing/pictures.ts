import type { DraftPlace, EditedRecords } from '@/redux/editSlice';
import type { MediaEntry } from '@/types/media';
import type { Storyline } from '@/types/storyline';
import { changeDraft } from '../recordDrafts';

/** Where a storyline or a character is held while it is written. */
export type WrittenPlace = DraftPlace<'storyline' | 'character'>;

/** What the two have in common: their pictures, and what stands on their cards. */
export type Pictured = Pick<
  Partial<Storyline>,
  '_id' | 'media' | 'cover' | '_customCoverMediaId' | 'videoCover' | 'videoCoverThumbnail'
>;

export const changePictured = (place: WrittenPlace, change: (record: Pictured) => Pictured) =>
  changeDraft(place, change as (record: EditedRecords['storyline' | 'character']) => object);

/** Changes the pictures as they are by now: whoever asks for one waits while others come and go. */
export const changeMedia = (place: WrittenPlace, change: (media: readonly MediaEntry[]) => MediaEntry[]) =>
  changePictured(place, record => ({ ...record, media: change(record.media ?? []) }));
