/*
 * Defines the persona form and converts it in two directions: from stored text back to a form, and
 * from a form to the character sent to the server. Stored text is treated as unknown data, so form
 * fields of the wrong type are replaced by empty values. Trimming and the removal of unfilled
 * sheet rows happen only on the way to the server, so a restored form keeps spaces and half-filled
 * rows.
 */
import { emptySheets, sheetStatsToRows } from '@/helpers/story/sheetEdit';
import type { CharacterSheet } from '@/types/functions';

export interface PersonaForm {
  name: string;
  summary: string;
  description: string;
  /** Replaces the story's own opening scene. */
  scenario: string;
  cover: { _id: string; url: string } | null;
  sheets: CharacterSheet | null;
}

export const EMPTY_PERSONA: PersonaForm = {
  name: '',
  summary: '',
  description: '',
  scenario: '',
  cover: null,
  sheets: null,
};
export const PERSONA_MAX_CHARACTERS = { name: 50, summary: 300 };
const LONGEST_NOTES = 4000;

/**
 * Whether the user has written nothing. The character sheet is ignored, because it is filled with the story's default
 * values.
 */
export const isPersonaFormEmpty = ({ name, summary, description, scenario, cover }: PersonaForm) =>
  !name && !summary && !description && !scenario && !cover;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
/**
 * Without max, slice gets undefined as its end and returns the whole text.
 */
const textIn = (value: unknown, max?: number) => (typeof value === 'string' ? value.slice(0, max) : '');

/**
 * Parts of the wrong type are left out rather than set to undefined, so that spreading the result
 * over emptySheets keeps the defaults.
 */
export function parseStoredCharacterSheet(value: unknown): CharacterSheet {
  if (!isRecord(value)) return {};
  const { stats, inventory, skills, custom } = value;
  // removeEmptyRows calls trim on each name, so a row without a string there must not get through.
  // The other columns aren't checked.
  const rows = (list: unknown) => (list as unknown[]).filter(row => isRecord(row) && typeof row.name === 'string');
  return {
    ...(Array.isArray(stats) && { stats: rows(stats) as CharacterSheet['stats'] }),
    ...(Array.isArray(inventory) && { inventory: rows(inventory) as CharacterSheet['inventory'] }),
    ...(Array.isArray(skills) && { skills: rows(skills) as CharacterSheet['skills'] }),
    ...(typeof custom === 'string' && { custom }),
  };
}

export function parseStoredPersona(stored: string | null): PersonaForm | null {
  try {
    // If nothing is stored, the JSON text 'null' is parsed instead; its value isn't a record, so
    // the result is null, as it is for broken JSON.
    const held: unknown = JSON.parse(stored ?? 'null');
    if (!isRecord(held)) return null;
    const { cover } = held;
    return {
      name: textIn(held.name, PERSONA_MAX_CHARACTERS.name),
      summary: textIn(held.summary, PERSONA_MAX_CHARACTERS.summary),
      description: textIn(held.description),
      scenario: textIn(held.scenario),
      cover: isRecord(cover) && cover._id && cover.url ? { _id: textIn(cover._id), url: textIn(cover.url) } : null,
      sheets: isRecord(held.sheets) ? { ...emptySheets(), ...parseStoredCharacterSheet(held.sheets) } : null,
    };
  } catch {
    return null;
  }
}

function removeEmptyRows(sheets: CharacterSheet): CharacterSheet {
  const { stats, inventory, skills, custom } = { ...emptySheets(), ...sheets };
  const named = <Row extends { name: string }>(rows: readonly Row[]) =>
    rows.filter(({ name }) => name.trim()).map(row => ({ ...row, name: row.name.trim() }));
  const notes = custom.trim().slice(0, LONGEST_NOTES);
  // Stats also need a base value, while items and skills need only a name. A quantity that is 0 or
  // not a number becomes 1.
  return {
    stats: named(sheetStatsToRows(stats, []))
      .filter(({ base }) => base.trim())
      .map(({ name, base, modifier, type, enumValues }) => ({
        name,
        base,
        ...(modifier.trim() && { modifier }),
        ...(type && { type }),
        ...(enumValues?.length && { enumValues }),
      })),
    inventory: named(inventory).map(({ name, quantity, description = '', equipped = false }) => ({
      name,
      quantity: Number(quantity) || 1,
      description,
      equipped,
    })),
    skills: named(skills).map(({ name, description = '' }) => ({ name, description })),
    ...(notes && { custom: notes }),
  };
}

/**
 * createPersonaDraft compares this result as JSON to recognise a character it has already created,
 * so equal forms must give equal output. A timestamp or random id in here would make a retry
 * create another character.
 */
export function personaFormToCharacter(
  form: PersonaForm,
  { languageCode, hasSheets }: { languageCode: string; hasSheets: boolean },
) {
  const { cover, sheets } = form;
  const description = form.description.trim();
  return {
    name: form.name.trim(),
    descriptionSummary: form.summary.trim(),
    description,
    promptDescription: description,
    media: cover ? [{ ...cover, compositionType: 'foreground' }] : [],
    ...(cover && { _customCoverMediaId: cover._id }),
    tags: [],
    visibility: 'private',
    languageCode,
    advancedMode: false,
    secretMode: false,
    ...(hasSheets && sheets && { sheets: removeEmptyRows(sheets) }),
  };
}
