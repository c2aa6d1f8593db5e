import type { Href } from 'expo-router';

/** As what somebody is written for a story; without it a character stands alone. */
export const STORY_PARTS = ['story-character', 'story-persona'] as const;
export type StoryPart = (typeof STORY_PARTS)[number];

export const isStoryPart = (value: unknown): value is StoryPart => STORY_PARTS.includes(value as StoryPart);

export type EditedKind = 'storyline' | 'character';

/**
 * By which id an editor holds its record: that of the route, but each new character of a story has a place apart, so
 * that what was not saved comes back only where it belongs.
 */
export const draftIdOf = (id: string, part?: StoryPart, storylineId = 'new') =>
  id === 'new' && part ? `new-${part}-${storylineId}` : id;

/** The editor of the record that is held by this id. */
export function editorOf(kind: EditedKind, draftId: string): Href {
  const [, type, _storylineId] = /^new-(story-(?:character|persona))-(.+)$/.exec(draftId) ?? [];
  if (!type) return `/${kind}s/${draftId}/edit` as Href;
  return { pathname: '/characters/[_characterId]/edit', params: { _characterId: 'new', type, _storylineId } } as Href;
}

/** With the id of a stored picture, that one joins the others there. A character's looks have a page of their own. */
export const mediaPageOf = (kind: EditedKind, draftId: string, tab: string, mediaId?: string) =>
  `/${kind}s/${draftId}/${tab === 'appearance' ? 'loadout' : 'media'}?type=${kind}&tab=${tab}${mediaId ? `&addImage=true&mediaId=${mediaId}` : ''}` as Href;

/** What the address of a gallery or studio says of the record that it was opened for. */
export interface Asker {
  returnType?: string;
  type?: string;
  /** By which the editor holds the record. */
  recordId?: string;
}

/** The record whose editor has opened a page. After a reload only the address knows. */
export function askerOf({ type, returnType = type, recordId }: Asker = {}) {
  const isWritten = returnType === 'storyline' || returnType === 'character';
  return isWritten && recordId ? { kind: returnType, id: recordId } : null;
}

/** Where the way back from such a page leads when nothing lies behind it. */
export function askingEditor(params?: Asker) {
  const asker = askerOf(params);
  return asker ? editorOf(asker.kind, asker.id) : undefined;
}
