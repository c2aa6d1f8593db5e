/*
 * Supplies a sample event whose dates move with the clock, and a table of gift codes that belong
 * to it. The event is computed on each call, whereas the codes are built once when the module
 * loads. Two small helpers give the gifts their shape, one for credits and one for objects, and
 * `type` tells the two apart.
 */
import type { GiftEvent, RedemptionGift } from '@/types/redemption';
import { createMediaRef } from '../kit/mediaRef';

const DAY_MS = 24 * 3600_000;

/** Returns an event that is always running: it began some days ago and continues for a while. */
export function giftEvent(now = Date.now()): GiftEvent {
  // Rounds down to midnight UTC, so every call on the same UTC day gives the same dates. With
  // `now` at noon on 10 June, day(-3) is 7 June 00:00 and day(25) is 5 July 00:00. The offset has
  // to be in whole days, since a fraction would be lost or tip the result into the next day.
  const day = (from: number) => new Date(Math.floor(now / DAY_MS + from) * DAY_MS).toISOString();
  const poster = (story: string) => createMediaRef(`covers/${story}.webp`);
  // The days differ on purpose in what they carry: the second has no label and the third no
  // poster, so a reader of this list has to cope with either being absent.
  return {
    eventName: 'Three Reading Nights',
    description:
      'Three evenings, three stories, read aloud by candlelight. Every seat has a card under it, and every card has a code.',
    location: 'The Old Harbour Library, booth 12',
    startDate: day(-3),
    endDate: day(25),
    posterImageUrl: poster('ferrywoman'),
    days: [
      { dayNumber: 1, label: 'Night 1: Tideglass', posterImageUrl: poster('tideglass') },
      { dayNumber: 2, posterImageUrl: poster('snow-line') },
      { dayNumber: 3, label: 'Night 3: no reading, only tea' },
    ],
  };
}

/**
 * The amount is not a count of single credits: 1.5 stands for 150. `picture` is a file name under
 * gifts/, and has no influence on the value.
 */
const credits = (amount: number, balanceType: 'free' | 'paid', picture: string): RedemptionGift => ({
  type: 'virtual',
  imageUrl: createMediaRef(`gifts/${picture}.webp`),
  virtualGift: { amount, balanceType },
});
const thing = (name: string, picture: string): RedemptionGift => ({
  type: 'physical',
  name,
  imageUrl: createMediaRef(`gifts/${picture}.webp`),
});

/** Each user can redeem a code once. Amounts are in units of 100 credits. */
export const giftCodes: Readonly<Record<string, { gift: RedemptionGift; when?: 'over' | 'coming' }>> = {
  'TIDE-7K4M-93XQ': { gift: credits(1.5, 'free', 'candle') },
  'TIDE-2HVN-8PRT': { gift: credits(5, 'free', 'lantern') },
  'TIDE-W6DC-41ZJ': { gift: credits(2, 'paid', 'moon') },
  'TIDE-5QBX-7LGE': { gift: credits(15, 'paid', 'crown') },
  'TIDE-R9FA-3YKS': { gift: thing('A reader’s candle, in a tin', 'candle') },
  'TIDE-8MUT-6CNW': { gift: thing('The spare key to the reading room', 'key') },
  'SNOW-1ZPH-5VDA': { gift: credits(3, 'free', 'tea'), when: 'over' },
  'SNOW-4XGE-9QRB': { gift: credits(3, 'free', 'quill'), when: 'coming' },
};
