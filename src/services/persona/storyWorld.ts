import { localised } from '@/helpers/text/localised';
import type { StorylineSnapshot } from '@/types/storyline';

/** Data of the story that help the player to write a suitable persona. */
export interface StoryWorld {
  title: string;
  plot: string;
  /** Names of the first few characters. */
  cast: string[];
  opening: string;
}

const MAX_NAMES = 6;

/** Some records store a text as a string, others as a list of parts. */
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
