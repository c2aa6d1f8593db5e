import type { Character } from '@/types/character';
import type { MediaRef } from '@/types/common';
import type { Storyline } from '@/types/storyline';

export type CastMember = Pick<Character, '_id' | 'name'> & Partial<Character> & { cover?: MediaRef };

export type CastGridItem =
  | { kind: 'character' | 'persona' | 'codex'; _id: string; member: CastMember }
  /** A character that is hidden until the player meets them in the story. */
  | { kind: 'locked'; _id: string }
  /** The tile that shows or hides the remaining characters; `count` is their number. */
  | { kind: 'toggle'; _id: string; count: number };

type Played = Pick<
  Storyline,
  'characters' | 'personas' | 'characterSnapshots' | 'personaSnapshots' | 'codex' | 'codexLockedCharacterCount'
>;

export function listCastOfStoryline(storyline: Played, showsAll: boolean): { items: CastGridItem[]; total: number } {
  // A chat's copy of the storyline contains its characters as `characterSnapshots`.
  const characters = storyline.characters ?? storyline.characterSnapshots ?? [];
  const personas = storyline.personas ?? storyline.personaSnapshots ?? [];
  const known = new Set([...characters, ...personas].map(({ _id }) => String(_id)));

  const met = new Map<string, CastMember>();
  for (const asset of (storyline.codex ?? []).flatMap(({ assets = [] }) => assets)) {
    if (asset.type !== 'character' || !asset.characterSnapshot?._id) continue;
    const id = String(asset.characterSnapshot._id);
    if (!known.has(id)) met.set(id, asset.characterSnapshot);
  }
  const extras: CastGridItem[] = [
    ...[...met].map(([_id, member]) => ({ kind: 'codex' as const, _id, member })),
    ...Array.from({ length: storyline.codexLockedCharacterCount ?? 0 }, (_, i) => ({
      kind: 'locked' as const,
      _id: `codex-locked-${i}`,
    })),
  ];
  const main: CastGridItem[] = [
    ...characters.map(member => ({ kind: 'character' as const, _id: member._id, member })),
    ...personas.map(member => ({ kind: 'persona' as const, _id: member._id, member })),
  ];
  const rest: CastGridItem[] = showsAll
    ? extras
    : extras.length
      ? [{ kind: 'toggle', _id: 'extended-toggle', count: extras.length }]
      : [];
  return { items: [...main, ...rest], total: main.length + extras.length };
}

export const createCastItemKey = ({ kind, _id }: CastGridItem) => `${kind === 'persona' ? 'persona' : 'char'}-${_id}`;

const GAP = 10;

/** Columns and tile size of the character grid. Before the first layout, the width is 0 and the size is estimated. */
export function getCastGridLayout(blockWidth: number, isTablet = false) {
  const room = Math.max(0, blockWidth - 24);
  if (!room) return { columns: 5, width: 100, height: 130 };
  const columns = Math.max(isTablet ? 4 : 1, Math.floor((room + GAP) / 100));
  const width = Math.min(130, Math.floor((room - (columns - 1) * GAP) / columns));
  return { columns, width, height: Math.floor(width * 1.3) };
}
