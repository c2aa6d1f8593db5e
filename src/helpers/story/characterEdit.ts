import type { ChatCharacter } from '@/types/chat';
import type { StatSchema } from '@/types/functions';
import type { LiveSheet } from '@/types/snapshots';
import { localised } from '../text/localised';
import { mergedRows } from './mergedSheets';
import { draftOf, type SheetDraft, type SheetPart, sheetOf } from './sheetEdit';

export type EditedPart = 'description' | 'dialogue' | SheetPart;

export const NOTE_LIMIT = 2000;

export interface CharacterDraft extends SheetDraft {
  promptDescription: string;
  characterNote: string;
  exampleDialogue: string;
}

/** Edit of one part of a character in a chat. */
export interface CharacterEdit {
  part: EditedPart;
  /** The last known saved version. */
  saved: CharacterDraft;
  now: CharacterDraft;
}

const KEYS: Record<EditedPart, readonly (keyof CharacterDraft)[]> = {
  description: ['promptDescription', 'characterNote'],
  dialogue: ['exampleDialogue'],
  stats: ['rows'],
  skills: ['skills'],
  inventory: ['inventory'],
  custom: ['custom'],
};

export const isSheetPart = (part: EditedPart): part is SheetPart => part !== 'description' && part !== 'dialogue';

export const descriptionOf = (character: ChatCharacter) =>
  localised(character, 'promptDescription') || localised(character, 'description') || '';

export function startEdit(
  part: EditedPart,
  character: ChatCharacter,
  sheet: LiveSheet,
  schema: StatSchema,
): CharacterEdit {
  const saved = {
    promptDescription: descriptionOf(character),
    characterNote: character.characterNote ?? '',
    exampleDialogue: localised(character, 'exampleDialogue') ?? '',
    ...draftOf(sheet, schema),
  };
  return { part, saved, now: saved };
}

/** Applies new changes from the story to an open edit. Fields that the user has edited stay. */
export function followed({ part, saved, now }: CharacterEdit, sheet: LiveSheet, schema: StatSchema): CharacterEdit {
  const next = draftOf(sheet, schema);
  return {
    part,
    saved: { ...saved, ...next },
    now: {
      ...now,
      rows: mergedRows(saved.rows, next.rows, now.rows),
      skills: mergedRows(saved.skills, next.skills, now.skills),
      inventory: mergedRows(saved.inventory, next.inventory, now.inventory),
      custom: now.custom === saved.custom ? next.custom : now.custom,
    },
  };
}

export const isTouched = ({ part, saved, now }: CharacterEdit) =>
  KEYS[part].some(key => now[key] !== saved[key] && JSON.stringify(now[key]) !== JSON.stringify(saved[key]));

/**
 * Text fields to send. Secret descriptions and unchanged ones are left out, because another tab may have changed them.
 * An unchanged note is sent in its current version.
 */
export function wordsToSend({ part, saved, now }: CharacterEdit, { secretMode, characterNote = '' }: ChatCharacter) {
  const { promptDescription, exampleDialogue } = now;
  if (part === 'dialogue') return { exampleDialogue };
  const note = { characterNote: now.characterNote === saved.characterNote ? characterNote : now.characterNote };
  return secretMode || promptDescription === saved.promptDescription ? note : { promptDescription, ...note };
}

/** The complete sheet with the edited part. An empty note is removed. */
export function sheetToSend({ part, now }: CharacterEdit, sheet: LiveSheet): LiveSheet {
  const { custom, ...rest } = sheetOf(now);
  if (part !== 'custom') return { ...sheet, [part]: rest[part as keyof typeof rest] };
  const { custom: _, ...others } = sheet;
  return custom.trim() ? { ...others, custom: custom.trim() } : others;
}
