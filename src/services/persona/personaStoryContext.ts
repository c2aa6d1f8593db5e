/*
 * Reduces a story snapshot to its title, plot, opening and up to six character names, all as plain
 * strings taken from the localised fields.
 */
import { getLocalisedField } from '@/helpers/text/localised';
import type { StorylineSnapshot } from '@/types/storyline';

export interface PersonaStoryContext {
  title: string;
  plot: string;
  cast: string[];
  opening: string;
}

const MAX_NAMES = 6;

/** Converts a text to a string, because some records store it as a list of parts. */
function textFormOf(value: unknown): string {
  if (value === null || value === undefined) return '';
  // Empty parts are dropped before joining, so ['a', null, 'b'] gives 'a' and 'b' with one blank
  // line between them.
  if (Array.isArray(value)) return value.map(textFormOf).filter(Boolean).join('\n\n');
  return typeof value === 'object' ? '' : String(value);
}

/**
 * Unnamed characters are removed before the cast is cut, so they don't use up a place. Of several
 * first messages, only the first is taken.
 */
export function createPersonaStoryContext(story: StorylineSnapshot): PersonaStoryContext {
  const firstMessages = getLocalisedField<unknown>(story, 'firstMessages');
  return {
    title: textFormOf(getLocalisedField(story, 'title')),
    plot: textFormOf(getLocalisedField(story, 'plotSummary')),
    cast: (story.characterSnapshots ?? [])
      .map(one => textFormOf(getLocalisedField(one, 'name')))
      .filter(Boolean)
      .slice(0, MAX_NAMES),
    opening: textFormOf(Array.isArray(firstMessages) ? firstMessages[0] : firstMessages),
  };
}
