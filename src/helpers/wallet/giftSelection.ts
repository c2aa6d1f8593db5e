/*
 * Keeps the gifts a user has picked as pairs of gift ID and quantity, and adds up their number and
 * price. A change returns a new list and leaves the old one as it was; a gift that drops to 0
 * loses its pair.
 */
import type { TFunction } from 'i18next';
import type { ReceivedGift } from '@/types/common';
import type { Tip } from '@/types/tip';

export type GiftSelection = readonly (readonly [tipId: string, quantity: number])[];

export const quantityOfGift = (picks: GiftSelection, tipId: string) => picks.find(([id]) => id === tipId)?.[1] ?? 0;

export function changeGiftQuantity(picks: GiftSelection, tipId: string, by: 1 | -1): GiftSelection {
  const quantity = quantityOfGift(picks, tipId) + by;
  // A quantity of 1 can also be reached from 2, so the direction is checked too; in that case the
  // pair keeps its place.
  if (quantity === 1 && by === 1) return [...picks, [tipId, 1]];
  return picks.flatMap(pick => (pick[0] !== tipId ? [pick] : quantity > 0 ? [[tipId, quantity] as const] : []));
}

export const countSelectedGifts = (picks: GiftSelection) => picks.reduce((sum, [, quantity]) => sum + quantity, 0);

/** In base units (1 is 100 credits). Gifts that are no longer in the catalogue count as 0. */
export const totalGiftPrice = (picks: GiftSelection, gifts: readonly Tip[]) =>
  picks.reduce((sum, [id, quantity]) => sum + quantity * (gifts.find(({ _id }) => _id === id)?.price ?? 0), 0);

export const PLATFORM_SHARE_OF_GIFT = 0.3;

export const giftAccessibilityLabel = ({ name, count }: ReceivedGift, t: TFunction) =>
  `${name || t('tipSelection.unknown')} x${count}`;
