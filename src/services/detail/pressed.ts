import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { FeedItem } from '@/types/feed';

let pressed: FeedItem | null = null;

/** Notes the card that somebody presses: its page begins with what stood on it, and reads the rest. */
export const notePressed = (item: FeedItem) => {
  pressed = item;
};

/** What is known of the record with this id before its page has read it. */
export const pressedCard = (id: string | undefined) => (pressed && pressed._id === id ? pressed : null);

/** The small version of a cover that was just seen on its card, and is there at once. */
export const pressedCover = (...urls: (string | null | undefined)[]) =>
  pressed?.cover?.url && urls.includes(pressed.cover.url) ? coverCardUrl(pressed.cover) : null;
