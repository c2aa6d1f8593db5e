import { localised } from '@/helpers/text/localised';
import type { StorylineSnapshot } from '@/types/storyline';

/** What a persona should fit into. */
export interface StoryWorld {
  title: string;
  plot: string;
  /** The names of the first few. */
  cast: string[];
  opening: string;
}

const MAX_NAMES = 6;

/** A text, however the record holds it: whole, or in parts. */
function textFormOf(value: unknown): string {
  if (value === null || value === undefined) return '';
  if (Array.isArray(value)) return value.map(textFormOf).filter(Boolean).join('\n\n');
  return typeof value === 'object' ? '' : String(value);
}

export function storyWorldOf(story: StorylineSnapshot): StoryWorld {
  const firstMessages = localised<unknown>(story, 'firstMessages');
  return {
    title: textFormOf(localised(story, 'title')),
    plot: textFormOf(localised(story, 'plotSummary')),
    cast: (story.characterSnapshots ?? [])
      .map(one => textFormOf(localised(one, 'name')))
      .filter(Boolean)
      .slice(0, MAX_NAMES),
    opening: textFormOf(Array.isArray(firstMessages) ? firstMessages[0] : firstMessages),
  };
}
