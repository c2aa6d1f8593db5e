/*
 * Translates a character sheet update into the change fields that dice rolls also have, so both
 * can be shown alike. Stats pass through `statChangesOf`, and parts without changes are left out,
 * so that an update that changes nothing yields undefined.
 */
import type { RollEntry, SheetUpdate, StatChange } from '@/types/message';

export type SheetChanges = Pick<
  RollEntry,
  'statChanges' | 'skillChanges' | 'inventoryChanges' | 'customUpdated' | 'customText' | 'reset'
>;

export function sheetChangesOf(update: SheetUpdate, customText?: string): SheetChanges | undefined {
  const { stats, statsRemoved, skillsAdded, skillsRemoved, itemsAdded, itemsRemoved } = update;
  const statChanges = [
    ...(stats ?? []).flatMap(statChangesOf),
    ...(statsRemoved ?? []).map((name): StatChange => ({ name, removed: true })),
  ];
  const customUpdated = update.customUpdated === true;
  const reset = update.reset === true;
  // A false, 0 or undefined operand spreads to nothing, so a key exists only for a real change.
  // `customText` needs `customUpdated`; without that flag a note is dropped.
  const changes: SheetChanges = {
    ...(statChanges.length && { statChanges }),
    ...((skillsAdded?.length || skillsRemoved?.length) && {
      skillChanges: { added: skillsAdded ?? [], removed: skillsRemoved ?? [] },
    }),
    ...((itemsAdded?.length || itemsRemoved?.length) && {
      inventoryChanges: { added: itemsAdded ?? [], removed: itemsRemoved ?? [] },
    }),
    ...(customUpdated && { customUpdated, ...(customText && { customText }) }),
    ...(reset && { reset }),
  };
  return Object.keys(changes).length ? changes : undefined;
}

export const hasSheetChanges = (changes: SheetChanges) =>
  Boolean(
    changes.statChanges || changes.skillChanges || changes.inventoryChanges || changes.customUpdated || changes.reset,
  );

/**
 * One stat can give two changes, first its base value, then its modifier. `!= null` lets 0 and
 * false through as real values.
 */
function statChangesOf({ name, from, to, fromModifier, toModifier, base }: NonNullable<SheetUpdate['stats']>[number]) {
  const changes: StatChange[] = [];
  if (to != null) changes.push({ name, base: to, ...(from != null && { prevBase: from }) });
  if (toModifier != null) {
    // The modifier applies to the given base, or else to the new value before the old one; text is
    // skipped. With from 20 and to 25, the base is 25.
    const baseValue = [base, to ?? from].find(value => typeof value === 'number');
    changes.push({
      name,
      modifier: toModifier,
      ...(fromModifier != null && { prevModifier: fromModifier }),
      ...(baseValue != null && { baseValue }),
    });
  }
  return changes;
}
