/*
 * Splits the older draft by member name, counting removed members like changed ones, and joins
 * what doesn't conflict to the newer draft.
 */
import type { PersistedDraft } from '@/services/persistedDraft';

const membersOf = ({ changes, removed = [] }: PersistedDraft) => [...Object.keys(changes), ...removed];

/**
 * Cuts `changes`, `removed` and `before` to the same names, so a kept change stays with its
 * earlier value.
 */
function only(draft: PersistedDraft, members: ReadonlySet<string>): PersistedDraft {
  const those = (record: object = {}) =>
    Object.fromEntries(Object.entries(record).filter(([name]) => members.has(name)));
  const removed = draft.removed?.filter(name => members.has(name));
  return { ...draft, changes: those(draft.changes), removed, before: those(draft.before) };
}

/**
 * Merges the unsaved changes of two closed tabs to the same record. `rest` contains the older changes that conflict
 * with the newer ones.
 */
export function mergeUnsavedChanges(
  newer: PersistedDraft,
  older: PersistedDraft,
): { all: PersistedDraft; rest?: PersistedDraft } {
  // With `title` in the newer draft and `title` and `plot` in the older, `all` gets the newer
  // title and the older plot, and `rest` the older title.
  const said = new Set(membersOf(newer));
  const own = new Set(membersOf(older).filter(name => !said.has(name)));
  const both = new Set(membersOf(older).filter(name => said.has(name)));
  const more = only(older, own);
  return {
    all: {
      ...newer,
      changes: { ...newer.changes, ...more.changes },
      removed: [...(newer.removed ?? []), ...(more.removed ?? [])],
      before: { ...newer.before, ...more.before },
      sent: newer.sent ?? older.sent,
    },
    rest: both.size ? only(older, both) : undefined,
  };
}
