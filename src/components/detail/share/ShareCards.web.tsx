import type { ShareCardsProps } from './ShareCards.types';

/** A browser shares no pictures that the application has drawn. */
export const ShareCards = (_props: ShareCardsProps) => null;
