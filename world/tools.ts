/*
 * Describes the functions that a storytelling model can call, and works out from a list of tool
 * settings which of them are switched on. Four small helpers build JSON Schema fragments, and the
 * catalogue is put together from these once, when the module loads. A lookup by tool id then goes
 * to the short table of defaults first and to the catalogue second. Catalogue, defaults and
 * settings are tied together only by the spelling of tool ids and function names, so a rename has
 * to be made in all of them. The code here describes and selects functions but doesn't run them.
 */
import type { AiTool, JsonSchema, ToolSetting } from '@/types/functions';
import { table } from '../kit/table';

/**
 * Without a second argument, every property becomes required, because the default is computed from
 * the keys of `properties` on each call. Pass a list as soon as one property may be left out:
 * `create_character` passes name and description, which makes gender optional. The list replaces
 * the default rather than adding to it, and its entries are plain strings, so the compiler doesn't
 * notice a name that isn't among the properties.
 */
const object = (properties: Record<string, JsonSchema>, required: string[] = Object.keys(properties)): JsonSchema => ({
  type: 'object',
  properties,
  required,
});
const text = (description: string): JsonSchema => ({ type: 'string', description });
/**
 * Sets no minimum length, so an empty array satisfies the schema too.
 */
const list = (items: JsonSchema): JsonSchema => ({ type: 'array', items });
/**
 * Only the name is required here, whatever `more` adds: `thing({ quantity: … })` gives an item
 * whose description and quantity may both be missing. `more` is spread last, so a key called
 * `name` or `description` in it would replace the standard one.
 */
const thing = (more: Record<string, JsonSchema> = {}) =>
  object({ name: text('Its name'), description: text('What it is or does'), ...more }, ['name']);

/**
 * Ids must stay unique, since the lookup below stops at the first match. Function names must be
 * unique across tools as well, because they are later returned without their tool's id. A tool
 * with one function has a single `outputSchema`; tools with several use `outputSchemas`, keyed by
 * function name. Some rules stand only in the descriptions, so the schema doesn't enforce them: a
 * name count of 1 to 5, or a `dc` that for one d20 runs from 5 (easy) to 20 (very hard).
 * `update_codex` requires just the slug, which leaves the choice between `content` and `edits`
 * open.
 */
export const aiTools: AiTool[] = [
  {
    id: 'character-name-generator',
    name: 'Name generator',
    builtIn: true,
    description: 'Finds names that fit the place and time of the story.',
    instruction: 'Use this before you name somebody new, so that names fit the setting and do not repeat.',
    functions: [
      {
        name: 'generate_character_name',
        description: 'Suggests names for a new character.',
        parameters: object(
          {
            setting: text('Where and when the story plays'),
            gender: text('male, female or any'),
            count: { type: 'integer', description: 'How many names, 1 to 5' },
          },
          ['setting'],
        ),
      },
    ],
    technical: { outputSchema: object({ names: list({ type: 'string' }) }) },
  },
  {
    id: 'character-manager',
    name: 'Character manager',
    builtIn: true,
    description: 'Lets people who turn up in the story stay in it, with a portrait and a memory of their own.',
    instruction:
      'Create a character when somebody new will matter for more than one scene. Passers-by do not need a record.',
    functions: [
      {
        name: 'create_character',
        description: 'Adds a new character to the chat.',
        parameters: object(
          {
            name: text('Full name'),
            description: text('Looks, manner and what they want'),
            gender: text('male, female or other'),
          },
          ['name', 'description'],
        ),
      },
      {
        name: 'edit_character',
        description: 'Changes a character after something has changed them.',
        parameters: object({ name: text('Whose record'), description: text('The new description') }),
      },
    ],
    technical: {
      outputSchemas: {
        create_character: object({ name: text('The name as stored'), image: text('Address of the portrait') }, [
          'name',
        ]),
        edit_character: object({ updated: { type: 'boolean' } }),
      },
    },
  },
  {
    id: 'dice-roll',
    name: 'Dice',
    builtIn: false,
    description: 'Real dice for real risks: the storyteller cannot decide the outcome by itself.',
    instruction:
      'Roll when failure is possible and interesting. Tell the result as part of the story, without numbers.',
    functions: [
      {
        name: 'roll_dice',
        description: 'Rolls dice against a difficulty.',
        parameters: object(
          {
            die: text('Such as d20'),
            reason: text('What is being tried'),
            dc: {
              type: 'integer',
              description:
                'The total to reach: a quarter of the highest that these dice can show is easy, all of it is very hard',
            },
            modifier: { type: 'integer' },
            character: text('Who rolls'),
          },
          ['die', 'reason'],
        ),
      },
    ],
    technical: {
      outputSchema: object({
        rolls: list(object({ roll: { type: 'integer' }, total: { type: 'integer' }, success: { type: 'boolean' } })),
      }),
    },
  },
  {
    id: 'stats-manager',
    name: 'Character sheets',
    builtIn: false,
    description: 'Stats, skills and belongings that change with what happens.',
    instruction: 'Read a sheet before you rely on it. Change it only for things that happened in this reply.',
    functions: [
      {
        name: 'read_character_stats',
        description: 'Reads the sheets of the characters named.',
        parameters: object({ characterNames: list({ type: 'string' }) }),
      },
      {
        name: 'update_character_stats',
        description: 'Changes stats, skills, items and notes.',
        parameters: object({
          changes: list(
            object(
              {
                characterName: text('Whose sheet'),
                reason: text('Why it changes'),
                stats: {
                  type: 'object',
                  description: 'By name: the new value, or a text such as "+2" or "-3" for a change',
                },
                itemsAdded: list(thing({ quantity: { type: 'integer' } })),
                itemsRemoved: list(thing({ quantity: { type: 'integer' } })),
                skillsAdded: list(thing()),
                skillsRemoved: list({ type: 'string' }),
                custom: text('All of their notes as they should read from now on'),
              },
              ['characterName', 'reason'],
            ),
          ),
        }),
      },
    ],
    technical: {
      outputSchemas: {
        read_character_stats: object({ sheets: { type: 'object' } }),
        update_character_stats: object({ changes: list({ type: 'object' }) }),
      },
    },
  },
  {
    id: 'codex',
    name: 'Codex',
    builtIn: false,
    description: 'The story’s own encyclopaedia. Entries are read when the story touches them.',
    instruction:
      'Read an entry as soon as its subject comes up, before you write about it. Keep live entries up to date.',
    functions: [
      {
        name: 'read_codex',
        description: 'Reads entries in full.',
        parameters: object({ slugs: list({ type: 'string' }) }),
      },
      {
        name: 'update_codex',
        description: 'Rewrites a live entry, as a whole or in places.',
        parameters: object(
          {
            slug: text('Which entry'),
            content: text('The whole new text'),
            edits: list(object({ oldText: text('What stands there'), newText: text('What takes its place') })),
          },
          ['slug'],
        ),
      },
      {
        name: 'create_codex',
        description: 'Adds an entry about something new.',
        parameters: object({
          title: text('Its name'),
          description: text('When to read it'),
          content: text('What is known'),
        }),
      },
      {
        name: 'delete_codex',
        description: 'Removes an entry that no longer holds.',
        parameters: object({ slug: text('Which entry') }),
      },
    ],
    technical: {
      outputSchemas: {
        read_codex: object({ entries: list(object({ slug: text(''), title: text(''), content: text('') })) }),
        update_codex: object({ updated: text('The slug'), tokens: { type: 'integer' } }),
      },
    },
  },
  {
    id: 'story-ending',
    name: 'Endings',
    builtIn: false,
    description: 'Lets a story end, and remembers how.',
    instruction: 'End the story only when its question has been answered and the player has had the last word.',
    functions: [
      {
        name: 'end_story',
        description: 'Ends the story with a title and an epilogue. Tell the last scene first, and call this after it.',
        parameters: object({
          title: text('Title of the ending'),
          endingType: { type: 'string', enum: ['happy', 'bittersweet', 'tragic', 'neutral', 'true', 'secret'] },
          epilogue: text('One or two sentences from afterwards'),
        }),
      },
    ],
    technical: { outputSchema: object({ ended: { type: 'boolean' }, title: text(''), endingType: text('') }) },
  },
  {
    id: 'scene-illustrator',
    name: 'Scene illustrator',
    builtIn: false,
    description: 'Commissions a picture when a moment deserves one.',
    instruction: 'At most one picture every few replies, for moments worth keeping.',
    functions: [
      {
        name: 'illustrate_scene',
        description: 'Queues an illustration of this moment.',
        parameters: object(
          {
            description: text('What can be seen'),
            characters: list({ type: 'string' }),
            continuePrevious: { type: 'boolean' },
          },
          ['description'],
        ),
      },
    ],
    technical: { outputSchema: object({ status: text('queued'), characters: list({ type: 'string' }) }) },
  },
];

/**
 * Functions that are on by default, by the tool of the storyteller to which they belong. For tools that aren't listed
 * here, all functions are on.
 */
const usual: Record<string, string[]> = table({
  'dice-roll': ['roll_dice'],
  'stats-manager': ['read_character_stats', 'update_character_stats'],
  codex: ['read_codex', 'update_codex', 'create_codex', 'delete_codex'],
});

/**
 * Names come out in the order of the settings, and a tool that appears there twice contributes its
 * names twice. A tool without a setting contributes nothing, even if it is marked `builtIn`,
 * because that flag isn't consulted here.
 */
export const listEnabledFunctionNames = (settings: ToolSetting[]): string[] =>
  settings.flatMap(({ toolId, enabledFunctions, disabledFunctions = [] }) => {
    // The defaults win over the catalogue, so a function added to one of the three tools listed in
    // `usual` stays off by default until it is added there too. Other tools, such as
    // `character-manager`, fall through to the catalogue and get all their functions. An id found
    // in neither place ends as an empty list instead of an error.
    const all = usual[toolId] ?? aiTools.find(({ id }) => id === toolId)?.functions.map(({ name }) => name) ?? [];
    // An explicit `enabledFunctions` is returned as it is: `disabledFunctions` is then ignored,
    // and the names aren't compared with the catalogue. An empty array counts as explicit and
    // switches the whole tool off, which `||` in place of `??` wouldn't change, but a missing one
    // leads to the defaults. For example, `codex` with only `delete_codex` disabled yields
    // `read_codex`, `update_codex` and `create_codex`.
    return enabledFunctions ?? all.filter(name => !disabledFunctions.includes(name));
  });
