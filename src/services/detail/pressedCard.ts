import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { FeedItem } from '@/types/feed';

let pressed: FeedItem | null = null;

/** Remembers the card that the user pressed, so that its page can show the card's data while the rest loads. */
export const rememberPressedCard = (item: FeedItem) => {
  pressed = item;
};

export const getPressedCard = (id: string | undefined) => (pressed && pressed._id === id ? pressed : null);

export const getPressedCardCover = (...urls: (string | null | undefined)[]) =>
  pressed?.cover?.url && urls.includes(pressed.cover.url) ? coverCardUrl(pressed.cover) : null;
