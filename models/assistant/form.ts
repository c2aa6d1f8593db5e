/*
 * Turns the untyped context of a request into a typed form that the rest of the assistant can read
 * without further checks of its strings. Strings are cut to a maximum length, and values of
 * another type become empty strings instead of raising an error.
 */
import type { CharacterSheet } from '@/types/functions';

export interface PersonaFormContents {
  name: string;
  summary: string;
  description: string;
  scenario: string;
  hasCover: boolean;
  /**
   * Present for any truthy value, and an empty object if that value wasn't an object. The
   * assistant takes its absence to mean that there is no sheet to fill.
   */
  sheets?: CharacterSheet;
  chatId: string;
  story?: { title: string; plot: string; cast: string[]; opening: string; language: string };
}

export const MAX_FIELD_LENGTHS = { name: 50, summary: 300, description: 20_000, scenario: 20_000 } as const;
export type PersonaFieldName = keyof typeof MAX_FIELD_LENGTHS;

type Members = Record<string, unknown>;
const membersOf = (value: unknown): Members => (typeof value === 'object' && value !== null ? (value as Members) : {});
const textOf = (value: unknown, max: number = MAX_FIELD_LENGTHS.description) =>
  typeof value === 'string' ? value.slice(0, max) : '';

export function parsePersonaForm(context: Members): PersonaFormContents {
  const persona = membersOf(context.persona);
  const story = membersOf(context.storyline);
  // The list is cut to six before empty names are dropped, so six entries with two that aren't
  // strings leave four names.
  const cast = Array.isArray(story.cast) ? story.cast.slice(0, 6).map(name => textOf(name, 100)) : [];
  return {
    name: textOf(persona.name, MAX_FIELD_LENGTHS.name),
    summary: textOf(persona.summary, MAX_FIELD_LENGTHS.summary),
    description: textOf(persona.description),
    scenario: textOf(persona.scenario),
    hasCover: persona.hasCover === true,
    ...(persona.sheets ? { sheets: membersOf(persona.sheets) as CharacterSheet } : {}),
    chatId: textOf(context.chatId, 100),
    ...(context.storyline
      ? {
          story: {
            title: textOf(story.title, 300),
            plot: textOf(story.plotSummary),
            cast: cast.filter(Boolean),
            opening: textOf(story.originalOpening),
            language: textOf(story.languageCode, 20) || 'en',
          },
        }
      : {}),
  };
}
