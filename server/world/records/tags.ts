/*
 * Turns the tag names written in the stories into tag records, for one story at a time or as a
 * sorted list of them all without repeats.
 */
import type { Tag } from '@/types/common';
import { idOf } from '../ids';
import { stories } from '../stories';
import type { Story } from '../story';

/**
 * The id ignores case, so 'Humour' and 'humour' are one tag, while the name keeps the spelling of
 * its story.
 */
const tag = (name: string): Tag => ({ _id: idOf('tag', name.toLowerCase()), name });

/**
 * Keeps the story's own order, which matters to callers that take only the first few. map also
 * passes an index to tag, so an optional second parameter added there would be filled by accident.
 */
export const tagsOf = (story: Story): Tag[] => story.tags.map(tag);

/**
 * The Map removes repeats by id; where spellings differ in case, the one from the last story wins.
 * The sort works on a fresh array, so no story's own tags are reordered.
 */
export const tags: Tag[] = [...new Map(stories.flatMap(tagsOf).map(tag => [tag._id, tag])).values()].sort((a, b) =>
  a.name.localeCompare(b.name),
);
