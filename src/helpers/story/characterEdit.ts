/*
 * Keeps an open character edit as two drafts: the values it is based on and the values on screen.
 * `startEdit` makes them equal, `followed` brings in later story changes by comparing them, and
 * the two send functions build what a save writes. An edit covers one part of the character, and
 * the other parts are neither reported as unsaved nor sent.
 */
import type { ChatCharacter } from '@/types/chat';
import type { StatSchema } from '@/types/functions';
import type { LiveSheet } from '@/types/snapshots';
import { getLocalisedField } from '../text/localised';
import { mergeSheetRows } from './mergeSheets';
import {
  type CharacterSheetDraft,
  type CharacterSheetPart,
  characterSheetToDraft,
  draftToCharacterSheet,
} from './sheetEdit';

export type EditableCharacterPart = 'description' | 'dialogue' | CharacterSheetPart;

export const MAX_CHARACTER_NOTE_CHARACTERS = 2000;

export interface CharacterDraft extends CharacterSheetDraft {
  promptDescription: string;
  characterNote: string;
  exampleDialogue: string;
}

export interface CharacterEditInProgress {
  part: EditableCharacterPart;
  /**
   * Base for every comparison: a field in `now` that still equals it counts as untouched.
   */
  saved: CharacterDraft;
  now: CharacterDraft;
}

/**
 * Draft fields that belong to each part. Differences in other fields do not make the edit unsaved.
 */
const KEYS: Record<EditableCharacterPart, readonly (keyof CharacterDraft)[]> = {
  description: ['promptDescription', 'characterNote'],
  dialogue: ['exampleDialogue'],
  stats: ['rows'],
  skills: ['skills'],
  inventory: ['inventory'],
  custom: ['custom'],
};

export const isCharacterSheetPart = (part: EditableCharacterPart): part is CharacterSheetPart =>
  part !== 'description' && part !== 'dialogue';

/**
 * `||` lets an empty prompt description fall through to the general one.
 */
export const descriptionOfCharacter = (character: ChatCharacter) =>
  getLocalisedField(character, 'promptDescription') || getLocalisedField(character, 'description') || '';

export function startEdit(
  part: EditableCharacterPart,
  character: ChatCharacter,
  sheet: LiveSheet,
  schema: StatSchema,
): CharacterEditInProgress {
  const saved = {
    promptDescription: descriptionOfCharacter(character),
    characterNote: character.characterNote ?? '',
    exampleDialogue: getLocalisedField(character, 'exampleDialogue') ?? '',
    ...characterSheetToDraft(sheet, schema),
  };
  // Both drafts are the same object at first, so an edit must replace `now`; changing it in place
  // would alter `saved` too and hide the edit.
  return { part, saved, now: saved };
}

/** Updates an open edit when the story changes the character. Fields that the user has edited stay unchanged. */
export function followed(
  { part, saved, now }: CharacterEditInProgress,
  sheet: LiveSheet,
  schema: StatSchema,
): CharacterEditInProgress {
  // Covers the sheet's fields only. Description, note and dialogue keep their old base, and
  // `characterTextsToSend` settles the first two against the newest character.
  const next = characterSheetToDraft(sheet, schema);
  return {
    part,
    saved: { ...saved, ...next },
    now: {
      ...now,
      rows: mergeSheetRows(saved.rows, next.rows, now.rows),
      skills: mergeSheetRows(saved.skills, next.skills, now.skills),
      inventory: mergeSheetRows(saved.inventory, next.inventory, now.inventory),
      custom: now.custom === saved.custom ? next.custom : now.custom,
    },
  };
}

/**
 * Merging can build new arrays with equal content, so a difference in identity is confirmed by
 * comparing the JSON.
 */
export const hasUnsavedCharacterEdit = ({ part, saved, now }: CharacterEditInProgress) =>
  KEYS[part].some(key => now[key] !== saved[key] && JSON.stringify(now[key]) !== JSON.stringify(saved[key]));

/** A secret or unchanged description is left out, because another tab may have changed it. */
export function characterTextsToSend(
  { part, saved, now }: CharacterEditInProgress,
  { secretMode, characterNote = '' }: ChatCharacter,
) {
  const { promptDescription, exampleDialogue } = now;
  if (part === 'dialogue') return { exampleDialogue };
  // An untouched note is sent with the newest character's text, so saving a description does not
  // bring back an older note.
  const note = { characterNote: now.characterNote === saved.characterNote ? characterNote : now.characterNote };
  return secretMode || promptDescription === saved.promptDescription ? note : { promptDescription, ...note };
}

/**
 * Builds on the sheet it is given, so callers should pass the newest one: the parts that were not
 * edited are copied from it.
 */
export function characterSheetToSend({ part, now }: CharacterEditInProgress, sheet: LiveSheet): LiveSheet {
  const { custom, ...rest } = draftToCharacterSheet(now);
  if (part !== 'custom') return { ...sheet, [part]: rest[part as keyof typeof rest] };
  // Blank notes are removed by leaving out the key, not by storing an empty text.
  const { custom: _, ...others } = sheet;
  return custom.trim() ? { ...others, custom: custom.trim() } : others;
}
