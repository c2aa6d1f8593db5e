import type { Character } from '@/types/character';
import type { MediaRef } from '@/types/common';
import type { Storyline } from '@/types/storyline';

/** Whoever a tile shows. The codex knows less of people than their own record does. */
export type CastMember = Pick<Character, '_id' | 'name'> & Partial<Character> & { cover?: MediaRef };

export type CastItem =
  | { kind: 'character' | 'persona' | 'codex'; _id: string; member: CastMember }
  /** Somebody whom only play will show. */
  | { kind: 'locked'; _id: string }
  /** Stands for all who are not shown yet. */
  | { kind: 'toggle'; _id: string; count: number };

type Played = Pick<
  Storyline,
  'characters' | 'personas' | 'characterSnapshots' | 'personaSnapshots' | 'codex' | 'codexLockedCharacterCount'
>;

/** Who plays in a story: its characters, the personas to be, and whoever its codex brings in. */
export function castOf(storyline: Played, showsAll: boolean): { items: CastItem[]; total: number } {
  // A chat's copy of the storyline has copies of its cast only.
  const characters = storyline.characters ?? storyline.characterSnapshots ?? [];
  const personas = storyline.personas ?? storyline.personaSnapshots ?? [];
  const known = new Set([...characters, ...personas].map(({ _id }) => String(_id)));

  const met = new Map<string, CastMember>();
  for (const asset of (storyline.codex ?? []).flatMap(({ assets = [] }) => assets)) {
    if (asset.type !== 'character' || !asset.characterSnapshot?._id) continue;
    const id = String(asset.characterSnapshot._id);
    if (!known.has(id)) met.set(id, asset.characterSnapshot);
  }
  const extras: CastItem[] = [
    ...[...met].map(([_id, member]) => ({ kind: 'codex' as const, _id, member })),
    ...Array.from({ length: storyline.codexLockedCharacterCount ?? 0 }, (_, i) => ({
      kind: 'locked' as const,
      _id: `codex-locked-${i}`,
    })),
  ];
  const main: CastItem[] = [
    ...characters.map(member => ({ kind: 'character' as const, _id: member._id, member })),
    ...personas.map(member => ({ kind: 'persona' as const, _id: member._id, member })),
  ];
  const rest: CastItem[] = showsAll
    ? extras
    : extras.length
      ? [{ kind: 'toggle', _id: 'extended-toggle', count: extras.length }]
      : [];
  return { items: [...main, ...rest], total: main.length + extras.length };
}

export const keyOf = ({ kind, _id }: CastItem) => `${kind === 'persona' ? 'persona' : 'char'}-${_id}`;

const GAP = 10;

/**
 * The grid of tiles in a block of that width; before it is measured, a guess. On a tablet four stand in a row: most casts
 * fit it.
 */
export function castGrid(blockWidth: number, isTablet = false) {
  const room = Math.max(0, blockWidth - 24);
  if (!room) return { columns: 5, width: 100, height: 130 };
  const columns = Math.max(isTablet ? 4 : 1, Math.floor((room + GAP) / 100));
  const width = Math.min(130, Math.floor((room - (columns - 1) * GAP) / columns));
  return { columns, width, height: Math.floor(width * 1.3) };
}
