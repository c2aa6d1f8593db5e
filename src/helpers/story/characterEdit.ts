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

/** Some of what a chat knows of somebody, while it is written in. */
export interface CharacterEdit {
  part: EditedPart;
  /** As it was saved when it was last looked at. */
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

/** The story has changed the sheet under the writer's hands: what was touched stays, the rest follows the story. */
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
 * What is sent of the words. A description that its creator keeps secret is not among them, nor one that was left alone: it
 * may have been changed in another tab. A note that was left alone is sent as the character has it by now.
 */
export function wordsToSend({ part, saved, now }: CharacterEdit, { secretMode, characterNote = '' }: ChatCharacter) {
  const { promptDescription, exampleDialogue } = now;
  if (part === 'dialogue') return { exampleDialogue };
  const note = { characterNote: now.characterNote === saved.characterNote ? characterNote : now.characterNote };
  return secretMode || promptDescription === saved.promptDescription ? note : { promptDescription, ...note };
}

/** The whole sheet with the part that was written in. Notes of nothing but blanks are none. */
export function sheetToSend({ part, now }: CharacterEdit, sheet: LiveSheet): LiveSheet {
  const { custom, ...rest } = sheetOf(now);
  if (part !== 'custom') return { ...sheet, [part]: rest[part as keyof typeof rest] };
  const { custom: _, ...others } = sheet;
  return custom.trim() ? { ...others, custom: custom.trim() } : others;
}
