import type { ShareCardsProps } from './ShareCards.types';

/** Sharing rendered pictures is not supported in browsers. */
export const CapturableShareCards = (_props: ShareCardsProps) => null;
