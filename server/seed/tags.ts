/*
 * Builds the tag records of the sample world from the tag names that its stories use. Every name
 * becomes a record whose id comes from its lower-case form, records with the same id collapse into
 * one, and the rest are given a group and sorted by name.
 */
import type { Tag } from '@/types/common';
import { createSampleId } from '../../world/ids';
import { stories } from '../../world/stories';
import type { Story } from '../../world/story';

const tag = (name: string): Tag => ({ _id: createSampleId('tag', name.toLowerCase()), name });

export const listTagsOfSampleStory = (story: Story): Tag[] => story.tags.map(tag);

/** Groups of tags; tags not listed here are themes. */
const GROUPS = {
  mood: 'Atmospheric,Banter,Bittersweet,Comedy,Cosy,Dread,Feel-Good,Gentle,Healing,Heart,Humour,Märchenhaft,Noir,Philosophical,Slow Burn,Tender,Tense,Tension,Twists,Uncanny,Wholesome,Witty,不思議,日常,癒し',
  setting:
    '1920s,Afterlife,Bakery,Boarding School,Fae Court,Generation Ship,Haunted House,Historical,Kleinstadt,Lighthouse,Locked Room,Night Shift,Ocean,Orchestra,Pueblo,Rain,Rich Setting,River,Silk Road,Small Town,Theatre,Train,Uncharted Island,Underground City,Village Life,Winter,Workplace,駅',
  people:
    'Android,Apprentice,Detective,Dragon,Enemies to Lovers,Ensemble,Fae,Family,Found Family,Friendship,Giant Robot,Impostor,Master and Student,Neighbours,Pirates,Rivals to Lovers,Sect,Team,Underdog,Underdogs,Villain',
};

/**
 * The comparison is exact, including case. "Banter" is found in the first group and gets type
 * "mood" and order 0. An unlisted name gives -1, so it becomes a "theme" with order 3, after the
 * three groups.
 */
function grouped(tag: Tag): Tag {
  const groups = Object.entries(GROUPS);
  const order = groups.findIndex(([, names]) => names.split(',').includes(tag.name));
  return { ...tag, type: groups[order]?.[0] ?? 'theme', order: order < 0 ? groups.length : order };
}

/**
 * When an id occurs again, the Map keeps the record that was read last, so that one decides the
 * spelling of the name.
 */
export const tags: Tag[] = [
  ...new Map(stories.flatMap(listTagsOfSampleStory).map(tag => [tag._id, grouped(tag)])).values(),
].sort((a, b) => a.name.localeCompare(b.name));
