/*
 * Turns character sheets into the few figures a compact view needs: a health bar, further stat
 * bars and whether the character is alive. It also gathers the sheets of a chat by character id,
 * preferring live ones to those saved in snapshots. Names are compared in lower case throughout,
 * and stats that cannot be drawn as a bar are dropped instead of failing.
 */
import { COMMON_STAT_COLORS, formatUnitSuffix, getMaxOfStatBar } from '@/services/message/results/statChanges';
import type { ChatInfo } from '@/types/chat';
import type { CharacterSheet, SheetStat, StatSchema } from '@/types/functions';
import type { CharacterStates } from '@/types/snapshots';

export interface CharacterStatBar {
  name: string;
  /**
   * Never below 0, but not capped at max here.
   */
  current: number;
  /** Highest value of the stat; always greater than 0. */
  max: number;
  color: string;
  /** Unit shown after the value, with a leading space where one is needed. */
  unit: string;
}

export interface CharacterSheetSummary {
  hp?: CharacterStatBar;
  bars: CharacterStatBar[];
  /**
   * Absent when the sheet has no "alive" stat, which is not the same as being dead.
   */
  alive?: { isAlive: boolean; condition: string | null };
}

/**
 * One object shared by all sheets without stats, so callers must not alter it.
 */
const NO_FIGURES: CharacterSheetSummary = { bars: [] };
const OWN_BAR = '#A46BEF';

/**
 * Notes made of spaces alone do not count as content.
 */
export const isCharacterSheetFilled = (sheet?: CharacterSheet | null): sheet is CharacterSheet =>
  Boolean(sheet?.stats?.length || sheet?.inventory?.length || sheet?.skills?.length || sheet?.custom?.trim());

/**
 * Later sources win: a story character replaces a player with the same id, and a live sheet
 * replaces both.
 */
export function sheetsByCharacter(chat: ChatInfo, live: CharacterStates): CharacterStates {
  const people = [
    ...(chat.players ?? []).map(({ characterSnapshot }) => characterSnapshot),
    ...(chat.storylineSnapshot?.characterSnapshots ?? []),
  ];
  const sheets: CharacterStates = {};
  for (const person of people)
    if (person?._id && isCharacterSheetFilled(person.sheets)) sheets[person._id] = person.sheets;
  // An empty live sheet does not displace a filled snapshot; it is used just where there is no
  // sheet yet.
  for (const [id, sheet] of Object.entries(live)) if (isCharacterSheetFilled(sheet) || !sheets[id]) sheets[id] = sheet;
  return sheets;
}

export const hasStoryCharacterSheets = ({ storylineSnapshot: story }: ChatInfo) =>
  Boolean(story?.dmConfigSnapshot || story?.toolSettings?.some(({ toolId }) => toolId === 'stats-manager'));

const keyOf = ({ name }: { name?: string }) => (name ?? '').toLowerCase();
/**
 * Reads a leading number, so "12 gold" gives 12, and text without one gives 0.
 */
const numberIn = (value: unknown) => (typeof value === 'number' ? value : Number.parseFloat(String(value)) || 0);

export function summarizeCharacterSheet(
  sheet: CharacterSheet | undefined,
  schema?: StatSchema | null,
): CharacterSheetSummary {
  const stats = sheet?.stats ?? [];
  if (!stats.length) return NO_FIGURES;
  // The name must be passed in lower case, or nothing matches.
  const find = (name: string) => stats.find(stat => keyOf(stat) === name);
  const alive = find('alive');
  // Accepts the boolean false and the text "false". A missing stat becomes "undefined" and so
  // counts as living.
  const isDead = String(alive?.base) === 'false';
  const condition = find('condition');

  // Returns a list of one bar or none, so flatMap drops stats without a colour, a base or a
  // positive max. That last check also keeps the division below from dividing by zero.
  const gauge = (stat: SheetStat): CharacterStatBar[] => {
    const key = keyOf(stat);
    const color = getStatBarColour(key, schema);
    const value = numberIn(stat.base);
    const definition = schema?.find(one => keyOf(one) === key);
    const max = getMaxOfStatBar(definition, value, numberIn(stat.modifier) !== 0);
    if (!color || stat.base === undefined || stat.base === null || max <= 0) return [];
    // A base of 8 with a modifier of -3 gives 5, and a sum below zero gives 0. A dead character's
    // health is 0 whatever the sheet still says.
    const current = key === 'hp' && isDead ? 0 : Math.max(0, value + numberIn(stat.modifier));
    const unit = schema?.find(one => keyOf(one) === key && one.unit)?.unit;
    return [
      {
        name: stat.name,
        current,
        max,
        unit: formatUnitSuffix(unit),
        color: typeof color === 'string' ? color : color(current / max),
      },
    ];
  };
  // Health is kept out of the other bars so it is not drawn twice. The empty list standing in for
  // a missing hp makes the result undefined without calling gauge.
  return {
    hp: [find('hp') ?? []].flat().flatMap(gauge)[0],
    bars: stats.filter(stat => keyOf(stat) !== 'hp').flatMap(gauge),
    alive: alive && {
      isAlive: !isDead,
      condition: condition ? String(condition.base ?? condition.modifier ?? '') || null : null,
    },
  };
}

/**
 * Having no colour means having no bar. With a schema, just the stats it flags with bar qualify;
 * without one, the common stats do. The own-property check keeps a stat named "constructor" from
 * picking up an inherited member.
 */
function getStatBarColour(key: string, schema?: StatSchema | null) {
  if (!schema?.length) return Object.hasOwn(COMMON_STAT_COLORS, key) ? COMMON_STAT_COLORS[key] : undefined;
  const definition = schema.find(stat => keyOf(stat) === key);
  return definition?.bar ? definition.barColor || OWN_BAR : undefined;
}
