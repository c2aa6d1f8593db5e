import type { Href } from 'expo-router';

/** As what somebody is written for a story; without it a character stands alone. */
export const STORY_PARTS = ['story-character', 'story-persona'] as const;
export type StoryPart = (typeof STORY_PARTS)[number];

export const isStoryPart = (value: unknown): value is StoryPart => STORY_PARTS.includes(value as StoryPart);

export type WrittenKind = 'storyline' | 'character';

/**
 * By which id an editor holds its record: that of the route, but each new character of a story has a place apart, so
 * that what was not saved comes back only where it belongs.
 */
export const draftIdOf = (id: string, part?: StoryPart, storylineId = 'new') =>
  id === 'new' && part ? `new-${part}-${storylineId}` : id;

/** The editor of the record that is held by this id. */
export function editorOf(kind: WrittenKind, draftId: string): Href {
  const [, type, _storylineId] = /^new-(story-(?:character|persona))-(.+)$/.exec(draftId) ?? [];
  if (!type) return `/${kind}s/${draftId}/edit` as Href;
  return { pathname: '/characters/[_characterId]/edit', params: { _characterId: 'new', type, _storylineId } } as Href;
}

export const mediaPageOf = (kind: WrittenKind, draftId: string, tab: string) =>
  `/${kind}s/${draftId}/media?type=${kind}&tab=${tab}` as Href;
