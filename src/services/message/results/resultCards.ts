/*
 * Converts the tool calls of a storyteller's turn into cards for display. `parseDmResults` sends
 * dice calls to `readDice` and the others to the reader registered under their name, then merges
 * codex cards and sets minor rolls apart. Arguments and results are JSON text that may be missing,
 * cut off or of an older format, so fields are mostly read through the tolerant helpers and calls
 * without usable content yield no card. Card ids are built from the call's id, which keeps them
 * stable between parses.
 */
import { table } from '@/constants/table';
import { DICE_TOOL_NAMES } from '@/helpers/story/rolls';
import { getEndingFromChoice, type StoryEnding } from '@/helpers/story/storyEnding';
import type { RollEntry, SheetUpdate, ToolCall } from '@/types/message';
import {
  type JsonObject,
  parseJson,
  parseJsonObject,
  toArrayOrEmpty,
  toJsonObject,
  toJsonObjects,
  toNumberOrUndefined,
  toStringOrEmpty,
} from './json';
import { hasSheetChanges, type SheetChanges, sheetChangesOf } from './sheetChanges';

/** The id of a card stays the same while its action is running. */
export type ResultCard = EndingCard | IllustrationCard | CharacterCard | CodexCard | RollOrSheetCard;

export interface EndingCard extends StoryEnding {
  kind: 'ending';
  id: string;
}

export interface IllustrationCard {
  kind: 'illustration';
  id: string;
  description: string;
  characters: string[];
  /** Characters that were drawn without a portrait as a reference. */
  unknownCharacters: string[];
  continuePrevious: boolean;
}

export interface CharacterCard {
  kind: 'character';
  id: string;
  /**
   * Null while a running call has no readable name in its arguments.
   */
  name: string | null;
  portrait: string | null;
  creating: boolean;
}

export interface CodexCard {
  kind: 'codex';
  id: string;
  /**
   * The key by which `mergeCodex` joins reads and updates; cards with an empty slug are left
   * unmerged.
   */
  slug: string;
  title: string;
  content: string;
  tokens: number;
  hidden: boolean;
  readOut: boolean;
  spoiler: boolean;
  isUpdate: boolean;
  /** True if the storyteller has read the codex entry before changing it in the same turn. */
  wasRead: boolean;
  edits: { oldText?: string; newText?: string }[];
}

/** A dice roll with its consequences, or a change of a character sheet without a roll (`roll` is null). */
export interface RollOrSheetCard extends SheetChanges, Omit<RollEntry, 'roll' | 'value' | 'dice' | keyof SheetChanges> {
  kind: 'deed';
  id: string;
  roll: number | null;
  portrait: string | null;
}

/**
 * Cards are collected from the readers' return values, whereas `summary` and `message` are written
 * by `readDice` while the calls are being walked.
 */
interface GameMasterResults {
  cards: ResultCard[];
  supportingRolls: RollOrSheetCard[];
  message: { type: 'question' | 'rejected'; text: string } | null;
  summary: string;
}

type FindPortrait = (name: string | undefined) => string | null;

export function parseDmResults(toolCalls: readonly ToolCall[], findPortrait: FindPortrait): GameMasterResults {
  const results: GameMasterResults = { cards: [], supportingRolls: [], message: null, summary: '' };
  const cards = toolCalls.flatMap(call => {
    // Dice calls bypass the readers because they may also carry the summary and message, for which
    // `readDice` needs `results`.
    if (DICE_TOOL_NAMES.includes(call.name)) return readDice(call, findPortrait, results);
    // The name comes from the call, so only own properties count; otherwise a name like
    // `constructor` could find an inherited function.
    const read = Object.hasOwn(READERS, call.name) ? READERS[call.name] : undefined;
    // Missing or broken results arrive as an empty object, and each reader decides what that means
    // for its cards.
    return read?.(call, parseJsonObject(call.result), findPortrait) ?? [];
  });
  // Minor rolls keep the id they got among all rolls, so the remaining cards may have gaps in
  // their numbering.
  for (const card of mergeCodex(cards)) {
    if (card.kind === 'deed' && card.minor) results.supportingRolls.push(card);
    else results.cards.push(card);
  }
  return results;
}

/**
 * Accepts the single `roll` of the oldest format as well as a list whose entries use `roll` or the
 * older `value`. Minor rolls count too, while a call without a readable result doesn't.
 */
export const hasDiceRoll = (toolCalls: readonly ToolCall[]) =>
  toolCalls.some(({ name, result }) => {
    if (!DICE_TOOL_NAMES.includes(name)) return false;
    const { rolls, roll } = parseJsonObject(result);
    return (
      typeof roll === 'number' || toJsonObjects(rolls).some(entry => typeof (entry.roll ?? entry.value) === 'number')
    );
  });

/** Whether a card must stay hidden until the dice animation has shown its result. */
export function isResultCardHidden(card: ResultCard, hideSpoilers: boolean, hasDice: boolean) {
  if (!hideSpoilers) return false;
  if (card.kind === 'codex') return hasDice;
  // A rolled card hides by itself. A sheet change without a roll waits only if the turn has dice,
  // since it could give away their outcome. Endings, illustrations and characters stay visible.
  return card.kind === 'deed' && (card.roll !== null || (hasDice && hasSheetChanges(card)));
}

type Reader = (call: ToolCall, result: JsonObject, findPortrait: FindPortrait) => ResultCard[];

/**
 * Readers may return several cards per call, so those that can do so add an index to the id.
 */
const READERS: Record<string, Reader> = table({
  end_story(call) {
    // The helper expects a whole message choice, so the call is wrapped in one that contains
    // nothing else.
    const ending = getEndingFromChoice({ _id: call.id, toolCalls: [call] });
    return ending ? [{ kind: 'ending', id: call.id, ...ending }] : [];
  },

  illustrate_scene({ id, arguments: args, display }, result) {
    // A running call has no status in its result yet and gives no card either.
    if (result.status !== 'queued') return [];
    const shown = toJsonObject(display);
    // A list in `display` wins even if it is empty; the result is used only if `display` has no
    // list.
    const names = (key: string) => toArrayOrEmpty<string>(Array.isArray(shown[key]) ? shown[key] : result[key]);
    return [
      {
        kind: 'illustration',
        id: `${id}-illustration`,
        description: toStringOrEmpty(shown.description) || toStringOrEmpty(parseJsonObject(args).description),
        characters: names('characters'),
        unknownCharacters: names('unknownCharacters'),
        continuePrevious: shown.continuePrevious === true,
      },
    ];
  },

  create_character({ id, arguments: args, result: text, status }, { name, image, error }, findPortrait) {
    // The running and the finished call share this id, so the placeholder turns into the finished
    // card instead of being joined by a second one. `as const` keeps `kind` a literal, as the card
    // union requires.
    const card = { kind: 'character', id: `${id}-new` } as const;
    // The name is taken from the arguments here, because there is no result to read it from.
    if (status === 'calling' || !text) {
      return [{ ...card, name: toStringOrEmpty(parseJsonObject(args).name) || null, portrait: null, creating: true }];
    }
    // A failed creation also removes the placeholder that was shown while the call was running.
    if (!toStringOrEmpty(name) || error) return [];
    const known = toStringOrEmpty(name);
    return [{ ...card, name: known, portrait: toStringOrEmpty(image) || findPortrait(known), creating: false }];
  },

  read_codex({ id, display, result: text }, result) {
    // Without a valid result, the tool call has added no character.
    if (!parseJson(text)) return [];
    // An entry without text stays if it is hidden, so that the reader still learns of it. The
    // index in the id counts the entries left after this filter.
    const entries = toJsonObjects(result.entries).filter(({ content, hidden }) => content || hidden);
    const joined = toJsonObjects(toJsonObject(display).joinedCharacters).filter(({ name }) => name);
    return [
      ...entries.map((entry, i) => codexCard(`${id}-cxr-${i}`, entry, { title: toStringOrEmpty(entry.title) })),
      ...joined.map(
        ({ name, image }, i): CharacterCard => ({
          kind: 'character',
          id: `${id}-join-${i}`,
          name: toStringOrEmpty(name),
          portrait: toStringOrEmpty(image) || null,
          creating: false,
        }),
      ),
    ];
  },

  update_codex({ id, arguments: args, display }, result) {
    const slug = toStringOrEmpty(result.updated);
    if (!slug || result.error) return [];
    // The edits come from the arguments alone, whereas the text in `display` takes precedence over
    // the text in the arguments.
    const asked = parseJsonObject(args);
    return [
      codexCard(
        `${id}-codex`,
        { readOut: result.readOut, tokens: result.tokens },
        {
          slug,
          title: toStringOrEmpty(result.title) || slug,
          content: toStringOrEmpty(toJsonObject(display).content) || toStringOrEmpty(asked.content),
          edits: toJsonObjects(asked.edits),
          isUpdate: true,
        },
      ),
    ];
  },

  update_character_stats({ id, arguments: args }, { changes }, findPortrait) {
    // The notes are in the arguments under `characterName`, the changes in the result under
    // `character`, so both are matched by `keyOf`: " mira" and "Mira" meet at "mira". Entries
    // without a note are dropped first, or they would overwrite an earlier note for the same
    // character. Of several notes for one character, the last one counts.
    const notes = new Map(
      toJsonObjects(parseJsonObject(args).changes)
        .filter(({ custom }) => typeof custom === 'string')
        .map(({ characterName, custom }) => [keyOf(characterName), toStringOrEmpty(custom)]),
    );
    return toJsonObjects(changes).flatMap((entry, k): RollOrSheetCard[] => {
      const update = entry as unknown as SheetUpdate;
      // Undefined if the entry changes nothing that can be shown. `k` still counts such entries,
      // so the ids of the others don't depend on them.
      const sheet = sheetChangesOf(update, notes.get(keyOf(update.character)));
      if (!sheet) return [];
      return [
        {
          kind: 'deed',
          id: `${id}-chg-${k}`,
          roll: null,
          character: update.character,
          reason: toStringOrEmpty(update.reason).trim() || undefined,
          portrait: findPortrait(update.character),
          ...sheet,
        },
      ];
    });
  },
});

const keyOf = (name: unknown) => toStringOrEmpty(name).trim().toLowerCase();

/**
 * `more` is spread last, so each caller overrides just the defaults it knows better.
 */
const codexCard = (id: string, entry: JsonObject, more: Partial<CodexCard>): CodexCard => ({
  kind: 'codex',
  id,
  slug: toStringOrEmpty(entry.slug),
  title: '',
  content: toStringOrEmpty(entry.content),
  tokens: toNumberOrUndefined(entry.tokens) ?? 0,
  hidden: Boolean(entry.hidden),
  readOut: Boolean(entry.readOut),
  spoiler: Boolean(entry.spoiler),
  isUpdate: false,
  wasRead: false,
  edits: [],
  ...more,
});

/** If a codex entry was changed several times, only its last version is shown. */
function mergeCodex(cards: readonly ResultCard[]): ResultCard[] {
  const codex = cards.filter(card => card.kind === 'codex' && card.slug) as CodexCard[];
  // A map keeps the last value for a repeated key, so the latest update of each slug remains.
  const newest = new Map(codex.filter(({ isUpdate }) => isUpdate).map(card => [card.slug, card]));
  // Collected before filtering, because the read cards of updated entries are removed below.
  // Entries that were read but not updated all stay, even repeated ones.
  const read = new Set(codex.filter(({ isUpdate }) => !isUpdate).map(({ slug }) => slug));
  return cards
    .filter(card => card.kind !== 'codex' || !newest.has(card.slug) || newest.get(card.slug) === card)
    .map(card => (card.kind === 'codex' && card.isUpdate ? { ...card, wasRead: read.has(card.slug) } : card));
}

function readDice(
  { id, result: text }: ToolCall,
  findPortrait: FindPortrait,
  results: GameMasterResults,
): RollOrSheetCard[] {
  const { summary, type, message, rolls, roll, character } = parseJsonObject(text);
  // Empty values don't overwrite, so the last call that has a summary or a message decides, each
  // on its own.
  if (toStringOrEmpty(summary)) results.summary = toStringOrEmpty(summary);
  if ((type === 'question' || type === 'rejected') && toStringOrEmpty(message))
    results.message = { type, text: toStringOrEmpty(message) };
  const entries = toJsonObjects(rolls) as unknown as RollEntry[];
  // The list takes precedence over the single roll of the oldest format, whose card has the bare
  // call id.
  if (entries.length) return entries.map((entry, j) => rollCard(`${id}-${j}`, entry, findPortrait));
  if (typeof roll !== 'number') return [];
  return [rollCard(id, { roll, character: toStringOrEmpty(character) || undefined }, findPortrait)];
}

/** Gained and lost items; some tool calls contain only one of the two lists. */
const bothWays = <Added, Removed>(changes: { added?: Added[]; removed?: Removed[] } | null | undefined) =>
  changes ? { added: changes.added ?? [], removed: changes.removed ?? [] } : undefined;

/** The number of faces of a die; 20 if its name is unknown. */
export const countDieFaces = (die: string | undefined) => Number(/^d(\d+)$/.exec(die ?? '')?.[1]) || 20;

/**
 * `value` and `dice` are older names for `roll` and `rolls`; taking them out here keeps them off
 * the card.
 */
function rollCard(id: string, { value, dice, ...entry }: RollEntry, findPortrait: FindPortrait): RollOrSheetCard {
  // Names that aren't a lowercase d with digits, such as "D20", count as d20.
  const die = /^d\d+$/.test(entry.die ?? '') ? entry.die : 'd20';
  const roll = toNumberOrUndefined(entry.roll) ?? value ?? null;
  // The raw entry comes first so that the cleaned fields replace it: a modifier of "none" becomes
  // undefined. A flag in the entry wins over the computed one; otherwise `nat20` means the die's
  // highest face, so 6 on a d6 sets it. Single dice are listed only if there were several, as one
  // die merely repeats the roll.
  return {
    ...entry,
    kind: 'deed',
    id,
    roll,
    rolls: entry.rolls ?? (dice && dice.length > 1 ? dice : undefined),
    die,
    minor: entry.minor === true,
    nat20: entry.nat20 ?? roll === countDieFaces(die),
    nat1: entry.nat1 ?? roll === 1,
    dc: toNumberOrUndefined(entry.dc),
    modifier: toNumberOrUndefined(entry.modifier),
    total: toNumberOrUndefined(entry.total),
    modifierBreakdown: toStringOrEmpty(entry.modifierBreakdown) || undefined,
    skillChanges: bothWays(entry.skillChanges),
    inventoryChanges: bothWays(entry.inventoryChanges),
    portrait: findPortrait(entry.character),
  };
}
