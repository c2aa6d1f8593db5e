/*
 * Defines the gifts that can be given, with their prices, and turns a counting function into a
 * list of the gifts somebody has received. The key of a gift yields both its id and its picture,
 * so changing a key gives the gift a new id, while its display name can change freely.
 */
import type { ReceivedGift } from '@/types/common';
import type { Tip } from '@/types/tip';
import { createMediaRef } from '../kit/mediaRef';
import { createSampleId } from './ids';

const gift = (key: string, name: string, price: number): Tip => ({
  _id: createSampleId('gift', key),
  name,
  price,
  imageUrl: createMediaRef(`gifts/${key}.webp`),
});

/** Prices are in units of 100 paid credits. */
export const gifts: Tip[] = [
  gift('tea', 'Cup of Tea', 0.1),
  gift('candle', 'Candle End', 0.25),
  gift('rose', 'Winter Rose', 0.5),
  gift('quill', 'Good Quill', 1),
  gift('key', 'Spare Key', 2),
  gift('lantern', 'Lantern', 5),
  gift('moon', 'Pocket Moon', 10),
  gift('egg', 'Dragon’s Egg', 20),
  gift('crown', 'Borrowed Crown', 50),
];

/**
 * The price list runs from cheap to dear, so the reversed copy puts the dearest gift first.
 * `toReversed` leaves `gifts` itself in order, where `reverse` would flip the shared array on
 * every call.
 */
export const listReceivedGifts = (countOf: (tipId: string) => number): ReceivedGift[] =>
  gifts.toReversed().flatMap(({ _id, name, imageUrl }) => {
    // Asked once for each gift, by id and not by key or name.
    const count = countOf(_id);
    // flatMap unwraps the empty array to nothing, so a gift with a count of zero is left out
    // instead of being listed with a 0.
    return count > 0 ? { _tipId: _id, name, imageUrl, count } : [];
  });
