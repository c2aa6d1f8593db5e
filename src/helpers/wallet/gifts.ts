import type { TFunction } from 'i18next';
import type { ReceivedGift } from '@/types/common';
import type { Tip } from '@/types/tip';

/** Gifts by their ids, with how many of each; in the order in which they were picked. */
export type Picks = readonly (readonly [tipId: string, quantity: number])[];

export const quantityOf = (picks: Picks, tipId: string) => picks.find(([id]) => id === tipId)?.[1] ?? 0;

/** One more of a gift, or one less. */
export function withOne(picks: Picks, tipId: string, by: 1 | -1): Picks {
  const quantity = quantityOf(picks, tipId) + by;
  if (quantity === 1 && by === 1) return [...picks, [tipId, 1]];
  return picks.flatMap(pick => (pick[0] !== tipId ? [pick] : quantity > 0 ? [[tipId, quantity] as const] : []));
}

export const giftsIn = (picks: Picks) => picks.reduce((sum, [, quantity]) => sum + quantity, 0);

/** In base units. What the catalogue no longer has costs nothing. */
export const totalOf = (picks: Picks, gifts: readonly Tip[]) =>
  picks.reduce((sum, [id, quantity]) => sum + quantity * (gifts.find(({ _id }) => _id === id)?.price ?? 0), 0);

/** The part of a gift that the house keeps. */
export const PLATFORM_SHARE = 0.3;

/** As it is read aloud: "Winter Rose x3". */
export const spokenGift = ({ name, count }: ReceivedGift, t: TFunction) =>
  `${name || t('tipSelection.unknown')} x${count}`;
