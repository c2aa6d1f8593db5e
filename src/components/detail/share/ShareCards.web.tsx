import type { ShareCardsProps } from './ShareCards.types';

/** Sharing rendered pictures is not supported in browsers. */
export const ShareCards = (_props: ShareCardsProps) => null;
