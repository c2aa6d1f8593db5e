/*
 * Defines the tools with which a model edits the persona form, and runs them. Each tool changes
 * the shared form object and returns two things: an action that describes the change for whoever
 * listens to the events, and a result for the model. callTool emits the start of a call, then the
 * action if there is one, then the completed result. Failures become results as well, so that the
 * conversation can go on. Values from the model are trimmed, shortened or matched to the schema
 * before they reach the form.
 */
import type { AgentAction, AgentEvent } from '@/types/agent';
import type { CharacterSheet, JsonSchema, SheetStat, StatSchema } from '@/types/functions';
import { ApiError } from '../../kit/errors';
import { table } from '../../kit/table';
import {
  list,
  type ModelFunctionArguments,
  parseFunctionArguments,
  text,
  toObjectList,
} from '../storyteller/remote/functionArguments';
import { MAX_FIELD_LENGTHS, type PersonaFieldName, type PersonaFormContents } from './form';

/**
 * Without an action the form was not changed, as when a text is missing, and callTool then emits
 * only the two tool events.
 */
interface Played {
  action?: AgentAction;
  result: object;
}

/**
 * The parsed arguments are not compared with `parameters` before `play` runs, so each `play` has
 * to convert and limit what it reads. It may return a plain value or a promise; `played` awaits
 * both.
 */
interface AgentTool {
  description: string;
  parameters: JsonSchema;
  play: (args: ModelFunctionArguments) => Played | Promise<Played>;
}
export type AssistantTools = Record<string, AgentTool>;

/**
 * Maps each tool name to the form field that it writes. The names differ in places:
 * write_opening_scene fills `scenario`. The lengths in the descriptions only advise the model; the
 * cut itself uses MAX_FIELD_LENGTHS.
 */
const fields: Record<string, [field: PersonaFieldName, description: string]> = table({
  write_name: ['name', 'Writes the name of the persona into the form. At most 50 characters.'],
  write_summary: [
    'summary',
    'Writes the short description: one or two lines for the persona’s card, at most 300 characters.',
  ],
  write_description: [
    'description',
    'Writes the description: gender, age, looks, character, background, how they speak. Markdown. It replaces what stands there.',
  ],
  write_opening_scene: [
    'scenario',
    'Writes the opening scene, like the first page of a book: where the player is, what is happening, who is there. "you" is the player, {{user}} their name. It replaces what stands there.',
  ],
});

interface Means {
  schema: StatSchema;
  /** Generates a portrait and charges for it. */
  paint: (looks: string) => Promise<{ _id: string; url?: string }>;
}

/** The tools change the given `form` object. */
export function createPersonaFormTools(form: PersonaFormContents, { schema, paint }: Means): AssistantTools {
  const written = Object.entries(fields).map(([tool, [field, description]]): [string, AgentTool] => [
    tool,
    {
      description,
      parameters: {
        type: 'object',
        properties: {
          text: { type: 'string' },
          isEmptied: { type: 'boolean', description: 'With an empty text: the user wants nothing there.' },
        },
        required: ['text'],
      },
      play(args) {
        // Trimming comes first, so that leading spaces don't use up the permitted length.
        const value = text(args.text).trim().slice(0, MAX_FIELD_LENGTHS[field]);
        // An empty text clears the field only together with an explicit `isEmptied: true`, so a
        // forgotten or blank argument can't wipe what the user has.
        if (!value && args.isEmptied !== true) return { result: { error: 'There is no text.' } };
        form[field] = value;
        // The action carries the trimmed and shortened value, so listeners show exactly what the
        // form holds.
        return { action: { type: 'set_fields', fields: { [field]: value } }, result: { written: field } };
      },
    },
  ]);
  const sheet: AgentTool = {
    description: `Fills the character sheet that this story keeps. Stats: ${describe(schema)}`,
    parameters: {
      type: 'object',
      properties: {
        stats: { type: 'array', items: pair('value') },
        inventory: { type: 'array', items: pair('description') },
        skills: { type: 'array', items: pair('description') },
        notes: { type: 'string' },
      },
    },
    play(args) {
      // The action below carries the whole merged sheet, not just the changes. The count in the
      // result is the number of stat rows on the sheet, whether they changed or not.
      form.sheets = mergeSheetValues(form.sheets ?? {}, args, schema);
      return { action: { type: 'set_sheet', sheets: form.sheets }, result: { stats: form.sheets.stats?.length ?? 0 } };
    },
  };
  const portrait: AgentTool = {
    description:
      'Paints the portrait of the persona and puts it in its place. It costs extra: only when the user has asked for it.',
    parameters: { type: 'object', properties: { looks: { type: 'string' } }, required: ['looks'] },
    async play(args) {
      // `hasCover` is set only after painting has succeeded. If `paint` throws, the form stays as
      // it was and `played` reports the error.
      const media = await paint(text(args.looks));
      form.hasCover = true;
      return {
        action: { type: 'set_cover', media: { _id: media._id, url: media.url ?? '' } },
        result: { painted: true },
      };
    },
  };
  // fill_sheet exists only if the form already has a sheet when the tools are created; otherwise a
  // call to it gets "There is no such tool."
  return { ...Object.fromEntries(written), ...(form.sheets && { fill_sheet: sheet }), paint_portrait: portrait };
}

const pair = (other: string): JsonSchema => ({
  type: 'object',
  properties: { name: { type: 'string' }, [other]: { type: 'string' } },
  required: ['name'],
});

const describe = (schema: StatSchema) =>
  schema
    .map(({ name, type, min, max, enumValues, description }) => {
      // A number from 0 to 20 reads "0 to 20", and a missing bound stays blank. Other types list
      // their permitted values or, if they have none, the name of the type.
      const range = type === 'number' ? `${min ?? ''} to ${max ?? ''}` : (enumValues?.join(', ') ?? type);
      return `${name} (${range}${description ? `: ${description}` : ''})`;
    })
    .join('; ');

/**
 * Ignores case and outer spaces, because a model may write " strength" for "Strength".
 */
const sameName = (a: string, b: string) => a.trim().toLowerCase() === b.trim().toLowerCase();

/**
 * The rows already on the sheet decide which stats exist: a given stat without a row is ignored.
 * Inventory and skills can grow, but their existing rows are not overwritten. The old sheet object
 * is left untouched and a new one is returned.
 */
function mergeSheetValues(sheet: CharacterSheet, args: ModelFunctionArguments, schema: StatSchema): CharacterSheet {
  const given = toObjectList(args.stats).map(stat => ({ name: text(stat.name), value: text(stat.value) }));
  const stats = list(sheet.stats).map(row => {
    const stat = row as SheetStat;
    // If the model gives a stat twice, the first entry counts. A missing or empty value leaves the
    // row alone, while "0" is a non-empty string and is written. A value that the schema refuses
    // keeps the old `base`.
    const value = given.find(({ name }) => sameName(name, stat.name ?? ''))?.value;
    return value
      ? {
          ...stat,
          base:
            convertStatValue(
              value,
              schema.find(({ name }) => sameName(name, stat.name ?? '')),
            ) ?? stat.base,
        }
      : stat;
  });
  const joined = <Row extends { name: string }>(
    rows: Row[] | undefined,
    more: unknown,
    make: (row: ModelFunctionArguments) => Row,
  ) => {
    const known = list(rows) as Row[];
    // Rows are built before they are filtered, so a name is compared in the shortened form in
    // which it would be stored. Rows without a name are dropped.
    const added = toObjectList(more)
      .map(make)
      .filter(({ name }) => name && !known.some(row => sameName(row.name ?? '', name)));
    // Known rows come first, so the limit cuts new ones before old ones: with 48 known and 4 new
    // rows, two are added.
    return [...known, ...added].slice(0, 50);
  };
  const named = (row: ModelFunctionArguments) => ({
    name: text(row.name).slice(0, 100),
    description: text(row.description).slice(0, 500),
  });
  // New notes replace the old ones; empty notes keep them. Fields of the sheet that aren't named
  // here are carried over.
  return {
    ...sheet,
    stats,
    inventory: joined(sheet.inventory, args.inventory, row => ({ ...named(row), quantity: 1 })),
    skills: joined(sheet.skills, args.skills, named),
    custom: text(args.notes).slice(0, 4000) || text(sheet.custom),
  };
}

/** Returns undefined if the field doesn't allow the value. */
function convertStatValue(value: string, stat: StatSchema[number] | undefined): string | undefined {
  // Returns the schema's own spelling, so "RED" becomes "red" if that is how the value is listed.
  if (stat?.type === 'enum') return stat.enumValues?.find(own => sameName(own, value));
  // Anything other than these four words counts as false, so a boolean is never refused.
  if (stat?.type === 'boolean') return /^(?:true|yes|on|1)$/i.test(value) ? 'true' : 'false';
  // Text stats, and rows that the schema doesn't know, take the value as it is, up to 200
  // characters.
  if (stat?.type !== 'number') return value.slice(0, 200);
  // Reads a leading number, so "12 points" gives 12. "strong" gives NaN and is refused on the next
  // line.
  const number = Number.parseFloat(value);
  if (!Number.isFinite(number)) return undefined;
  // A missing bound is replaced by the number itself and so has no effect. With a maximum of 20,
  // "25" becomes "20".
  return String(Math.min(Math.max(number, stat.min ?? number), stat.max ?? number));
}

/** Errors are returned as the tool's result, so that the model can read them. */
export async function* callTool(
  tools: AssistantTools,
  id: string,
  name: string,
  written: string,
): AsyncGenerator<AgentEvent, object> {
  // As this is a generator, the tool runs only when the consumer asks for the event after this
  // one. The completed event doesn't repeat the name, so the two are matched by `id`.
  yield { type: 'tool', tool: { id, name, status: 'calling', arguments: written } };
  const { action, result } = await played(tools, name, written);
  if (action) yield { type: 'action', action };
  yield { type: 'tool', tool: { id, status: 'completed', result: JSON.stringify(result) } };
  return result;
}

async function played(tools: AssistantTools, name: string, written: string): Promise<Played> {
  // Looks at own properties only, so a name such as "toString" doesn't find a method inherited
  // from Object.
  const tool = Object.hasOwn(tools, name) ? tools[name] : undefined;
  const args = parseFunctionArguments(written);
  if (!tool) return { result: { error: 'There is no such tool.' } };
  if (!args) return { result: { error: 'The arguments are no JSON.' } };
  try {
    // The `await` is needed here: without it, a rejected promise, for example from painting, would
    // bypass the catch below.
    return await tool.play(args);
  } catch (error) {
    // The message of an ApiError is passed on to the model. Other errors are logged, and the model
    // gets only a general sentence.
    if (!(error instanceof ApiError)) console.error(`The assistant could not use "${name}":`, error);
    return { result: { error: error instanceof ApiError ? error.message : 'This did not work.' } };
  }
}
