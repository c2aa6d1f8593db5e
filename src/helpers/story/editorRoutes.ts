import type { Href } from 'expo-router';

/** Roles of a character that is written for a story; characters without a role are independent. */
export const STORY_CHARACTER_ROLES = ['story-character', 'story-persona'] as const;
export type StoryCharacterRole = (typeof STORY_CHARACTER_ROLES)[number];

export const isStoryCharacterRole = (value: unknown): value is StoryCharacterRole =>
  STORY_CHARACTER_ROLES.includes(value as StoryCharacterRole);

export type EditableRecordKind = 'storyline' | 'character';

/**
 * ID of a draft. New characters of a story get an ID with their role and story, so that an unsaved draft is restored
 * only there.
 */
export const draftIdOfRoute = (id: string, part?: StoryCharacterRole, storylineId = 'new') =>
  id === 'new' && part ? `new-${part}-${storylineId}` : id;

export function getEditorRoute(kind: EditableRecordKind, draftId: string): Href {
  const [, type, _storylineId] = /^new-(story-(?:character|persona))-(.+)$/.exec(draftId) ?? [];
  if (!type) return `/${kind}s/${draftId}/edit` as Href;
  return { pathname: '/characters/[_characterId]/edit', params: { _characterId: 'new', type, _storylineId } } as Href;
}

/** `from` is "functions" if the part was opened on the page with the storyteller's tools. */
export const getPageBehindStorylinePartEditor = (id: string, from?: string) =>
  `/storylines/${id}/${from === 'functions' ? from : 'edit'}` as Href;

/** With `mediaId`, that stored image is added to the list. */
export const getMediaPageRoute = (kind: EditableRecordKind, draftId: string, tab: string, mediaId?: string) =>
  `/${kind}s/${draftId}/${tab === 'appearance' ? 'loadout' : 'media'}?type=${kind}&tab=${tab}${mediaId ? `&addImage=true&mediaId=${mediaId}` : ''}` as Href;

/** Query parameters of a gallery or studio that was opened from an editor. */
export interface EditorPageParams {
  returnType?: string;
  type?: string;
  /** Draft ID of the record in the editor that opened this page. */
  recordId?: string;
}

export function findRecordBeingEditedInParams({ type, returnType = type, recordId }: EditorPageParams = {}) {
  const isWritten = returnType === 'storyline' || returnType === 'character';
  return isWritten && recordId ? { kind: returnType, id: recordId } : null;
}

export function getEditorRouteToReturnTo(params?: EditorPageParams) {
  const asker = findRecordBeingEditedInParams(params);
  return asker ? getEditorRoute(asker.kind, asker.id) : undefined;
}
