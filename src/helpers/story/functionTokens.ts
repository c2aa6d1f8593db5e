/*
 * Counts the tokens that a story's tools, stats and codex take up in the prompt. The chosen tools
 * decide what is counted: without any, everything is 0, while the codex and the stats each depend
 * on their own tool. Codex entries are split into live ones, counted with their full text, and
 * readable ones, counted as one index line each with their texts totalled separately. The counted
 * strings are built by the helpers further down, so their wording affects the numbers.
 */
import { countTokens } from '@/helpers/text/tokens';
import type { AiTool, CodexEntry, StatDefinition, ToolSetting } from '@/types/functions';

export interface StoryFunctionSettings {
  toolSettings?: readonly ToolSetting[] | null;
  functionsPrompt?: string | null;
  /** If the reminder is missing, the built-in text is used. */
  functionsReminder?: string | null;
  statSchema?: readonly StatDefinition[] | null;
  codex?: readonly CodexEntry[] | null;
}

/**
 * Number of tokens that a story's tools, stats and codex add to every message. Only `codexReadOnly` counts entries that
 * are added when the storyteller reads them.
 */
export interface FunctionTokenCounts {
  prompt: number;
  reminder: number;
  instructions: number;
  /**
   * Tools whose instruction has no tokens are left out.
   */
  instructionsList: { id: string; name: string; tokens: number }[];
  schema: number;
  codexIndex: number;
  codexLive: number;
  /**
   * Full texts of the readable entries, which `inContext` doesn't include.
   */
  codexReadOnly: number;
  inContext: number;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, one) => total + one, 0);

export function computeFunctionsTokenSummary(
  { toolSettings, functionsPrompt, functionsReminder, statSchema, codex }: StoryFunctionSettings,
  catalogue: readonly AiTool[] = [],
): FunctionTokenCounts {
  const settings = toolSettings ?? [];
  const isActive = settings.length > 0;
  const has = (id: string) => settings.some(({ toolId }) => toolId === id);
  const entries = has('codex') ? (codex ?? []) : [];
  // Each entry lands in exactly one of the two lists, so none is counted both as live and as
  // readable.
  const [live, readable] = [entries.filter(isLive), entries.filter(entry => !isLive(entry))];
  const instructionsList = isActive ? instructionsOf(settings, catalogue) : [];

  const prompt = isActive ? countTokens(functionsPrompt) : 0;
  const reminder = isActive ? countTokens(functionsReminder) : 0;
  const instructions = sum(instructionsList.map(({ tokens }) => tokens));
  const schema = has('stats-manager') ? countTokens((statSchema ?? []).map(formatStatForPrompt).join('\n')) : 0;
  const codexIndex = countTokens(readable.map(indexLine).join('\n'));
  const codexLive = countTokens(live.map(entry => `### ${nameOf(entry)}\n${bodyOf(entry)}`).join('\n\n'));
  return {
    prompt,
    reminder,
    instructions,
    instructionsList,
    schema,
    codexIndex,
    codexLive,
    codexReadOnly: sum(readable.map(entry => countTokens(bodyOf(entry)))),
    inContext: prompt + reminder + instructions + schema + codexIndex + codexLive,
  };
}

function instructionsOf(settings: readonly ToolSetting[], catalogue: readonly AiTool[]) {
  // Chosen tools come before built-in ones. The set keeps the first position of an ID, so a
  // built-in tool that was also chosen is listed once, in its chosen place.
  const ids = [...settings.map(({ toolId }) => toolId), ...catalogue.filter(tool => tool.builtIn).map(({ id }) => id)];
  return [...new Set(ids)]
    .map(id => {
      const tool = catalogue.find(one => one.id === id);
      // Only null or undefined falls back to the catalogue; an empty string is a deliberate
      // override with 0 tokens. A tool that the catalogue doesn't know is listed under its ID.
      const own = settings.find(({ toolId }) => toolId === id)?.instruction;
      return { id, name: tool?.name ?? id, tokens: countTokens(own ?? tool?.instruction) };
    })
    .filter(({ tokens }) => tokens > 0);
}

/** Entries that the storyteller updates are part of every prompt. */
const isLive = ({ writable, assets = [] }: CodexEntry) =>
  Boolean(writable || assets.some(asset => asset.type === 'text' && asset.writable));

const bodyOf = ({ assets = [] }: CodexEntry) =>
  assets.flatMap(asset => (asset.type === 'text' && asset.content ? asset.content : [])).join('\n\n');

/**
 * "The Old Mill!" becomes "the-old-mill-" and then "the-old-mill". Runs of other characters are
 * already one hyphen, so removing a single one at each end is enough. A title without Latin
 * letters or digits, such as "…", ends up empty and becomes "entry".
 */
const indexKey = (title = '') =>
  title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 60) || 'entry';

/**
 * The category "lore" is the default and isn't shown. An old mill in "location" gives
 * "[the-old-mill] [location] The Old Mill!".
 */
const nameOf = ({ title, category }: CodexEntry) =>
  `[${indexKey(title)}]${category && category !== 'lore' ? ` [${category}]` : ''} ${title}`;

const indexLine = (entry: CodexEntry) => `- ${nameOf(entry)}${entry.description ? `: ${entry.description}` : ''}`;

export function formatStatForPrompt(stat: StatDefinition): string {
  const { name, type = 'text', description, instruction, min, max, unit, enumValues = [] } = stat;
  // One limit is enough for a range: only `max` 10 gives "range 0 to 10", only `min` 5 gives
  // "range 5 to any".
  const isRanged = type === 'number' && (typeof min === 'number' || typeof max === 'number');
  // Parts that don't apply are falsy and are filtered out before joining.
  const kind = [
    type === 'enum' && enumValues.length ? `enum: ${enumValues.join(' | ')}` : type,
    isRanged && `range ${min ?? 0} to ${max ?? 'any'}`,
    unit && `unit ${unit}`,
    'defaultValue' in stat && `default ${stat.defaultValue}`,
  ];
  return [
    `- ${name} (${kind.filter(Boolean).join(', ')})${description ? `: ${description}` : ''}`,
    ...(instruction ? [`  Instruction: ${instruction}`] : []),
  ].join('\n');
}
