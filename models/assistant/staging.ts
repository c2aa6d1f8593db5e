/*
 * Derives the opening scene and the character sheet from an invented persona. The scene combines
 * the story's own opening with one moment that suits the persona's calling. The sheet starts from
 * the schema's default values and moves those that the calling or the tempers favour or hamper.
 * Both functions only return new values; fillCharacterSheet returns them in the form that the
 * fill_sheet tool in tools.ts takes as arguments.
 */
import type { StatSchema } from '@/types/functions';
import { fillPronounPlaceholders } from '../language/pronouns';
import type { SeededRandom } from '../storyteller/seededRandom';
import type { PersonaFormContents } from './form';
import type { InventedPersona } from './persona';
import { type AbilityKind, abilityFieldPatterns } from './words/traits';

export function writeFirstScene(
  { calling }: InventedPersona,
  story: PersonaFormContents['story'],
  chance: SeededRandom,
): string {
  // The only draw from `chance`, made before the branches, so that both kinds of scene use up the
  // same number of draws.
  const beat = chance.pick(calling.beat);
  // Paragraphs are separated by at least one empty line; blank ones are dropped. Without a story
  // the list is empty.
  const own = story?.opening.split(/\n{2,}/).filter(part => part.trim()) ?? [];
  // The beat goes before the last paragraph, so that the story keeps its own ending: A, B, C
  // becomes A, B, beat, C. With one paragraph or none, the scene needs the stock lines below to be
  // complete.
  if (own.length > 1) return [...own.slice(0, -1), beat, own.at(-1)].join('\n\n');
  const [host] = story?.cast ?? [];
  const greeting = host
    ? `“You must be {{user}},” says ${host}, and does not sound surprised.`
    : '“You must be {{user}},” says somebody behind you.';
  return [...own, 'You are early, or everybody else is late.', beat, greeting].join('\n\n');
}

/**
 * Only numeric stats with a readable default get a value; others are left out of the result, and
 * mergeSheetValues then keeps their rows as they are.
 */
export function fillCharacterSheet({ calling, tempers, gender }: InventedPersona, schema: StatSchema) {
  const good = new Set<AbilityKind>([...calling.good, ...tempers.flatMap(temper => temper.good ?? [])]);
  const bad = new Set(tempers.flatMap(temper => temper.bad ?? []));
  const stats = schema.flatMap(({ name, type, min = 0, max, defaultValue }) => {
    const usual = Number.parseFloat(defaultValue ?? '');
    if (type !== 'number' || Number.isNaN(usual)) return [];
    // If a stat's name fits several kinds, the first key of abilityFieldPatterns wins.
    const strength = (Object.keys(abilityFieldPatterns) as AbilityKind[]).find(kind =>
      abilityFieldPatterns[kind].test(name),
    );
    // Good alone gives 1, bad alone -2, and both together -1, so a weakness outweighs a strength
    // of the same kind.
    const way = strength ? Number(good.has(strength)) - 2 * Number(bad.has(strength)) : 0;
    // A step is a tenth of the range, but at least 1 so that narrow scales move too. From 0 to 100
    // it is 10: a default of 50 becomes 60 if good, 30 if bad, 40 if both. Without a maximum,
    // twice the default takes its place: a default of 10 gives a step of 2.
    const step = Math.max(1, Math.round(((max ?? 2 * usual) - min) / 10));
    return [{ name, value: String(Math.min(Math.max(usual + way * step, min), max ?? Number.POSITIVE_INFINITY)) }];
  });
  // Only the descriptions have their pronouns filled in, so placeholders can't be used in the
  // names.
  const named = (rows: [name: string, what: string][]) =>
    rows.map(([name, what]) => ({ name, description: fillPronounPlaceholders(what, gender) }));
  return { stats, inventory: named(calling.items), skills: named(calling.skills) };
}
